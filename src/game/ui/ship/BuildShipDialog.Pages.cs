namespace Dragonship.UI.Ship;

// Once the ship is as large as it gets, a second page tells what it wears.
public sealed partial class BuildShipDialog
{
    const float FadeOut = 0.2f, FadeIn = 0.25f;

    ShipPartAllItem mShipParts;
    SceneObject mStageObj;
    CanvasGroup mBuildPage, mShipPartPage;
    Sequence? pages;

    /// <summary>Whether "back" leaves the screen and not only the second page.</summary>
    bool mIsCloseAll = true;

    public void OpenShipParts(ShipPartType type)
    {
        if (!mShipPartPage.Object.ActiveSelf)
        {
            mIsCloseAll = false;
            TurnTo(mShipPartPage, mBuildPage);
        }
        mShipParts.InitDownUI(type);
    }

    void CloseShipParts()
    {
        mIsCloseAll = true;
        mShipParts.ResetLightState();
        TurnTo(mBuildPage, mShipPartPage);
    }

    void TurnTo(CanvasGroup shown, CanvasGroup hidden)
    {
        pages?.Kill();
        shown.Object.SetActive(true);
        shown.Alpha = 0;
        hidden.Object.SetActive(true);
        pages = new Sequence().Append(hidden.TweenAlpha(0, FadeOut)).Join(shown.TweenAlpha(1, FadeIn)).Call(() => hidden.Object.SetActive(false));
    }
}
