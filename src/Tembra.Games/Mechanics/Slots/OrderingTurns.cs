namespace Tembra.Games.Mechanics;

public static class OrderingTurns
{
    private const int Attempts = 4;

    /// <summary>Each piece goes to its slot and the row is handed in. The mistake is to swap the last two.</summary>
    /// <param name="kept">How many right pieces stay in their slots after that mistake.</param>
    public static void PutsInOrder(
        this StagedRound round,
        SceneObject[] pieces,
        SceneObject[] slots,
        SceneObject button,
        int kept
    )
    {
        Turn[] attempt =
        [
            .. pieces[..^2].Zip(slots, (piece, slot) => new Turn(Move.Drag(piece, slot))),
            new(Move.Drag(pieces[^2], slots[^2]), Move.Drag(pieces[^2], slots[^1])) { WrongEndsIt = true },
            new(
                new Move(
                    pieces[^1],
                    () => [slots[^2..].MaxBy(slot => Vector2.Distance(slot.Position, pieces[^2].Position))!.Position]
                )
                {
                    Onto = slots[^1],
                }
            ),
            new(Move.Tap(button)),
        ];
        round.Turns.AddRange([
            .. attempt,
            .. Enumerable.Repeat(attempt[kept..], Attempts - 1).SelectMany(turns => turns),
        ]);
    }

    /// <summary>The round's right answers in any order but their own.</summary>
    public static List<Choice> Jumbled(this StagedRound round)
    {
        var mixed = round.Mixed(round.Lesson.Right.Count);
        return mixed.SequenceEqual(round.Lesson.Right) ? [.. mixed[1..], mixed[0]] : mixed;
    }
}
