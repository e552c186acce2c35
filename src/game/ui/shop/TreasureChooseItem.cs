/*
 * Shows one offered treasure as a card and reports a click on it. The dialog that owns the card
 * calls Init with the offer and a callback, and ButtonClick hands the same index, ID and count
 * back through it. The card does not light itself on a click: the owner calls SetLightState, so
 * that a choice on one card can put out the others.
 */
namespace Dragonship.UI.Shop;

/// <summary>Shards on offer, and how far the treasure is that they belong to.</summary>
public sealed class TreasureChooseItem : Component
{
    Text mTreasureNameTxt, mRewardSuiPianTxt, mLvTxt, mCurSuiPianTxt, mDesTxt;
    Image mTreasureImg, mQualityImg, mSuiPianImageFill;
    SceneObject mMaxLvSignObj, mLightObj;

    int mIndex;
    string mTreasureID = "";
    long mCount;
    Action<int, string, long>? mClickCallBack;

    public void Init(int index, string treasureID, long count, Action<int, string, long> clickCallBack)
    {
        (mIndex, mTreasureID, mCount, mClickCallBack) = (index, treasureID, count, clickCallBack);
        SetLightState(false);
        mRewardSuiPianTxt.Value = $"{count}";
        // An ID without a row stops here, with count and callback already set, so the card still
        // answers a click.
        if (StaticDataInterface.Treasure.GetTreasure(treasureID) is not { } row) return;
        mTreasureNameTxt.Value = row.Name;
        Icons.Show("Treasure/" + row.Icon, mTreasureImg);
        Icons.Show($"QualityImages/img_tongyong_daojudi{row.Quality}", mQualityImg);

        var (levels, level, owned) = (StaticDataInterface.TreasureUpLevel, TreasureDialog.LevelOf(treasureID), UserModel.Instance.mProps.GetValueOrDefault(treasureID));
        var isHighest = levels.IsMaxLevel(level);
        // A missing row counts as 1 to keep a divisor for the fill. 30 owned of 50 needed fills
        // 0.6.
        var needed = levels.GetData(level)?.Exp ?? 1;
        var shown = TreasureDialog.ShownLevelOf(treasureID);
        mLvTxt.Value = $"Lv.{shown}";
        mDesTxt.Value = StaticDataInterface.Treasure.GetTreasureDes(treasureID, shown);
        mMaxLvSignObj.SetActive(isHighest);
        mSuiPianImageFill.FillAmount = isHighest ? 1 : owned / (float)needed;
        mCurSuiPianTxt.Value = isHighest ? "已满级" : $"{owned}/{needed}";
    }

    public void SetLightState(bool isChosen) => mLightObj.SetActive(isChosen);

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        mClickCallBack?.Invoke(mIndex, mTreasureID, mCount);
    }
}
