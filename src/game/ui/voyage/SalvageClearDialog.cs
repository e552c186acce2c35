/*
 * Counts up the results of a salvage run and shows the props it brought, all from the parameters
 * given on opening. The one button calls GoOn.
 */
namespace Dragonship.UI.Voyage;

/// <summary>What a salvage run has brought; then the ship sails on.</summary>
public sealed class SalvageClearDialog : StopDialog
{
    const float CountTime = 0.8f;

    Text mApperaValueTxt, mSuccessValueTxt, mSalvageRateTxt;
    GoodsItem[] mGoodItems;

    protected override void OnStart()
    {
        var (seen, caught) = (GetParameter<int>("SalvageAppearNum"), GetParameter<int>("SalvageGetNum"));
        CountTo(seen, mApperaValueTxt, "");
        CountTo(caught, mSuccessValueTxt, "");
        // Zero seen would divide by zero, so it shows 0%. The cast cuts the fraction: 7 of 9 gives
        // 77%.
        CountTo(seen > 0 ? (int)(caught * 100f / seen) : 0, mSalvageRateTxt, "%");
        var goods = new List<GoodsInfo>();
        // One ID can stand for several goods, or for none when the lookup gives null.
        foreach (var (id, count) in GetParameter<Dictionary<string, long>>("SalvageGetProps") ?? [])
            goods.AddRange(GameFunction.GetGoodsInfo(GoodsType.Props, id, count) ?? []);
        ShownGoods.Show(mGoodItems, goods);
    }

    /// <summary>
    /// The tween passes fractions; the cast keeps whole numbers on screen. It ends with its text.
    /// </summary>
    static void CountTo(int number, Text text, string unit) => Tween.Value(0, number, CountTime, value => text.Value = $"{(int)value}{unit}").EndWith(text);

    [ButtonCall]
    public void Button()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        GoOn();
    }
}
