/*
 * Plays steps on one time line, held in order of start. Show turns its part into seconds and, by
 * comparing them with the moment shown last, walks the steps forwards or backwards. Each step's
 * tween is moved from here on its own clock, and a mark on the step keeps calls from running twice
 * in one pass.
 */
namespace Dragonship.Engine;

/// <summary>Tweens, pauses and calls in the order of time. A sequence begins with the next frame: build it in one go.</summary>
public sealed class Sequence : Tween
{
    readonly List<Step> steps = [];
    float lastStart;
    float shown;

    struct Step
    {
        public float Start, Length;
        public Tween? Tween;
        public Action? Call;
        public bool IsPast;
    }

    /// <summary>
    /// Steps start at real seconds, so the sequence's own time must run evenly.
    /// </summary>
    public Sequence() => Ease = Ease.Linear;

    /// <summary>Adds a tween after all that is there.</summary>
    public Sequence Append(Tween tween) => Insert(Duration, tween);

    /// <summary>Adds a tween beside the one added last.</summary>
    public Sequence Join(Tween tween) => Insert(lastStart, tween);

    /// <summary>Adds a tween at a time of the sequence. One without an end runs once here.</summary>
    public Sequence Insert(float at, Tween tween)
    {
        tween.Parent = this;
        // An endless step would make the length infinite. Length is copied below, so delay, runs
        // and time scale must be set before inserting.
        if (tween.Runs < 0) tween.Runs = 1;
        return Add(new() { Start = at, Length = tween.Length / tween.TimeScale, Tween = tween });
    }

    /// <summary>A pause at the end.</summary>
    public Sequence Interval(float seconds)
    {
        // After a 1 s tween and a 0.5 s pause, Join starts at 1, Append at 1.5.
        lastStart = Duration;
        Duration += seconds;
        return this;
    }

    /// <summary>Calls after all that is there.</summary>
    public Sequence Call(Action call) => Call(Duration, call);

    /// <summary>Calls at a time of the sequence.</summary>
    public Sequence Call(float at, Action call) => Add(new() { Start = at, Call = call });

    internal override bool IsOrphan
    {
        get
        {
            if (base.IsOrphan) return true;
            var hasTarget = false;
            foreach (var step in steps)
            {
                // Calls and ownerless values have no target, so they neither keep the sequence
                // alive nor end it.
                if (step.Tween is null or ValueTween { Owner: null }) continue;
                if (!step.Tween.IsOrphan) return false;
                hasTarget = true;
            }
            return hasTarget;
        }
    }

    internal override void KillFor(object target)
    {
        base.KillFor(target);
        foreach (var step in steps) step.Tween?.KillFor(target);
    }

    internal override void Forget()
    {
        base.Forget();
        for (var i = 0; i < steps.Count; i++)
        {
            // Unlike Rewind, this makes steps read their start values again.
            steps[i].Tween?.Forget();
            Mark(i, isPast: false);
        }
        shown = 0;
    }

    protected override void Show(float part)
    {
        var now = Math.Clamp(part, 0, 1) * Duration;
        if (now < shown) ShowBackwards(now);
        else ShowForwards(now);
        shown = now;
    }

    protected override void Rewind()
    {
        // Last to first, so that where steps share a property the earliest one's start value
        // remains.
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            steps[i].Tween?.StartOver();
            Mark(i, isPast: false);
        }
        shown = 0;
    }

    void ShowForwards(float now)
    {
        for (var i = 0; i < steps.Count && steps[i].Start <= now + Tiny; i++)
        {
            var step = steps[i];
            if (step.IsPast) continue;
            var isOver = step.Start + step.Length <= now + Tiny;
            // A call has length 0, so it is past once reached.
            if (isOver) Mark(i, isPast: true);
            if (step.Call != null) Tweens.Call(step.Call, this);
            else if (step.Tween is { IsOrphan: false, IsFinished: false } tween)
            {
                // A frame that oversteps the end still lands exactly on it.
                tween.MoveTo(isOver ? tween.Length : (now - step.Start) * tween.TimeScale);
                if (isOver) tween.CallEnded();
            }
            // A call may have killed the sequence; later steps must then not run.
            if (IsFinished) return;
        }
    }

    void ShowBackwards(float now)
    {
        for (var i = steps.Count - 1; i >= 0 && !IsFinished; i--)
        {
            var step = steps[i];
            // Steps that end before this moment stay past and untouched.
            if (step.Start + step.Length < now) continue;
            if (step.Call != null)
            {
                // A call at 2 runs again when time falls from 2.1 to 1.9, then is open for the
                // next forward pass.
                if (step.IsPast) Tweens.Call(step.Call, this);
            }
            else if (step.Tween is { IsOrphan: false, IsFinished: false } tween) tween.MoveTo(Math.Max(0, now - step.Start) * tween.TimeScale);
            Mark(i, isPast: false);
        }
    }

    void Mark(int i, bool isPast)
    {
        // Steps are structs: the changed copy must be written back.
        var step = steps[i];
        step.IsPast = isPast;
        steps[i] = step;
    }

    Sequence Add(in Step step)
    {
        // Steps with equal starts keep the order in which they were added.
        var at = steps.Count;
        while (at > 0 && steps[at - 1].Start > step.Start) at--;
        steps.Insert(at, step);
        if (step.Tween != null) lastStart = step.Start;
        Duration = Math.Max(Duration, step.Start + step.Length);
        return this;
    }
}
