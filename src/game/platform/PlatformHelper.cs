using System.ComponentModel;
using System.Diagnostics;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;

namespace Dragonship.Platform;

/// <summary>Small services of the machine that the game runs on.</summary>
public static partial class PlatformHelper
{
    const string PluginClass = "com.pelmo.customplugins.PlatformAPI";
    const string GroupScheme = "mqqopensdkapi";

    static PlatformHelper() => World.OnReset(() => (Plugin, Browser) = (null, StartBrowser));

    /// <summary>Calls an operation of a phone's plugin: its class, the operation and the argument. Computers have none.</summary>
    public static Action<string, string, object?>? Plugin { get; set; }

    /// <summary>Shows a page whose address has been checked.</summary>
    public static Action<Uri> Browser { get; set; } = StartBrowser;

    /// <summary>Where things are kept that may be deleted at any time.</summary>
    public static string CacheFolder { get; set; } =
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Dragonship", "cache");

    public static void GotoAppPermissionSettings() => Plugin?.Invoke(PluginClass, nameof(GotoAppPermissionSettings), typeof(PlatformHelper).Assembly.GetName().Name);

    public static bool IsNotch() => Outside.UnsafeHeight > 0;

    public static string GetDeviceKind() => RuntimeInformation.OSDescription;

    /// <summary>Such as "zh_TW"; empty where the system does not say.</summary>
    public static string GetSystemLanguage() =>
        (Environment.GetEnvironmentVariable("LC_ALL") ?? Environment.GetEnvironmentVariable("LANG") ?? "").Split('.')[0].Replace('-', '_');

    public static void CopyText(string text)
    {
        if (Plugin == null) Clipboard.Text = text;
        else Plugin(PluginClass, nameof(CopyText), text);
    }

    /// <summary>Opens a page in the player's browser. The address may come from a server, so nothing but a secure web page will do.</summary>
    public static void OpenUrl(Uri address)
    {
        if (address.IsAbsoluteUri && address.Scheme == Uri.UriSchemeHttps) Browser(address);
        else Log.Warning("无效的链接：" + address);
    }

    static void StartBrowser(Uri address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
        }
        catch (Exception e) when (e is Win32Exception or PlatformNotSupportedException)
        {
            Log.Error("No browser opens " + address, e);
        }
    }

    /// <summary>Hands a link to the phone's app that it belongs to.</summary>
    public static void GotoOtherApp(string url)
    {
        if (Uri.TryCreate(url, UriKind.Absolute, out var address) && (address.Scheme == Uri.UriSchemeHttps || address.Scheme == GroupScheme))
            Plugin?.Invoke(PluginClass, nameof(GotoOtherApp), url);
        else Log.Warning("无效的链接：" + url);
    }

    /// <summary>Leads to the players' group, by the key that the remote configuration names. Its number is already on the clipboard.</summary>
    public static void AddQQClub(string qqNum, string qqkey)
    {
        if (!GroupKey().IsMatch(qqkey)) Log.Warning("无效的群密钥：" + qqkey);
        else GotoOtherApp($"{GroupScheme}://bizAgent/qm/qr?url=http%3A%2F%2F{GameSettings.Instance.QQJoinHost}%2Fcgi-bin%2Fqm%2Fqr%3Ffrom%3Dapp%26p%3Dandroid%26jump_from%3Dwebapi%26k%3D{qqkey}");
    }

    /// <summary>The end of the start, for platforms that wait for it.</summary>
    public static void OnAfterGameInited() { }

    /// <summary>Deletes the programs that advertisements left behind. Links are not followed: they lead to files of the player.</summary>
    public static void ClearAdCache()
    {
        if (!Directory.Exists(CacheFolder)) return;
        var search = new EnumerationOptions { RecurseSubdirectories = true, AttributesToSkip = FileAttributes.ReparsePoint, MatchCasing = MatchCasing.CaseSensitive };
        foreach (var file in Directory.EnumerateFiles(CacheFolder, "*.apk", search))
        {
            Log.Info("删除文件：" + file);
            File.Delete(file);
        }
    }

    public static void InAppRating() => Log.Warning("应用内评分：未实现");

    [GeneratedRegex("^[A-Za-z0-9_-]+$")]
    private static partial Regex GroupKey();
}
