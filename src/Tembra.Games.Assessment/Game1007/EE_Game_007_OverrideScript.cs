namespace Tembra.Games.Assessment.Game1007;

/// <summary>A tapped option shows its mark for a moment before the avatar cheers.</summary>
public sealed class EE_Game_007_OverrideScript : CheckUpController
{
    private const double MarkTime = 0.6;

    public override PlayRules PlayRules { get; } =
        PlayRules.CheckUp with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();

            audioManagerInstance.PlaySfxAudios(true);
            var mark = MarkOf(Options[itemSeqId])!;
            mark.Active = true;
            await WaitForSecondAsync(MarkTime);
            mark.Active = false;
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected override void PlayCorrectSound(Answer answer) { }
}
