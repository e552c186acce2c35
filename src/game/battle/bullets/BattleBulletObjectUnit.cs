using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Shows a bullet and carries the blow that all whom it hits receive.</summary>
public sealed class BattleBulletObjectUnit : BattleBaseObjectUnit
{
    static readonly Stack<BattleBulletObjectUnit> spare = [];

    BattleBulletObjectData? data;
    BattleHurtData mBattleHurtData = null!;
    BattleHurtData? ownHurt;
    BulletLooks? looks;
    Vector3? start;

    static BattleBulletObjectUnit() => World.OnReset(spare.Clear);

    public BattleHurtData BattleHurtData => mBattleHurtData;

    /// <summary>A new bullet of an attacker, or one that has left the sea, with a blow of its own.</summary>
    public static BattleBulletObjectUnit Take(BattleUnitObjectData attacker, float damageRate)
    {
        var view = spare.TryPop(out var used) ? used : new();
        view.mBattleHurtData = view.ownHurt = attacker.GetBattleHurtData(damageRate, used: view.ownHurt);
        return view;
    }

    /// <summary>The same with the blow of another bullet.</summary>
    public static BattleBulletObjectUnit Take(BattleHurtData hurt)
    {
        var view = spare.TryPop(out var used) ? used : new();
        view.mBattleHurtData = hurt;
        return view;
    }

    /// <summary>
    /// Makes the bullet that the settings describe and gives it to the battle manager. Its place, its camp and its sender come from the
    /// caller, who then adds the view to the scene. Without a picture there is no bullet.
    /// </summary>
    public BattleBulletObjectData? InitByConfig(CommonBulletConfig bulletConfig, SkillConfig_Common skillConfig, float direction, Dictionary<string, object>? parameters)
    {
        var manager = BattleManager.Instance;
        if ((bulletConfig.mBulletRes ?? skillConfig.mDefaultBulletRes) is not { } template) return null;
        bulletConfig.mBoomRes ??= skillConfig.mDefaultBoomRes;
        if (skillConfig.mDefaultBulletScale != -1) bulletConfig.mBulletScale = skillConfig.mDefaultBulletScale;
        if (skillConfig.mDefaultBoomScale != -1) bulletConfig.mBoomScale = skillConfig.mDefaultBoomScale;
        bulletConfig.mBoomAngleByBullet = skillConfig.mDefaultBoomAngleByBullet;

        if (data == null || manager.mBattleObjectList.Contains(data)) data = new();
        data.mCommonBulletConfig = bulletConfig;
        data.mSkillConfig_Common = skillConfig;
        data.Init();
        data.MoveDir = bulletConfig.mStartDir + (skillConfig.mIsBulletMoveDirWithCreater ? direction : skillConfig.mDefaultBulletMoveDir);
        if (bulletConfig.mIsRandomStartDir) data.MoveDir += RandomHelper.RandomRange(bulletConfig.mStartDirRange.Start, bulletConfig.mStartDirRange.End);
        if (skillConfig.mIsBulletMoveTargetPosWithCreater && parameters?.GetValueOrDefault("MoveTargetPos") is Vector2 goal) data.mTargetPos = goal;
        if (bulletConfig.mIsSurroundMode) data.StartOrbit();
        if (skillConfig.mIsHaveAdditionalEffect && skillConfig.mIsEffectAllBullet)
        {
            data.mBattleAdditionalEffectComponent = new();
            data.mBattleAdditionalEffectComponent.Init(skillConfig.mAdditionalEffectList);
        }
        data.AppearDelayTimer = bulletConfig.mDelayTime;
        data.MoveSpeed = bulletConfig.mStartSpeed;
        data.mBelongSkill = skillConfig.Name;
        if (bulletConfig.mBattleObjectHierarchyType != 0) data.BattleObjectHierarchyType = bulletConfig.mBattleObjectHierarchyType;
        manager.AddBattleObjectData(data);

        var pooled = manager.mScene.GetObjectByKeyInPool(template.Name, template, true);
        SetObjectPoolData(pooled);
        var picture = pooled.Object!;
        picture.SetParent(manager.mScene.BattleRootObject, keepWorldPlace: false);
        picture.SetActive(false); // shown with the first frame, in its place: what it trails must not begin where it was used last
        Init(data, picture, 0);
        NeedDestroy = false;
        start = null;
        picture.LocalScale = new(bulletConfig.mBulletScale * data.GetBulletShapeAddition());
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
