/*
 * Runs the rounds of the soup game, in which digits are collected and the green button hands them
 * in. A tap on a digit reaches OnNumberInteracted, which marks it as selected, while letters and
 * the button go through the usual answer path, where IsCorrectTap also demands that no digit is
 * left. The public fade, puff and switch-off methods are called by the scene's timeline.
 * ResetDigits must run before a round is played, and the arrays per challenge are read at
 * ChallengeId - 1, since challenges count from 1.
 */
namespace Tembra.Games.Challenge.Game937;

/// <summary>A digit that floats in the soup.</summary>
public sealed record SoupDigitsContainer(SceneObject numberSprite, ParticleEmitter splashParticle)
{
    /// <summary>
    /// Set by the child's tap and cleared by ResetDigits. ShowAnswer lights a digit without setting
    /// it.
    /// </summary>
    public bool isSelected { get; set; }
}

/// <summary>The digits of one challenge.</summary>
public sealed record DigitsList(SoupDigitsContainer[] soupDigitsContainers);

/// <summary>
/// The child taps every digit in a soup, and only then is the green button, which is an option, the right answer.
/// </summary>
public sealed class NumeralWriting_3 : ChallengeTapController
{
    public const string PoofTrigger = "GreenButtonIn";
    private const float FoundSize = 1.25f;
    private const double QuickFade = 0.1;
    private const double DigitFadeTime = 0.5;
    private const double SoupFadeTime = 0.75;

    // By challenge. The times are those of the sections that say that digits are left.
    public required DigitsList[] digitsLists;
    public required double[] letterIncorrectAudioTimestamps;
    public required SceneObject[] lettersParent;

    public required AudioClip numberClickSound;
    public required ParticleEmitter sparkles;
    /// <summary>
    /// Whether its owner is active also records that the button has already appeared in this
    /// challenge.
    /// </summary>
    public required Animator greenButton;
    public required Animator poofAnimation;

    /// <summary>Lies under the green button, and is seen once that has been pressed away.</summary>
    public required SpriteRenderer yellowButton;
    public required SpriteRenderer[] bowlContent;
    public required ParticleEmitter[] bowlInitialParticles;
    public required double firstButtonPromptTime;

    private static readonly Color Found = Color.Hex("#9CFF57");

    /// <summary>
    /// It is not cleared between rounds, so the button is introduced once.
    /// </summary>
    private bool hasBegun;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { CelebrationTrigger = "S_Celebration" };

    private SoupDigitsContainer[] Digits => digitsLists[ChallengeId - 1].soupDigitsContainers;

    protected override void OnChallengeStarting(int challenge)
    {
        AcceptOptionInput();
        lettersParent[ChallengeId - 1].Active = true;
    }

    public void OnNumberInteracted(SceneObject option)
    {
        HandleGreenButton();
        IntroduceGreenButton();
        // A digit that is already selected matches nothing here, and its collider is off, so a
        // second tap cannot count or sound again.
        foreach (var digit in Digits.Where(digit => digit.numberSprite == option && !digit.isSelected))
        {
            (digit.isSelected, option.Require<Collider>().Enabled) = (true, false);
            digit.splashParticle.Play();
            audioManagerInstance.PlayAudioClip(numberClickSound);
            LightUp(option);
        }
    }

    /// <summary>
    /// Undoes what a round leaves behind: the selection, the disabled collider, the tint, the
    /// larger size and the fade to 0.
    /// </summary>
    public void ResetDigits()
    {
        foreach (var digit in Digits)
        {
            (digit.isSelected, digit.numberSprite.Require<Collider>().Enabled) = (false, true);
            (digit.numberSprite.Picture().Color, digit.numberSprite.Scale) = (Color.White, Vector2.One);
            Fade(digit.numberSprite, 1, DigitFadeTime);
        }
    }

    public void TurnOffOptions() => lettersParent[ChallengeId - 1].Active = false;

    public void PlayPoofAnim()
    {
        poofAnimation.Owner.Active = true;
        poofAnimation.SetTrigger(PoofTrigger);
        Fade(yellowButton, 0, DigitFadeTime);
    }

    /// <summary>
    /// HandleGreenButton does nothing while the button is active, so it must be off before it can
    /// puff in again in the next challenge.
    /// </summary>
    public void TurnOffGreenButton() => poofAnimation.Owner.Active = greenButton.Owner.Active = false;

    public void FadeInBowlContent() => FadeEach(bowlContent, 1, QuickFade);

    public void PlayStartParticles() => Array.ForEach(bowlInitialParticles, effect => effect.Play());

    public void FadeOutBowl()
    {
        FadeEach(bowlContent, 0, SoupFadeTime);
        Fade(yellowButton, 0, DigitFadeTime);
        FadeSoupContent();
    }

    protected override void OpenChallenge(int challenge)
    {
        // The first challenge goes straight to waiting for an answer, and from challenge 2 on the
        // base opening is used.
        if (challenge > 1)
            base.OpenChallenge(challenge);
        else
            WaitForAnswer();
    }

    /// <summary>
    /// With three of four digits found, the button is still a wrong answer.
    /// </summary>
    protected override bool IsCorrectTap(int index) => base.IsCorrectTap(index) && VerifyAllNumbersSelected();

    /// <summary>
    /// A tap on a letter brings the button in too, not just a tap on a digit.
    /// </summary>
    protected override void OnAnswer(Answer answer) => HandleGreenButton();

    protected override void OnCorrect(Answer answer)
    {
        sparkles.Play();
        WiggleLettersAndNumbers();
        FadeAllOptions(SoupFadeTime);
        ShowDigits();
        // Hiding the green picture uncovers the pressed button beneath it. SetUpOption turns the
        // picture on again.
        answer.Object.Picture().Enabled = false;
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        option.interactionObject.Picture().Enabled = true;
        base.SetUpOption(option, index);
    }

    /// <summary>
    /// A right option with a wrong answer means that the button was pressed too early, so the
    /// timeline goes to the words about digits that are left. A letter gets the base feedback.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        answer.Option.IsCorrect && !answer.IsCorrect
            ? letterIncorrectAudioTimestamps[ChallengeId - 1]
            : base.FeedbackTime(answer);

    protected override async Task ShowAnswer()
    {
        ShowDigits();
        // Digits that the child found are lit already, so only the rest light up, one every half
        // second. Three left take 1.5 seconds.
        foreach (var digit in Digits.Where(digit => !digit.isSelected))
        {
            LightUp(digit.numberSprite);
            await WaitForSecondAsync(DigitFadeTime);
        }
    }

    /// <summary>
    /// It is also true for a round without digits.
    /// </summary>
    public bool VerifyAllNumbersSelected() => Digits.All(digit => digit.isSelected);

    /// <summary>At the first number, since the correction of a letter would cut the words off.</summary>
    private void IntroduceGreenButton()
    {
        if (ChallengeId != 1 || hasBegun)
            return;
        hasBegun = true;
        JumpToSpecificTime(firstButtonPromptTime);
    }

    private void HandleGreenButton()
    {
        // Without this check, each further tap would set off the puff again.
        if (greenButton.Owner.Active)
            return;
        (poofAnimation.Owner.Active, greenButton.Owner.Active, yellowButton.Color) = (true, true, Color.White);
        poofAnimation.SetTrigger(PoofTrigger);
    }

    private void WiggleLettersAndNumbers()
    {
        // Digits are not among the options, so this shakes the letters, which the scene gives ids
        // other than 0.
        foreach (var option in Options.Where(option => option.interactionOptionData.optionId != 0))
            Wiggles.Shake(option.interactionObject);
    }

    private static void LightUp(SceneObject digit)
    {
        digit.Picture().TintTo(Found, DigitFadeTime);
        digit.ScaleTo(FoundSize, DigitFadeTime);
    }

    private void ShowDigits() => FadeEach(Digits.Select(digit => digit.numberSprite), 1, DigitFadeTime);

    private void FadeSoupContent()
    {
        FadeAllOptions(SoupFadeTime);
        // FadeAllOptions does not reach the digits, as they are not options, so they are faded
        // here.
        FadeEach(Digits.Select(digit => digit.numberSprite), 0, DigitFadeTime);
    }
}
