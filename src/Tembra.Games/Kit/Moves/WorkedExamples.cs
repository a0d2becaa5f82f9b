namespace Tembra.Games.Kit.Moves;

public static class WorkedExamples
{
    /// <summary>
    /// Has the hand make a demonstration's first moves one by one, each followed by what it leads to.
    /// </summary>
    /// <param name="outcome">Adds the steps that follow a move, given its number from 0.</param>
    public static void WorksThrough(this StagedRound round, int moves, Action<Steps, Move, int> outcome)
    {
        foreach (var (index, turn) in round.Turns[..moves].Index())
            outcome(round.Question.After.Demonstrate(turn.Right), turn.Right, index);
        round.Turns.RemoveRange(0, moves);
    }
}
