/*
 * Runs the boat rescue from the queue's first slide to the result dialog. Each tap takes the front
 * boat from bulletQueue, clones it to refill the end and sends it down the lane; the boat reports
 * its fate through the callbacks it got in Load. A spent clock and the last lost life both lead to
 * LogisticsGameOver, which hands over the tallies. Through gameTate, Pause blocks taps during a
 * cast-off, and GameOver makes late ticks, sinkings and rescues count for nothing.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>The rescue: boats are sent one by one through claws, logs and rocks that open and close.</summary>
public sealed class JiuYuanXiaoChuan : BaseDialog
{
    const float SlideTime = 1.5f, CastOffTime = 0.25f;
    const int HurryTime = 5;
    const string CastOffSound = "Sound/Splash.mp3", RescueSound = "Sound/Coin.mp3", HurrySound = "Sound/UI_ClickTab.mp3", EndSound = "Sound/Victory.mp3";

    /// <summary>The queue, the lane of the boats under way, and the places: the pier, the queue's end, where the queue slides to.</summary>
    SceneObject boatParent, mLane, targetPosition, boatPis, boatsMove;
    SceneObject gamePlayButton, gamePlayPanel;
    JYXCBoatDestroy[] boatList;
    JYXCObstacles[] mObstaclesList;
    Image[] mBloodIgm;
    Text downTime, mRescued;
    Figure mCheer;
    Figure[] mIslanders;

    int blood = 3, spacing, gameTime;
    GameTate gameTate;
    Static_Logistics_t mBoatData;
    List<string> shipIDs = [];
    List<int> shipIDWeights = [];
    readonly Queue<JYXCBoatDestroy> bulletQueue = [];
    readonly Dictionary<string, int> mShipTimesInfos = [];

    public override bool IsGame => true;

    protected override void OnStart()
    {
        gameTate = GameTate.Playing;
        boatParent.TweenMove(boatsMove.Position, SlideTime).With(Ease.Linear).OnEnd(() => gamePlayButton.SetActive(true));
        mBoatData = StaticDataInterface.Logistics.GetRandomData()!;
        shipIDs = [.. Utils.ParseStrings(mBoatData.BoatIDs)];
        shipIDWeights = [.. Utils.ParseIntStrings(mBoatData.BoatWeights)];
        foreach (var boat in boatList)
        {
            Load(boat);
            bulletQueue.Enqueue(boat);
        }
        gameTime = mBoatData.GameTime;
        UpdateDownTime();
    }

    /// <summary>
    /// Draws a kind by weight and wires both endings, so shipIDs and shipIDWeights must be filled
    /// before the first call.
    /// </summary>
    void Load(JYXCBoatDestroy boat) => boat.Init(LoseBlood, RandomHelper.RandomItemByWeights(shipIDs, shipIDWeights)!, Score);

    [ButtonCall]
    public void GamePlayOnClick()
    {
        gamePlayPanel.SetActive(false);
        AudioManager.Instance.PlayDefaultClickSound();
        StartScheduler(() =>
        {
            if (gameTate == GameTate.GameOver) return;
            gameTime--;
            UpdateDownTime();
        }, 1, -1);
    }

    /// <summary>Sends the front boat; the others move up, and a new one joins the queue.</summary>
    [ButtonCall]
    public void OnClick()
    {
        if (gameTate != GameTate.Playing || !bulletQueue.TryDequeue(out var boat)) return;
        gameTate = GameTate.Pause;
        // The clone starts outside boatParent, so the sliding queue does not carry it away from
        // its place at the end; it joins the parent when the slide is over.
        var next = boat.Object.Instantiate(mLane).GetComponent<JYXCBoatDestroy>()!;
        next.Object.Position = boatPis.Position;
        bulletQueue.Enqueue(next);
        Load(next);

        boatParent.TweenMoveBy(new(0, spacing, 0), CastOffTime).With(Ease.Linear).OnEnd(() =>
        {
            next.Object.SetParent(boatParent);
            // The game may have ended during the slide, and GameOver must not turn back into
            // Playing.
            if (gameTate == GameTate.Pause) gameTate = GameTate.Playing;
        });
        boat.Object.SetParent(mLane);
        // BoatSpeed stands where SlideTime does above, as a duration: a larger number makes a
        // slower boat.
        boat.Object.TweenMove(targetPosition.Position, mBoatData.BoatSpeed);
        boat.BoatMoveAnimator();
        AudioManager.Instance.PlaySound(CastOffSound, 0.6f);
        AudioManager.Instance.PlayDefaultClickSound();
    }

    void LoseBlood()
    {
        if (gameTate == GameTate.GameOver || blood <= 0) return;
        blood--;
        // Already lowered, blood is the index of the life just lost: going from 3 to 2 marks entry
        // 2, and the last loss marks entry 0.
        var life = mBloodIgm[blood];
        EngineHelper.UpdateSprite("Dialog/JiuYuanXiaoChuan/image/blood.png", life, isSetNativeSize: false);
        life.Object.TweenShake(0.4f, 12);
        if (blood == 0) LogisticsGameOver();
    }

    void Score(string id)
    {
        if (gameTate == GameTate.GameOver) return; // the thanks are counted already
        mShipTimesInfos[id] = mShipTimesInfos.GetValueOrDefault(id) + 1;
        mRescued.Value = mShipTimesInfos.Values.Sum().ToString();
        mRescued.Object.LocalScale = new(1.6f);
        mRescued.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
        mCheer.Play("animation");
        foreach (var islander in mIslanders)
        {
            islander.Play("cheer", loop: false);
            islander.Queue("idle", loop: true);
        }
        AudioManager.Instance.PlaySound(RescueSound);
    }

    void UpdateDownTime()
    {
        // Zero is still shown for a full second. A GameTime of 60 reaches 0 on tick 60 and ends
        // the game on tick 61.
        if (gameTime < 0)
        {
            LogisticsGameOver();
            return;
        }
        downTime.Value = Utils.GetTimeHMS(gameTime);
        if (gameTime > HurryTime) return;
        AudioManager.Instance.PlaySound(HurrySound);
        downTime.Object.LocalScale = new(1.3f);
        downTime.Object.TweenScale(1, 0.4f);
    }

    void LogisticsGameOver()
    {
        // Time and lives can both run out, but the dialog must open once. Setting the state before
        // it opens also freezes the tallies it is given.
        if (gameTate == GameTate.GameOver) return;
        gameTate = GameTate.GameOver;
        AudioManager.Instance.PlaySound(EndSound);
        var result = new Dictionary<string, object> { ["CloseGame"] = (Action)CloseGame, ["boatData"] = mBoatData };
        // The dialog looks counts up under "1" to "4", so the ids must be those numbers as text. A
        // kind without a rescue gets -1, which pays nothing there.
        foreach (var id in shipIDs) result[id] = mShipTimesInfos.GetValueOrDefault(id, -1);
        DialogManager.Instance.CreateDialog(Constant.BoatGameOverDialog, result, isUnasked: true);
        foreach (var obstacle in mObstaclesList) obstacle.isPlayerGame = false;
    }

    void CloseGame() => DialogManager.Instance.DestroyDialog(this);
}
