namespace Dragonship.Framework;

/// <summary>Unique 64-bit ids: 30 bits of time in seconds, 16 of a counter within the second, 18 of the process number.</summary>
public static class IdGenerater
{
    const uint MostInOneSecond = 65535;

    static uint value;
    static long lastTime;
    static ulong MaxConfigSceneId = 1024000;

    static IdGenerater() => World.OnReset(() => (value, lastTime) = (0, 0));

    public static int Process { get; set; }

    public static long GenerateId()
    {
        // The clock may stand still or be set back; the ids go on from the last second then.
        var now = TimeHelper.ClientNowSeconds();
        if (now > lastTime) (value, lastTime) = (0, now);
        value++;
        if (value > MostInOneSecond - 1) Log.Error($"id is not enough! value: {value}");
        if (value > MostInOneSecond) (value, lastTime) = (1, lastTime + 1);
        if (lastTime > int.MaxValue) Log.Error($"time > int.MaxValue value: {lastTime}");
        return lastTime << 34 | (long)value << 18 | (uint)Process;
    }

    public static long GenerateInstanceId() => (long)(++MaxConfigSceneId << 18) | (uint)Process;
    public static long GenerateProcessSceneId() => Process;
    public static int GetProcess(long id) => (int)(id & 0x3FFFF);
}
