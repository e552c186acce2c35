namespace Dragonship.Sea;

// What the player sees of a fight besides the fight: one strip comes from above, one from below.
public partial class BattleScene
{
    const float SlideTime = 1, SkillWidth = 165;
    const float PlateWithName = 124, PlateWithoutName = 76;
    const int SkillHintFrom = 100200, SkillHintTo = 100600; // levels in which the player learns to use the crew's skills

    SceneObject mBattleUiObject;

    /// <summary>Testers can make it all invisible.</summary>
    CanvasGroup mCanvasGroupBattleUiRoot;
    bool mIsPaintBattleUiRoot = true;

    /// <summary>The strips, with the places where they hide and where they are seen.</summary>
    SceneObject mObjectBattleUpUi, mObjectBattleUpUiStartTran, mObjectBattleUpUiEndTran;
    SceneObject mObjectBattleDownUi, mObjectBattleDownUiStartTran, mObjectBattleDownUiEndTran;

    /// <summary>The way out: as a fight offers it, and as the tutorial takes it away.</summary>
    SceneObject mObjectBattleExit, mBattleExitObject;

    SceneObject mObjectChapterName, mSuperSkillTipsObject, mObjectSalvageTime;
    SceneObject mBattleAutoObject, mBattleAutoLockObject, mBattleSpeedBaseObject, mBattleSpeedObject1, mBattleSpeedObject2, mBattleSpeedLockObject;
    Text mTextChapterName, mTextPlayerShipName, mTextSalvageTime;
    List<BattleSuperSkillComponent> mBattleSuperSkillComponentList = [];

    Sequence? slide;
    int shownSalvageSeconds = -1;

    void InitStrips()
    {
        mObjectBattleUpUi.Position = mObjectBattleUpUiStartTran.Position;
        mObjectBattleDownUi.Position = mObjectBattleDownUiStartTran.Position;
        SwitchStripsOff();
        mSuperSkillTipsObject.SetActive(false);
        mObjectSalvageTime.SetActive(false);
    }

    /// <summary>Without a <paramref name="level"/> the plate at the top tells the wave only.</summary>
    void PrepareStrips(string? level)
    {
        mTextChapterName.Value = level ?? "";
        mObjectChapterName.SetActive(level != null);
        var plate = mObjectChapterName.Parent!.Rect!;
        plate.Size = plate.Size with { Y = level != null ? PlateWithName : PlateWithoutName };
        mTextPlayerShipName.Value = Stage?.Name ?? "";
        mObjectBattleExit.SetActive(GameFunction.IsUnlockFunctionBattleExit(false));
        mBattleSpeedBaseObject.SetActive(true);
        mBattleUiObject.SetActive(true);
        InitBattleUi();
        ShowChoices();
    }

    void InitBattleUi()
    {
        mBattleAutoLockObject.SetActive(!GameFunction.IsUnlockFunctionAutoFight(false));
        mBattleSpeedLockObject.SetActive(!GameFunction.IsUnlockFunctionMultSpeed(false));
    }

    void ShowChoices()
    {
        mBattleAutoObject.SetActive(mBattleManager.IsAutoFight);
        mBattleSpeedObject1.SetActive(!mBattleManager.IsFastFight);
        mBattleSpeedObject2.SetActive(mBattleManager.IsFastFight);
    }

    public void ShowBattleUi()
    {
        mObjectBattleUpUi.SetActive(true);
        mObjectBattleDownUi.SetActive(true);
        SlideStrips(mObjectBattleUpUiEndTran, mObjectBattleDownUiEndTran, Ease.OutBack);
    }

    public void HideBattleUi()
    {
        HideBossData();
        foreach (var turret in mBattleManager.GetTurretData()) turret.mShipTurretComponent?.HideBulletMsg();
        SlideStrips(mObjectBattleUpUiStartTran, mObjectBattleDownUiStartTran, Ease.InQuad).Call(SwitchStripsOff);
    }

    void SwitchStripsOff()
    {
        mObjectBattleUpUi.SetActive(false);
        mObjectBattleDownUi.SetActive(false);
        mObjectBattleSkillTarget.SetActive(false); // the portrait that would hide it when the finger lifts is gone
    }

    Sequence SlideStrips(SceneObject up, SceneObject down, Ease ease)
    {
        slide?.Kill();
        return slide = new Sequence()
            .Append(mObjectBattleUpUi.TweenMoveY(up.Position.Y, SlideTime).With(ease))
            .Join(mObjectBattleDownUi.TweenMoveY(down.Position.Y, SlideTime).With(ease));
    }

    // ---- the crew's skills

    /// <summary>Gives each crew member with a skill a portrait to tap, in a row about the middle.</summary>
    void GiveSkills(List<BattleCrewObjectData> crew)
    {
        foreach (var button in mBattleSuperSkillComponentList) button.Release();
        mEnergyBarObject.SetActive(crew.Exists(one => one.AceSkill?.NeedRage > 0)); // energy that nothing uses means nothing
        foreach (var one in crew) AddSuperSkillControll(one);
        var row = mBattleSuperSkillComponentList.FindAll(button => button.mIsUse);
        for (var i = 0; i < row.Count; i++)
        {
            var place = row[i].Object.Rect!;
            place.AnchoredPosition = place.AnchoredPosition with { X = SkillWidth * i - SkillWidth / 2 * (row.Count - 1) };
            if (!GameFunction.IsUnlockFunctionBattleSkill(false)) row[i].SetActive(false);
        }
    }

    void AddSuperSkillControll(BattleCrewObjectData data) => mBattleSuperSkillComponentList.Find(button => !button.mIsUse)?.Init(data);

    void UpdateSuperSkill(float time)
    {
        if (mBattleManager.mIsSail) return;
        foreach (var button in mBattleSuperSkillComponentList) button.BattleUpdate(time);
    }

    bool IsNeedPaintSuperSkillTips() =>
        UserModel.Instance.mUnlcokLevelID is >= SkillHintFrom and <= SkillHintTo && mBattleSuperSkillComponentList.Exists(static button => button.IsReady);

    // ---- the clock of a salvage run

    public void ShowSalvageTime(float left)
    {
        mObjectSalvageTime.SetActive(true);
        if (shownSalvageSeconds == (int)left) return;
        shownSalvageSeconds = (int)left;
        mTextSalvageTime.Value = Utils.GetTimeMS(shownSalvageSeconds);
    }

    public void HideSalvageTime() => mObjectSalvageTime.SetActive(false);
}
