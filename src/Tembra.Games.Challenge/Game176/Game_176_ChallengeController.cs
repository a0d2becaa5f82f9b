/*
 * Leads each challenge from dragging to answering. IntroQuestionFinished pauses the timeline and
 * opens the pile, and Game_176_BallInteraction reports each dropped ball to
 * CheckBallRealeseAction, which fills a place or sends the ball home. When enough balls have
 * landed, the timeline jumps to the challenge's tap segment. In the first round that segment is a
 * second one for dragging, for which UpdateTapSegmentStartTimeOppOne rewrites the timing arrays.
 */
namespace Tembra.Games.Challenge.Game176;

/// <summary>
/// The containers of one challenge, by option. The children of each are its places, in filling order.
/// </summary>
public sealed record BallContainerData(SceneObject[] container);

/// <summary>The child drops balls into containers, and then answers by tapping one of them.</summary>
public sealed class Game_176_ChallengeController : ChallengeController
{
    /// <summary>All the balls of a challenge that has a second drag segment.</summary>
    private const int BallsInTwoSegments = 12;
    private const double SecondPromptOffset = 0.5;
    private const float Dim = 0.5f;

    public required IReadOnlyList<Sprite> colouredBallsList;
    public required SceneObject ballObjToDrag;
    public required SceneObject ballPileGlow;
    public required AudioClip ballPickUpAudioClip;
    public required AudioClip dropClip;
    public required SceneObject sovi;
    public required SceneObject avatar;
    public required double secondTapSegmentTimeOpp;

    // By challenge.
    public required double[] dragSegmentPromptTime;
    /// <summary>
    /// Where to jump when the balls are placed. An entry can change during play, so it is read at
    /// the moment of the jump.
    /// </summary>
    public required double[] tapSegmentStartTime;
    public required int[] totalNoOfBallsToDragInEachOpp;
    public required IReadOnlyList<BallContainerData> containerData;

    /// <summary>A ball may be taken from the pile.</summary>
    public bool introCanInteract;

    private int draggedBallsCount;
    private bool hasOptionSelectionStarted;

    protected override bool HasActivity => introCanInteract && !hasOptionSelectionStarted;
    protected override bool MistakesEndChallenge => false;
    public override PlayRules PlayRules { get; } = PlayRules.Plain with { FeedbackDelay = 0.5 };
    private int Round => ChallengeId - 1;

    /// <summary>
    /// The number of filled places, which is also the index of the next free one.
    /// </summary>
    public static int GetActiveChildCount(SceneObject container) => container.Children.Count(place => place.Active);

    public override void UpdateInteractionOptionData()
    {
        base.UpdateInteractionOptionData();
        (draggedBallsCount, hasOptionSelectionStarted) = (0, false);
    }

    public void IntroQuestionFinished()
    {
        ShowFrontAvatar();
        PauseTimeline();
        introCanInteract = true;
    }

    /// <summary>
    /// Turns the segment that has just begun into a second one for dragging, whose prompt is its own speech.
    /// </summary>
    public void UpdateTapSegmentStartTimeOppOne()
    {
        // The last ball of the first segment has set this, and dragging would not count as the
        // current activity until it is cleared.
        hasOptionSelectionStarted = false;
        // Must run before the next statement overwrites the start time it reads. A segment
        // starting at 20 gets its prompt at 20.5. The ball count is not reset, so the new total of
        // 12 includes the balls already placed.
        dragSegmentPromptTime[Round] = tapSegmentStartTime[Round] + SecondPromptOffset;
        (tapSegmentStartTime[Round], totalNoOfBallsToDragInEachOpp[Round]) = (
            secondTapSegmentTimeOpp,
            BallsInTwoSegments
        );
    }

    public void FadeInWrongOptions() => FadeInAllOptionSprites();

    public void CheckBallRealeseAction()
    {
        var ball = ballObjToDrag.Require<Collider>();
        // Gives the first option the ball touches, or -1 if there is none, for which
        // ElementAtOrDefault below yields null.
        var index = Challenge.optionInfoHolder.FindIndex(option =>
            ball.IsTouching(option.interactionObject.Get<Collider>())
        );
        var container = containerData[Round].container.ElementAtOrDefault(index);
        // Covers both a miss and a full tube: with 4 of 4 places active, there is no place at
        // index 4.
        if (container?.Children.ElementAtOrDefault(GetActiveChildCount(container)) is not { } place)
        {
            // Input stays closed while the ball travels, and ArriveHome opens it again. The ball
            // is not counted.
            SendHome(ballObjToDrag, reopenInput: false);
            return;
        }
        (place.Picture().Sprite, place.Active) = (ballObjToDrag.Picture().Sprite, true);
        PutBallAway(dropClip);
        // With a total of 3, the first two balls keep the pile open, and the third closes it and
        // moves on.
        introCanInteract = ++draggedBallsCount < totalNoOfBallsToDragInEachOpp[Round];
        if (introCanInteract)
            return;
        hasOptionSelectionStarted = true;
        JumpToSpecificTime(tapSegmentStartTime[Round]);
    }

    public override void PlayMessagePrompt()
    {
        // Once the tubes are filled the question is repeated, and before that the call to drag.
        JumpToSpecificTime(hasOptionSelectionStarted ? Times.challangePromptTime : dragSegmentPromptTime[Round]);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var figure in (SceneObject[])[sovi, avatar])
            figure.Require<Animator>().SetTrigger("Table_Idle");
    }

    protected override void ArriveHome(SceneObject option, bool reopenInput)
    {
        // Reopens the pile whatever reopenInput says, since a ball coming home means that there
        // are more to place.
        introCanInteract = true;
        PutBallAway(ballPickUpAudioClip);
    }

    /// <summary>
    /// The wrong tubes are dimmed to half instead of hidden, so their balls can still be compared.
    /// </summary>
    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, Dim);

    protected override Task FollowUp(Answer answer)
    {
        avatar.Require<Animator>().SetTrigger(answer.IsCorrect ? "Table_Correct" : "Table_Incorrect");
        return base.FollowUp(answer);
    }

    private void PutBallAway(AudioClip sound)
    {
        // Hiding the ball also makes it inactive, without which TakeBall would refuse the next
        // one.
        effectManagerInstance.SetInitialTransformValueOfOption(ballObjToDrag.Hidden());
        audioManagerInstance.PlayAudioClip(sound);
    }
}
