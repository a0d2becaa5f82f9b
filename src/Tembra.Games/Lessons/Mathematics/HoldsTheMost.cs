/*
 * Asks which of three tubes holds the most or the fewest balls. MakeRound picks a set of sizes and
 * a direction from the dealer's index, and Holding turns each size into a choice with its own
 * picture and sentence. A tube's height follows from its number of balls through Ball and Rim, so
 * the pictures and the answers come from the same numbers.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child fills three tubes with balls, and tells which holds the most, or the fewest.</summary>
public sealed class HoldsTheMost(int level) : Lesson(Strand.Measurement, level)
{
    /// <summary>The pixels that one ball takes up.</summary>
    public const float Ball = 58;

    /// <summary>The pixels of a tube below its lowest ball, and above its highest.</summary>
    public const float Rim = 14;

    /// <summary>
    /// The sizes in a set must differ. With [2, 4, 4], Except would drop both fours from the wrong
    /// answers, and only one would be left.
    /// </summary>
    private static readonly int[][] Sets =
    [
        [2, 4, 6],
        [1, 3, 4],
        [1, 2, 4],
        [2, 3, 4],
        [3, 4, 5],
    ];

    public override int Months => ByLevel(48, 52, 56, 60);
    public override IReadOnlyList<Lesson> After => [new MostAndFewest(level: 1), new FullAndEmpty(level: 1)];
    public override Line Title => new("Which holds the most?", "¿Dónde cabe más?");
    public override Line Invitation => new("Let's see how much fits!", "¡Vamos a ver cuánto cabe!");

    protected override Round MakeRound(Dealer dealer)
    {
        // The level shifts the starting set: index 0 gives [2, 4, 6] at level 1 and [1, 3, 4] at
        // level 2. As there are five sets and two directions, ten indexes in a row ask about every
        // set both ways.
        var sizes = Sets[(dealer.Index + Level - 1) % Sets.Length];
        var wantsMost = dealer.Index % 2 == 0;
        var (english, spanish) = wantsMost ? ("most", "más") : ("fewest", "menos");
        var right = wantsMost ? sizes.Max() : sizes.Min();
        return new()
        {
            Question = new($"Which tube holds the {english} balls?", $"¿En qué tubo caben {spanish} pelotas?"),
            Hint = new("Count the balls in each tube.", "Cuenta las pelotas de cada tubo."),
            Compares = true,
            Explanation = Holding(right).Naming + Says($"That is the {english}.", $"Ahí es donde hay {spanish}."),
            Reminder = new($"Another tube holds {(wantsMost ? "more" : "fewer")}.", $"En otro tubo caben {spanish}."),
            Right = [Holding(right)],
            Wrong = [.. sizes.Except([right]).Select(Holding)],
        };
    }

    private static Choice Holding(int balls)
    {
        // Three balls need 3 * 58 + 2 * 14 = 202 pixels.
        var (counted, height) = (Counted(balls, Pictures.Ball), balls * Ball + 2 * Rim);
        var tube = Composed.Drawn(
            $"tube for {balls}",
            108,
            height,
            s =>
            {
                // The coordinates start from the middle of the picture. At a height of 202 the
                // glass runs from -96 to 96, which leaves 5 pixels at either end for its edge.
                var (glass, ink) = (Box(-37, 5 - height / 2, 74, height - 10, 14), new Ink(Palette.Blue));
                s.Flat(glass, Ink.White.Alpha(0.8f));
                s.Edge(glass, ink, 6);
                // The foot ends 2 pixels above the bottom of the picture, and the lip below starts
                // 2 pixels under its top. Both take their thickness from Rim.
                s.Bold(Box(-52, height / 2 - Rim, 104, Rim - 2, 6), ink, 2);
                s.Bold(Box(-44, 2 - height / 2, 88, Rim - 4, 5), ink.Light(), 2);
            }
        );
        return new(
            balls,
            tube,
            Says(
                $"That tube holds {counted.English}.",
                $"En ese tubo {(balls == 1 ? "cabe" : "caben")} {counted.Spanish}."
            )
        );
    }
}
