namespace Dragonship.Model;

/// <summary>A dialog that waits until the player is back on the main screen.</summary>
public sealed class DelayDialogInfo
{
    public string dialogRes;
    public Dictionary<string, object>? parameters;
    public int priorityLevel;
    public int openType;
}
