namespace Dragonship.Data;

/// <summary>Stops the start: the design tables hold something that cannot be read. The message lists every place.</summary>
public sealed class TableFaultException(ContentFaults faults) : Exception(string.Join("\n", faults.Found))
{
    public IReadOnlyList<ContentFault> Faults => faults.Found;
}
