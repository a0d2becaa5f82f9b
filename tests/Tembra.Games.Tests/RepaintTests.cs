/*
 * Watches what the host redraws while games run, with a RepaintCheck attached to it. One test
 * plays whole games with the check in place from the start, and the other attaches it only at the
 * child's turn to measure a quiet stretch.
 */
using Tembra.Playtesting.Players;
using Tembra.Testing;

namespace Tembra.Games.Tests;

public sealed class RepaintTests
{
    private const int FramesPerDrawing = 17;
    private const double WaitingSeconds = 3;

    /// <summary>
    /// One game of each way to play: tapping, carrying, keeping souvenirs, telling a story, painting, writing in sand
    /// and a check-up.
    /// </summary>
    [Theory]
    [InlineData("GP_Game_029")]
    [InlineData("GP_Game_623")]
    [InlineData("GP_Game_592")]
    [InlineData("Game_017")]
    [InlineData("Game_266")]
    [InlineData("Game_639")]
    [InlineData("Game_940")]
    [InlineData("EE_Game_002")]
    public void A_game_drawn_in_parts_has_the_same_pixels_as_one_drawn_whole(string scene)
    {
        using var tester = new Playtester(scene);
        using var check = new RepaintCheck(tester.Host, FramesPerDrawing);
        tester.PlayToEnd();
        // The lower bound keeps the test from passing when hardly anything was compared.
        Assert.InRange(check.Comparisons, 50, int.MaxValue);
    }

    [Theory]
    [InlineData("GP_Game_029")]
    [InlineData("Game_171")]
    public void Little_is_drawn_while_a_game_waits_for_the_child(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.Host.FrameTime = 1 / 60.0;
        // Created after the game has reached its turn, so the drawing done on the way there does
        // not count towards the share.
        using var check = new RepaintCheck(tester.Host);
        tester.Host.Run(WaitingSeconds);
        // A share below 0.01 fails too, as it would mean that next to nothing was measured.
        Assert.InRange(check.ShareDrawn, 0.01, 0.45);
    }
}
