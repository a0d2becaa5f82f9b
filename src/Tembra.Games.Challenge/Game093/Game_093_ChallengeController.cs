namespace Tembra.Games.Challenge.Game093;

/// <summary>
/// Each challenge's options slide in as a group. The score counts the options that were placed at the first try.
/// </summary>
public sealed class Game_093_ChallengeController : ChallengeController
{
    public const int OptionsInGame = 15;

    private const double ReactionDelay = 0.5;

    public required ParticleEmitter AuraBubble;

    /// <summary>By challenge.</summary>
    public required IReadOnlyList<SceneObject> opportunityParent;

    public required SceneObject optionPosInTheScene;
    public required AudioClip wooshSound;

    private int successfullDraggedObjCount;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
        };

    protected override void OnChallengeStarting(int challenge)
    {
        var group = opportunityParent[ChallengeId - 1];
        group.Active = true;
        audioManagerInstance.PlayAudioClip(wooshSound);
        if (group.Get<TransformAnimation>() is { } mover)
            mover.MoveTo(optionPosInTheScene.Position, _ => mover.Destroy());
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        (uniGameControllerInstance.successfullCompleteChallenges, StaticGameValues.ChallengeCount) = (
            successfullDraggedObjCount,
            OptionsInGame
        );
    }

    protected override void OnCorrect(Answer answer)
    {
        if (CheckCorrectAnswerDropResult(answer.Index))
            successfullDraggedObjCount++;
    }

    protected override void OnWrong(Answer answer) => answer.Target!.isOccupied = true;

    protected override void FadeWrongAnswer(Answer answer) { }

    protected override void FadeRemainingOptions(Answer answer) { }

    protected override void PlaceOption(Answer answer)
    {
        Land(answer);
        AuraBubble.Stop();
        AuraBubble.PlayAt(answer.Target!.targetObject!.Position);
    }

    /// <summary>
    /// Input stays shut after the last drop: the next group could otherwise be picked from while it slides.
    /// </summary>
    protected override async Task FollowUpDrop(Answer answer)
    {
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(ReactionDelay);
        if (HasAllCorrectAnswers)
        {
            await PlayFeedback(answer);
            return;
        }
        if (correctAnsGivenForCurrentChallenge == 1)
            JumpToSpecificTime(Times.challengeSpecialAnimTime);
        AcceptOptionInput();
    }

    /// <summary>Whether the option has never been dropped on a wrong target.</summary>
    private bool CheckCorrectAnswerDropResult(int sequenceId) =>
        !Array.Exists(Options[sequenceId].targetObjData, target => target.isOccupied);
}
