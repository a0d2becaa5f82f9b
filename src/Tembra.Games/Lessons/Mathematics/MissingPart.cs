/*
 * Builds rounds in which the whole and one part are given and the child finds the other part.
 * MakeRound deals the two parts and adds them up, so the whole is never dealt and the sum always
 * holds. The found part grows with the level while the missing one stays small, which keeps
 * counting on from the found part short.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>The child knows the whole and one part, and finds the other. Its quantities are the two parts.</summary>
public sealed class MissingPart(int level) : Lesson(Strand.Operations, level)
{
    /// <summary>
    /// Bounds the missing part at every level, and is added to MostFound for the highest whole,
    /// which the title names: 10, 13, 17 or 20.
    /// </summary>
    private const int MostMissing = 5;

    public override int Months => ByLevel(68, 70, 72, 76);
    public override IReadOnlyList<Lesson> After => [new MakeANumber(level: 3), new Equations(level: 3)];
    public override Line Title =>
        new(
            $"The missing part, up to {MostFound + MostMissing}",
            $"La parte que falta, hasta el {MostFound + MostMissing}"
        );
    public override Line Invitation => new("Let's find the missing part!", "¡Vamos a buscar la parte que falta!");
    private int MostFound => ByLevel(5, 8, 12, 15);

    protected override Round MakeRound(Dealer dealer)
    {
        // The second argument of Range is a count, so this offers the four numbers 2, 3, 4 and 5.
        var (found, missing) = (
            dealer.Rising(ByLevel(2, 3, 5, 8), MostFound),
            dealer.Fresh(Enumerable.Range(2, MostMissing - 1))
        );
        var whole = found + missing;
        // Serves as both hint and reminder. With 8 found and 5 missing it says to start at 8 and
        // count to 13, and the steps taken are the answer.
        var countOn = Says(
            $"Start at {English(found)}, and keep counting to {English(whole)}.",
            $"Empieza en {Spanish(found)} y sigue contando hasta {Spanish(whole)}."
        );
        // The equation for these numbers reads "8 + ? = 13". The quantities hold both parts, so
        // they contain the answer. Wrong numerals range up to 7, two more than can be missing, so
        // that even 5 has larger numbers beside it.
        return new()
        {
            Question = Says(
                $"There are {English(whole)} gems in all, and we found {English(found)}. How many are missing?",
                $"Hay {Spanish(whole)} gemas en total y encontramos {Spanish(found)}. ¿Cuántas faltan?"
            ),
            Hint = countOn,
            Explanation = Says(
                $"{English(found)} and {English(missing)} make {English(whole)}.",
                $"{Spanish(found)} más {Spanish(missing)} son {Spanish(whole)}."
            ),
            Reminder = countOn,
            Shown = [Lettering.Of($"{found} + ? = {whole}")],
            Quantities = [new(Pictures.Gem, found), new(Pictures.Gem, missing)],
            Right = [Choices.Numeral(missing)],
            Wrong = dealer.NumeralsBesides(missing, 1, MostMissing + 2),
        };
    }
}
