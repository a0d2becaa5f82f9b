/*
 * Plays games in which things are first selected and then handed in, and reads the outcome from
 * the answers that the tester has recorded. The tests tap in a chosen order, often with a surplus,
 * missing or repeated tap, because the record must depend on what is selected when it is handed
 * in. Scale, alpha and active flags are read where the mark itself matters.
 */
using Tembra.Games.Assessment.Game036;
using Tembra.Games.Assessment.Game1003;
using Tembra.Games.Challenge.Game028;
using Tembra.Games.Challenge.Game423;
using Tembra.Games.Guided.Game339;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>What has been chosen is marked, and can be chosen no longer.</summary>
public sealed class MarkTests
{
    [Fact]
    public void Changing_ones_mind_at_once_leaves_only_the_second_sticker_selected()
    {
        using var tester = new Playtester("EE_Game_036");
        var game = (EE_Game_036ChallengeController)tester.Game;
        tester.PlayToTurn(1);
        var (first, second) = (tester.Options(right: false)[0], tester.Options(right: true)[0]);

        tester.Host.Tap(first);
        tester.Host.Tap(second);
        // The second tap follows with no run in between; this second then lets both scales settle,
        // at 1 for the dropped sticker and 1.2 for the selected one.
        tester.Host.Run(1);
        Assert.Equal((Vector2.One, new Vector2(1.2f)), (first.Scale, second.Scale));
        tester.Host.Tap(game.whitePage);

        Assert.Equal("1:1", tester.AnswersByRound);
    }

    [Fact]
    public void A_wrong_item_among_three_marks_fails_wherever_it_lies()
    {
        using var tester = new Playtester("EE_Game_1003");
        tester.PlayToTurn(1);
        var flow = World.Find<EE_Game_003_IntroFlowManager>()!;
        var right = flow.Options.Except(flow.ObjectColliderOff).ToArray();

        // The wrong item comes after two right ones, so a check that looked only at the first
        // marks would let it pass.
        tester.TapInTurn(flow.GreenCheckButton, right[0], right[1], flow.ObjectColliderOff[^1], flow.GreenCheckButton);
        tester.SitOutRound();

        Assert.Equal(("1:0", "1:Failed"), (tester.AnswersByRound, tester.StatusesByRound));
    }

    [Theory, InlineData(true), InlineData(false)]
    public void A_star_too_few_or_too_many_makes_the_answer_wrong(bool isTakenOff)
    {
        using var tester = new Playtester("EE_Game_003");
        tester.PlayToTurn(1);
        var right = tester.Options(right: true);

        // All right options are tapped first. Tapping right[0] again takes it off, which leaves
        // one too few, while a wrong option makes one too many; both must give the same record.
        var last = isTakenOff ? right[0] : tester.Options(right: false)[^1];
        tester.TapInTurn([.. right, last, tester.Game.OptionObject(0)]);
        tester.SitOutRound();

        Assert.Equal(["0", "2"], tester.Game.gameProgressData.queAnsData.Single().Values);
    }

    [Fact]
    public void A_wrong_picture_spoils_a_selection_wherever_it_lies_and_empty_boards_cannot_be_handed_in()
    {
        using var tester = new Playtester("Game_028");
        tester.PlayToTurn(2);
        var game = World.Find<Game_028_OverrideScript>()!;
        var pictures = game.opp1_List;
        // True sorts before false here, so a wrong picture among the first five is tapped after
        // the right ones.
        pictures.Sort((a, b) => b.is_Correct.CompareTo(a.is_Correct));
        pictures.Take(5).ToList().ForEach(picture => tester.Tap(picture.option_Sprite.Owner));

        tester.Tap(game.checkBoard);
        tester.AwaitTurn();
        tester.Tap(game.checkBoard);
        Assert.Equal("0:2 1:1", tester.Answers);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 30);
        tester.PlayToTurn(6);
        // Nothing has been selected in this turn, so the tap on the board must leave the record as
        // it was.
        var before = tester.Answers;
        tester.Tap(game.checkBoard);
        Assert.Equal(before, tester.Answers);
    }

    [Fact]
    public void The_whiteboard_takes_only_a_selected_pot_and_a_hand_points_the_way_there()
    {
        using var tester = new Playtester("Game_423");
        tester.PlayToTurn(1);
        var game = (Game_423_ChallengeController)tester.Game;
        var wrong = tester.OptionsThatAre(right: false)[0];
        // With no pot selected this tap must do nothing. The wrong pot then replaces the right
        // one, so it alone is enlarged when the board is tapped again.
        tester.Tap(game.whiteBoard);
        tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        tester.Tap(game.OptionObject(wrong));
        tester.Host.Run(3);
        Assert.Equal(("", 1), (tester.Answers, game.PinkHand.Picture().Alpha));
        Assert.Equal([game.OptionObject(wrong)], tester.Course.Answers.Where(pot => pot.Scale.X > 1));

        tester.Tap(game.whiteBoard);
        tester.AwaitTurn();
        // A further tap must not hand the pot in twice: with wrong = 2 the record stays "0:3".
        tester.Tap(game.whiteBoard);
        Assert.Equal(($"0:{wrong + 1}", 0), (tester.Answers, game.PinkHand.Picture().Alpha));
    }

    [Fact]
    public void The_starting_number_loses_its_mark_with_its_round()
    {
        using var tester = new Playtester("GP_Game_339");
        tester.PlayToTurn(round: 2);
        var mark = tester.Game.OptionObject(GP_Game_339_ChallengeController.MarkedOption).Children[1];
        Assert.True(mark.Active);

        tester.PlayToTurn(round: 3);
        Assert.False(mark.Active);
    }
}
