namespace Tembra.Games.Kit.Moves;

public static class Answering
{
    /// <summary>
    /// Adds the turn of a round whose own objects are tapped: the right one, or by mistake the first wrong one.
    /// </summary>
    public static void TapsItsAnswer(this StagedRound round, Func<Turn, Turn>? adapt = null)
    {
        var turn = new Turn(
            Move.Tap(round.Right.Object),
            Move.Tap(round.Options.First(option => !option.IsRight).Object)
        );
        round.Turns.Add(adapt?.Invoke(turn) ?? turn);
    }
}
