/*
 * Turns the bullet settings of a skill into bullet units in the scene. CreateBullets works out how
 * many there are and, when the caster's bonus applies, has CopyBullet lay out changed clones.
 * CreateBullet then takes a unit, fills in its data, finds its start and aim, and adds it to the
 * scene. The order inside CreateBullet matters, because aim, shift and chain build on the start
 * and target set before them.
 */
using System.Numerics;

namespace Dragonship.Battle;

// The bullets of a skill. As many as its settings list; the caster's attributes may add copies, which are laid out in a ring, a fan or a row.
public partial class BattleSkillExecution
{
    public float GetBulletCreateNumAddition() => Caster.AttributeComponent.GetAbilityByType(AttributeType.BulletCreateNumAddition);

    void CreateBullets(SkillConfig_Common config)
    {
        var addition = GetBulletCreateNumAddition();
        var isCopying = addition != 0 && config.mIsAffectedByBulletCreateNumAddition && (config.mIsAffectFirstLevelBullet || config.mIsAffectSecondLevelBullet);
        // The cast drops the fraction: 2 bullets and a bonus of 1.9 make 3. If just the second
        // level is affected, the count stays and the children grow instead.
        var count = config.mBullets.Count + (isCopying && config.mIsAffectFirstLevelBullet ? (int)addition : 0);
        for (var i = 0; i < count; i++)
        {
            // With copying on and an empty list the count can still be above 0, but there is no
            // first bullet to clone.
            if (!isCopying) CreateBullet(config, config.mBullets[i]);
            else if (config.mBullets.Count > 0) CreateBullet(config, CopyBullet(config, i, count, (int)addition));
        }
    }

    static CommonBulletConfig CopyBullet(SkillConfig_Common config, int index, int count, int addition)
    {
        var first = config.mBullets[0];
        // The settings are shared by all owners of the skill, so changes go into a clone. An index
        // past the end of the list repeats the first bullet.
        var copy = (index < config.mBullets.Count ? config.mBullets[index] : first).Clone();
        if (config.mIsDelayCreateMode)
        {
            // A fixed step wins over a spread. A step of 1 and a first delay of 2 give 2, 3, 4. A
            // spread of 4 over 4 bullets adds 0, 1, 2, 3, so the full 4 is not reached.
            if (config.mFixedDelayTime != 0) copy.mDelayTime = config.mFixedDelayTime * index + first.mDelayTime;
            else if (config.mMaxDelayTime != 0) copy.mDelayTime = config.mMaxDelayTime / count * index + first.mDelayTime;
        }
        // Multiplying before the whole-number division keeps rounding errors from adding up: of 7
        // bullets the last stands at 2160 / 7 = 308, where 6 steps of 51 would give 306.
        if (config.mIsAutoSurroundMode) copy.mSurroundStartDir = index * 360 / count;
        if (config.mIsAutoScatterMode)
        {
            if (config.mIsScatterInRange)
            {
                var range = config.mScatterRange;
                // Both ends of the range get a bullet: a start of -30 and a width of 60 give 3
                // bullets -30, 0 and 30. A single bullet takes the middle, which also avoids
                // dividing by 0.
                copy.mStartDir = count == 1 ? (range.Start + range.End) / 2 : range.Start + Math.Abs(range.Diff) / (count - 1) * index;
            }
            // Centred on 0: 4 bullets at 10 degrees stand at -15, -5, 5 and 15. Coming second, it
            // overrides the range if both are set.
            if (config.mIsScatterWithIntervalAngle) copy.mStartDir = config.mScatterIntervalAngle * (index - (count - 1) / 2f);
        }
        if (config.mIsAffectSecondLevelBullet) copy.mBullets = CopyChildren(config, first.mBullets, addition);
        return copy;
    }

    static List<CommonBulletConfig> CopyChildren(SkillConfig_Common config, List<CommonBulletConfig> children, int addition)
    {
        var copies = new List<CommonBulletConfig>();
        if (!config.mIsAutoSurroundMode || children.Count == 0) return copies;
        // The children are counted, but the first one is the pattern for all: 2 children and a
        // bonus of 1 give 3 clones at 0, 120 and 240.
        var count = children.Count + addition;
        for (var i = 0; i < count; i++)
        {
            var copy = children[0].Clone();
            copy.mSurroundStartDir = i * 360 / count;
            copies.Add(copy);
        }
        return copies;
    }

    void CreateBullet(SkillConfig_Common config, CommonBulletConfig bullet)
    {
        // Who starts a skill does not always know a direction or a place.
        var direction = config.mIsBulletMoveDirWithCreater && GetParameter("MoveDir") is float given ? given : config.mDefaultBulletMoveDir;
        var view = BattleBulletObjectUnit.Take(Caster, GetDamageRate());
        var data = view.InitByConfig(bullet, config, direction, parameters);
        if (data == null) return;

        data.CampType = Creater!.CampType;
        data.Creater = Creater;
        if (config.mIsSameDirWithCreater) FaceLikeCaster(data);

        var offset = new Vector3(config.mDefaultBulletStartPos, 0) + new Vector3(
            bullet.mIsFixX ? bullet.mOffsetX : RandomHelper.RandomRange(bullet.mOffsetXRange.Start, bullet.mOffsetXRange.End),
            bullet.mIsFixY ? bullet.mOffsetY : RandomHelper.RandomRange(bullet.mOffsetYRange.Start, bullet.mOffsetYRange.End), 0);
        // Without a start of its own the bullet keeps the place that InitByConfig gave it, and the
        // offset is left out.
        var start = GetStart(config) is { } from ? from + offset : data.Pos;

        var manager = BattleManager.Instance;
        var hostileCamp = Creater.CampType == BattleObjectCampType.ENEMY ? BattleObjectCampType.PLAYER : BattleObjectCampType.ENEMY;
        data.mTargetEnemy = bullet.mIsAppointTargetEnemy
            ? manager.GetOneNearestEnemyByPos(Creater.Pos, hostileCamp)
            : GetParameter("TargetEnemy") as BattleBaseObjectData;
        if (bullet.mIsAutoAimTarget && manager.GetOneNearestEnemyByPos(start, hostileCamp) is { } aimed)
        {
            // The heading is taken from the start as it stands before the next line may move it
            // onto the target.
            data.MoveDir = BattleBaseObjectData.GetHeading(start, aimed.BodyPos);
            if (bullet.mIsStartPosByAimTarget && GetStart(config) == null) start = aimed.Pos + offset;
        }
        data.SetPosWithOutZ(start);
        // Needs the position and target set above. With a shift of 2, a target 1.5 away and a
        // collision range of 0.5, the bullet moves 1; a target closer than that range gives 0, not
        // a step back.
        if (config.mShiftDisByDir != 0) data.MoveAlong(data.MoveDir, Math.Min(config.mShiftDisByDir, GetRoomAhead(data)));

        if (bullet.mIsChainMode) view.StretchTo(Creater.Pos, bullet.mChainModeValue);
        manager.mScene.AddBattleUnit(view);
        if (config.mIsOtherRes)
            BattleEffects.Show(config.mOtherRes, data.Pos, scale: config.mOtherResScale, layer: BattleObjectHierarchyType.BOTTOM_LAYER, time: config.mOtherResTime);
    }

    // A target that is nearer than the muzzle must not be left behind the shot.
    static float GetRoomAhead(BattleBulletObjectData bullet) => bullet.mTargetEnemy is { } target
        ? Math.Max(GameFunction.getDistanceByPoint(bullet.Pos, target.BodyPos) - bullet.mCommonBulletConfig.mCollisionRange, 0)
        : float.MaxValue;

    // Nothing when the skill wants the place of a target and has none.
    Vector3? GetStart(SkillConfig_Common config)
    {
        if (config.mIsStartWithCreater) return Creater!.Pos;
        if (config.mIsSetPosByCreater) return GetParameter("TargetPos") is Vector2 place ? new(place, 0) : Creater!.Pos;
        // The offsets then count from the origin of the world, not from a unit.
        if (!config.mIsBulletPosWithEnemy) return Vector3.Zero;
        return (GetParameter("TargetEnemy") as BattleBaseObjectData)?.Pos;
    }
}
