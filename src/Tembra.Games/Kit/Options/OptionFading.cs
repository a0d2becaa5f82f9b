namespace Tembra.Games.Kit.Options;

public static class OptionFading
{
    /// <summary>For a game whose options stay from round to round, or whose controller alone fades them.</summary>
    public static void NeverFadesOptions(this Stage stage)
    {
        var effects = stage.Effects;
        effects.shouldOptionsFadeInOnStart = effects.shouldAllOptionsFadeInSkip = false;
        effects.shouldWrongAnswerFade = false;
        effects.shouldWrongOptionsFadesAfterCorrectAnswer = effects.shouldCorrectOptionsFadesBeforeChallengeEnds =
            false;
    }

    /// <summary>
    /// For a game in which one answer completes a round, however many of its options are marked right.
    /// </summary>
    public static void NeedsOneAnswer(this Stage stage) =>
        (stage.Rules.overrideCorrectIncorrectOptionCount, stage.Rules.totalCorrectOptionsInEachChallenge) = (false, 1);
}
