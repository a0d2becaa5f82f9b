namespace Tembra.Games.Sets.Choirs;

/// <summary>Games in which each right answer joins a choir that stays in sight.</summary>
public static class Choir
{
    /// <summary>The round without wrong answers that sing already. Animals of other levels take their place.</summary>
    public static Round OffersNewSingers(this GameRecipe game, Round round, int challenge)
    {
        IReadOnlyList<Round> Deal(Lesson lesson) => lesson.Rounds(game.Language, count: 5, game.Number);
        var singers = Deal(game.Lesson).Take(challenge).Select(earlier => earlier.Right[0].Value).ToHashSet();
        var others = new[] { 1, 4 }.SelectMany(level => Deal(new AnimalSounds(level))).Select(other => other.Right[0]);
        return round with
        {
            Wrong =
            [
                .. round
                    .Wrong.Concat(others)
                    .DistinctBy(other => other.Value)
                    .Where(other => !singers.Contains(other.Value))
                    .Take(round.Wrong.Count),
            ],
        };
    }
}
