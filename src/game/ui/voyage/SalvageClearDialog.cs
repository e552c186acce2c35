namespace Dragonship.UI.Voyage;

/// <summary>What a salvage run has brought; then the ship sails on.</summary>
public sealed class SalvageClearDialog : StopDialog
{
    Text mApperaValueTxt, mSuccessValueTxt, mSalvageRateTxt;
    GoodsItem[] mGoodItems;

    protected override void OnStart()
    {
        var (seen, caught) = (GetParameter<int>("SalvageAppearNum"), GetParameter<int>("SalvageGetNum"));
        mApperaValueTxt.Value = $"{seen}";
        mSuccessValueTxt.Value = $"{caught}";
        mSalvageRateTxt.Value = seen > 0 ? $"{(int)(caught * 100f / seen)}%" : "0%";
        var goods = new List<GoodsInfo>();
        foreach (var (id, count) in GetParameter<Dictionary<string, long>>("SalvageGetProps") ?? [])
            goods.AddRange(GameFunction.GetGoodsInfo(GoodsType.Props, id, count) ?? []);
        for (var i = 0; i < mGoodItems.Length; i++)
        {
            mGoodItems[i].Object.SetActive(i < goods.Count);
            if (i < goods.Count) mGoodItems[i].Init(goods[i], true);
        }
    }

    [ButtonCall]
    public void Button()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        GoOn();
    }
}
