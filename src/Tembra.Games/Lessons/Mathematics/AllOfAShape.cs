/*
 * Asks for one shape in several colours and turns among other shapes. The level decides how many
 * shapes are known, and both the wanted shape and the wrong ones come from those. Practice leaves
 * early with a round from ShapeFacts.Find and adds the shape in gray as a model.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds every shape of one kind, whatever its colour and however it is turned.</summary>
/// <param name="oneAtATime">For practice: the shape is shown, and there is only one to find.</param>
public sealed class AllOfAShape(int level, bool oneAtATime = false) : Lesson(Strand.Geometry, level)
{
    /// <summary>
    /// There is one right choice for each turn, so a longer list here means more to find and needs
    /// more hues.
    /// </summary>
    private static readonly int[] Turns = [0, 25, 90];

    /// <summary>
    /// The order matters, since a level knows only the first 5, 6, 7 or 8: the oval first appears
    /// at level 2, the trapezoid at level 4.
    /// </summary>
    private static readonly Shape[] EasyToHard =
    [
        Shapes.Circle,
        Shapes.Triangle,
        Shapes.Square,
        Shapes.Rectangle,
        Shapes.Hexagon,
        Shapes.Oval,
        Shapes.Pentagon,
        Shapes.Trapezoid,
    ];

    public override int Months => ByLevel(46, 51, 56, 61);
    public override IReadOnlyList<Lesson> After => [new FlatShapes(level: 1)];
    public override Line Title => new("All of one shape", "Todas las figuras iguales");
    public override Line Invitation =>
        oneAtATime
            ? new("Let's find some shapes!", "¡Vamos a buscar figuras!")
            : new("Let's sort some shapes!", "¡Vamos a separar figuras!");

    protected override Round MakeRound(Dealer dealer)
    {
        var known = EasyToHard[..ByLevel(5, 6, 7, 8)];
        var (shape, hues) = (dealer.Rising(known), dealer.Shuffled(Hue.Bright));
        if (oneAtATime)
            return ShapeFacts.Find(dealer, shape, known, dealer.Any(Turns)) with { Shown = [shape.In(Hue.Gray)] };

        // Wrong choices take their hues from the second one on, so they share colours with the
        // right ones, and colour alone does not tell them apart.
        var others = dealer.Some(known.Besides(shape));
        return new()
        {
            Question = Says($"Find all {shape.English.ThePlural}.", $"Busca todos {shape.Spanish.ThePlural}."),
            Hint = ShapeFacts.Describe(shape),
            Explanation = Says($"These are all {shape.English.Plural}.", $"Todos estos son {shape.Spanish.Plural}."),
            Reminder = ShapeFacts.Describe(shape),
            Right = [.. Turns.Select((degrees, i) => ShapeFacts.Choice(shape, hues[i], degrees))],
            Wrong = [.. others.Select((other, i) => ShapeFacts.Choice(other, hues[i + 1], dealer.Any(Turns)))],
        };
    }
}
