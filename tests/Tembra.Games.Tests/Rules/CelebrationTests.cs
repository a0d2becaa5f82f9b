/*
 * Drives a scene to a moment of praise with a Playtester, then checks what is drawn, which rewards
 * are in use, which gesture the host's Animator is in or how high a figure rises. World lookups
 * come after the tester is made, because they search the scene it has opened. Host.Run lets a
 * fixed time pass, so that the reaction is under way when it is read. Where a movement has to be
 * followed, a handler on Host.Stepped gathers it while time runs.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

/// <summary>A celebration hides nothing that was learned, and nothing hides the celebration.</summary>
public sealed class CelebrationTests
{
    [Fact]
    public void A_burst_is_seen_before_the_board_on_which_the_answer_lies_and_behind_the_answer()
    {
        using var tester = new Playtester("Game_386");
        ParticleEmitter? burst = null;
        // The condition also stores the emitter it finds. It holds once an emitter owned by
        // "Sparkle" has particles, so burst is set when the local functions below read it.
        tester.PlayUntil(() =>
            (burst = World.FindAll<ParticleEmitter>().Find(one => one is { Owner.Name: "Sparkle", Count: > 0 }))
                is not null
        );
        tester.Host.Run(0.15);

        // The wide patch must change with the burst, since it covers the board. The small patch at
        // its centre must not, since the answer lies in front there.
        Assert.True(Shows(new Vector2(4.5f)));
        Assert.False(Shows(new Vector2(0.8f)));

        bool Shows(Vector2 around)
        {
            // Both pictures are taken without a step of the host between them, so a difference in
            // their bytes comes from the burst's alpha alone.
            burst!.Alpha = 0;
            var without = Pixels(around);
            burst.Alpha = 1;
            return !without.SequenceEqual(Pixels(around));
        }

        byte[] Pixels(Vector2 around)
        {
            using var picture = RenderTarget.Capture(Bounds.Around(burst!.Owner.Position, around), 60, 60);
            using var pixels = picture.PeekPixels();
            return pixels.GetPixelSpan().ToArray();
        }
    }

    [Fact]
    public void No_stars_fly_about_where_stars_are_counted()
    {
        using var tester = new Playtester("GP_Game_555");

        var rewards = World.Find<RewardPlayer>()!.InUseRewardList().Select(reward => reward.Particles).ToList();

        Assert.DoesNotContain(Fx.StarBurst, rewards);
        Assert.Contains(Fx.Hearts, rewards);
    }

    [Theory]
    [InlineData("Game_259", "parrot", true)]
    [InlineData("GP_Game_362", "reading robot", false)]
    public void Whoever_was_glad_of_the_answers_hops_at_the_farewell_unless_it_bears_them(
        string scene,
        string who,
        bool hops
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.IsEnding);
        var one = World.FindAll<SpriteRenderer>().First(picture => picture.Owner.Name == who).Owner;
        var highest = 0f;
        // Keeps the greatest height, because a figure that has hopped may be down again when the
        // run ends.
        tester.Host.Stepped += _ => highest = Math.Max(highest, one.Pose.Offset.Y);

        tester.Host.Run(3);

        Assert.Equal(hops, highest > 0.3f);
    }

    [Theory, InlineData("Game_191", true), InlineData("EE_Game_029", false)]
    public void The_host_claps_for_each_part_of_an_answer_but_not_in_a_check_up(string scene, bool claps)
    {
        using var tester = new Playtester(scene);
        // Stops in the middle of an answer: at least one part is right and others are still
        // wanted.
        tester.PlayUntil(() => tester.Game is { correctAnsGivenForCurrentChallenge: > 0, HasAllCorrectAnswers: false });

        tester.Host.Run(0.2);

        var host = World.Find<HostController>()!.Owner.Require<Animator>();
        Assert.Equal(claps, host.CurrentState == Gestures.Clap);
    }

    [Fact]
    public void A_host_whom_the_game_lets_cheer_does_not_clap_instead()
    {
        using var tester = new Playtester("Game_374");
        tester.PlayUntil(() => tester.Answers != "");

        tester.Host.Run(0.2);

        Assert.Equal(Gestures.Cheer, World.Find<HostController>()!.Owner.Require<Animator>().CurrentState);
    }

    [Fact]
    public void Who_comes_to_the_farewell_hops_there_and_only_then_do_all_cheer()
    {
        using var tester = new Playtester("GP_Game_086");
        tester.PlayUntil(() => tester.IsEnding);
        var guest = World.FindAll<SpriteRenderer>().First(picture => picture.Owner.Name == "hedgehog");
        var (host, start) = (World.Find<HostController>()!.Owner.Require<Animator>(), guest.Owner.LocalPosition);
        List<bool> rises = [];
        var height = 0f;
        tester.Host.Stepped += _ =>
        {
            var now = guest.Gait.Translation.Y;
            // Steps at an unchanged height are left out. Heights of 0.2, 0.4, 0.4 and 0.1 after 0
            // give true, true, false.
            if (now != height)
                rises.Add(now > height);
            height = now;
        };

        tester.PlayUntil(() => host.CurrentState == Gestures.Cheer);
        // A hop is a rise followed directly by a fall, so true, true, false, true, false counts as
        // two.
        var (place, hops) = (guest.Owner.LocalPosition, rises.Zip(rises.Skip(1)).Count(pair => pair is (true, false)));

        Assert.True(start.X - place.X > 3);
        Assert.InRange(hops, 2, 5);
        tester.Host.Run(0.5);
        Assert.Equal(place, guest.Owner.LocalPosition);
    }
}
