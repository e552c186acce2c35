/*
 * Plain data for one choice a unit can make: conditions, weighting and what to run. SkillData and
 * BehaviorBase both start as null, so a reader has to check the one it wants.
 */
namespace Zu.Combat;

/// <summary>One entry of a unit's behaviour list.</summary>
public sealed class AIBehaviorConfig
{
    public bool CheckAll = true;
    public List<AIConditionBase> AIConditionList = [];
    public int Priority = 10;
    public int RandomWeights = 10;
    public AIBehaviorType AIBehaviorType;
    public SkillDataObject? SkillData;
    public BehaviorBase? BehaviorBase;
}
