/*
 * Checks how timed changes to a unit act and wear off: attribute buffs, their stacking, renewal
 * and resistance, pushes, and the states of stun and invincibility. A test puts units into the
 * arena, adds a buff made by Buff or by the unit itself, lets time pass with Arena.Run, and reads
 * the attribute before and after the moment at which the effect should end. xUnit makes a new
 * instance for each test case, so each has its own arena, which Dispose closes.
 */
using Dragonship.Battle;
using static Dragonship.Battle.BattleObjectCampType;

namespace Dragonship.Tests;

public sealed class BuffTests : IDisposable
{
    readonly Arena arena = new();

    public void Dispose() => arena.Dispose();

    /// <summary>
    /// The value is a share of the attack, so 0.2 turns 100 into 120, and a negative one lowers it.
    /// The extra settings in more are applied before InitByAttributeBuffData reads the data, so
    /// that the buff is set up with them.
    /// </summary>
    static BattleBuffData Buff(float value, float seconds, Action<AttributeBuffData>? more = null)
    {
        var data = new AttributeBuffData { mAttributeType = AttributeType.AttackPct, mAttributeValue = value, mDuration = seconds, mIsBuff = true };
        more?.Invoke(data);
        var buff = new BattleBuffData();
        buff.InitByAttributeBuffData(data, 1);
        return buff;
    }

    static float Attack(BattleUnitObjectData unit) => Arena.Get(unit, AttributeType.Attack);

    [Fact]
    public void A_buff_gives_and_takes_back()
    {
        var unit = Arena.Add(PLAYER, attack: 100);
        unit.AddBuffData(Buff(0.2f, 5));
        // The buff lasts 5 seconds. It is looked at after 4.9 and again after 5.1, which catches
        // an end that comes too early as well as one that comes too late.
        Arena.Run(4.9f);
        Assert.Equal(120, Attack(unit), 2);
        Arena.Run(0.2f);
        Assert.Equal(100, Attack(unit), 2);
    }

    [Fact]
    public void Stacks_add_up_to_their_limit_and_end_together()
    {
        var unit = Arena.Add(PLAYER, attack: 100);
        // The shared id makes the four buffs one kind, and the limit of 3 lets three of them add
        // up: 110, 120, 130, and the fourth changes nothing.
        static void Stacking(AttributeBuffData data) => (data.mIsUniqueness, data.mUniquenessId, data.mIsStackable, data.mCanStackableNum) = (true, "drum", true, 3);
        var seen = new List<float>();
        for (var i = 0; i < 4; i++)
        {
            unit.AddBuffData(Buff(0.1f, 1, Stacking));
            seen.Add(MathF.Round(Attack(unit)));
        }
        Assert.Equal([110, 120, 130, 130], seen);
        // All stacks were added at the same moment with one second each, so after 1.1 seconds the
        // attack must be back at 100 and not at some step between.
        Arena.Run(1.1f);
        Assert.Equal(100, Attack(unit), 2);
    }

    [Fact]
    public void Resistance_refuses_harm_or_shortens_what_is_renewed()
    {
        static void Unique(AttributeBuffData data) => (data.mIsUniqueness, data.mUniquenessId) = (true, "frost");
        var half = Arena.Add(ENEMY, attack: 100);
        Arena.Set(half, (AttributeType.DebuffResistance, 0.5f));
        // A resistance of 0.5 neither refuses the first debuff nor shortens it: after 3.5 of its 4
        // seconds the attack is still halved.
        half.AddBuffData(Buff(-0.5f, 4, Unique));
        Arena.Run(3.5f, half);
        Assert.Equal(50, Attack(half), 2);
        half.AddBuffData(Buff(-0.5f, 4, Unique)); // two more seconds, no second cut
        // The renewal sets the time left to 4 * 0.5 = 2 seconds and does not add it to the half
        // second that remained. So the debuff still holds after 1.9 seconds and is over after 2.1,
        // where a sum would have given 2.5.
        Arena.Run(1.9f, half);
        Assert.Equal(50, Attack(half), 2);
        Arena.Run(0.2f, half);
        Assert.Equal(100, Attack(half), 2);

        var whole = Arena.Add(ENEMY, attack: 100);
        // Full resistance refuses the debuff altogether, yet the buff marked as beneficial still
        // gets through and lifts the attack to 150.
        Arena.Set(whole, (AttributeType.DebuffResistance, 1));
        whole.AddBuffData(Buff(-0.5f, 4));
        Assert.Equal(100, Attack(whole), 2);
        whole.AddBuffData(Buff(0.5f, 4, data => data.mIsBeneficial = true));
        Assert.Equal(150, Attack(whole), 2);
    }

    /// <summary>
    /// Level 1 has the plain value, so level 3 is two steps away: 10 + 5 + 5 = 20, and 10 * 2 * 2 =
    /// 40. Without a formula the value stays at 10.
    /// </summary>
    [Theory]
    [InlineData(FormulaType.None, 0, 10)]
    [InlineData(FormulaType.Addition, 5, 20)]
    [InlineData(FormulaType.Multiplication, 2, 40)]
    public void A_value_grows_with_the_level(FormulaType formula, float step, float atLevel3) =>
        Assert.Equal(atLevel3, new AttributeBuffData { mAttributeValue = 10, mLevelChangeFormulaType = formula, mLevelChangeValue = step }.GetValue(3));

    [Fact]
    public void A_push_carries_along_all_but_bosses()
    {
        var (small, boss) = (Arena.Add(ENEMY), Arena.Add(ENEMY));
        boss.IsBoss = true;
        foreach (var unit in new[] { small, boss })
        {
            var push = new BattleForceData();
            // A speed of 5 towards 90 degrees for 0.2 seconds makes a way of 1 along Y. The boss
            // gets the same push and must stay at exactly 0.
            push.Init(5, 90, 0.2f);
            unit.AddBattleForceData(push);
        }
        Arena.Run(0.5f);
        Assert.Equal(1, small.Pos.Y, 0.1f);
        Assert.Equal(0, boss.Pos.Y);
        // A push that has run out has to leave the list of its unit.
        Assert.Empty(small.mBattleForceDataList);
    }

    [Fact]
    public void A_stunned_unit_does_nothing_and_an_invincible_one_takes_nothing()
    {
        var (enemy, target) = (Arena.Add(ENEMY, y: 3), Arena.Add(PLAYER));
        enemy.mBattleBaseAI = new BattleNormalEnemyAI { Owner = enemy };
        enemy.BaseAttackSkill = Arena.Teach(enemy, "bite", range: 0.5f);
        // The stun lasts one second. The enemy stands 3 away from its target with a reach of 0.5,
        // so it has every reason to walk, and it must not have moved at all after 0.9 seconds.
        enemy.AddBuffDataByValue(AttributeType.StunState, 1, 1);
        Arena.Run(0.9f, enemy);
        Assert.Equal(3, enemy.Pos.Y);
        Arena.Run(0.5f, enemy);
        Assert.True(enemy.Pos.Y < 3);

        // No time passes between this line and the hit, so the state is surely still in force.
        target.AddBuffDataByValue(AttributeType.InvincibleState, 1, 1);
        target.Onhurt(enemy.GetBattleHurtData(1));
        Assert.Equal(100, target.GetCurHp());
    }

    [Fact]
    public void A_buff_that_is_ended_early_takes_its_value_back_once()
    {
        var unit = Arena.Add(BattleObjectCampType.PLAYER, attack: 10);
        unit.AddBuffDataByValue(AttributeType.Attack, 5, 1);
        // The buff is removed long before its second is over. Running on past that second shows
        // that its end is not carried out again, which would leave 5 instead of 10.
        unit.RemoveBuffData(unit.mBuffDataList[0]);
        Assert.Equal(10, Arena.Get(unit, AttributeType.Attack));
        Arena.Run(2);
        Assert.Equal(10, Arena.Get(unit, AttributeType.Attack));
    }
}
