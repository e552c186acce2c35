/*
 * Drives the pop-ups, tips, busy sign, loading screen and scene cover as a player would meet them,
 * by the texts on the screen. The constructor clears the world and points Assets at the built
 * content, so these tests need that content to exist. Actions handed to the game write a word into
 * heard, and the Driver taps, waits and looks for texts. Where a test needs a special template,
 * MakeDialog or a ContentFolder supplies it.
 */
using Dragonship.Data;
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

/// <summary>The layers over every scene, in their real templates, through the touches of a player.</summary>
public sealed class FrameTests : IDisposable
{
    readonly List<string> heard = [];
    readonly Driver driver = new();

    public FrameTests()
    {
        World.Reset();
        Assets.Folders = GameTables.BuiltContent;
    }

    public void Dispose()
    {
        World.Reset();
        Assets.Folders = [];
    }

    /// <summary>
    /// With only a cancel action, 确定 runs that action and 取消 just closes. Without any action 确定
    /// closes in silence, and without a cancel action there is no 取消 at all.
    /// </summary>
    [Theory]
    [InlineData(true, true, "确定", "ok")]
    [InlineData(true, true, "取消", "cancel")]
    [InlineData(false, true, "确定", "cancel")]
    [InlineData(false, true, "取消", null)]
    [InlineData(true, false, "确定", "ok")]
    [InlineData(false, false, "确定", null)]
    public void The_pop_up_answers_with_the_action_of_its_button(bool hasOk, bool hasCancel, string button, string? expected)
    {
        // The next question takes the place of this one, so its text must go and its action must
        // not run.
        DialogManager.Instance.AddPopDialog("旧的问题", () => heard.Add("old"));
        DialogManager.Instance.AddPopDialog("要返航吗？", hasOk ? () => heard.Add("ok") : null, hasCancel ? () => heard.Add("cancel") : null);
        driver.Wait(0.5f).Expect("要返航吗？").ExpectNot("旧的问题");
        if (!hasCancel) driver.ExpectNot("取消");
        driver.Tap(button).UntilGone("要返航吗？");
        Assert.Equal(expected == null ? [] : [expected], heard);
    }

    [Fact]
    public void Tips_rise_one_above_the_other_and_pass()
    {
        DialogManager.Instance.AddTipDialog("木材不足");
        DialogManager.Instance.AddTipDialog("金币不足");
        var tips = Scenes.Find("Tips")!.Children.Where(tip => tip.ActiveSelf).ToList();
        // The second tip takes the place at 200 and lifts the first by 92 to 292.
        Assert.Equal([292, 200], tips.Select(tip => (int)tip.LocalPosition.Y));
        driver.Expect("木材不足").Wait(1.8f).Expect("金币不足").Wait(0.3f).ExpectNot("木材不足").ExpectNot("金币不足");

        // ShowTip keeps a single line: the second text replaces the first at once, and it is gone
        // after 1.5 seconds.
        DialogManager.Instance.ShowTip("已复制");
        DialogManager.Instance.ShowTip("已保存");
        driver.Wait(0.3f).Expect("已保存").ExpectNot("已复制").Wait(1.2f).ExpectNot("已保存");
    }

    [Fact]
    public void The_busy_sign_stops_touches_at_once_and_shows_late()
    {
        DialogManager.Instance.AddPopDialog("继续？", () => heard.Add("ok"));
        driver.Wait(0.5f);
        DialogManager.Instance.AddLoadingCricle(0.5f);
        DialogManager.Instance.AddLoadingCricle(0.5f);
        var sign = Scenes.Find("Busy")!.FindDeep("Panel")!;
        // The tap must be swallowed although nothing is visible yet: the sign shows only after its
        // delay of 0.5 seconds.
        driver.Tap(new System.Numerics.Vector2(540, 780)).Wait(0.4f);
        Assert.Equal((0, false), (heard.Count, sign.ActiveInHierarchy));
        driver.Wait(0.2f);
        Assert.True(sign.ActiveInHierarchy);
        driver.Wait(1.4f);
        Assert.InRange(sign.GetComponentsInChildren<Image>().Max(image => image.Object.LocalRotation), 250, 290); // past the half turn
        // One removal ends both requests above, so the calls are not counted against each other.
        DialogManager.Instance.RemoveLoadingCricle();
        driver.Tap("确定");
        Assert.Equal(["ok"], heard);
    }

    /// <summary>
    /// The panel takes 0.2 seconds to leave and the mask 0.3. With both, touches come back at 0.2
    /// while the mask fades on to 0.3; with neither, the callback runs within DialogOut and no
    /// frame is counted.
    /// </summary>
    [Theory]
    [InlineData("mMaskImage='#Dim' mActionNode='#Panel'", 0.2f, 0.3f)]
    [InlineData("mActionNode='#Panel'", 0.2f, 0.2f)]
    [InlineData("mMaskImage='#Dim'", 0.3f, 0.3f)]
    [InlineData("", 0, 0)]
    public void A_closing_dialog_stops_touches_until_its_panel_is_gone(string parts, float deaf, float gone)
    {
        var (action, sign) = (MakeDialog(parts), Scenes.Find("Busy")!.FindDeep("Panel")!);
        var (frames, deafFrames, isGone) = (0, 0, false);
        action.DialogOut(() => isGone = true);
        // Frames are counted until the callback has run; the limit of 60 keeps a callback that
        // never comes from hanging the test.
        for (; !isGone && frames < 60; frames++, World.Step())
        {
            Assert.False(sign.ActiveInHierarchy);
            // The parent of the sign stops the touches. It is active while its panel stays hidden,
            // so the player is held back without seeing why.
            if (sign.Parent!.ActiveSelf) deafFrames++;
        }
        Assert.Equal(deaf, deafFrames * World.FrameTime, 0.04f);
        Assert.Equal(gone, frames * World.FrameTime, 0.04f);
        Assert.False(sign.Parent!.ActiveSelf);
    }

    [Fact]
    public void A_dialog_that_is_destroyed_on_its_way_out_gives_the_touches_back()
    {
        var action = MakeDialog("mMaskImage='#Dim' mActionNode='#Panel'");
        // Setting alpha to 1 on the compared colour leaves only red, green and blue to be checked,
        // whatever the fade has reached.
        Assert.Equal(Color.Black, action.Object.FindDeep("Dim")!.GetComponent<Image>()!.Color.WithAlpha(1));
        action.DialogOut(() => { });
        // The way out is cut short here. If its block on touches were left behind, the tap on 确定
        // below would not arrive.
        action.Object.Destroy();
        DialogManager.Instance.AddPopDialog("继续？", () => heard.Add("ok"));
        driver.Wait(0.5f).Tap("确定");
        Assert.Equal(["ok"], heard);
    }

    DialogActionComponent MakeDialog(string parts)
    {
        var folder = Directory.CreateTempSubdirectory("dialog");
        File.WriteAllText(Path.Combine(folder.FullName, "Leaving.prefab"), $"<object><DialogActionComponent {parts}/><object name='Dim'><Image/></object><object name='Panel'/></object>");
        // The temporary folder is added to the built content, not put in its place, as the layers
        // still need their own templates.
        Assets.Folders = [folder.FullName, .. GameTables.BuiltContent];
        var action = Templates.Create("Leaving.prefab", DialogManager.Instance.Object)!.GetComponent<DialogActionComponent>()!;
        folder.Delete(recursive: true);
        // Lets the opening run out, so that the times measured by the callers belong to the
        // closing alone.
        driver.Wait(0.5f);
        return action;
    }

    [Fact]
    public void The_game_is_entered_once_it_is_loaded()
    {
        var loading = LoadingComponent.Instance;
        loading.Show();
        // Progress stops at 1, so 1 - 0.543 = 0.457 remains, shown as 45% because the rest is cut
        // off, not rounded.
        loading.SetProgress(1.7f);
        loading.AddProgress(-0.543f);
        driver.Wait(0.1f).Expect("45%").ExpectNot("起锚出海");
        // The button appears only now, and tapping it runs the action given here.
        loading.LoadFinish(loading.Hide);
        driver.Tap("起锚出海").UntilGone("龙船远航");
    }

    [Fact]
    public void Two_covers_at_once_leave_nobody_waiting()
    {
        var cover = Scenes.Find("Waves") ?? TransitionScene.Instance.Object.FindDeep("Waves")!;
        TransitionScene.Instance.ShowMask(() => heard.Add("first"));
        World.Run(0.2);
        // The second cover is asked for while the first is still closing. Both callers must hear
        // back, in order, and the cover opens once for the two.
        TransitionScene.Instance.DoMaskOut(() => heard.Add("covered"), () => heard.Add("open"));
        World.Run(0.5);
        Assert.Equal((true, "first covered"), (cover.ActiveSelf, string.Join(' ', heard)));
        World.Run(0.6);
        Assert.Equal((false, "first covered open"), (cover.ActiveSelf, string.Join(' ', heard)));
    }

    [Fact]
    public void The_cover_can_close_under_a_fading_picture()
    {
        using var content = new ContentFolder(("Cover.prefab", """
            <object rect="stretch"><TransitionScene mCover="#Waves" mImage="#Still" mCutTranf="#Still"/>
              <object name="Waves" active="false"/><object name="Still"><Image/></object>
            </object>
            """));
        var cover = Templates.Create("Cover.prefab")!;
        TransitionScene.Instance.DoFadeOut();
        World.Run(0.6);
        // The picture has faded to nothing and is switched off, yet the cover beside it, inactive
        // in the template, is now shown.
        Assert.Equal((true, false, 0f), (cover.Find("Waves")!.ActiveSelf, cover.Find("Still")!.ActiveSelf, cover.GetComponentInChildren<Image>()!.Color.A));
    }

    [Fact]
    public void A_missing_scene_leaves_the_player_where_he_is()
    {
        Faults.Expect("Nowhere");
        var here = new SceneObject("Here");
        SceneHelper.Instance.LoadSceneAsync("Nowhere", new() { ["a"] = 1 }, completed: () => heard.Add("Nowhere"));
        // Asked for while the first load is under way; neither may leave the cover standing.
        SceneHelper.Instance.LoadSceneAsync("Nowhere either");
        World.Run(4);
        Assert.Equal((true, 0, false), (here.IsAlive(), heard.Count, Scenes.Find("Waves")!.ActiveSelf));
        // The parameters of the failed load must not wait for whichever scene comes next.
        Assert.Null(SceneHelper.Instance.GetParameter());
    }
}
