/*
 * Builds one row for each entry of the progress reward table and scrolls to the first gift that
 * can be taken.
 */
namespace Dragonship.UI.Rewards;

/// <summary>A gift for each sea that the player reaches.</summary>
public sealed class ChapterProcessRewardDialog : BaseDialog
{
    ChapterProcessRewardItem mPrefabObj;
    SceneObject mContentTran;
    ScrollView mScrollRect;

    protected override void OnStart()
    {
        SceneObject? next = null;
        foreach (var reward in StaticDataInterface.ChapterProgressReward.Rows)
        {
            var row = mPrefabObj.Object.Instantiate(mContentTran);
            row.SetActive(true);
            var item = row.GetComponent<ChapterProcessRewardItem>()!;
            item.Init(reward.Id);
            // CanGet has a meaning only after Init. The first match is kept and later ones are
            // ignored.
            if (item.CanGet) next ??= row;
        }
        if (next == null) return;
        // The new rows need their places before the view can scroll to one of them.
        Layouts.Rebuild(mContentTran);
        mScrollRect.Reveal(next);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
