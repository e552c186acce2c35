/*
 * Swaps the caster's figure, skills and AI for those of another enemy at a set moment of the act.
 * ExecuteUpdate waits for mCheckTime, looks the enemy up and lets Change do the swap. A swap that
 * succeeds ends the act at once, otherwise the act runs on to mNeedTime.
 */
namespace Dragonship.Battle;

/// <summary>Turns the caster into another enemy: its look, its skills, its behaviour. What it has suffered so far stays, unless the skill says so.</summary>
public sealed class BattleCommonChangeExecution : BattleSkillExecution
{
    bool hasTried, mIsChange;

    SkillConfig_Change Config => (SkillConfig_Change)mSkillConfig;

    public override void Init()
    {
        if (Config.mIsHaveAdditionalEffect) AddEffects(Config.mAdditionalEffectList);
    }

    public override void ExecuteUpdate(float time)
    {
        ShowAction();
        if (mSkillTimer >= Config.mCheckTime && !hasTried)
        {
            // Set before the outcome is known, so an unknown enemy or a missing figure is not
            // looked up again on the next frame.
            hasTried = true;
            if (StaticDataInterface.Enemy.GetEnemy(Config.mEnemyId) is { } enemy) mIsChange = Change(enemy);
        }
        UpdateTalk();
        if (mIsChange || mSkillTimer >= Config.mNeedTime) Enter(BattleBaseSkillState.AFTER_SHAKE);
    }

    bool Change(Static_Enemy_t enemy)
    {
        var unit = Caster;
        var figure = BattleManager.Instance.mScene.GetObjectByKeyInPool($"Common/Battle/Prefab/{enemy.Mod}.prefab", null, true);
        // Leaves before the caster is touched, so a failed swap keeps its old look, skills and AI.
        if (figure.Object == null || View is not { } view) return false;
        unit.UnitMod = enemy.Mod;
        view.UpdateMode(figure.Object, figure);
        unit.RemoveAllSkill();
        if (Config.mIsRemoveAllBuff) unit.RemoveAllBuff();
        unit.ChangeAiByKey(Config.mEnemyId);
        unit.ChangeBaseAttackSkillById(enemy.BaseAttack);
        if (Config.mIsRecoverAllHp) unit.RecoveryHp(unit.GetMaxHp());

        var data = new TriggerData();
        data.Parameters["Creater"] = unit;
        unit.EventComponent.TriggerEvent(EventTriggerBaseType.SkillStart, data);
        // The effects already have their owner here, because BattleUpdate sets it at the end of
        // the wind-up frame that comes before the act.
        mBattleAdditionalEffectComponent?.TriggerEvent(EventTriggerBaseType.SkillStart, data);
        return true;
    }
}
