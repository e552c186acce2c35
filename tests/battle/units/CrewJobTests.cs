using Dragonship.Sea;

namespace Dragonship.Tests;

public sealed class CrewJobTests : IDisposable
{
    readonly TestShip game = new(3);
    readonly BattleCrewObjectData crew;

    public CrewJobTests()
    {
        SeaGame.Manager.CleanAllEvent();
        crew = SeaGame.Manager.GetCrewData()[0];
        foreach (var other in SeaGame.Manager.GetCrewData().Skip(1)) other.IsGuide = true;
        SeaGame.Ship.mFishingBoxId = "fish_blue";
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_catch_is_carried_to_the_stove_and_cooked()
    {
        SeaGame.Until(() => SeaGame.Ship.mFishingBoxId.Length == 0, 30);
        SeaGame.Until(() => SeaGame.Ship.FoodEvent.IsOpen, 15);
        Assert.Equal("fish_blue", SeaGame.Ship.FoodEvent.Item);
        Assert.Same(crew, SeaGame.Ship.FoodEvent.Crew);
        SeaGame.Until(() => !SeaGame.Ship.FoodEvent.IsOpen, 30);
        SeaGame.Until(() => SeaGame.Ship.FoodEvent.Crew == null, 2);
    }

    [Fact]
    public void Who_is_called_away_puts_the_catch_back()
    {
        SeaGame.Until(() => SeaGame.Ship.mFishingBoxId.Length == 0, 30);
        World.Run(0.2);
        SeaGame.Manager.EndAllCrewAct();
        Assert.Equal("fish_blue", SeaGame.Ship.mFishingBoxId);
        Assert.False(SeaGame.Ship.IsHaveFishingBoxEventCrewData());
    }
}
