/*
 * Plays whole scenes through a Playtester and checks what surrounds a question: counting,
 * spinning, boarding, cutting and building. A test plays to a turn, acts or sits the round out,
 * lets the host run, and then compares the controller's state with the recorded answers.
 * AnswersByRound pairs a round with its result, so "1:0" is a mistake in round 1 and "1:1" a right
 * answer. Controller arrays that hold one entry for a round count from zero, so round 4 reads
 * index 3.
 */
using Tembra.Games.Assessment.Game018;
using Tembra.Games.Assessment.Game020;
using Tembra.Games.Challenge.Game014;
using Tembra.Games.Challenge.Game416;
using Tembra.Games.Challenge.Game519;
using Tembra.Games.Guided.Game034;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>What there is to do before or after a question.</summary>
public sealed class ActivityTests
{
    [Fact]
    public void A_child_who_does_not_count_the_bears_can_still_answer()
    {
        using var tester = new Playtester("EE_Game_018");
        var game = (EEGame18_ChallengeController)tester.Game;
        tester.PlayToTurn(1);
        // Both flags must hold: the counting is over without a tap on any bear, and the game has
        // begun to wait for an answer.
        tester.Host.RunUntil(() => game is { IsCounting: false, canStartWaitForAnswer: true }, within: 40);

        tester.Host.Tap(tester.Options(right: true)[0]);

        Assert.Equal(("1:1", false), (tester.AnswersByRound, game.handPointer.Active));
    }

    /// <summary>
    /// Round 6 is sat out, yet it adds no "6:" entry and the final percentage stays at 100.
    /// </summary>
    [Fact]
    public void The_candy_bag_fills_itself_and_only_the_five_questions_are_recorded()
    {
        using var tester = new Playtester("EE_Game_1018");
        tester.PlayToTurn(6);

        tester.SitOutRound();

        Assert.Equal("1:1 2:1 3:1 4:1 5:1", tester.AnswersByRound);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void The_wheel_spins_by_itself_and_a_card_dropped_beside_the_target_is_no_answer()
    {
        using var tester = new Playtester("EE_Game_020");
        var (game, host) = ((EE_Game_020_ChallangeController)tester.Game, tester.Host);
        tester.PlayToTurn(1);
        // Nobody touches the wheel, so this wait ends only if it spins without help.
        host.RunUntil(() => game.isSpinned && game.canStartWaitForAnswer, within: 25);
        var card = tester.Options(right: false)[0];

        // The same wrong card is dropped twice: on the buddy it leaves the record empty, on the
        // target it is recorded as "1:0" and its picture appears there.
        host.Drag(card, game.buddyInCar);
        host.Run(1);
        Assert.Equal("", tester.AnswersByRound);
        host.Drag(card, game.targetObj);

        Assert.Equal(("1:0", card.Picture().Sprite), (tester.AnswersByRound, game.targetObj.Picture().Sprite));
    }

    [Fact]
    public void The_last_aliens_board_by_themselves_and_are_no_question()
    {
        using var tester = new Playtester("EE_Game_007");
        tester.PlayToTurn(6);
        var aliens = tester.Options(right: true);

        // One alien is tapped and the others are left alone, yet all must shrink to a scale of
        // zero and no sixth answer may appear.
        tester.TapInTurn(aliens[1]);
        tester.SitOutRound();

        Assert.All(aliens, alien => Assert.Equal(Vector2.Zero, alien.Scale));
        Assert.Equal("1:1 2:1 3:1 4:1 5:1", tester.AnswersByRound);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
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
        using var tester = Playing.Patient(scene);
        tester.PlayToTurn(1);

        // A long run without input must leave the game in round 1 and unfinished; playing on to
        // 100% then shows that the idle time cost nothing.
        tester.Host.Run(80);

        Assert.Equal((1, false), (tester.Game.ChallengeId, tester.Game.challengeCompleted));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData("Game_117")]
    [InlineData("Game_131")]
    [InlineData("Game_138")]
    [InlineData("Game_1150")]
    public void After_a_mistake_the_work_starts_again_and_does_not_time_out_either(string scene)
    {
        using var tester = Playing.Patient(scene, Style.Mistakes);
        // Stops at the first recorded answer, a mistake here, so that the long idle run falls into
        // the repeated work of the same round.
        tester.PlayUntil(() => tester.AnswersByRound != "");
        tester.Host.Run(80);

        Assert.Equal(
            (1, "1:0", false),
            (tester.Game.ChallengeId, tester.AnswersByRound, tester.Game.challengeCompleted)
        );
    }

    [Fact]
    public void Numbers_that_come_after_an_activity_are_not_seen_twice()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayToTurn(2);
        tester.Host.RunUntil(() => tester.Game.OptionObject(0).IsActive);
        // Two steps after the first option has become active, a second image of it would still be
        // in the world if one had been made.
        tester.Host.Step(2);

        Assert.Null(World.FindByName("Afterimage"));
    }

    [Fact]
    public void A_firework_that_was_passed_up_cannot_skip_the_next_question()
    {
        using var tester = new Playtester("Game_014");
        var game = (Game_014OverrideScript)tester.Game;
        tester.Tap(tester.PlayToTurn(1).Right.Thing);
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 30);

        // Round 1 has been answered and round 2 has begun, so this call comes late. It must not
        // push the game on to round 3.
        game.SpecialAnsGiven();
        tester.Host.Run(5);

        Assert.Equal(2, game.ChallengeId);
    }

    [Fact]
    public void Trees_are_cut_one_at_a_time_and_the_question_waits_for_the_last()
    {
        using var tester = new Playtester("Game_519");
        tester.PlayToTurn(Game_519_ChallengeController.CuttingChallenge);
        var before = tester.Answers;
        // The taps follow one another with no wait between them, so only one tree may be counted.
        // ToList takes a copy first, which keeps the loop independent of changes that a tap makes
        // to the answers.
        foreach (var option in tester.Course.Answers.Reverse().ToList())
            tester.Host.TapAt(Camera.WorldToStage(Move.Tap(option).Grip));
        tester.AwaitTurn();

        Assert.Equal((1, before), (tester.Game.correctAnsGivenForCurrentChallenge, tester.Answers));
    }

    [Fact]
    public void A_wheel_that_is_left_alone_closes_and_the_question_comes_all_the_same()
    {
        using var tester = new Playtester("Game_416");
        tester.PlayToTurn(1);
        var game = (Game_416_ChallengeController)tester.Game;

        // Opens the wheel and then never spins it. The turn must still come, with the spinner's
        // collider off, the option's collider on again and no answer recorded.
        tester.Tap(game.OptionObject(0));
        tester.AwaitTurn();

        Assert.Equal(("", false), (tester.Answers, game.spinnerCol.Enabled));
        Assert.True(game.OptionObject(0).Require<Collider>().Enabled);
    }

    [Fact]
    public void A_ball_too_many_goes_back_and_the_round_can_still_be_finished()
    {
        using var tester = new Playtester("GP_Game_034");
        var game = (GP_Game_034_OverrideController)tester.Game;
        tester.PlayToTurn(round: 4);
        var machine = World.FindByName(GP_Game_034_DragDrop.SocketArea)!;
        // Sorts the loose pieces once, before any is moved: true holds the balls, false the stars.
        var loose = World.FindAll<GP_Game_034_DragDrop>().ToLookup(item => item.isBall, item => item.Owner);

        // The balls go first, all of them, so the surplus one is refused before the stars complete
        // the round. One ball stays active outside while the filled sockets match ballCount[3].
        foreach (var item in loose[true].Concat(loose[false].Take(game.starCount[3])))
            tester.Pull(item, machine.Position);

        Assert.Single(loose[true], ball => ball.Active);
        Assert.Equal((game.ballCount[3], false), (game.ballsInSocket.Count(socket => socket.Active), game.canDragItem));
    }

    [Fact]
    public void The_stars_are_locked_while_the_balls_are_asked_for()
    {
        using var tester = new Playtester("GP_Game_034");
        var game = (GP_Game_034_OverrideController)tester.Game;
        tester.PlayToTurn(round: 2);

        // A star pulled onto the machine in round 2 must fill no star socket.
        tester.Pull(game.starsofSecond[0], World.FindByName(GP_Game_034_DragDrop.SocketArea)!.Position);

        Assert.DoesNotContain(game.starsInSocket, socket => socket.Active);
    }
}
