/*
 * Checks games in which an equation, a sum or an arc figure is completed piece by piece, above all
 * what happens after three wrong tries. Then the game fills the slot itself or skips the question,
 * and the tests check that the challenge still counts as passed, and only once. Moves go through
 * Drop or Tap followed by Settle, which waits until the game accepts input again or is ending.
 * Without that wait the next move would fall into the feedback of the one before.
 */
using Tembra.Games.Guided.Game483;
using Tembra.Games.Guided.Game484;
using Tembra.Games.Guided.Game493;
using Tembra.Games.Guided.Game496;
using Tembra.Games.Kit.Moves;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>The games in which a sum, a difference or a shape is built piece by piece.</summary>
public sealed class BuildingGameTests
{
    [Fact]
    public void A_pair_of_challenges_is_recorded_as_one_question()
    {
        var record = Playtester.Play("GP_Game_483", Style.Perfect).Record;

        Assert.Equal([1, 2, 3], record.oppProgress.Select(pair => pair.ChallangeID));
        // The last character of an answer's name is its question number. Six challenges form three
        // questions here, with 2, 4 and 4 answers.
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
            // Filled boxes are fully opaque, so before the drops for box 0, 1 and 2 there must be
            // 0, 1 and 2 of them.
            Assert.Equal(box, boxes.Count(number => number.Picture().Alpha == 1));
            // The piece for one box is dropped on the next, and the last one wraps round to box 0,
            // so it is wrong all three times.
            for (var drop = 0; drop < 3; drop++)
                Drop(tester, game.OptionObject(box), boxes[(box + 1) % boxes.Length]);
        }

        // Two challenges share one progress entry: challenge 4 completes the second entry and
        // challenge 6 the third.
        tester.Host.RunUntil(() => game.gameProgressData.oppProgress.Count == challenge / 2);
        Assert.Equal(("Passed", challenge), (game.gameProgressData.oppProgress[^1].ChallengeStatus, Successes(tester)));
    }

    [Fact]
    public void A_filled_box_of_a_sum_takes_no_second_piece()
    {
        using var tester = new Playtester("GP_Game_483");
        var piece = tester.PlayToTurn(round: 6).Right.Thing;
        var game = (GP_Game_483ChallengeController)tester.Game;

        // The first drop fills the box; the other two land on a filled box and must not raise the
        // count above 1.
        for (var drop = 0; drop < 3; drop++)
            Drop(tester, piece, game.boxNumber1);

        Assert.Equal((1, false), (game.correctAnsGivenForCurrentChallenge, game.challengeCompleted));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Three_wrong_taps_skip_only_the_question_before_an_equation(int challenge)
    {
        using var tester = new Playtester("GP_Game_484");
        // These are the turns the tester plays from, so removing one below changes what PlayToEnd
        // does.
        var turns = World.Find<AnswerKey>()!.Rounds[challenge - 1];
        tester.PlayToTurn(challenge);

        for (var tap = 0; tap < 3; tap++)
        {
            tester.Tap(tester.Game.OptionObject(0));
            Settle(tester);
        }
        // The game has skipped the question, so its turn is dropped from the key; otherwise the
        // tester would answer it during the equation.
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
                Drop(tester, game.OptionObject(number + 1), game.answerBox[box].Owner);

        Assert.Equal((3, 1), (game.ChallengeId, Successes(tester)));
    }

    [Fact]
    public void The_free_equation_can_be_finished_after_a_skipped_slot_and_a_number_taken_out()
    {
        using var tester = new Playtester("GP_Game_484");
        var game = ToEquation(tester, challenge: 3);
        // The option for a number sits one index higher: the number 6 is option 7.
        void Put(int number, int box) => Drop(tester, game.OptionObject(number + 1), game.answerBox[box].Owner);
        // Draws the boxes as text, with x for one that is more than half opaque: "x-x" means that
        // the middle one is open.
        string Shown() => string.Concat(game.answerBox.Select(box => box.Alpha > 0.5f ? 'x' : '-'));

        Put(6, 2);
        for (var drop = 0; drop < 3; drop++)
            Put(1, 2);
        Assert.Equal("x-x", Shown());

        // Dragging the last box's number onto the avatar takes it out. The 3 then fills the
        // middle, giving "xx-", and the equation stays unfinished until the 6 is back.
        Drop(tester, game.answerBox[2].Owner, game.Rules.avatarFront!);
        Put(3, 1);
        Assert.Equal(("xx-", false), (Shown(), game.challengeCompleted));

        Put(6, 2);
        tester.Host.RunUntil(() => tester.IsEnding);
        Assert.Equal(2, Successes(tester));
    }

    [Fact]
    public void The_third_wrong_drop_passes_a_sum_of_buttons_once()
    {
        using var tester = new Playtester("GP_Game_493");
        var card = tester.PlayToTurn(round: 2).Right.Thing;
        var game = (GP_Game_493_Challenge_Controller)tester.Game;

        for (var drop = 0; drop < 3; drop++)
            Drop(tester, card, game.collidingObjects[2]);

        Assert.Equal((3, 1), (game.ChallengeId, Successes(tester)));
        // The three mistakes are followed by one empty answer for the challenge that was given up.
        Assert.Equal(["0", "0", "0", ""], game.gameProgressData.queAnsData.Select(answer => answer.Values[0]));
    }

    [Fact]
    public void The_second_arc_waits_until_the_first_is_placed_if_need_be_by_the_game()
    {
        using var tester = new Playtester("GP_Game_496");
        var first = tester.PlayToTurn(round: 2).Right.Thing;
        var game = (GP_Game_496_ChallengeController)tester.Game;
        var (second, itsLine) = (game.OptionObject(1), game.dottedLines[1].sprites[1].Owner);
        string Placed() => string.Concat(game.placedBlocks[1].blocks.Select(block => block.Owner.Active ? 'x' : '-'));

        Drop(tester, second, itsLine);
        Assert.Equal("--", Placed());
        // The first arc is dropped on the second one's line, which is wrong. After the third time
        // the game puts it in its own place, and only then is the second arc accepted.
        for (var drop = 0; drop < 3; drop++)
            Drop(tester, first, itsLine);
        Assert.Equal("x-", Placed());

        Drop(tester, second, itsLine);
        Assert.Equal((3, 1), (game.ChallengeId, Successes(tester)));
    }

    private static int Successes(Playtester tester) =>
        tester.Game.uniGameControllerInstance.successfullCompleteChallenges;

    /// <summary>
    /// The equation opens only after the question before it, so that question is answered correctly
    /// first.
    /// </summary>
    private static ChallengeController_GP_Game_484 ToEquation(Playtester tester, int challenge)
    {
        tester.Tap(tester.PlayToTurn(challenge).Right.Thing);
        Settle(tester);
        return (ChallengeController_GP_Game_484)tester.Game;
    }

    private static void Drop(Playtester tester, SceneObject thing, SceneObject onto)
    {
        tester.Drag(thing, onto.Position);
        Settle(tester);
    }

    /// <summary>Runs until the game stands still for the child again, or is over.</summary>
    private static void Settle(Playtester tester)
    {
        // The short run lets the move take effect first; otherwise the condition could still be
        // true from before it.
        tester.Host.Run(0.6);
        tester.Host.RunUntil(() =>
            tester.IsEnding
            || (StaticGameValues.CanClickGameOptions && tester.Game.timeLineControllerInstance.isTimelinePaused)
        );
    }
}
