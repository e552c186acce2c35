/*
 * Plays the ship by turns: Work runs the game for 0.4 seconds, then Tap spends one tap on the
 * first thing that applies. A random event comes before all else; under sail follow hooks,
 * building sites and at last the deck.
 */
namespace Dragonship.Bot;

/// <summary>The player's fingers: one tap at a time, on what needs it most.</summary>
static class Hands
{
    const float FloaterReach = 5, TapsPerSecond = 2.5f;

    static BattleManager Sea => Voyage.Sea;
    static BattleShipObjectData Ship => Voyage.Ship;

    /// <summary>Lets the game run while somebody plays it, until it is so or the time is up.</summary>
    public static void Work(double seconds, Func<bool>? until = null)
    {
        // The condition is tested before each step, so nothing runs if it already holds. The last
        // step may overrun the time by up to 0.4 seconds.
        for (var end = World.Time + seconds; World.Time < end && until?.Invoke() != true;)
        {
            World.Run(1 / TapsPerSecond);
            Tap();
        }
    }

    static void Tap()
    {
        if (Sea.GetRandomEventData() is { } trouble) trouble.EventClick(0);
        else if (Sea.mIsSail && (SendHook() || ChargeHook() || Build())) { }
        else if (Sea.mIsSail) TapDeck();
    }

    static bool SendHook()
    {
        if (!BattleShipObjectData.IsBuilt(ShipBuildType.SalvageGun) || Ship.mBuildingSalvageData is not { } gun) return false;
        // A free hook and a floater within reach are both needed; otherwise the tap is left for
        // something else.
        if (gun.GetFreeSalvageData() is not { } hook || Sea.GetNearFloater(FloaterReach) is not { } floater) return false;
        gun.WantToFloater(floater, hook);
        floater.Select();
        return true;
    }

    static bool ChargeHook()
    {
        if (Ship.mBuildingSalvageData?.mSalvageDataList.Find(hook => hook.mIsNeedClick && hook.curClickNum < hook.needClickNum) is not { } hook) return false;
        Ship.mBuildingSalvageData.ClickEvent(hook.mId);
        return true;
    }

    static bool Build()
    {
        var site = Sea.mBattleObjectList.OfType<BattleBuildingEventData>().FirstOrDefault(site => !site.mIsFinishEvent);
        site?.EventClick(0);
        return site != null;
    }

    static void TapDeck()
    {
        if (Ship.mIsNeedDecomposingEvent) Ship.ClickDecomposingEvent();
        else if (Ship.mIsNeedFoodEvent) Ship.ClickFoodEvent();
        else if (Ship.mIsNeedFishingEvent) Ship.ClickFishingEvent();
        else Ship.ClickAccelerateEvent();
    }
}
