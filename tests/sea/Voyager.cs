namespace Dragonship.Tests;

/// <summary>A player at sea, with the main screen over it, for whom everything is open and the boss of his sea is next. Films run to their end at once.</summary>
sealed class Voyager : Driver, IDisposable
{
    public const int Sea = 3;

    // Stops of the route.
    public const int Raiders = 1, Pub = 3, Tribe = 6, Wreck = 12, WoodField = 17, Animals = 20, Garden = 21;

    readonly SeaGame game = new(stage: Sea);

    public Voyager()
    {
        TestPlayer.Unlock();
        var data = TestPlayer.Data;
        (data.mUnlockChapterID, data.mUnlcokLevelID, data.mSailExplore) = (Sea, Boss, 100);
        RunningManager.Instance.UpdateFunctionActiveIsOpen();
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_PASS_LEVEL);
        Scenes.Find("MainDialog")!.FindDeep("OnBoard")!.SetActive(false); // the little events on board would open by themselves
        Outside.ShowRewardAd = (_, answer) =>
        {
            Films++;
            answer(AdCloseType.FINISHED);
        };
    }

    public static int Boss => Utils.ParseIntStrings(StaticDataInterface.Chapter.GetChapter(Sea)!.BattleLevelID)[^1];

    public int Films { get; private set; }
    public List<string> Heard => game.Heard;

    /// <summary>The ship will be at this stop in a third of a second.</summary>
    public static void Approach(int sailEvent)
    {
        RunningManager.Instance.AddSailRoutEvent(sailEvent);
        SeaGame.Route.distance = SeaGame.Route.eventInfos[^1].distance - 3.3f;
    }

    public Driver Reach(int sailEvent)
    {
        Approach(sailEvent);
        SeaGame.Until(() => SeaGame.Route.isArrived);
        return Wait(0.5f);
    }

    public void Dispose() => game.Dispose();
}
