namespace Dragonship.UI.Rewards;

/// <summary>The rules of a game, in the words of whoever opened it.</summary>
public sealed class MiniGameExplainDialog : BaseDialog
{
    Text mDesTxt;

    protected override void OnStart() => mDesTxt.Value = GetParameter<string>("des") ?? "";

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
