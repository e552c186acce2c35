namespace Dragonship.Sea;

/// <summary>Shows those who test the game the buttons that are of use at the moment.</summary>
public sealed class SeaDebugButtons : Component
{
    SceneObject mFighting, mSailing, mSuits;

    protected override void OnFrame(float time)
    {
        var isSailing = BattleManager.Instance.mIsSail;
        mFighting.SetActive(!isSailing);
        mSailing.SetActive(isSailing);
        mSuits.SetActive(isSailing && UserModel.Instance.mShipStage >= ShipLooks.StageWithParts);
    }
}
