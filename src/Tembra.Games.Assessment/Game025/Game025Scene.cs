/*
 * Turns each round's two quantities, the zebras already in the pond and those that join them, into
 * the data that the shared zebra bath plays. ZebraBath builds the rounds, the options and the
 * pointing hand, and then directs the controller made here. This scene adds the rainbow, the
 * wording and the choice of when the herd starts.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Assessment.Sets.Bathing;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Assessment.Game025;

/// <summary>By the waterfall, zebras join their friends in the pond, and the child tells how many that makes.</summary>
public sealed class Game025Scene()
    : CheckUpScene(25, Setting.Waterfall.Without("crystals"), new Adding(level: 2, Pictures.Zebra))
{
    private static readonly Line Question = new(
        "How many zebras are in the pond now?",
        "¿Cuántas cebras hay ahora en el estanque?"
    );

    /// <summary>Its pivot is the middle of its foot, and a cloud lies on each end.</summary>
    private static readonly Sprite Rainbow = Drawn.Sprite(
        "rainbow over the pond",
        s =>
        {
            // Only what lies above y = 0 is kept, so the rainbow ends on that line. The block
            // closes before the clouds are drawn, which lets them reach below it and cover both
            // ends.
            using (s.Within(Box(-270, -270, 540, 270)))
                s.Rainbow(0, 0, 250);
            s.Cloud(-210, 0, 0.75f);
            s.Cloud(210, 0, 0.75f);
        },
        Posture.Floats
    );

    protected override Line Story =>
        new("The zebras have found a pond under the rainbow!", "¡Las cebras encontraron un estanque bajo el arcoíris!");

    public override Sprite Icon => Pictures.Zebra;

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.Prop(Rainbow, new Vector2(2.2f, -0.05f), parent: stage.Backdrop, order: -20);
        var bath = new ZebraBath(
            stage,
            new() { On = Holders.Bubble, Size = new(2.4f) },
            kind => new Refresh_EE_Game_025InteractionManager { optionType = kind }
        );
        var game = stage.Controller(
            new Refresh_EE_Game_025ChallengeController
            {
                oppData = stage.Each(round =>
                {
                    // The first quantity is also the count that the opening line tells, so the
                    // child hears how many are there before the others join.
                    var (wading, joining) = (round.Lesson.Quantities[0].Count, round.Lesson.Quantities[1].Count);
                    return bath.Round(round, wading, joining, InThePond(wading), Question);
                }),
                waterSplash = Sounds.Splash,
                sparkle = Fx.Sparkle.Create(),
                tutorialHand = bath.Hand(),
            }
        );
        // True for round 1 only, because the controller's OnHerdShown starts the herd from the
        // second challenge on. The two conditions must go on complementing each other.
        bath.Direct(game, setsHerdRunning: round => round.Number == 1);
    }

    /// <summary>
    /// The English verb has to agree with the count, while the Spanish "Hay" serves for one and for
    /// many.
    /// </summary>
    private static Line InThePond(int count)
    {
        var zebras = Wording.Counted(count, Pictures.Zebra);
        return Wording.Says(
            $"{zebras.English} {Wording.Is(count)} in the pond.",
            $"Hay {zebras.Spanish} en el estanque."
        );
    }
}
