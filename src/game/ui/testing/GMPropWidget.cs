/*
 * Shows one hero, treasure, ship part, curio, prop or sail event and grants it, or arranges for it
 * to come next, at a button. The list dialog calls Init for goods or InitSailEvent for an event,
 * and either one stores the ID that GMButtonClick later reads. Which buttons are visible follows
 * from the kind, so a button name is expected only on a widget whose ID of that kind is set.
 * Nothing is granted while the debug setting is off.
 */
namespace Dragonship.UI.Testing;

/// <summary>One thing of the tables with the buttons that grant it.</summary>
public sealed class GMPropWidget : Component
{
    /// <summary>
    /// How many one click grants: 200 of a prop, or 100 under the hero's type ID when the hero is
    /// already owned.
    /// </summary>
    const int Props = 200, Cards = 100;

    GoodsItem mGoodsItem;
    Text mSailEventName;
    Image mSailEventIcon;

    /// <summary>The buttons of each kind.</summary>
    SceneObject mHeroRoot, mTreasureRoot, mPropsRoot, mSailEventRoot, mCollectiblesRoot, mShipPartRoot;

    /// <summary>What it stands for; only the one of its kind is set.</summary>
    string mHeroID = "", mTreasureDataID = "", mPropsID = "", mCollectibliesID = "", mShipPartID = "";
    int mSailEventID;

    /// <summary>
    /// Only valid on a hero widget, as mHeroID must name a row. The switch below reads it only
    /// under the hero button names.
    /// </summary>
    string HeroTypeID => StaticDataInterface.Hero.GetData(mHeroID)!.HeroTypeID;

    public void Init(GoodsType type, string id)
    {
        var goods = new GoodsInfo(type, id, 1);
        switch (type)
        {
            case GoodsType.Hero:
                mHeroID = id;
                // The hero's goods carry a level 1 hero as a parameter, which the other kinds go
                // without.
                goods.parameters = new() { ["heroInfo"] = new HeroBaseInfo { heroID = id, level = 1 } };
                break;
            case GoodsType.Treasure: mTreasureDataID = id; break;
            case GoodsType.ShipPart: mShipPartID = id; break;
            case GoodsType.Collection: mCollectibliesID = id; break;
            default: mPropsID = id; break;
        }
        mGoodsItem.Init(goods, type != GoodsType.Collection);
        if (type == GoodsType.Props) mGoodsItem.PropHideCount();
        mHeroRoot.SetActive(type == GoodsType.Hero);
        mTreasureRoot.SetActive(type == GoodsType.Treasure);
        mShipPartRoot.SetActive(type == GoodsType.ShipPart);
        mCollectiblesRoot.SetActive(type == GoodsType.Collection);
        mPropsRoot.SetActive(type == GoodsType.Props);
    }

    public void InitSailEvent(Static_SailEvent_t row)
    {
        mSailEventID = row.EventID;
        // An event is no goods, so the goods cell is hidden and name and icon are shown instead.
        mGoodsItem.Object.SetActive(false);
        mSailEventRoot.SetActive(true);
        mSailEventName.Value = row.EventName;
        Icons.Show("EventPoint/" + row.EventIcon, mSailEventIcon);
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
            // The order of the two "addHero" cases matters: an owned hero gives cards, and only
            // one not yet owned falls through to AddMyHero.
            case "addHero" when GameFunction.IsAlreadyHasHero(HeroTypeID): Show(ApiHelper.UpdateProps(HeroTypeID, Cards, PropChannelType.None)); break;
            case "addHero": Show(ApiHelper.AddMyHero(HeroTypeID)); break;
            case "nextAddHero":
                RunningManager.Instance.GMShopHeroBoxNextHeroTypeID = HeroTypeID;
                DialogManager.Instance.AddTipDialog("GM:下次必定获得该英雄");
                break;
            case "addTreasure": Show(ApiHelper.AddTreasure(mTreasureDataID)); break;
            // Without a current sea no case matches, and the click does nothing.
            case "addCollectibles" when Sea != null:
                ApiHelper.AddCollections(mCollectibliesID, DrawCollectionLevel(), (code, _) =>
                {
                    if (code == ApiHelper.Done) DialogManager.Instance.AddTipDialog("获得该收藏品");
                });
                break;
            case "addShipPart":
                // Only the first of the returned goods is opened; an empty list opens none, but
                // the tip still comes.
                if (ApiHelper.UpdateProps(mShipPartID, 1, PropChannelType.None) is [var part, ..]) GameFunction.OpenGoodsMsgDialog(part);
                DialogManager.Instance.AddTipDialog("获得新的部件");
                break;
            case "addProps": Show(ApiHelper.UpdateProps(mPropsID, Props, PropChannelType.None)); break;
            case "addSailEvent":
                RunningManager.Instance.GMNextSailEventID = mSailEventID;
                DialogManager.Instance.AddTipDialog("GM:下一次必定出现该事件");
                break;
        }
    }

    /// <summary>
    /// A null result becomes an empty list, so both overloads end in the same call.
    /// </summary>
    static void Show(GoodsInfo? goods) => Show(goods == null ? [] : [goods]);
    static void Show(List<GoodsInfo> goods) => GameFunction.OpenRewardDialog(goods);
}
