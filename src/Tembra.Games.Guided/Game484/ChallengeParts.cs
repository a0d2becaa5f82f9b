namespace Tembra.Games.Guided.Game484;

/// <summary>Objects that fade together.</summary>
public sealed record FadeInOutGameObjects(IReadOnlyList<SceneObject> fadeInOutGameObjects);

/// <summary>What one challenge fades, moves and shows, and the times of its parts.</summary>
public sealed class CurrentFadeInOutObjects
{
    /// <summary>Used one after the other.</summary>
    public readonly List<FadeInOutGameObjects> fadeInOutGameObjectsList = [];

    /// <summary>Dimmed as the equation begins.</summary>
    public required SceneObject[] fadeObjects;

    public required SceneObject wiggleObjects;

    /// <summary>Two for each slot of the equation: its box and its number.</summary>
    public required SceneObject[] pulseObjects;

    /// <summary>By game mode.</summary>
    public required double[] challengePromptTime;

    // By slot.
    public required Sprite[] answerBoxSprite;
    public required double[] skipChallengePartTime;
    public required double[] wrongPromptTime;
}

/// <summary>What the timeline starts or stops, to show the child what to do.</summary>
public enum Cue
{
    Wiggle,
    StopWiggle,
    PulseOne,
    PulseTwo,
    StopPulseTwo,
    StopPulseOne,
}
