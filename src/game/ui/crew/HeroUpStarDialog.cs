/*
 * Takes a hero's uid and a callback, draws the present star beside the next one, and asks for the
 * rise when the button is pressed. OnStart draws everything and builds the column of star lines
 * once. After a successful answer OnStarGained tells the others, draws the new star through the
 * same Init, scrolls the column and lets the kept lines flash. Only the uid is stored, so each
 * step looks up the hero's present state.
 */
namespace Dragonship.UI.Crew;

/// <summary>Gives a crew member its next star, and shows before what it will bring.</summary>
public sealed class HeroUpStarDialog : BaseDialog
{
    const float BlinkTime = 0.4f;
    const int LinesInSight = 4;

    /// <summary>A smaller move of the column is not worth it.</summary>
    const float LeastMove = 10;

    HeroUISkeletonCtr mHeroUiSkeletonCtr;
    Text mNameTxt;
    Image mQualityLabelImg, mQualityBgImg;
    Image[] mStarImgs;

    /// <summary>A light behind each star, for the one that comes next.</summary>
    CanvasGroup[] mStarLightCanvasGs;
    SkillUiItem mMainSkillUiItem, mFuSkillUiItem;

    /// <summary>The column of what the stars bring, and the template of its lines.</summary>
    SceneObject mContentTran, mHeroUpStarAttrLineItem;

    /// <summary>Gunnery, craft and intelligence, with this star and with the next.</summary>
    Text mOldGunValueTxt, mOldArtValueTxt, mOldNousValueTxt, mNewGunValueTxt, mNewArtValueTxt, mNewNousValueTxt;
    SceneObject[] mAttrMaxStarNeedHideObjs;
    SceneObject mUpStarBtn, mMaxStarObj;
    Text mCostSuiPinTxt;
    Image mFillImg;
    ReadyLook mUpStarBgImg;

    long mMyHeroUid;
    Action? mUpStarCallBack;
    List<HeroUpStarAttrLineItem> mHeroUpStarAttrLintItems = [];

    /// <summary>
    /// Null when the player has no hero of this uid; the callers then leave the screen as it is.
    /// </summary>
    MyHeroInfo? Hero => UserModel.Instance.mMyHeroInfos.GetValueOrDefault(mMyHeroUid);

    protected override void OnStart()
    {
        mMyHeroUid = GetParameter<long>("heroUid");
        mUpStarCallBack = GetParameter<Action>("upStarCallBack");
        if (Hero is not { } hero || StaticDataInterface.Hero.GetData(hero.heroID) is not { } row) return;
        Init(hero, row);
        mHeroUpStarAttrLintItems = HeroStarLines.Make(mHeroUpStarAttrLineItem, mContentTran, hero, row);
        // Comes after the lines are made, because the scroll limit depends on the height that they
        // give the column.
        ResetPos(row.Star);
    }

    protected override void LookAgain(bool isNewDay)
    {
        // Only the cards are drawn again, as the player may have gained some meanwhile; figure,
        // talents and column stay.
        if (StaticDataInterface.Hero.GetData(Hero?.heroID) is { } row) ShowCards(row);
    }

    void Init(MyHeroInfo hero, Static_Hero_t row)
    {
        // Null at the last star. The blinking light, the marks on the skills and the column of new
        // values then all go away.
        var next = StaticDataInterface.Hero.GetNextHeroData(row.ID);
        HeroPortrait.Show(row, mHeroUiSkeletonCtr, mNameTxt, mQualityLabelImg, mQualityBgImg, mStarImgs);
        ShowNextStar(next?.Star);
        SkillUiItem[] skills = [mMainSkillUiItem, mFuSkillUiItem];
        HeroSkills.Show(skills, row);
        HeroSkills.ShowNext(skills, row, next);
        ShowTalents([mOldGunValueTxt, mOldArtValueTxt, mOldNousValueTxt], row.ID, hero.level);
        // Both columns use the same level, so the difference between them comes from the star
        // alone.
        if (next != null) ShowTalents([mNewGunValueTxt, mNewArtValueTxt, mNewNousValueTxt], next.ID, hero.level);
        foreach (var part in mAttrMaxStarNeedHideObjs) part.SetActive(next != null);
        ShowCards(row);
    }

    void ShowCards(Static_Hero_t row)
    {
        var cards = new HeroCards(row);
        mMaxStarObj.SetActive(cards.IsLastStar);
        // The button and the sign for the last star take turns, so one of them is in sight at any
        // time.
        mUpStarBtn.SetActive(!cards.IsLastStar);
        mCostSuiPinTxt.Object.SetActive(!cards.IsLastStar);
        mCostSuiPinTxt.Value = cards.Text;
        mFillImg.FillAmount = cards.Part;
        // This changes the picture only. A press with too few cards still goes to UpStarHero.
        mUpStarBgImg.Show(cards.IsEnough);
    }

    static void ShowTalents(Text[] texts, string heroID, int level)
    {
        // The talents count from 1 in JobNeedAttrType, hence i + 1, and the texts must come in
        // that order.
        for (var i = 0; i < texts.Length; i++) texts[i].Value = $"{MathF.Floor(GameFunction.GetHeroBaseAttribute(heroID, level, (JobNeedAttrType)(i + 1)))}";
    }

    /// <summary>Lets the place of a coming star blink, or none.</summary>
    void ShowNextStar(int? star)
    {
        for (var i = 0; i < mStarLightCanvasGs.Length; i++)
        {
            var light = mStarLightCanvasGs[i];
            // Init runs again after each star, and the blinking never ends by itself, so the old
            // one has to stop first.
            light.KillTweens();
            // The row of lights starts over when it is full: with five of them, star 5 blinks at
            // place 4 and star 6 at place 0. A null star equals no place, so all stay dark.
            light.Object.SetActive(i == (star - 1) % mStarLightCanvasGs.Length);
            if (!light.Object.ActiveSelf) continue;
            light.Alpha = 1;
            light.TweenAlpha(0, BlinkTime).Loops(-1, LoopKind.Yoyo);
        }
    }

    /// <summary>Brings the line of the star that was reached to the top, as far as the column goes.</summary>
    void ResetPos(int star)
    {
        var (content, height) = (mContentTran.Rect!, mHeroUpStarAttrLineItem.Rect!.Height);
        var (wanted, last) = (height * (star - 1), Math.Max(0, content.Height - LinesInSight * height));
        if (Math.Abs(wanted - last) >= LeastMove) content.AnchoredPosition = content.AnchoredPosition with { Y = Math.Min(wanted, last) };
    }

    [ButtonCall]
    public void ButtonClick(string param)
    {
        switch (param)
        {
            case "Close":
                AudioManager.Instance.PlayDefaultClickSound();
                DialogManager.Instance.DestroyDialog(this);
                break;
            case "UpStar":
                AudioManager.Instance.PlaySound("Sound/CrewUpStarBtn.mp3");
                // The screen changes only when the answer comes, in OnStarGained.
                ApiHelper.UpStarHero(mMyHeroUid, OnStarGained);
                break;
            case "MaxStar":
                AudioManager.Instance.PlayDefaultClickSound();
                DialogManager.Instance.AddTipDialog("达到最大星级");
                break;
        }
    }

    void OnStarGained(int code, List<GoodsInfo> badges)
    {
        // Any other code leaves the screen as it was, with the button still there for another try.
        if (code != ApiHelper.Done) return;
        DialogManager.Instance.AddTipDialog("升星成功");
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_HERO_ABILITY, mMyHeroUid);
        mUpStarCallBack?.Invoke();
        // Looked up again, because the new star has a row and an id of its own.
        if (Hero is { } hero && StaticDataInterface.Hero.GetData(hero.heroID) is { } row)
        {
            Init(hero, row);
            mHeroUiSkeletonCtr.Cheer();
            ResetPos(row.Star);
            // These are the lines from OnStart. They still remember which stars were missing, so
            // just the newly reached one flashes; fresh lines would show it as reached from the
            // start.
            foreach (var line in mHeroUpStarAttrLintItems) line.PlayAnim();
        }
        // Stands outside the check above, so the badges are shown even if the hero's row is not
        // found.
        GameFunction.OpenRewardDialog(badges);
    }
}
