namespace Tembra.Games.Challenge.Sets.ZoneSorting;

/// <summary>
/// One challenge in which six things are sorted into groups. Three wait in slots, and each of the first three that is
/// placed makes room for another. The score counts things, not challenges.
/// </summary>
public abstract class ZoneSortingController : ChallengeController
{
    public const int SlotCount = 3;
    public const int ThingCount = 6;

    protected const double LockDelay = 0.35;

    private const int PassMark = 81;
    private const double WiggleTime = 0.4;
    private const double ShrinkTime = 0.25;
    private const double EndDelay = 0.2;

    /// <summary>Group by group. The parent of each gives the size of what is put there.</summary>
    public required IReadOnlyList<DropZone> dropZones;

    /// <summary>The things that come in later, in order. They wait under an inactive parent.</summary>
    public required IReadOnlyList<SceneObject> nextOptions;

    /// <summary>What tells of itself when tapped, once the question has been asked.</summary>
    public required IReadOnlyList<SceneObject> gameObstacle;

    private bool hasAsked;
    private int placedCount;

    /// <summary>The section that follows each placement.</summary>
    protected abstract double ReturnTime { get; }

    protected bool IsBelowPassMark =>
        uniGameControllerInstance.successfullCompleteChallenges * 100 / ThingCount < PassMark;

    protected override void OnChallengeStarting(int challenge) =>
        After(LockDelay, () => ManageOptionColliderActivation(false));

    public override void QuestionFinished()
    {
        if (challengeCompleted)
            return;
        base.QuestionFinished();
        promptOnce = false;
        if (hasAsked)
            return;
        hasAsked = true;
        foreach (var thing in Options.Take(SlotCount).Select(option => option.interactionObject).Concat(gameObstacle))
            thing.Require<Collider>().Enabled = true;
        OnFirstQuestion();
    }

    protected override void OnPromptFinished()
    {
        if (challengeCompleted)
            return;
        base.OnPromptFinished();
        promptOnce = false;
    }

    /// <summary>Plays what a thing has to say, and keeps the idle prompt away meanwhile.</summary>
    public void Narrate(double time)
    {
        promptOnce = true;
        JumpToSpecificTime(time);
    }

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        // A narration that played on to its end would open the options in the middle of the check.
        timeLineControllerInstance.Pause();
        promptOnce = false;
        base.CheckForDDCorrectAnswer(optionObj, collidingObj, sequenceId);
    }

    protected override void OnStart()
    {
        base.OnStart();
        StaticGameValues.ChallengeCount = ThingCount;
    }

    protected override void OnUpdate()
    {
        RemindIfIdle();
        WatchTimeLimit();
    }

    /// <summary>A group without a free zone takes nothing more.</summary>
    protected override Answer DropAnswer(int index, SceneObject? zone)
    {
        var answer = base.DropAnswer(index, zone);
        return answer.IsCorrect && ValidateDropZone(answer) is null ? answer with { IsCorrect = false } : answer;
    }

    protected override async Task MissTargets(Answer answer)
    {
        await WiggleChallengeOption(answer.Object);
        SendHome(answer.Object, reopenInput: true);
    }

    protected override void ScoreWrongDrop(Answer answer) => RecordAnswer(answer);

    protected override async Task RefuseDrop(Answer answer)
    {
        PlayWrongSound(answer);
        await WiggleChallengeOption(answer.Object);
        AfterWrongDrop(answer);
    }

    protected virtual void AfterWrongDrop(Answer answer)
    {
        var section = WrongDropTime(answer);
        SendHome(answer.Object, Rules.canClickDuringWrongAnswerPrompt || section == 0);
        if (section != 0)
            JumpToSpecificTime(section);
    }

    protected override void PlaceOption(Answer answer)
    {
        var (slot, zone) = (answer.Object.Parent!, ValidateDropZone(answer)!);
        answer.Target!.isOccupied = true;
        TransformAnimation.Fly(
            answer.Object,
            zone.dropzone.Position,
            withScaling: false,
            _ => Place(answer, slot, zone)
        );
    }

    /// <summary>The first free zone of the group that a thing was dropped on.</summary>
    protected DropZone? ValidateDropZone(Answer answer)
    {
        var groups = answer.Option.targetObjData;
        return dropZones
            .Chunk(dropZones.Count / groups.Length)
            .ElementAt(Array.IndexOf(groups, answer.Target))
            .FirstOrDefault(zone => zone.isActive);
    }

    /// <summary>Leaves a thing on its zone for good.</summary>
    protected virtual void ResetObjectProperty(Answer answer, DropZone zone)
    {
        var size = zone.dropzone.Parent!.Scale;
        answer.Object.Require<Collider>().Enabled = zone.isActive = false;
        answer.Option.tappedOnce = true;
        effectManagerInstance.ResetLayerOfOption(answer.Object);
        StartRoutine(() => VisualEffetManager.ScaleObject(answer.Object, ShrinkTime, size.X, size.Y));
    }

    /// <summary>Brings the next thing into the slot that a placed one has left.</summary>
    protected abstract void CorrectAnsReactionAfterDrag(SceneObject currentObj, SceneObject nextObjectPos, int seqID);

    protected abstract void OnFirstQuestion();

    /// <summary>Everything is placed, and the challenge is about to be recorded.</summary>
    protected abstract void OnAllPlaced();

    protected virtual void WatchTimeLimit() { }

    protected void CallEndGame() =>
        Run(async () =>
        {
            SetVariablesForSkipTime();
            RecordChallenge();
            await WaitForSecondAsync(EndDelay);
            OnGameEnding();
        });

    protected virtual void OnGameEnding() => GameController.CallOnEndAnimStartDelegate();

    private Task WiggleChallengeOption(SceneObject thing)
    {
        Wiggles.Swing(thing);
        return WaitForSecondAsync(WiggleTime);
    }

    private void Place(Answer answer, SceneObject slot, DropZone zone)
    {
        FillTarget(answer);
        ResetObjectProperty(answer, zone);
        if (placedCount < nextOptions.Count)
            CorrectAnsReactionAfterDrag(answer.Object, slot, placedCount);
        placedCount++;
        if (IsLost)
            return;
        if (placedCount < dropZones.Count)
        {
            InputManager();
            return;
        }
        OnAllPlaced();
        CallEndGame();
    }

    private void InputManager()
    {
        timeLineControllerInstance.PauseAndJumpToTime(ReturnTime);
        WaitForAnswer();
        promptOnce = false;
    }
}
