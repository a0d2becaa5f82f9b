/*
 * Builds one robot on its rolling platform from a RobotKind and drives its smile and its rolling.
 * The constructor makes the whole tree: the platform bears the lamps and the body, and the body
 * bears the hatch, the sign, the face and the mouth. Moving the platform therefore carries
 * everything, while the clips play on the body and leave the platform still. RollTo and RollAway
 * share the platform's Active flag: a robot that has rolled away is inactive, which tells the next
 * RollTo to start beside the stage.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game417;

/// <summary>A robot with a hatch in its belly, on a platform that has two lamps.</summary>
internal sealed class HungryRobot
{
    /// <summary>
    /// Names the hatch object and also picks it out in the clips, so both uses must keep the same
    /// text; the same goes for the sign.
    /// </summary>
    private const string Hatch = "hatch";
    private const string Sign = "sign";
    private const double RollingTime = 0.8;
    private const float OffStage = 10;

    private static readonly Vector2 Belly = new(0, 1.3f);

    private static readonly Sprite Base = Drawn.Sprite(
        "robot's platform",
        s =>
        {
            s.Shadow(0, 40, 120);
            s.Bold(Box(-108, -4, 216, 44, 14), Paints.Steel, 5);
        }
    );

    private static readonly Sprite Smile = Drawn.Sprite("robot's smile", s => s.Line("M-16-6Q0 7 16-6", Ink.Dusk, 5));

    private readonly SceneObject face;

    public HungryRobot(Stage stage, RobotKind kind)
    {
        var ink = new Ink(kind.Hue.Color);
        Platform = new SceneObject($"{kind.Hue} robot", stage.Play);
        stage.Prop(Base, Vector2.Zero, parent: Platform, order: -8);
        var body = stage.Prop(Body(kind.Hue), Vector2.Zero, parent: Platform, order: -7);
        foreach (var (place, x) in ((float[])[-0.4f, 0.4f]).Index())
        {
            var at = new Vector2(x, -0.22f);
            stage.Prop(Lamp(isLit: false), at, parent: Platform, order: -6);
            // The lit lamp lies at the same spot one order above the dark one, so showing it is
            // enough and the dark one can stay. Its name carries the challenge number: place 0
            // gets the first challenge with all robots, place 1 the next.
            stage
                .Prop(Lamp(isLit: true), at, parent: Platform, order: -5)
                .Named(LampFor(Game_417_ChallengeController.FirstWithAllRobots + place))
                .Hidden();
        }

        var hatch = Drawn.Sprite(
            $"{kind.Hue} robot's hatch",
            s => s.Bold(Box(-50, 0, 100, 84, 12), ink.Light(0.6f), 5)
        );
        // The hatch is drawn downwards from its own origin, so shrinking its height pulls it up
        // like a shutter and bares the belly. At 100 by 84 it covers the opening of 96 by 80 that
        // Body draws.
        stage.Prop(hatch, Belly + Vector2.UnitY * 0.52f, parent: body, order: -6).Name = Hatch;
        stage.Prop(kind.Sign, new Vector2(0, 4.05f), size: 1.05f, body, order: -6).Name = Sign;
        face = stage.Prop(Smile, new Vector2(0, 2.53f), parent: body, order: -6);
        // The setter scales the face, so this has to come after the face is made.
        IsFull = false;
        Mouth = new SceneObject("mouth", body) { Position = Belly };
        Zone = body.Touchable();
        // The zone keeps its collider but takes no pointer, so a touch on the robot isn't caught
        // by it.
        Zone.Require<Collider>().TakesPointer = false;

        // The hatch is open, at a tenth of its height, from 0.1 to 0.5 seconds, and is shut again
        // at 0.8.
        var eating = new AnimationClip(kind.Eats, 0.8f).Stretch(
            Hatch,
            (0, 1, 1),
            (0.1f, 1, 0.1f),
            (0.5f, 1, 0.1f),
            (0.8f, 1, 1)
        );
        // Starts with the hatch open and shuts it within 0.2 seconds, while the sign swells twice,
        // to 1.5 and then 1.4 times its size, and ends at its normal size.
        var switchingOn = new AnimationClip(kind.SwitchesOn, 0.9f)
            .Stretch(Hatch, (0, 1, 0.1f), (0.2f, 1, 1))
            .Scale(Sign, (0, 1), (0.25f, 1.5f), (0.5f, 1.1f), (0.7f, 1.4f), (0.9f, 1));
        // Two hops, highest at 0.2 and 1.4 seconds, with a sway of 8 degrees to either side
        // between them. The sway runs from 0.4 to 1.2 seconds, while the height is 0.
        var dancing = new AnimationClip(kind.Celebrates, 1.6f)
            .Move("", (0, 0, 0), (0.2f, 0, 0.5f), (0.4f, 0, 0), (1.2f, 0, 0), (1.4f, 0, 0.5f), (1.6f, 0, 0))
            .Rotate("", (0.4f, 0), (0.6f, 8), (1, -8), (1.2f, 0));
        Animator = body.Animated(Motions.Breathe, eating, switchingOn, dancing).Require<Animator>();
    }

    /// <summary>Bears the robot, and two lamps that are dark at first.</summary>
    public SceneObject Platform { get; }
    public SceneObject Zone { get; }
    public SceneObject Mouth { get; }
    public Animator Animator { get; }

    /// <summary>It smiles, or is sad while it has no energy.</summary>
    public bool IsFull
    {
        // A height of -1 turns the smile upside down, which makes the sad mouth without a second
        // picture.
        set => face.Scale = new Vector2(1, value ? 1 : -1);
    }

    /// <summary>
    /// Rolls to a place, from beside the stage unless it is there already. About the middle it meets nobody who leaves.
    /// </summary>
    public void RollTo(Vector2 place, float size)
    {
        // A target at x -3 is entered from the left, but one at -1 or 0 from the right. RollAway
        // splits at 0 instead, so a robot that leaves from x -0.5 goes left while one coming to
        // that place enters from the right.
        if (!Platform.Active)
            (Platform.Active, Platform.Position, Platform.Scale) = (
                true,
                place with
                {
                    X = place.X < -1 ? -OffStage : OffStage,
                },
                new Vector2(size)
            );
        Platform.MoveTo(place, RollingTime).Ease(Ease.OutCubic);
        // Changes something only for a robot that was already on stage at another size, since a
        // new one has just been given this size.
        Platform.ScaleTo(size, RollingTime);
    }

    public void RollAway()
    {
        if (Platform.Active)
            Platform
                .MoveTo(BesideStage(Platform.Position), RollingTime)
                .Ease(Ease.InCubic)
                .Then(() => Platform.Active = false);
    }

    /// <summary>The name of the lit lamp for a challenge with all robots.</summary>
    public static string LampFor(int challenge) => $"Lamp for challenge {challenge}";

    private static Vector2 BesideStage(Vector2 place) => place with { X = place.X < 0 ? -OffStage : OffStage };

    private static Sprite Lamp(bool isLit) =>
        Drawn.Sprite(
            $"platform light {isLit}",
            s => s.Bold(Disc(0, 0, 13), isLit ? 0x5BE36B : Ink.Dusk.Light(0.3f), 0)
        );

    private static Sprite Body(Hue hue) =>
        Drawn.Sprite(
            $"{hue} hungry robot",
            s =>
            {
                var paint = new Ink(hue.Color);
                // Legs and aerial come first, so that the trunk and head painted later cover their
                // ends. The feet end at height 0, level with the platform's origin.
                s.Bold(Box(18, -46, 44, 46, 10).Paired + Box(-5, -290, 10, 120), Paints.Steel, 3);
                s.Bold(Tube("M70-146Q104-134 100-86", 18).Paired, Paints.Steel, 3);
                s.Bold(Box(-76, -168, 152, 130, 22), paint, 9);
                s.Flat(Box(-48, -144, 96, 80, 10), Ink.Dusk);
                s.Bold(Box(-62, -264, 124, 88, 28), paint, 7);
                s.Flat(Box(-48, -250, 96, 60, 18), Ink.White);
                s.Flat(Disc(22, -228, 9).Paired, Ink.Dusk);
            }
        );
}
