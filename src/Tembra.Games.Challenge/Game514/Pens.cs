namespace Tembra.Games.Challenge.Game514;

/// <summary>
/// The animals that have been fed. They like to get the same again, but whoever wants to choose one once more is told that
/// it has eaten.
/// </summary>
public sealed class Pens(Stage stage) : Component
{
    private readonly List<FedAnimal> fed = [];

    /// <summary>What the host says of them, by the challenge in which an animal is chosen.</summary>
    public Dictionary<int, Section> Choices { get; } = [];

    /// <param name="likes">What it may get.</param>
    public void Add(SceneObject animal, IReadOnlyList<object> likes) => fed.Add(new(animal, likes));

    /// <summary>Feeds the animal that the finger is on, if it eats that.</summary>
    public bool Feed(Choice food)
    {
        if (AtPointer is not { } one || !one.Likes.Contains(food.Value))
            return false;
        World.Find<AudioManager>()!.PlayAudioClip(Sounds.Munch);
        one.Animal.Play(Motions.Hop);
        return true;
    }

    protected override void OnUpdate()
    {
        if (
            !Pointer.WentUp
            || !stage.Game.StandsOpen
            || !Choices.TryGetValue(stage.Game.ChallengeId, out var told)
            || Pointer.ObjectAt(Pointer.StagePosition) is not null
            || AtPointer is not { } chosen
        )
            return;
        chosen.Animal.Play(Motions.Hop);
        stage.Game.JumpToSpecificTime(told.Start);
    }

    private FedAnimal? AtPointer => fed.Find(one => one.Animal.Picture().Bounds.Contains(Pointer.Position));

    private sealed record FedAnimal(SceneObject Animal, IReadOnlyList<object> Likes);
}

/// <summary>Food for the animal that is hungry now. Another that eats the same takes it as well.</summary>
public sealed class Meal(Stage stage, Pens pens) : InteractionManager
{
    protected override void SubmitTap()
    {
        var food = stage.Rounds[stage.Game.ChallengeId - 1].Options.Find(option => option.Object == Owner)!;
        if (Pointer.IsTap || food.IsRight || !pens.Feed(food.Choice))
            base.SubmitTap();
    }
}
