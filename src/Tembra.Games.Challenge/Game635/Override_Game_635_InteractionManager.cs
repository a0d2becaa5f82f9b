namespace Tembra.Games.Challenge.Game635;

/// <summary>The ball, a board or the dolphin's body, as its tag says.</summary>
public sealed class Override_Game_635_InteractionManager : GameOption<Override_Game_635_ChallengeController>
{
    /// <summary>The name of the ball's place, which sounds as the ball leaves it.</summary>
    public const string Ball = "Ball";

    /// <summary>The name of what is tapped to end the game.</summary>
    public const string Body = "Body";

    private const double HighlightTime = 0.35;

    /// <summary>From a hoop down to the ring on which it floats.</summary>
    public const float PostHeight = 2.5f;

    /// <summary>The part of the way to a hoop that a thrown ball may still have to go.</summary>
    private const float LongestThrow = 0.6f;

    /// <summary>How much longer than straight that way may be.</summary>
    private const float Detour = 1.03f;

    private static readonly Vector2 RingSize = new(1.7f, 0.9f);

    private SceneObject? litHoop;

    protected override bool IsDraggable => Owner.Tag == FocusTags.GameOptionsDD;

    /// <summary>The hoops that the ball touches.</summary>
    private IEnumerable<SceneObject?> MultipleObjectList =>
        Game.Options[0].targetObjData.Select(target => target.targetObject).Where(Touches);

    public override void Tap()
    {
        StaticGameValues.StampTouch();
        // A tap on its net comes here even while the board itself is closed.
        var isOpen = Owner.IsActive && Owner.Require<Collider>().Enabled;
        if (!isOpen || !StaticGameValues.CanClickGameOptions || IsDraggable)
            return;
        PlayPressEffect();
        if (Owner.Name == Body)
            ClickOnFish();
        else
            ClickOnAnswerBoard();
    }

    /// <summary>Who brings a word to the ball has chosen it, as if she had brought the ball to its hoop.</summary>
    public override void Release()
    {
        if (Owner.Tag == FocusTags.ExtraOptionsOS && Pointer.ObjectAt(Pointer.StagePosition) == Game.OptionObject(0))
            World.Find<CountedAnswers>()!.Take(this);
        else
            base.Release();
    }

    protected override SceneObject? FindDropZone() =>
        MultipleObjectList.MinBy(hoop => Vector2.DistanceSquared(hoop!.Position, Owner.Position));

    /// <summary>
    /// Follows the ball itself, so that the right hoop is lit whether a finger or the arrows carry it.
    /// </summary>
    protected override void OnLateUpdate()
    {
        if (!IsDraggable)
            return;
        Owner.Parent!.Require<Animator>().Enabled = !shouldMove;
        var nearest = shouldMove ? FindDropZone() : null;
        if (nearest == litHoop)
            return;
        UnHighlightAllObjects();
        (litHoop = nearest)?.Highlight().Active = true;
    }

    protected override void Drop(SceneObject? zone)
    {
        zone ??= RightHoop is { } hoop && (IsOnRingOf(hoop) || IsThrownAt(hoop)) ? hoop : null;
        // One that the ball has only passed goes dark at once.
        if (zone == litHoop)
            litHoop = null;
        if (zone is not null)
            DeactivateYellowHighlighterSprite(zone);
        base.Drop(zone);
    }

    protected override void OnOverlapEnd(Collider other)
    {
        if (other.Owner.Name == Ball && IsBeingDragged)
            audioManagerInstance.PlayAudioClip(other.Owner.Require<AudioSource>().Clip);
    }

    private SceneObject? RightHoop => Option?.targetObjData.First(target => target.isCorrectTarget).targetObject;

    /// <summary>The red ring at the foot of a post looks like a hoop, too.</summary>
    private bool IsOnRingOf(SceneObject hoop) =>
        Bounds.Around(hoop.Position - new Vector2(0, PostHeight), RingSize).Contains(Owner.Position);

    /// <summary>Who throws the ball lets go of it halfway.</summary>
    private static bool IsThrownAt(SceneObject hoop)
    {
        var whole = Vector2.Distance(Pointer.PressedAt, hoop.Position);
        var rest = Vector2.Distance(Pointer.Position, hoop.Position);
        return rest < LongestThrow * whole
            && Vector2.Distance(Pointer.PressedAt, Pointer.Position) + rest < Detour * whole;
    }

    private void UnHighlightAllObjects() =>
        Array.ForEach(Game.basketPoolHighlighter, highlighter => highlighter.Active = false);

    private void ClickOnAnswerBoard()
    {
        Game.EmptyHands();
        Owner.Require<Collider>().Enabled = false;
        Game.CheckForCorrectAnswer(sequanceId);
        Owner.Highlight().Active = true;
        DeactivateYellowHighlighterSprite(Owner);
    }

    private void ClickOnFish()
    {
        Owner.Require<Collider>().Enabled = StaticGameValues.CanClickGameOptions = false;
        Owner.Parent!.Require<Animator>().SetTrigger(Override_Game_635_ChallengeController.Shoot);
        Game.EndGameJumpToSpecificTime();
    }

    /// <summary>
    /// A board that has completed its challenge stays closed, or it could be answered again during the ending.
    /// </summary>
    private void DeactivateYellowHighlighterSprite(SceneObject lit) =>
        After(
            HighlightTime,
            () =>
            {
                lit.Highlight().Active = false;
                lit.Require<Collider>().Enabled |= !Game.challengeCompleted;
            }
        );
}

/// <summary>Enter taps a board or the dolphin, and picks the ball up and puts it down.</summary>
public sealed class Override_Game_635_KeyboardAccessibilityManagerGenericScript()
    : StageKeyboard(new() { CarriesExtras = false, SkipsExtrasWhileBlocked = true });
