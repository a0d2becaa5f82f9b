/*
 * Fills a number train car by car. Engine, empty cars and loaded cars share one parent, so the
 * whole train can drive off at the end. A loaded car lies hidden over each empty one and is shown
 * when its number arrives. The options list all the cars as targets, but Load opens only the
 * current round's car to drops. The first round is demonstrated, and a later one is hinted at by a
 * bouncing option and a hand, both of which the controller switches on and off.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game182;

/// <summary>
/// In the hills, the child counts on and loads each number onto the next car, until the train can leave.
/// </summary>
public sealed class Game182Scene() : GuidedScene(182, Setting.Hills, new CountingOn(level: 2))
{
    private const float Rails = -2.55f;
    private const float Engine = -3.8f;
    private const float CarSize = 1.55f;

    private static readonly Sprite Track = Drawn.Sprite("track of the number train", s => s.Track(0, 0, 1320));

    public override Sprite Icon => Pictures.Train;
    protected override Line Story =>
        new("The number train is empty. Let's fill it!", "El tren de los números está vacío. ¡Hay que llenarlo!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        stage.Prop(Track, new Vector2(0, Rails), order: -12);
        var train = new SceneObject("Train", stage.Play);
        stage.Prop(Pictures.Train.Sprite.WithPivot(0.5f, 0.03f), new Vector2(Engine, Rails), size: 2.1f, train);
        stage
            .Prop(Holders.Cloud.With(Rounds[0].Shown[0]), new Vector2(Engine, Rails + 2.7f), size: 1.8f, train)
            .Animated(Motions.Bob);
        // Cars follow the engine in steps of 1.53: the first is at x = -2.03, the second at -0.5
        // and the third at 1.03. They are 1.55 in size, so they meet without a gap.
        var cars = stage.Each(round =>
            stage.DropZone(new Vector2(Engine + 1.77f + 1.53f * round.Index, Rails + 0.7f), Car(round), CarSize, train)
        );
        // The same car with its number on it, in the same place and size, so showing it looks as
        // if the empty car had been loaded.
        var loads = stage.Each(round =>
            stage
                .Prop(Car(round).With(round.Lesson.Right[0].Picture), cars[round.Index].Position, CarSize, train)
                .Hidden()
        );
        // The hand needs a parent of its own: the controller fades the hand but requires the
        // animator on the parent, which does the moving.
        var hand = stage.Prop(
            Controls.PointingHand,
            Vector2.Zero,
            parent: new SceneObject("Hint", stage.Play),
            order: 40
        );
        hand.Picture().Alpha = 0;
        var game = stage.Controller(new GP_Game_182_ChallengeController { tutorialHand = hand });
        stage.Options(
            new()
            {
                OnHue = Holders.Balloon,
                Size = new(2.4f, 3.2f),
                Layout = Layout.Row(y: 1.9f, width: 8.4f, x: 0.6f),
                Input = () => new GP_Game_182_InteractionManager(),
                DropOn = cars,
                LeavesPicture = false,
                RightAt = round =>
                    round == GP_Game_182_ChallengeController.HintedChallenge
                        ? GP_Game_182_ChallengeController.RockedOption
                        : null,
                FreshEachRound = true,
            }
        );
        stage.HowToPlay = new Line("Drag it onto the next car.", "Arrástralo al siguiente vagón.");
        foreach (var round in stage.Rounds)
            Load(stage, round, cars, loads[round.Index]);

        // RightAt above puts this round's right option where the controller looks for the one to
        // rock, so both refer to the same balloon.
        var hinted = stage.Rounds[GP_Game_182_ChallengeController.HintedChallenge - 1].Right;
        hinted.Object.Parent!.Require<Animator>().States = new AnimationSet(Motions.Bounce).With(Motions.PopIn);
        // The clip moves the parent relative to where it starts, so the way is the car's position
        // less the option's home. The path ends at cars[1], which has to be the car of the hinted
        // challenge.
        hand.Parent!.Position = hinted.Home;
        hand.Parent.Add(
            new Animator { States = new AnimationSet(Showing(cars[1].Position - hinted.Home)), Enabled = false }
        );
        stage.Intro.After.Signal(game.SwitchMouth);
        // The demonstrated round swaps its option for the loaded car here, in the script.
        stage.Rounds[0].Correct.Before.Hide(stage.Rounds[0].Right.Object).Show(loads[0]);
        // The wait lasts as long as the move, so the game does not end before the train has gone
        // 14 units to the left.
        stage.Ending.After.Sound(Sounds.TrainWhistle).Move(train, new Vector2(-14, 0), 3).Wait(3);
    }

    private static Holder Car(StagedRound round) => Holders.TrainCar(Hue.At(round.Index));

    /// <summary>
    /// The hand rests for 0.4 seconds on the option, travels until 1.5, stays on the car until 2
    /// and then starts over.
    /// </summary>
    private static AnimationClip Showing(Vector2 way) =>
        new AnimationClip("show the way", 2, ClipEnd.Loop).Move(
            "",
            (0, 0, 0),
            (0.4f, 0, 0),
            (1.5f, way.X, way.Y),
            (2, way.X, way.Y)
        );

    /// <summary>Only this round's car takes a drop, though every option lists them all in their order.</summary>
    private static void Load(Stage stage, StagedRound round, SceneObject[] cars, SceneObject load)
    {
        var car = cars[round.Index];
        stage
            .Prop(Choices.Gap, car.Position + Vector2.UnitY * 0.15f, size: 0.8f, round.Group, order: -4)
            .Animated(Motions.Breathe);
        // Runs as the round is prepared, closing the car just filled and opening the next. Without
        // it a number could be dropped on any car.
        round.Prepare(() => Array.ForEach(cars, other => other.Require<Collider>().Enabled = other == car));
        round.Right.Data.shouldStayVisible = false;
        // The order of the cars matters, as the controller picks the target at ChallengeId - 1:
        // challenge 3 reads entry 2, the only one with a load to show in that round. The new list
        // is complete before it is assigned, so the time is still read from the old first target.
        foreach (var option in round.Options)
            option.Record.targetObjData =
            [
                .. cars.Select(other => new TargetObjData
                {
                    targetObject = other,
                    isCorrectTarget = other == car,
                    spriteObject = other == car ? load : null,
                    targetObjIntTime = option.Record.targetObjData[0].targetObjIntTime,
                }),
            ];
        // Both the right and the wrong drag end at this round's car, because the other cars take
        // no drops.
        round.Turns[0] = new Turn(Move.Drag(round.Right.Object, car), Move.Drag(round.Turns[0].Wrong!.Thing, car));
    }
}
