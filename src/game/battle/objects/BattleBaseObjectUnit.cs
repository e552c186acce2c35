using System.Numerics;

namespace Dragonship.Battle;

/// <summary>
/// Shows a battle object: puts its picture where the data says, plays its entrance and its end. Art looks left and is mirrored for every
/// other direction.
/// </summary>
public partial class BattleBaseObjectUnit
{
    BattleUnitObjectData? unit;
    BattleUnitConfig? mBattleUnitConfig;
    Animator? mAnimator;
    IHasEffects? mRenderer;
    Figure? mSkeletonAnimation;
    float mNeedAppearTimer;
    bool mNeedDestroy, isFrozen;

    public BattleBaseObjectData mBaseObjectData = null!;

    /// <summary>The displayed instance.</summary>
    public SceneObject mObj = null!;

    /// <summary>Where the displayed instance goes back to; without it the instance is destroyed with the view.</summary>
    public ObjectPoolData? mObjectPoolData;
    public float mCurAnimSpeed = 1;

    /// <summary>The scene removes the view at the end of this frame.</summary>
    public bool NeedDestroy { get => mNeedDestroy; set => mNeedDestroy = value; }

    /// <summary>The time that it was told to stay hidden is not over.</summary>
    public bool IsYetToAppear => mNeedAppearTimer > 0;
    public Animator? Animator => mAnimator;
    public BattleUnitConfig? BattleUnitConfig => mBattleUnitConfig;

    /// <summary>Joins the data with its picture. <paramref name="needAppear"/>: seconds until it shows.</summary>
    public virtual void Init(BattleBaseObjectData data, SceneObject obj, float needAppear)
    {
        mBaseObjectData = data;
        unit = data as BattleUnitObjectData;
        data.SetBattleBaseObjectUnit(this);
        TakeObject(obj);
        InitUnitData();
        SetRotation(0);
        ShowShape();
        mNeedAppearTimer = needAppear;
        if (needAppear != 0) Hide();
    }

    public void SetObjectPoolData(ObjectPoolData? data) => mObjectPoolData = data;

    public virtual void InitUnitData()
    {
        if (unit != null) InitHpBar();
    }

    /// <summary>Shows another object in the place of the present one, which goes back to where it came from.</summary>
    public virtual void UpdateMode(SceneObject unitMode, ObjectPoolData? pool = null)
    {
        var (parent, place) = (mObj.Parent, mObj.LocalPosition);
        Release();
        SetObjectPoolData(pool);
        unitMode.SetParent(parent, keepWorldPlace: false);
        unitMode.LocalPosition = place;
        TakeObject(unitMode);
        InitUnitData();
        ShowShape();
        if (BattleUnitConfig != null) mBaseObjectData.BattleBodyComponent.InitByConfig(BattleUnitConfig);
    }

    public virtual void BattleUpdate(float time)
    {
        if (IsYetToAppear)
        {
            mNeedAppearTimer = Math.Max(mNeedAppearTimer - time, 0);
            if (mNeedAppearTimer == 0) Display();
            return;
        }
        UpdatePos(time);
        if (unit != null) UpdateHpBar(unit, time);
        UpdateLooks(time);
        mObj.SetActive(mBaseObjectData.IsActive);
        if (!mBaseObjectData.IsActive || unit != null && UpdateLife(unit, time)) return;
        UpdateAnim();
        UpdateDirection();
    }

    /// <summary>Puts the picture where the data is.</summary>
    public void UpdatePos(float time)
    {
        var place = mBaseObjectData.Pos;
        if (float.IsNaN(place.X + place.Y + place.Z))
        {
            mBaseObjectData.Pos = Vector3.Zero;
            return;
        }
        if (mBaseObjectData.mIsOffsetObject)
        {
            var offset = mBaseObjectData.mOffsetObject;
            if (!mBaseObjectData.IsActive || !offset.IsAlive()) return;
            place += new Vector3(offset.Position.X, offset.Position.Y, 0);
        }
        mObj.Position = place;
    }

    public void SetRotation(float angle) => mObj.LocalRotation = angle;

    /// <summary>The displayed object goes back to its pool, or away.</summary>
    public virtual void SelfDestroy()
    {
        if (mBaseObjectData.mNeedDestory) Release();
    }

    // ---- what the animators hear; those that do not know a name ignore it

    public void SetMoveStatus(bool on) => SetCommonStatus("Moving", on);
    public void SetMoveStatus2(bool on) => SetCommonStatus("Moving2", on);
    public void SetCommonStatus(string key, bool on) => SetCommonBool(key, on);
    public void SetCommonTrigger(string trigger) => SetCommonBool(trigger, true);

    public void SetCommonBool(string name, bool on)
    {
        Animator?.SetBool(name, on);
        if (BattleUnitConfig == null) return;
        foreach (var animator in BattleUnitConfig.mAnimatorList) animator.SetBool(name, on);
    }

    /// <summary>Heard by the first animator only.</summary>
    public void TriggerAttack() => Animator?.SetTrigger("Attack");

    protected void UpdateDirection()
    {
        var scale = mObj.LocalScale;
        var width = Math.Abs(scale.X);
        var wanted = mBaseObjectData.CurDirection == BattleObjectDirectionType.LEFT ? width : -width;
        if (wanted != scale.X) mObj.LocalScale = scale with { X = wanted };
        if (BattleUnitConfig == null || unit == null) return;
        KeepReadable(BattleUnitConfig.mHpBarObject);
        KeepReadable(BattleUnitConfig.mTalkBaseObject, isTalkToLeft);
    }

    /// <summary>Turns what stands on a mirrored object the right way round again.</summary>
    static void KeepReadable(SceneObject? part, bool isMirrored = false)
    {
        if (part?.Parent is not { } parent) return;
        var scale = part.LocalScale;
        var wanted = parent.LocalScale.X > 0 != isMirrored ? Math.Abs(scale.X) : -Math.Abs(scale.X);
        if (wanted != scale.X) part.LocalScale = scale with { X = wanted };
    }

    void TakeObject(SceneObject obj)
    {
        mObj = obj;
        mAnimator = obj.GetComponentInChildren<Animator>();
        mBattleUnitConfig = obj.GetComponentInChildren<BattleUnitConfig>();
        mSkeletonAnimation = obj.GetComponentInChildren<Figure>();
        if (Animator != null) Animator.Object.LocalRotation = 0;
        Freeze(false);
        mRenderer = obj.GetComponentInChildren<IHasEffects>();
        if (mRenderer != null) mRenderer.Effects = default;
    }

    void UpdateAnim()
    {
        if (isFrozen != mBaseObjectData.IsStatic) Freeze(!isFrozen);
    }

    void Freeze(bool on)
    {
        isFrozen = on;
        if (Animator != null) Animator.Speed = on ? 0 : mCurAnimSpeed;
        else if (mSkeletonAnimation != null) mSkeletonAnimation.Speed = on ? 0 : mCurAnimSpeed;
    }

    void Release()
    {
        if (mObjectPoolData != null) mObjectPoolData.Destory();
        else mObj.Destroy();
        mObjectPoolData = null;
    }
}
