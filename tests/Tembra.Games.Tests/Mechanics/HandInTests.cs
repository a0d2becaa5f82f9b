/*
 * Checks games in which an answer is assembled first and judged when a button is pressed: boxes,
 * trays, baskets, sacks and towers. A test drags or taps pieces into place, presses the button,
 * waits for the next turn where the game needs it, and compares the recorded answers. In that text
 * the entries are separated by spaces, and each one starts with 1 for a right answer or 0 for a
 * wrong one. A lone colon is what a round leaves when it times out without a judged answer. The
 * local helpers add the time a piece needs to land.
 */
using Tembra.Games.Challenge.Game011;
using Tembra.Games.Challenge.Game138;
using Tembra.Games.Challenge.Game1622;
using Tembra.Games.Challenge.Game263;
using Tembra.Games.Challenge.Game403;
using Tembra.Games.Challenge.Game517;
using Tembra.Games.Challenge.Game937;
using Tembra.Games.Guided.Game138;
using Tembra.Games.Guided.Game167;
using Tembra.Games.Sets.AdditionBoxes;
using Tembra.Playtesting.Players;
using static Tembra.Games.Mechanics.TrayItem;

namespace Tembra.Games.Tests.Mechanics;

public sealed class HandInTests
{
    /// <summary>
    /// A drop here is off the tray, which the tests use to take a piece out again or send it home.
    /// </summary>
    private static readonly Vector2 InTheAir = new(3, 4.4f);
    private static readonly Vector2 OnTray = new(0, -1.5f);

    [Theory, InlineData(true, "Failed"), InlineData(false, "Skip")]
    public void The_third_check_of_the_boxes_is_judged_like_the_others(bool isMended, string status)
    {
        using var tester = Playing.At("Game_1622", round: 5, out Game_622_ChallangeController game);
        for (var check = 1; check <= 3; check++)
        {
            // The first two checks have options 0 and 1 in each other's box. Only the mended third
            // one puts them in order.
            int[] boxes = isMended && check == 3 ? [0, 1, 2, 3] : [1, 0, 2, 3];
            foreach (var (option, box) in game.correctOption.Zip(boxes))
                tester.Drag(option, game.dashedBoxes[box].Position);
            tester.Tap(game.CheckButton);
            if (check < 3)
                tester.AwaitTurn();
        }
        tester.Host.RunUntil(() => tester.IsEnding, within: 30);

        Assert.Equal(status, tester.Record.oppProgress[^1].ChallengeStatus);
        // A success in the third check still counts towards the completed rounds, although its
        // status is Failed; without it the four earlier rounds remain.
        Assert.Equal(isMended ? 5 : 4, game.uniGameControllerInstance.successfullCompleteChallenges);
    }

    /// <summary>
    /// Minus one is the left friend and one the right. One treat each is fair; two against one is
    /// not.
    /// </summary>
    [Theory]
    [InlineData(new[] { -1, 1 }, "1")]
    [InlineData(new[] { -1, 1, -1 }, "0")]
    public void Treats_are_fairly_shared_when_both_friends_have_as_many(int[] sides, string result)
    {
        using var tester = new Playtester("Game_564");
        tester.PlayToTurn(1);

        // The index is the number of the treat, and the side becomes an x of -2.7 or 2.7.
        foreach (var (treat, side) in sides.Index())
            tester.Drag(treat, new Vector2(2.7f * side, -2));
        tester.Tap(tester.Game.Options[^1].interactionObject);

        Assert.Equal($"{result}:5", tester.Answers);
    }

    [Fact]
    public void A_full_tray_that_has_timed_out_cannot_be_handed_in_any_more()
    {
        using var tester = new Playtester("Game_138");
        var game = (Game_138_OverrideController)tester.Game;
        tester.PlayUntil(() => game.draggingDone);
        // The tray is full but nobody presses, so the round ends by timeout, and the tap below
        // must not add a judged answer.
        tester.Host.RunUntil(() => game.challengeCompleted, within: 40);

        tester.Tap(game.checkMarkButton);

        Assert.Equal(":", tester.Answers);
    }

    [Fact]
    public void The_soup_handed_in_too_early_is_a_mistake_and_digits_put_back_can_be_found_again()
    {
        using var tester = new Playtester("Game_937");
        var (game, digit) = ((NumeralWriting_3)tester.Game, tester.PlayToTurn(1).Right.Thing);
        tester.Tap(digit);
        tester.AwaitTurn();

        // Option 0 is the soup. Handing it in with digits still missing gives the 0:1, and the
        // round then goes on to its 1:1.
        tester.Tap(game.OptionObject(0));
        tester.AwaitTurn();
        game.ResetDigits();
        tester.PlayUntil(() => game.ChallengeId == 2);

        Assert.Equal("0:1 1:1", tester.Answers);
    }

    [Fact]
    public void The_done_button_comes_after_the_third_rhyme_and_passes_the_game()
    {
        using var tester = new Playtester("Game_011");
        tester.PlayToTurn(1);
        var game = (Game11_OverrideScript)tester.Game;
        // Rhyme 1 is tapped twice. The button must still be hidden before the fourth tap, which
        // shows that the repeat was not counted as a third find.
        foreach (var rhyme in (int[])[0, 1, 1, 2])
        {
            Assert.False(game.pulsatingBtn.Active);
            tester.Tap(game.OptionObject(rhyme));
            tester.AwaitTurn();
        }
        tester.Tap(game.pulsatingBtn);
        Assert.Equal("", tester.Record.gameStatus);
        // The host says goodbye first.
        tester.Host.RunUntil(() => tester.Record.gameStatus != "", within: 10);

        Assert.Equal(("100%", "Passed"), (tester.Record.percentage, tester.Record.gameStatus));
    }

    [Theory]
    [InlineData("Game_517")]
    [InlineData("ESP_Game_517")]
    public void The_green_button_judges_the_last_choice_even_before_the_middle_shows_it(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(1);
        var button = ((Game_517_ChallengeCOntroller)tester.Game).Extra.greenButton;
        // A press without a choice and a choice without a press are both tried, and neither may be
        // judged.
        tester.Tap(button);
        tester.Tap(turn.Wrong!.Thing);
        Assert.Equal("", tester.Answers);

        // The button follows the tap with no wait in between, so it has to judge the choice just
        // made and not the one shown in the middle.
        tester.Host.TapAt(Camera.WorldToStage(turn.Right.Grip));
        tester.Tap(button);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 15);
        Assert.Matches("^1:.$", tester.Answers);
    }

    [Fact]
    public void A_full_sum_is_reminded_of_the_button_without_timing_out_until_a_number_is_taken_out()
    {
        using var tester = Playing.At("Game_492", round: 1, out AdditionBoxesController game);
        // Option 0 goes into each box, which fills the sum whatever its value; the test needs a
        // full sum and not a right one.
        foreach (var box in game.Boxes)
            tester.Drag(0, box.dashedBoxObj.Position);

        // A full sum may stand for 35 seconds with just a reminder: the round neither changes nor
        // gets an answer.
        tester.Host.Run(35);
        Assert.Equal((1, ""), (game.ChallengeId, tester.Answers));
        Assert.Contains("button prompt", game.timeLineControllerInstance.playableDirector.LastSignal!.Name);

        tester.Drag(game.Boxes[0].Owner, InTheAir);
        Assert.False(game.greenButton.IsLit);
        // With a box empty again the time limit applies once more, and the round ends without a
        // judged answer.
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 70);
        Assert.Equal(":", tester.Answers);
    }

    [Fact]
    public void A_cookie_counts_once_and_only_while_it_lies_on_the_tray()
    {
        using var tester = Playing.At("Game_495", round: 1, out GreenButtonController game);
        var (right, wrong) = (tester.OptionsThatAre(right: true), tester.OptionsThatAre(right: false)[0]);
        var home = game.OptionObject(wrong).Position;

        // One right cookie and the wrong one are each laid twice, to show that a repeated drop
        // does not add to the count.
        foreach (int cookie in (int[])[right[0], right[0], right[1], wrong, wrong])
            tester.Drag(cookie, OnTray);
        tester.Drag(wrong, InTheAir);
        Assert.Equal((home, Vector2.One), (game.OptionObject(wrong).Position, game.OptionObject(wrong).Scale));
        tester.Answer(Move.Tap(game.greenButton.Owner));
        // The wrong cookie is back home, so two right ones lie on the tray and the game complains
        // of too few; the third completes it.
        Assert.Contains("too few", game.timeLineControllerInstance.playableDirector.LastSignal!.Name);

        tester.Drag(right[2], OnTray);
        tester.Tap(game.greenButton.Owner);
        Assert.Equal("0:2 1:1", tester.Answers);
    }

    [Fact]
    public void A_basket_that_is_handed_in_too_early_can_be_filled_but_earns_no_success()
    {
        using var tester = Playing.At("Game_498", round: 1, out GreenButtonController game);
        // The button is pressed after every item, so the first two presses are too early and the
        // third is right, but the round no longer earns a success.
        foreach (int item in tester.OptionsThatAre(right: true))
        {
            tester.Drag(item, OnTray);
            tester.AwaitTurn();
            tester.Answer(Move.Tap(game.greenButton.Owner));
        }

        Assert.Equal(("0:6 0:6 1:6", 2), (tester.Answers, game.ChallengeId));
        Assert.Equal(0, game.uniGameControllerInstance.successfullCompleteChallenges);
    }

    [Fact]
    public void A_thing_taken_back_does_not_count_and_the_third_wagon_needs_four()
    {
        using var tester = new Playtester("Game_597");
        tester.PlayToTurn(3);
        var things = tester.OptionsThatAre(right: true).Select(tester.Game.OptionObject).ToList();
        var button = ((GreenButtonController)tester.Game).greenButton.Owner;

        things.ForEach(tester.Tap);
        tester.Host.Run(1);
        // A second tap takes the fourth thing out again, so the press that follows is wrong with
        // three. Tapped once more it is back, and the next press is right.
        tester.Tap(things[3]);
        tester.Tap(button);
        tester.AwaitTurn();
        tester.Tap(things[3]);
        tester.Tap(button);

        // The first 1:1 comes from the round before; the other two entries are this round's early
        // and final presses.
        Assert.EndsWith("1:1 0:1 1:1", tester.Answers);
    }

    [Fact]
    public void What_is_packed_stays_in_the_sack_after_an_early_press_and_a_prompt()
    {
        using var tester = new Playtester("Game_403");
        var packing = tester.PlayToTurn(Game_403_Challenge_Controller.PackingChallenge);

        tester.Drag(packing.Right.Thing, packing.Right.Way!()[0]);
        tester.Tap(((Game_403_Challenge_Controller)tester.Game).greenCheckButton);
        tester.AwaitTurn();
        // One second more than the game's own prompt delay makes sure that the prompt has come
        // before the sack is looked at.
        tester.Host.Run(tester.Game.Rules.firstPromptDuration + 1);
        tester.AwaitTurn();

        Assert.False(packing.Right.Thing.Active);
        Assert.Single(((Game_403_Challenge_Controller)tester.Game).SackObjToActivateOnDrag, thing => thing.Active);
    }

    [Fact]
    public void The_tower_hands_out_its_top_block_and_falls_apart_when_it_is_handed_in_wrong()
    {
        using var tester = new Playtester("Game_263");
        tester.PlayToTurn(4);
        var game = (Game263_ChallengeConOverride)tester.Game;
        var tower = game.Options[0].targetObjData[0].targetObject!;
        foreach (var block in (int[])[1, 0, 2, 3, 4, 5])
            tester.Drag(block, tower.Position);

        // Block 1 lies at the bottom, yet pulling at it takes off block 5, the last one laid: the
        // count falls from six to five and block 5 is back at its start.
        tester.Drag(game.OptionObject(1), new Vector2(2, 2));
        Assert.Equal((5, game.Opp4Data.InitialPos[5]), (game.optDraggedCount, game.OptionObject(5).Position));

        // The tower has to be complete again before it is handed in; blocks 1 and 0 are still in
        // the wrong order, so it is judged wrong and every block returns.
        tester.Drag(5, tower.Position);
        tester.Tap(game.greenButton);
        Assert.EndsWith("0:1", tester.Answers);
        Assert.Equal(game.Opp4Data.InitialPos, game.Options.Select(block => block.interactionObject.Position));
    }

    [Fact]
    public void A_full_tray_takes_no_more_and_a_wrong_one_keeps_only_its_right_beginning()
    {
        using var tester = new Playtester("GP_Game_138");
        var game = (GP_Game_138_OverrideController)tester.Game;
        tester.PlayToTurn(round: 5);
        var data = game.opp_Data[4];
        var fruit = data.items.GetAllInChildren<GP_Game_138_DragDrop>().ToLookup(item => item.type, item => item.Owner);
        var (a, b) = (fruit[TYPE.Object_A].ToList(), fruit[TYPE.Object_B].ToList());
        var home = a[2].Position;

        // The tray holds three, so the fourth fruit is refused and goes back to where it came
        // from.
        Lay(a[0], b[0], a[1], a[2]);
        Assert.Equal((3, home), (data.objects.Count, a[2].Position));

        tester.Touch(game.checkMarkButton);
        tester.Host.RunUntil(() => game.canDrag);
        // The wrong press removes a[1] but keeps the two fruits before it, since those are right
        // so far.
        Assert.Equal([a[0], b[0]], data.objects.Select(item => item.Owner));

        Lay(a[1]);
        tester.Pull(a[1], home);
        tester.Host.Run(1);
        // With a[1] taken off again, b[1] becomes the third fruit, and b[2] comes to a tray that
        // is already full.
        Lay(b[1], b[2]);
        tester.Touch(game.checkMarkButton);
        Assert.Equal(["0", "1"], tester.Record.queAnsData.TakeLast(2).Select(answer => answer.Values[0]));

        void Lay(params SceneObject[] items)
        {
            foreach (var item in items)
            {
                // The target is the next free place, so with one fruit lying it is index 1. With
                // three lying the index is held at 2, the last place there is.
                tester.Pull(item, data.object_PlaceonTray[Math.Min(data.objects.Count, 2)].Position);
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

        // The loop runs once more than the tower may grow, so the last stone must be refused. The
        // remainder starts over with the first pile stone when there are fewer than needed.
        for (var rock = 0; rock <= game.maxRocksInTower; rock++)
            Carry(game.pileStones[rock % game.pileStones.Length], game.rockTower);
        Assert.Equal(game.maxRocksInTower, game.currentTowerStoneId);

        // Index 1 belongs to the second round. A press at each height that is still too great is
        // judged wrong, and one stone is then carried back.
        for (var allowed = game.stoneReferenceCount[1].minStonesNeeded; game.currentTowerStoneId > allowed; )
        {
            var height = game.currentTowerStoneId;
            tester.Touch(button);
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            Carry(game.rockTowerDragObject, game.rockPile);
            Assert.Equal(height - 1, game.currentTowerStoneId);
        }
        tester.Touch(button);
        // Three wrong presses came from the loop, so the tower was three stones too high; the
        // fourth is made at the allowed height.
        Assert.Equal(["0", "0", "0", "1"], tester.Record.queAnsData.Select(answer => answer.Values[0]));

        void Carry(SceneObject rock, SceneObject to)
        {
            tester.Pull(rock, to.Position);
            tester.Host.Run(0.5);
        }
    }
}
