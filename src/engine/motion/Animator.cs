namespace Dragonship.Engine;

/// <summary>
/// Chooses the clips of the figure on or below its object by a small state machine, which is a text file beside the figure's clips.
/// Parameters that the machine does not know are ignored. Switched off and on, it begins anew.
/// </summary>
public sealed class Animator : Component
{
    const int MostChanges = 8; // in one frame, should two states send it back and forth

    static readonly Roster<Animator> running = new();

    readonly HashSet<string> set = [];
    readonly Dictionary<string, ClipRun> runs = [];
    StateMachine? machine;
    string? machineOf;
    Figure? figure;
    AnimatorState? state;
    ClipRun? run;

    static Animator() => World.AddSystem(30, "animators", AdvanceAll);

    /// <summary>The machine's file, if it does not lie beside the figure. Without any, every clip is a state.</summary>
    [Content, AssetPath(AssetKind.Text)] public string Machine { get; set; } = "";
    [Content] public float Speed { get; set; } = 1;

    /// <summary>The name of the present state.</summary>
    public string State => state?.Name ?? "";

    /// <summary>How far the state's clip is: 1 = at its first end, 2.5 = in the middle of the third loop.</summary>
    public float NormalizedTime => run == null ? 0 : run.Time / run.Length;

    public void SetBool(string name, bool value)
    {
        if (!value) set.Remove(name);
        else if (States.Knows(name)) set.Add(name);
    }

    public bool GetBool(string name) => set.Contains(name);

    /// <summary>Sets a trigger; it stays set until a change of state uses it.</summary>
    public void SetTrigger(string name) => SetBool(name, true);

    /// <summary>Goes to a state at once and plays it from a part of its clip.</summary>
    public void Play(string name, float normalizedTime = 0)
    {
        if (!States.States.TryGetValue(name, out var next)) next = new(name);
        Enter(next);
        if (run != null) run.Time = normalizedTime * run.Length;
    }

    /// <summary>Back to the first state, all parameters cleared.</summary>
    public void Restart()
    {
        set.Clear();
        if (States.First != null) Enter(States.First);
    }

    protected internal override void OnEnable()
    {
        running.Add(this);
        if (States.First != null) Enter(States.First);
    }

    protected internal override void OnDisable()
    {
        running.Remove(this);
        set.Clear();
        state = null;
    }

    Figure? Moved => figure.IsAlive() ? figure : figure = GetComponentInChildren<Figure>();

    StateMachine States
    {
        get
        {
            var data = Machine.Length > 0 ? Machine : Moved?.Data ?? "";
            if (machine != null && ReferenceEquals(data, machineOf)) return machine;
            machineOf = data;
            return machine = StateMachine.Load(data, this, Machine.Length > 0 ? [Machine] : ClipSet.FilesOf(data, ".animator"));
        }
    }

    static void AdvanceAll(float time)
    {
        var animators = running.Present;
        for (var i = 0; i < animators.Count; i++) animators[i]?.Advance();
    }

    void Advance()
    {
        for (var changes = 0; changes < MostChanges && FindChange() is { } change; changes++)
        {
            foreach (var condition in change.Conditions)
                if (States.IsTrigger(condition.Name)) set.Remove(condition.Name);
            Enter(States.States[change.Target]);
        }
        if (run != null && state != null) run.Speed = Speed * state.Speed;
    }

    AnimatorChange? FindChange()
    {
        if (state is not { IsFinal: true })
            foreach (var change in States.Any.Changes)
                if (change.Target != State && IsOpen(change)) return change;
        if (state == null) return null;
        foreach (var change in state.Changes)
            if (IsOpen(change)) return change;
        return null;
    }

    bool IsOpen(AnimatorChange change)
    {
        foreach (var condition in change.Conditions)
        {
            var holds = condition.IsEnd ? run is not { IsCompleted: false } : set.Contains(condition.Name);
            if (holds != condition.IsWanted) return false;
        }
        return States.States.ContainsKey(change.Target);
    }

    void Enter(AnimatorState next)
    {
        state = next;
        run = Moved?.Play(next.Clip, next.IsLoop, runs.GetValueOrDefault(next.Clip));
        if (run == null) return;
        runs[next.Clip] = run;
        run.Speed = Speed * next.Speed;
    }
}
