/*
 * Lists the ship's attributes once, when the dialog opens, by copying a template line for each row
 * and filling in its key and value; later changes do not appear until it is opened again.
 */
namespace Dragonship.UI.Testing;

/// <summary>For those who test the game: all attributes of the ship as they are now.</summary>
public sealed class GMShipAllAttributeDialog : BaseDialog
{
    SceneObject mAttributeObj, mAttrRoot;

    protected override void OnStart()
    {
        foreach (var row in StaticDataInterface.ShipAttribute.Rows)
        {
            // Rows marked 1 are left out of the list.
            if (row.IsFinishAttribute == 1) continue;
            var line = mAttributeObj.Instantiate(mAttrRoot);
            // The copy is switched on by hand, so the template itself may stay hidden.
            line.SetActive(true);
            line.FindDeep("AttributeKey")!.GetComponent<Text>()!.Value = $"{row.Des}({row.AttributeType}):";
            // At most three decimals, without trailing zeros: 1.5 stays 1.5, and 0.12345 shows as
            // 0.123.
            line.FindDeep("AttributeValue")!.GetComponent<Text>()!.Value = $"{RunningManager.Instance.GetShipAttributeValue((AttributeType)row.AttributeType):0.###}";
        }
    }

    [ButtonCall]
    public void ButtonClick() => DialogManager.Instance.DestroyDialog(this);
}
