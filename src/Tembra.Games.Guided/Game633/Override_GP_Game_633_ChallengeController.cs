/*
 * Judges the cards dropped into the sockets and keeps track of which sockets are filled. The
 * scene's cues call the public methods, and the drag logic of the base class calls the overrides.
 * A card that lands goes through FillTarget to SubmitAnswer, which marks the socket and shows the
 * card's picture in it. That set of filled sockets turns away further cards, guides a dragged
 * option to a free socket and tells ShowAnswer where there is room.
 */
namespace Tembra.Games.Guided.Game633;

/// <summary>
/// Things are dragged into the sockets beside a header picture: one in challenges 1 and 2, and two in challenge 3. A
/// skip puts the missing ones in by itself.
/// </summary>
public sealed class Override_GP_Game_633_ChallengeController : GuidedDragController
{
    public const double SolvedTime = 180;
    public const int PairChallenge = 3;
    /// <summary>
    /// An option index that has to match the right place of the scene's second round, since the
    /// colliders of the other options are shut.
    /// </summary>
    private const int Challenge2Option = 2;
    private const float approachSpeed = 0.75f;
    private const float Faint = 0.2f;
    private const double FadeTime = 0.35;
    private const double DimmingInterval = 1;
    private const double CarryTime = 0.5;

    /// <summary>By challenge.</summary>
    public required SceneObject[] headerImages;
    public required SpriteRenderer[] Opp1_OptionSR_ToFade20percent;
    public required SpriteRenderer[] Opp2_OptionSR_ToFade20percent;

    /// <summary>The sockets that are filled.</summary>
    private readonly HashSet<SceneObject> submittedOptions = [];
    private int failedChallenge3AnsCount;

    /// <summary>
    /// DemoOption is an index too: option 1 is the right one in the scene's first round.
    /// DemoGamePlay reads its value and would throw without it.
    /// </summary>
    public override PlayRules PlayRules { get; } =
        PlayRules.GuidedDrag with
        {
            DemoOption = 1,
            DemonstrationLands = true,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };
    protected override bool GivesUp => wrongAnsGivenCount >= WrongAnswerLimit || HasFailedPair;
    protected override double WrongDropDelay => 0;
    /// <summary>
    /// The pair has its own count, because a drop without a correction does not raise
    /// wrongAnsGivenCount.
    /// </summary>
    private bool HasFailedPair => ChallengeId == PairChallenge && failedChallenge3AnsCount == WrongAnswerLimit;
    private Pulser Pulser => field ??= new(this, approachSpeed);

    public bool IsFilled(SceneObject socket) => submittedOptions.Contains(socket);

    public void DemoGamePlay() => Demonstrate(PlayRules.DemoOption!.Value);

    public void FadeInOptionSprites() => FadeInteractionObjectSprite(1);

    public void FadeInOptions() => FadeInAllOptions();

    public void PulseHeaderImageStart() => Pulser.StartPulse(headerImages[ChallengeId - 1]);

    public void PulseHeaderImageStop() => Pulser.StopPulse();

    /// <summary>
    /// Dims the wrong options one by one, but no longer once the child has answered. In challenge 2 they then cannot be
    /// dragged any more.
    /// </summary>
    public void FadeOptionsTo20() =>
        Run(async () =>
        {
            foreach (
                var picture in ChallengeId == 1 ? Opp1_OptionSR_ToFade20percent
                : ChallengeId == 2 ? Opp2_OptionSR_ToFade20percent
                : []
            )
            {
                Fade(picture, Faint, FadeTime);
                // The wait follows each picture, the last one included. Three pictures start to
                // dim at about 0, 1 and 2 seconds, and the colliders of challenge 2 are shut at
                // about 3, or not at all if the challenge is completed before.
                await WaitForSecondAsync(DimmingInterval);
                if (challengeCompleted)
                    return;
            }
            foreach (var option in Options.Where((_, index) => ChallengeId == 2 && index != Challenge2Option))
                option.interactionObject.Require<Collider>().Enabled = false;
        });

    public void Challenge3GamePlay()
    {
        // Both cards may already be in when the prompt ends, and then the script goes straight to
        // the solved section.
        if (HasAllCorrectAnswers)
            JumpToSpecificTime(SolvedTime);
        else
            PromptFinished();
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // A filled socket sends the card home before the base class judges it, so OnWrong is not
        // reached from here and no mistake is counted. The option's FindDropZone hands a filled
        // socket only to cards that are not right.
        if (collidingObj is not null && submittedOptions.Contains(collidingObj))
        {
            audioManagerInstance.PlaySfxAudios(false);
            SendHome(optionObj, reopenInput: true);
        }
        else
            base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    protected override void CarryToTarget(Answer answer) => Land(answer);

    protected override void FillTarget(Answer answer)
    {
        PulseHeaderImageStop();
        SubmitAnswer(answer.Object, answer.Target!.targetObject!);
    }

    /// <summary>
    /// In the pair only the second find leads to the solved section. The first one keeps the usual
    /// feedback time.
    /// </summary>
    protected override double FeedbackTime(Answer answer) =>
        ChallengeId == PairChallenge && HasAllCorrectAnswers ? SolvedTime : base.FeedbackTime(answer);

    protected override void OnWrong(Answer answer)
    {
        if (ChallengeId == PairChallenge)
            failedChallenge3AnsCount++;
        // A drop with a correction time counts towards the common limit. One without gets just the
        // sound, unless it is the mistake that makes the controller give up.
        if (WrongDropTime(answer) > 0)
            wrongAnsGivenCount++;
        else if (!GivesUp)
            PlayWrongSound(answer);
    }

    /// <summary>Only a drop that has a correction counts, which <see cref="OnWrong"/> sees to.</summary>
    protected override void CountWrongAnswer() { }

    /// <summary>
    /// Reaching the common limit takes the usual way. Otherwise it was the pair's own count that
    /// ran out, and that way of giving up counts as a success.
    /// </summary>
    protected override Task OnThirdMistake() =>
        wrongAnsGivenCount >= WrongAnswerLimit ? base.OnThirdMistake() : GiveUp(new() { CountsSuccess = true });

    protected override void OnLost(int challenge) => PulseHeaderImageStop();

    protected override void ClearMistakes() => FadeInteractionObjectSprite(0);

    /// <summary>A socket takes either picture, so the missing ones go wherever there is room.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var option in Options.Where(option => option is { IsCorrect: true, tappedOnce: false }))
        {
            // Add returns true only for a socket that was not in the set, so First finds a free
            // socket and claims it in one step. With the first socket filled, Add fails there and
            // takes the second. First would throw if no socket were free.
            var socket = option.targetObjData.Select(place => place.targetObject!).First(submittedOptions.Add);
            await option.interactionObject.MoveTo(socket.Position, CarryTime);
        }
    }

    private void SubmitAnswer(SceneObject option, SceneObject socket)
    {
        submittedOptions.Add(socket);
        socket.Picture().Sprite = option.Picture().Sprite;
        PlayRewardAt(socket.Position);
    }

    private void FadeInteractionObjectSprite(float alpha) => FadeOptions(option => !option.IsCorrect, FadeTime, alpha);
}
