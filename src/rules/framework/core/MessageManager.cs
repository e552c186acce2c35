namespace Dragonship.Framework;

/// <summary>
/// The message bus. Whoever changes something emits a route; all listeners have run, in the order in which they registered, when the
/// call returns.
/// </summary>
public sealed class MessageManager
{
    static MessageManager? _instance;

    // Lists are replaced, never changed, so a listener may come or go while its route is being emitted.
    readonly Dictionary<string, IMessageHandler[]> handlerLists = [];

    static MessageManager() => World.OnReset(() => _instance = null);

    public static MessageManager Instance => _instance ??= new();

    /// <summary>How many listen, counted for each route; must not grow from scene to scene.</summary>
    public int ListenerCount => handlerLists.Values.Sum(present => present.Length);

    /// <summary>Registers a listener, once per route.</summary>
    public void AddListener(string route, IMessageHandler handler)
    {
        var present = handlerLists.GetValueOrDefault(route, []);
        if (!present.Contains(handler)) handlerLists[route] = [.. present, handler];
    }

    public void RemoveListener(string route, IMessageHandler handler)
    {
        if (handlerLists.TryGetValue(route, out var present) && present.Contains(handler))
            handlerLists[route] = present.Where(h => h != handler).ToArray();
    }

    /// <summary>Takes a listener off every route; listeners do this when they are destroyed.</summary>
    public void RemoveListenerAll(IMessageHandler handler)
    {
        foreach (var route in handlerLists.Keys.ToArray()) RemoveListener(route, handler);
    }

    public void EmitMessage(string route, object? msg = null)
    {
        if (!handlerLists.TryGetValue(route, out var present)) return;
        foreach (var handler in present)
        {
            if (handler is Component { Object: null or { IsDestroyed: true } }) continue;
            if (handlerLists[route] != present && !handlerLists[route].Contains(handler)) continue;
            try
            {
                handler.MessageCallbackHandler(route, msg);
            }
            catch (Exception e)
            {
                Log.Error($"{handler}: {route}", e);
            }
        }
    }
}
