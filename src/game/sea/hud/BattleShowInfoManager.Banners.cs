/*
 * Plays the banners over a fight as tween sequences. The wave, skill and kill banners go through
 * Show, which clears a group's old tweens and sets its scale and X before the new movement starts.
 * The row of hits keeps its sequence in a field instead, so that appearing and fading can cut each
 * other off.
 */
using System.Numerics;

namespace Dragonship.Sea;

// Banners over the fight: the wave, the row of hits, a super skill's name, a kill.
public sealed partial class BattleShowInfoManager
{
    static readonly Color yellow = Color.FromBytes(255, 245, 71), red = Color.FromBytes(255, 35, 11);

    SceneObject mWaveGroupObject, mHitGroupObject, mHitNumObject, mHitNumSpecialObject, mSkillGroupObject, mKillGroupObject;
    Text mTextWave, mTextHitNum, mTextDamageNum, mTextDamageTitle, mTextSkillName;
    CanvasGroup mHitNumCanvasGroup;
    Image mSkillHead, mSkillName;
    Figure mKillSkeletonGraphic;
    Image? mImageHitString;
    Animator? mSkillAnimator;
    Sequence? mHitNumSequence;

    public void ShowWaveMsg(string s)
    {
        const float outside = Screen.Width + 200;
        mTextWave.Value = s;
        Show(mWaveGroupObject, outside);
        // The text is in after 0.5 s, stands until second 2 and has left on the other side at 2.5
        // s, when its group is switched off.
        new Sequence().Append(Slide(mWaveGroupObject, 0, 0.5f)).Insert(2, Slide(mWaveGroupObject, -outside, 0.5f))
            .Call(() => mWaveGroupObject.SetActive(false));
    }

    public void ChangeHitPaintNum(int num)
    {
        mTextHitNum.Value = num + " HIT";
        AppearHitPaintNum();
        mTextDamageNum.Value = "+0 %";
        // 9 hits stay white at normal size, 10 to 19 turn yellow at 1.15, and from 20 on the row
        // is red at 1.3.
        var (color, scale) = num < 10 ? (Color.White, 1f) : num < 20 ? (yellow, 1.15f) : (red, 1.3f);
        mTextHitNum.Color = mTextDamageNum.Color = mTextDamageTitle.Color = color;
        if (mImageHitString != null) mImageHitString.Color = color;
        // Must follow AppearHitPaintNum, which sets the group's scale back to 1.
        mHitGroupObject.LocalScale = new(scale);
        mHitNumSpecialObject.SetActive(num >= 20);
    }

    public void AppearHitPaintNum()
    {
        // A fade still running would go on shrinking the row and switch it off at its end, though
        // a new hit has just shown it.
        mHitNumSequence?.Kill();
        mHitGroupObject.SetActive(true);
        mHitGroupObject.LocalScale = Vector2.One;
        mHitNumCanvasGroup.Alpha = 1;
        mHitNumSequence = new Sequence().Append(mHitNumObject.TweenScale(1.25f, 0.2f)).Append(mHitNumObject.TweenScale(1, 0.1f));
    }

    public void DisappearHitPaintNum()
    {
        mHitNumSequence?.Kill();
        // The row waits 0.5 s before it fades, so a hit in that time can still keep it by killing
        // this sequence.
        mHitNumSequence = new Sequence().Insert(0.5f, mHitNumCanvasGroup.TweenAlpha(0, 0.2f)).Insert(0.5f, mHitGroupObject.TweenScale(0.2f, 0.2f)).Call(() =>
        {
            mHitGroupObject.SetActive(false);
            mHitNumCanvasGroup.Alpha = 1;
        });
    }

    /// <summary>The sign of a super skill, given by its row, sweeps over the screen with its name, and the sea shakes.</summary>
    public void AppearSkillPaintName(string name, float tarScale)
    {
        var (words, head) = (mSkillName.Object, mSkillHead.Object);
        EngineHelper.UpdateSprite($"Common/Skill/ace_name_{name}.png", mSkillName);
        mTextSkillName.Value = StaticDataInterface.Skill.GetSkillByID(name)?.SkillName ?? "";
        mSkillHead.SetNativeSize();
        head.LocalScale = Vector2.One;
        Show(mSkillGroupObject, 0);
        mSkillAnimator?.SetTrigger("Start");
        // Show has just set the full scale; the height goes to 0 here so that the first tween can
        // open the band.
        mSkillGroupObject.LocalScale = new(1, 0);
        words.LocalPosition = new(-1000, 0, 0);
        head.LocalPosition = new(-450, 0, 0);
        // The band opens in 0.2 s while name and head slide in from 0.1 to 0.4 s, and the shake
        // follows them. At 1.4 s both start to leave, and from 1.55 to 1.75 s the band closes,
        // after which it is switched off.
        new Sequence().Append(mSkillGroupObject.TweenScale(new Vector2(1, 1), 0.2f))
            .Insert(0.1f, Slide(words, 0, 0.3f)).Insert(0.1f, Slide(head, 0, 0.3f))
            .Call(() => BattleManager.Instance.mScene?.StartShake(1, 0.12f))
            .Insert(1.4f, Slide(words, 1000, 0.2f)).Insert(1.4f, Slide(head, -450, 0.2f))
            .Insert(1.55f, mSkillGroupObject.TweenScale(new Vector2(1, 0), 0.2f))
            .Call(() => mSkillGroupObject.SetActive(false));
    }

    public void AppearKillPaintName(float tarScale)
    {
        Show(mKillGroupObject, 0);
        mKillSkeletonGraphic.Play("animation", false);
    }

    /// <summary>
    /// Y and Z are read when the tween is made, not when it starts, so the object must already
    /// stand at its height.
    /// </summary>
    static Tween Slide(SceneObject shown, float x, float seconds) => shown.TweenLocalMove(shown.LocalPosition with { X = x }, seconds);

    static void Show(SceneObject group, float x)
    {
        group.KillTweens();
        group.LocalScale = Vector2.One;
        group.LocalPosition = group.LocalPosition with { X = x };
        group.SetActive(true);
    }
}
