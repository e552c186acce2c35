using System.Numerics;

namespace Dragonship.Battle;

public partial class BattleBaseObjectUnit
{
    const float DeathLength = 0.5f, BossDeathLength = 3, HitFlyLength = 1, HitFlySpeed = 15, HitFlySpin = 1500;

    /// <summary>An enemy is not seen at the very start of its entrance.</summary>
    const float EntranceHidden = 0.1f;

    Vector2 mBeforeHideScale;
    float mDeadStateTimer, mHitFlyTimer, mHitFlyDir, mHitFlyAngle;

    // ---- shown and hidden

    public void Hide()
    {
        if (mBaseObjectData.IsHide) return;
        PutAside();
        mBaseObjectData.IsHide = true;
    }

    public void Display()
    {
        if (!mBaseObjectData.IsHide) return;
        mBaseObjectData.IsHide = false;
        mObj.LocalScale = mBeforeHideScale;
        ShowShape();
    }

    /// <summary>The size that the unit's attribute gives it.</summary>
    public void ChangeShape() => ShowShape();
    public void ResumeShape() => mObj.LocalScale = Vector2.One;

    /// <summary>Only the picture of an enemy goes: it can be hit all the same.</summary>
    public void PaintHide()
    {
        if (mBaseObjectData.CampType == BattleObjectCampType.ENEMY) PutAside();
    }

    public void PaintDisplay()
    {
        if (mBaseObjectData.CampType == BattleObjectCampType.ENEMY) mObj.LocalScale = mBeforeHideScale;
    }

    void PutAside()
    {
        mBeforeHideScale = mObj.LocalScale;
        mObj.LocalScale = Vector2.Zero;
    }

    void ShowShape()
    {
        if (unit?.AttributeComponent.GetAbilityByType(AttributeType.Shape) is { } shape && shape != 0) mObj.LocalScale = new(shape);
    }

    // ---- entrance

    public void WaitComing() => unit!.IsWaitComing = true;

    public void StartComing()
    {
        unit!.IsComing = true;
        unit.IsWaitComing = false;
        unit.ComingState = 1;
        unit.ComingTimer = 0;
        Display();
    }

    public void FinishComing() => unit!.IsComing = false;

    void UpdateComing(BattleUnitObjectData data, float time)
    {
        if (data.ComingState == 1)
        {
            PaintHide();
            data.ComingState = 2;
            return;
        }
        if (data.ComingState == 4)
        {
            FinishComing();
            return;
        }
        data.ComingTimer += time;
        if (data.ComingState == 2 && data.ComingTimer >= EntranceHidden)
        {
            PaintDisplay();
            ShowEffect(BattleUnitConfig?.mAppearEffect);
            data.ComingState = 3;
        }
        else if (data.ComingState == 3 && data.ComingTimer >= data.ComingNeedTimer)
        {
            data.ComingTimer = 0;
            data.ComingState = 4;
        }
    }

    // ---- the end

    public void StartDeadAnim()
    {
        SetMoveStatus(false);
        unit!.SetCurBattleUnitState(BattleUnitState.DEAD);
        mDeadStateTimer = 0;
    }

    /// <summary>Begins like any other; a boss only takes longer to sink.</summary>
    public void StartBossDeadAnim() => StartDeadAnim();

    /// <summary>Knocked off the sea: spins away upwards.</summary>
    public void StartHitFlyAnim()
    {
        SetMoveStatus(false);
        unit!.SetCurBattleUnitState(BattleUnitState.HIT_FLY);
        mHitFlyDir = RandomHelper.RandomRange(45f, 135f);
        unit.CurDirection = BattleObjectDirectionType.LEFT;
        mHitFlyTimer = 0;
    }

    /// <summary>Both halves are over; the scene removes the view at the end of the frame.</summary>
    public void EndDeadAnim()
    {
        mBaseObjectData.IsActive = false;
        NeedDestroy = true;
    }

    public void EndHitFlyAnim() => EndDeadAnim();

    /// <summary>Stands up again as if nothing had happened.</summary>
    public void ReBirth()
    {
        mBaseObjectData.IsActive = true;
        NeedDestroy = false;
        if (mRenderer != null) mRenderer.Effects = default;
        if (unit == null) return;
        unit.IsDead = false;
        unit.SetCurBattleUnitState(BattleUnitState.IDLE);
        mObj.SetActive(true);
        Animator?.Restart();
    }

    /// <summary>The entrance and the end of a unit; true when nothing else may move it this frame.</summary>
    bool UpdateLife(BattleUnitObjectData data, float time)
    {
        if (data.IsComing) UpdateComing(data, time);
        switch (data.CurBattleUnitState)
        {
            case BattleUnitState.HIT_FLY:
                UpdateHitFly(data, time);
                return true;
            case BattleUnitState.DEAD:
                mDeadStateTimer += time;
                if (mDeadStateTimer < (data.IsBoss ? BossDeathLength : DeathLength)) return true;
                ShowEffect(BattleUnitConfig?.mDeadEffect);
                EndDeadAnim();
                return true;
        }
        if (!data.IsDead) return false;
        if (data.mIsHitFly) StartHitFlyAnim();
        else if (data.IsBoss) StartBossDeadAnim();
        else StartDeadAnim();
        return false;
    }

    void ShowEffect(SceneObject? effect)
    {
        if (effect != null) BattleEffects.Show(effect, mBaseObjectData.Pos, scale: Math.Abs(mObj.LocalScale.Y) * BattleUnitConfig!.mEffectScale);
    }

    void UpdateHitFly(BattleUnitObjectData data, float time)
    {
        mHitFlyTimer += time;
        if (mHitFlyTimer >= HitFlyLength) EndHitFlyAnim();
        mHitFlyAngle = (mHitFlyAngle + HitFlySpin * time) % 360;
        (Animator?.Object ?? mObj).LocalRotation = mHitFlyAngle;
        data.MoveAlong(mHitFlyDir, HitFlySpeed * time);
        data.CurDirection = BattleObjectDirectionType.LEFT;
        UpdateDirection();
    }
}
