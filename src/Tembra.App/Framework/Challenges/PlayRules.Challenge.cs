namespace Tembra.App.Framework.Challenges;

// Core games and check-ups.
public sealed partial record PlayRules
{
    /// <summary>The seconds for which most games that hold their feedback do so.</summary>
    public const double UsualHold = 1.5;

    /// <summary>The framework's own rule.</summary>
    public static readonly PlayRules Plain = new();

    /// <summary>The child taps the answer, and a wrong one wiggles.</summary>
    public static readonly PlayRules Tapped = Plain with { WrongWiggle = WiggleMoment.BeforeScore, SkipDelay = 0.8 };

    /// <summary>A right tap brings a reward effect in place of the right-answer sound.</summary>
    public static readonly PlayRules Rewarded = Tapped with { Cheer = Cheer.Sparkle | Cheer.Reward };

    /// <summary>A right tap brings a reward effect as well as the right-answer sound.</summary>
    public static readonly PlayRules RewardAndSound = Tapped with { Cheer = Cheer.Plain | Cheer.Reward };

    /// <summary>A right tap brings a reward while its feedback waits, and a skip only fades the options.</summary>
    public static readonly PlayRules RewardHold = Rewarded with { CorrectHold = UsualHold, PlaysSkipSection = false };

    /// <summary>A skill check-up goes on at once, whatever the answer.</summary>
    public static readonly PlayRules CheckUp = Plain with { SkipDelay = 0 };

    /// <summary>The wrong options only dim when a challenge is complete, and the feedback waits a moment.</summary>
    public static readonly PlayRules Dimming = Plain with { FeedbackDelay = 0.5 };

    /// <summary>Wrong answers fail a challenge, but never end it.</summary>
    public static readonly PlayRules Marked = Plain with { WrongAnswers = WrongAnswerRule.FailsUncounted };

    /// <summary>The third wrong tap moves on without a word.</summary>
    public static readonly PlayRules QuietSkip = Tapped with
    {
        Cheer = Cheer.Sparkle | Cheer.Reward,
        ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
    };

    /// <summary>Nothing times out.</summary>
    public static readonly PlayRules SpecialPrompt = Tapped with { TimesOut = false };
}
