/*
 * Asks the child to match a written teen number with a picture of that many things in frames of
 * ten. MakeRound deals one kind of thing and one number, and the local Frames draws the right and
 * the wrong amounts alike with that thing, so that the amount is the difference to look for.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child reads a teen number and finds it as a full frame of ten and some more.</summary>
public sealed class TeenNumbers(int level, Thing? subject = null) : Lesson(Strand.Counting, level)
{
    private const int Ten = 10;

    public override int Months => ByLevel(63, 63, 66, 68);
    public override IReadOnlyList<Lesson> After => [new TenAndSomeMore(level: 2)];
    public override Line Title => new($"Teen numbers to {Most}", $"Los números del 11 al {Most}");
    public override Line Invitation => new("Let's make big numbers!", "¡Vamos a formar números grandes!");
    /// <summary>
    /// Bounds the title, the number dealt and the wrong amounts together. At level 1 it leaves 11
    /// to 14, so there are just three other amounts to offer.
    /// </summary>
    private int Most => ByLevel(14, 15, 17, 19);

    protected override Round MakeRound(Dealer dealer)
    {
        var (thing, number) = (dealer.Counter(subject), dealer.Rising(Ten + 1, Most));
        // Split around ten, 13 reads as "ten and three more". The lower bound of Ten + 1 keeps the
        // second part from being zero.
        var parts = Says(
            $"{English(number)} is ten and {English(number - Ten)} more.",
            $"{Spanish(number)} es diez y {Spanish(number - Ten)} más."
        );
        Choice Frames(int count) => Choices.Amount(count, Groups.TenFrame(count, thing));
        return new()
        {
            Question = Says($"Which one shows {English(number)}?", $"¿Dónde hay {Spanish(number)}?"),
            Hint = new(
                "A full frame has ten. Keep counting from there.",
                "Un marco lleno tiene diez. Sigue contando desde ahí."
            ),
            Explanation = parts,
            Reminder = parts,
            Shown = [Lettering.Of(number)],
            Right = [Frames(number)],
            Wrong = [.. dealer.NumbersBesides(number, Ten + 1, Most).Select(Frames)],
        };
    }
}
