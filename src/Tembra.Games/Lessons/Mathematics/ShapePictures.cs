/*
 * Draws a rocket from flat shapes and asks for its missing parts one at a time. Parts sets both
 * the order of the questions and the number of parts already coloured, so MakeRound can use a
 * single index to pick the part to ask for and to tell Rocket how much to fill in. Rocket paints
 * the body, then the parts from the front of the list in colour and the rest as gray holes.
 * RocketPart holds the wording, shape, colour and position that both methods read.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Things.Shapes;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finishes the picture of a rocket by finding the shape of each missing part.</summary>
public sealed class ShapePictures(int level) : Lesson(Strand.Geometry, level)
{
    /// <summary>In the order in which they are asked for.</summary>
    public static readonly IReadOnlyList<RocketPart> Parts =
    [
        new(new("a window", "una ventana"), Circle, Hue.Blue, new(0, 0.55f), 1.65f),
        new(new("a door", "una puerta"), Square, Hue.Orange, new(0, -1.5f), 1.8f),
        new(new("a nose", "la punta"), Triangle, Hue.Red, new(0, 2.5f), 2.2f),
    ];

    /// <summary>
    /// Candidates for the wrong answers. Circle and Triangle are also right answers, so MakeRound
    /// takes the asked shape out after Share has made its selection. Square is not listed, so it
    /// turns up solely as the answer for the door.
    /// </summary>
    private static readonly Shape[] UnlikeToAlike = [Star, Heart, Triangle, Circle, Hexagon, Trapezoid, Pentagon, Oval];

    public override int Months => ByLevel(41, 45, 49, 53);
    public override Line Title => new("Pictures made of shapes", "Dibujos hechos de figuras");
    public override Line Invitation => new("Let's find the missing shapes!", "¡Vamos a buscar las figuras que faltan!");

    /// <summary>The rocket with so many parts in place, and holes for the others.</summary>
    public static Sprite Rocket(int partsInPlace) =>
        Composed.Painted(
            $"rocket with {partsInPlace} parts",
            320,
            580,
            canvas =>
            {
                var s = new Sketch(canvas);
                // The fins and the base come before the body, which hides their inner edges: the
                // fin starts at x 70, while the body reaches -82 + 164 = 82.
                s.Bold(Forms.Curve("M70 70Q150 130 150 280L70 214Z").Paired, new Ink(Palette.Red), 8);
                s.Bold(Forms.Polygon(-46, 220, 46, 220, 60, 262, -60, 262), 0x5D6B9E, 6);
                s.Bold(Forms.Box(-82, -130, 164, 356, 10), 0xF4F6FF, 10);
                foreach (var (index, part) in Parts.Index())
                {
                    var (at, side) = (part.Place * Screen.PixelsPerUnit, part.Side * Screen.PixelsPerUnit);
                    var picture = index < partsInPlace ? part.Picture : part.Picture.Silhouette(Palette.Gray);
                    // Place counts y upwards and the canvas counts it downwards, hence the minus
                    // sign. Without it the nose, at 2.5, would land at the bottom.
                    canvas.DrawFitted(picture, Composed.Around(at.X, -at.Y, side, side));
                }
            }
        );

    protected override Round MakeRound(Dealer dealer)
    {
        // The index of the asked part equals the number of parts before it. Index 1 gives the door
        // with the window in place, and index 3 starts again with an empty rocket.
        var done = dealer.Index % Parts.Count;
        var part = Parts[done];
        var (english, spanish) = (part.Shape.English, part.Shape.Spanish);
        return new()
        {
            Question = new(
                $"The rocket needs {part.Name.English}. Which shape fits?",
                $"Al cohete le falta {part.Name.Spanish}. ¿Qué figura encaja?"
            ),
            Hint = new("Look at the shape of the hole.", "Mira la forma del hueco."),
            Explanation = Says(
                $"{english.The} makes {part.Name.English}.",
                $"Con {spanish.The} hacemos {part.Name.Spanish}."
            ),
            Reminder = Says($"The hole is {english.A}.", $"El hueco es {spanish.A}."),
            Shown = [Rocket(done)],
            Right = [Offer(part.Shape)],
            Wrong = [.. dealer.Some(Share(UnlikeToAlike).Except([part.Shape])).Select(Offer)],
        };

        // Right and wrong choices share the colour of the missing part, so that only the shape
        // tells them apart.
        Choice Offer(Shape shape) => new(shape, shape.In(part.Hue), ThatIs(shape.AsThing(part.Hue)));
    }
}

/// <param name="Place">In units from the middle of the rocket.</param>
/// <param name="Side">The size of its picture there, in units.</param>
public sealed record RocketPart(Line Name, Shape Shape, Hue Hue, Vector2 Place, float Side)
{
    public Sprite Picture => Shape.In(Hue);

    /// <summary>Its place while it is missing: dark, with a bright rim.</summary>
    public Sprite Hole =>
        Mounting.Compose(Picture.Silhouette(Palette.Yellow), Picture.Silhouette(), scale: 0.86f, Vector2.Zero);
}
