namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// A lesson in which the child lays a whole row that repeats. Its quantities are that row, piece by piece.
/// </summary>
public abstract class RowLesson(int level, int length) : Lesson(Strand.Classifying, level)
{
    public override Line Invitation => new("Let's make patterns!", "¡Vamos a hacer patrones!");

    /// <summary>What rows are made of.</summary>
    public abstract IReadOnlyList<Thing> Pieces { get; }

    /// <summary>The part that repeats, round by round, with a letter for each kind of piece.</summary>
    protected abstract string[] Units { get; }

    protected abstract Line Question { get; }
    protected abstract Line Hint { get; }

    protected sealed override Round MakeRound(Dealer dealer)
    {
        var first = dealer.Fresh(Pieces);
        List<Thing> kinds = [first, .. dealer.Shuffled(Pieces.Except([first]))];
        Thing[] unit = [.. Units[dealer.Index % Units.Length].Select(letter => kinds[letter - 'A'])];
        Thing[] row = [.. Enumerable.Range(0, length).Select(place => unit[place % unit.Length])];
        var chant = Line.Join(unit.Select(Wording.Named));
        return new()
        {
            Question = Question,
            Hint = Hint,
            Explanation = Explain(chant + chant),
            Reminder = new Line("Listen.", "Escucha.") + chant + chant,
            Quantities = [.. row.Select(piece => new Quantity(piece, 1))],
            Right = [RowOf(row, new("That is a pattern.", "Eso es un patrón."))],
            Wrong =
            [
                RowOf(
                    [.. row[..^1], kinds.First(kind => kind != row[^1])],
                    new("That breaks the pattern.", "Eso rompe el patrón.")
                ),
            ],
        };
    }

    protected virtual Line Explain(Line chant) => chant + new Line("The pattern repeats.", "El patrón se repite.");

    private static Choice RowOf(Thing[] row, Line naming) =>
        new(string.Join(' ', row.AsEnumerable()), Groups.Line([.. row.Select(piece => piece.Sprite)]), naming);
}
