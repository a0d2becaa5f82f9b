/*
 * Sets up a clapping game with two answer cards and a piñata as its reward. Build places the word
 * and the cards first, because the controller is given the first round's two option objects, and
 * the Delivery before it, because the controller also takes its load. Each solved round then sends
 * its answer into the piñata, which swells a step. The last round's closing sequence bursts it and
 * drops the sweets.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Guided.Sets.Clapping;
using Tembra.Games.Guided.Sets.TwoSides;
using Tembra.Games.Sets.Matches;

namespace Tembra.Games.Guided.Game1385;

/// <summary>
/// At the market, the child claps out a word, and its number goes into a piñata that swells until it opens.
/// </summary>
/// <remarks>
/// It shares its own number, 385, with a game about where things are, which keeps that in both languages.
/// </remarks>
public sealed class Game1385Scene() : GuidedScene(1385, Setting.Market, new Syllables(level: 2))
{
    /// <summary>
    /// Growth for each round, measured from the full size of 1 and not from the last swelling:
    /// round number 3 gives 1 + 0.08 * 3 = 1.24.
    /// </summary>
    private const float Swelling = 0.08f;

    private static readonly Vector2 Hook = new(0, -0.95f);
    /// <summary>
    /// Where the deliveries land and the confetti starts, 0.8 below the hook.
    /// </summary>
    private static readonly Vector2 Belly = Hook - 0.8f * Vector2.UnitY;
    private static readonly Thing[] Sweets =
    [
        Pictures.Lollipop,
        Pictures.Candy,
        Pictures.Cookie,
        Pictures.Candy,
        Pictures.Lollipop,
    ];

    public override Sprite Icon => Fairground.Pinata;
    protected override Line Story => new("Let's fill the piñata for the party!", "¡Llenemos la piñata para la fiesta!");

    /// <summary>Two posts and a beam, with the hook at the pivot.</summary>
    private static Sprite Frame =>
        Drawn.Sprite(
            "piñata frame",
            s =>
            {
                s.Shadow(-105, 218, 32);
                s.Shadow(105, 218, 32);
                s.Line("M0-40V4", new Ink(Palette.Brown), 6);
                s.Bold(Forms.Tube("M-105 216V-40H105V216", 14), new Ink(Palette.Wood), 4);
            }
        );

    protected override void Build(Stage stage)
    {
        var words = stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Motion = Motions.Bob,
                Area = Bounds.Around(new Vector2(0, 2.2f), new Vector2(3)),
            }
        );
        stage.Options(
            new()
            {
                Count = 2,
                OnHue = Holders.Balloon,
                Size = new(2.8f, 4.4f),
                Layout = Layout.At(new(-3.6f, -1.2f), new(3.6f, -1.2f)),
                Motion = Motions.Bob,
                Children = OptionStyle.Cards,
            }
        );
        var delivery = new Delivery(stage);
        var game = stage.Controller(
            new ESP_GP_Game_385_ChallengeController
            {
                leftOption = stage.Rounds[0].Options[0].Object,
                rightOption = stage.Rounds[0].Options[1].Object,
                birdOption = delivery.Load,
            }
        );
        stage.TakesSides(game, game.WiggleOption);
        stage.MarksParts(words);

        stage.Exhibits(stage.Each(round => Holders.Bubble.With(round.Matched())), new Vector2(0, 1.9f), step: 2);
        stage.KeepsWhatFollows();
        stage.Prop(Frame, Hook, order: -12);
        // The pivot lies on the hook, so the piñata stays hung there while it sways and changes
        // its scale.
        var pinata = stage.Prop(Fairground.Pinata.WithPivot(0.5f, 1), Hook, size: 1.6f).Animated(Motions.Sway);
        foreach (var round in stage.Rounds)
            delivery
                .Sends(round, game.DeactivateCorrectOption, Belly, size: 0.5f)
                .Sound(Sounds.Boing)
                .Scale(pinata, 1 + Swelling * round.Number, 0.3)
                .Play(pinata, Motions.Wobble)
                .Wait(0.6);
        // Added after the last round's own delivery steps, so the piñata has swollen fully before
        // it pops and returns to scale 1.
        var burst = stage
            .Rounds[^1]
            .Solved.After.Sound(Sounds.Pop)
            .Effect(Fx.Confetti, Belly, 1.5f)
            .Scale(pinata, 1, 0.3);
        foreach (var (place, sweet) in Sweets.Index())
        {
            // Five sweets stand at x = -4, -2, 0, 2 and 4, centred under the piñata. They stay
            // hidden until the burst shows them.
            var fallen = stage.Standing(sweet, new Vector2(2 * (place - 2), -4.4f), size: 1.15f).Hidden();
            burst.Show(fallen).Play(fallen, Motions.Hop);
        }
        // Leaves the last sweet time to hop before the sequence ends.
        burst.Wait(0.8);
    }
}
