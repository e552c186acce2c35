namespace Dragonship.UI.Activities;

/// <summary>A calendar with a present for each day that the player comes back. After two weeks the second one comes again and again.</summary>
public sealed class SignInDialog : BaseDialog
{
    const float TurnTime = 200;

    SceneObject mLightTran;
    SignInItem[] _SignInItems;

    /// <summary>So many weeks come before the one that is repeated.</summary>
    int _LoopRound = 1, _AWeekTime = 7;

    protected override void OnStart()
    {
        ShowDays();
        mLightTran.TweenRotateBy(-180, TurnTime).With(Ease.Linear).Loops(-1);
    }

    protected override void LookAgain(bool isNewDay)
    {
        if (isNewDay) ShowDays();
    }

    void ShowDays()
    {
        var first = SignInItem.Today > _LoopRound * _AWeekTime ? _LoopRound * _AWeekTime + 1 : 1;
        for (var i = 0; i < _AWeekTime; i++) _SignInItems[i].Init(first + i);
    }

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        DialogManager.Instance.DestroyDialog(this);
    }
}
