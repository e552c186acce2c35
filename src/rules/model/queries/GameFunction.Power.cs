/*
 * Turns the player's stored ship, guns and crew into numbers for display and into the data that a
 * fight starts from. Most of them rest on Ship, which reads the ship's attributes from
 * RunningManager, and on rows from the static tables. GetBattleData fills the ship first, then the
 * heroes on deck with their skills, then one entry per usable gun slot, where type values,
 * technology and crew skills are added together. GetShipFightPower uses the same sources but folds
 * them into one figure. Apart from these, treasure bonuses and drift rewards are worked out here
 * too.
 */
namespace Dragonship.Model;

// What the ship takes into a fight.
public static partial class GameFunction
{
    static float Ship(AttributeType type) => RunningManager.Instance.GetShipAttribute(type);

    /// <summary>The ship's power; a slot and a gun show what it would be with that gun there (-1 and "" for the ship as it is).</summary>
    public static float GetShipFightPower(int gunSlotIndex, string gunID)
    {
        var config = StaticDataInterface.Configs;
        // Damage avoidance counts as extra health: 1000 MaxHp with AvoidInjury 0.2 is worth 1000 /
        // 0.8 = 1250. The formula needs AvoidInjury below 1.
        var hull = Ship(AttributeType.MaxHp) / (1 - Ship(AttributeType.AvoidInjury));
        var guns = 0f;
        foreach (var slot in UserModel.Instance.mGunSlotInfos.Values)
        {
            // Only the gun is swapped for the preview. The slot keeps its own level, so the
            // comparison shows the new gun at the level already reached there.
            var gun = slot.gunSlot == gunSlotIndex ? gunID : slot.gunID;
            // A slot whose gun or level has no row adds nothing to the power.
            if (StaticDataInterface.GunType.GetGunTypeData(gun) is not { } type || StaticDataInterface.GunUpLevel.GetGunData(slot.gunLevel) is not { } level) continue;
            var aptitude = GetMyAptitude(gun);
            // Aptitude acts twice: as a direct factor, and through the score that selects the
            // technology row. Without such a row the technology factor is 1, which leaves the
            // product as it is.
            guns += level.Attribute * type.AttributeRatio * aptitude
                * (StaticDataInterface.GunTechnology.GetGunTechnologyData(gun, GetGunAptitudeScoreID(gun, aptitude))?.AttributeRatio ?? 1);
        }
        var crew = 0f;
        foreach (var uid in GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck))
        {
            if (UserModel.Instance.mMyHeroInfos.GetValueOrDefault(uid) is not { } hero || StaticDataInterface.Hero.GetData(hero.heroID) is not { } row) continue;
            // Each point of Quality lowers the exponent by one: Quality 102 takes the ratio
            // squared, 103 the ratio itself. Whether a higher Quality gains by this depends on the
            // ratio being below 1.
            crew += GetSkillHarm(hero) * MathF.Pow(config.GetFloatDataById("HeroSkillPowerRatio"), 104 - row.Quality);
        }
        // The damage bonuses apply to the finished sums of guns and crew, so GunDamage 0.25 raises
        // the whole gun share by a quarter. The hull enters unscaled.
        return hull + guns * config.GetFloatDataById("GunPowerRatio") * (1 + Ship(AttributeType.GunDamage))
            + config.GetFloatDataById("HeroPowerRatio") * (crew * (1 + Ship(AttributeType.SkillDamage)));
    }

    // A gun that the player does not own counts as the poorest of its kind.
    static int GetMyAptitude(string gunID) => UserModel.Instance.mMyGunInfos.GetValueOrDefault(gunID)?.gunAptitude ?? 1;

    /// <summary>
    /// Feeds both the displayed power and the Attack of GetHeroBattleData, so a change here moves
    /// both. A level without a row gives 0.
    /// </summary>
    static float GetSkillHarm(HeroBaseInfo hero) => StaticDataInterface.HeroUpLevel.GetData(hero.level)?.SkillHarmUp ?? 0;

    /// <summary>
    /// Level 1 gives the base values and each further level adds the growth once: base 10 with
    /// growth 2 is 16 at level 4. If a type is listed twice, the first one stays. The value and
    /// growth cells need at least as many entries as the type cell. An unknown treasure gives an
    /// empty dictionary, not null.
    /// </summary>
    public static Dictionary<int, float> GetTreasureAddValue(string treasureID, int level)
    {
        var bonus = new Dictionary<int, float>();
        if (StaticDataInterface.Treasure.GetTreasure(treasureID) is not { } row)
        {
            Log.Error("不存在的" + treasureID);
            return bonus;
        }
        var (types, values, growth) = (CellLists.Numbers(row.AttributeTypes), CellLists.Floats(row.AttributeBaseValues), CellLists.Floats(row.AttributeAddValue));
        for (var i = 0; i < types.Count; i++) bonus.TryAdd(types[i], values[i] + growth[i] * (level - 1));
        return bonus;
    }

    /// <summary>All that the sea must know to begin a fight. Ship and guns start fresh.</summary>
    public static BattleChapterData GetBattleData(int levelId, BattleType battleType)
    {
        var data = new BattleChapterData { levelID = levelId, battleType = battleType };
        data.shipAttributes[AttributeType.MaxHp] = data.shipAttributes[AttributeType.Hp] = Ship(AttributeType.MaxHp);
        foreach (var type in (ReadOnlySpan<AttributeType>)[AttributeType.RecoveHP, AttributeType.AvoidInjury, AttributeType.MaxMp, AttributeType.StartMP,
            AttributeType.RecoveMP, AttributeType.ClickGunPower, AttributeType.CarryGunPower, AttributeType.SkillDamage]) data.shipAttributes[type] = Ship(type);
        // The same AvoidInjury value is stored under a second key, so both entries must change
        // together.
        data.shipAttributes[AttributeType.CommonDamageReduce] = Ship(AttributeType.AvoidInjury);

        foreach (var uid in GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck))
        {
            if (!UserModel.Instance.mMyHeroInfos.TryGetValue(uid, out var hero)) continue;
            data.heroDataInfos[uid] = GetHeroBattleData(hero);
            // Heroes who share a first skill share one entry, which is why this is TryAdd. A hero
            // whose skill has no row still joins the fight, only without a skill entry.
            if (StaticDataInterface.Hero.GetData(hero.heroID)?.Skill1 is { } skill && StaticDataInterface.Skill.GetSkillByID(skill) != null)
                data.skillDataInfos.TryAdd(skill, new() { skillID = skill });
        }
        // Slots whose gun or level has no row get no entry, so readers of gunDataInfos cannot
        // count on finding every slot.
        foreach (var (slot, gun) in UserModel.Instance.mGunSlotInfos)
            if (StaticDataInterface.GunType.GetGunTypeData(gun.gunID) is { } row && StaticDataInterface.GunUpLevel.GetGunData(gun.gunLevel) != null)
                data.gunDataInfos[slot] = GetGunBattleData(gun, row);
        return data;
    }

    /// <summary>
    /// Only Attack depends on the hero, through the level; the cooldown and critical values come
    /// from the ship and are the same for the whole crew. The attributes initializer writes into
    /// the dictionary that HeroBattleData already holds and does not assign a new one.
    /// </summary>
    static HeroBattleData GetHeroBattleData(MyHeroInfo hero) => new()
    {
        uid = hero.uid,
        heroID = hero.heroID,
        level = hero.level,
        career = HeroJobType.Gunner,
        attributes =
        {
            [AttributeType.Attack] = (Ship(AttributeType.SkillDamage) + 1) * GetSkillHarm(hero),
            [AttributeType.CoolDownReduce] = Ship(AttributeType.HeroCoolDownReduce),
            [AttributeType.StartCoolDownReduce] = Ship(AttributeType.HeroStartCoolDownReduce),
            [AttributeType.CritProbability] = Ship(AttributeType.HeroCritProbability),
            [AttributeType.CritDamageAddition] = Ship(AttributeType.HeroCritDamageMulpitly),
        },
    };

    static GunBattleData GetGunBattleData(GunInfo gun, Static_GunType_t row)
    {
        // Start from the values of the gun type. Damage is the exception: it already contains the
        // slot's level, the aptitude and the ship's GunDamage bonus, as the last argument is
        // false.
        var attributes = new Dictionary<AttributeType, float>
        {
            [AttributeType.GunStartBulletNum] = row.StartBulletCount,
            [AttributeType.GunMaxBulletNum] = row.MaxBulletCount,
            [AttributeType.GunBulletEnergy] = row.Energy,
            [AttributeType.GunDamage] = GetGunAttack(gun.gunID, gun.gunLevel, GetMyAptitude(gun.gunID), false),
            [AttributeType.GunCoolCD] = row.CoolCD,
            [AttributeType.GunCritProbability] = row.CritRatio,
            [AttributeType.GunCritDamageMulpitly] = row.CritMultiply,
            [AttributeType.GunAttackAngle] = row.AttackAngle,
            [AttributeType.GunAttackRange] = row.AttackDis,
        };
        AddTo(attributes, GetGunTechnologyAttribute(gun.gunID));
        AddTo(attributes, GetGunAttributeByHeroSkill(gun.gunID));
        // These copies must come after both AddTo calls, or they would lack the bonuses: CritRatio
        // 0.25 plus 0.5 from a crew skill has to give 0.75 under both keys.
        attributes[AttributeType.CritProbability] = attributes[AttributeType.GunCritProbability];
        attributes[AttributeType.CritDamageAddition] = attributes[AttributeType.GunCritDamageMulpitly];
        return new() { gunSlot = gun.gunSlot, gunLevel = gun.gunLevel, gunID = gun.gunID, attributes = attributes };
    }

    /// <summary>
    /// Adds in place to the first dictionary. A type that it lacks starts from 0, so bonuses can
    /// bring in attributes that the gun type does not have.
    /// </summary>
    static void AddTo(Dictionary<AttributeType, float> sum, Dictionary<AttributeType, float> more)
    {
        foreach (var (type, value) in more) sum[type] = sum.GetValueOrDefault(type) + value;
    }

    public static float GetGunAttack(string gunID, int level, int gunAptitude, bool isBaseValue)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } row) return 0;
        // Level 0 and below hit with 1, while a positive level without a row gives 0. For example,
        // BaseHurt 50, HurtRation 1.5 and aptitude 2 make 150, and a GunDamage of 0.5 lifts that
        // to 225 unless the base value is asked for.
        var hurt = level <= 0 ? 1 : StaticDataInterface.GunUpLevel.GetGunData(level)?.BaseHurt ?? 0;
        return hurt * row.HurtRation * gunAptitude * (isBaseValue ? 1 : 1 + Ship(AttributeType.GunDamage));
    }

    /// <summary>What a gun's aptitude has unlocked for it.</summary>
    public static Dictionary<AttributeType, float> GetGunTechnologyAttribute(string gunID)
    {
        var bonus = new Dictionary<AttributeType, float>();
        // A gun that is not owned gets no technology bonus here, although GetMyAptitude rates it
        // as 1 for its damage.
        if (!UserModel.Instance.mMyGunInfos.TryGetValue(gunID, out var gun)) return bonus;
        if (StaticDataInterface.GunTechnology.GetGunTechnologyData(gunID, GetGunAptitudeScoreID(gun)) is { } row) AddTo(bonus, row.AttributeTypes, row.AttributeValues);
        return bonus;
    }

    /// <summary>What the crew does for a gun: second skills count where the hero works in their trade.</summary>
    public static Dictionary<AttributeType, float> GetGunAttributeByHeroSkill(string gunID)
    {
        var bonus = new Dictionary<AttributeType, float>();
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } gun) return bonus;
        foreach (var facility in UserModel.Instance.mShipBuildInfos.Values)
        {
            if (facility.heroUIDs.Count == 0 || facility.GetRow() is not { } build) continue;
            // Skill2 counts only if its Career equals the Job of the facility where the hero
            // stands. A GunType of -1 fits every gun. Each matching hero adds to the sum, so two
            // heroes with the same skill count twice.
            foreach (var uid in facility.heroUIDs)
                if (UserModel.Instance.mMyHeroInfos.TryGetValue(uid, out var hero) && StaticDataInterface.Hero.GetData(hero.heroID) is { } row
                    && StaticDataInterface.Skill.GetSkillByID(row.Skill2) is { } skill && skill.Career == build.Job && (skill.GunType == -1 || skill.GunType == gun.GunType))
                    AddTo(bonus, skill.AttributeType, skill.AttributeValue);
        }
        return bonus;
    }

    static void AddTo(Dictionary<AttributeType, float> sum, string typeCell, string valueCell)
    {
        var (types, values) = (CellLists.Numbers(typeCell), CellLists.Floats(valueCell));
        // A type listed twice adds up here, unlike in GetTreasureAddValue, where the first one
        // stays. The value cell must be at least as long as the type cell.
        for (var i = 0; i < types.Count; i++) sum[(AttributeType)types[i]] = sum.GetValueOrDefault((AttributeType)types[i]) + values[i];
    }

    /// <summary>One reward of a floater or a catch, raised by what the facility does for it.</summary>
    public static List<GoodsInfo> GetDriftGoodsInfo(string DriftID, ShipBuildType buildType)
    {
        if (StaticDataInterface.Drift.GetDrift(DriftID) is not { } row || CellLists.Numbers(row.RewardWeight) is not { Count: > 0 } weights) return [];
        // One drawn position is used for type, id and count, so these cells must run parallel to
        // the weights.
        var drawn = RandomHelper.RandomWeightsIndex(weights);
        var goods = GetGoodsInfo((GoodsType)CellLists.Numbers(row.RewardTypes)[drawn], CellLists.Texts(row.RewardIDs)[drawn], CellLists.Counts(row.RewardCounts)[drawn]) ?? [];
        var gain = buildType is ShipBuildType.SalvageGun or ShipBuildType.Decomposing ? Ship(AttributeType.SalvageGain) : 0;
        var more = buildType == ShipBuildType.Fishing ? Ship(AttributeType.FoodProduction) : 0;
        // At most one of gain and more is set, depending on the facility. The result is cut, not
        // rounded: 10 goods with a SalvageGain of 0.25 become 12, and 10 with a FoodProduction of
        // 3 become 13. Other facilities leave the bonuses at 0.
        foreach (var good in goods) good.count = (long)((1 + gain) * (more + good.count));
        return goods;
    }
}
