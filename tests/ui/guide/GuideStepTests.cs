/*
 * Tries kinds of tutorial steps that are put together in code, on a main screen with the guide's
 * prefab. Begin lays a target over the settings' button, hands the step to the guide and waits
 * until it can be used. The tests then tap or drag and ask IsFinished whether the guide has
 * recorded the group. The test runner makes a new instance for each case, so the screen and the
 * guide start anew and Dispose clears the screen away.
 */
using System.Numerics;
using Dragonship.UI.Guide;

namespace Dragonship.Tests;

/// <summary>The kinds of steps that the shipped tutorial does without.</summary>
public sealed class GuideStepTests : IDisposable
{
    /// <summary>
    /// Has to be a group with a first step in the guide table, because one test looks that row up.
    /// </summary>
    const int Group = 155;

    readonly MainScreen screen = new();
    readonly GuideManager guide = Templates.Create("Dialog/Guide/Guide.prefab")!.GetComponentInChildren<GuideManager>()!;

    public void Dispose() => screen.Dispose();

    SceneObject Find(string name) => screen.Main.Object.FindDeep(name)!;

    /// <summary>Begins a step whose target lies over the settings' button; answers where that is.</summary>
    Vector2 Begin(Action<GuideItem> describe)
    {
        var area = new SceneObject("Area", screen.Main.Object);
        area.AddRect().SizeDelta = new(100);
        area.AddComponent<TouchArea>();
        area.Position = new(Find("Settings").Rect!.WorldCenter, 0);
        var step = area.AddComponent<GuideItem>();
        (step.mGuideID, step.mGuideType, step.mClickImage, step.mIsMaskBlack) = ($"{Group}_1", GuideType.Click, area, true);
        // The test's changes come after the defaults and before AddGuide, so the guide receives
        // the step only when it is complete.
        describe(step);
        guide.AddGuide(step);
        screen.Wait(1);
        return area.Rect!.WorldCenter;
    }

    static bool IsFinished => TestPlayer.Data.mFinishedGuideGroupList.Contains(Group);

    /// <summary>
    /// With ClickMask only a tap on the target ends the step; with ClickAll one in the middle of
    /// the screen does too. The settings open only if the tap hits the target and the step lets it
    /// pass.
    /// </summary>
    [Theory]
    [InlineData(GuideContinueType.ClickMask, false, true, true, false)]
    [InlineData(GuideContinueType.ClickMask, true, true, true, true)]
    [InlineData(GuideContinueType.ClickMask, true, false, false, false)]
    [InlineData(GuideContinueType.ClickAll, false, false, true, false)]
    public void A_tap_ends_a_step_and_reaches_what_lies_beneath_only_when_it_may(GuideContinueType kind, bool passes, bool isOnTarget, bool ends, bool opens)
    {
        var target = Begin(step => (step.mClickGuideContineType, step.mEnablePass) = (kind, passes));
        screen.Tap(isOnTarget ? target : Screen.Size / 2).Wait(0.5f);
        Assert.Equal((ends, opens), (IsFinished, DialogManager.Instance.IsDialogExist(Constant.SettingDialog)));
    }

    /// <summary>
    /// The hand moves 600 to the left. A drag of 450 is enough and one of 350 isn't, unless the
    /// length is not checked: then 100 will do.
    /// </summary>
    [Theory]
    [InlineData(-600, false, true)]
    [InlineData(-450, false, true)]
    [InlineData(-350, false, false)]
    [InlineData(-100, true, true)]
    public void A_drag_ends_a_step_when_it_goes_about_where_the_hand_goes(float way, bool isAnyEnough, bool ends)
    {
        var start = Begin(step =>
        {
            (step.mGuideType, step.mIsNotCheckDrawLen, step.mDrawStart) = (GuideType.Draw, isAnyEnough, step.Object);
            step.mDrawEnd = new("End", screen.Main.Object) { Position = step.Object.Position - new Vector3(600, 0, 0) };
        });
        screen.Drag(start, start + new Vector2(way, 0)).Wait(0.5f);
        Assert.Equal(ends, IsFinished);
    }

    [Theory]
    [InlineData(GuideType.Click)]
    [InlineData(GuideType.Dialogue)]
    public void A_step_takes_the_place_of_a_hint(GuideType kind)
    {
        var hint = new SceneObject("Hinted").AddComponent<UnforceGuideItem>();
        hint.mPositionObj = Find("Settings");
        guide.AddUnforceGuide(hint);
        var hand = guide.Object.FindDeep("HintHand")!;
        // The hint has to be visible first, or its absence after the step would prove nothing.
        Assert.True(hand.ActiveInHierarchy);
        Begin(step => step.mGuideType = kind);
        Assert.False(hand.ActiveInHierarchy);
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    [InlineData(true, true)]
    public void A_screen_can_ask_for_its_steps_but_not_for_finished_ones(bool isOne, bool isFinished)
    {
        GameSettings.Instance.GAME_GUIDE_OFF = false;
        if (isFinished) TestPlayer.Data.mFinishedGuideGroupList.Add(Group);
        // The requirements of the row are emptied, so that only the finished group can keep the
        // step away.
        var row = StaticDataInterface.Guide.GetGuideData(Group, 1)!;
        (row.RequireStage, row.RequireGuideGroupID, row.OpenMod) = (0, 0, "");
        var place = new SceneObject("Place");
        var (step, steps) = (place.AddComponent<GuideItem>(), place.AddComponent<GuideCtrl>());
        (step.mGuideID, step.mGuideType) = (row.GuideID, GuideType.Dialogue);
        if (isOne) steps.CheckGuide(step);
        else steps.CheckAllGuide(false);
        Assert.Equal(!isFinished, guide.GetCurGuideItem() == step);
    }

    [Fact]
    public void The_hand_can_point_at_a_place_of_the_sea()
    {
        // The place at sea is turned into a place on the screen through a camera; the origin lies
        // in the middle of this one's view.
        new SceneObject("Camera").AddComponent<Camera>();
        guide.StartClickHandByPos(Vector3.Zero);
        var hand = Assert.Single(guide.Object.GetComponentsInChildren<GuideHand>(false)).Object;
        Assert.Equal(Screen.Size / 2, new(hand.Position.X, hand.Position.Y));
        guide.EndClickHand();
        Assert.False(hand.ActiveSelf);
    }
}
