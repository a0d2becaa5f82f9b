/*
 * Stages a search for things that give light beneath a cord of paper lanterns. A dark lantern
 * hangs for each round from the start, and a right answer earns a lit one on the same hook. Hook
 * works out the place for both, so they coincide.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game585;

/// <summary>At night, the child finds what gives light, and a lantern is lit for each.</summary>
public sealed class Game585Scene() : GuidedScene(585, Setting.NightSky.Without("moon"), new LightAndDark(level: 2))
{
    /// <summary>
    /// Shared by the cord and the hooks, so that the lanterns stay on the cord when it is moved.
    /// </summary>
    private const float CordHeight = 2.8f;
    /// <summary>
    /// Level at 0 from x = -300 to 300, then curving to -40 at both ends, 660 from the middle.
    /// </summary>
    private static readonly Sprite Cord = Drawn.Sprite(
        "lantern cord",
        s => s.Line("M-660-40Q-480 0-300 0H300Q480 0 660-40", Paints.Stone, 5)
    );

    public override Sprite Icon => Pictures.Flashlight;

    protected override Line Story =>
        new("It is dark out here. Let's light the lanterns!", "Está oscuro aquí afuera. ¡Encendamos los faroles!");
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_585_ChallengeController());
        stage.FramedOptions(
            game,
            FrameShapes.Signpost,
            new() { Size = new(3.4f), Layout = Layout.Ground(-3.7f) },
            OptionPart.Picture
        );
        stage.PointsOutAfterHint(game.Wiggle);

        stage.Prop(Cord, new Vector2(0, CordHeight), order: -9);
        foreach (var round in stage.Rounds)
            stage.Prop(Lantern(isLit: false), Hook(round));
        // The dark lantern is not removed; the lit one is laid over it.
        stage.Earns(round => stage.Prop(Lantern(isLit: true), Hook(round), order: 1), Sounds.Ding);

        Vector2 Hook(StagedRound round) => new(stage.InRow(round, step: 2.2f), CordHeight);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2.2f, size: 2.3f);
    }

    /// <summary>
    /// The two states get different sprite names and share their geometry, so one fits exactly over
    /// the other.
    /// </summary>
    private static Sprite Lantern(bool isLit) =>
        Drawn.Sprite(
            $"{(isLit ? "lit" : "dark")} paper lantern",
            s =>
            {
                // The glow is drawn first so that it lies behind the paper.
                if (isLit)
                    s.Glow(0, 76, 120, Paints.Lemon.Alpha(0.7f));
                var paper = isLit ? Paints.Lemon : Paints.Steel;
                s.Line("M0 0V30", Paints.Stone, 4);
                s.PaperLantern(0, 76, 52, paper);
            }
        );
}
