/*
 * Runs one round, from the start button to the result. OnStart picks a random row of settings,
 * starts the clock and lays out the map; StarGame plays a banner and then sets Playing; Tick or a
 * confirmed Back ends in GameOver. mGameState only moves forward, and the clock and the harvest do
 * nothing unless it is Playing. A harvested item comes in through SPItemCallBack, which takes it
 * out of its cell and passes it to Cut or TakeProp.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>The spirit garden: mow through grass higher than a man and find who laughs in it, until time is up.</summary>
public sealed partial class SpiritGameManager : CustomBehaviour
{
    const string FilledSlot = "Scene/SpiritPlantScene/Image/img_lingzhi_lingzhi.png";
    const string Help = "拖动摇杆进行移动，对沿途的杂草、树木、灵草进行收割可获得大量木材与灵植奖励。在有限的时间内尽量多的获取奖励吧！";
    const string LeaveQuestion = "是否确定退出？";
    const int PlantsForLargeChest = 3;

    SceneObject mStarObj, mRootObj, mFlyWoodEndPosition, mCanvasRect;
    SpiritPlayer mPlayer;
    SpiritCameraFollow mCameraFollow;
    Text mTimeTxt, mWoodTxt;
    Image[] mSpiritPlants = [];
    Image mSpiritImg;
    Figure mStarGameSk, mPropSk;

    Static_MiniGameSpiritPlant_t mSpirtePlantData;
    /// <summary>
    /// mTimeLimit begins as the row's Time and is counted down by Tick, so it holds the seconds
    /// that are left.
    /// </summary>
    int mTimeLimit, mSpiritCounts, mSpeedPropCount, mRangePropCount;
    /// <summary>
    /// The sum for the label and the result; the goods themselves are booked at each cut, in
    /// ShowWoods.
    /// </summary>
    long mWoodCount;

    public Game mGameState { get; private set; }
    public int TimeLeft => mTimeLimit;

    bool isGameOver => mGameState == Game.End;

    // ---- course of the game

    [ButtonCall]
    public void ButtonClick(string param)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (param)
        {
            case "Back":
                DialogManager.Instance.AddPopDialog(LeaveQuestion, () =>
                {
                    if (this.IsAlive()) GameOver();
                }, () => { });
                break;
            case "Des": DialogManager.Instance.CreateDialog(Constant.MiniGameExplainDialog, new() { ["des"] = Help }); break;
            case "Star": StarGame(); break;
        }
    }

    protected override void OnStart()
    {
        var start = Utils.TimestampNow();
        mGameState = Game.Ready;
        mSpirtePlantData = StaticDataInterface.MiniGameSpiritPlant.GetRandomData()!;
        mCameraFollow.Init(mSpirtePlantData.BaseView);
        mTimeLimit = mSpirtePlantData.Time;
        mTimeTxt.Value = Utils.GetTimeMS(mTimeLimit);
        // The clock runs from here on, but Tick counts nothing before the state is Playing.
        StartScheduler(Tick, 1, -1);
        LayOut();
        // Joined only after LayOut, since PlayerCallBack needs the cell size, the cells and the
        // pools that are made there.
        mPlayer.mPositionCallBack += PlayerCallBack;
        Log.Info($"初始化耗时：{Utils.TimestampNow() - start}");
    }

    void StarGame()
    {
        // The state stays Ready while the banner plays, so the hidden mStarObj is what stops a
        // second tap.
        if (mGameState != Game.Ready || !mStarObj.ActiveSelf) return;
        mPlayer.Init(mSpirtePlantData.BaseSpeed, mSpirtePlantData.AttackSpeed);
        mRootObj.SetActive(true);
        mStarObj.SetActive(false);
        ShowBanner(mStarGameSk, "start", () =>
        {
            // The player may have left through Back during the banner; an ended game must not go
            // back to Playing.
            if (mGameState != Game.Ready) return;
            mPlayer.GetGameState(mGameState = Game.Playing);
            mPlayer.PlayGecaoSk(true);
        });
    }

    void Tick()
    {
        if (mGameState != Game.Playing) return;
        mTimeLimit--;
        mTimeTxt.Value = Utils.GetTimeMS(mTimeLimit);
        // Sounds at 4, 3, 2 and 1 seconds left.
        if (mTimeLimit is < 5 and > 0) AudioManager.Instance.PlaySound("Sound/UI_ClickTab.mp3");
        if (mTimeLimit <= 0) GameOver();
    }

    void GameOver()
    {
        // Time running out and a confirmed Back both lead here, and the result may be shown only
        // once.
        if (isGameOver) return;
        mPlayer.GetGameState(mGameState = Game.End);
        mPlayer.PlayGecaoSk(false);
        PopComponent.GetInstance().Withdraw(LeaveQuestion); // time went on while the player thought about it
        // No plant gives 0, one or two give 1, three or more give 2.
        var chest = mSpiritCounts switch { 0 => 0, < PlantsForLargeChest => 1, _ => 2 };
        SceneGame.ShowResult(Constant.Wood_ID, mWoodCount, chest, CollectType.SpiritPlant);
    }

    static void ShowBanner(Figure banner, string clip, Action? then = null)
    {
        banner.Object.SetActive(true);
        banner.Play(clip, loop: false);
        banner.OnceCompleted(() =>
        {
            banner.Object.SetActive(false);
            then?.Invoke();
        });
    }

    // ---- the harvest

    void SPItemCallBack((int X, int Y) cell, GrassData grassData)
    {
        // Remove is also the test: an item that is reported twice is found only the first time, so
        // it pays once. The state is checked before it, so nothing leaves its cell outside play.
        if (mGameState != Game.Playing || !mMapItemDataInfos[cell].grassDatas.Remove(grassData.positionIndex)) return;
        // Read before Recycle, which sets grassObj to null.
        var place = grassData.grassObj!.Object.Position;
        Recycle(grassData);
        if (grassData.type == SpiritPlantType.Prop) TakeProp(grassData.id);
        else Cut(grassData, place);
    }

    void Cut(GrassData grassData, Vector3 place)
    {
        var row = StaticDataInterface.MiniGameSpiritGrass.GetSpiritPlantGrassData(grassData.id)!;
        var count = Utils.LongParseByString(row.RewardCounts);
        // Without a count or goods there is no wood, but the leaves still fly and a Spirit plant
        // still counts.
        if (count > 0 && GameFunction.GetGoodsInfo(GoodsType.Props, row.RewardIDs, count) is [var goods, ..])
        {
            mWoodCount += goods.count;
            mWoodTxt.Value = GameFunction.GetScienceNumberNormalFont(mWoodCount);
            ShowWoods(goods, place);
        }
        StartRoutine(PlayGrassSk(place));
        // Raised before the call, so the first plant has index 1 and goes to slot 0.
        if (grassData.type == SpiritPlantType.Spirit) SetSpiritPlantState(++mSpiritCounts, place);
    }

    void ShowWoods(GoodsInfo goods, Vector3 place)
    {
        ApiHelper.UpdateGoods(goods, ShowRewardEffectType.None, Vector3.Zero, PropChannelType.SpiritGame);
        ShowRewardComponent.Instance.ShowRewardPropNumber(goods.ID, goods.count, place, mFlyWoodEndPosition.Position);
        AudioManager.Instance.PlaySound("Sound/HitWood.mp3", 0.3f);
    }

    void TakeProp(string id)
    {
        if (StaticDataInterface.MiniGameSpiritPlantProp.GetSpiritPlantPropData(id) is not { } row) return;
        switch (row.AttributeType)
        {
            // The guards raise the counters themselves, and must stand above the plain cases of
            // the same type, which would otherwise take every pickup.
            case 1 when ++mSpeedPropCount >= row.LimitCount: DialogManager.Instance.AddTipDialog("速度道具数量超过限制"); return;
            case 2 when ++mRangePropCount >= row.LimitCount: DialogManager.Instance.AddTipDialog("范围道具数量超过限制"); return;
            case 1:
                // Pickups build on each other: two of 1.2 make 1.44 times the speed.
                // SpiritCameraFollow reads the same value, so the camera speeds up too.
                mPlayer.mSpeed *= row.AttributeVallue;
                ShowBanner(mPropSk, "yisu");
                break;
            case 2:
                mPlayer.ChangeAttackRange(row.AttributeVallue);
                ShowBanner(mPropSk, "fanwei");
                break;
            default: DialogManager.Instance.AddTipDialog("无效道具Id"); return;
        }
        AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
    }

    /// <summary>The plant flies into its slot; those beyond the last slot only count.</summary>
    void SetSpiritPlantState(int index, Vector3 place)
    {
        AudioManager.Instance.PlaySound("Sound/GetDiamond.mp3");
        if (index > mSpiritPlants.Length) return;
        var slot = mSpiritPlants[index - 1];
        var flying = mSpiritImg.Object.Instantiate(mSpiritImg.Object.Parent);
        flying.SetActive(true);
        flying.Position = new(WorldToUgui(mCanvasRect, place), 0);
        // The slot is filled only when the copy has landed and swelled, 2.05 seconds after it set
        // out. mSpiritCounts went up before that, so the chest does not depend on the flight.
        new Sequence().Append(flying.TweenMove(slot.Object.Position, 1.5f).With(Ease.InOutQuad)).Append(flying.TweenScale(2, 0.25f)).Append(flying.TweenScale(1, 0.3f)).Call(() =>
        {
            EngineHelper.UpdateSprite(FilledSlot, slot);
            flying.Destroy();
        });
    }

    /// <summary>
    /// From the world to the screen by the main camera, and from there to the canvas, so that the
    /// copy starts over the spot where the plant stood.
    /// </summary>
    static Vector2 WorldToUgui(SceneObject canvasRect, Vector3 place) => Canvas.Of(canvasRect)!.FromScreen(Camera.Main!.WorldToScreen(place));
}
