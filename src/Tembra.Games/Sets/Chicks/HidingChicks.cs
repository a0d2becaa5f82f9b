using static Tembra.Games.Lessons.Wording;

namespace Tembra.Games.Sets.Chicks;

public static class HidingChicks
{
    /// <summary>A sum whose first group cannot be seen, as the question then says.</summary>
    public static Round FirstGroupHides(this Round round)
    {
        var (hidden, seen) = (round.Quantities[0].Count, round.Quantities[1].Count);
        return round with
        {
            Question = Says(
                $"{English(hidden)} chicks are hiding, and here {Is(seen)} {English(seen)} more. How many are there in all?",
                $"Hay {Spanish(hidden)} pollitos escondidos, y aquí hay {Spanish(seen)} más. ¿Cuántos hay en total?"
            ),
        };
    }
}
