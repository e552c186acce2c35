/*
 * Carries the ship across the screen into a fight and, after a victory, out of it, and claims the
 * reward on the way. StartEnter and StartExit set a crossing going, and UpdateEnter and UpdateExit
 * move it on step by step with the time they are given. The exit ends in EndExit, which sends the
 * claim that fits the kind of battle; the answer leads to ReturnToSailing, which brings the sea
 * back. From PromiseReward until EndExit, PayAtOnce stands ready on AppEvents.Settling in case the
 * game closes first.
 */
using System.Numerics;

namespace Dragonship.Sea;

// How the ship comes to a fight and leaves it.
public sealed partial class BattleShipObjectData
{
    /// <summary>
    /// At 3 units a second the way in from -10 takes about 3.3 seconds. The way out reaches CoverX
    /// after 1 second and goes on for CoverTime under the mask, to about 6.
    /// </summary>
    const float EntranceX = -10, CrossingSpeed = 3, CoverX = 3, CoverTime = 1;

    /// <summary>
    /// Both crossings use these steps, but only the exit is ever Covered. Start takes one update
    /// without moving, and Over does its work in the update after the one that set it.
    /// </summary>
    enum Crossing { Start, Open, Covered, Over }

    bool mIsEnter, mIsExit;
    Crossing mEnterState, mExitState;
    float mExitTimer;
    int mExitMutiNum = 1;

    /// <summary>Comes in from the left.</summary>
    public void StartEnter()
    {
        SetPosWithOutZ(new(EntranceX, 0, 0));
        (mIsEnter, mEnterState) = (true, Crossing.Start);
    }

    /// <summary>
    /// Only ends the crossing and leaves the ship where it is; UpdateEnter has already put it at 0
    /// when it calls this.
    /// </summary>
    public void EndEnter() => mIsEnter = false;

    public bool IsCrossing => mIsEnter || mIsExit;

    /// <summary>A victory is on the screen. It is paid when the ship has left, or at once if the player closes the game before that.</summary>
    public void PromiseReward()
    {
        mExitMutiNum = 1;
        // Each call adds the handler once more and EndExit takes off only one, so a victory must
        // be promised just once.
        AppEvents.Settling += PayAtOnce;
    }

    void PayAtOnce()
    {
        // The count is 1 until StartExit stores the chosen one, so closing during the exit pays
        // that number. No callback is given, as nothing is left to show.
        if (Manager.mCurBattleChapterData is not { } fight) return;
        if (fight.battleType == BattleType.Challenge) ApiHelper.EndBattleChallage(fight.levelID, true, mExitMutiNum, null);
        else ApiHelper.EndBattle(fight.levelID, true, mExitMutiNum, null);
    }

    /// <summary>Leaves a won fight to the right and then claims the reward, so many times.</summary>
    public void StartExit(int num)
    {
        SetPosWithOutZ(Vector3.Zero);
        (mIsExit, mExitState, mExitTimer, mExitMutiNum) = (true, Crossing.Start, 0, num);
    }

    void UpdateEnter(float time)
    {
        if (mEnterState == Crossing.Open) ChangePosWithOutZ(new(CrossingSpeed * time, 0, 0));
        switch (mEnterState)
        {
            case Crossing.Start:
                mEnterState = Crossing.Open;
                break;
            // A step can overshoot, so the ship is set to 0 exactly: with steps of 0.3 it goes
            // from -0.1 to 0.2 and then back to 0.
            case Crossing.Open when Pos.X >= 0:
                SetPosWithOutZ(Vector3.Zero);
                mEnterState = Crossing.Over;
                break;
            case Crossing.Over:
                EndEnter();
                break;
        }
    }

    void UpdateExit(float time)
    {
        if (mExitState is Crossing.Open or Crossing.Covered) ChangePosWithOutZ(new(CrossingSpeed * time, 0, 0));
        switch (mExitState)
        {
            case Crossing.Start:
                mExitState = Crossing.Open;
                break;
            case Crossing.Open when Pos.X >= CoverX:
                mExitState = Crossing.Covered;
                TransitionScene.Instance.ShowMask();
                break;
            // The guard itself advances the timer, and it is evaluated only in the Covered step,
            // so the update that shows the mask adds nothing to it.
            case Crossing.Covered when (mExitTimer += time) >= CoverTime:
                mExitState = Crossing.Over;
                break;
            case Crossing.Over:
                TransitionScene.Instance.ShowMaskOut(); // first, so that it opens whatever happens behind it
                EndExit();
                break;
        }
    }

    void EndExit()
    {
        mIsExit = false;
        // Taken off before the claim is sent; otherwise closing the game while the answer is on
        // its way would claim the same reward again.
        AppEvents.Settling -= PayAtOnce;
        var fight = Manager.mCurBattleChapterData;
        if (fight == null)
        {
            ReturnToSailing();
            return;
        }
        // Kept from before the claim so that the callback can tell whether a new chapter opened: 4
        // here and 5 there makes isPassChapter true.
        var chapter = UserModel.Instance.mUnlockChapterID;
        switch (fight.battleType)
        {
            case BattleType.Challenge:
                ApiHelper.EndBattleChallage(fight.levelID, true, mExitMutiNum, (code, _) =>
                {
                    ReturnToSailing(code);
                    RunningManager.Instance.EndSailRouteEvent(null);
                    MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESH_TOCONTINUESAIL);
                });
                break;
            case BattleType.Dungeon:
                var kind = (DungeonsType?)StaticDataInterface.Dungeon.GetDungeonData(fight.levelID)?.Type;
                // A dungeon is paid by how far the player came: the damage stage or the wave
                // reached. A missing row leaves kind null, which gives stage 1.
                var stage = kind switch { DungeonsType.DemageType => Manager.GetMaxDamageState(), DungeonsType.WavesType => Manager.mCurWave, _ => 1 };
                ApiHelper.EndDungeon(fight.levelID, stage, (code, _) =>
                {
                    ReturnToSailing(code);
                    DialogManager.Instance.CreateDialog(Constant.DungeonsChooseDialog);
                    DialogManager.Instance.CreateDialog(kind == DungeonsType.DemageType ? Constant.DungeonsBossDialog : Constant.DungeonsWaveDialog);
                });
                break;
            default:
                ApiHelper.EndBattle(fight.levelID, true, mExitMutiNum, (code, _) =>
                {
                    ReturnToSailing(code);
                    DialogManager.Instance.CreateDialog(Constant.SeaMapDialog, new() { ["isPassChapter"] = UserModel.Instance.mUnlockChapterID != chapter });
                });
                break;
        }
    }

    /// <summary>Whatever became of the reward, the ship must not stay off the screen.</summary>
    void ReturnToSailing(int code = 0)
    {
        // A refused claim is logged and shown, but the steps below run all the same, or the player
        // would be stuck behind a finished fight.
        if (code != ApiHelper.Done)
        {
            Log.Error($"The reward of level {Manager.mCurBattleChapterData?.levelID} was refused: {code}");
            DialogManager.Instance.AddTipDialog("奖励领取失败");
        }
        Manager.mScene.mSeaSceneObject.SetActive(true);
        Manager.SailStart();
        Manager.mScene.EndFight();
        Manager.StopShipAllAct();
        // The exit left the ship far to the right, so it is put back in the middle, and UpdatePos
        // is then called with no time passing to bring its view along.
        SetPosWithOutZ(Vector3.Zero);
        Revive();
        BattleBaseObjectUnit?.UpdatePos(0);
        Manager.ResetAllTurretAngle();
    }
}
