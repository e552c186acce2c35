namespace Dragonship.Engine;

/// <summary>
/// What content binds to a button or another event: <c>ShopDialog.ButtonClick(close); Sounds.Play</c>. A component offers such a list as
/// a [Content] property and invokes it with its own object as the caller.
/// </summary>
public class BoundCalls(IReadOnlyList<BoundCall> calls)
{
    public BoundCalls() : this([]) { }

    public IReadOnlyList<BoundCall> Calls { get; } = calls;

    public void Invoke(SceneObject caller) => Invoke(caller, null);

    protected void Invoke(SceneObject caller, object? value)
    {
        foreach (var call in Calls) call.Invoke(caller, value);
    }
}

/// <summary>Calls that receive the event's own value, such as a slider's, wherever the content names no constant.</summary>
public sealed class BoundCalls<T>(IReadOnlyList<BoundCall> calls) : BoundCalls(calls)
{
    public BoundCalls() : this([]) { }

    public void Invoke(SceneObject caller, T value) => base.Invoke(caller, value);
}
