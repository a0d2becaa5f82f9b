/*
 * Drives scenes to a chosen round with PlayToTurn, makes moves the answer key would not make, and
 * compares slots, positions, counts and records with the rule under test. Most moves go through
 * the drag and tap extensions on Playtester, and Repeat makes one move several times, waiting for
 * the turn before each. Drops need some running time before their result can be read, which is why
 * the host is run between a move and its check.
 */
using Tembra.Games.Guided.Game207;
using Tembra.Games.Guided.Game211;
using Tembra.Games.Guided.Game218;
using Tembra.Games.Guided.Game219;
using Tembra.Games.Guided.Game234;
using Tembra.Games.Guided.Pages;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>The rules of their own in the games with rows, slots, a belt or a book.</summary>
public sealed class RowAndBeltGameTests
{
    [Fact]
    public void Two_fish_dropped_on_one_bubble_fill_both()
    {
        using var tester = new Playtester("GP_Game_207");
        tester.PlayToTurn(round: 2);
        var slots = tester.Game.Options[0].targetObjData;

        foreach (var fish in tester.Game.Options.Where(option => option.IsCorrect))
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            // Each right fish is dropped on slot 1, yet both slots must end up filled, so the
            // second fish has to find the free one.
            tester.Drag(fish.interactionObject, slots[1].targetObject!.Position);
            tester.Host.Run(1);
        }

        Assert.All(slots, slot => Assert.True(slot.spriteObject!.Active));
    }

    [Fact]
    public void Three_wrong_fish_put_a_right_one_into_the_bubble()
    {
        using var tester = new Playtester("GP_Game_207");
        var wrong = tester.PlayToTurn(round: 2).Wrong!;
        var game = (GP_Game_207ChallengeController)tester.Game;
        var slot = game.Options[0].targetObjData[0].spriteObject!;

        Repeat(tester, wrong, times: 3);
        tester.Host.RunUntil(() => slot.Active);

        // The slot holds a sprite and not an option, so the option is found by its picture. Single
        // also fails if two options share that sprite.
        Assert.True(
            game.Options.Single(option => option.interactionOptionData.optionSprite == slot.Picture().Sprite).IsCorrect
        );
    }

    [Fact]
    public void A_tap_on_any_star_takes_back_the_last_and_one_let_go_over_the_pile_is_not_placed()
    {
        using var tester = new Playtester("GP_Game_211");
        var drag = tester.PlayToTurn(round: 2).Right;
        var game = (GP_Game_211ChallengeController)tester.Game;
        var row = game.dragDropDatas[1].objDatas;

        Repeat(tester, drag, times: 3);
        // Three drags have filled slots 0 to 2. This one ends only two units beside the pile and
        // must not fill slot 3.
        tester.Drag(drag.Thing, drag.Thing.Position + Vector2.UnitX * 2);
        tester.Host.Run(1);
        tester.Tap(row[0].obj);
        tester.Host.Run(1);

        // The tap was on slot 0, but slot 2 is the one emptied: three filled slots become two,
        // counted from the left.
        Assert.Equal([true, true, false, false], row.Take(4).Select(slot => slot.obj.Active));
    }

    [Fact]
    public void A_row_that_is_too_short_is_recorded_under_its_own_challenge()
    {
        using var tester = new Playtester("GP_Game_211");

        tester.Tap(tester.PlayToTurn(round: 3).Wrong!.Thing);

        // The expected name carries the number of the round that was played to, 3.
        Assert.Equal("QuestionAnswer_3", tester.Record.queAnsData[^1].Name);
    }

    [Fact]
    public void A_shape_that_is_not_pink_goes_back_and_does_not_count_as_taken()
    {
        using var tester = new Playtester("GP_Game_212");
        var basket = tester.PlayToTurn(round: 3).Right.Way!()[0];
        var yellow = tester.Game.Options[^1].interactionObject;
        var home = yellow.Position;

        tester.Drag(yellow, basket);
        tester.Host.Run(1);

        // The position must equal the one read before the drag, the count stays 0, and the turn is
        // still open, so the drop did not use it up.
        Assert.Equal(
            (home, 0, true),
            (yellow.Position, tester.Game.correctAnsGivenForCurrentChallenge, tester.Course.AwaitsAnswer)
        );
    }

    [Fact]
    public void The_crates_can_be_loaded_on_after_a_first_round_that_was_given_up()
    {
        using var tester = new Playtester("GP_Game_218");
        Repeat(tester, tester.PlayToTurn(round: 1).Wrong!, times: 3);

        var result = tester.PlayToEnd();

        Assert.DoesNotContain(
            false,
            ((GP_Game_218ChallengeController)tester.Game).opportunityTwoOptions.isCorrectlyPlaced
        );
        // The first round gives "0", "0" and an empty value, as the third mistake is recorded as
        // given up and not as "0". The six answers after it are right.
        Assert.Equal(["0", "0", "", "1", "1", "1", "1", "1", "1"], result.Answers);
    }

    [Fact]
    public void A_vegetable_shakes_about_its_own_place()
    {
        using var tester = new Playtester("GP_Game_219");
        tester.PlayToTurn(round: 2);
        var carrot = World.Find<GP_Game_219_VegetableWiggle>()!.Owner;
        var home = carrot.Position;

        tester.Tap(carrot);
        // Checked before the host runs again, since the shake is over within the second that
        // follows.
        Assert.NotEqual(home, carrot.Position);
        tester.Host.Run(1);

        Assert.Equal(home, carrot.Position);
    }

    [Fact]
    public void A_ride_that_ends_with_one_thing_missed_is_not_recorded_as_passed()
    {
        using var tester = new Playtester("GP_Game_234");
        var found = tester.PlayToTurn(round: 2).Right.Thing;
        var game = (Override_GP_Game_234_ChallengeController)tester.Game;
        tester.Tap(found);
        tester.Host.Run(6);

        // Puts the timeline one second before its end, so the ride finishes with only one thing
        // found and the test need not sit through the rest.
        game.OppTimeline.Time = game.OppTimeline.Duration - 1;
        tester.Host.RunUntil(() => game.ChallengeId == 3);

        Assert.Equal(
            ("Skip", 0),
            (
                tester.Record.oppProgress.Single().ChallengeStatus,
                game.uniGameControllerInstance.successfullCompleteChallenges
            )
        );
    }

    [Fact]
    public void One_balloon_tapped_twice_is_no_pair()
    {
        using var tester = new Playtester("GP_Game_282");

        Repeat(tester, tester.PlayToTurn(round: 2).Right, times: 2);

        // The challenge is still 2 and the count 1: the second tap neither completes the pair nor
        // adds to the count.
        Assert.Equal((2, 1), (tester.Game.ChallengeId, tester.Game.correctAnsGivenForCurrentChallenge));
    }

    [Theory, InlineData("GP_Game_295"), InlineData("GP_Game_300")]
    public void A_page_ignores_a_tap_on_the_avatar_and_asks_again_after_a_while(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round: 0);
        var game = (PageIntroController)tester.Game;

        tester.Tap(game.Rules.avatarFront!);
        // The arrow is still on one second before the timer runs out and off half a second after
        // it, as timer - 1 + 1.5 is timer + 0.5. It must then come back by itself, with count
        // still 0 despite the tap.
        tester.Host.Run(game.timer - 1);
        Assert.True(game.Arrow.Enabled);
        tester.Host.Run(1.5);
        Assert.False(game.Arrow.Enabled);
        tester.Host.RunUntil(() => game.Arrow.Enabled);

        Assert.Equal(0, game.count);
    }

    /// <summary>
    /// A move with a Way is dragged to the first point of it, any other is tapped. Way is called
    /// again on each pass rather than kept. The short run at the end lets the game take up the move
    /// before the next wait for a turn.
    /// </summary>
    private static void Repeat(Playtester tester, Move move, int times)
    {
        for (var time = 0; time < times; time++)
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            if (move.Way is { } way)
                tester.Drag(move.Thing, way()[0]);
            else
                tester.Tap(move.Thing);
            tester.Host.Run(0.4);
        }
    }
}
