/*
 * Fills one boss entry of a dungeon list and starts its fight. Init places the entry by its index
 * and fills it from the dungeon's row; the buttons look that row up again by mDungenousId and pass
 * it to DungeonFight. PlayAnim is separate, so an entry can be refilled without growing again.
 */
namespace Dragonship.UI.Dungeons;

/// <summary>One difficulty of the boss. He stands now at the right, now at the left, and what he pays opposite him.</summary>
public sealed class DungenosBoosChooseItem : Component
{
    /// <summary>Each with its two places, or one for each side.</summary>
    SceneObject mContentTran, mShowRewardTran;
    SceneObject[] mContentMoveTrans, mShowRewardTrans, mShowRewarBgObjs, mDianObjs;

    CanvasGroup mAllCanvasG;
    SceneObject mLockObj, mNoLockObj;
    Text mLockRemainTxt, mNameTxt, mRePowerTxt;
    Image mBossImg;
    GoodsItem[] mGoodItems;

    int mDungenousId;
    Action? mRefreshAllCallBack;

    /// <summary>
    /// Null for an unknown ID; Init then stops after the layout, and the buttons do nothing.
    /// </summary>
    Static_Dungeon_t? Row => StaticDataInterface.Dungeon.GetDungeonData(mDungenousId);

    public void Init(int dataIndex, int allDataCountIndex, int dungenousId, Action refreshAll)
    {
        (mDungenousId, mRefreshAllCallBack) = (dungenousId, refreshAll);
        // Even entries take side 1, odd ones side 0. Entry 0 has its content at place 1 and its
        // reward at place 0, and entry 1 the reverse.
        var side = dataIndex % 2 == 0 ? 1 : 0;
        mContentTran.LocalPosition = mContentMoveTrans[side].LocalPosition;
        mShowRewardTran.LocalPosition = mShowRewardTrans[1 - side].LocalPosition;
        for (var i = 0; i < 2; i++)
        {
            mShowRewarBgObjs[i].SetActive(i == side);
            // The last entry has no dots, as nothing follows it: of three entries, 0 and 1 show
            // them, 2 does not.
            mDianObjs[i].SetActive(i == side && dataIndex + 1 < allDataCountIndex);
        }
        if (Row is not { } dungeon) return;

        mNameTxt.Value = dungeon.BossName;
        // Needs at least two numbers; a shorter list shows 0-0.
        mRePowerTxt.Value = StaticDataInterface.Dungeon.GetDungenoRePower(dungenousId) is [var least, var most, ..]
            ? $"{GameFunction.GetScienceNumberNormalFont(least)}-{GameFunction.GetScienceNumberNormalFont(most)}"
            : "0-0";
        DungeonFight.ShowPicture(dungeon.BossIcon, mBossImg);
        ShownGoods.Show(mGoodItems, GameFunction.GetGoodsInfo(dungeon.ShowRewardTypes, dungeon.ShowRewardIDs, dungeon.ShowRewardCounts));

        // With unlockDiff 2, difficulty 2 is open and 3 is locked. Without a record for this type
        // the comparison is false, so the entry shows as open.
        var isLocked = UserModel.Instance.mDungeonInfos.GetValueOrDefault(dungeon.Type)?.unlockDiff < dungeon.Difficult;
        mLockObj.SetActive(isLocked);
        mNoLockObj.SetActive(!isLocked);
        mLockRemainTxt.Value = $"通关{StaticDataInterface.Dungeon.GetUpDungeonData(dungenousId)?.BossName ?? "XX"}解锁";
        // The search keeps a repeated Init from adding the debug button twice.
        if (GameSettings.Instance.GM_TOOL_ENBALE && Object.FindDeep("DebugBoss") == null) Templates.Create("Dialog/DungeonsDialog/DebugBoss.prefab", Object);
    }

    public void PlayAnim()
    {
        // Both start values are set before the sequence; size and opacity then run side by side,
        // 0.25 s and 0.2 s.
        mBossImg.Object.LocalScale = new(0);
        mAllCanvasG.Alpha = 0;
        new Sequence().EndWith(this).Append(mBossImg.Object.TweenScale(1, 0.25f).With(Ease.OutBack)).Join(mAllCanvasG.TweenAlpha(1, 0.2f));
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (Row is { } dungeon) DungeonFight.Start(dungeon.ID);
    }

    [ButtonCall]
    public void GMBTNCLICK()
    {
        // The callback is read when the rewards have come, so the one from the latest Init is
        // used.
        if (Row is { } dungeon) DungeonFight.Skip(dungeon, () => mRefreshAllCallBack?.Invoke());
    }
}
