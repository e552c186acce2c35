/*
 * Turns taps and drags on a crew member's portrait into its super skill, and paints whether that
 * skill is ready, cooling down or lost with its owner. Init binds a crew member, BattleUpdate
 * refreshes the picture during the fight, and Release unbinds. A touch runs through down, drag and
 * up: mIsMove tells the release whether to aim at the pointer or to let AutoSkill pick a place,
 * and both ways end in Fire.
 */
using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// The portrait of a crew member, by which the player lets its skill go: a tap lets it find its target, a drag aims it.
/// </summary>
public sealed class BattleSuperSkillComponent : CustomBehaviour, IPointerDown, IDrag, IPointerUp
{
    const float DragStart = 1, AimDepth = 5, BelowShip = -3;

    Image mImageBack, mImageHead, mImageCoolDown;
    Text mTextCoolDown, mTextMp;
    SceneObject mImageCanUse, mDeadObject, mCost;

    BattleCrewObjectData? mBattleUnitObjectData;
    Vector2 mStartPoint;
    bool mIsMove;
    /// <summary>
    /// The second last written; -1 equals no real wait, so the first one gets written.
    /// </summary>
    int shownSeconds = -1;

    static BattleScene Scene => BattleManager.Instance.Scene;

    /// <summary>A crew member has it.</summary>
    public bool mIsUse { get; private set; }

    public bool mIsActive { get; private set; }

    /// <summary>The skill waits for the player.</summary>
    public bool IsReady => mBattleUnitObjectData is { IsActive: true, IsDead: false } && mIsActive && mImageCanUse.ActiveSelf;

    /// <summary>Belongs to this crew member for the fight.</summary>
    public void Init(BattleCrewObjectData data)
    {
        (mBattleUnitObjectData, mIsUse) = (data, true);
        data.mBattleSuperSkillComponent = this;
        SetActive(true);
        // If the hero or its row is not found, both images keep what they showed before.
        if (UserModel.Instance.mMyHeroInfos.TryGetValue(data.mUid, out var hero) && StaticDataInterface.Hero.GetData(hero.heroID) is { } row)
        {
            Icons.Show($"QualityImages/img_tongyong_daojudi{row.Quality}", mImageBack);
            Icons.Show("HeroIcon/" + row.Icon, mImageHead);
        }
        var price = (int)(data.AceSkill?.NeedRage ?? 0);
        mTextMp.Value = price.ToString();
        mCost.SetActive(price > 0);
        mImageHead.Object.SetActive(true);
        mDeadObject.SetActive(false);
        ShowWait(0, 0);
    }

    /// <summary>Belongs to nobody.</summary>
    public void Release()
    {
        // The link is cleared only while it still points here, so a crew member that has since
        // been given another portrait keeps that one.
        if (mBattleUnitObjectData is { } crew && crew.mBattleSuperSkillComponent == this) crew.mBattleSuperSkillComponent = null;
        (mBattleUnitObjectData, mIsUse) = (null, false);
        SetActive(false);
    }

    public void SetActive(bool key)
    {
        mIsActive = key;
        Object.SetActive(key);
    }

    public void BattleUpdate(float time)
    {
        if (mBattleUnitObjectData is not { IsActive: true, AceSkill: { } skill } crew) return;
        var isReady = !crew.IsDead && crew.CanSuperskill();
        // mImageCanUse still holds the state of the last update here, so the portrait pops once
        // when the skill becomes ready and not on each update after that.
        if (isReady && !mImageCanUse.ActiveSelf)
        {
            Object.LocalScale = new(1.12f);
            Object.TweenScale(1, 0.3f).With(Ease.OutBack);
        }
        mImageCanUse.SetActive(isReady);
        mDeadObject.SetActive(crew.IsDead);
        mImageHead.Object.SetActive(!crew.IsDead);
        if (isReady || crew.IsDead) ShowWait(0, 0);
        else ShowWait(skill.mCooldownTime, skill.GetCurCooldownValue());
    }

    void ShowWait(float left, float whole)
    {
        mImageCoolDown.Object.SetActive(left > 0);
        mTextCoolDown.Object.SetActive(left > 0);
        if (left <= 0) return;
        // 3 s left of 12 fill a quarter; a whole of 0 counts as full, which avoids dividing by it.
        mImageCoolDown.FillAmount = whole > 0 ? left / whole : 1;
        // Rounded up, so 2.2 s read as 3 and the clock does not show 0 while there is still time
        // left.
        var seconds = (int)MathF.Ceiling(left);
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        mTextCoolDown.Value = seconds.ToString();
    }

    public void OnPointerDown(PointerEvent e)
    {
        Log.Info($"BattleSupportSkillComponent OnPointerDown = {e.Place.X}|{e.Place.Y}");
        mIsMove = false;
        mStartPoint = WorldPlace(e);
        Scene.mObjectBattleSkillTarget.Position = new(mStartPoint, 0);
    }

    public void OnDrag(PointerEvent e)
    {
        var place = WorldPlace(e);
        // Up to 1 world unit from the start the touch still counts as a tap. Once it is a drag it
        // stays one, even if the pointer comes back.
        if (!mIsMove && Vector2.Distance(place, mStartPoint) <= DragStart) return;
        // Runs once per drag, as mIsMove is set right after it. A skill without data also differs
        // from NoNeed, so the marker shows for it too.
        if (!mIsMove) Scene.mObjectBattleSkillTarget.SetActive(mBattleUnitObjectData?.AceSkill?.mSkillData?.mAutoUseSkillTargetType != AutoUseSkillTargetType.NoNeed);
        mIsMove = true;
        Scene.mObjectBattleSkillTarget.Position = new(place, AimDepth);
    }

    public void OnPointerUp(PointerEvent e)
    {
        Log.Info($"BattleSupportSkillComponent OnPointerUp = {e.Place.X}|{e.Place.Y}");
        // The event alone lets nothing go: Pointers.WentUp must hold as well. The marker is hidden
        // in either case.
        if (Pointers.WentUp)
        {
            if (mIsMove) Fire(WorldPlace(e));
            else AutoSkill();
        }
        Scene.mObjectBattleSkillTarget.SetActive(false);
    }

    /// <summary>Lets the skill go unaimed.</summary>
    [ButtonCall]
    public void OnClick() => Fire(null);

    /// <summary>Lets the skill find its target.</summary>
    public void AutoSkill()
    {
        if (mBattleUnitObjectData is not { } crew) return;
        // AroundShip aims at (0, -3) and NearestEnemy at the enemy's place; with no enemy found,
        // its guard fails and it falls to (0, 0) like the remaining kinds.
        Fire(crew.AceSkill?.mSkillData?.mAutoUseSkillTargetType switch
        {
            AutoUseSkillTargetType.AroundShip => new Vector2(0, BelowShip),
            AutoUseSkillTargetType.NearestEnemy when BattleManager.Instance.GetOneNearestEnemyByPos(crew.Pos, BattleObjectCampType.ENEMY) is { } enemy =>
                new Vector2(enemy.Pos.X, enemy.Pos.Y),
            _ => Vector2.Zero,
        });
    }

    // Only a skill that really begins counts for the tasks and for the tutorial.
    void Fire(Vector2? aim)
    {
        // Tap, drag and click all pass through here without having checked readiness themselves,
        // so a skill that may not begin must be stopped before the guide and the task count hear
        // of it.
        if (mBattleUnitObjectData is not { } crew || !crew.CanSuperskill() || BattleManager.Instance.IsGameOver) return;
        var manager = BattleManager.Instance;
        if (manager.mIsGuideNeedClickSuperSkill)
        {
            Outside.FinishedCommand?.Invoke(GuideCommand.WaitClickSuperSkill);
            manager.mIsGuideNeedClickSuperSkill = false;
        }
        // An aimed skill gets both the heading from the crew member and the target itself; an
        // unaimed one gets no parameters.
        if (aim is { } target)
        {
            var heading = BattleBaseObjectData.GetHeading(crew.Pos, new(target, 0));
            Log.Info($"OnPointerUp OnPointerUp tarAngle = {heading}");
            crew.StartSuperSkill(new() { ["MoveDir"] = heading, ["TargetPos"] = target });
        }
        else crew.StartSuperSkill(null);
        GameFunction.ExecTaskEvent(TaskType.SpecialEffectsCount, 1, "-1");
    }

    /// <summary>
    /// Without a main camera the place is (0, 0).
    /// </summary>
    static Vector2 WorldPlace(PointerEvent e) => Camera.Main?.ScreenToWorld(e.Place) is { } place ? new(place.X, place.Y) : default;
}
