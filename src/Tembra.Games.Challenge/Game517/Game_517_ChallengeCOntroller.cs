/*
 * Runs a challenge in which tapping an option only tries it out in the middle, and the green
 * button hands it in. CheckForMiddleOptionActivation stores the choice, plays the poof, draws the
 * option in the middle and then lights the button, whose tap submits newSeqId for judging.
 * OnAnswer ends the pending choice and dims the button, and OnMistakeExplained restores the
 * options for another try. Extra.optionIsSelected links these steps: it is true from the tap until
 * the answer or the end of the challenge, and steps that resume after a wait check it. Challenges
 * count from 1, so the per-challenge arrays are read at ChallengeId - 1.
 */
namespace Tembra.Games.Challenge.Game517;

/// <summary>
/// A tap only chooses an option, which the middle then shows. The green button judges the last choice.
/// </summary>
public class Game_517_ChallengeCOntroller : ChallengeTapController
{
    public const int SpillChallenge = 1;
    public const int WheelsChallenge = 2;
    public const int RainChallenge = 5;

    private const double FadeTime = 0.3;
    private const double PoofTime = 0.25;
    private const float Dimmed = 0.5f;

    public required Game517ExtraNeed Extra;

    /// <summary>The option that was chosen last.</summary>
    public int newSeqId;

    protected static readonly PlayRules Game517Rules = PlayRules.Tapped with { WrongWiggle = WiggleMoment.Never };

    public override PlayRules PlayRules => Game517Rules;

    private OppShapes Shapes => Extra.oppShapes[ChallengeId - 1];

    /// <summary>
    /// Calls QuestionFinished only while no choice is pending, so a child who has already tapped an
    /// option goes on to the green button instead.
    /// </summary>
    public void QUestionFinishedBeforeOptionSelection()
    {
        if (!Extra.optionIsSelected)
            QuestionFinished();
    }

    /// <summary>
    /// Index and flag are set before the wait. If the button is still lit from an earlier choice,
    /// tapping it during the 0.25 seconds of the poof therefore submits the new option, even though
    /// the middle still shows the old one.
    /// </summary>
    public void CheckForMiddleOptionActivation(int seqId) =>
        Run(async () =>
        {
            (newSeqId, Extra.optionIsSelected) = (seqId, true);
            Extra.poofAnimator[ChallengeId - 1].Play();
            await WaitForSecondAsync(PoofTime);
            TryOut(seqId);

            // The choice may have been judged meanwhile, and its feedback must play to its end.
            if (!Extra.optionIsSelected)
                return;
            GreenButtonFading(isLit: true);
            GreenButtonPrompt();
        });

    public void Opp1SparklePlay()
    {
        Extra.sparkle.Play();
        audioManagerInstance.PlayAudioClip(Extra.sparkleAudio);
    }

    protected override void OnMistakeExplained(int challenge)
    {
        if (ChallengeId == RainChallenge)
            RainOnCat(false);
        GreenButtonAndOptionsActive();
    }

    protected virtual void GreenButtonPrompt()
    {
        PauseTimeline();
        JumpToSpecificTime(Times.challangeAutoCompleteTime);
    }

    protected override void OnChallengeStarting(int challenge)
    {
        // The index is that of the challenge before: when challenge 3 starts, oppShapes[1] loses
        // its first shape. Challenge 1 has none before it.
        if (challenge > 1)
            Extra.oppShapes[challenge - 2].shapes[0].Active = false;
        GreenButtonFading(isLit: false);
    }

    protected override void OnAnswer(Answer answer)
    {
        Extra.optionIsSelected = false;
        // After a right answer the right option is left out and keeps its brightness while the
        // others dim. After a wrong one the first test is true for each option, so all of them
        // dim.
        FadeOptions(option => !answer.IsCorrect || !option.IsCorrect, FadeTime, Dimmed);
        GreenButtonFading(isLit: false);
    }

    protected override void PlayCorrectSound(Answer answer) { }

    protected override void PlayWrongSound(Answer answer) { }

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Challenge != RainChallenge)
            return;
        Extra.opp5Rain[0].Play();
        Extra.opp5CatAnimator.SetTrigger("Idle");
    }

    protected override void OnWrong(Answer answer)
    {
        // The rain is held back once the count reaches the limit less one: with a limit of 3 it
        // would start at counts 0 and 1, but not at 2.
        if (answer.Challenge == SpillChallenge)
            Show(Extra.opp1LeftObj, true);
        else if (answer.Challenge == RainChallenge && wrongAnsGivenCount < WrongAnswerLimit - 1)
            RainOnCat(true);
    }

    /// <summary>What did not work is taken away.</summary>
    protected override void OnLost(int challenge)
    {
        // Takes the middle pictures of all options, not just those of the last choice, since the
        // groups are flattened into one list.
        FadeEach(Shapes.midObj.SelectMany(group => group.midObj), 0, FadeTime);
        if (challenge == SpillChallenge)
            FadeEach(Extra.opp1LeftObj, 0, FadeTime);
        else if (challenge == RainChallenge)
            RainOnCat(false);
    }

    /// <summary>The right thing is tried, and works.</summary>
    protected override async Task ShowAnswer()
    {
        // Uses the same poof and delay as a tap, so the right option replaces the last choice in
        // the middle before the base class goes on. One option must be right, because FindIndex
        // gives -1 otherwise and the wheels are looked up by that index.
        Extra.poofAnimator[ChallengeId - 1].Play();
        await WaitForSecondAsync(PoofTime);
        TryOut(Options.ToList().FindIndex(option => option.IsCorrect));
        await base.ShowAnswer();
    }

    protected override void OnChallengeEnding(int challenge)
    {
        // Clearing the flag also stops a choice that is still waiting for its poof from lighting
        // the button again after the challenge has ended.
        Extra.optionIsSelected = false;
        GreenButtonFading(isLit: false);
        PoofAwayOptionsAndMiddleOptions();
    }

    private static void Show(SceneObject[] pictures, bool isSeen) =>
        Array.ForEach(pictures, picture => picture.Picture().Alpha = isSeen ? 1 : 0);

    private void RainOnCat(bool rains)
    {
        if (rains)
            Extra.opp5Rain[1].Play();
        else
            Extra.opp5Rain[1].Stop();
        Extra.opp5CatAnimator.SetTrigger(rains ? "Sad" : "Idle");
    }

    /// <summary>
    /// Picture, collider and greenButtonIsActive change together. The last two switch at once,
    /// while the fade takes 0.3 seconds, so a button that is still dimming no longer submits.
    /// </summary>
    private void GreenButtonFading(bool isLit)
    {
        Fade(Extra.greenButton, isLit ? 1 : Dimmed, FadeTime);
        Extra.greenButtonIsActive = Extra.greenButton.Require<Collider>().Enabled = isLit;
    }

    /// <summary>
    /// Clears away what the mistake left in the middle: the left objects that OnWrong showed in the
    /// spill challenge, elsewhere the pictures of the wrong options. Then it brings the options
    /// back to full brightness.
    /// </summary>
    private void GreenButtonAndOptionsActive()
    {
        FadeEach(
            ChallengeId == SpillChallenge
                ? Extra.opp1LeftObj
                : OfWrongOptions(Shapes.midObj).SelectMany(group => group.midObj),
            0,
            FadeTime
        );
        FadeOptions(_ => true, FadeTime, 1);
    }

    private void TryOut(int option)
    {
        if (ChallengeId == WheelsChallenge)
            OppSecondSpriteChange(option);
        else
            ActivateDeactivateMidObj(option);
    }

    /// <summary>
    /// The wheels have no pictures of their own for each option: they take over the sprite of the
    /// option that was chosen.
    /// </summary>
    private void OppSecondSpriteChange(int seqId)
    {
        foreach (var wheel in Shapes.midObj[seqId].midObj)
            (wheel.Picture().Sprite, wheel.Picture().Alpha) = (OptionObject(seqId).Picture().Sprite, 1);
    }

    /// <summary>
    /// Sets each group in one pass, so a new choice also hides the one before it.
    /// </summary>
    private void ActivateDeactivateMidObj(int iD)
    {
        foreach (var (index, group) in Shapes.midObj.Index())
            Show(group.midObj, index == iD);
    }

    /// <summary>
    /// What stays depends on the challenge. The wheels lose both middle and shapes; others lose
    /// only the middle. In the rain challenge the right option's middle shape stays, unless the
    /// wrong answers have reached the limit: then the rain stops and everything fades.
    /// </summary>
    private void PoofAwayOptionsAndMiddleOptions()
    {
        FadeAllOptions(FadeTime);
        if (ChallengeId == WheelsChallenge)
            FadeEach(Shapes.middleShapes.Concat(Shapes.shapes), 0, FadeTime);
        else if (ChallengeId != RainChallenge)
            FadeEach(Shapes.middleShapes, 0, FadeTime);
        else if (wrongAnsGivenCount != WrongAnswerLimit)
            FadeEach(OfWrongOptions(Shapes.middleShapes), 0, FadeTime);
        else
        {
            Extra.opp5Rain[1].Stop();
            FadeEach(Shapes.middleShapes.Concat(Shapes.shapes), 0, FadeTime);
        }
    }

    /// <summary>
    /// Matches by position, so the array must be in the order of Options and no longer than it.
    /// </summary>
    private IEnumerable<T> OfWrongOptions<T>(T[] byOption) => byOption.Where((_, index) => !Options[index].IsCorrect);
}

/// <summary>
/// In Spanish the reminder of the green button counts as the challenge's prompt, and stops the idle clock.
/// </summary>
public sealed class ESP_Game_517_ChallengeController : Game_517_ChallengeCOntroller
{
    protected override void GreenButtonPrompt()
    {
        SetVariablesForPromptTime();
        CallOptionVisibilityDelegate();
        base.GreenButtonPrompt();
    }
}
