/*
 * Stages a game of writing numerals in snow, starting at six, with a penguin as the helper. Build
 * passes the controller, the manager and an oval button area to the stage, and the shared hint
 * rounds then tie the resulting game to easel, reminders and penguin.
 */
namespace Tembra.Games.Drawing.Game676;

/// <summary>On the ice the child writes the numerals from six on in a snowdrift, and a penguin shows how.</summary>
public sealed class Game676Scene() : DrawingScene(676, Setting.Ice, new WriteNumerals(level: 2, from: 6))
{
    protected override Line Story => new("It snowed all night!", "¡Nevó toda la noche!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, Surfaces.Snow, Easel.Narrow), new Reminders(stage));
        var game = stage.Opportunities(
            easel,
            reminders,
            new Override_Game_676_ChallengeController(),
            new Override_Game_676_DrawingGameManager { gameData = stage.Rules },
            new Override_Game_676_ScreenshotHandler(),
            new Game_676_GreenButtonManager(),
            buttonScale: 1.3f
        );

        stage.WriteHintRounds(game, easel, reminders, easel.Helper(Pictures.Penguin), Pictures.Penguin);
        stage.Every(round => reminders.Hints[round.Index].Before).Sound(Sounds.Squeak);
        // This controller does not hide its helper with the button, so the ending has to put it
        // away.
        stage.Ending.Before.Signal(game.DisableHintObjectInEnd);
    }
}
