namespace Tembra.App.Framework.Challenges;

// Guided practice: a mistake never fails a challenge, and one that is given up after three still counts as a success.
public sealed partial record PlayRules
{
    private static readonly PlayRules Practice = new()
    {
        WrongAnswers = WrongAnswerRule.AlwaysCounted,
        ThirdWrongAnswer = GiveUpRule.Passed,
        Demonstration = Demonstration.RunsOn,
    };

    /// <summary>The child taps the answer. A skip plays no section: the options just fade.</summary>
    public static readonly PlayRules Guided = Practice with
    {
        RefreshesOptionsAfterCorrect = false,
        RefreshesOptionsAtEnd = false,
        PlaysSkipSection = false,
        SkipFadeTime = 0.3,
    };

    /// <summary>The child drags the answer onto a target.</summary>
    public static readonly PlayRules GuidedDrag = Practice with
    {
        WrongAnswers = WrongAnswerRule.CountedWithPenalty,
        ThirdWrongAnswer = GiveUpRule.Passed with { Ending = GiveUpEnding.Skip, TurnsAvatar = false },
        GivesUpOnDrops = true,
    };

    /// <summary>
    /// Close to the framework: even the demonstration jumps to its answer's feedback, and a round that is given up is
    /// recorded under its own number.
    /// </summary>
    public static readonly PlayRules GuidedJump = Guided with
    {
        Demonstration = Demonstration.Jumps,
        ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        RefreshesOptionsAfterCorrect = true,
        RefreshesOptionsAtEnd = true,
        SkipFadeTime = 0.75,
    };

    /// <summary>
    /// Played on the same few cards throughout: child 0 of a card marks it as right, and child n is what it shows in
    /// challenge n.
    /// </summary>
    public static readonly PlayRules Card = Guided with { Cheer = Cheer.Card, Reset = Reset.Card };

    /// <summary>Challenges end as a core game's do: a skip plays its section.</summary>
    public static readonly PlayRules SkipSection = Guided with
    {
        RefreshesOptionsAfterCorrect = true,
        RefreshesOptionsAtEnd = true,
        PlaysSkipSection = true,
        SkipFadeTime = 0.75,
    };

    /// <summary>One speaker; a skip is one slow fade and is recorded under its challenge.</summary>
    public static readonly PlayRules SlowSkip = SkipSection with
    {
        Mouths = Mouths.BySignal,
        ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        PlaysSkipSection = false,
        SkipDelay = 0.75,
    };
}
