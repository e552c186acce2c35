/*
 * Writes a fixed warning when it is created, then waits for a tap: closing destroys the dialog,
 * and repairing hands that same step to a rewarded ad as its callback.
 */
namespace Dragonship.UI.Voyage;

/// <summary>Tells of a fire on board.</summary>
public sealed class FireDialog : BaseDialog
{
    Text descriptionText;

    protected override void OnCreate() => descriptionText.Value = "因船只失火未及时扑灭，船只当前耐久-25%";

    [ButtonCall]
    public void ButtonClick(string name)
    {
        if (name == "close") Close();
        else if (name == "repair") GameFunction.ShowRewardAd(DataConstant.AdPosition_Event_Fire_Ads_Box, Close);
    }

    void Close() => DialogManager.Instance.DestroyDialog(this);
}
