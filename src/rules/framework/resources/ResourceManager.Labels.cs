using System.Collections;
using System.Diagnostics;

namespace Dragonship.Framework;

// What is fetched and read at the start, so that no screen makes the player wait later.
public sealed partial class ResourceManager
{
    public const string PreloadLabel = "preload", PredownloadLabel = "predownload";

    // The loading screen gets so many frames to move in, and at least one every second.
    const float PreloadFrames = 30;
    const long LongestPreloadMilliseconds = 1000;

    /// <summary>All content comes with the program, so whatever the labels name there is nothing to fetch: a success of no bytes.</summary>
    public static IEnumerator DownloadDependenciesAsync(List<string> labels, Action<float>? progressCallback, Action<bool>? completeCallback)
    {
        var start = Stopwatch.GetTimestamp();
        progressCallback?.Invoke(1);
        yield return null;
        completeCallback?.Invoke(true);
        Log.Info($"下载完成:{Stopwatch.GetElapsedTime(start).TotalMilliseconds:0.#}ms, 0b");
    }

    /// <summary>
    /// Reads what bears one of the labels and answers how many failed. Without the catalogue it reads the preload list instead and answers
    /// 0: trying again brings nothing back that the program itself lacks.
    /// </summary>
    public static IEnumerator LoadResourcesByLabels(List<string> labels, Action<float>? progressCallback, Action<int>? completeCallback)
    {
        var paths = Expand(IsCatalog ? labels.SelectMany(Labelled) : ResourcesSettings.Instance?.GetPreloadList() ?? []);
        Log.Info($"预资源总数：{paths.Count}");
        var batch = (int)MathF.Ceiling(paths.Count / PreloadFrames);
        var (failed, sincePause) = (0, 0);
        var lastPause = Clock.Milliseconds;
        for (var i = 0; i < paths.Count; i++, sincePause++)
        {
            if (IsCatalog && ResourceContainsRes(paths[i])) continue;
            if (LoadResource<object>(paths[i]) is not { } asset)
            {
                Log.Error((IsCatalog ? "预加载失败：" : "预加载资源不存在:") + paths[i]);
                failed++;
                continue;
            }
            SaveResourceItem(paths[i], asset);
            progressCallback?.Invoke((i + 1f) / paths.Count);
            if (sincePause < batch && Clock.Milliseconds - lastPause < LongestPreloadMilliseconds) continue;
            yield return null;
            sincePause = 0;
            lastPause = Clock.Milliseconds;
        }
        completeCallback?.Invoke(IsCatalog ? failed : 0);
    }

    static IEnumerable<string> Labelled(string label)
    {
        var settings = GameSettings.Instance;
        return label switch
        {
            PreloadLabel => settings.mPreloadFileList.Concat(settings.mPreloadFolderList),
            PredownloadLabel => settings.mPredownloadFileList.Concat(settings.mPredownloadFolderList),
            _ => [],
        };
    }

    /// <summary>Each path once; a folder stands for all templates below it.</summary>
    static List<string> Expand(IEnumerable<string> entries)
    {
        var templates = Templates.Paths.ToList();
        return [.. entries.SelectMany(entry => Path.HasExtension(entry) ? [entry] : templates.FindAll(IsBelow(entry.TrimEnd('/') + '/'))).Distinct()];

        static Predicate<string> IsBelow(string folder) => path => path.StartsWith(folder, StringComparison.Ordinal);
    }
}
