namespace Tembra.Games.Challenge.Game284;

/// <summary>A right letter sparkles and then melts away, and the holder of a wrong one wiggles.</summary>
public sealed class Game_284_2A_ChallangeController : ChallengeTapController
{
    private const double SparkleTime = 0.5;
    private const double LetterFadeTime = 1.5;

    /// <summary>For the first option.</summary>
    public required ParticleEmitter sparkle_L;

    /// <summary>For any other.</summary>
    public required ParticleEmitter sparkle_R;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { WrongWiggle = WiggleMoment.BeforeJump };

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            if (IsCorrectTap(itemSeqId))
            {
                SetVariablesBeforeAnswerCheck();
                var effect = itemSeqId == 0 ? sparkle_L : sparkle_R;
                effect.PlayAt(OptionObject(itemSeqId).Position);
                await WaitForSecondAsync(SparkleTime);
                FadeOutLetters();
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    public void FadeOutLetters() => FadeOptions(option => option.IsCorrect, LetterFadeTime, 0);

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;
}
