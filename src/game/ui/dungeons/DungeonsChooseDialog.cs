namespace Dragonship.UI.Dungeons;

/// <summary>Where the ship can fight beside its voyage: one card for each kind of dungeon.</summary>
public sealed class DungeonsChooseDialog : BaseDialog
{
    DungeonsChooseItem[] mDungeonChooseItems;

    /// <summary>The cards fly from the first place to the second.</summary>
    SceneObject mContentTran, mContentStartTran, mContentEndTran;
    CanvasGroup[] mCanvasGs;

    protected override void OnStart()
    {
        ShowKinds();
        mContentTran.Position = mContentStartTran.Position;
        var opening = new Sequence().EndWith(this).Interval(0.02f).Append(mContentTran.TweenMove(mContentEndTran.Position, 0.3f).With(Ease.OutBack)).Interval(0);
        foreach (var group in mCanvasGs)
        {
            group.Alpha = 0;
            opening.Insert(0.32f, group.TweenAlpha(1, 0.2f));
        }
    }

    protected override void LookAgain(bool isNewDay) => ShowKinds();

    void ShowKinds()
    {
        var kinds = StaticDataInterface.DungeonType.Rows;
        for (var i = 0; i < Math.Min(kinds.Count, mDungeonChooseItems.Length); i++) mDungeonChooseItems[i].Init(kinds[i].Type, DungeonChooseItemCtrEnable, true);
    }

    /// <summary>Shows or hides all cards.</summary>
    public void DungeonChooseItemCtrEnable(bool isShown)
    {
        foreach (var card in mDungeonChooseItems) card.Object.SetActive(isShown);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DungeonFight.RefreshRed();
        DialogManager.Instance.DestroyDialog(this);
    }
}
