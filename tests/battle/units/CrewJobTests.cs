using Dragonship.Sea;

namespace Dragonship.Tests;

public sealed class CrewJobTests : IDisposable
{
    readonly TestShip game = new(3);
    readonly BattleCrewObjectData crew;

    public CrewJobTests()
    {
        TestShip.Manager.CleanAllEvent();
        crew = TestShip.Manager.GetCrewData()[0];
        foreach (var other in TestShip.Manager.GetCrewData().Skip(1)) other.IsGuide = true;
        TestShip.Ship.mFishingBoxId = "fish_blue";
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_catch_is_carried_to_the_stove_and_cooked()
    {
        TestShip.RunUntil(() => TestShip.Ship.mFishingBoxId.Length == 0, 30);
        TestShip.RunUntil(() => TestShip.Ship.FoodEvent.IsOpen, 15);
        Assert.Equal("fish_blue", TestShip.Ship.FoodEvent.Item);
        Assert.Same(crew, TestShip.Ship.FoodEvent.Crew);
        TestShip.RunUntil(() => !TestShip.Ship.FoodEvent.IsOpen, 30);
        TestShip.RunUntil(() => TestShip.Ship.FoodEvent.Crew == null, 2);
    }

    [Fact]
    public void Who_is_called_away_puts_the_catch_back()
    {
        TestShip.RunUntil(() => TestShip.Ship.mFishingBoxId.Length == 0, 30);
        World.Run(0.2);
        TestShip.Manager.EndAllCrewAct();
        Assert.Equal("fish_blue", TestShip.Ship.mFishingBoxId);
        Assert.False(TestShip.Ship.IsHaveFishingBoxEventCrewData());
    }
}
