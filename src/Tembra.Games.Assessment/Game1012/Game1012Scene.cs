/*
 * Sets out flowers as options and, in rounds whose lesson tells a story, holds up a picture card
 * of it. The controller stretches one shared frame picture round whichever flower is tapped.
 */
namespace Tembra.Games.Assessment.Game1012;

/// <summary>In the meadow, the flowers make faces, and the child finds the one that shows a feeling.</summary>
public sealed class Game1012Scene() : CheckUpScene(1012, Setting.Meadow, new Feelings(level: 1))
{
    /// <summary>
    /// The controller scales the mark by the size of the option's collider, so this has to measure
    /// about one unit. At 1.2, a box 3 wide gets a frame 3.6 wide, which leaves a margin.
    /// </summary>
    private static readonly Sprite UnitFrame = Marks.Chosen(new Vector2(3)).Fitted(1.2f, 1.2f);

    protected override Line Story => new("These flowers have feelings!", "¡Estas flores tienen sentimientos!");

    protected override void Build(Stage stage)
    {
        stage.Controller(new EE_Game12_OverrideScript());
        stage.Options(
            new()
            {
                OnHue = Holders.Flower,
                Size = new(3.1f, 4.4f),
                Layout = Layout.Ground(),
                Motion = Motions.Breathe,
                Mark = _ => UnitFrame,
            }
        );
        stage.Reunites(stage.Found(), level: -3.7f, step: 2.1f, size: 2.7f);
        foreach (var round in stage.Rounds)
            if (round.Lesson.Told is { } story)
                stage
                    .Prop(
                        Cards.Picture(story, Hue.Orange),
                        new Vector2(-1.7f, 2.7f),
                        size: 2.8f,
                        round.Group,
                        order: -8
                    )
                    .HeldUp(stage);
    }
}
