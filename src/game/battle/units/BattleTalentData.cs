namespace Dragonship.Battle;

/// <summary>A talent of somebody who fights. Kept for fights to come; nobody has one yet.</summary>
public sealed class BattleTalentData
{
    public string TalentId { get; set; } = "";
    public int TalentType { get; set; } = 1;
    public int CurTalentLevel { get; set; } = 1;
    public int MaxTalentLevel { get; set; } = 1;
    public string TalentName { get; set; } = "";
    public string TalentDescribe { get; set; } = "";
    public string TalentIcon { get; set; } = "";
    public int TalentExclusiveWeapon { get; set; }
    public int TalentQuality { get; set; }
    public int TalentWeight { get; set; }
    public int TalentClass { get; set; } = 1;

    public void Init(string id) => TalentId = id;
    public bool IsMaxLevel() => CurTalentLevel == MaxTalentLevel;
}
