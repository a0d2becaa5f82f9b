/*
 * Runs a tap game in which the right option changes its picture instead of just going away. The
 * scene's script calls ReplaceCorrectansSprite and FadeCorrectAnswer at their moments, while the
 * overrides adjust what the base class does with the options. EndGameJump is shared by the crown's
 * tap and the script's timeout.
 */
namespace Tembra.Games.Challenge.Game479;

/// <summary>
/// A right option grows with what it stands on, and takes another picture. A frog and a last prize can be tapped.
/// </summary>
public sealed class Game_479ChallengeController : ChallengeTapController
{
    private const double OpeningDelay = 0.4;
    private const double CorrectFadeTime = 0.45;

    public required Collider endGameCollider;
    public required double endGameJumpTime;

    /// <summary>By challenge.</summary>
    public required Sprite[] spriteOnCorrectAnswer;

    public required Animator FrogAnimator { get; init; }

    public required AudioClip FrogSound { get; init; }

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WigglesBelow = 3,
            CelebrationTrigger = "S_Celebration",
            SkipFadeTime = 0.6,
        };

    /// <summary>
    /// There must be a right option, since First throws without one.
    /// </summary>
    private OptionDataContainer FirstCorrect => Options.First(option => option.IsCorrect);

    public override void StartChallenge()
    {
        // The options are shown at once, and the base class starts 0.4 seconds later.
        RevealOptions();
        After(OpeningDelay, base.StartChallenge);
    }

    /// <summary>
    /// Challenges count from 1. The Max lets a ChallengeId of 0 use the first entry too.
    /// </summary>
    public void FadeInAllOptions() =>
        challengeInfoHolder[Math.Max(ChallengeId, 1) - 1].optionInfoHolder.ForEach(FadeInOptionSprites);

    public void ReplaceCorrectansSprite() =>
        FirstCorrect.interactionObject.Picture().Sprite = spriteOnCorrectAnswer[ChallengeId - 1];

    public void FadeCorrectAnswer() => FadeOutOptionSprites(FirstCorrect, CorrectFadeTime, 0);

    public void EndGameJump()
    {
        JumpToSpecificTime(endGameJumpTime);
        // With the collider off, the crown can't be tapped for a second jump.
        endGameCollider.Enabled = false;
    }

    protected override void OnQuestionAsked(int challenge) => FadeInAllOptions();

    /// <summary>
    /// The parent is scaled, so the lily pad grows with the letter.
    /// </summary>
    protected override void OnCorrect(Answer answer) => answer.Object.Parent!.Scale = new Vector2(Grown);

    protected override SceneObject? WiggleTarget(int option) => OptionObject(option).Parent;

    protected override void BringOptionsBack()
    {
        if (!GivesUp)
            base.BringOptionsBack();
    }

    /// <summary>
    /// Only undoes the growth from OnCorrect. The fade comes from FadeCorrectAnswer, when the
    /// script signals it.
    /// </summary>
    protected override void FadeCorrectOptions()
    {
        foreach (var option in Options)
            option.interactionObject.Parent!.Scale = Vector2.One;
    }
}
