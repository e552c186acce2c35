using System.Numerics;

namespace Dragonship.Framework;

/// <summary>How an icon that was earned goes home: it jumps up, falls to one side and flies to its counter.</summary>
public static class IconFlight
{
    /// <summary>Scatters the icon about the start and sends it to the end, where it vanishes. Later ones of a swarm take a little longer.</summary>
    public static Sequence Burst(SceneObject icon, Vector3 start, Vector3 end, int index)
    {
        start += new Vector3(RandomHelper.RandomRange(-30, 30), RandomHelper.RandomRange(-100, 100), 0);
        var side = RandomHelper.RandomRange(50, 200) * (RandomHelper.RandomRange(0, 2) == 0 ? 1 : -1);
        var fall = RandomHelper.RandomRange(-30, 30) - 200;
        icon.Position = start;
        icon.LocalScale = new(1.1f);
        var jump = new Sequence()
            .Append(icon.TweenMove(start + new Vector3(side * 0.5f, -fall * 0.8f, 0), 0.2f).With(Ease.OutQuad))
            .Append(icon.TweenMove(start + new Vector3(side, fall, 0), 0.25f).With(Ease.InSine));
        return OneGoldMoveToEndPoint(jump, icon, end, index);
    }

    static Sequence OneGoldMoveToEndPoint(Sequence after, SceneObject icon, Vector3 end, int index)
    {
        var time = 0.6f + 0.02f * index;
        return after
            .Append(icon.TweenMove(end + new Vector3(-20, 10, 0), time).With(Ease.OutQuad))
            .Join(icon.TweenScale(1, time))
            .Append(icon.TweenMove(end, 0.3f))
            .Call(icon.Destroy);
    }
}
