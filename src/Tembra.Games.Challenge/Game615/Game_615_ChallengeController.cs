/*
 * Shows the riddle of the current challenge on a shared screen and marks the outcome on the two
 * cards. OnChallengeStarting swaps the screen picture and clears the marks, and OnCorrect marks
 * the right card and dims the other. FadeOutAnswerCards is called from outside, after the praise.
 */
namespace Tembra.Games.Challenge.Game615;

/// <summary>
/// Two cards under a screen. They can be tapped while the instruction is repeated, and the wrong one dims instead of
/// going.
/// </summary>
public sealed class Game_615_ChallengeController : ChallengeTapController
{
    public const int RocketChallenge = 5;
    public const double FadeTime = 0.75;

    private const float Dimmed = 0.5f;

    // By challenge.
    public required double[] repeatInstructionSetTime;
    public required Sprite[] screenSprites;

    public required SceneObject screenSprite;

    /// <summary>By option.</summary>
    public required SceneObject[] optionHighlight;
    public required SceneObject[] rocketAndFire;

    public override PlayRules PlayRules => PlayRules.RewardAndSound;

    /// <summary>
    /// Input opens before the jump, so a tap counts while the instruction is still being repeated.
    /// </summary>
    public override void QuestionFinished()
    {
        ShowFrontAvatar();
        AcceptOptionInput();
        timeLineControllerInstance.JumpToSpecificTime(repeatInstructionSetTime[ChallengeId - 1]);
    }

    public void FadeOutAnswerCards() =>
        FadeEach(challengeInfoHolder[0].optionInfoHolder.Select(card => card.interactionObject), 0, FadeTime);

    protected override void OnChallengeStarting(int challenge)
    {
        FadeScreenSprite(1);
        Array.ForEach(optionHighlight, highlight => highlight.Active = false);
        // Activates the parts only; the flame stays transparent until the ending fades it in.
        if (challenge == RocketChallenge)
            HandleRocketAndFire();
    }

    protected override void OnCorrect(Answer answer)
    {
        optionHighlight[answer.Index].Active = true;
        Fade(OptionObject(answer.Index == 0 ? 1 : 0), Dimmed, FadeTime);
    }

    private void FadeScreenSprite(float alpha)
    {
        // Made transparent before the picture changes, so that the new riddle fades in from
        // nothing instead of replacing the old one in full view.
        screenSprite.Unseen().Picture().Sprite = screenSprites[ChallengeId - 1];
        Fade(screenSprite, alpha, FadeTime);
    }

    private void HandleRocketAndFire() => Array.ForEach(rocketAndFire, part => part.Active = true);
}
