namespace Tembra.Games.Guided.Game230;

/// <summary>
/// A card is shown for a moment and then swapped for a dummy. The timeline plays on after the question, and the
/// child's turn begins at <see cref="PauseMyTimeline"/>.
/// </summary>
public sealed class GP_Game_230_ChallengeController : GuidedController
{
    public const int HighlightedChallenge = 2;

    private const int NewDummyChallenge = 3;

    /// <summary>The card has been shown a second time.</summary>
    public bool animationPlayed;

    public required AudioClip cardDropAudio;
    public required SceneObject mainCard;
    public required SceneObject dummyCard;
    public required SceneObject optionFourHighlight;
    public required Sprite oppThreeSprite;

    private bool isDropSoundPlayed;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            DemoOption = 1,
            Mouths = Mouths.BySignal,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
            RefreshesOptionsAfterCorrect = true,
            SkipFadeTime = 0.75,
        };

    private SpriteRenderer dummyCardSprite => dummyCard.Picture();

    protected override void OpenChallenge(int challenge)
    {
        SetVariablesBeforeAnswerCheck();
        optionFourHighlight.Active |= challenge == HighlightedChallenge;
    }

    public void PauseMyTimeline()
    {
        PauseTimeline();
        WaitForAnswer();
        if (ChallengeId == NewDummyChallenge)
            ChangeDummyCardSprite();
    }

    public void ForceCorrectAnswer()
    {
        if (IsDemonstrating)
            Demonstrate(demoAnswerId);
    }

    public void PlayDropCardSound()
    {
        if (!isDropSoundPlayed)
            audioManagerInstance.PlayAudioClip(cardDropAudio);
        isDropSoundPlayed = true;
    }

    public void CheckForAttempts() => animationPlayed = true;

    public void ResetAnimationBool() => animationPlayed = false;

    public void HandleCard()
    {
        if (animationPlayed)
            ShowCard(faceUp: true);
    }

    public void ShowCard(bool faceUp) => (mainCard.Active, dummyCard.Active) = (faceUp, !faceUp);

    public void ChangeDummyCardSprite() => dummyCardSprite.Sprite = oppThreeSprite;

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        PlayOn();
        if (animationPlayed)
            ShowCard(faceUp: false);
    }

    protected override void OnChallengeStarting(int challenge) => isDropSoundPlayed = false;

    /// <summary>
    /// One challenge that the child completes earns full marks, of which the demonstration is no part.
    /// </summary>
    protected override void CountSuccess()
    {
        if (challengeCompleted && QuestionId > 0)
            uniGameControllerInstance.successfullCompleteChallenges =
                challengeInfoHolder.Count - (ChallengeId - QuestionId);
    }

    protected override double FeedbackTime(Answer answer) =>
        answer.IsCorrect && animationPlayed ? answer.Data.overrideQuestionTimeOnTimeline : base.FeedbackTime(answer);
}
