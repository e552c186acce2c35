/*
 * Checks how the game's CSV tables are read from text, one table alone and all of them through
 * StaticDataInterface.Init. The first test hands text straight to a StaticTrade. The others write
 * a ContentFolder, let Init read it and then look at the tables or at the message of the
 * TableFaultException. Faults.Expect is called before the content is laid out, naming a fault that
 * the run may bring.
 */
namespace Dragonship.Tests;

public sealed class TableReadingTests
{
    const string Columns = "ID,UnlockChapter,Weight,BasePrice,MinBuyPrice,MaxBuyPrice,MinSellPrice,MaxSellPrice,Remark";

    [Fact]
    public void Line_ends_and_empty_lines_make_no_difference()
    {
        var table = new StaticTrade();
        // Empty lines don't count, so the second line with text names the columns and rows begin
        // after the third. An empty number becomes 0, 12.7 is cut to 12 for a whole number, and
        // quotes stay part of the text.
        table.Load("notes\r\n\r\n" + Columns + "\r\nmore notes\r\n\r\nrum,1,5,100,0.8,1,0.9,1.1,\r\n\r\ntea,2,,12.7,,,,,\"a\"\r\n");

        Assert.Equal(["rum", "tea"], table.GetAllDatas().Select(row => row.ID));
        Assert.Equal((0.8f, 100), (table.GetTrade("rum")!.MinBuyPrice, table.GetTrade("rum")!.BasePrice));
        Assert.Equal((0, 12, 0f, "\"a\""), (table.GetTrade("tea")!.Weight, table.GetTrade("tea")!.BasePrice, table.GetTrade("tea")!.MinBuyPrice, table.GetTrade("tea")!.Remark));
    }

    [Fact]
    public void Everything_that_cannot_be_read_is_reported_with_its_place()
    {
        Faults.Expect("no text");
        using var content = new ContentFolder(
            ("CSV/LimitActive.csv", "-\nID,StartCD,KeepTime,End,EdnCd,IsRecord,Remark\n-\nOnLine,1,2,3,3,0,"),
            ("CSV/SignIn.csv", "-\nDayIndex,GoodsType,GoodsID,GoodsCount\n-\n\n1,1,Gold,5\n2,1,Gold,5x\n2,1,Wood,5\n3,1,Wood,1,000\n4,1,Wood"),
            ("CSV/Tips.csv", "Id,Des"));

        var faults = Assert.Throws<TableFaultException>(StaticDataInterface.Init).Message.Split('\n');

        Assert.Equal(
            [
                "CSV/SignIn.csv(8,1): load csv file error: 5 cells, but 4 columns",
                "CSV/SignIn.csv(9,1): load csv file error: 3 cells, but 4 columns",
                "CSV/SignIn.csv(6,10): GoodsCount: \"5x\" is no whole number",
                "CSV/SignIn.csv(7,1): 2 already has a row",
                "CSV/LimitActive.csv(2,1): column EndCD is missing, did you mean \"EdnCd\"?",
                "CSV/Tips.csv(1,1): the second line must name the columns",
            ],
            faults);
    }

    [Fact]
    public void A_test_group_replaces_only_the_tables_in_its_folder()
    {
        Faults.Expect("no text");
        using var content = new ContentFolder(
            ("CSV/Tips.csv", GameTables.Text("Id,Des", "1,for all")),
            ("CSV/Fishing.csv", GameTables.Text("ID,RippleWeight,PropId,PropWeight,PropValue,WaterTime,WaterSpreadSpeed", "carp,1,,,,,")),
            ("CSV/DrawCardList.csv", GameTables.Text("DrawCount,RewardType,RewardID,RewardCount", "1,1,Gold,1")),
            ("CSV_Test_3/Tips.csv", GameTables.Text("Id,Des", "1,for some")),
            ("CSV_Test_3/DrawCardList.csv", ""),
            ("CSV_Test_3/Fishing.csv", GameTables.Text("ID,RippleWeight,PropId,PropWeight,PropValue,WaterTime,WaterSpreadSpeed", "shark,1,,,,,")));
        // The group must be chosen before Init, which picks the folder by it.
        ABTestManager.Instance.Init(ABTestGroup.Test_3);

        StaticDataInterface.Init();

        Assert.Equal("for some", StaticDataInterface.Tips.GetTips(1)!.Des);
        // The group's own DrawCardList is empty, so the common one stays in force.
        Assert.Equal("Gold", StaticDataInterface.DrawCardList.GetDrawCardListHeroID(1)!.RewardID);
        Assert.Equal(["carp"], StaticDataInterface.Fishing.GetFishID());
        Assert.Equal(0, StaticDataInterface.Hero.GetCount());

        // A second Init reads the files again, so the broken table of the group shows up now.
        content.Write("CSV_Test_3/Tips.csv", "Id,Des");
        Assert.Equal("CSV_Test_3/Tips.csv(1,1): the second line must name the columns", Assert.Throws<TableFaultException>(StaticDataInterface.Init).Message);
    }
}
