namespace Tembra.Games.Sets.Given;

/// <summary>The signals of a <see cref="GivenController"/>.</summary>
public static class GivenStaging
{
    private const double RevealInterval = 0.35;

    public static void Direct(this Stage stage, GivenController game)
    {
        stage.RevealsOneByOne(game);
        stage.RocksHint(game.InfiniteWiggleObject);
        stage.PointsOutAfterHint(game.WiggleObject);
    }

    /// <summary>The empty backgrounds come first, and then their pictures one by one.</summary>
    public static void RevealsOneByOne(this Stage stage, GivenController game)
    {
        stage.RevealOptions = game.FadeInBackgrounds;
        foreach (var round in stage.Rounds)
        foreach (var option in round.Options)
            round
                .Question.Before.Wait(RevealInterval)
                .Signal(() => game.FadeInObjectGiven(option.Object), $"reveal {option.Object.Name}")
                .Sound(Sounds.Pop);
    }
}
