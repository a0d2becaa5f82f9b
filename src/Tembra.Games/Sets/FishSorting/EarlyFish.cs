namespace Tembra.Games.Sets.FishSorting;

/// <summary>
/// While a fish is praised no other can be carried. Yet a child who brings the next ones to their places by then has helped
/// them all, and each swims there by itself as soon as its round begins.
/// </summary>
internal sealed class EarlyFish(ChallengeController game)
{
    private OptionDataContainer? held;

    /// <summary>Where they were brought, and in which round.</summary>
    private readonly List<(SceneObject Fish, Vector2 Place, int Challenge)> brought = [];

    /// <summary>There is one on its way, so that no other need be asked for.</summary>
    public bool IsComing => brought.Exists(IsDue);

    public void Update()
    {
        if (Pointer.WentDown)
        {
            held = StaticGameValues.CanClickGameOptions || game.IsLost ? null : Touched;
            brought.RemoveAll(early => Pointer.LastTarget?.IsWithin(early.Fish) == true);
        }
        if (Pointer.WentUp && held is { interactionObject: var fish, targetObjData: var places })
        {
            held = null;
            var own = places.First(place => place.isCorrectTarget).targetObject!.Require<HitArea>();
            if (own.Contains(Pointer.Position))
                brought.Add((fish, own.Bounds.Center, game.ChallengeId));
        }
        if (
            !game.challengeCompleted
            && StaticGameValues.CanClickGameOptions
            && !Pointer.IsDown
            && Pointer.TakenByKey is null
            && brought.Find(IsDue) is { Fish: { } next } early
        )
            FetchedAnswers.Fetch(next, early.Place);
    }

    private OptionDataContainer? Touched =>
        game.Options.FirstOrDefault(option =>
            option is { tappedOnce: false, interactionObject.IsActive: true }
            && option.interactionObject.Require<HitArea>().Contains(Pointer.Position)
        );

    /// <summary>Within its round, it comes in any case.</summary>
    private bool IsDue((SceneObject Fish, Vector2, int Challenge) early) =>
        early.Fish.IsActive && early.Challenge < game.ChallengeId;
}
