using System.Numerics;

namespace Dragonship.Battle;

/// <summary>Chooses an element and a spot for it near the caster. What to do with them is left to the skills to come.</summary>
public sealed class BattleElementMasteryExecution : BattleSkillExecution
{
    const int MostDraws = 100; // a caster far outside the battle field has no spot within it

    SkillConfig_ElementMastery Config => (SkillConfig_ElementMastery)mSkillConfig;

    public ElementConfig? Element { get; private set; }
    public Vector3 Spot { get; private set; }

    public override void Init() { }

    public override void ExecuteUpdate(float time)
    {
        Element = RandomHelper.RandomItemByWeights(Config.mCanCreateItemList, [.. Config.mCanCreateItemList.Select(item => item.mElementWeight)]);
        for (var i = 0; i < MostDraws; i++)
        {
            Spot = new(Creater!.Pos.X + DrawOffset(), Creater.Pos.Y + DrawOffset(), 0);
            if (BattleManager.Instance.IsInBoundary(Spot)) break;
        }
        Enter(BattleBaseSkillState.AFTER_SHAKE);
    }

    float DrawOffset()
    {
        var isNegative = RandomHelper.RandomRange(1, 10000) <= 4999;
        var offset = RandomHelper.RandomRange(Config.mCreateMinRange, Config.mCreateMaxRange);
        return isNegative ? -offset : offset;
    }
}
