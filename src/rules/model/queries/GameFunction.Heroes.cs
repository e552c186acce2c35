/*
 * Values heroes by their talents and tells where they work, from the hero, job and skill tables
 * and the saved facilities. The three talent functions feed GetHeroBaseAttribute, on which the
 * worth in a job and the sorting by talent build. An owned hero is found by uid, its table row by
 * heroID, and GetMyHero compares by HeroTypeID, so mind which of the three a method takes.
 * Workplaces are not looked up on the hero: GetWorkplace searches the crew lists of the
 * facilities.
 */
namespace Dragonship.Model;

// The crew: talents, stars and places of work.
public static partial class GameFunction
{
    /// <summary>
    /// Level 1 has the plain table value and each further level adds one step: 10 with a step of 2
    /// gives 18 at level 5. Unknown heroes have 0. Craft and wisdom follow the same rule.
    /// </summary>
    public static float GetHeroGunnery(string heroID, int heroLv) => StaticDataInterface.Hero.GetData(heroID) is { } row ? row.Gunnery + row.GunneryUp * (heroLv - 1) : 0;
    public static float GetHeroCraft(string heroID, int heroLv) => StaticDataInterface.Hero.GetData(heroID) is { } row ? row.Craft + row.CraftUp * (heroLv - 1) : 0;
    public static float GetHeroIntelligence(string heroID, int heroLv) => StaticDataInterface.Hero.GetData(heroID) is { } row ? row.Wisdom + row.WisdomUp * (heroLv - 1) : 0;

    public static float GetHeroPower(HeroBaseInfo heroBaseInfo) => GetHeroPower(heroBaseInfo.heroID, heroBaseInfo.level);

    public static float GetHeroPower(string heroID, int lv)
    {
        if (StaticDataInterface.Hero.GetData(heroID) is not { } row) return 0;
        // The skill points do not depend on the level, and a skill without a row adds nothing.
        return GetHeroGunnery(heroID, lv) + GetHeroCraft(heroID, lv) + GetHeroIntelligence(heroID, lv)
            + (StaticDataInterface.Skill.GetSkillByID(row.Skill1)?.SkillPoint ?? 0) + (StaticDataInterface.Skill.GetSkillByID(row.Skill2)?.SkillPoint ?? 0);
    }

    public static float GetHeroBaseAttribute(string heroID, int heroLv, JobNeedAttrType jobType) => jobType switch
    {
        JobNeedAttrType.Gun => GetHeroGunnery(heroID, heroLv),
        JobNeedAttrType.Craft => GetHeroCraft(heroID, heroLv),
        JobNeedAttrType.Intelligence => GetHeroIntelligence(heroID, heroLv),
        _ => 0,
    };

    /// <summary>What a talent is worth in a job.</summary>
    public static float GetHeroEffectAttribute(string heroID, int heroLv, HeroJobType jobType, JobNeedAttrType needJbType)
    {
        if (StaticDataInterface.Job.GetJobData(jobType) is not { } job) return 0;
        // NeedAttrType and Gain are read side by side, so the position of the talent in the first
        // finds its factor in the second. With needs 1,3 and gains 0.5,0.2, talent 3 at a value of
        // 50 is worth 10. A talent that the job does not need, or one without a gain, is worth 0.
        var at = CellLists.Numbers(job.NeedAttrType).IndexOf((int)needJbType);
        return at < 0 ? 0 : CellLists.Floats(job.Gain).ElementAtOrDefault(at) * GetHeroBaseAttribute(heroID, heroLv, needJbType);
    }

    /// <summary>Whom the player has of a hero's type; nobody joins twice.</summary>
    public static MyHeroInfo? GetMyHero(string heroTypeID) =>
        UserModel.Instance.mMyHeroInfos.Values.FirstOrDefault(hero => StaticDataInterface.Hero.GetData(hero.heroID)?.HeroTypeID == heroTypeID);

    public static bool IsAlreadyHasHero(string heroTypeID) => GetMyHero(heroTypeID) != null;

    /// <summary>
    /// A hero whom the player lacks counts as one star, so a type whose highest star is 1 is at its
    /// maximum even before it is owned.
    /// </summary>
    public static bool HeroIsMaxStar(string heroTypeID) =>
        (GetMyHero(heroTypeID) is { } hero ? GetStar(hero) : 1) >= StaticDataInterface.Hero.GetHeroMaxStarByHeroTypeID(heroTypeID);

    /// <summary>
    /// Searches the facilities one by one; should a uid stand in several crews, the first found
    /// decides.
    /// </summary>
    static ShipBuildInfo? GetWorkplace(long uid) => UserModel.Instance.mShipBuildInfos.Values.FirstOrDefault(facility => facility.heroUIDs.Contains(uid));

    public static bool HeroIsOnShipBuild(long uid) => GetWorkplace(uid) != null;
    public static ShipBuildType HeroOnShipBuildType(long uid) => GetWorkplace(uid)?.buildTypeID ?? ShipBuildType.None;
    /// <summary>
    /// Searches all crews anew for each free hero, so avoid calling it in a loop.
    /// </summary>
    public static List<long> GetHeroNotOnShipBuild() => [.. UserModel.Instance.mMyHeroInfos.Keys.Where(uid => !HeroIsOnShipBuild(uid))];

    /// <summary>The crew of a facility: the saved list itself.</summary>
    public static List<long> GetShipBuildOnWarHeroUIDs(ShipBuildType buildType) => UserModel.Instance.mShipBuildInfos.GetValueOrDefault(buildType)?.heroUIDs ?? [];

    /// <summary>Sorts heroes for a cabin: those whose second skill is made for it first.</summary>
    public static int HeroSkillIsAbountShipBuild(long uid, ShipBuildType shipBuildType)
    {
        var build = UserModel.Instance.mShipBuildInfos.GetValueOrDefault(shipBuildType)?.GetRow();
        var hero = StaticDataInterface.Hero.GetData(UserModel.Instance.mMyHeroInfos.GetValueOrDefault(uid)?.heroID);
        // There are just two results, so heroes within each group stay tied and need a second
        // criterion. An unknown hero or facility falls into the lower group.
        return build != null && hero != null && StaticDataInterface.Skill.GetSkillByID(hero.Skill2)?.Career == build.Job ? int.MaxValue : int.MinValue;
    }

    /// <summary>Sorts heroes for a cabin: by the talent that its job needs first.</summary>
    public static float HeroAttrIsAboutShipBuild(long uid, ShipBuildType shipBuildType)
    {
        if (UserModel.Instance.mShipBuildInfos.GetValueOrDefault(shipBuildType)?.GetRow() is not { } build) return float.MinValue;
        // Checked here because GetHeroBaseAttribute would give 0 for an unknown hero, who would
        // then tie with a known one whose talent is 0.
        if (UserModel.Instance.mMyHeroInfos.GetValueOrDefault(uid) is not { } hero || StaticDataInterface.Hero.GetData(hero.heroID) == null) return float.MinValue;
        // Only the first talent of the job counts, and without its gain, unlike in
        // GetHeroEffectAttribute. A job that names no talent gives every hero the lowest value.
        return CellLists.Numbers(StaticDataInterface.Job.GetJobData(build.Job)?.NeedAttrType) is [var talent, ..]
            ? GetHeroBaseAttribute(hero.heroID, hero.level, (JobNeedAttrType)talent)
            : float.MinValue;
    }

    /// <summary>
    /// A higher number is slower, from 1 to 6; any other number, 0 included, is shown as the
    /// fastest.
    /// </summary>
    public static string GetHeroAttackSpeedDes(int attackSpeed) => attackSpeed switch
    {
        1 => "<color=#ff5656>很快</color>",
        2 => "<color=#edaa4c>稍快</color>",
        3 => "<color=#e958ff>一般</color>",
        4 => "<color=#53c0ff>稍慢</color>",
        5 => "<color=#89d16d>很慢</color>",
        6 => "<color=#e8e9e9>极慢</color>",
        _ => "<color=#ffde45>极快</color>",
    };

    /// <summary>
    /// Four jobs share one colour on purpose of the switch, and a job that is not listed is white.
    /// </summary>
    public static Color GetJobTypeColor32(HeroJobType heroJobType) => heroJobType switch
    {
        HeroJobType.Breeder => Color.FromBytes(0xff, 0x86, 0x7f),
        HeroJobType.Planter => Color.FromBytes(0x52, 0xef, 0x8d),
        HeroJobType.Docent => Color.FromBytes(0xff, 0xe5, 0x54),
        HeroJobType.Boatman or HeroJobType.Carpentry or HeroJobType.WarehouseManagement or HeroJobType.StaffOfficer => Color.FromBytes(0xf0, 0x8e, 0xff),
        HeroJobType.DeckMan => Color.FromBytes(0x80, 0xcc, 0xff),
        _ => Color.White,
    };
}
