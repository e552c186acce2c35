namespace Dragonship.Tests;

public sealed class GameStopTests
{
    [Theory]
    [InlineData(13, "三只碗")]
    [InlineData(14, "开捞")]
    [InlineData(18, "打乱，开始")]
    [InlineData(19, "开始救援")]
    public void The_ship_stops_for_a_game_and_the_sea_comes_back_after_it(int stop, string words)
    {
        using var screen = new MainScreen();
        screen.Arrive(stop);
        screen.Until(words, 5);
        Assert.Equal("Sound/MiniGame.mp3", Sounds.Music);
        DialogManager.Instance.DestroyAllDialog();
        screen.Wait(0.5f);
        Assert.NotEqual("Sound/MiniGame.mp3", Sounds.Music);
    }
}
