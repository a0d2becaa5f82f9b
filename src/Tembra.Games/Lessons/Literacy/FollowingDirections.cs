/*
 * Builds rounds in which the child uses two or three coloured shapes in the order they are named.
 * MakeRound draws the shapes, and their order in the parts array decides everything else: the
 * spoken directions, the quantities, and the split into one right choice and the remaining ones.
 * Directions is public and can leave out steps already followed, so the same wording serves a
 * round that is partly done.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child hears the order in which shapes are needed, two at first and later three. Its quantities are that order.
/// </summary>
public sealed class FollowingDirections(int level) : Lesson(Strand.Vocabulary, level)
{
    /// <summary>
    /// Directions pairs parts with these words by position and stops at the shorter list, so a
    /// fourth part would get no direction. Steps are skipped only after pairing, so with one of
    /// three followed the rest still begin with "next" and "then".
    /// </summary>
    private static readonly Line[] Places = [new("first", "primero"), new("next", "luego"), new("then", "después")];
    private static readonly Shape[] Parts =
    [
        Shapes.Circle,
        Shapes.Square,
        Shapes.Triangle,
        Shapes.Star,
        Shapes.Heart,
        Shapes.Rectangle,
        Shapes.Oval,
        Shapes.Rhombus,
        Shapes.Hexagon,
    ];

    public override int Months => ByLevel(46, 50, 55, 59);
    public override IReadOnlyList<Lesson> After => [new Mathematics.FlatShapes(level: 1)];
    public override Line Title => new("Following directions in order", "Seguir instrucciones en orden");
    public override Line Invitation => new("Let's do things in order!", "¡Vamos a hacer las cosas en orden!");

    /// <summary>The directions for these parts, but for those that have been followed.</summary>
    public static Line Directions(IEnumerable<Thing> parts, int followed) =>
        Line.Join(
            parts
                .Zip(
                    Places,
                    (part, place) =>
                        Says($"{place.English}, {part.English.The}.", $"{place.Spanish}, {part.Spanish.The}.")
                )
                .Skip(followed)
        );

    protected override Round MakeRound(Dealer dealer)
    {
        // The third step comes at a progress of 0.7 on the first level, 0.5 on the second and 0.2
        // on the third. On the fourth the threshold is 0.
        var count = dealer.Progress >= ByLevel(0.7, 0.5, 0.2, 0) ? 3 : 2;
        // Slicing a shuffled list gives shapes that differ from each other, provided that Share
        // leaves at least as many as count.
        var shapes = dealer.Shuffled(Share(Parts))[..count];
        // The hue moves on by one with each step: index 4 asks for hues 4, 5 and 6.
        Thing[] parts = [.. shapes.Select((shape, step) => shape.AsThing(Hue.At(dealer.Index + step)))];
        var directions = Directions(parts, followed: 0);
        return new()
        {
            Question = directions,
            Hint = new("Take one step at a time.", "Ve paso a paso."),
            Explanation = new("Every step was in the right order.", "Todos los pasos están en orden."),
            Reminder = directions,
            Quantities = [.. parts.Select(part => new Quantity(part, 1))],
            Right = [Choices.Of(parts[0])],
            Wrong = Choices.Of(parts[1..]),
        };
    }
}
