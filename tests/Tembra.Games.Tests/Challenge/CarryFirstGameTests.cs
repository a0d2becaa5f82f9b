/*
 * Checks games in which the child moves, stacks or counts things before or while answering:
 * time-outs, locking, refused drops, and things taken back again. The tests play to a turn, handle
 * the pieces directly through the game's controller or a manager found in World, and compare the
 * resulting state or record. Where a test has to sit idle for long, it opens the game through
 * Patient, which lifts the inactivity limit so that only the game's own time limits act.
 */
using Tembra.Games.Challenge.Game1150;
using Tembra.Games.Challenge.Game134;
using Tembra.Games.Challenge.Game138;
using Tembra.Games.Challenge.Game139;
using Tembra.Games.Challenge.Game150;
using Tembra.Games.Challenge.Game164;
using Tembra.Games.Challenge.Game167;
using Tembra.Games.Challenge.Game176;
using Tembra.Games.Challenge.Game178;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

/// <summary>The games in which things are moved, stacked or counted on the way to the answer.</summary>
public sealed class CarryFirstGameTests
{
    /// <summary>
    /// How a round that runs out is recorded depends on the game: some finish the task for the
    /// child ("AutoComplete"), others pass over it ("Skip"). Neither earns a point.
    /// </summary>
    [Theory]
    [InlineData("Game_157", "AutoComplete")]
    [InlineData("Game_162", "AutoComplete")]
    [InlineData("Game_169", "AutoComplete")]
    [InlineData("Game_179", "AutoComplete")]
    [InlineData("Game_161", "Skip")]
    [InlineData("Game_154", "Skip")]
    [InlineData("Game_158", "Skip")]
    [InlineData("Game_165", "Skip")]
    [InlineData("Game_1136", "Skip")]
    public void Time_outs_alone_lead_through_intro_and_every_round(string scene, string status)
    {
        using var tester = Patient(scene, Style.Idle);

        var result = tester.PlayToEnd();

        Assert.Equal("0%", result.Record.percentage);
        // The expected list has one status for each round, so an intro that wrote a record of its
        // own, or a round recorded twice, would make the lengths differ.
        Assert.Equal(
            result.Game.Rounds.Select(_ => status),
            result.Record.oppProgress.Select(round => round.ChallengeStatus)
        );
    }

    [Theory]
    [InlineData("Game_138")]
    [InlineData("Game_149")]
    [InlineData("Game_150")]
    [InlineData("Game_1150")]
    [InlineData("Game_164")]
    [InlineData("Game_167")]
    [InlineData("Game_174")]
    [InlineData("Game_176")]
    public void What_comes_before_the_question_never_times_out(string scene)
    {
        using var tester = Patient(scene);
        tester.PlayToTurn(1);

        // This long wait falls in the part before the question. The round must still be open
        // afterwards, and the full score at the end shows that the delay cost nothing.
        tester.Host.Run(80);

        Assert.Equal((1, false), (tester.Game.ChallengeId, tester.Game.challengeCompleted));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void The_magnet_lifts_only_what_is_right_and_drops_it_when_it_locks()
    {
        using var tester = new Playtester("Game_134");
        var magnet = tester.PlayToTurn(1).Right.Thing;
        var manager = magnet.Require<Game134_MagnetManager>();
        var (right, wrong) = (
            tester.Game.OptionObject(tester.OptionsThatAre(true)[0]),
            tester.Game.OptionObject(tester.OptionsThatAre(false)[0])
        );

        // The wrong object comes first, while neither has been lifted, so both heights must still
        // be 0. Only then is the right one touched, which has to rise by more than 1.
        tester.Drag(magnet, wrong.Position);
        Assert.Equal((0f, 0f), (right.LocalPosition.Y, wrong.LocalPosition.Y));
        tester.Drag(magnet, right.Position);
        Assert.True(right.LocalPosition.Y > 1);

        // With no time left to move, the magnet locks within the next run instead of after its
        // usual duration. The lifted object must fall back to height 0 and the magnet must refuse
        // dragging.
        manager.maxDurationForMagnetToMove = 0;
        tester.Host.Run(1);
        Assert.Equal((0f, false), (right.LocalPosition.Y, manager.CanBeDragged));
    }

    /// <summary>
    /// Each wrong drop takes 20 points: one leaves 80%, two leave 60%, which no longer passes. Six
    /// would come to minus 20, so the last case shows that the score stops at 0%.
    /// </summary>
    [Theory]
    [InlineData(1, "80%", "Passed")]
    [InlineData(2, "60%", "Failed")]
    [InlineData(6, "0%", "Failed")]
    public void Every_wrong_drop_of_the_magnet_game_costs_a_fifth(int drops, string score, string status)
    {
        using var tester = new Playtester("Game_134");
        tester.PlayToTurn(1);
        // Keeps the magnet from locking during the wrong drops, which may take longer than its
        // normal time.
        World.Find<Game134_MagnetManager>()!.maxDurationForMagnetToMove = int.MaxValue;

        for (var drop = 0; drop < drops; drop++)
        {
            tester.Drag(
                tester.OptionsThatAre(false)[0],
                tester.Game.Options[0].targetObjData[0].targetObject!.Position
            );
            tester.AwaitTurn();
        }

        var record = tester.PlayToEnd().Record;
        Assert.Equal((score, status), (record.percentage, record.gameStatus));
    }

    [Fact]
    public void A_full_tray_that_has_timed_out_cannot_be_handed_in_any_more()
    {
        using var tester = new Playtester("Game_138");
        var game = (Game_138_OverrideController)tester.Game;
        tester.PlayUntil(() => game.draggingDone);
        // The tray is full but not handed in, so the round closes through its time limit. The tap
        // that follows comes too late.
        tester.Host.RunUntil(() => game.challengeCompleted, within: 40);

        tester.Tap(game.checkMarkButton);

        // A lone colon is the entry of a round that closed without an answer; a tap that still
        // counted would put a result and a number around it.
        Assert.Equal(":", tester.Answers);
    }

    [Fact]
    public void Eyes_that_were_taken_off_the_tree_again_are_not_judged()
    {
        using var tester = new Playtester("Game_139");
        var game = (G139_Challenge_Override)tester.Game;
        tester.PlayToTurn(1);
        var (eyes, mouths) = game.correctAnsSeqList[0];
        // Taken before the first drag, because the eyes' position changes with it and the way back
        // would be lost.
        var home = eyes[1].Position;

        tester.Drag(eyes[1], game.treeFace.Position);
        tester.Drag(eyes[1], home);
        // The tree now has a mouth but no eyes, so nothing may be judged. If the eyes taken off
        // still counted, this drop would complete a face and leave an answer. The matching eyes
        // below then complete it, and that is the single answer expected.
        tester.Drag(mouths[0], game.treeFace.Position);
        Assert.Equal("", tester.Answers);

        tester.Drag(eyes[0], game.treeFace.Position);
        Assert.Equal("1:1", tester.Answers);
    }

    [Fact]
    public void Two_zebras_in_the_air_go_to_different_stalls()
    {
        using var tester = new Playtester("Game_150");
        tester.PlayToTurn(3);
        var barn = World.Find<BarnZebra_Controller>()!;

        // The speed is set before the drag and no turn is awaited in between, so that the second
        // zebra sets off while the first is still on its way. A stall must therefore be taken when
        // a zebra starts, not when it lands: two zebras sent to one stall would leave a count of
        // 1.
        foreach (var zebra in barn.grassZebras.Take(2).Select(place => place.Children[0]))
        {
            zebra.Require<TransformAnimation>().speed = 0.5f;
            tester.Drag(zebra, barn.targetBarn.Position + new Vector2(2, 4));
        }
        tester.Host.Run(15);

        Assert.Equal(2, barn.barnZebras.Count(stall => stall.Active));
    }

    [Fact]
    public void A_zebra_can_be_led_out_of_the_barn_and_the_question_waits_for_the_number_asked_for()
    {
        using var tester = new Playtester("Game_1150");
        var game = (STDGame_150_OverrideChallengeController)tester.Game;
        var zebra = tester.PlayToTurn(2).Right.Thing;

        // The drop aims at stall 1, yet the zebra is led out of stall 0: stalls fill from the
        // first, wherever in the barn the zebra is let go. Leading it out must bring the count
        // back to 0 and show the zebra on the grass again.
        tester.Drag(zebra, game.zebraInBarn[1].Position);
        tester.Drag(game.zebraInBarn[0], zebra.Position);
        Assert.Equal((0, true), (game.zebraDragged, zebra.Active));

        // A turn that also has a wrong move is the question; the carrying turns before it offer
        // only a right one. By then the barn must hold the number for round 2, found at index 1.
        tester.PlayUntil(() => tester.OpenTurn?.Wrong is not null);
        Assert.Equal(game.zebraCount[1], game.zebraInBarn.Count(stall => stall.Active));
    }

    [Fact]
    public void Stars_go_only_in_order_and_come_back_after_a_wrong_answer()
    {
        using var tester = new Playtester("Game_164");
        tester.PlayToTurn(1);
        var stars = ((Game164_ChallengeController)tester.Game).starObject[0].star;

        tester.Tap(stars[0]);
        // The last star is out of order after the first, so it must stay where it is while the
        // first one goes.
        tester.Tap(stars[^1]);
        Assert.Equal((true, false), (stars[0].Active, stars[^1].Active));

        tester.Host.Run(4);
        tester.Tap(tester.Game.OptionObject(tester.OptionsThatAre(false)[0]));
        Assert.All(stars, star => Assert.True(star.Active));
    }

    [Fact]
    public void A_rock_that_is_held_through_a_time_out_does_not_stop_the_skip()
    {
        using var tester = Patient("Game_167");
        var game = (Game167_ChallengeController)tester.Game;
        var rock = tester.PlayToTurn(2).Right.Thing.Require<InteractionManager>();

        // Pressed but not released, with the position set by hand, the rock counts as held at the
        // tower when time runs out. Letting go only after the round has closed must neither place
        // it as an answer nor block the way to round 3.
        rock.Press();
        rock.Owner.Position = game.rockTower.Position;
        tester.Host.RunUntil(() => game.challengeCompleted, within: 40);
        rock.Release();
        tester.Host.RunUntil(() => game.ChallengeId == 3, within: 20);

        Assert.Equal("Skip", Assert.Single(tester.Record.oppProgress).ChallengeStatus);
    }

    [Fact]
    public void A_full_tube_sends_the_ball_back()
    {
        using var tester = new Playtester("Game_176");
        var pile = tester.PlayToTurn(2).Right.Thing;
        var game = (Game_176_ChallengeController)tester.Game;
        // The tube with the fewest children has the least room, so it fills soonest.
        var smallest = game.containerData[1].container.MinBy(tube => tube.Children.Count)!;

        // Eight balls are dropped on a tube that holds one. The other seven must go back without
        // being counted in any tube, and the pile must stay usable, since a refused ball could
        // otherwise leave the intro locked.
        for (var ball = 0; ball < 8; ball++)
            tester.Drag(pile, smallest.Position);

        Assert.Equal(
            (1, true),
            (
                game.containerData[1].container.Sum(Game_176_ChallengeController.GetActiveChildCount),
                game.introCanInteract
            )
        );
    }

    [Fact]
    public void A_building_that_places_itself_still_passes_and_buildings_swap_at_the_end()
    {
        using var tester = new Playtester("Game_178");
        var game = (Game_178_ChallengeController)tester.Game;
        tester.PlayUntil(() => game is { ChallengeId: 4, dragSegmentStarted: true });
        // Nothing is touched once the dragging part has begun, so the building has to place itself
        // before the free play opens. The record must still say "Passed".
        tester.Host.RunUntil(() => game.IsFreeOpportunity, within: 40);
        tester.AwaitTurn();
        Assert.Equal("Passed", tester.Record.oppProgress[^1].ChallengeStatus);
        var (one, other) = (game.opp2DragObj, game.opp4DragObj);
        var before = (one.Position, other.Position);

        tester.Drag(one, other.Position);

        // The pair is compared crosswise: the second building must stand where the first was, and
        // the first where the second was.
        Assert.Equal(before, (other.Position, one.Position));
        Assert.True(game.greenButtonObj.Active);
    }

    /// <summary>A game that is not left when nobody touches it.</summary>
    private static Playtester Patient(string scene, Style style = Style.Perfect)
    {
        // The limit can only be raised once the scene is loaded, because the controller is looked
        // up in it. The caller owns the tester and has to dispose of it.
        var tester = new Playtester(scene, style);
        World.Find<GameInactivityController>()!.inactivityTimeLimit = int.MaxValue;
        return tester;
    }
}
