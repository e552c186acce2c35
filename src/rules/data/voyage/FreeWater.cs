namespace Dragonship.Data;

/// <summary>Where in a fight an enemy can stand without being behind a bar of the screen. All sizes are those of the camera: half its height.</summary>
public static class FreeWater
{
    /// <summary>The camera of a fight, from the third ship on.</summary>
    public const float WidestView = 10.5f;

    // Where the bars begin, as shares of the way from the middle of the screen to its edge.
    const float WavePlate = 0.85f, BossBar = 0.7f, HullBar = 0.667f;

    // An enemy's place is at its feet; above them are its body and its bar, below them its ring of foam.
    const float Height = 1.4f, Foam = 0.2f;

    public static float Top(float view, bool hasBossBar) => view * (hasBossBar ? BossBar : WavePlate) - Height;
    public static float Bottom(float view) => Foam - view * HullBar;
}
