/*
 * Plays each listed game to its end and passes the lines heard in all of them to one check, which
 * must find no faults.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Speech;

/// <summary>The tool <c>hear</c> listens to all games.</summary>
public sealed class AudibilityTests
{
    [Theory]
    [InlineData("EE_Game_025", "Game_960", "GP_Game_029")]
    [InlineData("ESP_EE_Game_025", "ESP_Game_950", "ESP_GP_Game_029")]
    public void The_voice_stands_clear_of_splashes_buzzing_music_and_chimes(params string[] games) =>
        Assert.Empty(Audibility.FaultsOf([.. games.SelectMany(LinesHeardIn)]));

    private static IEnumerable<HeardLine> LinesHeardIn(string game)
    {
        using var tester = new Playtester(game) { LooksClosely = false };
        // Attached before play begins, so that it hears the game from the first line.
        var audibility = new Audibility(tester.Host);
        tester.PlayToEnd();
        return audibility.Lines;
    }
}
