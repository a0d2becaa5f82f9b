/*
 * Draws a picture graph and asks either for a row's count or for the longest or shortest row.
 * MakeRound deals the rows, hands them to HowManyIn or MostOrFewest for the question and answers,
 * and then adds the graph and quantities, which those two leave unset. Both kinds of question
 * therefore read the same rows.
 */
using Tembra.Art.Sketching;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child reads a picture graph: which row has the most or the fewest, and later how many one has.
/// </summary>
public sealed class PictureGraphs(int level, Thing? subject = null) : Lesson(Strand.Measurement, level)
{
    public override int Months => ByLevel(53, 58, 61, 65);
    public override IReadOnlyList<Lesson> After => [new MostAndFewest(level: 1)];
    public override Line Title =>
        Level <= 2
            ? new("Picture graphs: most and fewest", "Gráficas: más y menos")
            : new("Picture graphs: how many", "Gráficas: cuántos hay");
    public override Line Invitation => new("Let's read a picture graph!", "¡Vamos a leer una gráfica con dibujos!");
    /// <summary>
    /// Both the largest count and the number of columns drawn, so the graph keeps its width
    /// throughout a level. It must not be less than the number of things, or Zip would drop some.
    /// </summary>
    private int Most => ByLevel(5, 5, 6, 7);

    protected override Round MakeRound(Dealer dealer)
    {
        List<Thing> things = [dealer.Counter(subject)];
        while (things.Count < ByLevel(3, 3, 3, 4))
            things.Add(dealer.CounterBesides([.. things]));
        // The counts are shuffled distinct numbers, so no two rows tie and the most and the fewest
        // have one answer each. Zip ignores the spare ones: 4, 1, 5, 2, 3 for three things gives
        // 4, 1 and 5.
        List<(Thing Thing, int Count)> rows = [.. things.Zip(dealer.Shuffled(Enumerable.Range(1, Most)))];

        // From level 3 on, two rounds ask for a count and the third compares. Index 2 is even and
        // asks for the most, index 5 is odd and asks for the fewest.
        var asksCount = Level >= 3 && dealer.Index % 3 != 2;
        var round = asksCount
            ? HowManyIn(dealer, rows)
            : MostOrFewest(rows, wantsMost: Level == 1 || dealer.Index % 2 == 0);
        return round with
        {
            Shown = [Graph(rows, Most)],
            Quantities = [.. rows.Select(row => new Quantity(row.Thing, row.Count))],
        };
    }

    private Round HowManyIn(Dealer dealer, List<(Thing Thing, int Count)> rows)
    {
        var (thing, count) = dealer.Any(rows);
        return new()
        {
            Question = Says(
                $"{HowManyOf(thing).English} are in the graph?",
                $"¿{HowManyOf(thing).Spanish} hay en la gráfica?"
            ),
            Hint = new("Find their row, and count along it.", "Busca su fila y cuenta."),
            Explanation = ThereAre(count, thing),
            Reminder = Says($"Count only {thing.English.ThePlural}.", $"Cuenta solo {thing.Spanish.ThePlural}."),
            Right = [Choices.Numeral(count)],
            Wrong = dealer.NumeralsBesides(count, 1, Most),
        };
    }

    private static Round MostOrFewest(List<(Thing Thing, int Count)> rows, bool wantsMost)
    {
        // Negating the count sorts the largest first, so the answer is at index 0 either way.
        // Counts 4, 1 and 5 become 5, 4, 1 for the most and 1, 4, 5 for the fewest.
        var ranked = rows.OrderBy(row => wantsMost ? -row.Count : row.Count)
            .Select(row => new Choice(row.Thing, row.Thing, ThereAre(row.Count, row.Thing)))
            .ToArray();
        var (english, spanish) = wantsMost ? ("most", "más") : ("fewest", "menos");
        var hint = wantsMost
            ? new Line("Look for the longest row.", "Busca la fila más larga.")
            : new Line("Look for the shortest row.", "Busca la fila más corta.");
        return new()
        {
            Question = Says($"Look at the graph. Which has the {english}?", $"Mira la gráfica. ¿De qué hay {spanish}?"),
            Hint = hint,
            Explanation = ranked[0].Naming + Says($"That is the {english}.", $"Es la fila que tiene {spanish}."),
            Reminder = hint,
            Right = [ranked[0]],
            Wrong = ranked[1..],
        };
    }

    private static Sprite Graph(List<(Thing Thing, int Count)> rows, int columns)
    {
        // A picture of 54 in a cell of 64 leaves 5 free on each side. The margin widens the canvas
        // by 5 on each side too, which gives the outer frame's line room.
        const float Cell = 64,
            Margin = 10,
            Picture = 54;
        var (width, height) = (columns * Cell, rows.Count * Cell);
        var name = $"graph of {string.Join(", ", rows.Select(row => $"{row.Count} {row.Thing}"))} in {columns} columns";
        return Composed.Painted(
            name,
            width + Margin,
            height + Margin,
            canvas =>
            {
                var sketch = new Sketch(canvas);
                for (var row = 0; row < rows.Count; row++)
                for (var column = 0; column < columns; column++)
                {
                    // Shifts by half the size because the drawing is centred on 0: five columns
                    // are 320 wide, so their left edges run from -160 to 96.
                    var (left, top) = (column * Cell - width / 2, row * Cell - height / 2);
                    sketch.Flat(Forms.Box(left, top, Cell, Cell), row % 2 == 0 ? 0xFFFDF6 : 0xE4F4FD);
                    sketch.Edge(Forms.Box(left, top, Cell, Cell), Ink.Dusk.Light(0.6f), 2);
                    // Cells past the row's count stay empty but are still drawn, so that the
                    // lengths of the rows can be compared.
                    if (column < rows[row].Count)
                        canvas.DrawFitted(
                            rows[row].Thing,
                            Composed.Around(left + Cell / 2, top + Cell / 2, Picture, Picture)
                        );
                }
                // Comes after the cells, so that their fills and thin lines do not cover the
                // frame.
                sketch.Edge(Forms.Box(-width / 2, -height / 2, width, height, 4), Ink.Dusk, 5);
            }
        );
    }
}
