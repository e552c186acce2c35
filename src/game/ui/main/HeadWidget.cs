/*
 * Shows the player's food, wood, gold and diamonds and renews them whenever props change. OnCreate
 * subscribes and then calls the handler itself, so the counts are filled before the first message.
 * The four update methods read through GetCount and can also be called singly. The buttons open
 * the settings or, with the debug tool on, hand out goods.
 */
namespace Dragonship.UI.Main;

/// <summary>The top bar: what the player owns of the four goods that everything costs.</summary>
public sealed class HeadWidget : Component, IMessageHandler
{
    CountUp mFoodTxt, mWoodCountTxt, mGoldCountTxt, mDiamondCountTxt;

    protected override void OnCreate()
    {
        MessageManager.Instance.AddListener(Constant.MSG_UPDATE_PROPS, this);
        MessageCallbackHandler(Constant.MSG_UPDATE_PROPS, null);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>
    /// Neither argument is read: all four counts are renewed whichever goods changed.
    /// </summary>
    public void MessageCallbackHandler(string route, object? msg)
    {
        UpdateFoodCount();
        UpdateWoodCount();
        UpdateGoldCount();
        UpdateDiamondCount();
    }

    public void UpdateFoodCount() => mFoodTxt.Show(GetCount(Constant.Food_ID));
    public void UpdateWoodCount() => mWoodCountTxt.Show(GetCount(Constant.Wood_ID));
    public void UpdateGoldCount() => mGoldCountTxt.Show(GetCount(Constant.Gold_ID));
    public void UpdateDiamondCount() => mDiamondCountTxt.Show(GetCount(Constant.Diamond_ID));

    /// <summary>
    /// Goods the player has never owned have no entry and count as 0.
    /// </summary>
    static long GetCount(string propID) => UserModel.Instance.mProps.GetValueOrDefault(propID);

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "setting") DialogManager.Instance.CreateDialog(Constant.SettingDialog);
    }

    /// <summary>Goods for those who test the game; without the debug tool it does nothing.</summary>
    [ButtonCall]
    public void GMButtonClick(string name)
    {
        if (!GameSettings.Instance.GM_TOOL_ENBALE) return;
        switch (name)
        {
            case "addSliver": Grant(Constant.Gold_ID, "铜币"); break;
            case "addGold": Grant(Constant.Diamond_ID, "元宝"); break;
            case "addWood": Grant(Constant.Wood_ID, "木材"); break;
            case "addFood": Grant(Constant.Food_ID, "食物"); break;
            case "skipBattle":
                // Opens the end screen as a victory straight away; no battle is started or ended
                // here.
                DialogManager.Instance.CreateDialog(Constant.ChapterEndDialog, new() { ["chapterID"] = UserModel.Instance.mUnlcokLevelID, ["isWin"] = true });
                break;
        }

        // Books 500,000 of the goods through ApiHelper.UpdateProps instead of writing to mProps,
        // then names the amount in a tip.
        static void Grant(string propID, string called)
        {
            const int count = 500_000;
            ApiHelper.UpdateProps(propID, count, ShowRewardEffectType.Fly, PropChannelType.None);
            DialogManager.Instance.AddTipDialog($"仅GM版本开启,获得{count}{called}");
        }
    }
}
