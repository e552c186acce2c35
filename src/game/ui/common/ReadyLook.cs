namespace Dragonship.UI.Common;

/// <summary>A button that is grey while what it does is not possible yet. It can be pressed all the same, and then says why.</summary>
public sealed class ReadyLook : Component
{
    Sprite mReady, mNotReady;

    public void Show(bool isReady) => GetComponent<Image>()!.Sprite = isReady ? mReady : mNotReady;
}
