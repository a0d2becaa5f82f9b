/*
 * Builds a scene for writing numerals in a sand tray, where each numeral is revealed as a guide
 * for the child. The easel comes first, InTheSand makes the controller from it, and RevealNumerals
 * needs both. The guides it returns go on to SmoothSand, which therefore comes last.
 */
namespace Tembra.Games.Drawing.Game23924;

/// <summary>
/// At the harbour a hand writes the numerals from zero to four in a tray of sand, and the child after it.
/// </summary>
public sealed class Game23924Scene() : DrawingScene(23924, Setting.Harbour, new WriteNumerals(level: 1, from: 0))
{
    protected override Line Story =>
        new("The otter has brought us a tray of sand!", "¡La nutria nos trajo una bandeja de arena!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, Surfaces.SandTray), new Reminders(stage));
        easel.Add(new Game_TMB_23924_PaintManger());
        var game = stage.InTheSand(
            easel,
            reminders,
            Pictures.Otter,
            new Game_TMB_23924_ChallengeController { seaShells = stage.SeaShells() },
            new Game_TMB_23924_DrawingGameManager { gameData = stage.Rules },
            new Game_TMB_23924_ScreenshotHandler(),
            isBrought: true
        );

        reminders.TurnToButton(game);
        // The reveal controller is a single object, but the reveals come from a function, so that
        // each call makes a new one.
        var guides = stage.RevealNumerals(
            game,
            easel,
            new Game_TMB_23924_SpriteRevealController(),
            () => new Game_TMB_23924_SpriteReveal()
        );
        stage.Every(round => round.Correct.After).Sound(Sounds.Rustle);
        stage.SmoothSand(game, guides);
    }
}

public sealed class Game_TMB_23924_SpriteReveal : SpriteReveal;

public sealed class Game_TMB_23924_SpriteRevealController : SpriteRevealController;
