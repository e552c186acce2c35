using System.Text.Json.Nodes;

namespace Dragonship.Sea;

/// <summary>One wave of a fight: its entries send enemies, each in its own time.</summary>
public sealed class BattleWaveData
{
    readonly List<BattleWaveExecuteData> mBattleWaveExecuteDataList = [];

    public BattleWaveData(int number, JsonObject script, Static_ChapterWave_t row)
    {
        mWaveId = number;
        mMaxDurationTime = script.Number("MaxDurationTime");
        mWaveType = script.Text("WaveTypeId");
        var enemies = Utils.ParseStrings(row.Enemys);
        var formations = Utils.ParseStrings(row.Formation);
        foreach (var entry in script["ExecuteList"] as JsonArray ?? [])
            if (entry is JsonObject one) mBattleWaveExecuteDataList.Add(BattleWaveExecuteData.Read(one, enemies, formations, row.WaveMod));
    }

    /// <summary>Its number in the fight, from 1.</summary>
    public int mWaveId { get; }

    /// <summary>What its script calls it; no rule asks.</summary>
    public string mWaveType { get; }

    /// <summary>Seconds after which the next wave comes although this one is not beaten; 0 = never.</summary>
    public float mMaxDurationTime { get; }
    public float mWaveTimer { get; private set; }
    public bool mIsStart { get; private set; }
    public bool mIsFinish { get; private set; }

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
