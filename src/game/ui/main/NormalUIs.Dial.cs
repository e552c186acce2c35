/*
 * Plays the dial from the first light to the chosen stop. RaiseDial lifts it and schedules Spin,
 * which ends in PopOut; PopOut calls itself for each further stop and then opens the choice
 * through mIsCanClickLand. ClickCallBack moves the chosen stop to the middle, and LowerDial clears
 * everything away. PopOut and LowerDial are started by the callback that closes a sequence, so the
 * order of the steps hangs on those calls.
 */
namespace Dragonship.UI.Main;

// The dial that rises, spins, and lets the stops pop out.
public sealed partial class NormalUIs
{
    const int MostPoints = 3;
    /// <summary>
    /// Indexes into mExplorePointTrans, whose entries must be in this order.
    /// </summary>
    const int Left = 0, Middle = 1, Right = 2;

    // Set by the template
    public float mUpMoveTimer = 0.35f;
    public int mMinRotateCount = 8, mMaxRotateCount = 21;
    public float mEightTrigramsRotateSpeed = 1;
    public float mPauseTime = 0.2f;
    public float mFlySpeed = 0.5f;
    public Curve? mEaseCurve, mFlyEaseCurve;

    Figure mLightSG, mSkeletonG;
    SceneObject mLigthStartTran, mLigthEndTran;
    SceneObject mEightTrigramsArrayTran, mEightTrigramsArrayStartTran, mEightTrigramsArrayEndTran;
    SceneObject mEightTrigramsRotateTran1, mEightTrigramsRotateTran2, mEightTrigramsRotateTran3;

    /// <summary>What makes way for the dial.</summary>
    SceneObject mDownUpContentObj;
    ExplorePointItem[] mExplorePointItems;
    SceneObject[] mExplorePointTrans;
    SceneObject mExploreSpecailLeftPointTran, mExploreSpecailRightPointTran;

    /// <summary>
    /// Each new movement kills the one held in its field before it starts: mSequence1 carries the
    /// dial up and down, mSequence2 the spin and the choice, mSequence4 the stops popping out.
    /// </summary>
    Sequence? mSequence1, mSequence2, mSequence4;
    bool mIsCanClickLand;

    /// <summary>Whether the player may choose: all stops are out, and none is chosen.</summary>
    public bool IsCanClickLand => mIsCanClickLand;

    void ShineLight()
    {
        var light = mLightSG.Object;
        light.SetActive(true);
        light.Position = mLigthStartTran.Position;
        mLightSG.Play("guang1");
        mLightSG.Queue("guang2", true);
        new Sequence().Interval(0.667f).Append(light.TweenMove(mLigthEndTran.Position, 0.8f)).Call(() =>
        {
            mLightSG.Play("guang3", false);
            mLightSG.OnceCompleted(() => light.SetActive(false));
        });
    }

    void RaiseDial(List<int> found)
    {
        mDownUpContentObj.SetActive(false);
        mEightTrigramsArrayTran.SetActive(true);
        mEightTrigramsArrayTran.Position = mEightTrigramsArrayStartTran.Position;
        mSequence1?.Kill();
        mSequence1 = new Sequence().Append(mEightTrigramsArrayTran.TweenMove(mEightTrigramsArrayEndTran.Position, mUpMoveTimer));
        // The spin starts 0.1 s into the rise, which takes 0.35 s by default, so the two overlap.
        StartSchedulerOnce(() => Spin(found), 0.1f);
    }

    void Spin(List<int> found)
    {
        var quarters = RandomHelper.RandomRange(mMinRotateCount, mMaxRotateCount);
        // For 8 quarters ring one turns by 720 degrees, ring two by -240, and sixth is 120, a
        // multiple of 30, so ring three turns by 135. For 9 quarters sixth is 135 and stays. Ring
        // three thus always turns by an odd multiple of 15. At speed 1, 8 quarters last 2 seconds;
        // a larger mEightTrigramsRotateSpeed makes the spin longer, not faster.
        var sixth = 15 * quarters;
        var seconds = quarters / 4f * mEightTrigramsRotateSpeed;
        mSequence2?.Kill();
        mSequence2 = new Sequence()
            .Append(Turn(mEightTrigramsRotateTran1, 90 * quarters))
            .Join(Turn(mEightTrigramsRotateTran2, -30 * quarters))
            .Join(Turn(mEightTrigramsRotateTran3, sixth % 30 == 0 ? sixth + 15 : sixth))
            .Call(() => PopOut(found, 0));

        Tween Turn(SceneObject ring, float by) => ring.TweenRotateBy(by, seconds).With(mEaseCurve);
    }

    /// <summary>Every stop comes out in the middle, and the one before makes way: the first to the left, the second to the right.</summary>
    void PopOut(List<int> found, int index)
    {
        mSkeletonG.Clear();
        mSkeletonG.Object.SetActive(true);
        mSkeletonG.Play("animation", false);
        mSkeletonG.OnceCompleted(() => mSkeletonG.Object.SetActive(false));

        // The first call reads found[0] unchecked; OnExplored has already turned an empty list
        // away.
        var point = mExplorePointItems[index];
        point.Object.SetActive(true);
        point.Init(index, found[index], this);
        point.Object.Position = mExplorePointTrans[Middle].Position;
        point.Object.LocalScale = default;

        mSequence4?.Kill();
        mSequence4 = new Sequence().Interval(0.1f).Append(point.Object.TweenScale(1, 0.2f).With(Ease.OutBack));
        if (index > 0)
        {
            // At index 1 item 0 goes left, at index 2 item 1 goes right, and item 2 stays in the
            // middle.
            var (other, place) = (mExplorePointItems[index - 1].Object, mExplorePointTrans[index == 1 ? Left : Right]);
            mSequence4.Join(other.TweenMove(place.Position, mFlySpeed).With(mFlyEaseCurve));
        }
        mSequence4.Interval(mPauseTime).Call(() =>
        {
            // With 5 stops found and MostPoints at 3, the calls run for 0, 1 and 2, and then the
            // player may choose.
            if (index + 1 < Math.Min(found.Count, MostPoints)) PopOut(found, index + 1);
            else mIsCanClickLand = true;
        });
    }

    /// <summary>A stop was chosen: it takes the middle, the others leave, and the dial goes down.</summary>
    public void ClickCallBack(int index)
    {
        // Closed at once, so that IsCanClickLand is false for further taps; this method does not
        // test it itself.
        mIsCanClickLand = false;
        // Each tuple item is the goal of the point with the same position. If 1 is chosen, points
        // 1 and 2 swap the right and the middle, while point 0 leaves for the special left place.
        var places = index switch
        {
            0 => (mExplorePointTrans[Middle], mExploreSpecailRightPointTran, mExplorePointTrans[Right]),
            1 => (mExploreSpecailLeftPointTran, mExplorePointTrans[Middle], mExplorePointTrans[Left]),
            _ => (mExploreSpecailLeftPointTran, mExploreSpecailRightPointTran, mExplorePointTrans[Middle]),
        };
        mSequence2?.Kill();
        mSequence2 = new Sequence()
            .Append(Move(0, places.Item1)).Join(Move(1, places.Item2)).Join(Move(2, places.Item3))
            .Interval(0.2f)
            .Call(LowerDial);

        Tween Move(int point, SceneObject to) => mExplorePointItems[point].Object.TweenMove(to.Position, 0.6f);
    }

    void LowerDial()
    {
        // The spin turns by an amount, not to an angle, so the rings go back to 0 before the next
        // one.
        mEightTrigramsRotateTran1.LocalRotation = mEightTrigramsRotateTran2.LocalRotation = mEightTrigramsRotateTran3.LocalRotation = 0;
        mDownUpContentObj.SetActive(true);
        mSequence1?.Kill();
        mSequence1 = new Sequence().Append(mEightTrigramsArrayTran.TweenMove(mEightTrigramsArrayStartTran.Position, 0.35f).With(Ease.Linear));
        foreach (var point in mExplorePointItems) mSequence1.Join(point.FadeOut(0.35f));
        // The dial and the stops are switched off only when the sinking and the fading are over.
        mSequence1.Call(() =>
        {
            mEightTrigramsArrayTran.SetActive(false);
            foreach (var point in mExplorePointItems) point.Object.SetActive(false);
        });
    }

    /// <summary>Lets the compass be used again although no stop was won.</summary>
    internal void Release() => mIsCanClickCompass = true;
}
