using System.Collections;

namespace Dragonship.UI.Shop;

/// <summary>
/// Turns up what was drawn, one after the other. New crew members and curios introduce themselves before it goes on, and the player can
/// close it when all are there.
/// </summary>
public sealed class TenLotteriesDialog : BaseDialog
{
    const float GrowTime = 0.1f, Pause = 0.05f;

    GoodsItem mGoodsItem;
    SceneObject mContent, mBadge, mCloseObj;
    Text mBadgeCount;

    /// <summary>At least so many seconds lie between two cards.</summary>
    float mSpawnInterval = 0.1f;

    List<GoodsInfo> mGoodsList = [];
    List<SceneObject> mGoodsObjects = [];
    int mCurrentIndex;
    double mNextSpawnTime;

    /// <summary>Somebody is being introduced.</summary>
    bool isStopping;

    public override bool IsCelebration => true;

    protected override void OnStart()
    {
        if (GetParameter<List<GoodsInfo>>("goodlist") is not { } goods) return;
        var badges = GetParameter<long>("badgeCount");
        mBadge.SetActive(badges > 0);
        mBadgeCount.Value = $" X {badges}";
        (mGoodsList, mGoodsObjects) = (goods, goods.ConvertAll(AddCell));
        StartRoutine(ShowAll());
    }

    SceneObject AddCell(GoodsInfo goods)
    {
        var cell = mGoodsItem.Object.Instantiate(mContent);
        var item = cell.GetComponent<GoodsItem>()!;
        item.Init(goods, true);
        item.SetIsNew(goods.type == GoodsType.Hero);
        cell.SetActive(true);
        cell.LocalScale = default;
        return cell;
    }

    IEnumerator ShowAll()
    {
        for (; mCurrentIndex < mGoodsList.Count; mCurrentIndex++)
        {
            mNextSpawnTime = World.Time + mSpawnInterval;
            AudioManager.Instance.PlaySound("Sound/Page.mp3");
            yield return mGoodsObjects[mCurrentIndex].TweenScale(1, GrowTime).With(Ease.OutBack);
            yield return Wait.Seconds(Pause);
            isStopping = true;
            Introduce(mGoodsList[mCurrentIndex], () => isStopping = false);
            yield return Wait.Until(() => !isStopping && World.Time >= mNextSpawnTime);
        }
        mCloseObj.SetActive(true);
    }

    /// <summary>Lets the goods step forward if they are worth it; the callback hears when they are done.</summary>
    static void Introduce(GoodsInfo goods, Action callBack)
    {
        if (goods.type == GoodsType.Hero && goods.parameters?.GetValueOrDefault("heroInfo") is { } hero)
            Open(Constant.SturdyCrewDialog, new() { ["heroBaseInfo"] = hero, ["callBack"] = callBack });
        else if (goods.type == GoodsType.Collection)
            Open(Constant.CollectionShowDialog, new() { ["collectionShowInfo"] = new List<GoodsInfo> { goods }, ["callBack"] = callBack });
        else callBack();

        void Open(string dialog, Dictionary<string, object> parameters) => DialogManager.Instance.ReplaceDialog(dialog, parameters, isCreated =>
        {
            if (!isCreated) callBack();
        });
    }

    [ButtonCall]
    public void Button()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mCurrentIndex == mGoodsList.Count) DialogManager.Instance.DestroyDialog(this);
    }
}
