/*
 * Checks when waiting code resumes, and what stops it. One actor starts the routines, steps and
 * calls, which leave a note in the diary as they resume, and the host then moves time forward by
 * an exact amount. The actor's own witness writes to a throwaway list, so its lifecycle hooks
 * never mix with those notes.
 */
namespace Tembra.Engine.Tests.Time;

public sealed class WaitingTests : EngineTest
{
    private readonly Component actor;

    public WaitingTests() => actor = new SceneObject("actor").Add(new Witness([]));

    /// <summary>
    /// A routine ends when its object is deactivated, while a step or a delayed call goes on.
    /// Disabling just the component stops none of them, and destroying the object stops all three.
    /// </summary>
    [Theory]
    [InlineData("nothing", "routine, step, call")]
    [InlineData("disable", "routine, step, call")]
    [InlineData("deactivate", "step, call")]
    [InlineData("cancel calls", "routine, step")]
    [InlineData("destroy", "")]
    public void Each_kind_of_wait_ends_with_what_it_belongs_to(string interruption, string resumed)
    {
        actor.StartRoutine(() => NoteLater("routine"));
        actor.Run(() => NoteLater("step"));
        actor.After(1, () => Diary.Add("call"));
        // Each wait lasts 1 second, so the interruption falls halfway and the second half would
        // complete it.
        Host.Run(0.5);

        if (interruption == "disable")
            actor.Enabled = false;
        if (interruption == "deactivate")
            actor.Owner.Active = false;
        if (interruption == "cancel calls")
            actor.CancelCalls();
        if (interruption == "destroy")
            actor.Owner.Destroy();
        Host.Run(0.5);

        AssertDiary(resumed);
    }

    [Fact]
    public void What_several_have_paused_goes_on_once_all_of_them_are_done()
    {
        var source = new PauseTokenSource();
        var (first, second) = (source.Pause(), source.Pause());
        actor.StartRoutine(async () =>
        {
            await source.WaitWhilePausedAsync();
            Diary.Add("on");
        });

        first.Dispose();
        // Disposing the same pause twice must count once, and clearing the flag must not release
        // the pause that second still holds.
        first.Dispose();
        source.IsPaused = false;
        Host.Run(0.1);
        AssertDiary("");

        second.Dispose();
        Host.Run(0.1);
        AssertDiary("on");
    }

    [Fact]
    public void A_stopped_routine_is_not_resumed_by_background_work_but_what_it_started_goes_on()
    {
        var mainThread = Environment.CurrentManagedThreadId;
        var outer = actor.StartRoutine(async () =>
        {
            // Started from inside the routine but not owned by it, so stopping the outer one
            // leaves it running.
            _ = actor.Run(async () =>
            {
                var worker = await Background.Run(() => Environment.CurrentManagedThreadId);
                // True when the work ran on another thread and the code after the await came back
                // to the main one.
                Diary.Add($"inner {worker != mainThread && Environment.CurrentManagedThreadId == mainThread}");
            });
            await Background.Run(() => { });
            Diary.Add("outer");
        });

        // Nothing has stepped yet, so the routine must have run to its first await inside
        // StartRoutine for the inner work to exist.
        outer.Stop();
        Host.Step();

        AssertDiary("inner True");
    }

    [Fact]
    public void At_scale_zero_only_real_time_passes()
    {
        Clock.Scale = 0;
        actor.Run(() => NoteLater("game"));
        actor.Run(async () =>
        {
            await Wait.RealSeconds(1);
            Diary.Add("real");
        });

        Host.Run(5);
        AssertDiary("real");
        Clock.Scale = 2;
        // Run counts unscaled time: 0.5 seconds at scale 2 make up the full game second.
        Host.Run(0.5);
        AssertDiary("game");
    }

    [Fact]
    public void A_repeated_call_keeps_its_rate_whatever_the_frame_length()
    {
        Host.FrameTime = 0.07;
        var calls = 0;
        actor.Every(0.25, () => calls++);
        Host.Run(10);
        // 10 / 0.25 = 40. Timing each call from the frame of the last would stretch the gap to
        // four frames, 0.28 seconds, and give about 35.
        Assert.Equal(40, calls);
    }

    [Fact]
    public void An_error_in_a_routine_fails_the_frame_in_tests()
    {
        actor.Run(async () =>
        {
            // Waiting a frame first makes the exception surface in Step and not in Run.
            await Wait.NextFrame;
            throw new InvalidOperationException("broken");
        });
        Assert.Contains("broken", Assert.Throws<InvalidOperationException>(() => Host.Step()).Message);
    }

    private async Task NoteLater(string text)
    {
        await Wait.Seconds(1);
        Diary.Add(text);
    }
}
