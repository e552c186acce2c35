/*
 * Lists the invitation gifts once the platform has answered with the number of friends. The cards
 * are built in that callback, so the list stays empty until then.
 */
namespace Dragonship.UI.Activities;

/// <summary>Gifts for friends who came aboard. How many there are, the platform knows.</summary>
public sealed class InvitationRewardDialog : BaseDialog
{
    InvitationRewardItem mPrefabObj;
    SceneObject mContentTran;
    int mInviteCount;

    protected override void OnStart() => SDKManager.Instance.GetInviteInfo(count =>
    {
        // The answer may come after the player has closed the dialog, when there is nothing left
        // to fill.
        if (!this.IsAlive()) return;
        mInviteCount = count;
        // False sorts before true, so gifts already taken go last; otherwise the table's order is
        // kept.
        var tiers = StaticDataInterface.ShareReward.GetAllData().OrderBy(row => UserModel.Instance.mShareInviteRewardIDs.Contains(row.ShareID)).ToList();
        foreach (var (card, row) in new CellList<InvitationRewardItem>(mPrefabObj, mContentTran).Show(tiers.Count).Zip(tiers)) card.Init(row.ShareID, mInviteCount);
    });

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }

    [ButtonCall]
    public void Invitation() => SDKManager.Instance.ShareAppMessage(null);
}
