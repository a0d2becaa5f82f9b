/*
 * Asks for the sum of two groups of one thing. MakeRound takes the sizes from Parts and builds the
 * texts, pictures and numerals from them. AddingToTwenty overrides Most and Parts and reuses the
 * rest, so the two must agree: no sum from Parts may exceed Most, which also bounds the wrong
 * numerals and appears in the title.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child puts two groups together and finds how many there are in all.</summary>
public class Adding(int level, Thing? subject = null) : Lesson(Strand.Operations, level)
{
    public override int Months => ByLevel(53, 57, 61, 64);
    public override IReadOnlyList<Lesson> After => [new HowMany(level: 1), new OneMoreOneLess(level: 1)];
    public override Line Title => new($"Adding to {Most}", $"Sumar hasta {Most}");
    public override Line Invitation => new("Let's put groups together!", "¡Vamos a sumar!");
    protected virtual int Most => ByLevel(5, 7, 10, 12);

    protected virtual (int First, int Second) Parts(Dealer dealer)
    {
        // Taking at most sum - 1 leaves at least one for the second group. A sum of 12 gives
        // bounds of 6 and 9 for the first; a sum of 5 gives 2 and 4, and a first of 2 leaves 3, so
        // the second can be larger by one.
        var sum = dealer.Rising(ByLevel(2, 3, 5, 7), Most);
        var first = dealer.Between(sum / 2, Math.Min(sum - 1, 9));
        return (first, sum - first);
    }

    protected override Round MakeRound(Dealer dealer)
    {
        var thing = dealer.Counter(subject);
        var (first, second) = Parts(dealer);
        var sum = first + second;
        var (had, room) = (Counted(first, thing), Math.Max(first, second));
        // In Spanish the number one agrees with its noun, so it can't come from the plain number
        // word.
        var more = second == 1 ? thing.Spanish.Agree("uno", "una") : Spanish(second);
        return new()
        {
            Question = Says(
                $"Here {Is(first)} {had.English}, and {English(second)} more. How many are there in all?",
                $"Aquí hay {had.Spanish} y {more} más. ¿{thing.Spanish.Agree("Cuántos", "Cuántas")} hay en total?"
            ),
            Hint = new("Count both groups together.", "Cuenta los dos grupos juntos."),
            Explanation = Says(
                $"{English(first)} and {English(second)} make {English(sum)}.",
                $"{Spanish(first)} más {Spanish(second)} son {Spanish(sum)}."
            ),
            Reminder = Says(
                $"Start at {English(first)}, and count {English(second)} more.",
                $"Empieza en {Spanish(first)} y cuenta {Spanish(second)} más."
            ),
            Shown = [Counters.Picture(thing, first, room), Counters.Picture(thing, second, room)],
            Quantities = [new(thing, first), new(thing, second)],
            Right = [Choices.Numeral(sum)],
            Wrong = dealer.NumeralsBesides(sum, 1, Most),
        };
    }
}
