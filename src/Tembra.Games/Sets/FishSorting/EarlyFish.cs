namespace Tembra.Games.Sets.FishSorting;

/// <summary>
/// Between two rounds nothing can be carried. Yet a child who brings the next fish to its place while the last one is
/// praised has helped it, and it swims there by itself as soon as its round begins.
/// </summary>
internal sealed class EarlyFish(ChallengeController game)
{
    private OptionDataContainer? held;
    private (SceneObject Fish, Vector2 Place)? brought;

    /// <summary>There is one on its way, so that no other need be asked for.</summary>
    public bool IsComing => brought is not null;

    public void Update()
    {
        if (Pointer.WentDown)
            (held, brought) = (game.challengeCompleted && !game.IsLost ? Touched : null, null);
        if (Pointer.WentUp && held is { interactionObject: var fish, targetObjData: var places })
        {
            var own = places.First(place => place.isCorrectTarget).targetObject!.Require<HitArea>();
            (held, brought) = (null, own.Contains(Pointer.Position) ? (fish, own.Bounds.Center) : null);
        }
        if (game.challengeCompleted || !StaticGameValues.CanClickGameOptions || brought is not var (next, to))
            return;
        brought = null;
        FetchedAnswers.Fetch(next, to);
    }

    private OptionDataContainer? Touched =>
        game.Options.FirstOrDefault(option =>
            option is { tappedOnce: false, interactionObject.IsActive: true }
            && option.interactionObject.Require<HitArea>().Contains(Pointer.Position)
        );
}
