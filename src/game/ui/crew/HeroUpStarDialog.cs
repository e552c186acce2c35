namespace Dragonship.UI.Crew;

/// <summary>Gives a crew member its next star, and shows before what it will bring.</summary>
public sealed class HeroUpStarDialog : BaseDialog
{
    HeroPortrait mPortrait;
    HeroSkills mSkills;
    HeroStarLines mStarLines;

    /// <summary>Gunnery, craft and intelligence, with this star and with the next.</summary>
    Text[] mOldValueTxts, mNewValueTxts;
    SceneObject[] mAttrMaxStarNeedHideObjs;
    SceneObject mUpStarBtn, mMaxStarObj;
    Text mCostSuiPinTxt;
    Image mFillImg;
    ReadyLook mUpStarBgImg;

    long mMyHeroUid;
    Action? mUpStarCallBack;

    MyHeroInfo? Hero => UserModel.Instance.mMyHeroInfos.GetValueOrDefault(mMyHeroUid);

    protected override void OnStart()
    {
        mMyHeroUid = GetParameter<long>("heroUid");
        mUpStarCallBack = GetParameter<Action>("upStarCallBack");
        if (Hero is not { } hero || StaticDataInterface.Hero.GetData(hero.heroID) is not { } row) return;
        Init(hero, row);
        mStarLines.Show(hero, row);
        mStarLines.ResetPos(row.Star);
    }

    void Init(MyHeroInfo hero, Static_Hero_t row)
    {
        var next = StaticDataInterface.Hero.GetNextHeroData(row.ID);
        mPortrait.Show(row);
        mPortrait.ShowNextStar(next?.Star);
        mSkills.Show(row);
        mSkills.ShowNext(row, next);
        ShowTalents(mOldValueTxts, row.ID, hero.level);
        if (next != null) ShowTalents(mNewValueTxts, next.ID, hero.level);
        foreach (var part in mAttrMaxStarNeedHideObjs) part.SetActive(next != null);

        var cards = new HeroCards(row);
        mMaxStarObj.SetActive(cards.IsLastStar);
        mUpStarBtn.SetActive(!cards.IsLastStar);
        mCostSuiPinTxt.Object.SetActive(!cards.IsLastStar);
        mCostSuiPinTxt.Value = cards.Text;
        mFillImg.FillAmount = cards.Part;
        mUpStarBgImg.Show(cards.IsEnough);
    }

    static void ShowTalents(Text[] texts, string heroID, int level)
    {
        for (var i = 0; i < texts.Length; i++) texts[i].Value = $"{MathF.Floor(GameFunction.GetHeroBaseAttribute(heroID, level, (JobNeedAttrType)(i + 1)))}";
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
        if (code != ApiHelper.Done) return;
        DialogManager.Instance.AddTipDialog("升星成功");
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_HERO_ABILITY, mMyHeroUid);
        mUpStarCallBack?.Invoke();
        if (Hero is { } hero && StaticDataInterface.Hero.GetData(hero.heroID) is { } row)
        {
            Init(hero, row);
            mPortrait.Cheer();
            mStarLines.ResetPos(row.Star);
            mStarLines.PlayAnim();
        }
        GameFunction.OpenRewardDialog(badges);
    }
}
