/*
 * Shows the outline of a larger shape and asks for the tile that covers it. MakeRound takes the
 * round's mosaic from the caller's list or, without one, from the built-in table, and draws the
 * outline, the wording and the right piece from that one mosaic. The wrong choices come from a
 * separate list of shapes.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child finds the tile that fills an outline. The right answer's value is its mosaic. Each level starts at
/// another.
/// </summary>
/// <param name="mosaics">For a game that needs just these, one for each round.</param>
public sealed class FillTheOutline(int level, IReadOnlyList<Mosaic>? mosaics = null) : Lesson(Strand.Geometry, level)
{
    public static readonly Mosaic[] Mosaics =
    [
        new(Shapes.Hexagon, Shapes.Trapezoid, Hue.Red, 2, new(-150, 0), new(-75, -130), new(75, -130), new(150, 0)),
        new(Shapes.Square, Shapes.Triangle, Hue.Orange, 2, new(-120, -120), new(120, 120), new(-120, 120)),
        new(Shapes.Hexagon, Shapes.Triangle, Hue.Green, 6, new(0, 0), new(80, 138.6f), new(-80, 138.6f)),
        new(Shapes.Star, Shapes.Rhombus, Hue.Blue, 6, new(0, 0), new(46, -79.7f), new(0, -159.4f), new(-46, -79.7f)),
    ];

    /// <summary>
    /// None of these is the tile of a built-in mosaic, so a wrong choice there cannot also fit. A
    /// new mosaic with one of them as its tile would break that.
    /// </summary>
    private static readonly Shape[] Misfits = [Shapes.Circle, Shapes.Square, Shapes.Pentagon, Shapes.Oval];

    public override int Months => ByLevel(57, 60, 64, 68);
    public override IReadOnlyList<Lesson> After => [new FittingShapes(level: 1)];
    public override Line Title => new("Filling outlines with tiles", "Llenar contornos con piezas");

    public override Line Invitation =>
        new("Small shapes can make a big one!", "¡Las figuras pequeñas forman una grande!");

    protected override Round MakeRound(Dealer dealer)
    {
        // A caller's list is read by the round's index without wrapping, so it must be long enough
        // for every round. The built-in table wraps: level 3 begins at index 2, the hexagon of
        // triangles, and its third round is back at index 0.
        var mosaic = mosaics?[dealer.Index] ?? Mosaics[(dealer.Index + Level - 1) % Mosaics.Length];
        // The whole is later left out of the misfits, so the square's mosaic offers no square as a
        // wrong choice.
        var (whole, tile) = (mosaic.Whole, mosaic.Tile);
        return new()
        {
            Question = Says(
                $"Fill {whole.English.The} with {tile.English.Plural}.",
                $"Llena {whole.Spanish.The} con {tile.Spanish.Plural}."
            ),
            Hint = new("Look at the shape of an empty space.", "Mira la forma de un espacio vacío."),
            Explanation = Says(
                $"{English(mosaic.Count)} {tile.English.Plural} make {whole.English.A}.",
                $"{Spanish(mosaic.Count)} {tile.Spanish.Plural} forman {whole.Spanish.A}."
            ),
            Reminder = Says($"Look for {tile.English.A}.", $"Busca {tile.Spanish.A}."),
            Shown = [mosaic.Outline.WithPivot(0.5f, 0.5f)],
            Right = [new(mosaic, mosaic.Piece.WithPivot(0.5f, 0.5f), ThatIs(tile.AsThing(mosaic.Hue)))],
            Wrong = Choices.Of(
                dealer.Some(Misfits.Except([whole])).Select(shape => shape.AsThing(dealer.Any(Hue.Bright)))
            ),
        };
    }
}
