using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// A jointed figure that moves by clips, in the world or in the user interface. Track 1 lies over track 0 and changes only what its clip
/// names. Without a picture of its own it moves the objects below it that the clips name.
/// </summary>
public sealed partial class Figure : Drawable, ITinted, IHasEffects, ICheckedContent
{
    static readonly Roster<Figure> running = new();
    static readonly HashSet<string> reported = [];

    readonly ClipRun?[] runs = new ClipRun?[2];
    readonly Queue<(string Clip, bool? Loop)>[] queues = [new(), new()];
    List<Action> waiting = [], answering = [];
    ClipRun? startRun;
    string data = "";

    static Figure()
    {
        World.AddSystem(40, "figures", AdvanceAll);
        World.OnReset(() => { reported.Clear(); scattered = 0; });
    }

    /// <summary>The picture's path, such as "Common/Battle/Crew/cook".</summary>
    [Content, AssetPath(AssetKind.Figure)]
    public string Data
    {
        get => data;
        set => SetData(value);
    }

    /// <summary>The file of the clips, if they do not lie beside the picture.</summary>
    [Content, AssetPath(AssetKind.Text)] public string Clips { get; set; } = "";

    /// <summary>The clip that it plays from the beginning each time it is switched on.</summary>
    [Content] public string Clip { get; set; } = "";
    [Content] public Color Color { get; set; } = Color.White;

    /// <summary>Looks to the other side.</summary>
    [Content] public bool Mirrored { get; set; }

    /// <summary>In the user interface: as large as the rectangle allows, instead of the native size.</summary>
    [Content] public bool Fit { get; set; }

    /// <summary>How fast all tracks go.</summary>
    [Content] public float Speed { get; set; } = 1;

    /// <summary>The figure whose near half this one paints, at a z of its own: a ship's rail in front of the crew.</summary>
    [Content] public Figure? NearHalfOf { get; set; }

    /// <summary>Shows only this slot and what hangs on it, with its joint on the object's place: a barrel that code turns.</summary>
    [Content] public string Slot { get; set; } = "";

    /// <summary>Flash, fade and the like for the whole figure, changed in place.</summary>
    public ref SpriteEffects Effects => ref effects;
    SpriteEffects effects;

    /// <summary>Raised at the end of a clip and of each of its loops, never for a clip that was replaced.</summary>
    public event Action<ClipRun>? Completed;

    /// <summary>Calls once, when whatever clip then plays comes to its end.</summary>
    public void OnceCompleted(Action call) => waiting.Add(call);

    /// <summary>Plays a clip from its start; without <paramref name="loop"/> the clip says itself whether it repeats. An unknown clip is logged once, changes nothing and ends soon.</summary>
    public ClipRun Play(string clip, bool? loop = null, int track = 0)
    {
        queues[track].Clear();
        return Begin(clip, loop, track);
    }

    /// <summary>The same on track 0, in a run of before if that showed the same.</summary>
    internal ClipRun Play(string clip, bool? loop, ClipRun? before)
    {
        if (before?.Clip is not { } known || known != Rig.Clips.Find(clip) || before.IsLoop != (loop ?? known.IsLoop)) return Play(clip, loop);
        Replay(before, known);
        return runs[0] = before;
    }

    /// <summary>Plays a clip when the present one has come to its end.</summary>
    public void Queue(string clip, bool? loop = null, int track = 0)
    {
        if (runs[track] is null or { IsLoop: false, IsCompleted: true }) Begin(clip, loop, track);
        else queues[track].Enqueue((clip, loop));
    }

    /// <summary>What plays on a track.</summary>
    public ClipRun? Running(int track = 0) => runs[track];

    /// <summary>Plays the present clip from its start again.</summary>
    public void Restart(int track = 0)
    {
        if (runs[track] is { } run) Begin(run.Name, run.IsLoop, track);
    }

    /// <summary>Empties a track at once, without a transition.</summary>
    public void Clear(int track = 0)
    {
        runs[track] = null;
        queues[track].Clear();
        mixLength = 0;
    }

    public IReadOnlyList<string> ClipNames => [.. Rig.Clips.Names];
    public bool HasClip(string clip) => Rig.Clips.Find(clip) != null;

    public void CheckContent(Action<string> report)
    {
        if (Clip.Length > 0 && !HasClip(Clip)) report($"no clip \"{Clip}\"{ContentFaults.DidYouMean(Clip, Rig.Clips.Names)}");
    }

    protected internal override void OnEnable()
    {
        running.Add(this);
        if (NearHalfOf != null) NearHalfOf.nearHalf = this;
        if (Clip.Length == 0 || runs[0] != startRun) return;
        if (startRun?.Clip is { } clip && startRun.Name == Clip) Replay(startRun, clip);
        else startRun = Play(Clip);
    }

    protected internal override void OnDisable()
    {
        running.Remove(this);
        if (NearHalfOf != null) NearHalfOf.nearHalf = null;
    }

    static void AdvanceAll(float time)
    {
        var figures = running.Present;
        for (var i = 0; i < figures.Count; i++)
            if (figures[i] is { } figure && !World.StandsStill(figure.Object)) figure.Advance(time);
    }

    void Advance(float time)
    {
        time *= Speed;
        age += time;
        mixed += time;
        for (var track = 0; track < runs.Length; track++)
        {
            if (runs[track] is not { } run || !run.Advance(time)) continue;
            RaiseCompleted(run);
            if (runs[track] == run && queues[track].TryDequeue(out var next)) Begin(next.Clip, next.Loop, track);
        }
        // Objects that it moves must not be seen unposed, not even in their first frame.
        if (joints != null || anchors != null || rig == null && data.Length == 0) UpdatePlaces();
    }

    ClipRun Begin(string name, bool? loop, int track)
    {
        var clip = Rig.Clips.Find(name);
        if (clip == null) ReportMissing("clip", name, Rig.Clips.Names);
        else StartMixing(clip);
        var run = new ClipRun(name, clip ?? runs[track]?.Clip, loop ?? clip?.IsLoop ?? false, track);
        if (clip is { IsScattered: true }) run.Time = Scatter() * clip.Length;
        return runs[track] = run;
    }

    // What is switched on and off all the time, such as bullets, need not make a new run each time.
    void Replay(ClipRun run, Clip clip)
    {
        queues[run.Track].Clear();
        StartMixing(clip);
        run.Rewind(clip.IsScattered ? Scatter() * clip.Length : 0);
    }

    void RaiseCompleted(ClipRun run)
    {
        // Who waits now is answered now; who begins to wait in an answer waits for the next end.
        (waiting, answering) = (answering, waiting);
        foreach (var call in answering) Guard(call, static (call, _) => call(), run);
        answering.Clear();
        if (Completed != null) Guard(Completed, static (call, run) => call(run), run);
    }

    void Guard<T>(T call, Action<T, ClipRun> make, ClipRun run)
    {
        try
        {
            make(call, run);
        }
        catch (Exception e)
        {
            Log.Error($"{this}: what followed the end of \"{run.Name}\" failed", e);
        }
    }

    void ReportMissing(string what, string name, IEnumerable<string> known)
    {
        if (reported.Add($"{data}{Clips} {what} {name}"))
            Log.Error($"{this}: \"{(data.Length > 0 ? data : Clips)}\" has no {what} \"{name}\"{ContentFaults.DidYouMean(name, known)}");
    }
}
