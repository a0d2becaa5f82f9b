/*
 * Plays puzzles in which pieces are dragged into place: shapes in an outline or a doorway, bricks
 * on a balance, pieces of path on a grid, and a thing that is turned to match its shadow. The
 * tests drop pieces at computed positions, check whether they snap, return or push another out,
 * and then read the recorded answers. Others let time run to see when a game helps, fails the
 * round or skips it. Many finish with PlayToEnd, to show that the round can still be completed and
 * what it cost.
 */
using Tembra.Games.Challenge.Game350;
using Tembra.Games.Challenge.Game425;
using Tembra.Games.Challenge.Game427;
using Tembra.Games.Challenge.Game428;
using Tembra.Games.Challenge.Game431;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class PuzzleTests
{
    /// <summary>
    /// Option numbers of two path pieces in Game_428, used for dragging and for finding the piece
    /// on the stage.
    /// </summary>
    private const int Horizontal = 0;
    private const int Vertical = 1;

    [Fact]
    public void The_first_shape_chooses_the_layout_until_it_is_taken_out_and_a_decoy_is_refused()
    {
        using var tester = new Playtester("Game_350");
        var half = tester.PlayToTurn(1).Right.Thing;
        var game = (Game_350_ChallengeController)tester.Game;
        var shapes = World.FindAll<Game_350_InteractionManager>().FindAll(shape => shape.CanBeDragged);
        var whole = shapes.Single(shape => shape is { isCorrectShape: true, optionShapeType: EShapeType.Type1 }).Owner;
        var decoy = shapes.Single(shape => !shape.isCorrectShape).Owner;
        // These places are read before anything moves, because later checks and drags send the
        // shapes back to them.
        var (outline, decoysPlace, halfsPlace) = (game.TargetArea.Position, decoy.Position, half.Position);
        (int, int) Figure() => (game.ansSequenceToCheck, game.noOfShapesPlacedSuccessFully);

        tester.Drag(decoy, outline);
        // A refused decoy returns to its place, and the figure stays at -1 for no layout and 0 for
        // no shape placed.
        Assert.Equal((decoysPlace, (-1, 0)), (decoy.Position, Figure()));

        tester.Drag(half, outline);
        tester.Drag(whole, outline + 1.5f * Vector2.UnitY);
        // The half has chosen layout 1. The whole does not fit that layout, so it is not counted
        // although it lies on the outline.
        Assert.Equal((1, 1), Figure());

        // The other one already lies where it fits now.
        tester.Drag(half, halfsPlace);
        // With the half gone, the whole counts by itself and the layout changes from 1 to 0.
        Assert.Equal((0, 1), Figure());

        tester.AwaitTurn();
        tester.Tap(game.greenButton);
        Assert.Equal(((0, 1), "1:1"), (Figure(), tester.Answers));
    }

    [Fact]
    public void A_shape_takes_the_place_of_one_under_it_and_the_host_clears_the_board()
    {
        using var tester = new Playtester("Game_425");
        tester.PlayToTurn(1);
        // Sorting by the number of parts makes the smallest shape the bar and the next one the
        // block, whatever order the answers come in.
        var shapes = tester
            .Course.Answers.Select(shape => shape.Require<Game_425InteractionManager>())
            .OrderBy(shape => shape.objs.Count)
            .ToList();
        var (bar, block, home) = (shapes[0], shapes[1], shapes[0].Owner.Position);
        var door = World.FindByName("stone doorway")!.Position;

        // The drop is a little off on purpose: the bar must snap to within 0.01 of the doorway.
        tester.Drag(bar.Owner, door + new Vector2(0.3f, 0.2f));
        Assert.True(bar.placed && Vector2.Distance(bar.Owner.Position, door) < 0.01f);
        // The block overlaps the bar here, so the bar must give way and return home.
        tester.Drag(block.Owner, door + new Vector2(0, 0.65f));
        Assert.Equal((false, true, home), (bar.placed, block.placed, bar.Owner.Position));
        tester.Tap(World.Find<HostController>()!.Owner);
        Assert.False(block.placed);

        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void A_child_who_only_taps_the_shapes_does_not_keep_the_door_shut_for_ever()
    {
        using var tester = Playing.Patient("Game_425");
        tester.PlayToTurn(1);
        var (game, start) = ((Game_425ChallangeController)tester.Game, Clock.Time);

        tester.Drag(0, World.FindByName("stone doorway")!.Position);
        // The cap of twice the allowed time ends the loop even if the taps keep putting off the
        // time-out.
        while (!game.isChallengeTimeOut && Clock.Time - start < 2 * game.timeForOpprtunity)
        {
            tester.Tap(game.OptionObject(0));
            tester.Host.Run(8);
        }

        // The loop looks only after each eight-second pause, so some lateness is allowed: for a
        // limit of 100 seconds, 100 to 130 pass.
        Assert.InRange(Clock.Time - start, game.timeForOpprtunity, 1.3 * game.timeForOpprtunity);
    }

    [Fact]
    public void A_balance_that_is_too_heavy_is_solved_once_by_lifting_a_brick_off()
    {
        using var tester = new Playtester("Game_427");
        tester.PlayToTurn(1);
        var game = (Game_427ChallengeController)tester.Game;
        foreach (var option in (int[])[0, 2])
        {
            tester.Drag(option, game.WeightPlatform.Position + Vector2.UnitY);
            tester.AwaitTurn();
        }
        // The heavier side hangs lower, so a smaller y shows that these two bricks weigh too much.
        Assert.True(game.WeightPlatform.Position.Y < game.PossumPlatform.Position.Y);

        // The brick is still in the child's hand as the balance comes to rest, and is then dropped back on.
        var light = game.OptionObject(0);
        // The grip is taken once in stage coordinates, and the pointer is pressed and released by
        // hand so that the brick can be held for 1.5 seconds.
        var grip = Camera.WorldToStage(light.Position);
        tester.Host.Loop.Input.PointerDown(grip);
        tester.Host.Run(1.5);
        tester.Host.Loop.Input.PointerUp(grip);
        tester.Host.Run(1.5);

        // Both the record and the success count must show one solution, although the brick was
        // dropped again after the balance had come level.
        Assert.Equal(("1:1", 1), (tester.Answers, game.uniGameControllerInstance.successfullCompleteChallenges));
        Assert.Empty(game.OptionObjList);
        Assert.Equal(game.WeightPlatform.Position.Y, game.PossumPlatform.Position.Y, 0.01f);
    }

    [Fact]
    public void Time_takes_the_needless_bricks_away_and_then_skips_to_a_round_that_can_be_played()
    {
        using var tester = Playing.Patient("Game_427");
        tester.PlayToTurn(1);
        var game = (Game_427ChallengeController)tester.Game;
        tester.Host.RunUntil(() => game.hostTouchCount == 1, within: 120);
        tester.AwaitTurn();
        // Of the bricks only the one of weight 2 can still be touched, which is what the first
        // help leaves.
        Assert.Equal(
            [2],
            tester
                .Course.Answers.Where(IterationScript.HasLiveCollider)
                .Select(brick => brick.Require<Game_427InteractionManager>().WeightValueOfObj)
        );

        // The answer is shown: both sides weigh the same.
        tester.Host.RunUntil(
            () => game.IsLost && Math.Abs(game.WeightPlatform.Position.Y - game.PossumPlatform.Position.Y) < 0.01f,
            within: 120
        );
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 20);
        // The first round was lost, so even playing on to the end gives 80% instead of 100%.
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Loose_pieces_of_path_join_the_chain_and_come_loose_when_it_is_cut()
    {
        using var tester = new Playtester("Game_428");
        tester.PlayToTurn(3);
        var game = (Game_428ChallengeController)tester.Game;
        var (first, second) = (new Cell(4, 2), new Cell(4, 1));
        // A piece is loose while its highlight is on. The cell must hold a piece, or the lookup
        // fails.
        bool IsLoose(Cell cell) =>
            game.grid.GetValue(cell)!.puzzelPiece!.Require<Game_428InteractionManager>().highlightObj.Active;
        void Lay(int piece, Cell cell) => tester.Drag(piece, game.grid.GetWorldPos(cell));
        const int TopLeft = 2;

        // This piece touches no chain yet. The corner laid next connects both, and the horizontal
        // piece then takes the corner's cell, which leaves the first cell joined but cuts off the
        // second.
        Lay(Vertical, second);
        Assert.True(IsLoose(second));
        Lay(TopLeft, first);
        Assert.False(IsLoose(first) || IsLoose(second));
        Lay(Horizontal, first);
        Assert.Equal((false, true), (IsLoose(first), IsLoose(second)));

        // A piece that is dropped on the animal goes back, and one that is dropped off the board is gone.
        var placed = game.grid.GetValue(first)!.puzzelPiece!;
        tester.Drag(placed, game.grid.GetWorldPos(new(5, 2)));
        Assert.Equal((game.grid.GetWorldPos(first), false), (placed.Position, IsLoose(first)));
        tester.Drag(placed, new Vector2(6.5f, 2));
        Assert.False(placed.IsAlive());
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void An_unfinished_path_is_wrong_after_two_minutes_and_skipped_after_three()
    {
        using var tester = Playing.Patient("Game_428");
        tester.PlayToTurn(1);
        tester.Host.Run(115);
        Assert.Equal("", tester.Answers);
        // The checks stand at 115 and 125 seconds, on either side of the two-minute limit.
        tester.Host.Run(10);
        Assert.Equal("0:1", tester.Answers);

        // The pointer is never released, so the round is skipped with a piece in hand, and the
        // dragged object must be gone afterwards.
        tester.Host.Loop.Input.PointerDown(Camera.WorldToStage(tester.Game.OptionObject(Horizontal).Position));
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 75);
        Assert.Equal(("0:1 :", 2), (tester.Answers, tester.Game.ChallengeId));
        Assert.False(((Game_428ChallengeController)tester.Game).tempObj.Active);
    }

    /// <summary>
    /// The rows sit on the edges of the bands: 60 and 120 both belong to Left, while 59 is still Up
    /// and 121 already Down. A turn of 270 is the same as -90 and so falls to Right, like -60.
    /// </summary>
    [Theory]
    [InlineData(59, RotDirection.Up)]
    [InlineData(60, RotDirection.Left)]
    [InlineData(-60, RotDirection.Right)]
    [InlineData(120, RotDirection.Left)]
    [InlineData(121, RotDirection.Down)]
    [InlineData(270, RotDirection.Right)]
    public void A_turned_thing_snaps_to_the_direction_of_its_band(float rotation, RotDirection direction) =>
        Assert.Equal(direction, RotDirections.Nearest(rotation));

    [Fact]
    public void The_right_shadow_is_a_wrong_answer_until_the_thing_is_turned_and_the_third_try_solves_it()
    {
        using var tester = new Playtester("Game_431");
        tester.PlayToTurn(1);
        var target = tester.Game.Options[0].targetObjData[0];
        for (var tries = 0; tries < 3; tries++)
        {
            tester.AwaitTurn();
            // The thing lands on its own shadow each time but has not been turned, so each drop
            // counts as wrong.
            tester.Drag(0, target.targetObject!.Position);
        }
        Assert.False(StaticGameValues.CanClickGameOptions);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2);

        // Three wrong tries and then an empty entry: the game solved the round itself, and the
        // finished picture is shown.
        Assert.Equal("0:1 0:1 0:1 :", tester.Answers);
        Assert.True(target.spriteObject!.Active);
    }
}
