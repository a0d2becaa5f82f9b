/*
 * Tells three stories of taking away, and has the child act out the last one with cubes. Build
 * lays out each round's things, splits them into those that go and those that stay, and hands them
 * to the controller. The speech then signals FadeOutOppObjets, whose effect depends on a running
 * count, so the signals and the lists have to match. In the building round the same table takes
 * cubes and later gives some back; dummyCollider and tableHandle stay hidden until the whole row
 * is laid.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.CubeBuilding;
using Tembra.Games.Kit.Pieces;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game372;

/// <summary>
/// At a picnic, balloons drift off, pretzels are eaten and butterflies leave, and the child tells how many are left.
/// </summary>
public sealed class Game372Scene()
    : GuidedScene(
        372,
        Setting.Meadow.WithoutLookalikes([Pictures.Butterfly]),
        new TakingAway(level: 4, CubeProps.Counter)
    )
{
    private const int Lost = GP_Game_372_ChallangeController.LostBalloons;
    private const float PretzelSize = 1.05f;
    private const float OnCloth = 0.12f;

    /// <summary>Between the numbers at the end, and so between what they count.</summary>
    private const float NumberStep = 3.3f;

    /// <summary>By round: how many there are, and how many go.</summary>
    private static readonly (int Whole, int Gone)[] Differences = [(8, Lost), (7, 3), (7, 2)];

    public override Sprite Icon => Pictures.Butterfly;
    protected override Line Story =>
        new("Things keep disappearing at our picnic!", "¡En nuestro pícnic las cosas van desapareciendo!");
    protected override int RoundCount => Differences.Length;

    protected override bool Suits(Round round, int challenge) =>
        (round.Quantities[0].Count, round.Quantities[1].Count) == Differences[challenge - 1];

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Reunites(stage.NumbersFound(_ => Cards.Blank(Hue.Blue)), level: -3.7f, NumberStep, size: 1.7f);
        var table = new CubeTable(
            stage,
            [.. Enumerable.Repeat(Hue.Purple, Differences[2].Whole)],
            () => new GP_Game_372_InteractionManager()
        );
        stage.Prop(Cloths.Tablecloth, new Vector2(0, CubeTable.Top - 0.22f), order: -7);
        var (balloons, butterflies) = (Lay(0, Pictures.Balloon, 1.7f, 1.1f), Lay(2, Pictures.Butterfly, 1, 1.8f));
        // Two layers of seven pretzels lie in the same places, the whole ones on top. Fading the
        // top layer uncovers four whole pretzels and three bitten ones, so that three seem to be
        // bitten at once.
        var (whole, beneath) = (
            Lay(1, Pretzel(isBitten: false), PretzelSize, OnCloth, order: 1),
            Lay(1, Pretzel(isBitten: false), PretzelSize, OnCloth)
        );
        // The ranges take from the end: pretzels 4 to 6 and butterflies 5 and 6, counted from 0.
        // They hold the same objects as the full lists, so the bitten sprite set below also shows
        // in the lower layer.
        var (eaten, leaving) = (beneath[^Differences[1].Gone..], butterflies[^Differences[2].Gone..]);
        Array.ForEach(
            eaten,
            pretzel => pretzel.Picture().Sprite = Pretzel(isBitten: true).Fitted(PretzelSize, PretzelSize)
        );
        Array.ForEach([.. balloons, .. butterflies], flier => flier.Animated(Motions.Bob));
        // Cubes come off from the end of the row, last one first: of seven, index 6 and then 5.
        // cubePos keeps their places in this same order, because the controller reads both lists
        // with one counter.
        SceneObject[] taken = [.. Enumerable.Reverse(table.Row).Take(leaving.Length)];
        var game = stage.Controller(
            new GP_Game_372_ChallangeController
            {
                draggingCube = table.InHand,
                table = table.Table,
                cubePile = table.PileHandle(Dragged()),
                leftCard = [table.FrameAround(0, Hue.Yellow)],
                rightCard = [table.FrameAround(1, Hue.Yellow)],
                ansCube = table.Row,
                cubeColors = [CubeProps.Cube(Hue.Purple)],
                jumpTime = [.. table.Help.Select(help => help.Start)],
                dummyCollider = stage
                    .DropZone(table.Pile.Position, Props.Frame(240, 230, Hue.Yellow), size: 3)
                    .Hidden(),
                tableHandle = table
                    .Table.Handle(new Vector2(0, CubeTable.Top + 0.5f), new Vector2(7.4f, 1.4f), Dragged())
                    .Hidden(),
                greenFrame = CubeTable.Frame(Hue.Green),
                yellowFrame = CubeTable.Frame(Hue.Yellow),
                balloons = balloons,
                pretzels = whole,
                eatedPretzels = eaten,
                countingPretzels = beneath[..^eaten.Length],
                butterfly = leaving,
                movableCubes = taken,
                cubePos = Array.ConvertAll(taken, cube => cube.Position),
            }
        );
        Line left = new("How many are left?", "¿Cuántos quedan?");
        var asking = table.Write(
            game,
            new("Drag a cube to the table for each butterfly.", "Arrastra un cubo a la mesa por cada mariposa."),
            left,
            new("Count the ones that are still here.", "Cuenta los que siguen aquí.")
        );
        // SubtractCube passes this time to EndPhase once the last cube is off, so it is tied to
        // the start of asking.
        table.Building.Data.challangeData.challangeAutoCompleteTime = asking.Start;
        (table.Help[0].End, table.Help[1].End) = (game.AddCube, game.SubtractCube);
        table.Drags(game.tableHandle, game.dummyCollider, taken.Length);

        // The spoken numbers here and in the other rounds are fixed text, so they have to be
        // changed together with Differences.
        var drifting = stage
            .Rounds[0]
            .Question.Speech.Clear()
            .Say(new("Here are eight balloons. Five float away.", "Aquí hay ocho globos. Cinco se van volando."));
        // The first five balloons drift, and the controller's first fade also takes the first
        // LostBalloons of the list. Both have to pick the same end, or balloons that stayed would
        // vanish.
        Array.ForEach(balloons[..Lost], balloon => drifting.Move(balloon, balloon.Position + Vector2.UnitY * 3, 1.4));
        drifting.Sound(Sounds.Wind).Wait(1).Signal(game.FadeOutOppObjets).Say(left);
        // The first signal uncovers the bitten pretzels and the second fades them away. The four
        // that are counted are left for a third call, which takes the cards along.
        stage
            .Rounds[1]
            .Question.Speech.Clear()
            .Say(new("Here are seven pretzels. We eat three.", "Aquí hay siete pretzels. Nos comemos tres."))
            .Sound(Sounds.Munch)
            .Signal(game.FadeOutOppObjets)
            .Wait(1)
            .Sound(Sounds.Munch)
            .Signal(game.FadeOutOppObjets)
            .Wait(0.6)
            .Say(left);
        stage.Rounds[1].Prompt.After.Signal(game.WiggleRightOption);
        table.Building.Question.Speech.Say(new("Here are seven butterflies.", "Aquí hay siete mariposas."));
        var parting = table.Building.FailedPrompt.Speech.Clear();
        Array.ForEach(leaving, butterfly => parting.Move(butterfly, butterfly.Position + new Vector2(2, 4.5f), 2.5));
        parting.Say(
            new(
                "Two butterflies fly away. Drag two cubes back to the pile.",
                "Dos mariposas se van. Arrastra dos cubos de vuelta al montón."
            )
        );
        Array.ForEach(taken, cube => parting.Signal(() => game.WiggleCubes(cube)).Wait(0.4));

        // The picnic is not over yet, and what was left is still there.
        Keep(Pretzel(isBitten: false), Differences[1], new(0, OnCloth), size: 3.6f);
        Keep(Pictures.Balloon, Differences[0], new(-NumberStep, 1.1f), size: 3.1f);
        // Five butterflies are left. Places 0 to 2 form a row at x = -1, 0 and 1, and places 3 and
        // 4 go above it at x = -0.5 and 0.5, measured from NumberStep.
        foreach (var (place, butterfly) in butterflies.Except(leaving).Index())
        {
            var inSwarm = place < 3 ? new Vector2(place - 1, 1) : new Vector2(place - 3.5f, 1.9f);
            stage.Ending.Before.Move(butterfly, new Vector2(NumberStep, CubeTable.Top) + inSwarm, 1);
        }

        void Keep(Sprite thing, (int Whole, int Gone) number, Vector2 fromTable, float size)
        {
            var left = Groups.Line([.. Enumerable.Repeat(thing, number.Whole - number.Gone)]);
            stage.Ending.Before.Show(stage.Prop(left, new Vector2(0, CubeTable.Top) + fromTable, size).Hidden());
        }

        // Lays the things of a round in one row above the table. Things larger than 1 are spread
        // 1.2 times as wide, while the butterflies, at size 1, keep the places that PlaceOf gives
        // to a row of seven.
        SceneObject[] Lay(int round, Sprite picture, float size, float height, int order = 0) =>
            [
                .. Enumerable
                    .Range(0, Differences[round].Whole)
                    .Select(place =>
                        stage.Prop(
                            picture,
                            new Vector2(
                                CubeTable.PlaceOf(place, Differences[round].Whole).X * (size > 1 ? 1.2f : 1),
                                CubeTable.Top + height
                            ),
                            size,
                            stage.Rounds[round].Group,
                            order
                        )
                    ),
            ];
    }

    /// <summary>
    /// Makes a new manager for each call, as the pile and the table handle each get their own: the
    /// manager compares its Owner with tableHandle to know which cube is dragged.
    /// </summary>
    private static GP_Game_372_InteractionManager Dragged() => new() { optionType = GameCategory.DragDrop };

    private static Sprite Pretzel(bool isBitten) =>
        Composed.Drawn(
            isBitten ? "bitten pretzel" : "pretzel",
            130,
            110,
            s =>
            {
                var knot = Tube("M-34 38L14-22C34-56 70-26 48 14C32 46-32 46-48 14C-70-26-34-56-14-22L34 38", 16);
                s.Shadow(0, 44, 46);
                // The bite is the Puffs shape taken away from the knot, so the rest of the outline
                // is the same for both pretzels.
                s.Bold(isBitten ? knot - Puffs(40, -30, 44, 0, -44, 30, 56, 10, 26) : knot, 0xC9803A, 4);
                foreach (var (x, y) in ((int, int)[])[(-50, -10), (-24, 32), (10, 38), (-36, -34)])
                    s.Flat(Disc(x, y, 2.5f), Ink.White);
            }
        );
}
