using System.Numerics;

namespace Dragonship.Engine;

/// <summary>What a line of a clip changes. Written from the viewer's side: turns go clockwise, rise goes up, slide goes right.</summary>
enum ClipValue { Turn, Slide, Rise, Scale, Alpha, Look }

/// <summary>A movement of a figure as written in a .clips file.</summary>
sealed class Clip
{
    public required string Name { get; init; }
    public required float Length { get; init; }
    public bool IsLoop { get; init; }

    /// <summary>Seconds in which the figure goes over from the pose before.</summary>
    public float Mix { get; init; } = 0.12f;

    /// <summary>Begins anywhere, so that a crowd does not move in step.</summary>
    public bool IsScattered { get; init; }

    /// <summary>A slot, such as the foam, under which the others disappear.</summary>
    public string Under { get; init; } = "";
    public List<ClipLine> Lines { get; init; } = [];
}

/// <summary>How one value of some slots goes through the clip.</summary>
sealed class ClipLine
{
    public required string[] Slots { get; init; }
    public required ClipValue Value { get; init; }
    public required ClipKey[] Keys { get; init; }

    /// <summary>Its line in the file; 0 when it was taken over from another clip.</summary>
    public int Number { get; init; }

    /// <summary>Seconds by which each further slot follows the one before.</summary>
    public float Lag { get; init; }

    /// <summary>Seconds after which the keys repeat, whatever the clip does; 0 = they go with the clip.</summary>
    public float Every { get; init; }

    /// <summary>The same line with its times multiplied; what repeats on its own keeps its pace.</summary>
    public ClipLine Stretch(float factor) => factor == 1 || Every > 0 ? this : new()
    {
        Slots = Slots,
        Value = Value,
        Lag = Lag * factor,
        Keys = Array.ConvertAll(Keys, key => key with { Time = key.Time * factor }),
    };

    public bool Moves(string slot)
    {
        foreach (var pattern in Slots)
            if (Fits(pattern, slot)) return true;
        return false;
    }

    /// <summary>
    /// Whether a slot is meant: "limb_2" by "limb_2" or "limb_*". An object below a figure is known by its way from there: "Banner/Text"
    /// is meant by "Text" or, where several bear that name, by "Banner/Text".
    /// </summary>
    public static bool Fits(string pattern, string slot)
    {
        var name = slot.AsSpan(pattern.Contains('/') ? 0 : slot.LastIndexOf('/') + 1);
        return pattern.EndsWith('*') ? name.StartsWith(pattern.AsSpan(0, pattern.Length - 1)) : name.SequenceEqual(pattern);
    }

    public Vector2 At(float time, float length, bool isLoop)
    {
        if (Keys.Length == 1) return Keys[0].Value;
        var next = 0;
        while (next < Keys.Length && Keys[next].Time <= time) next++;
        if (next > 0 && next < Keys.Length) return Between(Keys[next - 1], Keys[next], time - Keys[next - 1].Time, Keys[next].Time - Keys[next - 1].Time);
        if (!isLoop) return Keys[next == 0 ? 0 : ^1].Value;

        // From the last key round to the first.
        var last = Keys[^1];
        var gap = length - last.Time + Keys[0].Time;
        var passed = next == 0 ? time + length - last.Time : time - last.Time;
        return gap <= 0 ? last.Value : Between(last, Keys[0], passed, gap);
    }

    /// <summary>The number of the key that holds at a time, for looks.</summary>
    public int KeyAt(float time, bool isLoop)
    {
        var next = 0;
        while (next < Keys.Length && Keys[next].Time <= time) next++;
        return next > 0 ? next - 1 : isLoop ? Keys.Length - 1 : 0;
    }

    static Vector2 Between(in ClipKey from, in ClipKey to, float passed, float gap) =>
        from.Value + (to.Value - from.Value) * to.Ease.At(passed / gap);
}

/// <summary>A value at a time; the ease tells how it is reached from the key before.</summary>
readonly record struct ClipKey(float Time, Vector2 Value, string Look, Ease Ease);
