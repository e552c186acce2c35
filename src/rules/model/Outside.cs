using System.Numerics;

namespace Dragonship.Model;

/// <summary>
/// What the rules ask of the parts of the game around them. Each part puts itself in when it comes up; without them, in tests and
/// tools, the rules run alone.
/// </summary>
public static class Outside
{
    static Outside() => World.OnReset(Clear);

    /// <summary>The program's version.</summary>
    public static Func<string>? AppVersion { get; set; }

    /// <summary>How the publisher calls this player.</summary>
    public static Func<string>? UserId { get; set; }

    /// <summary>The model of the player's device.</summary>
    public static Func<string>? DeviceKind { get; set; }

    /// <summary>How much of the screen's height a phone keeps for its notch, as its host tells it; a window is always whole.</summary>
    public static float UnsafeHeight { get; set; }

    /// <summary>Shows a rewarded video for a position and answers how it ended, or never when there is none.</summary>
    public static Action<string, Action<AdCloseType>>? ShowRewardAd { get; set; }

    /// <summary>Opens a web page in the player's browser.</summary>
    public static Action<Uri>? OpenUrl { get; set; }

    /// <summary>Answers how many new players the player has invited.</summary>
    public static Action<Action<int>>? GetInviteInfo { get; set; }

    /// <summary>Receives what is worth counting: the name of the event and its facts.</summary>
    public static Action<string, Dictionary<string, object>>? ReportEvent { get; set; }

    /// <summary>How many rewarded videos the player has seen.</summary>
    public static Func<int>? AdsShown { get; set; }

    /// <summary>The publisher: the start has come so far.</summary>
    public static Action<DataGameInitSetp>? StartReached { get; set; }

    /// <summary>The publisher: a level is being fought.</summary>
    public static Action<string>? LevelBegun { get; set; }

    /// <summary>The publisher: a level is over, whether it was won, and the score.</summary>
    public static Action<string, bool, int>? LevelEnded { get; set; }

    /// <summary>The tutorial: a step may begin now.</summary>
    public static Action<GuideCommand>? TriggerCommand { get; set; }

    /// <summary>The tutorial: the player did what a step waited for.</summary>
    public static Action<GuideCommand>? FinishedCommand { get; set; }

    /// <summary>Whether the tutorial leads the player at the moment.</summary>
    public static Func<bool>? IsGuiding { get; set; }

    /// <summary>The sea: the ship sails on.</summary>
    public static Action? SailStart { get; set; }

    /// <summary>The sea: goods that were fished out, so that a salvage run can add them up.</summary>
    public static Action<string, long>? Salvaged { get; set; }

    /// <summary>Shows a gain: the item, how many, how, and where in the world it came from.</summary>
    public static Action<string, long, ShowRewardEffectType, Vector3>? ShowRewardEffect { get; set; }

    /// <summary>Shows how the fight power went from one value to another.</summary>
    public static Action<float, float>? ShowFightPower { get; set; }

    /// <summary>Shows the banner of something achieved.</summary>
    public static Action<string>? ShowFinished { get; set; }

    static void Clear()
    {
        AppVersion = null;
        UserId = null;
        DeviceKind = null;
        UnsafeHeight = 0;
        ShowRewardAd = null;
        OpenUrl = null;
        GetInviteInfo = null;
        ReportEvent = null;
        AdsShown = null;
        StartReached = null;
        LevelBegun = null;
        LevelEnded = null;
        TriggerCommand = null;
        FinishedCommand = null;
        IsGuiding = null;
        SailStart = null;
        Salvaged = null;
        ShowRewardEffect = null;
        ShowFightPower = null;
        ShowFinished = null;
    }
}
