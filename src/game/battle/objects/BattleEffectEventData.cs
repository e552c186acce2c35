/*
 * Runs one event on board from its start until it disappears. InitEvent sets the kind, the time
 * limit and the marker; taps then fill curClickNum, and UpdateAI compares it with needClickNum.
 * Enough work leads to EventFinish, which pays the reward and leaves the object for FadeTime
 * seconds; a limit that runs out leads to EventTimeUp, which sets off a bomb and pays nothing. The
 * kinds that slow the ship share one flag on it, which UpdateEvent sets again on each update while
 * they last.
 */
using System.Numerics;

namespace Dragonship.Battle;

/// <summary>
/// Something that happens on board while the ship sails: a leak, a parcel, a wind. Taps and the crew deal with it; some events harm the
/// ship while they last or when nobody comes in time.
/// </summary>
public sealed class BattleEffectEventData : BattleEffectObjectData
{
    const int Weed = 3, Leak = 4, Headwind = 5, Bomb = 6, Repair = 8; // rows of the table whose effect is written here
    const float LeakInterval = 5, LeakPart = 0.02f, BombPart = 0.1f, FadeTime = 3;

    readonly float addClickNum = StaticDataInterface.Configs.GetFloatDataById("ClickAddNum");
    float mEventTimer, mEventDuration, mEventEffectTimer, mFinishEventTimer;
    ShipEventComponent? marker;

    public int mEventId = 1;

    /// <summary>How much is done, and how much there is to do.</summary>
    public float curClickNum, needClickNum = 100;
    public bool mIsFinishEvent;

    /// <summary>Somebody of the crew is on his way or at work.</summary>
    public bool mIsHaveCrewToFinish;

    /// <summary>Where he stands.</summary>
    public SceneObject? mStandObject;

    bool IsSlowing => mEventId is Weed or Headwind;

    public void InitEvent(int id)
    {
        Log.Info("BattleEffectEventData InitEvent");
        mEventId = id;
        // An unknown id gives 0, which means no limit: time then never ends the event, and the
        // marker shows no clock.
        mEventDuration = StaticDataInterface.Event.GetEvent(id)?.Duration ?? 0;
        marker = BattleBaseObjectUnit?.BattleUnitConfig?.mShipEventComponent;
        marker?.Object.SetActive(true);
        marker?.SetClickCallBack(EventClick);
        marker?.SetEventTimeObjectActive(mEventDuration > 0);
    }

    public Vector3 GetStandPos() => mStandObject.IsAlive() ? mStandObject.Position : Vector3.Zero;

    public void EventClick(int id)
    {
        if (mIsFinishEvent) return;
        Log.Info("BattleEffectEventData EventClick");
        // Only counts; the finish itself comes with the next UpdateAI. The cap keeps the marker's
        // share at 1 or below: 95 + 10 becomes 100.
        curClickNum = Math.Min(curClickNum + addClickNum, needClickNum);
    }

    public override void BattleUpdate(float time)
    {
        base.BattleUpdate(time);
        UpdateEvent();
    }

    void UpdateEvent()
    {
        // Another slowing event that ends clears the ship's flag, so one that still lasts must set
        // it anew each time.
        if (IsActive && !mIsFinishEvent && IsSlowing) Slow(true);
    }

    public override void UpdateAI(float time)
    {
        if (IsStatic) return;
        if (mIsFinishEvent)
        {
            mFinishEventTimer += time;
            if (mFinishEventTimer >= FadeTime) Disappear();
            return;
        }
        if (mEventId == Leak) UpdateLeak(time);
        // Work is checked before time, so an event completed just as its limit runs out still
        // counts as finished.
        if (curClickNum >= needClickNum)
        {
            curClickNum = needClickNum;
            EventFinish();
        }
        else if (mEventDuration > 0 && (mEventTimer += time) >= mEventDuration) EventTimeUp();
        marker?.SetEventValueNum(curClickNum / needClickNum);
        if (mEventDuration <= 0) return;
        marker?.SetEventTimeText(mEventDuration - mEventTimer);
        marker?.SetEventTimeNum(mEventTimer / mEventDuration);
    }

    /// <summary>Wears the saved hull down, but never sinks it.</summary>
    void UpdateLeak(float time)
    {
        mEventEffectTimer += time;
        if (mEventEffectTimer < LeakInterval) return;
        // Keeps the rest, so 5.2 seconds leave 0.2 for the next round and the rate stays even.
        mEventEffectTimer -= LeakInterval;
        var user = UserModel.Instance;
        // With a MaxHp of 1000 each round takes 20; from 15 left, the -5 becomes 1 below.
        var hp = user.mShipAttributes.GetValueOrDefault(AttributeType.Hp) - LeakPart * RunningManager.Instance.GetShipAttribute(AttributeType.MaxHp);
        user.UpdateShipAttribute(AttributeType.Hp, Math.Max(hp, 1));
    }

    void EventTimeUp()
    {
        Log.Info("BattleEffectEventData EventTimeUp");
        if (IsSlowing) Slow(false);
        var manager = BattleManager.Instance;
        if (mEventId == Bomb && manager.mBattleShipObjectData is { } ship)
        {
            // A tenth of the ship's MaxHp, rounded down: 1255 gives 125.
            ship.Onhurt(new() { Damage = MathF.Floor(BombPart * ship.AttributeComponent.GetAbilityByType(AttributeType.MaxHp)) });
            manager.mScene.CreateEffectUnit("BaoZha", Pos, 0, 1);
        }
        Disappear();
    }

    void EventFinish()
    {
        // Set before the slowing is lifted, since UpdateEvent would otherwise switch it on again
        // at the next update.
        mIsFinishEvent = true;
        if (IsSlowing) Slow(false);
        var manager = BattleManager.Instance;
        if (mEventId == Repair && manager.mBattleShipObjectData is { } ship)
        {
            ship.RecoveryHp(RunningManager.Instance.GetShipAttribute(AttributeType.RecoveHP));
            manager.mScene.CreateEffectUnit("EffectJiaXue", ship.Pos, 0, 1);
        }
        // Only a row with a reward type pays out; its type and count must then be whole numbers,
        // as Parse throws on others.
        if (StaticDataInterface.Event.GetEvent(mEventId) is { FinishRewardTypes.Length: > 0 } row)
            ApiHelper.UpdateGoods((GoodsType)int.Parse(row.FinishRewardTypes), row.FinishRewardIDs, long.Parse(row.FinishRewardCounts),
                ShowRewardEffectType.Slip, Vector3.Zero, PropChannelType.BattleEvent);
        BattleBaseObjectUnit?.SetCommonTrigger("Disappear");
        marker?.mFinishEffectObject?.SetActive(true);
        marker?.Object.SetActive(false);
    }

    static void Slow(bool on)
    {
        if (BattleManager.Instance.mBattleShipObjectData is { } ship) ship.mIsEventSlow = on;
    }
}
