using System.Collections;

namespace Dragonship.Platform;

/// <summary>The player's own computer: no account, no server, and short cards in place of rewarded videos.</summary>
public sealed class SDKInterfaceDesktop : SDKInterfaceDefault
{
    public override IEnumerator Init()
    {
        yield return null;
        if (GameSettings.Instance.AdShowType == AD_SHOW_TYPE.Real) AdManager.Instance.Init(new AdInterfaceDesktop());
    }

    // Nobody counts the events of a game at home; a line for each would only bury the log.
    public override void ReportEvent(string eventName, Dictionary<string, object> data) { }
}
