/*
 * Drives four guided games into moments when a child acts out of turn: dragging to the wrong
 * place, bringing too much, asking for a prompt too early or leaving a count unfinished. A test
 * plays up to a given round, makes the untimely move through the tester, lets simulated time pass
 * and then reads the game controller's own counters and flags. Rounds are numbered from 1 while
 * the controllers' arrays start at 0, so round 5 reads index 4.
 */
using Tembra.Games.Guided.Game031;
using Tembra.Games.Guided.Game034;
using Tembra.Games.Guided.Game061;
using Tembra.Games.Guided.Game096;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>What a child can do out of turn in the games that have an activity before each question.</summary>
public sealed class ActivityGameTests
{
    [Fact]
    public void A_zebra_stays_in_the_pond_through_a_prompt_and_one_let_go_on_land_does_not_count()
    {
        using var tester = new Playtester("GP_Game_096");
        var game = (Game_GP096_OverRideZebraManager)tester.Game;
        var zebra = tester.PlayToTurn(round: 5).Right.Thing;
        var (home, wading) = (zebra.Position, game.startingZebraCount[4]);

        // Three units straight up is still land, so the zebra must return home, stay visible and
        // leave the drag count at 0.
        tester.Drag(zebra, home + Vector2.UnitY * 3);
        Assert.Equal((0, home, true), (game.zebraDragged, zebra.Position, zebra.Active));

        tester.Drag(zebra, World.FindByName("Pond")!.Position);
        // Twelve seconds are enough for a prompt to come and go; the new swimmer must still be
        // there and dragging allowed again.
        tester.Host.Run(12);
        Assert.Equal((wading + 1, true), (game.zebraInWater.Count(swimmer => swimmer.Active), game.canDragZebra));
    }

    [Fact]
    public void A_ball_too_many_goes_back_and_the_round_can_still_be_finished()
    {
        using var tester = new Playtester("GP_Game_034");
        var game = (GP_Game_034_OverrideController)tester.Game;
        tester.PlayToTurn(round: 4);
        var machine = World.FindByName(GP_Game_034_DragDrop.SocketArea)!;
        var loose = World.FindAll<GP_Game_034_DragDrop>().ToLookup(item => item.isBall, item => item.Owner);

        // Balls come before stars because the stars are locked until the balls are in. The scene
        // has one ball more than the round needs, so exactly one is left active outside the
        // socket.
        foreach (var item in loose[true].Concat(loose[false].Take(game.starCount[3])))
            tester.Drag(item, machine.Position);

        Assert.Single(loose[true], ball => ball.Active);
        Assert.Equal((game.ballCount[3], false), (game.ballsInSocket.Count(socket => socket.Active), game.canDragItem));
    }

    [Fact]
    public void The_stars_are_locked_while_the_balls_are_asked_for()
    {
        using var tester = new Playtester("GP_Game_034");
        var game = (GP_Game_034_OverrideController)tester.Game;
        tester.PlayToTurn(round: 2);

        tester.Drag(game.starsofSecond[0], World.FindByName(GP_Game_034_DragDrop.SocketArea)!.Position);

        Assert.DoesNotContain(game.starsInSocket, socket => socket.Active);
    }

    [Fact]
    public void Asking_for_the_prompt_while_a_shell_answers_does_not_stall_the_game()
    {
        using var tester = new Playtester("GP_Game_031");
        var game = (GP_Game_031_OverrideScript)tester.Game;
        tester.PlayToTurn(round: 1);
        var shells = game.oppWiseIntroTime[0].introObjects;

        foreach (var shell in shells)
        {
            tester.Tap(shell);
            // The prompt is asked for with no wait after the shell's tap, so it falls into the
            // shell's answer. The first and last shells are the ends where the sequence starts and
            // finishes.
            if (shell == shells[0] || shell == shells[^1])
                tester.Tap(game.Rules.avatarFront!);
            tester.Host.Run(5.5);
        }

        Assert.Equal((3, false), (shells.Count, game.isIntroPlaying));
    }

    [Fact]
    public void A_count_that_is_left_half_done_is_given_up_and_leaves_nothing_open()
    {
        using var tester = new Playtester("GP_Game_061");
        var game = (GP061_ChallengeController)tester.Game;
        tester.Tap(tester.PlayToTurn(round: 5).Right.Thing);

        tester.Host.Run(12);
        // After 12 seconds the game is still counting and has prompted for the first object.
        // Another 24 seconds without a tap make it give up, and then no object's collider may stay
        // enabled.
        Assert.Equal((true, true, 1), (game.IsCounting, game.isReferencePrompt, game.currentReferenceObjectIndex));
        tester.Host.Run(24);

        Assert.Equal((false, true), (game.IsCounting, StaticGameValues.CanClickGameOptions));
        Assert.DoesNotContain(game.upperReferenceObjects, thing => thing.Require<Collider>().Enabled);
    }
}
