/*
 * Plays challenge scenes headlessly and checks what mistakes, page turning, time-outs and endings
 * do to a round. Several tests repeat an action, note one number after each step and compare the
 * whole list at the end, so a failure shows at which step the game went astray. Two of them act
 * inside a lazy Select, whose drags or taps happen only when ToList is called in the assert.
 * Results are read from tester.Answers, where a bare ":" marks a round that was skipped or timed
 * out, and from tester.Record.
 */
using Tembra.Games.Challenge.Game601;
using Tembra.Games.Challenge.Game603;
using Tembra.Games.Challenge.Game607;
using Tembra.Games.Challenge.Game624;
using Tembra.Games.Challenge.Game635;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class BooksBoxesAndBallsTests
{
    [Fact]
    public void Every_third_wrong_tile_has_a_box_filled_and_the_last_box_skips_the_sum()
    {
        using var tester = new Playtester("Game_601");
        tester.PlayToTurn(1);
        var game = (Override_Game_601_ChallengeController)tester.Game;
        List<int> filled = [];

        for (var mistakes = 1; mistakes <= 9; mistakes++)
        {
            tester.AwaitTurn();
            tester.Drag(0, game.EquationBoxSprite[^1].Owner.Position);
            tester.Host.Run(1);
            // Fully opaque numbers are the filled boxes. Mistakes 3, 6 and 9 each add one, hence
            // 0, 0, 1, 1, 1, 2, 2, 2, 3.
            filled.Add(game.AnswerBoxNumberSpriteRenderer.Count(number => number.Alpha == 1));
        }
        tester.Host.RunUntil(() => game.ChallengeId == 2, 30);

        Assert.Equal([0, 0, 1, 1, 1, 2, 2, 2, 3], filled);
        // The ninth mistake leaves both its own 0:1 and the empty record of the skipped sum, whose
        // status is "Skip" despite all the wrong answers.
        Assert.Equal("0:1 0:1 0:1 0:1 0:1 0:1 0:1 0:1 0:1 :", tester.Answers);
        Assert.Equal("Skip", tester.Record.oppProgress.Single().ChallengeStatus);
    }

    [Fact]
    public void One_tile_fills_both_boxes_of_a_double_but_each_only_once()
    {
        using var tester = new Playtester("Game_601");
        var six = tester.PlayToTurn(4).Right.Thing;
        var boxes = ((Override_Game_601_ChallengeController)tester.Game).EquationBoxSprite[2..];

        // The drops are box 0, box 0 again, then box 1, and the count goes 1, 1, 2: a filled box
        // gives nothing more. Nothing is dragged until ToList runs the Select.
        var counts = ((int[])[0, 0, 1]).Select(box =>
        {
            tester.Drag(six, boxes[box].Owner.Position);
            tester.AwaitTurn();
            return tester.Game.correctAnsGivenForCurrentChallenge;
        });

        Assert.Equal([1, 1, 2], counts.ToList());
    }

    [Fact]
    public void A_wrong_time_keeps_its_right_digits_and_leaves_every_emptied_box_to_the_keyboard()
    {
        using var tester = new Playtester("Game_603");
        tester.PlayToTurn(1);
        var game = (Override_Game_603_ChallengeController)tester.Game;
        void Write(params int[] digits) => Array.ForEach(digits, digit => tester.Tap(game.OptionObject(digit)));

        // Only the middle digit is right, so after the hand-in box 1 keeps its digit and boxes 0
        // and 2 are emptied.
        Write(9, game.Boxes[1].correctNumber, 9);
        tester.Tap(game.greenButtton);
        tester.AwaitTurn();

        Assert.Equal([false, true, false], game.Boxes.Select(box => box.IsFilled));
        Assert.Contains(game.Boxes[2].highlightingObj, game.overrideGame603Key.Graph.Objects);
        Assert.False(game.greenButtton.Require<Collider>().Enabled);

        // The 8 passes over box 1, which is still filled, and lands in box 2. Tapping that box
        // selects it again, so that the right digit can replace the 8.
        Write(game.Boxes[0].correctNumber, 8);
        tester.Tap(game.Boxes[2].numbersActivate);
        Write(game.Boxes[2].correctNumber);
        tester.Tap(game.greenButtton);

        Assert.Equal("0:1 1:1", tester.Answers);
    }

    [Fact]
    public void A_book_is_leafed_through_and_reopened_and_no_prompt_hurries_its_reader()
    {
        using var tester = new Playtester("Game_624");
        tester.PlayToTurn(1);
        var game = (Game_624_ChallangeController)tester.Game;
        SceneObject[] taps =
        [
            game.RedBook,
            game.ClosedBook,
            game.RightPage,
            game.LeftPage,
            game.RightPage,
            game.RightPage,
            game.RightPage,
            game.ClosedBook,
            game.BlueBook,
        ];

        // Lazy: the book is not touched until ToList below. That call must come before the long
        // wait, or the wait would pass with the book unread.
        var entries = taps.Select(part =>
        {
            // The words cover the top of a page.
            var offset = part == game.RightPage ? -Vector2.UnitY : Vector2.Zero;
            tester.Host.TapAt(Camera.WorldToStage(part.Require<Collider>().Bounds.Center + offset));
            tester.Host.Run(1);
            return game.ActiveBookPageIndexNumber;
        });

        // Opening shows page 1 and the pages run up to 4. Tapping the closed book afterwards
        // starts again at page 1, and the blue book sets the index back to 0.
        Assert.Equal([0, 1, 2, 1, 2, 3, 4, 1, 0], entries.ToList());
        // Twice the time to the first prompt passes, and the reader must still be free to act.
        tester.Host.Run(2 * game.Rules.firstPromptDuration);
        Assert.True(game is { BlueBookRegionActive: true, IsHostInteractable: true });

        for (var mistakes = 0; mistakes < 3; mistakes++)
        {
            tester.AwaitTurn();
            tester.Tap(game.OptionObject(1));
        }
        // The third mistake skips the round, which adds the ":" and must also put the book away
        // for round 2.
        tester.Host.RunUntil(() => game.ChallengeId == 2, 30);
        Assert.Equal(("0:2 0:2 0:2 :", false), (tester.Answers, game.ClosedBook.Active));
    }

    [Fact]
    public void A_book_opened_while_its_invitation_is_repeated_is_read_without_a_second_tap()
    {
        using var tester = new Playtester("Game_624");
        var game = (Game_624_ChallangeController)tester.Game;
        tester.Host.RunUntil(() => game.IntroBookInteractionBool, 30);
        // The timeline has stopped for the invitation and runs again when that is repeated. The
        // tap has to fall into this stretch.
        tester.Host.RunUntil(() => !game.timeLineControllerInstance.isTimelinePaused, 30);

        tester.Tap(game.ClosedBook);
        tester.Host.Run(4);

        Assert.True(game.LeftPage.IsActive);
    }

    [Fact]
    public void The_drop_that_skips_a_word_leaves_the_boards_closed()
    {
        using var tester = new Playtester("Game_635");
        var miss = tester.PlayToTurn(1).Wrong!;
        var game = (Override_Game_635_ChallengeController)tester.Game;

        // The third miss is recorded as the skip itself, so there are two 0:1 and then ":".
        for (var mistakes = 0; mistakes < 3; mistakes++)
            tester.Drag(miss.Thing, miss.Way!()[0]);
        // Comes straight after the skip, without AwaitTurn: a right option tapped now must add no
        // record.
        tester.Tap(game.Options.Last(option => option.IsCorrect).interactionObject);

        Assert.Equal("0:1 0:1 :", tester.Answers);
    }

    [Fact]
    public void A_puzzle_times_out_however_busy_the_child_is()
    {
        using var tester = new Playtester("Game_607");
        tester.PlayToTurn(1);
        var (game, start) = (tester.Game, Clock.Time);

        // Keeps tapping until the round is over. The limit of twice the allowed time ends the loop
        // if the time-out never comes, and the assert then fails.
        while (!game.challengeCompleted && Clock.Time - start < 2 * game.Rules.maxDurationForChallenge)
            tester.Tap(game.OptionObject(0));

        Assert.Equal((":", true), (tester.Answers, game.isChallengeTimeOut));
    }

    [Fact]
    public void Free_pieces_stay_where_they_are_put_with_the_latest_on_top_until_time_is_up()
    {
        using var tester = new Playtester("Game_607");
        var game = (Override_Game_607_ChallengeController)tester.Game;
        tester.PlayUntil(() => game.EndGameStarted);
        var pieces = World.FindAll<Game_607_EndOptionInteraction>().ConvertAll(piece => piece.Owner);

        // Both pieces go to the same point, piece 0 last, so it must get the higher sorting order,
        // 32 over 31.
        tester.Drag(pieces[1], Vector2.UnitY);
        tester.Drag(pieces[0], Vector2.UnitY);

        Assert.Equal([32, 31], pieces[..2].Select(piece => piece.Require<SortingGroup>().Order));
        Assert.True(Vector2.Distance(pieces[0].Position, Vector2.UnitY) < 0.1f);
        // Nobody touches anything from here on. The inactivity limit is lifted so that the ending
        // runs out on its own time and is not cut short.
        World.Find<GameInactivityController>()!.inactivityTimeLimit = int.MaxValue;
        tester.Host.RunUntil(() => tester.IsOver, 150);
        Assert.Equal("100%", tester.Record.percentage);
    }

    [Theory]
    [InlineData("Game_560")]
    [InlineData("Game_601")]
    [InlineData("Game_603")]
    [InlineData("Game_618")]
    [InlineData("Game_635")]
    public void An_ending_that_the_child_only_watches_finishes_by_itself(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.IsEnding);

        // No input is given: the ending must reach its end within 90 seconds and keep the full
        // score.
        tester.Host.RunUntil(() => tester.IsOver, 90);

        Assert.Equal("100%", tester.Record.percentage);
    }
}
