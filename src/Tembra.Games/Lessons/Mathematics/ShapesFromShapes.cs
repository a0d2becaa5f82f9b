/*
 * Shows a single tile beside a fan of the same tiles and asks how many the fan holds. MakeRound
 * alternates the tile by the round's index and picks a count within the level's limits; Fan then
 * draws both pictures, the single tile being a fan of one. The geometry rests on each tile having
 * a 60 degree corner at the shared point, so that six of them close the circle.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child sees one tile, a triangle or a rhombus by turns, and tells how many of them make a larger shape.
/// </summary>
public sealed class ShapesFromShapes(int level) : Lesson(Strand.Geometry, level)
{
    private const int FullCircle = 6;
    private const float Side = 100;

    public override int Months => ByLevel(57, 60, 64, 68);
    public override IReadOnlyList<Lesson> After => [new FillTheOutline(level: 1)];
    public override Line Title => new($"Shapes made of up to {Most} tiles", $"Figuras de hasta {Most} piezas");
    public override Line Invitation =>
        new("Small shapes can make a big one!", "¡Las figuras pequeñas forman una grande!");
    /// <summary>
    /// Upper limit of the count, which also appears in the title. The numerals offered as wrong
    /// answers may go one higher.
    /// </summary>
    private int Most => ByLevel(4, 5, FullCircle, FullCircle);

    protected override Round MakeRound(Dealer dealer)
    {
        var (tile, hue) = dealer.Index % 2 == 0 ? (Shapes.Triangle, Hue.Green) : (Shapes.Rhombus, Hue.Blue);

        // Five rhombuses would look like a star that somebody forgot to finish.
        var count = dealer.Rising(
            Enumerable
                .Range(1, Most)
                .Where(count => count >= ByLevel(2, 2, 3, 4) && (tile != Shapes.Rhombus || count != FullCircle - 1))
        );
        var (english, spanish) = (tile.English.Plural, tile.Spanish.Plural);
        return new()
        {
            Question = Says($"How many {english} make the big shape?", $"¿Cuántos {spanish} forman la figura grande?"),
            Hint = new(
                "Go around the big shape, and count its tiles.",
                "Cuenta una por una las piezas de la figura grande."
            ),
            Explanation = Says($"{English(count)} {english} make the big shape.", $"Son {Spanish(count)} {spanish}."),
            Reminder = new("Count each tile just once.", "Cuenta cada pieza una sola vez."),
            Shown = [Fan(tile, hue, 1), Fan(tile, hue, count)],
            Right = [Choices.Numeral(count)],
            Wrong = dealer.NumeralsBesides(count, 1, Most + 1),
        };
    }

    /// <summary>Tiles laid edge to edge around one point.</summary>
    private static Sprite Fan(Shape tile, Hue hue, int count) =>
        Drawn
            .Sprite(
                $"fan of {count} {hue} {tile}",
                s =>
                {
                    // Height of an equilateral triangle with side 100, about 86.6. The rhombus is
                    // two such triangles base to base, so its far corner lies twice as deep.
                    var height = Side * MathF.Sqrt(3) / 2;
                    var outline =
                        tile == Shapes.Triangle
                            ? Forms.Polygon(0, 0, Side / 2, height, -Side / 2, height)
                            : Forms.Polygon(0, 0, Side / 2, height, 0, 2 * height, -Side / 2, height);
                    for (var place = 0; place < count; place++)
                    {
                        // Centres the fan on the tile's own direction: three tiles stand at -60, 0
                        // and 60 degrees, four at -90, -30, 30 and 90. Dividing by 2f keeps the
                        // half steps that even counts need. The turn ends with each pass, so that
                        // turns do not add up.
                        using var _ = s.At(0, 0, degrees: (place - (count - 1) / 2f) * 360 / FullCircle);
                        // Every second tile is lighter, so neighbours can be told apart. In a full
                        // circle of six this still holds where the last tile meets the first.
                        s.Flat(outline, new Ink(hue.Color).Light(place % 2 * 0.25f));
                        s.Edge(outline, Ink.Dusk, 5);
                    }
                }
            )
            .WithPivot(0.5f, 0.5f);
}
