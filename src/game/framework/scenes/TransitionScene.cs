namespace Dragonship.Framework;

/// <summary>The cover that hides the whole screen while what is behind it is exchanged.</summary>
public sealed class TransitionScene : Component
{
    static TransitionScene? instance;

    public static TransitionScene Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);

    /// <summary>Covers the screen, which stays so until <see cref="ShowMaskOut"/>.</summary>
    public void ShowMask(Action? callBack = null) => throw new NotImplementedException();

    public void ShowMaskOut(Action? callBack = null) => throw new NotImplementedException();

    /// <summary>Covers the screen, runs the first action behind the cover, uncovers and runs the second.</summary>
    public void DoMaskOut(Action? pendCallBack, Action? completeCallBack = null) => throw new NotImplementedException();
}
