namespace Dragonship.UI.Ship;

/// <summary>The price of a draw on its button. Both change their colour while the player has too few technology points.</summary>
public sealed class DrawPrice : Component
{
    static readonly Color enough = Color.FromBytes(247, 216, 82), tooLittle = Color.FromBytes(255, 74, 71);

    Text mPrice;

    public void Show(long cost)
    {
        var isEnough = ApiHelper.PropsIsEnough(Constant.TechnologyPoint, -cost, false);
        mPrice.Value = GameFunction.GetScienceNumberNormalFont(cost);
        mPrice.Color = isEnough ? enough : tooLittle;
        GetComponent<ReadyLook>()!.Show(isEnough);
    }
}
