/*
 * Tests guns, their technology by grade, the rooms where guns are drawn and the scores of
 * aptitude. Check takes the tables in that order, and the later steps build on the first: the test
 * of the starting gun counts on missing technology having been reported already. IsCritical is
 * shared with CrewRules, which accepts the same two codes for skills that name a GunType.
 */
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>Guns, their technology and the rooms where they are drawn.</summary>
sealed class GunRules : TableRules
{
    const string MountsPart = "22101";

    /// <summary>Critical chance and damage of guns are the two attributes that count without parts.</summary>
    public static bool IsCritical(string code) => code is "6026" or "6027";

    protected override void Check()
    {
        foreach (var row in All.GunType.Rows)
        {
            Must(IsRange(row.BaseAptitude), row, nameof(row.BaseAptitude), "must be two rising numbers");
            Must(IsRange(row.AptitudeGroupUp), row, nameof(row.AptitudeGroupUp), "must be two rising numbers");
            Must(IsRange(row.ChangeAptitudeGroupUp), row, nameof(row.ChangeAptitudeGroupUp), "must be two rising numbers");
            Must(row.Ai is "Auto" or "NotAim" or "Common", row, nameof(row.Ai), "a gun of this kind never fires");
            Must(row.StartBulletCount <= row.MaxBulletCount, row, nameof(row.StartBulletCount), "more bullets than fit");
            Must(All.GunTechnology.GetGunTechnologyData(row.ID, 1) != null,
                row, nameof(row.ID), "has no technology at the first grade, so nobody can mount it");
            // Each gun needs two prefabs, named after Res with _Up and _Down.
            foreach (var side in new[] { "Up", "Down" })
            {
                var file = $"Common/Battle/Prefab/{row.Res}_{side}.prefab";
                Must(Assets.HasText(file), row, nameof(row.Res), $"there is no {file}");
            }
        }
        foreach (var row in All.GunTechnology.Rows)
        {
            var codes = Texts(row.AttributeTypes);
            // Types and values are parallel lists: if 22101 is the second type and the values are
            // 5 and 2, the index is 1 and the value tested is 2. Without the part the index is -1,
            // and the && keeps it from being used.
            var mounts = Array.IndexOf(codes, MountsPart);
            Must(mounts >= 0 && Utils.ParseFloatStrings(row.AttributeValues)[mounts] >= 1,
                row, nameof(row.AttributeTypes), $"without {MountsPart} of at least 1 nobody can mount the gun");
            foreach (var code in codes)
                Must(AttributePartAttribute.IsPart(code) || IsCritical(code), row, nameof(row.AttributeTypes), $"{code} is no part of an attribute");
        }
        // Taking a gun down puts the first one in its place, whatever else stands on board.
        var start = All.GunTechnology.GetGunTechnologyData(All.GunType.Rows[0].ID, 1);
        // A first gun without technology was reported in the loop over the guns, so it is passed
        // over here.
        if (start != null)
            Must(Utils.ParseFloatStrings(start.AttributeValues).Max() >= 8,
                start, nameof(start.AttributeValues), "the first gun must fit into all eight slots");
        foreach (var row in All.GunCardPool.Rows)
        {
            // MaxQuality is the lower number and MinQuality the higher: 2 and 5 span four
            // qualities, so four weights are needed.
            var qualities = row.MinQuality - row.MaxQuality + 1;
            // The pattern fails on an empty list too, before the count is compared.
            Must(Ints(row.QualityWeight) is [> 0, ..] paid && paid.Count == qualities,
                row, nameof(row.QualityWeight), $"needs {qualities} weights, the first above 0");
            Must(Ints(row.AdQualityWeight) is [> 0, ..] free && free.Count == qualities,
                row, nameof(row.AdQualityWeight), $"needs {qualities} weights, the first above 0");
            // Each quality in the span needs three normal guns, even one whose weight is 0.
            for (var quality = row.MaxQuality; quality <= row.MinQuality; quality++)
                Must(All.GunType.GetGunDatasByQuality(quality, [], (int)GunKindType.Normal).Count >= 3,
                    row, nameof(row.MaxQuality), $"three cards are dealt, but quality {quality} has fewer guns");
            // An unknown gun gives null and fails like one of the wrong kind.
            Must(All.GunType.GetGunTypeData(row.ExclusiveGunId)?.GunKind == (int)GunKindType.Special,
                row, nameof(row.ExclusiveGunId), "must be one gun of kind 1");
            Must(All.Chapter.GetGunTechnologyUnlcokByQuality(row.ID) != null, row, nameof(row.ID), "no chapter opens this room");
        }
        // The table must have rows, in rising order at least from first to last. A single row
        // cannot pass, since its Stage would have to be both 0 and above 0.
        var grades = All.GunAptitudeScore.Rows;
        Must(grades[0].Stage == 0, grades[0], "Stage", "the first grade begins at 0");
        Must(grades[^1].Stage > 0, grades[^1], "Stage", "must be above the first");
    }
}
