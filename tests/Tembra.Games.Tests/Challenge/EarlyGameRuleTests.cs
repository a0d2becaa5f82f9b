/*
 * Tests the particular rules of individual games: endings that wait for the child, rounds that
 * lapse, points shared between rounds, and pieces that may be moved again before they are judged.
 * The tests let the Playtester play up to the interesting moment, then act through the game's
 * controller or let time pass through its host. A percentage that is no longer empty serves as the
 * sign that a game has finished. World and Clock are reached statically and belong to the running
 * game, so a test that needs two games closes the first before it opens the second.
 */
using Tembra.Games.Challenge.Game051;
using Tembra.Games.Challenge.Game053;
using Tembra.Games.Challenge.Game081;
using Tembra.Games.Challenge.Game090;
using Tembra.Games.Challenge.Game111;
using Tembra.Games.Challenge.Game117;
using Tembra.Games.Challenge.Game120;
using Tembra.Games.Challenge.Game131;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class EarlyGameRuleTests
{
    [Theory]
    [InlineData("Game_051")]
    [InlineData("Game_053")]
    [InlineData("Game_086")]
    [InlineData("Game_118")]
    public void An_ending_that_waits_for_the_child_plays_itself_out_in_time(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.IsEnding);

        // From here on only time passes and nobody plays, so the ending has to finish by itself
        // without costing any points.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 50);

        Assert.Equal("100%", tester.Record.percentage);
    }

    [Fact]
    public void A_bee_tapped_twice_takes_one_step_and_a_held_vehicle_holds_the_ending_up()
    {
        // The block disposes of the first game before the second is created, so that World.Find
        // below looks in the right one.
        using (var bees = new Playtester("Game_051"))
        {
            bees.PlayUntil(() => bees.IsEnding && bees.OpenTurn is not null);
            var finale = World.Find<Game_051_EndGameManager>()!;
            // One bee is tapped as many times as there are bees. If each tap counted as a step,
            // the ending would be complete; it must still be waiting.
            for (var tap = 0; tap < finale.endGameObj.Length; tap++)
                finale.endGameObj[0].Require<Tappable>().Tap();
            bees.Host.Run(4);
            Assert.True(finale.WaitsForChild && bees.Record.percentage == "");
        }

        using var town = new Playtester("Game_053");
        town.PlayUntil(() => town.IsEnding && town.OpenTurn is not null);
        var parking = World.Find<Game_053_EndGameManager>()!;
        // The vehicle is pressed and never released. Even after three times the waiting time none
        // may be marked as parked, because the help has to hold back while the child has hold of
        // one.
        parking.endGameObjects[1].Require<Game_053_InteractionManager>().Press();
        town.Host.Run(3 * parking.endGameOppWaitTime);
        Assert.DoesNotContain(true, parking.successfullyDraggedEndGameObjID);
    }

    [Theory]
    [InlineData("Game_056")]
    [InlineData("Game_090")]
    [InlineData("Game_114")]
    [InlineData("Game_128")]
    public void A_round_left_alone_is_recorded_once_and_the_rest_can_be_played(string scene)
    {
        using var tester = new Playtester(scene);
        tester.Game.Rules.shouldSkipAfter3WrongAns = false;
        tester.PlayToTurn(1);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 58);
        var result = tester.PlayToEnd().Record;

        // One round in five was missed, hence 80%. The count of five shows that the lapsed round
        // was not written a second time when play went on.
        Assert.Equal(("80%", 5), (result.percentage, result.oppProgress.Count));
    }

    /// <summary>
    /// Rounds 1 and 2 form one point: missing either or both costs 20%. Rounds 2 and 3 belong to
    /// different points, so missing them costs 40%.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1 }, "80%")]
    [InlineData(new[] { 1, 2 }, "80%")]
    [InlineData(new[] { 2, 3 }, "60%")]
    public void The_first_two_changes_share_one_point(int[] missed, string score)
    {
        using var tester = new Playtester("Game_066");
        // The rounds are listed in rising order because one tester plays on from each to the next.
        foreach (var round in missed)
            tester.Tap(tester.PlayToTurn(round).Wrong!.Thing);

        Assert.Equal(score, tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Moving_in_all_four_animals_at_speed_earns_one_point_and_ends_the_game()
    {
        using var tester = new Playtester("Game_069");
        tester.PlayToTurn(1);

        foreach (var animal in tester.Game.Options)
        {
            // Dragging through the host with only a tenth between the moves brings the next animal
            // in before the game has dealt with the last one. All four must be recorded all the
            // same, and the game must end.
            tester.Host.Drag(
                Camera.WorldToStage(animal.interactionObject.Position),
                Camera.WorldToStage(animal.targetObjData[0].targetObject!.Position)
            );
            tester.Host.Run(0.1);
        }
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 30);

        Assert.Equal(("100%", "1:1 1:2 1:3 1:4"), (tester.Record.percentage, tester.Answers));
    }

    [Fact]
    public void Flags_cannot_share_a_place_and_the_round_ends_in_time_however_busy_the_child_is()
    {
        using var tester = new Playtester("Game_081");
        tester.PlayToTurn(1);
        var game = (Game081_ChallengeController)tester.Game;
        var (place, start) = (game.oppWiseTargetObj[0].targetObjectList[0].Position, game.OptionObject(1).Position);

        // The second flag is dropped on the place the first has taken. It must return to its
        // start, the place must stay occupied, and the blue button must stay hidden because the
        // flags are not all set.
        tester.Drag(0, place);
        tester.Drag(1, place);
        Assert.Equal((false, start, false), (game.IsFree(0), game.OptionObject(1).Position, game.blueBtnObj.Active));

        var began = Clock.Time;
        // Keeps the child busy with drops that are refused. These must not put off the time limit;
        // the clock in the condition ends the loop if they do, and the missing colon in the
        // answers would then show it.
        while (!game.challengeCompleted && Clock.Time - began < game.blueButtonMaxTime)
            tester.Drag(1, place);
        Assert.Equal(":", tester.Answers);
    }

    [Fact]
    public void The_right_number_brings_the_line_to_that_many_socks_and_takes_no_tap_before_it_is_asked_for()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayToTurn(2);
        var game = (Game_090_ChallengeController)tester.Game;
        var right = game.OptionObject(tester.OptionsThatAre(right: true)[0]);

        // Hangs up whatever can still be dragged, more than the answer needs. Where is evaluated
        // step by step, so each sock is asked just before its own drag.
        foreach (var sock in World.FindAll<Game_090_InteractionManager>().Where(thing => thing.CanBeDragged))
            tester.Drag(sock.Owner, game.targetColliderObj.Position);
        // Taps the option directly, without waiting for the question. The tap must be ignored, and
        // the surplus socks must stay on the line until the real answer takes them off.
        right.Require<InteractionManager>().Tap();
        Assert.True(game.Surplus > 0 && !game.challengeCompleted);

        tester.AwaitTurn();
        tester.Tap(right);
        Assert.Equal((0, true), (game.Surplus, game.challengeCompleted));
    }

    [Fact]
    public void A_sock_that_missed_the_line_can_be_picked_up_again_at_once()
    {
        using var tester = new Playtester("Game_090");
        var sock = tester.PlayToTurn(1).Right.Thing;

        tester.Drag(sock, sock.Position + Vector2.UnitY);
        // Leaves time for the sock to get back from a drop one unit above its place; a sock still
        // locked after that could not be used again.
        tester.Host.Run(1);

        Assert.True(sock.Require<Game_090_InteractionManager>().CanBeDragged);
    }

    [Fact]
    public void Any_towel_may_take_a_kind_and_a_shell_can_change_towels_until_the_press()
    {
        using var tester = new Playtester("Game_117");
        tester.PlayToTurn(4);
        var game = (Game_117_OverrideController)tester.Game;
        // Other finds the towel a number of places after the shell's own and wraps round at the
        // end: with four towels, towel 3 and a shift of 1 give (3 + 1) % 4 = 0.
        var (towels, shells) = (game.opp_Towel[3].Children, game.opp_Objects[3]);
        SceneObject Other(SceneObject shell, int shift) =>
            towels[((int)shell.Require<Game_117_DragDrop>().towel + shift) % towels.Count];

        // Moves the shells one towel on as a group, so the kinds stay together though none lies on
        // its own towel. The first shell starts on the wrong one and is moved before the press, so
        // it must not count as a mistake.
        foreach (var shell in shells[1..])
            tester.Drag(shell, Other(shell, 1).Position);
        tester.Drag(shells[0], Other(shells[0], 0).Position);
        tester.AwaitTurn();
        tester.Drag(Other(shells[0], 0).Children[0], Other(shells[0], 1).Position);
        tester.Tap(game.submitButton);

        Assert.Equal((true, false), (game.challengeCompleted, game.wrongSelectedOnce));
    }

    [Fact]
    public void A_zebra_can_be_led_out_again_and_the_right_answer_mends_the_picture()
    {
        using var tester = new Playtester("Game_131");
        tester.PlayToTurn(3);
        var game = (Game_131_ZebraManager)tester.Game;
        var (pond, bank) = (World.FindByName("Pond")!.Position, game.zebraStanding[0].Position);
        (int, int) Picture() =>
            (game.zebraInWater.Count(slot => slot.Active), game.zebraStanding.Count(zebra => zebra.Active));

        // Leads one zebra into the pond and the same one out again, which has to restore all five
        // on the bank.
        tester.Drag(game.zebraStanding[0], pond);
        tester.Drag(game.zebraInWater[0].Children[0], bank);
        Assert.Equal((0, 5), Picture());

        tester.AwaitTurn();
        // The pond is empty, yet the right answer must set the picture to the numbers asked for,
        // two in the water and three on the bank.
        tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        Assert.Equal((2, 3), Picture());
    }

    [Fact]
    public void A_part_for_later_is_wrong_on_its_own_slot_and_nothing_elsewhere_and_the_door_needs_a_real_slide()
    {
        using var tester = new Playtester("Game_111");
        tester.PlayToTurn(1);
        var game = (Game_111_ChallengeController)tester.Game;
        var tasks = game.optionInfoHolderForEachChallenge;

        // Part 1 on the slot of part 3 is ignored, and so is the switch before its turn. Only part
        // 1 on its own slot, while another part is asked for, counts as wrong, hence the single
        // entry "0:2".
        tester.Drag(tasks[1].TrayObjs, tasks[3].taragetObject!.Position);
        tester.Tap(tasks[Game_111_ChallengeController.Switch].TrayObjs);
        tester.Drag(tasks[1].TrayObjs, tasks[1].taragetObject!.Position);
        Assert.Equal("0:2", tester.Answers);

        var door = tasks[Game_111_ChallengeController.Door].TrayObjs;
        tester.PlayUntil(() => tester.OpenTurn?.Right.Thing == door);
        var before = tester.Answers;
        // The door moves only 0.3 sideways, too little for a slide, so it springs back to its open
        // position and no answer is recorded. The final 80% therefore stems from the early part
        // alone.
        tester.Drag(door, door.Position + new Vector2(0.3f, 1));
        Assert.Equal((before, game.DoorOpen), (tester.Answers, door.Position));
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void A_full_machine_refuses_a_ninth_shape_and_a_press_takes_one_out()
    {
        using var tester = new Playtester("Game_120");
        var game = (Game120_ChallengeConOverrideScript)tester.Game;
        // The check button becomes the right move once the machine holds its eight shapes.
        tester.PlayUntil(() => tester.OpenTurn?.Right.Thing == game.CheckBtn);
        var shapes = game.ChallengeData.optionData[0].DraggedObj;
        var spare = shapes[8].Position;

        // The ninth shape must return to where it lay. Pressing a shape inside then takes it out,
        // and with seven left the button may no longer be pressed.
        tester.Drag(shapes[8], game.TarObj.Position);
        tester.Tap(shapes[2]);
        Assert.Equal((spare, false), (shapes[8].Position, game.CheckBtn.Require<Collider>().Enabled));

        // The same shape fits now that a place is free, which makes the machine full and the check
        // possible again.
        tester.Drag(shapes[8], game.TarObj.Position);
        tester.Tap(game.CheckBtn);
        Assert.Equal("1:1", tester.Answers);
    }
}
