namespace Dragonship.Engine;

/// <summary>
/// A change over time. It starts by itself with the next frame, runs on inactive objects too and ends silently with its target.
/// The values from which it departs are read when it begins to move, not when it is made.
/// </summary>
public abstract class Tween : IWait
{
    internal const float Tiny = 1e-4f; // seconds; frame times are no exact fractions

    internal Tween? Parent;
    internal SceneObject? Owner;
    internal float DelayTime;
    internal int Runs = 1;
    internal LoopKind LoopKind;
    internal Ease Ease;
    internal Curve? Curve;
    internal Action? Ended;
    internal bool IsListed;

    double time; // endless tweens run for hours
    int run;
    bool hasBegun, isFinished;

    protected Tween() => Tweens.Add(this);

    /// <summary>How fast its own clock goes; 1 = real speed.</summary>
    public float TimeScale { get; set; } = 1;
    public bool IsPaused { get; private set; }

    /// <summary>Whether it was completed or killed.</summary>
    public bool IsFinished => isFinished || Parent is { IsFinished: true };

    /// <summary>Seconds of one run.</summary>
    protected internal float Duration { get; protected set; }

    /// <summary>Seconds of its own clock until it ends, delay and all runs included.</summary>
    internal float Length => DelayTime + (Duration <= 0 ? 0 : Runs < 0 ? float.PositiveInfinity : Duration * Runs);

    /// <summary>A number on its way from one value to another.</summary>
    public static Tween Value(float from, float to, float seconds, Action<float> set) => new ValueTween(from, to, seconds, set);

    public void Pause() => IsPaused = true;
    public void Resume() => IsPaused = false;

    /// <summary>Stops where it is and calls nothing.</summary>
    public void Kill() => isFinished = true;

    /// <summary>Runs once more from wherever its targets are now, as if it were new: for what moves again and again.</summary>
    public void Restart()
    {
        Forget();
        Tweens.Add(this);
    }

    /// <summary>Jumps to the end and makes all calls that are left.</summary>
    public void Complete()
    {
        if (IsFinished) return;
        if (Runs < 0) Runs = run + 1;
        MoveTo(Length);
        if (isFinished) return;
        isFinished = true;
        CallEnded();
    }

    bool IWait.IsOver(float frame) => IsFinished;

    /// <summary>Whether everything that it moves is destroyed.</summary>
    internal virtual bool IsOrphan => Owner is { IsDestroyed: true };

    internal virtual void KillFor(object target)
    {
        if (Owner != null && Owner == target) Kill();
    }

    internal void Advance(float frame)
    {
        if (IsOrphan)
        {
            isFinished = true;
            return;
        }
        time += frame * TimeScale;
        if (time >= Length - Tiny) Complete();
        else MoveTo(time);
    }

    /// <summary>Shows the state at a moment of its own clock; time may also go backwards.</summary>
    internal void MoveTo(double moment)
    {
        if (moment < DelayTime && !hasBegun) return;
        if (!hasBegun)
        {
            hasBegun = true;
            Begin();
        }
        var passed = Math.Max(0, moment - DelayTime);
        var last = Duration <= 0 ? 0 : Runs < 0 ? int.MaxValue : Runs - 1;
        var now = Duration <= 0 ? 0 : (int)Math.Min(passed / Duration, last);
        for (; run < now && !isFinished; run++)
        {
            Show(Eased(1));
            if (LoopKind == LoopKind.Restart) Rewind();
        }
        run = now;
        if (!isFinished) Show(Eased(Duration <= 0 ? 1 : (float)Math.Min(passed / Duration - run, 1)));
    }

    internal void CallEnded()
    {
        if (Ended != null) Tweens.Call(Ended, this);
    }

    /// <summary>Puts a step of a looping sequence back to its start.</summary>
    internal void StartOver()
    {
        if (!hasBegun) return;
        run = 0;
        Rewind();
        Show(Eased(0));
    }

    internal virtual void Forget()
    {
        (time, run) = (0, 0);
        hasBegun = isFinished = IsPaused = false;
    }

    /// <summary>Reads the values from which it departs.</summary>
    protected virtual void Begin() { }

    /// <summary>Shows a part of a run; overshooting eases leave the span from 0 to 1.</summary>
    protected abstract void Show(float part);

    /// <summary>Back to the start of a run, without calling anything.</summary>
    protected virtual void Rewind() { }

    float Eased(float part)
    {
        if (LoopKind == LoopKind.Yoyo && (run & 1) == 1) part = 1 - part;
        return Curve?.At(part) ?? Ease.At(part);
    }
}
