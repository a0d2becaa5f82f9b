namespace Tembra.App.Framework.Challenges;

/// <summary>
/// Turns the child's taps and drags of one option into answers, whether they come from a finger or from the keys.
/// </summary>
public class InteractionManager : Component, IKeyboardTarget
{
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
    private int pressedInChallenge;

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
        Owner is { IsActive: true, WorldOpacity: > 0 }
        && StaticGameValues.CanClickGameOptions
        && IsTappable
        && Option is { tappedOnce: false }
        && !StaticGameValues.IsChallengeCompleted;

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
        if (!TakesTap)
            return;
        PlayPressEffect();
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
        Owner.Position = Constrain(Pointer.Position - grabOffset);
    }

    /// <summary>Where the option goes when it is dragged to a point.</summary>
    protected virtual Vector2 Constrain(Vector2 position) => position;

    public virtual void Release()
    {
        if (!IsBeingDragged)
            return;
        challengeControllerInstance.SetVariablesBeforeAnswerCheck();
        shouldMove = false;
        Drop(FindDropZone());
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
        pressedInChallenge = challengeControllerInstance.ChallengeId;
        if (When())
            Press();
    }

    protected sealed override void OnDrag() => Drag();

    protected sealed override void OnRelease() => Release();

    protected sealed override void OnCancel()
    {
        if (!IsInHand)
            return;
        // What its pick-up has begun, as to shrink in the hand.
        StopAllRoutines();
        Cancel();
    }

    /// <summary>A finger that has rested on it since the challenge before has not answered this one.</summary>
    protected sealed override void OnTap()
    {
        if (pressedInChallenge == challengeControllerInstance.ChallengeId && When() && IsMeant(this))
            Tap();
    }

    void IKeyboardTarget.Tap()
    {
        if (When())
            Tap();
    }

    protected override void OnOverlap(Collider other) => collidingObj = other.Owner;

    protected override void OnOverlapEnd(Collider other) => collidingObj = null;
}
