using System.Numerics;

namespace Dragonship.Sea;

// How the scene enters a fight and leaves it.
public partial class BattleScene
{
    const float StripTime = 1, SkillWidth = 165;

    SceneObject mBattleUiObject, mObjectChapterName, mObjectBattleExit, mBattleSpeedBaseObject;

    /// <summary>The strips above and below, with the places where they hide and where they are seen.</summary>
    SceneObject mObjectBattleUpUi, mObjectBattleUpUiStartTran, mObjectBattleUpUiEndTran;
    SceneObject mObjectBattleDownUi, mObjectBattleDownUiStartTran, mObjectBattleDownUiEndTran;
    Text mTextChapterName;
    List<BattleSuperSkillComponent> mBattleSuperSkillComponentList = [];
    Sequence? strips;

    /// <summary>The mark where a skill will strike.</summary>
    public SceneObject mObjectBattleSkillTarget = null!;

    /// <summary>Begins the fight that the battle manager was told of: the ship approaches, or at once for the quick-fight button.</summary>
    public void StartFight(bool isBoss)
    {
        if (mBattleManager.mCurBattleChapterData is not { } fight || mBattleManager.mBattleShipObjectData is not { } ship) return;
        SetFightCameraMsg();
        mBattleManager.mBossData = null;
        HideBossData();
        InitBattleUi();
        ArmShip(fight, ship);

        var isDungeon = fight.battleType == BattleType.Dungeon;
        var level = StaticDataInterface.Level.GetChapter(
            isDungeon ? StaticDataInterface.Dungeon.GetDungeonData(fight.levelID)?.LevelID ?? 0 : fight.levelID);
        mTextChapterName.Value = level?.Name ?? "";
        if (isDungeon || isBoss)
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
        mBattleAutoObject.SetActive(mBattleManager.mIsAutoFight);
        mBattleManager.mBattleTimeRate = mBattleManager.mIsFastFight ? FastRate : 1;
        ShowSpeed();
        mBattleManager.StartFight();
        foreach (var unit in mBattleManager.GetAppointCampUnitListWithoutTarget(BattleObjectCampType.NONE, null))
            unit.EventComponent.TriggerEvent(EventTriggerBaseType.BattleStart, new());

        mBattleUiObject.SetActive(true);
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_HIDE_MAIN_DIALOG);
        GiveSkillButtons();
        mObjectBattleExit.SetActive(GameFunction.IsUnlockFunctionBattleExit(false));
        AudioManager.Instance.PlayBgMusic(FightMusic, MusicVolume);
        mTextPlayerShipName.Value = Stage?.Name ?? "";
        mBattleManager.FinishBattleStart();
    }

    // Ship, guns and crew fight with what the fight's data gives them.
    void ArmShip(BattleChapterData fight, BattleShipObjectData ship)
    {
        ship.InitByInfo(fight.shipAttributes);
        foreach (var gun in fight.gunDataInfos.Values)
        {
            if (mBattleManager.GetTurretDataBySlot(gun.gunSlot) is not { } turret) continue;
            turret.InitByGunBattleData(gun);
            turret.mShipTurretComponent?.Init(turret);
            turret.mShipTurretComponent?.ShowBulletMsg();
        }
        foreach (var (uid, hero) in fight.heroDataInfos) mBattleManager.GetUnitDataByUid(uid)?.InitByHeroBattleData(hero);
        mHullBar.Begin(ship.GetCurHp());
        mEnergyBar.Begin(ship.GetCurMp());
    }

    void GiveSkillButtons()
    {
        foreach (var button in mBattleSuperSkillComponentList) button.Release();
        var taken = 0;
        foreach (var crew in mBattleManager.GetCrewData())
        {
            if (crew is not { IsActive: true, AceSkill: { } skill } || taken == mBattleSuperSkillComponentList.Count) continue;
            if (!UserModel.Instance.mMyHeroInfos.TryGetValue(crew.mUid, out var hero)) continue;
            if (StaticDataInterface.Skill.GetSkillByID(StaticDataInterface.Hero.GetData(hero.heroID)?.Skill1) is not { } row) continue;
            skill.mAwakeColdTime = row.FrontCD * (1 - crew.AttributeComponent.GetAbilityByType(AttributeType.StartCoolDownReduce));
            skill.mCooldownValue = row.CD * (1 - crew.AttributeComponent.GetAbilityByType(AttributeType.CoolDownReduce));
            skill.ResetAwakeColdTime(0);
            mBattleSuperSkillComponentList[taken++].Init(crew);
        }
        for (var i = 0; i < taken; i++)
        {
            var button = mBattleSuperSkillComponentList[i].Object;
            button.Rect!.AnchoredPosition = button.Rect.AnchoredPosition with { X = SkillWidth * i - SkillWidth / 2 * (taken - 1) };
            if (!GameFunction.IsUnlockFunctionBattleSkill(false)) button.SetActive(false);
        }
    }

    void UpdateSuperSkill(float time)
    {
        if (mBattleManager.mIsSail) return;
        for (var i = 0; i < mBattleSuperSkillComponentList.Count; i++) mBattleSuperSkillComponentList[i].BattleUpdate(time);
    }

    /// <summary>Back to sailing. Who calls it shows the scenery again.</summary>
    public void EndFight()
    {
        HideBattleUi();
        HideBossData();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_SHOW_MAIN_DIALOG);
        foreach (var turret in mBattleManager.GetTurretData()) turret.mShipTurretComponent?.HideBulletMsg();
        mBattleManager.mBattleTimeRate = 1;
        AudioManager.Instance.PlayBgMusic(SailMusic, MusicVolume);
        mBattleManager.EndWaitFightStart();
        ResourceManager.ReleaseResource(mBattleManager.mEnemyUseSkillList);
        ResourceManager.ReleaseResource(mBattleManager.mEnemyUsePrefabList);
        mBattleManager.mEnemyUseSkillList.Clear();
        mBattleManager.mEnemyUsePrefabList.Clear();
    }

    public void ShowBattleUi()
    {
        mObjectBattleUpUi.SetActive(true);
        mObjectBattleDownUi.SetActive(true);
        Slide(mObjectBattleUpUiEndTran, mObjectBattleDownUiEndTran, Ease.OutBack);
    }

    public void HideBattleUi() => Slide(mObjectBattleUpUiStartTran, mObjectBattleDownUiStartTran, Ease.InQuad).Call(() =>
    {
        mObjectBattleUpUi.SetActive(false);
        mObjectBattleDownUi.SetActive(false);
    });

    Sequence Slide(SceneObject up, SceneObject down, Ease ease)
    {
        strips?.Kill();
        return strips = new Sequence()
            .Append(mObjectBattleUpUi.TweenMoveY(up.Position.Y, StripTime).With(ease))
            .Join(mObjectBattleDownUi.TweenMoveY(down.Position.Y, StripTime).With(ease));
    }

    // As the scene begins: nothing of a fight is to be seen.
    void HideHud()
    {
        foreach (var (strip, hidden) in new[] { (mObjectBattleUpUi, mObjectBattleUpUiStartTran), (mObjectBattleDownUi, mObjectBattleDownUiStartTran) })
        {
            strip.Position = strip.Position with { Y = hidden.Position.Y };
            strip.SetActive(false);
        }
        HideBossData();
        HideSalvageTime();
        mObjectBattleSkillTarget.SetActive(false);
        mSuperSkillTipsObject.SetActive(false);
    }

    public void GameFinish() { }
    public void GameOver() => Pause();
    public void Pause() => mBattleManager.Pause();
    public void Resume() => mBattleManager.Resume();

    // ---- the clock of a salvage run

    SceneObject mObjectSalvageTime;
    Text mTextSalvageTime;
    int shownSalvageSeconds = -1;

    public void ShowSalvageTime(float left)
    {
        mObjectSalvageTime.SetActive(true);
        if (shownSalvageSeconds == (int)left) return;
        shownSalvageSeconds = (int)left;
        mTextSalvageTime.Value = Utils.GetTimeMS(shownSalvageSeconds);
    }

    public void HideSalvageTime() => mObjectSalvageTime.SetActive(false);
}
