namespace Tembra.App.Framework.Challenges;

/// <summary>Which wiggles any answer ends, so that the options are judged standing upright.</summary>
public enum StopsWiggles
{
    None,

    /// <summary>What rocks as a hint.</summary>
    Hint,

    All,
}
