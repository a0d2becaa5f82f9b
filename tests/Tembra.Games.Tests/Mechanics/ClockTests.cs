/*
 * Checks scenes in which a time is written digit by digit or a watch is shown. The tests fill
 * boxes by tapping or dragging digits, hand the time in with the green button, and look at which
 * boxes keep their digit, what is recorded and which reminder is spoken. Each test has its own
 * playtester and starts from a given round.
 */
using Tembra.Games.Challenge.Game603;
using Tembra.Games.Guided.Game602;
using Tembra.Games.Guided.Game603;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class ClockTests
{
    [Fact]
    public void A_wrong_time_keeps_its_right_digits_and_leaves_every_emptied_box_to_the_keyboard()
    {
        using var tester = new Playtester("Game_603");
        tester.PlayToTurn(1);
        var game = (Override_Game_603_ChallengeController)tester.Game;
        void Write(params int[] digits) => Array.ForEach(digits, digit => tester.Tap(game.OptionObject(digit)));

        // Only the middle digit is right, so after handing in, the first and last box must be
        // empty and the middle one filled.
        Write(9, game.Boxes[1].correctNumber, 9);
        tester.Tap(game.greenButtton);
        tester.AwaitTurn();

        Assert.Equal([false, true, false], game.Boxes.Select(box => box.IsFilled));
        Assert.Contains(game.Boxes[2].highlightingObj, game.overrideGame603Key.Graph.Objects);
        Assert.False(game.greenButtton.Require<Collider>().Enabled);

        Write(game.Boxes[0].correctNumber, 8);
        // The last box is chosen by a tap before its right digit is written, so it can be
        // corrected before the time is handed in.
        tester.Tap(game.Boxes[2].numbersActivate);
        Write(game.Boxes[2].correctNumber);
        tester.Tap(game.greenButtton);

        Assert.Equal("0:1 1:1", tester.Answers);
    }

    [Fact]
    public void A_time_that_the_game_hands_in_itself_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_603");

        tester.PlayToTurn(2);

        Assert.Empty(tester.Record.queAnsData);
        // Turn 2 is open, so the first round is over, yet it must count neither as an answer nor
        // as a completed challenge.
        Assert.Equal(0, World.Find<GameController>()!.successfullCompleteChallenges);
    }

    [Theory]
    [InlineData("Look at the hands.")]
    [InlineData("You write the minutes.", 0)]
    [InlineData("Look at the hands.", 1, 2)]
    [InlineData("Press the green button when you are done.", 0, 1, 2)]
    public void A_child_who_pauses_is_asked_for_what_is_not_yet_written(string reminder, params int[] boxes)
    {
        using var tester = Playing.At("GP_Game_603", 3, out Override_GP_Game_603_ChallengeController game);
        // Every box gets a 7, right or not, because the time is never handed in and only the empty
        // boxes decide the reminder.
        foreach (var box in boxes)
            tester.Answer(Move.Drag(game.OptionObject(7), game.optionBoxes[box].numberBox));
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        tester.Host.RunUntil(() => heard.Contains(reminder), within: 40);
    }

    [Fact]
    public void A_wrong_time_loses_only_its_wrong_digit_whose_box_is_seen_again()
    {
        using var tester = new Playtester("GP_Game_603");
        tester.PlayToTurn(3);
        var game = (Override_GP_Game_603_ChallengeController)tester.Game;
        var digits = game.correctAnswerSequences[2].answers;

        // Box 0 first gets 9 and at last its right digit, which must replace the 9. Box 1 keeps
        // the wrong 7, so it alone is emptied.
        foreach (var (digit, box) in ((int, int)[])[(9, 0), (7, 1), (digits[2], 2), (digits[0], 0)])
            tester.Answer(Move.Drag(game.OptionObject(digit), game.optionBoxes[box].numberBox));
        tester.Host.Tap(game.greenButton);
        tester.HearOut();

        Assert.Equal([true, false, true], game.optionBoxes.Select(box => box.isOccupied));
        var emptied = game.optionBoxes[1].box.Picture();
        Assert.Equal((game.redBox, 1), (emptied.Sprite, emptied.Alpha));
    }

    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1)]
    public void The_watch_leaves_with_a_lost_last_round_and_is_back_for_the_farewell(bool isLost, float alpha)
    {
        using var tester = new Playtester("GP_Game_602");
        var game = (Override_GP_Game_602_ChallengeController)tester.Game;
        if (isLost)
            tester.Lose(Override_GP_Game_602_ChallengeController.LastChallenge);

        // The alpha is read as soon as the ending begins, 0 after a lost last round and 1
        // otherwise. Two units of time later it must be 1 in both cases.
        tester.PlayUntil(() => tester.IsEnding);
        Assert.Equal(alpha, game.watchFaceSR.Alpha);
        tester.Host.Run(2);

        Assert.Equal(1, game.watchFaceSR.Alpha);
    }
}
