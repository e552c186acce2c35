namespace Dragonship.Sea;

/// <summary>Something that holds for one side during the whole fight: a skill that nobody in particular uses.</summary>
public sealed class BattlefieldEffectData
{
    string mBattlefieldEffectId = "", mSkill = "", mUnit = "", mAttributeType = "", mAttributeUp = "";
    BattleObjectCampType mCampType;
    BattlefieldEffectType mBattlefieldEffectType;

    public string BattlefieldEffectId { get => mBattlefieldEffectId; set => mBattlefieldEffectId = value; }
    public BattleObjectCampType CampType { get => mCampType; set => mCampType = value; }
    public BattlefieldEffectType BattlefieldEffectType { get => mBattlefieldEffectType; set => mBattlefieldEffectType = value; }

    /// <summary>The skill that runs, and the unit that stands for whoever uses it.</summary>
    public string Skill { get => mSkill; set => mSkill = value; }
    public string Unit { get => mUnit; set => mUnit = value; }

    /// <summary>Of an effect on units: the attribute, and by how much it is raised.</summary>
    public string AttributeType { get => mAttributeType; set => mAttributeType = value; }
    public string AttributeUp { get => mAttributeUp; set => mAttributeUp = value; }

    public void Init(string id) => BattlefieldEffectId = id;
}
