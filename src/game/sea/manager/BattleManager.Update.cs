/*
 * Moves the battle on by one frame. BattleUpdate lets the ship salvage, sail or fight, then
 * updates the objects, drops inactive ones, sets depths and runs the remaining timers. In a fight
 * UpdateFight follows mBattleState: InitBattleStart sets BATTLE_START, UpdateBattleStart brings it
 * to COMMON, and a dead ship leads through BATTLE_OVER to BATTLE_LOSE. During the opening the rest
 * of the frame is left out, so the objects are not updated.
 */
namespace Dragonship.Sea;

// One frame of the sea.
public partial class BattleManager
{
    const float StartStepLength = 0.1f;

    int mBattleStartState;
    float mBattleStartTimer;

    /// <summary>Advances everything; <paramref name="time"/> is the battle's time.</summary>
    public void BattleUpdate(float time)
    {
        // BattleHierarchyUpdate reads the ship without a check and relies on this one.
        if (!IsInitFinish || mBattleShipObjectData is not { } ship) return;
        if (mIsSalvage) UpdateSalvage(time);
        else if (mIsSail)
        {
            if (mSailState == SailState.COMMON) ship.StartMove();
        }
        else if (!UpdateFight(ship, time)) return;

        // Objects that come during the pass take part in it.
        for (var i = 0; i < mBattleObjectList.Count; i++) mBattleObjectList[i].BattleUpdate(time);
        // Backwards, because RemoveAt moves the later objects down and a forward pass would skip
        // one. The player's units stay listed even when inactive.
        for (var i = mBattleObjectList.Count - 1; i >= 0; i--)
            if (mBattleObjectList[i] is { IsActive: false } and not BattleUnitObjectData { mIsPlayer: true }) mBattleObjectList.RemoveAt(i);

        BattleHierarchyUpdate();
        UpdateFloater(time);
        UpdateEvent(time);
        UpdateWaitFightStart(time);
        UpdateTips(time);
        UpdateUnusualFight(time);
    }

    /// <summary>The fight's own course; false while it holds its breath before it begins.</summary>
    bool UpdateFight(BattleShipObjectData ship, float time)
    {
        switch (mBattleState)
        {
            case BattleState.BATTLE_START:
                BattleHierarchyUpdate();
                UpdateBattleStart(time);
                return false;
            case BattleState.BATTLE_OVER when mBattleResult == 0:
                GameFinish(false, false);
                // Set after GameFinish, so that the next frame does not come here and finish the
                // fight again.
                mBattleState = BattleState.BATTLE_LOSE;
                break;
            case BattleState.BATTLE_OVER:
                mBattleState = BattleState.BATTLE_WIN;
                break;
            case BattleState.BATTLE_WIN or BattleState.BATTLE_LOSE:
                break;
            default:
                if (ship.IsDead) Lose();
                break;
        }
        BattleProcessUpdate(time);
        UpdateBattlefieldExecutionList(time);
        return true;
    }

    /// <summary>The fight is lost with the next frame.</summary>
    void Lose()
    {
        mBattleResult = 0;
        mBattleState = BattleState.BATTLE_OVER;
        mIsGameOver = true;
    }

    public int CheckBattleOver() => mBattleShipObjectData is { IsDead: true } ? 0 : -1;

    /// <summary>Begins the fight's opening steps.</summary>
    public void InitBattleStart()
    {
        mBattleState = BattleState.BATTLE_START;
        mBattleStartState = 1;
        mBattleStartTimer = 0;
    }

    public void FinishBattleStart() => mBattleState = BattleState.COMMON;

    /// <summary>
    /// The state counts from 1 to 4, so the opening has three steps. What goes beyond a step is
    /// dropped: with frames of 0.04 a step takes three frames (0.12) and the opening nine.
    /// </summary>
    void UpdateBattleStart(float time)
    {
        mBattleStartTimer += time;
        if (mBattleStartTimer < StartStepLength) return;
        mBattleStartTimer = 0;
        if (++mBattleStartState == 4) FinishBattleStart();
    }

    /// <summary>Gives each object its depth: what stands lower covers what stands higher, each kind in its own layer.</summary>
    void BattleHierarchyUpdate()
    {
        var shipY = mBattleShipObjectData!.Pos.Y;
        for (var i = 0; i < mBattleObjectList.Count; i++)
        {
            var data = mBattleObjectList[i];
            // For a unit outside the bottom layer this gives about -5 - 6.5 = -11.5 below the ship
            // and -5 + 1.5 = -3.5 above it, so the ship's layer lies between. At the same height
            // the last offset stays.
            if (data is BattleUnitObjectData { CampType: BattleObjectCampType.ENEMY, IsComing: false } enemy
                && enemy.BattleObjectHierarchyType != BattleObjectHierarchyType.BOTTOM_LAYER && enemy.Pos.Y != shipY)
                enemy.AdditionalPosZ = enemy.Pos.Y < shipY ? -6.5f : 1.5f;
            if (GetLayerDepth(data) is { } layer) data.SetPosZ(data.Pos.Y / 1000 + layer + data.AdditionalPosZ);
        }
    }

    /// <summary>
    /// The first arm that fits wins, so a unit in BOTTOM_LAYER gets 0 and not -5. Null leaves the
    /// object's depth alone.
    /// </summary>
    static float? GetLayerDepth(BattleBaseObjectData data) => (data.BaseType, data.BattleObjectHierarchyType) switch
    {
        (BattleBaseObjectType.PARTICLE, _) => -22,
        (BattleBaseObjectType.ORNAMENT, _) or (BattleBaseObjectType.EFFECT, BattleObjectHierarchyType.TOP_LAYER) => null,
        (_, BattleObjectHierarchyType.BOTTOM_LAYER) => 0,
        (BattleBaseObjectType.UNIT, _) or (_, BattleObjectHierarchyType.COMMON_UNIT) => -5,
        (BattleBaseObjectType.BULLET, _) => -20,
        _ => -22,
    };
}
