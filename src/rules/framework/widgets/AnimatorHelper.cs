using System.Collections;

namespace Dragonship.Framework;

/// <summary>Plays a state of the animator on its object and tells when it is over.</summary>
public sealed class AnimatorHelper : Component
{
    float? speedBeforePause;

    public string AnimName { get; private set; } = "";

    public void Play(string animName, Action? finishEvent = null) => StartRoutine(PlayProgress(animName, 1, null, finishEvent));

    public IEnumerator PlayRoutine(string animName) => PlayProgress(animName, 1, null, null);

    /// <summary>Calls the first action when the state has passed a part of its clip, and the second at the end of it.</summary>
    public IEnumerator PlayProgress(string animName, float progress, Action? progressEvent, Action? finishEvent)
    {
        if (GetComponent<Animator>() is not { } animator)
        {
            Log.Error("当前节点没有Animator");
            yield break;
        }
        AnimName = animName;
        animator.Play(animName);
        while (animator.State != animName || animator.NormalizedTime < progress) yield return null;
        if (progress < 1)
        {
            progressEvent?.Invoke();
            while (animator.NormalizedTime < 1) yield return null;
        }
        finishEvent?.Invoke();
    }

    /// <summary>Holds the clip where it is. Switched off, the animator would forget its state.</summary>
    public void Pause()
    {
        if (speedBeforePause != null || GetComponent<Animator>() is not { } animator) return;
        (speedBeforePause, animator.Speed) = (animator.Speed, 0);
    }

    public void GoOnPlay()
    {
        if (speedBeforePause is { } speed && GetComponent<Animator>() is { } animator) animator.Speed = speed;
        speedBeforePause = null;
    }
}
