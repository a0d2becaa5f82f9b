/*
 * Stages an adding exercise in which each fruit on a shelf is matched by a cube of its hue. Build
 * makes the cube bench first, then a controller that holds the bench's parts and a list of cubes
 * for each round, and last the timelines that bring in the fruit. Goods fixes the order within a
 * round, first lot before second, and the cube hues, the fruit and the hop before the second task
 * rely on it. Game371_ChallangeOverrideScript then ends its phases at the counts handed over here.
 */
using Tembra.Games.Challenge.Sets.Cubes;
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Challenge.Sets.Cubes.CubeInteraction<Tembra.Games.Challenge.Game371.Game371_ChallangeOverrideScript>;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game371;

/// <summary>
/// At the market, two kinds of fruit lie on a shelf. The child lays a cube under each fruit and finds the sum.
/// </summary>
public sealed class Game371Scene() : ChallengeScene(371, Setting.Market, new Adding(level: 3, CubeProps.Counter))
{
    private const float Shelf = 1.5f;

    /// <summary>Each round takes two neighbours, with cubes of their hues.</summary>
    private static readonly (Thing Fruit, Hue Hue)[] Lots =
    [
        (Pictures.Apple, Hue.Red),
        (Pictures.Pear, Hue.Green),
        (Pictures.Orange, Hue.Orange),
        (Pictures.Eggplant, Hue.Purple),
        (Pictures.Lemon, Hue.Yellow),
        (Pictures.Strawberry, Hue.Red),
    ];

    public override Sprite Icon => Groups.Line(CubeProps.Cube(Hue.Red), CubeProps.Cube(Hue.Green));

    protected override Line Story =>
        new("Help me count what comes to the market!", "¡Ayúdame a contar lo que llega al mercado!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new("How many cubes are there in all?", "¿Cuántos cubos hay en total?"),
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var bench = new CubeBench(
            stage,
            [Hue.Red, Hue.Green, Hue.Orange, Hue.Purple, Hue.Yellow],
            new Game371_InteractionOverrideScript { objInteractionType = InteractionType.DraggedObj },
            () => new Game371_InteractionOverrideScript(),
            Holders.Crate
        );
        stage.Shelf(800, new Vector2(0, Shelf), order: -9);
        // With quantities 2 and 3, the bench lays five cubes and gets the numbers 2 and 5. The
        // second number is the running total, since the controller goes on counting after its
        // first phase instead of starting again at zero.
        var game = stage.Controller(
            new Game371_ChallangeOverrideScript
            {
                objToDrag = bench.InHand,
                cubePile = bench.Pile,
                TargetObj = bench.Table,
                TargetList = stage.Each(round =>
                    bench.Lay(
                        round,
                        [.. Goods(round).Select(good => good.Hue)],
                        Count(round, 0),
                        Count(round, 0) + Count(round, 1)
                    )
                ),
                ObjDragoTable = Sounds.Knock,
            }
        );
        var sections = bench.Write(game, Tasks);
        stage.Reunites(stage.NumbersFound(_ => Holders.Crate), level: -3.75f, step: 1.5f, size: 1.35f, middle: 1.4f);
        stage.Rounds[0].Question.After.Demonstrate(Move.Drag(bench.Handle, bench.Table));

        foreach (var round in stage.Rounds)
        {
            var goods = Goods(round);
            Array.ForEach(game.TargetList[round.Index].TargetObject, cube => cube!.Active = false);
            foreach (var (place, good) in goods.Index())
            {
                var fruit = stage
                    .Standing(
                        good.Fruit,
                        new Vector2(CubeBench.Across(place, goods.Length), Shelf),
                        size: 0.88f,
                        round.Group
                    )
                    .Hidden();
                round.Question.Before.Enters(fruit).Sound(Sounds.Pop).Wait(0.2);
                // Places count from 0, so with 2 apples and 3 pears the places 2, 3 and 4 hop:
                // just the fruit that the second task is about.
                if (place >= Count(round, 0))
                    sections[round.Index].Between.Before.Play(fruit, Motions.Hop).Wait(0.2);
            }
            bench.Drags(round, bench.Handle, bench.Table, goods.Length);
        }
        // The cubes were made inactive above, so the ending shows the last round's row explicitly.
        foreach (var cube in game.TargetList[^1].TargetObject)
            stage.Ending.Before.Show(cube!);
    }

    private static int Count(StagedRound round, int lot) => round.Lesson.Quantities[lot].Count;

    /// <summary>
    /// Round index 0 with quantities 2 and 3 gives apple, apple, pear, pear, pear. The second lot
    /// is read one past the round's own index, so Lots must hold at least one entry more than there
    /// are rounds.
    /// </summary>
    private static (Thing Fruit, Hue Hue)[] Goods(StagedRound round) =>
        [
            .. Enumerable.Repeat(Lots[round.Index], Count(round, 0)),
            .. Enumerable.Repeat(Lots[round.Index + 1], Count(round, 1)),
        ];

    /// <summary>
    /// Pairs a statement with a request for each lot. The second request speaks of the second fruit
    /// alone, although the controller compares with the total.
    /// </summary>
    private static (Line, Line)[] Tasks(StagedRound round) =>
        Array.ConvertAll(
            (int[])[0, 1],
            lot =>
            {
                var fruit = Lots[round.Index + lot].Fruit;
                return (
                    ThereAre(Count(round, lot), fruit),
                    Says(
                        $"Drag a cube to the table for each {fruit.English}.",
                        $"Arrastra un cubo a la mesa por cada {fruit.Spanish}."
                    )
                );
            }
        );
}
