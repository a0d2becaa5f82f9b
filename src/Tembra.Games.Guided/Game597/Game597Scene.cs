/*
 * Sets up a matching game on the farm, in which each round adds a piece of harvest to a wagon.
 * Suits turns down rounds that would look odd or repeat a question, and Build then lays out the
 * crates with the options, the clouds with the subjects and the cart. The cart is the prop handed
 * to TakesAnswers, and the harvest is placed to look as if it lay inside it.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Sets.Partners;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Guided.Game597;

/// <summary>
/// On the farm, the child finds one more of a kind, and each one loads some of the harvest onto a wagon.
/// </summary>
public sealed class Game597Scene() : GuidedScene(597, Setting.Farm, new AllOfAKind(level: 4, oneAtATime: true))
{
    /// <summary>
    /// Looked up by the round's index. Its four entries serve indices 0 to 3, so a higher
    /// RoundCount would need more of them.
    /// </summary>
    private static readonly Thing[] Harvest = [Pictures.Pumpkin, Pictures.Corn, Pictures.Melon, Pictures.Eggplant];

    private static readonly Sprite Cart = Drawn.Sprite(
        "long red wagon with hay",
        s =>
        {
            // Later shapes cover earlier ones, so the order matters: the handle, the hay, the
            // straws on the hay, and last the wagon, which hides the hay's lower edge.
            s.Line("M-196-62L-268-116M-278-104L-258-128", Paints.Steel, 8);
            s.Bold(Oval(0, -94, 192, 28), Paints.Lemon, 4);
            s.Line(
                "M-150-106l22-5M-104-110l20 6M-62-114l24-5M-16-108l22 4M28-115l22 5M70-107l24-5M116-109l22 5",
                Paints.Lemon.Dark(0.25f),
                4
            );
            s.FlatWagon(0, 0, 408, deck: 98, Paints.Cherry);
        }
    );

    public override Sprite Icon => Pictures.Wagon;

    protected override Line Story =>
        new("Every match we make helps fill the wagon!", "¡Con cada pareja llenamos más el carrito!");
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    /// <summary>
    /// An eye or an ear alone in a cloud looks odd, and the violin has been asked about by the second round.
    /// </summary>
    protected override bool Suits(Round round, int challenge) =>
        round.Right[0].Value is not Thing { Topic: Topic.Body }
        && (challenge == 1 || round.Shown[0] != Pictures.Violin.Sprite);

    protected override void Build(Stage stage)
    {
        // The 1 in RightAt goes with HintedOption = 1 in the controller, which makes the second
        // option rock; change both together, or the rocking option and the right one can come
        // apart.
        stage.Options(
            new()
            {
                Count = 4,
                On = Holders.Crate,
                Size = new(2.1f),
                Layout = Layout.Ground(-3.8f),
                RightAt = Frames.HintAt(1),
            }
        );
        var game = stage.Controller(new Override_GP_Game_597_ChallengeController());
        stage.PointsOutAfterHint(game.Wiggle);
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = FrameStaging.HighUp,
                Motion = Motions.Bob,
            }
        );

        stage.Reunites(round => round.Partners(Holders.Crate), level: -3.8f, step: 2.6f, size: 2.3f);
        stage.TakesAnswers(stage.Prop(Cart, new Vector2(0, -1.65f), order: -5));
        // Order -6 puts the harvest behind the cart's -5, so the wagon hides its lower part. The
        // pieces stand 1.03 apart, a little less than their size of 1.1, and so look heaped.
        stage.Gathers(
            round =>
                stage.Prop(
                    Harvest[round.Index],
                    new Vector2(stage.InRow(round, step: 1.03f), 0.2f),
                    size: 1.1f,
                    order: -6
                ),
            Sounds.Drop
        );
    }
}
