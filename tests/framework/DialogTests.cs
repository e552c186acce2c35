/*
 * Opens, hides and closes small test dialogs through DialogManager and checks the order of its
 * answers and what stays visible. The templates come from a ContentFolder that lives as long as
 * the test. Open passes a request on and notes each answer as name and result in answers, while
 * Find fetches the live component from below the manager. Some steps only show after World.Step or
 * World.Run, since starting, hiding and shrinking take time.
 */
using Dragonship.Engine;
using Dragonship.Framework;

namespace Dragonship.Tests;

public sealed class DialogTests : IDisposable
{
    const string Small = "Dialog/Test/TestSmallDialog.prefab";
    const string Other = "Dialog/Test/TestOtherDialog.prefab";
    const string Full = "Dialog/Test/TestFullDialog.prefab";

    /// <summary>
    /// The three named templates differ in how they treat others: Other refuses to be hidden, Full
    /// hides what is below it. The wrong one is an object without any dialog component.
    /// </summary>
    readonly ContentFolder content = new(
        (Small, """<object rect="stretch"><TestSmallDialog/></object>"""),
        (Other, """<object rect="stretch"><TestOtherDialog mHideEnable="false"/></object>"""),
        (Full, """
            <object rect="stretch">
              <TestFullDialog mHideLowerDialog="true"/><DialogActionComponent mActionNode="#Panel"/>
              <object name="Panel" rect="center 0 0 900 900"><Button/></object>
            </object>
            """),
        ("Dialog/Test/TestWrongDialog.prefab", "<object/>"));
    readonly List<string> answers = [];

    static DialogManager Dialogs => DialogManager.Instance;

    public void Dispose() => content.Dispose();

    void Open(string path, string? value = null, Action<bool>? then = null) =>
        Dialogs.CreateDialog(path, value == null ? null : new() { ["value"] = value }, isCreated =>
        {
            // Noted before then runs, so a callback that throws still leaves its answer.
            answers.Add($"{Path.GetFileNameWithoutExtension(path)} {isCreated}");
            then?.Invoke(isCreated);
        });

    static T? Find<T>() where T : BaseDialog => Dialogs.GetComponentInChildren<T>();

    [Fact]
    public void A_dialog_opens_within_the_call_and_reads_its_parameters_when_it_starts()
    {
        Faults.Expect("界面已存在");
        Open(Small, "hello");
        var dialog = Find<TestSmallDialog>()!;
        // The answer has come within the call, but Seen is still empty because OnStart waits for
        // the next step.
        Assert.Equal(("", "TestSmallDialog True"), (dialog.Seen, answers.Single()));
        World.Step();
        Assert.Equal("hello", dialog.Seen);

        Open(Small, "again");
        Assert.Equal(["TestSmallDialog True", "TestSmallDialog False"], answers);
        // The second request is refused, yet its parameters reach the open dialog. OnStart does
        // not run again, so Seen keeps the first value.
        Assert.Equal(("hello", "again"), (dialog.Seen, dialog.GetParameter<string>("value")));
    }

    [Fact]
    public void Dialogs_follow_one_another_and_a_faulty_one_stops_nobody()
    {
        Faults.Expect("Dialog/Test/", "meant to fail");
        GameSettings.Instance.ResLoadMode = RES_LOAD_MODE.Catalog;
        // With loading spread over time, the requests below are still waiting when the next ones
        // arrive.
        GameSettings.Instance.SYNC_LOAD_RES = false;
        Open("Dialog/Test/TestWrongDialog.prefab");
        Open("Dialog/Test/Missing.prefab");
        Open(Small, then: _ => throw new InvalidOperationException("meant to fail"));
        Open(Other);
        Open(Other);
        Open(Full);
        // Full is still waiting here; the first call withdraws it and the second finds nothing
        // left.
        Assert.True(Dialogs.DestroyDialog(Full));
        Assert.False(Dialogs.DestroyDialog(Full));
        World.Run(0.5);

        // The repeated Other is refused at once and so answers first; the others follow in the
        // order of their requests. Full was withdrawn and never answers.
        Assert.Equal(["TestOtherDialog False", "TestWrongDialog False", "Missing False", "TestSmallDialog True", "TestOtherDialog True"], answers);
        Assert.Equal((true, false), (Dialogs.IsDialogExist(Other), Dialogs.IsDialogExist(Full)));
    }

    [Fact]
    public void A_full_screen_dialog_hides_what_lies_below_until_it_closes()
    {
        Open(Small);
        Open(Other);
        Open(Full);
        var (small, other, full) = (Find<TestSmallDialog>()!.Object, Find<TestOtherDialog>()!.Object, Find<TestFullDialog>()!);
        Assert.True(small.ActiveSelf);
        World.Run(0.6);
        // Small was still active right after Full opened and is hidden by now; Other stays because
        // of mHideEnable="false".
        Assert.Equal((false, true, true), (small.ActiveSelf, other.ActiveSelf, Dialogs.IsExistFullSceenDialog()));

        var taps = 0;
        full.GetComponentInChildren<Button>()!.Clicked += () => taps++;
        new Driver().Tap(Screen.Size / 2);
        Dialogs.DestroyDialog(full);
        // Closing twice must do no harm: the second tap is not counted, and no error may be logged
        // by the end.
        Dialogs.DestroyDialog(full);
        new Driver().Tap(Screen.Size / 2);
        Assert.Equal(1, taps);
        Assert.Equal((true, true), (small.ActiveSelf, full.IsAlive())); // it still shrinks
        World.Run(0.3);
        Assert.False(full.IsAlive());
        Assert.Empty(content.Errors);
    }

    [Fact]
    public void All_dialogs_can_step_aside_and_come_back()
    {
        Open(Other);
        Open(Full);
        Dialogs.HideAllDialog();
        // Passing false leaves out inactive objects, so this counts the dialogs on show, not the
        // open ones.
        Assert.Equal((0, false), (Dialogs.Object.GetComponentsInChildren<BaseDialog>(false).Count, Dialogs.IsExitFullScreenDialog()));
        Dialogs.ShowAllDialog();
        Assert.Equal((2, true), (Dialogs.Object.GetComponentsInChildren<BaseDialog>(false).Count, Dialogs.IsExitFullScreenDialog()));
    }

    internal sealed class TestSmallDialog : BaseDialog
    {
        /// <summary>
        /// Empty until OnStart has run; after that it is the parameter, or "nothing" when none was
        /// given.
        /// </summary>
        public string Seen = "";
        protected internal override void OnStart() => Seen = GetParameter<string>("value") ?? "nothing";
    }

    internal sealed class TestOtherDialog : BaseDialog;
    internal sealed class TestFullDialog : BaseDialog;
}
