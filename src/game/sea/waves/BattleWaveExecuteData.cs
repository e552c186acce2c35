/*
 * Turns one script entry into enemies over time. Init reads the entry, then BattleWaveData hands
 * over the wave's name lists, which the draws need. Once the wave's clock reaches the start time
 * it calls StartExecute, and BattleUpdate does the work from then on. A random entry sends an
 * enemy or a formation per interval until its duration runs out, an appointed one sends a single
 * enemy. Both end in FinishExecute, whose flag the wave polls.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace Dragonship.Sea;

/// <summary>One entry of a wave's script: enemies at a steady pace for a while, or one at a given place.</summary>
public sealed partial class BattleWaveExecuteData
{
    const string RandomEnemy = "RandomEnemy", AppointEnemy = "AppointEnemy";

    /// <summary>
    /// Kept whole after Init, because HasBounds and DrawAlong read the position bounds from it at
    /// each send.
    /// </summary>
    JsonObject entry = [];
    string mExecuteType = "";
    float mExecuteTimer, mExecuteDurationTime, mCreateEnemyInterval, mCreateEnemyTimer;

    /// <summary>Who may come, each by his place in the wave's list, from 1.</summary>
    List<string> mEnemyIdList = [];
    /// <summary>
    /// Runs parallel to mEnemyIdList: the weight at an index belongs to the place at that index.
    /// </summary>
    List<int> mEnemyIdWeightList = [];

    /// <summary>
    /// The wave's own lists, held by reference and set after Init; until then no place resolves to
    /// a name.
    /// </summary>
    List<string> mBattleEnemyList = [], mBattleFormationList = [];

    /// <summary>Seconds after the wave's begin.</summary>
    public float mExecuteStartTime { get; private set; }

    public bool mIsStart { get; private set; }
    public bool mIsFinish { get; private set; }

    /// <summary>Who may come.</summary>
    public IEnumerable<string> Enemies => mEnemyIdList.Select(place => WaveScripts.NameAt(place, mBattleEnemyList)).OfType<string>();

    public void Init(JsonObject jo)
    {
        entry = jo;
        mExecuteType = jo.Text("ExecuteType");
        mExecuteStartTime = jo.Number("ExecuteStartTime");
        InitDetailedData();
    }

    void InitDetailedData()
    {
        (mEnemyIdList, mEnemyIdWeightList) = entry.Choices("EnemyList", "EnemyId");
        switch (mExecuteType)
        {
            case RandomEnemy:
                // The script gives enemies per minute, the field holds seconds between two: a
                // speed of 30 with a coefficient of 1 gives 60 / 30 = 2.
                mCreateEnemyInterval = (float)(60 / ((double)entry.Number("EnemyCreateSpeed") * BattleManager.Instance.GetCurDifficultyCreateSpeedCoefficient()));
                mExecuteDurationTime = entry.Number("ExecuteDurationTime");
                mEnemyCreatePosType = entry.Text("EnemyCreatePosType");
                mEnemyCreatePosRange = entry.Number("EnemyCreatePosRange");
                (mFormationIdList, mFormationIdWeightList) = entry.Choices("FormationList", "FormationId");
                break;
            case AppointEnemy:
                (mEnemyCreatePosX, mEnemyCreatePosY) = (entry.Number("EnemyCreatePosX"), entry.Number("EnemyCreatePosY"));
                break;
            default:
                Complain($"there is no ExecuteType \"{mExecuteType}\"");
                FinishExecute(); // or its fight would never end
                break;
        }
    }

    public void SetBattleEnemyList(List<string> list) => mBattleEnemyList = list;

    public void SetBattleFormationList(List<string> list) => mBattleFormationList = list;

    /// <summary>
    /// A forecast from the script, not a tally of those sent. The first enemy comes without
    /// waiting, hence the 1: 9 seconds at 2 seconds apart give 4 + 1 = 5.
    /// </summary>
    public int GetAllEnemyNum() => mExecuteType switch
    {
        RandomEnemy => (int)(mExecuteDurationTime / mCreateEnemyInterval) + 1,
        AppointEnemy => 1,
        _ => 0,
    };

    /// <summary>
    /// Compares with the wave's clock, not the entry's own; mIsStart keeps an entry from being
    /// started again on later ticks.
    /// </summary>
    public bool IsNeedExecute(float curTime) => !mIsStart && curTime >= mExecuteStartTime;

    public void StartExecute() => mIsStart = true;

    public void FinishExecute() => mIsFinish = true;

    public void BattleUpdate(float time)
    {
        // The wave ticks its entries whether or not they are due, so waiting and finished ones are
        // turned away here.
        if (!mIsStart || mIsFinish) return;
        mExecuteTimer += time;
        if (mExecuteType == RandomEnemy) UpdateExecuteRandomEnemy(time);
        else UpdateExecuteAppointEnemy(time);
    }

    void UpdateExecuteRandomEnemy(float time)
    {
        // Checked before sending, so a tick that reaches the end of the duration sends nothing
        // more.
        if (mExecuteTimer >= mExecuteDurationTime)
        {
            FinishExecute();
            return;
        }
        mCreateEnemyTimer -= time;
        if (mCreateEnemyTimer > 0) return;
        // Adding the interval instead of resetting keeps the pace: at 2 seconds apart, a timer of
        // -0.5 becomes 1.5. A tick sends once at most; what a long tick leaves owing is made up on
        // the next ones.
        mCreateEnemyTimer += mCreateEnemyInterval;
        if (mEnemyCreatePosType == "Formation") SendFormation();
        else Send(FindPlace(), DrawEnemy());
        // Ends early when no further send fits. With 9 seconds, 2 apart and 8.1 gone, 2 is more
        // than 0.9, so the wave need not wait out the rest.
        if (mCreateEnemyInterval > mExecuteDurationTime - mExecuteTimer) FinishExecute();
    }

    void UpdateExecuteAppointEnemy(float time)
    {
        Send(new(mEnemyCreatePosX, mEnemyCreatePosY), DrawEnemy());
        FinishExecute();
    }

    string? DrawEnemy() => Draw("EnemyId", mEnemyIdList, mEnemyIdWeightList, mBattleEnemyList);

    /// <summary>
    /// Draws a place by weight and looks it up in names, counting from 1: place "2" means names[1].
    /// Null comes back when nothing was drawn or the list has no such place; only the latter is
    /// logged.
    /// </summary>
    static string? Draw(string key, List<string> places, List<int> weights, List<string> names)
    {
        if (RandomHelper.RandomItemByWeights(places, weights) is not { } place) return null;
        var name = WaveScripts.NameAt(place, names);
        if (name == null) Complain($"{key} {place}, but the wave has {names.Count}");
        return name;
    }

    static void Send(Vector2 place, string? enemy)
    {
        // A failed draw ends here, so callers can pass its result on unchecked.
        if (enemy == null) return;
        BattleManager.Instance.CreateEnemyUnitByConfig(new() { ["EnemyId"] = enemy, ["Position"] = new Vector3(place, 0), ["ChapterValueScale"] = 1f });
    }

    static void Complain(string fault) => Log.Error($"A wave of level {BattleManager.Instance.CurSelectChapter}: {fault}");
}
