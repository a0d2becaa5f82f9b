namespace Tembra.App.Framework.Challenges;

/// <summary>
/// How a game plays, as far as games differ in values and not in what they do. A game names one of the presets, or
/// varies it with <c>with</c>. A time of null is the scene's own fade time.
/// </summary>
public sealed partial record PlayRules
{
    // A right answer.
    public Cheer Cheer { get; init; } = Cheer.Plain;

    /// <summary>Whether the avatar cheers, or only turns to the child.</summary>
    public bool AvatarCheers { get; init; } = true;

    /// <summary>What the avatar plays for it.</summary>
    public string CelebrationTrigger { get; init; } = StageCharacter.Celebration;

    /// <summary>Seconds by which its feedback starts later than a wrong answer's.</summary>
    public double ExtraCorrectDelay { get; init; }

    /// <summary>Seconds for which its feedback stands still on its first frame.</summary>
    public double CorrectHold { get; init; }

    /// <summary>Whether option visibility is refreshed when its feedback ends.</summary>
    public bool RefreshesOptionsAfterCorrect { get; init; } = true;

    /// <summary>
    /// Whether the child finds all right options one after another: each is spent, and only the last has feedback.
    /// </summary>
    public bool FindsAll { get; init; }

    /// <summary>The opacity at which wrong options stay once the challenge is complete.</summary>
    public float LeavesWrongAt { get; init; }

    /// <summary>
    /// Seconds in which they then come back as the challenge ends, in place of the right ones' going; null if never.
    /// </summary>
    public double? WrongReturnTime { get; init; }

    /// <summary>Whether marks go at once as the challenge ends, and do not fade with their options.</summary>
    public bool ClearsMarks { get; init; }

    /// <summary>Seconds between the last right answer's feedback and the next challenge.</summary>
    public double ChallengeEndDelay { get; init; } = 0.8;

    // A wrong answer.
    public WrongAnswerRule WrongAnswers { get; init; } = WrongAnswerRule.Standard;

    /// <summary>
    /// How the third mistake ends a challenge, which then never times out. Null where the child may err for ever.
    /// </summary>
    public GiveUpRule? ThirdWrongAnswer { get; init; }

    public WiggleMoment WrongWiggle { get; init; } = WiggleMoment.Never;

    /// <summary>The number of the mistake from which on a wrong option no longer wiggles.</summary>
    public int WigglesBelow { get; init; } = int.MaxValue;

    /// <summary>Seconds for which it wiggles.</summary>
    public double WiggleTime { get; init; } = Wiggler.ShakeTime;

    /// <summary>Whether it swings once instead, out of the child's reach meanwhile.</summary>
    public bool WrongSwings { get; init; }

    /// <summary>Whether its feedback waits until a wiggle that comes first is over.</summary>
    public bool FeedbackWaits { get; init; }

    /// <summary>Whether a wrong answer, too, counts toward the answers that the challenge needs.</summary>
    public bool EveryAnswerCounts { get; init; }

    // Any answer.
    public StopsWiggles StopsWiggles { get; init; }

    /// <summary>Seconds between a tap and the option's feedback section.</summary>
    public double FeedbackDelay { get; init; } = 0.1;

    /// <summary>Whether the timeline plays on for that time.</summary>
    public bool PlaysOnUntilFeedback { get; init; }

    // An idle child, and a skip.
    /// <summary>Whether an idle child is reminded before the challenge times out.</summary>
    public bool RemindsIdleChild { get; init; } = true;

    /// <summary>False for a game that repeats its prompt for as long as the child is idle.</summary>
    public bool TimesOut { get; init; } = true;

    public double? SkipFadeTime { get; init; } = 0.75;

    // The demonstration.
    /// <summary>
    /// How challenge 1 shows the child what to do; <see cref="Demonstration.None"/> where it is like any other.
    /// </summary>
    public Demonstration Demonstration { get; init; } = Demonstration.None;

    // Drops.
    /// <summary>Whether the third wrong drop ends the challenge, as the third wrong tap does.</summary>
    public bool GivesUpOnDrops { get; init; }

    /// <summary>Whether what is dropped right flies to its target, or lands where it is.</summary>
    public bool FliesToTarget { get; init; } = true;

    /// <summary>Whether letting go beside every target is an answer, or only sends the option home.</summary>
    public bool JudgesEveryRelease { get; init; }

    // The ending.
    /// <summary>Whether option visibility is refreshed before the ending plays.</summary>
    public bool RefreshesOptionsAtEnd { get; init; } = true;
}
