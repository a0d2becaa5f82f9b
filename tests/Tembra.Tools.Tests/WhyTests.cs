/*
 * Lets a simulated child play thirty games into a data folder, then runs the why command on that
 * folder and compares its lines with what was really played.
 */
using Tembra.Playtesting;
using Tembra.Tools.Playing;

namespace Tembra.Tools.Tests;

public sealed class WhyTests
{
    [Fact]
    public void Each_game_of_a_child_is_explained_by_what_had_been_played_before_it()
    {
        using var app = new TestApp(withScreens: false);
        app.SignIn();
        // Making the list plays the games, so all thirty are over before the command reads the
        // folder.
        var played = new SimulatedChild(app, _ => false).Play().Take(30).Select(game => game.Scene).ToList();

        var lines = Printed.By(new WhyCommand(), app.DataFolder, "mia", "--games", "25").Split('\n');

        Assert.Equal("Mia Bennett, 30 games", lines[0]);
        Assert.Equal(played[5..], lines[1..26].Select(line => line.Split('\t')[2]));
        Assert.All(lines[26..30], line => Assert.StartsWith("next", line));
        Assert.DoesNotContain(lines, line => line.Contains("not among"));
        // At least one failed game must be followed directly by a line that gives it as the reason
        // for practice.
        Assert.Contains(
            lines.Zip(lines.Skip(1)),
            pair =>
                pair.First.Split('\t') is [_, "failed", var scene, ..]
                && pair.Second.Contains($"practice after {scene}")
        );
    }
}
