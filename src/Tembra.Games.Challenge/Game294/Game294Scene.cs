/*
 * Builds a scene in which each answer found adds a log to a dam in the pool. The same ground
 * layout places the answer options and the rings of ripples, so each ring lies round an answer.
 * Build first makes the rings, hands them to the controller, and then writes steps into each
 * round: the question turns the ripples on, a right answer makes the beaver hop, and a splash
 * follows before the controller fades the answer. Logs are stacked by round number.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Challenge.Game294;

/// <summary>
/// Below the waterfall, the child finds what starts with a sound, and the beaver adds a log to his dam for it.
/// </summary>
public sealed class Game294Scene() : ChallengeScene(294, Setting.Waterfall, new FirstSounds(level: 3))
{
    /// <summary>
    /// Used for both the rings and the options. The two counts must agree, or an answer would lie
    /// without ripples.
    /// </summary>
    private const int Rafts = 4;
    /// <summary>
    /// The pool, the answers, the splashes and the exhibited answers at the end take their height
    /// from this, so they move together.
    /// </summary>
    private const float WaterLevel = -2.9f;
    private const float Width = 9.8f;

    /// <summary>Where its first log lies in the stream that feeds the pool.</summary>
    private static readonly Vector2 Dam = new(-0.6f, -1.3f);
    private static readonly Vector2 Bank = new(2.5f, -1.2f);

    /// <summary>
    /// The opacity is 0 at both ends of the loop, so the jump from scale 1.2 back to 0.8 is not
    /// seen.
    /// </summary>
    private static readonly AnimationClip Spread = new AnimationClip("spread", 1.8f, ClipEnd.Loop)
        .Eased(Ease.Linear)
        .Scale("", (0, 0.8f), (1.8f, 1.2f))
        .Fade("", (0, 0), (0.4f, 1), (1.8f, 0));

    public override Sprite Icon => Pictures.Beaver;

    protected override Line Story =>
        new("The beaver is building his dam!", "¡El castor está tapando el río con troncos!");

    private static Sprite Pool =>
        Drawn.Sprite(
            "beaver's pool",
            s =>
            {
                // The pale shape is drawn first and the blue one over it, 12 in from each side and
                // 9 from the other edges, which leaves a pale rim.
                s.Flat(Box(-440, -124, 880, 226, 112) + Box(-232, -156, 368, 120, 24), 0xCFF4FA);
                s.Fade(Box(-428, -115, 856, 208, 103) + Box(-223, -147, 350, 120, 16), 0x8FE0F7, 0x52BDEB);
            }
        );

    private static Sprite Rings => SeaArt.Ripples(92, 26);

    /// <summary>The water in front of the lowest log.</summary>
    private static Sprite Wave =>
        Drawn.Sprite(
            "water at a dam",
            s =>
            {
                // One path serves twice: closed down to y 11 it is the body of water, and open it
                // is the white line, which therefore follows the edge exactly.
                const string Crest =
                    "M-160 0q10-9 20 0t20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0 20 0";
                s.Flat(Curve($"{Crest}V11H-160Z"), 0x88DCF6);
                s.Line(Crest, Ink.White.Alpha(0.9f), 4);
            }
        );

    private static Sprite Log =>
        Drawn.Sprite(
            "log of a dam",
            s =>
            {
                s.Bold(Box(-130, -16, 260, 32, 16), Paints.Bark, 5);
                s.Bold(Oval(116, 0, 13, 15), Paints.Timber, 0);
            }
        );

    protected override void Build(Stage stage)
    {
        stage.Prop(Pool, new Vector2(0, WaterLevel), order: -12);
        var moorings = Layout.Ground(WaterLevel - 0.68f, Width);
        var game = stage.Controller(
            new Game_294_Challenge_Controller_override
            {
                ripple =
                [
                    .. moorings
                        .Places(Rafts, 0)
                        .Select(at =>
                            stage.Prop(Rings, at + Vector2.UnitY * 0.1f, order: -4).Animated(Spread).Hidden()
                        ),
                ],
            }
        );
        stage.Options(
            new()
            {
                Count = Rafts,
                On = Holders.Crate,
                Size = new(2.05f),
                Layout = moorings,
                Motion = Motions.Sway,
            }
        );
        var beaver = stage.Standing(Pictures.Beaver, Bank, size: 1.9f);
        stage.Prop(Log, Dam, order: -6);
        // Order -5 puts the water in front of the logs at -6.
        stage.Prop(Wave, Dam - new Vector2(0, 0.1f), order: -5);
        // Each log lies 0.37 above the one before, and odd rounds are shifted 0.3 to the right.
        // Number 3 gives an offset of (0.3, 1.11), so that log lies at (-0.3, -0.19).
        stage.Earns(
            round => stage.Prop(Log, Dam + new Vector2(round.Number % 2 * 0.3f, 0.37f * round.Number), order: -6),
            Sounds.Knock
        );
        stage.Exhibits(stage.Rounds.Select(round => round.Answer), new Vector2(0, WaterLevel), step: 1.8f);
        foreach (var round in stage.Rounds)
        {
            round.Question.Before.Signal(game.RippleOn);
            round.Correct.Before.Play(beaver, Motions.Hop);
            // The splash keeps the x of the answer but is put at the surface of the pool.
            round
                .Correct.After.Effect(Fx.Splash, round.Right.Home with { Y = WaterLevel }, 2)
                .Sound(Sounds.Splash)
                .Signal(game.FadeCorrectOptionSprite)
                .Wait(0.4);
        }
    }
}
