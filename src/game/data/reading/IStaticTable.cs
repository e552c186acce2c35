namespace Dragonship.Data;

/// <summary>What the registry needs of every design table.</summary>
public interface IStaticTable
{
    string Name { get; }
    void Load(ContentFaults faults);
}
