namespace Dragonship.Sea;

// How the scene enters a fight and leaves it.
public partial class BattleScene
{
    const float FastRate = 2;

    /// <summary>The mark where a skill will strike.</summary>
    public SceneObject mObjectBattleSkillTarget = null!;

    /// <summary>Begins the fight that the battle manager was told of: the ship approaches, or at once for the quick-fight button.</summary>
    public void StartFight(bool isBoss)
    {
        if (mBattleManager.mCurBattleChapterData is not { } fight || mBattleManager.mBattleShipObjectData is not { } ship) return;
        SetFightCameraMsg();
        FitBattleField(hasBossBar: false);
        mPositionRoot?.SetActive(false);
        mPrewarObject?.SetActive(false);
        mBattleManager.BossData = null;
        HideBossData();
        mBattleManager.ClearFight();
        ArmShip(fight, ship);
        (mCurPaintHpValue, mCurPaintMpValue) = (ship.GetCurHp(), ship.GetCurMp());

        var isDungeon = fight.battleType == BattleType.Dungeon;
        var level = isDungeon ? StaticDataInterface.Dungeon.GetDungeonData(fight.levelID)?.LevelID ?? 0 : fight.levelID;
        var (row, hasApproach) = (StaticDataInterface.Level.GetChapter(level), isDungeon || isBoss);
        PrepareStrips(hasApproach && row?.ChapterType != 1 ? null : row?.Name); // a boss brings his own name

        if (hasApproach)
        {
            mSeaSceneObject.SetActive(false);
            ship.StartEnter();
            mBattleManager.StartWaitFightStart();
        }
        else
        {
            mBattleManager.EndWaitFightStart();
            CreateEffectUnit("FightStart", default, 0, 1);
            ShowBattleUi();
        }
        Log.Info($"BattleManager.Instance.IsAutoFight === {mBattleManager.IsAutoFight}");
        mBattleManager.BattleTimeRate = mBattleManager.IsFastFight ? FastRate : 1;
        mBattleManager.StartFight();
        foreach (var unit in mBattleManager.GetAppointCampUnitListWithoutTarget(BattleObjectCampType.NONE, null))
            unit.EventComponent.TriggerEvent(EventTriggerBaseType.BattleStart, new());
        mBattleManager.SetAllPlayerControll(false);

        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_HIDE_MAIN_DIALOG);
        GiveSkills(PrepareSkills());
        AudioManager.Instance.PlayBgMusic(FightMusic, MusicVolume);
        mBattleManager.FinishBattleStart();
    }

    /// <summary>The field ends where the bars of the screen begin, so that nobody comes up behind them or is pushed there.</summary>
    void FitBattleField(bool hasBossBar)
    {
        mBgUpBoundaryObject.LocalPosition = new(0, FreeWater.Top(FightCameraSize, hasBossBar), 0);
        mBgDownBoundaryObject.LocalPosition = new(0, FreeWater.Bottom(FightCameraSize), 0);
    }

    // Ship, guns and crew fight with what the fight's data gives them.
    void ArmShip(BattleChapterData fight, BattleShipObjectData ship)
    {
        ship.InitByInfo(fight.shipAttributes);
        foreach (var gun in fight.gunDataInfos.Values)
        {
            Log.Info($"StartFight gunInfo.Value.gunID = {gun.gunID}");
            Log.Info($"StartFight gunInfo.Value.gunLevel = {gun.gunLevel}");
            Log.Info($"StartFight gunInfo.Value.gunSlot = {gun.gunSlot}");
            if (mBattleManager.GetTurretDataBySlot(gun.gunSlot) is not { } turret) continue;
            turret.InitByGunBattleData(gun);
            turret.mShipTurretComponent?.Init(turret);
            turret.mShipTurretComponent?.ShowBulletMsg();
        }
        Log.Info($"StartFight heroInfo BattleManager.Instance.mCurBattleChapterData.heroDataInfos = {fight.heroDataInfos.Count}");
        foreach (var (uid, hero) in fight.heroDataInfos)
        {
            Log.Info("StartFight heroInfo 111");
            if (mBattleManager.GetUnitDataByUid(uid) is not { } unit) continue;
            Log.Info("StartFight heroInfo 222");
            unit.InitByHeroBattleData(hero);
        }
    }

    /// <summary>The crew whose skills the player may use, each as long from its first use as its row says.</summary>
    List<BattleCrewObjectData> PrepareSkills()
    {
        var able = new List<BattleCrewObjectData>();
        foreach (var crew in mBattleManager.GetCrewData())
        {
            if (crew is not { IsActive: true, AceSkill: { } skill } || !UserModel.Instance.mMyHeroInfos.TryGetValue(crew.mUid, out var hero)) continue;
            if (StaticDataInterface.Skill.GetSkillByID(StaticDataInterface.Hero.GetData(hero.heroID)?.Skill1) is not { } row) continue;
            skill.mAwakeColdTime = row.FrontCD * (1 - crew.AttributeComponent.GetAbilityByType(AttributeType.StartCoolDownReduce));
            skill.mCooldownValue = row.CD * (1 - crew.AttributeComponent.GetAbilityByType(AttributeType.CoolDownReduce));
            skill.ResetAwakeColdTime(0);
            able.Add(crew);
        }
        Log.Info($"startFight superskillNum == {able.Count}");
        return able;
    }

    /// <summary>Back to sailing. Who calls it shows the scenery again.</summary>
    public void EndFight()
    {
        HideBattleUi();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_SHOW_MAIN_DIALOG);
        mBattleManager.BattleTimeRate = 1;
        AudioManager.Instance.PlayBgMusic(SailMusic, MusicVolume);
        mBattleManager.EndWaitFightStart();
        Log.Info("--- ReleaseResource start ---");
        Release(mBattleManager.mEnemyUseSkillList, nameof(mBattleManager.mEnemyUseSkillList));
        Release(mBattleManager.mEnemyUsePrefabList, nameof(mBattleManager.mEnemyUsePrefabList));
        Log.Info("--- ReleaseResource end ---");

        static void Release(List<string> paths, string list)
        {
            Log.Info($"ReleaseResource BattleManager.Instance.{list}.Count = {paths.Count}");
            foreach (var path in paths) Log.Info($"ReleaseResource {list} = {path}");
            ResourceManager.ReleaseResource(paths);
            paths.Clear();
        }
    }

    /// <summary>The strips make room for the result. The fight went on while the player thought about fleeing.</summary>
    public void GameFinish()
    {
        HideBattleUi();
        PopComponent.GetInstance().Withdraw(FleeQuestion);
    }

    public void GameOver() => Pause();
    public void GameLose() => CreateEffectUnit("BattleLose", default, 0, 1.5f);
    [ButtonCall]
    public void Pause() => mBattleManager.Pause();
    [ButtonCall]
    public void Resume() => mBattleManager.Resume();
}
