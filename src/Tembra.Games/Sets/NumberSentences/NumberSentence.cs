using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Sets.NumberSentences;

/// <summary>
/// A sum or a difference on a board: three dashed boxes with the signs between them, and a number for each.
/// </summary>
public sealed class NumberSentence
{
    public const int Length = 3;

    private const float BoxSize = 1.9f;
    private const float Spacing = 3.3f;
    private const float SignSize = 120;
    private const int BoardWidth = 750;
    private const int BoardHeight = 184;

    /// <summary>What is left to do once the parts are written.</summary>
    public static readonly Line LastBox = new(
        "In the last box, show how many there are in all.",
        "En la última casilla, pon cuántos hay en total."
    );

    private static readonly Line[] BoxNames =
    [
        new("first box", "primera casilla"),
        new("middle box", "casilla del medio"),
        new("last box", "última casilla"),
    ];

    /// <param name="headroom">The pixels by which the board reaches further up, for pictures over the boxes.</param>
    public NumberSentence(Stage stage, string sign, float level, int headroom = 0)
    {
        var lift = headroom / 2 / Screen.PixelsPerUnit;
        var picture = stage.Furniture.Board(BoardWidth, BoardHeight + headroom);
        foreach (var (text, x) in ((string, float)[])[(sign, -Spacing / 2), ("=", Spacing / 2)])
            picture = Mounting.Compose(picture, Lettering.Of(text, size: SignSize), 1, new Vector2(x, -lift));
        Board = stage.Prop(picture, new Vector2(0, level + lift), order: -9).HeldUp(stage).Unseen();
        Boxes =
        [
            .. Enumerable
                .Range(0, Length)
                .Select(box => stage.DropZone(new((box - 1) * Spacing, level), size: BoxSize).Unseen().CanPulse()),
        ];
        Numbers = [.. Boxes.Select(box => stage.Prop(Card(0, Hue.Blue), box.Position, parent: box, order: 5).Unseen())];
    }

    public SceneObject Board { get; }

    /// <summary>The dashed drop zones, from the left.</summary>
    public SceneObject[] Boxes { get; }

    /// <summary>The card in each box, which is that box's child.</summary>
    public SceneObject[] Numbers { get; }

    public static Sprite Card(int number, Hue hue, float size = BoxSize) =>
        Cards.Blank(hue).With(number).Fitted(size, size);

    public static Line DragTo(int number, int box) =>
        new(
            $"Drag the number {English(number)} to the {BoxNames[box].English}.",
            $"Arrastra el {Spanish(number)} a la {BoxNames[box].Spanish}."
        );

    /// <summary>One entry for each box, for an option that belongs in some of them.</summary>
    /// <param name="section">From a box, the time of what plays after a drop on it.</param>
    public TargetObjData[] Targets(SceneObject[] zones, Func<int, bool> belongsIn, Func<int, double>? section = null) =>
        [
            .. zones.Select(
                (zone, box) =>
                    new TargetObjData
                    {
                        targetObject = zone,
                        isCorrectTarget = belongsIn(box),
                        spriteObject = Numbers[box],
                        targetObjIntTime = section?.Invoke(box) ?? 0,
                    }
            ),
        ];
}
