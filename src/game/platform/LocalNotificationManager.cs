/*
 * Answers questions about reminders with fixed values and schedules nothing, so callers can use it
 * without asking which platform they are on.
 */
using System.Collections;

namespace Dragonship.Platform;

/// <summary>Reminders while the game is closed. A computer game does not call its player, so nothing is ever scheduled.</summary>
public sealed class LocalNotificationManager : CustomBehaviour
{
    static LocalNotificationManager? instance;

    public static LocalNotificationManager Instance => Managers.Get(ref instance);

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        // Paired with the removal in OnDestroy; without that, the event would go on calling a
        // destroyed component.
        AppEvents.Focus += OnFocus;
    }

    protected override void OnDestroy() => AppEvents.Focus -= OnFocus;

    public bool IsHasPermission() => false;
    public bool IsRequestedPermission() => true;
    public bool IsHasScheduled() => false;
    public void ScheduleDailyNotification(string title, string des, int hour, int minute) { }
    public void ScheduleDefaultNotification() { }
    public void ClearAllNotification() { }

    public void RequestNotificationPermission()
    {
        Log.Info("请求权限");
        StartRoutine(Request());

        static IEnumerator Request()
        {
            // Makes Request an iterator that ends at its first step, so the routine finishes
            // without asking the system for anything.
            yield break;
        }
    }

    void OnFocus(bool hasFocus)
    {
        if (hasFocus) ScheduleDefaultNotification();
    }
}
