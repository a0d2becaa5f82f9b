namespace Tembra.Games.Challenge.Shared;

/// <summary>The tap games in which a right answer first has a show of its own, and is scored only after it.</summary>
public abstract class LateScoringController : ChallengeController
{
    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            if (IsCorrectTap(itemSeqId))
            {
                // A prompt that is still playing must not end, and open the options again, during the show.
                timeLineControllerInstance.Pause();
                SetVariablesBeforeAnswerCheck();
                ansId = itemSeqId;
                audioManagerInstance.PlaySfxAudios(true);
                await Show(TapAnswer(itemSeqId, isCorrect: true));
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected abstract Task Show(Answer answer);

    protected override void PlayCorrectSound(Answer answer) { }
}
