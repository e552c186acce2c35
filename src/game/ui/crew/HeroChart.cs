using System.Numerics;

namespace Dragonship.UI.Crew;

/// <summary>What a crew member is good at: the three talents on their scales, joined by two lines.</summary>
static class HeroChart
{
    /// <summary>Lights up the talents that a job asks for. Each line hangs straight down from its place until it is turned.</summary>
    public static void Show(HeroAttrItem[] talents, SceneObject line1, SceneObject line2, string heroID, int level, IReadOnlyCollection<JobNeedAttrType> needed)
    {
        for (var i = 0; i < talents.Length; i++)
        {
            talents[i].SetLight(needed.Contains((JobNeedAttrType)(i + 1)));
            talents[i].SetDefaultValue(heroID, level, i);
        }
        Join(line1, talents[0], talents[1]);
        Join(line2, talents[1], talents[2]);
    }

    // In the chart's own units: the screen may be popping up and still be small.
    static void Join(SceneObject line, HeroAttrItem upper, HeroAttrItem lower)
    {
        var from = line.Parent!.ToLocal(new(upper.GetCirclePos(), 0));
        var way = line.Parent.ToLocal(new(lower.GetCirclePos(), 0)) - from;
        line.Rect!.Height = GetLineHeight(way);
        line.LocalPosition = from;
        line.LocalRotation = MathF.Atan2(way.X, -way.Y) * (180 / MathF.PI);
    }

    static float GetLineHeight(Vector3 way) => MathF.Sqrt(way.X * way.X + way.Y * way.Y);
}
