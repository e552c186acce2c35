/*
 * Tests the wave scripts against the tables in both directions: every wave must be used by a
 * fight, and every json file under StreamingAssets by a wave. For each wave, Check opens its
 * script and passes the entries to CheckEntry, which tests timing, choices and heights. CheckPlace
 * then looks at the spot of an appointed enemy and, for a boss, at those its skills summon.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>The scripts of the waves.</summary>
sealed class WaveRules : TableRules
{
    // A boss is about four units tall, and his bar lies above him.
    const double HighestBoss = 3.3, HighestFlyer = 4.6;

    protected override void Check()
    {
        var fought = All.Level.Rows.SelectMany(row => Texts(row.Waves)).ToHashSet();
        // A wave that ends even one fight is in this set, also if it stands in the middle of
        // another.
        var last = All.Level.Rows.Select(row => Texts(row.Waves)[^1]).ToHashSet();
        foreach (var row in All.ChapterWave.Rows)
        {
            Must(fought.Contains(row.Id), row, nameof(row.Id), "no fight has this wave");
            if (Open(File(row)) is not { } script) continue;
            // Number can give NaN, for which every comparison is false. The form !(x > 0)
            // therefore reports it too, which x <= 0 would not; the same holds for the tests like
            // it below.
            if (last.Contains(row.Id) && !(script.Number("MaxDurationTime") > 0))
                script.Fault("MaxDurationTime", "the last wave of a fight needs an end, or an enemy out of reach holds it for ever");
            foreach (var entry in script.List("ExecuteList")) CheckEntry(Texts(row.Enemys), Texts(row.Formation).Length, entry);
        }
        var scripts = All.ChapterWave.Rows.Select(File).ToHashSet();
        foreach (var file in ContentFiles.All(".json").Where(file => file.StartsWith("StreamingAssets/") && !scripts.Contains(file)))
            Fault(file, "no wave has this script");
    }

    static string File(Static_ChapterWave_t row) => $"StreamingAssets/{row.WaveMod}.json";

    void CheckEntry(string[] enemies, int formations, CheckedJson entry)
    {
        var type = entry.Text("ExecuteType");
        if (type is not ("AppointEnemy" or "RandomEnemy")) entry.Fault("ExecuteType", "must be AppointEnemy or RandomEnemy, or the wave never ends");
        if (!(entry.Number("ExecuteStartTime") >= 0)) entry.Fault("ExecuteStartTime", "must be a number of seconds");
        // Other types get an empty list of keys, so these two are asked of RandomEnemy only.
        foreach (var key in type == "RandomEnemy" ? ["EnemyCreateSpeed", "ExecuteDurationTime"] : Array.Empty<string>())
            if (!(entry.Number(key) > 0)) entry.Fault(key, "must be above 0");

        var chosen = entry.List("EnemyList").ToList();
        if (!chosen.Exists(choice => choice.Number("Weight") > 0)) entry.Fault("EnemyList", "nobody comes");
        // The script names enemies and formations by their place in the wave's own lists, not by
        // their ids.
        foreach (var choice in chosen) MustBeListed(choice, "EnemyId", enemies.Length, "Enemys");
        foreach (var choice in entry.List("FormationList")) MustBeListed(choice, "FormationId", formations, "Formation");

        var hasBossBar = enemies.Any(id => IsBoss(All.Enemy.GetEnemy(id)));
        // An entry need not have all three heights: a NaN passes MustBeInSight without a fault.
        foreach (var key in (string[])["EnemyCreatePosY", "EnemyCreateMinPosY", "EnemyCreateMaxPosY"]) MustBeInSight(entry, key, entry.Number(key), hasBossBar);
        // Places in the script count from 1, hence the - 1. Only the first choice is looked at.
        if (type == "AppointEnemy" && chosen.Count > 0)
            CheckPlace(All.Enemy.GetEnemy(enemies.ElementAtOrDefault(Utils.IntParseByString(chosen[0].Text("EnemyId")) - 1)), entry);
    }

    static void MustBeListed(CheckedJson choice, string key, int count, string column)
    {
        // With 3 entries the numbers 1 to 3 pass, while 0 and 4 are reported.
        if (Utils.IntParseByString(choice.Text(key)) is var number && (number < 1 || number > count))
            choice.Fault(key, $"{column} of the wave has {count} entries");
        if (!(choice.Number("Weight") > 0)) choice.Fault("Weight", "must be above 0");
    }

    void CheckPlace(Static_Enemy_t? enemy, CheckedJson entry)
    {
        var (x, y) = (entry.Number("EnemyCreatePosX"), entry.Number("EnemyCreatePosY"));
        if (double.IsNaN(x)) entry.Fault("EnemyCreatePosX", "must be a number");
        if (double.IsNaN(y)) entry.Fault("EnemyCreatePosY", "must be a number");
        // Both must be small for a fault: (3, 2) is on the ship, (4, 0) is beside it. A NaN gives
        // no second fault here.
        if (Math.Abs(x) < 4 && Math.Abs(y) < 3) entry.Fault("EnemyCreatePosY", "the enemy would stand on the ship");
        if (enemy == null || !IsBoss(enemy)) return;
        var highest = enemy.AI == "Boss_Plane" ? HighestFlyer : HighestBoss;
        if (y > highest) entry.Fault("EnemyCreatePosY", $"the bars of the screen would cover this boss, who must stand no higher than {highest}");

        // A summoned enemy is placed relative to the boss, so its offset is added to his height: a
        // boss at 3 with an offset of 1 is tested at 4. A skill that did not open adds nobody.
        var skills = Texts(enemy.SkillList).Select(skill => Open($"Common/Data/Skill/Skill_{skill}.asset"));
        foreach (var summon in skills.SelectMany(skill => skill?.Holders("mEnemyId") ?? []))
            MustBeInSight(summon, "mOffsetY", y + summon.Number("mOffsetY"), hasBossBar: true);
    }

    static bool IsBoss(Static_Enemy_t? enemy) => enemy?.Type == (int)EnemyBaseType.Boss;

    // The fight would move such an enemy to the edge of the field, and spoil its formation.
    static void MustBeInSight(CheckedJson holder, string key, double y, bool hasBossBar)
    {
        // The boss bar changes the upper limit only, so the same height can pass in a wave without
        // a boss and fail in one with him.
        var (bottom, top) = (FreeWater.Bottom(FreeWater.WidestView), FreeWater.Top(FreeWater.WidestView, hasBossBar));
        if (y < bottom || y > top) holder.Fault(key, $"the bars of the screen would cover this enemy, who must come up between {bottom:0.0#} and {top:0.0#}");
    }
}
