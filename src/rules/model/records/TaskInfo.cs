namespace Dragonship.Model;

/// <summary>How far the player is with a task.</summary>
public sealed class TaskInfo
{
    public string taskID;
    public long times;
    public TaskStatus taskStatus;
}
