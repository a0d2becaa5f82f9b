/*
 * Stages a game of drawing lines in moon dust, with a rocket as the helper, and paints its own
 * icon. Build creates the game first, then the rocket as a separate bobbing prop, and hands both
 * to the shared hint rounds. The timeline adds a sound before each hint and removes the rocket at
 * the ending.
 */
namespace Tembra.Games.Drawing.Game677;

/// <summary>On the moon the child draws a rocket's trails in the dust, and the rocket shows how.</summary>
public sealed class Game677Scene() : DrawingScene(677, Setting.Moon, new DrawLines(level: 1))
{
    /// <summary>The first line alone would look like a picture that is missing.</summary>
    public override Sprite Icon =>
        Composed.Painted(
            "rocket at the end of its trail",
            200,
            200,
            canvas =>
            {
                // The trail ends at (8, 14), and the rocket is painted after it so that it lies on
                // top.
                new Sketch(canvas).Line("M-90 82Q-74 12-44 44T8 14", new Ink(Palette.Blue), 13);
                canvas.DrawFitted(Pictures.Rocket, Composed.Around(40, -36, 116, 116));
            }
        );

    protected override Line Story => new("This rocket can help us draw!", "¡Este cohete nos ayuda a dibujar!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, Surfaces.MoonDust), new Reminders(stage));
        var game = stage.Opportunities(
            easel,
            reminders,
            new Override_Game_677_ChallengeController(),
            new Override_Game_677_DrawingGameManager { gameData = stage.Rules },
            new Override_Game_677_ScreenshotHandler(),
            new Game_677_GreenButtonManager(),
            buttonScale: 1.2f
        );

        // With its pivot in the middle, the rocket is placed and scaled about its centre.
        var look = Spacecraft.SmallRocket.WithPivot(0.5f, 0.5f);
        var rocket = stage.Prop(look, StudioProps.CornerPlace, size: 1.6f, order: 10).Animated(Motions.Bob);
        stage.WriteHintRounds(game, easel, reminders, rocket, Pictures.Rocket);
        stage.Every(round => reminders.Hints[round.Index].Before).Sound(Sounds.Whoosh);
        // Needed because the controller keeps the helper when the button hides.
        stage.Ending.Before.Signal(game.DisableHintObjectInEnd);
    }
}
