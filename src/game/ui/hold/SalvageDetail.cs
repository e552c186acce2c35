namespace Dragonship.UI.Hold;

/// <summary>What a thing in the hold is. What was fished out can go back into the sea.</summary>
public sealed class SalvageDetail : BaseDialog
{
    Text goodsName, desText;
    GoodsItem mGoodsItem;
    SceneObject mRemove;

    int mItemIndex;
    bool isCargo;

    /// <summary>Hears that the thing was thrown away.</summary>
    Action? func;

    protected override void OnStart()
    {
        if (GetParameter<GoodsInfo>("info") is not { } goods) return;
        (mItemIndex, isCargo, func) = (GetParameter<int>("index"), GetParameter<bool>("isbool"), GetParameter<Action>("function"));
        mRemove.SetActive(!isCargo);
        mGoodsItem.Init(goods, false);
        if (isCargo && StaticDataInterface.Props.GetProps(goods.ID) is { } prop) (goodsName.Value, desText.Value) = (prop.Name, prop.Des);
        else if (!isCargo && StaticDataInterface.Drift.GetDrift(goods.ID) is { } drift) (goodsName.Value, desText.Value) = (drift.Name, drift.Des);
    }

    [ButtonCall]
    public void RemoveGoodsItem()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy() || isCargo) return;
        ApiHelper.RemoveSalvageGoods(mItemIndex, (code, _) =>
        {
            if (code != ApiHelper.Done) return;
            func?.Invoke();
            DialogManager.Instance.DestroyDialog(this);
        });
    }

    [ButtonCall]
    public void Close()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
