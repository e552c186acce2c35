/*
 * Drives one tile of a picture puzzle: InitItem gives it a piece, the highlight methods show its
 * state, and a tap goes out through CallBack. mIconID must be set before InitItem, because the
 * sprite path is built from it. Whoever moves the tile keeps puzzleIndex up to date; IsRight
 * compares it with the ID that InitItem stored.
 */
namespace Dragonship.MiniGames;

/// <summary>One tile of the puzzle.</summary>
public sealed class PuzzleItem : Component
{
    const float SelectedSize = 1.05f;

    Image mPuzzleImg;
    SceneObject mSelectImg, mCanChangeImg;
    Text indexTxt;

    /// <summary>Holds what is exactly as large as the tile.</summary>
    SceneObject mChildRectTransform;

    /// <summary>The picture that it is a piece of.</summary>
    public string mIconID;

    /// <summary>Its place, counted line by line.</summary>
    public int puzzleIndex;
    public Action<PuzzleItem>? CallBack;
    public PuzzleItemData mPuzzleData { get; private set; } = new(0, 0, 0);

    /// <summary>A neighbour of the selected tile: a tap swaps the two.</summary>
    public bool isCanChange { get; private set; }

    /// <summary>
    /// IDs count from 1 and places from 0, so piece 5 is home at index 4.
    /// </summary>
    public bool IsRight => puzzleIndex == mPuzzleData.ID - 1;

    public void InitItem(int id, int row, int column)
    {
        indexTxt.Value = id.ToString();
        indexTxt.Object.SetActive(!GameSettings.Instance.GM_TOOL_ENBALE);
        EngineHelper.UpdateSprite($"Dialog/PuzzleDialog/Res/{mIconID}/{mIconID}_{id}.png", mPuzzleImg, isSetNativeSize: false);
        mPuzzleData = new(id, row, column);
    }

    public void SetSizeDelta(float width, float height)
    {
        Object.Rect!.Size = new(width, height);
        foreach (var part in mChildRectTransform.Children) part.Rect!.Size = new(width, height);
    }

    public void SelectLight(bool isSelected)
    {
        mSelectImg.SetActive(isSelected);
        // As the last sibling, the enlarged tile is drawn over its neighbours.
        if (isSelected) Object.SetAsLastSibling();
        Object.TweenScale(isSelected ? SelectedSize : 1, 0.12f).With(Ease.OutBack);
    }

    public void Highlight() => ShowChangeMark(true);
    public void Hidelight() => ShowChangeMark(false);

    /// <summary>Has come home.</summary>
    public void Cheer()
    {
        // A scale tween still running from SelectLight would compete with the bounce.
        Object.KillTweens();
        Object.LocalScale = new(1.12f);
        Object.TweenScale(1, 0.35f).With(Ease.OutElastic);
    }

    void ShowChangeMark(bool isShown)
    {
        isCanChange = isShown;
        mCanChangeImg.SetActive(isShown);
        if (!isShown) return;
        // Starts from scale zero, so a mark shown again grows anew.
        mCanChangeImg.LocalScale = default;
        mCanChangeImg.TweenScale(1, 0.2f).With(Ease.OutBack);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // Passes the tile itself, so one handler can serve many tiles.
        CallBack?.Invoke(this);
    }
}
