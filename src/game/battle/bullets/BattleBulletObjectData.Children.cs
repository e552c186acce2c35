/*
 * Makes new bullets from a flying one in two ways. ContagionSelf picks enemies not yet hit, and
 * LeapTo sends the skill's own bullets on to each, handing down the count of leaps and the units
 * already hit. CreateTriggerBullets sends out the config's child entries on a given occasion,
 * through SendOut. Both ways take a view, initialise it, set position, camp and direction, and
 * only then add it to the scene.
 */
using System.Numerics;

namespace Dragonship.Battle;

// Bullets that come from bullets: a chain leaps on to enemies nearby, others are sent out at the start, on the way or at the end.
public sealed partial class BattleBulletObjectData
{
    /// <summary>
    /// A probability of 0.25 becomes 2500 and wins against any draw up to 2500; 0 loses even to a
    /// draw of 1.
    /// </summary>
    static bool Roll(float probability) => probability * 10000 >= RandomHelper.RandomRange(1, 10000);

    void ContagionSelf()
    {
        var config = mCommonBulletConfig;
        if (!IsActive || !config.mIsContagionMode) return;
        if (GetCurContagionNum() <= now.mAlreadyContagionNum) return;
        // The first leaps are certain: with a minimum of 2, the counts 0 and 1 pass without a
        // roll, and from 2 on each leap needs one.
        if (now.mAlreadyContagionNum >= config.mCanContagionMinNum && !Roll(config.mContagionProbability)) return;

        var objects = BattleManager.Instance.mBattleObjectList;
        var tried = 0;
        // The count is taken beforehand, so that whatever joins the list during the leaps is not
        // visited.
        for (int i = 0, count = objects.Count; i < count && tried < config.mContagionTargetNum; i++)
        {
            if (objects[i] is not BattleUnitObjectData { CampType: BattleObjectCampType.ENEMY } unit || IsAlreadyAttack(unit) || !unit.IsEnableAttacked()) continue;
            if (GameFunction.getDistanceByPoint(Pos, unit.Pos) >= config.mContagionRange) continue;
            // Counted before the roll, so a failed roll uses up a target too and fewer leaps may
            // follow.
            tried++;
            if (!Roll(config.mContagionDivisionProbability)) continue;
            foreach (var entry in mSkillConfig_Common.mBullets) LeapTo(unit, entry);
        }
    }

    void LeapTo(BattleUnitObjectData target, CommonBulletConfig entry)
    {
        var skill = mSkillConfig_Common;
        var view = BattleBulletObjectUnit.Take(View.BattleHurtData);
        if (view.InitByConfig(mCommonBulletConfig, skill, skill.mIsBulletMoveDirWithCreater ? 0 : skill.mDefaultBulletMoveDir, null) is not { } next) return;
        var offset = new Vector3(skill.mDefaultBulletStartPos + new Vector2(entry.mOffsetX, entry.mOffsetY), 0);
        // When neither case holds, the position stays as InitByConfig left it.
        if (skill.mIsStartWithCreater) next.SetPosWithOutZ(Pos + offset);
        else if (!skill.mIsBulletPosWithEnemy) next.SetPosWithOutZ(offset);
        next.CampType = CampType;
        next.Creater = this;
        next.now.mAlreadyContagionNum = now.mAlreadyContagionNum + 1;
        next.mAlreadyAttackUnit = AlreadyAttackUnit;
        if (entry.mIsAutoAimTarget || entry.mIsContagionAutoAimTarget)
        {
            // Aimed from the start set above; moving the start to the target afterwards does not
            // change this direction.
            next.MoveDir = GetHeading(next.Pos, target.BodyPos);
            if (entry.mIsStartPosByAimTarget) next.SetPosWithOutZ(target.Pos + offset);
            if (entry.mIsChainMode) view.StretchTo(Pos, entry.mChainModeValue);
        }
        BattleManager.Instance.mScene.AddBattleUnit(view);
        if (skill.mIsOtherRes)
            BattleEffects.Show(skill.mOtherRes, next.Pos, scale: skill.mOtherResScale * GetBulletShapeAddition(), layer: BattleObjectHierarchyType.BOTTOM_LAYER, time: skill.mOtherResTime);
    }

    void UpdateIntervalBullets(float time)
    {
        if (mCommonBulletConfig is not { mIsUseTriggerBullets: true, mTriggerBulletsType: TriggerBulletsType.Interval } config) return;
        now.mCurTriggerBulletsIntervalTime += time;
        var interval = GetBulletSecondCreateNum(config.mTriggerBulletsIntervalTime);
        if (now.mCurTriggerBulletsIntervalTime < interval) return;
        // Keeps the remainder: with an interval of 0.5 and 0.6 gathered, 0.1 counts towards the
        // next time. A long frame still sends out only once.
        now.mCurTriggerBulletsIntervalTime -= interval;
        CreateTriggerBullets(TriggerBulletsType.Interval);
    }

    void CreateTriggerBullets(TriggerBulletsType occasion)
    {
        var config = mCommonBulletConfig;
        if (!config.mIsUseTriggerBullets || config.mTriggerBulletsType != occasion) return;
        // Both 0 and 1 skip the roll, so a probability of 0 here means that the children do come.
        if (config.mTriggerBulletsProbability is not (0 or 1) && config.mTriggerBulletsProbability * 10000 <= RandomHelper.RandomRange(1, 10000)) return;
        foreach (var child in config.mBullets) SendOut(child, GetChildSkill());
    }

    // The children follow their own entries alone, but carry on what the skill does to whom it hits.
    SkillConfig_Common GetChildSkill()
    {
        var parent = mSkillConfig_Common;
        // Built once for each parent config and then shared by its bullets, so it must not be
        // altered for a single one.
        return parent.ChildSkill ??= new()
        {
            Name = mBelongSkill,
            mDefaultBulletScale = -1,
            mDefaultBoomScale = -1,
            mIsHaveAdditionalEffect = parent.mIsHaveAdditionalEffect,
            mIsEffectAllBullet = parent.mIsEffectAllBullet,
            mAdditionalEffectList = parent.mAdditionalEffectList,
        };
    }

    void SendOut(CommonBulletConfig child, SkillConfig_Common skill)
    {
        // The child gets its own hurt data, so that its rate leaves the parent's damage alone. A
        // rate of 0 counts as 1, and the result is rounded up: 15 at 0.5 gives 8.
        var hurt = new BattleHurtData();
        hurt.Clone(View.BattleHurtData);
        hurt.Damage = MathF.Ceiling(hurt.Damage * (child.mAdditionalDamageRate == 0 ? 1 : child.mAdditionalDamageRate));
        var view = BattleBulletObjectUnit.Take(hurt);
        if (view.InitByConfig(child, skill, 0, null) is not { } next) return;
        var offset = new Vector3(child.mOffsetX, child.mOffsetY, 0);
        next.SetPosWithOutZ(Pos + offset);
        next.CampType = CampType;
        next.Creater = this;
        if (child.mIsAutoAimTarget && BattleManager.Instance.GetOneNearestEnemyByPos(next.Pos, BattleObjectCampType.ENEMY) is { } aimed)
        {
            next.MoveDir = GetHeading(next.Pos, aimed.BodyPos);
            if (child.mIsStartPosByAimTarget) next.SetPosWithOutZ(aimed.Pos + offset);
        }
        if (child.mIsChainMode) view.StretchTo(Pos, child.mChainModeValue);
        BattleManager.Instance.mScene.AddBattleUnit(view);
    }
}
