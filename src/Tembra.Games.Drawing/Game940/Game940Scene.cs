namespace Tembra.Games.Drawing.Game940;

/// <summary>
/// In the classroom the child paints one picture of a house, with all the tools and in their own time.
/// </summary>
public sealed class Game940Scene() : DrawingScene(940, Setting.Classroom, new DrawPictures(level: 1, Motifs.House))
{
    protected override Line Story => new("It's art time!", "¡Es la hora del arte!");

    protected override int RoundCount => 1;

    protected override void Build(Stage stage)
    {
        var paint = new PaintManager();
        stage.SingleDrawing(
            stage.PaintingEasel(paint),
            paint,
            new DrawingGameManager { gameData = stage.Rules, isDrawingGameWithNewUI = true },
            new DrawingAudioManager()
        );
    }
}
