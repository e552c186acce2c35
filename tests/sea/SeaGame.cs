using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

/// <summary>The sea scene on the headless game, with a ship of a stage that has all its facilities. Needs the built pictures.</summary>
sealed class SeaGame : IDisposable
{
    readonly TestPlayer player;

    public SeaGame(int stage = 2, int seed = 1)
    {
        player = new(seed);
        while (TestPlayer.Data.mShipStage < stage) TestPlayer.Data.ShipUpStage();
        foreach (var facility in TestPlayer.Data.mShipBuildInfos.Values) facility.buildLevel = 3;
        foreach (var gun in TestPlayer.Data.mGunSlotInfos.Values) gun.gunLevel = 3;
        RunningManager.Instance.InitShipAttribute();
        Enter();
    }

    public static BattleManager Manager => BattleManager.Instance;
    public static BattleScene Scene => Manager.mScene;
    public static BattleShipObjectData Ship => Manager.mBattleShipObjectData!;
    public static SailRouteInfo Route => RunningManager.Instance.mSailRouteInfo;

    /// <summary>All texts that the game wrote, tips among them.</summary>
    public List<string> Heard => player.Heard;

    public static void Enter()
    {
        Scenes.LoadAsync(Constant.MainScene);
        World.Run(0.2);
    }

    /// <summary>Begins a fight as the dialogs do.</summary>
    public static void Fight(int level, BattleType kind = BattleType.LevelId) => Manager.BeginFight(GameFunction.GetBattleData(level, kind));

    /// <summary>Lets the game run until something is so; answers the seconds that it took.</summary>
    public static float Until(Func<bool> isSo, float patience = 60)
    {
        var frames = 0;
        while (!isSo())
        {
            World.Step();
            if (++frames > patience * 60) throw new TimeoutException();
        }
        return frames / 60f;
    }

    /// <summary>Moves the clock on.</summary>
    public void Away(double seconds) => player.Away(seconds);

    public void Dispose() => player.Dispose();
}
