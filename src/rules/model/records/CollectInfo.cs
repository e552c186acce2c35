namespace Dragonship.Model;

/// <summary>An owned animal, plant or curio.</summary>
public sealed class CollectInfo
{
    public string collectID;
    public int collectLv;

    // Kept in saves; the game does not read it.
    public long uid;
}
