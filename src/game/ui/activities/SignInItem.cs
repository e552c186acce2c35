namespace Dragonship.UI.Activities;

/// <summary>A day of the sign-in with its present. Today's is taken by a tap; the others tell what they are.</summary>
public sealed class SignInItem : Component
{
    const int Week = 7;

    /// <summary>The last day of the table, which ends the week that comes again and again.</summary>
    const int LastDay = 14;

    /// <summary>How the pictures of the days' names begin.</summary>
    string _ItemIndexPath = "Dialog/SignInDialog/Res/txt_qiandao_tian";

    Image _ItemIndexIcon;
    SceneObject _LightFrame, mGetSignObj;
    GoodsItem mGoodItem;

    /// <summary>Only on a week's last day, when someone comes aboard.</summary>
    SceneObject? mSpecailObj, mNormalObj;
    Image? mHeroLabelQualityImg, mHeroQualityBgImg;
    HeroUISkeletonCtr? mHeroUiSkeletonG;
    Text? mNameTxt;

    int _ItemIndex;
    Static_SignIn_t? _Data;

    /// <summary>What the row is worth in this sea.</summary>
    GoodsInfo goods;

    static UserModel Player => UserModel.Instance;

    /// <summary>The day that was claimed today or can be.</summary>
    public static int Today => Player.mIsSignIn ? Player.mSignInDayIndex - 1 : Player.mSignInDayIndex;

    /// <summary>Today as a day of the table.</summary>
    static int mCurSignDay => Today <= LastDay ? Today : LastDay - Week + 1 + (Today - 1) % Week;

    public void Init(int index)
    {
        if (StaticDataInterface.SignIn.GetSignInData(index) is not { } row) return;
        (_ItemIndex, _Data) = (index, row);
        goods = ShownGoods.Of((GoodsType)row.GoodsType, row.GoodsID, row.GoodsCount);
        var hero = index % Week == 0 && goods.type == GoodsType.Hero ? StaticDataInterface.Hero.GetDataByTypeID(row.GoodsID) : null;
        mSpecailObj?.SetActive(hero != null);
        mNormalObj?.SetActive(hero == null);
        if (hero != null && mSpecailObj != null) ShowHero(hero);
        else mGoodItem.Init(goods, false);
        EngineHelper.UpdateSprite($"{_ItemIndexPath}{index % Week}.png", _ItemIndexIcon, isSetNativeSize: false);
        SetState();
    }

    void ShowHero(Static_Hero_t hero)
    {
        mNameTxt!.Value = hero.Name;
        Icons.Show($"QualityImages/img_tongyong_pinzhizi{hero.Quality}", mHeroLabelQualityImg);
        Icons.Show($"QualityImages/img_tongyong_pinzhiguang{hero.Quality}", mHeroQualityBgImg);
        mHeroUiSkeletonG!.Init(hero.SpineIndex);
    }

    void SetState()
    {
        mGetSignObj.SetActive(_ItemIndex < mCurSignDay || _ItemIndex == mCurSignDay && Player.mIsSignIn);
        _LightFrame.SetActive(_ItemIndex == mCurSignDay && !Player.mIsSignIn);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (_Data == null) return;
        if (_ItemIndex != mCurSignDay || Player.mIsSignIn) GameFunction.OpenGoodsMsgDialog(goods);
        else ApiHelper.SignIn((code, granted) =>
        {
            if (code != ApiHelper.Done) return;
            SetState();
            mGetSignObj.LocalScale = new(1.8f);
            mGetSignObj.TweenScale(1, 0.25f).With(Ease.InQuad);
            GameFunction.OpenRewardDialog(granted);
        });
    }
}
