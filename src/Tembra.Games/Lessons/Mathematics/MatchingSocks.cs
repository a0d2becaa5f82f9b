/*
 * Builds rounds of four socks, two alike and two odd ones, each known by its hue and pattern.
 * MakeRound picks the pattern by the round's index and decides how near the odd socks come to the
 * pair. Of makes a choice from a hue and a pattern, and Draw paints it. The pattern is a number
 * throughout, which has to mean the same in Patterns and in Draw.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child finds the two socks that are alike: by colour at first, and then by colour and pattern.</summary>
public sealed class MatchingSocks(int level) : Lesson(Strand.Classifying, level)
{
    /// <summary>
    /// The order matters: Draw paints stripes for 0, dots for 1 and stars for anything else. A new
    /// pattern needs a case there as well.
    /// </summary>
    private static readonly Line[] Patterns =
    [
        new("stripes", "rayas"),
        new("dots", "puntos"),
        new("stars", "estrellas"),
    ];
    private static readonly Form Sock = Curve("M-14-92H50V26Q50 52 26 66L-18 90Q-46 100-58 76Q-66 54-44 40L-14 20Z");

    public override int Months => ByLevel(37, 41, 45, 49);
    public override Line Title => new("Matching pairs", "Pares iguales");
    public override Line Invitation => new("Let's find pairs!", "¡Vamos a formar pares!");

    protected override Round MakeRound(Dealer dealer)
    {
        var hues = dealer.Shuffled([Hue.Red, Hue.Blue, Hue.Green, Hue.Purple, Hue.Orange]);
        var pattern = dealer.Index % Patterns.Length;
        // With three patterns, these two are the ones that the pair does not have. For pattern 2
        // they are 0 and 1.
        var (next, last) = ((pattern + 1) % Patterns.Length, (pattern + 2) % Patterns.Length);
        // Level 1 never gets close socks. Level 2 gets them from index 3, level 3 from index 2 and
        // level 4 from index 1. One odd sock then shares the pair's hue and the other its pattern,
        // but neither shares both, so there is still just one pair.
        var isClose = Level > 1 && dealer.Index + Level > 4;
        return new()
        {
            Question = new("Find two socks that match.", "Busca dos calcetines iguales."),
            Hint = new("Look at the color and the pattern.", "Mira el color y el dibujo."),
            Explanation = new(
                $"Both socks are {hues[0].English}, with {Patterns[pattern].English}.",
                $"Los dos son de color {hues[0].Spanish}, con {Patterns[pattern].Spanish}."
            ),
            Reminder = new("Look at the color and the pattern.", "Mira el color y el dibujo."),
            Right = [Of(hues[0], pattern, "left"), Of(hues[0], pattern, "right")],
            Wrong = [Of(hues[isClose ? 0 : 1], next, "odd"), Of(hues[2], isClose ? pattern : last, "odd")],
        };
    }

    /// <summary>
    /// The value is hue and pattern without the side, so both socks of the pair have equal values.
    /// The side only goes into the picture's description.
    /// </summary>
    private static Choice Of(Hue hue, int pattern, string which) =>
        new(
            (hue, pattern),
            Composed.Drawn(
                $"{which} {hue} sock with {Patterns[pattern].English}",
                130,
                200,
                s => Draw(s, new Ink(hue.Color), pattern)
            ),
            new("Those socks do not match.", "Esos calcetines no son iguales.")
        );

    private static void Draw(Sketch s, Ink wool, int pattern)
    {
        s.Bold(Sock, wool, 6);
        // Marks are clipped to the sock, so that stripes wider than the sock end at its outline.
        using (s.Within(Sock))
            for (var (row, y) = (0, -52); y < 90; (row, y) = (row + 1, y + 30))
            {
                // Odd rows are shifted to the right by 24, and from y = 20 down the marks drift
                // left to follow the foot. At y = 68 in row 4, x is 6 - 48 / 1.3, or about -31.
                // Stripes ignore x.
                var x = (row % 2 == 0 ? 6 : 30) - Math.Max(0, y - 20) / 1.3f;
                s.Flat(
                    pattern switch
                    {
                        0 => Box(-70, y - 6, 140, 12),
                        1 => Disc(x, y, 10),
                        _ => Forms.Star(x, y, 15),
                    },
                    Ink.White
                );
            }
        // The cuff comes last and outside the clip, because it covers the top of the sock and
        // sticks out by 5 on either side.
        s.Bold(Box(-19, -96, 74, 24, 8), wool.Light(0.6f), 3);
    }
}
