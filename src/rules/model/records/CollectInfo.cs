namespace Dragonship.Model;

/// <summary>An owned animal, plant or curio.</summary>
public sealed class CollectInfo
{
    public long uid;
    public string collectID;
    public int collectLv;
}
