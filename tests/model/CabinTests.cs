/*
 * Checks which animals are sold, what they bring, and where animals and heroes may stand. The
 * constructor makes sure of both cabins and adds six animals of rising worth, and the tests place,
 * start or sell them through the player and ask GameFunction for the outcome. Table rows and
 * player are shared state that lasts for one test, as each test gets a new TestPlayer.
 */
namespace Dragonship.Tests;

public sealed class CabinTests : IDisposable
{
    readonly TestPlayer game = new();
    readonly List<long> animals = [];

    static UserModel Player => TestPlayer.Data;

    // Six animals, each a little better than the one before.
    public CabinTests()
    {
        // TryAdd leaves a cabin alone that the new player already has.
        foreach (var type in (ShipBuildType[])[ShipBuildType.AnimalHouse, ShipBuildType.PlantHouse]) Player.mShipBuildInfos.TryAdd(type, new() { buildTypeID = type, buildLevel = 1 });
        for (var i = 1; i <= 6; i++)
        {
            // Each brings 3 Gold, but a1 brings 1 TechnologyPoint and a6 brings 6, so only the
            // second good ranks them. Each level above the first adds 0.5 and 1.
            StaticDataInterface.Collectibles.mDatas[$"a{i}"] = new()
            {
                CollectionID = $"a{i}", CollectType = (int)CollectType.RareAnimals, BasicProductionTime = 100, SellFactor = 2.5f,
                RewardTypes = "1;1", RewardIDs = "Gold;TechnologyPoint", RewardCounts = $"3;{i}", LvAddRewardCounts = "0.5;1",
            };
            // The list counts from zero: animals[0] is the weakest, a1, and animals[5] the best,
            // a6.
            animals.Add(Player.AddCollections($"a{i}", 1));
        }
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_best_four_stay_when_the_rest_is_sold()
    {
        // Six less the best four leaves a2 and a1, the better one first. With a6 set aside by the
        // second list, five are left and only a1 goes.
        Assert.Equal([animals[1], animals[0]], GameFunction.GetOneKeySellCollections(animals, []));
        Assert.Equal([animals[0]], GameFunction.GetOneKeySellCollections(animals, [animals[5]]));
        Assert.Empty(GameFunction.GetOneKeySellCollections(animals[..4], []));
    }

    [Fact]
    public void Output_grows_with_the_level_and_is_cut_to_whole_goods()
    {
        // At level 3 two steps are added: 3 + 2 × 0.5 = 4 and 1 + 2 × 1 = 3.
        Assert.Equal([4, 3], GameFunction.GetCollectionOutPutIncome("a1", 3).Select(good => good.count));
        // The SellFactor of 2.5 gives 10 and 7.5, and the half is dropped.
        Assert.Equal([10, 7], GameFunction.GetSellCollectionOutPutIncome("a1", 3).Select(good => good.count));
        // A gain of 0.5 means half as much again: 4 becomes 6, and 3 becomes 4.5, cut to 4.
        RunningManager.Instance.mShipFinialAttribute[AttributeType.YieldGainOfAnimalPark] = 0.5f;
        Assert.Equal([6, 4], GameFunction.GetReceiveCollectionOutPutIncome(ShipBuildType.AnimalHouse, "a1", 3).Select(good => good.count));
        Assert.Empty(GameFunction.GetCollectionOutPutIncome("nothing", 1));
    }

    [Fact]
    public void An_animal_stands_in_one_place_and_a_sold_one_is_replaced_by_the_best()
    {
        Player.ShipBuildOnWearCollection(ShipBuildType.AnimalHouse, 1, animals[0]);
        Player.ShipBuildOnWearCollection(ShipBuildType.AnimalHouse, 2, animals[0]);
        var places = Player.mShipBuildInfos[ShipBuildType.AnimalHouse].collectiblesSlotInfos;
        // Placing the same animal again moves it, and -1 marks the place it left as empty.
        Assert.Equal((-1, animals[0]), (places[1].collectUID, places[2].collectUID));

        Player.ShipBuildCollectiblesStartMake(ShipBuildType.AnimalHouse, 2);
        Assert.Equal((TaskStatus.Pending, 100), (places[2].makeStatus, places[2].downTime));
        Assert.Equal([animals[0]], GameFunction.CollectionIsOnBuild());
        Player.SellCollection(animals[0]);
        // The sold animal's place is not left empty but goes to a6, so the best one still free is
        // a5.
        Assert.Equal(animals[5], places[2].collectUID);
        Assert.Equal(animals[4], GameFunction.GetFirstCollectUID(ShipBuildType.AnimalHouse));
        // No plant is owned here, and -1 says so.
        Assert.Equal(-1, GameFunction.GetFirstCollectUID(ShipBuildType.PlantHouse));
    }

    [Fact]
    public void A_hero_works_in_one_place()
    {
        // A new player has a single hero, who stands on the deck. Giving him to the cabin must
        // take him off it.
        var hero = Player.mMyHeroInfos.Keys.Single();
        Player.ShipBuildOnWarHero(ShipBuildType.AnimalHouse, hero);
        Assert.Equal(ShipBuildType.AnimalHouse, GameFunction.HeroOnShipBuildType(hero));
        Assert.Empty(Player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs);
    }

    [Fact]
    public void An_animal_that_rests_in_a_later_place_could_work()
    {
        // A plant is busy in the other cabin, so that counting alone says no.
        foreach (var sold in animals[1..]) Player.SellCollection(sold);
        var plant = StaticDataInterface.Collectibles.Rows.First(row => row.CollectType == (int)CollectType.SpiritPlant);
        Player.ShipBuildOnWearCollection(ShipBuildType.PlantHouse, 1, Player.AddCollections(plant.CollectionID, 1));
        Player.ShipBuildCollectiblesStartMake(ShipBuildType.PlantHouse, 1);
        Player.ShipBuildOnWearCollection(ShipBuildType.AnimalHouse, 1, animals[0]);
        // This moves the only animal from place 1 to place 2, where it rests until it is started.
        // Once it works, nobody is left to add.
        Player.ShipBuildOnWearCollection(ShipBuildType.AnimalHouse, 2, animals[0]);
        Assert.True(GameFunction.CabinBuildIsCanAddGood(ShipBuildType.AnimalHouse));
        Player.ShipBuildCollectiblesStartMake(ShipBuildType.AnimalHouse, 2);
        Assert.False(GameFunction.CabinBuildIsCanAddGood(ShipBuildType.AnimalHouse));
    }
}
