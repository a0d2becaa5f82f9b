/*
 * Asks how many tiles are laid out in rows, and takes a numeral as the answer. The tile is chosen
 * first, because the question, the explanation and the picture are all made from it and so name
 * the same shape.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child counts the tiles of a picture: by turns squares and triangles.</summary>
public sealed class CountTheTiles(int level) : Lesson(Strand.Geometry, level)
{
    public override int Months => ByLevel(51, 55, 58, 62);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1), new FlatShapes(level: 1)];
    public override Line Title => new("Pictures made of shapes", "Dibujos hechos de figuras");

    public override Line Invitation =>
        new("Small shapes can make a big one!", "¡Con figuras pequeñas se hace una grande!");

    private int Most => ByLevel(6, 8, 9, 10);

    protected override Round MakeRound(Dealer dealer)
    {
        // Even rounds use squares and odd rounds triangles.
        var tile = (dealer.Index % 2 == 0 ? Shapes.Square : Shapes.Triangle).AsThing(Hue.Orange);
        // The count starts at 2, 4, 5 or 6 by level, but wrong numerals may go down to 1, so a
        // count at the lower end still has smaller neighbours.
        var count = dealer.Rising(ByLevel(2, 4, 5, 6), Most);
        var howMany = HowManyOf(tile);
        return new()
        {
            Question = Says($"{howMany.English} make this picture?", $"¿{howMany.Spanish} forman este dibujo?"),
            Hint = new("Each piece has its own color.", "Cada pieza tiene su color."),
            Explanation = ThereAre(count, tile),
            Reminder = new("Count each piece once.", "Cuenta cada pieza una sola vez."),
            Shown = [Groups.Rows(tile, count)],
            Quantities = [new(tile, count)],
            Right = [Choices.Numeral(count)],
            Wrong = dealer.NumeralsBesides(count, 1, Most),
        };
    }
}
