/*
 * Checks the troubles that befall the ship on deck: powder keg, leak, weed and repairs. Begin
 * clears the deck and starts one event, Tap works on it by clicks, and World.Run lets its time
 * pass. The tests then compare hull, goods and flags with what they were. The constructor fixes
 * the worth of a click and keeps the crew out, so that the taps alone decide how an event ends.
 */
using Dragonship.Battle;

namespace Dragonship.Tests;

public sealed class SeaEventTests : IDisposable
{
    /// <summary>
    /// Ids of events, as StaticDataInterface.Event and CreateEventUnit take them.
    /// </summary>
    const int Weed = 3, Leak = 4, Bomb = 6, Repair = 8;

    readonly TestShip game = new(3);

    public SeaEventTests()
    {
        // With 20 for each click, five taps make 100 and finish an event, while four stop at 80.
        TestPlayer.Tune("ClickAddNum", 20);
        foreach (var crew in SeaGame.Manager.GetCrewData()) crew.IsGuide = true; // nobody helps
    }

    public void Dispose() => game.Dispose();

    static BattleEffectEventData Begin(int id)
    {
        // Clears away what is still going on, so that the new event is the only one that can touch
        // the ship.
        SeaGame.Manager.CleanAllEvent();
        return SeaGame.Manager.mScene.CreateEventUnit(default, 0, 1, id)!;
    }

    static void Tap(BattleEffectEventData trouble, int times)
    {
        for (var i = 0; i < times; i++) trouble.EventClick(1);
        // Gives the game a few frames to act on the clicks before the test looks.
        World.Run(0.1);
    }

    [Theory]
    [InlineData(4, false)]
    [InlineData(5, true)]
    public void The_powder_keg_explodes_or_pays_but_never_both(int taps, bool isPaid)
    {
        var row = StaticDataInterface.Event.GetEvent(Bomb)!;
        static long Goods() => TestPlayer.Data.mProps.Values.Sum();
        var (hull, goods) = (SeaGame.Ship.GetCurHp(), Goods());
        var keg = Begin(Bomb);
        // Taps in the last second before the keg goes off, where paying and exploding lie closest
        // together. The 4 seconds after it reach well past the end.
        World.Run(row.Duration - 1);
        Tap(keg, taps);
        Assert.Equal(isPaid, keg.mIsFinishEvent);
        World.Run(4);
        Assert.False(keg.IsActive);
        // An explosion costs a tenth of the full hull, rounded down; a keg dealt with in time
        // costs nothing.
        Assert.Equal(isPaid ? 0 : MathF.Floor(0.1f * SeaGame.Ship.GetMaxHp()), hull - SeaGame.Ship.GetCurHp(), 1f);
        Assert.Equal(isPaid, Goods() > goods);
    }

    [Fact]
    public void A_leak_wears_the_hull_down_until_it_is_stopped_but_sinks_nobody()
    {
        // Reads the hull from the player's data, where the leak has to leave its mark, and not
        // from the ship in the scene.
        float Hull() => TestPlayer.Data.mShipAttributes[AttributeType.Hp];
        var most = RunningManager.Instance.GetShipAttribute(AttributeType.MaxHp);
        // The leak takes 2 percent of the full hull about every 5 seconds. From 3 percent it goes
        // to 1, and the next loss would go below zero but is held at 1 point.
        TestPlayer.Data.UpdateShipAttribute(AttributeType.Hp, 0.03f * most);
        var leak = Begin(Leak);
        World.Run(5.2);
        Assert.Equal(0.01f * most, Hull(), 0.1f);
        World.Run(5);
        Assert.Equal(1, Hull());
        TestPlayer.Data.UpdateShipAttribute(AttributeType.Hp, most);
        Tap(leak, 5);
        // Longer than the pause between two losses, so a leak that was still open would show.
        World.Run(6);
        Assert.Equal(most, Hull());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Weed_slows_the_ship_while_it_holds(bool isCutOff)
    {
        var weed = Begin(Weed);
        World.Run(0.5);
        // The slowness must be seen to begin, or the check at the end would prove nothing.
        Assert.True(SeaGame.Ship.mIsEventSlow);
        if (isCutOff) Tap(weed, 5);
        else SeaGame.Manager.StopShipAllAct();
        // Whether the weed is cut off or swept away with everything else, the ship has to get its
        // speed back.
        World.Run(0.5);
        Assert.False(SeaGame.Ship.mIsEventSlow);
    }

    [Fact]
    public void Repairs_heal_the_ship()
    {
        // Starts low so that the whole repair fits below the full hull and can be read off as a
        // difference.
        SeaGame.Ship.AttributeComponent.SetAbilityByType(AttributeType.Hp, 10);
        Tap(Begin(Repair), 5);
        Assert.Equal(10 + RunningManager.Instance.GetShipAttribute(AttributeType.RecoveHP), SeaGame.Ship.GetCurHp(), 1f);
    }

    [Fact]
    public void Nothing_happens_on_deck_behind_the_result_of_a_fight()
    {
        TestPlayer.Data.mUnlockChapterID = 3;
        SeaGame.Fight(100101);
        World.Run(5);
        // The keg is lit before the fight ends, so it would go off behind the result if the end
        // did not clear it.
        Begin(Bomb);
        SeaGame.Manager.GameFinish(false, false);
        var hull = SeaGame.Ship.GetCurHp();

        // Long enough for the keg to explode and for new events to turn up, neither of which may
        // happen.
        World.Run(40);
        Assert.Empty(SeaGame.Manager.mBattleObjectList.OfType<BattleEffectEventData>());
        Assert.Equal(hull, SeaGame.Ship.GetCurHp());
    }
}
