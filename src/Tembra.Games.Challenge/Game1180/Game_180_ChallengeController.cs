namespace Tembra.Games.Challenge.Game1180;

/// <summary>One challenge's story.</summary>
/// <param name="promptTimeOfEachStory">The start of each page, and then of what follows the last.</param>
public sealed record Game_180_IntroData(int noOfSubOpp, double[] promptTimeOfEachStory, Sprite[] cloudSprite);

/// <summary>
/// Each challenge first tells a story page by page. Then every right answer is marked, and the last one is praised.
/// </summary>
public sealed class Game_180_ChallengeController : ChallengeController
{
    public const float MarkScale = 0.5f;

    /// <summary>A page that is heard again starts this many seconds in.</summary>
    public const double ReplayOffset = 1;

    private const double PageWait = 10;
    private const double MarkTime = 1;

    public required SwitchedButton nextButton;
    public required SwitchedButton storyButton;
    public required SpriteRenderer storySprite;
    public required Game_180_IntroData[] introOpportunityData;
    public required ParticleEmitter glowEffect;

    /// <summary>The page that is playing, from 0.</summary>
    public int introSubOppId;

    /// <summary>The page is being heard again, and the story will then go on by itself.</summary>
    private bool isPageRepeated;

    private Routine? advance;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { FeedbackDelay = 0.5 };

    private Game_180_IntroData Tale => introOpportunityData[ChallengeId - 1];
    private ObjPulse Pulse => nextButton.Owner.Require<ObjPulse>();

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        HideMarks(_ => true);
        (nextButton.Owner.Active, introSubOppId, isPageRepeated) = (true, 0, false);
        Pulse.StopPulsing();
        ChangeStorySprite();
    }

    public void ChangeStorySprite() => storySprite.Sprite = Tale.cloudSprite[introSubOppId];

    public void IntroQuestionAsked()
    {
        if (isPageRepeated)
        {
            OnNextButtonClick();
            return;
        }
        PauseTimeline();
        nextButton.interactable = storyButton.interactable = true;
        Pulse.StartPulsing();
        advance = After(PageWait, OnNextButtonClick);
    }

    public void OnNextButtonClick()
    {
        advance?.Stop();
        nextButton.interactable = storyButton.interactable = isPageRepeated = false;
        Pulse.StopPulsing();
        JumpToSpecificTime(Tale.promptTimeOfEachStory[++introSubOppId]);
        nextButton.Owner.Active = introSubOppId < Tale.noOfSubOpp;
    }

    public void OnStoryImageClick()
    {
        advance?.Stop();
        (storyButton.interactable, isPageRepeated) = (false, true);
        JumpToSpecificTime(Tale.promptTimeOfEachStory[introSubOppId] + ReplayOffset);
    }

    protected override void OnCorrect(Answer answer)
    {
        answer.Object.Require<Collider>().Enabled = false;
        var mark = MarkOf(answer.Option)!;
        (mark.Scale, mark.Active, glowEffect.Owner.Position) = (Vector2.Zero, true, mark.Position);
        StartRoutine(() => Growth.ScaleObject(mark, MarkTime, MarkScale));
        glowEffect.Play();
    }

    protected override Task FollowUp(Answer answer)
    {
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.FollowUp(answer);
        timeLineControllerInstance.Pause();
        AcceptOptionInput();
        return Task.CompletedTask;
    }
}
