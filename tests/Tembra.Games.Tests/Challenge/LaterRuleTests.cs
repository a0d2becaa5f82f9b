/*
 * Checks rules of single scenes: what a prompt leaves untouched, which taps are no answer, and
 * what a choice made before the first round leads to. The tests reach a turn through Playtester,
 * act, and compare the answers with the state of the scene's objects. A paused timeline marks a
 * game that is waiting, so isTimelinePaused tells whether a tap or a prompt has set something
 * playing.
 */
using Tembra.Games.Challenge.Game568;
using Tembra.Games.Challenge.Game585;
using Tembra.Games.Challenge.Game600;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class LaterRuleTests
{
    [Theory]
    [InlineData("Game_544")]
    [InlineData("Game_550")]
    [InlineData("Game_568")]
    [InlineData("Game_576")]
    [InlineData("Game_585")]
    [InlineData("Game_588")]
    public void A_round_that_is_given_up_leaves_one_empty_record(string scene)
    {
        using var tester = new Playtester(scene, Style.Mistakes);

        var records = tester.PlayToEnd().Record.queAnsData;

        // Wrong answers have a value in Values[0], so an empty one marks the round that was given
        // up; a second such record would fail the test.
        Assert.Single(records, record => record.Values[0] == "");
    }

    [Fact]
    public void A_gem_found_after_a_prompt_leaves_the_game_waiting_for_the_other()
    {
        using var tester = new Playtester("Game_568");
        var first = tester.PlayToTurn(1).Right.Thing;
        // Waits for the prompt to start playing; the AwaitTurn after it waits until the game is
        // listening again.
        tester.Host.RunUntil(() => !tester.Game.timeLineControllerInstance.isTimelinePaused, within: 10);
        tester.AwaitTurn();

        tester.Tap(first);
        tester.Host.Run(1);

        var bracelet = ((Override_Game_568_ChallengeController)tester.Game).correctAnswerOptionData[0];
        Assert.Equal([true, false], bracelet.bracelateGem.Select(gem => gem.Active));
        Assert.True(tester.Course.AwaitsAnswer);
    }

    [Fact]
    public void A_tap_on_a_season_card_only_has_it_named()
    {
        using var tester = new Playtester("Game_576");

        tester.Tap(tester.PlayToTurn(1).Right.Thing);

        // The tap has set the timeline playing, yet no answer is written once the turn returns.
        Assert.False(tester.Game.timeLineControllerInstance.isTimelinePaused);
        tester.AwaitTurn();
        Assert.Equal("", tester.Answers);
    }

    [Fact]
    public void What_blocked_the_light_once_is_wrong_the_second_time_and_the_tissue_is_no_answer()
    {
        using var tester = new Playtester("Game_585");
        // The turn from round 2 is kept so that the same book can be dragged again in round 4.
        var book = tester.PlayToTurn(2).Right;
        tester.PlayToTurn(4);
        var (game, before) = ((Game_585_ChallengeController)tester.Game, tester.Answers);

        tester.Tap(game.OptionObject(0));
        tester.Drag(book.Thing, book.Way!()[0]);
        // Read before AwaitTurn, because the light shows this sprite only until the turn returns;
        // then sprite 0 is back and the book lies at its starting place in full size.
        Assert.Same(game.lightSprites[2], game.flashLight1.Picture().Sprite);
        tester.AwaitTurn();

        // One new entry for two actions: the book is judged wrong and the tap on option 0 adds
        // nothing.
        Assert.Equal(before + " 0:3", tester.Answers);
        Assert.Same(game.lightSprites[0], game.flashLight1.Picture().Sprite);
        Assert.Equal((game.options[2], Vector2.One), (book.Thing.Position, book.Thing.Scale));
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
        // A second tap takes the fourth thing out, so the first press is judged 0:1. Tapping it
        // again puts it back and the next press gives 1:1.
        tester.Tap(things[3]);
        tester.Tap(button);
        tester.AwaitTurn();
        tester.Tap(things[3]);
        tester.Tap(button);

        Assert.EndsWith("1:1 0:1 1:1", tester.Answers);
    }

    [Theory]
    [InlineData(Style.Perfect, Aliens.PinkGurl)]
    [InlineData(Style.Idle, Aliens.GreenBoii)]
    public void The_chosen_alien_flies_the_ship_or_else_the_green_one(Style style, Aliens pilot)
    {
        using var tester = new Playtester("Game_600", style);

        tester.PlayUntil(() => tester.Course.ChallengeId == 1);

        var aliens = ((Game_600_ChallengeController)tester.Game).aliens;
        // Comparing the whole list of active aliens also rules out a second one beside the pilot.
        Assert.Equal([aliens[(int)pilot]], aliens.Where(alien => alien.IsActive));
    }
}
