namespace Dragonship.Model;

/// <summary>A crew member in a fight.</summary>
public sealed class HeroBattleData
{
    public long uid;
    public string heroID;
    public int level;
    public HeroJobType career;
    public Dictionary<AttributeType, float> attributes = [];
}
