namespace Dragonship.UI.Cabins;

/// <summary>The cabins of the ship; the grandest ships have a grander cut.</summary>
public sealed class CabinBuildOneDialog : BaseDialog
{
    SceneObject mCabinBuildCommonStageObj, mCabinBuildSpecialStageObj;

    protected override void OnStart()
    {
        var isSpecial = StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage)?.CabinBGIndex == 1;
        var stage = (isSpecial ? mCabinBuildSpecialStageObj : mCabinBuildCommonStageObj).Instantiate(Object);
        stage.GetComponent<CabinBuildStage>()!.Init(() => DialogManager.Instance.DestroyDialog(this));
    }
}
