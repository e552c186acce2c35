namespace Dragonship.UI.Guide;

/// <summary>A hint that forces nobody: where the hand shows, and for whom.</summary>
public sealed class UnforceGuideItem : Component
{
    public int mRequireGuideGroupID, mRequireStageMin, mRequireStageMax;
    public SceneObject? mPositionObj;

    /// <summary>Whether the player has come as far as the hint supposes, and not much further.</summary>
    public bool IsWanted()
    {
        var player = UserModel.Instance;
        return (mRequireGuideGroupID == 0 || player.mFinishedGuideGroupList.Contains(mRequireGuideGroupID))
            && player.mShipStage >= mRequireStageMin && (mRequireStageMax == 0 || player.mShipStage <= mRequireStageMax);
    }
}
