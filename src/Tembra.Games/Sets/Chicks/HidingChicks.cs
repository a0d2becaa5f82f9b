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

    /// <summary>In the end, all chicks of the last sum stand in the yard in two rows.</summary>
    public static void ChicksComeOut(this Stage stage)
    {
        const float Step = 1.3f;
        var count = (int)stage.Rounds[^1].Lesson.Right[0].Value;
        var inFront = (count + 1) / 2;
        for (var index = 0; index < count; index++)
        {
            var (row, place) = (index / inFront, index % inFront);
            var at = new Vector2(Step * (place - inFront / 2f + 0.25f + 0.5f * row), -3.8f + 1.1f * row);
            var chick = stage.Standing(Pictures.Chick, at, size: 1.2f, order: 2 - row).Hidden();
            stage.Ending.Before.Enters(chick);
        }
    }

    /// <summary>A board that hides the chicks on another one just like it, and says how many they are.</summary>
    public static Sprite CardOver(this Stage stage, SpriteRenderer chicks, int count)
    {
        var size = Vector2.Round(chicks.LocalBounds.Size * Screen.PixelsPerUnit);
        var board = stage.Furniture.Board((int)size.X, (int)size.Y).Resting(Posture.Floats);
        return new Holder(board, Composed.Around(0, 0, 0.7f * size.X, 0.7f * size.Y)).With(count);
    }
}
