/*
 * Rebuilds the ship's attributes from nothing whenever InitShipAttribute is called. Seven sources,
 * from the base table to the level of the worn parts, add their values to the sums by part code;
 * then the parts of each attribute are worked into one final value. After that the hull's points
 * are fitted to the new maximum and a message tells the listeners. Nothing here notices a changed
 * source by itself, so whoever changes one has to call InitShipAttribute.
 */
namespace Dragonship.Model;

// What the ship can do, gathered from all that adds to it.
public sealed partial class RunningManager
{
    /// <summary>The sums by part code.</summary>
    readonly OrderedDictionary<AttributeType, float> mShipAttributes = [];

    /// <summary>What they give the ship: the final values.</summary>
    public readonly Dictionary<AttributeType, float> mShipFinialAttribute = [];

    /// <summary>A final value, 0 when nothing gives the ship this attribute.</summary>
    public float GetShipAttribute(AttributeType type) => mShipFinialAttribute.GetValueOrDefault(type);

    /// <summary>
    /// Reads a raw sum by its part code, where GetShipAttribute reads a final value by its
    /// attribute.
    /// </summary>
    public float GetShipAttributeValue(AttributeType partType) => mShipAttributes.GetValueOrDefault(partType);

    /// <summary>
    /// Changes the sum only. The final values follow in InitShipAttribute, which clears the sums
    /// first, so an amount added from elsewhere does not outlast the next rebuild.
    /// </summary>
    public void AddShipAttribute(AttributeType partType, float value) => mShipAttributes[partType] = mShipAttributes.GetValueOrDefault(partType) + value;

    public void InitShipAttribute()
    {
        mShipAttributes.Clear();
        InitShipAttributeByBase();
        InitShipAttributeByTreasure();
        InitShipAttributeByBuild();
        InitShipAttributeByBuildHero();
        InitShipAttributeByShipPart();
        InitShipAttributeByShipPartSuit();
        InitShipAttributeByShipSample();

        mShipFinialAttribute.Clear();
        foreach (var part in mShipAttributes.Keys)
        {
            // The last two digits of a code tell the parts of one attribute apart: 301 and 302
            // both belong to 3. The first of them to come up works out the final value from all
            // the sums, and the others are skipped.
            var type = (AttributeType)((int)part / 100);
            if (!mShipFinialAttribute.ContainsKey(type)) mShipFinialAttribute.Add(type, GameFunction.GetAttributeMaxValue(type, mShipAttributes));
        }
        // Needs the final MaxHp, so it follows the loop; the message comes last, so that listeners
        // read finished values.
        FitHull();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_CHANGE_SHIP_ABILITY);
    }

    // The hull's points are saved with what they were counted of, so that another ship is as whole or as hurt as the last one.
    void FitHull()
    {
        var saved = UserModel.Instance.mShipAttributes;
        var (before, most) = (saved.GetValueOrDefault(AttributeType.MaxHp), GetShipAttribute(AttributeType.MaxHp));
        // Without saved points the hull starts whole. Otherwise it keeps its share: 60 of 120
        // becomes 100 of 200. If no former maximum is known, the points stay as they are and are
        // only capped below.
        if (!saved.TryGetValue(AttributeType.Hp, out var hull)) hull = most;
        else if (before == most) return;
        else if (before > 0) hull *= most / before;
        ApiHelper.UpdateShipAttribute(AttributeType.Hp, Math.Min(hull, most));
        ApiHelper.UpdateShipAttribute(AttributeType.MaxHp, most);
    }

    void InitShipAttributeByBase()
    {
        // Rows marked 1 are left out, so they put nothing into the sums.
        foreach (var row in StaticDataInterface.ShipAttribute.Rows)
            if (row.IsFinishAttribute != 1) AddShipAttribute((AttributeType)row.AttributeType, row.BaseValue);
    }

    void InitShipAttributeByTreasure()
    {
        foreach (var (id, treasure) in UserModel.Instance.mTreasureInfos)
        {
            if (StaticDataInterface.Treasure.GetTreasure(id) is not { } row) continue;
            var (types, values, growth) = (CellLists.Numbers(row.AttributeTypes), CellLists.Floats(row.AttributeBaseValues), CellLists.Floats(row.AttributeAddValue));
            // Growth starts with the second level: base 10 and growth 2.5 give 10 at level 1 and
            // 15 at level 3. Both value cells need an entry for each type.
            for (var i = 0; i < types.Count; i++) AddShipAttribute((AttributeType)types[i], values[i] + growth[i] * (treasure.level - 1));
        }
    }

    void InitShipAttributeByBuild()
    {
        // Goes by the ids of the table, so a facility that is not listed there adds nothing.
        foreach (var type in StaticDataInterface.ShipBuild.GetAllShipBuildIDs())
            if (UserModel.Instance.mShipBuildInfos.TryGetValue((ShipBuildType)type, out var facility) && facility.GetRow() is { } row)
                AddShipAttributes(row.AttributeTypes, row.AttributeValues);
    }

    void InitShipAttributeByBuildHero()
    {
        foreach (var facility in UserModel.Instance.mShipBuildInfos.Values)
        {
            if (facility.heroUIDs.Count == 0 || facility.GetRow() is not { } build) continue;
            foreach (var uid in facility.heroUIDs)
            {
                if (!UserModel.Instance.mMyHeroInfos.TryGetValue(uid, out var hero) || StaticDataInterface.Hero.GetData(hero.heroID) is not { } heroRow) continue;
                // The second skill counts only without a gun type and in a facility of its own
                // career. It is added before the job is looked up, so it holds even where the job
                // has no row.
                if (StaticDataInterface.Skill.GetSkillByID(heroRow.Skill2) is { GunType: 0 } skill && skill.Career == build.Job)
                    AddShipAttributes(skill.AttributeType, skill.AttributeValue);
                if (StaticDataInterface.Job.GetJobData(build.Job) is not { } job) continue;
                var (talents, types, gains) = (CellLists.Numbers(job.NeedAttrType), CellLists.Numbers(job.CrucialATT), CellLists.Floats(job.Gain));
                // The three cells of the job are read side by side: a hero's talent of 80 with a
                // gain of 0.5 adds 40 to the attribute at the same place.
                for (var i = 0; i < talents.Count; i++)
                    AddShipAttribute((AttributeType)types[i], GameFunction.GetHeroBaseAttribute(hero.heroID, hero.level, (JobNeedAttrType)talents[i]) * gains[i]);
            }
        }
    }

    void InitShipAttributeByShipPart()
    {
        // What is worn only names a part; its value comes from the row for that part's id and
        // quality. If either is missing, the part adds nothing.
        foreach (var worn in UserModel.Instance.mNewWearShipPartInfos.Values)
            if (UserModel.Instance.mNewShipPartInfos.TryGetValue(worn.partID, out var part)
                && StaticDataInterface.ShipPart.GetShipPartData(part.shipParID, part.qualityLevel) is { } row)
                AddShipAttribute((AttributeType)row.AttributeType, row.AttributeValue);
    }

    void InitShipAttributeByShipPartSuit()
    {
        if (GameFunction.GetShipPartSuitData() is not { } suit) return;
        foreach (var (type, value) in suit.attributes) AddShipAttribute(type, value);
    }

    void InitShipAttributeByShipSample()
    {
        if (StaticDataInterface.ShipPartSampleLevel.GetLevelData(GameFunction.GetShipPartAllLevel()) is { } row)
            AddShipAttributes(row.AttributeType, row.AttributeValue);
    }

    /// <summary>
    /// The types lead: the value cell needs at least as many entries, and any beyond that are
    /// ignored.
    /// </summary>
    void AddShipAttributes(string typeCell, string valueCell)
    {
        var (types, values) = (CellLists.Numbers(typeCell), CellLists.Floats(valueCell));
        for (var i = 0; i < types.Count; i++) AddShipAttribute((AttributeType)types[i], values[i]);
    }
}
