/*
 * Checks rules that belong to one scene or a few: an old find that is no longer an answer, what
 * idling leads to, a seed that decides the flower, and sorting against the clock. The tests bring
 * a Playtester to the right round and sometimes change the game's Rules, so that a skip is ruled
 * out or time runs out at once.
 */
using Tembra.Games.Challenge.Game513;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class OwnRuleTests
{
    [Fact]
    public void The_thing_found_in_the_second_round_is_no_answer_in_the_last()
    {
        using var tester = new Playtester("Game_499");
        var found = tester.PlayToTurn(2).Right.Thing;
        tester.PlayToTurn(5);
        var before = tester.Answers;

        tester.Tap(found);
        tester.AwaitTurn();

        Assert.Equal((before, false), (tester.Answers, tester.Game.challengeCompleted));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData("Game_500", "")]
    [InlineData("Game_505", "")]
    [InlineData("Game_512", ":")]
    public void An_idle_child_is_only_prompted_or_times_out_with_one_record(string scene, string answers)
    {
        using var tester = new Playtester(scene);
        // Without the three-mistakes skip, any record left after the long wait comes from idling.
        // An empty string means prompts only, and ":" means one timeout.
        tester.Game.Rules.shouldSkipAfter3WrongAns = false;
        tester.PlayToTurn(1);

        tester.Host.Run(42);

        Assert.Equal(answers, tester.Answers);
    }

    [Fact]
    public void The_chosen_seed_is_the_flower_that_blooms_even_if_nobody_waters_it()
    {
        using var tester = new Playtester("Game_505");
        tester.PlayToTurn(1);
        tester.Tap(tester.Game.OptionObject(2));
        tester.PlayUntil(() => tester.Game.ChallengeId == 5 && tester.Game.challengeCompleted);

        var garden = tester.Host.Find("Garden");
        // A flower counts as shown when an active child of the garden bears the name of its
        // sprite.
        bool Shows(Thing flower) => garden.Children.Any(plant => plant.Name == flower.Sprite.Name && plant.Active);
        tester.Host.RunUntil(() => Shows(Pictures.Rose), within: 30);
        Assert.False(Shows(Pictures.Sunflower));
    }

    [Fact]
    public void Sorting_that_runs_out_of_time_is_finished_for_the_child_and_scored_out_of_nine()
    {
        using var tester = new Playtester("Game_513");
        var (game, record) = ((ChallengeController_Game_513)tester.Game, tester.Game.gameProgressData);
        // A zone becomes inactive once it is filled, so play stops here with six things sorted.
        tester.PlayUntil(() => game.dropZones.Count(zone => !zone.isActive) == 6);

        // With no time allowed, the round is over at the next run and the game has to place the
        // remaining things itself.
        game.Rules.maxDurationForChallenge = 0;
        tester.Host.Run(2);
        Assert.All(
            game.dropZones,
            zone => Assert.Single(game.Options, option => option.interactionObject.Position == zone.dropzone.Position)
        );
        tester.Host.RunUntil(() => tester.IsOver, within: 60);

        // Only the child's six of nine count: 6 / 9 is 66.7%, which is cut to 66 and not rounded
        // up.
        Assert.Equal(("66%", "Failed"), (record.percentage, Assert.Single(record.oppProgress).ChallengeStatus));
    }
}
