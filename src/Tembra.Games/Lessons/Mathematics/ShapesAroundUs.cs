/*
 * Pairs everyday things with their shapes and asks for the shape of one of them. Levels 1 and 2
 * draw from the table of flat things, levels 3 and 4 from the table of solids, and the slices
 * taken in MakeRound decide which entries a level can ask for. The wrong answers come from a wider
 * set than the slice, and Formed draws right and wrong ones alike.
 */
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child tells the shape of an everyday thing: flat ones at first, then solids.</summary>
public sealed class ShapesAroundUs(int level) : Lesson(Strand.Geometry, level)
{
    /// <summary>
    /// The order matters, because levels take slices by position: level 1 uses the first six
    /// entries and level 2 skips the first two. Window is the one square, so at level 2 a square
    /// can only be a wrong answer.
    /// </summary>
    private static readonly (Thing Thing, Shape Shape)[] Flat =
    [
        (Cookie, Shapes.Circle),
        (Window, Shapes.Square),
        (ShapeHunt.PizzaSlice, Shapes.Triangle),
        (Door, Shapes.Rectangle),
        (Coin, Shapes.Circle),
        (Starfish, Shapes.Star),
        (Envelope, Shapes.Rectangle),
        (Mirror, Shapes.Oval),
        (Pictures.Button, Shapes.Circle),
    ];

    /// <summary>
    /// Sliced like Flat. Brick comes last and is the one prism, so a prism is the right answer at
    /// level 4 alone.
    /// </summary>
    private static readonly (Thing Thing, Shape Shape)[] Solid =
    [
        (Ball, Shapes.Sphere),
        (Block, Shapes.Cube),
        (Can, Shapes.Cylinder),
        (Carrot, Shapes.Cone),
        (Die, Shapes.Cube),
        (Drum, Shapes.Cylinder),
        (Globe, Shapes.Sphere),
        (Pictures.Log, Shapes.Cylinder),
        (Brick, Shapes.Prism),
    ];

    /// <summary>
    /// These things turn the shapes in Long by 90 degrees, in wrong choices too. For the mirror
    /// both the oval and the rectangle stand up; for the envelope the rectangle stays at 0.
    /// </summary>
    private static readonly Thing[] Upright = [Door, Mirror];
    private static readonly Shape[] Long = [Shapes.Rectangle, Shapes.Oval];

    /// <summary>Who is asked whether they are round thinks of a ball.</summary>
    private static readonly Shape[] PartlyRound = [Shapes.Cylinder, Shapes.Cone];

    public override int Months => ByLevel(48, 51, 60, 63);
    public override IReadOnlyList<Lesson> After => [new FlatShapes(level: 1)];
    public override Line Title =>
        Level <= 2
            ? new("Shapes around us", "Figuras a nuestro alrededor")
            : new("Solids around us", "Cuerpos a nuestro alrededor");
    public override Line Invitation => new("Shapes are all around us!", "¡Hay figuras por todas partes!");

    protected override Round MakeRound(Dealer dealer)
    {
        var (thing, shape) = dealer.Rising(ByLevel(Flat[..6], Flat[2..], Solid[..6], Solid[2..]));
        // Shapes.Solid is the list of shapes, not the table of pairs above. The right shape and
        // whatever ShapeFacts.AlsoTrueOf gives for it are removed before the wrong answers are
        // drawn.
        var among = Level <= 2 ? Flat.Select(pair => pair.Shape).Distinct() : Shapes.Solid;
        var hue = dealer.Any(Hue.Bright);
        // Also serves as the hint for cylinders and cones, where asking about round or corners
        // would mislead.
        var reminder = Says($"Look closely at {thing.English.The}.", $"Mira bien {thing.Spanish.The}.");
        return new()
        {
            Question = Says($"What shape is {thing.English.The}?", $"¿Qué forma tiene {thing.Spanish.The}?"),
            Hint = PartlyRound.Contains(shape)
                ? reminder
                : new("Is it round, or does it have corners?", "¿Tiene curvas, o tiene esquinas?"),
            Explanation = Says(
                $"{thing.English.The} is shaped like {shape.English.A}.",
                $"{thing.Spanish.The} tiene forma de {shape.Spanish}."
            ),
            Reminder = reminder,
            Shown = [thing],
            Right = [Formed(shape)],
            Wrong = [.. dealer.Some(among.Besides(shape).Except(ShapeFacts.AlsoTrueOf(shape))).Select(Formed)],
        };

        // What is longer one way stands as the thing does.
        Choice Formed(Shape form) =>
            ShapeFacts.Choice(form, hue, Upright.Contains(thing) && Long.Contains(form) ? 90 : 0);
    }
}
