namespace Dragonship.UI.Ship;

// Once the ship is as large as it gets, a second page tells what it wears.
public sealed partial class BuildShipDialog
{
    const float FadeOut = 0.2f, FadeIn = 0.25f, SinkTime = 0.25f;

    ShipPartAllItem mShipParts;
    SceneObject mStageObj;
    CanvasGroup mBuildPage, mShipPartPage;
    Text mTitleTxt;

    /// <summary>The camera looks higher on the second page, so the panel is lower there.</summary>
    SceneObject mPanel;
    float mBuildHeight, mShipPartHeight;
    Sequence? pages;

    /// <summary>Whether "back" leaves the screen and not only the second page.</summary>
    bool mIsCloseAll = true;

    /// <summary>The screen opens with the second page, so there is no first one to fade or to go back to.</summary>
    bool mIsShipPart;
    bool isPartPage;

    void ShipPartUpLineClickCallBack(ShipPartType type)
    {
        isPartPage = true;
        mIsCloseAll = mIsShipPart;
        mShipParts.SetUpUIState(1);
        TurnTo(mShipPartPage, mBuildPage, mShipPartHeight);
        if (mIsShipPart) pages!.Complete();
        mIsShipPart = false;
    }

    void CloseShipParts()
    {
        isPartPage = false;
        mIsCloseAll = true;
        mShipParts.SetUpUIState(0);
        mShipParts.ResetLightState();
        TurnTo(mBuildPage, mShipPartPage, mBuildHeight);
    }

    void TurnTo(CanvasGroup shown, CanvasGroup hidden, float height)
    {
        pages?.Kill();
        mTitleTxt.Value = shown == mShipPartPage ? "船饰" : "造船";
        shown.Object.SetActive(true);
        shown.Alpha = 0;
        hidden.Object.SetActive(true);
        pages = new Sequence().Append(hidden.TweenAlpha(0, FadeOut)).Join(shown.TweenAlpha(1, FadeIn))
            .Join(Tween.Value(mPanel.Rect!.Height, height, SinkTime, value => mPanel.Rect.Height = value))
            .Call(() => mShipParts.ResetDownUiObj(shown == mShipPartPage)).EndWith(this);
    }
}
