namespace Tembra.Games.Challenge.Game499;

/// <summary>
/// The same things are offered in every challenge, and the last one asks for another than was chosen in the second.
/// </summary>
public sealed class Game_499ChallengeController : ChallengeTapController
{
    public const int FirstLinkedChallenge = 2;
    public const int SecondLinkedChallenge = 5;

    /// <summary>What plays where an option stands, beside it under its parent.</summary>
    public const string Glitter = "Glitter";

    private const float FoundAlpha = 0.4f;

    /// <summary>By challenge: the shape to look for.</summary>
    public required SpriteRenderer[] refObjects;

    public float refObjectfadeDuration = 0.35f;

    private SceneObject? PreviousAnsObject;
    private SortingLayer previousSortingLayer;

    /// <summary>What the last challenge wants of a child who has found another in the first linked one.</summary>
    public SceneObject? NewAnswer =>
        ChallengeId == SecondLinkedChallenge && PreviousAnsObject is not null
            ? Options
                .First(option => option.IsCorrect && option.interactionObject != PreviousAnsObject)
                .interactionObject
            : null;

    /// <summary>The right answer that has just been given. The signals of its feedback act on it.</summary>
    private SceneObject correctAnsObject => OptionObject(ansId);

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            CelebrationTrigger = "S_Celebration",
            FeedbackDelay = 0.4,
            ExtraCorrectDelay = 1.1,
            ThirdWrongAnswer = null,
        };

    public override void CheckForCorrectAnswer(int itemSeqId)
    {
        if (
            ChallengeId != SecondLinkedChallenge
            || !IsCorrectTap(itemSeqId)
            || OptionObject(itemSeqId) != PreviousAnsObject
        )
        {
            base.CheckForCorrectAnswer(itemSeqId);
            return;
        }
        SetVariablesBeforeAnswerCheck();
        PlayFailedOptionPrompt();
        WiggleOption(PreviousAnsObject);
    }

    public void ScaleUpObjectSetLayer()
    {
        var group = correctAnsObject.Require<SortingGroup>();
        (previousSortingLayer, group.SortingLayer) = (group.SortingLayer, SortingLayer.Foreground);
        AnswersPlace.HomeShadow().Active = false;
    }

    public void ScaleUpObjectResetLayer()
    {
        correctAnsObject.Require<SortingGroup>().SortingLayer = previousSortingLayer;
        AnswersPlace.HomeShadow().Active = true;
    }

    /// <summary>What was found in the first linked challenge pales, so that the child sees which one is done.</summary>
    public void PaleEarlierAnswer()
    {
        if (PreviousAnsObject is not null)
            Fade(PreviousAnsObject.Picture(), FoundAlpha, refObjectfadeDuration);
    }

    public void RefObjectFadeIn() => Fade(refObjects[ChallengeId - 1], 1, refObjectfadeDuration);

    public void RefObjectFade() => Fade(refObjects[ChallengeId - 1], 0, refObjectfadeDuration);

    /// <summary>The sparkle passes from the answer to the place where it stands.</summary>
    public void SparkleAdjust()
    {
        sparkle?.Stop();
        AnswersPlace.Part(Glitter).Require<ParticleEmitter>().Play();
    }

    /// <summary>All things stay on the table, but only the right one stands out.</summary>
    protected override void ClearMistakes() => FadeOptions(option => !option.IsCorrect, SkipFadeTime, FoundAlpha);

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => option != answer.Option, FadeSpeed, FoundAlpha);

    protected override async Task ShowAnswer()
    {
        if (NewAnswer is { } answer)
            await answer.Play(Motions.Pulse);
        else
            await base.ShowAnswer();
    }

    protected override void ClearOptions() => FadeInAllOptionSprites();

    protected override void OnMistakeExplained(int challenge)
    {
        if (challenge == SecondLinkedChallenge)
            PaleEarlierAnswer();
    }

    protected override void OnChallengeEnding(int challenge) => RefObjectFade();

    protected override void OnCorrect(Answer answer)
    {
        if (answer.Challenge == FirstLinkedChallenge)
            PreviousAnsObject = answer.Object;
    }

    protected override double FeedbackTime(Answer answer) =>
        answer is { IsCorrect: true, Challenge: FirstLinkedChallenge or SecondLinkedChallenge }
            ? answer.Data.overrideAutoCompleteTimeOnTimeline
            : base.FeedbackTime(answer);

    private SceneObject AnswersPlace => correctAnsObject.Parent!;
}
