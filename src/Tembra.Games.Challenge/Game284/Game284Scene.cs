using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game284;

/// <summary>On the beach, two letters lie in open shells, and a wave takes the one that makes the sound.</summary>
public sealed class Game284Scene()
    : ChallengeScene(284, Setting.Beach.Without("sandcastle"), new LetterSounds(level: 3))
{
    private const float ShellLevel = -2.55f;
    private const float Shore = -1;
    private const double WaveTime = 0.7;

    public override Sprite Icon => Pictures.Wave;

    protected override Line Story =>
        new("The sea swaps letters for shells!", "¡El mar cambia las letras por conchas de mar!");

    /// <summary>Half a scallop, with its hinge below.</summary>
    private static Sprite Scallop =>
        Drawn.Sprite(
            "open scallop",
            s =>
            {
                Ink pearl = 0xFFE3DC;
                s.Shadow(0, 106, 120);
                s.Bold(Polygon(-44, 70, 44, 70, 56, 104, -56, 104).Rounded(6), pearl.Dark(0.1f), 4);
                var fan = Curve("M-40 100Q-150 60-140-20Q0-116 140-20Q150 60 40 100Z");
                for (var rib = -4; rib <= 4; rib++)
                {
                    var (sin, cos) = MathF.SinCos(rib * 0.31f);
                    fan += Disc(128 * sin, 44 - 126 * cos, 24);
                }
                s.Bold(fan, pearl, 6);
                using (s.Within(fan))
                    for (var rib = -3.5f; rib < 4; rib++)
                    {
                        var (sin, cos) = MathF.SinCos(rib * 0.31f);
                        s.Line(
                            FormattableString.Invariant($"M{12 * sin:0} 98L{150 * sin:0} {44 - 150 * cos:0}"),
                            pearl.Dark(0.09f),
                            5
                        );
                    }
                s.Flat(Oval(0, 0, 78, 66), pearl.Light(0.7f).Alpha(0.85f));
            }
        );

    private static Holder OpenShell => new(Scallop, Composed.Around(0, -4, 210, 168));

    private static Sprite Surf =>
        Drawn.Sprite(
            "surf",
            s =>
            {
                s.Flat(Puffs(-110, 0, 70, -40, 30, 80, 40, 30, 80, 110, 0, 70, 0, -30, 90), Ink.White.Alpha(0.9f));
                s.Flat(Puffs(-104, -8, 56, -38, 18, 68, 38, 18, 68, 104, -8, 56, 0, -38, 78), Paints.Water.Alpha(0.8f));
            }
        );

    protected override void Build(Stage stage)
    {
        stage.ShowsExamples();
        var game = stage.Controller(
            new Game_284_2A_ChallangeController { sparkle_L = Fx.Sparkle.Create(), sparkle_R = Fx.Sparkle.Create() }
        );
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(2),
                Layout = Layout.At(Side(-1), Side(1)),
            }
        );
        foreach (var side in (int[])[-1, 1])
            stage.Ending.Before.Fade(stage.Prop(Scallop, Side(side), order: -8), 0);

        var surf = stage.Prop(Surf, Vector2.Zero, order: -1);
        surf.Opacity = 0;
        foreach (var round in stage.Rounds)
        {
            var sea = round.Right.Home with { Y = 0.4f };
            round
                .Correct.Before.Signal(() => surf.Position = sea, "a wave gathers")
                .Sound(Sounds.Wave)
                .Fade(surf, 1)
                .Move(surf, round.Right.Home, WaveTime)
                .Wait(WaveTime)
                .Move(surf, sea, WaveTime)
                .Fade(surf, 0, WaveTime);
        }
        var shells = stage.Each(round =>
            stage.Standing(Pictures.SpiralShell, new Vector2(stage.InRow(round, 1.2f), Shore), size: 1)
        );
        stage.Gathers(round => shells[round.Index], Sounds.Drip);
        foreach (var (round, shell) in stage.Rounds.Zip(shells))
        {
            // Each lies above the letter that it was swapped for.
            var place = new Vector2(stage.InRow(round, 2), -2.6f);
            var letter = stage
                .Prop(OpenShell.With(round.Right.Choice.Picture), place - Vector2.UnitY, size: 1.85f)
                .Hidden();
            stage
                .Ending.Before.Move(shell, place, WaveTime, hop: 0.5f)
                .Scale(shell, 1.2f, WaveTime)
                .Show(letter)
                .Play(letter, Motions.PopIn);
        }
    }

    private static Vector2 Side(int side) => new(2.5f * side, ShellLevel);
}
