/*
 * Plays games in which numbers are put into the boxes of a sum or an equation, and checks how
 * drops are judged, counted, undone and recorded. A test goes to a round, casts the game to its
 * own controller, drags or taps through the tester, and then compares the record with what the
 * boxes show. Many cases turn on mistakes: the third wrong drop fills a box, and a sum filled that
 * way still has to be recorded once and lead on. ToEquation answers the question that precedes an
 * equation, so that its tests begin at the boxes.
 */
using Tembra.Games.Challenge.Game601;
using Tembra.Games.Challenge.Game613;
using Tembra.Games.Guided.Game483;
using Tembra.Games.Guided.Game484;
using Tembra.Games.Guided.Game493;
using Tembra.Games.Guided.Game598;
using Tembra.Games.Guided.Game601;
using Tembra.Games.Guided.Game613;
using Tembra.Games.Sets.AdditionBoxes;
using Tembra.Games.Sets.EquationBoxes;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class SumTests
{
    [Fact]
    public void The_parts_of_a_sum_go_in_either_order_and_each_counts_once()
    {
        using var tester = Playing.At("Game_613", round: 1, out Override_Game_613_ChallangeController game);

        // Two and three make five.
        foreach (var (number, box) in ((int, int)[])[(3, 0), (3, 0), (3, 1), (2, 0), (2, 1), (5, 2)])
        {
            tester.AwaitTurn();
            // Options are counted from zero, so the number three is option 2.
            tester.Drag(number - 1, game.AnswerBoxSpriteRenderer[box].Owner.Position);
        }

        // Six drops leave five entries: the two repeated drops of the three yield only one 0:3
        // between them. The two is wrong in the box that holds the three and right in the other.
        Assert.Equal("1:3 0:3 0:2 1:2 1:5", tester.Answers);
        Assert.True(game.challengeCompleted);
    }

    [Fact]
    public void A_number_moves_from_box_to_box_and_in_a_right_sum_each_part_ends_under_its_own_group()
    {
        using var tester = Playing.At("Game_492", round: 1, out AdditionBoxesController game);
        var (left, right, data) = (game.board.numberL, game.board.numberR, game.board.buttonsData[0]);

        // The left group's number goes in first and is then dragged on from its box, so the left
        // box is empty again and the right one holds its index.
        tester.Drag(data.leftButtonCount - 1, left.dashedBoxObj.Position);
        tester.AwaitTurn();
        tester.Drag(left.Owner, right.dashedBoxObj.Position);
        Assert.Equal((false, data.leftButtonCount - 1), (left.IsFilled, right.previousNo));
        // Now the two numbers lie crosswise. The sum is right all the same, and after the button
        // the left box must show the left group's number.
        tester.Drag(data.rightButtonCount - 1, left.dashedBoxObj.Position);
        tester.AwaitTurn();
        tester.Tap(game.greenButton.Owner);

        Assert.True(game.challengeCompleted);
        Assert.Equal(game.board.numberSprites[data.leftButtonCount - 1], left.Owner.Picture().Sprite);
    }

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
            // The same tile is dropped on the last box nine times, and each drop is wrong.
            tester.Drag(0, game.EquationBoxSprite[^1].Owner.Position);
            tester.Host.Run(1);
            filled.Add(game.AnswerBoxNumberSpriteRenderer.Count(number => number.Alpha == 1));
        }
        tester.Host.RunUntil(() => game.ChallengeId == 2, 30);

        // Filled boxes after each mistake: the third, sixth and ninth add one. The ninth completes
        // the sum, which is noted as skipped, with a bare colon after nine wrong entries.
        Assert.Equal([0, 0, 1, 1, 1, 2, 2, 2, 3], filled);
        Assert.Equal("0:1 0:1 0:1 0:1 0:1 0:1 0:1 0:1 0:1 :", tester.Answers);
        Assert.Equal("Skip", tester.Record.oppProgress.Single().ChallengeStatus);
    }

    [Fact]
    public void One_tile_fills_both_boxes_of_a_double_but_each_only_once()
    {
        using var tester = new Playtester("Game_601");
        var six = tester.PlayToTurn(4).Right.Thing;
        // The slice makes index 0 and 1 the two boxes of the double.
        var boxes = ((Override_Game_601_ChallengeController)tester.Game).EquationBoxSprite[2..];

        // Select is lazy, so the drags happen only when ToList runs below, one after the other.
        // The first drop counts, the repeat on the same box does not, and the other box brings the
        // count to two.
        var counts = ((int[])[0, 0, 1]).Select(box =>
        {
            tester.Drag(six, boxes[box].Owner.Position);
            tester.AwaitTurn();
            return tester.Game.correctAnsGivenForCurrentChallenge;
        });

        Assert.Equal([1, 1, 2], counts.ToList());
    }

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

        // Pairs the numbers with the boxes from left to right, the result being last. With 1 and 0
        // the parts are swapped: Game_483 accepts that and keeps three boxes, while Game_484
        // empties both and keeps one. With 0 and 0 only the second box is wrong, so two stay
        // filled.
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
        // Stops when the button is enabled but not yet pressed. Taking a number out must disable
        // it again, so the tap leaves no entry.
        tester.PlayUntil(() => game.enableGreenButton);

        tester.Drag(game.board.answerBox[1], new Vector2(5, 3));
        tester.Tap(game.board.greenButton);

        Assert.Equal("", tester.Answers);
    }

    [Fact]
    public void A_sum_that_is_given_up_is_written_out()
    {
        using var tester = new Playtester("Game_492");
        Assert.True(tester.Lose(1));
        var game = (AdditionBoxesController)tester.Game;

        tester.Host.RunUntil(() => game.Boxes.All(box => box.IsFilled), within: 5);

        var sum = game.board.buttonsData[0];
        // previousNo is an index from zero, hence one less than the count of each group.
        Assert.Equal([sum.leftButtonCount - 1, sum.rightButtonCount - 1], game.Boxes.Select(box => box.previousNo));
    }

    [Fact]
    public void A_sum_is_judged_by_what_its_boxes_hold_now()
    {
        using var tester = Playing.At("Game_493", round: 1, out AdditionBoxesController game);
        var (own, partner) = (
            game.board.buttonsData[0].leftButtonCount - 1,
            game.board.buttonsData[0].rightButtonCount - 1
        );
        var wrong = tester.OptionsThatAre(right: false)[0];
        var (left, other) = (game.Boxes[0].dashedBoxObj.Position, game.Boxes[1].dashedBoxObj.Position);

        // A number in both boxes stays under the group that it belongs to.
        tester.Drag(own, other);
        // The left group's number now lies in both boxes. Pressing the button is a wrong answer
        // that empties only the right box.
        tester.Drag(own, left);
        tester.Answer(Move.Tap(game.greenButton.Owner));
        Assert.Equal([true, false], game.Boxes.Select(box => box.IsFilled));

        // A right number that has been replaced counts no more.
        tester.Drag(partner, other);
        // The right partner is covered by a wrong number before the button is pressed, so the
        // earlier correct drop must not save the sum.
        tester.Drag(wrong, other);
        tester.Answer(Move.Tap(game.greenButton.Owner));
        Assert.Equal([true, false], game.Boxes.Select(box => box.IsFilled));

        tester.Drag(partner, other);
        tester.Tap(game.greenButton.Owner);
        // Three presses give three entries, two wrong and one right; the drops themselves are not
        // noted.
        Assert.Equal("0:2 0:2 1:1", tester.Answers);
    }

    [Fact]
    public void A_pair_of_challenges_is_recorded_as_one_question()
    {
        var record = Playtester.Play("GP_Game_483", Style.Perfect).Record;

        Assert.Equal([1, 2, 3], record.oppProgress.Select(pair => pair.ChallangeID));
        // The last character of each name tells which question an answer belongs to: two answers
        // for the first, four each for the second and third.
        Assert.Equal("1122223333", string.Concat(record.queAnsData.Select(answer => answer.Name[^1])));
    }

    [Theory]
    [InlineData(4)]
    [InlineData(6)]
    public void Every_three_wrong_drops_fill_one_box_of_a_sum_until_it_is_passed(int challenge)
    {
        using var tester = new Playtester("GP_Game_483");
        tester.PlayToTurn(challenge);
        var game = (GP_Game_483ChallengeController)tester.Game;
        SceneObject[] boxes = [game.boxNumber1, game.boxNumber2, game.boxNumber3];

        for (var box = 0; box < boxes.Length; box++)
        {
            // Before each set of three drops, as many boxes are visible as sets have been played:
            // 0, 1, then 2.
            Assert.Equal(box, boxes.Count(number => number.Picture().Alpha == 1));
            for (var drop = 0; drop < 3; drop++)
                tester.Answer(Move.Drag(game.OptionObject(box), boxes[(box + 1) % boxes.Length]));
        }

        // Two challenges make one recorded question, so challenge 4 ends the second and challenge
        // 6 the third.
        tester.Host.RunUntil(() => game.gameProgressData.oppProgress.Count == challenge / 2);
        Assert.Equal(("Passed", challenge), (game.gameProgressData.oppProgress[^1].ChallengeStatus, tester.Successes));
    }

    [Fact]
    public void A_sum_that_is_given_up_after_its_first_box_is_recorded_as_unanswered_once()
    {
        using var tester = Playing.At("GP_Game_483", round: 6, out GP_Game_483ChallengeController game);
        // Results so far are cut off below, so only what this sum adds is compared.
        var before = tester.Results;
        tester.Answer(Move.Drag(game.OptionObject(0), game.boxNumber1));

        for (var drop = 0; drop < 6; drop++)
            tester.Answer(Move.Drag(game.OptionObject(0), drop < 3 ? game.boxNumber2 : game.boxNumber3));

        // One right drop, three wrong ones, a single dash for the sum left unanswered, and three
        // more wrong ones that add no second dash.
        Assert.Equal("1000-000", tester.Results[before.Length..]);
    }

    [Fact]
    public void A_number_that_fits_no_box_of_the_sum_goes_out_on_the_chart_again()
    {
        using var tester = Playing.At("GP_Game_601", round: 3, out Override_GP_Game_601_ChallangeController game);
        var wrong = tester.OpenTurn!.Wrong!;

        tester.Answer(wrong);

        Assert.Equal(0, wrong.Thing.Picture().Alpha);
    }

    [Fact]
    public void A_filled_box_of_a_sum_takes_no_second_piece()
    {
        using var tester = new Playtester("GP_Game_483");
        var piece = tester.PlayToTurn(round: 6).Right.Thing;
        var game = (GP_Game_483ChallengeController)tester.Game;

        // The first drop fills the box. The other two must neither raise the count nor finish the
        // sum.
        for (var drop = 0; drop < 3; drop++)
            tester.Answer(Move.Drag(piece, game.boxNumber1));

        Assert.Equal((1, false), (game.correctAnsGivenForCurrentChallenge, game.challengeCompleted));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Three_wrong_taps_skip_only_the_question_before_an_equation(int challenge)
    {
        using var tester = new Playtester("GP_Game_484");
        // This is the list that the tester plays by, not merely a copy to compare with, which is
        // why taking an entry out below has an effect.
        var turns = World.Find<AnswerKey>()!.Rounds[challenge - 1];
        tester.PlayToTurn(challenge);

        for (var tap = 0; tap < 3; tap++)
        {
            tester.Answer(Move.Tap(tester.Game.OptionObject(0)));
        }
        Assert.True(World.Find<GameInactivityController>()!.isTimerWorking, "nobody minds a child who leaves now");
        // The question has been skipped by the three taps, so its turn is struck from the key.
        // Otherwise the tester would try to answer it again instead of going on with the equation.
        turns.RemoveAt(0);

        var result = tester.PlayToEnd();
        Assert.Equal("100%", result.Record.percentage);
        Assert.Equal(["Passed", "Passed"], result.Record.oppProgress.Select(question => question.ChallengeStatus));
    }

    [Fact]
    public void Nine_wrong_drops_write_the_stepped_equation()
    {
        using var tester = new Playtester("GP_Game_484");
        var game = ToEquation(tester, challenge: 2);

        // The five belongs in the last box too, but not before the middle one is filled.
        foreach (var (number, box) in ((int, int)[])[(10, 1), (5, 2), (5, 0)])
            for (var drop = 0; drop < 3; drop++)
                tester.Answer(Move.Drag(game.OptionObject(number + 1), game.answerBox[box].Owner));

        Assert.Equal((3, 1), (game.ChallengeId, tester.Successes));
    }

    [Fact]
    public void A_sum_that_a_child_leaves_alone_is_written_box_by_box()
    {
        using (var tester = new Playtester("GP_Game_484"))
        {
            var game = ToEquation(tester, challenge: 2);
            // No more input follows; the game has to write the sum by itself within 200 seconds.
            tester.KeepOpen();
            tester.Host.RunUntil(() => game.ChallengeId == 3, within: 200);
            Assert.Equal(1, tester.Successes);
        }

        using (var tester = new Playtester("GP_Game_483"))
        {
            tester.PlayToTurn(4);
            var record = tester.Game.gameProgressData;
            tester.KeepOpen();
            tester.Host.RunUntil(() => record.oppProgress.Count == 2, within: 200);
            // The second recorded question ends with challenge 4. Left alone, it is marked as
            // skipped and its last answer has an empty value.
            Assert.Equal(("Skip", ""), (record.oppProgress[^1].ChallengeStatus, record.queAnsData[^1].Values[0]));
        }
    }

    [Fact]
    public void The_free_equation_can_be_finished_after_a_skipped_slot_and_a_number_taken_out()
    {
        using var tester = new Playtester("GP_Game_484");
        var game = ToEquation(tester, challenge: 3);
        void Put(int number, int box) =>
            tester.Answer(Move.Drag(game.OptionObject(number + 1), game.answerBox[box].Owner));
        // One character for each box, x when it is more than half opaque, so x-x means that only
        // the middle one is open.
        string Shown() => string.Concat(game.answerBox.Select(box => box.Alpha > 0.5f ? 'x' : '-'));

        Put(6, 2);
        // The last box already holds the six, so the ones are wrong. The third of them has the
        // first box filled, although no drop was aimed at it.
        for (var drop = 0; drop < 3; drop++)
            Put(1, 2);
        Assert.Equal("x-x", Shown());

        // Dragging the six out onto the host empties the last box. The three then fills the middle
        // one, but the equation must not count as complete until the six is back.
        tester.Answer(Move.Drag(game.answerBox[2].Owner, game.Rules.avatarFront!));
        Put(3, 1);
        Assert.Equal(("xx-", false), (Shown(), game.challengeCompleted));

        Put(6, 2);
        tester.Host.RunUntil(() => tester.IsEnding);
        Assert.Equal(2, tester.Successes);
    }

    [Fact]
    public void The_third_wrong_drop_passes_a_sum_of_buttons_once()
    {
        using var tester = new Playtester("GP_Game_493");
        var card = tester.PlayToTurn(round: 2).Right.Thing;
        var game = (GP_Game_493_Challenge_Controller)tester.Game;

        for (var drop = 0; drop < 3; drop++)
            tester.Answer(Move.Drag(card, game.collidingObjects[2]));

        Assert.Equal((3, 1), (game.ChallengeId, tester.Successes));
        // The three wrong drops are followed by one empty answer for the sum that was passed, and
        // by nothing more.
        Assert.Equal(["0", "0", "0", ""], game.gameProgressData.queAnsData.Select(answer => answer.Values[0]));
    }

    [Fact]
    public void Each_basket_takes_its_own_number_only_which_can_be_taken_out_again()
    {
        using var tester = new Playtester("GP_Game_598");
        var game = (Override_GP_Game_598_ChallangeController)tester.Game;
        tester.PlayToTurn(round: 3);
        var slots = game.answerSpriteRenderers;
        void Place(int number, int slot) =>
            tester.Answer(Move.Drag(game.gpGame598Digits[number].dragDigit.Owner, slots[slot].Owner.Position));

        Place(2, slot: 0);
        // The wrong number is refused and not counted, though it is recorded as a 0.
        Assert.Equal(0, game.correctAnsGivenForCurrentChallenge);
        Place(4, slot: 0);
        // A number taken from its own basket to the next is lost from both: it leaves the first
        // and does not fit the second, which adds the last 0 to the record.
        tester.Answer(Move.Drag(slots[0].Owner, slots[1].Owner.Position));
        Assert.Equal((game.nullSprite, game.nullSprite), (slots[0].Sprite, slots[1].Sprite));
        Assert.Equal(["0", "1", "0"], tester.Record.queAnsData.TakeLast(3).Select(answer => answer.Values[0]));

        // Index gives the position first, so the four goes to slot 0, the two to slot 1, the three
        // to slot 2 and the nine to slot 3.
        foreach (var (slot, number) in ((int[])[4, 2, 3, 9]).Index())
            Place(number, slot);
        Assert.True(game.gpGame598greenButton.IsLit);

        // Taking out a single number empties its slot and puts the button out.
        tester.Answer(Move.Drag(slots[1].Owner, new Vector2(3, 3.5f)));
        Assert.Equal((game.nullSprite, false), (slots[1].Sprite, game.gpGame598greenButton.IsLit));
    }

    [Fact]
    public void Three_wrong_tiles_fill_one_slot_and_the_next_starts_with_a_clean_count()
    {
        using var tester = new Playtester("GP_Game_613");
        var game = (Override_GP_Game_613_ChallenegeController)tester.Game;
        var wrong = tester.PlayToTurn(round: 3).Wrong!.Thing;

        // Three mistakes fill slot 0, and two more go to slot 1. Were the count carried over, slot
        // 1 would be filled too early; it must still be empty.
        foreach (var slot in (int[])[0, 0, 0, 1, 1])
            tester.Answer(Move.Drag(wrong, game.SlotOf(slot).Owner.Position));

        Assert.Equal((game.answerSprite[0].Sprite, null), (game.SlotOf(0).Sprite, game.SlotOf(1).Sprite));
    }

    [Fact]
    public void Three_wrong_drops_fill_a_box_of_the_shell_sum_and_a_full_sum_still_has_a_prompt()
    {
        using var tester = new Playtester("GP_Game_601");
        tester.PlayToTurn(3);
        var game = (Override_GP_Game_601_ChallangeController)tester.Game;

        foreach (var box in game.frames)
            for (var mistake = 0; mistake < 3; mistake++)
                tester.Answer(Move.Drag(game.OptionObject(5), box));
        // With no box left to ask about, the prompt must still play and come to an end before the
        // button is tapped.
        game.PlayHostPrompt();
        tester.HearOut();

        Assert.Equal(
            ((int[])[14, 2, 16]).Select(number => game.OptionObject(number).Picture().Sprite),
            game.numberInEquation[2].NumberInsideEquation.Select(number => number.Picture().Sprite)
        );
        tester.Host.Tap(game.greenButton);
        Assert.True(game.challengeCompleted);
    }

    private static ChallengeController_GP_Game_484 ToEquation(Playtester tester, int challenge)
    {
        // The tap answers the question that comes first in the challenge, after which the
        // equation's boxes are in play. The cast fails in a scene run by another controller.
        tester.Answer(Move.Tap(tester.PlayToTurn(challenge).Right.Thing));
        return (ChallengeController_GP_Game_484)tester.Game;
    }
}
