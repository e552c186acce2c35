using System.Numerics;

namespace Dragonship.Engine;

// Whom a tap is meant for. A finger sets out before it arrives, and the second half of a double tap finds what the first one brought. So
// nothing takes a tap as soon as it has come, and for a moment the place of a tap is only there for what took it. The sea with all that
// swims in it counts as one thing, and what is held or dragged is never kept waiting.
public static partial class Pointers
{
    const double ArrivalTime = 0.3, SecondTapTime = 0.5;

    // Who taps again and again, on a skill or on barrels, needs longer to see what he did not ask for.
    const double UnaskedArrivalTime = 0.8;

    // Somebody who hammers on a skill does not stop when the fight does: without a pause his taps go on to mean the skill.
    const double LongestBurst = 1, BurstPause = 0.35;

    static SceneObject? lastTarget;
    static Vector2 lastPlace;
    static double lastTaken = double.NegativeInfinity, lastTap = double.NegativeInfinity;

    /// <summary>Tells that something has come by itself, or that what can be tapped there now means something else.</summary>
    public static void HasCome(SceneObject thing, bool isUnasked = false) => thing.CameAt = World.Time + (isUnasked ? UnaskedArrivalTime - ArrivalTime : 0);

    /// <summary>Whether a tap here is meant for what lies here now. What was hit is the topmost object of the interface, or null at sea.</summary>
    internal static bool IsMeant(Vector2 place, SceneObject? hit)
    {
        var cameAt = double.NegativeInfinity;
        for (var at = hit; at != null; at = at.Parent) cameAt = Math.Max(cameAt, at.CameAt);
        if (World.Time - cameAt < ArrivalTime) return false;
        var since = World.Time - lastTaken;
        var isSecond = Vector2.Distance(place, lastPlace) < DragThreshold
            && (since < SecondTapTime || since < LongestBurst && World.Time - lastTap < BurstPause);
        return !isSecond || FindListener(hit, PointerEventKind.Click) == lastTarget && cameAt < lastTaken;
    }

    internal static void NoteTap(Vector2 place, SceneObject? target, bool isTaken)
    {
        lastTap = World.Time;
        if (isTaken) (lastPlace, lastTarget, lastTaken) = (place, target, World.Time);
    }

    /// <summary>Tells that the last tap was there to bring this under the finger, so that the next one there means it.</summary>
    public static void HasBrought(SceneObject thing) => lastTarget = thing;
}
