/*
 * Drives input field, slider, toggles and button through the same simulated input a player would
 * cause, and checks the values and scales that come out. Each test builds its controls in a
 * UiWorld, which xUnit creates anew for every test and Dispose takes down. Most input goes through
 * ui.Driver; where a moment between press and release matters, a test pushes events itself and
 * steps the world.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class ControlTests : IDisposable
{
    readonly UiWorld ui = new();

    public void Dispose() => ui.Dispose();

    [Fact]
    public void A_name_with_rare_signs_is_typed_corrected_and_read_back_unchanged()
    {
        Faults.Expect("<b>");
        var field = ui.Picture("Name", 0, 0, 400, 60).AddComponent<InputField>();
        var words = ui.Box("Words", 0, 0, 400, 60, field.Object).AddComponent<Text>();
        field.Words = words;
        field.Limit = 8;
        var ended = "";
        field.Ended += text => ended = text;

        // Sent as two calls, the halves must join into one sign. The value then has 1 + 2 + 3 = 6
        // units of the 8 allowed.
        ui.Driver.Tap("Name").Type("阿").Type("\uD842").Type("\uDFB7").Type("<b>"); // some systems send a rare sign in halves
        Assert.Equal("阿𠮷<b>", field.Value);
        // The second Right passes the whole pair and Back removes both its halves, which leaves
        // the caret after the first sign, where the new one goes in.
        ui.Driver.Key("Home").Key("Right").Key("Right").Key("Back").Type("海");
        Assert.Equal("阿海<b>", field.Value);

        // Text under composition shows at the caret in the label but is not part of Value until
        // Type delivers the final sign.
        Input.Push(new(InputKind.Composition, Text: "ni'hao"));
        ui.Driver.Key("Back").Wait(0.1f); // belongs to the input method while it composes
        Assert.Equal("阿海<b>", field.Value);
        Assert.Equal("阿海ni'hao<b>", words.Value);
        ui.Driver.Type("你");

        // Six units are taken; a pair that no longer fits whole stays out.
        ui.Driver.Key("End").Type("xy").Key("Back").Type("𠮷");
        Assert.Equal("阿海你<b>x", field.Value);
        // A tap beside the field takes the focus away, and that raises Ended with the final text.
        ui.Driver.Tap(new Vector2(900, 900));
        Assert.Equal("阿海你<b>x", ended);
        Assert.Null(InputField.Focused);
    }

    [Fact]
    public void A_slider_follows_the_finger_beyond_its_ends_and_keeps_whole_steps()
    {
        var slider = ui.Picture("Volume", 100, 0, 400, 60).AddComponent<Slider>();
        (slider.Least, slider.Most, slider.IsWhole) = (0, 10, true);
        var heard = new List<float>();
        slider.Changed += heard.Add;
        // The slider runs from x = 100 to 500, so 300 is half way: 5 of 10.
        ui.Driver.Tap(new Vector2(300, 30));
        Assert.Equal(5, slider.Value);
        ui.Driver.Drag(new Vector2(300, 30), new Vector2(900, 700));
        Assert.Equal(10, slider.Value);
        // Changed is raised only for a new value: starting the drag at 5 adds nothing, and 10 is
        // not repeated while the finger goes on to 900. The 7 is missing because the finger moves
        // in jumps.
        Assert.Equal([5f, 6, 8, 9, 10], heard);
        // A value set by code is held within Least and Most too.
        slider.Value = -3;
        Assert.Equal(0, slider.Value);
    }

    [Fact]
    public void Only_one_toggle_of_a_group_is_on()
    {
        var group = ui.Box("Tabs", 0, 0, 300, 100);
        group.AddComponent<ToggleGroup>();
        var tabs = Enumerable.Range(0, 3).Select(i => ui.Picture($"Tab{i}", i * 100, 0, 100, 100, group).AddComponent<Toggle>()).ToList();
        // The second tap on Tab2 must not switch it off, as the group does not allow none yet.
        ui.Driver.Tap("Tab0").Tap("Tab2").Tap("Tab2");
        Assert.Equal([false, false, true], tabs.Select(t => t.IsOn));
        group.GetComponent<ToggleGroup>()!.AllowsNone = true;
        ui.Driver.Tap("Tab2");
        Assert.DoesNotContain(tabs, t => t.IsOn);
    }

    [Fact]
    public void A_pressed_button_shrinks_and_comes_back_even_when_the_finger_slides_off()
    {
        var button = ui.Button("Go", 0, 0, 100, 100);
        button.Object.LocalScale = new(2);
        Input.Push(new(InputKind.Down, 0, new(50, 50)));
        World.Step();
        // The shrinking multiplies the scale the button already had, so the release has to bring
        // back 2 and not 1.
        Assert.Equal(2 * button.PressedScale, button.Object.LocalScale.X);
        Input.Push(new(InputKind.Up, 0, new(900, 900)));
        World.Step();
        Assert.Equal(new(2), button.Object.LocalScale);
    }

    /// <summary>The portraits of the crew grow for a moment when their skills are ready, and that is when eager fingers come.</summary>
    [Fact]
    public void A_button_that_is_tapped_while_it_pops_up_keeps_its_place()
    {
        var button = ui.Button("Go", 0, 0, 100, 100).Object;
        button.Rect!.MovePivot(new(0.5f, 0));
        // Taken after the pivot has moved, since Position depends on it.
        var place = button.Position;
        // The tween and the press both change the scale. Three rounds let a small shift add up,
        // and the wait of 0.5 outlasts the tween of 0.3.
        for (var fight = 0; fight < 3; fight++)
        {
            button.LocalScale = new(1.12f);
            button.TweenScale(1, 0.3f);
            ui.Driver.Tap(new Vector2(50, 50)).Wait(0.5f);
        }
        Assert.Equal((0, Vector2.One), (Vector3.Distance(place, button.Position), button.LocalScale));
    }
}
