/*
 * Shows one treasure in the list with its level, shards and the button that fits its state. Init
 * sets the treasure and Refresh draws it; since the list reuses Init on each redraw, Refresh sets
 * every state anew. ButtonClick asks ApiHelper for the next level and calls Refresh again once
 * that is done.
 */
namespace Dragonship.UI.Shop;

/// <summary>A treasure in the study, or the place where it will stand.</summary>
public sealed class TreasureUIItem : Component
{
    ReadyLook mUnlockImg, mUpLvBtnImg;
    SceneObject mUnlockBtnObj, mUpLvBtnObj, mLockSignObj;
    Text mNameTxt, mSuiPianTxt, mDesTxt;
    GoodsItem mGoodItem;
    string mTreasureId = "";
    bool mIsLock = true;

    public void Init(string treasureID)
    {
        if (StaticDataInterface.Treasure.GetTreasure(treasureID) is not { } row)
        {
            Log.Error("不存在的" + treasureID);
            return;
        }
        mTreasureId = treasureID;
        mNameTxt.Value = row.Name;
        Refresh();
    }

    void Refresh()
    {
        var (levels, level, canGrow) = (StaticDataInterface.TreasureUpLevel, TreasureDialog.LevelOf(mTreasureId), TreasureDialog.CanGrow(mTreasureId));
        var isHighest = levels.IsMaxLevel(level);
        mIsLock = level == 0;
        mLockSignObj.SetActive(mIsLock);
        mUnlockBtnObj.SetActive(mIsLock);
        // Level 0 has the unlock button, the levels between have this one, and the highest has
        // neither.
        mUpLvBtnObj.SetActive(!mIsLock && !isHighest);
        mUnlockImg.Show(canGrow);
        mUpLvBtnImg.Show(canGrow);
        var shown = TreasureDialog.ShownLevelOf(mTreasureId);
        mDesTxt.Value = StaticDataInterface.Treasure.GetTreasureDes(mTreasureId, shown);
        mGoodItem.InitTreasureByIDAndLv(mTreasureId, shown, false);
        mSuiPianTxt.Value = isHighest ? "满级" : $"{UserModel.Instance.mProps.GetValueOrDefault(mTreasureId)}/{levels.GetData(level)?.Exp}";
    }

    [ButtonCall]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        // Taken before the request, because a Refresh may change mIsLock before the answer comes
        // and the tip would then name the wrong event.
        var isNew = mIsLock;
        ApiHelper.UpLevelTreasure(mTreasureId, code =>
        {
            if (code != ApiHelper.Done) return;
            DialogManager.Instance.AddTipDialog(isNew ? "解锁成功" : "升级成功");
            AudioManager.Instance.PlaySound("Sound/LevelUp.mp3");
            mGoodItem.Object.LocalScale = new(1.3f);
            mGoodItem.Object.TweenScale(1, 0.3f).With(Ease.OutBack);
            Refresh();
        });
    }
}
