/*
 * Runs the questions about two groups of aliens, and a final opportunity without a question.
 * OnChallengeStarting lets both groups appear, and FollowUp marks the pick, dims the other group
 * for a moment and plays the feedback. In the final one, taps reach SendToEnd through FollowUp,
 * and a child who waits too long reaches it through EndAutocomplete. Both note the index in
 * endAnswerSeqId, so that the automatic choice passes over aliens already sent.
 */
namespace Tembra.Games.Assessment.Game007;

/// <summary>The two groups of one opportunity.</summary>
public sealed record ChallengeAliens(Animator[] AliensLeft, Animator[] AliensRight);

/// <summary>
/// The child picks one of two groups of aliens. The final opportunity is no question: its options are sent home one
/// by one, by the child or by themselves.
/// </summary>
public sealed class Refresh_EE_Game_007ChallengeController : CheckUpController
{
    public const int FinalOpportunity = 6;
    /// <summary>
    /// The scene multiplies this by the size of the larger group to delay the question, so it has
    /// to stay the upper limit of the random pause.
    /// </summary>
    public const float LongestArrival = 0.6f;

    private const float ShortestArrival = 0.2f;
    private const double FinalPatience = 5;
    private const double AwayTime = 1;

    public required ChallengeAliens[] challengeAliens;
    public required Animator[] EndAliens;
    public required SceneObject endGamePosition;
    public required HostController HostChar;

    private readonly List<int> endAnswerSeqId = [];

    /// <summary>Here it is the last opportunity that is left out of the score, and not the first.</summary>
    public override int QuestionId => IsFinal && Rules.isFirstOppTutorial ? 0 : ChallengeId;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { TimesOut = false, EveryAnswerCounts = true };

    protected override bool ShowsTutorialHand => false;

    private bool IsFinal => ChallengeId >= FinalOpportunity;

    protected override void OnStart()
    {
        AlienAnimatorOn(EndAliens);
        base.OnStart();
    }

    protected override void OnUpdate()
    {
        // The final opportunity leaves out the base update and has its own patience: after 5 idle
        // seconds one alien goes by itself.
        if (!IsFinal)
            base.OnUpdate();
        else if (canStartWaitForAnswer && IdleTime > FinalPatience)
            EndAutocomplete();
    }

    protected override void OnChallengeStarting(int challenge)
    {
        if (!IsFinal)
        {
            // Each group has its own routine, so the two fill up side by side.
            AlienAnimatorOn(challengeAliens[challenge - 1].AliensLeft);
            AlienAnimatorOn(challengeAliens[challenge - 1].AliensRight);
        }
    }

    public override void RecordAnswer(Answer answer)
    {
        if (!IsFinal)
            base.RecordAnswer(answer);
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (!IsFinal)
            base.FadeRemainingOptions(answer);
    }

    protected override async Task FollowUp(Answer answer)
    {
        if (IsFinal)
        {
            HostChar.PlayAnimation(StageCharacter.Celebration);
            SendToEnd(answer.Index);
            return;
        }

        var groups = challengeAliens[ChallengeId - 1];
        // The left saucer is offered first, so index 0 is the left group and the right one is
        // dimmed.
        var others = answer.Index == 0 ? groups.AliensRight : groups.AliensLeft;
        ShowMark(answer.Option);
        Array.ForEach(others, alien => alien.SetTrigger("AL_Fade_Out"));
        timeLineControllerInstance.Pause();
        // Longer than the 0.4 seconds of the fade, so the others are fully pale for a while before
        // they return.
        await WaitForSecondAsync(AwayTime);
        FadeInAllOptionSprites();
        Array.ForEach(others, alien => alien.SetTrigger("AL_Fade_In"));
        await WaitForSecondAsync(AwayTime);
        await PlayFeedback(answer);
    }

    private void EndAutocomplete()
    {
        // Takes the lowest index not yet sent: if only 1 has gone, 0 is next. With all of them
        // gone the list is empty and nothing happens.
        if (Enumerable.Range(0, Options.Count).Except(endAnswerSeqId).ToList() is not [var next, ..])
            return;
        // No tap came through the answer check, so its preparation and the count are done here
        // before the alien is sent.
        SetVariablesBeforeAnswerCheck();
        correctAnsGivenForCurrentChallenge++;
        SendToEnd(next);
    }

    private void SendToEnd(int index)
    {
        var option = Options[index];
        endAnswerSeqId.Add(index);
        option.tappedOnce = true;
        // With the collider off, an alien on its way can't be tapped and sent a second time.
        option.interactionObject.Get<Collider>()?.Enabled = false;
        option.interactionObject.Get<TransformAnimation>()?.MoveTo(endGamePosition.Position, withScaling: true);
        JumpToSpecificTime(option.interactionOptionData.interactionTimeOnTimeline);
    }

    /// <summary>Lets a group appear one alien at a time, from its last to its first.</summary>
    private void AlienAnimatorOn(Animator[] group) =>
        StartRoutine(async () =>
        {
            foreach (var alien in Enumerable.Reverse(group))
            {
                // Enabling the animator starts its "appear" clip. The pause of 0.2 to 0.6 seconds
                // then keeps the next alien back.
                alien.Enabled = true;
                await Delay(Chance.Range(ShortestArrival, LongestArrival));
            }
        });
}
