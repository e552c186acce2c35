/*
 * Builds the list on start by cloning a template row for each gun quality, and leaves each row to
 * fill itself with its guns.
 */
namespace Dragonship.UI.Ship;

/// <summary>The book of all guns, one row a quality.</summary>
public sealed class GunSampleDialog : BaseDialog
{
    SceneObject mScrollRoot;
    GunTechnologyItem mRow;

    protected override void OnStart()
    {
        // Walks the list from its end: qualities returned as 1, 2, 3 become rows in the order 3,
        // 2, 1.
        foreach (var quality in Enumerable.Reverse(StaticDataInterface.GunType.GetAllGunQualitys()))
        {
            var row = mRow.Object.Instantiate(mScrollRoot);
            row.SetActive(true);
            row.GetComponent<GunTechnologyItem>()!.Init(quality);
        }
    }

    [ButtonCall]
    public void ButtonOnClick(string perameter)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (perameter == "Close") DialogManager.Instance.DestroyDialog(this);
    }
}
