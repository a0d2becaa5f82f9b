/*
 * Plays the sorting and ordering scenes to a given round, then makes moves of its own with Make
 * and reads the first value of each recorded answer with Results. Make only lets a short time pass
 * after a move, so a test that needs the next turn waits for AwaitsAnswer itself. In several of
 * these scenes nothing is judged until a button is pressed, so a test can make many drags and
 * still expect a single record.
 */
using Tembra.Games.Guided.Game093;
using Tembra.Games.Guided.Game117;
using Tembra.Games.Guided.Game121;
using Tembra.Games.Guided.Game124;
using Tembra.Games.Kit.Moves;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

public sealed class SortingAndOrderingTests
{
    [Theory]
    [InlineData("GP_Game_093")]
    [InlineData("GP_Game_111")]
    [InlineData("GP_Game_112")]
    [InlineData("GP_Game_121")]
    public void After_three_mistakes_the_answer_goes_to_its_place_by_itself(string scene)
    {
        using var tester = new Playtester(scene);
        // The tuple is filled from left to right, so the game is read after the scene has been
        // played to round 2.
        var (turn, game) = (tester.PlayToTurn(round: 2), tester.Game);
        // The scenes keep the place to be filled in different members. The last arm serves
        // GP_Game_111 and GP_Game_112, which take it from the first right option.
        var place = game switch
        {
            GP_Game_093_ChallengeController cards => cards.target[1],
            GP_Game_121_ChallengeController baskets => baskets.objectBasketPositions[0],
            _ => game.Options.First(option => option.IsCorrect).targetObjData[0].spriteObject!,
        };

        for (var mistake = 0; mistake < 3; mistake++)
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            // Checked before each of the three mistakes, so neither the first nor the second may
            // already fill the place.
            Assert.False(place.Active);
            Make(tester, turn.Wrong!);
        }

        tester.Host.RunUntil(() => game.ChallengeId == 3);
        Assert.True(place.Active);
        // A round solved by the game itself does not lower the percentage.
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Flags_are_hung_one_at_a_time_and_later_a_taken_place_is_closed_to_a_like_flag()
    {
        using var tester = new Playtester("GP_Game_081");
        tester.PlayToTurn(round: 2);
        Assert.Equal(
            [true, false],
            tester.Game.Options.Select(option => option.interactionObject.Require<Collider>().Enabled)
        );

        tester.PlayToTurn(round: 3);
        var place = tester.Game.Options[0].targetObjData[1].targetObject!;
        // Both flags are dropped on the same place. The first is recorded as "1"; the second finds
        // it taken and is recorded as "0".
        Make(tester, Move.Drag(tester.Game.OptionObject(0), place));
        Make(tester, Move.Drag(tester.Game.OptionObject(1), place));

        Assert.Equal(["1", "0"], Results(tester).TakeLast(2));
    }

    [Fact]
    public void A_peach_that_is_taken_out_again_no_longer_counts()
    {
        using var tester = new Playtester("GP_Game_124");
        tester.PlayToTurn(round: 3);
        var game = (GP_Game_124ChallengeController)tester.Game;
        // Eight peaches are too many here: the press after them is recorded as "0".
        foreach (var peach in game.Options.Take(8))
            Make(tester, Move.Drag(peach.interactionObject, game.basket.Owner));
        Make(tester, Move.Tap(game.button));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);

        // Peach 0 is dropped on the basket once more and peach 1 at (0, 3), away from it. The next
        // press is then recorded as "1".
        Make(tester, Move.Drag(game.OptionObject(0), game.basket.Owner));
        Make(tester, Move.Drag(game.OptionObject(1), new Vector2(0, 3)));
        Make(tester, Move.Tap(game.button));

        Assert.Equal(["0", "1"], Results(tester).TakeLast(2));
    }

    [Fact]
    public void A_peach_that_is_let_go_behind_the_host_goes_back_to_the_tree()
    {
        using var tester = new Playtester("GP_Game_124");
        var peach = tester.PlayToTurn(round: 2).Right.Thing;
        var onTree = peach.Position;

        Make(tester, Move.Drag(peach, new Vector2(-6.5f, -2)));

        Assert.Equal(onTree, peach.Position);
    }

    [Fact]
    public void Mixed_shells_are_handed_back_and_the_button_waits_until_one_has_been_moved()
    {
        using var tester = new Playtester("GP_Game_117");
        tester.PlayToTurn(round: 2);
        var game = (GP_Game_117_OverrideController)tester.Game;
        // Sorted by type, so that which types land on which towel does not depend on the order in
        // which the world finds the shells.
        var shells = World.FindAll<GP_Game_117_DragDrop>().OrderBy(shell => shell.type).ToList();
        var (left, right) = (
            World.FindByName(GP_Game_117_DragDrop.LeftTowel)!,
            World.FindByName(GP_Game_117_DragDrop.RightTowel)!
        );
        // Shells 0 to 3 go left and the rest right, which leaves a towel with mixed types.
        foreach (var (index, shell) in shells.Index())
            Make(tester, Move.Drag(shell.Owner, index < 4 ? left : right));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        Make(tester, Move.Tap(game.submitButton));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        Make(tester, Move.Tap(game.submitButton));
        // The button was pressed twice but there is one record, because no shell was moved between
        // the presses.
        Assert.Equal(["0"], Results(tester));

        // Takes the last shell from the first towel over to the right one. That single move is
        // enough for the next press to be recorded as "1".
        Make(tester, Move.Drag(game.opp_Towel[1].Children[0].Children[^1], right));
        Make(tester, Move.Tap(game.submitButton));

        Assert.Equal(["0", "1"], Results(tester));
    }

    [Fact]
    public void Shells_that_stay_mixed_are_sorted_before_the_host_says_so()
    {
        using var tester = new Playtester("GP_Game_117");
        tester.PlayToTurn(round: 2);
        var (game, left) = (
            (GP_Game_117_OverrideController)tester.Game,
            World.FindByName(GP_Game_117_DragDrop.LeftTowel)!
        );
        // With every shell on the left towel the split cannot be right. No button is pressed; the
        // test only waits for the challenge to complete.
        foreach (var shell in World.FindAll<GP_Game_117_DragDrop>())
            Make(tester, Move.Drag(shell.Owner, left));

        tester.Host.RunUntil(() => game.challengeCompleted, 60);

        // Hidden places are left out, and the types that remain on each towel must come down to
        // exactly one. An empty towel would fail too.
        Assert.All(
            game.opp_Towel[1].Children,
            towel =>
                Assert.Single(
                    towel
                        .Children.Where(place => place.Active)
                        .Select(place => place.Require<GP_Game_117_DragDrop>().type)
                        .Distinct()
                )
        );
    }

    [Fact]
    public void A_child_who_sorts_every_shell_at_once_is_not_sent_back_to_the_first_hint()
    {
        using var tester = new Playtester("GP_Game_117");
        tester.PlayToTurn(round: 2);
        foreach (var shell in World.FindAll<GP_Game_117_DragDrop>())
        {
            var towel = World.FindByName(
                shell.type == 0 ? GP_Game_117_DragDrop.LeftTowel : GP_Game_117_DragDrop.RightTowel
            )!;
            // Drags directly instead of through Make, so that no extra time passes between one
            // shell and the next.
            tester.Drag(shell.Owner, towel.Position);
        }

        // Leaves the game idle for a while, long enough for a wrongly restarted hint to get in the
        // way of the button.
        tester.Host.Run(8);
        Make(tester, Move.Tap(((GP_Game_117_OverrideController)tester.Game).submitButton));

        Assert.Equal(["1"], Results(tester));
    }

    /// <summary>
    /// Evaluated only when it is enumerated, so it shows the record as it stands at the assertion.
    /// </summary>
    private static IEnumerable<string> Results(Playtester tester) =>
        tester.Record.queAnsData.Select(answer => answer.Values[0]);

    /// <summary>
    /// Taps when the move has no Way, otherwise drags to the last point of it, then lets 0.7
    /// seconds pass.
    /// </summary>
    private static void Make(Playtester tester, Move move)
    {
        if (move.Way is null)
            tester.Tap(move.Thing);
        else
            tester.Drag(move.Thing, move.Way()[^1]);
        tester.Host.Run(0.7);
    }
}
