using System.Collections;
using System.Diagnostics;

namespace Dragonship.Framework;

/// <summary>
/// Content by path, such as "Dialog/Shop/ShopDialog.prefab": templates (<see cref="SceneObject"/>), pictures (<see cref="Sprite"/>),
/// figures (<see cref="FigureData"/>) and texts (string). What is missing is logged and delivers nothing.
/// </summary>
public sealed class ResourceManager : CustomBehaviour
{
    const float ReleaseInterval = 60;
    const int MostMillisecondsOfFrame = 12;

    static readonly Dictionary<string, Item> loaded = [];
    static ResourceManager? instance;

    static ResourceManager() => World.OnReset(loaded.Clear);

    public static ResourceManager Instance => Managers.Get(ref instance);

    // In catalogue mode a load takes its time, as from a server; the settings may ask for it within the call.
    static bool IsLoadingLater => GameSettings.Instance is { ResLoadMode: RES_LOAD_MODE.Catalog, SYNC_LOAD_RES: false };

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        if (GameSettings.Instance.AutoReleaseResEnable) StartScheduler(ReleaseRes, ReleaseInterval, -1);
    }

    // ---- loading

    /// <summary>The text of a file, "" when it is missing.</summary>
    public static string LoadResourceEditText(string path)
    {
        if (Assets.HasText(path)) return Assets.LoadText(path)!;
        Log.Error("资源加载失败 key：" + path);
        return "";
    }

    public static void LoadResourceAsync<T>(string path, Action<T?>? callback) where T : class
    {
        if (FindLoaded(path) is { } item) callback?.Invoke(item as T);
        else if (IsLoadingLater) World.Post(() => callback?.Invoke(Load<T>(path)));
        else callback?.Invoke(Load<T>(path));
    }

    public static Task<T?> LoadResourceAsync<T>(string path) where T : class
    {
        var source = new TaskCompletionSource<T?>();
        LoadResourceAsync<T>(path, source.SetResult);
        return source.Task;
    }

    /// <summary>Only what is loaded already.</summary>
    public static T? LoadResourceFromCache<T>(string path) where T : class
    {
        if (FindLoaded(path) is { } item) return item as T;
        Log.Error("资源加载失败，请确保资源已加载至缓存：" + path);
        return null;
    }

    /// <summary>Loads a list and calls back with everything by its path.</summary>
    public static void PreloadLoadResourceAsync<T>(List<string>? paths, Action<Dictionary<string, T?>>? callback, Action<float>? progressCallback = null) where T : class
    {
        var found = new Dictionary<string, T?>();
        if (paths is not { Count: > 0 })
        {
            callback?.Invoke(found);
            return;
        }
        var count = 0;
        foreach (var path in paths)
            LoadResourceAsync<T>(path, asset =>
            {
                found.TryAdd(path, asset);
                progressCallback?.Invoke(++count / (float)paths.Count);
                if (count == paths.Count) callback?.Invoke(found);
            });
    }

    public static void LoadSprite(string path, Action<Sprite?>? callback) => callback?.Invoke(Assets.LoadSprite(path));

    /// <summary>Puts a picture on a renderer of the world.</summary>
    public static void UpdateSprite(string path, SpriteRenderer? renderer, Action<Sprite?>? callback = null)
    {
        var sprite = Assets.LoadSprite(path);
        if (renderer.IsAlive()) renderer.Sprite = sprite;
        callback?.Invoke(sprite);
    }

    /// <summary>Loads a scene as the only one, never within the call; a missing one is logged and answers false.</summary>
    public static void LoadSceneAsync(string sceneName, Action<bool>? callBack = null) => Instance.StartRoutine(LoadScene(sceneName, callBack));

    static IEnumerator LoadScene(string sceneName, Action<bool>? callBack)
    {
        var load = Scenes.LoadAsync(sceneName);
        yield return load;
        if (load.HasFailed) Log.Error("场景加载失败:" + sceneName);
        else Log.Info("场景加载成功：" + sceneName);
        callBack?.Invoke(!load.HasFailed);
    }

    static object? FindLoaded(string path)
    {
        if (!loaded.TryGetValue(path, out var item)) return null;
        item.IsReleased = false;
        item.LastUse = TimeHelper.ClientNowSeconds();
        return item.Asset;
    }

    static T? Load<T>(string path) where T : class
    {
        object? asset = typeof(T) == typeof(Sprite) ? Assets.LoadSprite(path)
            : typeof(T) == typeof(FigureData) ? Assets.LoadFigure(path)
            : typeof(T) == typeof(string) ? Assets.LoadText(path)
            : Templates.Load(path);
        if (asset == null) Log.Error("资源加载失败 key：" + path);
        else loaded[path] = new(asset) { LastUse = TimeHelper.ClientNowSeconds() };
        return asset as T;
    }

    // ---- letting go

    /// <summary>Says that an asset is no longer needed, so that it may be dropped later.</summary>
    public static void ReleaseResource(string path)
    {
        if (loaded.TryGetValue(path, out var item)) item.IsReleased = true;
    }

    public static void ReleaseResource(IEnumerable<string>? paths)
    {
        foreach (var path in paths ?? []) ReleaseResource(path);
    }

    /// <summary>Drops what was released and not used for a while.</summary>
    public void ReleaseRes()
    {
        var oldest = TimeHelper.ClientNowSeconds() - GameSettings.Instance.ResCacheTime;
        foreach (var (path, item) in loaded)
        {
            if (!item.IsReleased || item.LastUse >= oldest) continue;
            loaded.Remove(path);
            Templates.Forget(path);
            Log.Info("释放资源:" + path);
        }
    }

    // ---- start-up

    /// <summary>All content comes with the program, so there is nothing to fetch: reports success in the next step.</summary>
    public static IEnumerator DownloadDependenciesAsync(List<string> labels, Action<float>? progressCallback, Action<bool>? completeCallback)
    {
        progressCallback?.Invoke(1);
        yield return null;
        completeCallback?.Invoke(true);
    }

    /// <summary>
    /// Reads all templates, so that no dialog makes the player wait later: a little in each frame, for the loading screen moves meanwhile.
    /// Answers how many failed.
    /// </summary>
    public static IEnumerator LoadResourcesByLabels(List<string> labels, Action<float>? progressCallback, Action<int>? completeCallback)
    {
        var paths = Templates.Paths.ToList();
        Log.Info($"预资源总数：{paths.Count}");
        var failed = 0;
        var pause = Stopwatch.StartNew();
        for (var i = 0; i < paths.Count; i++)
        {
            if (Load<SceneObject>(paths[i]) == null) failed++;
            progressCallback?.Invoke((i + 1f) / paths.Count);
            if (pause.ElapsedMilliseconds < MostMillisecondsOfFrame) continue;
            yield return null;
            pause.Restart();
        }
        completeCallback?.Invoke(failed);
    }

    sealed class Item(object asset)
    {
        public readonly object Asset = asset;
        public long LastUse;
        public bool IsReleased;
    }
}
