namespace Dragonship.Model;

// The crew learns, rises and goes to work.
public static partial class ApiHelper
{
    /// <summary>Sends a new hero, or else the first idle one, to the deck if it has room.</summary>
    public static void CheckAutoOnWarHero(long myUID)
    {
        var player = UserModel.Instance;
        if (!player.mShipBuildInfos.TryGetValue(ShipBuildType.Deck, out var deck) || StaticDataInterface.ShipData.GetShipData(player.mShipStage) is not { } ship) return;
        if (deck.heroUIDs.Count >= ship.SailorCount) return;
        if (!player.mMyHeroInfos.ContainsKey(myUID))
        {
            if (GameFunction.GetHeroNotOnShipBuild() is not [var idle, ..]) return;
            myUID = idle;
        }
        ShipBuildOnWarHero(ShipBuildType.Deck, myUID, null);
        Emit(Constant.MSG_NOTIFY_CHANGE_SHIP_CREW, new Dictionary<string, object> { ["CurUid"] = myUID, ["ChangeUid"] = myUID, ["HeroJobType"] = HeroJobType.None });
    }
}
