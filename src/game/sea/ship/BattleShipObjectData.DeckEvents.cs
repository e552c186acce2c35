namespace Dragonship.Sea;

// What the crew and the player's taps do on deck while the ship sails: steer, fish, cook, take things apart.
public sealed partial class BattleShipObjectData
{
    /// <summary>Seconds between two looks at what a look through all tables tells.</summary>
    const float LookInterval = 0.5f;

    const float SalvageRange = 5;

    float lookTimer;
    bool isCompassOpen;

    public DeckEvent HelmEvent { get; }
    public DeckEvent FoodEvent { get; }
    public DeckEvent FishingEvent { get; }
    public DeckEvent DecomposingEvent { get; }

    /// <summary>Who carries what lies in a box.</summary>
    public BattleCrewObjectData? mCurFishingBoxEventCrewData, mCurSalvageBoxEventCrewData;

    /// <summary>What lies in a box, "" for nothing.</summary>
    public string mFishingBoxId = "", mSalvageBoxId = "";

    public bool IsHaveFishingBoxEventCrewData() => mCurFishingBoxEventCrewData is { IsActive: true };
    public bool IsHaveSalvageBoxEventCrewData() => mCurSalvageBoxEventCrewData is { IsActive: true };
    public bool IsHaveFishingBoxItem() => mFishingBoxId.Length > 0;
    public bool IsHaveSalvageBoxItem() => mSalvageBoxId.Length > 0;
    public void RemoveFinishingBoxItem() => mFishingBoxId = "";
    public void RemoveSalvageBoxItem() => mSalvageBoxId = "";

    // A catch needs somebody to cook it, a find somebody to take it apart.
    public void ObtainFinishingBoxItem(string id)
    {
        if (IsBuilt(ShipBuildType.Food)) mFishingBoxId = id;
    }

    public void ObtainSalvageBoxItem(string id)
    {
        if (IsBuilt(ShipBuildType.Decomposing)) mSalvageBoxId = id;
    }

    public void StartAccelerateEvent() => HelmEvent.Open(HelmEvent.Need);
    public void StartFoodEvent(string id) => FoodEvent.Open(Attribute(AttributeType.ChargingValueOfTheCookingTable), id);
    public void StartFishingEvent() => FishingEvent.Open(Chapter?.DriftDifficulty ?? FishingEvent.Need);
    public void StartDecomposingEvent(string id) => DecomposingEvent.Open(Attribute(AttributeType.DecompositionTableValue), id);

    public void StopAccelerateEvent() => HelmEvent.Stop(RudderPause);
    public void StopFoodEvent() => FoodEvent.Stop();
    public void StopFishingEvent() => FishingEvent.Stop(Attribute(AttributeType.FoodProductionTime));
    public void StopDecomposingEvent() => DecomposingEvent.Stop();

    static float Attribute(AttributeType type) => RunningManager.Instance.GetShipAttribute(type);
    static float RudderPause => StaticDataInterface.Configs.GetIntDataById("RudderCD");
    static Static_Chapter_t? Chapter => StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID);

    void UpdateDeckEvents(float time)
    {
        HelmEvent.Update();
        FoodEvent.Update();
        FishingEvent.Update();
        DecomposingEvent.Update();
        if (!Manager.mIsSail || Manager.mSailState == SailState.STOP) return;
        if (!HelmEvent.IsOpen && isCompassOpen && IsBuilt(ShipBuildType.Rudder) && IsDue(HelmEvent, time)) StartAccelerateEvent();
        if (!FishingEvent.IsOpen && IsBuilt(ShipBuildType.Fishing) && IsDue(FishingEvent, time)) StartFishingEvent();
    }

    static bool IsDue(DeckEvent work, float time)
    {
        if (work.Timer <= 0) return true;
        work.Timer = Math.Max(work.Timer - time, 0);
        return false;
    }

    void FinishAccelerateEvent()
    {
        HelmEvent.Timer = RudderPause;
        StartAccelerate();
    }

    // A turn of the helm makes the compass ready sooner.
    void StartAccelerate()
    {
        ApiHelper.ReduceShipCompassCD(StaticDataInterface.Configs.GetIntDataById("RudderCompassAddTime"), null);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_SHOW_COMPASS_ANIM, mShipComponent.GetPlace(ShipBuildType.Rudder).Object.Position);
    }

    void StartFood()
    {
        var stove = mShipComponent.GetPlace(ShipBuildType.Food).Object.Position;
        ApiHelper.ReceiveShipBuildReward(ShipBuildType.Food, FoodEvent.Item, stove, null);
        Manager.mScene.CreateEffectUnit("PengRen", stove, 0, 1);
    }

    void FinishFishingEvent()
    {
        FishingEvent.Timer = Attribute(AttributeType.FishTime);
        StartFishing();
    }

    void StartFishing()
    {
        var rod = mShipComponent.GetPlace(ShipBuildType.Fishing).Object.Position;
        var fish = ApiHelper.ExecFishing(rod);
        if (string.IsNullOrEmpty(fish)) Manager.mScene.CreateEffectUnit("PengRen", rod, 0, 1);
        else ObtainFinishingBoxItem(fish);
    }

    void StartDecomposing() => ApiHelper.ReceiveShipBuildReward(
        ShipBuildType.Decomposing, DecomposingEvent.Item, mShipComponent.GetPlace(ShipBuildType.Decomposing).Object.Position, null);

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
        mShipComponent.mFastBuild.Show(canPromote || canBuild, canPromote);
    }

    public void HideFastBuildPaint() => mShipComponent.mFastBuild.Show(false, false);
}
