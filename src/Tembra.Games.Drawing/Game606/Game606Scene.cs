/*
 * Sets up a numeral-tracing game in sand, with a crab as the companion. Build makes the easel and
 * reminders first, since InTheSand and the controller's prompt times depend on them, and then
 * hangs brush input, sounds and guides on the returned controller and the round timeline.
 */
namespace Tembra.Games.Drawing.Game606;

/// <summary>On the beach the child traces the numerals from one to five in a dune.</summary>
public sealed class Game606Scene() : DrawingScene(606, Setting.Beach, new WriteNumerals(level: 1))
{
    protected override Line Story =>
        new("My friend the crab likes to write in the sand!", "¡A mi amigo el cangrejo le gusta escribir en la arena!");

    protected override void Build(Stage stage)
    {
        stage.Keyboard = new Override_Game_606_KeyboardAccessibilityManagerGenericScript();
        var (easel, reminders) = (new Easel(stage, Surfaces.Dune), new Reminders(stage));
        easel.Add(new Game_606_PaintManger());
        var game = stage.InTheSand(
            easel,
            reminders,
            Pictures.Crab,
            new Game_606_ChallengeController
            {
                buttonPromptTime = reminders.ToPress.Starts(),
                seaShells = stage.SeaShells(),
            },
            new Game_606_DrawingGameManager { gameData = stage.Rules },
            new Game_606_ScreenshotHandler()
        );
        // Can be set only now, because the glow is made around the green button, which is reached
        // through the returned controller.
        game.interruptGreenButtonGO = stage.Glow(game.greenbutton.Owner);

        stage.Every(round => round.Question.Before).Signal(game.EnableBrushInputOnCanvas);
        stage.Every(round => round.Correct.After).Sound(Sounds.Wave);
        stage.SmoothSand(game, easel.Guides(alpha: 1));
    }
}
