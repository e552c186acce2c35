/*
 * Draws one cell of the hold list and opens the details of its thing on a tap. Init must set
 * everything anew, since the list hands the same cell different data.
 */
namespace Dragonship.UI.Hold;

/// <summary>A place in the hold, with something in it or empty.</summary>
public sealed class SalvageItems : Component
{
    GoodsItem mGoodsItem;
    SceneObject but, mbg;

    GoodsInfo? mgoodsInfo;
    int itemIndex;
    bool isCargo;
    Action? changed;

    public void Init(GoodsInfo? goods, int index, bool isCargo, Action? changed)
    {
        (mgoodsInfo, itemIndex, this.isCargo, this.changed) = (goods, index, isCargo, changed);
        mbg.SetActive(goods == null);
        mGoodsItem.Object.SetActive(goods != null);
        but.SetActive(goods != null);
        if (goods != null) mGoodsItem.Init(goods, false);
    }

    [ButtonCall]
    public void OnClick()
    {
        if (mgoodsInfo == null) return;
        AudioManager.Instance.PlayDefaultClickSound();
        // SalvageDetail reads these keys. The index tells apart things with the same ID.
        var parameters = new Dictionary<string, object> { ["info"] = mgoodsInfo, ["index"] = itemIndex, ["isbool"] = isCargo };
        // Cargo comes without a callback, so the key is left out.
        if (changed != null) parameters["function"] = changed;
        DialogManager.Instance.CreateDialog(Constant.SalvageDetail, parameters);
    }
}
