/*
 * Supplies questions about how much juice a beaker holds, and one about sorting by colour, as a
 * list of facts. It has no round-making of its own: the class it extends works from the facts, the
 * titles and the ages given here. Each fact carries its question, a hint and an explanation,
 * followed by the beakers it is about.
 */
namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells how full a beaker is, and sorts juice by colour. Each level starts at another.</summary>
public sealed class FullAndEmpty(int level) : FactLesson(Strand.Measurement, level)
{
    public override int Months => ByLevel(45, 49, 53, 57);
    public override Line Title => new("Full and empty", "Lleno y vacío");

    public override Line Invitation => new("Let's see what is in these cups!", "¡Vamos a ver qué tienen estos vasos!");

    protected override bool IsStory => true;

    /// <summary>
    /// The list is built on the first read and kept for the life of the lesson, so later reads
    /// return the same facts. In the questions that ask for one cup, the beaker that answers comes
    /// first and the others follow, so their order must not change. The question about the least
    /// leaves out the empty beaker, which would hold even less than the low one.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("Which cup is full?", "¿Qué vaso está lleno?"),
                new("It has no room for more.", "No le cabe nada más."),
                new("This one is full to the top.", "Este está lleno hasta arriba."),
                Beakers.Full,
                Beakers.Empty,
                Beakers.Low
            ),
            new(
                new("Sort the juice by color.", "Separa los jugos por color."),
                new("Each shelf is for just one color.", "Cada estante es para un solo color."),
                new("Juice of the same color goes together.", "Los jugos del mismo color van juntos."),
                Beakers.Purple,
                Beakers.Green
            ),
            new(
                new("Which cup is empty?", "¿Qué vaso está vacío?"),
                new("Look for one with nothing in it.", "Busca uno que no tenga nada."),
                new("Empty means that there is nothing in it.", "Vacío quiere decir que no tiene nada."),
                Beakers.Empty,
                Beakers.Full,
                Beakers.Low,
                Beakers.Half
            ),
            new(
                new("Which cup has the least?", "¿Qué vaso tiene menos?"),
                new("Look for the one with just a little juice.", "Mira hasta dónde llega el jugo."),
                new("This one has just a little.", "Este tiene solo un poquito."),
                Beakers.Low,
                Beakers.Full,
                Beakers.Half
            ),
            new(
                new("Which cup is half full?", "¿Qué vaso está medio lleno?"),
                new("The juice comes up to the middle.", "El jugo llega hasta la mitad."),
                new("This one is filled up to the middle.", "Este está lleno hasta la mitad."),
                Beakers.Half,
                Beakers.Full,
                Beakers.Low,
                Beakers.Empty
            ),
        ];
}
