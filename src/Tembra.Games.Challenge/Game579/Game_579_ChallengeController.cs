/*
 * Runs the rounds in which an umbrella may come before the tapped answer, and matches the avatar's
 * view and the weather to each stage. A dropped umbrella goes to CorrectAnsReactionAfterDrag,
 * which settles it and jumps the timeline to its feedback. The weather is started by
 * LetTheWeatherFall, after a loss or as the special animation, and runs until the scene signals
 * StopFallingParticles.
 */
namespace Tembra.Games.Challenge.Game579;

/// <summary>
/// Options are tapped and an umbrella is dragged in one challenge, though only the taps are recorded. The weather
/// falls during the skip section, which also follows a right answer.
/// </summary>
public sealed class Game_579_ChallengeController : ChallengeTapController
{
    private const double QuickWiggle = 0.3;
    private const double RevealTime = 0.5;

    private static readonly Vector2 UmbrellaPlace = new(2, -1.3f);

    /// <summary>By challenge.</summary>
    public required ParticleEmitter[] fallingParticles;
    public required SceneObject alienRewardPos;
    public required SceneObject umbrellaOption;
    public Game_579_KeyboardAccessibilityManager? keyboardAccessibilityManager;

    public override PlayRules PlayRules => PlayRules.RewardAndSound;

    /// <summary>
    /// ChallengeId counts from one, so challenge 1 plays the emitter at index 0, and there must be
    /// one for each challenge.
    /// </summary>
    public void PlayFallingParticles() => fallingParticles[ChallengeId - 1].Play();

    public void StopFallingParticles()
    {
        // Goes through all the emitters, not just the current one, and also removes what is still
        // in the air.
        foreach (var weather in fallingParticles)
        {
            weather.Stop();
            weather.Clear();
        }
    }

    public void PlayReward() => PlayRewardAt(alienRewardPos.Position);

    /// <summary>
    /// Sets the full colour in one step, without a transition.
    /// </summary>
    public void FadeInUmbrellaOption() => umbrellaOption.Picture().Color = Color.White;

    public void FadeInOptions() => FadeOptions(_ => true, RevealTime, 1);

    public void ResetAccessibilityVariables() => keyboardAccessibilityManager?.ResetTempHighlightedObject();

    /// <summary>Shows one view of the avatar, and takes the focus off the figures.</summary>
    public void ReplaceAvtar(bool replaceWithSideAvatar)
    {
        // The argument is turned round: true here, for the side view, passes false to
        // SwitchAvatar.
        uniGameControllerInstance.SwitchAvatar(!replaceWithSideAvatar);
        keyboardAccessibilityManager?.ResetVariables();
    }

    public override void QuestionFinished()
    {
        ReplaceAvtar(false);
        base.QuestionFinished();
    }

    public override void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle, QuickWiggle);

    public override void Celebrate() => PlayAvatarAnimation(CelebrationTrigger);

    public override void CorrectAnsReactionAfterDrag(SceneObject optionObj, int objID)
    {
        var answer = TapAnswer(objID, isCorrect: true);
        SettleOption(answer);
        answer.Option.tappedOnce = true;
        PlayCorrectSound(answer);
        JumpToSpecificTime(FeedbackTime(answer));
    }

    public override void PlaySpecialAnimation()
    {
        if (Rules.isSpecialAnimSameAsSkip)
            LetTheWeatherFall();
        base.PlaySpecialAnimation();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        umbrellaOption.Parent!.Position = UmbrellaPlace;
        FadeAllOptions(0);
    }

    protected override void OnOptionsShown(int challenge) => ReplaceAvtar(true);

    protected override void PromptIdleChild()
    {
        base.PromptIdleChild();
        ShowFrontAvatar();
    }

    /// <summary>
    /// Empty, so the inherited reaction does not run. ScoreWrongDrop holds what a wrong answer
    /// does.
    /// </summary>
    protected override void ReactToWrongAnswer() { }

    protected override void ScoreCorrectDrop(Answer answer)
    {
        ShowFrontAvatar();
        Celebrate();
        PlayReward();
        correctAnsGivenForCurrentChallenge++;
        // While a right answer is still missing, the challenge stays open and the options keep
        // their colliders.
        if (!HasAllCorrectAnswers)
            return;
        challengeCompleted = true;
        ManageOptionColliderActivation(false);
        FadeRemainingOptions(answer);
    }

    protected override void ScoreWrongDrop(Answer answer)
    {
        ShowSideAvatar();
        CountWrongAnswer();
        FadeWrongAnswer(answer);
    }

    protected override void OnLost(int challenge) => LetTheWeatherFall();

    private void LetTheWeatherFall()
    {
        PlayFallingParticles();
        ReplaceAvtar(true);
    }
}
