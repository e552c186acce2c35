/*
 * Makes a widget for each gun of the quality given to Init, then lets them pop up together. A
 * click on a widget comes back to SelectItem, which broadcasts the gun's id.
 */
namespace Dragonship.UI.Ship;

/// <summary>All guns of one quality.</summary>
public sealed class GunTechnologyItem : Component
{
    const float Delay = 0.3f, Grow = 0.2f, Settle = 0.15f;

    Image mQualityIcon;
    SceneObject mGunTechnologyRoot;
    GunSampleWidget mWidget;

    readonly List<GunSampleWidget> mGunTechnologyWidgets = [];

    public void Init(int quality)
    {
        GunPictures.ShowQuality(quality, mQualityIcon);
        foreach (var gun in StaticDataInterface.GunType.GetAllGunsByQuality(quality))
        {
            var cell = mWidget.Object.Instantiate(mGunTechnologyRoot);
            // Starts at zero size, so the gun stays invisible until the tween in UpdateItem grows
            // it.
            cell.LocalScale = default;
            mGunTechnologyWidgets.Add(cell.GetComponent<GunSampleWidget>()!);
            mGunTechnologyWidgets[^1].Init(gun.ID, SelectItem);
        }
        UpdateItem();
    }

    /// <summary>Lets the guns pop up.</summary>
    public void UpdateItem()
    {
        // Each cell has its own sequence with the same delay: 1.2 times its size at 0.5 s, settled
        // at 1 by 0.65 s.
        foreach (var cell in mGunTechnologyWidgets.Select(widget => widget.Object))
            new Sequence().Interval(Delay).Append(cell.TweenScale(1.2f, Grow).With(Ease.OutQuad)).Append(cell.TweenScale(1, Settle).With(Ease.OutQuad));
    }

    /// <summary>
    /// Sent as a message because widgets on other rows must drop their mark as well.
    /// </summary>
    static void SelectItem(string gunID) => MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_GUN_SAMPLE_ITEM_SELECT, gunID);
}
