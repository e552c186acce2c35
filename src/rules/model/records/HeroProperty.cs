namespace Dragonship.Model;

/// <summary>What the screens show of a hero, worked out from the tables.</summary>
public sealed class HeroProperty
{
    public string name;
    public int quality;
    public float fightPower;
    public int star;
    public int maxLevel;
    public Dictionary<AttributeType, float> attributes = [];
}
