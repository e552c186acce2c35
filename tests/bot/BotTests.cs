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
        Assert.InRange(Proof.Won(Proof.Try([ships[^1]], boss, 4)), 0.5, 1);
        Assert.Equal(0, Proof.Won(Proof.Try([ships[^6]], boss, 2)));
    }
}
