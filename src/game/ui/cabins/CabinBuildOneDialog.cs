/*
 * Picks one of two stage templates by the ship's CabinBGIndex, puts a copy under the content
 * parent and hands it the action that closes this dialog.
 */
namespace Dragonship.UI.Cabins;

/// <summary>The cabins of the ship; the grandest ships have a grander cut.</summary>
public sealed class CabinBuildOneDialog : BaseDialog
{
    SceneObject mCabinBuildCommonStageObj, mCabinBuildSpecialStageObj, mContentParent;

    protected override void OnStart() => Init();

    void Init()
    {
        // Missing ship data falls to the common stage.
        var isSpecial = StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage)?.CabinBGIndex == 1;
        var stage = (isSpecial ? mCabinBuildSpecialStageObj : mCabinBuildCommonStageObj).Instantiate(mContentParent);
        stage.GetComponent<CabinBuildStage>()!.Init(() => DialogManager.Instance.DestroyDialog(this));
    }
}
