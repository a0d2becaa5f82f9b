/*
 * Sets up a pattern game by the waterfall, in which each round brings a butterfly. The controller
 * is made first because both the framed options and the signalled demonstration are given it. The
 * subjects are passed straight on to FinishesPatterns, and each butterfly takes its place from
 * Airy by its round's index.
 */
namespace Tembra.Games.Guided.Game592;

/// <summary>
/// By the waterfall, the child finishes patterns with the right flower, and butterflies come to visit.
/// </summary>
public sealed class Game592Scene() : GuidedScene(592, Setting.Waterfall, new Patterns(level: 2))
{
    /// <summary>Under the pattern, where the butterflies flutter.</summary>
    private static readonly Vector2[] Airy = [new(-2.3f, 0.9f), new(2.3f, 0.9f), new(-1.1f, 0.3f), new(1.1f, 0.3f)];

    public override Sprite Icon => Pictures.Butterfly;

    protected override Line Story =>
        new(
            "Butterflies love flowers that finish a pattern!",
            "¡A las mariposas les encantan las flores con patrones!"
        );
    /// <summary>
    /// Airy is indexed by round and has four places, so if this count went past four, Airy would
    /// need more places too.
    /// </summary>
    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_592_ChallengeController());
        stage.FramedOptions(
            game,
            Holders.Flower,
            new()
            {
                Size = new(3),
                Layout = Layout.Ground(-3.8f),
                Motion = Motions.Sway,
            }
        );
        stage.DemonstratesBySignal(game);
        stage.Reunites(round => round.Answer, level: -3.8f, step: 2.4f, size: 2.7f);
        stage.FinishesPatterns(stage.Subjects(new() { Area = new(new(-5, 1.5f), new(5, 3.5f)), OnLine = true }));
        stage.Gathers(
            round => stage.Prop(Pictures.Butterfly, Airy[round.Index], size: 1.1f, order: 5).Animated(Motions.Bob),
            Sounds.Magic
        );
    }
}
