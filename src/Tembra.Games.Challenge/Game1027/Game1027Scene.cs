using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game1027;

/// <summary>
/// A snowman's star frees the biggest or smallest thing from the ice, and the penguin's sled takes it home.
/// </summary>
public sealed class Game1027Scene() : ChallengeScene(1027, Setting.Ice, new BigAndSmall(level: 3))
{
    private const float Shore = -1.05f;
    private static readonly Vector2 Snowman = new(4.3f, Shore);
    private static readonly Vector2 Sled = new(-2.8f, Shore);

    /// <summary>How high one sits on the sled.</summary>
    private const float Seat = 0.7f;

    /// <summary>By round. Nobody who is alive is shut in ice.</summary>
    private static readonly Thing[] Toys =
    [
        Pictures.TeddyBear,
        Pictures.Car,
        Pictures.Drum,
        Pictures.Robot,
        Pictures.Ball,
    ];

    /// <summary>With hardly any ice around what is to be compared.</summary>
    private static readonly Holder Block = new(Holders.IceBlock.Sprite, Composed.Around(-6, 12, 144, 132));

    protected override Line Story => new("Which one gets a ride on our sled?", "¿Cuál se sube a nuestro trineo?");

    protected override Round Adapted(Round round, int challenge) =>
        new BigAndSmall(level: 3, Toys[challenge - 1]).Rounds(Language, RoundCount, Number)[challenge - 1];

    protected override void Build(Stage stage)
    {
        stage.Standing(Pictures.Snowman, Snowman, size: 2.4f).Animated(Motions.Sway);
        stage.Controller(
            new Game_027_2A_ChallangeController
            {
                TrailObject = SeekingTrail.Star(stage, Snowman + new Vector2(0, 2.7f), lifetime: 1),
                crackSound = Sounds.Snap,
                blastSound = Sounds.Poof,
                trailSound = Sounds.Magic,
            }
        );
        stage.UnderIce(
            new()
            {
                On = Block,
                Size = new(2.8f),
                Layout = Layout.Ground(-3.9f),
            }
        );

        stage.Standing(Pictures.Penguin, new Vector2(-4.9f, Shore), size: 1.3f).Animated(Motions.Breathe);
        var sled = stage.Standing(Pictures.Sled, Sled, size: 2.3f, order: -3);
        foreach (var round in stage.Rounds)
        {
            TakeHome(stage, round, sled);
        }
        stage.Reunites(round => round.Right.Look!.Bare, level: -3.4f, size: 2.1f, isToScale: true);
    }

    /// <summary>
    /// What has been freed, as large as it is, stands on the ground and hops onto the sled. There it is seen while it
    /// is spoken of, and then it is pulled away.
    /// </summary>
    private static void TakeHome(Stage stage, StagedRound round, SceneObject sled)
    {
        var (freed, look) = (round.Right.Object, round.Right.Look!);
        var shade = stage
            .Prop(
                Props.Shadow((int)(look.Bare.PaintedBounds.Width * Screen.PixelsPerUnit)),
                round.Right.Home + look.Holder!.PaintedBounds.Min.Y * Vector2.UnitY,
                parent: round.Group,
                order: -7
            )
            .Hidden();
        var onSled = Sled + (Seat - look.Bare.PaintedBounds.Min.Y) * Vector2.UnitY;
        var load = stage.Prop(look.Bare, onSled, parent: sled, order: 30).Hidden();
        round
            .Solved.Before.Signal(round.Right.LandOutOfIce, "land")
            .Show(shade)
            .Wait(0.5)
            .Signal(() => load.Position = freed.Position, "take it out")
            .Signal(() => freed.Part(OptionPart.Picture).Unseen(), "leave the ice")
            .Hide(shade)
            .Show(load)
            .Move(load, onSled, 0.7, hop: 1.2f)
            .Wait(0.7);
        round
            .Solved.After.Sound(Sounds.Whoosh)
            .Move(sled, Sled - 7 * Vector2.UnitX, 0.8)
            .Wait(0.8)
            .Hide(load)
            .Move(sled, Sled, 0.6);
    }
}
