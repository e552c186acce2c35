/*
 * Plays the opening of a chapter's gift box and then moves the game on. OnStart shows the closed
 * box and reads two parallel lists, prop IDs and counts, from the row of the unlocked chapter.
 * Open sends the box to its place, deals one card after another and only then brings up the
 * button. That button and the close message both end in HandOver, which leaves the battle state
 * and calls for the main dialog.
 */
namespace Dragonship.UI.Voyage;

/// <summary>The end of a sea: a box with what the next one will need. The ship sails on when it is taken.</summary>
public sealed class NewDiscoveriesDialog : BaseDialog, IMessageHandler
{
    const float CircleTime = 2;

    /// <summary>Seconds from one card to the next.</summary>
    float mDelayTime = 0.3f;

    NewDiscoveriesItem m_ItemPrefab;
    SceneObject m_Parent;

    /// <summary>The closed box, the things that were in it, and the button that takes them along.</summary>
    SceneObject mRoot1, mRoot2, mIssueButton;
    Text mName;
    Figure mBoxSpine;
    Image mCircleImage;

    /// <summary>Where the box makes room for its content.</summary>
    SceneObject mBoxIcon;
    List<string> m_PropIdList = [], m_PropCountsList = [];
    /// <summary>
    /// Set by the first tap on the box and not cleared, so the cards are dealt once.
    /// </summary>
    bool isOpened;

    protected override void OnStart()
    {
        mRoot1.SetActive(true);
        mRoot2.SetActive(false);
        if (StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID) is { } row)
            (mName.Value, m_PropIdList, m_PropCountsList) = (row.Name, Utils.ParseStrings(row.UnlockPropIDs), Utils.ParseStrings(row.UnlockPropCounts));
        mCircleImage.Object.TweenRotateBy(360, CircleTime).With(Ease.Linear).Loops(-1);
        mBoxSpine.Play("idle2", loop: true);
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_CLOSE_NEWDISCOVER_DIALOG, this);
    }

    /// <summary>
    /// Pairs with AddListener in OnStart, so that no message reaches a destroyed dialog.
    /// </summary>
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void MessageCallbackHandler(string route, object? msg)
    {
        Log.Info("MessageCallbackHandler " + route);
        HandOver();
    }

    [ButtonCall]
    public void ButtonOnClick(string name)
    {
        if (name == "Open") Open();
        else if (name == "Issue")
        {
            AudioManager.Instance.PlayDefaultClickSound();
            HandOver();
        }
    }

    void Open()
    {
        if (isOpened) return;
        isOpened = true;
        mRoot1.SetActive(false);
        AudioManager.Instance.PlaySound("Sound/NewChapterProp1.mp3");
        mBoxSpine.Object.TweenScale(mBoxIcon.LocalScale, 0.5f);
        // The cards wait for the end of the move; EndWith ties it to the dialog's life.
        mBoxSpine.Object.TweenMove(mBoxIcon.Position, 0.5f).EndWith(this).OnEnd(() =>
        {
            mRoot2.SetActive(true);
            mBoxSpine.Play("idle3", loop: false);
            for (var i = 0; i < m_PropIdList.Count; i++)
            {
                // The callback runs after the loop, when i already equals the count, so each one
                // needs its own copy.
                var index = i;
                new Sequence().EndWith(this).Call(mDelayTime * i, () => ShowItem(index));
            }
            // Takes the slot after the last card: three cards come at 0, 0.3 and 0.6 seconds, the
            // button at 0.9. With an empty list it comes at once.
            new Sequence().EndWith(this).Call(mDelayTime * m_PropIdList.Count, () => mIssueButton.SetActive(true));
        });
    }

    void ShowItem(int index)
    {
        mBoxSpine.Play("open2", loop: false);
        AudioManager.Instance.PlaySound("Sound/NewChapterProp2.mp3");
        // The lists are matched by position; an ID without a count stands for one piece.
        var goods = ShownGoods.Of(GoodsType.Props, m_PropIdList[index], Utils.LongParseByString(m_PropCountsList.ElementAtOrDefault(index) ?? "1"));
        if (StaticDataInterface.Props.GetProps(goods.ID) is not { } row) return;
        var item = m_ItemPrefab.Object.Instantiate(m_Parent).GetComponent<NewDiscoveriesItem>()!;
        item.Object.SetActive(true);
        item.Init(row.Name, row.BigIcon, row.Quality, row.Des, GameFunction.GetScienceNumberNormalFont(goods.count));
    }

    void HandOver()
    {
        // A tap and the message can both arrive; the second must not end the battle state again.
        if (GetDestroy()) return;
        DialogManager.Instance.DestroyDialog(this);
        ApiHelper.EndBattleState(null);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_SHOW_MAIN_DIALOG);
    }
}
