using Dragonship.Framework;

namespace Dragonship.Desktop;

/// <summary>Where the player's save lies, and what happens when it cannot be had.</summary>
static class SaveFolder
{
    // Verified, a folder that a new user does not have yet would be "", and the save would lie wherever the game was started.
    public static string Usual =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Dragonship");

    /// <summary>Opens the save; false when the game must not begin, which the player reads in a pop-up.</summary>
    public static bool TryOpen(string folder)
    {
        string trouble;
        try
        {
            if (PlayerPrefsEx.Open(folder)) return true;
            trouble = "游戏已经在运行，请先关闭另一个窗口。";
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            trouble = "无法读取存档：" + e.Message;
        }
        Log.Error($"{folder}: {trouble}");
        DialogManager.Instance.AddPopDialog(trouble, () => AppEvents.Quit(1));
        return false;
    }
}
