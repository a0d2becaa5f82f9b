/*
 * Stages a single colouring round with a butterfly. The same figure supplies both the outline on
 * the easel and the page held up in the introduction, so the child colours just what was shown.
 * There are no reminders or hint signals here, as SingleDrawing sets up the whole round.
 */
namespace Tembra.Games.Drawing.Game941;

/// <summary>In the mushroom glade the child colours a butterfly.</summary>
public sealed class Game941Scene()
    : DrawingScene(941, Setting.MushroomGlade, new ColorThePicture(level: 1, Motifs.Butterfly))
{
    protected override Line Story => new("This butterfly has lost its colors!", "¡Esta mariposa perdió sus colores!");

    protected override int RoundCount => 1;

    protected override void Build(Stage stage)
    {
        var (paint, outline) = (new PaintManager(), Motifs.Butterfly.Figure);
        var page = Cards.Picture(outline.Drawn(Palette.Text, width: 4), Hue.Purple);
        stage.SingleDrawing(
            stage.PaintingEasel(paint, outline),
            paint,
            new DrawingGameManager
            {
                gameData = stage.Rules,
                isDrawingGameWithNewUI = true,
                introAnimObject = stage.Prop(page, new Vector2(0, 1.2f), size: 4.4f).HeldUp(stage),
            },
            new DrawingAudioManager()
        );
    }
}
