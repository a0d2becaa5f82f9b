/*
 * Plays two challenge scenes headlessly: Game_348, where food is dropped into graph rows and a
 * vote closes the game, and Game_350, where shapes build a figure. The tests use awkward orders of
 * drags, late taps and a drag held across rounds, and compare the controller's counts with what is
 * shown. Small local functions, Row and Figure, read that state anew after each step.
 */
using Tembra.Games.Challenge.Game348;
using Tembra.Games.Challenge.Game350;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class BuildAndHandInTests
{
    private static readonly Vector2 Aside = new(-4, -2.5f);

    [Fact]
    public void A_full_graph_row_takes_no_more_and_any_cell_gives_up_the_last()
    {
        using var tester = new Playtester("Game_348");
        tester.PlayToTurn(1);
        var game = (Game_348_ChallengeControllerOverride)tester.Game;
        // Counts the fully opaque cells from the start and stops at the first dim one, so equal
        // numbers mean that the count fits the picture and that the row has no gap.
        var (cells, graph) = (game.rowObjects1, game.graphBox.Position);
        (int, int) Row() => (game.row1Count, cells.TakeWhile(cell => cell.Picture().Alpha == 1).Count());

        // The <= makes one drop more than there are cells, and that one must be refused.
        for (var drops = 0; drops <= cells.Length; drops++)
            tester.Drag(game.interactObjects[0], graph);
        Assert.Equal((6, 6), Row());

        tester.Drag(cells[5], graph);
        Assert.Equal((6, 6), Row());

        // Whichever cell is dragged off, the last filled one empties: cell 0 takes the row from 6
        // to 5, cell 4 from 5 to 4. Cell 4 is then empty itself, so the third drag changes
        // nothing.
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
        // The timeline runs while the reminder plays and pauses again after it. The vote is cast
        // only in that second pause.
        tester.Host.RunUntil(() => !timeline.isTimelinePaused, within: 20);
        tester.Host.RunUntil(() => timeline.isTimelinePaused, within: 20);

        tester.Tap(plate);

        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 20);
    }

    [Fact]
    public void Food_that_is_held_through_a_time_out_does_not_land_in_the_next_graph()
    {
        using var tester = new Playtester("Game_348");
        tester.PlayToTurn(1);
        var game = (Game_348_ChallengeControllerOverride)tester.Game;
        var food = game.interactObjects[0].Children[0].Require<Game_348_InteractionManager>();
        // Press and release are called separately, as a whole drag could not stay open while the
        // round is skipped.
        food.Press();
        food.CarryTo(game.graphBox.Position);

        game.PlaySkipAnimation();
        tester.PlayToTurn(2);
        food.Release();
        tester.Host.Run(1);

        // The food is let go in round 2 and must neither be counted there nor remain out.
        Assert.Equal((0, false), (game.row1Count, game.IsFoodOut));
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void The_first_shape_chooses_the_layout_until_it_is_taken_out_and_a_decoy_is_refused()
    {
        using var tester = new Playtester("Game_350");
        var half = tester.PlayToTurn(1).Right.Thing;
        var game = (Game_350_ChallengeController)tester.Game;
        var shapes = World.FindAll<Game_350_InteractionManager>().FindAll(shape => shape.CanBeDragged);
        var whole = shapes.Single(shape => shape is { isCorrectShape: true, optionShapeType: EShapeType.Type1 }).Owner;
        var decoy = shapes.Single(shape => !shape.isCorrectShape).Owner;
        // Figure gives the chosen layout, -1 for none, and the number of shapes placed.
        var (outline, decoysPlace, halfsPlace) = (game.TargetArea.Position, decoy.Position, half.Position);
        (int, int) Figure() => (game.ansSequenceToCheck, game.noOfShapesPlacedSuccessFully);

        tester.Drag(decoy, outline);
        Assert.Equal((decoysPlace, (-1, 0)), (decoy.Position, Figure()));

        tester.Drag(half, outline);
        // The half has fixed layout 1, so the whole, which belongs to layout 0, is refused until
        // the half is taken out again.
        tester.Drag(whole, outline + 1.5f * Vector2.UnitY);
        Assert.Equal((1, 1), Figure());

        tester.Drag(half, halfsPlace);
        Assert.Equal((-1, 0), Figure());

        tester.Drag(whole, outline);
        tester.Tap(game.greenButton);
        Assert.Equal(((0, 1), "1:1"), (Figure(), tester.Answers));
    }
}
