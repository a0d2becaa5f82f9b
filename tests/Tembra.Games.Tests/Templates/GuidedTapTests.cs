/*
 * Runs tap games with varied play rules and checks scoring, giving up, wiggles, hints and what the
 * cards show. Each test describes its rules through Variant, and Guided puts that controller into
 * a bare game on the shared host. Unless a test turns the demonstration off, the game answers
 * challenge 1 itself and the taps begin in challenge 2, which is recorded as 1. Expected values
 * are strings of records and statuses, together with the lines heard in order.
 */
using Tembra.Headless;
using Tembra.Testing.App;
using static Tembra.Testing.App.BareGame;

namespace Tembra.Games.Tests.Templates;

public sealed class GuidedTapTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(Demonstration.RunsOn)]
    [InlineData(Demonstration.Jumps)]
    public void The_game_demonstrates_the_first_challenge_and_mistakes_fail_no_other(Demonstration demonstration)
    {
        var game = Guided(new Variant { Shown = demonstration });

        // Two mistakes and a right answer use up challenge 2, and the last tap answers challenge
        // 3. Both are passed at full marks, since fewer than three mistakes cost nothing.
        game.Tap(Wrong, Wrong, Right, Right);
        game.AwaitEnd();

        Assert.Equal(["intro", "question 1", "right 1", "question 2"], game.Heard.Take(4));
        Assert.Equal(("1:0:2 1:0:2 1:1:1 2:1:1", "1:Passed 2:Passed"), (game.Answers, game.Statuses));
        Assert.Equal("100%", game.Progress.percentage);
    }

    /// <summary>
    /// Each row gives the rule, the closing record, the status and the number of successes.
    /// PassedUnderChallenge numbers its record 2 while the status stays at 1. Skipped also reports
    /// Passed but counts no success, and only TimedOut reports Skip.
    /// </summary>
    public static TheoryData<GiveUpRule, string, string, int> Endings =>
        new()
        {
            { GiveUpRule.Passed, "1::", "1:Passed", 1 },
            { GiveUpRule.PassedUnderChallenge, "2::", "1:Passed", 1 },
            { GiveUpRule.Skipped, "1::", "1:Passed", 0 },
            { GiveUpRule.TimedOut, "1::", "1:Skip", 0 },
        };

    [Theory, MemberData(nameof(Endings))]
    public void The_third_wrong_answer_ends_the_challenge_by_its_rule_and_is_explained(
        GiveUpRule rule,
        string record,
        string status,
        int successes
    )
    {
        var game = Guided(new Variant { Ending = rule });

        game.Tap(Wrong, Wrong, Wrong);
        game.AwaitChallenge(3);

        // Skip(3) leaves out the introduction and the two lines of the demonstration. The third
        // mistake is answered with "skip 2" in place of another "wrong 2".
        Assert.Equal(["question 2", "wrong 2", "wrong 2", "skip 2"], game.Heard.Skip(3));
        Assert.Equal(($"1:0:2 1:0:2 1:0:2 {record}", status), (game.Answers, game.Statuses));
        Assert.Equal(successes, game.Game.successfullCompleteChallenges);
    }

    [Fact]
    public void Giving_up_the_demonstration_cannot_lift_the_score_past_full_marks()
    {
        var game = Guided(new Variant { Shown = Demonstration.None });

        // Without a demonstration the first challenge takes the taps itself: three mistakes give
        // it up, and the two right taps answer the remaining two challenges.
        game.Tap(Wrong, Wrong, Wrong, Right, Right);
        game.AwaitEnd();

        Assert.Equal("100%", game.Progress.percentage);
    }

    /// <summary>
    /// The bound is compared with the mistakes including the present one: with 3, the first two
    /// taps wiggle and the third does not, as 3 is not below 3. With 9, all three wiggle unless the
    /// moment is Never.
    /// </summary>
    [Theory]
    [InlineData(WiggleMoment.Never, 9, false, false)]
    [InlineData(WiggleMoment.BeforeScore, 3, true, false)]
    [InlineData(WiggleMoment.AfterScore, 9, true, true)]
    [InlineData(WiggleMoment.AfterScore, 3, true, false)]
    [InlineData(WiggleMoment.BeforeJump, 9, true, true)]
    [InlineData(WiggleMoment.AfterJump, 9, true, true)]
    [InlineData(WiggleMoment.AfterFollowUp, 9, true, true)]
    public void A_wrong_option_wiggles_by_its_rule_and_ends_upright(
        WiggleMoment moment,
        int below,
        bool first,
        bool third
    )
    {
        var game = Guided(
            new Variant { Wiggle = moment, WigglesBelow = below },
            game => game.Rules.shouldSkipAfter3WrongAns = false
        );

        // Taps and then looks 0.15 seconds later, while a wiggle would still be turning the card.
        // Every call is one more mistake, so the order of the calls below matters.
        bool Wiggles()
        {
            game.Tap(Wrong);
            host.Run(0.15);
            return game.Cards[Wrong].Rotation != 0;
        }

        Assert.Equal([first, first, third], [Wiggles(), Wiggles(), Wiggles()]);
        game.AwaitTurn();
        Assert.Equal(0, game.Cards[Wrong].Rotation);
    }

    [Fact]
    public void A_hint_rocks_until_the_right_answer_which_grows_until_the_next_challenge()
    {
        var game = Guided(new Variant { Hint = Right }, game => game.Effects.isMouseOverEffect = true);
        var card = game.Cards[Right];

        game.Tap(Wrong);
        game.AwaitTurn();
        // The hint is looked for only after a wait of 3.1 seconds from the start of the turn.
        host.Run(3.1);
        Assert.NotEqual(0, card.Rotation);
        game.Tap(Right);
        host.Run(0.5);
        // The right answer ends the rocking upright and leaves the card at 1.1 times its size,
        // which must last until the next challenge resets it.
        Assert.Equal((0, new Vector2(1.1f)), (card.Rotation, card.Scale));
        game.AwaitChallenge(3);

        Assert.Equal(Vector2.One, card.Scale);
    }

    [Fact]
    public void Cards_show_a_mark_for_the_right_answer_and_their_own_picture_in_each_challenge()
    {
        var cards = new Variant { Cheer = Cheer.Card };
        var game = Guided(
            cards,
            game =>
            {
                cards.birdOption = new SceneObject("Holder") { Active = false }.Add(new SpriteRenderer());
                foreach (var card in game.Cards)
                {
                    _ = new SceneObject("Mark", card) { Active = false };
                    // Each card gets one picture per challenge, so seeing only "Round 2" below
                    // proves that the pictures of the other rounds are hidden.
                    for (var round = 1; round <= Challenges; round++)
                        new SceneObject("Picture", card).ForRound(round);
                }
            }
        );
        string Shown(int card) =>
            string.Join(", ", game.Cards[card].Children.Where(child => child.Active).Select(child => child.Name));

        game.AwaitTurn();
        cards.ActivateDeactivateFrames();
        game.Tap(Right);
        Assert.Equal(("Mark, Round 2", "Round 2"), (Shown(Right), Shown(Wrong)));
        cards.DeactivateCorrectOption();
        host.Run(0.3);
        // The answered card gives way to the bird's holder, which was created inactive.
        Assert.Equal((false, true), (game.Cards[Right].Active, cards.birdOption!.Owner.Active));
    }

    private BareGame Guided(GuidedController controller, Action<BareGame>? arrange = null) =>
        new(
            host,
            controller,
            game =>
            {
                game.Rules.experianceSet = ExperianceGroup.GuidedPractice;
                game.Rules.isFirstOppTutorial = game.Rules.shouldSkipAfter3WrongAns = true;
                arrange?.Invoke(game);
            }
        );

    private sealed class Variant : GuidedController
    {
        public Demonstration Shown { get; init; }
        public GiveUpRule Ending { get; init; } = GiveUpRule.Passed;
        public WiggleMoment Wiggle { get; init; }
        /// <summary>
        /// The default sets no practical limit on how many mistakes may wiggle.
        /// </summary>
        public int WigglesBelow { get; init; } = int.MaxValue;
        public int? Hint { get; init; }
        public Cheer Cheer { get; init; } = Cheer.Plain | Cheer.Grow;

        /// <summary>
        /// Built on first read and then kept. Object initializers run after the constructor, so
        /// rules built during construction would miss the values that a test sets.
        /// </summary>
        public override PlayRules PlayRules =>
            field ??= PlayRules.Guided with
            {
                Cheer = Cheer,
                Demonstration = Shown,
                ThirdWrongAnswer = Ending,
                WrongWiggle = Wiggle,
                WigglesBelow = WigglesBelow,
                HintMoments = HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer,
                StopsWiggles = StopsWiggles.Hint,
                HintedOption = Hint,
            };
    }
}
