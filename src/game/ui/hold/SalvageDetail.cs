namespace Dragonship.UI.Hold;

/// <summary>What a thing in the hold is. What was fished out can go back into the sea.</summary>
public sealed class SalvageDetail : BaseDialog
{
    Text goodsName, desText;
    GoodsItem mGoodsItem;
    SceneObject mRemove;

    protected override void OnStart()
    {
        if (GetParameter<GoodsInfo>("info") is not { } goods) return;
        var isCargo = GetParameter<bool>("isbool");
        mRemove.SetActive(!isCargo);
        mGoodsItem.Init(goods, false);
        if (isCargo && StaticDataInterface.Props.GetProps(goods.ID) is { } prop) (goodsName.Value, desText.Value) = (prop.Name, prop.Des);
        else if (!isCargo && StaticDataInterface.Drift.GetDrift(goods.ID) is { } drift) (goodsName.Value, desText.Value) = (drift.Name, drift.Des);
    }

    [ButtonCall]
    public void RemoveGoodsItem()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy() || GetParameter<bool>("isbool")) return;
        ApiHelper.RemoveSalvageGoods(GetParameter<int>("index"), (code, _) =>
        {
            if (code != ApiHelper.Done) return;
            GetParameter<Action>("function")?.Invoke();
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
