/*
 * Presents a sail event by its ID and starts it on request. The text and icon come from the event
 * table; the start button asks the BattleManager for leave and then branches on the ID. Salvage
 * clears all dialogs and starts through the BattleManager, while the other two leave for scenes of
 * their own.
 */
namespace Dragonship.UI.Voyage;

/// <summary>The way into an event that is played at sea or in a scene of its own.</summary>
public sealed class SailEventEntryDialog : StopDialog
{
    const int SalvageRun = 12, CatchAnimals = 20, SpiritGarden = 21;

    Image mEventIcon;
    Text mEventDes, mTittleText;
    int mEventID;

    protected override void OnStart()
    {
        mEventID = GetParameter<int>("eventID");
        // The test button is added only for the salvage event, the one it affects.
        if (GameSettings.Instance.GM_TOOL_ENBALE && mEventID == SalvageRun) Templates.Create("Dialog/EventDialog/DebugButtons.prefab", Object);
        if (StaticDataInterface.SailEvent.GetSailEvent(mEventID) is not { } row) return;
        EngineHelper.UpdateSprite($"Dialog/EventDialog/Res/{row.Icon}.png", mEventIcon);
        (mEventDes.Value, mTittleText.Value) = (row.Des, row.EventName);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // Taps during destruction and names other than these two end here, before anything starts
        // or closes.
        if (GetDestroy() || name is not ("Close" or "startEvent")) return;
        if (name == "startEvent")
        {
            var sea = BattleManager.Instance;
            // When the venture may not begin, the dialog stays open.
            if (!sea.MayBegin(Venture.Stop)) return;
            switch (mEventID)
            {
                case SalvageRun: StartSalvage(); break;
                case CatchAnimals: sea.TryLeaveFor(Constant.CatchMiniGameScene, Venture.Stop); break;
                case SpiritGarden: sea.TryLeaveFor(Constant.SpiritPlantScene, Venture.Stop); break;
            }
        }
        // Reached by the close button and after a start; an ID outside the three cases just
        // closes.
        Close();
    }

    static void StartSalvage()
    {
        // Marked before the run begins; there may be no current stop.
        if (CurrentStop is { } stop) stop.isPlayed = true;
        DialogManager.Instance.DestroyAllDialog();
        BattleManager.Instance.StartSalvage();
    }

    /// <summary>For those who test the game: hooks bite ten times as fast.</summary>
    [ButtonCall]
    public void GMButtonClick()
    {
        // Checked again here, since the button's presence alone does not guard the method.
        if (!GameSettings.Instance.GM_TOOL_ENBALE || mEventID != SalvageRun) return;
        var manager = BattleManager.Instance;
        // The switch lives in the BattleManager, not in this dialog, and each tap turns it over.
        manager.mIsGmFastSalvage = !manager.mIsGmFastSalvage;
        DialogManager.Instance.AddTipDialog(manager.mIsGmFastSalvage ? "开启GM快速打捞" : "关闭GM快速打捞");
    }
}
