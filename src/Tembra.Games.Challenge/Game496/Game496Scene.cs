using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Challenge.Game496.StickType;

namespace Tembra.Games.Challenge.Game496;

/// <summary>At the campsite, the child lays painted sticks end to end on a board to make shapes.</summary>
public sealed class Game496Scene() : ChallengeScene(496, Setting.Campsite, new BuildingShapes(level: 1))
{
    private const float TrayLevel = -2.95f;
    private const float TrayScale = 0.46f;
    private const int MostSticks = 5;

    private static readonly Bounds Mat = new(new(-4.6f, -1.7f), new(4.6f, 3.6f));

    /// <summary>Each shape's sticks in an order in which they join, with their places in the finished shape.</summary>
    private static readonly Dictionary<Shape, (int Type, float X, float Y)[]> Plans = new()
    {
        [Shapes.Square] = [(Lying, 0, 1.3f), (Upright, -1.3f, 0), (Lying, 0, -1.3f), (Upright, 1.3f, 0)],
        [Shapes.Rectangle] = [(Lying, 0, 0.7f), (Short, -1.3f, 0), (Lying, 0, -0.7f), (Short, 1.3f, 0)],
        [Shapes.Triangle] = [(Lying, 0, -1.126f), (Rising, -0.65f, 0), (Falling, 0.65f, 0)],
        [Shapes.Circle] = [(LeftArc, -0.65f, 0), (RightArc, 0.65f, 0)],
    };

    private static readonly Sprite Board = Drawn.Sprite(
        "camp board",
        s =>
        {
            var wood = new Ink(Palette.Wood);
            s.Bold(Box(310, 0, 26, 270, 6).Paired, wood.Dark(0.25f), 3);
            s.Bold(Box(-384, -228, 768, 456, 26), wood, 6);
            s.Flat(Box(-368, -212, 736, 424, 14), 0xFFF8E7);
        }
    );

    protected override Line Story => new("I painted some sticks at our camp!", "¡Pinté unos palitos en el campamento!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Board, Mat.Center, order: -9);
        stage.Prop(Props.Tray(830, 140), new Vector2(0, TrayLevel), order: -8);
        stage.Subjects(new() { Area = Bounds.Around(new(-6.35f, 1.7f), new(2.3f)) });
        var game = stage.Controller(
            new Game_496_ChallengeController
            {
                instantiatedObjContainer = Sticks(stage),
                playArea = Mat,
                poofObj = new(Mat.Center, size: 2.2f),
                poofSound = Sounds.Poof,
                correctShapes = stage.Each(round => FinishedShape(stage, round)),
                maxSpawnObjOfEachTypeCountEachChallange = stage.Each(round => new MaximumSpawnCount([
                    .. All.Select((_, type) => PlanOf(round).Count(stick => stick.Type == type)),
                ])),
            }
        );
        (stage.Rules.gameType, stage.Rules.shouldSkipAfter3WrongAns) = (GameCategory.DragDrop, true);
        stage.HowToPlay = new Line(
            "Drag sticks onto the board, so that they touch.",
            "Arrastra palitos al tablero, de modo que se toquen."
        );

        var places = Layout.Row(TrayLevel, width: 9.9f).Places(All.Count, 0);
        SceneObject[] tray = [.. All.Zip(places, (type, at) => TrayStick(stage, type, at))];
        foreach (var round in stage.Rounds)
            Offer(round, tray, game);
        stage.Every(round => round.Correct.Before).Signal(game.Celebrate);
        stage.Every(round => round.Skip.Before).Signal(game.ShowCorrectShape).Wait(1);
    }

    private static (int Type, float X, float Y)[] PlanOf(StagedRound round) =>
        Plans[(Shape)round.Lesson.Right[0].Value];

    private static void Offer(StagedRound round, SceneObject[] tray, Game_496_ChallengeController game)
    {
        var plan = PlanOf(round);
        var misfit = new Line("That stick does not fit this shape.", "Ese palito no sirve para esta figura.");
        foreach (var (type, stick) in tray.Index())
            round.Offer(stick, new Choice(type, All[type].Picture, misfit), plan.Any(part => part.Type == type));

        var wrong = Move.Drag(round.Options.First(option => !option.IsRight).Object, Mat.Center);
        foreach (var part in plan)
            round.Turns.Add(
                new Turn(
                    new Move(tray[part.Type], () => [game.spawnedObject.LastOrDefault()?.Owner.Position ?? Mat.Center]),
                    wrong
                )
            );
    }

    private static SceneObject TrayStick(Stage stage, StickType type, Vector2 at)
    {
        var stick = stage.Prop(type.Picture, at);
        stick.Scale = new Vector2(TrayScale);
        stick.Add(new BoxCollider { Size = new Vector2(Scenery.SmallestTarget / TrayScale) });
        return stick.AsOption(new Game_496_InteractionManager());
    }

    /// <summary>They wait side by side, which is the order in which the arrow keys will reach them.</summary>
    private static SceneObject Sticks(Stage stage)
    {
        var container = new SceneObject("Sticks", stage.Play);
        foreach (var place in Layout.Row(Mat.Center.Y, Mat.Width).Places(MostSticks, 0))
            stage.Prop(All[Lying].Picture, place, parent: container).Touchable().Hidden().Add(new Stick());
        return container;
    }

    private static SceneObject FinishedShape(Stage stage, StagedRound round)
    {
        var shape = new SceneObject("Finished shape", round.Group) { Opacity = 0 };
        foreach (var (type, x, y) in PlanOf(round))
            stage.Prop(All[type].Picture, Mat.Center + new Vector2(x, y), parent: shape);
        return shape;
    }
}
