using System.Numerics;
using System.Text.Json.Nodes;

namespace Dragonship.Sea;

/// <summary>One entry of a wave's script: who comes, when and where.</summary>
public abstract class BattleWaveExecuteData
{
    List<string> enemies = null!;
    List<int> weights = null!;

    /// <summary>Seconds after the wave's begin.</summary>
    public float mExecuteStartTime { get; private set; }
    public bool mIsStart { get; private set; }
    public bool mIsFinish { get; private set; }

    /// <summary>Reads an entry. One of an unknown kind counts as done at once, or its fight would never end.</summary>
    public static BattleWaveExecuteData Read(JsonObject entry, List<string> enemies, List<string> formations, string script)
    {
        BattleWaveExecuteData made = entry.Text("ExecuteType") switch
        {
            "RandomEnemy" => new RandomEnemyEntry(entry, formations, script),
            "AppointEnemy" => new AppointEnemyEntry(entry),
            _ => new NobodyEntry(),
        };
        if (made is NobodyEntry) Log.Error($"StreamingAssets/{script}.json: there is no ExecuteType \"{entry.Text("ExecuteType")}\"");
        made.mExecuteStartTime = entry.Number("ExecuteStartTime");
        (made.enemies, made.weights) = entry.Choices("EnemyList", "EnemyId", enemies, script);
        return made;
    }

    /// <summary>Who may come.</summary>
    public IReadOnlyList<string> Enemies => enemies;

    public abstract int GetAllEnemyNum();

    public bool IsNeedExecute(float curTime) => !mIsStart && curTime >= mExecuteStartTime;
    public void StartExecute() => mIsStart = true;
    public void FinishExecute() => mIsFinish = true;

    public void BattleUpdate(float time)
    {
        if (mIsStart && !mIsFinish) Execute(time);
    }

    protected abstract void Execute(float time);

    protected string? DrawEnemy() => RandomHelper.RandomItemByWeights(enemies, weights);

    protected static void Send(string? enemy, float x, float y)
    {
        if (enemy == null) return;
        BattleManager.Instance.CreateEnemyUnitByConfig(new() { ["EnemyId"] = enemy, ["Position"] = new Vector3(x, y, 0), ["ChapterValueScale"] = 1f });
    }

    sealed class NobodyEntry : BattleWaveExecuteData
    {
        public NobodyEntry() => FinishExecute();
        public override int GetAllEnemyNum() => 0;
        protected override void Execute(float time) { }
    }
}
