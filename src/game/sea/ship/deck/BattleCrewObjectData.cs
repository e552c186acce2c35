using System.Numerics;

namespace Dragonship.Sea;

/// <summary>
/// A crew member on deck: takes the most urgent job there is, and wanders, talks or dozes when there is none. Its place counts from the
/// ship's own.
/// </summary>
public sealed partial class BattleCrewObjectData : BattleUnitObjectData
{
    static BattleManager Manager => BattleManager.Instance;
    static BattleShipObjectData Ship => BattleManager.Instance.mBattleShipObjectData!;

    CrewActionType mCurCrewActionType = CrewActionType.Nothing;
    CrewUnitState mCrewUnitState = CrewUnitState.IDLE;
    float mCurFaceAngle;
    Action? mFinishMoveLineCallBack;
    bool mIsNotResetMoveToTargetCallBack;

    /// <summary>The way that it walks, and the next point on it.</summary>
    public readonly List<Vector3> mLineMoveMsg = [];
    public int mCurLinePointPos;

    /// <summary>Has something heavy in its hands.</summary>
    public bool isReloadMove;

    /// <summary>Seconds until it thinks of something to do.</summary>
    public float mWaitTimer = 2;

    /// <summary>The portrait by which the player lets its skill go.</summary>
    public BattleSuperSkillComponent? mBattleSuperSkillComponent;

    public CrewActionType CurCrewActionType { get => mCurCrewActionType; set => mCurCrewActionType = value; }
    public CrewUnitState CrewUnitState { get => mCrewUnitState; set => mCrewUnitState = value; }

    /// <summary>The direction of its last step, in degrees.</summary>
    public float CurFaceAngle { get => mCurFaceAngle; set => mCurFaceAngle = value; }

    /// <summary>Called when the walk ends.</summary>
    public Action? FinishMoveLineCallBack { get => mFinishMoveLineCallBack; set => mFinishMoveLineCallBack = value; }

    /// <summary>The callback is not dropped when the walk ends: by then it may be that of a new walk, begun on arrival.</summary>
    public bool IsNotResetMoveToTargetCallBack { get => mIsNotResetMoveToTargetCallBack; set => mIsNotResetMoveToTargetCallBack = value; }

    public override float GetMoveSpeed() =>
        RunningManager.Instance.GetShipAttribute(isReloadMove ? AttributeType.CrewShipLoadingSpeed : AttributeType.CrewShipMoveSpeed);

    /// <summary>Walks to a place on deck.</summary>
    public void WalkTo(Vector3 place, bool isCarrying, Action arrived)
    {
        mLineMoveMsg.Clear();
        mLineMoveMsg.Add(place);
        mCurLinePointPos = 0;
        isReloadMove = isCarrying;
        CrewUnitState = CrewUnitState.LINE_MOVE;
        FinishMoveLineCallBack = arrived;
        IsNotResetMoveToTargetCallBack = true;
    }

    /// <summary>Stands still where it is, with nothing in mind.</summary>
    public void Halt()
    {
        mCurCrewActionType = CrewActionType.Nothing;
        mCrewUnitState = CrewUnitState.IDLE;
        isReloadMove = false;
        mFinishMoveLineCallBack = null;
    }

    /// <summary>Turns to what it is going to work on.</summary>
    public void Face(Vector3 place) => CurDirection = Pos.X < place.X ? BattleObjectDirectionType.RIGHT : BattleObjectDirectionType.LEFT;

    /// <summary>Drops everything and goes, so that somebody else can take over.</summary>
    public void Leave()
    {
        if (IsHaveExecuteAction()) mCurAction!.FinishExecution();
        BattleManager.Clear(this);
    }

    public bool IsNotHaveAction() => mCurCrewActionType == CrewActionType.Nothing && !IsHaveExecuteAction();

    /// <summary>Not once the fight is over, although the portraits take a moment to leave.</summary>
    public override bool CanSuperskill() => !Manager.mIsGameFinish && base.CanSuperskill();

    public override void StartSuperSkill(Dictionary<string, object>? p)
    {
        if (!CanSuperskill() || Manager.mIsGameOver) return;
        AudioManager.Instance.PlaySound("Sound/bosszhan.mp3");
        Halt();
        base.StartSuperSkill(p);
        if (!Manager.mIsAutoFight) BattleBaseObjectUnit?.Talk($"{AceSkill?.mSkillData?.Name}！", 0);
        Ship.ConsumeMp(AceSkill?.mSkillData?.mNeedRage ?? 0);
    }

    public override void UpdateAI(float time)
    {
        if (IsStatic || IsGuide || IsDead || IsHide || !IsActive || BattleBaseObjectUnit is not { } view) return;
        if (mCrewUnitState != CrewUnitState.LINE_MOVE || Ship.IsCrossing)
        {
            view.SetMoveStatus(false);
            view.SetMoveStatus2(false);
        }
        if (Ship.IsCrossing) return;
        if (mCrewUnitState == CrewUnitState.LINE_MOVE) UpdateMoveByLineMsg(GetMoveSpeed() * time, view);
        UpdateBaseAI(time);
        mCurAction?.BattleUpdate(time);
        UpdateRest(time);
        UpdateTalk(time);
    }

    void UpdateMoveByLineMsg(float step, BattleBaseObjectUnit view)
    {
        while (step > 0 && mCurLinePointPos < mLineMoveMsg.Count)
        {
            var point = mLineMoveMsg[mCurLinePointPos];
            var way = GameFunction.getDistanceByPoint(Pos, point);
            CurFaceAngle = GetHeading(Pos, point);
            if (way > 0) ChangeDirectionByAngle(CurFaceAngle);
            if (step < way)
            {
                MoveAlong(CurFaceAngle, step);
                break;
            }
            SetPosWithOutZ(point);
            mCurLinePointPos++;
            step -= way;
        }
        view.SetMoveStatus(!isReloadMove);
        view.SetMoveStatus2(isReloadMove);
        if (mCurLinePointPos >= mLineMoveMsg.Count) FinishMoveByLineMsg();
    }

    void FinishMoveByLineMsg()
    {
        mCrewUnitState = CrewUnitState.IDLE;
        isReloadMove = false;
        mFinishMoveLineCallBack?.Invoke();
        if (!mIsNotResetMoveToTargetCallBack) mFinishMoveLineCallBack = null;
        mIsNotResetMoveToTargetCallBack = false;
    }

    void UpdateBaseAI(float time)
    {
        if (Manager is { mIsSail: false, mIsAutoFight: true } && CanSuperskill() && Manager.GetNotDeadBattleEnemyNum() > 0)
            mBattleSuperSkillComponent?.AutoSkill();
        if (!IsNotHaveAction()) return;
        var hasJob = IsGlad || StartJob();
        if (!hasJob && GetRoom(Pos) < Touch) StartSaunter();
        else if (mWaitTimer > 0) mWaitTimer = Math.Max(mWaitTimer - time, 0);
        else if (IsGlad) Cheer();
        else if (!hasJob) StartIdling();
    }
}
