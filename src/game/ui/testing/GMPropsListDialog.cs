/*
 * Opens a panel for testers that lists heroes, treasures, ship parts, sail events, curios and
 * props, and can skip time. OnStart closes the dialog at once when the debug setting is off;
 * otherwise it fills the counters and the saved slots and starts ShowLists. That routine makes one
 * GMPropWidget for each entry, and the widgets do their own granting. ButtonClick grants whole
 * tables, and AddGMTime moves the clock.
 */
using System.Collections;

namespace Dragonship.UI.Testing;

/// <summary>For those who test the game: everything there is, to be had at once, time that passes at once, and nine saved states.</summary>
public sealed partial class GMPropsListDialog : BaseDialog
{
    GMPropWidget mGoodsItem;
    SceneObject mHerosItemRoot, mTreasureItemRoot, mShipPartItemRoot, mPropsItemRoot, mSailEventItemRoot, mCollectionItemRoot;

    /// <summary>Time skipped, films watched, time played, time since the first day.</summary>
    Text mOffTimeText, mAdsTimesText, mOnLineTimeText, mAllTimeText;

    /// <summary>
    /// Looked up at each use and not kept, so it follows the current UserModel.Instance.
    /// </summary>
    static UserModel Player => UserModel.Instance;

    protected override void OnStart()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE)
        {
            DialogManager.Instance.DestroyDialog(this);
            // Needed after the destroy call, so that no slots are read and no widgets made for a
            // dialog that is closing.
            return;
        }
        ShowCounters();
        ReadSlots();
        StartRoutine(ShowLists());
    }

    void ShowCounters()
    {
        mOffTimeText.Value = Utils.GetTimeHMS(WorldTimeManager.Instance.GetGMOffLineTime());
        mAdsTimesText.Value = $"{Player.mAdsTotalTimes}";
        mOnLineTimeText.Value = Utils.GetTimeHMS(Player.mGameOnLineTime);
        // The difference is divided by 1000 to get seconds: 7,200,000 becomes 7200, which is two
        // hours.
        mAllTimeText.Value = Utils.GetTimeHMS((WorldTimeManager.Instance.TimestampNow() - Player.mCreateRoleTimestamp) / 1000);
    }

    // A list a frame, so that the panel is there at once.
    IEnumerator ShowLists()
    {
        foreach (var hero in StaticDataInterface.Hero.GetAllDatas()) Add(mHerosItemRoot).Init(GoodsType.Hero, hero.ID);
        yield return null;
        foreach (var row in StaticDataInterface.Treasure.Rows) Add(mTreasureItemRoot).Init(GoodsType.Treasure, row.ID);
        foreach (var id in StaticDataInterface.ShipPart.GetAllDiffData()) Add(mShipPartItemRoot).Init(GoodsType.ShipPart, id);
        yield return null;
        foreach (var row in StaticDataInterface.SailEvent.Rows) Add(mSailEventItemRoot).InitSailEvent(row);
        foreach (var row in StaticDataInterface.Collectibles.Rows) Add(mCollectionItemRoot).Init(GoodsType.Collection, row.CollectionID);
        yield return null;
        foreach (var row in StaticDataInterface.Props.Rows) Add(mPropsItemRoot).Init(GoodsType.Props, row.Id);
    }

    /// <summary>
    /// Copies the template widget into the list. The prefab must carry a GMPropWidget, as the
    /// result is used without a test.
    /// </summary>
    GMPropWidget Add(SceneObject list) => mGoodsItem.Object.Instantiate(list).GetComponent<GMPropWidget>()!;

    [ButtonCall]
    public void ButtonClick(string name)
    {
        switch (name)
        {
            case "close": DialogManager.Instance.DestroyDialog(this); break;
            case "lookAttribute": DialogManager.Instance.CreateDialog(Constant.GMShipAllAttributeDialog); break;
            // Without a current sea this does nothing and shows no tip.
            case "addAllCollection" when GMPropWidget.Sea != null:
                // The level is drawn anew for each curio, and null is passed because nothing waits
                // for the single answers.
                foreach (var row in StaticDataInterface.Collectibles.Rows) ApiHelper.AddCollections(row.CollectionID, GMPropWidget.DrawCollectionLevel(), null);
                DialogManager.Instance.AddTipDialog("GM:获得所有收藏品");
                break;
            case "addAllTreasure":
                foreach (var row in StaticDataInterface.Treasure.Rows) ApiHelper.AddTreasure(row.ID);
                DialogManager.Instance.AddTipDialog("GM: 获得所有宝物");
                break;
        }
    }

    [ButtonCall]
    public void AddGMTime(string name)
    {
        // The button name gives the seconds, so "addTime10" skips 600, ten minutes. An unknown
        // name gives 0.
        var seconds = name switch { "addTime1" => 60, "addTime10" => 600, "addTime60" => 3600, "addTimeDay" => 86400, _ => 0 };
        WorldTimeManager.Instance.AddGMOffLineTime(seconds);
        ShowCounters();
        Player.UpdateActiveOnLineTimeByGM(seconds);
    }
}
