using System.Text.Json.Nodes;

namespace Dragonship.Sea;

/// <summary>One wave of a fight: its entries send enemies, each in its own time.</summary>
public sealed class BattleWaveData
{
    readonly List<BattleWaveExecuteData> mBattleWaveExecuteDataList = [];
    List<string> mBattleEnemyList = [], mBattleFormationList = [];

    /// <summary>Its number in the fight, from 1.</summary>
    public int mWaveId { get; private set; } = 1;

    /// <summary>What its script calls it; no rule asks.</summary>
    public string mWaveType { get; private set; } = "";

    /// <summary>Seconds after which the next wave comes although this one is not beaten; 0 = never.</summary>
    public float mMaxDurationTime { get; private set; }
    public float mWaveTimer { get; private set; }
    public bool mIsStart { get; private set; }
    public bool mIsFinish { get; private set; }

    public void SetEnemyString(string? enemies) => mBattleEnemyList = Utils.ParseStrings(enemies);

    public void SetFormationString(string? formations) => mBattleFormationList = Utils.ParseStrings(formations);

    /// <summary>Reads its script, which means the enemies and formations that were set before.</summary>
    public void Init(int wId, JsonObject jo)
    {
        mWaveId = wId;
        mMaxDurationTime = jo.Number("MaxDurationTime");
        mWaveType = jo.Text("WaveTypeId");
        foreach (var written in (jo["ExecuteList"] as JsonArray ?? []).OfType<JsonObject>())
        {
            var entry = new BattleWaveExecuteData();
            entry.Init(written);
            entry.SetBattleEnemyList(mBattleEnemyList);
            entry.SetBattleFormationList(mBattleFormationList);
            mBattleWaveExecuteDataList.Add(entry);
        }
    }

    public void WaveStart() => mIsStart = true;
    public void WaveFinish() => mIsFinish = true;
    public bool IsReachMaxDurationTime() => mMaxDurationTime != 0 && mWaveTimer >= mMaxDurationTime;

    public bool IsAllExecuteFinish()
    {
        foreach (var entry in mBattleWaveExecuteDataList)
            if (!entry.mIsFinish) return false;
        return true;
    }

    /// <summary>Who may come.</summary>
    public IEnumerable<string> Enemies => mBattleWaveExecuteDataList.SelectMany(entry => entry.Enemies);

    /// <summary>How many enemies come in all.</summary>
    public int GetAllEnemyNum() => mBattleWaveExecuteDataList.Sum(entry => entry.GetAllEnemyNum());

    public void BattleUpdate(float time)
    {
        if (!mIsStart || mIsFinish) return;
        mWaveTimer += time;
        foreach (var entry in mBattleWaveExecuteDataList)
        {
            if (entry.IsNeedExecute(mWaveTimer)) entry.StartExecute();
            entry.BattleUpdate(time);
        }
    }
}
