using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// A building site on deck. The upgrade counts once enough work has been put in, by taps or by somebody of the crew, or at once when the
/// ship must be cleared.
/// </summary>
public sealed class BattleBuildingEventData : BattleEffectObjectData
{
    /// <summary>The number of its kind among the effect objects.</summary>
    public const int Kind = 8;

    const int FirstGunSlot = 1000, FirstCabin = 2000;

    readonly float addClickNum = StaticDataInterface.Configs.GetFloatDataById("ClickAddNum");
    ShipEventComponent? marker;
    float mEventTimer;

    /// <summary>Seconds after which it is given up; 0, as for every upgrade, is never.</summary>
    public float mEventDuration;

    public float curClickNum, needClickNum = 100;
    public bool mIsFinishEvent;

    /// <summary>Somebody of the crew is on his way or at work.</summary>
    public bool mIsHaveCrewToFinish;

    /// <summary>Where he stands.</summary>
    public SceneObject? mStandObject;

    /// <summary>What is being built, 1000 + the number of a gun slot among it.</summary>
    public ShipBuildType mShipBuildType;

    public void InitEvent(ShipBuildType t)
    {
        Log.Info("BattleEffectEventData InitEvent");
        mShipBuildType = t;
        marker = BattleBaseObjectUnit?.BattleUnitConfig?.mShipEventComponent;
        if (marker == null) return;
        marker.Object.SetActive(true);
        marker.SetClickCallBack(EventClick);
        marker.SetEventTimeObjectActive(false);
    }

    public Vector3 GetStandPos() => mStandObject.IsAlive() ? mStandObject.Position : Vector3.Zero;

    public void EventClick(int id)
    {
        if (!mIsFinishEvent) curClickNum = Math.Min(curClickNum + addClickNum, needClickNum);
    }

    public override void UpdateAI(float time)
    {
        if (IsStatic) return;
        if (mEventDuration > 0) UpdateClock(time);
        curClickNum = Math.Min(curClickNum, needClickNum);
        marker?.SetEventValueNum(curClickNum / needClickNum);
        if (curClickNum >= needClickNum) EventFinish(true);
        if (mIsFinishEvent) Disappear();
    }

    void UpdateClock(float time)
    {
        mEventTimer += time;
        if (mEventTimer >= mEventDuration) EventTimeUp();
        marker?.SetEventTimeObjectActive(true);
        marker?.SetEventTimeText(mEventDuration - mEventTimer);
        marker?.SetEventTimeNum(mEventTimer / mEventDuration);
    }

    public void EventTimeUp()
    {
        Log.Info("BattleEffectEventData EventTimeUp");
        Disappear();
    }

    /// <summary>Completes the upgrade, with or without the shine. A gun is paid only now, so it may come to nothing.</summary>
    public void EventFinish(bool paint)
    {
        Log.Info("BattleEffectEventData EventFinish");
        if (mIsFinishEvent) return;
        mIsFinishEvent = true;
        Log.Info("EventFinish EventFinish UpLevelShipBuild");
        marker?.Object.SetActive(false);
        if ((int)mShipBuildType is > FirstGunSlot and < FirstCabin) ApiHelper.UpLevelGunSlot((int)mShipBuildType - FirstGunSlot, OnDone);
        else ApiHelper.UpLevelShipBuild(mShipBuildType, OnDone);

        void OnDone(int result)
        {
            if (result != ApiHelper.Done)
            {
                TellWhatIsMissing();
                MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_GUN_RED); // it is no longer being built
                return;
            }
            AudioManager.Instance.PlaySound("Sound/BuildShipEnd.mp3");
            if (paint) BattleManager.Instance.mScene.CreateEffectUnit("XiaoShengJi", BattleBaseObjectUnit?.mObj.Position ?? Pos, 0, 1);
        }
    }

    // Only a word: the player is busy with something else by now.
    void TellWhatIsMissing()
    {
        if (UserModel.Instance.mGunSlotInfos.GetValueOrDefault((int)mShipBuildType - FirstGunSlot) is not { } slot || StaticDataInterface.GunUpLevel.GetGunData(slot.gunLevel) is not { } row) return;
        var price = CellLists.Texts(row.UseGoodsIDs).Zip(CellLists.Counts(row.UseGoodsCounts));
        if (price.FirstOrDefault(part => !ApiHelper.PropsIsEnough(part.First, -part.Second, false)).First is { } missing)
            DialogManager.Instance.AddTipDialog($"{StaticDataInterface.Props.GetProps(missing)?.Name}不足，火炮没能建成");
    }
}
