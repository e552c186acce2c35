using Dragonship.UI.Main;

namespace Dragonship.Bot;

/// <summary>The game without a window. Its clock follows its frames, and a night passes between two sittings.</summary>
static class Voyage
{
    const double HoursAway = 23;

    static DateTime sittingStart;
    static double played;

    /// <summary>Seconds that the player has played, all sittings together.</summary>
    public static double Seconds => played + World.Time;
    public static double Minute => Seconds / 60;

    /// <summary>Seconds of this sitting.</summary>
    public static double Sitting => World.Time;

    public static BattleManager Sea => BattleManager.Instance;
    public static BattleShipObjectData Ship => BattleManager.Instance.mBattleShipObjectData!;

    /// <summary>Starts a new player, or one who was saved.</summary>
    public static void Begin(int seed, UserModel? save = null)
    {
        played = 0;
        sittingStart = new(2026, 1, 2, 2, 0, 0, DateTimeKind.Utc);
        if (save != null) save.mLastReflashTime = new DateTimeOffset(sittingStart).ToUnixTimeMilliseconds();
        Board(seed, save);
    }

    /// <summary>Ends the program and starts it again on the next day.</summary>
    public static void Sleep(int seed)
    {
        played += World.Time;
        sittingStart = Clock.UtcNow.AddHours(HoursAway);
        Board(seed, Copy(UserModel.Instance));
    }

    /// <summary>The player as he would come back from a save.</summary>
    public static UserModel Copy(UserModel player)
    {
        PlayerPrefsEx.SetObject(Constant.KEY_USER_SAVE_DATA, player);
        return PlayerPrefsEx.GetObject<UserModel>(Constant.KEY_USER_SAVE_DATA)!;
    }

    static void Board(int seed, UserModel? save)
    {
        World.Reset();
        Dice.Seed(seed);
        Clock.Use(() => sittingStart.AddSeconds(World.Time));
        StaticDataInterface.Init();
        GameSettings.Instance.GAME_GUIDE_OFF = true;
        if (save != null) PlayerPrefsEx.SetObject(Constant.KEY_USER_SAVE_DATA, save);
        RunningManager.Instance.InitStaticData();
        UserModel.Instance.Init();
        RunningManager.Instance.Init();
        Scenes.LoadAsync(Constant.MainScene);
        World.Run(0.2);

        // Nobody looks: the screen over the sea would only open dialogs that wait for a finger.
        foreach (var root in World.Roots.ToArray()) root.GetComponentInChildren<MainDialog>()?.Object.Destroy();
        (Outside.ShowRewardEffect, Outside.ShowFightPower, Outside.ShowFinished) = (null, null, null);
        World.Run(0.1);
    }
}
