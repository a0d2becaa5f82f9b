namespace Tembra.Games.Challenge.Game496;

/// <summary>By type of stick: the most that may lie on the board in one challenge.</summary>
public sealed record MaximumSpawnCount(int[] correspondingMaxObjCount);

/// <summary>
/// The child builds a shape from copies of the sticks in a tray. The option's index is the type of stick, and a type
/// that the shape has no use for is a wrong answer.
/// </summary>
public sealed class Game_496_ChallengeController : ChallengeController
{
    private const double PoofTime = 0.6;
    private const double ShapeFadeTime = 0.3;
    private const float Margin = 0.1f;
    private const float SpentTray = 0.4f;

    private static readonly AnimationClip Shake = new AnimationClip("shake", 0.15f)
        .Eased(Ease.Linear)
        .Move("", (0, 0, 0), (0.0375f, 0.5f, 0), (0.1125f, -0.5f, 0), (0.15f, 0, 0));

    /// <summary>Holds the sticks of the board, hidden until they are laid: one more than a shape needs.</summary>
    public required SceneObject instantiatedObjContainer;

    public required Bounds playArea;
    public required Poof poofObj;
    public required AudioClip poofSound;

    // By challenge.
    public required SceneObject[] correctShapes;
    public required Joinery[] joinery;
    public required MaximumSpawnCount[] maxSpawnObjOfEachTypeCountEachChallange;

    /// <summary>The right sticks on the board, in the order in which they were laid.</summary>
    public readonly List<Stick> spawnedObject = [];

    private Stick? incorrectObj;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            JudgesEveryRelease = true,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
        };
    public override bool HasAllCorrectAnswers => challengeCompleted;

    /// <summary>While the shape is not finished, some of them do not touch.</summary>
    public bool HasAllSticks => spawnedObject.Count == Limits.Sum();

    private int[] Limits => maxSpawnObjOfEachTypeCountEachChallange[ChallengeId - 1].correspondingMaxObjCount;
    private List<Stick> Sticks => instantiatedObjContainer.GetAllInChildren<Stick>(includeInactive: true);

    public override void CheckForDDCorrectAnswer(SceneObject optionObj, SceneObject? collidingObj, int sequenceId)
    {
        var at = optionObj.Position;
        effectManagerInstance.PutDown(optionObj);
        if (!IsInCorrectArea(at) || Sticks.Find(stick => !stick.Owner.Active) is not { } stick)
        {
            AcceptOptionInput();
            return;
        }
        stick.Lay(sequenceId, at);
        if (!Options[sequenceId].IsCorrect)
            Refuse(stick);
        else if (spawnedObject.Count(other => other.Type == sequenceId) >= Limits[sequenceId])
            Run(() => Discard(stick));
        else
        {
            spawnedObject.Add(stick);
            AcceptOptionInput();
            Settle(stick);
        }
    }

    /// <summary>Joins a stick that has been let go to those that it touches.</summary>
    public void Settle(Stick dropped)
    {
        var joints = joinery[ChallengeId - 1].Join(dropped, [.. spawnedObject.Where(other => other != dropped)]);
        var group = dropped.GetAllConnectedSticks();
        MoveInteractionObjectInsideIfOutside(group);
        joints.ForEach(joint => PlayRewardAt(joint.Position));
        if (group.Count == Limits.Sum())
            Run(() => CompleteCorrectSequence(dropped.Type));
    }

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            await ClearBoard();
            base.CorrectAnswerFinished();
        });

    protected override void OnIncorrectAnswerFinished() =>
        Run(async () =>
        {
            await PoofAway([incorrectObj!]);
            base.OnIncorrectAnswerFinished();
        });

    /// <summary>The finished shape that was shown leaves in a cloud, as the child's own does.</summary>
    protected override void OnChallengeEnding(int challenge)
    {
        if (!IsLost)
            return;
        poofObj.Play();
        audioManagerInstance.PlayAudioClip(poofSound);
        correctShapes[challenge - 1].FadeTo(0, ShapeFadeTime);
    }

    private void Refuse(Stick stick)
    {
        var answer = TapAnswer(stick.Type, isCorrect: false);
        incorrectObj = stick;
        PlayWrongSound(answer);
        CountWrongAnswer();
        RecordAnswer(answer);
        if (GivesUp)
            Run(OnThirdMistake);
        else
            JumpToSpecificTime(FeedbackTime(answer));
    }

    /// <summary>The finished shape takes the place of the child's sticks.</summary>
    protected override Task ShowAnswer() => ReplaceSticksWithShape();

    /// <summary>A stick too many is no mistake: it just goes again.</summary>
    private async Task Discard(Stick stick)
    {
        timeLineControllerInstance.Pause();
        await PoofAway([stick]);
        WaitForAnswer();
    }

    private async Task CompleteCorrectSequence(int sequenceId)
    {
        var answer = TapAnswer(sequenceId, isCorrect: true);
        SetVariablesForSkipTime();
        timeLineControllerInstance.Pause();
        ManageOptionColliderActivation(false);
        PlayCorrectSound(answer);
        await WaitForSecondAsync(audioManagerInstance.correctAnswerAudio?.Length ?? 0);
        _ = StartRoutine(() => WiggleShape(wiggleCycle: 3));
        FadeOptions(_ => true, FadeSpeed, SpentTray);
        CountSuccess();
        RecordAnswer(answer);
        JumpToSpecificTime(FeedbackTime(answer));
    }

    private async Task WiggleShape(int wiggleCycle)
    {
        for (int cycle = 0; cycle < wiggleCycle; cycle++)
            await instantiatedObjContainer.Play(Shake);
    }

    private void MoveInteractionObjectInsideIfOutside(List<Stick> group)
    {
        var covered = group.Select(stick => stick.Owner.Picture().Bounds).Aggregate((all, one) => all.Union(one));
        var offset = GetOverheadPosition(covered.Min) + GetOverheadPosition(covered.Max);
        group.ForEach(stick => stick.Owner.Position += offset);
    }

    private bool IsInCorrectArea(Vector2 point) => playArea.Contains(point);

    /// <summary>The step that brings a point onto the board.</summary>
    private Vector2 GetOverheadPosition(Vector2 point) => playArea.Grown(-Margin).Clamp(point) - point;

    private async Task ReplaceSticksWithShape()
    {
        await ClearBoard();
        _ = correctShapes[ChallengeId - 1].FadeTo(1, ShapeFadeTime);
    }

    private Task ClearBoard()
    {
        spawnedObject.Clear();
        return PoofAway(Sticks.FindAll(stick => stick.Owner.Active));
    }

    private async Task PoofAway(List<Stick> sticks)
    {
        audioManagerInstance.PlayAudioClip(poofSound);
        foreach (var stick in sticks)
        {
            Fx.Poof.PlayAt(stick.Owner.Position);
            Fade(stick.Owner, 0);
        }
        await WaitForSecondAsync(PoofTime);
        sticks.ForEach(stick => stick.Owner.Active = false);
    }
}
