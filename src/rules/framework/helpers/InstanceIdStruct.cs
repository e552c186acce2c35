namespace Dragonship.Framework;

/// <summary>What an id of <see cref="IdGenerater.GenerateInstanceId"/> is made of.</summary>
public readonly record struct InstanceIdStruct(int Process, ulong Value)
{
    public InstanceIdStruct(long id) : this(IdGenerater.GetProcess(id), (ulong)id >> 18) { }

    public long ToLong() => (long)((uint)Process | Value << 18);
    public override string ToString() => $"process: {Process}, value: {Value}";
}
