using System.Numerics;

namespace Dragonship.Engine;

/// <summary>
/// The joints that clips can move: joint 0 is the whole figure, the others are its slots. Shared by all figures of the same data.
/// </summary>
sealed class Rig
{
    /// <summary>The name of joint 0 in clips.</summary>
    public const string Whole = "all";

    static readonly Dictionary<(string, string), Rig> shared = [];

    readonly Dictionary<Clip, BoundLine[]> bound = [];
    readonly string[] names;

    static Rig() => Assets.OnForget(shared.Clear);

    Rig(FigureData? data, string[] names, ClipSet clips)
    {
        (Data, this.names, Clips) = (data, names, clips);
        if (data != null) Order = InOrder(data.Slots);
    }

    public FigureData? Data { get; }
    public ClipSet Clips { get; }
    public int JointCount => names.Length;

    /// <summary>Whether any clip moves the whole; if none does, code may turn and stretch it.</summary>
    public bool MovesWhole { get; private init; }

    /// <summary>The slots' numbers, parents first.</summary>
    public int[] Order { get; } = [];

    /// <summary>The rig of a picture. <paramref name="clips"/> names a file of clips; "" = those that lie beside the picture.</summary>
    public static Rig OfFigure(string path, string clips, object asker)
    {
        if (shared.TryGetValue((path, clips), out var known)) return known;
        var data = Assets.LoadFigure(path, asker);
        var names = new List<string> { Whole };
        if (data != null) names.AddRange(data.Slots.Select(slot => slot.Name));
        var set = clips.Length > 0 ? ClipSet.FromFile(clips, asker) : ClipSet.ForFigure(data?.Path ?? path, asker);
        return shared[(path, clips)] = new(data, names.ToArray(), set);
    }

    /// <summary>A rig whose joints are objects: <paramref name="top"/> and those below it that the clips name.</summary>
    public static Rig OfObjects(SceneObject top, string clips, List<SceneObject> joints)
    {
        var set = clips.Length > 0 ? ClipSet.FromFile(clips, top) : ClipSet.ForFigure("", top);
        var lines = set.All.Append(set.Always).SelectMany(clip => clip?.Lines ?? []).ToList();
        var names = new List<string> { Whole };
        joints.Add(top);
        Gather(top, "");
        return new(null, names.ToArray(), set) { MovesWhole = lines.Exists(line => line.Moves(Whole)) };

        void Gather(SceneObject below, string way)
        {
            foreach (var child in below.Children)
            {
                var name = way + child.Name;
                if (lines.Exists(line => line.Moves(name)))
                {
                    names.Add(name);
                    joints.Add(child);
                }
                Gather(child, name + "/");
            }
        }
    }

    /// <summary>The clip's lines with the joints that they move.</summary>
    public BoundLine[] Bind(Clip clip)
    {
        if (bound.TryGetValue(clip, out var known)) return known;
        var lines = new List<BoundLine>();
        foreach (var line in clip.Lines)
        {
            var delay = 0f;
            for (var joint = 0; joint < names.Length; joint++)
            {
                if (!line.Moves(names[joint])) continue;
                lines.Add(new(line, joint, delay, line.Value == ClipValue.Look ? LooksOf(line, joint) : []));
                delay += line.Lag;
            }
        }
        return bound[clip] = lines.ToArray();
    }

    Sprite?[] LooksOf(ClipLine line, int joint)
    {
        var slot = joint > 0 ? Data?.Slots[joint - 1] : null;
        return line.Keys.Select(key => slot == null ? null : key.Look == slot.Name ? slot.Look : slot.Looks.GetValueOrDefault(key.Look)).ToArray();
    }

    static int[] InOrder(IReadOnlyList<FigureSlot> slots)
    {
        var order = new List<int>();
        for (var i = 0; i < slots.Count; i++) Add(i);
        return order.ToArray();

        void Add(int slot)
        {
            if (order.Contains(slot)) return;
            if (slots[slot].Parent >= 0) Add(slots[slot].Parent);
            order.Add(slot);
        }
    }
}

/// <summary>A line of a clip for one joint, with the sprites of its looks.</summary>
readonly record struct BoundLine(ClipLine Line, int Joint, float Delay, Sprite?[] Looks);

/// <summary>Where a joint stands beside its place at rest.</summary>
struct JointPose
{
    public float Turn;
    public Vector2 Move;
    public Vector2 Scale;
    public float Alpha;
    public Sprite? Look;
    public bool HasLook;
}
