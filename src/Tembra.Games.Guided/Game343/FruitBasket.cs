/*
 * Builds a basket with a number tab that serves as an option, and can also paint the same
 * arrangement as one flat picture. The constructor makes the parts that stay, and Fill adds the
 * fruit of a single round under a group that shows during that round. Packed draws the same parts
 * at the same offsets, so a change to the layout in one has to be made in the other. PlaceOf sets
 * the fruit in both.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Game343;

/// <summary>
/// One of the two options: a numbered tab that carries a basket, with each round's fruit in rows of five.
/// </summary>
internal sealed class FruitBasket
{
    public const int PerRow = 5;

    private const float Cell = 0.76f;

    private static readonly Sprite Glow = Composed.Drawn(
        "basket glow",
        66,
        66,
        s => s.Bold(Forms.Disc(0, 0, 30), new Ink(Palette.Yellow), 0)
    );

    private readonly Stage stage;
    /// <summary>
    /// Parts are placed from this point in stage coordinates, even those that have Option as their
    /// parent.
    /// </summary>
    private readonly Vector2 middle;

    public FruitBasket(Stage stage, float x)
    {
        (this.stage, middle) = (stage, new Vector2(x, -0.7f));
        Option = new SceneObject("Basket with its tab", stage.Play) { Position = middle }.Hidden();
        Option.Add(new BoxCollider { Size = new(4.6f, 6.2f) });
        Option.Add(new SortingGroup { Order = 10 });
        Option.Add(new InteractionManager());
        stage.Prop(stage.Furniture.Basket(388, 306), middle, parent: Option, order: -2);
        stage.Prop(stage.Furniture.Handle(280), middle + new Vector2(0, 1.8f), parent: Option, order: -3);
        // Starts at 0, and nothing in this class changes it later; Tab is exposed so that the
        // scene can.
        Tab = stage.Prop(TabFor(0), middle - new Vector2(0, 2.35f), parent: Option, order: 2);
    }

    public SceneObject Option { get; }
    public SceneObject Tab { get; }

    public static Sprite TabFor(int count) => Cards.Blank(Hue.Green, 150, 116).With(count);

    /// <summary>A whole basket with its tab, as a single picture.</summary>
    public static Sprite Packed(Stage stage, Sprite fruit, int count) =>
        Composed
            .Painted(
                $"basket of {count} {fruit.Name}",
                440,
                560,
                canvas =>
                {
                    // Painted from back to front, in the same order as the sorting numbers in the
                    // constructor: handle, basket, fruit, tab.
                    Put(stage.Furniture.Handle(280), new Vector2(0, 1.8f));
                    Put(stage.Furniture.Basket(388, 306), Vector2.Zero);
                    for (var index = 0; index < count; index++)
                        Put(fruit, PlaceOf(index), 0.9f * Cell);
                    Put(TabFor(count), new Vector2(0, -2.35f));

                    void Put(Sprite picture, Vector2 at, float? size = null)
                    {
                        var room = size is { } side ? new Vector2(Screen.PixelsPerUnit * side) : picture.PixelSize;
                        // Finds the centre from the pivot. A pivot of (0.5, 0.5) shifts nothing,
                        // while one at the bottom edge moves the centre up by half the height. The
                        // canvas counts y downwards, hence the minus sign below.
                        var place = Screen.PixelsPerUnit * at + (new Vector2(0.5f) - picture.Pivot) * room;
                        canvas.DrawFitted(picture, Composed.Around(place.X, -place.Y, room.X, room.Y));
                    }
                }
            )
            .Resting(Posture.Floats);

    /// <summary>The fruits of one round, each with a hidden highlight.</summary>
    public SceneObject[] Fill(StagedRound round, Sprite fruit, int count)
    {
        var load = stage.DuringOnly(round, Option);
        return
        [
            .. Enumerable
                .Range(0, count)
                .Select(index =>
                {
                    // Rows fill from the bottom up, five to a row. Index 7 is column 2 of row 1,
                    // which is (0, -0.38) from the middle.
                    var at = middle + PlaceOf(index);
                    var piece = stage.Prop(fruit, at, 0.9f * Cell, load);
                    // The glow lies behind its fruit and fades with it, so no highlight stays
                    // behind when the fruit goes.
                    stage
                        .Prop(Glow, at, parent: piece, order: -1)
                        .AsHighlight()
                        .Add(new FadesWith { Leader = piece.Picture() });
                    return piece;
                }),
        ];
    }

    /// <summary>From the middle of the basket.</summary>
    private static Vector2 PlaceOf(int index) => Cell * new Vector2(index % PerRow - 2, index / PerRow - 1.5f);
}
