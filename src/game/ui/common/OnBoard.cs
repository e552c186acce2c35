namespace Dragonship.UI.Common;

/// <summary>Shows its object only to players who have this sailor in their crew.</summary>
public sealed class OnBoard : Component
{
    string mHeroTypeID;

    protected override void OnCreate() => Object.SetActive(GameFunction.IsAlreadyHasHero(mHeroTypeID));
}
