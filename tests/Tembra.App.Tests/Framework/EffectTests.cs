/*
 * Small visual components are exercised on a headless host, without a whole game except in the
 * last test, which needs real challenges. A test builds scene objects and components by hand or
 * from fixtures, advances simulated time through the host, and then reads positions, rotations,
 * labels or emitters. Nothing moves until the host runs or steps, so arranging, advancing and
 * asserting have to stay in that order. The host belongs to the test instance, which xUnit creates
 * anew for each case and disposes afterwards.
 */
using Tembra.App.Spares;
using Tembra.Engine.UI;
using Tembra.Headless;
using Tembra.Testing.App;

namespace Tembra.App.Tests.Framework;

public sealed class EffectTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The flight from the origin to (6, 8) is 10 units long. It takes 0.4 seconds plain, or 25
    /// units a second, and 0.8 seconds with scaling, or 12.5. The final scale fits 1 - 1/divider: a
    /// divider of 1 leaves 0, and 2 leaves 0.5. Without scaling the divider has no effect and the
    /// scale stays 1.
    /// </summary>
    [Theory]
    [InlineData(false, 1, 0.4, 1)]
    [InlineData(true, 1, 0.8, 0)]
    [InlineData(true, 2, 0.8, 0.5f)]
    public void A_flight_keeps_its_speed_and_shrinks_as_asked(
        bool withScaling,
        int divider,
        double seconds,
        float scale
    )
    {
        var mover = new SceneObject("Ball").Add(
            new TransformAnimation { multiplier = 2, scaleDownObjectDivider = divider }
        );
        double? arrivedAt = null;

        mover.MoveTo(new Vector2(6, 8), withScaling, _ => arrivedAt = Clock.Time);
        host.RunUntil(() => arrivedAt is not null);

        // The arrival is an absolute clock reading and not a difference, so this holds only while
        // the flight starts with the clock near zero.
        Assert.Equal(seconds, arrivedAt!.Value, 0.04);
        Assert.Equal((new Vector2(6, 8), new Vector2(scale)), (mover.Owner.Position, mover.Owner.Scale));
    }

    [Fact]
    public void A_flight_begun_on_arrival_reports_its_own_arrival()
    {
        var mover = new SceneObject("Ball").Add(new TransformAnimation());
        bool isBack = false;

        // The second flight starts inside the first one's arrival callback. A mover that cleared
        // its callback after calling it would wipe out the new one, and isBack would stay false.
        mover.MoveTo(Vector2.One, _ => mover.MoveTo(Vector2.Zero, _ => isBack = true));

        host.RunUntil(() => isBack, within: 1);
    }

    [Fact]
    public void A_wiggle_swings_both_ways_and_one_begun_during_another_still_ends_upright()
    {
        var thing = new SceneObject("Card");
        var wiggles = new Wiggler(thing.Add(new AnimatorController()));
        var angles = new List<float>();

        wiggles.Shake(thing);
        host.Run(0.05);
        // This begins while the first shake is still under way. Taking the present tilt for the
        // resting angle would leave the card crooked at the end, which the unrounded comparison
        // with 0 would catch.
        wiggles.Shake(thing, seconds: 1);
        for (int frame = 0; frame < 70; frame++)
        {
            host.Step();
            angles.Add(thing.Rotation);
        }

        Assert.Equal((6, -6, 0), (MathF.Round(angles.Max()), MathF.Round(angles.Min()), thing.Rotation));
    }

    [Theory]
    [InlineData(false, 10.5f, -10.5)]
    [InlineData(true, -9.5f, 9.5)]
    public void A_cloud_that_leaves_at_one_side_comes_back_at_the_other(bool leftward, float from, double to)
    {
        var cloud = new SceneObject("Cloud") { Position = new Vector2(from, 3) };
        // At speed 1 the rightward cloud would reach 11.5 after a second but is found at -10.5, a
        // jump of 22. The leftward one would reach -10.5 and is found at 9.5, a jump of 20. The
        // two kinds therefore wrap over different widths.
        cloud.Add(leftward ? new CloudMove { speed = 1 } : (DriftingCloud)new CloudAnimation { speed = 1 });

        host.Run(1);

        Assert.Equal(to, cloud.Position.X, 0.1);
    }

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 0.5f)]
    public void A_reward_follows_its_curves_and_repeats_or_holds_where_they_end(float period, float distance)
    {
        // Both curves are linear, so their value equals the time up to 2. After 2.5 seconds a
        // period of 0 holds the last value, 2, while a period of 1 repeats and gives 2.5 mod 1 =
        // 0.5. The x value is added to the starting position and the y value is subtracted.
        var reward = new SceneObject("Reward") { Position = Vector2.One }.Add(
            new RewardAnimation
            {
                xAnimationCurve = new Curve((0, 0), (2, 2)) { Ease = Ease.Linear },
                yAnimationCurve = new Curve((0, 0), (2, 2)) { Ease = Ease.Linear },
                period = period,
            }
        );
        reward.StartAnimation();

        host.Run(2.5);

        Assert.Equal(1 + distance, reward.Owner.Position.X, 0.05);
        Assert.Equal(1 - distance, reward.Owner.Position.Y, 0.05);
    }

    [Fact]
    public void A_header_lies_over_the_check_up_panel_and_both_lie_in_front_of_the_game()
    {
        var (header, panel) = (new SceneObject("Header").Add(new Canvas()), new SceneObject("Panel").Add(new Canvas()));
        header.Owner.Add(new HeaderPanelCanvasController());
        panel.Owner.Add(new SkillCheckPopUpUIController());
        host.Step();

        Assert.Equal((SortingLayer.Foreground, SortingLayer.Foreground), (header.SortingLayer, panel.SortingLayer));
        Assert.True(header.Order > panel.Order);
    }

    [Fact]
    public void Rewards_play_at_every_position_and_clear_themselves_away_unless_a_single_one_loops()
    {
        var player = Fixtures.Rewards();
        player.isLooping = true;
        player.rewardsPositions =
        [
            new("Left") { Position = -Vector2.UnitX },
            new("Right") { Position = Vector2.UnitX },
        ];
        static float[] Places() => [.. World.FindAll<ParticleEmitter>().Select(burst => burst.Owner.Position.X)];

        // Playing at all positions ignores the vector passed in and the looping flag, so those
        // bursts are gone after five seconds. The single burst uses the vector, hence the 5, and
        // stays until it is destroyed explicitly.
        player.playMultipleRewardsAtOnce = true;
        player.PlayRewardsWithAsync(new Vector2(5));
        player.playMultipleRewardsAtOnce = false;
        player.PlayRewardsWithAsync(new Vector2(5));
        Assert.Equal([-1, 1, 5], Places());
        host.Run(5);
        Assert.Equal([5], Places());
        player.DestroyRewardAnimations();

        Assert.Empty(Places());
    }

    [Fact]
    public void Shared_rewards_are_chosen_from_what_the_game_allows()
    {
        var player = Fixtures.SharedRewards();

        player.RewardsNotToUse = [.. RewardEffect.All.Skip(1)];
        Assert.Equal([RewardEffect.All[0]], player.InUseRewardList());
        player.gameShouldContainSpecifiedRewards = true;
        // The error has to be announced before the call that logs it. With the flag on, the same
        // exclusions leave nothing to choose from, and no emitter may be created.
        host.ExpectError("List for playing animation is empty");
        player.PlayRewardsWithAsync(Vector2.Zero);

        Assert.Null(World.Find<ParticleEmitter>());
    }

    [Fact]
    public void Letter_options_change_with_the_challenge_and_keep_their_letter_where_the_list_ends()
    {
        var library = new SpriteLibrary().Add("Letter", "A", null).Add("Letter", "B", null);
        SpriteResolver letter = null!;
        var game = new BareGame(
            host,
            arrange: game =>
            {
                letter = game.Cards[0].Add(new SpriteResolver { Library = library, Category = "Letter" });
                game.Rig.Root.Add(
                    new LetterController
                    {
                        letterSprite = [letter],
                        letterHighlight = [],
                        letterHolder = [new(["A", "B"], [])],
                        optionColor = [Color.White, Color.Black],
                        optionHighlightColor = [],
                    }
                );
            }
        );
        var shown = new List<string>();

        // The holder lists two letters for three challenges, so the third finds no entry and the
        // resolver keeps the "B" of the second.
        for (int challenge = 1; challenge <= BareGame.Challenges; challenge++)
        {
            game.Tap(BareGame.Right);
            shown.Add(letter.Label);
        }

        Assert.Equal(["A", "B", "B"], shown);
    }
}
