/*
 * Keeps a list of listeners for each event name and calls them when that event is triggered. The
 * enum overloads use the member's name as the key, so both forms reach the same list.
 */
namespace Zu.Combat;

/// <summary>Who hears of a unit's events, by the event's name.</summary>
public sealed class EventComponent : Component
{
    readonly Dictionary<string, List<IEventHandler>> mListen = [];

    public void AddListener(EventTriggerType eventType, IEventHandler listener) => AddListener(eventType.ToString(), listener);
    public void AddListener(string eventName, IEventHandler listener)
    {
        if (!mListen.TryGetValue(eventName, out var listeners)) mListen[eventName] = listeners = [];
        // A listener added twice for one event is kept once, so a single removal is enough.
        if (!listeners.Contains(listener)) listeners.Add(listener);
    }

    public void RemoveListener(EventTriggerType eventType, IEventHandler listener) => RemoveListener(eventType.ToString(), listener);
    public void RemoveListener(string eventName, IEventHandler listener) => mListen.GetValueOrDefault(eventName)?.Remove(listener);

    public void RemoveAllListener(IEventHandler listener)
    {
        foreach (var listeners in mListen.Values) listeners.Remove(listener);
    }

    /// <summary>Tells all listeners, the newest first; they may leave and bring others meanwhile.</summary>
    public void TriggerEvent(string eventName, TriggerDataBase triggerData)
    {
        if (!mListen.TryGetValue(eventName, out var listeners)) return;
        // Going backwards lets a listener remove itself without shifting those still to come. If
        // the last of three removes itself and the middle one, index 1 is past the end and
        // skipped, and index 0 is told next.
        for (var i = listeners.Count - 1; i >= 0; i--)
            if (i < listeners.Count) listeners[i].EventHandler(eventName, triggerData);
    }

    public void TriggerEvent(EventTriggerType eventType, TriggerDataBase triggerData) => TriggerEvent(eventType.ToString(), triggerData);
}
