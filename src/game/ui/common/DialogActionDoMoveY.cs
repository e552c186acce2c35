namespace Dragonship.UI.Common;

/// <summary>Lets the parts of a screen slide in from beyond its edges, and out again before it closes.</summary>
public sealed class DialogActionDoMoveY : Component
{
    /// <summary>The panel, where it comes from and where it stays.</summary>
    SceneObject mDownBgTran, mDownBgStartTran, mDownBgEndTran;

    /// <summary>The same for what stands above the panel, if anything does.</summary>
    SceneObject? mContentBgTran, mContentBgStartTran, mContentBgEndTran;
    SceneObject? mDownBgObj;

    /// <summary>Seconds for the way in.</summary>
    float mTimer = Slide.Seconds;
    Ease mOutEase = Ease.OutCirc, mInEase = Ease.InCirc;

    Sequence? mSequeue;
    bool isLeaving;

    Slide Panel => new(mDownBgTran, mDownBgStartTran, mDownBgEndTran);
    Slide[] Parts => mContentBgTran == null ? [Panel] : [Panel, new(mContentBgTran, mContentBgStartTran!, mContentBgEndTran!)];

    protected override void OnStart() => OpenAnim();

    public void OpenAnim()
    {
        mSequeue?.Kill();
        mSequeue = Slide.In(Parts, mTimer, mOutEase);
    }

    public void CloseAnim(BaseDialog baseDialog)
    {
        if (isLeaving) return;
        isLeaving = true;
        mDownBgObj?.SetActive(false);
        mSequeue?.Kill();
        mSequeue = Slide.Close(baseDialog, Parts, mInEase);
    }
}
