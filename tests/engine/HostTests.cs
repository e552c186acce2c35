/*
 * Runs the headless host for a few frames and checks the exit code and the order in which the
 * listeners hear of the end. The world is shared by the whole program, so it is reset before and
 * after.
 */
namespace Dragonship.Tests.Engine;

public sealed class HostTests : IDisposable
{
    public HostTests() => World.Reset();
    public void Dispose() => World.Reset();

    [Fact]
    public void Everybody_hears_of_the_end_once_even_if_one_of_them_fails()
    {
        Faults.Expect("Exception: broken");
        var heard = new List<string>();
        AppEvents.Quitting += () => heard.Add("first");
        AppEvents.Quitting += () => throw new InvalidOperationException("broken");
        AppEvents.Quitting += () => heard.Add("last");
        AppEvents.Settling += () => heard.Add("old promise");
        AppEvents.Settling += () => heard.Add("new promise");

        var frames = 0;
        var code = HeadlessHost.Run(() =>
        {
            // Quitting in the third frame ends the run with that frame, though the callback still
            // returns true.
            if (++frames == 3) AppEvents.Quit(4);
            return true;
        });

        Assert.Equal((4, 3L), (code, World.FrameCount));
        // Settling comes before Quitting and calls the newest listener first, while Quitting keeps
        // the order of joining and goes on after the one that throws.
        Assert.Equal(["new promise", "old promise", "first", "last"], heard);
    }
}
