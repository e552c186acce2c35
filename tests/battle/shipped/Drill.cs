using System.Numerics;
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

/// <summary>The player's ship in a fight without waves, with the game's own guns, crew and enemies. Its guns hold fire until they are told.</summary>
sealed class Drill : IDisposable
{
    /// <summary>What a gun or a crew member strikes with.</summary>
    public const float Strength = 100;

    const float Plenty = 100000;

    readonly TestShip ship;

    /// <summary>One gun on each rail, and a crew member of each kind that is named.</summary>
    public Drill(int stage = 1, string gun = "gun_iron", params string[] heroes)
    {
        ship = new(stage, heroes.Length, () =>
        {
            foreach (var slot in TestPlayer.Data.mGunSlotInfos.Values) (slot.gunID, slot.gunLevel) = (gun, slot.gunSlot <= 2 ? 1 : 0);
            foreach (var (uid, hero) in TestPlayer.Data.mShipBuildInfos[ShipBuildType.Deck].heroUIDs.Zip(heroes)) TestPlayer.Data.mMyHeroInfos[uid].heroID = hero + "_1";
        });
        TestShip.Fight();
        Arena.Set(Ship, (AttributeType.MaxHp, Plenty), (AttributeType.Hp, Plenty), (AttributeType.CommonDamageReduce, 0));
        foreach (var one in Manager.GetTurretData().Concat<BattleUnitObjectData>(Manager.GetCrewData()))
            Arena.Set(one, (AttributeType.Attack, Strength), (AttributeType.CritProbability, 0));
        HoldFire(true);
    }

    public static BattleManager Manager => BattleManager.Instance;
    public static BattleShipObjectData Ship => SeaGame.Ship;

    /// <summary>The gun on the upper rail.</summary>
    public static BattleTurretObjectData Gun => Manager.GetTurretDataBySlot(1)!;
    public static IEnumerable<BattleBulletObjectData> Bullets => Manager.mBattleObjectList.OfType<BattleBulletObjectData>().Where(bullet => bullet.IsActive);
    public static List<BattleUnitObjectData> Summons => [.. Manager.mBattleObjectList.OfType<BattleUnitObjectData>().Where(unit => unit.mIsSummon && unit.IsActive)];

    /// <summary>An enemy that does what it always does, but outlasts everything.</summary>
    public static BattleUnitObjectData Enemy(string id, float x, float y)
    {
        Manager.CreateEnemyUnitByConfig(new() { ["EnemyId"] = id, ["Position"] = new Vector3(x, y, 0) });
        var enemy = (BattleUnitObjectData)Manager.mBattleObjectList.Last(one => one is BattleUnitObjectData);
        Arena.Set(enemy, (AttributeType.MaxHp, Plenty), (AttributeType.Hp, Plenty), (AttributeType.CommonDamageReduce, 0));
        enemy.ComingNeedTimer = 0;
        return enemy;
    }

    /// <summary>An enemy that keeps still.</summary>
    public static BattleUnitObjectData Dummy(float x, float y, string id = "crab")
    {
        var dummy = Enemy(id, x, y);
        dummy.IsGuide = true;
        return dummy;
    }

    /// <summary>A dummy so far before the upper gun, and so far to the right of its line.</summary>
    public static BattleUnitObjectData Ahead(float distance, float aside = 0)
    {
        var dummy = Dummy(0, 0);
        dummy.SetPosWithOutZ(Gun.Pos + new Vector3(aside, distance, 0) - dummy.BodyPos);
        return dummy;
    }

    public static float Hurt(BattleUnitObjectData unit) => Plenty - Arena.Get(unit, AttributeType.Hp);

    public static void HoldFire(bool isHeld)
    {
        foreach (var gun in Manager.GetTurretData()) gun.IsGuide = isHeld;
    }

    /// <summary>One shot of each gun that sees an enemy; answers when the first has left.</summary>
    public static void Shoot()
    {
        var guns = Manager.GetTurretData().FindAll(gun => gun.IsMounted);
        foreach (var gun in guns)
        {
            Arena.Set(gun, (AttributeType.CurRage, 1));
            gun.BaseAttackSkill!.mCooldownTime = 0;
        }
        HoldFire(false);
        Assert.True(Within(4, () => guns.Exists(gun => gun.GetCurBulletNum() == 0)), "No gun fires.");
        World.Run(0.06f);
        HoldFire(true);
    }

    /// <summary>Taps a crew member's portrait.</summary>
    public static void Cast(int who = 0)
    {
        var crew = Manager.GetCrewData()[who];
        crew.AceSkill!.mCooldownTime = 0;
        crew.mBattleSuperSkillComponent!.AutoSkill();
    }

    /// <summary>Lets the fight go on until something is so; trouble on deck stays away meanwhile.</summary>
    public static bool Within(float seconds, Func<bool> isSo)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            if (isSo()) return true;
            if (frame % 60 == 0) Manager.CleanAllEvent();
            World.Step();
        }
        return isSo();
    }

    public static void Run(float seconds) => Within(seconds, () => false);

    /// <summary>An empty sea and a whole ship for the next try.</summary>
    public static void Sweep()
    {
        Manager.ClearFight();
        Manager.mBossData = null;
        Arena.Set(Ship, (AttributeType.Hp, Plenty));
        World.Step();
    }

    public void Dispose() => ship.Dispose();
}
