/*
 * Stages a subtraction exercise: visitors fly in, a cube is laid for each, some fly off, and their
 * cubes go back to the pile. Build creates the bench, a handle over the laid cubes and the
 * controller, then gives each visitor a flight that matches the place of its cube. The first round
 * is played by the timeline through Demonstrate, while later rounds ask for drags, first onto the
 * table and then back. Whole and Gone read the round's two quantities, and the counts used here
 * derive from them. Departures are taken from the end of the row, as the controller also hands out
 * the last cube first.
 */
using Tembra.Games.Challenge.Sets.Cubes;
using Tembra.Games.Kit.Pieces;
using static Tembra.Games.Challenge.Sets.Cubes.CubeInteraction<Tembra.Games.Challenge.Game372.Game372_ChallengeOverride>;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game372;

/// <summary>
/// In the meadow, the child lays a cube for each flying visitor, and takes one back for each that leaves.
/// </summary>
public sealed class Game372Scene()
    : ChallengeScene(
        372,
        Setting.Meadow.WithoutLookalikes([Pictures.Butterfly]),
        new TakingAway(level: 3, CubeProps.Counter)
    )
{
    private const double ShowTime = 0.6;
    private static readonly Thing[] Visitors =
    [
        Pictures.Butterfly,
        Pictures.Bee,
        Pictures.Ladybug,
        Pictures.Dove,
        Pictures.Butterfly,
    ];
    private static readonly Line CountWhatIsLeft = new(
        "Count the cubes that are still on the table.",
        "Cuenta los cubos que siguen en la mesa."
    );

    // The first round only shows what is to be done.
    private static readonly Line OneForEach = new("Each one gets a cube.", "Un cubo por cada una.");
    private static readonly Line SoManyGo = new("Their cubes go back to the pile.", "Sus cubos vuelven al montón.");

    public override Sprite Icon => Pictures.Bee;

    protected override Line Story =>
        new("Visitors come and go at our picnic!", "¡A nuestro pícnic llegan visitas y luego se van!");

    protected override Round Adapted(Round round, int challenge) =>
        round with
        {
            Question = new("How many cubes are still on the table?", "¿Cuántos cubos siguen en la mesa?"),
            Hint = CountWhatIsLeft,
            Reminder = CountWhatIsLeft,
        };

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        var last = stage.Rounds[^1];
        stage.Exhibits(
            Enumerable.Repeat(CubeProps.Cube(Hue.Purple), Whole(last) - Gone(last)),
            new Vector2(0, CubeBench.Top + CubeProps.Side / 2),
            step: CubeBench.Across(1, 1)
        );
        var bench = new CubeBench(
            stage,
            [Hue.Purple],
            Script(InteractionType.DraggedObj),
            () => Script(InteractionType.OptionObj),
            Holders.Cookie
        );
        stage.Prop(Cloths.Tablecloth, new Vector2(0, CubeBench.Top - 0.22f), order: -7);
        // One wide handle covers the row, so the child needn't hit a single cube. Its script has
        // the kind TargetObj, which makes Game372_InteractionScript take the last cube from the
        // controller instead of a new one from the pile.
        var stack = bench.Table.Handle(
            new Vector2(0, CubeBench.Top + 0.5f),
            new Vector2(8, 1.4f),
            Script(InteractionType.TargetObj)
        );
        // Stays off while cubes are being laid. The controller turns it on once the first phase is
        // over.
        stack.Require<Collider>().Enabled = false;
        // With 5 visitors of which 2 leave, the numbers handed over are 5 and 3: the second is
        // what must be left on the table, not how many cubes go back.
        var game = stage.Controller(
            new Game372_ChallengeOverride
            {
                objToDrag = bench.InHand,
                cubePile = bench.Pile,
                TargetObj = bench.Table,
                TargetObjToDrag = stack,
                TargetList = stage.Each(round =>
                    bench.Lay(
                        round,
                        [.. Enumerable.Repeat(Hue.Purple, Whole(round))],
                        Whole(round),
                        Whole(round) - Gone(round)
                    )
                ),
                ObjDraggedoTable = Sounds.Knock,
                ObjDraggedToPile = Sounds.Whoosh,
            }
        );
        var sections = bench.Write(game, Tasks);
        stage.Reunites(stage.NumbersFound(_ => Holders.Cookie), level: -3.75f, step: 1.5f, size: 1.35f, middle: 1.4f);

        foreach (var (round, (between, _)) in stage.Rounds.Zip(sections))
        {
            foreach (var (place, cube) in game.TargetList[round.Index].TargetObject.Index())
            {
                // The controller requires this component on the cubes when it starts or stops
                // their pulse, so a cube without it would break those steps. Pulsing is off until
                // the controller asks for it.
                cube!.Add(
                    new ObjPulse
                    {
                        invOmega = 1,
                        amplitude = 0.05f,
                        shouldPulseOnAwake = false,
                    }
                );
                // Places the visitor above its cube, at a height of 1.6 for even places and 1.95
                // for odd ones, so that neighbours don't form a straight line.
                var spot = new Vector2(cube.Position.X, 1.6f + place % 2 * 0.35f);
                var visitor = stage
                    .Prop(Visitors[round.Index], spot + new Vector2(-3, 4.5f), size: 0.95f, round.Group)
                    .Animated(Motions.Bob);
                round.Question.Before.Move(visitor, spot, 1).Wait(0.15);
                // With 5 visitors and 2 leaving, places 3 and 4 fly off. In the last round, places
                // 0 to 2 stay and are spread anew for a row of three when the ending starts.
                if (place >= Whole(round) - Gone(round))
                    between.Before.Move(visitor, spot + new Vector2(3, 4.5f), 3);
                else if (round == last)
                    stage.Ending.Before.Move(
                        visitor,
                        new Vector2(CubeBench.Across(place, Whole(round) - Gone(round)), spot.Y),
                        0.8
                    );
            }
            // The first round is moved by the timeline, so no drags are registered for it.
            if (round.Number == 1)
                continue;

            bench.Drags(round, bench.Handle, bench.Table, Whole(round));
            bench.Drags(round, stack, bench.Handle, Gone(round));
        }
        // Has to follow the loop above, which reads the cubes' places in the row. Demonstrate
        // moves the first round's cubes to the pile, and its visitors would otherwise gather
        // there.
        Demonstrate(stage.Rounds[0], sections[0], game);
    }

    private static Game372_InteractionScript Script(InteractionType kind) => new() { objInteractionType = kind };

    private static int Whole(StagedRound round) => round.Lesson.Quantities[0].Count;

    private static int Gone(StagedRound round) => round.Lesson.Quantities[1].Count;

    /// <summary>The timeline moves the first round's cubes, and runs on into its question.</summary>
    private static void Demonstrate(
        StagedRound round,
        (Section Between, Section Asking) sections,
        CubeCountingController game
    )
    {
        SceneObject[] cubes = [.. game.TargetList[0].TargetObject.OfType<SceneObject>()];
        round.Question.Then(sections.Between);
        var laying = round.Question.After.Say(Patter.WatchMe);
        foreach (var cube in cubes)
        {
            // The cube's place in the row is read here as the target, before the next statement
            // sets the cube down at the pile. In the other order it would move from the pile to
            // the pile. The wait equals the move, so the knock comes as the cube lands.
            laying.Show(cube).Move(cube, cube.Position, ShowTime, hop: 1).Wait(ShowTime).Sound(Sounds.Knock);
            cube.Position = game.cubePile.Position;
        }
        // Walks back from the end of the row, so the cubes that leave are those under the
        // departing visitors. Each one is hidden only after its flight.
        foreach (var cube in Enumerable.Reverse(cubes).Take(Gone(round)))
            sections
                .Between.After.Sound(Sounds.Whoosh)
                .Move(cube, game.cubePile.Position, ShowTime, hop: 1)
                .Wait(ShowTime)
                .Hide(cube);
        sections.Between.Then(sections.Asking);
    }

    private static (Line, Line)[] Tasks(StagedRound round)
    {
        var (visitor, gone) = (Visitors[round.Index], Gone(round));
        var leaving = Counted(gone, visitor);
        // Must agree with the round that Build leaves without drags and with the challenge that
        // the controller treats as shown. The spoken lines then describe what happens instead of
        // asking for it.
        var isShown = round.Number == 1;
        return
        [
            (
                ThereAre(Whole(round), visitor),
                isShown
                    ? OneForEach
                    : Says(
                        $"Drag a cube to the table for each {visitor.English}.",
                        $"Arrastra un cubo a la mesa por cada {visitor.Spanish}."
                    )
            ),
            (
                Says(
                    $"{leaving.English} {(gone == 1 ? "flies" : "fly")} away.",
                    $"{leaving.Spanish} se {(gone == 1 ? "va" : "van")} volando."
                ),
                isShown
                    ? SoManyGo
                    : Says(
                        $"Drag {Counted(gone, CubeProps.Counter).English} back to the pile.",
                        $"Arrastra {Counted(gone, CubeProps.Counter).Spanish} de vuelta al montón."
                    )
            ),
        ];
    }
}
