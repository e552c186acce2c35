using System.Collections;
using System.Diagnostics;

namespace Dragonship.Framework;

/// <summary>
/// Content by path, such as "Dialog/Shop/ShopDialog.prefab": templates (<see cref="SceneObject"/>), pictures (<see cref="Sprite"/>),
/// figures (<see cref="FigureData"/>) and texts (string). What is missing is logged and delivers nothing.
/// </summary>
public sealed partial class ResourceManager : CustomBehaviour
{
    const float ReleaseInterval = 60;

    static readonly Dictionary<string, ResouceItem> mResouceItemDic = [];
    static readonly Dictionary<string, Dictionary<string, Sprite>> mSpriteItemDic = [];
    static ResourceManager? instance;

    bool mAutoReleaseResEnable = true;

    static ResourceManager() => World.OnReset(() =>
    {
        mResouceItemDic.Clear();
        mSpriteItemDic.Clear();
    });

    public static ResourceManager Instance => Managers.Get(ref instance);

    // In catalogue mode a load takes its time, as from a server; the settings may ask for it within the call.
    static bool IsLoadingLater => IsCatalog && !GameSettings.Instance.SYNC_LOAD_RES;
    static bool IsCatalog => GameSettings.Instance.ResLoadMode == RES_LOAD_MODE.Catalog;

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        if (GameSettings.Instance.AutoReleaseResEnable) StartScheduler(ReleaseRes, ReleaseInterval, -1);
    }

    // ---- loading

    /// <summary>Reads an asset within the call and past the cache. Asked for any object, it goes by the ending of the path.</summary>
    public static T? LoadResource<T>(string path) where T : class
    {
        var start = Stopwatch.GetTimestamp();
        var asset = Read(path, typeof(T) == typeof(object) ? KindOf(path) : typeof(T));
        Log.Info($"资源加载{path} : {Stopwatch.GetElapsedTime(start).TotalMilliseconds:0.#}ms");
        return asset as T;
    }

    /// <summary>The text of a file, "" when it is missing.</summary>
    public static string LoadResourceEditText(string path)
    {
        if (Assets.HasText(path)) return Assets.LoadText(path)!;
        Log.Error("资源加载失败 key：" + path);
        return "";
    }

    public static void LoadResourceAsync<T>(string path, Action<T?>? callback) where T : class
    {
        if (IsLoadingLater && !ResourceContainsRes(path)) World.Post(Deliver);
        else Deliver();

        void Deliver()
        {
            var asset = Load<T>(path);
            callback?.Invoke(asset);
        }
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
        if (GetResourceItem(path) is { } item) return item.m_Obj as T;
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
                count++;
                progressCallback?.Invoke(count / (float)paths.Count);
                if (count == paths.Count) callback?.Invoke(found);
            });
    }

    public static void LoadSprite(string path, Action<Sprite?>? callback)
    {
        var sprite = FindSprite(path);
        callback?.Invoke(sprite);
    }

    internal static Sprite? FindSprite(string path)
    {
        if (Assets.Pictures.FindSprite(path) != null) return Assets.LoadSprite(path);
        Log.Error((path.AsSpan().Count('/') < 2 ? "无效图片路径：" : "图集中未加载到图片：") + path);
        return null;
    }

    /// <summary>The pictures below two folders by their bare names; "common_imageres.spriteatlas" are those of Common/ImageRes.</summary>
    public static void LoadSpriteAtlas(string spriteAtlasName, Action<Dictionary<string, Sprite>>? callback)
    {
        if (!mSpriteItemDic.TryGetValue(spriteAtlasName, out var atlas)) mSpriteItemDic[spriteAtlasName] = atlas = SplitAtlas(spriteAtlasName);
        callback?.Invoke(atlas);
    }

    static Dictionary<string, Sprite> SplitAtlas(string spriteAtlasName)
    {
        var atlas = new Dictionary<string, Sprite>();
        foreach (var sprite in Assets.Pictures.Sprites.Values)
            if (PictureIndex.AtlasOf(sprite.Path).Replace('/', '_').ToLowerInvariant() + ".spriteatlas" == spriteAtlasName) atlas.TryAdd(sprite.Name, sprite);
        if (atlas.Count == 0) Log.Error("图集加载失败：SpriteAtlas/" + spriteAtlasName);
        return atlas;
    }

    /// <summary>Shows a picture on an image in place of its own.</summary>
    public static void UpdateSprite(string path, Image? image, Action<Sprite?>? callback = null)
    {
        var sprite = FindSprite(path);
        if (image.IsAlive()) image.Replacement = sprite;
        callback?.Invoke(sprite);
    }

    /// <summary>Puts a picture on a renderer of the world.</summary>
    public static void UpdateSprite(string path, SpriteRenderer? spriteRenderer, Action<Sprite?>? callback = null)
    {
        var sprite = FindSprite(path);
        if (spriteRenderer.IsAlive()) spriteRenderer.Sprite = sprite;
        callback?.Invoke(sprite);
    }

    /// <summary>Loads a scene as the only one, never within the call; a missing one is logged and answers false.</summary>
    public static void LoadSceneAsync(string sceneName, Action<bool>? callBack) => Instance.StartRoutine(LoadScene(sceneName, callBack));

    public static Task<bool> LoadSceneAsync(string sceneName)
    {
        var source = new TaskCompletionSource<bool>();
        LoadSceneAsync(sceneName, source.SetResult);
        return source.Task;
    }

    static IEnumerator LoadScene(string sceneName, Action<bool>? callBack)
    {
        var load = Scenes.LoadAsync(sceneName);
        yield return load;
        if (load.HasFailed) Log.Error("场景加载失败:" + sceneName);
        else Log.Info("场景加载成功：" + sceneName);
        callBack?.Invoke(!load.HasFailed);
    }

    static T? Load<T>(string path) where T : class
    {
        if (GetResourceItem(path) is { } item) return item.m_Obj as T;
        var asset = LoadResource<T>(path);
        if (asset == null) Log.Error("资源加载失败 key：" + path);
        SaveResourceItem(path, asset);
        Log.Info($"<color=yellow>加载新资源：{path}</color>");
        return asset;
    }

    static Type KindOf(string path) => Path.GetExtension(path) switch
    {
        ".prefab" or ".scene" => typeof(SceneObject),
        ".png" => typeof(Sprite),
        _ => typeof(string),
    };

    static object? Read(string path, Type kind)
    {
        if (kind == typeof(Sprite)) return Assets.LoadSprite(path);
        if (kind == typeof(FigureData)) return Assets.LoadFigure(path);
        if (kind == typeof(string)) return Assets.LoadText(path);
        var template = Templates.Load(path);
        if (template == null) Templates.Forget(path); // the next try reads the file again, which may be mended by then
        return template;
    }

    // ---- the cache

    public static bool ResourceContainsRes(string path) => mResouceItemDic.ContainsKey(path);

    /// <summary>The entry of a path, which counts as used from now on; null when there is none.</summary>
    public static ResouceItem? GetResourceItem(string path)
    {
        if (mResouceItemDic.TryGetValue(path, out var item)) (item.m_RefCount, item.m_LastUseTime) = (1, TimeHelper.ClientNowSeconds());
        return item;
    }

    /// <summary>Keeps an asset, unless its path has one already.</summary>
    public static void SaveResourceItem(string path, object? obj)
    {
        if (obj != null) mResouceItemDic.TryAdd(path, new(path, obj) { m_LastUseTime = TimeHelper.ClientNowSeconds() });
    }

    // ---- letting go

    /// <summary>Says that an asset is no longer needed, so that it may be dropped later.</summary>
    public static void ReleaseResource(string path)
    {
        if (mResouceItemDic.TryGetValue(path, out var item)) item.m_RefCount = 0;
    }

    public static void ReleaseResource(IEnumerable<string>? paths)
    {
        foreach (var path in paths ?? []) ReleaseResource(path);
    }

    public void SetAutoReleaseRes(bool enable) => mAutoReleaseResEnable = enable;

    /// <summary>Drops what was not used for a while; from the catalogue only what was released.</summary>
    public void ReleaseRes()
    {
        if (!mAutoReleaseResEnable || mResouceItemDic.Count == 0) return;
        var now = TimeHelper.ClientNowSeconds();
        foreach (var item in mResouceItemDic.Values)
        {
            if (now - item.m_LastUseTime <= GameSettings.Instance.ResCacheTime || IsCatalog && item.m_RefCount > 0) continue;
            mResouceItemDic.Remove(item.m_Path);
            Templates.Forget(item.m_Path);
            if (IsCatalog) Log.Info("释放资源:" + item.m_Path);
        }
        Log.Info("释放资源");
    }
}
