/*
 * Plays scene Game_348 and its GP_ variant through a Playtester and checks how drags change a row
 * of the graph. Each test plays to a chosen turn, acts on the scene objects directly, then
 * compares the game's own counters with what the scene shows. One test leaves the graph alone and
 * checks that a late answer still brings the game to its end.
 */
using Tembra.Games.Challenge.Game348;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class VoteGraphTests
{
    private static readonly Vector2 Aside = new(-4, -2.5f);

    [Fact]
    public void A_full_graph_row_takes_no_more_and_any_cell_gives_up_the_last()
    {
        using var tester = new Playtester("Game_348");
        tester.PlayToTurn(1);
        var game = (Game_348_ChallengeControllerOverride)tester.Game;
        // Row pairs the game's counter with the number of leading cells at full alpha. TakeWhile
        // stops at the first dimmer cell, so a gap in the row would show as a mismatch.
        var (cells, graph) = (game.rowObjects1, game.graphBox.Position);
        (int, int) Row() => (game.row1Count, cells.TakeWhile(cell => cell.Picture().Alpha == 1).Count());

        // The bound is inclusive, which makes one drag more than there are cells, so the last one
        // meets a full row.
        for (var drops = 0; drops <= cells.Length; drops++)
            tester.Drag(game.interactObjects[0], graph);
        Assert.Equal((6, 6), Row());

        tester.Drag(cells[5], graph);
        Assert.Equal((6, 6), Row());

        // From six, cell 0 takes the row to five and cell 4, then the last filled one, to four.
        // The third drag starts on a cell that is already empty and changes nothing.
        tester.Drag(cells[0], Aside);
        tester.Drag(cells[4], Aside);
        tester.Drag(cells[4], Aside);
        Assert.Equal((4, 4), Row());

        tester.Tap(game.OptionObject(0));
        tester.AwaitTurn();
        Assert.Equal(("0:1", (4, 4)), (tester.Answers, Row()));
    }

    [Fact]
    public void A_vote_that_comes_only_after_the_reminder_still_leads_to_the_end()
    {
        using var tester = new Playtester("Game_348");
        tester.PlayUntil(() => tester.IsEnding && tester.OpenTurn is not null);
        var (plate, timeline) = (tester.OpenTurn!.Right.Thing, tester.Game.timeLineControllerInstance);
        // Waiting for the timeline to run and then to pause again carries the game past the first
        // stop before the plate is tapped.
        tester.Host.RunUntil(() => !timeline.isTimelinePaused, within: 20);
        tester.Host.RunUntil(() => timeline.isTimelinePaused, within: 20);

        tester.Tap(plate);

        // No assert follows, so this wait for a percentage is the whole check on the ending.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 20);
    }

    [Fact]
    public void Food_that_is_held_through_a_time_out_does_not_land_in_the_next_graph()
    {
        using var tester = new Playtester("Game_348");
        tester.PlayToTurn(1);
        var game = (Game_348_ChallengeControllerOverride)tester.Game;
        var food = game.interactObjects[0].GetInChildren<Game_348_InteractionManager>()!;
        // Pressed and carried but not released, the food is still held when the round is skipped.
        // The release comes only in turn 2.
        food.Press();
        food.CarryTo(game.graphBox.Position);

        game.SkipAfter3WrongAns();
        tester.PlayToTurn(2);
        food.Release();
        tester.Host.Run(1);

        Assert.Equal((0, false), (game.row1Count, game.IsFoodOut));
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void The_graph_takes_two_faces_in_one_row_and_only_then_the_rest_in_the_other()
    {
        using var tester = new Playtester("GP_Game_348");
        var game = tester.Game;
        var turn = tester.PlayToTurn(round: 3);
        var (bottom, top) = (turn.Right.Way!()[0], turn.Wrong!.Way!()[0]);

        // Face 5 is refused at the top and face 0 joins it at the bottom. Face 3 is then refused
        // by the full bottom row and accepted at the top: three right, two wrong.
        foreach (var (face, row) in ((int, Vector2)[])[(5, top), (5, bottom), (0, bottom), (3, bottom), (3, top)])
        {
            tester.Pull(game.OptionObject(face), row);
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        }

        Assert.Equal((3, 2), (game.correctAnsGivenForCurrentChallenge, game.wrongAnsGivenCount));
        var (first, second, third) = (
            game.OptionObject(5).Position,
            game.OptionObject(0).Position,
            game.OptionObject(3).Position
        );
        Assert.True(first.Y == bottom.Y && second.Y == bottom.Y && second.X > first.X);
        // The other row starts in the same column as the first face.
        Assert.Equal(new Vector2(first.X, top.Y), third);
    }
}
