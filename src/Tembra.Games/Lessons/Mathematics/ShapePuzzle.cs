using Tembra.Art.Sketching;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A thing that is put together from flat pieces.</summary>
/// <param name="Missing">The shape that the child has to find.</param>
/// <param name="Trim">What turns the bare pieces into the thing.</param>
public sealed record ShapePuzzle(Thing Thing, Shape Missing, Line Recipe, PuzzlePiece[] Pieces, Action<Sketch> Trim)
{
    private const float Width = 440;
    private const float Height = 330;

    /// <summary>Other pieces that fill the same outline, if there are any.</summary>
    public PuzzlePiece[] OtherPieces { get; init; } = [];

    /// <summary>What those make the thing of.</summary>
    public Line OtherRecipe { get; init; } = Recipe;

    public Sprite Outline =>
        Composed.Drawn(
            $"outline of {Thing} puzzle",
            Width,
            Height,
            s =>
            {
                var forms = Array.ConvertAll(Pieces, piece => Forms.Polygon(piece.Corners));
                var (space, line) = (Ink.Dusk.Light(0.85f), Ink.Dusk.Light(0.3f));

                // What sticks out of the pieces, such as wheels, tells what it will be.
                Trim(s);

                // Where other pieces fit as well, no line tells where one ends.
                if (OtherPieces.Length > 0)
                    Array.ForEach(forms, form => s.Edge(form, line, 10));
                Array.ForEach(forms, form => s.Flat(form, space));
                if (OtherPieces.Length == 0)
                    Array.ForEach(forms, form => s.Edge(form, line, 5));
            }
        );

    public Sprite Finished => FinishedOf(Pieces, $"finished {Thing} puzzle");

    public Sprite FinishedOtherwise => FinishedOf(OtherPieces, $"{Thing} puzzle finished the other way");

    private Sprite FinishedOf(PuzzlePiece[] pieces, string name) =>
        Composed.Drawn(
            name,
            Width,
            Height,
            s =>
            {
                Array.ForEach(pieces, piece => piece.Paint(s));
                Trim(s);
            }
        );
}

/// <param name="Corners">In pixels from the puzzle's middle, with y down: x1, y1, x2, y2 …</param>
public sealed record PuzzlePiece(Hue Hue, float[] Corners)
{
    /// <summary>Its middle, in units from the puzzle's.</summary>
    public Vector2 Place => Drawn.Step(Forms.Polygon(Corners).Bounds.MidX, Forms.Polygon(Corners).Bounds.MidY);

    public Sprite Picture => Drawn.Sprite($"{Hue} piece {string.Join(' ', Corners)}", Paint).WithPivot(0.5f, 0.5f);

    public void Paint(Sketch s) => s.Bold(Forms.Polygon(Corners), new Ink(Hue.Color), 6);
}
