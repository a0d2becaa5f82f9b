/*
 * Drives a drag-and-drop challenge from the drop to the last filled socket. A right drop comes in
 * through PlaceOption and a wrong one through RefuseDrop, which forces the same placement once the
 * mistake limit is reached. HandleOptionSocketing picks and reserves a socket and starts the
 * flight; Arrive fills the socket, then waits for the next answer or ends the challenge, with or
 * without a reward. In challenge 2 the second block stays dimmed and locked until the first has
 * landed.
 */
namespace Tembra.Games.Guided.Game496;

/// <summary>The dotted outlines of one challenge.</summary>
public sealed record DottedLines(IReadOnlyList<SpriteRenderer> sprites);

/// <summary>The blocks of one challenge, as they show once they are placed.</summary>
public sealed record PlacedBlocks(IReadOnlyList<SpriteRenderer> blocks);

/// <summary>
/// The child drags blocks onto dotted lines, where each snaps into its socket, or into the first free one that it fits.
/// After three wrong drops the game places the block itself.
/// </summary>
public sealed class GP_Game_496_ChallengeController : ChallengeController
{
    private const int PairChallenge = 2;
    private const int LastChallenge = 3;
    private const int BlocksInPair = 2;
    private const int BlocksInLast = 4;
    private const float Dimmed = 0.3f;
    private const double ClearingTime = 0.5;
    private const double WiggleTime = 0.7;
    private const int WiggleCycles = 3;

    // By challenge.
    public required DottedLines[] dottedLines;
    public required PlacedBlocks[] placedBlocks;

    public required AudioClip socketingAudio;
    public required Vector2 rewardPlayPosition;

    /// <summary>
    /// Index of the next block to show in placedBlocks[0]. It only goes up, so HandleOpportunityOne
    /// may be called at most once for each block there.
    /// </summary>
    private int firstOppBlockCount;

    public override PlayRules PlayRules { get; } =
        PlayRules.Forgiving with
        {
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
        };

    protected override bool MistakesEndChallenge => true;
    protected override bool LiesRightly => HasAllCorrectAnswers;

    private IReadOnlyList<SpriteRenderer> Outlines => dottedLines[ChallengeId - 1].sprites;

    /// <summary>The child's turn comes only with the prompt that follows.</summary>
    public override void QuestionFinished() { }

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        // The count check keeps a prompt that ends after the first placement from locking the
        // second block again.
        if (ChallengeId == PairChallenge && correctAnsGivenForCurrentChallenge == 0)
            OfferSecondBlock(false);
    }

    /// <summary>Shows the next block of the first challenge, which the host has laid.</summary>
    public void HandleOpportunityOne() => placedBlocks[0].blocks[firstOppBlockCount++].Owner.Active = true;

    protected override void OnChallengeStarting(int challenge)
    {
        FadeAll(Outlines, 1, FadeSpeed);
        // Challenge 1 is left out and keeps the count that the rules already hold.
        if (challenge is PairChallenge or LastChallenge)
            Rules.totalCorrectOptionsInEachChallenge = challenge == PairChallenge ? BlocksInPair : BlocksInLast;
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        FadeAll(Outlines, 0, ClearingTime);
        PlayRewardAt(rewardPlayPosition);
        base.ScoreCorrectTap(answer);
    }

    protected override void PlaceOption(Answer answer) => HandleOptionSocketing(answer, shouldSkip: false);

    protected override double WrongDropTime(Answer answer) => answer.Data.overrideQuestionTimeOnTimeline;

    protected override async Task RefuseDrop(Answer answer)
    {
        Wiggles.Shake(ChallengeId == LastChallenge ? answer.Object.Parent : answer.Object, WiggleTime, WiggleCycles);
        // The count goes up before the test, so the drop that reaches the limit is the one that
        // gets placed. A drop time of 0 rules out a forced placement, however many mistakes were
        // made.
        if (++wrongAnsGivenCount < WrongAnswerLimit || WrongDropTime(answer) == 0)
        {
            await base.RefuseDrop(answer);
            return;
        }
        // The forced placement raises the count of correct answers by hand, then takes the same
        // flight as a right drop; shouldSkip only changes the ending.
        wrongAnsGivenCount = 0;
        correctAnsGivenForCurrentChallenge++;
        HandleOptionSocketing(answer, shouldSkip: true);
    }

    private void HandleOptionSocketing(Answer answer, bool shouldSkip)
    {
        var sockets = answer.Option.targetObjData;
        // The socket under the drop wins if it fits and is free, otherwise the first free one that
        // fits. With socket 0 taken and 1 free, a drop on 0 gives -1 here and 1 from the second
        // search. If none is free, Math.Max turns -1 into 0.
        var free = Array.FindIndex(sockets, socket => socket == answer.Target && IsFree(socket));
        if (free < 0)
            free = Math.Max(0, Array.FindIndex(sockets, IsFree));
        // Each option has its own socket array, so the socket is marked at the same index in all
        // of them. This happens before the flight, so that a drop made meanwhile finds it taken.
        foreach (var option in Options)
            option.targetObjData[free].isOccupied = true;
        audioManagerInstance.PlayAudioClip(socketingAudio);
        answer.Object.Require<Collider>().Enabled = false;
        // The answer is passed on with the chosen socket as its target, which may differ from the
        // one that the block was dropped on.
        TransformAnimation.Fly(
            answer.Object,
            sockets[free].targetObject!.Position,
            withScaling: false,
            _ => Arrive(answer with { Target = sockets[free] }, shouldSkip)
        );
    }

    private static bool IsFree(TargetObjData socket) => socket is { isCorrectTarget: true, isOccupied: false };

    private void Arrive(Answer answer, bool shouldSkip)
    {
        FillTarget(answer);
        answer.Object.Active = false;
        if (ChallengeId == PairChallenge)
        {
            // Hides only the outline at the placed option's index, so in this challenge options
            // and outlines must be in the same order.
            Outlines[answer.Index].Enabled = false;
            if (!HasAllCorrectAnswers)
                OfferSecondBlock(true);
        }
        if (!HasAllCorrectAnswers)
        {
            WaitForAnswer();
            return;
        }
        FadeAll(Outlines, 0, ClearingTime);
        if (shouldSkip)
            SkipOpportunity(answer);
        else
        {
            PlayRewardAt(rewardPlayPosition);
            CorrectAnsReactionAfterDrag(answer.Object, answer.Index);
        }
    }

    private void SkipOpportunity(Answer answer)
    {
        // The quiet ending: the option is settled and marked as tapped before OnThirdMistake runs,
        // and neither PlayRewardAt nor the drag reaction is called.
        SettleOption(answer);
        answer.Option.tappedOnce = true;
        Run(OnThirdMistake);
    }

    private void OfferSecondBlock(bool isOffered)
    {
        // Picture and collider change together, so the block cannot be grabbed while it is dimmed.
        FadeAll([Outlines[1], OptionObject(1).Picture()], isOffered ? 1 : Dimmed, FadeSpeed);
        OptionObject(1).Require<Collider>().Enabled = isOffered;
    }

    private void FadeAll(IEnumerable<SpriteRenderer> pictures, float alpha, double seconds)
    {
        foreach (var picture in pictures)
            Fade(picture, alpha, seconds);
    }
}
