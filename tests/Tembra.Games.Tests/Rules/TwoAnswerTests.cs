/*
 * Plays game scenes through a Playtester to a turn that wants two answers, gives them in a chosen
 * order, and checks what was counted, recorded or completed. Each test makes its own tester and
 * disposes of it at the end. PlayToTurn comes first, because the options tapped afterwards must
 * belong to the turn it reaches. How much time passes between two taps is part of each case:
 * AwaitTurn or Host.Run lets the game move on, and leaving them out makes the second tap arrive in
 * a hurry.
 */
using Tembra.Games.Challenge.Game258;
using Tembra.Games.Challenge.Game568;
using Tembra.Games.Guided.Game520;
using Tembra.Games.Guided.Game599;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

/// <summary>Rounds that ask for two things.</summary>
public sealed class TwoAnswerTests
{
    [Fact]
    public void A_wrong_word_is_no_half_of_a_pair_and_a_lone_tap_is_not_carried_over()
    {
        using var tester = new Playtester("Game_258");
        tester.PlayToTurn(3);
        var handler = tester.Game.Owner.Require<Game_258_DoubleAnswerHandler>();
        tester.Tap(handler.answerHolder.Option_2);
        tester.Tap(tester.Game.OptionObject(0));
        // A record is the verdict, a colon and the option's index plus one, so option 0 tapped
        // wrongly gives 0:1.
        Assert.EndsWith(" 0:1", tester.Answers);

        // The game must reach challenge 4 by itself after the mistake. Option_2 was tapped before
        // that, so if the lone tap were carried over, Option_1 below would complete the later
        // challenge at once.
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 4, within: 50);
        tester.PlayToTurn(6);
        tester.Tap(handler.answerHolder.Option_1);
        Assert.False(tester.Game.challengeCompleted);
        tester.Tap(handler.answerHolder.Option_2);
        Assert.EndsWith(" 1:6", tester.Answers);
    }

    [Fact]
    public void The_first_of_two_right_answers_after_a_prompt_leaves_the_game_waiting()
    {
        using var tester = new Playtester("Game_559");
        var first = tester.PlayToTurn(2).Right.Thing;
        // Nobody answers here, so the paused timeline starts again for the prompt. AwaitTurn then
        // waits for the turn to come back, which puts the tap after the prompt and not before it.
        tester.Host.RunUntil(() => !tester.Game.timeLineControllerInstance.isTimelinePaused, within: 10);
        tester.AwaitTurn();

        tester.Tap(first);

        Assert.True(tester.Course.AwaitsAnswer);
    }

    [Fact]
    public void A_fish_that_keeps_away_takes_no_part_in_the_rehearsal()
    {
        using var tester = new Playtester("GP_Game_184");
        var bright = tester.PlayToTurn(2).Right.Thing;
        var dark = tester.Game.Options.First(option => !option.IsCorrect).interactionObject;

        // The dark option is touched first, while nothing has been found yet, so its missing mark
        // cannot be put down to the bright one having ended the step.
        tester.Touch(dark);
        tester.Touch(bright);

        Assert.Equal([false, true], [dark.Part(OptionPart.Mark).Active, bright.Part(OptionPart.Mark).Active]);
    }

    /// <summary>
    /// The first pick decides what the second is worth. Option 2 is wrong after option 1 (0:3) but
    /// right after option 3 (1:3), and after option 5 option 0 is wrong while option 3 is right.
    /// </summary>
    [Theory]
    [InlineData("Game_432", 1, 2, "1:2 0:3")]
    [InlineData("Game_432", 3, 2, "1:4 1:3")]
    [InlineData("Game_434", 5, 0, "1:6 0:1")]
    [InlineData("Game_434", 5, 3, "1:6 1:4")]
    public void A_pick_in_the_last_challenge_rules_out_its_partner_only(
        string scene,
        int first,
        int second,
        string records
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(5);

        tester.Tap(tester.Game.OptionObject(first));
        tester.AwaitTurn();
        tester.Tap(tester.Game.OptionObject(second));
        tester.Host.Run(0.5);

        // Records of the earlier rounds stand in front, so only the end of the string is compared.
        Assert.EndsWith(records, tester.Answers);
    }

    [Fact]
    public void Two_pictures_tapped_one_right_after_the_other_are_both_found()
    {
        using var tester = new Playtester("Game_432");
        tester.PlayToTurn(1);

        foreach (var option in tester.OptionsThatAre(right: true))
        {
            tester.Host.Tap(tester.Game.OptionObject(option));
            // A fixed 0.3 seconds replaces AwaitTurn, so the second tap comes before the test has
            // made sure that the game is ready for it.
            tester.Host.Run(0.3);
        }

        Assert.True(tester.Game.challengeCompleted);
    }

    [Theory]
    [InlineData("Game_252", 2)]
    [InlineData("Game_420", 2)]
    [InlineData("Game_421", 5)]
    public void The_next_one_may_be_touched_while_the_host_still_speaks_of_the_first(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var right = tester.Options(right: true);

        tester.Touch(right[0]);
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        // Shows that the timeline is still running when the second touch comes. Without this check
        // the test could pass after the host had finished, and would prove nothing about
        // overlapping speech.
        Assert.False(tester.Game.timeLineControllerInstance.isTimelinePaused);
        tester.Touch(right[1]);

        Assert.Equal(2, tester.Game.correctAnsGivenForCurrentChallenge);
    }

    [Fact]
    public void Two_fruits_tapped_in_a_hurry_do_not_fill_the_plate()
    {
        using var tester = new Playtester("Game_434");
        tester.PlayToTurn(5);

        // No time runs between these two taps. Options 0 and 5 do not belong together, so the
        // outcome must be a single mistake, with challenge 5 still open.
        tester.Host.Tap(tester.Game.OptionObject(0));
        tester.Host.Tap(tester.Game.OptionObject(5));
        tester.AwaitTurn();

        Assert.Equal((5, 1), (tester.Game.ChallengeId, tester.Game.wrongAnsGivenCount));
        Assert.False(tester.Game.challengeCompleted);
    }

    [Fact]
    public void A_gem_found_after_a_prompt_leaves_the_game_waiting_for_the_other()
    {
        using var tester = new Playtester("Game_568");
        var first = tester.PlayToTurn(1).Right.Thing;
        tester.Host.RunUntil(() => !tester.Game.timeLineControllerInstance.isTimelinePaused, within: 10);
        tester.AwaitTurn();

        tester.Tap(first);
        tester.Host.Run(1);

        var bracelet = ((Override_Game_568_ChallengeController)tester.Game).correctAnswerOptionData[0];
        // The gems light up in the order of finding: one found of two gives true, false.
        Assert.Equal([true, false], bracelet.bracelateGem.Select(gem => gem.Active));
        Assert.True(tester.Course.AwaitsAnswer);
    }

    [Theory]
    [InlineData("Game_184")]
    [InlineData("Game_195")]
    public void One_of_a_pair_cannot_be_found_twice(string scene)
    {
        using var tester = new Playtester(scene);
        var found = tester.PlayToTurn(1).Right.Thing;
        tester.Tap(found);
        // Waiting for the turn makes sure the second tap reaches a game that takes answers, so the
        // count stays at 1 because the option was already found and not because input was shut.
        tester.AwaitTurn();
        tester.Tap(found);
        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);
    }

    [Fact]
    public void A_two_step_challenge_needs_two_different_right_answers_whatever_its_total()
    {
        using var tester = new Playtester("Game_352");
        tester.PlayToTurn(4);
        var (game, right) = (tester.Game, tester.OptionsThatAre(right: true));
        // With a total of 1, a game that only compared its count with the total would be complete
        // after the first tap. The repeated tap must leave the count at 1, and only the other
        // right option may finish the challenge.
        game.Rules.totalCorrectOptionsInEachChallenge = 1;

        tester.Tap(game.OptionObject(right[0]));
        tester.Tap(game.OptionObject(right[0]));
        Assert.Equal((1, false), (game.correctAnsGivenForCurrentChallenge, game.challengeCompleted));

        tester.Tap(game.OptionObject(right[1]));
        Assert.True(game.challengeCompleted);
    }

    /// <summary>
    /// Index 0 is in both pairs that succeed, in either position, while 1 with 2 fails: the water
    /// is a must and the two plants stand in for each other.
    /// </summary>
    [Theory]
    [InlineData(0, 1, true)]
    [InlineData(2, 0, true)]
    [InlineData(1, 2, false)]
    public void The_moose_is_content_with_water_and_either_plant(int first, int second, bool content)
    {
        using var tester = new Playtester("GP_Game_520");
        tester.PlayToTurn(3);
        var needs = ((Override_GP_Game_520_ChallengeController)tester.Game).Opp3CorrectOptions;

        tester.Answer(Move.Tap(needs[first]));
        tester.Touch(needs[second]);
        tester.Host.Run(1);

        Assert.Equal(content, tester.Game.challengeCompleted);
    }

    [Fact]
    public void Of_two_right_pots_both_grow_a_flower_but_only_the_second_is_an_answer()
    {
        using var tester = new Playtester("GP_Game_599");
        tester.PlayToTurn(3);
        var game = (Override_GP_Game_599_ChallengeController)tester.Game;

        tester.Answer(Move.Tap(game.OptionObject(3)));
        tester.Answer(Move.Tap(game.OptionObject(3)));
        // Two taps on pot 3 leave two results in all, and touching pot 2 makes it three. The pair
        // therefore adds one result, when its second half is found.
        Assert.Equal((2, false), (tester.Results.Length, game.challengeCompleted));

        tester.Touch(game.OptionObject(2));
        tester.Host.Run(1);
        Assert.Equal((3, true), (tester.Results.Length, game.challengeCompleted));
        Assert.All(
            [game.thirdPotAnimator, game.fourthPotAnimator],
            pot => Assert.Equal("GrowFlower", pot.CurrentState)
        );
    }

    [Fact]
    public void One_balloon_tapped_twice_is_no_pair()
    {
        using var tester = new Playtester("GP_Game_282");

        tester.Repeat(tester.PlayToTurn(round: 2).Right, times: 2);

        // The challenge number is checked with the count, since a game that took the repeat for a
        // pair would have gone on to challenge 3.
        Assert.Equal((2, 1), (tester.Game.ChallengeId, tester.Game.correctAnsGivenForCurrentChallenge));
    }

    [Theory]
    [InlineData("GP_Game_152", 3)]
    [InlineData("GP_Game_184", 4)]
    public void One_half_of_a_double_answer_tapped_twice_does_not_complete_it(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var half = tester.PlayToTurn(round).Right.Thing;

        for (var tap = 0; tap < 2; tap++)
        {
            tester.Touch(half);
            // Three seconds after each touch give the game time to move on, so an unchanged
            // challenge number means that it really stayed.
            tester.Host.Run(3);
        }

        Assert.Equal((round, false), (tester.Game.ChallengeId, tester.Game.challengeCompleted));
    }
}
