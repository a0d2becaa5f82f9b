/*
 * Runs rounds that have two phases, told apart by isSpinned. While it is false, the wheel is armed
 * and OnUpdate watches the idle time; a tap on the wheel or the timeout calls JumpToNextAnim,
 * which sets it and jumps to the spin section. From then on the base class handles the question,
 * and a dropped card is copied onto the target. The scene's timeline calls the public methods for
 * wheels, wiggles and fades at the right moments.
 */
namespace Tembra.Games.Assessment.Game020;

/// <summary>
/// Each opportunity starts with a spin of the wheel. Whichever card is then dropped on the target stays there.
/// </summary>
public sealed class EE_Game_020_ChallangeController : CheckUpController
{
    private const double OtherCardFadeTime = 0.25;
    private const double FadeInTime = 0.35;
    private const double FadeOutTime = 0.7;
    private const double LingerTime = 0.3;

    public required IReadOnlyList<Sprite> oppSprites;

    /// <summary>The pictures that come with the spin and go with the answer.</summary>
    public required IReadOnlyList<SceneObject> OppObj;
    public required SceneObject opppSpriteCard;
    public required SceneObject targetObj;
    public required Sprite blankSprite;
    public required SceneObject leftCard;
    public required SceneObject rightCard;
    public required SceneObject spinner;
    public required SceneObject buddyInCar;
    public required ParticleEmitter sparkle;

    /// <summary>Seconds after which the wheel spins by itself.</summary>
    public float timer = 6;
    /// <summary>
    /// False from the moment the wheel waits for its spin until JumpToNextAnim. It also keeps the
    /// host from repeating the prompt too early.
    /// </summary>
    public bool isSpinned;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { JudgesEveryRelease = true, TimesOut = false };

    /// <summary>The prompt would give the question away before the wheel has chosen it.</summary>
    protected override bool TakesHostTap => isSpinned && base.TakesHostTap;

    public void SpinnerPulsingStart() => ArmSpinner(true, "StartPulsing");

    /// <summary>
    /// Starts the wait that belongs to the wheel. The flag is reset first, so that OnUpdate applies
    /// the wheel's timer and not the base class's handling.
    /// </summary>
    public void AcceptAnswerForSpinner()
    {
        isSpinned = false;
        WaitForAnswer();
    }

    /// <summary>Spins the wheel.</summary>
    public void JumpToNextAnim()
    {
        // Disarming comes first: with its collider off, the wheel takes no second tap during the
        // spin.
        ArmSpinner(false, "StopPulsing");
        isSpinned = true;
        SetVariablesBeforeAnswerCheck();
        // The scene stores the start of the spin section in this time, so the jump leads to the
        // spin and not to a failure prompt.
        JumpToSpecificTime(Times.challangeFailedPromptTime);
    }

    public void StartRotatingWheels() => buddyInCar.Require<Animator>().SetTrigger("RotateWheels");

    public void StopRotatingWheels() => buddyInCar.Require<Animator>().SetTrigger("StopRotate");

    public void WiggleBothAnsOption()
    {
        Wiggles.Shake(leftCard);
        Wiggles.Shake(rightCard);
    }

    public void WiggleOppObject() => Wiggles.Shake(opppSpriteCard);

    public void FadeInAllOpp() => FadeOppObjects(1, FadeInTime);

    public void FadeOutAllOpp() => FadeOppObjects(0, FadeOutTime);

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        sparkle.Play();
        base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    /// <summary>
    /// The dropped card is left in view for 0.3 seconds. The base class then goes on at once, while
    /// the pictures are still fading for 0.7 seconds.
    /// </summary>
    public override void EECorrectAnswerFinished() =>
        After(
            LingerTime,
            () =>
            {
                FadeOutAllOpp();
                base.EECorrectAnswerFinished();
            }
        );

    /// <summary>
    /// The target still shows the card copied there in the round before, so it is blanked along
    /// with the change of picture.
    /// </summary>
    protected override void OnChallengeStarting(int challenge) =>
        (opppSpriteCard.Picture().Sprite, targetObj.Picture().Sprite) = (oppSprites[challenge - 1], blankSprite);

    protected override void OnUpdate()
    {
        if (isSpinned)
            base.OnUpdate();
        else if (canStartWaitForAnswer && IdleTime > timer)
            JumpToNextAnim();
    }

    protected override void OnAnswer(Answer answer) => FadeAllBut(answer, 0, OtherCardFadeTime);

    /// <summary>
    /// A wrong card completes the challenge too, so the child gets no second try at the same
    /// picture.
    /// </summary>
    protected override void ReactToWrongAnswer()
    {
        challengeCompleted = true;
        ShowSideAvatar();
    }

    /// <summary>
    /// The target takes over the card's picture after landing, which keeps the answer in view
    /// whatever happens to the card itself.
    /// </summary>
    protected override void PlaceOption(Answer answer)
    {
        Land(answer);
        targetObj.Picture().Sprite = answer.Object.Picture().Sprite;
    }

    private void ArmSpinner(bool takesTap, string trigger)
    {
        spinner.Require<Collider>().Enabled = takesTap;
        spinner.Require<Animator>().SetTrigger(trigger);
    }

    private void FadeOppObjects(float alpha, double seconds)
    {
        foreach (var picture in OppObj)
            Fade(picture, alpha, seconds);
    }
}
