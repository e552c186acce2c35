namespace Zu.Combat;

/// <summary>What an execution is made with: the settings that it runs, and for whom.</summary>
public sealed class ExecutionIncomingData
{
    public required object mIncomingData;
    public required ExecData mExecData;
}
