/*
 * Drives scenes to a chosen round with a Playtester, makes a right, wrong or repeated move there,
 * and checks both the score and what the scene shows afterwards. Several tests look at the scene
 * twice, straight after a move and again after AwaitTurn, because a mistake changes the picture
 * only until the game listens again. Repeat supplies the three mistakes that end a round, and it
 * returns right after the last one, so its callers see the immediate effect or wait for
 * themselves.
 */
using Tembra.Games.Challenge.Game396;
using Tembra.Games.Challenge.Game403;
using Tembra.Games.Challenge.Game414;
using Tembra.Games.Challenge.Game416;
using Tembra.Games.Challenge.Game417;
using Tembra.Games.Challenge.Game420;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

/// <summary>The games whose rules change from round to round, or that end a round in a way of their own.</summary>
public sealed class MixedStageTests
{
    [Theory]
    [InlineData("Game_394", "Skip")]
    [InlineData("Game_396", "Skip")]
    [InlineData("Game_398", "Skip")]
    [InlineData("Game_403", "Skip")]
    [InlineData("Game_408", "Skip")]
    [InlineData("Game_409", "Skip")]
    [InlineData("Game_414", "Skip")]
    [InlineData("Game_417", "Skip")]
    [InlineData("Game_419", "Failed")]
    [InlineData("Game_420", "Skip")]
    public void Three_mistakes_leave_one_empty_record_and_earn_nothing(string scene, string status)
    {
        using var tester = new Playtester(scene, Style.Mistakes);

        var result = tester.PlayToEnd();

        // Exactly one answer may be empty; the last progress entry then carries the status, which
        // is Failed for Game_419 and Skip for the others.
        Assert.Single(result.Answers, "");
        Assert.Equal(("0%", status), (result.Record.percentage, result.Record.oppProgress[^1].ChallengeStatus));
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
        // The rounds listed need more than one answer, so the first right one must leave the turn
        // open.
        Assert.True(tester.Course.AwaitsAnswer);
        tester.Tap(turn.Right.Thing);
        tester.Tap(turn.Wrong!.Thing);
        tester.AwaitTurn();
        // Three taps on the same right thing, with a mistake before the last, still leave the
        // count at 1.
        tester.Tap(turn.Right.Thing);

        Assert.Equal(1, tester.Game.correctAnsGivenForCurrentChallenge);
    }

    [Fact]
    public void A_wrong_word_takes_the_place_of_the_gap_until_it_has_been_read_out()
    {
        using var tester = new Playtester("Game_396");
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        // Both are noted before the drag, because the word's own position changes with it.
        var (home, gap) = (wrong.Position, tester.Game.Options[0].targetObjData[0].targetObject!);

        tester.Drag(wrong, gap.Position);
        // Checked at once: the word sits where the gap was and the gap is hidden. After AwaitTurn
        // both are as before.
        Assert.Equal((gap.Position, false), (wrong.Position, gap.Active));

        tester.AwaitTurn();
        Assert.Equal((home, true), (wrong.Position, gap.Active));
        Assert.Same(((Game396_ChallengeController)tester.Game).TargetSprite, gap.Picture().Sprite);
    }

    [Fact]
    public void A_tune_may_return_to_a_lit_instrument_but_not_out_of_turn()
    {
        using var tester = new Playtester("Game_400");
        var first = tester.PlayToTurn(1).Right.Thing;
        // Single throws unless there is exactly one other right instrument, so the tune uses two.
        var second = tester
            .OptionsThatAre(right: true)
            .Select(tester.Game.OptionObject)
            .Single(option => option != first);

        tester.Tap(first);
        tester.Host.Run(0.5);
        // The tune runs first, second, first. A repeat of the first note is therefore out of turn,
        // and the instrument's light must go out.
        tester.Tap(first);
        Assert.False(first.Children[0].Active);

        tester.AwaitTurn();
        tester.Tap(first);
        // Starts the tune again from its first note. Two notes are not enough; the return to the
        // first instrument completes it.
        tester.Tap(second);
        Assert.False(tester.Game.challengeCompleted);
        tester.Tap(first);
        Assert.True(tester.Game.challengeCompleted);
    }

    [Fact]
    public void What_is_packed_stays_in_the_sack_after_an_early_press_and_a_prompt()
    {
        using var tester = new Playtester("Game_403");
        var packing = tester.PlayToTurn(Game_403_Challenge_Controller.PackingChallenge);

        tester.Drag(packing.Right.Thing, packing.Right.Way!()[0]);
        tester.Tap(packing.Wrong!.Thing);
        tester.AwaitTurn();
        // Runs past the first prompt's delay, so that the prompt has played as well as the early
        // press before the sack is looked at.
        tester.Host.Run(tester.Game.Rules.firstPromptDuration + 1);
        tester.AwaitTurn();

        Assert.False(packing.Right.Thing.Active);
        Assert.Single(((Game_403_Challenge_Controller)tester.Game).SackObjToActivateOnDrag, thing => thing.Active);
    }

    [Fact]
    public void The_third_wrong_label_has_every_label_placed()
    {
        using var tester = new Playtester("Game_414");
        var wrong = tester.PlayToTurn(Game_414_ChallengeController.LabelChallenge).Wrong!;

        Repeat(tester, () => tester.Drag(wrong.Thing, wrong.Way!()[0]));

        // Label n is checked against its own target n, so the third label has to show the sprite
        // of targetObjData[2].
        Assert.All(
            tester.Game.Options.Index(),
            label => Assert.True(label.Item.targetObjData[label.Index].spriteObject!.Active)
        );
    }

    [Fact]
    public void A_wheel_that_is_left_alone_closes_and_the_question_comes_all_the_same()
    {
        using var tester = new Playtester("Game_416");
        tester.PlayToTurn(1);
        var game = (Game_416_ChallengeController)tester.Game;

        tester.Tap(game.OptionObject(0));
        // The wheel is opened but never spun, so the turn can come back only if the wheel gives up
        // waiting.
        tester.AwaitTurn();

        // No answer is written, the wheel no longer takes input, and the option can be tapped
        // again.
        Assert.Equal(("", false), (tester.Answers, game.spinnerCol.Enabled));
        Assert.True(game.OptionObject(0).Require<Collider>().Enabled);
    }

    [Fact]
    public void A_robot_that_helps_itself_fills_its_metre()
    {
        using var tester = new Playtester("Game_417");
        var turn = tester.PlayToTurn(1);

        tester.Tap(turn.Right.Thing);
        // One part has been earned by the right tap; the three mistakes make the game supply the
        // rest, and every child of the first robot must then be active.
        Repeat(tester, () => tester.Tap(turn.Wrong!.Thing));

        Assert.All(
            ((Game_417_ChallengeController)tester.Game).robotParent[0].Children,
            part => Assert.True(part.Active)
        );
    }

    [Fact]
    public void An_answer_given_while_the_question_plays_counts()
    {
        using var tester = new Playtester("Game_418");
        tester.PlayUntil(() => tester.Game.ChallengeId == 1 && StaticGameValues.CanClickGameOptions);
        // Makes sure that the question is still playing; if it had already paused, the test would
        // prove nothing about an early answer.
        Assert.False(tester.Game.timeLineControllerInstance.isTimelinePaused);

        tester.Tap(tester.Game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 20);

        Assert.Equal(1, tester.Game.uniGameControllerInstance.successfullCompleteChallenges);
    }

    [Theory]
    [InlineData(Game_420_ChallengeController.Pages)]
    [InlineData(Game_420_ChallengeController.Labels)]
    public void A_stage_of_the_book_that_is_given_up_shows_the_answers_that_were_not_found(int round)
    {
        using var tester = new Playtester("Game_420");
        var wrong = tester.PlayToTurn(round).Wrong!.Thing;
        var game = (Game_420_ChallengeController)tester.Game;

        // One answer is found before the mistakes, so the marks at the end have to cover found and
        // missed answers together.
        tester.Tap(game.OptionObject(1));
        Repeat(tester, () => tester.Tap(wrong));
        tester.Host.RunUntil(() => game.ChallengeId > round, within: 30);

        // The two stages mark their answers on different objects. In both, the first three marks
        // must be lit and the fourth must stay dark.
        var marks = round == Game_420_ChallengeController.Pages ? game.opp2Highlights : game.stars;
        Assert.Equal([true, true, true, false], marks.Select(mark => mark.Active));
    }

    /// <summary>Makes a mistake three times over.</summary>
    private static void Repeat(Playtester tester, Action mistake)
    {
        for (var count = 0; count < 3; count++)
        {
            // Waiting comes before the mistake and not after it, so a move is never made while the
            // game is still reacting to the previous one.
            tester.AwaitTurn();
            mistake();
        }
    }
}
