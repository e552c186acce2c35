namespace Dragonship.Model;

/// <summary>The fight at a point of the route.</summary>
public sealed class LevelInfo
{
    public int levelID;
}
