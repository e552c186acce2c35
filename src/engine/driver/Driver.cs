using System.Collections;
using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// Plays the game from a test, through the same touches as a finger: <c>driver.Tap("木桶").Expect("丢弃")</c>. Things are named by their
/// words on the screen, by object name or path, or by component class. Every call runs the frames that it needs.
/// </summary>
public class Driver
{
    /// <summary>Waits up to five seconds until it is there, stands still, and nothing covers it.</summary>
    public Driver Tap(string what) => Run(Hand.Tap(what));
    public Driver Tap(Vector2 place) => Run(Hand.TapAt(place));
    public Driver Hold(string what, float seconds) => Run(Hand.Hold(what, seconds));
    public Driver Drag(string from, string to) => Run(Hand.Drag(from, to));
    public Driver Drag(string what, Vector2 way) => Run(Hand.DragBy(what, way));
    public Driver Drag(Vector2 from, Vector2 to) => Run(Hand.DragAt(from, to));
    public Driver Type(string text) => Run(Hand.Type(text));
    public Driver Key(string name) => Run(Hand.Key(name));
    public Driver Wait(float seconds) => Run(Hand.Wait(seconds));
    public Driver Until(string what, float patience = Hand.Patience) => Run(Hand.Until(what, patience));
    public Driver UntilGone(string what, float patience = Hand.Patience) => Run(Hand.Until(what, patience, isThere: false));

    public Driver Expect(string what)
    {
        Hand.Expect(what);
        return this;
    }

    public Driver ExpectNot(string what)
    {
        Hand.Expect(what, isThere: false);
        return this;
    }

    Driver Run(IEnumerator steps)
    {
        while (steps.MoveNext()) World.Step();
        return this;
    }
}
