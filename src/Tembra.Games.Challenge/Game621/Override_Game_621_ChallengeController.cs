/*
 * Runs the play of a tapped challenge with a framed picture above the options. The frame gets its
 * new picture and fades in with the options, and fades out as the challenge ends. A right tap
 * enlarges its option and dims the wrong ones; when the feedback is over, the right one is dimmed
 * and shrunk as well.
 */
namespace Tembra.Games.Challenge.Game621;

/// <summary>A framed picture changes with every challenge. A right answer swells, and the others only dim.</summary>
public sealed class Override_Game_621_ChallengeController : ChallengeTapController
{
    private const int LastChallenge = 5;
    private const float Half = 0.5f;
    private const float Swelling = 0.1f;
    private const double SwingTime = 0.2;
    private const double SettlingTime = 0.3;
    private const double LastSkipFadeTime = 0.4;

    /// <summary>The second shows the challenge's picture.</summary>
    public required SceneObject[] frameObjecttofade;

    /// <summary>By challenge.</summary>
    public required Sprite[] spriteObject;

    /// <summary>
    /// OnCorrect stores the resting scale here, and OnFeedbackOver gives it back.
    /// </summary>
    private Vector2 originalshape = Vector2.One;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardAndSound with
        {
            WrongWiggle = WiggleMoment.BeforeJump,
            SkipFadeTime = 0.5,
        };

    public void WiggleChallengeOption(SceneObject gameObject) => WiggleOption(gameObject);

    /// <summary>One swing, during which the option takes no tap.</summary>
    public override void WiggleOption(SceneObject objToWiggle) =>
        StartRoutine(async () =>
        {
            // The rotation is reset so that the swing starts upright, even if an earlier one was
            // cut off.
            var collider = objToWiggle.Require<Collider>();
            (collider.Enabled, objToWiggle.Rotation) = (false, 0);
            await VisualEffetManager.WiggleOption(objToWiggle, SwingTime, cycles: 1, endless: false);
            // The challenge may have been completed during the swing, and then the option must
            // stay closed.
            collider.Enabled = !challengeCompleted;
        });

    public void FadeWrongOptionsNew(bool tempIsCorrect)
    {
        if (tempIsCorrect)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, Half);
    }

    protected override void OnFeedbackOver(int challenge)
    {
        foreach (var option in Options.Where(option => option.IsCorrect))
        {
            Fade(option.interactionObject, Half, SettlingTime);
            option.interactionObject.Scale = originalshape;
        }
    }

    protected override void OnOptionsShown(int challenge)
    {
        // Challenges count from 1 and the array from 0, so challenge 3 shows spriteObject[2]. The
        // swap comes before the fade, so the old picture doesn't reappear.
        frameObjecttofade[1].Picture().Sprite = spriteObject[challenge - 1];
        FadeEach(frameObjecttofade, 1);
    }

    protected override void OnCorrect(Answer answer)
    {
        originalshape = answer.Object.Require<InteractionManager>().RestingScale;
        // Adds to the resting scale rather than the current one, so the swelling can't build up: 1
        // becomes 1.1.
        answer.Object.Scale = originalshape + new Vector2(Swelling);
    }

    protected override void FadeRemainingOptions(Answer answer) => FadeWrongOptionsNew(answer.IsCorrect);

    protected override void ClearOptions()
    {
        // After the last challenge the options go altogether; before that they only dim to half.
        if (ChallengeId == LastChallenge)
            FadeAllOptions(LastSkipFadeTime);
        else
            FadeOptions(_ => true, SkipFadeTime, Half);
    }

    protected override void OnChallengeEnding(int challenge) => FadeEach(frameObjecttofade, 0, SkipFadeTime);
}
