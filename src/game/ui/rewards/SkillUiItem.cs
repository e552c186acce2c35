namespace Dragonship.UI.Rewards;

/// <summary>The picture of a crew member's skill; a tap tells what it does.</summary>
public sealed class SkillUiItem : Component
{
    SceneObject mLockObj, mNoCanUseObj, mCanUpSkillObj;

    /// <summary>For the main skill and for the second one.</summary>
    Sprite[] mLabelSprites;
    Image mLabelImg, mSkillIconImg;
    string mCurSkillID = "", mNextSkillID = "";
    bool mIsClick, mIsLock;

    public void Init(string skillID, bool isLock, int index, bool isClick)
    {
        (mIsClick, mIsLock, mCurSkillID, mNextSkillID) = (isClick, isLock, skillID, "");
        mNoCanUseObj.SetActive(false);
        if (StaticDataInterface.Skill.GetSkillByID(skillID) is not { } row)
        {
            Log.Error("不存在的" + skillID);
            return;
        }
        Icons.Show("Skill/" + row.SkillIcon, mSkillIconImg);
        mLockObj.SetActive(mIsLock);
        mLabelImg.Sprite = mLabelSprites.ElementAtOrDefault(index == 0 ? 0 : 1);
        mLabelImg.SetNativeSize();
    }

    /// <summary>The next star brings a better form of the skill; a tap tells about that one.</summary>
    public void SetCanUpSkill(bool isCanUp, string nextSkillID)
    {
        mNextSkillID = nextSkillID;
        mCanUpSkillObj.SetActive(isCanUp);
    }

    /// <summary>True marks a skill that is of no use where its owner works.</summary>
    public void SetCanUseSkill(bool isNoUse) => mNoCanUseObj.SetActive(isNoUse);

    [ButtonCall]
    public void ButtonClick()
    {
        if (!mIsClick) return;
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.ReplaceDialog(Constant.SkillMsgDialog, new() { ["skillID"] = mNextSkillID.Length > 0 ? mNextSkillID : mCurSkillID });
    }
}
