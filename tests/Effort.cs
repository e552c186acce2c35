namespace Dragonship.Tests;

/// <summary>What something costs in milliseconds of the processor; other programs on the machine do not count.</summary>
static class Effort
{
    public static double Of(Action action)
    {
        var before = Environment.CpuUsage.TotalTime;
        action();
        return (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
    }
}
