using System.Numerics;

namespace Dragonship.UI.Main;

/// <summary>Hangs a lock on a button whose screen does not exist yet; a tap tells the player so.</summary>
public sealed class ScreenLock : Component
{
    string mDialog;
    SceneObject mLock;

    /// <summary>What would call the player to the button.</summary>
    SceneObject[] mRedTips = [];

    protected override void OnStart()
    {
        if (DialogManager.CanOpen(mDialog)) return;
        // In the corner, so that the picture still tells what is to come.
        var sign = mLock.Instantiate(Object);
        sign.SetActive(true);
        sign.LocalScale = new(0.6f);
        sign.LocalPosition += new Vector3(36, -36, 0);
        foreach (var tip in mRedTips) tip.Destroy();
    }
}
