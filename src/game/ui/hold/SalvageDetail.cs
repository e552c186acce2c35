namespace Dragonship.UI.Hold;

/// <summary>What a thing in the hold is. What was fished out can go back into the sea.</summary>
public sealed class SalvageDetail : BaseDialog
{
    Text goodsName, desText;
    GoodsItem mGoodsItem;
    SceneObject mRemove;

    string driftID = "";
    int mItemIndex;
    bool isCargo;

    /// <summary>Hears that the thing was thrown away.</summary>
    Action? func;

    static List<string> Hold => UserModel.Instance.mSalvageGoodsIDs;

    /// <summary>Where such a thing lies now, for the hold goes on changing; -1 when there is none any more.</summary>
    int Place => Hold.ElementAtOrDefault(mItemIndex) == driftID ? mItemIndex : Hold.IndexOf(driftID);

    protected override void OnStart()
    {
        if (GetParameter<GoodsInfo>("info") is not { } goods) return;
        (mItemIndex, isCargo, func) = (GetParameter<int>("index"), GetParameter<bool>("isbool"), GetParameter<Action>("function"));
        driftID = goods.ID;
        mRemove.SetActive(!isCargo);
        mGoodsItem.Init(goods, false);
        if (isCargo && StaticDataInterface.Props.GetProps(goods.ID) is { } prop) (goodsName.Value, desText.Value) = (prop.Name, prop.Des);
        else if (!isCargo && StaticDataInterface.Drift.GetDrift(goods.ID) is { } drift) (goodsName.Value, desText.Value) = (drift.Name, drift.Des);
    }

    protected override void LookAgain(bool isNewDay)
    {
        if (!isCargo && Place < 0) DialogManager.Instance.DestroyDialog(this);
    }

    [ButtonCall]
    public void RemoveGoodsItem()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy() || isCargo) return;
        ApiHelper.RemoveSalvageGoods(Place, (code, _) =>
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
