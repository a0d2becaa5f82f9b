/*
 * Plays a bare tap game through a headless host and checks what it records, says and shows. Each
 * test may adjust the rules through the arrange callback before play begins, then taps cards by
 * index and waits for a turn, a challenge or the end. The results are compared as compact strings:
 * Answers holds challenge, correctness and one-based card number, Statuses holds one verdict per
 * challenge, and Heard lists the spoken sections in order. The host belongs to the test instance
 * and is disposed with it.
 */
using Tembra.Headless;
using Tembra.Testing.App;
using static Tembra.Testing.App.BareGame;

namespace Tembra.App.Tests.Framework;

public sealed class TapChallengeTests : IDisposable
{
    private readonly TestHost host = new();

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Challenge 2 is answered wrongly and then rightly, so its answers read 2:0:2 and 2:1:1, yet
    /// it still counts as failed. Two clean challenges out of three give 66.67 percent, which is
    /// cut to 66, and the game as a whole fails.
    /// </summary>
    [Fact]
    public void A_game_is_scored_by_the_challenges_answered_without_a_mistake()
    {
        var game = new BareGame(host);

        game.Tap(Right, Wrong, Right, Right);
        game.AwaitEnd();

        Assert.Equal("1:1:1 2:0:2 2:1:1 3:1:1", game.Answers);
        Assert.Equal("1:Passed 2:Failed 3:Passed", game.Statuses);
        Assert.Equal(
            ("CoreGame_English_7", "66%", "Failed"),
            (game.Progress.gameID, game.Progress.percentage, game.Progress.gameStatus)
        );
        var session = GameDataController.Instance!.gameRawData;
        Assert.Equal((66, 3), (session.sessions.percent, session.progressData.oppProgress.Count));
        Assert.Equal(
            ["TouchBegan", "TouchMoved", "TouchEnded"],
            session.progressData.eventData.Take(3).Select(touch => touch.Name)
        );

        // Finishing the end animation after the end has been awaited must not change the score.
        game.Game.EndGameAnimFinished();
        Assert.Equal("66%", game.Progress.percentage);
    }

    /// <summary>
    /// The first Wrong and Right are used up by the demonstration and leave no answer behind. The
    /// two remaining taps are recorded as challenges 1 and 2, so the numbering starts after the
    /// demonstration and the score is 100% of two.
    /// </summary>
    [Fact]
    public void A_demonstration_is_neither_recorded_nor_counted()
    {
        var game = new BareGame(host, arrange: game => game.Rules.isFirstOppTutorial = true);

        game.Tap(Wrong, Right, Right, Right);
        game.AwaitEnd();

        Assert.Equal(("1:1:1 2:1:1", "1:Passed 2:Passed"), (game.Answers, game.Statuses));
        Assert.Equal(("100%", "Passed"), (game.Progress.percentage, game.Progress.gameStatus));
    }

    /// <summary>
    /// Both actions sound the same to the child and differ only in the status recorded. A timed-out
    /// challenge still gets an answer entry, "1::", with correctness and card left blank.
    /// </summary>
    [Theory]
    [InlineData(TimeoutCategory.Skip, "prompt 1,skip 1", "1:Skip")]
    [InlineData(TimeoutCategory.AutoComplete, "prompt 1,skip 1", "1:AutoComplete")]
    public void An_idle_child_is_prompted_once_and_then_timed_out(
        TimeoutCategory action,
        string sections,
        string status
    )
    {
        var game = new BareGame(host, arrange: game => game.Rules.timeoutType = action);
        game.AwaitTurn();
        // Forgets the introduction and the question, so that only what silence brings about is
        // compared.
        game.Heard.Clear();

        // At 5.9 seconds nothing may be playing yet. After 11 more, 16.9 in all, the timeout must
        // still not have recorded its blank answer.
        host.Run(5.9);
        Assert.False(game.Rig.Timeline.IsPlaying);
        host.Run(11);
        Assert.Empty(game.Answers);
        game.AwaitChallenge(2);

        Assert.Equal((sections, "1::", status), (string.Join(',', game.Heard), game.Answers, game.Statuses));
    }

    /// <summary>
    /// In the second case the timeout is Skip, but skipping after three wrong answers is switched
    /// on as well, and silence then no longer skips. Thirty seconds bring four prompts and the game
    /// is still on challenge 1.
    /// </summary>
    [Theory]
    [InlineData(TimeoutCategory.NoTimeout, false)]
    [InlineData(TimeoutCategory.Skip, true)]
    public void Some_games_only_ever_repeat_the_prompt(TimeoutCategory action, bool skipsAfterThree)
    {
        var game = new BareGame(
            host,
            arrange: game => (game.Rules.timeoutType, game.Rules.shouldSkipAfter3WrongAns) = (action, skipsAfterThree)
        );
        game.AwaitTurn();

        host.Run(30);

        Assert.Equal((4, 1), (game.Heard.Count(section => section == "prompt 1"), game.Game.currentChallengeId));
    }

    /// <summary>
    /// The first two mistakes are each followed by "wrong 1", while the third goes straight to
    /// "skip 1". The third tap is still recorded, as 1:0:3 for card index 2, and the skip adds the
    /// blank entry 1:: after it.
    /// </summary>
    [Fact]
    public void The_third_wrong_answer_skips_the_challenge_without_its_feedback()
    {
        var game = new BareGame(host, arrange: game => game.Rules.shouldSkipAfter3WrongAns = true);

        game.Tap(Wrong, Wrong, 2);
        game.AwaitChallenge(2);

        Assert.Equal(["intro", "question 1", "wrong 1", "wrong 1", "skip 1"], game.Heard);
        Assert.Equal(("1:0:2 1:0:2 1:0:3 1::", "1:Skip"), (game.Answers, game.Statuses));
        Assert.Equal(0, game.Game.successfullCompleteChallenges);
    }

    /// <summary>
    /// The same two taps are judged by the controller's PlayRules: with the forgiving controller a
    /// right answer after a mistake passes, and with the default one the challenge stays failed.
    /// </summary>
    [Theory]
    [InlineData(true, "1:Passed")]
    [InlineData(false, "1:Failed")]
    public void A_mistake_is_held_against_the_child_unless_the_game_forgives(bool forgives, string status)
    {
        var game = new BareGame(host, forgives ? new Forgiving() : null);

        game.Tap(Wrong, Right);
        game.AwaitChallenge(2);

        Assert.Equal(status, game.Statuses);
    }

    /// <summary>
    /// One wrong tap is enough to reach challenge 2, without a second try. The front avatar must be
    /// active straight after the tap, yet the status is still recorded as failed.
    /// </summary>
    [Fact]
    public void A_check_up_cheers_a_wrong_answer_and_moves_on()
    {
        var game = new BareGame(host, arrange: game => game.Rules.experianceSet = ExperianceGroup.EntryExit);

        game.Tap(Wrong);
        Assert.True(game.Rules.avatarFront!.Active);
        game.AwaitChallenge(2);

        Assert.Equal(("1:0:2", "1:Failed"), (game.Answers, game.Statuses));
    }

    [Fact]
    public void A_challenge_with_two_right_answers_waits_for_both_and_hides_the_one_that_does_not_stay()
    {
        var game = new BareGame(
            host,
            arrange: game =>
            {
                var options = game.Controller.challengeInfoHolder[0].optionInfoHolder;
                // Giving card 2 the data of the right card makes a challenge with two right
                // answers.
                options[2].interactionOptionData = options[Right].interactionOptionData;
                options[Right].interactionOptionData.shouldStayVisible = false;
                game.Rules.isSpecialAnimAfterChallenge = true;
            }
        );

        game.Tap(Right);
        // The card is still visible just after the tap and is hidden only by the next turn. The
        // success count stays at 0 until the second right answer is given.
        Assert.True(game.Cards[Right].Active);
        game.AwaitTurn();
        Assert.Equal((false, 0), (game.Cards[Right].Active, game.Game.successfullCompleteChallenges));
        game.Tap(2);
        game.AwaitChallenge(2);
        game.AwaitTurn();

        Assert.Contains("special 1", game.Heard);
        // The hidden card has to be active again for the next challenge.
        Assert.Equal(("1:Passed", true), (game.Statuses, game.Cards[Right].Active));
    }

    [Fact]
    public void The_host_repeats_the_prompt_twice_a_challenge_and_never_while_speaking()
    {
        var game = new BareGame(host);
        // These two taps come while the introduction is still being spoken, so neither may count:
        // no prompt is added and no answer recorded.
        host.Tap("Host");
        host.Tap(game.Cards[Right]);

        // Three taps, each made on the child's turn, yield just two prompts, which shows the limit
        // for one challenge.
        for (int tap = 0; tap < 3; tap++)
        {
            game.AwaitTurn();
            host.Tap("Host");
        }
        host.Run(2);

        Assert.Equal(["intro", "question 1", "prompt 1", "prompt 1"], game.Heard);
        Assert.Empty(game.Answers);
    }

    [Fact]
    public void A_wrong_answer_fades_and_comes_back_after_its_feedback()
    {
        var game = new BareGame(host);
        var picture = game.Cards[Wrong].Require<SpriteRenderer>();

        game.Tap(Wrong);
        // Half a second is enough for the fade to settle at 0.4. The picture is measured again 0.4
        // seconds into the next turn, when it must be fully opaque.
        host.Run(0.5);
        Assert.Equal(0.4f, picture.Alpha);
        game.AwaitTurn();
        host.Run(0.4);

        Assert.Equal(1, picture.Alpha);
    }

    private sealed class Forgiving : ChallengeController
    {
        public override PlayRules PlayRules => PlayRules.Forgiving;
    }
}
