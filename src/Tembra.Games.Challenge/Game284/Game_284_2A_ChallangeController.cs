namespace Tembra.Games.Challenge.Game284;

/// <summary>A right letter sparkles, and melts away once it has been explained. The holder of a wrong one wiggles.</summary>
public sealed class Game_284_2A_ChallangeController : ChallengeTapController
{
    private const double SparkleTime = 0.5;
    public const float LetterFadeTime = 1.5f;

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
            }
            base.CheckForCorrectAnswer(itemSeqId);
        });

    public void FadeOutLetters() => FadeOptions(option => option.IsCorrect, LetterFadeTime, 0);

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;
}
