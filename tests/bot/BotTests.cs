using System.Text.Json.Nodes;
using Dragonship.Bot;

namespace Dragonship.Tests;

/// <summary>A whole game from its first minute, as a sensible player plays it. Needs the built pictures.</summary>
public sealed class BotTests : IDisposable
{
    public BotTests() => Assets.Folders = GameTables.BuiltContent;

    public void Dispose()
    {
        Clock.Use(null);
        World.Reset();
    }

    [Fact]
    public void The_first_two_seas_keep_the_pace()
    {
        var ships = new List<UserModel>();
        var captain = new Captain(seed: 1, isTalkative: false) { BeforeLevel = ships.Add };
        captain.Play(2);
        var (firsts, seas) = (captain.Logbook.Firsts, captain.Logbook.Seas);
        foreach (var (what, least, most) in new[]
        {
            ("the ship moves", 0, 2), ("first barrel", 0, 3), ("first gun", 0, 3), ("first victory", 2, 5), ("second crew member", 2, 12),
            ("sea 2", 10, 20), ("first cabin", 15, 30), ("sea 3", 40, 75),
        })
            Assert.True(firsts.TryGetValue(what, out var minute) && minute >= least && minute <= most, $"{what}: minute {minute:0.0}");
        Assert.Equal(0, seas[0].Lost);
        Assert.InRange(int.Parse(UserModel.Instance.mMainTaskID!["MainTask".Length..]), 24, 30); // the chain keeps up: the second boss is task 28
        Assert.All(seas, sea => Assert.True(sea.LongestWait < 10, $"nothing to buy for {sea.LongestWait:0} minutes"));

        // The second boss falls to the ship that came to him, and sinks the one of a sea before.
        const int boss = 100205;
        var fights = Proof.Try([ships[^1]], boss, 4);
        Assert.InRange(Proof.Won(fights), 0.5, 1);
        Assert.InRange(fights.Average(fight => fight.Hull), 0.1, 0.9);
        Assert.Equal(0, Proof.Won(Proof.Try([ships[^6]], boss, 2)));

        // However long he lives, the helpers that he calls do not pile up where no gun has time for them.
        Assert.InRange(new Trial(ships[^1], boss, health: 3, seed: 1).Fight.Boss!.Aftermath, 0, 11);
    }

    [Fact]
    public void No_boss_leaves_followers_that_come_long_after_him()
    {
        var ship = ReadLateShip();
        for (var sea = 1; sea <= 10; sea++)
        {
            // Sunk at once, so that only the clock of his wave is left. It may run for half of the life that he should have.
            var end = new Trial(ship, BossOf(sea), health: 0.01, seed: 1).Fight.Boss;
            Assert.True(end?.Life + end?.Aftermath < 50, $"sea {sea}: {end}");
        }
    }

    [Fact]
    public void A_late_boss_leaves_his_mark_on_the_ship_that_beats_him()
    {
        var fights = Proof.Try([ReadLateShip()], BossOf(8), 2);
        Assert.All(fights, fight => Assert.InRange(fight.Boss!.Aftermath, 0, 20));
        Assert.InRange(fights.Average(fight => fight.Hull), 0.25, 0.95);
    }

    static int BossOf(int sea) => 100000 + 100 * sea + Proof.LevelsPerSea;

    /// <summary>A player who has just come to the ninth sea.</summary>
    static UserModel ReadLateShip()
    {
        var save = File.ReadAllText(Path.Combine(GameTables.ContentFolder, "../tests/model/saves/eighth-ship.txt"));
        return SaveJson.Read<UserModel>(JsonNode.Parse(save[save.IndexOf('{')..])![Constant.KEY_USER_SAVE_DATA]!.ToJsonString())!;
    }
}
