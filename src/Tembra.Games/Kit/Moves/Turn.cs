namespace Tembra.Games.Kit.Moves;

/// <summary>
/// A moment at which the game waits for the child, with a right way to go on and perhaps a wrong one.
/// </summary>
public sealed record Turn(Move Right, Move? Wrong = null)
{
    /// <summary>Whether it is this turn now. Without it: whenever the game stands still and takes answers.</summary>
    public Func<bool>? When { get; init; }

    /// <summary>
    /// Follows the wrong move where that is judged only once it is handed in, as by the green button.
    /// </summary>
    public Move? HandIn { get; init; }

    /// <summary>Whether the wrong move leaves a "0" among the game's answer records.</summary>
    public bool WrongIsRecorded { get; init; } = true;

    /// <summary>Whether the wrong move uses the turn up, as one of several picks in a check-up does.</summary>
    public bool WrongEndsIt { get; init; }

    /// <summary>Whether the wrong move undoes the round's earlier turns, which are then made again.</summary>
    public bool WrongStartsOver { get; init; }

    /// <summary>
    /// Whether the game has made the move itself, as it may for a child who hesitates or keeps erring.
    /// </summary>
    public Func<bool>? IsMade { get; init; }

    /// <summary>Whether the right move, made again, takes itself back, as a tap on a marked thing does.</summary>
    public bool IsToggle { get; init; }
}
