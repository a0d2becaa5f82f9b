using Tembra.Games.Sets.Roads;

namespace Tembra.Games.Challenge.Game931;

/// <summary>The road of one challenge, and the object at its end.</summary>
public sealed record AllOppPathListNew(BezierPath Path, SceneObject CheckpointObject);

/// <summary>The child drags an unseen handle, and the bus follows it along the road. The first trip is shown.</summary>
public sealed class Game_TMB_24914ChallengeController : RoadController
{
    public const string PoofTrigger = "Poof";

    private const float FaintRoad = 0.5f;
    private const double SkipPoofTime = 0.2;
    private const double SkipPause = 0.5;
    private const double ArrivalTime = 0.4;

    public required IReadOnlyList<AllOppPathListNew> allPaths;

    /// <summary>Waits at the end of the road.</summary>
    public required SceneObject person;
    public required SpriteResolver QaroUiMouth;
    public required SpriteResolver QaroMouth;
    public required Animator poof;

    /// <summary>Whatever the handle runs into brings the bus level with it, however far ahead it is.</summary>
    public bool opportunityOne;

    /// <summary>Shows the rest of the road to a child who has left it, until she drives on.</summary>
    private SceneObject? hand;

    public override PlayRules PlayRules { get; } = RoadRules with { FliesToTarget = false };

    public override SceneObject Checkpoint => allPaths[ChallengeId - 1].CheckpointObject;

    protected override BezierPath Road => allPaths[ChallengeId - 1].Path;

    protected override void OnChallengeStarting(int challenge)
    {
        base.OnChallengeStarting(challenge);
        Fade(InitialRoad[ChallengeId - 1], 1, QuickFade);
        Fade(ObjectToDrag, 0, QuickFade);
    }

    public void CatchUpWith(Vector2 handle) => MoveMarker(Road.ClosestDistance(handle));

    public void Demonstrate(double seconds) => StartRoutine(() => DriveAlone(seconds));

    public void ShowWayOn(Move drive) => hand = DemoHand.Show(drive);

    public void FadeInFadedPath() => Fade(roadToFadeIn[ChallengeId - 1], FaintRoad, SlowFade);

    /// <summary>The bus drives up to whoever is waiting.</summary>
    public void ClearAllPath() => StartRoutine(() => DriveAlone(ArrivalTime));

    /// <summary>The first challenge, which no drop has answered, is counted here.</summary>
    public void CorrectAnswerReaction()
    {
        SkipAnswerReaction();
        PlayRewardAt(person.Position);
        if (ChallengeId != 1 || challengeCompleted)
            return;
        var shown = TapAnswer(0, isCorrect: true);
        RecordAnswer(shown);
        CountCorrectAnswer(shown);
    }

    public void SkipAnswerReaction()
    {
        Fade(InitialRoad[ChallengeId - 1], 0, SlowFade);
        Fade(roadToFadeIn[ChallengeId - 1], 0, SlowFade);
    }

    public void QaroUiMouthChange() => Speak(QaroUiMouth, gestures: false);

    public void QaroMouthChange() => Speak(QaroMouth, gestures: true);

    public void WiggleObject(SceneObject thing) => Wiggles.Shake(thing);

    protected override void OnQuestionAsked(int challenge) => StartSkipClock();

    protected override void OnUpdate()
    {
        if (Pointer.IsCarrying && hand.IsAlive())
            hand.Destroy();
        if (IsOverdue)
            Run(SkipUnfinished);
        else
            base.OnUpdate();
    }

    protected override void OnChallengeEnding(int challenge)
    {
        SkipAnswerReaction();
        objectOnPath.Active = person.Active = false;
    }

    private async Task SkipUnfinished()
    {
        StopUnfinished();
        World.Find<Game_TMB_24914KeyboardAccessibility>()?.InitDragUpdate();
        PoofAtHandle();
        await WaitForSecondAsync(SkipPoofTime + SkipPause);
        await GiveUp(GiveUpRule.Passed);
    }

    private void PoofAtHandle()
    {
        poof.Owner.Position = ObjectToDrag.Position;
        poof.SetTrigger(PoofTrigger);
    }
}
