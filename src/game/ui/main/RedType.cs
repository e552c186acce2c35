/*
 * Lists the kinds of red dot; CheckRed's range test relies on None being first and ChapterReward
 * last.
 */
namespace Dragonship.UI.Main;

/// <summary>What a red dot speaks of.</summary>
public enum RedType
{
    None, MainTask, SevenTask, HangUp, SignIn, Build, Gun, Treasure, Hero, Shop, Compass, BuildUpStage, AdsAssistance, CabinBuild,
    GunTechnology, ChangeGun, Dungeons, GunIsNew, GunTechnologyNew, PreGameReward, ShipPartUp, Fish, OnlineReward, ChapterReward,
}
