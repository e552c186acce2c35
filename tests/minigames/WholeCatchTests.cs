/*
 * Plays the catching game in its real scene through taps, raw finger input and waits, and reads
 * the outcome from the live objects under the game's root. SceneStop builds the player, the stop
 * and the scene anew for each test. The long test must keep its order, since each banner belongs
 * to a later moment of one and the same round.
 */
using System.Numerics;
using Dragonship.MiniGames;

namespace Dragonship.Tests;

/// <summary>The catch as the table has it, with its windows and bombs.</summary>
public sealed class WholeCatchTests : IDisposable
{
    const int HoofIsland = 20;

    readonly SceneStop game = new(Constant.CatchMiniGameScene, HoofIsland);

    public void Dispose() => game.Dispose();

    static SceneObject Root => LSBZ_GameManager.Instance!.Object.Parent!;

    [Fact]
    public void Herds_bombs_and_a_wild_cannon_come_and_no_banner_outlasts_the_game()
    {
        var cannon = Root.GetComponentsInChildren<Catch_Cannon>(includeInactive: true).Single();
        game.Tap("开始撒网").Until("AnimalBanner", 15).Wait(1).ExpectNot("CrazyBanner");
        Assert.True(Root.GetComponentInChildren<LSBZ_SpawnPoint>()!.is_AnimalTime);
        Assert.NotEmpty(Root.GetComponentsInChildren<LSBZ_Bomm>());

        // A finger that only rests fires shot after shot, and they cost nothing.
        game.Until("CrazyBanner", 15);
        // A set, because one ball can be in flight over several looks and must count once.
        var (shells, finger) = (new HashSet<LSBZ_CannonBall>(), new Vector2(540, 400));
        Input.Push(new(InputKind.Down, 0, finger));
        for (var i = 0; i < 30; i++)
        {
            game.Wait(0.1f);
            shells.UnionWith(Root.GetComponentsInChildren<LSBZ_CannonBall>());
        }
        Input.Push(new(InputKind.Up, 0, finger));
        game.Wait(0.1f);
        // More different balls than a full m_Energy could pay for at m_Deplete each.
        Assert.True(shells.Count > cannon.m_Energy / cannon.m_Deplete);
        Assert.Equal(cannon.m_Energy, cannon.m_AttackTnterval);

        game.Until("收工啦！", 60).Wait(1).ExpectNot("CrazyBanner").ExpectNot("AnimalBanner");
        game.ReturnToSea();
    }

    [Fact]
    public void A_game_begun_anew_has_its_whole_time()
    {
        // Read before the start, so this is the whole time. The three seconds played must not show
        // after ReGame.
        var time = LSBZ_GameManager.Instance!.TimeLeft;
        game.Tap("开始撒网").Wait(3);
        LSBZ_GameManager.Instance.ReGame();
        game.Until("开始撒网");
        Assert.Equal(time, LSBZ_GameManager.Instance!.TimeLeft);
    }
}
