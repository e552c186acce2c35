namespace Dragonship.Engine;

/// <summary>One showing of a clip on a track of a <see cref="Figure"/>. Each call of Play makes a new one.</summary>
public sealed class ClipRun
{
    /// <summary>Seconds that an unknown clip takes, so that whoever waits for its end gets it.</summary>
    const float UnknownLength = 0.3f;

    int ends;

    internal ClipRun(string name, Clip? clip, bool isLoop, int track) => (Name, Clip, IsLoop, Track) = (name, clip, isLoop, track);

    public string Name { get; }
    public int Track { get; }
    public bool IsLoop { get; }

    /// <summary>Seconds of one showing.</summary>
    public float Length => Clip?.Length ?? UnknownLength;

    /// <summary>How fast it goes: 1 = as written, 0 = frozen.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>Seconds since its beginning, finished loops included.</summary>
    public float Time { get => (float)Moment; set => Moment = value; }

    /// <summary>Whether it has come to its end; a loop at least once.</summary>
    public bool IsCompleted => ends > 0;

    internal Clip? Clip { get; set; }

    /// <summary>The time again, exact enough for loops that run for hours.</summary>
    internal double Moment { get; private set; }

    /// <summary>Begins anew, as if it had never run.</summary>
    internal void Rewind(double moment) => (Moment, ends) = (moment, 0);

    /// <summary>Moves on; true when an end was passed.</summary>
    internal bool Advance(float time)
    {
        Moment += time * Speed;
        if (ends > 0 && !IsLoop || Moment < (ends + 1) * Length - Tween.Tiny) return false;
        ends = IsLoop ? Math.Max(1, (int)((Moment + Tween.Tiny) / Length)) : 1;
        return true;
    }
}
