using Tembra.Games.Guided.Game520;
using Tembra.Testing.App.Playtesting;

namespace Tembra.Games.Tests.Guided;

public sealed class FramedGameTests
{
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
        tester.Game.Challenge.guidedPracticeData.incorrectAnswerHasPenlty = penalty;

        for (var mistake = 0; mistake < 3; mistake++)
            Answer(tester, turn.Wrong!.Thing);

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
    public void The_hinted_answer_rocks_also_after_a_prompt_and_then_stands_still_in_a_green_frame(string scene)
    {
        using var tester = new Playtester(scene);
        var right = tester.PlayToTurn(2).Right.Thing;
        Assert.True(Rocks(tester, right));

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
        Assert.Equal((0, 0), (Results(tester).Count(), game.wrongAnsGivenCount));

        Answer(tester, game.opp2Pond);
        Answer(tester, game.opp2Worms);
        tester.Host.Run(1);
        Assert.Equal(["1", "1"], Results(tester));
        Assert.Equal(
            0,
            Vector2.Distance(game.targetObject[1].TargetObjects[1].Position, game.opp2Worms.Position),
            0.01
        );
        Assert.False(Rocks(tester, game.opp2Worms));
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
        var needs = ((Override_GP_Game_520_ChallengeController)tester.Game).Opp3CorrectOptions;

        Answer(tester, needs[first]);
        tester.Tap(needs[second]);
        tester.Host.Run(1);

        Assert.Equal(content, tester.Game.challengeCompleted);
    }

    private static IEnumerable<string> Results(Playtester tester) =>
        tester.Record.queAnsData.Select(answer => answer.Values[0]);

    private static void Answer(Playtester tester, SceneObject option)
    {
        tester.Tap(option);
        AwaitTurn(tester);
    }

    private static void AwaitTurn(Playtester tester)
    {
        tester.Host.Run(0.3);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, LongestFeedback);
        tester.Host.Run(0.6);
    }

    private static bool Rocks(Playtester tester, SceneObject thing)
    {
        tester.Host.Run(0.1);
        var before = thing.Rotation;
        tester.Host.Run(0.1);
        return before != 0 || thing.Rotation != 0;
    }
}
