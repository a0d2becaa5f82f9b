namespace Tembra.Games.Guided.Game512;

/// <summary>A middle frame changes colour with the options' own, and a tap is judged only once they stand upright.</summary>
public sealed class Override_GP_Game_512_ChallengeController : GuidedController
{
    private const double SettleTime = 0.1;

    public SpriteRenderer? _middleFrameSR;
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            DemoOption = 1,
            SkipFadeTime = 0.35,
            RefreshesOptionsAfterCorrect = true,
            GrowTime = 0.15,
            HintTime = 0.5,
        };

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
