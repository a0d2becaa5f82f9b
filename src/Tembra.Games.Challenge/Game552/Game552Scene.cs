/*
 * Sets up a choice among four signposts while vehicles cross the street one at a time.
 * StartVehicles shows one vehicle, whose clip drives it left until its body meets the exit area;
 * leaving that area starts the next. A tap on a vehicle makes it hop and sound its horn, and does
 * not count as an answer. Options and vehicles use the same interaction class, which tells them
 * apart by where they hang in the tree: road, vehicle, body.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Challenge.Game552;

/// <summary>
/// Along the avenue, the child finds what travels on water or in the air, while the traffic rolls by.
/// </summary>
public sealed class Game552Scene() : ChallengeScene(552, Setting.Avenue, new GettingAround(level: 2))
{
    private const float Size = 2.8f;
    private const float CrossingTime = 11;
    private const float OffStage = 10;
    /// <summary>
    /// From the lane up to the middle of a vehicle: 0.46 * 2.8 = 1.288. It is added for the body
    /// and taken off again for the shadow.
    /// </summary>
    private const float AboveWheels = 0.46f * Size;

    private static readonly Vector2 Lane = new(OffStage, Setting.Avenue.Place.Lanes[^1].Center.Y + AboveWheels);
    private static readonly Thing[] Traffic =
    [
        Pictures.Taxi,
        Pictures.Bus,
        Pictures.Truck,
        Pictures.PoliceCar,
        Pictures.FireTruck,
    ];

    /// <summary>
    /// Covers 22 units in 11 seconds at an even speed, from x = 10 to -12, which is the middle of
    /// the exit area. A shorter way might not reach it, and then no further vehicle would come.
    /// </summary>
    private static readonly AnimationClip Crossing = new AnimationClip("cross", CrossingTime, ClipEnd.Hold)
        .Eased(Ease.Linear)
        .Move("", (0, 0, 0), (CrossingTime, -2.2f * OffStage, 0));

    /// <summary>Along the far lane and out of sight, and in again at the other end.</summary>
    private static readonly AnimationClip Passing = new AnimationClip("pass", 16, ClipEnd.Loop)
        .Eased(Ease.Linear)
        .Move("", (0, 0, 0), (10, -12.5f, 0), (10.01f, 7.5f, 0), (16, 0, 0));

    /// <summary>
    /// Named after the constant that Tap passes to SetTrigger, so the two must stay the same. The
    /// horn is a cue of the clip and therefore sounds with each hop.
    /// </summary>
    private static readonly AnimationClip Flash = new AnimationClip(Game_552_InteractionManager.Lines, 0.5f)
        .Show("lines", (0, true), (0.45f, false))
        .Scale("lines", (0, 0.6f), (0.45f, 1.2f))
        .Cue(0.01f, _ => World.Find<AudioManager>()?.PlayAudioClip(Sounds.Horn));

    /// <summary>
    /// Flash shows and scales a part called "lines", which is the name given here.
    /// </summary>
    private static readonly Sprite Lines = Drawn.Sprite(
        "lines",
        s => s.Line("M-70 0L-96 34M0 6V44M70 0L96 34", Ink.White, 9)
    );

    protected override Line Story => new("Everybody is on the move today!", "¡Hoy todos van de viaje!");

    /// <summary>The street is full of what travels on land, and none of that is an answer.</summary>
    protected override bool Suits(Round round, int challenge) =>
        !Array.Exists(GettingAround.Ways[0].Vehicles, round.Right[0].Value.Equals);

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Nothing);
        // Controller and interaction class recognise a vehicle by this object being its parent, so
        // nothing else should hang directly under it.
        var road = new SceneObject("Vehicles", stage.Backdrop) { Position = Lane };
        // Both hop positions are relative to the road: rest at zero, top 0.7 above.
        var game = stage.Controller(
            new Game_552_ChallangeController
            {
                VehicleParent = road,
                vehicles = Array.ConvertAll(Traffic, kind => Vehicle(stage, kind, road)),
                oldPos = Vector2.Zero,
                jumpUp = new(0, 0.7f),
                game_552_AccessibilityManager = new(),
            }
        );
        // Found by its name when a body overlaps it. At x = -12 and 2 wide it reaches from -13 to
        // -11, and it lets the pointer through.
        new SceneObject(Game_552_InteractionManager.ExitArea, stage.Backdrop)
        {
            Position = Lane with { X = -1.2f * OffStage },
        }.Add(new BoxCollider { Size = new(2, 4), TakesPointer = false });

        // Scenery on another lane: it loops by its own clip and has no part in the controller's
        // list.
        stage
            .Standing(Pictures.Van, new Vector2(3, Setting.Place.Lanes[0].Center.Y - 0.5f), size: 1.4f, order: -6)
            .Animated(Passing);
        Fixtures.SharedRewards();
        // The stage must use the controller's own instance, because ChangeCar clears the focus
        // from a vehicle that has gone.
        stage.Keyboard = game.game_552_AccessibilityManager;
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameShapes.Signpost,
                Size = new(2.3f, 3),
                Layout = Layout.Ground(0.9f),
                Input = () => new Game_552_InteractionManager(),
            }
        );
        stage.Reunites(round => round.Answer, level: 0.9f, step: 2.1f, size: 2.4f);
        stage.PointsAtOptionsWith(game.WiggleGameOptions);
        // Signalled twice because IntroFinished takes the vehicle off the road, and the first
        // question has to start the traffic again. StartVehicles hides the previous one first, so
        // there are never two.
        stage.Intro.Before.Signal(game.StartVehicles);
        stage.Rounds[0].Question.Before.Signal(game.StartVehicles);
    }

    private static SceneObject Vehicle(Stage stage, Thing kind, SceneObject road)
    {
        // Hidden until StartVehicles picks it.
        var vehicle = new SceneObject($"{kind}", road).Hidden();
        vehicle.Add(new Animator { States = new AnimationSet(Crossing), BlendTime = 0 });
        var body = stage.Prop(kind, Lane, Size, vehicle, order: -4).AsFigure().Touchable();
        var ground = Lane - Vector2.UnitY * AboveWheels;
        stage.Prop(Props.Shadow(), ground, Size, body, order: -5);
        stage
            .Prop(Cars.Exhaust, ground + new Vector2(0.52f * Size, 0.3f), parent: body, order: -5)
            .Animated(Motions.Bob);
        // Has no clip to begin with, and plays Flash when Tap triggers it. Tap looks this object
        // up by name among the parts of the body.
        var lines = new SceneObject(Game_552_InteractionManager.HopLines, body) { Position = ground }.Animated(
            null,
            Flash
        );
        stage.Prop(Lines, ground, parent: lines, order: -5).Hidden();
        // Sits on the body and not on the vehicle, since the class looks two parents up for the
        // road.
        body.Add(new Game_552_InteractionManager());
        return vehicle;
    }
}
