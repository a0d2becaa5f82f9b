/*
 * Sets up a game in which a wheel is spun, a picture appears, and one of two number cards is
 * dragged to the place beside it. Build creates the picture card and the drop target, both
 * invisible at first, then the options, wheel and car, and hands them to the controller. WriteSpin
 * puts a spin section into each round, between the request to spin and the answer. The controller
 * jumps to that section on a tap or a timeout, and the section's signals call back into the
 * controller to turn the car's wheels and reveal the picture.
 */
namespace Tembra.Games.Assessment.Game020;

/// <summary>
/// At a street fair, the wheel picks a picture, and the child drags the number of its word's parts beside it.
/// </summary>
public sealed class Game020Scene() : CheckUpScene(20, Setting.City, new Syllables(level: 1))
{
    private const float CardSize = 2.3f;
    private const double DriveTime = 1.1;

    private const double StepTime = 0.6;

    /// <summary>The wheel is in the middle to be spun, and then makes room for what it has picked.</summary>
    private static readonly Vector2 Hub = new(0, 1.75f);
    private static readonly Vector2 Aside = Hub with { X = -2.5f };
    private static readonly Vector2 BehindCar = Hub with { X = 3.4f };
    private static readonly Vector2 Parked = new(3.9f, -4.75f);
    private static readonly Line SpinIt = new("Tap the wheel to spin it!", "¡Toca la ruleta para girarla!");

    /// <summary>
    /// The clip's name is the trigger that SpinnerPulsingStart sets. First and last scale are
    /// equal, so the loop has no jump.
    /// </summary>
    private static readonly AnimationClip Pulsing = new AnimationClip("StartPulsing", 1, ClipEnd.Loop).Scale(
        "",
        (0, 1),
        (0.5f, 1.07f),
        (1, 1)
    );
    /// <summary>
    /// Linear easing keeps the speed even across the loop, where a full turn ends as it began. The
    /// paths "back" and "front" are the names that Car gives to its two wheels.
    /// </summary>
    private static readonly AnimationClip Rolling = new AnimationClip("RotateWheels", 0.5f, ClipEnd.Loop)
        .Eased(Ease.Linear)
        .Rotate("back", (0, 0), (0.5f, -360))
        .Rotate("front", (0, 0), (0.5f, -360));

    public override Sprite Icon => FairArt.Wheel.WithPivot(0.5f, 0.5f);

    protected override Line Story => new("Welcome to the street fair!", "¡Te damos la bienvenida a la feria!");

    protected override void Build(Stage stage)
    {
        stage.OwnSubjects();
        var slot = stage.Furniture.Slot();
        var blank = Mounting
            .Compose(slot.Silhouette(Palette.Paper), slot, scale: 1, Vector2.Zero)
            .Fitted(CardSize, CardSize);
        var card = stage.Prop(blank, new Vector2(1.1f, 1.9f));
        var target = stage.DropZone(new Vector2(4.1f, 1.9f), blank, CardSize);
        // Both start unseen and are faded in by FadeInAllOpp after the spin, so the question isn't
        // shown before the wheel has stopped.
        card.HeldUp(stage).Picture().Alpha = target.HeldUp(stage).Picture().Alpha = 0;
        stage.Options(
            new()
            {
                Count = 2,
                Size = new(CardSize),
                Layout = Layout.Row(y: -3.85f, width: 6.2f, x: -1.3f) with { Anchor = 0 },
                Input = () => new EE_Game_020_InteractionManager(),
                DropOn = [target],
                LeavesPicture = false,
            }
        );
        foreach (var option in stage.Rounds.SelectMany(round => round.Options))
            option.Data.shouldStayVisible = false;
        stage.KeepsWhatFollows();
        stage.Prop(FairArt.Bunting, new Vector2(0, 4.9f), order: -13);
        var cards = stage.Rounds[0].Options.ConvertAll(option => option.Object.Parent!);
        var game = stage.Controller(
            new EE_Game_020_ChallangeController
            {
                oppSprites = stage.Each(round =>
                    Cards.Picture(round.Lesson.Shown[0], Hue.At(round.Number)).Fitted(3, 3)
                ),
                OppObj = [card, target],
                opppSpriteCard = card,
                targetObj = target,
                blankSprite = blank,
                leftCard = cards[0],
                rightCard = cards[1],
                spinner = Spinner(stage),
                buddyInCar = Car(stage),
                sparkle = Fx.Sparkle.At(target.Position),
            }
        );
        // The wheel's parent is the stand, so moving the parent takes both along.
        stage.Ending.Before.Move(game.spinner.Parent!, BehindCar, StepTime);
        stage.Reunites(
            round => Cards.Picture(round.Lesson.Shown[0], Hue.At(round.Number)),
            level: -3.6f,
            step: 1.35f,
            size: 1.25f,
            middle: -1.3f
        );
        // Sets each answer above its own picture: the spacing of 1.35 and the shift of -1.3 repeat
        // the step and middle of the row before, and have to change with them.
        foreach (var round in stage.Rounds)
            stage.Reunites([round.Answer], level: -2.3f, size: 1.1f, middle: stage.InRow(round, 1.35f) - 1.3f);
        foreach (var round in stage.Rounds)
            WriteSpin(stage, round, game);
    }

    private static void WriteSpin(Stage stage, StagedRound round, EE_Game_020_ChallangeController game)
    {
        var (spin, car, stand) = (stage.AskAfterActivity(round), game.buddyInCar, game.spinner.Parent!);
        // The round before left the stand at the side, so it returns to the middle before the
        // child is asked to spin.
        round.Question.Before.Move(stand, Hub, StepTime);
        // JumpToNextAnim jumps to this time. The section's usual speech is cleared because the
        // time now belongs to the spin.
        round.Data.challangeData.challangeFailedPromptTime = spin.Start;
        round.FailedPrompt.Speech.Clear();
        round.Question.Speech.Signal(game.SpinnerPulsingStart).Say(SpinIt);
        round.Question.Opens(stage, game.AcceptAnswerForSpinner);
        // The wheel's collider is on just while it waits to be spun, so it tells whether this tap
        // is still due.
        stage.ComesFirst(round, [Move.Tap(game.spinner)], () => game.spinner.Require<Collider>().Enabled);
        // Moves don't hold up the timeline, so each is followed by a wait of at least its length.
        // The first wait has 0.1 seconds more, so that the car has reached x = 10 before it is set
        // to x = -10. The wheel turns 855 degrees, two full turns and 135 more, in 2.2 seconds,
        // and so comes to rest about when the car parks.
        spin.Before.Sound(Sounds.Spin)
            .Signal(
                () => game.spinner.RotateTo(game.spinner.Rotation - 855, 2 * DriveTime).Ease(Ease.OutQuad),
                "turn the wheel"
            )
            .Signal(game.StartRotatingWheels)
            .Move(car, Parked with { X = 10 }, DriveTime)
            .Wait(DriveTime + 0.1)
            .Signal(() => car.Position = Parked with { X = -10 }, "come round the block")
            .Move(car, Parked, DriveTime)
            .Wait(DriveTime)
            .Signal(game.StopRotatingWheels)
            .Move(stand, Aside, StepTime)
            .Wait(StepTime)
            .Signal(game.FadeInAllOpp)
            .Signal(game.WiggleOppObject);
        spin.After.Signal(game.WiggleBothAnsOption);
        round.Prompt.After.Signal(game.WiggleBothAnsOption);
    }

    /// <summary>
    /// The wheel hangs under the stand at the same point, so it turns about the hub and travels
    /// with the stand. Its collider stays off until SpinnerPulsingStart, and optionSelection makes
    /// the shared card script treat it as something to tap, not drag.
    /// </summary>
    private static SceneObject Spinner(Stage stage)
    {
        var wheel = stage.Prop(FairArt.Wheel, Hub, parent: stage.Prop(FairArt.Stand, Hub, order: -8), order: -6);
        wheel.Add(new CircleCollider { Radius = 1.45f, Enabled = false });
        wheel.Add(new Animator { States = new AnimationSet().With(Pulsing).OnTrigger("StopPulsing", null) });
        return wheel.Add(new EE_Game_020_InteractionManager { optionSelection = true }).Owner;
    }

    private static SceneObject Car(Stage stage)
    {
        var car = stage.Prop(FairArt.Car, Parked, order: 1);
        car.Add(new SortingGroup { Order = 2 });
        var buddy = Character.Zuvo.Create(car).Owner;
        (buddy.LocalPosition, buddy.Scale) = (new Vector2(-0.35f, 0.45f), new Vector2(0.55f));
        // The buddy has a sorting group of its own, which has to be in the car's layer for the two
        // to be ordered against each other.
        buddy.Require<SortingGroup>().SortingLayer = car.Picture().SortingLayer;
        foreach (var (name, x) in ((string, float)[])[("back", -0.9f), ("front", 0.9f)])
            stage.Prop(Wagons.LooseWheel(27), Parked + new Vector2(x, 0.32f), parent: car, order: 2).Name = name;
        car.Add(new Animator { States = new AnimationSet().With(Rolling).OnTrigger("StopRotate", null) });
        return car;
    }
}
