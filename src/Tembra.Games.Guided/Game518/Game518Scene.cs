/*
 * Stages questions about picture graphs, with two eggs to choose from on the right and a hen on
 * the left. Build needs the controller before the frames, since its rules say where the hinted
 * answer stands, and gives it the green frame afterwards. Each round gathers a chick through
 * Hatch, and at the ending the hen and her chicks move to the middle and grow.
 */
using Tembra.Games.Sets.Graphs;

namespace Tembra.Games.Guided.Game518;

/// <summary>On the farm, the child reads picture graphs, and with each one a chick hatches and joins the hen.</summary>
public sealed class Game518Scene() : GuidedScene(518, Setting.Farm, new PictureGraphs(level: 1))
{
    /// <summary>
    /// Shared by moves and growth of hen and chicks, so that they all take equally long.
    /// </summary>
    private const double ComingTime = 0.8;

    public override Sprite Icon => Pictures.Hen;

    protected override Line Story =>
        new("The hen is waiting for her chicks to hatch!", "¡La gallina espera a que nazcan sus pollitos!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_518_ChallengeController());
        // The rules must name a hinted option here; without one, reading its value throws.
        var frames = new Frames(
            stage,
            FrameShapes.Egg,
            new()
            {
                Count = 2,
                Size = new(2.2f, 2.6f),
                Layout = Layout.At(new(1.2f, -3.6f), new(3.8f, -3.6f)) with { Anchor = 0 },
                RightAt = Frames.HintAt(game.PlayRules.HintedOption!.Value),
            },
            OptionPart.Picture
        );
        game.greenFrame = frames.Green;
        stage.PointsAtOptionsWith(game.WiggleOptions);
        // The first subject of each round, its graph, is what gets passed on as able to answer.
        ShownGroup.MayAnswer(stage, stage.Subjects().Select(shown => shown[0]));

        var hen = stage.Standing(Pictures.Hen, new Vector2(-3.8f, -2.5f), size: 1.9f).Animated(Motions.Breathe);
        stage.Ending.Before.Move(hen, new Vector2(0, -2), ComingTime).Signal(() => hen.ScaleTo(1.4f, ComingTime));
        stage.Gathers(round => Hatch(stage, round), Sounds.Chirp);
        stage.Exhibits(
            stage.Each(round => Holders.Cloud.With(round.Right.Choice.Picture)),
            new Vector2(0, 1.9f),
            step: 1.9f
        );
    }

    /// <summary>The chicks stay out of the way until they say goodbye with their mother.</summary>
    private static SceneObject Hatch(Stage stage, StagedRound round)
    {
        // The chicks line up from the left by round: the first stands at -4.4 and the third at
        // -2.7.
        var place = new Vector2(-4.4f + 0.85f * round.Index, -3.6f);
        var chick = stage.Standing(Pictures.Chick, place, size: 0.85f, order: 30);
        // Each chick registers its own farewell, from its waiting place to one in a wider row, 1.6
        // apart.
        stage
            .Ending.Before.Move(chick, new Vector2(stage.InRow(round, step: 1.6f), -3.6f), ComingTime)
            .Signal(() => chick.ScaleTo(1.5f, ComingTime));
        return chick;
    }
}
