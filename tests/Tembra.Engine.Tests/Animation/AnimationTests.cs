/*
 * Checks animators, tweens and sprite resolvers on one figure by running the host for a given time
 * and looking at states and poses. Each test gets its own figure from the constructor and adds
 * what it needs. Callbacks write to the Diary, which shows how often and in which order they ran.
 * The times are chosen so that blends have ended or a clip is partway when a test looks.
 */
namespace Tembra.Engine.Tests.Animation;

public sealed class AnimationTests : EngineTest
{
    private static readonly AnimationClip Idle = new("idle", 1, ClipEnd.Loop);
    private static readonly AnimationClip Walk = new("walk", 1, ClipEnd.Loop);
    /// <summary>
    /// Both keys hold 40, so the arm's turn shows whether the clip is in full effect, whatever the
    /// moment.
    /// </summary>
    private static readonly AnimationClip Wave = new AnimationClip("wave", 1).Rotate("arm", (0, 40), (1, 40));

    private readonly SceneObject figure;

    public AnimationTests() => figure = new SceneObject("figure");

    [Fact]
    public void A_trigger_waits_for_its_animator_plays_once_and_returns_to_the_flagged_state()
    {
        var arm = new SceneObject("arm", figure);
        var animator = figure.Add(
            new Animator { States = new AnimationSet(Idle).With(Wave).While("walking", Walk), Enabled = false }
        );
        // Set while the animator is disabled and left for two seconds, longer than the clip
        // itself. The trigger must neither be lost nor run down unseen.
        animator.SetTrigger("wave");
        animator.SetBool("walking", true);
        Host.Run(2);
        animator.Enabled = true;
        animator.Speed = 2;

        // At double speed the clip lasts half a second: 0.4 is still within it, and after another
        // 0.4 the flagged state has taken over and the arm is at rest.
        Host.Run(0.4);
        Assert.Equal(("wave", 40f), (animator.CurrentState, arm.Pose.Turn));
        Host.Run(0.4);
        Assert.Equal(("walk", Pose.Rest), (animator.CurrentState, arm.Pose));
    }

    [Fact]
    public void Whoever_has_spun_round_does_not_spin_back()
    {
        // An empty path means the object that carries the animator.
        var spin = new AnimationClip("spin", 0.5f).Rotate("", (0, 0), (0.5f, -360));
        var animator = figure.Add(new Animator { States = new AnimationSet(Idle).With(spin) });
        animator.SetTrigger("spin");
        Host.RunUntil(() => animator.CurrentState == "spin", 1);
        Host.RunUntil(() => animator.CurrentState == "idle", 1);

        for (var frame = 0; frame < 10; frame++)
        {
            // The remainder is the distance to the nearest full turn, so -360 passes as 0.
            // Blending back through -180 would give 180 and fail.
            Assert.Equal(0, MathF.IEEERemainder(figure.Pose.Turn, 360), precision: 2);
            Host.Step();
        }
    }

    [Fact]
    public void A_looping_clip_calls_its_cue_each_time_round_and_adds_to_what_code_does()
    {
        // One key at time 0 holds the figure one unit up. In 2.5 seconds the cue at 0.99 is passed
        // twice, at 0.99 and 1.99.
        var hover = new AnimationClip("hover", 1, ClipEnd.Loop).Move("", (0, 0, 1)).Cue(0.99f, _ => Diary.Add("flap"));
        figure.Add(new Animator { States = new AnimationSet(hover) });
        figure.MoveLocalTo(new(3, 0), 1);

        Host.Run(2.5);

        AssertDiary("flap, flap");
        // The 3 comes from the tween and the 1 from the clip; neither overwrites the other.
        Assert.Equal(new Vector2(3, 1), figure.Position);
    }

    [Fact]
    public void A_figure_that_has_stood_there_for_weeks_still_moves_in_every_frame()
    {
        // A month of seconds, 2,592,000. A float of that size has steps of 0.25, many times longer
        // than a frame, so a clip time kept in one would stand still and then jump.
        const int rounds = 30 * 24 * 3600;
        // 60 units in a second are one unit a frame, and the linear ease makes all frames equal.
        var sway = new AnimationClip("sway", 1, ClipEnd.Loop).Eased(Ease.Linear).Move("", (0, 0, 0), (1, 60, 0));
        var animator = figure.Add(new Animator { States = new AnimationSet(sway), BlendTime = 0 });
        Host.Step();
        animator.Play("sway", rounds);
        Host.Step();

        for (var frame = 0; frame < 5; frame++)
        {
            var before = figure.Position.X;
            Host.Step();
            Assert.Equal(before + 1, figure.Position.X, precision: 2);
        }
    }

    [Fact]
    public void A_newer_tween_takes_over_and_one_awaited_by_a_stopped_routine_stops()
    {
        // The second move replaces this one before it ends, so its callback must never run.
        figure.MoveTo(new(9, 9), 1).Then(() => Diary.Add("first"));
        figure.MoveTo(new(1, 2), 0.5).Ease(Ease.OutBack).Then(() => Diary.Add("second"));
        var growing = Routine.Start(async () => await figure.ScaleTo(3, 1).Ease(Ease.Linear));
        Host.Run(0.5);
        // Stopped halfway from 1 to 3, the scale stays at 2. The second that follows would bring
        // it to 3 if the tween had outlived its routine.
        growing.Stop();
        Host.Run(1);

        AssertDiary("second");
        Assert.Equal(new Vector2(1, 2), figure.Position);
        Assert.Equal(2, figure.Scale.X, 3);
    }

    [Fact]
    public void A_resolver_shows_the_same_label_from_a_new_library()
    {
        var (thin, wide) = (Square(Color.White), Square(Color.Black));
        var mouth = figure.Add(new SpriteRenderer());
        var resolver = figure.Add(
            new SpriteResolver
            {
                Library = new SpriteLibrary().Add("mouth", "open", thin),
                Category = "mouth",
                Label = "open",
            }
        );
        Assert.Same(thin, mouth.Sprite);

        // No frame runs before the check, so the resolver has to act on the assignment itself.
        resolver.Library = new SpriteLibrary().Add("mouth", "open", wide);
        Assert.Same(wide, mouth.Sprite);
    }
}
