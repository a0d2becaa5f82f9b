/*
 * Checks tap games that frame the chosen option and rock the hinted one: how mistakes, penalties,
 * time-outs and taps on closed options are recorded, and when a picture moves. Tests play to a
 * challenge, tap through Answer and compare the record with the controller's state. Answer returns
 * only when the game awaits an answer again, so a tap that may finish a challenge is often made
 * directly, followed by a short run. Rocks detects movement by sampling the rotation, which itself
 * lets a little time pass.
 */
using Tembra.Games.Guided.Game520;
using Tembra.Games.Guided.Game596;
using Tembra.Games.Guided.Game599;
using Tembra.Games.Guided.Game610;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

public sealed class FramedGameTests
{
    /// <summary>
    /// Passed to RunUntil as its limit where feedback has to play out before the condition can
    /// hold.
    /// </summary>
    private const double LongestFeedback = 20;

    [Theory]
    [InlineData("GP_Game_553", false, "Passed")]
    [InlineData("GP_Game_553", true, "Failed")]
    [InlineData("GP_Game_532", true, "Failed")]
    public void Three_mistakes_give_a_challenge_up_as_passed_unless_they_carry_a_penalty(
        string scene,
        bool penalty,
        string status
    )
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(2);
        // The flag belongs to the current challenge, so it is set after the play to round 2.
        tester.Game.Challenge.guidedPracticeData.incorrectAnswerHasPenlty = penalty;

        for (var mistake = 0; mistake < 3; mistake++)
            Answer(tester, turn.Wrong!.Thing);

        // With a penalty the third mistake does not end the challenge, so it is still 2.
        // PlayToTurn(3) then finishes it, and its status can be read in either case.
        Assert.Equal(penalty ? 2 : 3, tester.Game.ChallengeId);
        tester.PlayToTurn(3);
        Assert.Equal(status, tester.Record.oppProgress[0].ChallengeStatus);
    }

    [Theory]
    [InlineData("GP_Game_547")]
    [InlineData("GP_Game_546")]
    [InlineData("GP_Game_514")]
    [InlineData("GP_Game_508")]
    [InlineData("GP_Game_538")]
    [InlineData("GP_Game_521")]
    [InlineData("GP_Game_573")]
    [InlineData("GP_Game_586")]
    [InlineData("GP_Game_584")]
    [InlineData("GP_Game_594")]
    [InlineData("GP_Game_581")]
    [InlineData("GP_Game_592")]
    public void The_hinted_answer_rocks_also_after_a_prompt_and_then_stands_still_in_a_green_frame(string scene)
    {
        using var tester = new Playtester(scene);
        var right = tester.PlayToTurn(2).Right.Thing;
        Assert.True(Rocks(tester, right));

        // A prompt may move the same picture, so the rocking is checked again once the prompt is
        // over.
        tester.Game.PlayHostPrompt();
        AwaitTurn(tester);
        Assert.True(Rocks(tester, right));

        tester.Tap(right);
        Assert.False(Rocks(tester, right));
        Assert.Contains("green", right.Children[0].Require<SpriteRenderer>().Sprite!.Name);
    }

    [Fact]
    public void A_time_out_in_a_rocking_game_records_one_empty_answer()
    {
        using var tester = new Playtester("GP_Game_514");
        tester.PlayToTurn(2);
        // With skipping off and both durations cut to one second, only the time-out can end the
        // challenge.
        var rules = tester.Game.Rules;
        (rules.shouldSkipAfter3WrongAns, rules.firstPromptDuration, rules.maxDurationForChallenge) = (false, 1, 1);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, LongestFeedback);

        Assert.Equal([""], Results(tester));
    }

    [Fact]
    public void A_worm_before_the_pond_is_no_answer_and_can_be_given_afterwards()
    {
        using var tester = new Playtester("GP_Game_520");
        tester.PlayToTurn(2);
        var game = (Override_GP_Game_520_ChallengeController)tester.Game;

        Answer(tester, game.opp2Worms);
        // The tap on the worms is ignored altogether: it adds neither an answer nor a mistake.
        Assert.Equal((0, 0), (Results(tester).Count(), game.wrongAnsGivenCount));

        Answer(tester, game.opp2Pond);
        Answer(tester, game.opp2Worms);
        tester.Host.Run(1);
        Assert.Equal(["1", "1"], Results(tester));
        // The worms must come to rest on their target, within 0.01 to allow for rounding at the
        // end of the move.
        Assert.Equal(
            0,
            Vector2.Distance(game.targetObject[1].TargetObjects[1].Position, game.opp2Worms.Position),
            0.01
        );
        Assert.False(Rocks(tester, game.opp2Worms));
        // The hint has moved on to the next thing to tap.
        Assert.True(Rocks(tester, game.opp2GreenWorms));
    }

    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(2, 0, true)]
    [InlineData(1, 2, false)]
    public void The_moose_is_content_with_water_and_either_plant(int first, int second, bool content)
    {
        using var tester = new Playtester("GP_Game_520");
        tester.PlayToTurn(3);
        // Index 0 is in both pairs that succeed, so it is the water; 1 and 2 are the plants, which
        // are not enough together.
        var needs = ((Override_GP_Game_520_ChallengeController)tester.Game).Opp3CorrectOptions;

        Answer(tester, needs[first]);
        // The second choice is only tapped, so that completion is read before the game moves on to
        // anything else.
        tester.Tap(needs[second]);
        tester.Host.Run(1);

        Assert.Equal(content, tester.Game.challengeCompleted);
    }

    [Theory]
    [InlineData(false, "Passed")]
    [InlineData(true, "Failed")]
    public void Where_each_mistake_counts_once_the_third_gives_up_even_with_a_penalty(bool penalty, string status)
    {
        using var tester = new Playtester("GP_Game_573");
        var turn = tester.PlayToTurn(2);
        tester.Game.Challenge.guidedPracticeData.incorrectAnswerHasPenlty = penalty;

        for (var mistake = 0; mistake < 3; mistake++)
            Answer(tester, turn.Wrong!.Thing);

        // Unlike in the first test, the third mistake leads to challenge 3 with or without the
        // penalty, which changes only the status.
        Assert.Equal((3, status), (tester.Game.ChallengeId, tester.Record.oppProgress[0].ChallengeStatus));
    }

    [Theory]
    [InlineData("GP_Game_609", 3)]
    [InlineData("GP_Game_599", 1)]
    public void An_option_that_is_out_of_play_takes_no_tap_until_the_next_challenge(string scene, int place)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        // The answers are counted before the tap, since playing to this round has already recorded
        // some.
        var (option, answers) = (tester.Game.OptionObject(place), Results(tester).Count());

        tester.Tap(option);
        Assert.Equal(answers, Results(tester).Count());

        tester.PlayToTurn(3);
        tester.Tap(option);
        // In the next challenge the same place is open: the tap sets the answer id and the game
        // stops awaiting an answer.
        Assert.True(tester.Game.ansId == place && !tester.Course.AwaitsAnswer);
    }

    [Fact]
    public void Of_two_right_pots_both_grow_a_flower_but_only_the_second_is_an_answer()
    {
        using var tester = new Playtester("GP_Game_599");
        tester.PlayToTurn(3);
        var game = (Override_GP_Game_599_ChallengeController)tester.Game;

        Answer(tester, game.OptionObject(3));
        Answer(tester, game.OptionObject(3));
        // Tapping option 3 twice leaves the count at 2 and the challenge open. Only option 2
        // brings the third answer and completes it.
        Assert.Equal((2, false), (Results(tester).Count(), game.challengeCompleted));

        tester.Tap(game.OptionObject(2));
        tester.Host.Run(1);
        Assert.Equal((3, true), (Results(tester).Count(), game.challengeCompleted));
        Assert.All(
            [game.thirdPotAnimator, game.fourthPotAnimator],
            pot => Assert.Equal("GrowFlower", pot.CurrentState)
        );
    }

    [Fact]
    public void The_grown_ups_come_to_the_playground_even_when_their_challenge_is_given_up()
    {
        using var tester = new Playtester("GP_Game_596");
        var wrong = tester.PlayToTurn(3).Wrong!.Thing;
        var grownUps = (
            (Override_GP_Game_596_ChallengeController)tester.Game
        ).ThirdOppCorrectAnswer.Require<SpriteRenderer>();

        Answer(tester, wrong);
        Answer(tester, wrong);
        // Two mistakes must not reveal the grown-ups yet; the third gives the challenge up, and
        // they then have to fade in fully.
        Assert.Equal(0, grownUps.Alpha);

        tester.Tap(wrong);
        tester.Host.RunUntil(() => grownUps.Alpha == 1, within: 20);
    }

    [Fact]
    public void The_gems_that_are_left_to_count_are_as_many_as_the_answer_and_rock_from_press_to_press()
    {
        using var tester = new Playtester("GP_Game_610");
        tester.PlayToTurn(2);
        var game = (Override_GP_Game_610_ChallengeController)tester.Game;
        var (second, third) = (game.challenges[1], game.challenges[2]);
        // As many gems are dimmed below as lie under the cave, so those left bright match the
        // answer.
        Assert.Equal(second.UnderneathCave.Count, second.Below.Count(IsDim));

        var (right, gem) = (tester.PlayToTurn(3).Right.Thing, third.Below[^1]);
        // Each press toggles the gem: the first starts the rocking, the second stops it, the third
        // starts it again.
        foreach (var rocks in (bool[])[true, false, true])
        {
            tester.Tap(gem);
            Assert.Equal(rocks, Rocks(tester, gem));
        }

        tester.Tap(right);
        tester.Host.Run(0.5);
        // The right answer must also stop a gem that was left rocking.
        Assert.False(Rocks(tester, gem));
        Assert.Equal(third.InCave.Count - 1, third.Below.Count(IsDim));

        static bool IsDim(SceneObject gem) => gem.Require<SpriteRenderer>().Alpha < 0.5f;
    }

    /// <summary>
    /// The first value of an answer is "1" for right, "0" for wrong and empty for a time-out. The
    /// query is lazy, so a count reflects the record at the moment it is taken.
    /// </summary>
    private static IEnumerable<string> Results(Playtester tester) =>
        tester.Record.queAnsData.Select(answer => answer.Values[0]);

    /// <summary>
    /// Use this only where the game will ask again within the limit, because it waits for the next
    /// turn.
    /// </summary>
    private static void Answer(Playtester tester, SceneObject option)
    {
        tester.Tap(option);
        AwaitTurn(tester);
    }

    private static void AwaitTurn(Playtester tester)
    {
        // The first wait gives the tap or prompt time to end the current turn; without it the
        // condition could hold at once. The last wait lets movement begin or settle.
        tester.Host.Run(0.3);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, LongestFeedback);
        tester.Host.Run(0.6);
    }

    private static bool Rocks(Playtester tester, SceneObject thing)
    {
        tester.Host.Run(0.1);
        var before = thing.Rotation;
        tester.Host.Run(0.1);
        // A rocking thing passes through zero, so one sample could miss it. Two samples 0.1
        // seconds apart must both be exactly 0 for it to count as still.
        return before != 0 || thing.Rotation != 0;
    }
}
