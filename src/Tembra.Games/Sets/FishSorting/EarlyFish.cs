namespace Tembra.Games.Sets.FishSorting;

/// <summary>
/// While a fish is praised no other can be carried. Yet a child who brings the next ones to their places by then has helped
/// them all, and each swims there by itself as soon as its round begins.
/// </summary>
internal sealed class EarlyFish(ChallengeController game)
{
    /// <summary>She has touched it, and may go on to touch its place.</summary>
    private OptionDataContainer? touched;

    /// <summary>Where they were brought, and in which round.</summary>
    private readonly List<(OptionDataContainer Fish, Vector2 Place, int Challenge)> brought = [];

    /// <summary>There is one on its way, so that no other need be asked for.</summary>
    public bool IsComing => brought.Exists(IsDue);

    public void Update()
    {
        if (Pointer.WentDown)
            brought.RemoveAll(early => Pointer.LastTarget?.IsWithin(early.Fish.interactionObject) == true);
        foreach (var touch in Pointer.Lifted)
            Follow(Camera.StageToWorld(touch.PressedAt), Camera.StageToWorld(touch.StagePosition));
        if (
            !game.challengeCompleted
            && StaticGameValues.CanClickGameOptions
            && !Pointer.IsDown
            && Pointer.TakenByKey is null
            && brought.Find(IsDue) is { Fish: { } next } early
        )
            FetchedAnswers.Fetch(next.interactionObject, early.Place);
    }

    private void Follow(Vector2 from, Vector2 to)
    {
        // The other hand may be about to bring the one that is due.
        if ((StaticGameValues.CanClickGameOptions && !Pointer.IsCarrying) || game.IsLost)
            touched = null;
        else
            touched = FishAt(from) ?? touched;
        if (touched is not { targetObjData: var places } fish)
            return;
        var own = places.First(place => place.isCorrectTarget).targetObject!.Require<HitArea>();
        if (!own.Contains(to))
            return;
        touched = null;
        brought.Add((fish, own.Bounds.Center, game.ChallengeId));
    }

    private OptionDataContainer? FishAt(Vector2 point) =>
        game.Options.FirstOrDefault(option =>
            option is { tappedOnce: false, interactionObject.IsActive: true }
            && option.interactionObject.Require<HitArea>().Contains(point)
        );

    /// <summary>Within its round, it comes in any case.</summary>
    private bool IsDue((OptionDataContainer Fish, Vector2, int Challenge) early) =>
        early is { Fish: { tappedOnce: false, interactionObject.IsActive: true } }
        && early.Challenge < game.ChallengeId;
}
