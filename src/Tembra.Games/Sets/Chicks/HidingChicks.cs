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

    /// <summary>A board that hides the chicks on another one just like it, and says how many they are.</summary>
    public static Sprite CardOver(this Stage stage, SpriteRenderer chicks, int count)
    {
        var size = Vector2.Round(chicks.LocalBounds.Size * Screen.PixelsPerUnit);
        var board = stage.Furniture.Board((int)size.X, (int)size.Y).Resting(Posture.Floats);
        return new Holder(board, Composed.Around(0, 0, 0.7f * size.X, 0.7f * size.Y)).With(count);
    }
}
