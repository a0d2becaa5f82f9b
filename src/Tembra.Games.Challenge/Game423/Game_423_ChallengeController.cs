/*
 * Runs the two-tap answer: it shows which pot is selected, hints at the whiteboard when the child
 * hesitates, and hides or restores the unknown colour around the verdict. CheckForCorrectAnswer
 * silences the prompt and the hint before the base class judges the option. AfterTapScored then
 * makes the unknown colour vanish, and OnIncorrectAnswerFinished brings it back for another try.
 * The flag hasTouchedOption links the taps, and is cleared for a new challenge and after a wrong
 * answer.
 */
namespace Tembra.Games.Challenge.Game423;

/// <summary>An answer takes two taps: one selects an option, and one on the whiteboard hands it in.</summary>
public sealed class Game_423_ChallengeController : ChallengeController
{
    // The colour animators' triggers, and the option animators' flags.
    public const string Vanish = "Trigger0";
    public const string Return = "Trigger0-50";
    public const string AtRest = "DefaultT 0";
    public const string Selected = "WiggleIn 0";

    private const double Beat = 0.3;
    private const double HintAfter = 3;
    private const float Grown = 1.1f;

    public required SpriteResolver mouthResolver1;
    public required ParticleEmitter SparkleCenter;
    public required SceneObject PinkHand;
    public required SceneObject whiteBoard;

    /// <summary>By option.</summary>
    public required IReadOnlyList<Animator> wiggleObj;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<Animator> ColorAnimators;

    /// <summary>The option that was selected last.</summary>
    public int TempSequenceId;

    /// <summary>An option is selected.</summary>
    public bool hasTouchedOption;

    /// <summary>
    /// Stays set after ShowHand has finished, so the hand is offered once, until HideHand sets this
    /// back to null.
    /// </summary>
    private Routine? hint;

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { RefreshesOptionsAtEnd = false };
    private Animator Colour => ColorAnimators[ChallengeId - 1];

    public void CenterSpakle()
    {
        SparkleCenter.Owner.LocalPosition = whiteBoard.LocalPosition;
        SparkleCenter.Play();
    }

    public void FadeInObject(SceneObject thing) => Fade(thing, 1, Beat);

    public void FadeObject(SceneObject thing) => Fade(thing, 0, Beat);

    public void HandGesture(bool isRequired) => Owner.Require<CharacterAnimator>().IsHandGestureRequired = isRequired;

    /// <summary>Grows and wiggles one option, or none, and puts the others to rest.</summary>
    public void ShowSelection(int? selected)
    {
        // With null, no index is equal to the selection, so each option returns to scale 1 and
        // stops wiggling.
        foreach (var (index, wiggle) in wiggleObj.Index())
        {
            OptionObject(index).Scale = new Vector2(index == selected ? Grown : 1);
            wiggle.SetBool(Selected, index == selected);
            wiggle.SetBool(AtRest, index != selected);
        }
    }

    public override void UpdateChallengeData()
    {
        hasTouchedOption = false;
        base.UpdateChallengeData();
    }

    public override void CheckForCorrectAnswer(int itemSeqId) =>
        Run(async () =>
        {
            SetVariablesBeforeAnswerCheck();
            // A reminder that ended during one of the waits would let the option be handed in twice.
            timeLineControllerInstance.Pause();
            HideHand();
            await WaitForSecondAsync(Beat);
            base.CheckForCorrectAnswer(itemSeqId);
        });

    protected override void OnIncorrectAnswerFinished() =>
        Run(async () =>
        {
            hasTouchedOption = false;
            // The Return clip lasts 0.3, the same as the wait, so the unknown colour is back
            // before the base class goes on.
            Colour.SetTrigger(Return);
            await WaitForSecondAsync(Beat);
            base.OnIncorrectAnswerFinished();
        });

    protected override void OnLost(int challenge)
    {
        ShowSelection(null);
        HideHand();
        // The animator sets the blob's opacity itself, so it is switched off first, or it would
        // work against the fade.
        Colour.Enabled = false;
        Fade(Colour.Owner, 0, Beat);
    }

    public override void StartEndGameAnimation()
    {
        this.SpeakWith(mouthResolver1);
        base.StartEndGameAnimation();
    }

    protected override void OnUpdate()
    {
        if (hint is null && hasTouchedOption && canStartWaitForAnswer && IdleTime > HintAfter)
            hint = StartRoutine(ShowHand);
        base.OnUpdate();
    }

    protected override async Task AfterTapScored(Answer answer)
    {
        // Vanish lasts 0.2 and the wait 0.3, so the blob is gone before its animator may be
        // switched off. After a wrong answer the animator stays on, because Return needs it.
        Colour.SetTrigger(Vanish);
        await WaitForSecondAsync(Beat);
        Colour.Enabled = !answer.IsCorrect;
    }

    private async Task ShowHand()
    {
        PinkHand.Active = true;
        FadeInObject(PinkHand);
        await WaitForSecondAsync(Beat);
        PinkHand.Require<Animator>().Enabled = true;
    }

    private void HideHand()
    {
        // Stopped first, since a ShowHand still in its wait would otherwise start the tapping
        // again after the hand was dismissed.
        hint?.Stop();
        hint = null;
        PinkHand.Require<Animator>().Enabled = false;
        FadeObject(PinkHand);
    }
}
