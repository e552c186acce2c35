namespace Dragonship.Sea;

/// <summary>Something that holds for one side during the whole fight: a skill that nobody in particular uses.</summary>
public sealed class BattlefieldEffectData
{
    public string BattlefieldEffectId { get; set; } = "";
    public BattleObjectCampType CampType { get; set; }
    public BattlefieldEffectType BattlefieldEffectType { get; set; }

    /// <summary>The skill that runs, and the unit that stands for whoever uses it.</summary>
    public string Skill { get; set; } = "";
    public string Unit { get; set; } = "";

    /// <summary>Of an effect on units: the attribute, and by how much it is raised.</summary>
    public string AttributeType { get; set; } = "";
    public string AttributeUp { get; set; } = "";

    public void Init(string id) => BattlefieldEffectId = id;
}
