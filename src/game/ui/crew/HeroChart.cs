using System.Numerics;

namespace Dragonship.UI.Crew;

/// <summary>What a crew member is good at: the three talents on their scales, joined by two lines.</summary>
public sealed class HeroChart : Component
{
    HeroAttrItem[] mHeroAttrItems;

    /// <summary>Each hangs straight down from its place until it is turned.</summary>
    SceneObject mLine1, mLine2;

    /// <summary>Lights up the talents that a job asks for.</summary>
    public void Show(string heroID, int level, IReadOnlyCollection<JobNeedAttrType> needed)
    {
        for (var i = 0; i < mHeroAttrItems.Length; i++)
        {
            mHeroAttrItems[i].SetLight(needed.Contains((JobNeedAttrType)(i + 1)));
            mHeroAttrItems[i].SetDefaultValue(heroID, level, i);
        }
        Join(mLine1, mHeroAttrItems[0], mHeroAttrItems[1]);
        Join(mLine2, mHeroAttrItems[1], mHeroAttrItems[2]);
    }

    // In the chart's own units: the screen may be popping up and still be small.
    void Join(SceneObject line, HeroAttrItem upper, HeroAttrItem lower)
    {
        var from = Object.ToLocal(new(upper.GetCirclePos(), 0));
        var way = Object.ToLocal(new(lower.GetCirclePos(), 0)) - from;
        line.Rect!.Height = GetLineHeight(way);
        line.LocalPosition = from;
        line.LocalRotation = MathF.Atan2(way.X, -way.Y) * (180 / MathF.PI);
    }

    static float GetLineHeight(Vector3 way) => MathF.Sqrt(way.X * way.X + way.Y * way.Y);
}
