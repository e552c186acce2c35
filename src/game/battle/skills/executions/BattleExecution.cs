namespace Dragonship.Battle;

/// <summary>One running job: a skill that is cast, an attack, a task on deck. Its owner advances it once a frame.</summary>
public class BattleExecution
{
    protected Dictionary<string, object>? parameters;

    public bool IsFinish { get; set; }

    /// <summary>Who does it.</summary>
    public BattleBaseObjectData? Creater { get; set; }

    /// <summary>Runs when the job ends by itself, not when it is broken off.</summary>
    public Action? FinishExecutionCallback { get; set; }

    public object? GetParameter(string key) => parameters?.GetValueOrDefault(key);
    public Dictionary<string, object>? GetParameter() => parameters;
    public void SetParameter(Dictionary<string, object>? parameters) => this.parameters = parameters;

    public virtual void Init() { }
    public virtual void StartExecution() { }

    /// <summary>Makes a job that is done ready to be done again, for those that come every second.</summary>
    public virtual void Renew() => IsFinish = false;

    public virtual void FinishExecution()
    {
        IsFinish = true;
        FinishExecutionCallback?.Invoke();
    }

    public virtual void BreakExecution() => IsFinish = true;
    public virtual void BattleUpdate(float time) { }
}
