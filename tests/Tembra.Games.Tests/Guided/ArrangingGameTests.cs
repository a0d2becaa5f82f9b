/*
 * Checks three games in which pieces are laid out and can be removed again: a tray of fruit, a
 * tower of rocks and a pair of socks. The tests overfill or misorder the arrangement, hand it in
 * or undo a step, and compare the controller's state after each move. Local helpers do the move
 * and then let time pass, because a piece has to settle before the next one is taken.
 */
using Tembra.Games.Guided.Game138;
using Tembra.Games.Guided.Game167;
using Tembra.Games.Guided.Game169;
using Tembra.Playtesting.Players;
using static Tembra.Games.Trays.TrayItem;

namespace Tembra.Games.Tests.Guided;

/// <summary>Games in which work can be taken back before it is handed in.</summary>
public sealed class ArrangingGameTests
{
    [Fact]
    public void A_full_tray_takes_no_more_and_a_wrong_one_keeps_only_its_right_beginning()
    {
        using var tester = new Playtester("GP_Game_138");
        var game = (GP_Game_138_OverrideController)tester.Game;
        var tray = tester.PlayToTurn(round: 5).Right.Way!()[0];
        var data = game.opp_Data[4];
        var fruit = data.items.GetAllInChildren<GP_Game_138_DragDrop>().ToLookup(item => item.type, item => item.Owner);
        var (a, b) = (fruit[TYPE.Object_A].ToList(), fruit[TYPE.Object_B].ToList());
        var home = a[2].Position;

        // The tray holds four, so the fifth piece, a[2], must return to where it started.
        Lay(a[0], b[0], a[1], b[1], a[2]);
        Assert.Equal((4, home), (data.objects.Count, a[2].Position));

        tester.Tap(game.checkMarkButton);
        tester.Host.RunUntil(() => game.canDrag);
        // Laid as A B A B, the tray is wrong from its third place on, so just the leading A B
        // survives the hand-in.
        Assert.Equal([a[0], b[0]], data.objects.Select(item => item.Owner));

        Lay(a[1]);
        tester.Host.Run(1);
        // Tapping a[1] takes it out of the third place again. With b[1] and b[2] the tray then
        // reads A B B B, which is right.
        tester.Tap(a[1]);
        Lay(b[1], b[2]);
        tester.Tap(game.checkMarkButton);
        Assert.Equal(["0", "1"], tester.Record.queAnsData.TakeLast(2).Select(answer => answer.Values[0]));

        void Lay(params SceneObject[] items)
        {
            foreach (var item in items)
            {
                tester.Drag(item, tray);
                tester.Host.Run(0.7);
            }
        }
    }

    [Fact]
    public void A_tower_stops_at_its_most_rocks_and_passes_once_enough_are_taken_off()
    {
        using var tester = new Playtester("GP_Game_167");
        var game = (GPGame167_ChallengeController)tester.Game;
        tester.PlayToTurn(round: 2);
        var button = game.OptionObject(0);

        // The loop runs once more than the tower allows, so the last carry must change nothing.
        // The modulo starts again at the first pile stone if there are fewer stones than carries.
        for (var rock = 0; rock <= game.maxRocksInTower; rock++)
            Carry(game.pileStones[rock % game.pileStones.Length], game.rockTower);
        Assert.Equal(game.maxRocksInTower, game.currentTowerStoneId);

        // Handing in a tower that is still too tall records a 0, after which one rock is taken
        // off. Three such rounds and the final hand-in give 0, 0, 0, 1.
        for (var allowed = game.stoneReferenceCount[1].minStonesNeeded; game.currentTowerStoneId > allowed; )
        {
            var height = game.currentTowerStoneId;
            tester.Tap(button);
            // The rock can be dragged only after the feedback on the wrong answer has ended.
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            Carry(game.rockTowerDragObject, game.rockPile);
            Assert.Equal(height - 1, game.currentTowerStoneId);
        }
        tester.Tap(button);
        Assert.Equal(["0", "0", "0", "1"], tester.Record.queAnsData.Select(answer => answer.Values[0]));

        void Carry(SceneObject rock, SceneObject to)
        {
            tester.Drag(rock, to.Position);
            tester.Host.Run(0.5);
        }
    }

    [Fact]
    public void The_named_sock_must_go_first_and_stays_while_the_second_can_be_taken_back()
    {
        using var tester = new Playtester("GP_Game_169");
        var game = (GP_Game_169_OverrideScript)tester.Game;
        tester.PlayToTurn(round: 2);
        var socks = game.oppWiseSocksTime[0].sockTime;

        // The pairs hold the places of socks 0 and 1, with -1 for not placed. Sock 0 is refused at
        // first, sock 1 takes place 0, and then sock 0 takes place 1. Tapping place 0 changes
        // nothing, while tapping place 1 frees it, so the green button is hidden again.
        Assert.Equal([-1, -1], After(socks[0].sockGameObject));
        Assert.Equal([-1, 0], After(socks[1].sockGameObject));
        Assert.Equal([1, 0], After(socks[0].sockGameObject));
        Assert.Equal([1, 0], After(game.targetObject[0]));
        Assert.Equal([-1, 0], After(game.targetObject[1]));
        Assert.False(game.activeGreenButton.Active);

        int[] After(SceneObject tapped)
        {
            tester.Tap(tapped);
            tester.Host.Run(1.5);
            return [socks[0].Input.placedAtPosition, socks[1].Input.placedAtPosition];
        }
    }
}
