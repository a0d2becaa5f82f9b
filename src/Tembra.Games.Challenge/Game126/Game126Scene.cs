using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game126;

/// <summary>In the playroom, the child finds who hides where, and each one found lets a balloon go.</summary>
public sealed class Game126Scene() : ChallengeScene(126, Setting.Playroom, new PositionWords(level: 2))
{
    private static readonly Vector2 OnPlatform = new(0, 0.65f);

    /// <summary>By round, on both sides of the platform.</summary>
    private static readonly Vector2[] Balloons =
    [
        new(-2.9f, 2.9f),
        new(2.9f, 2.9f),
        new(-4.2f, 2.2f),
        new(4.2f, 2.2f),
        new(-3.2f, 0.9f),
    ];

    /// <summary>Solid, so that nothing on it seems to be on or under one more table.</summary>
    private static readonly Sprite Platform = Drawn.Sprite(
        "play platform",
        s =>
        {
            s.Shadow(0, 136, 190);
            s.Bold(Box(-160, 8, 320, 128, 10), Paints.Lilac.Light(0.4f), 8);
            s.Flat(Star(-100, 80, 20) + Star(0, 80, 20) + Star(100, 80, 20), Paints.Linen);
            s.Bold(Box(-172, -6, 344, 26, 12), Paints.Mint, 4);
        }
    );

    protected override Line Story => new("We are playing hide and seek!", "¡Estamos jugando a las escondidas!");

    protected override void Build(Stage stage)
    {
        stage.KeepsForEnding();
        stage.Prop(Platform, OnPlatform, order: -8);
        stage.Controller(new Game126_OverrideScript());
        stage.Options(
            new()
            {
                IsBare = true,
                Size = new(4.4f),
                Layout = Layout.At(new(-3.05f, -3.7f), OnPlatform, new(3.05f, -3.7f)) with { Anchor = 0 },
                Mark = Marks.Star,
            }
        );
        stage.Gathers(
            round =>
                stage
                    .Prop(Holders.Balloon(Hue.At(round.Index)).With(Pictures.Star), Balloons[round.Index], size: 1.6f)
                    .Animated(Motions.Sway),
            Sounds.SlideUp
        );
    }
}
