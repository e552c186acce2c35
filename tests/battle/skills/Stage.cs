/*
 * Sets up a battle in memory, with a scene whose private fields are filled by reflection, so that
 * skills can be cast and their damage, bullets and effects counted. The constructor loads the
 * tables, builds the scene and adds the gun; a test then adds enemies, calls Cast or Shoot and
 * lets time pass with Run. Objects live in the list of the one shared BattleManager, whose scene
 * each new stage replaces, so two stages cannot be used side by side.
 */
using System.Numerics;
using System.Reflection;
using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

/// <summary>An empty sea with a gun at the origin and enemies that keep still: what skills do can be read off in numbers.</summary>
sealed class Stage
{
    const float Frame = 1 / 60f;

    readonly List<BattleBaseObjectUnit> views;
    readonly Action<float> updateViews;

    public Stage()
    {
        GameTables.Load();
        World.Reset();
        Dice.Seed(1);
        StaticDataInterface.Init();
        var sea = new SceneObject("Sea");
        sea.SetActive(false); // the scene itself would bring the whole game along
        Manager.mScene = sea.AddComponent<BattleScene>();
        Field("mBattleManager").SetValue(Manager.mScene, Manager);
        // Set writes into Manager.mScene, so these calls must follow its creation. The four
        // boundaries enclose a square of 200 by 200 around the origin.
        Set("mBattleRootObject", default);
        Set("mBgLeftBoundaryObject", new(-100, 0, 0));
        Set("mBgRightBoundaryObject", new(100, 0, 0));
        Set("mBgDownBoundaryObject", new(0, -100, 0));
        Set("mBgUpBoundaryObject", new(0, 100, 0));
        // The scene's own list, not a copy, so Count sees views that are added to it later.
        views = (List<BattleBaseObjectUnit>)Field("mBattleUnitList").GetValue(Manager.mScene)!;
        updateViews = typeof(BattleScene).GetMethod("UpdateViews", BindingFlags.Instance | BindingFlags.NonPublic)!.CreateDelegate<Action<float>>(Manager.mScene);
        Gun = AddUnit(BattleObjectCampType.PLAYER, 0, 0);
    }

    public static BattleManager Manager => BattleManager.Instance;

    /// <summary>Strikes with 10 and is never struck.</summary>
    public BattleUnitObjectData Gun { get; }

    /// <summary>
    /// Walks the manager's live list anew at each use, in list order. Shoot takes the first, so it
    /// throws if there is no bullet at all and can answer an older one that is still listed.
    /// </summary>
    public IEnumerable<BattleBulletObjectData> Bullets => Manager.mBattleObjectList.OfType<BattleBulletObjectData>();

    /// <summary>How many effects of this template are to be seen.</summary>
    public int Count(string effect) => views.Count(view => view.mObj.Name == effect && view.mObj.ActiveInHierarchy);

    public BattleUnitObjectData AddUnit(BattleObjectCampType camp, float x, float y)
    {
        var unit = new BattleUnitObjectData();
        unit.Init();
        (unit.BaseType, unit.CampType, unit.IsGuide) = (BattleBaseObjectType.UNIT, camp, true);
        foreach (var type in new[] { AttributeType.CritProbability, AttributeType.CommonDamageReduce, AttributeType.CurArmor }) unit.AttributeComponent.SetAbilityByType(type, 0);
        // Hurt subtracts the health left from this same 1000, so both numbers must change
        // together.
        foreach (var type in new[] { AttributeType.MaxHp, AttributeType.Hp }) unit.AttributeComponent.SetAbilityByType(type, 1000);
        unit.AttributeComponent.SetAbilityByType(AttributeType.Attack, 10);
        unit.SetPos(new(x, y, 0));
        Manager.AddBattleObjectData(unit);
        var view = new BattleBaseObjectUnit();
        view.Init(unit, new SceneObject("unit"), 0);
        Manager.mScene.AddBattleUnit(view);
        return unit;
    }

    public BattleUnitObjectData AddEnemy(float x, float y = 0) => AddUnit(BattleObjectCampType.ENEMY, x, y);

    /// <summary>What the enemy has suffered so far.</summary>
    public static float Hurt(BattleUnitObjectData unit) => 1000 - unit.AttributeComponent.GetAbilityByType(AttributeType.Hp);

    /// <summary>Lets a unit cast a skill and goes on to the end of the first frame of its act.</summary>
    public BattleSkillExecution Cast(CastConfig config, BattleUnitObjectData? caster = null, Dictionary<string, object>? parameters = null)
    {
        // Written into the caller's own config, which stays changed after the cast.
        config.mBehindShakeTime = 0;
        var casting = SkillTemplates.CreateExecution(config);
        casting.InitByConfig(config, 1);
        casting.Creater = caster ?? Gun;
        casting.SetParameter(parameters);
        casting.StartExecution();
        // Only the execution is advanced here; the object list is not walked, so new bullets wait
        // for Run.
        casting.BattleUpdate(Frame);
        casting.BattleUpdate(Frame);
        return casting;
    }

    /// <summary>Shoots bullets and answers the first one, which has not moved yet.</summary>
    public BattleBulletObjectData Shoot(Dictionary<string, object>? parameters = null, BattleUnitObjectData? shooter = null, params CommonBulletConfig[] bullets)
    {
        var config = new SkillConfig_Common
        {
            Name = "Test",
            mDefaultBulletRes = Templates.Load("Common/Battle/Prefab/ball.prefab"),
            mDefaultBulletScale = -1,
            mDefaultBoomScale = -1,
            mIsBulletMoveTargetPosWithCreater = true,
            mBullets = [.. bullets],
        };
        Cast(config, shooter, parameters);
        return Bullets.First();
    }

    /// <summary>Runs the sea.</summary>
    public void Run(float seconds)
    {
        var objects = Manager.mBattleObjectList;
        // Rounding keeps float error from costing a frame: 0.5 s gives 30 frames, while 0.008 s is
        // 0.48 of a frame and gives none.
        for (var i = (int)MathF.Round(seconds / Frame); i > 0; i--)
        {
            // Count is read again at each turn, so objects appended by an update get their own in
            // the same frame; foreach would throw when the list changes.
            for (var n = 0; n < objects.Count; n++) objects[n].BattleUpdate(Frame);
            // Removal waits until the loop above is done, as it would shift the indices there.
            objects.RemoveAll(one => !one.IsActive);
            updateViews(Frame);
            World.Step();
        }
    }

    static FieldInfo Field(string name) => typeof(BattleScene).GetField(name, BindingFlags.Instance | BindingFlags.NonPublic)!;

    static void Set(string name, Vector3 place) => Field(name).SetValue(Manager.mScene, new SceneObject(name) { LocalPosition = place });
}
