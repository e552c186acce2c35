/*
 * Holds the texts, the ranks and the level of one talent as plain values, which are stored as
 * given without a check of their range.
 */
namespace Dragonship.Battle;

/// <summary>A talent of somebody who fights. Kept for fights to come; nobody has one yet.</summary>
public sealed class BattleTalentData
{
    string mTalentId = "", mTalentName = "", mTalentDescribe = "", mTalentIcon = "";
    /// <summary>
    /// Level and greatest level both start at 1, so a new talent already counts as being at its
    /// greatest level until MaxTalentLevel is raised.
    /// </summary>
    int mTalentType = 1, mCurTalentLevel = 1, mMaxTalentLevel = 1, mTalentClass = 1, mTalentExclusiveWeapon, mTalentQuality, mTalentWeight;

    public string TalentId { get => mTalentId; set => mTalentId = value; }
    public int TalentType { get => mTalentType; set => mTalentType = value; }
    public int CurTalentLevel { get => mCurTalentLevel; set => mCurTalentLevel = value; }
    public int MaxTalentLevel { get => mMaxTalentLevel; set => mMaxTalentLevel = value; }
    public string TalentName { get => mTalentName; set => mTalentName = value; }
    public string TalentDescribe { get => mTalentDescribe; set => mTalentDescribe = value; }
    public string TalentIcon { get => mTalentIcon; set => mTalentIcon = value; }
    public int TalentExclusiveWeapon { get => mTalentExclusiveWeapon; set => mTalentExclusiveWeapon = value; }
    public int TalentQuality { get => mTalentQuality; set => mTalentQuality = value; }
    public int TalentWeight { get => mTalentWeight; set => mTalentWeight = value; }
    public int TalentClass { get => mTalentClass; set => mTalentClass = value; }

    /// <summary>
    /// Sets the id alone; texts and levels keep their values and have to be filled in through the
    /// properties.
    /// </summary>
    public void Init(string id) => TalentId = id;
    public bool IsMaxLevel() => CurTalentLevel == MaxTalentLevel;
}
