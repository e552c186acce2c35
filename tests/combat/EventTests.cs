/*
 * Tests how the combat code runs lists of actions: their order, jumps and waits, and what ends
 * them early. Begin turns a line such as "a, wait 2, b" into actions through Step, hands them to a
 * unit and starts them. Note steps write their text into the shared list done and the end of a run
 * adds "end", so after World.Run a test can read the whole course from that list.
 */
using Dragonship.Tests;

namespace Zu.Combat.Tests;

public sealed class EventTests : IDisposable
{
    readonly Skirmish skirmish = new();
    /// <summary>
    /// Static because the combat code creates NoteExecution itself and the test cannot hand it a
    /// list. The constructor empties it, as xUnit builds a new EventTests for every case.
    /// </summary>
    static readonly List<string> done = [];

    public EventTests() => done.Clear();
    public void Dispose() => skirmish.Dispose();

    [Action("记录", 100, typeof(NoteExecution))]
    sealed class Note(string text) : ActionBase(ActionExcutionReason.Behavior)
    {
        public readonly string Text = text;
    }

    sealed class NoteExecution : ActionExecutionEntity
    {
        public override void Executing()
        {
            var text = ((Note)mData.mIncomingData).Text;
            // Throws before anything is written, so "a, slip, b" leaves "a end": the failed step
            // leaves no trace and b is not reached.
            if (text == "slip") throw new InvalidOperationException(text);
            done.Add(text);
            // Spoils the expected text if a step runs for another unit than the one the behaviour
            // was started with.
            if (mExecutor != mExecData.mBehaviorExcutorUnit) done.Add("by a stranger");
            base.Executing();
        }
    }

    static ActionBase Step(string step) => step.Split(' ') switch
    {
        ["tag", var name] => new ActionTag { Tag = name },
        ["goto", var name] => new ActionGotoTag { Tag = name },
        ["delay", var time] => new ActionDelayTime { DelayTime = float.Parse(time) },
        ["wait", var time] => new Action_WaitTime { mWaitTime = float.Parse(time) },
        ["beside", var time] => new Action_WaitTime { mWaitTime = float.Parse(time), mWaitEnd = false },
        _ => new Note(step),
    };

    static BehaviorExecutionEntity Begin(UnitEntity unit, string steps)
    {
        var behavior = new BehaviorNormal();
        // Without RemoveEmptyEntries an empty text would give one Note with no words instead of a
        // behaviour without actions.
        behavior.mEventData.ActionList.AddRange(steps.Split(", ", StringSplitOptions.RemoveEmptyEntries).Select(Step));
        var execution = behavior.CreateExecution(new() { mBehaviorExcutorUnit = unit });
        // The unit must know its current behaviour, or a lock would have nothing to end.
        unit.mBehaviorComponent!.mCurBehaviorExection = execution;
        execution.BeginExecute().OnCompleted(() => done.Add("end"));
        return execution;
    }

    /// <summary>
    /// One second is run. The loop with a delay of 0.4 writes a at 0, 0.4 and 0.8 and is still
    /// going; the loop without a delay is broken off with a warning. A jump to an unknown tag warns
    /// and goes on with the next step, and beside lets b run without waiting for its 2 seconds.
    /// </summary>
    [Theory]
    [InlineData("a, b", "a b end")]
    [InlineData("goto B, a, tag B, b", "b end")]
    [InlineData("goto C, a, b", "a b end", "跳转标签失败:C")]
    [InlineData("a, delay 2, b", "a")]
    [InlineData("a, wait 2, b", "a")]
    [InlineData("a, beside 2, b", "a b end")]
    [InlineData("tag A, a, delay 0.4, goto A", "a a a")]
    [InlineData("a, tag A, goto A", "a end", "never wait")]
    [InlineData("a, slip, b", "a end", "the work failed")]
    [InlineData("", "end", "执行行为：未设置动作")]
    [InlineData("a", "a end")]
    public void The_steps_of_a_behaviour_run_in_order(string steps, string expected, string? warning = null)
    {
        Faults.Expect("never wait", "the work failed");
        var (own, _) = skirmish.Begin();
        Begin(own, steps);
        World.Run(1);
        Assert.Equal(expected, string.Join(' ', done));
        if (warning != null) Assert.Contains(skirmish.Heard, line => line.Contains(warning));
    }

    [Fact]
    public void A_fall_ends_what_the_unit_is_doing()
    {
        var (own, _) = skirmish.Begin();
        Begin(own, "a, wait 1, b");
        World.Run(0.5);
        own.mIsDead = true;
        World.Run(2);
        Assert.Equal(["a", "end"], done);
        Assert.Empty(skirmish.Errors);
    }

    [Fact]
    public void A_lock_ends_the_behaviour_only_if_asked_to_and_holds_until_all_have_let_go()
    {
        var (own, _) = skirmish.Begin();
        var doing = own.mBehaviorComponent!;
        Begin(own, "wait 5, a");
        doing.AddBehaviorLock(stopCurrent: false);
        World.Run(0.5);
        Assert.True(doing.mIsCurBehaviorValid);
        doing.AddBehaviorLock(stopCurrent: true);
        doing.RemoveBehaviorLock();
        Assert.Equal((false, true), (doing.mIsCurBehaviorValid, doing.IsBehaviorLocked()));
        doing.RemoveBehaviorLock();
        // With the 0.5 seconds before it, this passes the wait of 5, so a behaviour that was
        // merely paused would write a.
        World.Run(6);
        Assert.False(doing.IsBehaviorLocked());
        Assert.Equal(["end"], done);
    }

    [Theory]
    [InlineData(true, true)]
    [InlineData(true, false)]
    [InlineData(false, false)]
    public void A_unit_can_end_in_the_middle_of_its_steps(bool isCast, bool isDeath)
    {
        var steps = new SkillConfig_ActionList { mEventData = { ActionList = [Step("delay 10"), Step("a")] } };
        var (own, _) = skirmish.Begin(data: new() { DefaultNormalAttack = new() { SkillTemplateConfig = steps } });
        Skirmish.Add(GroupType.SelfTeam, 1); // or the battle would be lost, and its time stand still
        if (isCast) own.mNormalAttackSKill!.CreateExecution().BeginExecute().OnCompleted(() => done.Add("end"));
        else Begin(own, "delay 10, a");
        World.Run(0.5);
        if (isDeath) own.mIsDead = true;
        else skirmish.Battle.ResetBattle();
        // Goes beyond the delay of 10 seconds: a must not appear, and the end is told once
        // although the unit is gone.
        World.Run(11);
        Assert.True(own.IsDisposed);
        Assert.False(own.mUnitViewComponent.mUnitView.IsAlive());
        Assert.Equal(["end"], done);
    }

    [Action("冲锋", 101, typeof(RushExecution))]
    sealed class Rush() : ActionBase(ActionExcutionReason.Behavior)
    {
        public float Speed;
    }

    sealed class RushExecution : ActionMotionExecutionEntity
    {
        /// <summary>
        /// Left empty, without base.Executing(), so the move keeps going until another takes its
        /// place or StopMove ends it.
        /// </summary>
        public override void Executing() { }
        public override void FixedUpdate(float dt) => mExecutor!.mMotionComponent.Move(new(((Rush)mData.mIncomingData).Speed * dt, 0, 0));
    }

    [Fact]
    public void A_new_move_takes_the_place_of_the_old_one()
    {
        var (own, _) = skirmish.Begin();
        var roles = new ExecData { mBehaviorExcutorUnit = own };
        var first = new Rush { Speed = 1 }.CreateExecution(roles);
        first.BeginExecute();
        World.Run(1);
        Assert.Equal(1, own.mPosition.X, 0.05f);
        var second = new Rush { Speed = -2 }.CreateExecution(roles);
        second.BeginExecute();
        World.Run(1);
        // From 1 at -2 a second leads to -1; were the first move still running, the unit would
        // stand at 0.
        Assert.Equal(-1, own.mPosition.X, 0.05f);
        Assert.True(first.IsDisposed);
        Assert.Same(second, own.mMotionComponent.mCurMoveExecution);
        own.mMotionComponent.StopMove();
        World.Run(1);
        Assert.Equal(-1, own.mPosition.X, 0.05f);
        Assert.Null(own.mMotionComponent.mCurMoveExecution);
    }

    [Fact]
    public void The_picker_offers_the_actions_in_order_and_adds_the_chosen_one()
    {
        Assert.Equal(["添加标签", "跳转标签", "等待时间", "延迟时间"], EventData.ActionTypeSelect()[..4]); // those of the tests follow
        var data = new EventData(ActionExcutionReason.Buff);
        // No type is chosen yet, so nothing is added. The choice is used up by the next call, and
        // the third again adds nothing.
        data.AddAction();
        data.ActionTypeName = "延迟时间";
        data.AddAction();
        data.AddAction();
        var delay = Assert.IsType<ActionDelayTime>(Assert.Single(data.ActionList));
        Assert.Equal(ActionExcutionReason.Buff, delay.mReason);
    }
}
