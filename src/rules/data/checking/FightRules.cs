/*
 * Tests that fights, their waves and their bosses agree with the seas, routes and dungeons that
 * use them. Check runs the levels first, then the bosses of the seas, events, enemies, dungeons
 * and the effect files; the steps share no state and could run in any order. CheckBosses and
 * CheckDungeons both rely on FindBoss, which follows a level to its last wave and that wave's
 * first enemy, and compare what they find with the names and pictures written in their own tables.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>Fights, bosses, dungeons and what happens on board.</summary>
sealed class FightRules : TableRules
{
    /// <summary>
    /// Holds for both sides of a dungeon of waves: its reward stages and the waves of its level.
    /// </summary>
    const int DungeonWaves = 10;

    // The sea asks for these by name.
    const string Effects = "BaoZha BattleLose BossStart DaShengJi EffectJiaXue FightStart Particle1 PengRen XiaoShengJi";

    protected override void Check()
    {
        CheckLevels();
        CheckBosses();
        foreach (var row in All.Event.Rows)
        {
            // Reads as (Id is 8) == (Type is 0), so both must be true or both false: event 8 with
            // type 1 fails, and so does event 3 with type 0.
            Must(row.Id == 8 == (row.Type == 0), row, nameof(row.Type), "must be 1 at sea or 2 in fights; only the repair (8) has 0");
            Must(Texts(row.FinishRewardIDs).Length <= 1, row, nameof(row.FinishRewardIDs), "only one reward can be given");
        }
        // The names are compared exactly, so a new behaviour must be added here before a row may
        // use it.
        foreach (var row in All.Enemy.Rows)
            Must(row.AI is "Normal" or "NotMove" or "AttackAndMove" or "Boss_Plane" or "Boss_Monkey" or "Boss_Ship" or "Boss_UFO",
                row, nameof(row.AI), "no enemy behaves like this");
        CheckDungeons();
        foreach (var file in Effects.Split(' ').Select(name => $"Common/Battle/Prefab/{name}.prefab"))
            if (!Assets.HasText(file)) Fault(file, "is missing");
    }

    void CheckLevels()
    {
        // Collects the levels that the seas use, to be set against those of routes, elite routes
        // and dungeons below.
        var main = All.Chapter.Rows.SelectMany(row => Ints(row.BattleLevelID)).ToHashSet();
        var other = All.SailEventLevel.Rows.SelectMany(row => Ints(row.BattleLevelID).Concat(Ints(row.EliteBattleLevelID)))
            .Concat(All.Dungeon.Rows.Select(row => row.LevelID)).ToHashSet();
        foreach (var row in All.Level.Rows)
        {
            // Two truth values that must differ: a level in both sets fails, and so does one that
            // nothing uses.
            Must(main.Contains(row.Id) != other.Contains(row.Id),
                row, nameof(row.Id), "must be either a fight of a sea, or one of a route or dungeon");
            // The first factor must be the very text 1, so 1.0 fails. A level of 10 waves may have
            // three factors, but not eleven.
            MustGrow(row, nameof(row.EnemyWavesHPkPower), row.EnemyWavesHPkPower);
            MustGrow(row, nameof(row.EnemyWavesAtkPower), row.EnemyWavesAtkPower);
            MustGrow(row, nameof(row.EnemyWavesSpeedPower), row.EnemyWavesSpeedPower);
            MustGrow(row, nameof(row.WaveSpeedPower), row.WaveSpeedPower);
            MustGrow(row, nameof(row.EnemyWavesCreateSpeedPower), row.EnemyWavesCreateSpeedPower);
        }
    }

    // Wave n has the factor of the first n entries.
    void MustGrow(Static_Level_t row, string column, string cell) =>
        Must(Texts(cell) is ["1", ..] factors && factors.Length <= Texts(row.Waves).Length,
            row, column, "must begin with 1 and have no more entries than waves");

    void CheckBosses()
    {
        foreach (var row in All.Chapter.Rows)
        {
            // The boss stands in the last fight of the sea, so a chapter must list at least one
            // level. If the last wave does not open with a boss, FindBoss gives null and the
            // portrait counts as wrong.
            Must(FindBoss(Ints(row.BattleLevelID)[^1])?.Icon == row.BossAvatar,
                row, nameof(row.BossAvatar), "must be the portrait of the boss who comes first in the last wave");
            // Upper and lower case may differ here, while the portrait above must match exactly.
            Must(string.Equals(row.BossIcon, row.BossAvatar, StringComparison.OrdinalIgnoreCase),
                row, nameof(row.BossIcon), "shows another boss than BossAvatar");
            // The count includes the row itself. Two seas with the same boss are both reported.
            Must(All.Chapter.Rows.Count(other => other.BossAvatar == row.BossAvatar) == 1,
                row, nameof(row.BossAvatar), "every sea has a boss of its own");
        }
    }

    /// <summary>The boss who comes first in the last wave.</summary>
    static Static_Enemy_t? FindBoss(int level)
    {
        // A missing level or wave ends in an empty list instead of an exception, so callers get
        // null and report it at their own row.
        var waves = All.Level.GetChapter(level)?.Waves ?? "";
        var enemies = All.ChapterWave.GetChapterWave(Texts(waves).LastOrDefault("")) is { } wave ? Texts(wave.Enemys) : [];
        // Only the first enemy is looked at: a wave that brings its boss second gives null, as
        // does a first enemy of another type.
        return All.Enemy.GetEnemy(enemies.FirstOrDefault()) is { Type: (int)EnemyBaseType.Boss } boss ? boss : null;
    }

    void CheckDungeons()
    {
        foreach (var row in All.Dungeon.Rows)
        {
            var stages = Texts(row.RewardStage);
            Must(stages.Length == Texts(row.RewardIDs).Length, row, nameof(row.RewardStage), "every stage needs one reward");
            Must(IsRange(row.RecommendFightPower), row, nameof(row.RecommendFightPower), "must be two rising numbers");
            Must(IsRange(row.WaveIndex), row, nameof(row.WaveIndex), "must be two rising numbers");
            // Here the types part: a dungeon of waves is measured by its number of waves, any
            // other by damage to one boss within a time.
            if (row.Type == (int)DungeonsType.WavesType)
            {
                Must(stages.Length == DungeonWaves, row, nameof(row.RewardStage), $"a dungeon of waves has {DungeonWaves} stages");
                // A missing level counts as one without waves and so fails the same rule.
                Must(Texts(All.Level.GetChapter(row.LevelID)?.Waves ?? "").Length == DungeonWaves,
                    row, nameof(row.LevelID), $"a dungeon of waves needs a fight of {DungeonWaves}");
            }
            else
            {
                Must(row.DownTime > 0, row, nameof(row.DownTime), "the boss needs a time to be fought in");
                Must(!stages.Contains("0"), row, nameof(row.RewardStage), "every stage takes some damage");
                var boss = FindBoss(row.LevelID);
                // Without a boss the left side is null, so a dungeon whose fight has none is
                // reported here too.
                Must(boss?.Name == row.BossName, row, nameof(row.BossName), "must be the name of the boss who is fought");
                Must(string.Equals(boss?.Icon, row.BossIcon, StringComparison.OrdinalIgnoreCase),
                    row, nameof(row.BossIcon), "shows another boss than the one who is fought");
            }
        }
        foreach (var row in All.DungeonType.Rows.Where(row => row.Type == (int)DungeonsType.DemageType))
            Must(row.EntryTimes > 0, row, nameof(row.EntryTimes), "must be above 0");
    }
}
