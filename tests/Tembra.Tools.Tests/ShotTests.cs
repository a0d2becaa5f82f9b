/*
 * Tells the same story into two folders with the shots command and reads the printed comparison.
 * The first run gives the second something to be compared with.
 */
using Tembra.Tools.Shots;

namespace Tembra.Tools.Tests;

public sealed class ShotTests
{
    [Fact]
    public void A_game_told_twice_is_the_same_and_one_that_has_changed_is_named()
    {
        var folder = Directory.CreateTempSubdirectory("tembra-").FullName;
        var (before, after) = (Path.Combine(folder, "before"), Path.Combine(folder, "after"));
        Tell(before);
        Assert.Contains("0 of 1 stories have changed", Tell(after, "--against", before));

        // Altering the stored text of the earlier run has the same effect as a changed game: the
        // next telling differs from it, and the story must be named.
        File.AppendAllText(Path.Combine(before, "stories", "GP_Game_418.txt"), "Other words.");
        Assert.Contains("stories/GP_Game_418", Tell(after, "--against", before));
        Directory.Delete(folder, recursive: true);
    }

    private static string Tell(string folder, params string[] options) =>
        Printed.By(new ShotsCommand(), [folder, "stories/GP_Game_418", .. options]);
}
