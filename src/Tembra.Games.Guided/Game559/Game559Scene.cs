/*
 * Offers four globes for a question and assembles a snowman from one piece a round. The frames are
 * made first because the controller takes its sprites from them. The first round is the
 * demonstration, and a signal after its question sets the right globe rocking.
 */
using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game559;

/// <summary>
/// On the ice, the child finds the snow globe that does not belong, and a snowman is built piece by piece.
/// </summary>
public sealed class Game559Scene() : GuidedScene(559, Setting.Ice, new OddOneOut(level: 3))
{
    private static readonly Vector2 Plot = new(0, -1.1f);

    protected override Line Story => new("Let's build a snowman!", "¡Hagamos un muñeco de nieve!");

    protected override void Build(Stage stage)
    {
        var frames = stage.FramesDemonstrating(0, FrameProps.Globe, new() { Count = 4, Layout = Layout.Ground(-3.8f) });
        var game = stage.Controller(
            new Override_GP_Game_559_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.Direct(game);
        var demonstration = stage.Rounds[0];
        // The right object is looked up when the signal runs, not while the stage is being built.
        demonstration.Question.After.Signal(
            () => game.InfiniteWiggleObject(demonstration.Right.Object),
            "ready the hint"
        );
        // The plan lies at order -1, beneath the first piece at 0.
        stage.Prop(Snowmen.Plan, Plot, order: -1);
        // Pieces share one point, so each drawing must hold its own place in the snowman. The
        // index is also the order, so a later piece covers an earlier one where they overlap.
        stage.Earns(round => stage.Prop(Snowmen.Piece(round.Index), Plot, order: round.Index), Sounds.Thud);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2, size: 1.9f);
    }
}
