namespace Tembra.App.Framework.Challenges;

/// <summary>
/// When a wrongly tapped option wiggles. The moments differ in what a signal or a prompt can still undo.
/// </summary>
public enum WiggleMoment
{
    Never,

    /// <summary>Before the mistake is sounded and recorded.</summary>
    BeforeScore,

    /// <summary>Once the mistake is counted.</summary>
    AfterScore,

    /// <summary>Just before its feedback starts, and so not on the answer that gives the challenge up.</summary>
    BeforeJump,

    /// <summary>As its feedback has started.</summary>
    AfterJump,

    /// <summary>As its feedback has started, or as the challenge has been given up.</summary>
    AfterFollowUp,
}
