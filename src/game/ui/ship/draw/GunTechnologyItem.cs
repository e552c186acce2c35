namespace Dragonship.UI.Ship;

/// <summary>All guns of one quality.</summary>
public sealed class GunTechnologyItem : Component
{
    const float Delay = 0.3f, Grow = 0.2f, Settle = 0.15f;

    Image mQualityIcon;
    SceneObject mGunTechnologyRoot;
    GunSampleWidget mWidget;

    public void Init(int quality)
    {
        GunPictures.Show($"QualityImages/txt_pin_{quality}", mQualityIcon);
        foreach (var gun in StaticDataInterface.GunType.GetAllGunsByQuality(quality))
        {
            var cell = mWidget.Object.Instantiate(mGunTechnologyRoot);
            cell.SetActive(true);
            cell.GetComponent<GunSampleWidget>()!.Init(gun, SelectItem);
            cell.LocalScale = default;
            new Sequence().Interval(Delay).Append(cell.TweenScale(1.2f, Grow).With(Ease.OutQuad)).Append(cell.TweenScale(1, Settle).With(Ease.OutQuad));
        }
    }

    static void SelectItem(string gunID) => MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_GUN_SAMPLE_ITEM_SELECT, gunID);
}
