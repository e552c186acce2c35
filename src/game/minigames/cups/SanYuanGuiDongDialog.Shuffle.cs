/*
 * Moves the cups about until the game's number of moves is used up. ShuffleTick is called at a
 * short interval and starts a Move whenever the game is on and none is running; the end of each
 * move lowers mChangeCount, and at zero the player is asked to choose. mTempIndexList translates
 * places into cups, so moves are chosen by place while the cups keep their own index. ResetShuffle
 * puts everything back and needs mInitPos to be filled first.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

public sealed partial class SanYuanGuiDongDialog
{
    const int Swap = 1, ThereAndBack = 2;
    const float ShuffleInterval = 0.02f;
    const string MoveSound = "Sound/Page.mp3";

    /// <summary>Where the cups usually hang, and the layers in which they pass in front of each other.</summary>
    SceneObject mDefaultTran;
    /// <summary>
    /// A wide swap uses layers 0, 1 and 2 for the cup behind, the resting cup and the cup in front;
    /// a swap of neighbours uses the last two.
    /// </summary>
    SceneObject[] mOtherTrans, mWanTrans;

    /// <summary>Places on each arc.</summary>
    int mPointCount = 20;

    /// <summary>How high and how deep the arcs are, between neighbours and between the outer cups.</summary>
    float mControlTwoOffsetY1, mControlTwoOffsetY2, mControlThreeOffsetY1, mControlThreeOffsetY2;

    /// <summary>Seconds for one way, usually and in this game.</summary>
    float mDefaultSpeed = 0.1f, mTimer = 0.1f;

    Sequence? mSequeue;
    bool mIsStart, mIsPlayChange;
    int mChangeCount = 15;
    List<int> mActionTypes = [];

    /// <summary>The cup that stands on each place.</summary>
    readonly List<int> mTempIndexList = [0, 1, 2];
    readonly List<Vector3> mInitPos = [];

    void ShuffleTick()
    {
        if (!mIsStart || mIsPlayChange) return;
        if (mChangeCount <= 0)
        {
            if (mHost.Running()?.Name != "idle") mHost.Play("idle");
            Say("要开哪一个？");
            return;
        }
        // The list is read from its start as the count falls: with 5 kinds and 5 moves left the
        // index is 0, with 1 left it is 4. If more moves than kinds are left, the first kind
        // repeats.
        var kind = mActionTypes[Math.Clamp(mActionTypes.Count - mChangeCount, 0, mActionTypes.Count - 1)];
        var from = RandomHelper.RandomRange(0, 3);
        // With an exclusive upper bound the step is 1 or 2, so both places differ: from 2, a step
        // of 2 gives 4 % 3 = 1.
        var to = (from + RandomHelper.RandomRange(1, 3)) % 3;
        if (kind is Swap or ThereAndBack) Move(from, to, kind == ThereAndBack);
    }

    void Move(int from, int to, bool isBack)
    {
        var isWide = Math.Abs(from - to) > 1;
        var (up, down) = isWide ? (mControlThreeOffsetY1, mControlThreeOffsetY2) : (mControlTwoOffsetY1, mControlTwoOffsetY2);
        var (upper, lower) = (mWanTrans[mTempIndexList[from]], mWanTrans[mTempIndexList[to]]);
        var (start, end) = (upper.Position, lower.Position);
        var middle = new Vector3((start.X + end.X) / 2, start.Y, 0);
        var over = Arc(start, middle + new Vector3(0, up, 0), end);
        var under = Arc(end, middle - new Vector3(0, down, 0), start);

        // Set before the tweens start, so that the next tick does not begin a second move; the end
        // of the sequence clears it.
        mIsPlayChange = true;
        AudioManager.Instance.PlaySound(MoveSound, 0.6f);
        SetLayers(upper, lower, isWide);
        mSequeue?.Kill();
        mSequeue = new Sequence().Append(upper.TweenPath(over, mTimer).With(Ease.Linear)).Join(lower.TweenPath(under, mTimer).With(Ease.Linear));
        if (isBack)
        {
            // On the way back each takes the other's arc, so the one that was behind passes in front.
            mSequeue.Call(() => SetLayers(lower, upper, isWide));
            mSequeue.Append(upper.TweenPath(under, mTimer).With(Ease.Linear)).Join(lower.TweenPath(over, mTimer).With(Ease.Linear));
        }
        mSequeue.OnEnd(() =>
        {
            foreach (var cup in mWanTrans) cup.SetParent(mDefaultTran);
            // After a move there and back each cup stands where it began, so the places change
            // hands just for a single swap.
            if (!isBack) (mTempIndexList[from], mTempIndexList[to]) = (mTempIndexList[to], mTempIndexList[from]);
            mIsPlayChange = false;
            mChangeCount--;
        }).EndWith(this);
    }

    void SetLayers(SceneObject behind, SceneObject before, bool isWide)
    {
        if (isWide)
            foreach (var cup in mWanTrans) cup.SetParent(mOtherTrans[1]);
        behind.SetParent(isWide ? mOtherTrans[0] : mOtherTrans[^2]);
        before.SetParent(isWide ? mOtherTrans[2] : mOtherTrans[^1]);
    }

    /// <summary>
    /// Bends the path by blending twice, towards the control point and away from it. The top
    /// reaches half the control's offset: an offset of 100 gives 50 in the middle. The first place
    /// lies one step after the start.
    /// </summary>
    Vector3[] Arc(Vector3 start, Vector3 control, Vector3 end)
    {
        var places = new Vector3[mPointCount];
        for (var i = 0; i < mPointCount; i++)
        {
            var part = (i + 1f) / mPointCount;
            places[i] = Vector3.Lerp(Vector3.Lerp(start, control, part), Vector3.Lerp(control, end, part), part);
        }
        // The next move starts from where the cups stand, so the exact end keeps rounding from
        // adding up.
        places[^1] = end;
        return places;
    }

    void ResetShuffle()
    {
        mSequeue?.Kill();
        for (var i = 0; i < mWanTrans.Length; i++)
        {
            // The parent comes first, because the stored position is local to it.
            mWanTrans[i].SetParent(mDefaultTran);
            mWanTrans[i].LocalPosition = mInitPos[i];
            mTempIndexList[i] = i;
        }
        mIsStart = mIsPlayChange = false;
        mChangeCount = 15;
        mHost.Play("idle");
    }
}
