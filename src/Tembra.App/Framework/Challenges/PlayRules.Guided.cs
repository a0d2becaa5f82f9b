namespace Tembra.App.Framework.Challenges;

// Guided practice: a mistake never fails a challenge, and one that is given up after three still counts as a success.
public sealed partial record PlayRules
{
    private static readonly PlayRules Practice = new()
    {
        WrongAnswers = WrongAnswerRule.Counted,
        ThirdWrongAnswer = GiveUpRule.Passed,
        Demonstration = Demonstration.RunsOn,
    };

    /// <summary>The child taps the answer.</summary>
    public static readonly PlayRules Guided = Practice with
    {
        RefreshesOptionsAfterCorrect = false,
        RefreshesOptionsAtEnd = false,
        SkipFadeTime = 0.3,
    };

    /// <summary>The child drags the answer onto a target.</summary>
    public static readonly PlayRules GuidedDrag = Practice with
    {
        Cheer = Cheer.Sound,
        ThirdWrongAnswer = GiveUpRule.PassedQuietly,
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
    /// Played on the same few cards throughout. A card has a mark, and something to show in each challenge.
    /// </summary>
    public static readonly PlayRules SameCards = Guided with { Cheer = Cheer.Card };

    /// <summary>The card game whose speakers change over by signal.</summary>
    public static readonly PlayRules SpokenCards = SameCards with { Mouths = Mouths.FirstAtEnd | Mouths.GesturesAtEnd };

    /// <summary>The card game, with framed cards.</summary>
    public static readonly PlayRules FramedCards = SameCards with { Mouths = Mouths.GesturesAtEnd };

    /// <summary>Challenges end as a core game's do: a skip plays its section.</summary>
    public static readonly PlayRules SkipSection = Guided with
    {
        RefreshesOptionsAfterCorrect = true,
        RefreshesOptionsAtEnd = true,
        SkipFadeTime = 0.75,
    };

    /// <summary>One speaker; a skip is one slow fade and is recorded under its challenge.</summary>
    public static readonly PlayRules SlowSkip = SkipSection with
    {
        Mouths = Mouths.BySignal,
        ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
    };

    /// <summary>The options lie in frames. A wrong one wiggles, and a right one grows.</summary>
    public static readonly PlayRules Framed = Guided with
    {
        Cheer = Cheer.Sound | Cheer.Grow | Cheer.Reward,
        WrongWiggle = WiggleMoment.AfterScore,
        RefreshesOptionsAfterCorrect = true,
        RefreshesOptionsAtEnd = true,
        StopsWiggles = StopsWiggles.All,
    };

    /// <summary>One option rocks as a hint until the child taps.</summary>
    public static readonly PlayRules Hinting = Framed with
    {
        Mouths = Mouths.BySignal,
        Cheer = Cheer.Sound | Cheer.Reward,
        SkipFadeTime = 0.75,
    };

    /// <summary>Two speakers, and every skip is a success.</summary>
    public static readonly PlayRules Rocking = Framed with
    {
        ThirdWrongAnswer = GiveUpRule.PassedQuietly,
        SkipFadeTime = 0.75,
        RevealTime = 0.4,
    };

    /// <summary>
    /// A signal plays the demonstration, and another gives full marks, since a skipped challenge earns nothing.
    /// </summary>
    public static readonly PlayRules DemoBySignal = Hinting with
    {
        Demonstration = Demonstration.Jumps,
        DemoOption = 0,
        ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
        HintedOption = 0,
        HintMoments = HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer,
        FullMarks = FullMarks.AtEnd,
    };

    /// <summary>
    /// The timeline brings framed pictures in and hints at them. A right answer brings no sound but its reward's.
    /// </summary>
    public static readonly PlayRules FramedHint = Hinting with
    {
        Cheer = Cheer.Reward,
        ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        RefreshesOptionsAfterCorrect = false,
        SkipFadeTime = null,
        WiggleTime = 0.3,
        PointingTime = 0.5,
    };

    /// <summary>
    /// The child plays the first challenge too, helped by the hand, and any tap earns the game's full marks.
    /// </summary>
    public static readonly PlayRules PassedByTap = Hinting with
    {
        Demonstration = Demonstration.None,
        ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
        HintMoments = HintMoments.AfterPrompt,
        FullMarks = FullMarks.ByAnyTap,
    };

    /// <summary>
    /// A right option grows amid a reward, a wrong one rocks, and a skipped challenge counts as passed.
    /// </summary>
    public static readonly PlayRules Growing = SkipSection with
    {
        Demonstration = Demonstration.Jumps,
        DemoOption = 0,
        Cheer = Cheer.Reward | Cheer.Grow,
        WrongWiggle = WiggleMoment.AfterScore,
        ThirdWrongAnswer = GiveUpRule.PassedQuietly,
    };

    /// <summary>The hint comes back after every mistake, and any skipped challenge counts as passed.</summary>
    public static readonly PlayRules SteadyHint = Hinting with
    {
        Demonstration = Demonstration.Jumps,
        DemoOption = 1,
        Cheer = Cheer.Reward,
        ExtraCorrectDelay = 0.5,
        HintedOption = 0,
        HintMoments = HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer,
    };
}
