/*
 * Sets up a letter game on stones, with a row of lanterns overhead that shows progress. Build
 * hangs a dark lantern for each round after the first and puts a hidden lit one over it, which the
 * solved round shows. Lantern draws both variants.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game210;

/// <summary>
/// In the cave, the child tells capital from lowercase letters on the rocks, and each answer lights a lantern.
/// </summary>
public sealed class Game210Scene() : GuidedScene(210, Setting.Cave, new CapitalOrLowercase(level: 1))
{
    private static readonly Sprite Dark = Lantern(isLit: false);
    private static readonly Sprite Lit = Lantern(isLit: true);

    protected override Line Story =>
        new("Help me light the lanterns in the cave!", "¡Ayúdame a encender los faroles de la cueva!");

    protected override void Build(Stage stage)
    {
        // The first round has no lantern, so there is one place fewer than rounds, and round 2
        // gets the first place.
        var places = Layout.Arc(y: 1.4f, rise: 0.9f, width: 8.4f).Places(RoundCount - 1, 0);
        stage.Controller(new GP_Game_210_ChallengeController());
        foreach (var (round, place) in stage.Rounds.Skip(1).Zip(places))
        {
            // The dark lantern stays where it is, and the lit one covers it because of its higher
            // order.
            stage.Prop(Dark, place);
            round.Solved.Story.Show(stage.Prop(Lit, place, order: 1).Hidden());
        }
        stage.Rules.isPromptAfterWrongAnswer = true;
        stage.Options(new() { On = Holders.Stone, Layout = Layout.Ground(y: -3.3f) });
        stage.Reunites(round => round.Answer, level: -3.6f);
    }

    /// <summary>Its chain reaches up to the roof of the cave.</summary>
    private static Sprite Lantern(bool isLit) =>
        Drawn.Sprite(
            isLit ? "lit cave lantern" : "dark cave lantern",
            s =>
            {
                Ink iron = 0x4A3B72;
                // The glow comes first so that the lantern is drawn on top of it.
                if (isLit)
                    s.Glow(0, 0, 125, new Ink(Palette.Yellow));
                s.Line("M0-300V-56", iron, 5);
                // Both variants have the same outline and differ only in colour and glow, so the
                // lit one fits exactly over the dark one.
                s.Bold(Polygon(-30, -40, 30, -40, 40, 38, -40, 38).Rounded(4), isLit ? 0xFFE970 : 0xB9AEDC, 5);
                s.Flat(Forms.Leaf(0, 28, 50, 0), isLit ? 0xFF9124 : 0x8D7FBE);
                s.Solid(Polygon(0, -66, 40, -40, -40, -40).Rounded(4) + Box(-48, 36, 96, 16, 7), iron, 3);
            }
        );
}
