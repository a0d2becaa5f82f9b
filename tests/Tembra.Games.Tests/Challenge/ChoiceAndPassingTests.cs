/*
 * Covers games answered by choosing, and games in which the thing asked about moves past or time
 * closes the round. Typically a test plays to a turn, taps or drags at a critical moment, and
 * reads the answer string, the status or the timeline. An entry in that string is a result, 1 or
 * 0, and the option's number counted from one, so option index 2 shows up as 3. Some taps go
 * through the host directly, in order to act without waiting for the game to be ready.
 */
using Tembra.Games.Challenge.EquationBoxes;
using Tembra.Games.Challenge.Game448;
using Tembra.Games.Challenge.Game467;
using Tembra.Games.Challenge.Game937;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class ChoiceAndPassingTests
{
    /// <summary>
    /// The same second pick is wrong or right depending on the first: option 2 fails after option 1
    /// but passes after option 3. In the other game option 5 rules out option 0 and leaves option 3
    /// open.
    /// </summary>
    [Theory]
    [InlineData("Game_432", 1, 2, "1:2 0:3")]
    [InlineData("Game_432", 3, 2, "1:4 1:3")]
    [InlineData("Game_434", 5, 0, "1:6 0:1")]
    [InlineData("Game_434", 5, 3, "1:6 1:4")]
    public void A_pick_in_the_last_challenge_rules_out_its_partner_only(
        string scene,
        int first,
        int second,
        string records
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(5);

        tester.Tap(tester.Game.OptionObject(first));
        tester.AwaitTurn();
        tester.Tap(tester.Game.OptionObject(second));
        tester.Host.Run(0.5);

        // Four earlier rounds have left their answers in front, so only the last two entries are
        // compared.
        Assert.EndsWith(records, tester.Answers);
    }

    [Fact]
    public void Two_fruits_tapped_in_a_hurry_do_not_fill_the_plate()
    {
        using var tester = new Playtester("Game_434");
        tester.PlayToTurn(5);

        // Options 0 and 5 exclude each other. Tapping both without a pause must still leave one of
        // them counted as wrong and the round open, as two right fruits are needed.
        tester.Host.Tap(tester.Game.OptionObject(0));
        tester.Host.Tap(tester.Game.OptionObject(5));
        tester.AwaitTurn();

        Assert.Equal((5, 1), (tester.Game.ChallengeId, tester.Game.wrongAnsGivenCount));
        Assert.False(tester.Game.challengeCompleted);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_choice_in_a_story_selects_the_section_that_tells_on(int option)
    {
        using var tester = new Playtester("Game_438");
        tester.PlayToTurn(1);
        var (timeline, times) = (tester.Game.timeLineControllerInstance.playableDirector, tester.Game.Times);
        // The order matters: the index of a section is the option that leads to it.
        double[] branches = [times.challengeSpecialAnimTime, times.challangeSkiptTime];

        tester.Tap(tester.Game.OptionObject(option));
        // Stops at either section, so that a jump to the wrong one ends the wait and is caught by
        // the comparison below.
        tester.Host.RunUntil(() => branches.Any(start => Math.Abs(timeline.Time - start) < 1), within: 20);

        Assert.Equal(branches[option], timeline.Time, tolerance: 1);
    }

    [Fact]
    public void An_asteroid_answered_at_the_last_moment_is_not_skipped_as_well()
    {
        using var tester = new Playtester("Game_467");
        var right = tester.PlayToTurn(1).Right.Thing;
        var asteroid = ((Game_467ChallengeController)tester.Game).opportunityAsteroid[0];
        // Lets the asteroid drift far to the left, so that the answer falls shortly before it
        // would be passed over. A single record afterwards shows that the answer and the skip were
        // not both written.
        tester.Host.RunUntil(() => asteroid.Position.X < -4.2f, within: 20);

        tester.Tap(right);
        tester.Host.RunUntil(() => tester.Game.ChallengeId > 1, within: 20);

        Assert.Equal("Passed", Assert.Single(tester.Record.oppProgress).ChallengeStatus);
    }

    [Theory]
    [InlineData("Game_464")]
    [InlineData("Game_467")]
    public void What_passes_unanswered_is_recorded_as_skipped(string scene)
    {
        using var tester = new Playtester(scene, Style.Idle);

        tester.PlayUntil(() => tester.Game.ChallengeId == 2);

        Assert.Equal((":", "Skip"), (tester.Answers, tester.Record.oppProgress.Single().ChallengeStatus));
    }

    [Fact]
    public void A_stone_tapped_after_time_is_up_does_not_keep_the_game_from_ending()
    {
        using var tester = new Playtester("Game_448");
        tester.PlayUntil(() => tester.IsEnding);
        var hunt = World.Find<G_44_EndGameFlowManager>()!;
        tester.Host.RunUntil(() => hunt.hasGameEnded, within: 40);

        tester.Tap(hunt.endGameObjs[0]);
        // The percentage is empty until the game has been closed, so a filled one shows that the
        // late tap did not hold the ending up.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 15);

        Assert.Equal("100%", tester.Record.percentage);
    }

    /// <summary>
    /// In the sum, numbers 1 and 0 may change places and all three boxes stay filled. Using number
    /// 0 twice makes only the second box wrong, so two stay. Where the order counts, as in the last
    /// case, the exchange makes both wrong and just the third box keeps its number.
    /// </summary>
    [Theory]
    [InlineData("Game_483", 1, 0, "1:1", 3)]
    [InlineData("Game_483", 0, 0, "0:1", 2)]
    [InlineData("Game_484", 1, 0, "0:1", 1)]
    public void Only_a_sum_may_be_turned_round_and_only_wrong_boxes_are_emptied(
        string scene,
        int first,
        int second,
        string record,
        int boxesLeft
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        var (board, turns) = (((EquationController)tester.Game).board, World.Find<AnswerKey>()!.Rounds[0]);

        // The numbers come from the answer key, where turn n holds the one that belongs in box n;
        // the 2 at the end keeps the third box right in each case.
        foreach (var (number, box) in ((int[])[first, second, 2]).Zip(board.answerBoxGameObject))
            tester.Drag(turns[number].Right.Thing, box.Position);
        tester.Tap(board.greenButton);

        Assert.Equal(
            (record, boxesLeft),
            (tester.Answers, board.answerBox.Count(box => box.Picture().Sprite is not null))
        );
    }

    [Fact]
    public void A_number_dragged_out_of_its_box_disables_the_green_button()
    {
        using var tester = new Playtester("Game_484");
        var game = (EquationController)tester.Game;
        tester.PlayUntil(() => game.enableGreenButton);

        // Drags the number out of the filled box itself and drops it away from the board. The
        // button was ready before, so an empty answer string shows that it was switched off again.
        tester.Drag(game.board.answerBox[1], new Vector2(5, 3));
        tester.Tap(game.board.greenButton);

        Assert.Equal("", tester.Answers);
    }

    [Fact]
    public void The_soup_handed_in_too_early_is_a_mistake_and_digits_put_back_can_be_found_again()
    {
        using var tester = new Playtester("Game_937");
        var (game, digit) = ((NumeralWriting_3)tester.Game, tester.PlayToTurn(1).Right.Thing);
        tester.Tap(digit);
        tester.AwaitTurn();

        // Only one digit has been found, so handing in now gives the 0.
        tester.Tap(game.OptionObject(0));
        tester.AwaitTurn();
        // Puts the digits back, the one already found included. The player must be able to find
        // them again and finish the round, which gives the 1.
        game.ResetDigits();
        tester.PlayUntil(() => game.ChallengeId == 2);

        Assert.Equal("0:1 1:1", tester.Answers);
    }
}
