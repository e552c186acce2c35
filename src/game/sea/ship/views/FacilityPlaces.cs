/*
 * Ties each kind of facility to the scene objects that mark it on a ship. The classes add no
 * logic: each overrides Foot of ShipPlace with its own object, so code that handles a ShipPlace
 * can find the facility without knowing its kind. ShipComponent holds one list for each of these
 * types. The object fields start as null and are not checked here, so they must be set before Foot
 * is read.
 */
using System.Numerics;

namespace Dragonship.Sea;

public sealed class ShipHelmComponent : ShipPlace
{
    public SceneObject mHelmObject = null!, mHelmStandObject = null!;
    public override SceneObject Foot => mHelmObject;
}

public sealed class ShipFoodComponent : ShipPlace
{
    public SceneObject mFoodObject = null!, mFoodStandObject = null!;
    public override SceneObject Foot => mFoodObject;
}

public sealed class ShipFishingComponent : ShipPlace
{
    public SceneObject mFishingObject = null!, mFishingStandObject = null!;
    public override SceneObject Foot => mFishingObject;
}

public sealed class ShipFishingBoxComponent : ShipPlace
{
    public SceneObject mFishingBoxObject = null!, mFishingBoxStandObject = null!;
    public override SceneObject Foot => mFishingBoxObject;
}

public sealed class ShipSalvageBoxComponent : ShipPlace
{
    public SceneObject mSalvageBoxObject = null!, mSalvageBoxStandObject = null!;
    public override SceneObject Foot => mSalvageBoxObject;
}

public sealed class ShipDecomposingComponent : ShipPlace
{
    public SceneObject mDecomposingObject = null!, mDecomposingStandObject = null!;
    public override SceneObject Foot => mDecomposingObject;
}

public sealed class ShipCaissonComponent : ShipPlace
{
    public SceneObject mCaissonObject = null!, mObjectStandPos = null!;
    public override SceneObject Foot => mCaissonObject;
    /// <summary>
    /// Reads the position anew at each call; the returned vector is a copy, so a caller that keeps
    /// it does not follow the stand when that moves.
    /// </summary>
    public Vector3 GetStandPos() => mObjectStandPos.Position;
}

/// <summary>The salvage gun is worked from as many sides as it has hooks.</summary>
public sealed class ShipSalvageGunComponent : ShipPlace
{
    public SceneObject mSalvageGunObject = null!;
    /// <summary>
    /// Starts as an empty list, not null, so a loop over it simply does nothing while no stands
    /// have been added.
    /// </summary>
    public List<SceneObject> mSalvageGunStandObjectList = [];
    public override SceneObject Foot => mSalvageGunObject;
}

// Nobody works at the rest, so they need no stand.
public sealed class ShipWarehouseComponent : ShipPlace
{
    public SceneObject mWarehouseObject = null!;
    public override SceneObject Foot => mWarehouseObject;
}

public sealed class ShipRepairKitsComponent : ShipPlace
{
    public SceneObject mRepairKitsObject = null!;
    public override SceneObject Foot => mRepairKitsObject;
}

public sealed class ShipWarDurmComponent : ShipPlace
{
    public SceneObject mWarDurmObject = null!;
    public override SceneObject Foot => mWarDurmObject;
}

public sealed class ShipSalvageHoldComponent : ShipPlace
{
    public SceneObject mSalvageHoldObject = null!;
    public override SceneObject Foot => mSalvageHoldObject;
}
