/*
 * Settles a dungeon run and shows the stage reached and the goods it paid. OnStart reads the
 * dungeon and stage from the dialog's parameters and calls EndDungeon; its answer fills
 * mRewardList, and only then does ShowResult write the texts and build the cells. ButtonClick
 * closes the dialog and goes back to the sea and the dungeon list behind a transition.
 */
namespace Dragonship.UI.Dungeons;

/// <summary>How far the ship came in a dungeon and what it brings home. The run is settled when this opens.</summary>
public sealed class DungeonsOverDialog : BaseDialog
{
    const int Waves = 10;
    const float GoodsScale = 0.9f, GoodsPause = 0.06f;

    SceneObject mNoGetRewardSignOBj, mContentTran, mGoodItemObj;
    Text mRemainLabelTxt, mCountTxt;
    int mDungeonsId, mRewardStage;
    readonly List<GoodsInfo> mRewardList = [];
    bool isLeaving;

    protected override void OnStart()
    {
        mDungeonsId = GetParameter<int>("dungonsID");
        // Without a stage among the parameters -1 is sent.
        mRewardStage = GetParameter("rewardStage") is int stage ? stage : -1;
        ApiHelper.EndDungeon(mDungeonsId, mRewardStage, (code, goods) =>
        {
            // After a failed call no result is drawn, but ButtonClick still lets the player leave.
            if (code != ApiHelper.Done) return;
            // Several stages may pay the same thing.
            foreach (var good in goods) ApiHelper.Merge(mRewardList, good);
            ShowResult();
        });
    }

    void ShowResult()
    {
        if (StaticDataInterface.Dungeon.GetDungeonData(mDungeonsId) is not { } row) return;
        if (row.Type == (int)DungeonsType.DemageType) (mRemainLabelTxt.Value, mCountTxt.Value) = ("伤害阶段:", $"{mRewardStage}");
        else if (row.Type == (int)DungeonsType.WavesType)
        {
            mRemainLabelTxt.Value = "通关波次:";
            // Written only for a dungeon with a first and a last wave; stage 7 reads "7/10".
            if (StaticDataInterface.Dungeon.GetDungenoWaveIndexs(mDungeonsId).Count >= 2) mCountTxt.Value = $"{mRewardStage}/{Waves}";
        }
        mNoGetRewardSignOBj.SetActive(mRewardList.Count == 0);
        if (mRewardList.Count > 0) AudioManager.Instance.PlaySound("Sound/BattleWin.mp3");
        for (var i = 0; i < mRewardList.Count; i++)
        {
            var cell = mGoodItemObj.Instantiate(mContentTran);
            cell.SetActive(true);
            cell.GetComponent<GoodsItem>()!.Init(mRewardList[i], true);
            // Cells start at nothing and pop up one after another: the third waits 0.3 + 2 × 0.06
            // = 0.42 seconds.
            cell.LocalScale = new(0);
            cell.TweenScale(GoodsScale, 0.25f).With(Ease.OutBack).Delay(0.3f + i * GoodsPause);
        }
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name != "getReward" || isLeaving) return;
        // Set before the transition starts, so that a second tap can't start another.
        isLeaving = true;
        var id = mDungeonsId;
        DialogManager.Instance.DestroyDialog(this);
        TransitionScene.Instance.DoMaskOut(() =>
        {
            ChapterEndDialog.ReturnToSea();
            DungeonFight.OpenList(id);
        });
    }
}
