/*
 * Runs the checks of the design tables in stages, each resting on the one before. Without csv
 * files there is nothing to do, and unreadable tables end the run; then come each table's own
 * checks, and last the subjects, which compare tables.
 */
namespace Dragonship.Data;

/// <summary>Proves the design tables: first that they can be read, then cell by cell, then what must hold between them.</summary>
public sealed class TableCheck : IContentRule
{
    public void Check(ContentFaults faults)
    {
        if (!ContentFiles.All(".csv").Any()) return;
        var tables = new CheckedTables(faults);
        if (!tables.AreReadable) return;
        foreach (var table in tables.Tables) table.Check();
        TableRules[] subjects =
        [
            new StartRules(), new DrawRules(), new ItemRules(), new CrewRules(), new GunRules(), new ShipRules(),
            new SeaRules(), new FightRules(), new TaskRules(), new MiniGameRules(), new WaveRules(), new SkillRules(),
        ];
        foreach (var subject in subjects)
        {
            // An exception becomes a fault only when an earlier fault may have caused it;
            // otherwise it goes on to the caller.
            try
            {
                subject.Check(tables);
            }
            catch (Exception e) when (faults.Found.Count > 0)
            {
                faults.Add("CSV", 0, 0, $"{subject.GetType().Name} could not be tried to the end because of the faults above ({e.Message})");
            }
        }
    }
}
