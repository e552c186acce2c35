using System.Numerics;

namespace Dragonship.Sea;

// Who walks on deck.
public partial class BattleScene
{
    static readonly Vector3 boardingPlace = new(-0.5f, -0.3f, 0);

    public void InitCrew()
    {
        foreach (var uid in GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck))
            AddCrew(uid, new(RandomHelper.RandomRange(-1.4f, 1.4f), RandomHelper.RandomRange(-0.3f, 1), 0));
    }

    /// <summary>One leaves the deck, another comes; 0 stands for nobody.</summary>
    public void ChangeCrew(long changeUid, long curUid, HeroJobType t)
    {
        BattleManager.Instance.GetCrewDataByUid(changeUid)?.Leave();
        if (curUid != 0) AddCrew(curUid, boardingPlace);
    }

    // Guns count their slots with the same numbers, and stay.
    static void RemoveHero(int slot) => BattleManager.Instance.GetCrewData().FindLast(crew => crew.IsActive && crew.mPosId == slot)?.Leave();

    /// <summary>A slot has changed hands. Nobody comes aboard by it: newcomers are announced to <see cref="ChangeCrew"/>.</summary>
    public void InitHeroBySlotIndex(int id) { }

    /// <summary>The crew stands on a new ship.</summary>
    public void RefreshCrew()
    {
        foreach (var one in BattleManager.Instance.GetCrewData()) one.SetOffsetObject(Places.mShipOffsetObject);
    }

    void AddCrew(long uid, Vector3 place)
    {
        if (!UserModel.Instance.mMyHeroInfos.TryGetValue(uid, out var hero) || StaticDataInterface.Hero.GetData(hero.heroID) is not { } row) return;
        Log.Info($"InitCrew heroData.Name  === {row.Name}");
        Log.Info($"InitCrew mData.mUid  === {uid}");
        var crew = BattleManager.Instance.CreateCrewData();
        crew.mUid = uid;
        crew.mPosId = GameFunction.GetShipBuildOnWarHeroUIDs(ShipBuildType.Deck).IndexOf(uid) + 1;
        crew.mBattleUnitType = BattleUnitType.CREW;
        crew.SetOffsetObject(Places.mShipOffsetObject);
        if (ShowUnit(crew, row.Res, place) == null) return;
        crew.AddBaseAttackSkillById("CommonShoot");
        if (StaticDataInterface.Skill.GetSkillByID(row.Skill1) is not { } skill) return;
        crew.AddSuperSkillById(skill.SkillModel);
        if (crew.AceSkill is not { } ace) return;
        ace.mAwakeColdTime = skill.FrontCD;
        ace.mCooldownValue = skill.CD;
    }
}
