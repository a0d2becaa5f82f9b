namespace Tembra.Games.Challenge.Game635;

/// <summary>The ball, a board or the dolphin's body, as its tag says.</summary>
public sealed class Override_Game_635_InteractionManager : GameOption<Override_Game_635_ChallengeController>
{
    /// <summary>The name of the ball's place, which sounds as the ball leaves it.</summary>
    public const string Ball = "Ball";

    /// <summary>The name of what is tapped to end the game.</summary>
    public const string Body = "Body";

    private const double HighlightTime = 0.35;

    private SceneObject? litHoop;

    protected override bool IsDraggable => Owner.Tag == FocusTags.GameOptionsDD;

    /// <summary>The hoops that the ball touches.</summary>
    private IEnumerable<SceneObject?> MultipleObjectList =>
        Game.Options[0].targetObjData.Select(target => target.targetObject).Where(Touches);

    public override void Tap()
    {
        if (!Owner.IsActive || !StaticGameValues.CanClickGameOptions || IsDraggable)
            return;
        PlayPressEffect();
        if (Owner.Name == Body)
            ClickOnFish();
        else
            ClickOnAnswerBoard();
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
        Owner.Require<Collider>().Enabled = false;
        Game.CloseOptions();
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
