/*
 * Hands its rounds over to HowMany, with the subject fixed by the round's place. Title and
 * invitation come from HowMany too, so a change there shows here.
 */
using Tembra.Art.Sketching;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child counts stars, ice pops and carrots, in that order.</summary>
public sealed class CountingSupplies(int level) : Lesson(Strand.Counting, level)
{
    private const int Seeds = 1000;

    private static readonly Thing IcePop = new(
        Topic.Food,
        "ice pop",
        "la paleta",
        Composed.Drawn(
            "ice pop",
            Thing.Size,
            Thing.Size,
            s =>
            {
                s.Bold(Forms.Box(-7, 20, 14, 40, 7), 0xE5A865, 2);
                s.Bold(Forms.Arch(0, 30, 60, 90), new Ink(Hue.Pink.Color), 5);
                s.Line("M-10-30V10M10-30V10", Ink.White.Alpha(0.5f), 6);
            }
        )
    );

    /// <summary>
    /// The round's index picks from this list by remainder, so its order is the order of counting.
    /// </summary>
    private static readonly Thing[] Supplies = [Pictures.Star, IcePop, Pictures.Carrot];

    public override int Months => ByLevel(60, 60, 61, 65);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 3)];
    public override Line Title => new HowMany(Level).Title;
    public override Line Invitation => new HowMany(Level).Invitation;

    protected override Round MakeRound(Dealer dealer)
    {
        // A set of three rounds is dealt with a new seed, and only the one at this turn is kept,
        // so that its place in the set matches its subject.
        var turn = dealer.Index % Supplies.Length;
        return new HowMany(Level, Supplies[turn]).Rounds(dealer.Language, Supplies.Length, dealer.Between(1, Seeds))[
            turn
        ];
    }
}
