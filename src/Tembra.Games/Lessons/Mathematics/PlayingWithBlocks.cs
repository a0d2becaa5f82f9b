/*
 * Supplies the words and blocks for a story of five steps: a row, sorting, choosing a box, a tower
 * and a pattern. The base class gets them through Facts and runs the rounds. The steps are the
 * same whatever the level, which in this class only sets the age and is otherwise handed to the
 * base class.
 */
namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child lines blocks up, sorts them, and builds patterns of them. Each level starts at another step.
/// </summary>
public sealed class PlayingWithBlocks(int level) : FactLesson(Strand.Classifying, level)
{
    /// <summary>
    /// Shared as the explanation of both the tower and the pattern, so a change of colors here must
    /// suit both.
    /// </summary>
    private static readonly Line ByTurns = new(
        "Blue, yellow, blue, yellow. The colors take turns.",
        "Azul, amarillo, azul, amarillo. Los colores se turnan."
    );

    public override int Months => ByLevel(44, 48, 52, 56);
    public override IReadOnlyList<Lesson> After => [new ColorNames(level: 1)];
    public override Line Title => new("Sorting blocks and making patterns", "Clasificar bloques y hacer patrones");

    public override Line Invitation =>
        new("Let's sort and make patterns!", "¡Vamos a separar bloques y a hacer patrones!");

    protected override bool IsStory => true;

    /// <summary>
    /// The list is built on the first read and kept for the life of the lesson, so later reads
    /// return the same facts. Their order is the order of the story. Where a task names a single
    /// color, that block comes first: blue for the row, yellow for the box. The hints also name the
    /// marks on the blocks, a circle on blue and a star on yellow, so they must match the pictures.
    /// </summary>
    protected override IReadOnlyList<Fact> Facts =>
        field ??= [
            new(
                new("Put all the blue blocks in a row.", "Pon todos los bloques azules en fila."),
                new("The blue ones have a circle.", "Los azules tienen un círculo."),
                new("All three blocks are blue.", "Los tres bloques son azules."),
                ToyBlocks.Blue,
                ToyBlocks.Red,
                ToyBlocks.Yellow
            ),
            new(
                new("Sort the blocks by color.", "Separa los bloques por color."),
                new("Each box is for just one color.", "Cada caja es para un solo color."),
                new("Blocks of the same color go together.", "Los bloques del mismo color van juntos."),
                ToyBlocks.Blue,
                ToyBlocks.Red
            ),
            new(
                new("Which box has the yellow blocks?", "¿Qué caja tiene los bloques amarillos?"),
                new("The yellow ones have a star.", "Los amarillos tienen una estrella."),
                new("All the blocks in this box are yellow.", "Todos los bloques de esta caja son amarillos."),
                ToyBlocks.Yellow,
                ToyBlocks.Blue
            ),
            new(
                new("Build a tower just like mine.", "Construye una torre igual a la mía."),
                new("Start at the bottom, with blue.", "Empieza por abajo, con el azul."),
                ByTurns,
                ToyBlocks.Blue,
                ToyBlocks.Red
            ),
            new(
                new("Where does the blue block go in the pattern?", "¿Dónde va el bloque azul en el patrón?"),
                new("Say the colors out loud.", "Di los colores en voz alta."),
                ByTurns,
                ToyBlocks.Blue,
                ToyBlocks.Yellow
            ),
        ];
}
