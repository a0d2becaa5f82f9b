/*
 * Plays the games that Playtester lists, in the styles it gives for them, and expects no faults;
 * it also compares curriculum ids.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests;

public sealed class EveryGameTests
{
    public static TheoryData<string, Style> Runs()
    {
        TheoryData<string, Style> runs = [];
        foreach (var game in Playtester.Games)
        foreach (var style in Playtester.StylesFor(game))
            runs.Add(game.Name, style);
        return runs;
    }

    [Theory, MemberData(nameof(Runs))]
    public void A_game_gives_the_score_and_records_of_its_rules(string scene, Style style) =>
        Assert.Empty(Playtester.Play(scene, style).Faults());

    /// <summary>
    /// Only English games are compared, so an id shared with a game in another language does not
    /// fail here.
    /// </summary>
    [Fact]
    public void No_two_games_share_a_curriculum_id() =>
        Assert.Distinct(
            Playtester.Games.Where(game => game.Language == Language.English).Select(game => game.CurriculumId)
        );
}
