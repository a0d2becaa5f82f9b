/*
 * Hangs one framed shape above two bare options and gives it to the controller as its middle
 * object. Showing the options and pointing at them are handed over to the controller's methods, so
 * the controller must exist before those hooks are set.
 */
namespace Tembra.Games.Guided.Game499;

/// <summary>
/// In the playroom, a shape hangs between two things, and the child taps the one that is shaped like it.
/// </summary>
public sealed class Game499Scene() : GuidedScene(499, Setting.Playroom, new ShapeHunt(level: 3))
{
    protected override Line Story =>
        new("There are shapes hiding in my things!", "¡Hay figuras escondidas en mis cosas!");

    protected override void Build(Stage stage)
    {
        // Single demands exactly one subject and throws otherwise, since the controller takes only
        // one middle object.
        var shape = stage
            .SharedSubjects(new() { On = Holders.Frame, Area = Bounds.Around(new Vector2(0, 2), new Vector2(3.4f)) })
            .Single();
        var game = stage.Controller(new GP_Game_499_ChallengeController { middleObj = shape.Renderer.Owner });
        stage.Keyboard = new GP_Game_499_KeyboardAccessibility();
        stage.Options(
            new()
            {
                Count = 2,
                IsBare = true,
                Size = new(2.6f),
                Layout = Layout.Table(y: -2.6f),
            }
        );

        // The right pictures return in a row below, and the framed shapes are exhibited above with
        // the same step of 2.
        stage.Reunites(stage.Each(round => round.Right.Choice.Picture), level: -2.6f, size: 1.8f, step: 2);
        stage.Exhibits(stage.Each(round => Holders.Frame.With(round.Lesson.Shown[0])), new Vector2(0, 2), step: 2);
        stage.RevealOptions = game.FadeInOptionSprites;
        stage.PointsAtOptionsWith(game.WiggleOptions);
    }
}
