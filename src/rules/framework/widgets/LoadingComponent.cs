/*
 * Drives the loading screen through a registered instance: callers report progress and tips, then
 * LoadFinish stores the entry action and swaps the bar for the button. ButtonClickEvent routes
 * clicks by their parameter and runs that action for enterGame. Parts of the screen that are null
 * are passed over.
 */
namespace Dragonship.Framework;

/// <summary>The first screen: a bar that fills while the game loads, then the button that enters it.</summary>
public sealed class LoadingComponent : Component
{
    static LoadingComponent? instance;

    ProgressBarComponent? mProgress;
    Text? mTipText, mVersionText;
    SceneObject? mRootNode, mEntryButton, mQuestionButton;
    Action? mClickEvent;
    float mCurProgress;

    public static LoadingComponent Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);

    /// <summary>
    /// An action stored by an earlier LoadFinish keeps the button visible instead of bringing the
    /// bar back.
    /// </summary>
    protected override void OnStart() => ShowEntry(mClickEvent != null);

    public void Init()
    {
        // Without a version from Outside, the first three numbers of the assembly's version serve.
        var version = Outside.AppVersion?.Invoke() ?? typeof(LoadingComponent).Assembly.GetName().Version!.ToString(3);
        if (mVersionText != null) mVersionText.Value = "版本 " + version;

        // Feedback needs a server that takes it.
        mQuestionButton?.SetActive(GameSettings.Instance.NetEnable);
    }

    public void SetTip(string text)
    {
        if (mTipText != null) mTipText.Value = text;
    }

    public void SetProgress(float progress)
    {
        // The clamped value is kept, so AddProgress builds on it: 0.9 plus 0.3 gives 1.
        mCurProgress = Math.Clamp(progress, 0, 1);
        mProgress?.SetProgress(mCurProgress);
    }

    public void AddProgress(float addProgress) => SetProgress(mCurProgress + addProgress);

    public void Show() => mRootNode?.SetActive(true);

    public void Hide()
    {
        mRootNode?.SetActive(false);
        // The next Show starts from an empty bar.
        SetProgress(0);
    }

    /// <summary>Everything is there: the bar gives way to the button that runs the action.</summary>
    public void LoadFinish(Action? callBack)
    {
        mClickEvent = callBack;
        ShowEntry(true);
    }

    [ButtonCall]
    void ButtonClickEvent(string parameter)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        switch (parameter)
        {
            case "ageTip": DialogManager.Instance.CreateDialog(Constant.SuitableAgeDialog); break;
            case "questionTip": DialogManager.Instance.CreateDialog(Constant.AppraiseDialog); break;
            // Does nothing until LoadFinish has supplied an action.
            case "enterGame": mClickEvent?.Invoke(); break;
        }
    }

    void ShowEntry(bool isReady)
    {
        mEntryButton?.SetActive(isReady);
        mProgress?.Object.SetActive(!isReady);
    }
}
