using System.Numerics;

namespace Dragonship.UI.Cabins;

/// <summary>The figures of those who work in a cabin.</summary>
sealed class CabinCrew(ICabinBuildInterface lender, ShipBuildType cabin, SceneObject left, SceneObject right)
{
    readonly List<CabinHeroItem> figures = [];

    /// <summary>Lets those come in who are new, and go who work elsewhere now.</summary>
    public void Refresh()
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
            figure.Position = Vector3.Lerp(left.Position, right.Position, (i + 0.5f) / crew.Count);
            var hero = figure.GetComponent<CabinHeroItem>()!;
            hero.Init(crew[i], cabin, left, right);
            figures.Add(hero);
        }
    }
}
