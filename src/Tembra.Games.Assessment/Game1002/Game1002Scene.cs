using Tembra.Art.Sketching;

namespace Tembra.Games.Assessment.Game1002;

/// <summary>In the playroom, the child puts circles and stars on a board and tells how many that makes.</summary>
public sealed class Game1002Scene() : CheckUpScene(1002, Setting.Playroom, new Adding(level: 1))
{
    private const float PieceSize = 1.5f;
    private const float Ground = -3.4f;

    private static readonly Vector2 Board = new(0, 1.9f);
    private static readonly Sprite Circle = Smiling(Shapes.Circle.In(Hue.Blue));
    private static readonly Sprite Star = Smiling(Shapes.Star.In(Hue.Yellow));
    private static readonly Line PlaceAll = new(
        "Drag all the shapes onto the board.",
        "Arrastra todas las figuras al tablero."
    );
    private static readonly Line PlaceRest = new(
        "Put the rest on the board, too.",
        "Pon también los demás en el tablero."
    );
    private static readonly Line InAll = new("How many shapes are there in all?", "¿Cuántas figuras hay en total?");

    protected override Line Story => new("Our shapes fell off the board!", "¡Las figuras se cayeron del tablero!");

    public override Sprite Icon => Groups.Line(Circle, Star);

    protected override bool Suits(Round round, int challenge) =>
        challenge < RoundCount || (int)round.Right[0].Value > 4;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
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
        var asking = stage.Each(round => stage.AskAfterActivity(round, InAll));
        var untouched = stage.Each(round => round.Section("prompt to begin"));
        var unfinished = stage.Each(round => round.Section("prompt to go on"));
        var pieces = stage.Each(round => Pieces(stage, round));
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
        stage.Rounds[0].Question.Before.Show(flow.TutorianHand);
        foreach (var (round, data) in stage.Rounds.Zip(pieces))
        {
            round.Question.Speech.Signal(flow.varOn);
            foreach (var section in (Section[])[round.Question, untouched[round.Index], unfinished[round.Index]])
            {
                section.Speech.Say(section == unfinished[round.Index] ? PlaceRest : PlaceAll);
                section.End = flow.IntroQueAsked;
            }
            var drags = data.CircleObject.Concat(data.StarObject).Select(piece => Move.Drag(piece, board));
            stage.ComesFirst(round, drags, () => flow.introCanStartWaitForAns);
        }
        stage.Ending.Before.Show(BallGame(stage, flow));
    }

    private static Sprite Smiling(Sprite shape) =>
        Composed
            .Painted(
                $"smiling {shape.Name}",
                Thing.Size,
                Thing.Size,
                canvas =>
                {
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
        var offsets = Enumerable
            .Range(0, circles + stars)
            .Select(place => place - (circles + stars - 1) / 2f)
            .ToArray();
        foreach (var offset in offsets)
            stage.Prop(
                stage.Furniture.Slot(),
                Board + new Vector2(1.7f * offset, 0),
                1.1f * PieceSize,
                round.Group,
                order: -4
            );
        var slots = Array.ConvertAll(
            offsets,
            offset => stage.Prop(Circle, Board + new Vector2(1.7f * offset, 0), parent: round.Group).Hidden()
        );
        var loose = offsets.Select((offset, place) => Loose(place < circles ? Circle : Star, offset, place)).ToArray();
        return new(Circle, Star, loose[..circles], loose[circles..], slots[..circles], slots[circles..]);

        SceneObject Loose(Sprite picture, float offset, int place)
        {
            var piece = stage.Prop(
                picture,
                new Vector2(1.9f * offset, -2.1f - 0.6f * (place % 2)),
                parent: round.Group
            );
            piece.Touchable().Require<Collider>().Enabled = false;
            piece.Add(new EE_Game002_IntroInteractionScript());
            return piece;
        }
    }

    /// <summary>A ball that bowls into circles and stars on the floor.</summary>
    private static SceneObject BallGame(Stage stage, EE_Game002_IntroFlowManager flow)
    {
        var game = new SceneObject("Ball game").Hidden();
        foreach (
            var wall in (Bounds[])
                [new(new(-7, -5), new(7, Ground)), new(new(-7, -5), new(-5.3f, 9)), new(new(5.3f, -5), new(7, 9))]
        )
            Solid(new SceneObject("Wall", game), BoxCollider.Over(wall));
        for (var place = 0; place < 4; place++)
        {
            var shape = Bouncing(
                place % 2 == 0 ? Circle : Star,
                new Vector2(-1.8f + 1.7f * place, Ground + PieceSize / 2)
            );
            shape.Add(new EEGame002_BallEndGameBehaviour { introControllerInstance = flow });
        }
        var ball = Bouncing(Pictures.Ball, new Vector2(-4.5f, -2.2f));
        (ball.Name, ball.Require<RigidBody>().Velocity) = (EEGame002_BallEndGameBehaviour.BallName, new Vector2(6, -1));
        return game;

        SceneObject Bouncing(Sprite picture, Vector2 at)
        {
            var thing = stage.Prop(picture, at, PieceSize, game);
            Solid(thing, new CircleCollider { Radius = PieceSize * 0.46f });
            thing.Add(new RigidBody { Bounciness = 0.7f, Friction = 0 });
            return thing;
        }
    }

    private static void Solid(SceneObject thing, Collider shape) =>
        (thing.Add(shape).IsTrigger, shape.TakesPointer) = (false, false);
}
