/*
 * Builds the platforms with their ropes, guides and stack feet, and makes the bricks. It compares
 * no weights itself: Game_427ChallengeController moves the parents of the platforms and uses Ropes
 * and Feet by index, so the weight side and the lightest stack must come first. The constructor
 * needs the platforms before it can make the ropes and the feet. AddLastBrick is for the ending,
 * when the bricks of the last round still lie there.
 */
namespace Tembra.Games.Challenge.Game427;

/// <summary>
/// The balance on the stage: two platforms on one rope, whose level shows when they are equally high.
/// </summary>
internal sealed class Balance
{
    /// <summary>
    /// The controller gets this as maxYPos. At the right weight one floor has sunk by half of it,
    /// from 0.8 to -0.2, and the other has risen by 2, from -2.2 to -0.2. The 1 in PossumFloor is
    /// half of the controller's PossumExtraRise and must change with it.
    /// </summary>
    public const float Sink = 2;

    private const int Heaviest = 3;
    private const float Apart = 2.75f;
    private const float Pulley = 4.2f;
    private const float WeightFloor = 0.8f;

    /// <summary>Low enough that the platforms meet when the weights are the same.</summary>
    private const float PossumFloor = WeightFloor - Sink - 1;

    private static readonly float[] StackPlaces = [-1.55f, -0.3f, 1.3f];

    private readonly Stage stage;

    public Balance(Stage stage)
    {
        this.stage = stage;
        stage.Prop(BalanceArt.Frame, Vector2.Zero, order: -12);
        (WeightPlatform, PossumPlatform) = (
            Platform(-Apart, WeightFloor, width: 4.8f),
            Platform(Apart, PossumFloor, width: 4.8f)
        );
        Ropes = [Rope(WeightPlatform, 0), Rope(PossumPlatform, 1)];
        // A foot lies half a brick below the floor, so that adding a whole brick's height gives
        // the middle of the lowest brick.
        Feet =
        [
            .. StackPlaces.Select(x => new SceneObject("Foot of a stack", WeightPlatform)
            {
                LocalPosition = new(x, -WeightBrick.Height / 2),
            }),
        ];
    }

    public SceneObject WeightPlatform { get; }
    public SceneObject PossumPlatform { get; }
    public LineRenderer[] Ropes { get; }
    public SceneObject[] Feet { get; }

    public SceneObject Brick(int weight, Vector2 at, SceneObject parent)
    {
        var brick = stage.Prop(WeightBrick.Of(weight), at, parent: parent);
        var width = WeightBrick.Width(weight);
        stage
            .Prop(Props.Shadow(), at - Vector2.UnitY * WeightBrick.Height / 2, 1.15f * width, brick, order: -1)
            .AsHomeShadow()
            .Add(new FadesWith { Leader = brick.Picture() });
        brick.Layer = Layout.PileLayer;
        // The controller's stacking relies on an area twice as high as the brick; another factor
        // would leave gaps or overlaps.
        brick.Add(new BoxCollider { Size = new(Math.Max(width, Scenery.SmallestTarget), 2 * WeightBrick.Height) });
        // The weight also picks the stack, so it must be from 1 to 3.
        return brick.AsOption(
            new Game_427InteractionManager { WeightValueOfObj = weight, PlatformPositionIndexNo = weight }
        );
    }

    /// <summary>Makes the bricks heavier than the possums, who ride up.</summary>
    public void AddLastBrick(StagedRound round)
    {
        // On an empty stack the foot itself counts as the top, and the new brick then stands on
        // the floor.
        var foot = Feet[^1].Position;
        var top = round
            .Options.Select(option => option.Object.Position)
            .Where(brick => Math.Abs(brick.X - foot.X) < 0.5f && brick.Y > foot.Y)
            .Aggregate(foot.Y, (highest, brick) => Math.Max(highest, brick.Y));
        var brick = stage.Prop(
            WeightBrick.Of(Heaviest),
            new Vector2(foot.X, top + WeightBrick.Height),
            parent: WeightPlatform
        );
        brick.Layer = Layout.PileLayer;
        brick.Play(Motions.PopIn);
    }

    private SceneObject Platform(float x, float floor, float width)
    {
        // The controller sets the lift's height outright, with 0 as rest, so the floor's own
        // height has to stay in the child.
        var lift = new SceneObject("Lift", stage.Play) { Position = new(x, 0) };
        var platform = stage.Prop(BalanceArt.Platform(width), new(x, floor), parent: lift, order: -8);
        platform.Add(
            new BoxCollider
            {
                Size = new(width, 1.8f),
                Offset = new(0, 0.9f),
                TakesPointer = false,
            }
        );

        // It keeps the platform from swinging into the post.
        var edge = new Vector2(x - Math.Sign(x) * (width / 2 - 0.1f), floor);
        var guide = new SceneObject("Guide", stage.Play).Add(
            new LineRenderer
            {
                Points = [edge, edge with { Y = BalanceArt.Beam }],
                Width = 0.06f,
                Color = Palette.Brown,
                Order = -13,
            }
        );
        new SceneObject("End of the guide", lift) { Position = edge - Game_427LineRPlatformFollower.Above }.Add(
            new Game_427LineRPlatformFollower { lineRendererRef = guide }
        );
        return platform;
    }

    private LineRenderer Rope(SceneObject platform, int side)
    {
        var (ring, end) = (
            platform.Position + Vector2.UnitY * BalanceArt.Hanger,
            Game_427ChallengeController.RopeEnds[side]
        );
        // On the weight side the ring is at 0.8 + 2.1 = 2.9, so the rope is 1.3 long and reaches
        // up to 4.2.
        var rope = new SceneObject("Rope", stage.Play) { Position = ring - end };
        return rope.Add(
            new LineRenderer
            {
                Points = [end, end + Vector2.UnitY * (Pulley - ring.Y)],
                Width = 0.075f,
                Color = Palette.Brown,
                Order = -11,
            }
        );
    }
}
