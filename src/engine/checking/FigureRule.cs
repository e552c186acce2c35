/*
 * Checks each figure by gathering its clips and its state machine from their files, then looking
 * up the clip of every state among those clips. Faults within a file are reported by the parsers,
 * which receive the same collector.
 */
namespace Dragonship.Engine;

/// <summary>All clips and state machines make sense, and every state's clip exists for every figure that uses it.</summary>
sealed class FigureRule : IContentRule
{
    public void Check(ContentFaults faults)
    {
        var read = new HashSet<string>();
        foreach (var figure in Assets.Pictures.Figures.Values)
        {
            var clips = new Dictionary<string, Clip>();
            foreach (var file in ClipSet.FilesOf(figure.Path, ".clips").Where(Assets.HasText))
            {
                new ClipFile(file, faults).ReadInto(clips, Assets.LoadText(file)!);
                read.Add(file);
            }
            var machine = new StateMachine();
            var machineFile = "";
            foreach (var file in ClipSet.FilesOf(figure.Path, ".animator").Where(Assets.HasText))
                machine.Read(machineFile = file, Assets.LoadText(file)!, faults);
            foreach (var state in machine.States.Values)
                if (!clips.ContainsKey(state.Clip))
                    faults.Add(machineFile, 0, 0, $"{figure.Path} has no clip \"{state.Clip}\" for the state {state.Name}{ContentFaults.DidYouMean(state.Clip, clips.Keys)}");
        }
        // Clip files that belong to no figure were not reached above; they are parsed here just
        // for their faults.
        foreach (var file in ContentFiles.All(".clips"))
            if (!read.Contains(file)) ClipSet.Parse(file, Assets.LoadText(file)!, faults);
    }
}
