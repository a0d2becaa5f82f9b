namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child covers a square of nine cells with shapes. Each right choice's value is its shape.</summary>
public sealed class FillingASquare() : Lesson(Strand.Geometry, level: 3)
{
    /// <summary>
    /// No shape is more than two cells high, and those of a board are seven cells wide at most. The first is the biggest.
    /// </summary>
    private static readonly string[] Boards =
    [
        "AAA/AAA/BBB",
        "AAB/AAB/CCC",
        "AAA/BBA/BCC",
        "AAA/BAC/BBC",
        "AAB/CAA/CDD",
    ];

    private static readonly Line Hint = new("Every square needs a crystal.", "Cada cuadro necesita un cristal.");

    public override int Months => 63;
    public override IReadOnlyList<Lesson> After => [new FillTheOutline(level: 1)];
    public override Line Title => new("Covering a square with shapes", "Cubrir un cuadrado con figuras");
    public override Line Invitation => new("Let's open them with crystals!", "¡Vamos a abrirlas con cristales!");

    protected override Round MakeRound(Dealer dealer) =>
        new()
        {
            Question = new("Fill the whole door with crystals.", "Llena toda la puerta con cristales."),
            Hint = Hint,
            Explanation = new("All the shapes fit together!", "¡Todas las figuras encajan!"),
            Reminder = Hint,
            Right =
            [
                .. Polyomino
                    .Parse(Boards[dealer.Index])
                    .Select((shape, index) => new Choice(shape, shape.Crystal(HueOf(dealer.Index, index)), Line.Empty)),
            ],
            Wrong = [],
        };

    public static Hue HueOf(int round, int shape) => Hue.At(round + shape);
}
