namespace Dragonship.Tests;

/// <summary>Rewarded videos that take no time. As with the real ones, only one that was seen to its end is answered.</summary>
static class TestFilms
{
    public static void End(Func<AdCloseType> ending) => Outside.ShowRewardAd = (_, answer) =>
    {
        if (ending() == AdCloseType.FINISHED) answer(AdCloseType.FINISHED);
    };
}
