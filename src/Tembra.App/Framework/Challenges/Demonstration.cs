namespace Tembra.App.Framework.Challenges;

/// <summary>How a guided game shows the child what to do in its first challenge.</summary>
public enum Demonstration
{
    /// <summary>The game answers, and the timeline plays on from the question into the worked answer.</summary>
    RunsOn,

    /// <summary>The game answers, and the timeline jumps to that option's feedback as it does for the child.</summary>
    Jumps,

    /// <summary>The child answers, helped by the pointing hand.</summary>
    None,
}
