namespace Zu.Combat;

/// <summary>Hears of the events of a unit.</summary>
public interface IEventHandler
{
    void EventHandler(string eventType, TriggerDataBase triggerData);
}
