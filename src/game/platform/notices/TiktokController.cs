namespace Dragonship.Platform;

/// <summary>The buttons for what a host of small games can do.</summary>
public sealed class TiktokController : Component, IMessageHandler
{
    public SceneObject mButtonCreateShortcut;

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (route == Constant.MSG_NOTIFY_UPRETA_SHORTCUT_TT) mButtonCreateShortcut.SetActive(!UserModel.Instance.mIsCreateShortcut);
    }
}
