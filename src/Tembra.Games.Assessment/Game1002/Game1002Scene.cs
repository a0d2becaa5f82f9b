/*
 * Builds a counting game in which the child first drags a round's circles and stars onto a board
 * and is then asked how many there are. Build makes the speech sections and pieces before the flow
 * manager, which needs their start times and arrays, and then hooks the manager's methods to those
 * sections. Pieces lays out a round's shapes and slots with circles ahead of stars. Toys prepares
 * a ball and a bear that stay still until the ending enables their bodies and kicks the ball.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Assessment.Game1002;

/// <summary>In the playroom, the child puts circles and stars on a board and tells how many that makes.</summary>
public sealed class Game1002Scene() : CheckUpScene(1002, Setting.Playroom, new Adding(level: 1))
{
    private const float PieceSize = 1.5f;
    /// <summary>
    /// Sets the toys' size, their resting height and their collider radius, so that all three stay
    /// in step.
    /// </summary>
    private const float ToySize = 1.1f;

    /// <summary>In front of all that the child is asked about.</summary>
    private const float ToyGround = -4.75f;
    private const float Ground = -3.4f;

    /// <summary>Where the leaping bear covers nothing.</summary>
    private const float BehindToys = -2.3f;

    private static readonly Vector2 Board = new(0, 1.9f);
    private static readonly Vector2 Kick = new(6, 3);
    private static readonly Sprite Circle = Smiling(Shapes.Circle.In(Hue.Blue));
    private static readonly Sprite Star = Smiling(Shapes.Star.In(Hue.Yellow));
    private static readonly Line PlaceAll = new(
        "Drag all the shapes onto the board.",
        "Arrastra todas las figuras al tablero."
    );
    private static readonly Line PlaceRest = new(
        "Put the rest on the board, too.",
        "Pon también las demás en el tablero."
    );
    private static readonly Line InAll = new("How many shapes are there in all?", "¿Cuántas figuras hay en total?");

    protected override Line Story => new("Our shapes fell off the board!", "¡Las figuras se cayeron del tablero!");

    public override Sprite Icon => Groups.Line(Circle, Star);

    /// <summary>
    /// A challenge numbered below RoundCount takes any round. From RoundCount on, the first right
    /// value must be above 4: 5 passes and 4 does not.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        challenge < RoundCount || (int)round.Right[0].Value > 4;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.OwnSubjects();
        var board = stage.DropZone(Board, stage.Furniture.Board(720, 220), size: 9).HeldUp(stage);
        stage.Options(
            new()
            {
                OnHue = Holders.TrainCar,
                Size = new(3.2f, 2.6f),
                Layout = Layout.Ground(Ground),
            }
        );
        stage.Reunites(stage.Found(), level: BehindToys);
        // This array and the next three are in round order, because the flow manager reads them at
        // ChallengeId - 1.
        var asking = stage.Each(round => stage.AskAfterActivity(round, InAll));
        var untouched = stage.Each(round => round.Section("prompt to begin"));
        var unfinished = stage.Each(round => round.Section("prompt to go on"));
        var pieces = stage.Each(round => Pieces(stage, round));
        // The hand demonstrates a drag from the first circle to the first circle slot of round 0,
        // so that round must have at least one circle.
        var flow = stage.Play.Add(
            new EE_Game002_IntroFlowManager
            {
                CircleSoundSource = stage.Rig.Sfx,
                SocketSound = Sounds.Snap,
                BounceAudio = Sounds.Boing,
                TutorianHand = DemoHand.Repeating(
                    Move.Drag(pieces[0].CircleObject[0], pieces[0].CircleRepalceObject[0])
                ),
                TargetObject = board,
                objectdraggedTime = [.. untouched.Select(section => section.Start)],
                introPromptTime = [.. unfinished.Select(section => section.Start)],
                queStartTime = [.. asking.Select(section => section.Start)],
                challengeData = pieces,
            }
        );
        stage.Controller(new EEGame002_ChallengeConOverrideScript { challengeConInstance = flow });

        stage.Intro.Before.Signal(flow.AfterSpeakerAudio);
        stage.Rounds[0].Question.Speech.Show(flow.TutorianHand);
        foreach (var (round, data) in stage.Rounds.Zip(pieces))
        {
            // Enables the pieces' colliders, which start disabled, and clears introQueFinished.
            // Without that, the flag left by the round before would make IntroQueAsked return at
            // once and the timeline would not pause.
            round.Question.Speech.Signal(flow.varOn);
            foreach (var section in (Section[])[round.Question, untouched[round.Index], unfinished[round.Index]])
            {
                section.Speech.Say(section == unfinished[round.Index] ? PlaceRest : PlaceAll);
                // The question and both prompts end by pausing the timeline and opening input,
                // unless all pieces are already placed.
                section.End = flow.IntroQueAsked;
            }
            var drags = data.CircleObject.Concat(data.StarObject).Select(piece => Move.Drag(piece, board));
            // The condition is true from the moment the manager starts waiting for pieces until a
            // prompt plays or the last piece is placed.
            stage.ComesFirst(round, drags, () => flow.introCanStartWaitForAns);
        }
        var toys = Toys(stage, flow);
        stage.Ending.Before.Signal(
            () =>
            {
                // The bear's body is enabled along with the ball's, since the bear is pushed by a
                // force when the ball touches it.
                Array.ForEach(toys, toy => toy.Enabled = true);
                // Toys returns the ball first, so index 0 is the one to kick. It starts on the
                // left, and the positive x sends it towards the bear.
                toys[0].Velocity = Kick;
            },
            "kick the ball"
        );
    }

    private static Sprite Smiling(Sprite shape) =>
        Composed
            .Painted(
                $"smiling {shape.Name}",
                Thing.Size,
                Thing.Size,
                canvas =>
                {
                    // The shape goes on first, so that the eyes and mouth lie on top of it.
                    canvas.DrawFitted(shape, Composed.Around(0, 0, Thing.Size, Thing.Size));
                    var s = new Sketch(canvas);
                    s.Flat(Forms.Oval(12, -5, 5, 8).Paired, Ink.Dusk);
                    s.Line("M-11 12Q0 23 11 12", Ink.Dusk, 5);
                }
            )
            .Fitted(PieceSize, PieceSize);

    private static Game_002_ChallengeData Pieces(Stage stage, StagedRound round)
    {
        var (circles, stars) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
        // Centres the row on 0: five pieces give -2, -1, 0, 1, 2, and four give -1.5, -0.5, 0.5,
        // 1.5. Dividing by 2f keeps the halves.
        var offsets = Enumerable
            .Range(0, circles + stars)
            .Select(place => place - (circles + stars - 1) / 2f)
            .ToArray();
        // These are the empty places seen on the board. Their size is 1.1 * 1.5 = 1.65 against a
        // spacing of 1.7, so a larger PieceSize needs a wider spacing here and in the slots below.
        foreach (var offset in offsets)
            stage.Ending.Before.Hide(
                stage.Prop(
                    stage.Furniture.Slot(),
                    Board + new Vector2(1.7f * offset, 0),
                    1.1f * PieceSize,
                    round.Group,
                    order: -4
                )
            );
        // Slots start hidden, and Place treats a hidden slot as free. The circle is a placeholder
        // picture, because Place sets the right one as it shows the slot.
        var slots = Array.ConvertAll(
            offsets,
            offset => stage.Prop(Circle, Board + new Vector2(1.7f * offset, 0), parent: round.Group).Hidden()
        );
        var loose = offsets.Select((offset, place) => Loose(place < circles ? Circle : Star, offset, place)).ToArray();
        // With 2 circles and 3 stars, indexes 0 and 1 are circles and 2 to 4 are stars. Pieces and
        // slots are cut at the same index, because Place compares its counts with the slot arrays'
        // lengths to tell when all is placed.
        return new(Circle, Star, loose[..circles], loose[circles..], slots[..circles], slots[circles..]);

        SceneObject Loose(Sprite picture, float offset, int place)
        {
            // Odd places sit 0.6 lower, at -2.7 instead of -2.1, so that the loose pieces form a
            // zigzag.
            var piece = stage.Prop(
                picture,
                new Vector2(1.75f * offset, -2.1f - 0.6f * (place % 2)),
                parent: round.Group
            );
            // Keeps the piece from being picked up until varOn enables the collider during the
            // round's question.
            piece.Touchable().Require<Collider>().Enabled = false;
            piece.Add(new EE_Game002_IntroInteractionScript());
            return piece;
        }
    }

    /// <summary>
    /// A ball and a teddy bear lie about in the room, until the ball rolls and the bear leaps at its touch.
    /// </summary>
    private static RigidBody[] Toys(Stage stage, EE_Game002_IntroFlowManager flow)
    {
        var floor = new SceneObject("Toys", stage.Backdrop);
        // The first box is the floor, with its top at ToyGround. The side walls face inwards at
        // -5.3 and 5.3 and reach down to -5, below the floor's top, so the corners have no gap.
        foreach (
            var wall in (Bounds[])
                [new(new(-7, -7), new(7, ToyGround)), new(new(-7, -5), new(-5.3f, 9)), new(new(5.3f, -5), new(7, 9))]
        )
            Solid(new SceneObject("Wall", floor), BoxCollider.Over(wall));
        var (ball, bear) = (
            Toy(Pictures.Ball, x: -4.2f, bounciness: 0.7f),
            Toy(Pictures.TeddyBear, x: 4.2f, bounciness: 0)
        );
        // The bear's behaviour knows the ball by this name, so without it the bear would not leap.
        ball.Owner.Name = EEGame002_BallEndGameBehaviour.BallName;
        bear.Owner.Add(new EEGame002_BallEndGameBehaviour { introControllerInstance = flow });
        return [ball, bear];

        RigidBody Toy(Sprite picture, float x, float bounciness)
        {
            // The centre is half a toy above the ground, at -4.75 + 0.55 = -4.2, so the toy rests
            // on the floor.
            var toy = stage.Prop(picture, new Vector2(x, ToyGround + ToySize / 2), ToySize, floor, order: 15);
            Solid(toy, new CircleCollider { Radius = ToySize / 2 });
            return toy.Add(
                new RigidBody
                {
                    Bounciness = bounciness,
                    Friction = 0,
                    Enabled = false,
                }
            );
        }
    }

    /// <summary>
    /// Adds the collider while evaluating the left side of the assignment. It is no trigger, so
    /// that bodies bump against it, and it takes no pointer input.
    /// </summary>
    private static void Solid(SceneObject thing, Collider shape) =>
        (thing.Add(shape).IsTrigger, shape.TakesPointer) = (false, false);
}
