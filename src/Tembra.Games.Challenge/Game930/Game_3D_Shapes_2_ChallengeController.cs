/*
 * Fades the question cloud in shortly after a challenge starts, and out again when the scene's
 * cues call the public methods; the tapping itself is left to the base class.
 */
namespace Tembra.Games.Challenge.Game930;

/// <summary>The question floats in on a cloud, and the right solid grows and sparkles.</summary>
public sealed class Game_3D_Shapes_2_ChallengeController : ChallengeTapController
{
    private const double CloudDelay = 0.1;
    private const double FadeTime = 0.3;
    private const double CloudLeavingTime = 0.2;

    public required SceneObject questionCloud;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.Never,
            ThirdWrongAnswer = null,
        };

    /// <summary>
    /// The cloud has to start unseen: it begins to fade in after 0.1 s and is fully there at about
    /// 0.4 s.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) =>
        After(CloudDelay, () => Fade(questionCloud, 1, FadeTime));

    public void FadeOutIncorrectAnswer()
    {
        FadeOptions(option => !option.IsCorrect, FadeTime, 0);
        ResizeOptions(1, FadeTime);
        FadeOutQuestionCloud();
    }

    public void FadeOutQuestionCloud() => Fade(questionCloud, 0, CloudLeavingTime);

    protected override void OnCorrect(Answer answer) => answer.Object.Scale = new Vector2(Grown);
}
