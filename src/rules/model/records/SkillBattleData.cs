namespace Dragonship.Model;

/// <summary>A crew skill in a fight.</summary>
public sealed class SkillBattleData
{
    public string skillID;
    public float costMp;
}
