namespace Dragonship.UI.Activities;

/// <summary>What the ship will be able to do later on, each with a gift for the day it begins.</summary>
public sealed class GameplayTrailerDialog : BaseDialog
{
    GameplayTrailerItem mPrefabObj;
    SceneObject mContentTran;

    protected override void OnStart()
    {
        // First what can be taken, then what is locked, then what is taken.
        var rows = StaticDataInterface.PreFunctionReward.GetAllData()
            .OrderBy(row => GameplayTrailerItem.IsTaken(row) ? 2 : GameFunction.IsUnlockFunction(row.UnlockKey, false) ? 0 : 1).ToList();
        foreach (var (card, row) in new CellList<GameplayTrailerItem>(mPrefabObj, mContentTran).Show(rows.Count).Zip(rows)) card.Init(row.Id);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
