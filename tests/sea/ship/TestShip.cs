using Dragonship.Battle;
using Dragonship.Sea;

namespace Dragonship.Tests;

/// <summary>The sea with the player's ship of a stage, everything on it built as far as the stage allows.</summary>
sealed class TestShip : IDisposable
{
    static readonly string[] guns = ["gun_iron", "gun_ice", "gun_festival", "gun_horn", "gun_flame", "gun_bubble", "gun_spin", "gun_mortar"];
    static readonly string[] heroes = ["navigator_1", "cook_1", "cabinboy_1", "gunner_1", "fisher_1", "captain_1"];

    readonly TestPlayer player;

    public TestShip(int stage, int crew = 6, Action? prepare = null)
    {
        player = new();
        Log.Written += NoteFault;
        Assets.Folders = [GameTables.ContentFolder, Path.Combine(GameTables.ContentFolder, "../build/content")];
        TestPlayer.Unlock();
        Build(stage, crew);
        prepare?.Invoke();
        RunningManager.Instance.InitShipAttribute();
        Templates.Create("Scene/MainScene.scene");
        Run(0.7f); // everybody enters
    }

    public static BattleManager Manager => BattleManager.Instance;
    public static BattleShipObjectData Ship => Manager.mBattleShipObjectData!;
    public static UserModel Player => UserModel.Instance;

    /// <summary>All errors that the game has logged.</summary>
    public List<string> Faults { get; } = [];

    public static void Run(float seconds) => World.Run(seconds);

    /// <summary>Lets the game run until something holds; the test fails when that takes too long.</summary>
    public static void RunUntil(Func<bool> holds, float patience = 60)
    {
        for (var time = 0f; !holds(); time += 0.1f)
        {
            Assert.True(time < patience, "waited in vain");
            World.Run(0.1f);
        }
    }

    /// <summary>Begins a fight in which nobody attacks.</summary>
    public static void Fight(int level = 100101)
    {
        Manager.StopShipAllAct();
        Manager.mCurBattleChapterData = GameFunction.GetBattleData(level, BattleType.LevelId);
        Manager.mScene.StartFight(false);
        Manager.SetBattleState(BattleState.BATTLE_WIN);
    }

    public static void Build(int stage, int crew)
    {
        Player.mShipStage = stage;
        var row = StaticDataInterface.ShipData.GetShipData(stage)!;
        foreach (var type in Utils.ParseIntStrings(row.UnlockBuildIDs).Select(id => (ShipBuildType)id))
        {
            Player.mShipBuildInfos.TryAdd(type, new() { buildTypeID = type });
            Player.mShipBuildInfos[type].buildLevel = StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)type, stage);
        }
        for (var slot = 1; slot <= 8; slot++) Player.mGunSlotInfos[slot] = new() { gunSlot = slot, gunLevel = slot <= row.GunCount ? 1 : 0, gunID = guns[slot - 1] };
        var onDeck = Player.mShipBuildInfos[ShipBuildType.Deck].heroUIDs;
        onDeck.Clear();
        for (var i = 0; i < Math.Min(crew, row.SailorCount); i++)
        {
            Player.mMyHeroInfos[9001 + i] = new() { uid = 9001 + i, heroID = heroes[i] };
            onDeck.Add(9001 + i);
        }
    }

    public void Dispose()
    {
        Log.Written -= NoteFault;
        player.Dispose();
    }

    void NoteFault(LogLevel level, string text)
    {
        if (level == LogLevel.Error) Faults.Add(text);
    }
}
