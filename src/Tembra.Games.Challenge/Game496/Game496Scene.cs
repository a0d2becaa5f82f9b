using Tembra.Games.Sets.Sticks;
using static Tembra.Games.Sets.Sticks.CampBoard;
using static Tembra.Games.Sets.Sticks.StickType;

namespace Tembra.Games.Challenge.Game496;

/// <summary>At the campsite, the child lays painted sticks end to end on a board to make shapes.</summary>
public sealed class Game496Scene() : ChallengeScene(496, Setting.Campsite.Without("tent"), new BuildingShapes(level: 1))
{
    /// <summary>Sticks in the widest rectangle for which the board has room.</summary>
    private const int Widest = 3;

    /// <summary>What its side can be made of, from below.</summary>
    private static readonly int[][] Standing =
    [
        [Short],
        [Upright],
        [Short, Short],
        [Short, Upright],
        [Upright, Short],
        [Short, Short, Short],
    ];

    /// <summary>So many more of each kind may lie on the board than the shape takes.</summary>
    private const int Spares = 2;

    private const float SameHeight = 0.01f;

    private static readonly Line TooShort = new("That stick is too short.", "Ese palito es muy corto.");
    private static readonly Line Misfit = new(
        "That stick does not fit this shape.",
        "Ese palito no sirve para esta figura."
    );

    protected override Line Story => new("I painted some sticks at our camp!", "¡Pinté unos palitos en el campamento!");

    protected override void Build(Stage stage)
    {
        stage.SetUpCampBoard();
        var joinery = stage.Each(round => new Joinery(PlansOf(round), OutlineOf(round)));
        var limits = Array.ConvertAll(joinery, shape => Array.ConvertAll(shape.Most, most => most + Spares));
        var game = stage.Controller(
            new Game_496_ChallengeController
            {
                instantiatedObjContainer = Sticks(
                    stage,
                    joinery.Max(shape => shape.Most.Sum(most => most > 0 ? most + Spares : 0))
                ),
                playArea = Mat,
                poofObj = new(Mat.Center, size: 2.2f),
                poofSound = Sounds.Poof,
                correctShapes = stage.Each(round => FinishedShape(stage, round)),
                joinery = joinery,
                maxSpawnObjOfEachTypeCountEachChallange = Array.ConvertAll(limits, most => new MaximumSpawnCount(most)),
            }
        );
        stage.Rules.gameType = GameCategory.DragDrop;
        stage.HowToPlay = new Line(
            "Drag sticks onto the board, so that they touch.",
            "Arrastra palitos al tablero. Tienen que tocarse."
        );

        var places = Layout.Row(TrayLevel, width: 9.4f).Places(All.Count, 0);
        // A second stick behind each, since there are always more of them until the shape is finished.
        var spares = new SceneObject("Spare sticks", stage.Play);
        foreach (var (type, at) in All.Zip(places))
            stage.TrayStick(type, at + new Vector2(0.17f, 0.13f), spares).Picture().Order -= 1;
        stage.Every(round => round.Solved.Before).Fade(spares, 0);
        SceneObject[] tray =
        [
            .. All.Zip(places, (type, at) => stage.TrayStick(type, at).AsOption(new Game_496_InteractionManager())),
        ];
        foreach (var round in stage.Rounds)
        {
            round.Question.Speech.Clear().Signal(game.LetHerBuild).Say(round.Lesson.Question);
            round.Shows(spares);
            round.PromptsInstead(TooShort, when: () => game.IsLopsided);
            round.PromptsInstead(stage.HowToPlay, when: () => game.HasAllSticks);
            Offer(round, tray, game);
        }
        stage.Every(round => round.Correct.Before).Signal(game.Celebrate);
        stage.KeepsWhatFollows();
        ShowShapes(stage);
    }

    /// <summary>At the end what has been built lies on the grass.</summary>
    private static void ShowShapes(Stage stage)
    {
        const float Scale = 0.6f;
        var shapes = stage.Rounds.DistinctBy(PlanOf).ToList();
        foreach (var (place, round) in shapes.Index())
        {
            var shape = new SceneObject("Built shape", stage.Play);
            foreach (var (type, x, y) in PlanOf(round))
                stage.Prop(All[type].Picture, new Vector2(x, y), parent: shape);
            (shape.Position, shape.Scale) = (
                new(2.3f * (place - (shapes.Count - 1) / 2f), -3.3f + Scale * DepthOf(round)),
                new Vector2(Scale)
            );
            stage.Ending.Before.Enters(shape.Hidden());
        }
    }

    private static void Offer(StagedRound round, SceneObject[] tray, Game_496_ChallengeController game)
    {
        var taken = PlansOf(round).SelectMany(plan => plan).Select(part => part.Type).ToHashSet();
        foreach (var (type, stick) in tray.Index())
            round.Offer(stick, new Choice(type, All[type].Picture, Misfit), isRight: taken.Contains(type));

        var wrong = Move.Drag(round.Options.First(option => !option.IsRight).Object, Mat.Center);
        foreach (var part in PlanOf(round))
            round.Turns.Add(
                new Turn(
                    new Move(tray[part.Type], () => [game.spawnedObject.LastOrDefault()?.Owner.Position ?? Mat.Center]),
                    wrong
                )
            );
    }

    /// <summary>They wait side by side, which is the order in which the arrow keys will reach them.</summary>
    private static SceneObject Sticks(Stage stage, int count)
    {
        var container = new SceneObject("Sticks", stage.Play);
        foreach (var place in Layout.Row(Mat.Center.Y, Mat.Width).Places(count, 0))
            stage.Prop(All[Lying].Picture, place, parent: container).Touchable().Hidden().Add(new Stick());
        return container;
    }

    /// <summary>
    /// A rectangle may be as large as she likes, and a triangle may be twice as large, and stand on its tip. A side of a square
    /// may be two short sticks.
    /// </summary>
    private static (int Type, float X, float Y)[][] PlansOf(StagedRound round)
    {
        var (shape, plan) = (round.Lesson.Right[0].Value as Shape, PlanOf(round));
        if (shape == Shapes.Rectangle)
            return
            [
                .. from width in Enumerable.Range(1, Widest)
                from left in Standing
                from right in Standing
                where MathF.Abs(HeightOf(left) - HeightOf(right)) < SameHeight
                select Rectangle(width, left, right),
            ];
        if (shape == Shapes.Triangle)
            return [plan, TurnedOver(plan), Doubled(plan), TurnedOver(Doubled(plan))];
        if (shape == Shapes.Square)
            return [plan, Halved(plan, x => x < 0), Halved(plan, x => x > 0), Halved(plan, _ => true)];
        return [plan];
    }

    /// <summary>Where a stick stands, two short ones do, which overlap a little.</summary>
    private static (int Type, float X, float Y)[] Halved((int Type, float X, float Y)[] plan, Predicate<float> isHalved)
    {
        var reach = All[Upright].End0.Y - All[Short].End0.Y;
        return
        [
            .. from part in plan
            from half in (float[])(part.Type == Upright && isHalved(part.X) ? [-reach, reach] : [0])
            select (half == 0 ? part.Type : Short, part.X, part.Y + half),
        ];
    }

    private static (int Type, float X, float Y)[] TurnedOver((int Type, float X, float Y)[] plan) =>
        Array.ConvertAll(plan, part => (part.Type, -part.X, -part.Y));

    /// <summary>Each side has two sticks.</summary>
    private static (int Type, float X, float Y)[] Doubled((int Type, float X, float Y)[] plan) =>
        [
            .. from part in plan
            from half in (float[])[-0.5f, 0.5f]
            let at = 2 * new Vector2(part.X, part.Y) + half * All[part.Type].Span
            select (part.Type, at.X, at.Y),
        ];

    private static Outline? OutlineOf(StagedRound round)
    {
        var shape = round.Lesson.Right[0].Value as Shape;
        return shape == Shapes.Circle
            ? null
            : new Outline(Array.ConvertAll(PlanOf(round), part => part.Type), isRegular: shape != Shapes.Rectangle);
    }

    /// <param name="width">In lying sticks.</param>
    /// <param name="left">The sticks of the left side, from below.</param>
    private static (int Type, float X, float Y)[] Rectangle(int width, int[] left, int[] right)
    {
        var (half, top) = (All[Lying].End1.X, HeightOf(left) / 2);
        return
        [
            .. from y in (float[])[top, -top]
            from stick in Enumerable.Range(0, width)
            select (Lying, half * (2 * stick + 1 - width), y),
            .. from side in ((int[] Sticks, float X)[])[(left, -half * width), (right, half * width)]
            from stick in Enumerable.Range(0, side.Sticks.Length)
            select (
                side.Sticks[stick],
                side.X,
                HeightOf(side.Sticks[..stick]) + HeightOf(side.Sticks[stick..(stick + 1)]) / 2 - top
            ),
        ];
    }

    private static float HeightOf(int[] standing) => standing.Sum(type => -All[type].Span.Y);

    private static SceneObject FinishedShape(Stage stage, StagedRound round)
    {
        var shape = new SceneObject("Finished shape", round.Group) { Opacity = 0 };
        foreach (var (type, x, y) in PlanOf(round))
            stage.Prop(All[type].Picture, Mat.Center + new Vector2(x, y), parent: shape);
        return shape;
    }
}
