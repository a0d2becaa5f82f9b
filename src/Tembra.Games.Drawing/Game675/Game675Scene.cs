/*
 * Stages a chalk-drawing game under moving clouds, with a hen as the helper. Build places the
 * clouds on the backdrop and gives them to the controller, which moves them frame by frame between
 * the two x positions set here. The shared hint rounds then connect game, easel, reminders and
 * hen, and a cluck is added before each hint.
 */
using Tembra.Art.Backdrops.Scenery;

namespace Tembra.Games.Drawing.Game675;

/// <summary>Under drifting clouds the child draws things of the sky in chalk, and a hen shows how.</summary>
public sealed class Game675Scene() : DrawingScene(675, Setting.Field, new DrawPictures(level: 1, Motifs.Sky))
{
    /// <summary>
    /// Every x lies between the controller's limits of -9.5 and 9.5, so no cloud jumps at the
    /// start.
    /// </summary>
    private static readonly Vector2[] CloudPlaces = [new(-6, 3.3f), new(-0.5f, 4.1f), new(4.5f, 3.6f)];

    private static readonly Sprite Cloud = Drawn.Sprite("drifting cloud", s => s.Cloud(0, 0));

    protected override Line Story => new("Look up! What is in the sky?", "¡Mira hacia arriba! ¿Qué hay en el cielo?");

    /// <summary>
    /// Swaps the picture only in rounds whose first shown sprite is the moon's. The new list
    /// replaces all that was shown, and a round must show at least one sprite.
    /// </summary>
    protected override Round Adapted(Round round, int challenge) =>
        round.Shown[0] == Pictures.Moon.Sprite ? round with { Shown = [ReadingArt.Moon] } : round;

    protected override void Build(Stage stage)
    {
        var (easel, reminders) = (new Easel(stage, Surfaces.Chalkboard, Easel.Narrow), new Reminders(stage));
        var game = stage.Opportunities(
            easel,
            reminders,
            new Override_Game_675_ChallengeController
            {
                clouds = [.. CloudPlaces.Select(at => stage.Prop(Cloud, at, size: 2.2f, stage.Backdrop, order: -30))],
                driftSpeed = 0.3f,
                resetPositionX = 9.5f,
                startPositionX = -9.5f,
            },
            new Override_Game_675_DrawingGameManager { gameData = stage.Rules },
            new Override_Game_675_ScreenshotHandler(),
            new Game_675_GreenButtonManager()
        );

        stage.WriteHintRounds(game, easel, reminders, easel.Helper(Pictures.Hen), Pictures.Hen);
        stage.Every(round => reminders.Hints[round.Index].Before).Sound(Sounds.Cluck);
    }
}
