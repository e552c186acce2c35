/*
 * Presents one kind of goods for a rewarded film, chosen by the "adType" parameter. Refresh turns
 * that type into an ad position, a picture, the goods and the count of films left, and runs on
 * start and again from LookAgain. ButtonClick relies on the position and availability that Refresh
 * stored. Once the film earns its reward, the opener's callback runs and the dialog is destroyed.
 */
namespace Dragonship.UI.Shop;

/// <summary>Offers goods for a film, some times a day. Whoever opens it grants them in the callback.</summary>
public sealed class CommonAdGetRewardDialog : BaseDialog
{
    Image mHIcon;
    GoodsItem mGoodItem;
    Text mAdCountTxt;

    /// <summary>The button and the mark on it, each with its looks: films are left, or none.</summary>
    Image mBtnBgImg, mAdImg;
    Sprite[] mBtnSprites, mAdSprites;

    CommonAdType mCommonAdType;
    string position = "";
    bool isAvailable = true;

    protected override void OnStart() => Refresh();
    protected override void LookAgain(bool isNewDay) => Refresh();

    void Refresh()
    {
        var (config, player) = (StaticDataInterface.Configs, UserModel.Instance);
        mCommonAdType = GetParameter<CommonAdType>("adType");
        // A new type needs its own case with all three steps: the position, Show and ShowLeft.
        // None matches no case, so it changes neither goods nor count.
        switch (mCommonAdType)
        {
            case CommonAdType.MultSpeed:
                position = DataConstant.AdPosition_MultSpeed_OnCabinBuild;
                // Two separate settings are at work: this one is how much a single film gives, the
                // one passed to ShowLeft is how many films may be watched.
                Show("jssc", Constant.MinTimeProp_ID, config.GetLongDataById("AdCabinBuildMultSpeedCount"));
                ShowLeft(player.mCabinBuildMultSpeedAdCount, config.GetIntDataById("CabinBuildMultSpeedAdCount"));
                break;
            case CommonAdType.SeaMap:
                position = DataConstant.AdPosition_SeaMap_OnTreasure;
                Show("gght", Constant.SeaMap_ID, config.GetLongDataById("AdSeaMapGetCount"));
                ShowLeft(player.mSeaMapAdCount, config.GetIntDataById("SeaMapAdCount"));
                break;
        }

        void Show(string picture, string propID, long count)
        {
            EngineHelper.UpdateSprite($"Dialog/Common/Res/img_shijian_{picture}.png", mHIcon);
            mGoodItem.Init(new(GoodsType.Props, propID, count), true);
        }

        void ShowLeft(int used, int most)
        {
            // With 2 of 5 used the text is "3/5" and look 0 is taken; with 5 of 5 it is "0/5",
            // look 1, and the button only gives a tip.
            isAvailable = used < most;
            mAdCountTxt.Value = $"{most - used}/{most}";
            var look = isAvailable ? 0 : 1;
            (mBtnBgImg.Sprite, mAdImg.Sprite) = (mBtnSprites[look], mAdSprites[look]);
        }
    }

    [ButtonCall("AdBtn")]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // Any name but "Close" counts as the film button.
        if (name == "Close") DialogManager.Instance.DestroyDialog(this);
        else if (!isAvailable) DialogManager.Instance.AddTipDialog("广告次数不足");
        else GameFunction.ShowRewardAd(position, () =>
        {
            // The player may have closed it while the film began.
            GetParameter<Action>("callBack")?.Invoke();
            // Comes after the callback, which is read from this dialog's parameters. Without a
            // callback the dialog still closes.
            DialogManager.Instance.DestroyDialog(this);
        });
    }
}
