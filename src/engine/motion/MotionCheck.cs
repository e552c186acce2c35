/*
 * Reports slots, looks and clips that clip files and animators name but their figures lack. Check
 * takes each file in turn, and FiguresOf finds the figures to hold it against. A figure's own file
 * is read on top of its family's, so that inherited entries are known, but only what it adds
 * itself is checked. A file without matching figures or clips passes at this point.
 */
namespace Dragonship.Engine;

/// <summary>Clips and animators fit the figures beside which they lie.</summary>
sealed class MotionCheck : IContentRule
{
    public void Check(ContentFaults faults)
    {
        foreach (var path in ContentFiles.All(".clips")) CheckClips(path, faults);
        foreach (var path in ContentFiles.All(".animator")) CheckAnimator(path, faults);
    }

    static void CheckClips(string path, ContentFaults faults)
    {
        var clips = new Dictionary<string, Clip>();
        // The family's faults go into a list that is dropped, since Check comes to that file by
        // itself.
        if (FamilyFileOf(path) is { } family) new ClipFile(family, new()).ReadInto(clips, Assets.LoadText(family)!);
        // Must be gathered before the own file is read into the same dictionary, or its lines
        // would count as inherited.
        var familyLines = clips.Values.SelectMany(clip => clip.Lines).ToHashSet();
        new ClipFile(path, faults).ReadInto(clips, Assets.LoadText(path)!);

        var slots = FiguresOf(path).SelectMany(figure => figure.Slots).ToList();
        if (slots.Count == 0) return; // it moves the objects of a template
        // The whole figure is a valid target beside the slots.
        var names = slots.Select(slot => slot.Name).Append(Rig.Whole).ToHashSet();
        foreach (var line in clips.Values.SelectMany(clip => clip.Lines).Distinct().Where(line => line.Number > 0 && !familyLines.Contains(line)))
        {
            // One fitting name is enough, so a family's pattern need not fit each figure of the
            // folder.
            foreach (var pattern in line.Slots)
                if (!names.Any(name => ClipLine.Fits(pattern, name))) faults.AddUnknown(path, line.Number, 0, "slot", pattern, names);
            if (line.Value != ClipValue.Look) continue;
            // A slot's own name stands for its look at rest, as in Figure.FindLook.
            var looks = slots.Where(slot => line.Moves(slot.Name)).SelectMany(slot => slot.Looks.Keys.Append(slot.Name)).ToHashSet();
            foreach (var key in line.Keys)
                if (key.Look.Length > 0 && !looks.Contains(key.Look)) faults.AddUnknown(path, line.Number, 0, "look", key.Look, looks);
        }
    }

    static void CheckAnimator(string path, ContentFaults faults)
    {
        var machine = new StateMachine();
        if (FamilyFileOf(path) is { } family) machine.Read(family, Assets.LoadText(family)!, new());
        // Taken before the second Read adds the own states to the same machine.
        var familyStates = machine.States.Values.ToHashSet();
        machine.Read(path, Assets.LoadText(path)!, faults);

        var clips = FiguresOf(path).SelectMany(figure => ClipSet.ForFigure(figure.Path, path).Names).ToHashSet();
        if (clips.Count == 0) return; // the template says which clips it plays
        foreach (var state in machine.States.Values.Except(familyStates))
            if (!clips.Contains(state.Clip)) faults.AddUnknown(path, state.Line, 0, "clip", state.Clip, clips);
    }

    /// <summary>The file of the folder's family, which a figure's own file adds to; null for the family's file itself.</summary>
    static string? FamilyFileOf(string path)
    {
        // The first of the files is the family's; the path itself or a file without text gives
        // null.
        var family = ClipSet.FilesOf(path, Path.GetExtension(path))[0];
        return family != path && Assets.HasText(family) ? family : null;
    }

    /// <summary>The figure that bears the file's name, or all of the folder whose name it bears.</summary>
    static IEnumerable<FigureData> FiguresOf(string path)
    {
        var own = Path.ChangeExtension(path, null);
        var folder = path[..(path.LastIndexOf('/') + 1)];
        var isFamily = ClipSet.FilesOf(path, Path.GetExtension(path))[0] == path;
        return Assets.Pictures.Figures.Values
            .Where(figure => isFamily ? figure.Path.StartsWith(folder, StringComparison.Ordinal) : Path.ChangeExtension(figure.Path, null) == own);
    }
}
