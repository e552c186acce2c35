using System.Numerics;

namespace Dragonship.UI.Voyage;

/// <summary>The chart of all seas. After the last fight of a sea it shows how that one clears and the next one opens.</summary>
public sealed partial class SeaMapDialog : BaseDialog
{
    const float SignHeight = 20, PassingScale = 1.4f;

    /// <summary>One anchor for each chapter.</summary>
    SceneObject[] mSeaPointTrans;
    MapItem mSeaMapItemPrbs;
    Text mChapteNameTxt;
    SceneObject mCurContentRect, mBackButton, mSign;
    Figure mSignSk;
    SeaMsgDialog mSeaMsgDialog;

    readonly List<MapItem> mapItems = [];
    int mUnlockChapterID;
    bool isLastChapter;
    bool mIsCanClickLand = true;

    protected override void OnStart()
    {
        var last = StaticDataInterface.Chapter.GetLastChapter();
        isLastChapter = UserModel.Instance.mUnlockChapterID > last.Id;
        mUnlockChapterID = Math.Min(UserModel.Instance.mUnlockChapterID, last.Id);
        mChapteNameTxt.Value = $"第{mUnlockChapterID}章-{StaticDataInterface.Chapter.GetChapter(mUnlockChapterID)?.Name}";
        BuildIslands();
        if (GetParameter<bool>("isPassChapter"))
        {
            mSeaMsgDialog.Object.SetActive(false);
            if (!isLastChapter) PassChapter();
            return;
        }
        mSeaMsgDialog.OnCloseSeaMap += ButtonClose;
        mSeaMsgDialog.Init(mUnlockChapterID, isOpen: true);
    }

    void BuildIslands()
    {
        foreach (var row in StaticDataInterface.Chapter.Rows)
        {
            var index = row.Id - 1;
            if (index < 0 || index >= mSeaPointTrans.Length)
            {
                Log.Error($"Invalid index: {index}");
                continue;
            }
            var island = mSeaMapItemPrbs.Object.Instantiate(mSeaPointTrans[index]).GetComponent<MapItem>()!;
            island.Object.SetActive(true);
            island.Init(mUnlockChapterID, row.Id, OnIslandTapped);
            mapItems.Add(island);
        }
        if (isLastChapter) FindIsland(mUnlockChapterID)?.SetPassed();
        mSign.SetActive(false);
        if (!isLastChapter) ShowSign(mUnlockChapterID);
    }

    MapItem? FindIsland(int chapterID) => mapItems.Find(island => island.mChapterIndex == chapterID);

    void OnIslandTapped(int chapterID, bool isOpen)
    {
        if (mIsCanClickLand) mSeaMsgDialog.Init(chapterID, isOpen);
    }

    /// <summary>The little ship comes to an island and stays there.</summary>
    void ShowSign(int chapterID)
    {
        if (mSeaPointTrans.ElementAtOrDefault(chapterID - 1) is not { } anchor) return;
        mSign.SetActive(true);
        mSign.Position = new(anchor.Rect!.WorldCenter + new Vector2(0, SignHeight), 0);
        mSignSk.Play("daiji", loop: false);
        mSignSk.Queue("xuanzhong", loop: true);
    }

    /// <summary>Where the chart must lie to have an island in the middle; it never leaves an edge of the screen bare.</summary>
    Vector2 Centre(int chapterID)
    {
        var chart = mCurContentRect.Rect!;
        var anchor = mSeaPointTrans[Math.Clamp(chapterID - 1, 0, mSeaPointTrans.Length - 1)];
        var room = Vector2.Max(Vector2.Zero, (chart.Size * chart.Object.LocalScale - Object.Rect!.Size) / 2);
        return Vector2.Clamp(chart.WorldCenter - anchor.Rect!.WorldCenter, -room, room);
    }

    [ButtonCall]
    public void ButtonClose()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
