namespace Tembra.Games.Sets.Roads;

/// <summary>
/// The child drags the round's only option along a road to its checkpoint. An object on the road follows, and the
/// option may not stray far from it.
/// </summary>
public abstract class RoadController : ChallengeController
{
    protected const double QuickFade = 0.1;
    protected const double BusFade = 0.2;
    protected const double SlowFade = 0.35;
    private const double TripTime = 2.5;

    // By challenge.
    public required IReadOnlyList<SpriteRenderer> InitialRoad;
    public required IReadOnlyList<SpriteRenderer> roadToFadeIn;
    public required IReadOnlyList<SceneObject> startingPosOfDrag;

    public required SceneObject objectOnPath;
    public required RoadCover cover;

    /// <summary>How far the option may be from the object on the road, along either axis.</summary>
    public float incorrectDistanceAreaValue = 0.6f;

    /// <summary>The object on the road does not follow a step of this length or more.</summary>
    public int distanceDiffValue = 1;

    /// <summary>Seconds after which an unfinished challenge is skipped, if the bus has not got on meanwhile.</summary>
    public int skipTimingValue = 60;

    public float distanceTravelled;

    /// <summary>When the child's turn began, or the bus last got further than before; null until then.</summary>
    private double? skipTimeSaver;
    private float furthest;

    public abstract SceneObject Checkpoint { get; }

    protected abstract BezierPath Road { get; }

    protected static readonly PlayRules RoadRules = PlayRules.Plain with { TimesOut = false };

    public override PlayRules PlayRules => RoadRules;

    /// <summary>The time is up, and the host has finished his sentence.</summary>
    protected bool IsOverdue => !challengeCompleted && StandsOpen && Clock.Time - skipTimeSaver > skipTimingValue;

    protected SceneObject ObjectToDrag => OptionObject(0);

    protected RoadHandle Handle => ObjectToDrag.Require<RoadHandle>();

    protected override void OnChallengeStarting(int challenge)
    {
        (skipTimeSaver, furthest) = (null, 0);
        cover.Lay(Road);
        MoveMarker(0);
        ObjectToDrag.Position = Handle.previousHitMaskCollider = startingPosOfDrag[ChallengeId - 1].Position;
        Handle.incorrectPortionPassed = false;
    }

    /// <summary>Brings the object on the road along, and says whether the option is still near it.</summary>
    public bool FollowRoad(Vector2 handle)
    {
        var distance = Road.ClosestDistance(handle);
        if (distance - distanceTravelled < distanceDiffValue)
            MoveMarker(distance);
        if (distanceTravelled > furthest)
            (skipTimeSaver, furthest) = (Clock.Time, distanceTravelled);
        var apart = Vector2.Abs(handle - objectOnPath.Position);
        return Math.Max(apart.X, apart.Y) <= incorrectDistanceAreaValue;
    }

    public void IncorrectAreaBreached()
    {
        DistanceUpdateOfObject();
        audioManagerInstance.PlaySfxAudios(false);
        PlayFailedOptionPrompt();
    }

    /// <summary>Puts the option back on the road: where it has come to, but never behind its start.</summary>
    public void DistanceUpdateOfObject() =>
        ObjectToDrag.Position =
            Road.ClosestDistance(Handle.previousHitMaskCollider) > distanceTravelled
                ? Handle.previousHitMaskCollider
                : objectOnPath.Position;

    protected override void OnMistakeExplained(int challenge) => Handle.incorrectPortionPassed = false;

    protected override void OnAnswer(Answer answer) => SetVariablesBeforeAnswerCheck();

    protected override void OnLost(int challenge) => ObjectToDrag.Active = false;

    /// <summary>The bus drives to the end by itself.</summary>
    protected override Task ShowAnswer() => DriveAlone(TripTime);

    /// <summary>The avatar does not cheer.</summary>
    protected override void ScoreCorrectDrop(Answer answer)
    {
        ClearRoad();
        PlayCorrectSound(answer);
        OnCorrect(answer);
        CountCorrectAnswer(answer);
        RecordAnswer(answer);
    }

    protected override void SettleOption(Answer answer) => answer.Object.Active = answer.Data.shouldStayVisible;

    protected override void OnChallengeEnding(int challenge) => FadeRoads(BusFade);

    protected void StartSkipClock() => skipTimeSaver ??= Clock.Time;

    /// <summary>Takes the option out of the child's hand, and records the road as not finished.</summary>
    protected void StopUnfinished()
    {
        Handle.AbandonDrag();
        QuestionAnswerResult(ChallengeId, ChallengeRecorder.Wrong, "2");
        wrongAnsGivenCount++;
        SetVariablesForSkipTime();
        ClearRoad();
    }

    protected void MoveMarker(float distance)
    {
        distanceTravelled = distance;
        cover.ContineousDistanceCheck(distance);
        (objectOnPath.Position, objectOnPath.Rotation) = (Road.PointAt(distance), Road.RotationAt(distance));
    }

    protected void FadeRoads(double seconds)
    {
        Fade(roadToFadeIn[ChallengeId - 1], 0, seconds);
        Fade(InitialRoad[ChallengeId - 1], 0, seconds);
    }

    protected void Speak(SpriteResolver mouth, bool gestures)
    {
        var lipSync = Owner.Require<CharacterAnimator>();
        lipSync.ChangeMouthSprite(mouth);
        lipSync.IsHandGestureRequired = gestures;
    }

    protected Task DriveAlone(double seconds)
    {
        var start = distanceTravelled;
        return VisualEffetManager.Blend(
            objectOnPath,
            seconds,
            part => MoveMarker(float.Lerp(start, Road.Length, part))
        );
    }

    private void ClearRoad()
    {
        cover.Clear();
        FadeAllOptions(BusFade);
    }
}
