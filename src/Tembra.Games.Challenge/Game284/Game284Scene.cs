/*
 * Lays out two bare letters over drawn shells and scripts the wave that takes the right one. The
 * shells are plain props, so Build ties a tap on each to the letter on its side. One hidden surf
 * object serves every round: it is put above the right letter and plays Wash, then the controller
 * fades the letter while CarriedOff moves it up. Each round earns a spiral shell, and the ending
 * brings these together with the letters they replaced.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game284;

/// <summary>On the beach, two letters lie in open shells, and a wave takes the one that makes the sound.</summary>
public sealed class Game284Scene()
    : ChallengeScene(284, Setting.Beach.Without("sandcastle"), new LetterSounds(level: 3))
{
    private const float ShellLevel = -2.4f;
    private const float Shore = -1;
    private const float Sea = -0.55f;
    private const float RunUpTime = 0.7f;
    private const double GatheringTime = 0.7;

    /// <summary>
    /// The water reaches full length at RunUpTime and is transparent again at 2.2 seconds. Hold
    /// keeps that last state, so the surf stays unseen until the next round.
    /// </summary>
    private static readonly AnimationClip Wash = new AnimationClip("wash", 2.2f, ClipEnd.Hold)
        .Stretch("", (0, 1, 0.05f), (RunUpTime, 1, 1), (1, 1, 0.97f), (2.2f, 1, 0.05f))
        .Fade("", (0, 0), (0.15f, 1), (1.8f, 1), (2.2f, 0));
    /// <summary>
    /// The clip runs 0.2 seconds longer than the fade, so that it still holds the letter up when
    /// the fade ends.
    /// </summary>
    private static readonly AnimationClip CarriedOff = new AnimationClip(
        "carried off",
        Game_284_2A_ChallangeController.LetterFadeTime + 0.2f
    ).Move("", (0, 0, 0), (Game_284_2A_ChallangeController.LetterFadeTime, 0, 1.8f));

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
                // Nine discs, 0.31 radians apart, give the fan its scalloped rim; the middle one
                // is centred at (0, -82).
                for (var rib = -4; rib <= 4; rib++)
                {
                    var (sin, cos) = MathF.SinCos(rib * 0.31f);
                    fan += Disc(128 * sin, 44 - 126 * cos, 24);
                }
                s.Bold(fan, pearl, 6);
                // Eight ribs at the half steps fall between the discs, where the rim dips in, so
                // they are clipped to the fan. Invariant keeps the minus sign in the path data the
                // same under every culture.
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

    /// <summary>A tongue of water, which hangs from the edge of the sea.</summary>
    private static Sprite Surf =>
        Drawn.Sprite(
            "surf",
            s =>
            {
                // The white shape is drawn first and a little larger, so it shows as foam round
                // the water.
                s.Fade(
                    Curve("M-270 0Q-190 40-190 120Q-190 276 0 276Q190 276 190 120Q190 40 270 0Z"),
                    Ink.White.Alpha(0),
                    Ink.White
                );
                s.Fade(
                    Curve("M-258 0Q-176 40-176 118Q-176 258 0 258Q176 258 176 118Q176 40 258 0Z"),
                    Paints.Water.Alpha(0.9f),
                    Paints.Water.Light(0.3f).Alpha(0.8f)
                );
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
        // An option belongs to the shell on the side where its x has the same sign. The search
        // relies on the layout putting one option on each side.
        foreach (var side in (int[])[-1, 1])
        {
            var scallop = stage.Prop(Scallop, Side(side), order: -8);
            stage.Ending.Before.Fade(scallop, 0);
            foreach (var round in stage.Rounds)
                round.AlsoTappedOn(round.Options.Find(option => option.Home.X * side > 0)!, scallop);
        }

        var surf = stage.Prop(Surf, Vector2.Zero, order: -1).Hidden();
        // The run-up is waited out first, so the letter goes only at the wave's full length. Its
        // fade then runs from 0.7 to 2.2 seconds, ending together with Wash.
        foreach (var round in stage.Rounds)
            round
                .Solved.After.Signal(
                    () => (surf.Active, surf.Position) = (true, round.Right.Home with { Y = Sea }),
                    "a wave gathers"
                )
                .Sound(Sounds.Wave)
                .Play(surf, Wash)
                .Wait(RunUpTime)
                .Signal(game.FadeOutLetters)
                .Play(round.Right.Object, CarriedOff)
                .Wait(1.2);
        var shells = stage.Earns(
            round => stage.Standing(Pictures.SpiralShell, new Vector2(stage.InRow(round, 1.2f), Shore), size: 1),
            Sounds.Drip
        );
        // Zip pairs by position, so the shells have to come in the order of the rounds.
        foreach (var (round, shell) in stage.Rounds.Zip(shells))
        {
            // Each lies above the letter that it was swapped for.
            var place = new Vector2(stage.InRow(round, 2), -2.6f);
            var letter = stage
                .Prop(OpenShell.With(round.Right.Choice.Picture), place - Vector2.UnitY, size: 1.85f)
                .Hidden();
            stage
                .Ending.Before.Move(shell, place, GatheringTime, hop: 0.5f)
                .Scale(shell, 1.2f, GatheringTime)
                .Show(letter)
                .Play(letter, Motions.PopIn);
        }
    }

    private static Vector2 Side(int side) => new(2.5f * side, ShellLevel);
}
