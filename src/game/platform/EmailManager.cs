namespace Dragonship.Platform;

/// <summary>Reports something odd to the developers, at most once a day.</summary>
public static class EmailManager
{
    public const string SAVE_KEY_SEND_EMAIL_KEY = nameof(SAVE_KEY_SEND_EMAIL_KEY);

    // A mailbox would need its password in every copy of the game, so reports go the way of the players' feedback.
    public static void SendEmail(string title, string content)
    {
        if (ReflashDataManager.Instance.GetBool(SAVE_KEY_SEND_EMAIL_KEY))
        {
            Log.Warning("今日已上报，不再重复上报");
            return;
        }
        NetAPI.commitIssue($"{title}\n{content}", null, null);
        ReflashDataManager.Instance.SetBool(SAVE_KEY_SEND_EMAIL_KEY, true);
    }
}
