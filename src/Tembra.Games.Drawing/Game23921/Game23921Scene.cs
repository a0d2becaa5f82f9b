/*
 * Builds a sand-drawing scene from an easel, its reminders and a game controller, then hangs the
 * wave and the smoothing of the sand on them. InTheSand returns the controller that the later
 * steps need, so it comes before them. Most of the components are the Game_TMB_23924 ones that
 * Game23924Scene also uses, so a change to those reaches both games.
 */
namespace Tembra.Games.Drawing.Game23921;

/// <summary>By the lagoon the child draws things of the sea in the sand, and a wave takes each one away.</summary>
public sealed class Game23921Scene() : DrawingScene(23921, Setting.Lagoon, new DrawPictures(level: 2, Motifs.Seaside))
{
    protected override Line Story =>
        new("The seal wants pictures of her home, the sea!", "¡La foca quiere dibujos de su casa, el mar!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (
            new Easel(stage, Surfaces.EveningDune with { Squareness = 3.2f }),
            new Reminders(stage)
        );
        easel.Add(new Game_TMB_23924_PaintManger());
        var game = stage.InTheSand(
            easel,
            reminders,
            Pictures.Seal,
            new Game_TMB_23924_ChallengeController { seaShells = stage.SeaShells() },
            new Game_TMB_23924_DrawingGameManager { gameData = stage.Rules },
            new Game_TMB_23924_ScreenshotHandler()
        );

        reminders.TurnToButton(game);
        // Brush input is switched on by a signal placed before each round's question.
        stage.Every(round => round.Question.Before).Signal(game.EnableBrushInputOnCanvas);
        stage.WashOver(easel, new Game_TMB_23921_MoveAndBack());
        stage.SmoothSand(game, easel.Guides(alpha: 0.6f));
    }
}

public sealed class Game_TMB_23921_MoveAndBack : MoveAndBack;
