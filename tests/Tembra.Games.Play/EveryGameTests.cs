using System.Reflection;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Play;

/// <summary>
/// The table that takes longest. Each of a few projects plays its share of the games, all at the same time.
/// </summary>
public sealed class EveryGameTests
{
    /// <summary>A new game is taken in without an edit, by one share or another.</summary>
    public static TheoryData<string, Style> Runs()
    {
        var (share, shares) = (Setting("Share"), Setting("Shares"));
        TheoryData<string, Style> runs = [];
        foreach (var game in Playtester.Games.Where(game => game.CurriculumId % shares == share - 1))
        foreach (var style in Playtester.StylesFor(game))
            runs.Add(game.Name, style);
        return runs;
    }

    [Theory, MemberData(nameof(Runs))]
    public void A_game_gives_the_score_and_records_of_its_rules(string scene, Style style) =>
        Assert.Empty(Playtester.Play(scene, style).Faults());

    private static int Setting(string name) =>
        int.Parse(
            typeof(EveryGameTests)
                .Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
                .Single(setting => setting.Key == name)
                .Value!
        );
}
