namespace Tembra.App.Framework.Challenges;

/// <summary>
/// Turns the child's taps and drags of one option into answers, whether they come from a finger or from the keys.
/// </summary>
public class InteractionManager : Component, IKeyboardTarget
{
    /// <summary>What is let go this close above its place falls into it.</summary>
    private const float Fall = 0.6f;

    /// <summary>The option's index in the current challenge.</summary>
    public int sequanceId;

    /// <summary>The object that the option overlaps now, if any.</summary>
    public SceneObject? collidingObj;

    /// <summary>The option is being dragged.</summary>
    public bool shouldMove;

    // Found in the scene when the option is created.
    protected ChallengeController challengeControllerInstance = null!;
    protected GameController gameControllerInstance = null!;
    protected VisualEffetManager effectManagerInstance = null!;
    protected AudioManager audioManagerInstance = null!;

    /// <summary>From the option to the point at which the pointer holds it.</summary>
    protected Vector2 grabOffset;

    private Vector2? scaleBeforePress;

    /// <summary>Where a finger has taken hold of it before the game was open, and still pulls at it.</summary>
    private Vector2? earlyGrip;

    /// <summary>Until then it takes no press, as a button that waits for something to be handed in.</summary>
    public Func<bool> When { get; set; } = () => true;

    /// <summary>Asked of each tap, which may be only one of a child who counts with a finger.</summary>
    public Predicate<InteractionManager> IsMeant { get; set; } = _ => true;

    /// <summary>The option's size, whether or not it is dipping under a tap just now.</summary>
    public Vector2 RestingScale => scaleBeforePress ?? Owner.Scale;

    /// <summary>This option's record in the current challenge; null when the challenge has none at its index.</summary>
    protected OptionDataContainer? Option => challengeControllerInstance.Options.ElementAtOrDefault(sequanceId);

    protected virtual bool IsDraggable => gameControllerInstance.gameData.IsDragGame;
    protected virtual bool IsTappable => !IsDraggable;

    protected virtual bool TakesTap =>
        Owner.IsActive
        && StaticGameValues.CanClickGameOptions
        && IsTappable
        && Option is { tappedOnce: false }
        && !StaticGameValues.IsChallengeCompleted;

    /// <summary>The host shows the answer, and the child shows it with him.</summary>
    private bool JoinsIn => challengeControllerInstance is { IsLost: true } && IsTappable && Option?.IsCorrect == true;

    /// <summary>A tap changes the thing itself now, as one that turns it, and has nothing to do with where it belongs.</summary>
    public virtual bool IsChangedByTaps => false;

    /// <summary>A tap on it would be an answer now.</summary>
    public bool AwaitsTap => TakesTap && When() && Owner.Get<Collider>() is { Enabled: true };

    protected bool IsBeingDragged => shouldMove && StaticGameValues.CanClickGameOptions && IsDraggable;

    protected override bool IsInHand
    {
        get => shouldMove;
        set => shouldMove = value;
    }

    protected override void OnCreate()
    {
        challengeControllerInstance =
            World.Find<ChallengeController>() ?? throw new InvalidOperationException($"{this} is in no game.");
        var game = challengeControllerInstance.Owner;
        gameControllerInstance = game.Require<GameController>();
        effectManagerInstance = game.Require<VisualEffetManager>();
        audioManagerInstance = game.Require<AudioManager>();
    }

    public virtual void Tap()
    {
        StaticGameValues.StampTouch();
        if (TakesTap || JoinsIn)
            PlayPressEffect();
        if (TakesTap)
            SubmitTap();
    }

    protected virtual void SubmitTap() => challengeControllerInstance.CheckForCorrectAnswer(sequanceId);

    protected void PlayPressEffect()
    {
        if (!effectManagerInstance.isMouseOverEffect || scaleBeforePress is not null)
            return;
        // Not a routine, so that an option that is hidden meanwhile still gets its size back.
        Run(async () =>
        {
            scaleBeforePress = Owner.Scale;
            await VisualEffetManager.MouseOverEffect(Owner);
            scaleBeforePress = null;
        });
    }

    public virtual void Press()
    {
        StaticGameValues.StampTouch();
        if (IsDraggable && StaticGameValues.CanClickGameOptions && !shouldMove && !IsAnyFlyingHome)
            PickUp();
    }

    /// <summary>The game remembers one home only, so until an option has come there no other is picked up.</summary>
    private bool IsAnyFlyingHome =>
        World
            .FindAll<InteractionManager>()
            .Exists(option =>
                option.Get<TransformAnimation>()?.IsFlyingTo(effectManagerInstance.initialObjPos) == true
            );

    protected virtual void PickUp()
    {
        shouldMove = true;
        PlayPickUpSound();
        challengeControllerInstance.TutHandSwitch(false);
        effectManagerInstance.PickUp(Owner);
        grabOffset = Pointer.Position - Owner.Position;
    }

    protected virtual void PlayPickUpSound() => audioManagerInstance.PlayPickUpAndDropAudio(sequanceId);

    public virtual void Drag()
    {
        if (!IsBeingDragged)
            return;
        StaticGameValues.StampTouch();
        Owner.Position = Constrain(Pointer.Position - grabOffset);
    }

    /// <summary>Where the option goes when it is dragged to a point.</summary>
    protected virtual Vector2 Constrain(Vector2 position) => position;

    public virtual void Release()
    {
        if (!IsBeingDragged)
            return;
        StaticGameValues.StampTouch();
        challengeControllerInstance.SetVariablesBeforeAnswerCheck();
        shouldMove = false;
        var zone = FindDropZone() ?? RightPlace(IsJustBelow);
        Drop(IsBeside(zone) ? RightPlaceUnderFinger ?? (IsOnlyBrushed(zone) ? null : zone) : zone);
    }

    private bool IsBeside(SceneObject? zone) => zone?.Get<HitArea>()?.Contains(Pointer.Position) == false;

    /// <summary>
    /// Where places lie side by side, a thing may touch two. It belongs to the one that the finger is on, and to the right one
    /// if that is between them.
    /// </summary>
    private SceneObject? RightPlaceUnderFinger =>
        RightPlace(place => place.Get<HitArea>()?.Contains(Pointer.Position) == true)
        ?? (IsOnAnyPlace || IsCheckUpWithOnePlace || IsWrongBesidePlace ? null : RightPlace(Touches));

    /// <summary>A check-up treats all alike.</summary>
    private bool IsWrongBesidePlace =>
        Option is { IsCorrect: false } wrong
        && !gameControllerInstance.gameData.IsCheckUp
        && wrong.targetObjData.Count(target => Touches(target.targetObject)) < 2;

    /// <summary>All options may go there, and none more easily than the others.</summary>
    private bool IsCheckUpWithOnePlace =>
        gameControllerInstance.gameData.IsCheckUp
        && challengeControllerInstance
            .Options.SelectMany(option => option.targetObjData)
            .Select(target => target.targetObject)
            .Distinct()
            .Count() == 1;

    private bool IsOnAnyPlace =>
        Option?.targetObjData.Any(target => target.targetObject?.Get<HitArea>()?.Contains(Pointer.Position) == true)
        == true;

    private bool IsJustBelow(SceneObject place) =>
        place.IsAlive()
        && place.Get<Collider>() is { Enabled: true, Bounds: var box }
        && Owner.Get<HitArea>()?.Bounds is { } own
        && own.Center.X > box.Min.X
        && own.Center.X < box.Max.X
        && own.Min.Y >= box.Max.Y
        && own.Min.Y < box.Max.Y + Fall;

    private SceneObject? RightPlace(Func<SceneObject, bool> isMeant) =>
        Option
            ?.targetObjData.FirstOrDefault(target =>
                target is { isCorrectTarget: true, targetObject: { } place } && isMeant(place)
            )
            ?.targetObject;

    /// <summary>
    /// What touches the edge of a wrong place on its way has not been put there. Nor has what a check-up's child puts aside just
    /// beside its only place.
    /// </summary>
    private bool IsOnlyBrushed(SceneObject? zone)
    {
        if (
            Option is not { } option
            || option.IndexOfTarget(zone) is not (>= 0 and var target)
            || (option.GetObjDropResult(target) && !IsCheckUpWithOnePlace)
            || (Owner.Get<HitArea>()?.Bounds, zone?.Get<HitArea>()?.Bounds) is not ({ } own, { } place)
            || place.Contains(Pointer.Position)
        )
            return false;
        return !place.Contains(own.Center) && !own.Contains(place.Center);
    }

    /// <summary>
    /// The touch that picked it up was none. On the stage all is put back by itself, so a game only undoes here what
    /// else its <see cref="PickUp"/> has done.
    /// </summary>
    protected virtual void Cancel() => challengeControllerInstance.PutBack(Owner);

    protected virtual void Drop(SceneObject? zone)
    {
        if (zone is not null || challengeControllerInstance.JudgesEveryRelease)
            challengeControllerInstance.CheckForDDCorrectAnswer(Owner, zone, sequanceId);
        else
            challengeControllerInstance.SendHome(Owner, reopenInput: true);
    }

    /// <summary>The nearest of its own targets that the option touches, or else whatever it overlaps.</summary>
    protected virtual SceneObject? FindDropZone() =>
        Option
            ?.targetObjData.Select(target => target.targetObject)
            .Where(Touches)
            .MinBy(zone => Vector2.DistanceSquared(zone!.Position, Owner.Position))
        ?? (Touches(collidingObj) ? collidingObj : null);

    protected bool Touches(SceneObject? other) => Owner.Touches(other);

    /// <summary>Puts the option back if its challenge has ended while the child was still holding it.</summary>
    public void AbandonDrag()
    {
        if (!shouldMove)
            return;
        shouldMove = false;
        effectManagerInstance.PutDown(Owner);
    }

    protected sealed override void OnPress()
    {
        if (!StaticGameValues.CanClickGameOptions)
            earlyGrip = Pointer.Position - Owner.Position;
        if (When())
            Press();
    }

    protected sealed override void OnDrag()
    {
        if (
            earlyGrip is { } grip
            && StaticGameValues.CanClickGameOptions
            && IsDraggable
            && !Pointer.IsTap
            && IsNearHand
        )
            TakeUp(grip);
        Drag();
    }

    protected sealed override void OnRelease()
    {
        earlyGrip = null;
        Release();
    }

    /// <summary>Whether it can come into a hand that has gone ahead of it.</summary>
    protected virtual bool IsNearHand => true;

    /// <summary>It comes into the hand that has waited for it.</summary>
    private void TakeUp(Vector2 grip)
    {
        earlyGrip = null;
        if (shouldMove)
            return;
        Pointer.PressAgain();
        if (shouldMove)
            grabOffset = grip;
    }

    protected sealed override void OnCancel()
    {
        if (!IsInHand)
            return;
        // What its pick-up has begun, as to shrink in the hand.
        StopAllRoutines();
        Cancel();
    }

    protected sealed override void OnTap()
    {
        if (When() && IsMeant(this))
            Tap();
    }

    void IKeyboardTarget.Tap() => OnTap();

    protected override void OnOverlap(Collider other) => collidingObj = other.Owner;

    protected override void OnOverlapEnd(Collider other) => collidingObj = null;
}
