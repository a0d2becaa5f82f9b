/*
 * Marks a tapped option and plays a sound at once, then waits 0.6 seconds before the base class
 * checks the answer.
 */
namespace Tembra.Games.Assessment.Game1007;

/// <summary>A tapped option is marked, and a moment later the avatar cheers.</summary>
public sealed class EE_Game_007_OverrideScript : CheckUpController
{
    private const double MarkTime = 0.6;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();

            // The argument is true for any option, so this sound does not tell whether the choice
            // was right.
            audioManagerInstance.PlaySfxAudios(true);
            ShowMark(Options[itemSeqId]);
            await WaitForSecondAsync(MarkTime);
            base.CheckForCorrectAnswer(itemSeqId);
        });

    /// <summary>
    /// Stays empty, as the tap has already had its sound.
    /// </summary>
    protected override void PlayCorrectSound(Answer answer) { }
}
