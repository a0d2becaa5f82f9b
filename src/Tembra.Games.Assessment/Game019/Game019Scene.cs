/*
 * Shows a gray shape on a hanging screen and has the child find it among four options on a table.
 * The controller receives one screen shape per round, in round order, and wiggles the current one
 * when the question has been asked and again before a prompt. A right answer replaces the gray
 * shape with the option's own picture.
 */
using static Tembra.Games.Assessment.Game019.Refresh_EE_Game_019_ChallangeController;

namespace Tembra.Games.Assessment.Game019;

/// <summary>On the space station, the computer shows a shape, and the child finds it on the table.</summary>
public sealed class Game019Scene() : CheckUpScene(19, Setting.SpaceStation, new FlatShapes(level: 2))
{
    private const float ShapeSize = 2.4f;
    private const float RowStep = 1.25f;

    private static readonly Vector2 Screen = new(0, 2.3f);
    private static readonly AnimationSet Wiggling = new AnimationSet().OnTrigger(WiggleTrigger, Motions.Wobble);

    protected override Line Story => new("My computer needs some shapes!", "¡Mi computadora necesita figuras!");

    protected override void Build(Stage stage)
    {
        stage.Prop(WorkshopArt.HangingScreen, Screen, order: -10);
        var game = stage.Controller(
            new Refresh_EE_Game_019_ChallangeController
            {
                sparkle = Fx.Sparkle.Create(),
                screenShapes = stage.Each(round =>
                    stage
                        .Prop(((Shape)round.Lesson.Right[0].Value).In(Hue.Gray), Screen, ShapeSize, round.Group)
                        .Add(new Animator { States = Wiggling })
                ),
            }
        );
        stage.Options(
            new()
            {
                Count = 4,
                Size = new(2),
                Layout = Layout.Table(),
            }
        );

        // Played before the first question, so it names the first shape outright instead of going
        // through ChallengeId.
        stage.Intro.After.Signal(() => game.WiggleTriangle(game.screenShapes[0].Owner)).Wait(0.8);
        foreach (var round in stage.Rounds)
        {
            var screen = game.screenShapes[round.Index].Owner.Picture();
            // The option is looked up when the signal runs, since ansId is not known while the
            // stage is being built.
            round.Correct.Before.Signal(
                () => screen.Sprite = round.Options[game.ansId].Choice.Picture.Fitted(ShapeSize, ShapeSize),
                "show the computer's new shape"
            );
        }
        stage.Every(round => round.Question.After).Signal(game.WiggleShape);
        stage.Every(round => round.Prompt.Before).Signal(game.WiggleShape);

        // In the end the computer has them all, in two rows.
        var shapes = stage.Each(round => round.Right.Choice.Picture);
        // An odd count puts the extra shape in the upper row: five shapes give three above and two
        // below, at y = 2.925 and y = 1.675.
        var half = (shapes.Length + 1) / 2;
        stage.Exhibits(shapes[..half], Screen + Vector2.UnitY * RowStep / 2, RowStep);
        stage.Exhibits(shapes[half..], Screen - Vector2.UnitY * RowStep / 2, RowStep);
    }
}
