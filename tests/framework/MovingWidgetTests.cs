/*
 * Builds small objects from template text, lets the time of the world run and checks what their
 * behaviours did. Make writes the template and creates the object It from it, World.Step and
 * World.Run carry the time on, and Send passes one pointer event through the input. Times and
 * limits in the tests belong together, so a change to the pace of a behaviour needs new numbers
 * here.
 */
using System.Numerics;

namespace Dragonship.Tests;

/// <summary>The small behaviours that a template can give to an object.</summary>
public sealed class MovingWidgetTests : IDisposable
{
    const string Row = "Scene/SpiritPlantScene/Image/cut.png";

    /// <summary>
    /// Each line gives a clip its name and its length in seconds: wave lasts 1 and bow 0.5.
    /// </summary>
    readonly ContentFolder content = new(("a.clips", "clip wave 1\nclip bow 0.5"));
    readonly Driver driver = new();

    /// <summary>
    /// The folders already set stay in front, and the built content is added behind them, so that
    /// templates can also name pictures of the game.
    /// </summary>
    public MovingWidgetTests() => Assets.Folders = [.. Assets.Folders, .. GameTables.BuiltContent];

    public void Dispose() => content.Dispose();

    /// <summary>
    /// Each row gives a time in seconds and the range for the value at that time. The sweep of
    /// WaveLightCtrl grows by about 0.8 a second: 1 s gives 0.8, and a start at mValue 0.5 gives
    /// 0.7 after 0.25 s. At 2 s it rests at 0, and at 2.75 s it is under way again.
    /// </summary>
    [Theory]
    [InlineData("""<Blink mLight="#It"/>""", "alpha", 0.5, 0.95, 1)]
    [InlineData("""<Blink mLight="#It"/>""", "alpha", 1, 0, 0.1)]
    [InlineData("<FlutterCtrl/>", "y", 0.52, 15, 16)]
    [InlineData("<FlutterCtrl/>", "y", 1.57, -17, -16)]
    [InlineData("<WaveLightCtrl/>", "shine", 1, 0.78, 0.82)]
    [InlineData("<WaveLightCtrl/>", "shine", 2, 0, 0)]
    [InlineData("<WaveLightCtrl mValue='0.5'/>", "shine", 0.25, 0.68, 0.72)]
    [InlineData("<WaveLightCtrl/>", "shine", 2.75, 0.35, 0.42)]
    public void Ornaments_keep_their_time(string ornament, string what, double seconds, double least, double most)
    {
        var it = Make("<Image/>" + ornament);
        World.Run(seconds);
        var image = it.GetComponent<Image>()!;
        Assert.InRange(what switch { "alpha" => image.Color.A, "y" => it.Rect!.AnchoredPosition.Y, _ => image.Effects.Sweep }, least, most);
    }

    [Theory]
    [InlineData("", true, true)]
    [InlineData("isVertical='false'", true, false)]
    [InlineData("isHorizontal='false' isAmountLess='true'", false, true)]
    public void A_shake_keeps_to_its_ways_and_ends_where_it_began(string switches, bool movesX, bool movesY)
    {
        var it = Make($"<ShakeComponent shakeAmount='20' {switches}/>");
        World.Step();
        var rest = it.LocalPosition;
        MessageManager.Instance.EmitMessage(Constant.MSG_SHAKE_SCREEN);
        World.Run(0.26);
        var late = it.LocalPosition;
        Assert.Equal((movesX, movesY), (late.X != rest.X, late.Y != rest.Y));
        World.Step();
        // With isAmountLess the next step leaves the object where it is, although its y still
        // differs a little from the place of rest. The other two cases are still shaking then.
        Assert.Equal(switches.Contains("isAmountLess"), it.LocalPosition == late);
        World.Run(0.1);
        Assert.True(Vector3.Distance(rest, it.LocalPosition) < 0.01f);
    }

    [Theory]
    [InlineData("<Image/><FrameAnimationComponent", true)]
    [InlineData("<SpriteRenderer/><SpriteFrameAnimationComponent", false)]
    public void A_row_of_frames_ends_on_its_first_and_in_the_world_it_goes(string player, bool stays)
    {
        var it = Make($"{player} animations='{Row}' defaultName='cut' loop='false' timeSclae='2'/>");
        var frames = Assets.LoadSprite(Row)!.Frames;
        // At timeSclae 2 a frame lasts 0.05 s, so two frames have passed after 0.11 s and the
        // third is shown.
        World.Run(0.11);
        Assert.Same(frames[2], Shown());
        World.Run(frames.Count * 0.05);
        // Both players stop on the first frame. The one for an Image leaves its object active, the
        // one for a SpriteRenderer switches it off.
        Assert.Equal((frames[0], false, stays), (Shown(), it.GetComponent<FramePlayer>()!.IsPlaying(), it.ActiveSelf));
        // Play must wake an object that went inactive at its end. The second argument asks for a
        // loop, so it is still playing after the time of two rounds.
        it.GetComponent<FramePlayer>()!.Play("cut", true);
        World.Run(frames.Count * 0.1);
        Assert.True(it.ActiveSelf && it.GetComponent<FramePlayer>()!.IsPlaying());
        // The wait that follows would be long enough for four frames, so it shows that the chosen
        // one is really held.
        it.GetComponent<FramePlayer>()!.StopAndSetFrame(1);
        World.Run(0.2);
        Assert.Same(frames[1], Shown());

        Sprite? Shown() => it.GetComponent<Image>()?.Shown ?? it.GetComponent<SpriteRenderer>()!.Sprite;
    }

    [Fact]
    public void An_animation_may_be_made_of_single_pictures()
    {
        const string empty = "Scene/SpiritPlantScene/Image/img_lingzhi_empty.png", full = "Scene/SpiritPlantScene/Image/img_lingzhi_lingzhi.png";
        // Commas part the animations. A lone path is a row of frames that is named after its file,
        // here cut, while an entry with blanks starts with its name and goes on with one picture
        // for each frame.
        var image = Make($"<Image/><FrameAnimationComponent animations='{Row}, blink {empty} {full}' defaultName='blink'/>").GetComponent<Image>()!;
        Assert.Same(Assets.LoadSprite(empty), image.Shown);
        // Without timeSclae a frame lasts 0.1 s, so 0.15 s falls into the turn of the second
        // picture.
        World.Run(0.15);
        Assert.Same(Assets.LoadSprite(full), image.Shown);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_frame_rate_shows_when_the_settings_ask_for_it(bool isAsked)
    {
        GameSettings.Instance.SHOW_FPS = isAsked;
        var it = Make("<Text/><DebugInfo mFps='#It'/>");
        World.Run(1.2);
        // With the setting off the whole object must be inactive, and its text must not have been
        // written either.
        Assert.Equal((isAsked, isAsked), (it.ActiveSelf, it.GetComponent<Text>()!.Value.StartsWith("FPS: ")));
    }

    [Fact]
    public void A_paused_clip_goes_on_from_where_it_stood()
    {
        var it = Make("<Figure clips='a.clips'/><Animator/><AnimatorHelper/>");
        var (helper, animator, isOver) = (it.GetComponent<AnimatorHelper>()!, it.GetComponent<Animator>()!, false);
        helper.Play("wave", () => isOver = true);
        World.Run(0.3);
        helper.Pause();
        // A second pause must change nothing: the single GoOnPlay below still has to set the clip
        // going.
        helper.Pause();
        World.Run(2);
        Assert.InRange(animator.NormalizedTime, 0.28, 0.32);
        helper.GoOnPlay();
        // The 2 s of the pause do not count. 0.3 s before it and 0.6 s after it make 0.9 of the 1
        // s of wave, so the end is not told yet; 0.2 s more go past it.
        World.Run(0.6);
        Assert.False(isOver);
        World.Run(0.2);
        Assert.True(isOver);
    }

    [Fact]
    public void A_figure_plays_one_clip_after_another()
    {
        var it = Make("<Figure clips='a.clips'/><SkeletonAnimationCtrl/>");
        var ends = 0;
        it.GetComponent<Figure>()!.Completed += _ => ends++;
        World.Step();
        it.GetComponent<SkeletonAnimationCtrl>()!.PlayAnim("bow");
        World.Run(5);
        // In 5 s wave alone would end five times and bow alone ten times, so the range holds for a
        // mixture of both and fails if the playing stops early.
        Assert.InRange(ends, 5, 10);
    }

    [Fact]
    public void A_wanderer_comes_in_stays_within_its_edges_and_leaves()
    {
        // Low serves as the left and lower edge and High as the right and upper one, which gives
        // the limits of 100 that IsInside compares with.
        var it = Make("<RandomMoveCtrl mSpeed='400' mLeftPoint='#Low' mDownPoint='#Low' mRightPoint='#High' mUpPoint='#High'/>",
            "<object name='Low' rect='center -100 -100 1 1'/><object name='High' rect='center 100 100 1 1'/>");
        var wanderer = it.GetComponent<RandomMoveCtrl>()!;
        wanderer.StartMove();
        // Make puts the object in the middle, which is inside. StartMove itself must therefore
        // have set it outside, before any step has run.
        Assert.False(IsInside());
        World.Run(3);
        Assert.True(IsInside());
        wanderer.StopMove();
        World.Run(3);
        Assert.False(IsInside());

        bool IsInside() => Vector2.Abs(it.Rect!.AnchoredPosition) is { X: <= 100, Y: <= 100 };
    }

    [Theory]
    [InlineData(0, 200, "Hand")]
    [InlineData(-200, 0, "Row")]
    public void An_item_is_pulled_out_upwards_and_scrolls_its_list_sideways(float x, float y, string parent)
    {
        // Row is 2000 wide in a view of 200, so it has room to scroll. Card fills the view at the
        // start, so a press in the middle of the screen meets it.
        var list = Make("""
            <ScrollView horizontal="true" vertical="false"/>
            <object name="Row" rect="left 0 0 2000 200"><object name="Card" rect="left 0 0 200 200">
              <Image/><IDragableScrollViewItem DragParent="#Hand" OriginParent="#Row" Scroll="#It"/>
            </object></object>
            """, "<object name='Hand'/>");
        var (row, card, middle) = (list.FindDeep("Row")!, list.FindDeep("Card")!, Screen.Size / 2);
        World.Step();
        Send(InputKind.Down, middle);
        // The way of 200 is cut into four moves of 50, so that the item sees a drag going on and
        // not one jump.
        for (var i = 1; i <= 4; i++) Send(InputKind.Move, middle + new Vector2(x, y) * i / 4);
        // Pulled upwards, the card changes over to Hand and the row stays. Pulled to the left, the
        // card stays in Row and the row moves.
        Assert.Equal((parent, x < 0), (card.Parent!.Name, row.Rect!.AnchoredPosition.X < 0));
        Send(InputKind.Up, middle + new Vector2(x, y));
        // After the release the card must be back in Row at its old place, whichever way it was
        // pulled.
        Assert.Equal((row, Vector2.Zero), (card.Parent, card.Rect!.AnchoredPosition));
    }

    [Theory]
    [InlineData(0, 0, false, 200)]
    [InlineData(80, 80, true, 80)]
    [InlineData(0, 80, false, 200)]
    [InlineData(0, 80, true, 80)]
    public void A_panel_keeps_clear_of_a_notch(float atFirst, float later, bool looksAgain, float height)
    {
        // The first height is set before the object is made, the second only after half a second.
        // The third and fourth rows differ in mDelayCheck alone, and only with it does the panel
        // take the late 80 instead of keeping the 200 from Make.
        Outside.UnsafeHeight = atFirst;
        var it = Make($"<SafeAreaFitter mDelayCheck='{(looksAgain ? "true" : "false")}'/><DialogActionComponent mMaskImage='#Dim'/>",
            "<object name='Dim' rect='center 0 0 10 100'><Image/></object>");
        World.Run(0.5);
        Outside.UnsafeHeight = later;
        World.Run(1);
        // The mask goes by the first height only: in the fourth row the panel changes to 80 while
        // Dim keeps its 100.
        Assert.Equal((height, atFirst > 0 ? 220 : 100), (it.Rect!.Height, it.Parent!.FindDeep("Dim")!.Rect!.Height));
    }

    [Fact]
    public void What_stands_behind_a_full_screen_is_not_drawn_meanwhile()
    {
        content.Write("SuitableAgeDialog.prefab", "<object name='Full'><SuitableAgeDialog mHideLowerDialog='true' mText='#Full'/><Text/></object>");
        var image = Make("<Image/><HideRender/>").GetComponent<Image>()!;
        DialogManager.Instance.CreateDialog("SuitableAgeDialog.prefab");
        // The picture is still drawn 0.4 s after the dialog was asked for and is gone at 0.6 s.
        // When the dialogs are destroyed it must come back within one step.
        World.Run(0.4);
        Assert.True(image.Enabled);
        World.Run(0.2);
        Assert.False(image.Enabled);
        DialogManager.Instance.DestroyAllDialog();
        World.Step();
        Assert.True(image.Enabled);
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("m_ShowInner='false' m_ShowOutline='true' m_OutlineData='10 #00ff00'", 2)]
    public void The_radar_chart_paints_its_inside_or_its_band(string switches, int trianglesOfSide)
    {
        var chart = Make($"<RadarChart m_SideCount='4' {switches}/>").GetComponent<RadarChart>()!;
        World.Step();
        var painter = new RecordingPainter();
        chart.Paint(painter, 1);

        // A square on its tip, whose sides are 141.4 long.
        Assert.Equal(4 * trianglesOfSide, painter.Quads);
        // The half diagonals of 100 give an area of 20000. A band of 10 around it makes the outer
        // sides 141.42 + 20 = 161.42 long, and only what lies between is painted: 26056 - 20000,
        // about 6056. The inside takes one triangle for each side, the band two.
        Assert.Equal(switches == "" ? 20000 : 161.42 * 161.42 - 20000, painter.Area, 5.0);
    }

    [Fact]
    public void A_radar_chart_takes_values_from_its_template_and_fills_up_the_rest()
    {
        var chart = Make("<RadarChart m_SideCount='4' m_RatioList='0.5, 0.25'/>").GetComponent<RadarChart>()!;
        World.Step();
        // The template gives two values for four sides, and each missing one is filled up with 1.
        Assert.Equal([0.5f, 0.25f, 1, 1], chart.GetRatioList());
    }

    [Fact]
    public void A_radar_chart_tells_of_new_values()
    {
        var chart = Make("<RadarChartCtrl radarChart='#It'/><RadarChart m_SideCount='100'/>").GetComponent<RadarChart>()!;
        var changes = 0;
        // The handler is added after Make and before the first step, so the one change it counts
        // must come in that step.
        chart.OnRatioValueChanged += () => changes++;
        World.Step();
        Assert.Equal((1, 100, 0.7f, 1f), (changes, chart.SideCount, chart.GetRatioList()[4], chart.GetRatioList()[99]));
    }

    [Fact]
    public void A_button_hears_the_pointer_come_and_go()
    {
        var it = Make("<Image/><PressLog/><ButtonLongPress onEnterEvent='PressLog.Hear(in)' onExitEvent='PressLog.Hear(out)'/>");
        // The first place lies on the object, the second near a corner of the screen and so
        // outside it.
        Send(InputKind.Move, Screen.Size / 2);
        Send(InputKind.Move, Vector2.One);
        Assert.Equal("in out ", it.GetComponent<WidgetTests.PressLog>()!.Heard);
    }

    [Fact]
    public void A_press_can_be_passed_to_what_lies_below()
    {
        var lower = Make("<Image/><PressLog/><ButtonLongPress onClick='PressLog.Hear(click)'/>", "<object name='Upper'><Image/></object>");
        // The event names Upper as the object that was hit, so PassEvent has to look past it at
        // the same place to reach the button of It.
        EngineHelper.PassEvent(new() { Place = Screen.Size / 2, Hit = lower.Parent!.FindDeep("Upper") }, PointerEventKind.Click);
        Assert.Equal("click ", lower.GetComponent<WidgetTests.PressLog>()!.Heard);
    }

    [Fact]
    public void Each_fade_of_a_tree_tells_its_end()
    {
        var it = Make("<object><Image/></object><object><Text/></object>");
        var ends = 0;
        // The callback comes once for each graphic and not once for the tree, here twice. A caller
        // that waits for the end of the whole fade has to count.
        EngineHelper.SetObjectFadeOut(it, 0.5f, () => ends++);
        World.Run(0.6);
        Assert.Equal((2, 0f), (ends, it.GetComponentsInChildren<Graphic>().Sum(graphic => graphic.Color.A)));
    }

    [Fact]
    public void A_text_is_written_in_the_font_of_the_host_if_there_is_one()
    {
        const string marked = "<Text text='船'/><OnComponentLoadedText/><TranslationTextComponent/><WXInputFieldOverride/>";
        var own = Fonts.FaceOf('船')!;
        Make(marked);
        driver.Wait(0.1f);
        // As long as the host has lent no font, the marked texts must leave the face as it was.
        Assert.Same(own, Fonts.FaceOf('船'));

        // The lent font is a copy of the own one, so the sign can surely be drawn and only the
        // path tells which of the two is in use.
        var lent = Path.Combine(Assets.Folders[0], "host.ttc");
        File.Copy(own.Path, lent);
        MiniGameHelper.Instance.mWxFont = lent;
        Make(marked);
        MessageManager.Instance.EmitMessage(Constant.MSG_CHANGE_LANGUAGE);
        driver.Wait(0.1f).Expect("船");
        Assert.Equal(lent, Fonts.FaceOf('船')!.Path);
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.5f)]
    [InlineData(0.9f)]
    public void The_shine_is_one_band_over_all_pieces_of_a_picture(float place)
    {
        var image = Make("<Image sprite='Common/UiKit/Buttons/btn_green.png' type='sliced'/>").GetComponent<Image>()!;
        image.Effects.Sweep = place;
        var painter = new RecordingPainter();
        image.Paint(painter, 1);
        Assert.True(painter.Parts.Count > 1);
        // The light is measured twice: over the bounds of the whole image, and piece by piece with
        // the effects that painting left in the image. The sums agree only if the pieces share one
        // band.
        var whole = Lit(new() { Sweep = place }, image.Rect.LocalMin, image.Rect.LocalMax);
        // The band may cover at most 28 percent of the 200 by 200 picture, which is 11200, and
        // must not be empty.
        Assert.InRange(whole, 1, 0.28 * 200 * 200 + 1);
        Assert.Equal(whole, painter.Parts.Sum(part => Lit(image.Effects, part.Min, part.Max)), 1.0);
        // At least one piece must stay dark. If each piece had a band of its own, none would.
        Assert.Contains(painter.Parts, part => Lit(image.Effects, part.Min, part.Max) == 0);

        static float Lit(SpriteEffects effects, Vector2 min, Vector2 max)
        {
            var (corners, area) = (new Vector3[SweepBand.MostCorners], 0f);
            for (var side = -1; side <= 1; side += 2)
                for (int count = SweepBand.Cut(effects, min, max, side, corners), i = 0; i < count; i++) area += Vector3.Cross(corners[i], corners[(i + 1) % count]).Z / 2;
            return area;
        }
    }

    /// <summary>An object of 200 by 200 in the middle of the screen.</summary>
    SceneObject Make(string inside, string beside = "")
    {
        // The text inside becomes the components and children of It. The text beside follows It
        // under the same canvas, where references such as #Low can find it. Each call writes the
        // same file anew before it is read.
        content.Write("It.prefab", $"<object rect='stretch'><Canvas/><object name='It' rect='center 0 0 200 200'>{inside}</object>{beside}</object>");
        return Templates.Create("It.prefab")!.Find("It")!;
    }

    static void Send(InputKind kind, Vector2 place)
    {
        Input.Push(new(kind, 0, place));
        // Push only hands the event in. The step lets the widgets answer it, so a caller can look
        // at the result at once.
        World.Step();
    }
}
