/*
 * Works out a figure's pose from its running clips and shows it, by painting the slots of a
 * picture or by moving objects. SetData only drops the rig; the next read of Rig loads another and
 * clears what hung on the old one. Paint and UpdatePlaces both go through ArrangePose, which poses
 * the joints anew and then arranges them. In a picture, joint 0 is the whole figure and slot i is
 * joint i + 1, an offset that looks, anchors and painting share.
 */
using System.Numerics;

namespace Dragonship.Engine;

// How the figure stands and how it is painted. The pose is worked out only when somebody looks at it.
public sealed partial class Figure
{
    const float Far = 1e5f;

    /// <summary>
    /// Shared by all figures and set to 0 when the world resets, so the same order of draws gives
    /// the same values again: 0.618, 0.236, 0.854.
    /// </summary>
    static uint scattered;

    Rig? rig;
    Pose? pose;
    (Sprite? Sprite, bool IsSet)[] looks = [];
    /// <summary>
    /// Set only for a rig made of objects; jointMoves and rests run parallel to it.
    /// </summary>
    List<SceneObject>? joints;
    Vector2[]? jointMoves;
    JointRest[]? rests;
    /// <summary>
    /// A slot is kept as its joint with a zero place, a named place as joint 0 with its pixels.
    /// </summary>
    List<(SceneObject Object, int Joint, Vector2 Place)>? anchors;
    Figure? nearHalf;
    double age;
    /// <summary>
    /// Time since the transition began and its whole length; length 0 means none.
    /// </summary>
    float mixed, mixLength;
    long posedAt = -1;

    /// <summary>An object's own state, to which the clips add.</summary>
    readonly record struct JointRest(float Rotation, Vector2 Scale, float Alpha, IFaded? Group, ITinted? Tinted);

    Rig Rig => rig ??= LoadRig();

    /// <summary>Exchanges the whole figure. What plays goes on with the clips of the new one.</summary>
    public void SetData(string path)
    {
        if (path == data) return;
        data = path;
        rig = null;
        // The transition cannot go on, since LoadRig throws away the pose that it started from.
        mixLength = 0;
        foreach (var run in runs)
            if (run != null) run.Clip = Rig.Clips.Find(run.Name);
    }

    /// <summary>
    /// Shows something else in a slot: another look of its own ("hat_2"), one of another figure ("Common/Battle/Crew/cook#hat"), any
    /// picture by its path, or "" for nothing. null brings back the look at rest.
    /// </summary>
    public void SetLook(string slot, string? look)
    {
        // Paint takes the looks from the main figure, so a look kept here would not be seen.
        if (NearHalfOf != null)
        {
            NearHalfOf.SetLook(slot, look);
            return;
        }
        var at = FindSlot(Rig.Data, slot);
        if (at < 0)
        {
            ReportMissing("slot", slot, Rig.Data?.Slots.Select(s => s.Name) ?? []);
            return;
        }
        if (looks.Length == 0) looks = new (Sprite?, bool)[Rig.JointCount];
        // A default entry is not set and lets the look at rest through, while (null, true) hides
        // the slot. If FindLook fails, the entry stays as it was.
        if (look == null) looks[at + 1] = default;
        else if (look.Length == 0) looks[at + 1] = (null, true);
        else if (FindLook(Rig.Data!.Slots[at], look, out var sprite)) looks[at + 1] = (sprite, true);
    }

    /// <summary>Puts an object below the figure on the place ("gun1") or slot of its name, with which it moves from now on.</summary>
    public void Pin(SceneObject anchor)
    {
        anchors ??= [];
        var slot = FindSlot(Rig.Data, anchor.Name);
        if (slot >= 0) anchors.Add((anchor, slot + 1, Vector2.Zero));
        else if (Rig.Data?.Anchors.TryGetValue(anchor.Name, out var place) == true) anchors.Add((anchor, 0, place));
        else ReportMissing("place", anchor.Name, Rig.Data?.Anchors.Keys ?? []);
        // Places the object at once instead of at the next step of the figures.
        UpdatePlaces();
    }

    public override void Paint(Painter painter, float alpha)
    {
        // A near half borrows pose, clips and looks, but keeps its own object, colour, effects and
        // mirroring.
        var source = NearHalfOf.IsAlive() ? NearHalfOf : this;
        if (source.Rig.Data is not { } figure) return;
        var places = source.ArrangePose();
        var poses = source.pose!.Joints;
        // The left matrix works first: picture pixels, then object, then world.
        var toWorld = PixelsToObject(figure) * Object.ToWorldMatrix;
        var only = Slot.Length > 0 ? FindSlot(figure, Slot) : -1;
        if (only >= 0) toWorld = Matrix3x2.CreateTranslation(-figure.Slots[only].Pivot) * toWorld;
        alpha *= poses[0].Alpha * Color.A;
        if (alpha <= 0) return;
        // Only the clip on track 0 can name a surface; -1 means that nothing is cut.
        var surface = source.runs[0]?.Clip is { Under.Length: > 0 } clip ? FindSlot(figure, clip.Under) : -1;
        var depth = surface < 0 ? 0 : HeightOf(figure.Slots[surface], places[surface + 1] * toWorld);
        for (var i = 0; i < figure.Slots.Count; i++)
        {
            var slot = figure.Slots[i];
            // The near half paints only extra slots. The main figure leaves those out while a near
            // half is attached, and otherwise paints them itself.
            if (slot.Extra ? source == this && nearHalf != null : source != this) continue;
            if (only >= 0 && !HangsOn(figure, i, only)) continue;
            ref readonly var joint = ref poses[i + 1];
            if (joint.Alpha <= 0) continue;
            // A clip's look goes before one from SetLook, and that before the look at rest. A null
            // from either of the first two hides the slot.
            var sprite = joint.HasLook ? joint.Look : source.looks.Length > 0 && source.looks[i + 1].IsSet ? source.looks[i + 1].Sprite : slot.Look;
            if (sprite == null) continue;
            // Cuts what is drawn before the surface, except the slot it hangs on: with the surface
            // at 3 and its parent 0, slots 1 and 2 are cut.
            var isCut = i < surface && i != figure.Slots[surface].Parent;
            if (isCut) painter.PushClip(new(-Far, depth), new(Far));
            painter.Whole(sprite, places[i + 1] * toWorld, -sprite.Origin, sprite.Size - sprite.Origin, Color.WithAlpha(alpha * joint.Alpha), effects);
            if (isCut) painter.PopClip();
        }
    }

    // Low enough to hide the cut behind the picture, high enough that nothing looks out below it.
    static float HeightOf(FigureSlot slot, in Matrix3x2 place) =>
        slot.Look is { } look ? Vector2.Transform(new(0, look.Size.Y * 0.35f - look.Origin.Y), place).Y : place.M32;

    Matrix3x2 PixelsToObject(FigureData figure)
    {
        var scale = 1f;
        var shift = Vector2.Zero;
        if (Object.Rect is not { } rect) scale = 1 / SpriteRenderer.PixelsPerUnit;
        else if (Fit)
        {
            var size = figure.Max - figure.Min;
            // The tighter side decides, so nothing is stretched: 200 by 100 pixels in a square of
            // 100 give 0.5.
            scale = Math.Min(rect.Width / size.X, rect.Height / size.Y);
            shift = (rect.LocalMin + rect.LocalMax) / 2 - (figure.Min + figure.Max) / 2 * scale;
        }
        return new(Mirrored ? -scale : scale, 0, 0, scale, shift.X, shift.Y);
    }

    ReadOnlySpan<Matrix3x2> ArrangePose()
    {
        UpdatePose();
        return pose!.Arrange();
    }

    void UpdatePose()
    {
        pose ??= new(Rig);
        posedAt = World.FrameCount;
        // Order matters: each pose starts from rest, then come the constant clip, track 0, and
        // track 1 over it. Blending comes last, as it needs the finished pose.
        pose.Rest();
        if (Rig.Clips.Always is { } always) pose.Apply(always, age);
        foreach (var run in runs)
            if (run?.Clip is { } clip) pose.Apply(clip, run.Moment);
        if (mixed < mixLength) pose.Blend(mixed / mixLength);
    }

    // The pose before counts only if somebody has just seen it.
    void StartMixing(Clip clip)
    {
        (mixed, mixLength) = (0, 0);
        // Without a pose from this frame or the last, or without a mix time, the new clip shows at
        // once.
        if (pose == null || posedAt < World.FrameCount - 1 || clip.Mix <= 0) return;
        // Must come before the next UpdatePose, which puts the pose back to rest.
        pose.Keep();
        mixLength = clip.Mix;
    }

    void UpdatePlaces()
    {
        // Comes first, because MoveObjects reads the joints that this call works out.
        var places = ArrangePose();
        if (joints != null) MoveObjects();
        if (anchors == null) return;
        var toObject = Rig.Data is { } figure ? PixelsToObject(figure) : Matrix3x2.Identity;
        foreach (var (anchor, joint, place) in anchors)
            if (!anchor.IsDestroyed) anchor.LocalPosition = new(Vector2.Transform(place, places[joint] * toObject), anchor.LocalPosition.Z);
    }

    // Code and layouts may place the objects meanwhile, so only the change of each move is added.
    void MoveObjects()
    {
        for (var i = Rig.MovesWhole ? 0 : 1; i < joints!.Count; i++)
        {
            if (joints[i].IsDestroyed) continue;
            ref readonly var joint = ref pose!.Joints[i];
            var target = joints[i];
            // If the clip's move goes from 10 to 12, only 2 is added, so a shift by other code in
            // between survives.
            var change = joint.Move - jointMoves![i];
            if (change != Vector2.Zero) target.LocalPosition += new Vector3(target.Parent?.Rect == null ? change / SpriteRenderer.PixelsPerUnit : change, 0);
            jointMoves[i] = joint.Move;
            var rest = rests![i];
            // Rotation and scale, unlike the place, are set from the state at rest, so other
            // code's changes to them are overwritten.
            if (target.LocalRotation != rest.Rotation - joint.Turn) target.LocalRotation = rest.Rotation - joint.Turn;
            if (target.LocalScale != rest.Scale * joint.Scale) target.LocalScale = rest.Scale * joint.Scale;
            // A group goes before a tint, and of a tint only the alpha changes.
            if (rest.Group != null) rest.Group.Alpha = rest.Alpha * joint.Alpha;
            else if (rest.Tinted != null) rest.Tinted.Color = rest.Tinted.Color.WithAlpha(rest.Alpha * joint.Alpha);
        }
    }

    Rig LoadRig()
    {
        pose = null;
        looks = [];
        joints = null;
        // A start of its own for each figure keeps their constant clips out of step.
        age = Scatter() * 60;
        if (data.Length > 0) return Rig.OfFigure(data, Clips, this);
        var made = Rig.OfObjects(Object, Clips, joints = []);
        jointMoves = new Vector2[joints.Count];
        // Taken before a clip has moved anything through this rig; later changes to the objects do
        // not alter it.
        rests = joints.Select(RestOf).ToArray();
        return made;
    }

    JointRest RestOf(SceneObject joint)
    {
        var group = joint.GetComponent<IFaded>();
        // A figure is tinted itself and must not take its own colour for that of a joint.
        var tinted = joint.Components.OfType<ITinted>().FirstOrDefault(component => component != this);
        return new(joint.LocalRotation, joint.LocalScale, group?.Alpha ?? tinted?.Color.A ?? 1, group, tinted);
    }

    /// <summary>
    /// True with a null sprite is a valid answer: a known look that shows nothing.
    /// </summary>
    bool FindLook(FigureSlot slot, string look, out Sprite? sprite)
    {
        if (look == slot.Name)
        {
            sprite = slot.Look;
            return true;
        }
        if (slot.Looks.TryGetValue(look, out sprite)) return true;
        if (look.IndexOf('#') is > 0 and var sign)
        {
            var other = Assets.LoadFigure(look[..sign], this);
            var name = look[(sign + 1)..];
            // The candidate is known to have the name, so the inner call ends at one of its first
            // two checks.
            foreach (var candidate in other?.Slots ?? [])
                if (name == candidate.Name || candidate.Looks.ContainsKey(name)) return FindLook(candidate, name, out sprite);
        }
        else if (look.Contains('/')) return (sprite = Assets.LoadSprite(look, this)) != null;
        ReportMissing("look", look, slot.Looks.Keys);
        return false;
    }

    static int FindSlot(FigureData? figure, string name)
    {
        for (var i = 0; i < (figure?.Slots.Count ?? 0); i++)
            if (figure!.Slots[i].Name == name) return i;
        return -1;
    }

    /// <summary>
    /// A slot counts as hanging on itself. The parents must end at -1, or the walk might not stop.
    /// </summary>
    static bool HangsOn(FigureData figure, int slot, int other)
    {
        while (slot != other && slot >= 0) slot = figure.Slots[slot].Parent;
        return slot == other;
    }

    // 0 to 1, evenly spread. The game's dice stay untouched: looks must not change what happens.
    static float Scatter() => ++scattered * 0.618034f % 1;
}
