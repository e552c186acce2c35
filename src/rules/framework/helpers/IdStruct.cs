namespace Dragonship.Framework;

/// <summary>What an id of <see cref="IdGenerater.GenerateId"/> is made of.</summary>
public readonly record struct IdStruct(int Process, uint Time, ushort Value)
{
    public IdStruct(long id) : this(IdGenerater.GetProcess(id), (uint)(id >>> 34), (ushort)(id >>> 18)) { }

    public long ToLong() => (long)((uint)Process | (ulong)Value << 18 | (ulong)Time << 34);
    public override string ToString() => $"process: {Process}, time: {Time}, value: {Value}";
}
