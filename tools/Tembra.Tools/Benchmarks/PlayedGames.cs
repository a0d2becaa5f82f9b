using Tembra.Art.Speech;
using Tembra.Playtesting.Players;

namespace Tembra.Tools.Benchmarks;

/// <summary>
/// What children leave behind when they play: 2 KB where five taps do, and 60 KB where much is carried about.
/// </summary>
internal static class PlayedGames
{
    private const int Samples = 40;

    public static IReadOnlyList<string> Records()
    {
        var games = Playtester.Games.Where(game => game.Language == Language.English).ToList();
        return
        [
            .. from place in Enumerable.Range(0, Samples)
            let game = games[place * games.Count / Samples]
            select Record(game.Name),
        ];
    }

    private static string Record(string game)
    {
        using var tester = new Playtester(game) { LooksClosely = false };
        tester.PlayUntil(() => tester.Record.percentage != "");
        return Json.Serialize(GameDataController.Instance!.gameRawData);
    }
}
