/*
 * Runs a story quiz in which the open page can be read aloud again while a question waits.
 * ReadBook jumps the timeline to the reading, and either EndBookReading or an answer ends it
 * through LeaveReading, with isBookReadPressed telling whether a reading was asked for. A right
 * answer changes the sprite of its hat until the feedback is over. The arrays kept by challenge
 * are read at ChallengeId - 1.
 */
using Tembra.Games.Challenge.Sets.Covers;

namespace Tembra.Games.Challenge.Game628;

/// <summary>The two pages that lie open in one challenge.</summary>
public sealed record BookPage(SceneObject imagePage, SceneObject textPage);

/// <summary>
/// Questions on a story whose page can be heard again. A right answer lights up, and the options only ever dim.
/// </summary>
public sealed class ChallengeControllerOverride_Game628() : CoverController(storyTime: 24)
{
    private const int LastFadedChallenge = 4;

    public required SceneObject[] answerButton;

    // By challenge.
    public required double[] bookReadStartTimes;
    public required BookPage[] interactableObjects;

    /// <summary>For a hat in the left half, and for any other.</summary>
    public required Sprite[] correctAnswerSprite;

    private SpriteRenderer? correctAnswerSpriteRenderer;
    private Sprite? oldSprite;
    private bool isBookReadPressed;

    private float Dimmed => effectManagerInstance.fadeValue;

    public override void IntroBookChallenge()
    {
        base.IntroBookChallenge();
        introBookTransform.Require<Collider>().Enabled = true;
    }

    public void ReadBook()
    {
        isBookReadPressed = promptOnce = true;
        gameInactivityController.ShouldTimerWork(false);
        JumpToSpecificTime(bookReadStartTimes[ChallengeId - 1]);
        // Input opens during the reading, so that an answer can interrupt it.
        AcceptOptionInput();
    }

    public void EndBookReading()
    {
        // Read before LeaveReading clears the flag. A reading nobody asked for must not report a
        // finished prompt.
        bool wasAskedFor = isBookReadPressed;
        LeaveReading();
        if (wasAskedFor)
            PromptFinished();
    }

    public void ActivateAnswerButton()
    {
        SwitchPages(true);
        SwitchButtons(true);
    }

    public void DeactivateAnswerButton() => SwitchButtons(false);

    /// <summary>
    /// Before the first right answer the renderer is null and nothing happens.
    /// </summary>
    protected override void OnFeedbackOver(int challenge) => correctAnswerSpriteRenderer?.Sprite = oldSprite;

    /// <summary>An answer cuts a reading short, whose end then never comes.</summary>
    protected override void OnAnswer(Answer answer)
    {
        if (isBookReadPressed)
            LeaveReading();
    }

    protected override void OnCorrect(Answer answer)
    {
        SwitchPages(false);
        correctAnswerSpriteRenderer = answer.Object.Picture();
        // Kept before the swap, for OnFeedbackOver to put back.
        oldSprite = correctAnswerSpriteRenderer.Sprite;
        // Integer division picks the half: of four hats, indexes 0 and 1 give 0 / 4 and 2 / 4,
        // both 0, while 2 and 3 give 4 / 4 and 6 / 4, both 1.
        correctAnswerSpriteRenderer.Sprite = correctAnswerSprite[
            2 * Array.IndexOf(answerButton, answer.Object) / answerButton.Length
        ];
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        // A wrong answer fades nothing here. A right one takes the other options down to 0.
        if (answer.IsCorrect)
            FadeOptions(option => !option.IsCorrect, FadeSpeed, 0);
    }

    protected override void FadeCorrectOptions()
    {
        // Up to challenge 4 the right option dims to the effect manager's fade value. After that
        // it stays lit.
        if (ChallengeId <= LastFadedChallenge)
            FadeOptions(option => option.IsCorrect, FadeSpeed, Dimmed);
    }

    protected override void BringOptionsBack()
    {
        // On giving up, the options are not brought back, and the pages stop taking taps.
        if (GivesUp)
            SwitchPages(false);
        else
            base.BringOptionsBack();
    }

    private void LeaveReading()
    {
        isBookReadPressed = promptOnce = false;
        gameInactivityController.ShouldTimerWork(true);
    }

    /// <summary>
    /// Needs a ChallengeId of at least 1, as challenge 1 uses entry 0.
    /// </summary>
    private void SwitchPages(bool isOn)
    {
        var pages = interactableObjects[ChallengeId - 1];
        pages.imagePage.Require<Collider>().Enabled = pages.textPage.Require<Collider>().Enabled = isOn;
    }

    private void SwitchButtons(bool isOn)
    {
        FadeEach(answerButton, isOn ? 1 : 0);
        Array.ForEach(answerButton, button => button.Require<Collider>().Enabled = isOn);
    }
}
