namespace Tembra.Games.Guided.Sets.MiddlePictures;

/// <summary>
/// A middle frame changes colour with the options' own, and a tap is judged only once they stand upright.
/// </summary>
public abstract class MiddleFrameController : GuidedController
{
    private const double SettleTime = 0.1;

    public SpriteRenderer? _middleFrameSR;

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            ResetRotation();
            await WaitForSecondAsync(SettleTime);
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected override void OnChallengeStarting(int challenge) => _middleFrameSR?.Sprite = frameSprites[challenge - 1];
}
