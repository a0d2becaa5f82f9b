/*
 * Has four pictures put in order, with a fifth that does not belong. Levels 1 and 2 scale one
 * countable thing, levels 3 and 4 draw towers of one colour. MakeRound first settles the
 * direction, from which the wording and the order of the right answers both follow, so the two
 * cannot disagree. OfSize makes the choices, calling Tower where needed.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child orders four things by size, and from the third level towers by height. The right answers come in order.
/// </summary>
public sealed class SizeOrder(int level) : Lesson(Strand.Measurement, level)
{
    private const int Length = 4;

    public override int Months => ByLevel(52, 53, 54, 58);
    public override IReadOnlyList<Lesson> After => [new BigAndSmall(level: 3)];
    public override Line Title =>
        HasTowers ? new("Ordering by height", "Ordenar por altura") : new("Ordering by size", "Ordenar por tamaño");
    public override Line Invitation => new("Let's put things in order!", "¡Vamos a poner las cosas en orden!");

    private bool HasTowers => Level > 2;

    protected override Round MakeRound(Dealer dealer)
    {
        var (thing, hue) = (dealer.Counter(), dealer.Fresh(Hue.Bright));
        // The direction turns round in the later part of the lesson: past 0.6 of the progress at
        // levels 1 and 3, past 0.3 at levels 2 and 4.
        var shrinks = dealer.Progress > ByLevel(0.6, 0.3, 0.6, 0.3);
        var (least, most) = HasTowers
            ? (new Line("shortest", "la más baja"), new Line("tallest", "la más alta"))
            : (
                new Line("smallest", thing.Spanish.Agree("el más pequeño", "la más pequeña")),
                new Line("biggest", thing.Spanish.Agree("el más grande", "la más grande"))
            );
        var things = HasTowers ? new Line("towers", "las torres") : new(thing.English.Plural, thing.Spanish.ThePlural);
        var (first, last) = shrinks ? (most, least) : (least, most);
        var start = Says($"Start with the {first.English}.", $"Empieza con {first.Spanish}.");
        // Things are scaled from 0.4 at size 1 to 1.0 at size 4, and the extra one to 1.2. The
        // extra tower has height 0 instead, because a height of 5 would put the eaves at 120 - 22
        // - 225 = -127, beyond the top of the 250 high picture.
        Choice OfSize(int size) =>
            new(
                size,
                HasTowers ? Tower(size, hue) : thing.Sprite.Scaled(0.2f + 0.2f * size),
                new("That one goes somewhere else.", "Eso va en otro lugar.")
            );
        // With IsInOrder set, the sequence of Right is the answer: sizes 1, 2, 3, 4, or 4, 3, 2, 1
        // when shrinking.
        return new()
        {
            Question = new Line($"Put the {things.English} in order.", $"Pon en orden {things.Spanish}.") + start,
            Hint = Says($"The {last.English} comes last.", $"Al final va {last.Spanish}."),
            Explanation = Says(
                $"They go from {first.English} to {last.English}.",
                $"Van desde {first.Spanish} hasta {last.Spanish}."
            ),
            Reminder = start,
            IsInOrder = true,
            Right = [.. Enumerable.Range(1, Length).Select(step => OfSize(shrinks ? Length + 1 - step : step))],
            Wrong = [OfSize(HasTowers ? 0 : Length + 1)],
        };
    }

    /// <summary>All in one piece: floors to count would argue with the numbers of the places.</summary>
    private static Sprite Tower(int height, Hue hue)
    {
        const float Foot = 120;
        return Composed.Drawn(
            $"{height} high {hue} tower",
            120,
            250,
            s =>
            {
                // Y runs downwards, so a higher tower has smaller eaves: 53 at height 1, -82 at
                // height 4. The foot stays at 120, which lets towers be compared from a common
                // ground.
                var eaves = Foot - 22 - 45 * height;
                s.Bold(Box(-34, eaves, 68, Foot - eaves, 3), new Ink(hue.Color), 5);
                s.Bold(Polygon(-50, eaves, 0, eaves - 36, 50, eaves).Rounded(3), Paints.Bark, 3);
                s.Flat(Arch(0, Foot - 3, 26, 32), Paints.Linen);
            }
        );
    }
}
