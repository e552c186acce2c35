/*
 * Sends enemies one interval after another until the duration runs out. The constructor reads the
 * script entry once, formation marks included, and Execute then works from those fields alone.
 * Each call of Execute advances two clocks, elapsed and untilNext; when a send is due,
 * SendFormation puts one drawn enemy on each mark of a formation, or FindPlace picks a single
 * spot. FinishExecute is called when time is up or no further send would fit.
 */
using System.Numerics;
using System.Text.Json.Nodes;

namespace Dragonship.Sea;

/// <summary>Enemies at a steady pace for a while, at places found by a rule.</summary>
sealed class RandomEnemyEntry : BattleWaveExecuteData
{
    const float FarAbove = 13.5f;

    readonly string placeRule;
    readonly float interval, duration, range;

    /// <summary>Where the formation stands, or how high enemies come in.</summary>
    readonly (float Least, float Most) acrossX, acrossY;
    /// <summary>
    /// Needed beside acrossY, which also holds a value when no bounds are written and so cannot
    /// tell the two cases apart.
    /// </summary>
    readonly bool hasHeights;

    /// <summary>The places of each formation that may be drawn.</summary>
    readonly List<Vector2[]> formations = [];
    /// <summary>
    /// Matches formations by index, so both lists must keep the same order and length.
    /// </summary>
    readonly List<int> formationWeights = [];
    /// <summary>
    /// Both start at 0, so the first enemy does not wait for an interval to pass.
    /// </summary>
    float elapsed, untilNext;

    public RandomEnemyEntry(JsonObject entry, List<string> names, string script)
    {
        placeRule = entry.Text("EnemyCreatePosType");
        range = entry.Number("EnemyCreatePosRange");
        duration = entry.Number("ExecuteDurationTime");
        // Turns enemies per minute into seconds between two: a speed of 20 with a coefficient of
        // 1.5 gives 60 / 30 = 2.
        interval = (float)(60 / ((double)entry.Number("EnemyCreateSpeed") * BattleManager.Instance.GetCurDifficultyCreateSpeedCoefficient()));
        hasHeights = entry.Has("EnemyCreateMinPosY") && entry.Has("EnemyCreateMaxPosY");
        (acrossX, acrossY) = (Bounds('X'), Bounds('Y'));
        // The other rules never draw a formation, so their lists stay empty.
        if (placeRule != "Formation") return;

        // Loaded now, so that none comes after its wave was called beaten.
        (var chosen, formationWeights) = entry.Choices("FormationList", "FormationId", names, script);
        // A template that does not load still adds an empty array; skipping it would shift the
        // later formations against their weights.
        foreach (var name in chosen)
            formations.Add([.. (Templates.Load($"Common/Battle/Prefab/WaveFormation/{name}.prefab", script)?.Children ?? [])
                .Select(place => new Vector2(place.LocalPosition.X, place.LocalPosition.Y))]);

        (float, float) Bounds(char axis)
        {
            var (least, most) = ($"EnemyCreateMinPos{axis}", $"EnemyCreateMaxPos{axis}");
            // A range needs both ends written. One end alone is ignored, and the single place
            // serves as both least and most, or 0 if that is missing too.
            if (entry.Has(least) && entry.Has(most)) return (entry.Number(least), entry.Number(most));
            var place = entry.Number("EnemyCreatePos" + axis);
            return (place, place);
        }
    }

    /// <summary>
    /// Worked out from the script before anything is sent: 10 seconds at 3 apart give 3 + 1 = 4, at
    /// about 0, 3, 6 and 9.
    /// </summary>
    public override int GetAllEnemyNum() => (int)(duration / interval) + 1;

    protected override void Execute(float time)
    {
        elapsed += time;
        if (elapsed >= duration)
        {
            FinishExecute();
            return;
        }
        untilNext -= time;
        if (untilNext > 0) return;
        // The overshoot carries over, so uneven ticks do not slow the pace: -0.2 with an interval
        // of 3 becomes 2.8.
        untilNext += interval;
        if (placeRule == "Formation") SendFormation();
        else
        {
            var place = FindPlace();
            Send(DrawEnemy(), place.X, place.Y);
        }
        // Finishes with the last send that fits instead of idling until the duration is over.
        if (interval > duration - elapsed) FinishExecute();
    }

    /// <summary>
    /// Places count from the middle. "Around" takes its height from the script's bounds if there
    /// are any, otherwise 6 to 7 away on either side; an unknown rule gives the middle itself.
    /// </summary>
    Vector2 FindPlace() => placeRule switch
    {
        "Random" => new(RandomHelper.RandomRange(-range, range), RandomHelper.RandomRange(-range, range)),
        "Base" => new(RandomHelper.RandomRange(-8, 8), IsHeads() ? FarAbove : -FarAbove),
        "Around" when hasHeights => new(RandomHelper.RandomRange(-4.5f, 4.5f), RandomHelper.RandomRange(acrossY.Least, acrossY.Most)),
        "Around" => new(RandomHelper.RandomRange(-4.5f, 4.5f), RandomHelper.RandomRange(6f, 7f) * (IsHeads() ? -1 : 1)),
        _ => Vector2.Zero,
    };

    static bool IsHeads() => RandomHelper.RandomRange(1, 100) < 50;

    void SendFormation()
    {
        // Drawn once before the loop, so a formation consists of one kind of enemy.
        var enemy = DrawEnemy();
        var (x, y) = (RandomHelper.RandomRange(acrossX.Least, acrossX.Most), RandomHelper.RandomRange(acrossY.Least, acrossY.Most));
        foreach (var place in RandomHelper.RandomItemByWeights(formations, formationWeights) ?? []) Send(enemy, x + place.X, y + place.Y);
    }
}
