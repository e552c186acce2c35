namespace Dragonship.UI.Shop;

/// <summary>Shards of three treasures lie in the chest, and the player may keep those of one.</summary>
public sealed class TreasureChooseOnceDialog : BaseDialog
{
    const float GrowTime = 0.25f;

    TreasureChooseItem[] mTreasureChooseItems;
    GoodsInfo? chosen;

    public override bool HasPaidChoice => true;

    protected override void OnStart()
    {
        var offers = GetParameter<List<GoodsInfo>>("goodInfos") ?? [];
        var sequence = new Sequence().EndWith(this);
        for (var i = 0; i < mTreasureChooseItems.Length; i++)
        {
            var item = mTreasureChooseItems[i];
            item.Object.SetActive(i < offers.Count);
            if (i >= offers.Count) continue;
            item.Init(offers[i], Choose);
            item.Object.LocalScale = default;
            sequence.Append(item.Object.TweenScale(1, GrowTime).With(Ease.OutBack));
        }
    }

    void Choose(GoodsInfo offer)
    {
        chosen = offer;
        foreach (var item in mTreasureChooseItems) item.SetLightState(item.Offer == offer);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy()) return;
        if (name == "Choose")
        {
            if (chosen == null)
            {
                DialogManager.Instance.AddTipDialog("未选择");
                return;
            }
            GameFunction.OpenRewardDialog(ApiHelper.UpdateProps(chosen.ID, chosen.count, ShowRewardEffectType.None, PropChannelType.None));
            GetParameter<Action>("callBack")?.Invoke();
        }
        DialogManager.Instance.DestroyDialog(this);
    }
}
