namespace Dragonship.Framework;

/// <summary>The framework's own routes; none carries anything.</summary>
public static class CommonEventType
{
    /// <summary>The player turns to the game.</summary>
    public const string COMMON_EVENT_TYPE_GAME_SHOW = nameof(COMMON_EVENT_TYPE_GAME_SHOW);

    /// <summary>The player turns to something else.</summary>
    public const string COMMON_EVENT_TYPE_GAME_HIDE = nameof(COMMON_EVENT_TYPE_GAME_HIDE);

    /// <summary>The program ends.</summary>
    public const string COMMON_EVENT_TYPE_GAME_QUIT = nameof(COMMON_EVENT_TYPE_GAME_QUIT);

    /// <summary>A new day emptied the daily store.</summary>
    public const string COMMON_EVENT_REFLASH_DATA = nameof(COMMON_EVENT_REFLASH_DATA);

    /// <summary>A dialog was opened or closed.</summary>
    public const string COMMON_DIALOG_CHANGED = nameof(COMMON_DIALOG_CHANGED);
}
