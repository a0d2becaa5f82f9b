/*
 * Builds the campsite game, in which sticks from a tray are copied onto a board and joined into
 * the shape that PlanOf gives for the round. That plan feeds nearly everything: the finished
 * shape, the joinery, the limit for each type of stick, the options and the turns. Build makes the
 * controller with one entry per round in each of its arrays, then the tray, which all rounds
 * share. The index of a type in All runs through it all, as tray index, option index and the
 * controller's sequenceId.
 */
using Tembra.Games.Sets.Sticks;
using static Tembra.Games.Sets.Sticks.CampBoard;
using static Tembra.Games.Sets.Sticks.StickType;

namespace Tembra.Games.Challenge.Game496;

/// <summary>At the campsite, the child lays painted sticks end to end on a board to make shapes.</summary>
public sealed class Game496Scene() : ChallengeScene(496, Setting.Campsite.Without("tent"), new BuildingShapes(level: 1))
{
    /// <summary>
    /// The number of sticks made for the board, used again in every round. When all of them are
    /// lying there, the controller puts a further one back without an answer.
    /// </summary>
    private const int MostSticks = 5;

    protected override Line Story => new("I painted some sticks at our camp!", "¡Pinté unos palitos en el campamento!");

    protected override void Build(Stage stage)
    {
        stage.SetUpCampBoard();
        // The arrays are by round, and the controller reads them at ChallengeId - 1. Each limit is
        // how often a type occurs in the plan, so the limits add up to the sticks in the finished
        // shape, which is how the controller knows that it is complete.
        var game = stage.Controller(
            new Game_496_ChallengeController
            {
                instantiatedObjContainer = Sticks(stage),
                playArea = Mat,
                poofObj = new(Mat.Center, size: 2.2f),
                poofSound = Sounds.Poof,
                correctShapes = stage.Each(round => FinishedShape(stage, round)),
                joinery = stage.Each(round => new Joinery(PlanOf(round))),
                maxSpawnObjOfEachTypeCountEachChallange = stage.Each(round => new MaximumSpawnCount([
                    .. All.Select((_, type) => PlanOf(round).Count(stick => stick.Type == type)),
                ])),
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
            round.Shows(spares);
            // Once all sticks of the plan lie on the board and the round is still open, some do
            // not touch, so the prompt explains that instead.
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
        // Rounds with an equal plan show their shape only once, so there may be fewer shapes than
        // rounds.
        var shapes = stage.Rounds.DistinctBy(PlanOf).ToList();
        // Spaces the shapes 2.3 apart around the middle: three of them stand at -2.3, 0 and 2.3.
        // DepthOf is multiplied by the scale because the shape itself is shrunk by it.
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
        var plan = PlanOf(round);
        // Offered in tray order, so that an option's index is its type. A type is right if the
        // plan uses it at all; how many are allowed is left to the controller's limits.
        foreach (var (type, stick) in tray.Index())
            round.Offer(stick, new Choice(type, All[type].Picture, Misfit(type)), plan.Any(part => part.Type == type));

        var wrong = Move.Drag(round.Options.First(option => !option.IsRight).Object, Mat.Center);
        // One turn for each stick of the plan, so a type used twice is dragged twice. The target
        // is a function because it depends on play: the place of the stick laid last, or the
        // middle of the mat when there is none.
        foreach (var part in plan)
            round.Turns.Add(
                new Turn(
                    new Move(tray[part.Type], () => [game.spawnedObject.LastOrDefault()?.Owner.Position ?? Mat.Center]),
                    wrong
                )
            );

        // A long stick in a rectangle stands upright as it should, and so does a short one in a square.
        Line Misfit(int type) =>
            type == Upright && plan.Any(part => part.Type == Short)
                ? new("That stick is too long.", "Ese palito es muy largo.")
            : type == Short && plan.Any(part => part.Type == Upright)
                ? new("That stick is too short.", "Ese palito es muy corto.")
            : new("That stick does not fit this shape.", "Ese palito no sirve para esta figura.");
    }

    /// <summary>They wait side by side, which is the order in which the arrow keys will reach them.</summary>
    private static SceneObject Sticks(Stage stage)
    {
        var container = new SceneObject("Sticks", stage.Play);
        // The picture and place given here are only a start. The controller takes the first stick
        // that is not active and calls Lay with the type and the point where it was dropped.
        foreach (var place in Layout.Row(Mat.Center.Y, Mat.Width).Places(MostSticks, 0))
            stage.Prop(All[Lying].Picture, place, parent: container).Touchable().Hidden().Add(new Stick());
        return container;
    }

    private static SceneObject FinishedShape(Stage stage, StagedRound round)
    {
        // Starts invisible. The controller fades it in when it shows the answer, and out again as
        // a lost challenge ends.
        var shape = new SceneObject("Finished shape", round.Group) { Opacity = 0 };
        foreach (var (type, x, y) in PlanOf(round))
            stage.Prop(All[type].Picture, Mat.Center + new Vector2(x, y), parent: shape);
        return shape;
    }
}
