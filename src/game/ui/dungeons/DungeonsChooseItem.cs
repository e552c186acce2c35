/*
 * Draws the card of one dungeon kind and opens the dialog that belongs to it. Init binds the card
 * to a kind and may run again on the same card; ShowProgress fills in the counters.
 * DungeonsChooseDialog passes a callback that shows or hides all its cards, while the wave dialog
 * passes none and uses the card as a mere heading. A tap on a wave card hides the cards and hands
 * ShowAllChooseItem to the new dialog, which calls it on closing.
 */
namespace Dragonship.UI.Dungeons;

/// <summary>The card of one kind of dungeon, with how far the player is. Over a closed one lies a cover that takes the taps.</summary>
public sealed class DungeonsChooseItem : Component
{
    SceneObject mLockSignObj;
    Image mBgImg, mBgLockImg, mTitleImg;
    Text mNameTxt, mLockRemainTxt;

    /// <summary>Entries left today; the waves that were ever survived.</summary>
    SceneObject mTypeSpecial1Obj, mTypeSpecial2Obj;
    Text mTypeSpecial1Txt, mTypeSpecial2Txt;

    bool mIsCanClick = true;
    int mDungeonsTypeId;
    Action<bool>? mRefreshAllChooseItemAct;

    DungeonsType mDungeonsType => (DungeonsType)mDungeonsTypeId;

    public void Init(int dungeonsTypeId, Action<bool>? refreshAll, bool isCanClick)
    {
        (mDungeonsTypeId, mRefreshAllChooseItemAct, mIsCanClick) = (dungeonsTypeId, refreshAll, isCanClick);
        // Hidden first, so that a kind without a row shows no counters when Init returns early.
        mTypeSpecial1Obj.SetActive(false);
        mTypeSpecial2Obj.SetActive(false);
        if (StaticDataInterface.DungeonType.GetDungeonTypeTypeData(dungeonsTypeId) is not { } row) return;
        mNameTxt.Value = row.Name;
        DungeonFight.ShowPicture(row.TitleSprite, mTitleImg);
        DungeonFight.ShowPicture(row.BgSprite, mBgImg);
        DungeonFight.ShowPicture(row.BgSprite, mBgLockImg);
        ShowProgress(row);

        // The cover stays until the player's level is past the required one: for level 5 it still
        // lies there at 5 and goes at 6.
        mLockSignObj.SetActive(row.UnlockLevelID >= UserModel.Instance.mUnlcokLevelID);
        if (StaticDataInterface.Level.GetChapter(row.UnlockLevelID) is { } level) mLockRemainTxt.Value = $"通过{level.Name}解锁";
        // Init runs again whenever the dialog is looked at again, so the search by name keeps a
        // second debug card from being added.
        if (GameSettings.Instance.GM_TOOL_ENBALE && mIsCanClick && mDungeonsType == DungeonsType.DemageType && Object.FindDeep("DebugCard") == null)
            Templates.Create("Dialog/DungeonsDialog/DebugCard.prefab", Object);
    }

    void ShowProgress(Static_DungeonType_t row)
    {
        var dungeon = UserModel.Instance.mDungeonInfos.GetValueOrDefault(row.Type);
        // Waves that were beaten don't come again; the giants do.
        var isOver = mDungeonsType == DungeonsType.WavesType && !StaticDataInterface.Dungeon.GetAllDungeonDataByType(row.Type).Exists(waves => waves.Difficult >= dungeon?.unlockDiff);
        // Entries are hidden for a kind that grants none, and for waves when no row reaches
        // unlockDiff: with difficulties up to 5 and unlockDiff 6 all are beaten.
        mTypeSpecial1Obj.SetActive(row.EntryTimes > 0 && !isOver);
        mTypeSpecial2Obj.SetActive(mDungeonsType == DungeonsType.WavesType);
        mTypeSpecial1Txt.Value = $"{row.EntryTimes - (dungeon?.entryTimes ?? 0)}";
        // Adds the waves of the current difficulty to what the earlier ones are worth: 20 and 4
        // give 24. A missing record counts as zero.
        mTypeSpecial2Txt.Value = $"{StaticDataInterface.Dungeon.GetDungeonRewardByStage(row.Type, dungeon?.unlockDiff ?? 0) + (dungeon?.maxWaveTimes ?? 0)}";
    }

    [ButtonCall]
    public void ButtonClick()
    {
        // The heading in the wave dialog gets false here, so it can't open that dialog a second
        // time.
        if (!mIsCanClick) return;
        AudioManager.Instance.PlayDefaultClickSound();
        if (mDungeonsType == DungeonsType.DemageType) DialogManager.Instance.CreateDialog(Constant.DungeonsBossDialog);
        else if (mDungeonsType == DungeonsType.WavesType)
        {
            mRefreshAllChooseItemAct?.Invoke(false);
            DialogManager.Instance.CreateDialog(Constant.DungeonsWaveDialog, new() { ["callBack"] = (Action)ShowAllChooseItem });
        }
    }

    [ButtonCall]
    public void LockBtnClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.AddTipDialog(mLockRemainTxt.Value);
    }

    public void ShowAllChooseItem() => mRefreshAllChooseItemAct?.Invoke(true);

    [ButtonCall]
    public void GMADDCOUNTCLICK()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE || mDungeonsType != DungeonsType.DemageType) return;
        ApiHelper.AddChallengeDungeonCount(mDungeonsType, _ =>
        {
            DialogManager.Instance.AddTipDialog("GM增加挑战次数");
            // Only the counters are drawn again; the name, pictures and cover don't depend on the
            // entries.
            if (StaticDataInterface.DungeonType.GetDungeonTypeTypeData(mDungeonsTypeId) is { } row) ShowProgress(row);
        });
    }
}
