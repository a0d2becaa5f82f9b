/*
 * Checks games in which the order of answers matters, or in which it must not. A Playtester brings
 * a scene to the turn in question, the test then acts out of order on things it takes from the
 * scene's controller, and compares the marks and the controller's state. Answers lists entries
 * such as "0:2", a mark and then the option's index plus one, while Results holds the marks alone.
 * Where a test needs a controller's own fields, it casts tester.Game to that scene's type.
 */
using Tembra.Games.Challenge.Game111;
using Tembra.Games.Challenge.Game164;
using Tembra.Games.Guided.Game169;
using Tembra.Games.Guided.Game496;
using Tembra.Games.Guided.Game520;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

/// <summary>Things that have their turn.</summary>
public sealed class OrderTests
{
    /// <summary>
    /// The last star is tapped second, out of order, and has to stay visible while the first one
    /// goes. A wrong option then brings the whole row back.
    /// </summary>
    [Fact]
    public void Stars_go_only_in_order_and_come_back_after_a_wrong_answer()
    {
        using var tester = new Playtester("Game_164");
        tester.PlayToTurn(1);
        var stars = ((Game164_ChallengeController)tester.Game).starObject[0].star;

        tester.Tap(stars[0]);
        tester.Tap(stars[^1]);
        Assert.Equal((true, false), (stars[0].Active, stars[^1].Active));

        tester.Host.Run(4);
        tester.Tap(tester.Game.OptionObject(tester.OptionsThatAre(false)[0]));
        Assert.All(stars, star => Assert.True(star.Active));
    }

    [Fact]
    public void A_part_for_later_is_wrong_on_its_own_slot_and_nothing_elsewhere_and_the_door_needs_a_real_slide()
    {
        using var tester = new Playtester("Game_111");
        tester.PlayToTurn(1);
        var game = (Game_111_ChallengeController)tester.Game;
        var tasks = game.optionInfoHolderForEachChallenge;

        // Neither the drop on the slot of task 3 nor the tap on the switch may leave a mark. Only
        // the third attempt, on the part's own slot, is judged, so Answers is exactly "0:2", with
        // 2 for index 1.
        tester.Drag(tasks[1].TrayObjs, tasks[3].taragetObject!.Position);
        tester.Tap(tasks[Game_111_ChallengeController.Switch].TrayObjs);
        tester.Drag(tasks[1].TrayObjs, tasks[1].taragetObject!.Position);
        Assert.Equal("0:2", tester.Answers);

        var door = tasks[Game_111_ChallengeController.Door].TrayObjs;
        tester.PlayUntil(() => tester.OpenTurn?.Right.Thing == door);
        // The marks are taken again here, since the playtester has added its own while playing on
        // to the door.
        var before = tester.Answers;
        // A pull of 0.3 to the side is too short: no mark is added, and the door is found at
        // DoorOpen.
        tester.Drag(door, door.Position + new Vector2(0.3f, 1));
        Assert.Equal((before, game.DoorOpen), (tester.Answers, door.Position));
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Each_picture_is_right_on_its_own_number_whichever_comes_down_first()
    {
        using var tester = new Playtester("Game_035");
        var first = tester.PlayToTurn(1).Right;
        var ownTarget = tester.Game.Options[1].targetObjData[0].targetObject!.Position;

        // Option 1 is dropped on the place of the first picture and gets "0:2". Its own target
        // then gives "1:2" although the other picture was asked for first, and that one still
        // gives "1:1".
        tester.Drag(1, first.Way!()[0]);
        tester.AwaitTurn();
        tester.Drag(1, ownTarget);
        tester.Drag(first.Thing, first.Way!()[0]);

        Assert.Equal("0:2 1:2 1:1", tester.Answers);
    }

    [Fact]
    public void A_tune_may_return_to_a_lit_instrument_but_not_out_of_turn()
    {
        using var tester = new Playtester("Game_400");
        var first = tester.PlayToTurn(1).Right.Thing;
        // Single fails unless exactly one other right option exists, which the sequence below
        // relies on.
        var second = tester
            .OptionsThatAre(right: true)
            .Select(tester.Game.OptionObject)
            .Single(option => option != first);

        tester.Tap(first);
        tester.Host.Run(0.5);
        // The second tap comes out of turn, so the first child of the instrument must be off
        // again.
        tester.Tap(first);
        Assert.False(first.Children[0].Active);

        tester.AwaitTurn();
        // The tune is first, second, first. Two notes must not complete it, even though both
        // instruments have been played by then.
        tester.Tap(first);
        tester.Tap(second);
        Assert.False(tester.Game.challengeCompleted);
        tester.Tap(first);
        Assert.True(tester.Game.challengeCompleted);
    }

    [Fact]
    public void A_wrong_note_starts_the_tune_again_and_the_host_dances_once_it_is_played()
    {
        using var tester = new Playtester("Game_430");
        tester.PlayToTurn(1);
        // Key 2 is wrong after key 0, so the tune begins again at 0 and needs 0, 1, 2. The mark
        // "1:1" therefore appears twice in the expected answers.
        foreach (var key in (int[])[0, 2, 0, 1, 2])
        {
            tester.AwaitTurn();
            tester.Tap(tester.Game.OptionObject(key));
        }

        Assert.Equal("1:1 0:3 1:1 1:2 1:3", tester.Answers);
        Assert.Equal("Dance", World.Find<HostController>()!.Owner.Require<Animator>().CurrentState);
    }

    [Fact]
    public void The_named_sock_must_go_first_and_stays_while_the_second_can_be_taken_back()
    {
        using var tester = new Playtester("GP_Game_169");
        var game = (GP_Game_169_OverrideScript)tester.Game;
        tester.PlayToTurn(round: 2);
        var socks = game.oppWiseSocksTime[0].sockTime;

        // Each pair holds the places of socks 0 and 1, with -1 for a sock that is not placed. Sock
        // 0 is refused as the first, sock 1 takes place 0, and sock 0 then takes place 1. A tap on
        // the first target changes nothing, and one on the second target sends sock 0 back.
        Assert.Equal([-1, -1], After(socks[0].sockGameObject));
        Assert.Equal([-1, 0], After(socks[1].sockGameObject));
        Assert.Equal([1, 0], After(socks[0].sockGameObject));
        Assert.Equal([1, 0], After(game.targetObject[0]));
        Assert.Equal([-1, 0], After(game.targetObject[1]));
        Assert.False(game.activeGreenButton.Active);

        int[] After(SceneObject tapped)
        {
            tester.Touch(tapped);
            // The places are read only after 1.5 seconds, not directly after the touch.
            tester.Host.Run(1.5);
            return [socks[0].Input.placedAtPosition, socks[1].Input.placedAtPosition];
        }
    }

    [Fact]
    public void The_second_arc_waits_until_the_first_is_placed_if_need_be_by_the_game()
    {
        using var tester = new Playtester("GP_Game_496");
        var first = tester.PlayToTurn(round: 2).Right.Thing;
        var game = (GP_Game_496_ChallengeController)tester.Game;
        var (second, itsLine) = (game.OptionObject(1), game.dottedLines[1].sprites[1].Owner);
        // Gives one character for each block of the second group, "x" if it is shown and "-" if
        // not.
        string Placed() => string.Concat(game.placedBlocks[1].blocks.Select(block => block.Owner.Active ? 'x' : '-'));

        // The second arc is refused even on its own line as long as the first is missing.
        tester.Answer(Move.Drag(second, itsLine));
        Assert.Equal("--", Placed());
        // The first arc is dropped on the wrong line three times, and still stands in its place
        // afterwards, because the game puts it there.
        for (var drop = 0; drop < 3; drop++)
            tester.Answer(Move.Drag(first, itsLine));
        Assert.Equal("x-", Placed());

        tester.Answer(Move.Drag(second, itsLine));
        Assert.Equal((3, 1), (game.ChallengeId, tester.Successes));
    }

    [Fact]
    public void A_worm_before_the_pond_is_no_answer_and_can_be_given_afterwards()
    {
        using var tester = new Playtester("GP_Game_520");
        tester.PlayToTurn(2);
        var game = (Override_GP_Game_520_ChallengeController)tester.Game;

        // The worm given too early must leave neither a mark nor a counted mistake, or the correct
        // order below could not end in a clean "11".
        tester.Answer(Move.Tap(game.opp2Worms));
        Assert.Equal(("", 0), (tester.Results, game.wrongAnsGivenCount));

        tester.Answer(Move.Tap(game.opp2Pond));
        tester.Answer(Move.Tap(game.opp2Worms));
        // The worm needs time to arrive before its distance from the target is measured.
        tester.Host.Run(1);
        Assert.Equal("11", tester.Results);
        Assert.Equal(
            0,
            Vector2.Distance(game.targetObject[1].TargetObjects[1].Position, game.opp2Worms.Position),
            0.01
        );
        Assert.False(tester.Rocks(game.opp2Worms));
        Assert.True(tester.Rocks(game.opp2GreenWorms));
    }

    [Theory]
    [InlineData("GP_Game_216", 3)]
    [InlineData("GP_Game_218", 2)]
    [InlineData("GP_Game_370", 2)]
    public void What_is_put_in_its_own_place_is_right_whatever_comes_first(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;

        // Rounds counts from zero, so round 3 is Rounds[2]. The third turn is played while the
        // first one is open.
        tester.Make(World.Find<AnswerKey>()!.Rounds[round - 1][2].Right);

        Assert.Equal(before + "1", tester.Results);
    }
}
