/*
 * Prepares a sea scene for the tests and notes the errors logged while it lives. The constructor
 * fills the player's data through Build, lets the caller change it, works out the ship's
 * attributes and then creates the scene, so later steps find the data of the earlier ones. Build
 * and Fight are static and act on the shared player and sea. Disposing ends the listening and then
 * the player.
 */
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
        Assets.Folders = GameTables.BuiltContent;
        TestPlayer.Unlock();
        Build(stage, crew);
        // Runs after Build, which would overwrite levels, guns and crew, and before the attributes
        // are worked out from the result.
        prepare?.Invoke();
        RunningManager.Instance.InitShipAttribute();
        Templates.Create("Scene/MainScene.scene");
        World.Run(0.7f); // everybody enters
    }

    /// <summary>All errors that the game has logged.</summary>
    public List<string> Faults { get; } = [];

    /// <summary>Begins a fight in which nobody attacks.</summary>
    public static void Fight(int level = 100101)
    {
        SeaGame.Manager.StopShipAllAct();
        SeaGame.Manager.mCurBattleChapterData = GameFunction.GetBattleData(level, BattleType.LevelId);
        SeaGame.Manager.mScene.StartFight(false);
        // Sets the state to won right after the start, which is what keeps the fight from being
        // fought.
        SeaGame.Manager.SetBattleState(BattleState.BATTLE_WIN);
    }

    public static void Build(int stage, int crew)
    {
        TestPlayer.Data.mShipStage = stage;
        var row = StaticDataInterface.ShipData.GetShipData(stage)!;
        foreach (var type in Utils.ParseIntStrings(row.UnlockBuildIDs).Select(id => (ShipBuildType)id))
        {
            // An entry that exists is kept with its heroes; just its level is raised to the limit
            // of the stage.
            TestPlayer.Data.mShipBuildInfos.TryAdd(type, new() { buildTypeID = type });
            TestPlayer.Data.mShipBuildInfos[type].buildLevel = StaticDataInterface.ShipData.GetShipBuildIsMaxLevel((int)type, stage);
        }
        // All eight slots get an entry: with a GunCount of 4, slots 1 to 4 have level 1 and slots
        // 5 to 8 level 0.
        for (var slot = 1; slot <= 8; slot++) TestPlayer.Data.mGunSlotInfos[slot] = new() { gunSlot = slot, gunLevel = slot <= row.GunCount ? 1 : 0, gunID = guns[slot - 1] };
        var onDeck = TestPlayer.Data.mShipBuildInfos[ShipBuildType.Deck].heroUIDs;
        onDeck.Clear();
        // There are six names in heroes, so a crew above 6 needs a longer array if the stage has
        // room for it.
        for (var i = 0; i < Math.Min(crew, row.SailorCount); i++)
        {
            TestPlayer.Data.mMyHeroInfos[9001 + i] = new() { uid = 9001 + i, heroID = heroes[i] };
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
