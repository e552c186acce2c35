using System.Numerics;

namespace Dragonship.Battle;

/// <summary>
/// What the rules know of a thing at sea: a unit, a bullet, an effect. The battle manager advances it once a frame; its view shows it.
/// Distances are world units, directions degrees: 0 is right, 90 up.
/// </summary>
public abstract class BattleBaseObjectData
{
    readonly BattleBodyComponent mBattleBodyComponent;
    BattleBaseObjectUnit? mBattleBaseObjectUnit;
    BattleBaseObjectType mBaseType;
    BattleObjectCampType mCampType;
    BattleObjectDirectionType mCurDirection = BattleObjectDirectionType.LEFT;
    BattleObjectHierarchyType mBattleObjectHierarchyType = BattleObjectHierarchyType.DEFAULT;
    Vector3 mPos, mBodyPos;
    int mUniqueKey = 1;
    float mAdditionalPosZ, mAppearDelayTimer;
    bool mIsActive = true, mIsHide, mIsInvincible, mIsStatic, mIsSetBodyPos;

    protected BattleBaseObjectData() => mBattleBodyComponent = new(this);

    /// <summary>The place in the world; z is the depth that the battle manager gives it.</summary>
    public Vector3 Pos { get => mPos; set => mPos = value; }
    public BattleBaseObjectType BaseType { get => mBaseType; set => mBaseType = value; }
    public BattleObjectCampType CampType { get => mCampType; set => mCampType = value; }

    /// <summary>Given by the battle manager, once for each object.</summary>
    public int UniqueKey { get => mUniqueKey; set => mUniqueKey = value; }

    /// <summary>Takes part. Switched off, the object leaves the sea with its view.</summary>
    public bool IsActive { get => mIsActive; set => mIsActive = value; }
    public bool IsHide { get => mIsHide; set => mIsHide = value; }
    public bool IsInvincible { get => mIsInvincible; set => mIsInvincible = value; }

    /// <summary>Seconds until it shows and begins to act, for what is sent out: bullets, effects, particles.</summary>
    public float AppearDelayTimer { get => mAppearDelayTimer; set => mAppearDelayTimer = value; }

    /// <summary>Frozen: neither acts nor moves.</summary>
    public bool IsStatic { get => mIsStatic; set => mIsStatic = value; }
    public BattleBaseObjectUnit? BattleBaseObjectUnit => mBattleBaseObjectUnit;
    public BattleObjectDirectionType CurDirection { get => mCurDirection; set => mCurDirection = value; }
    public BattleObjectHierarchyType BattleObjectHierarchyType { get => mBattleObjectHierarchyType; set => mBattleObjectHierarchyType = value; }

    /// <summary>Depth on top of what the layer gives.</summary>
    public float AdditionalPosZ { get => mAdditionalPosZ; set => mAdditionalPosZ = value; }
    public BattleBodyComponent BattleBodyComponent => mBattleBodyComponent;

    /// <summary>Whether the displayed object goes with the view.</summary>
    public bool mNeedDestory = true;

    /// <summary>The place is measured from another object, and from which.</summary>
    public bool mIsOffsetObject;
    public SceneObject? mOffsetObject;

    /// <summary>The middle of the body.</summary>
    public Vector3 BodyPos
    {
        get
        {
            if (!mIsSetBodyPos && BattleBaseObjectUnit?.BattleUnitConfig is { } config)
            {
                mBodyPos = config.BodyCenterPos;
                mIsSetBodyPos = true;
            }
            return Pos + mBodyPos;
        }
    }

    /// <summary>Makes it as new; bullets and effects are used again.</summary>
    public virtual void Init()
    {
        Pos = Vector3.Zero;
        IsActive = true;
        IsHide = IsStatic = mIsSetBodyPos = false;
        CurDirection = BattleObjectDirectionType.LEFT;
        BattleObjectHierarchyType = BattleObjectHierarchyType.DEFAULT;
        AdditionalPosZ = 0;
    }

    public virtual void BattleUpdate(float time) { }

    /// <summary>Whether it is still to appear. Of the frame in which it does, the rest is left to act.</summary>
    protected bool IsDelayed(ref float time)
    {
        if (AppearDelayTimer <= 0) return false;
        AppearDelayTimer -= time;
        if (AppearDelayTimer >= 0) return true;
        time = -AppearDelayTimer;
        AppearDelayTimer = 0;
        return false;
    }

    public virtual float GetMoveSpeed() => 0.3f;
    public virtual void EnterStaticState() => IsStatic = true;
    public virtual void CancelStaticState() => IsStatic = false;

    public void SetPos(Vector3 pos)
    {
        Pos = pos;
        CheckPosBoundary();
    }

    public void SetPosWithOutZ(Vector3 pos) => SetPos(new(pos.X, pos.Y, Pos.Z));
    public void ChangePosWithOutZ(Vector3 way) => SetPos(new(Pos.X + way.X, Pos.Y + way.Y, Pos.Z));

    /// <summary>Moves so far along a direction.</summary>
    public void MoveAlong(float angle, float way)
    {
        var (sin, cos) = MathF.SinCos(angle * (MathF.PI / 180));
        ChangePosWithOutZ(new(cos * way, sin * way, 0));
    }

    /// <summary>Adds to x, whatever the name says.</summary>
    public void SetPosX(float px) => Pos += new Vector3(px, 0, 0);

    /// <summary>Adds to y, whatever the name says.</summary>
    public void SetPosY(float py) => Pos += new Vector3(0, py, 0);
    public void SetPosZ(float z) => Pos = Pos with { Z = z };
    public void ChangePosZ(float z) => Pos += new Vector3(0, 0, z);

    public void SetOffsetObject(SceneObject obj) => (mIsOffsetObject, mOffsetObject) = (true, obj);
    public void SetBattleBaseObjectUnit(BattleBaseObjectUnit unit) => mBattleBaseObjectUnit = unit;

    public void ChangeDirectionByAngle(float angle) =>
        CurDirection = angle is >= 90 and <= 270 ? BattleObjectDirectionType.LEFT : BattleObjectDirectionType.RIGHT;

    public float GetLineMoveSpeed() => BattleConfigData.Instance?.mLineAttackMoveSpeed ?? 0;

    /// <summary>Units stay within the battle field; all else may leave it.</summary>
    public virtual void CheckPosBoundary() { }

    /// <summary>The direction from one point to another, 0 to 360; who stands on the point already goes straight down.</summary>
    public static float GetHeading(Vector3 from, Vector3 to) => GameFunction.GetAngleByPoint(from, to) + 180;
}
