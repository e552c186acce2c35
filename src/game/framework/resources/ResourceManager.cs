using System.Collections;

namespace Dragonship.Framework;

/// <summary>
/// Content by path, such as "Dialog/Shop/ShopDialog.prefab": templates (<see cref="SceneObject"/>), pictures (<see cref="Sprite"/>) and
/// texts (string). What is missing is logged and delivers nothing.
/// </summary>
public sealed class ResourceManager : CustomBehaviour
{
    static ResourceManager? instance;

    public static ResourceManager Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);

    /// <summary>The text of a file, "" when it is missing.</summary>
    public static string LoadResourceEditText(string path) => throw new NotImplementedException();

    public static void LoadResourceAsync<T>(string path, Action<T?>? callback) where T : class => throw new NotImplementedException();
    public static Task<T?> LoadResourceAsync<T>(string path) where T : class => throw new NotImplementedException();

    /// <summary>Loads a list and calls back with everything by its path.</summary>
    public static void PreloadLoadResourceAsync<T>(List<string>? paths, Action<Dictionary<string, T?>>? callback, Action<float>? progressCallback = null) where T : class =>
        throw new NotImplementedException();

    public static void LoadSprite(string path, Action<Sprite?>? callback) => throw new NotImplementedException();

    /// <summary>Puts a picture on a renderer of the world.</summary>
    public static void UpdateSprite(string path, SpriteRenderer? renderer, Action<Sprite?>? callback = null) => throw new NotImplementedException();

    /// <summary>Loads a scene as the only one; a missing one is logged and calls nobody back.</summary>
    public static void LoadSceneAsync(string sceneName, Action? callBack = null) => throw new NotImplementedException();

    /// <summary>Says that an asset is no longer needed, so that it may be dropped later.</summary>
    public static void ReleaseResource(string path) => throw new NotImplementedException();
    public static void ReleaseResource(IEnumerable<string>? paths) => throw new NotImplementedException();

    public static IEnumerator DownloadDependenciesAsync(List<string> labels, Action<float>? progressCallback, Action<bool>? completeCallback) => throw new NotImplementedException();
    public static IEnumerator LoadResourcesByLabels(List<string> labels, Action<float>? progressCallback, Action<int>? completeCallback) => throw new NotImplementedException();
}
