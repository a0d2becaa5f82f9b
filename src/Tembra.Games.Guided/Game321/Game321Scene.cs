/*
 * Stages a game of story questions around a campfire that grows with each solved round. The
 * options are laid out before the controller is made, because its sparkle is placed at the home of
 * the first round's right answer. The firewood and the fire share Hearth, and the last loop scales
 * the fire step by step.
 */
namespace Tembra.Games.Guided.Game321;

/// <summary>
/// At the campsite, each story's hero appears in the smoke, and every right answer makes the fire grow.
/// </summary>
public sealed class Game321Scene() : GuidedScene(321, Setting.Campsite, new StoryQuestions(level: 3))
{
    private const float GrowthPerStory = 0.13f;

    private static readonly Vector2 Hearth = new(0, -1.15f);

    public override Sprite Icon => Pictures.Fire;
    protected override Line Story => new("Come and sit by the campfire!", "¡Ven a sentarte junto a la fogata!");

    protected override void Build(Stage stage)
    {
        stage.Subjects(
            new()
            {
                On = Holders.Cloud,
                Area = Bounds.Around(new(0, 2.9f), new(4.4f, 2.9f)),
                Motion = Motions.Bob,
            }
        );
        stage.Options(
            new()
            {
                On = Holders.Stone,
                Size = new(2.9f, 2.2f),
                Layout = Layout.Ground(y: -3.85f),
            }
        );
        stage.Reunites(
            round => Cards.Picture(round.Lesson.Answered!, Hue.At(round.Index)),
            level: -3.75f,
            step: 1.85f,
            size: 1.75f
        );
        var game = stage.Controller(
            new GP_Game_321_ChallengeController { sparkle = Fx.Sparkle.At(stage.Rounds[0].Right.Home) }
        );
        // Only the first round signals the sparkle, as the controller's rules for challenge 1 have
        // no cheer, while later challenges use the plain one.
        stage.Rounds[0].Correct.Before.Signal(game.PlaySparkle);

        stage.Prop(OutdoorArt.Firewood(0.7f), Hearth, order: 1);
        // The pivot is at the middle of the lower edge, so the fire grows upwards from the wood
        // instead of spreading below it.
        var fire = stage.Prop(Pictures.Fire.Sprite.WithPivot(0.5f, 0), Hearth, size: 1.4f).Animated(Motions.Sway);
        foreach (var round in stage.Rounds)
            round.Solved.Story.Scale(fire, 1 + GrowthPerStory * round.Number, 0.8);
    }
}
