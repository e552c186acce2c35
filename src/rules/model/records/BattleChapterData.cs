namespace Dragonship.Model;

/// <summary>All that the sea scene must know to start a fight.</summary>
public sealed class BattleChapterData
{
    /// <summary>The level; in a dungeon the dungeon's own id.</summary>
    public int levelID;
    public int diff;
    public BattleType battleType;
    public Dictionary<AttributeType, float> shipAttributes = [];

    /// <summary>By slot number.</summary>
    public Dictionary<int, GunBattleData> gunDataInfos = [];

    /// <summary>By the hero's uid.</summary>
    public Dictionary<long, HeroBattleData> heroDataInfos = [];

    public Dictionary<string, SkillBattleData> skillDataInfos = [];
}
