/*
 * Shows just enough decks for the collection slots of the given cabins, numbers their rooms on
 * from deck to deck, and hangs keel and water below the last one.
 */
namespace Dragonship.UI.Cabins;

/// <summary>Decks with four rooms each, as many as the ship's cabins need, and what lies below the last one.</summary>
readonly record struct CabinLines(CabinBuildLineItem[] Decks, SceneObject Keel, SceneObject[] KeelPlaces, SceneObject Water, SceneObject[] WaterPlaces)
{
    public IEnumerable<CabinRooms> Rooms => Decks.Where(line => line.Object.ActiveSelf);

    public void Fill(List<ShipBuildType> cabins, ICabinBuildInterface? lender)
    {
        var perLine = Decks[0].RoomCount;
        // Rounds up: 9 slots with 4 rooms a deck give (9 + 3) / 4 = 3 decks, and the third starts
        // at room 2 * 4 + 1 = 9.
        var lines = (cabins.Sum(cabin => StaticDataInterface.ShipBuild.GetCollectionMaxSlotCount((int)cabin)) + perLine - 1) / perLine;
        for (var i = 0; i < Decks.Length; i++)
        {
            Decks[i].Object.SetActive(i < lines);
            if (i < lines) Decks[i].Init(i * perLine + 1, lender);
        }
        // The number of decks picks the place; more decks than places use the last one.
        Stand(Keel, KeelPlaces[Math.Min(lines, KeelPlaces.Length - 1)]);
        Stand(Water, WaterPlaces[Math.Min(lines, WaterPlaces.Length - 1)]);
    }

    static void Stand(SceneObject thing, SceneObject place)
    {
        thing.SetParent(place);
        thing.Rect!.AnchoredPosition = default;
    }
}
