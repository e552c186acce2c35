/*
 * Deals the plans of the chosen room and lets the player keep one. Enter and the redraw buttons
 * all go through Draw; when the cards arrive, mBuyState decides between the full entry animation
 * and a plain new deal. Take stores the plan and opens a result dialog, whose callback,
 * BuyCallBack, brings the rope with the rooms back. mBuyState is also what the room side of the
 * class asks before it lets the player change rooms, redraw or close.
 */
namespace Dragonship.UI.Ship;

// The three plans on the table.
public sealed partial class BuyGunDialog
{
    /// <summary>Whether the player chooses a room or a plan.</summary>
    public enum BuyState { None, Buying }

    const float SweepTime = 0.7f, Breath = 0.02f, FadeTime = 0.2f;

    /// <summary>The room is swept before the first plans of a visit come.</summary>
    Figure mShaoDiSkeltonG;

    /// <summary>Looks on, and cheers for a good plan.</summary>
    Figure mInventor;
    SceneObject mBuyIngChooseStateOBj;
    CanvasGroup mCards;
    GunChooseItem[] mGunChooseItems;
    SceneObject[] mGunChooseItemEndTrans;
    Image mAdChangeNextBtnBgImg;

    /// <summary>What else comes with the two buttons for another draw.</summary>
    CanvasGroup[] mBuyingObjsCanvasG = [];

    BuyState mBuyState;
    bool mIsFirstEntry = true;

    /// <summary>1 while the tutorial wants its own guns to come next.</summary>
    int mGuideIndex;
    Sequence? mDeal, mFall;

    bool IsBuying => mBuyState == BuyState.Buying;
    /// <summary>
    /// Built anew on each read: the two redraw buttons first, then whatever comes with them.
    /// </summary>
    CanvasGroup[] BuyingObjs => [mRetryRefreshBtnBgImg.GetComponent<CanvasGroup>()!, mAdChangeNextBtnBgImg.GetComponent<CanvasGroup>()!, .. mBuyingObjsCanvasG];

    /// <summary>The tutorial: "firstDrawGun" settles what the next draw brings.</summary>
    [ButtonCall]
    public void StartGuideEvent(string parameter)
    {
        if (parameter == "firstDrawGun") mGuideIndex = 1;
    }

    void Enter()
    {
        // An id without a row does nothing; a room that cannot be paid leads to the dialog about
        // getting points.
        if (Rooms.GetGunCardData(mCurGunCardDataID) is not { } room) return;
        if (ApiHelper.CanDrawGunCard(room)) Draw(isAdRefresh: false);
        else GameFunction.OpenGetFunctionDialog(GetPropType.TelechonPoint);
    }

    void Draw(bool isAdRefresh) => ApiHelper.StartDrawGunCard(mCurGunCardDataID, mGuideIndex, isAdRefresh, (code, cards) =>
    {
        if (code != ApiHelper.Done) return;
        // Cleared only after a draw that succeeded, so a failed one leaves the tutorial's wish for
        // the next try.
        mGuideIndex = 0;
        if (IsBuying) RefreshGunAnim(cards);
        else PlayEntryAnim(cards);
    });

    void PlayEntryAnim(List<GunBaseInfo> gunBaseInfos)
    {
        // Set before the animation starts, so taps meant for the rooms are ignored from here on.
        mBuyState = BuyState.Buying;
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET);
        HideRoom();
        MoveRope(mLineStartTran, Ease.InBack);
        // The cards wait for the rope and the sweep: 0.3 + 0.7 = 1 second on the first entry, 0.3
        // + 0.02 = 0.32 on later ones.
        var dealt = RopeTime + (mIsFirstEntry ? SweepTime : Breath);
        var fallen = dealt + GunChooseItem.FallTime;
        mDeal = new Sequence().Call(dealt, () => RefreshGunAnim(gunBaseInfos)).EndWith(this);
        foreach (var group in BuyingObjs)
        {
            (group.Alpha, group.BlocksRaycasts) = (0, false);
            // The buttons take no taps until the cards have had time to fall, and fade in from
            // that moment.
            mDeal.Call(fallen, () => group.BlocksRaycasts = true).Insert(fallen, group.TweenAlpha(1, FadeTime));
        }
        if (!mIsFirstEntry) return;
        // Cleared only here, since the delay above still had to read it.
        mIsFirstEntry = false;
        mShaoDiSkeltonG.Play("qingsao", false);
        mShaoDiSkeltonG.OnceCompleted(() => mShaoDiSkeltonG.Object.SetActive(false));
    }

    void RefreshGunAnim(List<GunBaseInfo> gunBaseInfos)
    {
        // Enter has found a row for the room, and ChooseRoom moves only to ids that have one, so
        // null is not expected.
        var best = Rooms.GetGunCardData(mCurGunCardDataID)!.MaxQuality;
        mBuyIngChooseStateOBj.SetActive(true);
        mCards.BlocksRaycasts = true;
        Pointers.HasCome(Object); // nobody has read the new plans yet
        // A redraw may come while the last cards still fall; that fall is finished before the
        // cards are reset.
        mFall?.Complete();
        mFall = new Sequence().EndWith(this);
        for (var i = 0; i < mGunChooseItems.Length; i++)
        {
            var plan = mGunChooseItems[i];
            // With two plans for three items the third is hidden and skipped.
            plan.Object.SetActive(i < gunBaseInfos.Count);
            if (i >= gunBaseInfos.Count) continue;
            plan.SetDefaultState();
            plan.Init(gunBaseInfos[i], best, Take);
            mFall.Insert(0, plan.DoMoveTweener(mGunChooseItemEndTrans[i]));
        }
        // Asks only the items just filled, as a hidden one may still hold an earlier draw.
        var hasTreat = mGunChooseItems.Take(gunBaseInfos.Count).Any(item => item.IsTreat);
        mInventor.Play(hasTreat ? "cheer" : "idle");
        AudioManager.Instance.PlaySound(hasTreat ? "Sound/CrewUpStarBtn.mp3" : "Sound/CardReveal.mp3");
    }

    /// <summary>The player keeps a plan; the others are given up.</summary>
    void Take(GunBaseInfo card)
    {
        // Read before the plan is added, so it tells the state before: below 0 opens the dialog
        // for a new gun, anything else is passed on as the old aptitude.
        var owned = GameFunction.GetMyGunAptitudeScoreID(card.gunId);
        ApiHelper.AddMyGunInfo(card.gunId, card.gunAptitude, code =>
        {
            if (code != ApiHelper.Done) return;
            // Cards and redraw buttons go dead once a plan is kept, so no second one can be taken;
            // the next entry turns them on again.
            foreach (var group in BuyingObjs.Append(mCards)) group.BlocksRaycasts = false;
            if (owned < 0) DialogManager.Instance.CreateDialog(Constant.GetNweGunDialog, new() { ["Id"] = card.gunId, ["callBack"] = (Action)BuyCallBack });
            else
                DialogManager.Instance.CreateDialog(Constant.GunStrengthenDialog, new()
                {
                    ["gunID"] = card.gunId,
                    ["oldGunAptitude"] = owned,
                    ["newGunAptitude"] = card.gunAptitude,
                    ["isAdd"] = true,
                    ["callBack"] = (Action)BuyCallBack,
                });
        });
    }

    /// <summary>Back to the rooms.</summary>
    void BuyCallBack()
    {
        // Runs from a result dialog or the close prompt, perhaps late; a second call finds the
        // state already reset and does nothing.
        if (!this.IsAlive() || !IsBuying) return;
        mBuyState = BuyState.None;
        // Leaving before the deal is due would otherwise let the cards appear over the rooms.
        mDeal?.Kill();
        mBuyIngChooseStateOBj.SetActive(false);
        mInventor.Play("idle");
        PlayOpenAnim();
    }
}
