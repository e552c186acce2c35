namespace Dragonship.Model;

// Guns as the screens show them.
public static partial class GameFunction
{
    /// <summary>The grade of a gun's aptitude, -1 when there are no grades.</summary>
    public static int GetGunAptitudeScoreID(string gunTypeId, int gunAptitud) =>
        StaticDataInterface.GunAptitudeScore.GetCount() > 0 ? StaticDataInterface.GunAptitudeScore.GetGunAptitudeScore(GetGunAptitudeScore(gunTypeId, gunAptitud)).ID : -1;

    public static int GetGunAptitudeScoreID(GunBaseInfo gunBaseInfo) => GetGunAptitudeScoreID(gunBaseInfo.gunId, gunBaseInfo.gunAptitude);

    /// <summary>The part of the full aptitude, 0 to 1.</summary>
    public static float GetGunAptitudeScore(string gunTypeId, int gunAptitude) =>
        StaticDataInterface.GunType.GetGunTypeData(gunTypeId) is { } row ? gunAptitude / (float)row.MaxAptitude : 0;

    /// <summary>The aptitude of an owned gun, -1 for any other.</summary>
    public static int GetMyGunAptitudeScoreID(string gunTypeId) => UserModel.Instance.mMyGunInfos.GetValueOrDefault(gunTypeId)?.gunAptitude ?? -1;

    /// <summary>Whether a room of the workshop still has a plan for a gun that the player lacks or can better.</summary>
    public static bool IsGunRoomUseful(Static_GunCardPool_t room) => StaticDataInterface.GunType.Rows.Any(gun => GetMyGunAptitudeScoreID(gun.ID) < gun.MaxAptitude
        && (gun.GunKind == (int)GunKindType.Normal ? gun.Quality >= room.MaxQuality && gun.Quality <= room.MinQuality : CellLists.Texts(room.ExclusiveGunId).Contains(gun.ID)));

    /// <summary>Draws a card of a gun: a first aptitude, or a better one than the player has.</summary>
    public static GunBaseInfo? GetGunBaseInfoByGunId(string gunID, bool isRefresh, bool isMaxAptitudeValue)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } row) return null;
        var owned = UserModel.Instance.mMyGunInfos.GetValueOrDefault(gunID);
        var range = CellLists.Numbers(owned == null ? row.BaseAptitude : isRefresh ? row.ChangeAptitudeGroupUp : row.AptitudeGroupUp);
        var drawn = RandomHelper.RandomRange(range[0], range[1] + 1);
        var aptitude = owned == null ? drawn : Math.Min(row.MaxAptitude, owned.gunAptitude + drawn);
        return new() { gunId = gunID, gunAptitude = isMaxAptitudeValue ? row.MaxAptitude : aptitude };
    }

    public static bool JudgeGunIsNew(string gunTypeID) => !UserModel.Instance.mMyGunInfos.ContainsKey(gunTypeID);
    public static bool IsGunOnWar(string gunID) => UserModel.Instance.mGunSlotInfos.Values.Any(slot => slot.gunID == gunID);

    public static string GetGunTypeName(GunType gunType) => gunType switch
    {
        GunType.KineticEnergy => "动能型",
        GunType.Elemental => "元素型",
        GunType.Explosive => "爆炸型",
        GunType.Auxiliary => "辅助型",
        _ => "",
    };

    public static string GetQualityStr(QualityType qualityType) => qualityType switch
    {
        QualityType.Q100 => "极",
        QualityType.Q101 => "一",
        QualityType.Q102 => "二",
        QualityType.Q103 => "三",
        QualityType.Q104 => "四",
        QualityType.Q105 => "五",
        QualityType.Q106 => "六",
        QualityType.Q107 => "七",
        _ => "",
    };

    /// <summary>The one line that tells what is special about a gun, with all that the player has added to it.</summary>
    public static Dictionary<string, GunShowSpecailAttribute> GetGunSpecailAttrName(string gunID)
    {
        if (StaticDataInterface.GunType.GetGunTypeData(gunID) is not { } row) return [];
        var bonus = GetGunTechnologyAttribute(gunID);
        AddTo(bonus, GetGunAttributeByHeroSkill(gunID));
        if (row.BulletCreateNumTest != 0) return Line("子弹数量:", row.BulletCreateNumTest + GetAttributeMaxValue(AttributeType.BulletCreateNumAddition, bonus), "");
        if (row.BulletShapeTest != 0)
        {
            bonus.TryAdd(AttributeType.BulletShapeAdditionBase, 1); // as in a fight, where a technology replaces it
            return Line("伤害范围:", GetPercent(row.BulletShapeTest * GetAttributeMaxValue(AttributeType.BulletShapeAddition, bonus)), "%");
        }
        return row.BulletContagionNumTest != 0 ? Line("弹射次数:", row.BulletContagionNumTest + GetAttributeMaxValue(AttributeType.BulletContagionNumAddition, bonus), "") : [];

        static Dictionary<string, GunShowSpecailAttribute> Line(string name, float value, string unit) =>
            new() { [name] = new() { showName = name, showValue = (int)value + unit, attributeValue = (int)value } };
    }
}
