/*
 * Draws a hand with a given number of raised fingers, and tells where their tips are. Showing and
 * Tips read the same table, Digits, and both take its first entries as the raised ones, so its
 * order and coordinates must serve both.
 */
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>A hand with so many fingers up. The forefinger comes first and the thumb, on the right, last.</summary>
public static class CountingHands
{
    public const int Fingers = 5;

    private const float Folded = 0.3f;

    private static readonly Ink Skin = 0xE8A770;

    /// <summary>
    /// Upward is negative. The thumb must stay last, since the drawing treats the last entry apart.
    /// </summary>
    private static readonly (Vector2 Root, Vector2 Tip)[] Digits =
    [
        (new(34, 10), new(50, -88)),
        (new(6, 4), new(4, -102)),
        (new(-22, 10), new(-42, -90)),
        (new(-46, 24), new(-84, -52)),
        (new(40, 62), new(100, 16)),
    ];

    public static Sprite Showing(int fingers, bool mirrored = false) =>
        Composed.Drawn(
            $"{fingers} fingers{(mirrored ? " mirrored" : "")}",
            250,
            250,
            s =>
            {
                using var _ = s.At(0, 0, mirrored ? -1 : 1);
                var hand = Box(-60, 0, 114, 98, 36);
                foreach (var (index, (root, tip)) in Digits.Index())
                {
                    // A folded finger keeps 0.15 of its length, so the forefinger ends near (36.4,
                    // -4.7). A folded thumb stays at its root, and the added 0.1 keeps its path
                    // from having no length.
                    var end = index < fingers ? tip : Vector2.Lerp(root, tip, index == Fingers - 1 ? 0 : Folded / 2);
                    hand += Tube(FormattableString.Invariant($"M{root.X} {root.Y}L{end.X} {end.Y + 0.1f}"), 28);
                }
                s.Bold(hand, Skin, 5);
                // Folded fingers other than the thumb are drawn over the palm, and so come after
                // the hand.
                foreach (var (root, _) in Digits[..^1].Skip(fingers))
                    s.Bold(Box(root.X - 13, root.Y - 16, 26, 46, 13), Skin.Dark(0.08f), 3);
                if (fingers < Fingers)
                    s.Bold(Tube("M44 66L2 54", 26), Skin.Dark(0.08f), 3);
                s.Bold(Box(-52, 92, 98, 28, 9), new Ink(Palette.Teal), 4);
            }
        );

    /// <summary>The tips of the raised fingers from left to right, in units from the picture's middle.</summary>
    public static Vector2[] Tips(int fingers, bool mirrored = false) =>
        [
            .. Digits
                .Take(fingers)
                .Select(digit => Drawn.Step(mirrored ? -digit.Tip.X : digit.Tip.X, digit.Tip.Y))
                .OrderBy(tip => tip.X),
        ];
}
