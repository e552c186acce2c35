/*
 * Fills in the distance, the money and the ship's condition once, when the dialog starts. The
 * three sums count up from zero together, while distance and condition appear at once.
 */
namespace Dragonship.UI.Hold;

// What the last leg would have brought a merchant. Nothing of it is paid or charged.
public sealed partial class VoyageSettlementDialog
{
    const float CountTime = 2;

    static readonly Color gain = Color.FromBytes(247, 211, 107), loss = Color.FromBytes(244, 69, 87);

    Text mDistanceTxt, mDurableTxt;

    /// <summary>Income, repairs and what is left.</summary>
    Text[] mSpecialTxt;

    void ShowFigures()
    {
        var (distance, chapter) = (GameFunction.GetSailDistance(), UserModel.Instance.mUnlockChapterID);
        var (income, repairs) = (GameFunction.GetSailIncome(distance, chapter), GameFunction.GetRepairShipCost(distance, chapter));
        mDistanceTxt.Value = $"{distance}海里";
        CountTo(income, mSpecialTxt[0], value => $"{value}");
        CountTo(repairs, mSpecialTxt[1], value => $"{value}");
        CountTo(income - repairs, mSpecialTxt[2], GameFunction.GetScienceNumberNormalFont);
        // Income 300 against repairs of 500 counts down to -200 in the loss colour; an even result
        // keeps the gain colour.
        mSpecialTxt[2].Color = income < repairs ? loss : gain;

        var most = RunningManager.Instance.GetShipAttribute(AttributeType.MaxHp);
        // Without a positive maximum the share is shown as zero, which avoids dividing by it.
        mDurableTxt.Value = $"{(most > 0 ? UserModel.Instance.mShipAttributes.GetValueOrDefault(AttributeType.Hp) / most * 100 : 0):F1}%";
    }

    /// <summary>
    /// The tween runs a share from 0 to 1, so 1000 reads 500 halfway. The last step writes the
    /// number itself, free of rounding through double.
    /// </summary>
    void CountTo(long number, Text text, Func<long, string> write) =>
        Tween.Value(0, 1, CountTime, part => text.Value = write(part < 1 ? (long)Math.Round(number * (double)part) : number)).With(Ease.Linear).EndWith(this);
}
