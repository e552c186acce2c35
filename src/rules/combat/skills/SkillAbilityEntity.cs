namespace Zu.Combat;

/// <summary>A skill that a unit owns, with its cooldown and the buffs that come with it.</summary>
public sealed class SkillAbilityEntity : AbilityEntity
{
    readonly List<BuffAbilityEntity> mChildBuffList = [];

    /// <summary>Seconds until the next use.</summary>
    public float mCooldownTime;
    public int mLevel = 1;

    public SkillDataObject mSkillData => (SkillDataObject)mInitData!;

    public override void ActivateAbility()
    {
        Log.Info("添加技能:" + mSkillData.Name);
        mCooldownTime = mSkillData.AwakeColdTime;
        foreach (var data in mSkillData.ChildBuffs)
            if (data != null) mChildBuffList.Add(mOwnerUnit!.AddBuff(data, mOwnerUnit));
    }

    public override void EndAbility()
    {
        Log.Info("移除技能:" + mSkillData.Name);
        foreach (var buff in mChildBuffList) Destroy(buff);
        mChildBuffList.Clear();
    }

    public override void Update(float dt)
    {
        base.Update(dt);
        if (mCooldownTime > 0) mCooldownTime -= dt;
    }

    /// <summary>Prepares a cast; the caller aims and begins it.</summary>
    public SkillExecution CreateExecution() => mSkillData.SkillTemplateConfig!.CreateExecution(mOwnerUnit!, this);
}
