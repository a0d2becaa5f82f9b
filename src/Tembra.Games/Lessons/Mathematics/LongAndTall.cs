/*
 * Builds rounds about which stack of cubes is the longest, tallest or shortest. MakeRound takes
 * two yes-or-no facts from the level and the round's index, whether the cubes lie down and whether
 * the most is wanted, and picks the adjectives in both languages from them. Extreme.Deal supplies
 * the right count and the others, and the local function Stack turns each count into a choice with
 * its picture and its sentence.
 */
using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Lessons.Mathematics;

/// <summary>
/// The child compares towers of cubes by height, and from the third level also trains of cubes by length.
/// </summary>
/// <param name="isPair">For a game that offers only two, of which neither is the longest.</param>
public sealed class LongAndTall(int level, bool isPair = false) : Lesson(Strand.Measurement, level)
{
    public override int Months => ByLevel(43, 46, 50, 54);
    public override IReadOnlyList<Lesson> After => [new BigAndSmall(level: 1)];
    public override Line Title =>
        Level <= 2 ? new("Tall and short", "Alto y bajo") : new("Long, tall and short", "Largo, corto, alto y bajo");
    public override Line Invitation => new("Let's compare some towers!", "¡Vamos a comparar torres!");

    protected override Round MakeRound(Dealer dealer)
    {
        // From the third level, four rounds in turn ask for a long row, a short row, a tall tower
        // and a short tower. Below it, tall and short towers alternate.
        var isLying = Level >= 3 && dealer.Index % 4 < 2;
        var wantsMost = dealer.Index % 2 == 0;
        var (count, others) = Extreme.Deal(dealer, wantsMost, 1, ByLevel(5, 6, 6, 7));
        var (name, nombre) = isLying ? ("row", "fila") : ("tower", "torre");
        // Four cases are needed because Spanish has two words for short: "corta" for a row and
        // "baja" for a tower.
        var (english, spanish) = (isLying, wantsMost) switch
        {
            (true, true) => ("long", "larga"),
            (true, false) => ("short", "corta"),
            (false, true) => ("tall", "alta"),
            (false, false) => ("short", "baja"),
        };
        // The endings are simply added, so an English adjective above must be one that takes "er"
        // and "est" without a change of spelling.
        var most = isPair ? $"{english}er" : $"the {english}est";
        var hues = dealer.Shuffled(Hue.Bright);
        // Both right and wrong stacks are drawn with this one measure. In a pair only the first of
        // the others counts: 3 against 5 and 6 gives 5, not 6. Max throws if there are no others.
        var longest = Math.Max(count, others.Take(isPair ? 1 : 2).Max());

        // The index picks the hue: 0 for the right stack and 1 upwards for the others, so hues
        // must hold at least one more than there are others.
        Choice Stack(int cubes, int index) =>
            new(
                cubes,
                Groups.Cubes(cubes, hues[index], isLying, longest),
                Says(
                    $"That {name} has {English(cubes)} {(cubes == 1 ? "cube" : "cubes")}.",
                    $"Esa {nombre} tiene {(cubes == 1 ? "un cubo" : $"{Spanish(cubes)} cubos")}."
                )
            );

        return new()
        {
            Question = Says($"Which {name} is {most}?", $"¿Cuál es la {nombre} más {spanish}?"),
            Hint = wantsMost
                ? new(isPair ? "It has more cubes." : "It has the most cubes.", "Es la que tiene más cubos.")
                : new(isPair ? "It has fewer cubes." : "It has the fewest cubes.", "Es la que tiene menos cubos."),
            Compares = true,
            Explanation = Says($"That {name} is {most}.", $"Esa es la {nombre} más {spanish}."),
            Reminder = Says($"Look for a {english}er one.", $"Busca una más {spanish}."),
            Right = [Stack(count, 0)],
            Wrong = [.. others.Select((other, i) => Stack(other, i + 1))],
        };
    }
}
