namespace Tembra.Games.Challenge.Shared;

/// <summary>
/// For games whose options are the same objects from round to round, and which the scene makes itself.
/// </summary>
internal static class StandingOptions
{
    /// <summary>
    /// Deals every round's answers onto the objects, with their feedback and the turn that answers them.
    /// </summary>
    /// <param name="look">The picture that an object shows for an answer.</param>
    /// <param name="order">Each round's answers by place; mixed, if not given.</param>
    public static void DealsOnto(
        this Stage stage,
        IReadOnlyList<SceneObject> things,
        Func<Choice, Sprite> look,
        Func<StagedRound, IEnumerable<Choice>>? order = null
    )
    {
        stage.HowToPlay ??= Patter.TapIt;
        foreach (var round in stage.Rounds)
        {
            foreach (var (thing, choice) in things.Zip(order?.Invoke(round) ?? round.Mixed(things.Count)))
                round.Offer(thing, choice, round.Lesson.Right.Contains(choice)).Data.optionSprite = look(choice);
            round.Turns.Add(
                new Turn(Move.Tap(round.Right.Object), Move.Tap(round.Options.First(option => !option.IsRight).Object))
            );
        }
    }
}
