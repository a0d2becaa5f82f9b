/*
 * Shows two groups of things, gives each thing a cube and asks for the sum. Sums drives it: it
 * chooses the lesson rounds through Suits, and sets the pictures, the cube colours and the spoken
 * counts. Build makes the cube table, then the pictures and cubes, then the controller that holds
 * them, and last the speech, whose steps call the controller. The round that equals table.Building
 * is treated apart, because there the child lays the table's own row.
 */
using Tembra.Games.Guided.Sets.CubeBuilding;
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Guided.Game371;

/// <summary>
/// At the market, a cube stands for each thing of two groups. In the end the child lays the cubes, for cats and dogs.
/// </summary>
public sealed class Game371Scene() : GuidedScene(371, Setting.Market, new Adding(level: 3, CubeProps.Counter))
{
    private static readonly Line InAll = new("How many are there in all?", "¿Cuántos hay en total?");
    private static readonly Line CountCubes = new("Count all the cubes.", "Cuenta todos los cubos.");

    /// <summary>By round: the two groups.</summary>
    private static readonly Quantity[][] Sums =
    [
        [new(Pictures.Apple, 3), new(Pictures.Lemon, 2)],
        [new(Pictures.Car, 4), new(Pictures.Bus, 3)],
        [new(Pictures.Cat, GP_Game_371_ChallangeController.Cats), new(Pictures.Dog, 2)],
    ];

    public override Sprite Icon => Groups.Line(CubeProps.Cube(Hue.Orange), CubeProps.Cube(Hue.Blue));
    protected override Line Story =>
        new("We can count anything with cubes!", "¡Con cubos podemos contar cualquier cosa!");
    protected override int RoundCount => Sums.Length;

    /// <summary>
    /// Compares only the counts, and in order: challenge 1 takes a round with groups of 3 and 2,
    /// but not one with 2 and 3. Challenges count from 1, so Sums is read at challenge - 1.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Quantities.Select(group => group.Count).SequenceEqual(Sums[challenge - 1].Select(group => group.Count));

    protected override void Build(Stage stage)
    {
        var table = new CubeTable(stage, HuesOf(Sums[^1]), () => new GP_Game_371_InteractionManager());
        stage.EndsWith(Kept.Question);
        stage.Reunites(stage.NumbersFound(_ => Cards.Blank(Hue.Blue)), level: -3.7f, step: 2.2f, size: 1.7f);
        var pictures = stage.Each(round =>
            stage.Prop(Lineup(Sums[round.Index]), new Vector2(0, 2.1f)).HeldUp(stage, table.Table).Hidden()
        );
        // The finished rows of the other rounds get a hidden parent of their own, which the
        // controller activates when the challenge starts. The building round uses its own group,
        // as its cubes are laid one by one.
        var groups = stage.Each(round =>
            round == table.Building ? round.Group : new SceneObject("Cubes", round.Group).Hidden()
        );
        // Right[0] holds the sum, so the first round spreads its cubes over 5 places, three orange
        // and then two blue.
        var cubes = stage.Each(round =>
            round == table.Building
                ? table.Row
                :
                [
                    .. HuesOf(Sums[round.Index])
                        .Select(
                            (hue, place) =>
                                stage.Prop(
                                    CubeProps.Cube(hue),
                                    CubeTable.PlaceOf(place, (int)round.Lesson.Right[0].Value),
                                    parent: groups[round.Index]
                                )
                        ),
                ]
        );
        var game = stage.Controller(
            new GP_Game_371_ChallangeController
            {
                draggingCube = table.InHand,
                table = table.Table,
                cubePile = table.PileHandle(new GP_Game_371_InteractionManager { optionType = GameCategory.DragDrop }),
                leftCard = [table.FrameAround(0, Hue.Yellow), table.FrameAround(0, Hue.Green).Hidden()],
                rightCard = [table.FrameAround(1, Hue.Yellow), table.FrameAround(1, Hue.Green).Hidden()],
                ansCube = table.Row,
                cubeColors = [.. table.Row.Select(cube => cube.Picture().Sprite!)],
                jumpTime = [.. table.Help.Select(help => help.Start)],
                fruits = pictures[0],
                vehicles = pictures[1],
                animals = pictures[2],
                opp1TableCubes = cubes[0],
                opp2TableCubes = cubes[1],
                opp3TableCubes = cubes[2],
                oppCubesParent = groups,
            }
        );
        var asking = table.Write(
            game,
            new("Drag a cube to the table for each cat.", "Arrastra un cubo a la mesa por cada gato."),
            InAll,
            CountCubes
        );
        table
            .Building.FailedPrompt.Speech.Clear()
            .Say(new("Now drag a cube for each dog.", "Ahora arrastra un cubo por cada perro."));
        // The controller passes this time to EndPhase when the last cube is laid, so it is tied to
        // the start of what Write returned.
        table.Building.Data.challangeData.challengeSpecialAnimTime = asking.Start;
        // What the child has built stays, and only the card goes.
        table.Building.Solved.After.Clear();
        foreach (var frame in game.rightCard)
            table.Building.Solved.After.Hide(frame);
        // A helped cube ends in the same AddCube as a cube that the child drops on the table, so
        // both go through the same counting.
        Array.ForEach(table.Help, help => help.End = game.AddCube);
        stage.Rounds[1].Prompt.After.Signal(game.WiggleCorrectOption);
        foreach (var (round, sum) in stage.Rounds.Zip(Sums))
        {
            var (first, second) = (Counted(sum[0].Count, sum[0].Thing), Counted(sum[1].Count, sum[1].Thing));
            round
                .Question.Speech.Clear()
                .Signal(game.FadeInOpp2and3)
                .Say(
                    Says(
                        $"Here are {first.English} and {second.English}.",
                        $"Aquí hay {first.Spanish} y {second.Spanish}."
                    )
                );
            if (round != table.Building)
                round.Question.Speech.Say(
                    new Line("There is a cube for each one.", "Hay un cubo por cada uno.") + InAll
                );
            // Each cube adds a wiggle and its number: the first round counts from 1 to 5.
            // CubeWiggle keeps its own index, so it needs one signal for each cube, in the order
            // of this list.
            foreach (var (index, cube) in cubes[round.Index].Index())
            {
                var count = Patter.Count(index + 1);
                round.Correct.Before.Signal(game.CubeWiggle).Say(count).PicksOut([cube], count);
            }
        }
    }

    private static Hue[] HuesOf(Quantity[] sum) =>
        [.. Enumerable.Repeat(Hue.Orange, sum[0].Count), .. Enumerable.Repeat(Hue.Blue, sum[1].Count)];

    /// <summary>Both groups on one board, each thing over the place of its cube.</summary>
    private Sprite Lineup(Quantity[] sum)
    {
        // Three apples and two lemons become five things in a row, on a board 5 * 80 + 50 = 450
        // wide.
        Thing[] things = [.. sum.SelectMany(group => Enumerable.Repeat(group.Thing, group.Count))];
        // Each step mounts one more thing on the board made so far. PlaceOf gets the same index
        // and total as for the cubes, which keeps things and cubes in line.
        return things
            .Index()
            .Aggregate(
                Setting.Furniture.Board(things.Length * 80 + 50, 130),
                (board, thing) =>
                    Mounting.Compose(
                        board,
                        thing.Item,
                        scale: 0.6f,
                        CubeTable.PlaceOf(thing.Index, things.Length) with
                        {
                            Y = 0,
                        }
                    )
            );
    }
}
