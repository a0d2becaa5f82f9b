namespace Tembra.Games.Guided.Game219;

/// <summary>
/// A carrot that the child may bring to the basket herself, as the demonstration does. It stays wherever she lays it.
/// </summary>
public sealed class LooseCarrot : Component
{
    private const double SlipTime = 0.25;

    /// <summary>In units. A finger that ends so near another carrot has gone along them to count.</summary>
    private const float OnAnother = 0.45f;

    private static readonly Bounds Yard = new(new(-4.3f, -4.1f), new(4.3f, -1.8f));

    public required GP_Game_219_ChallengeController Game { get; init; }
    public required SceneObject Basket { get; init; }
    public required Vector2 PlaceInBasket { get; init; }

    /// <summary>From the finger to what it carries, within which the carrot itself wiggles.</summary>
    private Vector2 grip;
    private Vector2 start;

    public bool IsInBasket { get; private set; }

    protected override bool LiesAnywhere => true;

    private SceneObject Carrier => Owner.Parent!;

    protected override void OnPress()
    {
        (IsInHand, start) = (!Game.challengeCompleted, Carrier.Position);
        grip = start - Pointer.Position;
    }

    protected override void OnDrag()
    {
        if (!IsInHand)
            return;
        StaticGameValues.StampTouch();
        Carrier.Position = Pointer.Position + grip;
    }

    protected override void OnRelease()
    {
        if (!IsInHand)
            return;
        IsInHand = false;
        // By now, the host may put them in himself.
        if (Game.challengeCompleted)
            return;
        Game.audioManagerInstance.PlayAudioClip(Sounds.Drop);
        var place = Vector2.Clamp(Carrier.Position, Yard.Min, Yard.Max);
        if (Basket.Picture().Bounds.Contains(Pointer.Position))
            (IsInBasket, place) = (true, PlaceInBasket);
        else if (IsOnAnother(place))
            place = start;
        else
            IsInBasket = false;
        Carrier.MoveTo(place, SlipTime);
        if (IsInBasket)
            Game.AskOnceAllAreIn();
        else
            RightAnswerHere?.Get<InteractionManager>()?.Tap();
    }

    /// <summary>Who carries a carrot up to the right number has found that.</summary>
    private SceneObject? RightAnswerHere =>
        Game
            .Options.Where(option => option.IsCorrect)
            .Select(option => option.interactionObject)
            .FirstOrDefault(answer => answer.Get<HitArea>()?.Contains(Pointer.Position) == true);

    private bool IsOnAnother(Vector2 place) =>
        Carrier
            .Parent!.GetAllInChildren<LooseCarrot>()
            .Any(other => other != this && Vector2.Distance(other.Carrier.Position, place) < OnAnother);
}
