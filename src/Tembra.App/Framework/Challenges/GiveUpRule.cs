namespace Tembra.App.Framework.Challenges;

/// <summary>How a challenge ends after the third wrong answer. Vary a preset with <c>with</c>.</summary>
public readonly record struct GiveUpRule
{
    /// <summary>Like a time-out: an empty answer, and no success.</summary>
    public static GiveUpRule TimedOut =>
        new()
        {
            MarksTimeOut = true,
            Record = GiveUpRecord.UnderQuestion,
            TurnsAvatar = true,
        };

    /// <summary>As <see cref="TimedOut"/>, but the avatar is left alone.</summary>
    public static GiveUpRule TimedOutQuietly => TimedOut with { TurnsAvatar = false };

    /// <summary>As <see cref="TimedOut"/>, but the challenge is a success and is recorded as passed.</summary>
    public static GiveUpRule Passed => TimedOut with { MarksTimeOut = false, CountsSuccess = true };

    /// <summary>As <see cref="Passed"/>, but the avatar is left alone.</summary>
    public static GiveUpRule PassedQuietly => Passed with { TurnsAvatar = false };

    /// <summary>As <see cref="PassedQuietly"/>, recorded under the challenge's own number.</summary>
    public static GiveUpRule PassedUnderChallenge => PassedQuietly with { Record = GiveUpRecord.UnderChallenge };

    /// <summary>An empty answer that is not marked as a time-out; no success.</summary>
    public static GiveUpRule Skipped => new() { Record = GiveUpRecord.UnderQuestion };

    /// <summary>As <see cref="Skipped"/>, marked as a time-out and recorded under the challenge's own number.</summary>
    public static GiveUpRule SkippedUnderChallenge =>
        Skipped with
        {
            MarksTimeOut = true,
            Record = GiveUpRecord.UnderChallenge,
        };

    public bool MarksTimeOut { get; init; }
    public bool CountsSuccess { get; init; }
    public GiveUpRecord Record { get; init; }

    /// <summary>Stands for result and answer in a record under the challenge, in place of empty texts.</summary>
    public string? Blank { get; init; }

    public bool TurnsAvatar { get; init; }
}

/// <summary>The number under which the empty answer of a given-up challenge is recorded.</summary>
public enum GiveUpRecord
{
    None,
    UnderQuestion,

    /// <summary>The challenge's own number, even in a game that opens with a demonstration.</summary>
    UnderChallenge,
}
