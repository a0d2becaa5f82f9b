namespace Tembra.App.Framework.Challenges;

// Core games and check-ups.
public sealed partial record PlayRules
{
    /// <summary>The seconds for which most games that hold their feedback do so.</summary>
    public const double UsualHold = 1.5;

    /// <summary>The framework's own rule.</summary>
    public static readonly PlayRules Plain = new();

    /// <summary>The same, but no mistake costs anything.</summary>
    public static readonly PlayRules Forgiving = Plain with { WrongAnswers = WrongAnswerRule.Forgiven };

    /// <summary>As Plain, but the third mistake ends a challenge.</summary>
    public static readonly PlayRules ThreeTries = Plain with { ThirdWrongAnswer = GiveUpRule.TimedOut };

    /// <summary>The child taps the answer, and a wrong one wiggles.</summary>
    public static readonly PlayRules Tapped = ThreeTries with { WrongWiggle = WiggleMoment.BeforeScore };

    /// <summary>A right tap brings a reward effect in place of the right-answer sound.</summary>
    public static readonly PlayRules Rewarded = Tapped with { Cheer = Cheer.Sparkle | Cheer.Reward };

    /// <summary>A right tap brings a reward effect as well as the right-answer sound.</summary>
    public static readonly PlayRules RewardAndSound = Tapped with { Cheer = Cheer.Plain | Cheer.Reward };

    /// <summary>The child finds all the right options, and goes straight on from one to the next.</summary>
    public static readonly PlayRules FindAll = RewardAndSound with { FindsAll = true, SkipFadeTime = 0.5 };

    /// <summary>A right tap brings a reward while its feedback waits, and a skip only fades the options.</summary>
    public static readonly PlayRules RewardHold = Rewarded with { CorrectHold = UsualHold };

    /// <summary>A right tap brings a reward while its feedback waits, and a wrong option swings.</summary>
    public static readonly PlayRules Celebration = Rewarded with { CorrectHold = UsualHold, WrongSwings = true };

    /// <summary>The wrong options only dim when a challenge is complete, and the feedback waits a moment.</summary>
    public static readonly PlayRules Dimming = Plain with { FeedbackDelay = 0.5, LeavesWrongAt = 0.5f };

    /// <summary>
    /// As Dimming, but the wrong options are whole again as the challenge ends, and no mistake ends it.
    /// </summary>
    public static readonly PlayRules Returning = Dimming with
    {
        WrongReturnTime = 0.25,
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    /// <summary>A right answer is marked. Wrong ones fail a challenge, but never end it.</summary>
    public static readonly PlayRules Marked = Plain with
    {
        Cheer = Cheer.Plain | Cheer.Mark,
        WrongAnswers = WrongAnswerRule.FailsUncounted,
    };

    /// <summary>The third wrong tap fades the options away and moves on without a word.</summary>
    public static readonly PlayRules QuietSkip = Rewarded with
    {
        WiggleTime = 0.3,
        ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
    };
}
