namespace Dragonship.UI.Crew;

/// <summary>The column that tells what each star of a crew member brings. Four lines are in sight.</summary>
public sealed class HeroStarLines : Component
{
    const int LinesInSight = 4;

    /// <summary>A smaller move is not worth it.</summary>
    const float LeastMove = 10;

    SceneObject mContentTran, mHeroUpStarAttrLineItem;
    readonly List<HeroUpStarAttrLineItem> mHeroUpStarAttrLintItems = [];

    public void Show(HeroBaseInfo hero, Static_Hero_t row)
    {
        var texts = StaticDataInterface.Hero.GetHeroStarAttrs(row.HeroTypeID);
        for (var star = 1; star <= texts.Count; star++)
        {
            var line = mHeroUpStarAttrLineItem.Instantiate(mContentTran);
            line.SetActive(true);
            var item = line.GetComponent<HeroUpStarAttrLineItem>()!;
            item.Init(hero, star, texts);
            mHeroUpStarAttrLintItems.Add(item);
        }
        Layouts.Rebuild(mContentTran);
    }

    /// <summary>A star was gained.</summary>
    public void PlayAnim()
    {
        foreach (var line in mHeroUpStarAttrLintItems) line.PlayAnim();
    }

    /// <summary>Brings the line of the star that was reached to the top, as far as the column goes.</summary>
    public void ResetPos(int star)
    {
        var (content, height) = (mContentTran.Rect!, mHeroUpStarAttrLineItem.Rect!.Height);
        var (wanted, last) = (height * (star - 1), Math.Max(0, content.Height - LinesInSight * height));
        if (Math.Abs(wanted - last) >= LeastMove) content.AnchoredPosition = content.AnchoredPosition with { Y = Math.Min(wanted, last) };
    }
}
