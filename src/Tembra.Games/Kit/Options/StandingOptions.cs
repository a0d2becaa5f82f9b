namespace Tembra.Games.Kit.Options;

/// <summary>
/// For games whose options are the same objects from round to round, and which the scene makes itself.
/// </summary>
public static class StandingOptions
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
    ) => stage.DealsOnto(things, (_, choice, _) => look(choice), order);

    /// <summary>The same where an answer's picture also depends on its round and its place.</summary>
    public static void DealsOnto(
        this Stage stage,
        IReadOnlyList<SceneObject> things,
        Func<StagedRound, Choice, int, Sprite> look,
        Func<StagedRound, IEnumerable<Choice>>? order = null
    )
    {
        stage.HowToPlay ??= Patter.TapIt;
        foreach (var round in stage.Rounds)
        {
            foreach (
                var (place, (thing, choice)) in things.Zip(order?.Invoke(round) ?? round.Mixed(things.Count)).Index()
            )
            {
                var option = round.Offer(thing, choice, round.Lesson.Right.Contains(choice));
                option.Data.optionSprite = look(round, choice, place);
                (option.Look, option.Home) = (new(null, choice.Picture, option.Data.optionSprite), thing.Position);
            }
            round.Turns.Add(
                new Turn(Move.Tap(round.Right.Object), Move.Tap(round.Options.First(option => !option.IsRight).Object))
            );
        }
    }
}
