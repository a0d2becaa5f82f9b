/*
 * Stages a machine with eight slots, a pattern below them, loose shapes on the floor and a green
 * button that checks the row. Build first makes the trays of shapes and the filling prompts,
 * because the controller takes both, and then ties the controller's methods to the timeline of
 * each round. The controller answers a check by jumping to the correct or the wrong section, whose
 * signals call it back to clear the shapes away or send the wrong ones home. A solved round shows
 * its necklace, and the ending hangs all of them on a line.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game120.Game120_ChallengeConOverrideScript;
using static Tembra.Games.Challenge.Game120.Game120_InteractionManagerOverrideScript;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Challenge.Game120;

/// <summary>
/// In the classroom, the child loads a bead machine to match its pattern, and each right row comes out as a necklace.
/// </summary>
public sealed class Game120Scene()
    : ChallengeScene(
        120,
        Setting.Classroom.Without("whiteboard", "shelf", "window", "clock"),
        new CopyThePattern(level: 1)
    )
{
    private const float ShapeSize = 1.26f;
    /// <summary>
    /// The distance between slots. The painted sockets and the places from Row both use it, so that
    /// shapes land on the sockets.
    /// </summary>
    private const float Pitch = 1.3f;
    /// <summary>
    /// Eight slots take four of each kind, so ten shapes leave one spare of each. The spare of the
    /// first kind serves as the mistake in AddTurns.
    /// </summary>
    private const int OfAKind = 5;

    /// <summary>The height of the rope on which all the necklaces hang in the end.</summary>
    private const float Hanger = 2.2f;

    private static readonly Vector2 Middle = new(0, 1.45f);

    /// <summary>
    /// One pair for each challenge, in order. Adapted, Bead and the necklaces at the end all index
    /// into it, so it needs an entry for every round.
    /// </summary>
    private static readonly (Shape First, Shape Second)[] Pairs =
    [
        (Shapes.Circle, Shapes.Square),
        (Shapes.Star, Shapes.Heart),
        (Shapes.Triangle, Shapes.Circle),
        (Shapes.Square, Shapes.Triangle),
        (Shapes.Hexagon, Shapes.Circle),
    ];

    private static Sprite Machine =>
        Drawn.Sprite(
            "bead machine",
            s =>
            {
                s.Bold(Box(300, 110, 40, 100, 6).Paired, Paints.Steel, 5);
                s.Bold(Box(-442, -134, 884, 262, 28), Paints.Lilac, 9);
                s.Flat(Box(-426, -114, 852, 120, 18), Ink.Dusk.Light(0.2f));
                s.Flat(Box(-426, 16, 852, 98, 16), Paints.Linen);
                s.Line("M-420 65H420", Paints.Bark, 4);
                // 3.5 is half of Slots - 1 and centres the row: slot 0 lies at -3.5 * 1.3 = -4.55
                // units and slot 7 at 4.55. The 42 is half a socket's width.
                for (var slot = 0; slot < Slots; slot++)
                    s.Flat(
                        Box((slot - 3.5f) * Pitch * Screen.PixelsPerUnit - 42, -96, 84, 84, 20),
                        Ink.White.Alpha(0.15f)
                    );
            }
        );

    public override Sprite Icon => Groups.Line(Bead(0, 0), Bead(0, 1), Bead(0, 0));

    protected override Line Story => new("This machine makes necklaces!", "¡Esta máquina hace collares!");

    protected override Round Adapted(Round round, int challenge)
    {
        // Challenges count from 1 and the pairs from 0.
        var (first, second) = Pairs[challenge - 1];
        var unit = Says($"{first.English}, {second.English}.", $"{first.Spanish}, {second.Spanish}.");
        return round with
        {
            Hint = unit + unit,
            Explanation = unit + unit,
            Reminder = new Line("Listen.", "Escucha.") + unit + unit,
        };
    }

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.HowToPlay = new Line(
            "Drag the shapes into the machine, one by one.",
            "Arrastra las figuras a la máquina, una por una."
        );
        var machine = stage.Prop(Machine, Middle, order: -9);
        machine.Add(new BoxCollider { Size = new(11, 3), TakesPointer = false });
        var button = stage
            .GreenPicture(new Vector2(6.7f, 1.45f))
            .OnPlate()
            .AsOption(new Game120_InteractionManagerOverrideScript { objetctInteractionType = interactionType.Tap })
            .OnPlate();
        // The trays come before the controller, which needs their shapes for its data and for the
        // hand that shows the first drag.
        var trays = stage.Each(round => Tray(stage, round, button));
        // The starts of these sections become OppPrompt, the prompt for as long as a slot is free.
        var filling = stage.Each(round => round.Section("filling prompt", game => game.PromptFinished));

        var game = stage.Controller(
            new Game120_ChallengeConOverrideScript
            {
                ChallengeData = new(trays),
                targetObjects =
                [
                    .. Row(Middle.Y + 0.68f).Select(place => new SceneObject("Slot") { Position = place }),
                ],
                BottomLineObj = [.. Row(Middle.Y - 0.81f).Select(place => PatternPiece(stage, place))],
                OppPrompt = [.. filling.Select(section => section.Start)],
                SocketSound = Sounds.Snap,
                TarObj = machine,
                CheckBtn = button,
                TutHandObj = DemoHand.Repeating(Move.Drag(Highest(trays[0].DraggedObj), machine)),
            }
        );
        // Only the first round shows the hand and stops at the end of its question to wait for the
        // child.
        stage.Rounds[0].Question.After.Show(game.TutHandObj);
        stage.Rounds[0].Question.End = game.introQueAsked;

        foreach (var round in stage.Rounds)
        {
            round.Question.Speech.Say(round.Lesson.Hint);
            // AcceptOpInput notes where the shapes lie before it opens the input, so it has to run
            // before any of them can be dragged.
            round.Question.After.Signal(game.AcceptOpInput);
            filling[round.Index].Speech.Signal(game.SetVarrValue).Say(round.Lesson.Question + round.Lesson.Hint);
            // This prompt is for a full machine, when pressing the button is all that is left to
            // do.
            round.Prompt.Speech.Clear().Say(Patter.PressGreen);
            var wrong = round.Correction(round.Lesson.Wrong[0].Naming);
            wrong.After.Signal(game.IncorrectAnsReaction).Wait(0.6);
            // After a wrong check the controller jumps to this time on the button's data. The
            // section explains the mistake, and its signal then sends the wrong shapes home, with
            // 0.6 seconds for the flight.
            round.Right.Data.overrideAutoCompleteTimeOnTimeline = wrong.Start;
            round.Correct.Before.Sound(Sounds.Motor).Play(machine, Motions.Squash);
            round.Correct.After.Signal(game.OppEndReaction);
            AddTurns(round, trays[round.Index].DraggedObj, game);
        }
        // The necklace takes the machine's place on screen for 1.2 seconds, after the shapes and
        // the pattern have been told to fade.
        foreach (var round in stage.Rounds)
        {
            var necklace = stage
                .Prop(Necklace(round.Index), Middle, size: 3.4f, round.Group, order: 20)
                .Animated(null, Motions.PopIn)
                .Hidden();
            round
                .Solved.After.Show(necklace)
                .Play(necklace, Motions.PopIn)
                .Sound(Sounds.Sparkle)
                .Wait(1.2)
                .Hide(necklace);
        }

        stage.KeepsWhatFollows();
        var display = new SceneObject("Necklaces", stage.Play).Hidden();
        stage.Prop(Layout.WashingLine().Furniture!(stage.Scene.Setting), new Vector2(0, Hanger), parent: display);
        foreach (var (round, place) in stage.Rounds.Zip(Layout.Row(Hanger - 0.95f, width: 11).Places(Pairs.Length, 0)))
            stage.Prop(Necklace(round.Index), place, size: 2.1f, display, order: 1);
        stage.Ending.Before.Enters(display).Sound(Sounds.Sparkle);
    }

    /// <summary>Of the first kind, one below which the whole hand is seen.</summary>
    private static SceneObject Highest(SceneObject[] shapes) =>
        shapes.Where((_, index) => index % 2 == 0).MaxBy(shape => shape.Position.Y)!;

    private static Vector2[] Row(float y) => Layout.Row(y, Slots * Pitch).Places(Slots, 0);

    /// <summary>
    /// Each round has two hues of its own: round 0 uses 0 and 1, round 3 uses 6 and 7.
    /// </summary>
    private static Sprite Bead(int round, int kind) =>
        (kind == 0 ? Pairs[round].First : Pairs[round].Second).In(Hue.At(2 * round + kind));

    private static Sprite Necklace(int round) =>
        Composed.Painted(
            $"bead necklace {round}",
            140,
            140,
            canvas =>
            {
                new Sketch(canvas).Edge(Disc(0, 0, 48), Paints.Bark, 4);
                for (var bead = 0; bead < Slots; bead++)
                {
                    // The beads are spread evenly round the string: bead 2 stands at a quarter
                    // turn, so its centre is (48, 0). As Slots is even, the kinds still alternate
                    // where the last bead meets the first.
                    var (sin, cos) = MathF.SinCos(bead * MathF.Tau / Slots);
                    canvas.DrawFitted(Bead(round, bead % 2), Composed.Around(48 * sin, 48 * cos, 38, 38));
                }
            }
        );

    private static SceneObject PatternPiece(Stage stage, Vector2 place)
    {
        // SetSpriteOfObject gives the piece its round's sprite and fades it in as a challenge
        // begins.
        var piece = stage.Prop(Bead(0, 0), place).Unseen();
        piece.Scale = new Vector2(0.8f);
        return piece;
    }

    /// <summary>
    /// The button is the round's one right answer. The shapes, of the two kinds by turns, lie mixed up on the floor.
    /// </summary>
    private static Game_120_ChallengeData.OptionData Tray(Stage stage, StagedRound round, SceneObject button)
    {
        // The button is offered before the shapes because the controller reads the times to jump
        // to from Options[0].
        round.Offer(button, round.Lesson.Right[0], isRight: true).Data.overrideFadingSprites = [];
        // One sprite is made for each kind and shared by its shapes and by the pattern. The
        // controller tells right from wrong by comparing sprites, so they must not be made anew
        // for each shape.
        Sprite[] kinds =
        [
            .. Enumerable.Range(0, 2).Select(kind => Bead(round.Index, kind).Fitted(ShapeSize, ShapeSize)),
        ];
        // The round's number is the seed, so a round has the same mix whenever it is built.
        var dice = new Random(round.Number);
        var places = Layout
            .Grid(OfAKind, new(new(-4.2f, -3.85f), new(4.2f, -0.95f)))
            .Places(2 * OfAKind, 0)
            .OrderBy(_ => dice.Next());
        // The places are shuffled and not the shapes, so even indexes are always the first kind
        // and odd ones the second. Highest and AddTurns rely on that.
        SceneObject[] shapes =
        [
            .. places.Select(
                (place, index) =>
                    stage
                        .Prop(kinds[index % 2], place, parent: round.Group)
                        .AsOption(
                            new Game120_InteractionManagerOverrideScript
                            {
                                objetctInteractionType = interactionType.Drag,
                            }
                        )
            ),
        ];
        foreach (var shape in shapes)
        {
            shape.Tag = FocusTags.GameOptionsDD;
            round.Offer(shape, round.Lesson.Wrong[0], isRight: false);
        }
        return new(shapes, kinds[0], kinds[1]);
    }

    /// <summary>A child who errs puts the wrong kind in last, and mends that after the check.</summary>
    private static void AddTurns(StagedRound round, SceneObject[] shapes, Game120_ChallengeConOverrideScript game)
    {
        // Shape n goes to slot n, which gives the right row because shapes and pattern both
        // alternate.
        Turn[] loading =
        [
            .. shapes[..Slots].Select((shape, slot) => new Turn(Move.Drag(shape, game.targetObjects[slot].Position))),
        ];
        var press = new Turn(Move.Tap(game.CheckBtn));
        // The mistake is shape 8, of the first kind, in slot 7, which wants the second. The check
        // sends it home and frees the slot, so shape 7 can go in before the second press.
        round.Turns.AddRange([
            .. loading[..^1],
            loading[^1] with
            {
                Wrong = Move.Drag(shapes[Slots], game.targetObjects[^1].Position),
                WrongEndsIt = true,
            },
            press,
            loading[^1],
            press,
        ]);
    }
}
