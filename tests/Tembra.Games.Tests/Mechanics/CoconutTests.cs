/*
 * Plays three coconut scenes with simulated drags, taps and waiting, and checks the counts on both
 * sides, the button and the pieces that show. A test opens its scene, moves on to a round or turn,
 * acts, and then compares the controller's own fields with what was done. RepeatSplit serves the
 * two tests that start at the fifth round. Pull leaves a piece in flight, so FlightTime has to run
 * before its landing can be checked.
 */
using Tembra.Games.Challenge.Game310;
using Tembra.Games.Challenge.Game379;
using Tembra.Games.Challenge.Sets.Coconuts;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class CoconutTests
{
    private static readonly Vector2 Nowhere = new(3, 4.4f);
    private const double FlightTime = 0.6;
    private static readonly Vector2 InTheAir = new(4, 4);

    [Fact]
    public void The_tray_takes_ten_coconuts_and_the_button_goes_with_the_last()
    {
        using var tester = new Playtester("Game_379");
        tester.PlayToTurn(2);
        var game = (Game379ChallengeController)tester.Game;

        // Eleven drags meet a tray that holds ten, so the last one must leave the count as it is.
        for (var coconut = 0; coconut < 11; coconut++)
            tester.Drag(game.pile, game.leftAndRightCoconut.Position);
        Assert.Equal((10, true), (game.rightCount, game.button.IsActive));

        Array.ForEach(game.rightCoconut, coconut => tester.Drag(coconut, Nowhere));
        Assert.Equal((0, false), (game.rightCount, game.button.IsActive));
    }

    [Fact]
    public void An_order_that_is_given_up_ends_with_the_right_number_on_the_tray()
    {
        using var tester = new Playtester("Game_379");
        tester.PlayToTurn(1);
        var game = (Game379ChallengeController)tester.Game;
        tester.Drag(game.pile, game.leftAndRightCoconut.Position);

        for (var presses = 0; presses < 3; presses++)
        {
            tester.AwaitTurn();
            tester.Tap(game.button);
        }
        tester.Host.RunUntil(() => game.isChallengeTimeOut);

        // With a maxRockCount of 16, for instance, six coconuts have to end up on the right,
        // though the test itself laid just one there.
        var missing = game.maxRockCount[0] - 10;
        tester.Host.RunUntil(() => game.rightCoconut.Count(coconut => coconut.Active) == missing, within: 10);
    }

    [Fact]
    public void The_split_of_the_fourth_round_is_cleared_away_in_the_fifth_at_no_cost()
    {
        using var tester = Playing.At("Game_310", round: 5, out Game310_OverrideScript game);
        RepeatSplit(tester, game);
        tester.AwaitTurn();

        Assert.Equal((0, 0, false), (game.leftCount, game.rightCount, game.isGreenButtonActive));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Who_makes_that_split_again_and_again_is_shown_another()
    {
        using var tester = Playing.At("Game_310", round: 5, out Game310_OverrideScript game);
        for (var time = 0; time < 5; time++)
        {
            tester.AwaitTurn();
            RepeatSplit(tester, game);
        }
        tester.Host.RunUntil(() => tester.IsEnding, within: 20);

        // The test drags four and two each time, so an even three and three can only have been
        // laid out by the game.
        Assert.Equal((3, 3), (game.leftCount, game.rightCount));
        Assert.EndsWith("5:Failed", tester.StatusesByRound);
    }

    private static void RepeatSplit(Playtester tester, Game310_OverrideScript game)
    {
        // Index 0 is the left area and 1 the right one, which makes four against two before the
        // button hands the split in.
        foreach (var side in (int[])[0, 0, 0, 0, 1, 1])
            tester.Drag(game.table.pile, game.table.leftAndRightCoconut[side].Position);
        tester.Tap(game.table.button);
    }

    [Theory]
    [InlineData("Game_310", 5)]
    [InlineData("Game_346", 9)]
    public void Coconuts_count_on_landing_change_sides_go_back_and_bounce_off_a_full_side(string scene, int perSide)
    {
        using var tester = Playing.At(scene, round: 2, out CoconutController game);
        var (pile, areas, slots) = (game.table.pile, game.table.leftAndRightCoconut, game.table.leftCoconut.Slots);
        tester.Pull(pile, areas[0].Position + new Vector2(-1.9f, 1.4f));
        Assert.Equal((0, false), (game.leftCount, game.isGreenButtonActive));
        tester.Host.Run(FlightTime);
        Assert.Equal((1, true), (game.leftCount, game.isGreenButtonActive));

        // One coconut already lies here, so this is one drop too many: with five to a side, 1 + 5
        // tries still count as 5.
        for (var drop = 0; drop < perSide; drop++)
            tester.Drag(pile, areas[0].Position);
        Assert.Equal((perSide, 0), (game.leftCount, game.rightCount));
        Assert.False(game.table.objectToDrag.Active);

        tester.Drag(slots[0], areas[1].Position);
        tester.Pull(slots[1], InTheAir);
        // With five to a side this is four and one: slots[1] still counts while it is in the air,
        // and the left falls to three after the flight.
        Assert.Equal((perSide - 1, 1), (game.leftCount, game.rightCount));
        tester.Host.Run(FlightTime);
        // The third slot stays filled, so the coconuts that remain do not move up into emptied
        // places.
        Assert.Equal([false, false, true], slots.Take(3).Select(slot => slot.Active));
        Assert.Equal(perSide - 2, game.leftCount);
    }
}
