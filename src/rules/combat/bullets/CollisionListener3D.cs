namespace Zu.Combat;

/// <summary>Feels with the <see cref="BoxVolume"/> of its object, in all three axes.</summary>
public sealed class CollisionListener3D : CollisionListener, ICheckedContent
{
    List<Volume> meeting = [], metBefore = [];

    public void CheckContent(Action<string> report)
    {
        if (GetComponent<BoxVolume>() == null) report($"{nameof(CollisionListener3D)} needs a {nameof(BoxVolume)} beside it");
    }

    protected override void OnDisable() => meeting.Clear();

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        (meeting, metBefore) = (metBefore, meeting);
        meeting.Clear();
        if (GetComponent<BoxVolume>() is not { IsRunning: true } own) return;
        own.FindTouched(meeting);

        // An answer may put an end to the listener or to what it meets.
        for (var i = 0; i < meeting.Count && IsRunning; i++)
        {
            if (!meeting[i].IsRunning || metBefore.Contains(meeting[i])) continue;
            Log.Info("碰撞");
            Meet(meeting[i].Object, meeting[i].NearestPoint(Object.Position));
        }
        foreach (var other in metBefore)
            if (IsRunning && other.IsRunning && !meeting.Contains(other)) Part(other.Object);
    }
}
