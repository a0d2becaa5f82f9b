/*
 * Builds a row of eight gems by repeating a short unit, hides the last two and asks for them.
 * MakeRound assigns gems to the letters of a unit, lays out the row, then cuts it into the part
 * shown and the right answers. Each Gem draws its own picture and carries the choice used both in
 * the row and among the answers.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds the last two gems of a pattern. The right answers come in the order of the gaps.</summary>
public sealed class GemPatterns(int level) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// With this length and the units below, the last two places always hold A and B: places 6 and
    /// 7 are the first two of ABB and ABC, and a full AB. A length of 9 would end ABB on two equal
    /// gems.
    /// </summary>
    private const int Length = 8;
    private const int Gaps = 2;

    /// <summary>
    /// Units use at most three letters, and the fourth gem is there to be a wrong choice. Names
    /// must differ, as the English one is the value of a gem's choice.
    /// </summary>
    private static readonly Gem[] Gems =
    [
        new(new("rhombus", "rombo"), Paints.Cherry, Polygon(0, -60, 50, 0, 0, 60, -50, 0)),
        new(new("circle", "círculo"), Paints.Cobalt, Disc(0, 0, 52)),
        new(new("square", "cuadrado"), Paints.Leaves, Box(-47, -47, 94, 94, 8)),
        new(new("triangle", "triángulo"), Paints.Lilac, Polygon(0, -54, 57, 48, -57, 48)),
    ];

    public override int Months => ByLevel(56, 56, 59, 63);
    public override IReadOnlyList<Lesson> After => [new Patterns(level: 3)];
    public override Line Title => new("Finishing a pattern of gems", "Completar un patrón de gemas");
    public override Line Invitation => new("Let's finish some patterns!", "¡Vamos a completar patrones!");

    /// <summary>Each ends on two different gems.</summary>
    private string[] Units => ByLevel<string[]>(["AB"], ["AB", "ABB"], ["AB", "ABB", "ABC"], ["ABB", "ABC"]);

    protected override Round MakeRound(Dealer dealer)
    {
        var first = dealer.Fresh(Gems);
        // A gem's position is its letter: the first is A, and the shuffled rest are B, C and D.
        List<Gem> gems = [first, .. dealer.Shuffled(Gems.Except([first]))];
        // Units get longer as the lesson advances. With three units, a progress of 0.5 gives index
        // 1, ABB. The limit matters at a progress of 1, which would give index 3, past the end.
        var letters = Units[Math.Min((int)(dealer.Progress * Units.Length), Units.Length - 1)];
        Gem[] unit = [.. letters.Select(letter => gems[letter - 'A'])];
        Gem[] row = [.. Enumerable.Range(0, Length).Select(place => unit[place % unit.Length])];
        // This names a single unit, such as "rhombus, circle.", and the reminder says it twice so
        // that the repetition is heard.
        var chant = Says(
            string.Join(", ", unit.Select(gem => gem.Name.English)) + ".",
            string.Join(", ", unit.Select(gem => gem.Name.Spanish)) + "."
        );
        return new()
        {
            Question = new("Look at the pattern. Which two gems come next?", "Mira el patrón. ¿Qué dos gemas siguen?"),
            Hint = new("Say the pattern out loud.", "Di el patrón en voz alta."),
            Explanation = chant + new Line("The pattern repeats.", "El patrón se repite."),
            Reminder = new Line("Listen.", "Escucha.") + chant + chant,
            Shown = [.. row[..^Gaps].Select(gem => gem.Choice.Picture), .. Enumerable.Repeat(Choices.Gap, Gaps)],
            Right = [.. row[^Gaps..].Select(gem => gem.Choice)],
            Wrong = [.. gems.Except(row[^Gaps..]).Select(gem => gem.Choice)],
        };
    }

    private sealed record Gem(Line Name, Ink Ink, Form Cut)
    {
        /// <summary>
        /// Made once with the gem, so every place that shows the gem shares one choice and one
        /// picture.
        /// </summary>
        public Choice Choice { get; } =
            new(
                Name.English,
                Composed.Drawn(
                    $"{Name.English} gem",
                    130,
                    130,
                    s =>
                    {
                        s.Bold(Cut, Ink, 6);
                        // The smaller, lighter copy of the cut gives the gem an inner facet. The
                        // scale ends with this statement, so the sparkle after it is drawn at full
                        // size.
                        using (s.At(0, 0, 0.55f))
                            s.Flat(Cut, Ink.Light(0.45f));
                        s.Flat(Star(-12, -12, 13, 4), Ink.White);
                    }
                ),
                Says($"That is a {Name.English}.", $"Es un {Name.Spanish}.")
            );
    }
}
