namespace Dragonship.UI.Ship;

// The three plans on the table.
public sealed partial class BuyGunDialog
{
    const float FallTime = 0.45f, TurnTime = 0.25f, TreatTime = 0.8f, SweepTime = 0.7f, FadeTime = 0.2f;

    /// <summary>The room is swept before the first plans of a visit come.</summary>
    Figure mShaoDiSkeltonG;

    /// <summary>Looks on, and cheers for a good plan.</summary>
    Figure mInventor;
    SceneObject mBuyIngChooseStateOBj;
    CanvasGroup mCards;
    GunChooseItem[] mGunChooseItems;
    CanvasGroup mBuyingObjsCanvasG;
    DrawPrice mRetryPrice;

    bool mIsBuying, mIsSwept;

    /// <summary>1 while the tutorial wants its own guns to come next.</summary>
    int mGuideIndex;
    Sequence? mDeal;

    /// <summary>The tutorial: "firstDrawGun" settles what the next draw brings.</summary>
    [ButtonCall]
    public void StartGuideEvent(string parameter)
    {
        if (parameter == "firstDrawGun") mGuideIndex = 1;
    }

    void Draw(bool isAdRefresh) => ApiHelper.StartDrawGunCard(mCurGunCardDataID, mGuideIndex, isAdRefresh, (code, cards) =>
    {
        if (code != 0) return;
        mGuideIndex = 0;
        mDeal?.Kill();
        mDeal = new Sequence().EndWith(this);
        if (!mIsBuying) EnterRoom(mDeal);
        mIsBuying = true;
        Deal(mDeal, cards);
    });

    void EnterRoom(Sequence deal)
    {
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_SHIP_TURRET);
        HideRoom();
        MoveRope(mLineStartTran, Ease.InBack);
        deal.Interval(RopeTime);
        if (mIsSwept) return;
        mIsSwept = true;
        mShaoDiSkeltonG.Play("qingsao", false);
        mShaoDiSkeltonG.OnceCompleted(() => mShaoDiSkeltonG.Object.SetActive(false));
        deal.Interval(SweepTime);
    }

    void Deal(Sequence deal, List<GunBaseInfo> cards)
    {
        var best = Rooms.GetGunCardData(mCurGunCardDataID)!.MaxQuality;
        for (var i = 0; i < mGunChooseItems.Length; i++)
        {
            mGunChooseItems[i].Object.SetActive(i < cards.Count);
            if (i < cards.Count) mGunChooseItems[i].Init(cards[i], best, Take);
        }
        mCards.BlocksRaycasts = mBuyingObjsCanvasG.BlocksRaycasts = false;
        mBuyingObjsCanvasG.Alpha = 0;
        deal.Call(() =>
        {
            mBuyIngChooseStateOBj.SetActive(true);
            mInventor.Play("idle");
            foreach (var item in mGunChooseItems) item.Fall();
            AudioManager.Instance.PlaySound("Sound/Page.mp3");
        }).Interval(FallTime);

        // The best comes last: it is worth a held breath.
        foreach (var item in mGunChooseItems.Take(cards.Count).OrderByDescending(item => item.Quality))
        {
            deal.Call(() =>
            {
                item.TurnUp();
                if (item.IsTreat) mInventor.Play("cheer");
            }).Interval(item.IsTreat ? TreatTime : TurnTime);
        }
        deal.Call(() => mCards.BlocksRaycasts = mBuyingObjsCanvasG.BlocksRaycasts = true).Append(mBuyingObjsCanvasG.TweenAlpha(1, FadeTime));
    }

    /// <summary>A tap beside the plans turns all of them at once.</summary>
    [ButtonCall]
    public void Hurry() => mDeal?.Complete();

    /// <summary>The player keeps a plan; the others are given up.</summary>
    void Take(GunBaseInfo card)
    {
        var owned = GameFunction.GetMyGunAptitudeScoreID(card.gunId);
        ApiHelper.AddMyGunInfo(card.gunId, card.gunAptitude, code =>
        {
            if (code != 0) return;
            mCards.BlocksRaycasts = mBuyingObjsCanvasG.BlocksRaycasts = false;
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
        if (!this.IsAlive() || !mIsBuying) return;
        mIsBuying = false;
        mDeal?.Kill();
        mBuyIngChooseStateOBj.SetActive(false);
        mInventor.Play("idle");
        LowerRope();
    }
}
