/*
 * Shows two blobs of paint and asks which colour they make together. MakeRound takes one row of
 * Mixtures by level and index, draws its two paints with Blob and offers the mixed colours as
 * choices through Paint. The wrong answers are the results of the other rows, so a new mixture
 * also adds a new wrong answer to the rest.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.WorldAndSelf;

/// <summary>The child finds the colour that two paints make. Each level starts at another pair.</summary>
public sealed class MixingColors(int level) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// No colour is both a paint and a result here. That keeps a wrong choice from looking like one
    /// of the two paints on show. Each result also appears once, so a pair has one right answer.
    /// </summary>
    private static readonly (Hue First, Hue Second, Hue Mixed)[] Mixtures =
    [
        (Hue.Red, Hue.White, Hue.Pink),
        (Hue.Black, Hue.White, Hue.Gray),
        (Hue.Red, Hue.Yellow, Hue.Orange),
        (Hue.Blue, Hue.Yellow, Hue.Green),
        (Hue.Red, Hue.Blue, Hue.Purple),
    ];

    public override int Months => ByLevel(55, 59, 63, 67);
    public override IReadOnlyList<Lesson> After => [new Mathematics.ColorNames(level: 2)];
    public override Line Title => new("Mixing colors", "Mezclar colores");
    public override Line Invitation => new("Let's mix new colors!", "¡Vamos a mezclar colores!");

    /// <summary>
    /// The hue goes into the name as well as the ink, so blobs of different colours have different
    /// names. Both the paints in the question and the choices are drawn here, which keeps them
    /// alike in shape.
    /// </summary>
    public static Sprite Blob(Hue hue) =>
        Composed.Drawn(
            $"blob of {hue} paint",
            Thing.Size,
            Thing.Size,
            s =>
            {
                s.Bold(
                    Puffs(0, 0, 40, -32, -22, 22, 30, -28, 19, 38, 16, 20, 2, 38, 19, -36, 24, 18),
                    new Ink(hue.Color),
                    5
                );
                // The pale, half-clear shine must come after the body, which would otherwise be
                // painted over it.
                s.Flat(Oval(-14, -18, 13, 7).Turned(-30), Ink.White.Alpha(0.45f));
            }
        );

    protected override Round MakeRound(Dealer dealer)
    {
        // Level 4 with index 2 gives (3 + 2) % 5 = 0, so the round goes back to red and white.
        var (first, second, mixed) = Mixtures[(Level - 1 + dealer.Index) % Mixtures.Length];
        // Except takes the right colour out before the dealer picks. For red and blue, purple goes
        // and pink, gray, orange and green are left to choose from.
        return new()
        {
            Question =
                Says($"We mix {first.English} and {second.English}.", $"Mezclamos {first.Spanish} y {second.Spanish}.")
                + new Line("What color do they make?", "¿Qué color forman?"),
            Hint = new("The new color is a little like both of them.", "El color nuevo se parece un poco a los dos."),
            Explanation = Says(
                $"{first.English} and {second.English} make {mixed.English}.",
                $"{first.Spanish} y {second.Spanish} forman {mixed.Spanish}."
            ),
            Reminder = new("Look at the two paints again.", "Mira otra vez las dos pinturas."),
            Shown = [Blob(first), Blob(second)],
            Right = [Paint(mixed)],
            Wrong = [.. dealer.Some(Mixtures.Select(other => other.Mixed).Except([mixed])).Select(Paint)],
        };
    }

    /// <summary>
    /// The line names the colour of the blob itself, so it is true of a right choice and a wrong
    /// one alike.
    /// </summary>
    private static Choice Paint(Hue hue) =>
        new(hue, Blob(hue), Says($"That is {hue.English}.", $"Ese es el {hue.Spanish}."));
}
