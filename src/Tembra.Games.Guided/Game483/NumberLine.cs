/*
 * Lays out the numbers 1 to 7 and puts a numeral and a card to drag on the same spot for each.
 * PlaceOf sets the ticks, numerals and cards alike, so they stay in line, and callers find a
 * number in either array at its value minus one.
 */
using Tembra.Art.Sketching;
using Tembra.Games.Sets.NumberSentences;

namespace Tembra.Games.Guided.Game483;

/// <summary>
/// A line with the numbers from one on, and over each number the piece that the child drags away from it.
/// </summary>
internal sealed class NumberLine
{
    /// <summary>
    /// The ruled board has a fixed width, so a larger value also needs new measures there.
    /// </summary>
    public const int Largest = 7;

    private const float Level = -2.8f;
    private const float Step = 1.4f;
    private const float PieceSize = 1.3f;

    private static readonly Sprite Ruled = Drawn.Sprite(
        "number line",
        s =>
        {
            s.Bold(Forms.Box(-412, -108, 824, 178, 26), new Ink(Palette.Paper), 5);
            s.Line("M-388-76H388M376-86L388-76L376-66", Ink.Dusk, 5);
            for (var number = 1; number <= Largest; number++)
                s.Flat(Forms.Box(PlaceOf(number).X * Screen.PixelsPerUnit - 3, -90, 6, 28, 3), Ink.Dusk);
        },
        Posture.Lies
    );

    public NumberLine(Stage stage)
    {
        Line = stage.Prop(Ruled, new Vector2(0, Level), order: -9).OnShadow(-10).Unseen();
        // ToArray fixes one set of holders. Left as a lazy query, it would make new ones for
        // Numbers and again for Pieces.
        var holders = Enumerable
            .Range(1, Largest)
            .Select(number => new SceneObject($"Number {number}", stage.Play) { Position = PlaceOf(number) }.CanPulse())
            .ToArray();
        Numbers =
        [
            .. holders.Select(
                (holder, i) => stage.Prop(Lettering.Of(i + 1, size: 76), holder.Position, parent: holder).Unseen()
            ),
        ];
        // Piece reads Line for the ring's fading, so Line has to be set before this.
        Pieces = [.. holders.Select((holder, i) => Piece(stage, i + 1, holder))];
    }

    public SceneObject Line { get; }

    // From the number one on.
    public SceneObject[] Numbers { get; }
    public SceneObject[] Pieces { get; }

    /// <summary>
    /// Centres the row on zero: 1 lies at 1.4 * (1 - 4) = -4.2, 4 at 0 and 7 at 4.2.
    /// </summary>
    private static Vector2 PlaceOf(int number) => new(Step * (number - (Largest + 1) / 2f), Level);

    private SceneObject Piece(Stage stage, int number, SceneObject holder)
    {
        var piece = stage.Prop(NumberSentence.Card(number, Hue.Blue, PieceSize), holder.Position, parent: holder);
        stage
            .Prop(Props.Frame(130, 130, Hue.Green), holder.Position, PieceSize, piece)
            .Named(GP_Game_483InteractionManager.Ring)
            .Add(new FadesWith { Leader = Line.Picture() });
        piece.Tag = FocusTags.GameOptionsDD;
        return piece
            .Unseen()
            .Hidden()
            .AsOption(new GP_Game_483InteractionManager { optionType = GameCategory.DragDrop });
    }
}
