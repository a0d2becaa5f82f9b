namespace Tembra.App.Framework.Challenges;

// Rules of guided practice alone: its templates read them, and every other game ignores them.
public sealed partial record PlayRules
{
    /// <summary>
    /// Seconds in which the option swells by a tenth; null where it keeps its size, or jumps by
    /// <see cref="Cheer.Grow"/>.
    /// </summary>
    public double? GrowTime { get; init; }

    /// <summary>
    /// The option that is always the demonstrated one, so that the scene must put the right answer there.
    /// </summary>
    public int? DemoOption { get; init; }

    /// <summary>Whether the demonstrated option dips as under a finger.</summary>
    public bool PressesInDemonstration { get; init; }

    public Mouths Mouths { get; init; } = Mouths.Alternate;

    /// <summary>The option that rocks as a hint, so that the scene must put the right answer there.</summary>
    public int? HintedOption { get; init; }

    public HintMoments HintMoments { get; init; }

    public double HintTime { get; init; } = Wiggler.RockTime;

    /// <summary>Seconds of a wiggle by which the timeline points an option out.</summary>
    public double PointingTime { get; init; } = Wiggler.ShakeTime;

    /// <summary>Whether the question runs on into its reminder, while the child may answer already.</summary>
    public bool QuestionRunsOn { get; init; }

    public FullMarks FullMarks { get; init; }

    /// <summary>
    /// Seconds in which a signal fades every part of the options in; null where it brings back what has faded.
    /// </summary>
    public double? RevealTime { get; init; }

    /// <summary>Whether fading the options in also hides every child but this challenge's own.</summary>
    public bool ShowsOnlyChallengeChild { get; init; }

    // Where the child drags.
    /// <summary>Whether the demonstrated option is put on its target, or left for the timeline to move.</summary>
    public bool DemonstrationLands { get; init; }

    /// <summary>Whether a right drop is recorded once more, under the challenge's own number.</summary>
    public bool RecordsDropTwice { get; init; }
}
