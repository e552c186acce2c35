/*
 * Shows one star's gain in the column, bright or dark, and flashes when that star is reached. Init
 * and Refresh draw the look and remember whether the star was still missing. PlayAnim later
 * compares this with the hero's star of that moment, so the line must be kept, not made anew, for
 * a flash to happen.
 */
namespace Dragonship.UI.Crew;

/// <summary>What one star brings; lit when the crew member has it.</summary>
public sealed class HeroUpStarAttrLineItem : Component
{
    const float FlashTime = 0.35f;

    Image mLightImg, mBgImg, mStarImg;
    Text mStarTxt, mDesTxt;

    /// <summary>The look of a star that is reached, and of one that is not.</summary>
    Sprite[] mBgSprites, mStarSprites;
    Color mDesLightColor32, mDesDarkColor32, mDesOutLineLightColor32, mDesOutLineDarkColor32;

    bool mIsJudgePlayAnim;
    HeroBaseInfo mHeroBaseInfo;
    int mStarIndex = -1;
    List<string> mAttrLineStars = [];
    Sequence? mSequence;

    bool IsReached => mHeroBaseInfo.GetRealData()?.star >= mStarIndex;

    public void Init(HeroBaseInfo heroBaseInfo, int starIndex, List<string> attrLineStars)
    {
        (mHeroBaseInfo, mStarIndex, mAttrLineStars) = (heroBaseInfo, starIndex, attrLineStars);
        Refresh();
    }

    void Refresh()
    {
        var isReached = IsReached;
        var look = isReached ? 0 : 1;
        mIsJudgePlayAnim = !isReached;
        mStarTxt.Value = $"{mStarIndex}";
        // Stars count from 1 and the list from 0, so starIndex must lie between 1 and the number
        // of texts.
        mDesTxt.Value = mAttrLineStars[mStarIndex - 1];
        (mBgImg.Sprite, mStarImg.Sprite) = (mBgSprites.ElementAtOrDefault(look), mStarSprites.ElementAtOrDefault(look));
        mDesTxt.Color = isReached ? mDesLightColor32 : mDesDarkColor32;
        mDesTxt.OutlineColor = isReached ? mDesOutLineLightColor32 : mDesOutLineDarkColor32;
    }

    /// <summary>Flashes if its star was reached since it was last shown.</summary>
    public void PlayAnim()
    {
        if (!mIsJudgePlayAnim || !IsReached) return;
        mLightImg.Object.SetActive(true);
        mLightImg.Color = mLightImg.Color.WithAlpha(0);
        // Two sequences would pull at the same alpha.
        mSequence?.Kill();
        // The look changes when the light is brightest, which covers the switch. That Refresh also
        // clears the flag, so the line flashes once for its star.
        mSequence = new Sequence().Append(mLightImg.TweenAlpha(1, FlashTime)).Call(Refresh)
            .Append(mLightImg.TweenAlpha(0, FlashTime).With(Ease.OutQuad)).Call(() => mLightImg.Object.SetActive(false));
        mSequence.EndWith(this);
    }
}
