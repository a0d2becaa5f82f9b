namespace Tembra.Games.Templates;

/// <summary>When a wrongly tapped option of a challenge game wiggles.</summary>
public enum WiggleMoment
{
    Never,
    AtTap,

    /// <summary>As its feedback starts, and so not on the answer that gives the challenge up.</summary>
    WithFeedback,

    /// <summary>As its feedback starts, or as the challenge is given up.</summary>
    AfterFollowUp,
}
