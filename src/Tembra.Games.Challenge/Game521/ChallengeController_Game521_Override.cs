namespace Tembra.Games.Challenge.Game521;

/// <summary>Each option is a frame with its picture as first child. A right one grows and sparkles before it is scored.</summary>
public sealed class ChallengeController_Game521_Override : CelebrationController
{
    private const double GrowTime = 0.35;
    private const double SparkleTime = 0.2;

    public override PlayRules PlayRules { get; } = CelebrationRules with { CelebrationTrigger = "Av_F_Sitting_Celeb" };

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            if (IsCorrectTap(itemSeqId))
                await GrowAndSparkle(TapAnswer(itemSeqId, isCorrect: true));
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Children[0].Picture();

    protected override void OnChallengeStarting(int challenge) => ResizeOptions(1, seconds: 0);

    /// <summary>The sparkle has played by the time the answer is scored.</summary>
    protected override void SparkleFor(Answer answer) { }

    private async Task GrowAndSparkle(Answer answer)
    {
        SetVariablesBeforeAnswerCheck();

        // A prompt that ended during the wait would hand the child a second turn.
        timeLineControllerInstance.Pause();
        Resize(answer.Object, Grown, GrowTime);
        await WaitForSecondAsync(GrowTime);
        base.SparkleFor(answer);
        await WaitForSecondAsync(SparkleTime);
    }
}
