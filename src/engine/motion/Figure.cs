namespace Dragonship.Engine;

/// <summary>
/// A jointed figure, in the world or in the user interface, that moves by clips. Track 1 lies over track 0 and changes only what its
/// clip names.
/// </summary>
public sealed class Figure : Drawable, ITinted
{
    /// <summary>The figure's path without extension, such as "Common/Battle/Crew/cook".</summary>
    [Content] public string Data { get; set; } = "";

    /// <summary>The clip that it plays from the beginning each time it is switched on.</summary>
    [Content] public string Clip { get; set; } = "";
    [Content] public bool Loop { get; set; } = true;
    [Content] public Color Color { get; set; } = Color.White;

    /// <summary>Looks to the other side.</summary>
    [Content] public bool Mirrored { get; set; }

    /// <summary>In the user interface: as large as the rectangle allows, instead of the native size.</summary>
    [Content] public bool Fit { get; set; }

    /// <summary>How fast all tracks go.</summary>
    [Content] public float Speed { get; set; } = 1;

    /// <summary>Flash, fade and the like for the whole figure, changed in place.</summary>
    public ref SpriteEffects Effects => ref effects;
    SpriteEffects effects;

    /// <summary>Raised at the end of a clip and of each of its loops, never for a clip that was replaced.</summary>
    public event Action<ClipRun>? Completed;

    /// <summary>Calls once, at the next completion of whatever clip then plays.</summary>
    public void OnceCompleted(Action call) => Completed += _ => call();

    internal void RaiseCompleted(ClipRun run) => Completed?.Invoke(run);

    /// <summary>Exchanges the whole figure; the clips that run go on if the new one has them.</summary>
    public void SetData(string path) => Data = path;

    /// <summary>Plays a clip from its start. An unknown one is logged once and leaves the figure as it is.</summary>
    public ClipRun? Play(string clip, bool loop = true, int track = 0) => throw new NotImplementedException();

    /// <summary>Plays a clip when the present one has come to its end.</summary>
    public void Queue(string clip, bool loop = true, int track = 0) => throw new NotImplementedException();

    /// <summary>What plays on a track.</summary>
    public ClipRun? Running(int track = 0) => throw new NotImplementedException();

    /// <summary>Empties a track at once.</summary>
    public void Clear(int track = 0) => throw new NotImplementedException();

    public bool HasClip(string clip) => throw new NotImplementedException();

    /// <summary>
    /// Shows another look in a slot: one of the figure's own such as "hat_2", a picture's path, or "" for nothing. null brings back the
    /// look at rest.
    /// </summary>
    public void SetLook(string slot, string? look) => throw new NotImplementedException();

    /// <summary>A child object that stands on one of the figure's places ("gun1") or slots and moves with it.</summary>
    public SceneObject Anchor(string name) => throw new NotImplementedException();

    public override void Paint(Painter painter, float alpha) { }
}
