/*
 * Cuts a picture into a grid of tiles, scrambles them and lets the player swap neighbours until
 * each tile is right. OnStart picks the puzzle and CreateTiles lays it out whole; the begin button
 * starts Scramble, and from then on clicks reach CallBack, which selects a tile or swaps two
 * through ChangePuzzleItem. The last right swap leads through GameState to FinishPuzzle and
 * GetReword, which pays and closes. A tile's puzzleIndex, its slot in mPuzzleItems and its spot on
 * the screen must agree whenever no swap is under way.
 */
using System.Collections;
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>A picture in pieces: neighbours are swapped until it is whole again.</summary>
public sealed class PuzzleDialog : StopDialog
{
    /// <summary>
    /// ScramblePause must stay longer than SwapTime, for Scramble starts the next swap without
    /// asking whether the last one has landed.
    /// </summary>
    const float ScramblePause = 0.25f, SwapTime = 0.15f, FadeInTime = 0.75f, ViewTime = 0.5f, FadeOutTime = 0.5f;
    const string SwapSound = "Sound/UI_ClickTab.mp3", RightSound = "Sound/Coin.mp3", WholeSound = "Sound/Victory.mp3";

    SceneObject mGridParent, mPuzzlePiecePrb;
    Image mFinishBg;
    GoodsItem[] mRewardItems;
    Figure mShine;

    /// <summary>"Begin", and the film that makes up for the game.</summary>
    Button[] mBtns;

    int mRows, mColumns, mDisruptedCount;
    float mCellWidth, mCellHeight;
    Static_Puzzle_t? mPuzzleData;
    /// <summary>
    /// Ordered by where the tiles lie now, not by where they belong.
    /// </summary>
    PuzzleItem[,] mPuzzleItems = new PuzzleItem[0, 0];
    /// <summary>
    /// The fixed spots on the screen, by puzzleIndex; swaps move tiles between them and leave the
    /// list alone.
    /// </summary>
    readonly List<Vector2> mPuzzlePositions = [];

    GameStep mGameStep;
    /// <summary>
    /// isShuffle starts as true, so tiles cannot be clicked before the scramble is over. isChanging
    /// does the same during a swap.
    /// </summary>
    bool isChanging, isShuffle = true, isPaid;
    PuzzleItem? mChangePuzzle;
    List<PuzzleItem> mCurChangePuzzle = [];

    public override bool IsGame => true;

    protected override void OnStart()
    {
        mPuzzleData = StaticDataInterface.Puzzle.GetRandomPuzzle();
        // Without a puzzle there are no tiles, and GetReword pays nothing.
        if (mPuzzleData == null) return;
        if (GameSettings.Instance.GM_TOOL_ENBALE) Templates.Create("Dialog/PuzzleDialog/DebugButtons.prefab", Object);
        (mRows, mColumns, mDisruptedCount) = (mPuzzleData.Row, mPuzzleData.Column, mPuzzleData.DisruptedCount);
        EngineHelper.UpdateSprite($"Dialog/PuzzleDialog/Res/{mPuzzleData.ID}/{mPuzzleData.ID}.png", mFinishBg, isSetNativeSize: false);
        var reward = GameFunction.GetGoodsInfo(mPuzzleData.FinishRewardTypes, mPuzzleData.FinishRewardID, mPuzzleData.FinishRewardCounts);
        ShownGoods.Show(mRewardItems, reward);
        CreateTiles();
    }

    void CreateTiles()
    {
        (mCellWidth, mCellHeight) = (mGridParent.Rect!.Width / mColumns, mGridParent.Rect.Height / mRows);
        mPuzzleItems = new PuzzleItem[mRows, mColumns];
        for (var row = 0; row < mRows; row++)
            for (var column = 0; column < mColumns; column++)
            {
                // Centred on the parent, with row 0 at the top: three columns of width 100 stand
                // at -100, 0 and 100.
                var place = new Vector2((column - (mColumns - 1) / 2f) * mCellWidth, ((mRows - 1) / 2f - row) * mCellHeight);
                var tile = mPuzzlePiecePrb.Instantiate(mGridParent).GetComponent<PuzzleItem>()!;
                tile.Object.SetActive(true);
                tile.mIconID = mPuzzleData!.ID;
                tile.SetSizeDelta(mCellWidth, mCellHeight);
                // Counts row by row, in the order in which mPuzzlePositions is filled. In a 3 by 3
                // grid, row 1 and column 2 give index 5 and the ID 6.
                tile.puzzleIndex = row * mColumns + column;
                tile.InitItem(tile.puzzleIndex + 1, row, column);
                tile.CallBack = CallBack;
                tile.Object.Rect!.AnchoredPosition = place;
                mPuzzlePositions.Add(place);
                mPuzzleItems[row, column] = tile;
            }
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mGameStep == GameStep.End) return; // the reward is on its way
        switch (name)
        {
            case "begin":
                // Hidden at once, so that a second scramble cannot be started over the first.
                mBtns[0].Object.SetActive(false);
                mBtns[1].Object.SetActive(true);
                StartRoutine(Scramble(mDisruptedCount));
                break;
            case "ad": GameFunction.ShowRewardAd(DataConstant.AdPosition_GetPuzzleReward, GetReword); break;
            case "close":
                DialogManager.Instance.AddPopDialog("是否确定退出？", () =>
                {
                    // Asked again, because the puzzle may have been solved or the dialog closed
                    // while the question was open. Leaving this way pays nothing.
                    if (this.IsAlive() && mGameStep != GameStep.End) FinishGame();
                }, () => { });
                break;
        }
    }

    [ButtonCall]
    public void GMButtonClick()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        DialogManager.Instance.AddTipDialog("GM 跳过小游戏");
        GetReword();
    }

    // ---- swapping

    IEnumerator Scramble(int count)
    {
        var tiles = mPuzzleItems.Cast<PuzzleItem>().ToList();
        for (; count > 0; count--)
        {
            yield return Wait.Seconds(ScramblePause);
            // The same tile may be drawn more than once, and a swap may undo an earlier one. Its
            // row and column are read afresh each time, after the last swap has updated them.
            var tile = RandomHelper.RandomItem(tiles)!;
            if (RandomHelper.RandomItem(GetSurroundingPuzzle(tile.mPuzzleData.Row, tile.mPuzzleData.Column)) is { } other) ChangePuzzleItem(tile, other, isPlayer: false);
        }
        // Lets the last swap land before the player may click.
        yield return Wait.Seconds(SwapTime);
        isShuffle = false;
    }

    /// <summary>The tiles above, right, below and left of a place.</summary>
    List<PuzzleItem> GetSurroundingPuzzle(int row, int column)
    {
        var found = new List<PuzzleItem>();
        foreach (var (r, c) in new[] { (row - 1, column), (row, column + 1), (row + 1, column), (row, column - 1) })
            if (r >= 0 && r < mRows && c >= 0 && c < mColumns) found.Add(mPuzzleItems[r, c]);
        return found;
    }

    void CallBack(PuzzleItem tile)
    {
        if (mGameStep == GameStep.End || isChanging || isShuffle) return;
        // Both are read before the old selection is cleared, so that taking down the highlights
        // cannot change the answer.
        var (selected, isSwap) = (mChangePuzzle, tile.isCanChange);
        foreach (var neighbour in mCurChangePuzzle) neighbour.Hidelight();
        mCurChangePuzzle = [];
        selected?.SelectLight(false);
        mChangePuzzle = null;
        // A second click on the selected tile only lets it go.
        if (tile == selected) return;
        // A highlighted neighbour is swapped with the selected tile; any other tile becomes the
        // new selection further down.
        if (isSwap && selected != null)
        {
            GameState(GameStep.Change);
            ChangePuzzleItem(selected, tile, isPlayer: true);
            return;
        }
        GameState(GameStep.Select);
        mChangePuzzle = tile;
        tile.SelectLight(true);
        mCurChangePuzzle = GetSurroundingPuzzle(tile.mPuzzleData.Row, tile.mPuzzleData.Column);
        foreach (var neighbour in mCurChangePuzzle) neighbour.Highlight();
    }

    /// <summary>
    /// Slides two tiles to each other's spots and exchanges their indexes when the slide of b ends.
    /// Both targets are read from the old indexes, so these must not change earlier. The scramble
    /// uses it too, but only a swap by the player cheers right tiles or can end the game.
    /// </summary>
    void ChangePuzzleItem(PuzzleItem a, PuzzleItem b, bool isPlayer)
    {
        isChanging = true;
        AudioManager.Instance.PlaySound(SwapSound);
        a.Object.SetAsLastSibling();
        a.Object.TweenAnchored(mPuzzlePositions[b.puzzleIndex], SwapTime);
        b.Object.TweenAnchored(mPuzzlePositions[a.puzzleIndex], SwapTime).OnEnd(() =>
        {
            (a.puzzleIndex, b.puzzleIndex) = (b.puzzleIndex, a.puzzleIndex);
            isChanging = false;
            if (isPlayer) Pointers.HasBrought(a.Object);
            foreach (var tile in new[] { a, b })
            {
                // Back from index to grid: with 3 columns, index 5 is row 1 and column 2.
                var (row, column) = (tile.puzzleIndex / mColumns, tile.puzzleIndex % mColumns);
                mPuzzleItems[row, column] = tile;
                // The tile keeps its ID for life; only row and column follow the new place.
                tile.InitItem(tile.mPuzzleData.ID, row, column);
                if (!isPlayer || !tile.IsRight) continue;
                tile.Cheer();
                AudioManager.Instance.PlaySound(RightSound);
            }
            Log.Info("交换成功");
            // Checked after the loop, when both tiles know their new places.
            if (isPlayer && IsAllRight()) GameState(GameStep.End);
        });
    }

    // ---- the end

    bool IsAllRight()
    {
        foreach (var tile in mPuzzleItems)
            if (!tile.IsRight) return false;
        Log.Info("--------复原--------");
        return true;
    }

    void GameState(GameStep step)
    {
        mGameStep = step;
        if (step == GameStep.End) FinishPuzzle();
    }

    void FinishPuzzle()
    {
        Log.Info("结束");
        // If the game settles accounts while the picture is still being shown, the reward is paid
        // then. Whichever comes first pays, and isPaid stops the other.
        AppEvents.Settling += GetReword;
        AudioManager.Instance.PlaySound(WholeSound);
        mShine.Play("animation");
        mFinishBg.Object.SetActive(true);
        mFinishBg.Color = mFinishBg.Color.WithAlpha(0);
        // The whole picture fades in, stays and fades out, 1.75 seconds in all, before the reward.
        new Sequence().Append(mFinishBg.TweenAlpha(1, FadeInTime).With(Ease.Linear)).Interval(ViewTime)
            .Append(mFinishBg.TweenAlpha(0, FadeOutTime).With(Ease.Linear)).OnEnd(GetReword);
    }

    /// <summary>
    /// The one place that pays, reached from the end of the puzzle, the film, the settling and the
    /// GM button. It acts at most once, and only while the dialog lives and has a puzzle.
    /// </summary>
    void GetReword()
    {
        // Comes before the checks, so that the event lets go of this dialog even when nothing is
        // paid. Where it was never added, this does nothing.
        AppEvents.Settling -= GetReword;
        if (!this.IsAlive() || GetDestroy() || isPaid || mPuzzleData == null) return;
        isPaid = true;
        // Set here too, since the film and the GM button get here without solving the puzzle; it
        // stops further clicks on tiles and buttons.
        mGameStep = GameStep.End;
        mFinishBg.Object.SetActive(false);
        GameFunction.OpenRewardDialog(ApiHelper.UpdateGoods(mPuzzleData.FinishRewardTypes, mPuzzleData.FinishRewardID, mPuzzleData.FinishRewardCounts, PropChannelType.Puzzle));
        FinishGame();
    }

    void FinishGame() => GoOn();
}
