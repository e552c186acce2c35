/*
 * Reveals a newly joined hero in a timed animation. OnStart first runs Enter, which folds or hides
 * the pieces and schedules their return, then Show fills in pictures and name from the hero's
 * static row. Without the parameter or the row, Show's part is skipped and the animation still
 * runs. Close does nothing but click until the last step of the sequence sets the flag it reads.
 */
namespace Dragonship.UI.Rewards;

/// <summary>A new crew member comes aboard: the card unfolds, and out steps the hero.</summary>
public sealed class SturdyCrewDialog : BaseDialog
{
    SceneObject mContentBgTran, mNameBgTran, mSlotTran, mLightSkeltonGObj;

    /// <summary>The hero, and a bright shadow of the hero that fades.</summary>
    HeroUISkeletonCtr mHeroPrefab, mHeroPrefab2;
    Image mHeroQualityIcon, mHeroQualityLight;
    Text mHeroName;
    Static_Hero_t? mHeroStaticData;
    bool mIsPlayFinishe;

    public override bool IsCelebration => true;

    protected override void OnStart()
    {
        Enter();
        if (GetParameter<HeroBaseInfo>("heroBaseInfo") is { } hero) Show(hero);
    }

    void Show(HeroBaseInfo hero)
    {
        mHeroStaticData = StaticDataInterface.Hero.GetData(hero.heroID);
        if (mHeroStaticData is not { } row) return;
        mHeroPrefab.Init(row.SpineIndex);
        mHeroPrefab2.Init(row.SpineIndex);
        EngineHelper.UpdateSprite($"Common/ImageRes/QualityImages/img_tongyong_pinzhizi{row.Quality}.png", mHeroQualityIcon);
        Icons.Show($"QualityImages/img_tongyong_pinzhiguang{row.Quality}", mHeroQualityLight);
        mHeroName.Value = row.Name;
    }

    void Enter()
    {
        var quality = mHeroQualityIcon.Object;
        // Height zero at full width lays card and name plate flat, so the later tweens to 1 unfold
        // them vertically.
        mContentBgTran.LocalScale = mNameBgTran.LocalScale = new(1, 0);
        mSlotTran.LocalScale = quality.LocalScale = default;
        foreach (var later in new[] { mHeroPrefab.Object, mHeroPrefab2.Object, mHeroQualityLight.Object, mLightSkeltonGObj }) later.SetActive(false);

        StartSchedulerOnce(() => mHeroQualityLight.Object.SetActive(true), 0.3f);
        // Both heroes appear at 0.5 s; the second starts to fade at 0.6 s and is gone at 0.8 s,
        // which leaves the first.
        StartSchedulerOnce(() =>
        {
            mHeroPrefab.Object.SetActive(true);
            mHeroPrefab2.Object.SetActive(true);
        }, 0.5f);
        StartSchedulerOnce(() => mHeroPrefab2.GetComponent<CanvasGroup>()!.TweenAlpha(0, 0.2f), 0.6f);
        // Append waits for the step before, Join runs beside it: 0.1 s pause, 0.3 s card, 0.3 s
        // slot with quality and name, so Call comes after about 0.7 s.
        new Sequence().EndWith(this)
            .Interval(0.1f)
            .Append(mContentBgTran.TweenScale(1, 0.3f).With(Ease.OutBack))
            .Append(mSlotTran.TweenScale(0.9f, 0.3f).With(Ease.OutBack))
            .Join(quality.TweenScale(1, 0.2f))
            .Join(mNameBgTran.TweenScale(1, 0.3f).With(Ease.OutBack))
            .Call(() =>
            {
                mLightSkeltonGObj.SetActive(true);
                mIsPlayFinishe = true;
            });
        AudioManager.Instance.PlaySound("Sound/CardReveal.mp3");
    }

    [ButtonCall]
    public void Close()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (mIsPlayFinishe) CloseAndCallBack();
    }
}
