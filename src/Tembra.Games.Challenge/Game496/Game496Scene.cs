using Tembra.Games.Sets.Sticks;
using static Tembra.Games.Sets.Sticks.CampBoard;
using static Tembra.Games.Sets.Sticks.StickType;

namespace Tembra.Games.Challenge.Game496;

/// <summary>At the campsite, the child lays painted sticks end to end on a board to make shapes.</summary>
public sealed class Game496Scene() : ChallengeScene(496, Setting.Campsite.Without("tent"), new BuildingShapes(level: 1))
{
    /// <summary>Sticks in the longest side for which the board has room.</summary>
    private const int Widest = 3;

    /// <summary>So many more of each kind may lie on the board than the shape takes.</summary>
    private const int Spares = 2;

    protected override Line Story => new("I painted some sticks at our camp!", "¡Pinté unos palitos en el campamento!");

    protected override void Build(Stage stage)
    {
        stage.SetUpCampBoard();
        var joinery = stage.Each(round => new Joinery(PlansOf(round)));
        var limits = Array.ConvertAll(joinery, shape => Array.ConvertAll(shape.Most, most => most + Spares));
        var game = stage.Controller(
            new Game_496_ChallengeController
            {
                instantiatedObjContainer = Sticks(stage, joinery.Max(shape => shape.Most.Sum() + 2 * Spares)),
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
        var (plan, plans) = (PlanOf(round), PlansOf(round));
        foreach (var (type, stick) in tray.Index())
        {
            var fits = Takes(type);
            var option = round.Offer(stick, new Choice(type, All[type].Picture, Misfit(type)), fits);
            // It can still be put opposite a side of another length.
            if (fits && plans.Length > 1)
                option.Data.overrideQuestionTimeOnTimeline = round.Correction(Misfit(type)).Start;
        }

        var wrong = Move.Drag(round.Options.First(option => !option.IsRight).Object, Mat.Center);
        foreach (var part in plan)
            round.Turns.Add(
                new Turn(
                    new Move(tray[part.Type], () => [game.spawnedObject.LastOrDefault()?.Owner.Position ?? Mat.Center]),
                    wrong
                )
            );

        bool Takes(int type) => plans.SelectMany(parts => parts).Any(part => part.Type == type);

        // A long stick in a rectangle stands upright as it should, and so does a short one in a square.
        Line Misfit(int type) =>
            type == Upright && Takes(Short) ? new("That stick is too long.", "Ese palito es muy largo.")
            : type == Short && Takes(Upright) ? new("That stick is too short.", "Ese palito es muy corto.")
            : new("That stick does not fit this shape.", "Ese palito no sirve para esta figura.");
    }

    /// <summary>They wait side by side, which is the order in which the arrow keys will reach them.</summary>
    private static SceneObject Sticks(Stage stage, int count)
    {
        var container = new SceneObject("Sticks", stage.Play);
        foreach (var place in Layout.Row(Mat.Center.Y, Mat.Width).Places(count, 0))
            stage.Prop(All[Lying].Picture, place, parent: container).Touchable().Hidden().Add(new Stick());
        return container;
    }

    /// <summary>A rectangle may be as large as she likes. Of the other shapes, the board has room for one size.</summary>
    private static (int Type, float X, float Y)[][] PlansOf(StagedRound round) =>
        round.Lesson.Right[0].Value is not Shape shape || shape != Shapes.Rectangle
            ? [PlanOf(round)]
            :
            [
                .. from width in Enumerable.Range(1, Widest)
                from side in (int[][])
                    [
                        [Short],
                        [Upright],
                        [Short, Short],
                    ]
                select Rectangle(width, side),
            ];

    /// <param name="width">In lying sticks.</param>
    /// <param name="side">The sticks of the left side, and of the right one.</param>
    private static (int Type, float X, float Y)[] Rectangle(int width, int[] side)
    {
        var (lying, standing) = (All[Lying].End1.X, All[side[0]].End0.Y);
        return
        [
            .. from y in (float[])[standing * side.Length, -standing * side.Length]
            from stick in Enumerable.Range(0, width)
            select (Lying, lying * (2 * stick + 1 - width), y),
            .. from x in (float[])[-lying * width, lying * width]
            from stick in Enumerable.Range(0, side.Length)
            select (side[0], x, standing * (2 * stick + 1 - side.Length)),
        ];
    }

    private static SceneObject FinishedShape(Stage stage, StagedRound round)
    {
        var shape = new SceneObject("Finished shape", round.Group) { Opacity = 0 };
        foreach (var (type, x, y) in PlanOf(round))
            stage.Prop(All[type].Picture, Mat.Center + new Vector2(x, y), parent: shape);
        return shape;
    }
}
