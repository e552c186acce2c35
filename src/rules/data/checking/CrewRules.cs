/*
 * Tests the hero, card, skill, draw and job tables against each other, and the hero figures
 * against the prefab that holds them. Check goes table by table: heroes star by star, then skills,
 * draws, the draw list and jobs, and it ends with CheckBreeders for the cabins. No state is kept
 * between the steps, but the test of the last star's second skill relies on NextID, which the star
 * loop before it holds to the order of the rows.
 */
using System.Xml.Linq;
using All = Dragonship.Data.StaticDataInterface;

namespace Dragonship.Data;

/// <summary>Heroes, their cards, draws, jobs and skills.</summary>
sealed class CrewRules : TableRules
{
    const string Figures = "Common/Piece/CrewFigure.prefab";
    const int BadgeOffers = 6;

    protected override void Check()
    {
        // The figures are one comma-separated attribute, so four entries allow SpineIndex 0 to 3.
        // Single throws unless the prefab has exactly one such element, so a changed prefab stops
        // the check here instead of adding a fault.
        var figures = XElement.Parse(Assets.LoadText(Figures)!).Descendants("HeroUISkeletonCtr").Single().Attribute("mSkeletonDataAsset")!.Value.Split(',').Length;
        foreach (var row in All.Hero.Rows)
            Must(row.SpineIndex >= 0 && row.SpineIndex < figures, row, nameof(row.SpineIndex), $"{Figures} has only the figures 0 to {figures - 1}");
        // GroupBy keeps the order of the table, so stars[0] is a hero's first row and the list
        // runs through the stars as they are written, even if rows of other heroes stand between
        // them.
        foreach (var stars in All.Hero.Rows.GroupBy(row => row.HeroTypeID).Select(rows => rows.ToList()))
        {
            var card = All.HeroCard.Rows.Where(row => row.HeroTypeID == stars[0].HeroTypeID).ToList();
            // With no card there is no card row to point at, so the count is reported at the
            // hero's first star.
            Must(card.Count == 1, stars[0], "HeroTypeID", $"has {card.Count} rows in HeroCard instead of one");
            foreach (var row in card)
                Must(row.HeroQuality == stars[0].Quality, row, nameof(row.HeroQuality), $"the hero's quality is {stars[0].Quality}");
            for (var i = 0; i < stars.Count; i++)
            {
                var row = stars[i];
                // Each star must point to the row after it: stars with the IDs a, b and c need the
                // NextIDs b, c and an empty cell.
                var next = i + 1 < stars.Count ? stars[i + 1].ID : "";
                Must(row.Quality == stars[0].Quality, row, nameof(row.Quality), "differs from the first star's");
                Must(row.NextID == next, row, nameof(row.NextID), next == "" ? "the last star has no next one" : $"must be {next}");
                // The last star is exempt, since nothing is bought after it.
                Must(next == "" || row.UsePropIDs == row.HeroTypeID, row, nameof(row.UsePropIDs), "a star costs the hero's own cards");
                // An unknown skill gives null, which is not 1, so it fails here together with
                // skills for posts.
                Must(All.Skill.GetSkillByID(row.Skill1)?.Type == 1, row, nameof(row.Skill1), "is not used in fights");
                Must(row.Skill2 == Constant.Lock_SkillID || All.Skill.GetSkillByID(row.Skill2) != null,
                    row, nameof(row.Skill2), $"must be a skill or {Constant.Lock_SkillID}");
            }
        }
        // A locked second skill needs a later star to open it, so the marker is allowed on all
        // stars but the last.
        foreach (var row in All.Hero.Rows.Where(row => row.NextID == ""))
            Must(row.Skill2 != Constant.Lock_SkillID, row, nameof(row.Skill2), "opens at a later star, but there is none");
        foreach (var row in All.Skill.Rows)
        {
            // Skill2 uses this id as its marker for "locked"; a real skill with the same id could
            // not be told from it.
            Must(row.SkillID != Constant.Lock_SkillID, row, nameof(row.SkillID), "stands for a skill that is not open yet");
            if (row.Type == 1)
            {
                Must(row.SkillModel != "", row, nameof(row.SkillModel), "a skill for fights needs its file");
                Must(row.CD > 0, row, nameof(row.CD), "a skill for fights needs a rest");
                // Missing gives null when the picture is there and the text of the fault
                // otherwise.
                if (PictureAttribute.Missing($"Common/Skill/ace_name_{row.SkillID}.png") is { } missing) Must(false, row, nameof(row.SkillID), missing);
                continue;
            }
            Must(row.Career > 0, row, nameof(row.Career), "a skill for a post must name the job");
            Must(row.AttributeType != "", row, nameof(row.AttributeType), "a skill for a post must raise something");
            // The && binds before the ||: parts of attributes pass for any skill, but the critical
            // codes of GunRules pass only where GunType is not 0.
            foreach (var code in Texts(row.AttributeType))
                Must(AttributePartAttribute.IsPart(code) || row.GunType != 0 && GunRules.IsCritical(code),
                    row, nameof(row.AttributeType), $"{code} is no part of an attribute");
        }
        foreach (var row in All.DrawCard.Rows)
        {
            if (row.Type == StaticDrawCard.ItemType) Must(row.RewardIDs != "", row, nameof(row.RewardIDs), "an item row needs an item");
            else
            {
                // A promised quality does not wait for its chapter.
                var chapter = row.Floors > 0 ? 1 : row.AppearStartChapterID;
                // A row with Floors 10 that appears from chapter 3 is tested against chapter 1, so
                // a card with UnlockChapter 2 does not satisfy it; with Floors 0 it is tested
                // against chapter 3 and the card does.
                Must(All.HeroCard.Rows.Any(card => card.HeroQuality == row.Type && card.UnlockChapter <= chapter),
                    row, nameof(row.Type), $"no hero of this quality can join by chapter {chapter}");
            }
        }
        // The pattern fails on a missing row 3 as well as on a wrong quality or a Floors of 0.
        Must(All.DrawCard.GetDrawData(3) is { Type: (int)QualityType.Q103, Floors: > 0 },
            All.DrawCard, "row 3 must promise quality 103, whose countdown the shop shows");
        // The limit is for the sum over the rows: 3, 2 and 1 fit, 3, 3 and 1 do not. No single row
        // is to blame, so the first one carries the fault.
        Must(All.DrawCard.Rows.Sum(row => row.BadgeHeroQualityCount) <= BadgeOffers,
            All.DrawCard.Rows[0], "BadgeHeroQualityCount", $"the badge shop has room for {BadgeOffers} of all qualities together");
        Must(All.DrawCard.Rows.Any(row => row.Type == StaticDrawCard.ItemType && row.AppearStartChapterID <= 1),
            All.DrawCard, "no item can be drawn in the first sea");
        Must(All.DrawCard.Rows.Any(row => row.Type != StaticDrawCard.ItemType && row.AppearStartChapterID <= 1),
            All.DrawCard, "no hero can be drawn in the first sea");
        foreach (var row in All.DrawCardList.Rows)
        {
            if (row.RewardType == (int)GoodsType.Hero) Must(All.Hero.GetDataByTypeID(row.RewardID) != null, row, nameof(row.RewardID), "is no hero");
            if (row.RewardType == (int)GoodsType.Props)
                Must(All.Props.GetProps(row.RewardID) != null && row.RewardCount > 0, row, nameof(row.RewardID), "must be an item with a count");
        }
        // Three talents need six labels.
        foreach (var row in All.Job.Rows)
            Must(Texts(row.NeedAttrDes).Length == 2 * Texts(row.NeedAttrType).Length,
                row, nameof(row.NeedAttrDes), "needs two labels for each talent");
        CheckBreeders();
        Must(All.HeroQuality.Rows[0].UpLevelId == 0, All.HeroQuality.Rows[0], "UpLevelId", "the first band begins at 0");
    }

    // The cabins show what the first talent adds to the harvest, and then what the second takes off its time.
    void CheckBreeders()
    {
        (HeroJobType Job, string Parts)[] cabins = [(HeroJobType.Breeder, "605702;605602"), (HeroJobType.Planter, "605902;605802"), (HeroJobType.Docent, "606102;606002")];
        // The cells are compared as whole texts, so the right two parts in reverse order fail too.
        // A job without a row is passed over.
        foreach (var (job, parts) in cabins)
            if (All.Job.GetJobData(job) is { } row)
                Must(row.CrucialATT == parts, row, nameof(row.CrucialATT), $"must be {parts}: the harvest, then its time");
    }
}
