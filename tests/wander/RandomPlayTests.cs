/*
 * Lets a Wanderer touch its way through the game from three starting points, with a range of seeds
 * for each. An outing wanders at random and must then find back to a sailing ship; a fault, or a
 * way home that is lost, fails the play with what is needed to repeat it.
 */
namespace Dragonship.Tests;

/// <summary>Play without a plan. Other seeds, with all their touches written down: <c>SEEDS=1-100 STORIES=/some/folder ./test --filter RandomPlay</c></summary>
public sealed class RandomPlayTests
{
    const string UsualSeeds = "1-4";
    const int Outings = 24, Touches = 40;

    static readonly Dictionary<string, string?> saves = new() { ["new"] = null, ["early"] = "model/saves/second-sea.txt", ["late"] = "model/saves/eighth-ship.txt" };

    public static TheoryData<string, int> Plays()
    {
        // A single number works as well, being both first and last seed. The usual 1-4 gives 4
        // seeds × 3 saves = 12 plays.
        var seeds = Array.ConvertAll((Environment.GetEnvironmentVariable("SEEDS") ?? UsualSeeds).Split('-'), int.Parse);
        var plays = new TheoryData<string, int>();
        foreach (var player in saves.Keys)
            for (var seed = seeds[0]; seed <= seeds[^1]; seed++) plays.Add(player, seed);
        return plays;
    }

    [Theory]
    [MemberData(nameof(Plays))]
    public void Whatever_is_touched_nothing_fails_and_the_ship_sails_again(string player, int seed)
    {
        using var wanderer = new Wanderer(seed, saves[player] is { } save ? Path.Combine(GameTables.ContentFolder, "../tests", save) : null);
        try
        {
            wanderer.Start();
            for (var i = 0; i < Outings; i++)
            {
                // Outings 0, 3, 6 and so on go without an island, which leaves 16 of the 24 that
                // head for one.
                if (i % 3 > 0) wanderer.HeadForAnIsland();
                wanderer.Wander(Touches);
                wanderer.GoHome();
            }
        }
        catch (Exception e)
        {
            Assert.Fail($"""
                {(e is Xunit.Sdk.XunitException ? e.Message : e)}
                {ScreenReader.Describe()}
                Once more: SEEDS={seed} ./test --filter RandomPlay
                {string.Join('\n', wanderer.LastTouches)}
                """);
        }
        finally
        {
            // Written after a failure too, and before the wanderer is disposed.
            if (Environment.GetEnvironmentVariable("STORIES") is { } folder) File.WriteAllLines(Path.Combine(folder, $"{player}-{seed}.txt"), wanderer.Story);
        }
    }
}
