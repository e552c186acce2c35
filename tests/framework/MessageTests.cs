/*
 * Checks who hears a message and in which order, on the one MessageManager that these tests share.
 * A Listener writes its name, the route and the message into the list of its test, so that list is
 * the record to compare. Dispose resets the world after each test.
 */
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

public sealed class MessageTests : IDisposable
{
    readonly List<string> heard = [];
    readonly MessageManager bus = MessageManager.Instance;

    public void Dispose() => World.Reset();

    [Fact]
    public void Listeners_hear_in_order_although_one_fails()
    {
        Faults.Expect("meant to fail");
        foreach (var name in (string[])["a", "b", "c"]) bus.AddListener("Route", new Listener(this, name, name == "b" ? () => throw new InvalidOperationException("meant to fail") : null));
        bus.EmitMessage("Route", 7);
        // A route without listeners must neither throw nor add to the list.
        bus.EmitMessage("Nobody listens");
        Assert.Equal(["a Route 7", "b Route 7", "c Route 7"], heard);
    }

    [Fact]
    public void A_listener_may_leave_join_and_emit_while_it_hears()
    {
        Listener b = new(this, "b"), c = new(this, "c");
        var a = new Listener(this, "a", () =>
        {
            bus.RemoveListenerAll(b);
            bus.AddListener("Route", c);
            bus.EmitMessage("Other");
        });
        bus.AddListener("Route", a);
        // The second registration of a must have no effect, since a is expected only once below.
        bus.AddListener("Route", a);
        bus.AddListener("Route", b);
        bus.AddListener("Other", c);

        // While a hears, b is removed before its turn and stays silent. c joins too late for this
        // round of Route, but hears Other at once, because the nested EmitMessage delivers before
        // it returns.
        bus.EmitMessage("Route");
        Assert.Equal(["a Route ", "c Other "], heard);
    }

    [Fact]
    public void A_destroyed_component_hears_nothing_more()
    {
        var listener = new SceneObject("Ear").AddComponent<Ear>();
        bus.AddListener("Route", listener);
        bus.EmitMessage("Route");
        listener.Object.Destroy();
        bus.EmitMessage("Route");
        Assert.Equal(1, listener.Heard);
    }

    sealed class Listener(MessageTests test, string name, Action? then = null) : IMessageHandler
    {
        public void MessageCallbackHandler(string route, object? msg)
        {
            // A null message leaves nothing after the last blank, hence "a Route ".
            test.heard.Add($"{name} {route} {msg}");
            then?.Invoke();
        }
    }

    sealed class Ear : Component, IMessageHandler
    {
        public int Heard;
        public void MessageCallbackHandler(string route, object? msg) => Heard++;
    }
}
