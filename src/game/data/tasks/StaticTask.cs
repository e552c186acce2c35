namespace Dragonship.Data;

/// <summary>All tasks: the chain of the voyage, the seven days, fishing and time on board.</summary>
public sealed class StaticTask() : StaticMap<string, Static_Task_t>("Task", row => row.ID)
{
    public Static_Task_t? GetTask(string? ID) => Find(ID);
    public List<Static_Task_t> GetTasksByKind(int kind) => [.. Rows.Where(row => row.TaskKind == kind)];
}
