namespace Tembra.App.Framework.Challenges;

/// <summary>Which wiggles any answer ends, so that the options are judged standing upright.</summary>
public enum StopsWiggles
{
    None,

    /// <summary>The rocking hint.</summary>
    Hint,

    /// <summary>The rocking hint and the last short wiggle.</summary>
    Latest,

    All,
}
