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
    bool isAllShown;

    protected override void OnStart()
    {
        if (GetParameter<List<GoodsInfo>>("goodlist") is not { } goods) return;
        var badges = GetParameter<long>("badgeCount");
        mBadge.SetActive(badges > 0);
        mBadgeCount.Value = $" X {badges}";
        StartRoutine(ShowAll(goods, goods.ConvertAll(AddCell)));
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

    IEnumerator ShowAll(List<GoodsInfo> goods, List<SceneObject> cells)
    {
        for (var i = 0; i < goods.Count; i++)
        {
            AudioManager.Instance.PlaySound("Sound/Page.mp3");
            yield return cells[i].TweenScale(1, GrowTime).With(Ease.OutBack);
            yield return Wait.Seconds(Pause);
            var isDone = false;
            Introduce(goods[i], () => isDone = true);
            yield return Wait.Until(() => isDone);
        }
        isAllShown = true;
        mCloseObj.SetActive(true);
    }

    /// <summary>Lets the goods step forward if they are worth it; the callback hears when they are done.</summary>
    static void Introduce(GoodsInfo goods, Action callBack)
    {
        var (dialog, key, value) = goods.type switch
        {
            GoodsType.Hero => (Constant.SturdyCrewDialog, "heroBaseInfo", goods.parameters?.GetValueOrDefault("heroInfo")),
            GoodsType.Collection => (Constant.CollectionShowDialog, "collectionShowInfo", new List<GoodsInfo> { goods }),
            _ => default,
        };
        if (value == null) callBack();
        else DialogManager.Instance.ReplaceDialog(dialog, new() { [key] = value, ["callBack"] = callBack }, isCreated =>
        {
            if (!isCreated) callBack();
        });
    }

    [ButtonCall]
    public void Button()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (isAllShown) DialogManager.Instance.DestroyDialog(this);
    }
}
