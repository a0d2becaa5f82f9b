/*
 * Checks how a timeline's playhead drives signals, clips and animation. The constructor puts a
 * player and a signal track on one object, and Mark adds signals that write their names to the
 * diary. Frames last 0.25 seconds, a value that binary fractions hold exactly, so the playhead
 * lands precisely on whole seconds. Several tests place more than one signal inside a single frame
 * to see which of them still fire after a handler pauses or jumps.
 */
namespace Tembra.Engine.Tests.Timeline;

public sealed class TimelineTests : EngineTest
{
    private readonly TimelinePlayer player;
    private readonly SignalTrack signals;

    public TimelineTests()
    {
        player = new SceneObject("timeline").Add(new TimelinePlayer());
        signals = player.Add(new SignalTrack());
        Host.FrameTime = 0.25;
    }

    [Fact]
    public void A_jump_fires_only_the_signal_at_its_target_and_a_replay_fires_again()
    {
        Mark(1, "passed").Mark(2, "target").Mark(2.4, "after");
        // The signal at 1 is skipped over and stays silent, while the one exactly at 2 fires once
        // playing begins.
        player.JumpTo(2);
        player.Play();
        Host.Run(1);
        AssertDiary("target, after");

        player.JumpTo(0.5);
        Host.Run(0.5);
        AssertDiary("passed");
    }

    [Fact]
    public void A_pause_leaves_time_at_its_signal_and_later_ones_fire_on_resuming()
    {
        // All three fall within the first frame. The pause holds back even the signal that shares
        // its time, and the playhead stays at 0.1 instead of going on to 0.25.
        Mark(0.1, "pause", player.Pause).Mark(0.1, "same time").Mark(0.2, "same frame");
        player.Play();
        Host.Run(2);
        AssertDiary("pause");
        Assert.Equal(0.1, player.Time);

        player.Resume();
        Host.Step();
        AssertDiary("same time, same frame");
    }

    [Fact]
    public void A_handler_that_jumps_ends_the_frame()
    {
        // The jump drops the signal at 0.2, and the one at the target waits for the next frame.
        Mark(0.1, "jump", () => player.JumpTo(5)).Mark(0.2, "skipped").Mark(5, "landed");
        player.Play();
        Host.Step();
        AssertDiary("jump");
        Host.Step();
        AssertDiary("landed");
    }

    [Theory]
    [InlineData(false, "start, end")]
    [InlineData(true, "start, end, start, end, start")]
    public void At_its_end_it_holds_or_loops(bool loops, string fired)
    {
        // The last signal sets the length, here 1 second. In 2.5 seconds a looping player gets
        // through two rounds and begins a third.
        Mark(0, "start").Mark(1, "end");
        player.Loops = loops;
        player.Play();
        Host.Run(2.5);
        AssertDiary(fired);
    }

    [Fact]
    public void Clips_hear_pauses_of_player_and_graph_and_every_jump()
    {
        player.Add(new ClipTrack()).Add(new Listener(Diary) { Start = 0, Duration = 4 });
        // Makes the timeline longer than the clip, so that 5 is past the clip but not past the
        // end.
        Mark(9, "end");
        player.Play();
        Host.Run(1);
        player.GraphPaused = true;
        // The graph is already paused, so the clip hears no second pause; Play lifts the player's
        // pause alone, and time stays at 1.
        player.Pause();
        player.Play();
        Host.Run(1);
        AssertDiary("enter 0.25, pause");

        player.GraphPaused = false;
        player.JumpTo(3);
        // The clip covers 0 to 4, so this jump is heard as an exit.
        player.JumpTo(5);
        AssertDiary("resume 1, jump 3, exit");
    }

    [Fact]
    public void Animation_follows_the_playhead_unless_muted()
    {
        var (bird, cloud) = (new SceneObject("bird"), new SceneObject("cloud"));
        var flight = new AnimationClip("fly", 2).Move("", (0, 0, 0), (2, 8, 0));
        player.Add(new AnimationTrack(bird)).Add(1, flight);
        player.Add(new AnimationTrack(cloud) { Muted = true }).Add(1, flight);

        player.Time = 2;
        player.Evaluate();

        // The clip starts at 1, so at 2 it is 1 second in, halfway from 0 to 8.
        Assert.Equal(4, bird.Position.X, 3);
        Assert.Equal(0, cloud.Position.X);
    }

    [Fact]
    public void What_a_signal_shows_is_seen_from_its_first_pose_on()
    {
        var grow = new AnimationClip("grow", 4).Scale("", (0, 0.5f), (4, 1));
        var (star, moon) = (new SceneObject("star") { Active = false }, new SceneObject("moon") { Active = false });
        moon.Add(new Animator { States = new AnimationSet().With(grow) });
        // Signals at the same time fire in the order they were added, so both objects are active
        // before their animation is asked for.
        Mark(0.2, "dusk", () => star.Active = moon.Active = true);
        Mark(0.2, "grow", () => star.Play(grow));
        Mark(0.2, "grow", () => moon.Require<Animator>().SetTrigger("grow"));

        player.Play();
        Host.RunUntil(() => star.Active);

        // The clip begins at 0.5. A frame shown before the pose was applied would have the full
        // size of 1.
        Assert.All([star, moon], thing => Assert.Equal(0.5f, thing.Pose.Stretch.X, tolerance: 0.05f));
    }

    private TimelineTests Mark(double time, string name, Action? then = null)
    {
        // The name is noted before the extra action runs, so a handler that pauses or jumps is
        // still recorded. Combining with null leaves just the note.
        signals.Add(time, (() => Diary.Add(name)) + then, name);
        return this;
    }

    private sealed class Listener(List<string> diary) : TimelineClip
    {
        /// <summary>
        /// Formatted invariantly because 0.25 would be written with a comma in some cultures; the
        /// other offsets in use are whole numbers.
        /// </summary>
        protected override void OnEnter(double offset) => diary.Add(FormattableString.Invariant($"enter {offset}"));

        protected override void OnPause() => diary.Add("pause");

        protected override void OnResume(double offset) => diary.Add($"resume {offset}");

        protected override void OnJump(double offset) => diary.Add($"jump {offset}");

        protected override void OnExit() => diary.Add("exit");
    }
}
