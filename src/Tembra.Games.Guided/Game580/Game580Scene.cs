/*
 * Builds a rhyming scene whose play is run by one controller. Build registers that controller
 * first, because the options need its hinted index and hand back the green sprites that it later
 * looks up by challenge. The swans and the closing pairs of rhymes are worked out from each
 * round's index.
 */
using Tembra.Games.Sets.Partners;

namespace Tembra.Games.Guided.Game580;

/// <summary>
/// At the pond, a cloud shows a picture, the child finds its rhyme in a bubble, and a swan joins the swim.
/// </summary>
public sealed class Game580Scene() : GuidedScene(580, Setting.Pond, new Rhymes(level: 3))
{
    public override Sprite Icon => Pictures.Swan;

    protected override Line Story =>
        new("The swans come out when they hear a rhyme!", "¡Los cisnes salen cuando oyen una rima!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_580_ChallangeController());
        // HintedOption is 2 in both of the controller's rule sets, so reading its Value cannot
        // fail. GreenSprites is empty until this assignment.
        game.GreenSprites = stage.WholeOptions(
            game.PlayRules.HintedOption!.Value,
            FrameShapes.Bubble,
            new()
            {
                Size = new(2.4f),
                Layout = Layout.Row(0),
                Motion = Motions.Bob,
            }
        );
        stage.PointsOutAfterHint(game.WiggleOptions);
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = new(new(-3, 1.6f), new(3, 4.5f)),
                Motion = Motions.Drift(0.4f),
            }
        );
        // The remainder of the index staggers the swans: even rounds sit at -2.9, odd ones at
        // -2.5.
        stage.Earns(
            round =>
                stage
                    .Prop(
                        SeaArt.Swimming(Pictures.Swan),
                        new Vector2(stage.InRow(round, step: 1.5f), round.Index % 2 * 0.4f - 2.9f),
                        size: 1.3f
                    )
                    .Animated(Motions.Bob),
            Sounds.Splash
        );
        stage.ExhibitsPartners(
            round => round.Partners(FrameShapes.Bubble(Hue.At(round.Index))),
            upper: 2.9f,
            lower: 1.3f
        );
    }
}
