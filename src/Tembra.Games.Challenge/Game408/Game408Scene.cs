using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game408;

/// <summary>A big wheel by the sea has a picture at its hub. The child finds the cabin that rhymes with it, and the wheel goes round.</summary>
public sealed class Game408Scene() : ChallengeScene(408, Setting.Coast, new Rhymes(level: 2))
{
    private const float Reach = 2.15f;
    private const double RideTime = 2.4;

    private static readonly Vector2 Hub = new(0, 0.8f);

    private static readonly Sprite Stand = Drawn.Sprite(
        "big wheel's stand",
        s =>
        {
            s.Shadow(0, 356, 200);
            s.Bold(Tube("M0 0L120 340", 22).Paired, Paints.Cobalt, 4);
            s.Bold(Box(-170, 332, 340, 24, 10), Paints.Steel, 4);
        }
    );

    private static readonly Sprite Wheel = Drawn.Sprite(
        "big wheel",
        s =>
        {
            s.Edge(Disc(0, 0, 243), Paints.Cherry, 14);
            s.Edge(Disc(0, 0, 170), Ink.White, 6);
            for (var spoke = 0; spoke < 16; spoke++)
                using (s.At(0, 0, degrees: 22.5f * spoke))
                {
                    s.Line("M0 0V-243", Ink.White, 5);
                    s.Bold(Disc(0, -243, 11), Paints.Bright(spoke), 0);
                }
        }
    );

    protected override Line Story =>
        new("Rhymes make the big wheel turn!", "¡Las rimas hacen girar la rueda de la fortuna!");

    protected override void Build(Stage stage)
    {
        stage.Prop(Stand, Hub, order: -14);
        var wheel = stage.Prop(Wheel, Hub, order: -15);
        var (middle, pictures) = stage.SharedSubjects(
            new() { On = FrameProps.Dish(Hue.Yellow), Area = Bounds.Around(Hub, new Vector2(2.7f)) }
        )[0];
        stage.Controller(
            new Game_408ChallengeController
            {
                sparkle = Fx.Sparkle.Create(),
                middleImage = middle,
                middleSprites = pictures,
            }
        );
        stage.Rules.shouldSkipAfter3WrongAns = true;
        stage.Options(
            new()
            {
                Count = 4,
                OnHue = Cabin,
                Size = new(2.1f, 2.4f),
                Layout = Layout.At(
                    Hub + new Vector2(-Reach, Reach),
                    Hub + new Vector2(Reach),
                    Hub - new Vector2(Reach),
                    Hub + new Vector2(Reach, -Reach)
                ),
                Motion = Motions.Sway,
            }
        );
        foreach (var round in stage.Rounds)
            round.Correct.After.Sound(Sounds.Spin).Signal(() => RideRound(wheel, round), "go round").Wait(RideTime);
    }

    /// <summary>The cabins stay upright as they travel.</summary>
    private static void RideRound(SceneObject wheel, StagedRound round) =>
        wheel
            .Picture()
            .StartRoutine(() =>
                VisualEffetManager.Blend(
                    wheel,
                    RideTime,
                    part =>
                    {
                        wheel.Rotation = -180 * (1 - MathF.Cos(part * MathF.PI));
                        var turn = Matrix3x2.CreateRotation(float.DegreesToRadians(wheel.Rotation), Hub);
                        foreach (var option in round.Options)
                            option.Object.Parent!.Position = Vector2.Transform(option.Home, turn);
                    }
                )
            );

    private static Holder Cabin(Hue hue) =>
        new(
            $"{hue} wheel cabin",
            190,
            210,
            Composed.Around(0, 16, 126, 126),
            s =>
            {
                var paint = new Ink(hue.Color);
                s.Bold(Box(-84, -62, 168, 162, 34), paint, 6);
                s.Flat(Box(-70, -52, 140, 136, 24), new Ink(Palette.Paper));
                s.Bold(Curve("M-92-56Q-70-100 0-100T92-56Z"), paint.Dark(0.1f), 5);
            }
        );
}
