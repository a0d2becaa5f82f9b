/*
 * Holds the shared round for counting out a number of things, and two lessons that differ in how
 * much help they give. MakeRound is sealed and fixes the order: thing, count, sentence, then
 * choices. The subclasses supply the range through Least and Most and the wording through Hint,
 * and may override Remind and Show. One shows the numeral; the other shows nothing and repeats the
 * request after a mistake.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child is told a number, and counts out a group of so many.</summary>
public abstract class CountOut(int level, Thing? subject) : Lesson(Strand.Counting, level)
{
    public override Line Title => new($"Counting out up to {Most}", $"Formar grupos de hasta {Most}");
    public override Line Invitation => new("Let's count out what we need!", "¡Vamos a contar lo que necesitamos!");

    protected abstract int Least { get; }
    protected abstract int Most { get; }

    /// <summary>
    /// CountOutByEar uses this as its hint, while CountOutToNumeral words its own.
    /// </summary>
    public static Line StopAt(int count) =>
        Says($"Count as you go, and stop at {English(count)}.", $"Ve contando y detente en el {Spanish(count)}.");

    protected sealed override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        // Least bounds only the right count. The wrong groups are drawn from 1 up to Most, so they
        // can be smaller than Least.
        var count = dealer.Rising(Least, Most);
        var wanted = Counted(count, thing);
        var need = Says($"We need {wanted.English}.", $"Necesitamos {wanted.Spanish}.");
        return new()
        {
            Question = need,
            Hint = Hint(count),
            Explanation = ThereAre(count, thing),
            Reminder = Remind(need),
            Shown = Show(count),
            Quantities = [new(thing, count)],
            Right = [Choices.Group(thing, count, Most)],
            Wrong = [.. dealer.NumbersBesides(count, 1, Most).Select(other => Choices.Group(thing, other, Most))],
        };
    }

    protected abstract Line Hint(int count);

    /// <summary>
    /// By default the need is repeated unchanged.
    /// </summary>
    protected virtual Line Remind(Line need) => need;

    /// <summary>
    /// An empty array means that the round has no clue to look at.
    /// </summary>
    protected virtual Sprite[] Show(int count) => [];
}

/// <summary>The numeral is there to look at.</summary>
public sealed class CountOutToNumeral(int level, Thing? subject = null) : CountOut(level, subject)
{
    public override int Months => ByLevel(45, 49, 55, 59);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1)];

    protected override int Least => ByLevel(1, 2, 4, 6);
    protected override int Most => ByLevel(5, 6, 9, 12);

    protected override Line Hint(int count) =>
        Says($"Count out loud, and stop at {English(count)}.", $"Cuenta en voz alta y detente en el {Spanish(count)}.");

    protected override Sprite[] Show(int count) => [Lettering.Of(count)];
}

/// <summary>The child has to keep the number in mind.</summary>
public sealed class CountOutByEar(int level, Thing? subject = null) : CountOut(level, subject)
{
    public override int Months => ByLevel(49, 52, 56, 60);
    public override IReadOnlyList<Lesson> After => [new CountOutToNumeral(level: 2)];

    /// <summary>
    /// This gives 2 to 5 over levels 1 to 4, and must stay at or below Most, which is 4 at level 1.
    /// </summary>
    protected override int Least => Level + 1;
    protected override int Most => ByLevel(4, 7, 10, 12);

    protected override Line Hint(int count) => StopAt(count);

    /// <summary>
    /// With no numeral on show, the reminder has to say the number again, so the need follows the
    /// prompt.
    /// </summary>
    protected override Line Remind(Line need) => new Line("Count again.", "Cuenta otra vez.") + need;
}
