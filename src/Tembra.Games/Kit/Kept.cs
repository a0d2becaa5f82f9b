namespace Tembra.Games.Kit;

/// <summary>What <see cref="Stage.EndsWith"/> leaves of the last round for the farewell.</summary>
public enum Kept
{
    /// <summary>Not even what belongs to no round: only the place itself is left.</summary>
    Nothing,

    /// <summary>The answers as the game leaves them, as with things that belong to the place.</summary>
    Answers,

    /// <summary>What the question was about.</summary>
    Question,

    /// <summary>Both, as with a row that has been filled.</summary>
    LastRound,
}
