/*
 * Sets up a row of eight places that the child fills with treasures in a repeating pattern.
 * RowLesson does the work of the round, and this class supplies its length, pieces, pattern units
 * and wording.
 */
namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child invents a pattern of treasures. The right answer is one example of many.</summary>
public sealed class MakeAPattern(int level) : RowLesson(level, Length)
{
    public const int Length = 8;

    public override int Months => ByLevel(53, 58, 62, 66);
    public override IReadOnlyList<Lesson> After => [new Patterns(level: 2)];
    public override Line Title => new("Making up a pattern", "Inventar un patrón");

    /// <summary>
    /// The list is made at the first read and then kept, so later reads of this lesson get the same
    /// one.
    /// </summary>
    public override IReadOnlyList<Thing> Pieces =>
        field ??= [Pictures.Gem, Pictures.Coin, Pictures.Crown, Pictures.Ring, Pictures.Key, Pictures.Starfish];

    /// <summary>
    /// A unit need not fit the row evenly: AB fills eight places four times, while ABC fills them
    /// twice with two places left over.
    /// </summary>
    protected override string[] Units => Level == 1 ? ["AB"] : ["AB", "AAB", "ABC", "AABB", "ABC"];
    protected override Line Question => new("Make a pattern with the treasures.", "Haz un patrón con los tesoros.");
    protected override Line Hint => new("A pattern repeats again and again.", "Un patrón se repite una y otra vez.");

    /// <summary>
    /// The chant goes unused, because it would name one pattern and the child may have made
    /// another.
    /// </summary>
    protected override Line Explain(Line chant) => new("Your pattern repeats.", "Tu patrón se repite.");
}
