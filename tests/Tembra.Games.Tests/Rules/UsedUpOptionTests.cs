/*
 * Follows options that were used, given up or taken out of play, and checks whether later rounds
 * accept them, ignore them or count them as mistakes. The tests keep hold of an option from an
 * early turn, play on with the same tester, and then offer that option again. Records read before
 * the second offer are compared with those after it, which tells a recorded mistake from a tap
 * that had no effect.
 */
using Tembra.Games.Challenge.Game585;
using Tembra.Games.Guided.Game157;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class UsedUpOptionTests
{
    [Fact]
    public void What_blocked_the_light_once_is_wrong_the_second_time_and_a_box_blocks_it_too()
    {
        using var tester = new Playtester("Game_585");
        var book = tester.PlayToTurn(2).Right;
        tester.PlayToTurn(4);
        var (game, before) = ((Game_585_ChallengeController)tester.Game, tester.Answers);

        tester.Drag(book.Thing, book.Way!()[0]);
        // The light is checked straight after the drop, before AwaitTurn: the book blocks it for a
        // moment even though it is wrong. Afterwards the light must be back, the book home at full
        // size, and the new record 0:3, for option index 2.
        Assert.Same(game.lightSprites[2], game.flashLight1.Picture().Sprite);
        tester.AwaitTurn();

        Assert.Equal(before + " 0:3", tester.Answers);
        Assert.NotSame(game.lightSprites[2], game.flashLight1.Picture().Sprite);
        Assert.Equal((game.options[2], Vector2.One), (book.Thing.Position, book.Thing.Scale));

        tester.Drag(0, book.Way!()[0]);
        Assert.True(game.challengeCompleted);
    }

    [Fact]
    public void The_thing_found_in_the_second_round_is_no_answer_in_the_last()
    {
        using var tester = new Playtester("Game_499");
        var found = tester.PlayToTurn(2).Right.Thing;
        tester.PlayToTurn(5);
        var before = tester.Answers;

        tester.Tap(found);
        tester.AwaitTurn();

        // Equal records mean that the tap was ignored, not judged wrong, and the full percentage
        // at the end confirms that it cost nothing.
        Assert.Equal((before, false), (tester.Answers, tester.Game.challengeCompleted));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void What_was_found_in_the_second_round_is_not_shown_as_the_answer_of_the_last()
    {
        using var tester = new Playtester("Game_499");
        var expected = tester.PlayToTurn(2).Right.Thing;
        // Two options are right in this round. Taking the one that PlayToTurn did not name leaves
        // that one as the answer for the last round.
        var found = tester.Game.Options.Last(option => option.IsCorrect && option.interactionObject != expected);
        tester.Tap(found.interactionObject);
        tester.PlayToTurn(5);
        List<string> heard = [];
        // Listening starts only at turn 5, so lines spoken when the option was found in round 2
        // cannot end up in the list.
        AudioMixer.Current.Started += (_, clip) => heard.AddRange(clip is VoiceClip ? [clip.Name] : []);

        Assert.True(tester.Lose(5));
        tester.Host.RunUntil(() => tester.IsEnding, within: 20);

        Assert.Contains("The ball is shaped like a sphere.", heard);
        Assert.DoesNotContain("The orange is shaped like a sphere.", heard);
    }

    [Fact]
    public void What_was_packed_first_does_not_hang_on_the_line_again_while_the_second_is_looked_for()
    {
        using var tester = new Playtester("GP_Game_232");
        var packed = tester.PlayToTurn(1).Right.Thing;

        tester.Tap(packed);
        tester.AwaitTurn();

        Assert.Equal((false, false), (packed.IsActive, tester.Game.challengeCompleted));
    }

    [Theory]
    [InlineData("GP_Game_609", 3)]
    [InlineData("GP_Game_599", 1)]
    public void An_option_that_is_out_of_play_takes_no_tap_until_the_next_challenge(string scene, int place)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        var (option, answers) = (tester.Game.OptionObject(place), tester.Results.Length);

        tester.Touch(option);
        // An unchanged number of results shows that the touch was not taken. The same object is
        // touched again in turn 3, where it must become the answer given.
        Assert.Equal(answers, tester.Results.Length);

        tester.PlayToTurn(3);
        tester.Touch(option);
        Assert.True(tester.Game.ansId == place && !tester.Course.AwaitsAnswer);
    }

    [Fact]
    public void Giving_up_on_the_duck_that_is_needed_later_leaves_it_for_the_last_challenge()
    {
        using var tester = new Playtester("GP_Game_157");
        var game = (GP_Game_157_ChallengeController)tester.Game;
        var gap = tester.PlayToTurn(round: 2).Right.Way!()[0];
        // Index 2 is the third challenge. Its right option is dropped wrongly three times in the
        // second, which is enough to give that challenge up.
        var neededLater = game.challengeInfoHolder[2].optionInfoHolder.Single(option => option.IsCorrect);

        for (var drop = 0; drop < 3; drop++)
        {
            tester.Pull(neededLater.interactionObject, gap);
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        }

        Assert.Contains(neededLater, game.Options);
        // Three wrong drops, an empty record for giving up, then the right answer with the option
        // that was kept.
        Assert.Equal(["0", "0", "0", "", "1"], tester.PlayToEnd().Answers);
    }
}
