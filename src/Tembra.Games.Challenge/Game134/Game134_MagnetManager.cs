namespace Tembra.Games.Challenge.Game134;

/// <summary>
/// A magnet that slides along its rail and lifts a right option under it. That goes along, and falls where the magnet is
/// let go over its place. Left unused for too long, the magnet locks until the next challenge.
/// </summary>
public sealed class Game134_MagnetManager : Component, IDraggable
{
    public const int TrackMarkers = 10;

    private const double HandTime = 10;

    /// <summary>What hangs at the magnet follows it as fast, in units a second.</summary>
    private const float FollowSpeed = 14;

    /// <summary>Along the rail. The magnet stays between the first and the last.</summary>
    public required Vector2[] locationsForMagnetToMove;

    /// <summary>Where each option hangs under the magnet, by its id from 1.</summary>
    public required Vector2[] locationsForObjectToMove;
    public required Vector2 magnetNextPosition;

    /// <summary>Seconds from the last pick-up of an option until the magnet locks.</summary>
    public required int maxDurationForMagnetToMove;

    /// <summary>The reach of its pull.</summary>
    public required Collider field;
    public required SceneObject tutorialHand;
    public required AudioSource magnetAudio;
    public required AudioClip magnetPull;
    public required AudioClip magnetPush;
    public SceneObject? objectDraggedToMag;
    public bool isObjectMagneted;

    /// <summary>It has locked.</summary>
    public bool isMagnetBlockedOnce;

    private Game134_ChallengController game134_ChallengController = null!;
    private Vector2 draggedObjectInitPosition;
    private double tutHandActiveTime;

    /// <summary>The limit runs from the child's first turn in a challenge, until an option is picked up.</summary>
    private double? magnetMoveStartTime;

    public bool CanBeDragged => Game.timeLineControllerInstance.isTimelinePaused && !isMagnetBlockedOnce;
    protected override bool LiesAnywhere => true;
    private Game134_ChallengController Game => game134_ChallengController;
    private bool isTutHandActive => tutorialHand.Active;
    private bool IsOpen => Game.ChallengeId >= 1 && !Game.challengeCompleted && StaticGameValues.CanClickGameOptions;

    public void Press()
    {
        if (!CanBeDragged || IsInHand || Owner.Require<TransformAnimation>().startAnim)
            return;
        if (Game.correctAnsCount == 0)
            SetTutHandInactive();
        (IsInHand, Game.promptOnce) = (true, false);
    }

    public void CarryTo(Vector2 position)
    {
        if (!CanBeDragged)
            return;
        if (
            IsInHand
            && position.X > locationsForMagnetToMove[0].X
            && position.X < locationsForMagnetToMove[TrackMarkers - 1].X
        )
            Owner.Position = Owner.Position with { X = position.X };
    }

    public void Release()
    {
        IsInHand = false;
        if (isObjectMagneted && IsOpen)
            DropInPlace(objectDraggedToMag!);
    }

    public void MoveMagnet() => TransformAnimation.Fly(Owner, magnetNextPosition, withScaling: false, _ => { });

    public void SetTutHandActive() => (tutorialHand.Active, tutHandActiveTime) = (true, Clock.Time);

    public void SetTutHandInactive() => tutorialHand.Active = false;

    public void UpdateMagnetWaitTime() => magnetMoveStartTime = Clock.Time;

    /// <summary>Nothing hangs at it when a challenge begins, not even what was left there in a lost one.</summary>
    public void Unlock()
    {
        isObjectMagneted = isMagnetBlockedOnce = false;
        (magnetMoveStartTime, Owner.Require<Collider>().Enabled) = (null, true);
    }

    protected override void OnCreate() => game134_ChallengController = World.Find<Game134_ChallengController>()!;

    protected override void OnUpdate()
    {
        if (isTutHandActive && Clock.Time - tutHandActiveTime > HandTime)
            SetTutHandInactive();
        if (
            IsOpen
            && !isMagnetBlockedOnce
            && Clock.Time - (magnetMoveStartTime ??= Clock.Time) > maxDurationForMagnetToMove
        )
            Lock();
    }

    protected override void OnFixedUpdate()
    {
        if (Game.IsOptionDragged)
            return;
        if (isObjectMagneted)
            Follow(objectDraggedToMag!);
        else if (!isMagnetBlockedOnce && IsOpen)
            Attract();
    }

    protected override void OnPress() => Press();

    protected override void OnDrag() => CarryTo(Pointer.Position);

    protected override void OnRelease() => Release();

    private bool Reaches(SceneObject thing) => field.IsTouching(thing.Get<Collider>());

    private void Follow(SceneObject thing)
    {
        if (thing.Require<TransformAnimation>().startAnim)
            return;
        var (step, way) = (FollowSpeed * (float)Clock.FixedDelta, Owner.Position.X - thing.Position.X);
        thing.Position += Vector2.UnitX * Math.Clamp(way, -step, step);
    }

    /// <summary>The child may bring a thing with the magnet itself.</summary>
    private void DropInPlace(SceneObject thing)
    {
        var index = thing.Require<Game134_InteractionManager>().sequanceId;
        var place = Game.Options[index].targetObjData[0].targetObject!;
        if (Math.Abs(Owner.Position.X - place.Position.X) > place.Require<Collider>().Bounds.Width / 2)
            return;
        Game.effectManagerInstance.PickUp(thing);
        Game.SetVariablesBeforeAnswerCheck();
        Game.CheckForDDCorrectAnswer(thing, place, index);
    }

    private void Attract()
    {
        for (var index = 0; index < Game.Options.Count; index++)
        {
            var (option, thing) = (Game.Options[index], Game.OptionObject(index));
            // A flight home must arrive, since that is what gives the child another turn.
            if (!option.IsCorrect || !Reaches(thing) || thing.Require<TransformAnimation>().startAnim)
                continue;
            (objectDraggedToMag, draggedObjectInitPosition, isObjectMagneted) = (thing, thing.Parent!.Position, true);
            var draggedObjectPosition = locationsForObjectToMove[option.interactionOptionData.optionId - 1];
            TransformAnimation.Fly(thing, draggedObjectPosition, withScaling: false, _ => SoundIfStill(magnetPull));
        }
    }

    private void Lock()
    {
        if (isObjectMagneted)
        {
            isObjectMagneted = false;
            TransformAnimation.Fly(objectDraggedToMag!, draggedObjectInitPosition, withScaling: false, _ => { });
            magnetAudio.PlayOneShot(magnetPush);
        }
        (isMagnetBlockedOnce, Owner.Require<Collider>().Enabled) = (true, false);
    }

    private void SoundIfStill(AudioClip clip)
    {
        if (Game.timeLineControllerInstance.isTimelinePaused)
            magnetAudio.PlayOneShot(clip);
    }
}
