namespace Dragonship.UI.Activities;

/// <summary>Asks whether the player likes the game: once a day at most, and never again after five stars.</summary>
public sealed class FiveStarAppraiseDialog : BaseDialog
{
    protected override void OnStart() => UserModel.Instance.ShowFiveStar();

    [ButtonCall("next")]
    public void ButtonClick(string name)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (name == "five")
        {
            SDKManager.Instance.InAppRating();
            UserModel.Instance.OpenFiveStar();
        }
        else if (name == "roast") DialogManager.Instance.CreateDialog(Constant.AppraiseDialog);
        DialogManager.Instance.DestroyDialog(this);
    }
}
