/*
 * Checks the effects of a battle and the messages of its display. The first two tests create
 * effects from Flash.prefab and look at size, place, speed and end of the shown object. The last
 * one sends messages through the static methods of ShowBattleInfo before, during and after the
 * life of a Herald, which records what reaches it.
 */
namespace Zu.Combat.Tests;

public sealed class EffectTests : IDisposable
{
    readonly Skirmish skirmish = new(
        ("Flash.prefab", """<object name="Flash" scale="3"><EffectNormal/><Figure clips="flash.clips"/></object>"""), ("flash.clips", "clip Idle 1 loop"));

    public void Dispose() => skirmish.Dispose();

    /// <summary>
    /// A scale of 2 replaces the 3 of the prefab, and 0 keeps the 3. Froward mirrors the width for
    /// a maker of EnemyTeam, giving -2, while Backward leaves that team's effect unmirrored.
    /// Without a maker nothing is mirrored.
    /// </summary>
    [Theory]
    [InlineData(EffectDirectionType.Froward, GroupType.SelfTeam, 2, 2)]
    [InlineData(EffectDirectionType.Froward, GroupType.EnemyTeam, 2, -2)]
    [InlineData(EffectDirectionType.Backward, GroupType.EnemyTeam, 0, 3)]
    [InlineData(EffectDirectionType.None, null, 2, 2)] // nobody's
    public void An_effect_is_fitted_to_its_maker_and_lives_in_the_time_of_the_battle(EffectDirectionType direction, GroupType? team, float scale, float width)
    {
        var maker = team == null ? null : Skirmish.Add(team.Value);
        var settings = new EffectConfig { EffectRes = "Flash.prefab", EffectDirection = direction, Scale = scale };
        // Set before the effect is made, which must take over the slowed time from its first
        // moment.
        skirmish.Battle.mTimeScale = 0.5f;
        var effect = Entity.Create<EffectEntity>(settings);
        effect.InitEffect(settings, maker, null, new(4, 0, 0));
        var shown = Assert.Single(skirmish.Battle.mBattleRoot.Children);
        Assert.Equal((4, width, 0.5f), (shown.Position.X, shown.LocalScale.X, shown.GetComponent<Figure>()!.Speed));

        // Five seconds before the start of the battle must not shorten the effect's life.
        World.Run(5);
        skirmish.Battle.StartBattle();
        // At half speed 3.9 seconds are 1.95 of battle time and 4.1 are 2.05. The default life
        // therefore has to end between the two.
        World.Run(3.9);
        Assert.True(shown.IsAlive());
        World.Run(0.2);
        Assert.False(shown.IsAlive());
    }

    [Fact]
    public void An_effect_without_a_time_ends_with_its_unit_only_if_it_is_attached()
    {
        var (own, enemy) = skirmish.Begin();
        // With IsAutoDestory off no time limit applies, which leaves the unit as the only thing
        // that can end the effect.
        EffectEntity Play(bool isAttached) => EffectEntity.Play(new() { EffectRes = "Flash.prefab", IsAutoDestory = false, IsAttachUnit = isAttached }, own, enemy, default);
        var (attached, free) = (Play(true), Play(false));
        // The place passed in is the default, yet the effect appears at the enemy's 10, set off by
        // -1 in depth.
        Assert.Equal(new(10, 0, -1), attached.mEffectObj!.Object.Position);

        enemy.OnDelete();
        World.Run(5);
        // Both were aimed at the same unit, so only the attachment can make the difference.
        Assert.Equal((false, true), (attached.mEffectObj.IsAlive(), free.mEffectObj.IsAlive()));
    }

    /// <summary>
    /// Overrides the display's hooks to keep the messages as text in the order they arrive, with
    /// "!" for a critical hit.
    /// </summary>
    sealed class Herald : ShowBattleInfo
    {
        public readonly List<string> Said = [];

        protected override void _showDamage(UnitEntity unit, int damage, bool isCrit) => Said.Add($"{damage}{(isCrit ? "!" : "")}");
        protected override void _showMiss(UnitEntity unit) => Said.Add("miss");
        protected override void _showSkillName(UnitEntity unit, SkillDataObject skillData) => Said.Add(skillData.Name);
    }

    [Fact]
    public void A_scene_that_has_a_display_hears_of_hits_and_of_skills_if_it_wants_to()
    {
        var (own, _) = skirmish.Begin();
        // No display exists yet. The call must pass without harm and must not be delivered later,
        // as the 1 is missing from the result.
        ShowBattleInfo.ShowDamage(own, 1, false);
        var herald = new SceneObject("Info").AddComponent<Herald>();
        ShowBattleInfo.ShowDamage(own, 7, true);
        ShowBattleInfo.ShowSkillName(own, new() { Name = "unheard" });
        // Skill names are off until asked for, so "unheard" is dropped while damage gets through.
        herald.mIsShowSkillName = true;
        ShowBattleInfo.ShowSkillName(own, new() { Name = "blow" });
        ShowBattleInfo.ShowMiss(own);
        herald.Object.Destroy();
        World.Step();
        // The display is gone after the step, so this miss must not be recorded and the list holds
        // a single one.
        ShowBattleInfo.ShowMiss(own);
        Assert.Equal(["7!", "blow", "miss"], herald.Said);
    }
}
