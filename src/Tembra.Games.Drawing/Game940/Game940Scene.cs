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
            new DrawingGameManager
            {
                gameData = stage.Rules,
                isDrawingGameWithNewUI = true,
                // It hangs on the wall.
                introAnimObject = stage.Prop(Cards.Picture(Icon, Hue.Purple), new Vector2(0, 2.1f), size: 3.8f),
            },
            new DrawingAudioManager()
        );
    }
}
