/*
 * Opens a list, covers it with the tavern, grants a sailor, a collectible and goods meanwhile, and
 * expects the list to show its own share once the tavern is gone.
 */
using Dragonship.UI.Crew;

namespace Dragonship.Tests;

public sealed class ArrivalTests
{
    /// <summary>The ship sails on while the player reads a list, and a stop may open over it.</summary>
    [Theory]
    [InlineData(Constant.MyHerosDialog, "已结识 2/")]
    [InlineData(Constant.CollectionDialog, "提灯狐")]
    [InlineData(Constant.ResearchMaterialDialog, "23")]
    [InlineData(Constant.ExChangeHeroDialog, "23")]
    public void What_a_stop_has_brought_is_in_the_list_below_it(string list, string brought)
    {
        using var stop = new ScreenAtStop(list, parameters: new() { ["Type"] = EntryType.Normal });
        // Without this check the last one could pass on something that was there from the start.
        stop.ExpectNot(brought);
        DialogManager.Instance.CreateDialog(Constant.PubDialog);
        stop.Wait(1);
        ApiHelper.AddMyHero("gunner");
        ApiHelper.AddCollections("animal_fox", 2, null);
        foreach (var id in new[] { "material_rope", Constant.HeroBadge_ID }) ApiHelper.UpdateProps(id, 23, PropChannelType.None);
        DialogManager.Instance.DestroyDialog(Constant.PubDialog);
        stop.Wait(1).Expect(brought);
    }
}
