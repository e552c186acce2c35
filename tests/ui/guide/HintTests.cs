/*
 * Runs a hint without a whole game screen: it stays hidden below the required ship stage, appears
 * once the stage is reached and goes away with a press and release.
 */
using Dragonship.UI.Guide;

namespace Dragonship.Tests;

public class HintTests
{
    [Fact]
    public void A_hint_shows_once_to_those_who_came_so_far_and_goes_with_a_touch()
    {
        using var player = new TestPlayer();
        var guide = Templates.Create("Dialog/Guide/Guide.prefab")!;
        var screen = new SceneObject("Screen");
        // Kept inactive until the hint has its place and stage, so that nothing starts with half
        // the settings.
        screen.SetActive(false);
        var hint = screen.AddComponent<UnforceGuideItem>();
        (hint.mPositionObj, hint.mRequireStageMin) = (screen, 2);
        screen.AddComponent<UnforceGuideCtrl>();
        screen.SetActive(true);

        var hand = guide.FindDeep("HintHand")!;
        World.Run(3);
        Assert.False(hand.ActiveInHierarchy);
        UserModel.Instance.mShipStage = 2;
        World.Run(3);
        Assert.True(hand.ActiveInHierarchy);

        Input.Push(new(InputKind.Down));
        World.Step();
        Input.Push(new(InputKind.Up));
        World.Run(5);
        Assert.False(hand.ActiveInHierarchy);
    }
}
