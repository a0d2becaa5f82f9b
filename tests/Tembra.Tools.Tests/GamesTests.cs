/*
 * Runs the games command for one name at a time and checks the tab-separated row it prints, whose
 * last two columns tell what is tapped and what is carried.
 */
using Tembra.Tools.Playing;

namespace Tembra.Tools.Tests;

public sealed class GamesTests
{
    [Theory]
    [InlineData("Game_513", "", "car, bus")]
    [InlineData("Game_172", "goat on pink card, train on blue card", "")]
    public void A_game_is_found_by_what_is_tapped_and_carried(string name, string tapped, string carried)
    {
        var columns = Printed.By(new GamesCommand(), name).TrimEnd('\r', '\n').Split('\t');

        Assert.Equal((name, 9), (columns[0], columns.Length));
        Assert.StartsWith(tapped, columns[7]);
        Assert.StartsWith(carried, columns[8]);
        // Every text starts with an empty one, so the checks above pass for any column when
        // nothing is expected. This one demands that the column is then empty.
        Assert.Equal((tapped == "", carried == ""), (columns[7] == "", columns[8] == ""));
    }
}
