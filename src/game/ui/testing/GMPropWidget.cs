namespace Dragonship.UI.Testing;

/// <summary>One thing of the tables with the buttons that grant it.</summary>
public sealed class GMPropWidget : Component
{
    const int Props = 200, Cards = 100;

    GoodsItem mGoodsItem;
    Text mSailEventName;
    Image mSailEventIcon;

    /// <summary>The buttons of each kind.</summary>
    SceneObject mHeroRoot, mTreasureRoot, mPropsRoot, mSailEventRoot, mCollectiblesRoot, mShipPartRoot;

    string id = "";

    public void Init(string id, GoodsInfo goods)
    {
        this.id = id;
        mGoodsItem.Init(goods, goods.type != GoodsType.Collection);
        if (goods.type == GoodsType.Props) mGoodsItem.PropHideCount();
        (goods.type switch
        {
            GoodsType.Hero => mHeroRoot,
            GoodsType.Treasure => mTreasureRoot,
            GoodsType.ShipPart => mShipPartRoot,
            GoodsType.Collection => mCollectiblesRoot,
            _ => mPropsRoot,
        }).SetActive(true);
    }

    public void InitSailEvent(Static_SailEvent_t row)
    {
        id = $"{row.EventID}";
        mGoodsItem.Object.SetActive(false);
        mSailEventRoot.SetActive(true);
        mSailEventName.Value = row.EventName;
        EngineHelper.UpdateSprite($"Common/ImageRes/EventPoint/{row.EventIcon}.png", mSailEventIcon, isSetNativeSize: false);
    }

    public static Static_Chapter_t? Sea => StaticDataInterface.Chapter.GetChapter(UserModel.Instance.mUnlockChapterID);

    /// <summary>As high as a curio of the player's sea can be.</summary>
    public static int DrawCollectionLevel() =>
        Utils.ParseIntStrings(Sea?.CollictibleLevel) is [var least, var most, ..] ? RandomHelper.RandomRange(least, most + 1) : 1;

    [ButtonCall]
    public void GMButtonClick(string name)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        switch (name)
        {
            case "addHero" when GameFunction.IsAlreadyHasHero(id): Show(ApiHelper.UpdateProps(id, Cards, PropChannelType.None)); break;
            case "addHero": Show(ApiHelper.AddMyHero(id)); break;
            case "nextAddHero":
                RunningManager.Instance.GMShopHeroBoxNextHeroTypeID = id;
                DialogManager.Instance.AddTipDialog("GM:下次必定获得该英雄");
                break;
            case "addTreasure": Show(ApiHelper.AddTreasure(id)); break;
            case "addCollectibles" when Sea != null:
                ApiHelper.AddCollections(id, DrawCollectionLevel(), (code, _) =>
                {
                    if (code == ApiHelper.Done) DialogManager.Instance.AddTipDialog("获得该收藏品");
                });
                break;
            case "addShipPart":
                if (ApiHelper.UpdateProps(id, 1, PropChannelType.None) is [var part, ..]) GameFunction.OpenGoodsMsgDialog(part);
                DialogManager.Instance.AddTipDialog("获得新的部件");
                break;
            case "addProps": Show(ApiHelper.UpdateProps(id, Props, PropChannelType.None)); break;
            case "addSailEvent":
                RunningManager.Instance.GMNextSailEventID = Utils.IntParseByString(id);
                DialogManager.Instance.AddTipDialog("GM:下一次必定出现该事件");
                break;
        }
    }

    static void Show(GoodsInfo? goods) => Show(goods == null ? [] : [goods]);
    static void Show(List<GoodsInfo> goods) => GameFunction.OpenRewardDialog(goods);
}
