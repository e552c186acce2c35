namespace Dragonship.UI.Crew;

/// <summary>A place on deck. Larger ships have more of them.</summary>
public sealed class HeroUpOnWarItem : DutyPlace
{
    protected override int OpenCount => GetOpenCount();
    protected override IReadOnlyList<long> Crew => GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck);

    /// <summary>How many of the crew can be on deck.</summary>
    public static int GetOpenCount() =>
        (StaticDataInterface.ShipData.GetShipData(UserModel.Instance.mShipStage) ?? StaticDataInterface.ShipData.GetLastData()).SailorCount;

    protected override void Notify(long heroUid) => MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_SHIP_CREW,
        new Dictionary<string, object> { ["CurUid"] = 0L, ["ChangeUid"] = heroUid, ["HeroJobType"] = HeroJobType.None });
}
