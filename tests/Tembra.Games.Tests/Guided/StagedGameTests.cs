/*
 * Takes scenes whose rounds run through several stages and makes mistakes, misses or early moves
 * in them. PlayToTurn leads to the round, Make carries out one move, and moves for later turns are
 * fetched from the AnswerKey in the world, whose rounds count from 0. Results joins the recorded
 * answers into one string, so a whole course of play can be compared at a glance: "1" is right,
 * "0" wrong and "-" an empty value.
 */
using Tembra.Games.Guided.Cubes;
using Tembra.Games.Guided.Game372;
using Tembra.Games.Guided.Game373;
using Tembra.Games.Guided.Game377;
using Tembra.Games.Guided.Stages;
using Tembra.Games.Kit.Moves;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>The games whose rounds have stages or phases, played in ways that their answer keys do not hold.</summary>
public sealed class StagedGameTests
{
    [Theory, InlineData("GP_Game_384"), InlineData("GP_Game_393")]
    public void Three_mistakes_skip_one_stage_at_a_time_and_the_round_counts_once(string scene)
    {
        using var tester = new Playtester(scene);
        var game = (ThreeStageController)tester.Game;
        tester.PlayToTurn(round: 2);

        // Rounds[1] is round 2, and the index of each turn in it is the stage expected while its
        // three mistakes are made.
        foreach (var (stage, turn) in World.Find<AnswerKey>()!.Rounds[1].Index())
            for (var mistake = 0; mistake < 3; mistake++)
            {
                tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
                Assert.Equal(stage, game.StageCount);
                Make(tester, turn.Wrong!);
            }

        tester.Host.RunUntil(() => game.ChallengeId == 3);
        // Each stage leaves three "0" and then an empty value, so three stages give "000-" three
        // times, while the round is counted once.
        Assert.Equal("000-000-000-", Results(tester));
        Assert.Equal(1, game.uniGameControllerInstance.successfullCompleteChallenges);
    }

    [Fact]
    public void Letting_go_beside_the_oven_is_an_answer_only_with_the_wrong_pizza()
    {
        using var tester = new Playtester("GP_Game_393");
        Make(tester, tester.PlayToTurn(round: 2).Right);

        foreach (var pizza in (int[])[0, 1])
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            tester.Drag(tester.Game.OptionObject(pizza), new Vector2(4, 3));
        }

        // The "1" comes from the right move made first. The two drops beside the oven add a single
        // "0", so one of them left no record.
        Assert.Equal("10", Results(tester));
    }

    [Fact]
    public void A_die_on_its_own_wagon_is_wrong_before_its_turn()
    {
        using var tester = new Playtester("GP_Game_370");
        tester.PlayToTurn(round: 2);

        // Makes the right move of the third turn while the first is still due, which is recorded
        // as "0".
        Make(tester, World.Find<AnswerKey>()!.Rounds[1][2].Right);

        Assert.Equal("0", Results(tester));
    }

    [Theory, InlineData("GP_Game_371"), InlineData("GP_Game_372")]
    public void A_missed_cube_does_not_count_and_a_waiting_child_is_helped_without_a_record(string scene)
    {
        using var tester = new Playtester(scene);
        var game = (CubeBuildingController)tester.Game;
        var pile = tester.PlayToTurn(round: 3).Right.Thing;
        var before = Results(tester);

        tester.Drag(pile, new Vector2(4, -3));
        tester.Host.Run(2);
        Assert.Equal(0, game.cubeCount);

        // Each pass taps at (0, 4.5) and waits 12 seconds for the game to help, until it takes no
        // more cubes and awaits an answer. The range check ends the test after 20 passes if that
        // never happens.
        for (var cubes = 1; game.TakesCubes || !tester.Course.AwaitsAnswer; cubes++)
        {
            Assert.InRange(cubes, 1, 20);
            tester.Host.TapAt(Camera.WorldToStage(new Vector2(0, 4.5f)));
            tester.Host.Run(12);
        }

        // The help must build the whole figure, 5 cubes in GP_Game_372 and 9 in the other scene,
        // and leave the record as it was.
        Assert.Equal(
            (game is GP_Game_372_ChallangeController ? 5 : 9, before),
            (game.ansCube.Count(cube => cube.Active), Results(tester))
        );
    }

    [Fact]
    public void The_card_stays_until_a_mistake_and_comes_back_for_the_next_round()
    {
        using var tester = new Playtester("GP_Game_373");
        var card = ((GP_Game_373ChallengeController)tester.Game).cardObj;

        Make(tester, tester.PlayToTurn(round: 2).Wrong!);
        Assert.True(card.Active);
        // Asks for round 2 again to reach the next turn of the same round, after the mistake.
        tester.PlayToTurn(round: 2);
        Assert.False(card.Active);
        tester.PlayToTurn(round: 3);
        Assert.True(card.Active);
    }

    [Fact]
    public void Drumming_on_a_loose_button_is_one_mistake_and_more_buttons_than_needed_are_right()
    {
        using var tester = new Playtester("GP_Game_377");
        var game = (GP_Game_377ChallengeController)tester.Game;
        var loose = tester.PlayToTurn(round: 2).Wrong!.Thing;

        // The four taps follow each other without a wait, and together they may leave only one
        // "0".
        for (var taps = 0; taps < 4; taps++)
            tester.Tap(loose);
        tester.PlayToTurn(round: 3);
        // oppData counts from 0, so these are the buttons of round 3. All of them go into the
        // basket, and the answer is still right with 6 in it.
        foreach (var button in game.oppData[2].marbles)
            Make(tester, Move.Drag(button.Owner, game.Basket));
        tester.Tap(game.pinkButton);

        Assert.Equal(("011", 6), (Results(tester), game.CurrentButtonCount));
    }

    private static string Results(Playtester tester) =>
        string.Concat(tester.Record.queAnsData.Select(answer => answer.Values[0] is "" ? "-" : answer.Values[0]));

    /// <summary>
    /// Drags to the last point of the Way, or taps if there is none. It does not wait for the next
    /// turn.
    /// </summary>
    private static void Make(Playtester tester, Move move)
    {
        if (move.Way is null)
            tester.Tap(move.Thing);
        else
            tester.Drag(move.Thing, move.Way()[^1]);
        tester.Host.Run(0.6);
    }
}
