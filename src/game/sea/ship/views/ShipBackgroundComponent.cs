namespace Dragonship.Sea;

/// <summary>A piece of scenery whose upper and lower parts leave room for the ship.</summary>
public sealed class ShipBackgroundComponent : CustomBehaviour
{
    public SceneObject? mUpObject, mDownObject;

    /// <summary>Places both parts as the present ship needs it.</summary>
    public void Init()
    {
        if (mUpObject == null || StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage) is not { } ship) return;
        var place = mUpObject.LocalPosition;
        mUpObject.LocalPosition = place with { Y = ship.UpBackgroundPos };
        if (mDownObject != null) mDownObject.LocalPosition = place with { Y = ship.DownBackgroundPos };
    }
}
