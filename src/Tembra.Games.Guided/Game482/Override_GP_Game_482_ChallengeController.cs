/*
 * Builds play rules that hint, after the question and after the prompt, at the option whose index
 * the scene sets.
 */
namespace Tembra.Games.Guided.Game482;

/// <summary>In challenge 2 one option rocks as a hint until the child answers.</summary>
public sealed class Override_GP_Game_482_ChallengeController : GuidedController
{
    public required int continuouslyWigglingOptionId;

    /// <summary>
    /// Built on first read and then kept: a property initializer could not read
    /// continuouslyWigglingOptionId, and a later change to that field would not reach HintedOption.
    /// </summary>
    public override PlayRules PlayRules =>
        field ??= PlayRules.Guided with
        {
            StopsWiggles = StopsWiggles.All,
            Cheer = Cheer.Sound | Cheer.Grow | Cheer.Reward,
            WrongWiggle = WiggleMoment.AfterScore,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = 0.75,
            HintMoments = HintMoments.AfterQuestion | HintMoments.AfterPrompt,
            HintedOption = continuouslyWigglingOptionId,
            HintTime = 0.6,
            RevealTime = 0.4,
        };
}
