/*
 * Waits out a delay within the act, then has BattleManager find the units for each entry of the
 * settings' list and alter their attributes. BattleSkillExecution drives ExecuteUpdate once a
 * frame during the act and takes over again for the recovery.
 */
namespace Dragonship.Battle;

/// <summary>Changes attributes of chosen units once, for a while or for good.</summary>
public sealed class BattleCommonBuffExecution : BattleSkillExecution
{
    float mAttributeBuffDataTimer;
    bool mIsAlreadyAttributeBuffData;

    SkillConfig_CommonBuff Config => (SkillConfig_CommonBuff)mSkillConfig;

    protected override bool IsWarning => false;
    public override void Init() { }

    public override void ExecuteUpdate(float time)
    {
        if (Config.mIsChangeAnim) ShowAction();
        // The delay must be exceeded, not just reached; with a delay of 0 the first frame longer
        // than 0 does it. Standing before the check of mNeedTime, it still applies the buffs when
        // one long frame passes both times.
        if (!mIsAlreadyAttributeBuffData && (mAttributeBuffDataTimer += time) > Config.mAttributeBuffDataTime)
        {
            mIsAlreadyAttributeBuffData = true;
            foreach (var data in Config.mAttributeBuffDataList) DealAttributeBuffEffect(data, mSkillLevel);
        }
        // A scale of 0 counts as not set and becomes 1.
        UpdateSelfEffect(time, Config, Config.mSelfEffectScale == 0 ? 1 : Config.mSelfEffectScale, Config.mSelfEffectHierarchyType);
        UpdateTalk();
        if (mSkillTimer >= Config.mNeedTime) Enter(BattleBaseSkillState.AFTER_SHAKE);
    }

    /// <summary>Chooses the targets and changes them. Skills know neither pushes nor a unit that was hit.</summary>
    public void DealAttributeBuffEffect(AttributeBuffData data, int level)
    {
        if (data.mEffectTargetType == EffectTargetType.HitUnit) return;
        var manager = BattleManager.Instance;
        var own = new Dictionary<string, object> { ["Creater"] = Creater! };
        manager.DealAttributeBuffEffect(manager.GetEffectTargetList(data, own, level), data, Caster, level, null);
    }
}
