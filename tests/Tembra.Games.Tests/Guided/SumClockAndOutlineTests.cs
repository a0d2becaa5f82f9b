/*
 * Plays number, clock and outline scenes to a round and checks what the game does without the
 * player's answer: filling a box, handing in a time, or skipping an outline. Make drags a thing to
 * its target and then calls AwaitTurn, so each move ends with the game ready for the next. The
 * records are read to tell a real answer from something the game did itself.
 */
using Tembra.Games.Guided.Game601;
using Tembra.Games.Guided.Game603;
using Tembra.Games.Guided.Game607;
using Tembra.Games.Kit.Moves;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

public sealed class SumClockAndOutlineTests
{
    [Fact]
    public void Three_wrong_drops_fill_a_box_of_the_shell_sum_and_a_full_sum_still_has_a_prompt()
    {
        using var tester = new Playtester("GP_Game_601");
        tester.PlayToTurn(3);
        var game = (Override_GP_Game_601_ChallangeController)tester.Game;

        // Option 5 is dropped three times on each box, after which the game fills that box itself.
        foreach (var box in game.frames)
            for (var mistake = 0; mistake < 3; mistake++)
                Make(tester, Move.Drag(game.OptionObject(5), box));
        // Asks for a prompt while no box is free. The game must still come back to an awaited
        // answer.
        game.PlayHostPrompt();
        AwaitTurn(tester);

        // The boxes must show the pictures of options 14, 2 and 16, in that order.
        Assert.Equal(
            ((int[])[14, 2, 16]).Select(number => game.OptionObject(number).Picture().Sprite),
            game.numberInEquation[2].NumberInsideEquation.Select(number => number.Picture().Sprite)
        );
        tester.Host.Tap(game.greenButton);
        Assert.True(game.challengeCompleted);
    }

    [Fact]
    public void A_time_that_the_game_hands_in_itself_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_603");

        // Getting to round 2 means that round 1 is over, yet it has left neither an answer nor a
        // completed challenge.
        tester.PlayToTurn(2);

        Assert.Empty(tester.Record.queAnsData);
        Assert.Equal(0, World.Find<GameController>()!.successfullCompleteChallenges);
    }

    [Fact]
    public void A_wrong_time_loses_only_its_wrong_digit_whose_box_is_seen_again()
    {
        using var tester = new Playtester("GP_Game_603");
        tester.PlayToTurn(3);
        var game = (Override_GP_Game_603_ChallengeController)tester.Game;
        var digits = game.correctAnswerSequences[2].answers;

        // Box 0 first gets a 9 and at the end its right digit, so only the 7 in box 1 is wrong
        // when the time is handed in.
        foreach (var (digit, box) in ((int, int)[])[(9, 0), (7, 1), (digits[2], 2), (digits[0], 0)])
            Make(tester, Move.Drag(game.OptionObject(digit), game.optionBoxes[box].numberBox));
        tester.Host.Tap(game.greenButton);
        AwaitTurn(tester);

        Assert.Equal([true, false, true], game.optionBoxes.Select(box => box.isOccupied));
        var emptied = game.optionBoxes[1].box.Picture();
        // The emptied box must be red and fully opaque, not merely free.
        Assert.Equal((game.redBox, 1), (emptied.Sprite, emptied.Alpha));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_minute_of_the_third_outline_skips_that_one_only(bool finishes)
    {
        using var tester = new Playtester("GP_Game_607");
        Make(tester, tester.PlayToTurn(Override_GP_Game_607_ChallengeController.TimedChallenge).Wrong!);
        if (finishes)
            tester.PlayToTurn(4);

        // Lets 80 seconds go by, more than the minute, with a touch in each so that the game does
        // not take the player for idle.
        for (var second = 0; second < 80; second++)
        {
            StaticGameValues.StampTouch();
            tester.Host.TapAt(Vector2.One);
            tester.Host.Run(1);
        }

        // Either way the game stands at challenge 4, uncompleted. An empty answer is recorded only
        // if the third outline was left unfinished, so the clock must not run on into the fourth.
        Assert.Equal((4, false), (tester.Game.ChallengeId, tester.Game.challengeCompleted));
        Assert.Equal(finishes ? 0 : 1, tester.Record.queAnsData.Count(answer => answer.Values[0] == ""));
    }

    [Fact]
    public void A_tap_on_the_riddle_book_reads_it_again_and_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_629");
        tester.PlayToTurn(2);

        tester.Host.Tap("Book");
        Assert.False(tester.Course.AwaitsAnswer);
        AwaitTurn(tester);

        Assert.Empty(tester.Record.queAnsData);
    }

    /// <summary>
    /// Needs a move with a Way and drags to its first point; a move that is only a tap would fail
    /// here.
    /// </summary>
    private static void Make(Playtester tester, Move move)
    {
        tester.Host.Drag(TestHost.PlaceOf(move.Thing), Camera.WorldToStage(move.Way!()[0]));
        AwaitTurn(tester);
    }

    /// <summary>
    /// Runs a second first, because the turn that was just used may still count as awaited and
    /// would end the wait at once. The last run lets the scene settle before the next move.
    /// </summary>
    private static void AwaitTurn(Playtester tester)
    {
        tester.Host.Run(1);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, 30);
        tester.Host.Run(0.6);
    }
}
