namespace Dragonship.Framework;

/// <summary>Changes the scene behind the cover and carries parameters into the new one.</summary>
public sealed class SceneHelper : CustomBehaviour
{
    static SceneHelper? instance;

    readonly Queue<Action> waiting = [];
    Dictionary<string, object>? mSceneParameters = [];

    public static SceneHelper Instance => Managers.Get(ref instance);

    /// <summary>From the request for a scene until the cover has opened on it.</summary>
    public bool IsSwitching { get; private set; }

    protected override void OnCreate() => Managers.Register(ref instance, this);

    public void SetParameter(Dictionary<string, object>? parameters) => mSceneParameters = parameters;

    /// <summary>What the last change of the scene carried; null when it carried nothing.</summary>
    public Dictionary<string, object>? GetParameter() => mSceneParameters;

    /// <summary>
    /// Covers the screen, loads the scene, uncovers and calls back. Answers at once. A change asked for during another one follows it.
    /// </summary>
    public void LoadSceneAsync(string sceneName, Dictionary<string, object>? parameters = null, bool autoHideMask = true, List<string>? preloadResList = null, Action? completed = null)
    {
        if (IsSwitching)
        {
            waiting.Enqueue(() => LoadSceneAsync(sceneName, parameters, autoHideMask, preloadResList, completed));
            return;
        }
        IsSwitching = true;
        mSceneParameters = parameters;
        TransitionScene.Instance.ShowMask(() => ResourceManager.PreloadLoadResourceAsync<object>(preloadResList, _ => ResourceManager.LoadSceneAsync(sceneName, isLoaded =>
        {
            // Without the new scene the old one still stands: the player must not stay behind the cover.
            if (!isLoaded) TransitionScene.Instance.ShowMaskOut(End);
            else if (autoHideMask) TransitionScene.Instance.ShowMaskOut(Enter);
            else Enter();
        })));

        void Enter()
        {
            RunningManager.Instance.CurScene = sceneName;
            try
            {
                completed?.Invoke();
            }
            finally
            {
                End();
            }
        }
    }

    void End()
    {
        IsSwitching = false;
        if (waiting.TryDequeue(out var next)) next();
    }
}
