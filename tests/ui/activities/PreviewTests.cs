/*
 * Checks the list that announces game functions and gives a present for those that have opened.
 * The unlock table, the reward table and the player's record of collected rewards are changed
 * before the dialog is created, because the order of the cards is read from it once open. One card
 * is then claimed and must pay, be recorded and keep its place.
 */
namespace Dragonship.Tests;

public sealed class PreviewTests
{
    static void Lock(string key, int type, string parameter)
    {
        // Alters the row of the table itself, so it has to run before the dialog reads the table.
        var row = StaticDataInterface.Unlock.GetUnlockValue(key)!;
        (row.Type, row.Parameter) = (type, parameter);
    }

    static string[] Names => [.. Scenes.Find("Rows")!.Children.Select(card => card.FindDeep("Name")!.GetComponent<Text>()!.Value)];

    [Fact]
    public void What_has_opened_comes_first_and_is_taken_once_by_any_of_its_gifts()
    {
        using var screen = new ScreenAtStop(Constant.GameplayTrailerDialog, prepare: () =>
        {
            Lock("FunctionCrew", 4, "");
            TestPlayer.Data.mPreFunctionRewardIDs.Add(2);
            var shop = StaticDataInterface.PreFunctionReward.GetFunctionData(4)!;
            (shop.RewardTypes, shop.RewardIDs, shop.RewardCounts) = ("1;1", $"{Constant.Diamond_ID};{Constant.Wood_ID}", "20;7");
        });
        Assert.Equal(("火炮研发", "船员", "罗盘"), (Names[0], Names[^2], Names[^1]));
        Assert.Equal("即将开放", Scenes.Find("Rows")!.Children[^2].FindDeep("When")!.GetComponent<Text>()!.Value);

        var (diamonds, wood) = (TestPlayer.Data.mProps.GetValueOrDefault(Constant.Diamond_ID), TestPlayer.Data.mProps.GetValueOrDefault(Constant.Wood_ID));
        // The gift is looked up inside the second card, because the other cards may hold objects
        // of the same names. Touching this one gift pays the whole entry, 20 diamonds and 7 wood.
        screen.Tap(ScreenReader.Reach(Scenes.Find("Rows")!.Children[1].FindDeep("Gift1")!.FindDeep("Touch")!)!.Value);
        screen.PutAwayRewards();
        Assert.Equal((diamonds + 20, wood + 7), (TestPlayer.Data.mProps[Constant.Diamond_ID], TestPlayer.Data.mProps[Constant.Wood_ID]));
        Assert.Contains(4, TestPlayer.Data.mPreFunctionRewardIDs);
        Assert.Equal("商城", Names[1]);
    }
}
