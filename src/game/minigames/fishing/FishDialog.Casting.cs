/*
 * Plays a cast from the throw to the catch on the line. A tap on a wave leads through FishAnim to
 * CastAt, which asks the server for the goods; a tap on open water leads to CastAtNothing, which
 * brings up nothing. Both run Cast for the shared animation and finish with TakeIn. ShowCatch
 * prepares a hidden cell and opens a dialog, which gets FishRewardMove to send the cell to its
 * place and resume the trip. mIsPause holds the trip meanwhile, so each path has to reach GoOn.
 */
using System.Collections;
using System.Numerics;

namespace Dragonship.MiniGames;

// The float flies out, and something comes back with it.
public sealed partial class FishDialog
{
    // Moments of the cast animation: the float falls into the water, and something pulls at it.
    const float FloatFalls = 0.34f, SomethingPulls = 1.7f, CastTime = 2;
    const float CellScale = 0.65f;

    Figure skeletonGraphic, mAngler, mFishingRod;
    SceneObject canvasRect, mRodTip, mLine, mOpenEggWidget, mGoodItemObj, mFishRewardParent;
    SceneObject[] mFishRewardsTrans = [];

    readonly List<GoodsInfo> mGoodInfos = [];
    /// <summary>
    /// Cells in the order of the catches. mFishRewardIndex points to the next one to fly and also
    /// to its place in mFishRewardsTrans.
    /// </summary>
    readonly List<SceneObject> mFishRewardContainer = [];
    readonly List<Tween> mSequeues = [];
    Wave? ClickWaveCur;
    int mFishRewardIndex;

    /// <summary>
    /// True from the tap on a wave until CastAt is about to remove it.
    /// </summary>
    public bool IsCastAt(Wave wave) => wave == ClickWaveCur;

    public void FishAnim(Wave wave)
    {
        if (IsFishing)
        {
            DialogManager.Instance.AddTipDialog("正在垂钓中....");
            return;
        }
        ClickWaveCur = wave;
        mIsPause = true;
        StartRoutine(CastAt(wave));
    }

    IEnumerator CastAt(Wave wave)
    {
        yield return Cast(wave.Object.Position);
        wave.SpineSpeed(1);
        ApiHelper.GetGoFishReward(wave.FishId, FishWaveType.All, (code, goods) =>
        {
            // A failed request or an empty list has no dialog to resume the trip, so it goes on
            // right here.
            if (code == ApiHelper.Done && goods.Count > 0) ShowCatch(goods, wave.Object.LocalPosition);
            else GoOn();
        });
        // The routine does not wait for the server: the float is taken in 0.4 seconds after the
        // cast, whether or not the answer has come.
        yield return Wait.Seconds(0.2f);
        ShowIdleLine(true);
        yield return Wait.Seconds(0.2f);
        ClickWaveCur = null;
        RemoveWave(wave);
        TakeIn();
    }

    void CastAtOpenWater()
    {
        // Before the start and after the end a tap on the water is ignored without a message.
        if (!mIsStartFishing || mIsEndFish) return;
        if (IsFishing) DialogManager.Instance.AddTipDialog("当前正在垂钓中...");
        else StartRoutine(CastAtNothing(new(Canvas.Of(canvasRect)!.FromScreen(Pointers.Place), 0)));
    }

    IEnumerator CastAtNothing(Vector3 place)
    {
        yield return Cast(place);
        // Here the pause begins after the cast, while FishAnim sets it before.
        mIsPause = true;
        mOpenEggWidget.Position = place;
        mOpenEggWidget.SetActive(true);
        mOpenEggWidget.LocalScale = new(0.3f);
        // The egg is visible for 0.25 + 0.7 + 0.2 = 1.15 seconds and so outlasts the 0.4 seconds
        // of this routine; the trip goes on beneath it.
        new Sequence().Append(mOpenEggWidget.TweenScale(1, 0.25f).With(Ease.OutBack)).Interval(0.7f).Append(mOpenEggWidget.TweenScale(0, 0.2f))
            .Call(() => mOpenEggWidget.SetActive(false)).EndWith(mOpenEggWidget);
        yield return Wait.Seconds(0.2f);
        ShowIdleLine(true);
        yield return Wait.Seconds(0.2f);
        DialogManager.Instance.AddTipDialog("很遗憾未钓到东西");
        GoOn();
        TakeIn();
    }

    IEnumerator Cast(Vector3 place)
    {
        // Must come before ThrowLine: it switches mLine off, which would end that routine's loop.
        ShowIdleLine(false);
        skeletonGraphic.Object.SetActive(true);
        skeletonGraphic.Object.Position = place;
        skeletonGraphic.Play("animation", loop: false, track: 1);
        mAngler.Play("cast");
        mAngler.Queue("hold");
        new Sequence()
            .Append(mFishingRod.Object.TweenRotate(-14, 0.12f).With(Ease.OutQuad))
            .Append(mFishingRod.Object.TweenRotate(9, 0.14f))
            .Append(mFishingRod.Object.TweenRotate(0, 0.4f).With(Ease.OutBack));
        StartRoutine(ThrowLine(place));
        // The three waits add up to CastTime: 0.34 + 1.36 + 0.3 = 2 seconds, with a splash after
        // 0.34 and after 1.7. Rod and line move alongside and are not waited for.
        yield return Wait.Seconds(FloatFalls);
        AudioManager.Instance.PlaySound("Sound/Splash.mp3", 0.4f);
        yield return Wait.Seconds(SomethingPulls - FloatFalls);
        AudioManager.Instance.PlaySound("Sound/Splash.mp3", 0.8f);
        yield return Wait.Seconds(CastTime - SomethingPulls);
    }

    // The line follows the float through the air and hangs between it and the swinging rod until it is taken in.
    IEnumerator ThrowLine(Vector3 place)
    {
        mLine.SetActive(true);
        // ShowIdleLine ends this loop by switching mLine off. The rod's tip is read anew in each
        // frame because the rod is still swinging.
        for (var time = 0f; mLine.ActiveSelf; time += World.FrameTime)
        {
            var way = place - mRodTip.Position;
            mLine.Position = mRodTip.Position;
            // At rotation 0 the line points up, hence the 90 degrees: a way straight up gives 90 -
            // 90 = 0, one to the right gives -90.
            mLine.LocalRotation = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)) - 90;
            // The line grows with the flight: after 0.17 of 0.34 seconds it has half its length,
            // and from then on Min stops it at the float.
            mLine.Rect!.Height = way.Length() * Math.Min(1, time / FloatFalls);
            yield return null;
        }
    }

    void ShowIdleLine(bool isShown)
    {
        foreach (var part in (ReadOnlySpan<string>)["line", "float"]) mFishingRod.SetLook(part, isShown ? null : "");
        mLine.SetActive(false);
    }

    void TakeIn()
    {
        skeletonGraphic.Object.SetActive(false);
        // An end that was wanted is carried out here, once the float is in.
        if (mIsEndWanted) EndFish();
    }

    void ShowCatch(List<GoodsInfo> goods, Vector3 place)
    {
        mIsPause = true;
        // Just the first of the goods gets a cell on the line; the dialog receives the whole list.
        InitFishReward(goods[0]);
        mAngler.Play("joy");
        DialogManager.Instance.CreateDialog(Constant.GetFishOneDialog, new()
        {
            ["Goods"] = goods, ["goodsMove"] = (Action)FishRewardMove, ["effectPos"] = place, ["OneGoodsOrThreeGoods"] = true, ["guidexIndex"] = GuideIndex,
        }, isCreated =>
        {
            // Without the dialog nobody would call goodsMove, and the trip would stay paused.
            if (!isCreated) FishRewardMove();
        });
    }

    void InitFishReward(GoodsInfo goods)
    {
        mGoodInfos.Add(goods);
        var cell = mGoodItemObj.Instantiate(mFishRewardParent);
        // The cell waits hidden below its parent's origin, which is where its flight starts.
        cell.LocalPosition = new(0, -600, 0);
        cell.LocalScale = new(CellScale);
        cell.SetActive(false);
        cell.GetComponent<GoodsItem>()!.Init(goods, true);
        mFishRewardContainer.Add(cell);
    }

    /// <summary>The catch flies to its place on the line, and the trip goes on.</summary>
    public void FishRewardMove()
    {
        mAngler.Play("hold");
        // Needs a cell from InitFishReward for each call; a second call for the same catch would
        // reach past the list.
        var cell = mFishRewardContainer[mFishRewardIndex];
        cell.SetActive(true);
        mSequeues.Add(cell.TweenMove(mFishRewardsTrans[mFishRewardIndex].Position, 0.35f).With(Ease.OutQuad));
        AudioManager.Instance.PlaySound("Sound/NewChapterProp2.mp3");
        mFishRewardIndex++;
        GoOn();
        TunnInFish();
    }
}
