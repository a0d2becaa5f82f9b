/*
 * Builds a numeral-writing scene in pink sand, with toys in the place of shells and a glow for the
 * green button. The controller from InTheSand is handed to the reveal, the reminders' signal and
 * the smoothing, so it is made before them. While the game runs, each reminder to draw first
 * checks whether the child has already drawn, and if so turns attention to the button.
 */
namespace Tembra.Games.Drawing.Game487;

/// <summary>
/// In the playroom a hand writes the numerals from five to nine in pink play sand, and the child after it.
/// </summary>
public sealed class Game487Scene() : DrawingScene(487, Setting.Playroom, new WriteNumerals(level: 2, from: 5))
{
    /// <summary>
    /// A copy of the sand tray with its own name and colours; what is not set here stays as in
    /// SandTray, which itself is unchanged.
    /// </summary>
    private static readonly Surface PlaySand = Surfaces.SandTray with
    {
        Name = "play sand",
        Ground = Color.Hex("#FFDDE6"),
        Line = Color.Hex("#B02E63"),
        Surround = Surfaces.Board(new Ink(Palette.Purple)),
    };

    /// <summary>They lie on the rug, where others find sea shells.</summary>
    private static readonly Sprite Toys = Groups
        .Line(Pictures.Ball, Pictures.Block, Pictures.Robot, Pictures.Yoyo, Pictures.Doll)
        .WithPivot(0.5f, 0)
        .Fitted(5.5f, 5.5f);

    protected override Line Story => new("Teddy has found some pink sand!", "¡El osito encontró arena rosa!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders, toys) = (new Easel(stage, PlaySand), new Reminders(stage), stage.SeaShells());
        // The picture changes on the same renderer that the controller gets as seaShells, so
        // whatever it does to the shells happens to the toys.
        toys.Sprite = Toys;
        easel.Add(new Game_487_PaintManger());
        var game = stage.InTheSand(
            easel,
            reminders,
            Pictures.TeddyBear,
            new Game_487_ChallengeController { buttonPromptTime = reminders.ToPress.Starts(), seaShells = toys },
            new Game_487_DrawingGameManager { gameData = stage.Rules },
            new Game_487_ScreenshotHandler(),
            isBrought: true
        );
        (game.interruptGreenButtonGO, game.buttonClickedSprite) = (stage.Glow(game.greenbutton.Owner), null);

        // The signal sits before the reminder that belongs to the same round, found by
        // round.Index, with a wait of 0.1 after it.
        stage.Every(round => reminders.ToDraw[round.Index].Before).Signal(TellOfButton).Wait(0.1);
        var guides = stage.RevealNumerals(
            game,
            easel,
            new Game_487_SpriteRevealController(),
            () => new Game_487_SpriteReveal()
        );
        stage.Every(round => round.Correct.After).Sound(Sounds.Rustle);
        stage.SmoothSand(game, guides);

        void TellOfButton()
        {
            // With nothing drawn yet the signal does nothing, and the reminder to draw goes on as
            // usual.
            if (easel.Input.isDrawnOnCanvas)
                game.PulsatingButtonClick(isCalledFromInactivity: true);
        }
    }
}
