/*
 * Builds the props for the end of the two-canvas game. AddResultsBoard makes an off-stage board
 * with a framed slot for each round, and gives the manager the screenshot handler, path array and
 * slots it works with. PinUp hangs a blank card on a notice board and returns its renderer, whose
 * sprite can later be exchanged for the compiled picture. Hues ties the two together: index 0 is
 * the left side and index 1 the right.
 */
namespace Tembra.Games.Drawing.Game509;

/// <summary>
/// The postcard that the two pictures become: put together off the stage, and then pinned to a board on it.
/// </summary>
internal static class Postcard
{
    private const float SheetHeight = 8.8f;
    private const float Border = 0.2f;

    /// <summary>
    /// The screenshot handler sits on the board and captures around its owner's position, so this
    /// point is the middle of the compiled picture.
    /// </summary>
    private static readonly Vector2 OffStage = new(0, -30);
    private static readonly Vector2 BoardPlace = new(1.2f, -0.3f);
    private static readonly Vector2 BoardHalf = new(280, 224);
    /// <summary>
    /// Indexed by round, and its length sizes the path array, so a further round needs a further
    /// hue.
    /// </summary>
    private static readonly Hue[] Hues = [Hue.Orange, Hue.Purple];

    /// <summary>Two empty frames, at the size of the compiled picture.</summary>
    private static readonly Sprite Blank = Composed.Drawn(
        "blank postcard",
        Screen.Width,
        Screen.Height,
        s =>
        {
            s.Flat(Forms.Box(-Screen.Width / 2, -Screen.Height / 2, Screen.Width, Screen.Height), Ink.White);
            // Side 0 spans x -566 to -34 and side 1 spans 34 to 566, which leaves both frames
            // equally far from the middle.
            foreach (var (side, hue) in Hues.Index())
                s.Edge(Forms.Box(side * 600 - 566, -352, 532, 704, 12), new Ink(hue.Color), 28);
        }
    );

    private static readonly Sprite NoticeBoard = Drawn.Sprite(
        "notice board",
        s =>
        {
            Surfaces.Board(new Ink(Palette.Wood))(s, BoardHalf.X, BoardHalf.Y);
            s.Flat(
                Forms.Box(-BoardHalf.X, -BoardHalf.Y, 2 * BoardHalf.X, 2 * BoardHalf.Y, 16),
                new Ink(Palette.Teal).Light(0.35f)
            );
        }
    );

    /// <summary>Gives the manager a framed place for each picture, with what was asked for in its corner.</summary>
    public static void AddResultsBoard(Stage stage, Game_509_Override_DrawingGameManager manager, Vector2 sheet)
    {
        var board = new SceneObject("Results Board") { Position = OffStage };
        // Scales the sheet to a height of 8.8 and keeps its proportions: 5 by 10 would become 4.4
        // by 8.8.
        var size = sheet * SheetHeight / sheet.Y;
        manager.ssHandler = board.Add(new Game_509_Override_ScreenshotHandler_2 { changeCameraProperty = true });
        manager.oppWiseScreenshotPath = new string?[Hues.Length];
        manager.oppWiseDrawingResult = stage.Each(round =>
        {
            // Round 0 lands 3.75 to the left of the board's middle and round 1 lands 3.75 to the
            // right.
            var at = OffStage + new Vector2(7.5f * (round.Index - 0.5f), 0);
            var frame = stage.Prop(Frame(size, Hues[round.Index]), at, parent: board);
            stage.Prop(
                Cards.Picture(round.Lesson.Shown[0], Hues[round.Index]),
                at + size * new Vector2(0.44f, -0.44f),
                1.5f,
                board,
                2
            );
            return new SceneObject("Drawing", frame).Add(new DrawingSlot(size) { Order = 1 });
        });
    }

    /// <returns>The card, which hangs a little askew.</returns>
    public static SpriteRenderer PinUp(Stage stage, SceneObject parent)
    {
        var board = stage.Prop(NoticeBoard, BoardPlace, parent: parent, order: 4);
        var holder = new SceneObject("Holder", board);
        var card = stage.Prop(Blank, BoardPlace, parent: holder, order: 5);
        (card.LocalPosition, card.Rotation, card.Scale) = (new(-0.05f, -0.175f), 11.78f, new(0.42f, 0.435f));
        // Multiplies with the card's own scale, so its width factor of 0.42 comes to about 0.37.
        holder.Scale = new Vector2(0.88f);
        stage.Prop(Groups.Dot(Hue.Red), BoardPlace + new Vector2(-0.42f, 1.7f), size: 0.35f, board, order: 6);
        return card.Picture();
    }

    private static Sprite Frame(Vector2 picture, Hue hue)
    {
        // The border is added to each half, so the frame is 0.4 units wider and higher than the
        // picture, before the conversion to pixels.
        var half = (picture / 2 + new Vector2(Border)) * Screen.PixelsPerUnit;
        return Drawn.Sprite(
            $"{hue} postcard frame",
            s => s.Flat(Forms.Box(-half.X, -half.Y, 2 * half.X, 2 * half.Y, 20), new Ink(hue.Color))
        );
    }
}
