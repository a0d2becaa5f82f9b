/*
 * Taps, touches or drags the same right thing more than once and checks that the game counts it
 * once. The count is read from correctAnsGivenForCurrentChallenge or from what has become visible.
 * Since that counter belongs to the current challenge, it is read before the round moves on. Other
 * tests cover quick answers in a row, and what a time-out or giving up leaves behind.
 */
using Tembra.Games.Challenge.Game393;
using Tembra.Games.Challenge.Game429;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class FoundOnceTests
{
    [Fact]
    public void A_living_thing_counts_once_and_a_time_out_in_the_last_round_ends_the_game_with_full_marks()
    {
        using var tester = new Playtester("Game_222");
        var found = tester.PlayToTurn(2).Right.Thing;
        for (var taps = 0; taps < 3; taps++)
            tester.Tap(found);
        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);

        // Goes through all the right options, the one already found included, which must not
        // hinder the round from ending.
        Array.ForEach(tester.OptionsThatAre(right: true), option => tester.Tap(tester.Game.OptionObject(option)));
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 20);
        tester.PlayToTurn(6);
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 40);
        tester.Host.Run(1);
        // The last round ran out and left one record whose first value is empty, yet the
        // percentage is full.
        Assert.Equal(
            ("100%", 1),
            (tester.Record.percentage, tester.Record.queAnsData.Count(answer => answer.Values[0] == ""))
        );
    }

    [Fact]
    public void A_topping_counts_once_even_if_it_is_grabbed_again_as_it_fades()
    {
        using var tester = new Playtester("Game_393");
        var topping = tester.PlayToTurn(1).Right.Thing;
        var pizza = ((Game_393_challengeController)tester.Game).topViewPizza;

        tester.Host.Drag(Camera.WorldToStage(topping.Position), Camera.WorldToStage(pizza.Position));
        // The drop has just left the topping over the pizza, so a tap there grabs it again before
        // it is gone.
        tester.Host.TapAt(Camera.WorldToStage(pizza.Position));
        tester.Host.Run(1);

        Assert.True(pizza.Active);
        Assert.Single(pizza.Children, shown => shown.Active);
    }

    [Theory]
    [InlineData("Game_394", 4)]
    [InlineData("Game_399", 1)]
    [InlineData("Game_413", 1)]
    [InlineData("Game_417", 1)]
    public void What_has_been_found_counts_once_even_after_a_mistake(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(round);

        tester.Tap(turn.Right.Thing);
        // The round must still be open after the first find, or the second tap would test nothing.
        Assert.True(tester.Course.AwaitsAnswer);
        tester.Tap(turn.Right.Thing);
        tester.Tap(turn.Wrong!.Thing);
        tester.AwaitTurn();
        // Tapped once more after the mistake, since a wrong answer must not make the found thing
        // count anew.
        tester.Tap(turn.Right.Thing);

        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);
    }

    [Fact]
    public void An_ant_counts_once_however_quickly_it_is_tapped_and_giving_up_brings_in_the_others()
    {
        using var tester = new Playtester("Game_429");
        tester.PlayToTurn(1);
        var game = (Game_429ChallengeController)tester.Game;
        for (var taps = 0; taps < 3; taps++)
        {
            tester.Host.Tap(game.OptionObject(0));
            // Taps follow each other by 0.15 seconds, without waiting for the game to ask again.
            tester.Host.Run(0.15);
        }
        Assert.Equal(1, game.correctAnsGivenForCurrentChallenge);

        for (var tries = 0; tries < 3; tries++)
        {
            // Each try waits for the turn to open, so that all three count as mistakes and the
            // round is given up.
            tester.AwaitTurn();
            tester.Tap(game.OptionObject(3));
        }
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 20);
        Assert.All(game.tubeAntsPos, ant => Assert.True(ant.Active));
    }

    [Fact]
    public void A_stone_that_has_been_found_does_not_count_again()
    {
        using var tester = new Playtester("Game_1013");
        var stone = tester.PlayToTurn(1).Right.Thing;

        for (var tap = 0; tap < 3; tap++)
            tester.Tap(stone);

        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);
    }

    [Theory]
    [InlineData("Game_201", 1)]
    [InlineData("Game_222", 0.1)]
    public void Whoever_knows_the_next_one_goes_straight_on(string scene, double pause)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);

        foreach (var thing in tester.Options(right: true))
        {
            tester.Touch(thing);
            // The pause is fixed and does not depend on the game being ready. A touch that the
            // game ignored would leave the answers incomplete.
            tester.Host.Run(pause);
        }

        Assert.True(tester.Game.HasAllCorrectAnswers);
    }
}
