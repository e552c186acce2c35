/*
 * Starts dungeon fights, opens the list a dungeon belongs to, and lets testers collect the pay.
 * Each request goes on only after the answer Done, so a refusal leaves the dialogs as they are.
 */
namespace Dragonship.UI.Dungeons;

/// <summary>The way into a dungeon's fight, and back to the list that it was chosen from.</summary>
static class DungeonFight
{
    const string Pictures = "Dialog/DungeonsDialog/Res/";

    static BattleManager Manager => BattleManager.Instance;

    public static void Start(int dungeonID)
    {
        // Asked before the request, so no dungeon is started while a fight may not begin.
        if (!Manager.MayBegin(Venture.Outing)) return;
        ApiHelper.StartDungeon(dungeonID, (code, fight) =>
        {
            Log.Info("StartDungeon error === " + code);
            if (code != ApiHelper.Done) return;
            RefreshRed();
            // Comes only after success, so a failed start leaves the player in the list. The fight
            // is there only when the code is Done.
            DialogManager.Instance.DestroyAllDialog();
            Manager.BeginFightCovered(fight!);
        });
    }

    /// <summary>Opens the list that this dungeon stands in; without such a dungeon nothing.</summary>
    public static void OpenList(int dungeonID)
    {
        // An unknown dungeon gives null and falls to the last case, like any type without a list.
        var list = (DungeonsType?)StaticDataInterface.Dungeon.GetDungeonData(dungeonID)?.Type switch
        {
            DungeonsType.DemageType => Constant.DungeonsBossDialog,
            DungeonsType.WavesType => Constant.DungeonsWaveDialog,
            _ => null,
        };
        if (list == null) return;
        // The chooser is created first and the list second, so that closing the list can lead back
        // to it.
        DialogManager.Instance.CreateDialog(Constant.DungeonsChooseDialog);
        DialogManager.Instance.CreateDialog(list);
    }

    /// <summary>For testers: the whole pay without the fight.</summary>
    public static void Skip(Static_Dungeon_t dungeon, Action then)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        ApiHelper.StartDungeon(dungeon.ID, (code, _) =>
        {
            // Ends the dungeon with the number of parts in RewardStage: three parts are reported
            // as 3, which claims every stage. The end is requested only once the start was
            // accepted.
            if (code == ApiHelper.Done) ApiHelper.EndDungeon(dungeon.ID, Utils.ParseStrings(dungeon.RewardStage).Count, (ended, goods) =>
            {
                if (ended != ApiHelper.Done) return;
                GameFunction.OpenRewardDialog(goods);
                // Runs only after the rewards were granted, so the caller redraws from the new
                // state.
                then();
            });
        });
    }

    public static void RefreshRed() => MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_REFRESG_DUNGEONSWAVE_RED);
    public static void ShowPicture(string name, Image image) => EngineHelper.UpdateSprite($"{Pictures}{name}.png", image);
}
