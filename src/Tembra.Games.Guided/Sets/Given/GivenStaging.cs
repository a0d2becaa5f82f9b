/*
 * Ties a GivenController's reveal and hint methods to the timeline, so that options fade in and
 * hints rock on signals.
 */
namespace Tembra.Games.Guided.Sets.Given;

/// <summary>The signals of a <see cref="GivenController"/>.</summary>
public static class GivenStaging
{
    public static void Direct(this Stage stage, GivenController game)
    {
        stage.RevealsOneByOne(game);
        stage.RocksHint(game.InfiniteWiggleObject);
        stage.PointsOutAfterHint(game.WiggleObject);
    }

    /// <summary>Each background comes with its picture on it.</summary>
    public static void RevealsOneByOne(this Stage stage, GivenController game)
    {
        // The controller's own RevealOptions is empty, so the holders fade in here, and each
        // option's object by its signal below.
        stage.RevealOptions = game.FadeInBackgrounds;
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
            round.Question.Before.Signal(() => game.FadeInObjectGiven(option.Object), $"reveal {option.Object.Name}");
    }
}
