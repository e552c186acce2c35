namespace Dragonship.MiniGames;

/// <summary>The end of a game that had a scene of its own: what was collected, and the chest that was won. It leads back to the voyage.</summary>
public sealed class MiniGameClearDialog : StopDialog
{
    const int ChestCell = 1;
    const float ShakeTime = 0.5f, ShakeStrength = 14;
    const string ChestSound = "Sound/NewChapterProp1.mp3", EndSound = "Sound/Victory.mp3";

    /// <summary>The banner, and the light in which the chest opens.</summary>
    Figure mGameOverSk, mRewardSk;

    /// <summary>The first shows the goods, the second the chest.</summary>
    SceneObject[] mGoodItems;
    Image mBaoXiangIcon;
    string mYinBaoxiangIcon = "img_lingshou_baoxiang";

    List<GoodsInfo> mGoodsInfo = [];
    int mRewardLever, mCollectType;
    bool isTaken;

    bool isHaveReward => mRewardLever > 0;

    public override bool IsCelebration => true;

    protected override void OnStart()
    {
        mGoodsInfo = GetParameter<List<GoodsInfo>>("goodsInfoList") ?? [];
        mRewardLever = GetParameter<int>("rewardLever");
        mCollectType = GetParameter<int>("ColectType");
        ShowCells();
        if (isHaveReward) AppEvents.Settling += TakeChest;
        mGameOverSk.Play("jieshu", loop: false);
        mGameOverSk.Queue("jieshu2", loop: true);
        AudioManager.Instance.PlaySound(EndSound);
    }

    void ShowCells()
    {
        if (isHaveReward) EngineHelper.UpdateSprite($"Common/ImageRes/MiniGame/{mYinBaoxiangIcon}{mRewardLever}.png", mBaoXiangIcon);
        for (var i = 0; i < mGoodItems.Length; i++)
        {
            mGoodItems[i].SetActive(i == 0 || i == ChestCell && isHaveReward);
            if (i < mGoodsInfo.Count) mGoodItems[i].GetComponentInChildren<GoodsItem>()?.Init(mGoodsInfo[i], true);
        }
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name != "OneReward" || isTaken) return;
        isTaken = true;
        if (isHaveReward) OpenChest();
        else if (mGoodsInfo is [{ count: not 0 }, ..]) GetReword(mGoodsInfo);
        else Over();
    }

    void OpenChest()
    {
        AudioManager.Instance.PlaySound(ChestSound);
        mBaoXiangIcon.Object.TweenShake(ShakeTime, ShakeStrength);
        mRewardSk.Object.SetParent(mGoodItems[ChestCell], keepWorldPlace: false);
        mRewardSk.Object.SetActive(true);
        mRewardSk.Play("animation", loop: false);
        mRewardSk.OnceCompleted(() =>
        {
            mRewardSk.Object.SetActive(false);
            AppEvents.Settling -= TakeChest;
            // When there is no such chest yet, the player must still get back to the ship.
            ApiHelper.ReceiveSmallGameCollections(mCollectType, mRewardLever, (code, goods) =>
            {
                if (code == ApiHelper.Done) GameFunction.OpenRewardDialog(goods, GameOverFinishCallBack);
                else GetReword(mGoodsInfo);
            });
        });
    }

    /// <summary>Who closes the game in front of the chest has won it all the same.</summary>
    void TakeChest() => ApiHelper.ReceiveSmallGameCollections(mCollectType, mRewardLever, null);

    void GetReword(List<GoodsInfo> goods) => GameFunction.OpenRewardDialog(goods, Over);

    void GameOverFinishCallBack() => Over();

    void Over()
    {
        DialogManager.Instance.DestroyAllDialog();
        SceneHelper.Instance.LoadSceneAsync(Constant.MainScene);
        GoOnSail();
    }
}
