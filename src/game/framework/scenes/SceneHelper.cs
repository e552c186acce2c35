namespace Dragonship.Framework;

/// <summary>Changes the scene behind the cover and carries parameters into the new one.</summary>
public sealed class SceneHelper : CustomBehaviour
{
    static SceneHelper? instance;
    Dictionary<string, object>? mSceneParameters = [];

    public static SceneHelper Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);

    public void SetParameter(Dictionary<string, object>? parameters) => mSceneParameters = parameters;

    /// <summary>What the last change of the scene carried; null when it carried nothing.</summary>
    public Dictionary<string, object>? GetParameter() => mSceneParameters;

    /// <summary>Covers the screen, loads the scene, uncovers and calls back. Answers at once.</summary>
    public void LoadSceneAsync(string sceneName, Dictionary<string, object>? parameters = null, bool autoHideMask = true, List<string>? preloadResList = null, Action? completed = null) =>
        throw new NotImplementedException();
}
