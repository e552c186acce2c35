namespace Dragonship.Battle;

/// <summary>One running job: a skill that is cast, an attack, a task on deck. Its owner advances it once a frame.</summary>
public class BattleExecution
{
    bool mIsFinish;
    BattleBaseObjectData? mCreater;
    Action? mFinishExecutionCallback;

    protected Dictionary<string, object>? parameters;

    public bool IsFinish { get => mIsFinish; set => mIsFinish = value; }

    /// <summary>Who does it.</summary>
    public BattleBaseObjectData? Creater { get => mCreater; set => mCreater = value; }

    /// <summary>Runs when the job ends by itself, not when it is broken off.</summary>
    public Action? FinishExecutionCallback { get => mFinishExecutionCallback; set => mFinishExecutionCallback = value; }

    public object? GetParameter(string key) => parameters?.GetValueOrDefault(key);
    public Dictionary<string, object>? GetParameter() => parameters;
    public void SetParameter(Dictionary<string, object>? parameters) => this.parameters = parameters;

    public virtual void Init() { }
    public virtual void StartExecution() { }

    /// <summary>Makes a job that is done ready to be done again, for those that come every second. Who waited for the last time hears nothing more.</summary>
    public virtual void Renew()
    {
        IsFinish = false;
        FinishExecutionCallback = null;
    }

    public virtual void FinishExecution()
    {
        IsFinish = true;
        FinishExecutionCallback?.Invoke();
    }

    public virtual void BreakExecution() => IsFinish = true;
    public virtual void BattleUpdate(float time) { }
}
