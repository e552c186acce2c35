namespace Dragonship.Engine;

/// <summary>
/// Something that must hold in the content. The check makes one of every class that implements this, wherever it is declared, and runs
/// them all; a rule reads its files through <see cref="Assets"/> and reports whatever it finds.
/// </summary>
public interface IContentRule
{
    void Check(ContentFaults faults);
}
