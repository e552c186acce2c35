namespace Dragonship.UI.Cabins;

/// <summary>Where the figures of those who work in a cabin come in, and how far they walk.</summary>
public sealed record CabinCrew(SceneObject[] Places, SceneObject Left, SceneObject Right)
{
    /// <summary>Lets those come in who are new, and go who work elsewhere now.</summary>
    public void Refresh(List<CabinHeroItem> figures, ShipBuildType cabin, ICabinBuildInterface lender)
    {
        var crew = GameFunction.GetShipBuildOnWarHeroUIDs(cabin);
        foreach (var gone in figures.FindAll(figure => !crew.Contains(figure.HeroUid)))
        {
            gone.ResetData();
            figures.Remove(gone);
        }
        for (var i = 0; i < crew.Count; i++)
        {
            if (figures.Exists(figure => figure.HeroUid == crew[i])) continue;
            var figure = lender.GetHeroOBj();
            figure.SetActive(true);
            // A place may lie in a room that is still closed.
            var place = Places[i % Places.Length].Position;
            figure.Position = place with { X = Math.Min(place.X, Right.Position.X) };
            var hero = figure.GetComponent<CabinHeroItem>()!;
            hero.Init(crew[i], cabin, Left, Right);
            figures.Add(hero);
        }
    }
}
