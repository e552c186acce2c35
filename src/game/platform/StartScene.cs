namespace Dragonship.Platform;

/// <summary>Leads from the start of the program to the sea.</summary>
public sealed class StartScene : CustomBehaviour
{
    /// <summary>Sends every start through the start scene; scenes for trying things out stay where they are.</summary>
    public static void Initialize()
    {
        if (Scenes.Current != Constant.StartScene && !Scenes.Current.Contains("demo", StringComparison.OrdinalIgnoreCase)) Scenes.LoadAsync(Constant.StartScene);
    }
}
