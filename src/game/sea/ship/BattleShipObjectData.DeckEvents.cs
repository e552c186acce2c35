namespace Dragonship.Sea;

// What the crew and the player's taps do on deck while the ship sails: steer, fish, cook, take things apart.
public sealed partial class BattleShipObjectData
{
    /// <summary>Seconds between two looks at what a look through all tables tells.</summary>
    const float LookInterval = 0.5f;

    const float SalvageRange = 5;

    float lookTimer;
    bool isCompassOpen;

    /// <summary>Whether there is work at a facility.</summary>
    public bool mIsNeedAccelerateEvent, mIsNeedFoodEvent, mIsNeedFishingEvent, mIsNeedDecomposingEvent;

    /// <summary>What taps and crew have put into it, the helm's first. When the work is stopped, this stays for the next time.</summary>
    public float mCurClickNum, mFoodCurClickNum, mFishingCurClickNum, mDecomposingCurClickNum;

    /// <summary>It is done with more than this.</summary>
    public float mNeedClickNum = 100, mFoodNeedClickNum = 100, mFishingNeedClickNum = 100, mDecomposingNeedClickNum = 100;

    /// <summary>Seconds until helm and rod have work again.</summary>
    public float mAccelerateEventTimer, mFishingEventTimer;

    /// <summary>What lies on the stove and on the table.</summary>
    public string mFoodId = "", mDecomposingId = "";

    /// <summary>Who works there.</summary>
    public BattleCrewObjectData? mCurAccelerateEventCrewData, mCurFoodEventCrewData, mCurFishingEventCrewData, mCurDecomposingEventCrewData;

    /// <summary>Who carries what lies in a box.</summary>
    public BattleCrewObjectData? mCurFishingBoxEventCrewData, mCurSalvageBoxEventCrewData;

    /// <summary>What lies in a box, "" for nothing.</summary>
    public string mFishingBoxId = "", mSalvageBoxId = "";

    public bool IsHaveAccelerateEventCrewData() => mCurAccelerateEventCrewData is { IsActive: true };
    public bool IsHaveFoodEventCrewData() => mCurFoodEventCrewData is { IsActive: true };
    public bool IsHaveFishingEventCrewData() => mCurFishingEventCrewData is { IsActive: true };
    public bool IsHaveDecomposingEventCrewData() => mCurDecomposingEventCrewData is { IsActive: true };
    public bool IsHaveFishingBoxEventCrewData() => mCurFishingBoxEventCrewData is { IsActive: true };
    public bool IsHaveSalvageBoxEventCrewData() => mCurSalvageBoxEventCrewData is { IsActive: true };
    public bool IsHaveFishingBoxItem() => mFishingBoxId.Length > 0;
    public bool IsHaveSalvageBoxItem() => mSalvageBoxId.Length > 0;
    public void RemoveFinishingBoxItem() => mFishingBoxId = "";
    public void RemoveSalvageBoxItem() => mSalvageBoxId = "";

    public void ObtainFinishingBoxItem(string id) => Obtain(id, ShipBuildType.Food, ref mFishingBoxId);
    public void ObtainSalvageBoxItem(string id) => Obtain(id, ShipBuildType.Decomposing, ref mSalvageBoxId);

    // A catch needs a stove, a find a table on which it is taken apart. Whoever reads something else is not told of every fish.
    static void Obtain(string id, ShipBuildType facility, ref string box)
    {
        if (IsBuilt(facility)) box = id;
        else if (!DialogManager.Instance.IsDialogExist())
        {
            var name = StaticDataInterface.ShipBuild.GetDefaultShipBuildData((int)facility)?.Name;
            DialogManager.Instance.AddTipDialog($"没有{name}，{StaticDataInterface.Drift.GetDrift(id)?.Name}只好放回海里");
        }
    }

    static float Attribute(AttributeType type) => RunningManager.Instance.GetShipAttribute(type);
    static bool IsUnderWay => Manager.mIsSail && Manager.mSailState != SailState.STOP;

    /// <summary>Adds to a charge; when that makes it more than is needed, it begins anew.</summary>
    static bool Fills(ref float charge, float need, float gain = 0)
    {
        charge += gain;
        if (charge <= need) return false;
        charge = 0;
        return true;
    }

    static bool IsDue(ref float timer, float time)
    {
        if (timer <= 0) return true;
        timer = Math.Max(timer - time, 0);
        return false;
    }

    // ---- the helm: a turn of it makes the compass ready sooner

    public void StartAccelerateEvent() => mIsNeedAccelerateEvent = true;
    public void StopAccelerateEvent() => (mIsNeedAccelerateEvent, mAccelerateEventTimer) = (false, StaticDataInterface.Configs.GetIntDataById("RudderCD"));

    public void ClickAccelerateEvent()
    {
        if (mIsNeedAccelerateEvent && Fills(ref mCurClickNum, mNeedClickNum, Attribute(AttributeType.RudderHeroAddEnergy))) FinishAccelerateEvent();
    }

    void UpdateAccelerateEvent(float time)
    {
        if (Fills(ref mCurClickNum, mNeedClickNum)) FinishAccelerateEvent();
        if (IsUnderWay && !mIsNeedAccelerateEvent && isCompassOpen && IsBuilt(ShipBuildType.Rudder) && IsDue(ref mAccelerateEventTimer, time)) StartAccelerateEvent();
    }

    void FinishAccelerateEvent()
    {
        StopAccelerateEvent();
        StartAccelerate();
    }

    void StartAccelerate()
    {
        ApiHelper.ReduceShipCompassCD(StaticDataInterface.Configs.GetIntDataById("RudderCompassAddTime"), null);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_SHOW_COMPASS_ANIM, mShipComponent.mShipHelmComponentList[0].mHelmObject.Position);
    }

    // ---- the rod

    public void StartFishingEvent()
    {
        mIsNeedFishingEvent = true;
        mFishingNeedClickNum = StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID)?.DriftDifficulty ?? mFishingNeedClickNum;
    }

    public void StopFishingEvent() => (mIsNeedFishingEvent, mFishingEventTimer) = (false, Attribute(AttributeType.FoodProductionTime));

    public void ClickFishingEvent()
    {
        if (mIsNeedFishingEvent && Fills(ref mFishingCurClickNum, mFishingNeedClickNum, Attribute(AttributeType.ClickToIncreaseFishingChargingValue))) FinishFishingEvent();
    }

    void UpdateFishingEvent(float time)
    {
        if (Fills(ref mFishingCurClickNum, mFishingNeedClickNum)) FinishFishingEvent();
        if (IsUnderWay && !mIsNeedFishingEvent && IsBuilt(ShipBuildType.Fishing) && IsDue(ref mFishingEventTimer, time)) StartFishingEvent();
    }

    void FinishFishingEvent()
    {
        (mIsNeedFishingEvent, mFishingEventTimer) = (false, Attribute(AttributeType.FishTime));
        StartFishing();
    }

    void StartFishing()
    {
        var rod = mShipComponent.mShipFishingComponentList[0].mFishingObject.Position;
        var fish = ApiHelper.ExecFishing(rod);
        if (string.IsNullOrEmpty(fish)) Manager.mScene.CreateEffectUnit("PengRen", rod, 0, 1);
        else ObtainFinishingBoxItem(fish);
    }

    // ---- the stove

    public void StartFoodEvent(string id) => (mIsNeedFoodEvent, mFoodId, mFoodNeedClickNum) = (true, id, Attribute(AttributeType.ChargingValueOfTheCookingTable));
    public void StopFoodEvent() => mIsNeedFoodEvent = false;

    public void ClickFoodEvent()
    {
        if (mIsNeedFoodEvent && Fills(ref mFoodCurClickNum, mFoodNeedClickNum, Attribute(AttributeType.ClickToIncreaseTheChargingValue))) FinishFoodEvent();
    }

    void UpdateFoodEvent()
    {
        if (Fills(ref mFoodCurClickNum, mFoodNeedClickNum)) FinishFoodEvent();
    }

    void FinishFoodEvent()
    {
        StopFoodEvent();
        StartFood();
    }

    void StartFood()
    {
        var stove = mShipComponent.mShipFoodComponentList[0].mFoodObject.Position;
        ApiHelper.ReceiveShipBuildReward(ShipBuildType.Food, mFoodId, stove, null);
        Manager.mScene.CreateEffectUnit("PengRen", stove, 0, 1);
    }

    // ---- the table where finds are taken apart

    public void StartDecomposingEvent(string id) => (mIsNeedDecomposingEvent, mDecomposingId, mDecomposingNeedClickNum) = (true, id, Attribute(AttributeType.DecompositionTableValue));
    public void StopDecomposingEvent() => mIsNeedDecomposingEvent = false;

    public void ClickDecomposingEvent()
    {
        var gain = Attribute(AttributeType.ClickToIncreaseTheDecompositionTable);
        if (mIsNeedDecomposingEvent && Fills(ref mDecomposingCurClickNum, mDecomposingNeedClickNum, gain)) FinishDecomposingEvent();
    }

    void UpdateDecomposingEvent()
    {
        if (Fills(ref mDecomposingCurClickNum, mDecomposingNeedClickNum)) FinishDecomposingEvent();
    }

    void FinishDecomposingEvent()
    {
        StopDecomposingEvent();
        StartDecomposing();
    }

    void StartDecomposing() => ApiHelper.ReceiveShipBuildReward(
        ShipBuildType.Decomposing, mDecomposingId, mShipComponent.mShipDecomposingComponentList[0].mDecomposingObject.Position, null);

    // ---- what the ship sees to by itself

    /// <summary>Sends free hooks to what drifts by, if the player wants it so.</summary>
    void UpdateAutoFloater()
    {
        if (!Manager.mIsSalvage && !UserModel.Instance.mIsAutoSalvage || !IsBuilt(ShipBuildType.SalvageGun)) return;
        if (mBuildingSalvageData?.GetFreeSalvageData() is not { } hook || Manager.GetNearFloater(SalvageRange) is not { } floater) return;
        floater.Select();
        mBuildingSalvageData.WantToFloater(floater, hook);
    }

    /// <summary>The button on the ship that proposes what to build next.</summary>
    void UpdateFastBuild(float time)
    {
        if (Manager.mIsWaitFightStart || !Manager.mIsSail || Manager.mScene.HasGuideFloater)
        {
            HideFastBuildPaint();
            lookTimer = 0;
            return;
        }
        lookTimer -= time;
        if (lookTimer > 0) return;
        lookTimer = LookInterval;
        isCompassOpen = GameFunction.IsUnlockFunctionCompass(false);
        var canPromote = GameFunction.IsBuildUpStage();
        var canBuild = GameFunction.GetMinLvShipBuildType() != ShipBuildType.None && Manager.GetRandomBuildingData() == null;
        if (canPromote || canBuild) mShipComponent.mShipBuildComponentList[0].Show(canPromote);
        else HideFastBuildPaint();
    }

    public void HideFastBuildPaint()
    {
        foreach (var button in mShipComponent.mShipBuildComponentList) button.Object.SetActive(false);
    }
}
