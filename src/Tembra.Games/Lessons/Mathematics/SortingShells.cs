/*
 * Compares a row of three equal shells with a row that has a stranger in the middle. MakeRound
 * picks the feature for the round and makes two shells that differ in that feature alone, then
 * builds the shown pair and both rows from them. Scallop and Spiral draw the shells through Shell,
 * which gives them a common frame.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child keeps two sorts of shell apart: by colour, kind, size and, from the second level, markings in turn. One of
/// each sort is shown.
/// </summary>
public sealed class SortingShells(int level) : Lesson(Strand.Classifying, level)
{
    private const float Small = 0.6f;

    public override int Months => ByLevel(46, 48, 52, 56);
    public override IReadOnlyList<Lesson> After => [new ColorNames(level: 1), new BigAndSmall(level: 1)];
    public override Line Title => new("Sorting by one feature", "Clasificar por una característica");
    public override Line Invitation => new("Let's sort them out!", "¡Vamos a separarlas!");

    protected override Round MakeRound(Dealer dealer)
    {
        var (hue, other) = (dealer.Fresh(Hue.Bright), dealer.Fresh(Hue.Bright));
        // Level 1 goes through colour, shape and size; the others add pattern, and each level
        // starts one feature later. At level 2, index 0 gives (0 + 1) % 4 = 1, shape, and index 3
        // comes round to colour. The hue stays the same in every case but colour.
        var (feature, one, two) = ((dealer.Index + Level - 1) % (Level == 1 ? 3 : 4)) switch
        {
            0 => (new Line("color", "el mismo color"), Scallop(hue), Scallop(other)),
            1 => (new Line("shape", "la misma forma"), Scallop(hue), Spiral(hue)),
            2 => (new Line("size", "el mismo tamaño"), Scallop(hue), Scallop(hue, Small)),
            _ => (new Line("pattern", "el mismo dibujo"), Scallop(hue), Scallop(hue, isSpotted: true)),
        };
        var sorted = Says($"They are sorted by {feature.English}.", $"Las que tienen {feature.Spanish} están juntas.");
        return new()
        {
            Question = Says(
                $"Sort the shells by {feature.English}.",
                $"Junta las conchas de mar que tienen {feature.Spanish}."
            ),
            Hint = new("Shells that look alike go together.", "Las conchas de mar iguales van juntas."),
            Explanation = sorted,
            Reminder = new("Move the one that looks different.", "Mueve la que es diferente."),
            Shown = [one, two],
            Right = [new("sorted", Groups.Line(one, one, one), sorted)],
            Wrong =
            [
                new(
                    "mixed",
                    Groups.Line(one, two, one),
                    new("Some shells are mixed up.", "Hay conchas de mar mezcladas.")
                ),
            ],
        };
    }

    /// <summary>
    /// The name carries hue, size and markings, so that no two variants share one. Invariant
    /// formatting writes 0.6 with a point whatever the device's language.
    /// </summary>
    public static Sprite Scallop(Hue hue, float size = 1, bool isSpotted = false) =>
        Shell(
            FormattableString.Invariant($"{hue} scallop {size} {isSpotted}"),
            s =>
            {
                // Scales everything drawn below, up to the end of the lambda. The frame keeps its
                // size, so a small scallop really looks smaller beside a full one.
                using var _ = s.At(0, 0, size);
                var ink = new Ink(hue.Color);
                s.Bold(Box(-20, 30, 40, 18, 5), ink.Dark(0.1f), 2);
                s.Bold(
                    Polygon(0, 44, -44, 6, 44, 6)
                        + Puffs(-36, -4, 17, -21, -24, 18, 0, -31, 18, 21, -24, 18, 36, -4, 17, 0, 0, 30),
                    ink,
                    5
                );
                // Spots replace the ribs rather than adding to them, so the pattern differs while
                // outline and colour stay the same.
                if (isSpotted)
                    s.Flat(
                        Puffs(-33, -5, 7, -17, -26, 7, 17, -26, 7, 33, -5, 7, 0, -8, 8, -13, 14, 6, 13, 14, 6),
                        Ink.White
                    );
                else
                    s.Line("M0 38L-30-14M0 38L-11-30M0 38L11-30M0 38L30-14", ink.Dark(0.45f), 3);
            }
        );

    /// <summary>
    /// Takes no size or markings, because it stands in for a scallop of the same hue in the shape
    /// round alone.
    /// </summary>
    public static Sprite Spiral(Hue hue) =>
        Shell(
            $"{hue} spiral shell",
            s =>
            {
                var ink = new Ink(hue.Color);
                s.Bold(Polygon(0, -52, 31, 18, -31, 18) + Oval(0, 22, 34, 27), ink, 5);
                s.Line("M-10-28L13-22M-19-8L23 0M-29 12L0 17", ink.Dark(0.45f), 3);
                s.Flat(Oval(12, 28, 13, 12), Ink.White.Alpha(0.8f));
            }
        );

    /// <summary>
    /// Coordinates run from the middle, so drawings have to stay within 58 either way; the spiral's
    /// tip reaches -52.
    /// </summary>
    private static Sprite Shell(string name, Action<Sketch> draw) => Composed.Drawn($"sorted {name}", 116, 116, draw);
}
