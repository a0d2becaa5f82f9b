/*
 * Stages a sand-writing game about the next number, led by an octopus. Build creates the easel and
 * reminders, hands them to InTheSand for the game, and then adds speech, numeral guides, the wave
 * and the smoothing of the sand to that game.
 */
namespace Tembra.Games.Drawing.Game489;

/// <summary>
/// On the beach the child writes the number that comes next in the wet sand, before a wave takes it away.
/// </summary>
public sealed class Game489Scene() : DrawingScene(489, Setting.Beach, new WriteTheNextNumber(level: 2))
{
    private const double ThinkingTime = 1.5;

    private static readonly Surface WetSand = Surfaces.Dune with
    {
        Name = "wet sand",
        Ground = Color.Hex("#E3C48E"),
        Line = Color.Hex("#6E451C"),
        Guide = Color.Hex("#0F6674"),
    };

    protected override Line Story => new("The octopus is counting the waves!", "¡El pulpo está contando las olas!");

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, WetSand), new Reminders(stage));
        easel.Add(new Game_489_PaintManger());
        var game = stage.InTheSand(
            easel,
            reminders,
            Pictures.Octopus,
            new Game_489_ChallengeController { seaShells = stage.SeaShells() },
            new Game_489_DrawingGameManager { gameData = stage.Rules },
            new Game_489_ScreenshotHandler()
        );

        reminders.TurnToButton(game);
        // The count spoken after the pause comes from the name of the round's figure, so that name
        // must be a plain whole number; int.Parse throws on anything else while the scene is being
        // built.
        foreach (var round in stage.Rounds)
            round.Question.Speech.Wait(ThinkingTime).Say(Patter.Count(int.Parse(Easel.FigureOf(round).Name)));
        // The guides returned here are needed again by SmoothSand below, so the numerals have to
        // be set up first.
        var guides = stage.RevealNumerals(
            game,
            easel,
            new Game_489_SpriteRevealController(),
            () => new Game_489_SpriteReveal()
        );
        stage.WashOver(easel, new Game_489_MoveAndBack());
        stage.SmoothSand(game, guides);
    }
}
