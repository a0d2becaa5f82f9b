/*
 * Plays single check-ups up to an unusual moment and looks at what they record. A Playtester opens
 * a scene, PlayToTurn brings it to a given turn, and the test then taps or drags through the
 * tester's host, or lets the round pass with SitOutRound. Answers gives the recorded results as
 * round:result, with 1 for right and 0 for wrong. Some tests cast the game to its own controller
 * to read state that the common type does not offer.
 */
using Tembra.Games.Assessment.Game018;
using Tembra.Games.Assessment.Game020;
using Tembra.Games.Assessment.Game036;
using Tembra.Games.Zebras;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Assessment;

/// <summary>The check-ups that have more to a round, or to their ending, than one answer.</summary>
public sealed class CheckUpPhaseTests
{
    [Fact]
    public void A_child_who_does_not_count_the_bears_can_still_answer()
    {
        using var tester = new Playtester("EE_Game_018");
        var game = (EEGame18_ChallengeController)tester.Game;
        tester.PlayToTurn(1);
        // No bear is touched here; the longer limit gives the game time to move on to the question
        // by itself.
        tester.Host.RunUntil(() => game.canStartWaitForAnswer, within: 40);

        tester.Host.Tap(tester.Options(right: true)[0]);

        Assert.Equal(("1:1", false), (tester.Answers(), game.handPointer.Active));
    }

    [Fact]
    public void The_candy_bag_fills_itself_and_only_the_five_questions_are_recorded()
    {
        using var tester = new Playtester("EE_Game_1018");
        // The sixth turn is the bag filling itself. It must add neither an answer nor a miss, so
        // the score stays at 100%.
        tester.PlayToTurn(6);

        tester.SitOutRound();

        Assert.Equal("1:1 2:1 3:1 4:1 5:1", tester.Answers());
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 1)]
    [InlineData(2, 2)]
    public void The_train_leaves_whole_whatever_is_dropped_on_its_first_car(int round, int first)
    {
        using var tester = new Playtester("EE_Game_029");
        var (game, host) = (tester.Game, tester.Host);
        tester.PlayToTurn(round);
        var cars = game.Options[0].targetObjData;

        host.Drag(game.OptionObject(first), cars[0].targetObject!);
        host.RunUntil(() => game.canStartWaitForAnswer);
        // The round has two right cards. Whichever card was dropped on the first car, the first
        // right card is now locked and the second is still in play.
        Assert.Equal([false, true], tester.Options(right: true).Select(card => card.Require<Collider>().Enabled));
        host.Drag(game.OptionObject(3), cars[1].targetObject!);
        tester.SitOutRound();

        Assert.All(cars, car => Assert.True(car.spriteObject!.Active));
        // Round 2 has the answers of round 1 in front, so just the end is compared. The round's
        // two answers still make one entry in oppProgress.
        Assert.EndsWith($"{round}:0 {round}:0", tester.Answers());
        Assert.Equal(round, game.gameProgressData.oppProgress.Count);
    }

    [Fact]
    public void The_wheel_spins_by_itself_and_a_card_dropped_beside_the_target_is_no_answer()
    {
        using var tester = new Playtester("EE_Game_020");
        var (game, host) = ((EE_Game_020_ChallangeController)tester.Game, tester.Host);
        tester.PlayToTurn(1);
        // Nobody touches the wheel: the test waits until it has spun and answers are accepted.
        host.RunUntil(() => game.isSpinned && game.canStartWaitForAnswer, within: 25);
        var card = tester.Options(right: false)[0];

        // A drop beside the target must leave the round open, so that the same card can still be
        // answered with below.
        host.Drag(card, game.buddyInCar);
        host.Run(1);
        Assert.Equal("", tester.Answers());
        host.Drag(card, game.targetObj);

        // The target takes on the picture of the dropped card even though the answer is wrong.
        Assert.Equal(("1:0", card.Picture().Sprite), (tester.Answers(), game.targetObj.Picture().Sprite));
    }

    [Fact]
    public void Changing_ones_mind_at_once_leaves_only_the_second_sticker_selected()
    {
        using var tester = new Playtester("EE_Game_036");
        var game = (EE_Game_036ChallengeController)tester.Game;
        tester.PlayToTurn(1);
        var (first, second) = (tester.Options(right: false)[0], tester.Options(right: true)[0]);

        // No time passes between the two taps, so the second arrives before the first selection
        // has had a frame to play out.
        tester.Host.Tap(first);
        tester.Host.Tap(second);
        tester.Host.Run(1);
        // The selected sticker is enlarged to 1.2, and the first must be back at its normal size.
        Assert.Equal((Vector2.One, new Vector2(1.2f)), (first.Scale, second.Scale));
        tester.Host.Tap(game.whitePage);

        Assert.Equal("1:1", tester.Answers());
    }

    [Fact]
    public void Asking_the_host_again_and_again_cannot_keep_a_story_open_for_ever()
    {
        using var tester = new Playtester("EE_Game_038");
        var game = tester.Game;
        tester.PlayToTurn(1);
        tester.Host.RunUntil(() => game.promptOnce);

        // The limit of 20 ends the test if the story never closes. Each wait also accepts
        // completion, since by then the game may take no more input.
        for (var asked = 0; asked < 20 && !game.challengeCompleted; asked++)
        {
            tester.Host.RunUntil(() => game.canStartWaitForAnswer || game.challengeCompleted);
            tester.Host.Run(0.5);
            tester.Host.Tap(World.Find<HostController>()!);
        }

        // Shows that the taps really were counted, so the story closed in spite of them. The round
        // is recorded without a result.
        Assert.True(game.hostTouchCount > 3);
        Assert.Equal("1:", tester.Answers());
    }

    [Fact]
    public void The_chest_opens_by_itself()
    {
        using var tester = new Playtester("EE_Game_039");
        // Taken before the ending and watched through it: the percentage stays empty until the
        // game finishes the record, here without a tap on the chest.
        var record = tester.Game.gameProgressData;
        tester.PlayUntil(() => tester.IsEnding);

        tester.Host.RunUntil(() => record.percentage != "", within: 20);

        Assert.Equal("100%", record.percentage);
    }

    [Fact]
    public void A_zebra_led_to_the_barn_when_the_pond_was_asked_for_goes_back()
    {
        using var tester = new Playtester("EE_Game_1013");
        var zebra = tester.PlayToTurn(1).Right.Thing;
        // Read before the drag, so that the final comparison proves a return to the starting
        // place. The zebra must also stay active and not be counted as dragged.
        var home = zebra.Position;

        tester.Host.Drag(zebra, tester.Host.Find(Paddock.BarnName));

        Assert.Equal((0, home, true), (((ZebraManager)tester.Game).zebraDragged, zebra.Position, zebra.Active));
    }

    [Theory]
    [InlineData("EE_Game_920")]
    [InlineData("EE_Game_921")]
    public void Options_that_rise_come_back_after_a_time_out(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);

        tester.SitOutRound();

        // The second turn is recorded as round 1, so the turn before it leaves no status.
        Assert.Equal("1:Skip", tester.Statuses());
        // Playing on needs the options to be back. One skipped round and the rest answered right
        // give 80%, as four out of five would.
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }
}
