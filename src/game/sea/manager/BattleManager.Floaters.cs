using System.Numerics;

namespace Dragonship.Sea;

// What floats past: a piece now and then, a flood of them in a salvage run.
public partial class BattleManager
{
    const int Floater = 4, FloaterGuide = 103, SalvageStart = 20;
    const float SalvageLength = 20, EnterX = 6, FloaterScale = 0.6f, TipAfter = 30;

    float mFloaterTimer, mSalvageTimer;
    bool mNeedInitSalvage, hasFloaterGuide;

    /// <summary>0 in a run's first frame, which does not count, then 1.</summary>
    int mSalvageState;

    /// <summary>A salvage run: the ship stands still and fishes.</summary>
    public bool mIsSalvage;

    /// <summary>Debug tool: hooks charge ten times as fast.</summary>
    public bool mIsGmFastSalvage;

    /// <summary>Of this salvage run: how many came, how many were fetched, and what they held.</summary>
    public int mSalvageAppearNum, mSalvageGetNum;
    public Dictionary<string, long> mSalvageGetProps = [];

    /// <summary>The order in which hooks were sent.</summary>
    public float mFloaterCheckNum;

    /// <summary>Seconds since the last hook was sent.</summary>
    public float mNotSalvageTimer;

    void InitFloaters()
    {
        mFloaterTimer = 0;
        mIsSalvage = false;
        hasFloaterGuide = !GameSettings.Instance.GAME_GUIDE_OFF && StaticDataInterface.Guide.GetGuideGroup(FloaterGuide).Count > 0;
    }

    public void StartSalvage()
    {
        mIsSalvage = mNeedInitSalvage = true;
        mSalvageTimer = mFloaterTimer = mSalvageState = mSalvageAppearNum = mSalvageGetNum = 0;
        mSalvageGetProps = [];
        mScene.ShowSalvageTime(SalvageLength);
    }

    void UpdateSalvage(float time)
    {
        mScene.ShowSalvageTime(SalvageLength - mSalvageTimer);
        if (mSalvageState == 0)
        {
            mSalvageState = 1;
            return;
        }
        mSalvageTimer += time;
        if (mSalvageTimer >= SalvageLength) EndSalvage();
    }

    void CountSalvaged(string id, long count)
    {
        if (mIsSalvage) mSalvageGetProps[id] = mSalvageGetProps.GetValueOrDefault(id) + count;
    }

    public void EndSalvage()
    {
        mIsSalvage = false;
        mSalvageTimer = mSalvageState = 0;
        mScene.HideSalvageTime();
        DialogManager.Instance.CreateDialog(Constant.SalvageClearDialog, new()
        {
            ["SalvageAppearNum"] = mSalvageAppearNum,
            ["SalvageGetNum"] = mSalvageGetNum,
            ["SalvageGetProps"] = mSalvageGetProps,
        }, isUnasked: true);
    }

    void UpdateFloater(float time)
    {
        if (!IsFloaterGuideDone()) return;
        if (!mIsSalvage && (!mIsSail || RunningManager.Instance.mSailRouteInfo.isArrived || mBattleShipObjectData!.mIsGotoLand)) return;
        if (mNeedInitSalvage)
        {
            for (var i = 0; i < SalvageStart; i++) AddFloater(0.4f * i);
            mNeedInitSalvage = false;
        }
        mFloaterTimer -= time;
        if (mFloaterTimer > 0) return;
        AddFloater(Math.Max(EnterX, (Camera.Main?.HalfWidth ?? 0) + FloaterScale)); // out of sight, also beside the largest ship
        mFloaterTimer = GetFloaterCd();
    }

    // The tutorial shows the first one; who has none must not wait for it.
    bool IsFloaterGuideDone() => !hasFloaterGuide || UserModel.Instance.mFinishedGuideGroupList.Contains(FloaterGuide);

    void AddFloater(float x)
    {
        mScene.CreateGoldUnit(new(x, GetLane(), 0), 0, FloaterScale, GetDriftId(), false);
        if (mIsSalvage) mSalvageAppearNum++;
    }

    /// <summary>The height of one of the two lanes beside the ship.</summary>
    static float GetLane()
    {
        const float width = 1.2f;
        var row = StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage);
        if (row == null) return 0;
        return RandomHelper.RandomRange(1, 100) < 50 ? RandomHelper.RandomRange(row.UpPos, row.UpPos + width) : RandomHelper.RandomRange(row.DownPos - width, row.DownPos);
    }

    static Static_Chapter_t? Sea => StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID);

    public float GetFloaterCd() =>
        mIsSalvage ? 0.5f : (1 - RunningManager.Instance.GetShipAttribute(AttributeType.DriftingObjectRefreshGain)) * (Sea?.DriftCD ?? TipAfter);

    public string GetDriftId()
    {
        var ids = CellLists.Texts(Sea?.DriftIDs);
        return RandomHelper.RandomItemByWeights(ids, [.. ids.Select(id => StaticDataInterface.Drift.GetDrift(id)?.Weight ?? 0)]) ?? "";
    }

    public bool isHaveNearFloater()
    {
        for (var i = 0; i < mBattleObjectList.Count; i++)
            if (mBattleObjectList[i] is BattleEffectGoldData floater && IsNear(floater, 3)) return true;
        return false;
    }

    /// <summary>The last floater in reach to which no hook was sent yet.</summary>
    public BattleEffectGoldData? GetNearFloater(float range)
    {
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is BattleEffectGoldData { mIsSelect: false, IsActive: true } floater && IsNear(floater, range)) return floater;
        return null;
    }

    bool IsNear(BattleEffectGoldData floater, float range) => Math.Abs(floater.Pos.X - mBattleShipObjectData!.Pos.X) < range;

    void UpdateTips(float time) => mNotSalvageTimer += time;

    /// <summary>The crew reminds a player who lets everything float by.</summary>
    public bool IsNeedTipsClickFloater() => !UserModel.Instance.mIsAutoSalvage && mNotSalvageTimer >= TipAfter;

    public void CleanAllFloater() => Clear(data => data is BattleEffectGoldData);

    /// <summary>Calls home whatever was dropped and waits for it.</summary>
    public void RecoverAllReward()
    {
        foreach (var data in mBattleObjectList)
            if (data is BattleEffectObjectData { mIsNeedReturn: true } drop) drop.mIsReturning = true;
    }
}
