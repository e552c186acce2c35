namespace Dragonship.UI.Main;

/// <summary>Hangs a lock on a button whose screen does not exist yet; a tap tells the player so.</summary>
public sealed class ScreenLock : Component
{
    string mDialog;
    SceneObject mLock;

    /// <summary>What would call the player to the button.</summary>
    SceneObject[] mRedTips;

    protected override void OnStart()
    {
        if (DialogManager.CanOpen(mDialog)) return;
        mLock.Instantiate(Object).SetActive(true);
        foreach (var tip in mRedTips) tip.Destroy();
    }
}
