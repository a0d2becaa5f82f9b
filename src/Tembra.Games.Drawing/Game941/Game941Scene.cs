namespace Tembra.Games.Drawing.Game941;

/// <summary>In the mushroom glade the child colours a butterfly.</summary>
public sealed class Game941Scene()
    : DrawingScene(941, Setting.MushroomGlade, new ColorThePicture(level: 1, Motifs.Butterfly))
{
    protected override Line Story => new("This butterfly has lost its colors!", "¡Esta mariposa perdió sus colores!");

    protected override int RoundCount => 1;

    protected override void Build(Stage stage)
    {
        var paint = new PaintManager();
        stage.SingleDrawing(
            stage.PaintingEasel(paint, outline: Motifs.Butterfly.Figure),
            paint,
            new DrawingGameManager { gameData = stage.Rules },
            new DrawingAudioManager()
        );
    }
}
