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
        if (StaticDataInterface.SailEvent.GetSailEvent(mEventID) is not { } row) return;
        EngineHelper.UpdateSprite($"Dialog/EventDialog/Res/{row.Icon}.png", mEventIcon);
        (mEventDes.Value, mTittleText.Value) = (row.Des, row.EventName);
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (GetDestroy() || name is not ("Close" or "startEvent")) return;
        if (name == "startEvent")
            switch (mEventID)
            {
                case SalvageRun: BattleManager.Instance.StartSalvage(); break;
                case CatchAnimals: SceneHelper.Instance.LoadSceneAsync(Constant.CatchMiniGameScene); break;
                case SpiritGarden: SceneHelper.Instance.LoadSceneAsync(Constant.SpiritPlantScene); break;
            }
        Close();
    }

    /// <summary>For those who test the game: hooks bite ten times as fast.</summary>
    [ButtonCall]
    public void GMButtonClick()
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE || mEventID != SalvageRun) return;
        var manager = BattleManager.Instance;
        manager.mIsGmFastSalvage = !manager.mIsGmFastSalvage;
        DialogManager.Instance.AddTipDialog(manager.mIsGmFastSalvage ? "开启GM快速打捞" : "关闭GM快速打捞");
    }
}
