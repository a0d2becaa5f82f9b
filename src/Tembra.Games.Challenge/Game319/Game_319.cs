/*
 * Holds the animations that Game319Scene signals: sitting down before the intro, fading the solved
 * fish during its dive, and the closing splash. The usual fading of correct options is switched
 * off, because the scene times that fade itself.
 */
namespace Tembra.Games.Challenge.Game319;

/// <summary>The avatar sits and cheers, feedback follows a tap at once, and the game ends with a splash.</summary>
public sealed class Game_319 : ChallengeController
{
    private const double FadeTime = 0.5;
    private const double SplashTime = 0.5;

    public required SceneObject avatar;
    public required SceneObject[] splash;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            CelebrationTrigger = "Av_F_SittingCelebration_01",
            FeedbackDelay = 0,
            ChallengeEndDelay = 0.3,
        };

    /// <summary>Both views of the child sit down.</summary>
    public void run_animation()
    {
        // Rules.avatarSide has to be set by the time this is signalled, and both views need an
        // Animator.
        foreach (var view in (SceneObject[])[avatar, Rules.avatarSide!])
            view.Require<Animator>().SetTrigger("Av_F_SittingIdle_2");
    }

    public void FadeCorrectOption() => FadeOptions(option => option.IsCorrect, FadeTime, 0);

    public void EndGameAnimation() =>
        Run(async () =>
        {
            // The sprays start out hidden, so each is made active before its trigger is set. They
            // are hidden again once the clip has run.
            foreach (var spray in splash)
            {
                spray.Active = true;
                spray.Require<Animator>().SetTrigger("Splash");
            }
            await WaitForSecondAsync(SplashTime);
            Array.ForEach(splash, spray => spray.Active = false);
        });

    /// <summary>
    /// Left empty on purpose of timing: the scene calls FadeCorrectOption as the dive begins, and a
    /// fade from here would come on top of that.
    /// </summary>
    protected override void FadeCorrectOptions() { }

    protected override void ClearOptions() => FadeOptions(option => option.IsCorrect, SkipFadeTime, 0);
}
