/*
 * Runs challenges in which one picture changes while the same buttons stay. Each start puts in the
 * challenge's sprite and makes the pictures visible again, and they fade once the answer has been
 * seen. Between challenges the buttons are only dimmed, and FadeInAllOptions brings them back. The
 * public methods without a caller here are steps to be triggered from outside, and several of them
 * jump along the timeline.
 */
namespace Tembra.Games.Sets.Frogs;

/// <summary>
/// A picture with a row of buttons, a frog that jumps once, and something to tap at the end. A tap on the host asks
/// the challenge anew, behind a poof.
/// </summary>
public abstract class FrogButtonsController : ChallengeTapController
{
    public const int LastChallenge = 5;
    private const double PoofTime = 0.6;
    private const double PulseTime = 0.2;

    /// <summary>The challenge's picture, and then what goes with it.</summary>
    public IReadOnlyList<SpriteRenderer> middleImage = [];

    /// <summary>By challenge.</summary>
    public IReadOnlyList<Sprite> middleSprites = [];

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

    /// <summary>The same objects serve every challenge, and the intro too.</summary>
    private List<OptionDataContainer> Buttons => challengeInfoHolder[Math.Max(0, ChallengeId - 1)].optionInfoHolder;

    public void AllowInteractions() => AcceptOptionInput();

    public void FadeInAllOptions() => Buttons.ForEach(FadeInOptionSprites);

    /// <summary>
    /// The growth lasts until ResizeOptions sets the buttons back to 1. The second button is dimmed
    /// whichever object is passed, so there must be at least two.
    /// </summary>
    public void ButtonClickAnimation(SceneObject thisObj)
    {
        thisObj.Scale *= Grown;
        Fade(Buttons[1].interactionObject, Dimmed);
    }

    /// <summary>
    /// The shrinking is timed from the call, not from the end of the growth.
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
        // With the collider off, a second tap cannot start the jump again.
        endGameCollider.Enabled = false;
    }

    public override void PlayHostCharacterPrompt() => JumpToSpecificTime(Times.challangeStartTime);

    protected override void AnswerHostTap()
    {
        // Input is shut first, so that no button is taken during the 0.6 seconds before the prompt
        // is played anew.
        StaticGameValues.CanClickGameOptions = false;
        poofOverOptions.Play();
        audioManagerInstance.PlayAudioClip(poofAudio);
        FadeOptions(_ => true, FadeSpeed, Dimmed);
        ResizeOptions(1, FadeSpeed);
        After(PoofTime, PlayHostCharacterPrompt);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // Challenges count from 1, so challenge 1 takes sprite 0.
        middleImage[0].Sprite = middleSprites[challenge - 1];
        foreach (var picture in middleImage)
            picture.Color = Color.White;
    }

    protected override void RevealOptions() { }

    /// <summary>
    /// Wrong buttons are dimmed after a wrong answer too.
    /// </summary>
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

    protected override void OnAnswerSeen(int challenge) => FadeEach(middleImage, 0);

    /// <summary>
    /// The buttons are needed again until challenge 5, after which they fade out wholly.
    /// </summary>
    private void PutButtonsAway() => FadeOptions(_ => true, FadeSpeed, ChallengeId == LastChallenge ? 0 : Dimmed);
}
