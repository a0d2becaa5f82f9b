/*
 * Runs a tapping game in which some challenges are free choices, and offers the fades that the
 * scene's timeline calls as signals. IsScored decides alike on the question number, the recording
 * and the fading of the options left over.
 */
namespace Tembra.Games.Challenge.Game514;

/// <summary>
/// Challenges 1 and 4 only let the child choose, and are not scored. The timeline puts up the fence, and lights it for
/// each animal.
/// </summary>
public sealed class ChallengeController_Game_514 : ChallengeTapController
{
    public const string Overlay = "Overlay";
    private const float OverlayAlpha = 0.8f;
    private const double FenceTime = 0.35;

    public override int QuestionId => IsScored(ChallengeId) ? base.QuestionId : 0;

    public override PlayRules PlayRules { get; } =
        PlayRules.Celebration with
        {
            CorrectHold = 0,
            CelebrationTrigger = "Av_F_Sitting_Celeb",
        };

    private GameController_Game_514 gameController_Game_514 => (GameController_Game_514)uniGameControllerInstance;

    public static bool IsScored(int challenge) => challenge is not (1 or 4);

    /// <summary>
    /// After a free choice the update still goes out, but without being recorded.
    /// </summary>
    public override void CallChallengeUpdateDelgate(bool record) =>
        base.CallChallengeUpdateDelgate(record && IsScored(ChallengeId));

    /// <summary>
    /// The light is told from the fence by its owner's name, which the scene has to set to Overlay.
    /// </summary>
    public void FadeInFence(SpriteRenderer spriteRenderer) =>
        Fade(spriteRenderer, spriteRenderer.Owner.Name == Overlay ? OverlayAlpha : 1, FenceTime);

    /// <summary>What belongs to the last challenge stays.</summary>
    public void FadeOutFence(SpriteRenderer spriteRenderer)
    {
        // A challenge counts as started once it opens, so this is already false while the last one
        // plays.
        if (gameController_Game_514.HasChallengesLeft)
            Fade(spriteRenderer, 0, FenceTime);
    }

    public void FadeOutOverlay(SpriteRenderer spriteRenderer) => Fade(spriteRenderer, 0, FenceTime);

    public void PlaySparkle(ParticleEmitter particle) => After(FenceTime, particle.Play);

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (IsScored(answer.Challenge))
            base.FadeRemainingOptions(answer);
    }
}
