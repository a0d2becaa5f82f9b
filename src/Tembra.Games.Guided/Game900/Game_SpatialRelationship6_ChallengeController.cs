namespace Tembra.Games.Guided.Game900;

/// <summary>The roads and checkpoints of one challenge. The bus takes the first of each.</summary>
public sealed record AllOppPathList(IReadOnlyList<BezierPath> PathList, IReadOnlyList<SceneObject> CheckpointList);

/// <summary>The child drives a bus along a road to its checkpoint. A marker follows, and the bus may not stray far from it.</summary>
public sealed class Game_SpatialRelationship6_ChallengeController : ChallengeController
{
    public const string HandMoves = "Hand_Anim";
    public const string HandRests = "Ideal";

    private const double QuickFade = 0.1;
    private const double BusFade = 0.2;
    private const double SlowFade = 0.35;
    private const double SkipPause = 0.3;
    private const double ClearTime = 0.4;

    // By challenge.
    public required IReadOnlyList<AllOppPathList> allPaths;
    public required IReadOnlyList<SpriteRenderer> InitialRoad;
    public required IReadOnlyList<SpriteRenderer> roadToFadeIn;
    public required IReadOnlyList<SceneObject> MapsToWiggle;
    public required IReadOnlyList<SceneObject> startingPosOfDrag;

    /// <summary>Its first child holds its particles.</summary>
    public required SceneObject star;

    public required IReadOnlyList<SceneObject> busSprites;
    public required SceneObject objectOnPath;
    public required SceneObject pinkHand;
    public required RoadCover cover;
    public required SpriteResolver TazloUiMouth;
    public required SpriteResolver TazloMouth;

    /// <summary>How far the bus may be from the marker, along either axis.</summary>
    public float incorrectDistanceAreaValue = 0.6f;

    /// <summary>The marker does not follow a step along the road of this length or more.</summary>
    public int distanceDiffValue = 1;

    /// <summary>Seconds after which an unfinished challenge is skipped.</summary>
    public int skipTimingValue = 60;

    public float distanceTravelled;

    /// <summary>When the child's turn began; null until then.</summary>
    private double? skipTimeSaver;

    public SceneObject Checkpoint => allPaths[ChallengeId - 1].CheckpointList[0];

    protected override bool TimesOut => false;

    private BezierPath Road => allPaths[ChallengeId - 1].PathList[0];
    private SceneObject ObjectToDrag => OptionObject(0);
    private Game_SpatialRelationship6_InteractionManager Bus =>
        ObjectToDrag.Require<Game_SpatialRelationship6_InteractionManager>();

    public override void StartChallenge()
    {
        base.StartChallenge();
        skipTimeSaver = null;
        if (ChallengeId == 1)
        {
            pinkHand.Active = true;
            pinkHand.Require<Animator>().SetTrigger(HandMoves);
        }
        cover.Lay(Road);
        MoveMarker(0);
        Fade(roadToFadeIn[ChallengeId - 1], 1, QuickFade);
        ObjectToDrag.Position = Bus.previousHitMaskCollider = startingPosOfDrag[ChallengeId - 1].Position;
        Bus.incorrectPortionPassed = false;
    }

    public void AcceptOptionInputNew()
    {
        AcceptOptionInput();
        skipTimeSaver ??= Clock.Time;
    }

    /// <summary>Brings the marker along with the bus, and says whether the bus is still on the road.</summary>
    public bool FollowRoad(Vector2 bus)
    {
        var distance = Road.ClosestDistance(bus);
        if (distance - distanceTravelled < distanceDiffValue)
            MoveMarker(distance);
        var apart = Vector2.Abs(bus - objectOnPath.Position);
        return Math.Max(apart.X, apart.Y) <= incorrectDistanceAreaValue;
    }

    public void IncorrectAreaBreached()
    {
        canStartWaitForAnswer = false;
        DistanceUpdateOfObject();
        audioManagerInstance.PlaySfxAudios(false);
        PlayFailedOptionPrompt();
    }

    /// <summary>Puts the bus back on the road: at the marker, but never behind its start.</summary>
    public void DistanceUpdateOfObject() =>
        ObjectToDrag.Position =
            Road.ClosestDistance(Bus.previousHitMaskCollider) > distanceTravelled
                ? Bus.previousHitMaskCollider
                : objectOnPath.Position;

    public override void IncorrectAnswerFinished()
    {
        Bus.incorrectPortionPassed = false;
        base.IncorrectAnswerFinished();
    }

    public override void AutoCompleteChallenge() => JumpToSpecificTime(Times.challangeSkiptTime);

    public override void SkipAnimFinished() =>
        Run(async () =>
        {
            FadeStar();
            FadeRoads(SlowFade);
            await WaitForSecondAsync(ClearTime);
            base.SkipAnimFinished();
        });

    public void FadeStar() => Fade(star, 0, SlowFade);

    public void FadeInStar() => Fade(star, 1, QuickFade);

    public void TazloUiMouthChange() => Speak(TazloUiMouth, gestures: false);

    public void TazloMouthChange() => Speak(TazloMouth, gestures: true);

    public void FadeBus()
    {
        foreach (var bus in busSprites)
            Fade(bus, 0, SlowFade);
    }

    public void ExtraPathFadeIn() => Fade(InitialRoad[ChallengeId - 1], 0.5f, SlowFade);

    public void BusWiggle() => Wiggles.Shake(busSprites[0]);

    public void MapsWiggle() => Wiggles.Shake(MapsToWiggle[ChallengeId - 1]);

    public void PinkhandStop()
    {
        pinkHand.Require<Animator>().SetTrigger(HandRests);
        pinkHand.Active = false;
    }

    public void PlayNewRandomCelebrations() => PlayRewardAt(MapsToWiggle[ChallengeId - 1].Position);

    public void FadeInOption() => FadeOptions(_ => true, BusFade, 1);

    protected override void OnUpdate()
    {
        if (canStartWaitForAnswer && !challengeCompleted && Clock.Time - skipTimeSaver > skipTimingValue)
            Run(SkipUnfinished);
        else
            base.OnUpdate();
    }

    protected override void OnAnswer(Answer answer) => SetVariablesBeforeAnswerCheck();

    /// <summary>The star cheers in place of the avatar.</summary>
    protected override void ScoreCorrectDrop(Answer answer)
    {
        ClearRoad();
        PlayCorrectSound(answer);
        star.Children[0].Require<ParticleEmitter>().Play();
        CountCorrectAnswer(answer);
        RecordAnswer(answer);
    }

    protected override void SettleOption(Answer answer) => answer.Object.Active = answer.Data.shouldStayVisible;

    protected override void OnChallengeEnding(int challenge) => FadeRoads(BusFade);

    private async Task SkipUnfinished()
    {
        PinkhandStop();
        Bus.AbandonDrag();
        QuestionAnswerResult(ChallengeId, "0", "2");
        wrongSelectedOnce = true;
        wrongAnsGivenCount++;
        SetVariablesForSkipTime();
        ClearRoad();
        await WaitForSecondAsync(SkipPause);
        SkipAfter3WrongAns();
    }

    private void MoveMarker(float distance)
    {
        distanceTravelled = distance;
        cover.ContineousDistanceCheck(distance);
        (objectOnPath.Position, objectOnPath.Rotation) = (Road.PointAt(distance), Road.RotationAt(distance));
    }

    private void ClearRoad()
    {
        cover.Clear();
        FadeAllOptions(BusFade);
    }

    private void FadeRoads(double seconds)
    {
        Fade(roadToFadeIn[ChallengeId - 1], 0, seconds);
        Fade(InitialRoad[ChallengeId - 1], 0, seconds);
    }

    private void Speak(SpriteResolver mouth, bool gestures)
    {
        var lipSync = Owner.Require<CharacterAnimator>();
        lipSync.ChangeMouthSprite(mouth);
        lipSync.IsHandGestureRequired = gestures;
    }
}
