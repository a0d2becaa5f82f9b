/*
 * Checks what ends up in a game's record: the status of each round, the percentage and the answers
 * noted along the way. A test makes chosen mistakes or leaves time to run out, and mostly lets the
 * tester play the rest rightly, so that the score depends on those mistakes alone. Several games
 * count in their own way, with rounds that share a point or cost nothing, and the expected figures
 * pin that down. Many of the records are read only after PlayToEnd, since the percentage is filled
 * in late.
 */
using Tembra.Games.Challenge.Game134;
using Tembra.Games.Challenge.Game558;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class ScoreTests
{
    /// <summary>
    /// The first round gets a wrong answer, the second is left alone until the third begins, and
    /// the rest is played rightly. That gives Failed, Skip and three times Passed.
    /// </summary>
    [Fact]
    public void The_button_game_records_one_outcome_for_each_round()
    {
        using var tester = new Playtester("Game_228");
        tester.Tap(tester.PlayToTurn(1).Wrong!.Thing);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 50);
        Assert.Equal(
            ["Failed", "Skip", "Passed", "Passed", "Passed"],
            tester.PlayToEnd().Record.oppProgress.Select(round => round.ChallengeStatus)
        );
    }

    /// <summary>
    /// The records stand in the order in which the cards were answered, not by card number, so
    /// picking from the last gives 6 down to 1. The check before each pick shows that the game
    /// doesn't end early just because the last card is done.
    /// </summary>
    [Fact]
    public void Cards_picked_from_last_to_first_end_the_game_only_once_all_are_answered()
    {
        using var tester = new Playtester("Game_558");
        var game = (Game_558_ChallengeController)tester.Game;

        foreach (var card in Enumerable.Reverse(game.opCards))
        {
            tester.AwaitTurn();
            Assert.False(tester.IsEnding);
            tester.Tap(card.Owner);
            tester.AwaitTurn();
            tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        }

        var record = tester.PlayToEnd().Record;
        Assert.Equal([6, 5, 4, 3, 2, 1], record.oppProgress.Select(challenge => challenge.ChallangeID));
        Assert.Equal("100%", record.percentage);
    }

    /// <summary>
    /// Card 0 is answered wrongly, then card 1 rightly, then card 0 again and rightly. Card 1 is
    /// finished first and so stands first as Passed; card 0 follows and is still Failed.
    /// </summary>
    [Fact]
    public void A_mistake_stays_with_its_card()
    {
        using var tester = new Playtester("Game_558");
        var game = (Game_558_ChallengeController)tester.Game;
        Pick(0);
        tester.Tap(game.OptionObject(tester.OptionsThatAre(right: false)[0]));
        foreach (var card in (int[])[1, 0])
        {
            Pick(card);
            tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        }
        tester.AwaitTurn();

        Assert.Equal(["Passed", "Failed"], tester.Record.oppProgress.Select(challenge => challenge.ChallengeStatus));

        void Pick(int card)
        {
            tester.AwaitTurn();
            tester.Tap(game.opCards[card].Owner);
            tester.AwaitTurn();
        }
    }

    /// <summary>
    /// The percentages are what seven and six eighths come to, with the half of 87.5 dropped. The
    /// step from Passed to Failed lies between them.
    /// </summary>
    [Theory]
    [InlineData(7, "Passed", "87%")]
    [InlineData(6, "Failed", "75%")]
    public void What_is_tidied_when_time_runs_out_decides_the_result(int tidied, string status, string percentage)
    {
        using var tester = new Playtester("Game_583");
        tester.Game.Rules.maxDurationForChallenge = 40;
        // The tester stops at the wanted count and does nothing more, so the 40 seconds set above
        // run out on a half-tidied room.
        tester.PlayUntil(() => tester.Game.correctAnsGivenForCurrentChallenge == tidied);

        tester.Host.RunUntil(() => tester.IsOver, within: 80);

        Assert.Equal(status, Assert.Single(tester.Record.oppProgress).ChallengeStatus);
        Assert.Equal(percentage, tester.Record.percentage);
    }

    /// <summary>
    /// One wrong drop leaves 80 and two leave 60, which is no longer a pass. Six would take off
    /// more than there is, and the score stays at 0.
    /// </summary>
    [Theory]
    [InlineData(1, "80%", "Passed")]
    [InlineData(2, "60%", "Failed")]
    [InlineData(6, "0%", "Failed")]
    public void Every_wrong_drop_of_the_magnet_game_costs_a_fifth(int drops, string score, string status)
    {
        using var tester = new Playtester("Game_134");
        tester.PlayToTurn(1);
        // The magnet's own time limit is put out of reach, so that only the wrong drops can cost
        // anything.
        World.Find<Game134_MagnetManager>()!.maxDurationForMagnetToMove = int.MaxValue;

        for (var drop = 0; drop < drops; drop++)
        {
            tester.Drag(
                tester.OptionsThatAre(false)[0],
                tester.Game.Options[0].targetObjData[0].targetObject!.Position
            );
            tester.AwaitTurn();
        }

        var record = tester.PlayToEnd().Record;
        Assert.Equal((score, status), (record.percentage, record.gameStatus));
    }

    /// <summary>
    /// A mistake in round 1 costs a fifth, and one in round 2 on top of it costs nothing more.
    /// Mistakes in rounds 2 and 3 fall under two points and leave 60.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1 }, "80%")]
    [InlineData(new[] { 1, 2 }, "80%")]
    [InlineData(new[] { 2, 3 }, "60%")]
    public void The_first_two_changes_share_one_point(int[] missed, string score)
    {
        using var tester = new Playtester("Game_066");
        foreach (var round in missed)
            tester.Tap(tester.PlayToTurn(round).Wrong!.Thing);

        Assert.Equal(score, tester.PlayToEnd().Record.percentage);
    }

    /// <summary>
    /// Four drags follow each other at a tenth of a second, with no wait for a turn. All four must
    /// be noted as answers of round 1 in that order, though they make up a single point.
    /// </summary>
    [Fact]
    public void Moving_in_all_four_animals_at_speed_earns_one_point_and_ends_the_game()
    {
        using var tester = new Playtester("Game_069");
        tester.PlayToTurn(1);

        foreach (var animal in tester.Game.Options)
        {
            tester.Host.Drag(
                Camera.WorldToStage(animal.interactionObject.Require<Collider>().Bounds.Center),
                Camera.WorldToStage(animal.targetObjData[0].targetObject!.Position)
            );
            tester.Host.Run(0.1);
        }
        // The percentage is empty until the game has ended, so this wait also shows that it does
        // end.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 30);

        Assert.Equal(("100%", "1:1 1:2 1:3 1:4"), (tester.Record.percentage, tester.Answers));
    }

    /// <summary>
    /// The options can already be clicked while the timeline is still running. Without the check
    /// that it isn't paused, the test could pass on an answer given after the question.
    /// </summary>
    [Fact]
    public void An_answer_given_while_the_question_plays_counts()
    {
        using var tester = new Playtester("Game_418");
        tester.PlayUntil(() => tester.Game.ChallengeId == 1 && StaticGameValues.CanClickGameOptions);
        Assert.False(tester.Game.timeLineControllerInstance.isTimelinePaused);

        tester.Tap(tester.Game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 20);

        Assert.Equal(1, tester.Game.uniGameControllerInstance.successfullCompleteChallenges);
    }

    /// <summary>
    /// The record is looked for on both sides of the given time. For 3.28 there must be nothing
    /// after 2.98 seconds and an answer by 3.48.
    /// </summary>
    [Theory]
    [InlineData("Game_234", 1)]
    [InlineData("Game_316", 3.28)]
    public void A_right_answer_is_recorded_once_its_show_is_over(string scene, double seconds)
    {
        using var tester = new Playtester(scene);
        tester.Host.TapAt(Camera.WorldToStage(tester.PlayToTurn(round: 1).Right.Grip));
        tester.Host.Run(seconds - 0.3);
        Assert.Empty(tester.Answers);

        tester.Host.Run(0.5);
        Assert.StartsWith("1:", tester.Answers);
    }

    /// <summary>
    /// Two rounds are answered wrongly, and the score tells which of them count. In Game_356 round
    /// 4 costs nothing and round 1 a fifth; in Game_357 only round 2 costs, a quarter; in Game_358
    /// both do.
    /// </summary>
    [Theory]
    [InlineData("Game_356", 2, 4, "100%")]
    [InlineData("Game_356", 1, 4, "80%")]
    [InlineData("Game_357", 1, 6, "100%")]
    [InlineData("Game_357", 2, 6, "75%")]
    [InlineData("Game_358", 2, 4, "60%")]
    public void Some_questions_on_a_story_are_no_part_of_the_score(string scene, int first, int second, string score)
    {
        using var tester = new Playtester(scene);
        foreach (var round in (int[])[first, second])
        {
            // A round may open with a turn that has no wrong answer, so the wait is for one that
            // does.
            tester.PlayUntil(() => tester.Game.ChallengeId == round && tester.OpenTurn?.Wrong is not null);
            tester.Tap(tester.OpenTurn!.Wrong!.Thing);
        }

        Assert.Equal(score, tester.PlayToEnd().Record.percentage);
    }

    /// <summary>
    /// The answer is filed under the number of the round in which it was given, and the newest
    /// entry is the one that is looked at.
    /// </summary>
    [Fact]
    public void A_row_that_is_too_short_is_recorded_under_its_own_challenge()
    {
        using var tester = new Playtester("GP_Game_211");

        tester.Touch(tester.PlayToTurn(round: 3).Wrong!.Thing);

        Assert.Equal("QuestionAnswer_3", tester.Record.queAnsData[^1].Name);
    }
}
