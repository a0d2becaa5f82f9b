using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game551;

/// <summary>On the avenue, the child finds the helper for each job, who then takes a seat on the bus to work.</summary>
public sealed class Game551Scene() : ChallengeScene(551, Setting.Avenue, new CommunityHelpers(level: 3))
{
    private const float SeatStep = 1.25f;

    private static readonly Vector2 Stop = new(0, Setting.Avenue.Place.Lanes[^1].Center.Y);

    /// <summary>Facing left, with its pivot on the road.</summary>
    private static readonly Sprite Bus = Drawn.Sprite(
        "bus with five seats",
        s =>
        {
            s.Shadow(0, 0, 300);
            s.Bold(Box(-320, -220, 610, 196, 36), Paints.Lemon, 8);
            s.Flat(Box(-316, -84, 602, 14), Paints.Tangerine);
            s.Flat(Box(-304, -196, 44, 96, 16), Paints.Water.Light(0.6f));
            for (var seat = -2; seat <= 2; seat++)
                s.Flat(Box(100 * seat - 44, -196, 88, 96, 14), Paints.Water.Light(0.6f));
            s.Flat(Disc(-304, -50, 11), Ink.White);
            s.Bold(Disc(190, -32, 34).Paired, Ink.Dusk, 2);
            s.Flat(Disc(190, -32, 14).Paired, Paints.Steel);
        }
    );

    protected override Line Story =>
        new("The bus is waiting to take the helpers to work!", "¡El autobús espera para llevar a todos al trabajo!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new Override_Game_551_ChallengeController());
        Fixtures.SharedRewards();
        (stage.Rules.shouldSkipAfter3WrongAns, stage.ClearsForEnding) = (true, false);
        stage.OwnSubjects();
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = FrameProps.Billboard,
                Size = new(2.9f),
                Layout = Layout.Ground(1.05f, width: 12.8f),
            }
        );

        var bus = stage.Prop(Bus, Stop, order: -4);
        stage.Gathers(
            round =>
                stage.Prop(
                    round.Right.Choice.Picture,
                    Stop + new Vector2(stage.InRow(round, SeatStep), 1.8f),
                    size: 1.05f,
                    bus,
                    order: 30
                ),
            Sounds.Hop
        );
        stage.Ending.After.Sound(Sounds.Horn).Move(bus, Stop with { X = -13 }, seconds: 2).Wait(2);
    }
}
