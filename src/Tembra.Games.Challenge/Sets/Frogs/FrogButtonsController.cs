/*
 * Runs tap challenges whose answers are buttons beside a picture. A tap on the host closes the
 * options, covers them with a poof, dims them and, after PoofTime, jumps the timeline back to the
 * prompt. A right answer puts the buttons away, and a tap on the closing prop jumps to the final
 * scene. FrogStaging must set the animator, collider, jump time and poof first, since these start
 * out null or zero.
 */
namespace Tembra.Games.Challenge.Sets.Frogs;

/// <summary>
/// A picture with a row of buttons, a frog that jumps once, and something to tap at the end. A tap on the host asks
/// the challenge anew, behind a poof.
/// </summary>
public abstract class FrogButtonsController : ChallengeTapController
{
    public const int LastChallenge = 5;
    private const double PoofTime = 0.6;
    private const double PulseTime = 0.2;

    // Set by FrogStaging.
    public Animator FrogAnimator { get; set; } = null!;
    public AudioClip FrogSound { get; } = Sounds.Ribbit;
    public Collider endGameCollider = null!;
    public double endGameJumpTime;
    public Poof poofOverOptions = null!;
    public AudioClip poofAudio = Sounds.Poof;

    protected static readonly PlayRules FrogButtonsRules = PlayRules.Tapped with
    {
        Cheer = Cheer.Sparkle | Cheer.Reward,
        WrongWiggle = WiggleMoment.Never,
        CelebrationTrigger = "S_Celebration",
    };

    public override PlayRules PlayRules => FrogButtonsRules;

    private float Dimmed => effectManagerInstance.fadeValue;

    public void FadeInAllOptions() => FadeInAllOptionSprites();

    /// <summary>
    /// The shrink is timed from the start of the growth, FadeSpeed later, not from its end.
    /// </summary>
    public void EnlargeButton(int optionId)
    {
        var button = OptionObject(optionId);
        Resize(button, Grown, PulseTime);
        After(FadeSpeed, () => Resize(button, 1, PulseTime));
    }

    public void EndGameJump()
    {
        JumpToSpecificTime(endGameJumpTime);
        // With the collider off, a second tap can't restart the final scene.
        endGameCollider.Enabled = false;
    }

    public override void PlayHostCharacterPrompt() => JumpToSpecificTime(Times.challangeStartTime);

    protected override void AnswerHostTap()
    {
        CloseOptions();
        poofOverOptions.Play();
        audioManagerInstance.PlayAudioClip(poofAudio);
        FadeOptions(_ => true, FadeSpeed, Dimmed);
        ResizeOptions(1, FadeSpeed);
        After(PoofTime, PlayHostCharacterPrompt);
    }

    /// <summary>
    /// Left empty because FrogStaging hands FadeInAllOptions to the stage as its RevealOptions.
    /// </summary>
    protected override void RevealOptions() { }

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, Dimmed);

    protected override void BringOptionsBack()
    {
        if (!GivesUp)
            base.BringOptionsBack();
    }

    protected override void FadeCorrectOptions()
    {
        PutButtonsAway();
        ResizeOptions(1, FadeSpeed);
    }

    /// <summary>
    /// Challenges 1 to 4 leave the buttons dimmed at fadeValue; challenge 5 fades them to 0.
    /// </summary>
    private void PutButtonsAway() => FadeOptions(_ => true, FadeSpeed, ChallengeId == LastChallenge ? 0 : Dimmed);
}
