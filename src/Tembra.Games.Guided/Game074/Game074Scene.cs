/*
 * Puts an unfinished pattern above a row of shells that hold the answers, and leaves the tapping
 * and dimming to the controller. The crab is scenery beside the game: it is built last and handed
 * to the stage, which moves it along the shore.
 */
namespace Tembra.Games.Guided.Game074;

/// <summary>
/// By the lagoon, the child finishes patterns, and a crab under an umbrella scuttles along the shore.
/// </summary>
public sealed class Game074Scene() : GuidedScene(74, Setting.Lagoon, new Patterns(level: 2))
{
    public override Sprite Icon => Pictures.Umbrella;
    protected override Line Story =>
        new("The crab is out for a walk with its umbrella!", "¡El cangrejo sale a pasear con su sombrilla!");

    protected override void Build(Stage stage)
    {
        stage.EndsWith(Kept.Question);
        stage.FinishesPatterns(stage.Subjects(new() { Area = new(new(-5, 1.1f), new(5, 3.5f)), OnLine = true }));
        stage.Controller(new GP_Game_074_ChallengeController());
        stage.Options(
            new()
            {
                On = Holders.Shell,
                Size = new(2.6f, 2.3f),
                Layout = Layout.Ground(y: -3.85f, width: 9),
            }
        );
        stage.Reunites(round => round.Answer, level: -3.85f, step: 1.95f);
        var crab = stage.Standing(Pictures.Crab, new Vector2(-4.2f, -1.1f), size: 1.2f);
        // A child of the crab, so it travels along without a move of its own.
        stage
            .Prop(Pictures.Umbrella, crab.Position + new Vector2(0.4f, 1.45f), size: 1.5f, crab, order: -1)
            .Animated(Motions.Sway);
        // Start and goal share the height -1.1, which keeps the crab on the shore for all 7.9
        // units.
        stage.Travels(crab, to: new Vector2(3.7f, -1.1f), Sounds.Steps, hop: 0.2f);
    }
}
