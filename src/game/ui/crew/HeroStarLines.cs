namespace Dragonship.UI.Crew;

/// <summary>The column that tells what each star of a crew member brings.</summary>
static class HeroStarLines
{
    public static List<HeroUpStarAttrLineItem> Make(SceneObject template, SceneObject column, HeroBaseInfo hero, Static_Hero_t row)
    {
        var texts = StaticDataInterface.Hero.GetHeroStarAttrs(row.HeroTypeID);
        var lines = new CellList<HeroUpStarAttrLineItem>(template.GetComponent<HeroUpStarAttrLineItem>()!, column).Show(texts.Count).ToList();
        for (var i = 0; i < lines.Count; i++) lines[i].Init(hero, i + 1, texts);
        Layouts.Rebuild(column);
        return lines;
    }
}
