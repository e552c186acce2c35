/*
 * Checks the list of collectibles in its two uses: looking through and selling what the player
 * owns, and choosing one for a cabin slot. Open fills the collection before the dialog appears;
 * parameters with a cabin type and slot turn the list into a choice for that cabin. Results are
 * read from the player's collection and, for a choice, from the slot and the callback as well.
 */
using Dragonship.UI.Cabins;

namespace Dragonship.Tests;

public sealed class CollectionTests
{
    static readonly string[] animals = ["animal_turtle", "animal_parrot", "animal_seal", "animal_fox", "animal_owl", "animal_dragon"];

    static UserModel Player => TestPlayer.Data;

    /// <summary>
    /// The first count entries of animals are added at level 1, so their order in that array
    /// decides who is present: a count of 3 gives turtle, parrot and seal.
    /// </summary>
    static OpenScreen Open(int count, Dictionary<string, object>? parameters = null) => new(Constant.CollectionDialog, parameters, () =>
    {
        Player.ShipUpStage();
        Player.mShipBuildInfos[ShipBuildType.AnimalHouse].buildLevel = 1;
        foreach (var id in animals.Take(count)) Player.AddCollections(id, 1);
    });

    static IEnumerable<string> Owned => Player.mCollectInfos.Values.Select(info => info.collectID);

    [Theory]
    [InlineData(3, 3)]
    [InlineData(4, 4)]
    [InlineData(6, 4)]
    public void One_tap_sells_all_but_the_best_four(int owned, int left)
    {
        using var list = Open(owned);
        list.Tap("Sell").Wait(0.5f);
        Assert.Equal(left, Owned.Count());
        // With six owned, two are sold and the turtle is among them; three or four owned leave
        // nothing to sell.
        if (owned == 6) Assert.DoesNotContain("animal_turtle", Owned);
    }

    [Fact]
    public void Selling_one_of_the_best_asks_first()
    {
        using var list = Open(4);
        list.Expect($"{GameFunction.GetCollectionOutPutIncome("animal_turtle", 1)[^1].count}");
        Player.AddCollections("plant_lotus", 1);
        list.Tap("花草").Expect("月亮荷").ExpectNot("苔背龟").Tap("萌兽").Tap("卖掉").Until("目标收藏品获取奖励效率较高，是否确定出售？");
        // Four animals and the lotus make five. The question is on screen but not answered, so
        // nothing may have been sold yet.
        Assert.Equal(5, Owned.Count());
    }

    [Fact]
    public void A_cabin_takes_the_one_that_was_chosen()
    {
        long chosen = -1;
        // The cast is needed because a lambda without parameter types cannot be stored as an
        // object by itself.
        using var list = Open(3, new() { ["shipBuildType"] = ShipBuildType.AnimalHouse, ["slotIndex"] = 1, ["collectUID"] = -1L, ["chooseCallBack"] = (Action<long>)(uid => chosen = uid) });
        // Goes from the name up to its list entry and taps the button inside that, since other
        // entries have a button of the same name.
        var turtle = ScreenReader.Find("苔背龟").Single().GetComponentInParent<CollectionItem>()!.Object;
        list.ExpectNot("花草").Tap(ScreenReader.Reach(turtle.FindDeep("Choose")!)!.Value);

        // A stop of the voyage comes between and brings a better one.
        DialogManager.Instance.CreateDialog(Constant.PubDialog);
        list.Wait(1);
        // A new and better animal can change the order of the list, so the choice must hold on to
        // the turtle itself and not to its position.
        Player.AddCollections("animal_fox", 2);
        DialogManager.Instance.DestroyDialog(Constant.PubDialog);
        list.Wait(1).Expect("提灯狐").Tap("就它了").UntilGone("CollectionDialog");
        // The callback and the slot must agree on the same UID, and that UID must be the turtle's.
        Assert.Equal(chosen, OpenScreen.Facility(ShipBuildType.AnimalHouse).collectiblesSlotInfos[1].collectUID);
        Assert.Equal("animal_turtle", Player.mCollectInfos[chosen].collectID);
    }

    [Fact]
    public void Who_has_nothing_to_choose_is_shown_where_to_look()
    {
        using var list = Open(0, new() { ["shipBuildType"] = ShipBuildType.PlantHouse, ["slotIndex"] = 1 });
        list.Expect("花草").ExpectNot("萌兽").Tap("就它了").Until("请选择藏品").Tap("去找找").Until("GetFunctionDialog");
        Assert.Equal(GetPropType.Botany, Scenes.Find("GetFunctionDialog")!.GetComponent<BaseDialog>()!.GetParameter<GetPropType>("getPropType"));
    }
}
