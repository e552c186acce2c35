using System.Numerics;

namespace Dragonship.UI.Voyage;

/// <summary>The chart of all seas. After the last fight of a sea it shows how that one clears and the next one opens.</summary>
public sealed partial class SeaMapDialog : BaseDialog
{
    const float SignHeight = 20, PassingScale = 1.4f, SlideTime = 0.3f;

    /// <summary>One anchor for each chapter.</summary>
    SceneObject[] mSeaPointTrans;
    MapItem mSeaMapItemPrbs;
    Text mChapteNameTxt;
    SceneObject mCurContentRect, mHead, mBackButton, mSign;
    Figure mSignSk;
    SeaMsgDialog mSeaMsgDialog;

    readonly List<MapItem> mapItems = [];
    int mUnlockChapterID;
    bool isLastChapter;
    bool mIsCanClickLand = true;

    /// <summary>Where the chart must lie in a window of whatever shape.</summary>
    Func<Vector2> place;
    Tween? slide;
    Vector2 shownSize;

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
            PassChapter();
        }
        else
        {
            OpenPanel();
            LieAt(() => AbovePanel(mUnlockChapterID));
        }
    }

    // What the crew builds meanwhile makes the ship stronger.
    protected override void LookAgain(bool isNewDay) => mSeaMsgDialog.ShowPower();

    void OpenPanel()
    {
        mSeaMsgDialog.OnCloseSeaMap += ButtonClose;
        mSeaMsgDialog.mCallBack = () => Slide(() => Vector2.Zero);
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
        if (!mIsCanClickLand) return;
        mSeaMsgDialog.Init(chapterID, isOpen);
        Slide(() => AbovePanel(chapterID));
    }

    void LieAt(Func<Vector2> place)
    {
        (this.place, shownSize) = (place, Object.Rect!.Size);
        mCurContentRect.Rect!.AnchoredPosition = place();
    }

    Tween Slide(Func<Vector2> place, float seconds = SlideTime)
    {
        this.place = place;
        return slide = mCurContentRect.TweenAnchored(place(), seconds).EndWith(this);
    }

    void FollowWindow()
    {
        if (shownSize == Object.Rect!.Size) return;
        slide?.Complete();
        LieAt(place);
    }

    /// <summary>Where the chart must lie to have an island in the middle of what the panel leaves free. It rises no further than the first island needs.</summary>
    Vector2 AbovePanel(int chapterID)
    {
        var (panel, head) = (mSeaMsgDialog.Object.Rect!, mHead.Rect!);
        var (bottom, top) = (panel.WorldCenter.Y + panel.Height / 2, head.WorldCenter.Y - head.Height / 2);
        var most = bottom + mSeaPointTrans[0].Rect!.Height / 2 - HeightOf(1);
        return new(0, Math.Max(0, Math.Min((bottom + top) / 2 - HeightOf(chapterID), most)));

        float HeightOf(int id) => AnchorOf(id).Rect!.WorldCenter.Y - mCurContentRect.Rect!.AnchoredPosition.Y;
    }

    SceneObject AnchorOf(int chapterID) => mSeaPointTrans[Math.Clamp(chapterID - 1, 0, mSeaPointTrans.Length - 1)];

    /// <summary>The little ship comes to an island and stays there.</summary>
    void ShowSign(int chapterID)
    {
        if (mSeaPointTrans.ElementAtOrDefault(chapterID - 1) is not { } anchor) return;
        mSign.SetActive(true);
        mSign.Position = new(anchor.Rect!.WorldCenter + new Vector2(0, SignHeight), 0);
        mSignSk.Play("daiji", loop: false);
        mSignSk.Queue("xuanzhong", loop: true);
    }

    /// <summary>Where the chart must lie to have an island in the middle; it leaves only the lower edge bare, where the compass comes.</summary>
    Vector2 Centre(int chapterID)
    {
        var chart = mCurContentRect.Rect!;
        var room = Vector2.Max(Vector2.Zero, (chart.Size * chart.Object.LocalScale - Object.Rect!.Size) / 2);
        return Vector2.Clamp(chart.WorldCenter - AnchorOf(chapterID).Rect!.WorldCenter, -room, room with { Y = float.MaxValue });
    }

    [ButtonCall]
    public void ButtonClose()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
