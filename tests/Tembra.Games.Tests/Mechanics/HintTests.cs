/*
 * Checks when a game points out the right answer and when it stops, whether by a see-through lid,
 * a rocking answer or a card. Each test starts its own Playtester on one scene, plays up to a
 * turn, and compares what is seen before and after a touch, a mistake or a stretch of time. The
 * tests share no state.
 */
using Tembra.Games.Guided.Game373;
using Tembra.Games.Sets.Picnic;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class HintTests
{
    [Theory]
    [InlineData("GP_Game_247", 0.4f)]
    [InlineData("Game_247", 1)]
    public void Only_practice_gives_a_short_look_through_the_lid(string scene, float alpha)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        var lid = ((Game_247_ChallengeController)tester.Game).boxLidSprite;
        Assert.Equal(alpha, lid.Alpha, tolerance: 0.01);
        // In practice the lid has to climb from 0.4 to exactly 1 within these 4.5 seconds; in
        // Game_247 it is at 1 both times.
        tester.Host.Run(4.5);
        Assert.Equal(1, lid.Alpha);
    }

    [Theory]
    [InlineData("GP_Game_547")]
    [InlineData("GP_Game_546")]
    [InlineData("GP_Game_514")]
    [InlineData("GP_Game_508")]
    [InlineData("GP_Game_538")]
    [InlineData("GP_Game_521")]
    [InlineData("GP_Game_573")]
    [InlineData("GP_Game_586")]
    [InlineData("GP_Game_584")]
    [InlineData("GP_Game_594")]
    [InlineData("GP_Game_581")]
    [InlineData("GP_Game_592")]
    public void The_hinted_answer_rocks_also_after_a_prompt_and_then_stands_still_in_a_green_frame(string scene)
    {
        using var tester = new Playtester(scene);
        var right = tester.PlayToTurn(2).Right.Thing;
        Assert.True(tester.Rocks(right));

        tester.Game.PlayHostPrompt();
        // The prompt is heard out before the second look, so a hint that a prompt ends for good
        // would fail here.
        tester.HearOut();
        Assert.True(tester.Rocks(right));

        tester.Touch(right);
        Assert.False(tester.Rocks(right));
        Assert.Contains("green", right.Children[0].Require<SpriteRenderer>().Sprite!.Name);
    }

    [Theory]
    [InlineData("GP_Game_505", false)]
    [InlineData("GP_Game_528", false)]
    [InlineData("GP_Game_559", false)]
    [InlineData("GP_Game_562", false)]
    [InlineData("GP_Game_572", false)]
    [InlineData("GP_Game_537", true)]
    [InlineData("GP_Game_554", true)]
    [InlineData("GP_Game_565", true)]
    public void The_right_answer_rocks_in_the_second_round_only_and_a_tap_stills_it(string scene, bool comesBack)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(round: 2);
        Assert.True(tester.Rocks(turn.Right.Thing));

        tester.Touch(turn.Wrong!.Thing);
        // The right answer stops rocking although the wrong one was tapped. Whether it starts
        // again is judged only once the course awaits an answer, since that is where the scenes
        // differ.
        Assert.False(tester.Rocks(turn.Right.Thing));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        Assert.Equal(comesBack, tester.Rocks(turn.Right.Thing));

        tester.PlayToTurn(round: 3);
        Assert.DoesNotContain(tester.Course.Answers, option => tester.Rocks(option));
    }

    [Fact]
    public void A_card_that_was_right_the_last_time_can_hint_too()
    {
        using var tester = new Playtester("GP_Game_178");
        var first = tester.PlayToTurn(round: 1).Right.Thing;
        var second = tester.PlayToTurn(round: 2).Right.Thing;

        // The case needs the same card to be right twice in a row, so this is made sure of before
        // the hint is waited for.
        Assert.Same(first, second);
        tester.Host.RunUntil(() => second.Pose != Pose.Rest, within: 2);
    }

    [Fact]
    public void A_child_who_errs_gets_the_hint_again()
    {
        using var tester = Playing.At("GP_Game_481", round: 2, out ChallengeController _);
        var turn = tester.OpenTurn!;

        tester.Answer(turn.Wrong!);

        Assert.True(tester.Rocks(turn.Right.Thing));
    }

    [Fact]
    public void The_card_stays_until_a_mistake_and_comes_back_for_the_next_round()
    {
        using var tester = new Playtester("GP_Game_373");
        var card = ((GP_Game_373ChallengeController)tester.Game).cardObj;

        tester.Make(tester.PlayToTurn(round: 2).Wrong!);
        Assert.True(card.Active);
        // The mistake leaves round 2 open, so this reaches the next turn of the same round, where
        // the card must be gone.
        tester.PlayToTurn(round: 2);
        Assert.False(card.Active);
        tester.PlayToTurn(round: 3);
        Assert.True(card.Active);
    }
}
