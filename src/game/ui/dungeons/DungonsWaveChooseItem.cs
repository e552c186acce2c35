/*
 * Shows one wave dungeon as locked, open to fight or cleared, and handles its buttons. Init binds
 * the cell to a dungeon and Refresh derives the state from the player's unlocked difficulty and
 * the reward records. Cells are reused while the list scrolls, so Refresh must set each state
 * object both ways. Buttons start the fight or fetch the reward, after which Refresh runs again.
 */
namespace Dragonship.UI.Dungeons;

/// <summary>Ten waves: still closed, being fought for, or cleared with a reward for every day.</summary>
public sealed class DungonsWaveChooseItem : Component
{
    const int Waves = 10;

    Text mNormalWaveTxt;

    /// <summary>Not cleared yet.</summary>
    SceneObject mNormalStateObj, mLockObj;
    Text mLockRemainTxt, mRePowerTxt;

    /// <summary>Cleared. The daily reward begins on the next day.</summary>
    SceneObject mPassObj, mPassSignObj, mPassTextObj;
    SceneObject[] mGetRewardBtns;
    GoodsItem[] mGoodItems;

    int mDungeonId;
    Action? mRefreshAllAct;

    public void Init(int dungeonId, Action refreshAll)
    {
        (mDungeonId, mRefreshAllAct) = (dungeonId, refreshAll);
        Refresh();
        if (GameSettings.Instance.GM_TOOL_ENBALE && Object.FindDeep("DebugWaves") == null) Templates.Create("Dialog/DungeonsDialog/DebugWaves.prefab", Object);
    }

    public void Refresh()
    {
        if (StaticDataInterface.Dungeon.GetDungeonData(mDungeonId) is not { } row) return;
        // Without a record for the kind no state can be told, so the cell is left as it was.
        if (!UserModel.Instance.mDungeonInfos.TryGetValue(row.Type, out var dungeon))
        {
            Log.Error("不存在没有值的情况");
            return;
        }
        // With unlockDiff 3, difficulty 4 is locked, 3 is being fought for and 2 is cleared.
        // Difficulty 3 also counts as cleared once it has a reward record.
        var isLocked = dungeon.unlockDiff < row.Difficult;
        // The presence of the key says that the dungeon pays; its value says whether a reward
        // waits to be fetched.
        var isPaying = UserModel.Instance.mDungeonRewardInfos.TryGetValue(mDungeonId, out var isWaiting);
        var isCleared = !isLocked && (isPaying || dungeon.unlockDiff != row.Difficult);
        mNormalWaveTxt.Value = GetWaves(mDungeonId) ?? "0-0";
        mNormalStateObj.SetActive(!isCleared);
        mPassObj.SetActive(isCleared);
        mLockObj.SetActive(isLocked);
        // Names the waves of the dungeon before this one. Without such a pair the old text stays.
        if (isLocked && GetWaves(StaticDataInterface.Dungeon.GetUpDungeonData(mDungeonId)?.ID ?? 0) is { } before) mLockRemainTxt.Value = $"通过{before}解锁";
        mRePowerTxt.Value = $"{dungeon.waveTimes}/{Waves}";
        if (!isCleared) return;

        ShownGoods.Show(mGoodItems, StaticDataInterface.Dungeon.GetRewardInfos(mDungeonId));
        // One of three things shows on a cleared dungeon: the buttons while a reward waits, the
        // sign once it is fetched, or the text while it does not pay yet.
        foreach (var button in mGetRewardBtns) button.SetActive(isPaying && isWaiting);
        mPassSignObj.SetActive(isPaying && !isWaiting);
        mPassTextObj.SetActive(!isPaying);
    }

    /// <summary>
    /// Takes the first two numbers, so 11 and 20 give "11-20"; fewer than two give null.
    /// </summary>
    static string? GetWaves(int dungeonID) => StaticDataInterface.Dungeon.GetDungenoWaveIndexs(dungeonID) is [var first, var last, ..] ? $"{first}-{last}" : null;

    [ButtonCall]
    public void ButtonClick(string param)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        var id = mDungeonId;
        switch (param)
        {
            case "ChallengeBtn": DungeonFight.Start(id); break;
            case "OneGetReward": Receive(id, 1); break;
            // The list may have scrolled on during the film.
            case "MultGetReward": GameFunction.ShowRewardAd(DataConstant.AdPosition_MultReward_OnDungeons, () => Receive(id, 2)); break;
        }
    }

    void Receive(int id, int multiple) => ApiHelper.ReceiveDungeonReward(id, multiple, (code, goods) =>
    {
        if (code != ApiHelper.Done) return;
        GameFunction.OpenRewardDialog(goods);
        // The answer may come after the list is gone. The goods are shown all the same, but only a
        // living cell is redrawn.
        if (this.IsAlive()) Refresh();
    });

    [ButtonCall]
    public void GMPASSBTNCLICK()
    {
        if (StaticDataInterface.Dungeon.GetDungeonData(mDungeonId) is { } row) DungeonFight.Skip(row, () =>
        {
            DialogManager.Instance.AddTipDialog("GM_通关");
            mRefreshAllAct?.Invoke();
        });
    }
}
