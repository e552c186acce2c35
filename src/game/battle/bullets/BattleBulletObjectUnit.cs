using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Shows a bullet and carries the blow that all whom it hits receive.</summary>
public sealed class BattleBulletObjectUnit : BattleBaseObjectUnit
{
    static readonly Stack<BattleBulletObjectUnit> spare = [];

    BattleBulletObjectData? data;
    BattleHurtData? ownHurt;
    BulletLooks? looks;
    Vector3? start;

    static BattleBulletObjectUnit() => World.OnReset(spare.Clear);

    public BattleHurtData BattleHurtData { get; private set; } = null!;

    /// <summary>A new bullet of an attacker, or one that has left the sea, with a blow of its own.</summary>
    public static BattleBulletObjectUnit Take(BattleUnitObjectData attacker, float damageRate)
    {
        var view = spare.TryPop(out var used) ? used : new();
        view.BattleHurtData = view.ownHurt = attacker.GetBattleHurtData(damageRate, used: view.ownHurt);
        return view;
    }

    /// <summary>The same with the blow of another bullet.</summary>
    public static BattleBulletObjectUnit Take(BattleHurtData hurt)
    {
        var view = spare.TryPop(out var used) ? used : new();
        view.BattleHurtData = hurt;
        return view;
    }

    /// <summary>
    /// Makes the bullet that the settings describe and gives it to the battle manager. Its place, its camp and its sender come from the
    /// caller, who then adds the view to the scene. Without a picture there is no bullet.
    /// </summary>
    public BattleBulletObjectData? InitByConfig(CommonBulletConfig config, SkillConfig_Common skill, float direction, Dictionary<string, object>? parameters)
    {
        var manager = BattleManager.Instance;
        if ((config.mBulletRes ?? skill.mDefaultBulletRes) is not { } template) return null;
        config.mBoomRes ??= skill.mDefaultBoomRes;
        if (skill.mDefaultBulletScale != -1) config.mBulletScale = skill.mDefaultBulletScale;
        if (skill.mDefaultBoomScale != -1) config.mBoomScale = skill.mDefaultBoomScale;
        config.mBoomAngleByBullet = skill.mDefaultBoomAngleByBullet;

        if (data == null || manager.mBattleObjectList.Contains(data)) data = new();
        data.mCommonBulletConfig = config;
        data.mSkillConfig_Common = skill;
        data.Init();
        data.MoveDir = config.mStartDir + (skill.mIsBulletMoveDirWithCreater ? direction : skill.mDefaultBulletMoveDir);
        if (config.mIsRandomStartDir) data.MoveDir += RandomHelper.RandomRange(config.mStartDirRange.Start, config.mStartDirRange.End);
        if (skill.mIsBulletMoveTargetPosWithCreater && parameters?.GetValueOrDefault("MoveTargetPos") is Vector2 goal) data.mTargetPos = goal;
        if (config.mIsSurroundMode) data.StartOrbit();
        if (skill.mIsHaveAdditionalEffect && skill.mIsEffectAllBullet)
        {
            data.mBattleAdditionalEffectComponent = new();
            data.mBattleAdditionalEffectComponent.Init(skill.mAdditionalEffectList);
        }
        data.AppearDelayTimer = config.mDelayTime;
        data.MoveSpeed = config.mStartSpeed;
        data.mBelongSkill = skill.Name;
        if (config.mBattleObjectHierarchyType != 0) data.BattleObjectHierarchyType = config.mBattleObjectHierarchyType;
        manager.AddBattleObjectData(data);

        mObjectPoolData = manager.mScene.GetObjectByKeyInPool(template.Name, template, true);
        var picture = mObjectPoolData.Object!;
        picture.SetParent(manager.mScene.BattleRootObject, keepWorldPlace: false);
        picture.SetActive(false); // shown with the first frame, in its place: what it trails must not begin where it was used last
        Init(data, picture, 0);
        NeedDestroy = false;
        start = null;
        picture.LocalScale = new(config.mBulletScale * data.GetBulletShapeAddition());
        looks = picture.GetComponent<BulletLooks>();
        return data;
    }

    /// <summary>Makes a beam of it: turned and stretched so that it reaches from its place to another.</summary>
    public void StretchTo(Vector3 place, float length)
    {
        data!.MoveDir = BattleBaseObjectData.GetHeading(data!.Pos, place);
        mObj.LocalScale = new(GameFunction.getDistanceByPoint(data!.Pos, place) / length, 1);
    }

    public override void BattleUpdate(float time)
    {
        if (data!.AppearDelayTimer != 0)
        {
            mObj.SetActive(false);
            return;
        }
        if (float.IsNaN(data!.MoveDir)) return;
        var config = data!.mCommonBulletConfig;
        var turnsItself = config.mIsBoomerangMode || config.mIsSurroundSelfRotation || config.mIsChangeRotationBySpeedDir || config.mIsSelfSurround;
        SetRotation(turnsItself ? data!.SelfRotationDir : config.mIsResRotate || config.mIsChainMode ? data!.MoveDir : 0);
        if (looks != null) ShowFlight(looks);
        base.BattleUpdate(time);
    }

    // A shot flashes where it leaves the gun; what is lobbed at a place rises and falls on its way.
    void ShowFlight(BulletLooks looks)
    {
        if (start == null)
        {
            start = data!.Pos;
            if (data!.Creater is BattleUnitObjectData) BattleEffects.Show(looks.mMuzzleRes, data!.Pos, data!.MoveDir, mObj.LocalScale.Y);
        }
        if (!data!.mCommonBulletConfig.mIsMoveToTargetPos) return;
        var whole = GameFunction.getDistanceByPoint(start.Value, new(data!.mTargetPos, 0));
        var rest = GameFunction.getDistanceByPoint(data!.Pos, new(data!.mTargetPos, 0));
        looks.ShowHeight(whole == 0 ? 0 : 4 * looks.mRise * rest * (whole - rest) / whole);
    }

    /// <summary>It flew on without meeting anyone and falls into the sea.</summary>
    public void ShowMiss()
    {
        if (looks != null) BattleEffects.Show(looks.mMissRes, data!.Pos, layer: BattleObjectHierarchyType.BOTTOM_LAYER);
    }

    public override void SelfDestroy()
    {
        base.SelfDestroy();
        if (!data!.IsParent) spare.Push(this);
    }
}
