/*
 * Shows picture, name and text of the skill whose id the caller passes as skillID; an unknown id
 * is logged and leaves the fields as they were.
 */
namespace Dragonship.UI.Rewards;

/// <summary>What a skill does.</summary>
public sealed class SkillMsgDialog : BaseDialog
{
    SkillUiItem mSkillUiItem;
    Text mSkillNameTxt, mSkillDesTxt;

    protected override void OnStart()
    {
        var id = GetParameter<string>("skillID");
        if (StaticDataInterface.Skill.GetSkillByID(id) is not { } row)
        {
            Log.Error("不存在的" + id);
            return;
        }
        // Type 1 becomes index 0 and gets the first label, others the second. Taps are off, so the
        // picture does not open this dialog again.
        mSkillUiItem.Init(row.SkillID, isLock: false, row.Type - 1, isClick: false);
        (mSkillNameTxt.Value, mSkillDesTxt.Value) = (row.SkillName, row.SkillDes);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
