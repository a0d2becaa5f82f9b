/*
 * Asks which place comes just after or just before another on a map of five stops joined by
 * arrows. A round picks two neighbouring stops, decides which of them to name, and makes the other
 * the answer. The order of the stop arrays is the order of the trail: the questions, the positions
 * and the arrows all follow from it. Map draws the stops and has Arrow join each one to the stop
 * before it.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Art.Things.Pictures;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Literacy;

/// <summary>
/// The child follows the arrows on a map and tells what comes after a place, and from the third level also what
/// comes before it. The second round has a map of its own.
/// </summary>
public sealed class ReadingAMap(int level) : Lesson(Strand.Vocabulary, level)
{
    /// <summary>
    /// Whole numbers, so halves are taken by integer division; 740 and 290 are even and lose
    /// nothing.
    /// </summary>
    private const int Width = 740;
    private const int Height = 290;
    private const float StopSize = 104;

    /// <summary>
    /// PlaceOf is centred for five stops, so a longer or shorter trail would need other spacing.
    /// </summary>
    private static readonly Thing[] Island = [Tent, Pond, Volcano, Cave, TreasureChest];
    private static readonly Thing[] Shore = [Boat, PalmTree, Hut, Mountain, Castle];

    /// <summary>What a map is drawn on.</summary>
    public static Sprite Paper { get; } =
        Composed.Drawn(
            "map paper",
            Width,
            Height,
            s =>
            {
                s.Bold(Box(12 - Width / 2, 12 - Height / 2, Width - 24, Height - 24, 8), 0xF8E7BC);
                s.Bold(Box(Width / 2 - 30, 4 - Height / 2, 26, Height - 8, 12).Paired, 0xE2BE7C);
            }
        );

    public override int Months => ByLevel(57, 59, 61, 65);
    public override IReadOnlyList<Lesson> After => [new WorldAndSelf.FirstNextLast(level: 1)];
    public override Line Title => new("Following a map", "Seguir un mapa");
    public override Line Invitation => new("Let's follow the map!", "¡Vamos a seguir el mapa!");

    protected override Round MakeRound(Dealer dealer)
    {
        var stops = dealer.Index == 1 ? Shore : Island;
        // Pairs each stop with the next, which gives four pairs from five stops: tent and pond,
        // pond and volcano, and so on. The last stop is never a "from", so there is always an
        // answer.
        var (from, to) = dealer.Rising(stops.Zip(stops.Skip(1)));
        // From level 3, rounds with an odd index ask backwards; the others ask forwards.
        var asksBefore = Level >= 3 && dealer.Index % 2 == 1;
        // For pond and volcano, asking "after" names the pond and wants the volcano; asking
        // "before" names the volcano and wants the pond.
        var (named, right) = asksBefore ? (to, from) : (from, to);
        // Spanish contracts "de el" to "del", so "después de el volcán" becomes "después del
        // volcán". Feminine names with "la" are left alone.
        var spanish = $"{(asksBefore ? "antes" : "después")} de {named.Spanish.The}".Replace(" de el ", " del ");
        var english = $"{(asksBefore ? "before" : "after")} {named.English.The}";
        // Serves as both hint and reminder. It names only the place already in the question, so it
        // does not give away the answer.
        var hint = Says(
            $"Find {named.English.The}, and look at the arrows.",
            $"Busca {named.Spanish.The} y mira las flechas."
        );
        return new()
        {
            Question = Says($"What comes right {english}?", $"¿Qué viene justo {spanish}?"),
            Hint = hint,
            Explanation = Says($"{right.English.The} comes {english}.", $"{right.Spanish.The} viene {spanish}."),
            Reminder = hint,
            Shown = [Map(stops)],
            Right = [Choices.Of(right)],
            Wrong = Choices.Of(dealer.Some(stops.Except([from, to]))),
        };
    }

    /// <summary>The trail zigzags from left to right.</summary>
    private static Vector2 PlaceOf(int stop) => new(140 * (stop - 2), stop % 2 == 0 ? 62 : -62);

    private static Sprite Map(Thing[] stops) =>
        Composed.Painted(
            $"map of {string.Join(", ", stops.Select(stop => stop.English.Name))}",
            Width,
            Height,
            canvas =>
            {
                var sketch = new Sketch(canvas);
                foreach (var (index, stop) in stops.Index())
                {
                    // Each stop after the first also draws the arrow that leads to it, so five
                    // stops get four arrows.
                    var at = PlaceOf(index);
                    canvas.DrawFitted(stop, Composed.Around(at.X, at.Y, StopSize, StopSize));
                    if (index > 0)
                        Arrow(sketch, PlaceOf(index - 1), at);
                }
            }
        );

    private static void Arrow(Sketch sketch, Vector2 from, Vector2 to)
    {
        // The arrow is drawn flat, pointing right around zero, then moved to the midpoint and
        // turned. From (-280, 62) to (-140, -62) the way is (140, -124), a turn of about -41.5
        // degrees.
        var (middle, way) = ((from + to) / 2, to - from);
        using (sketch.At(middle.X, middle.Y, degrees: float.RadiansToDegrees(MathF.Atan2(way.Y, way.X))))
            sketch.Line("M-24 0H22M8-13L23 0L8 13", new Ink(Palette.Red), 8);
    }
}
