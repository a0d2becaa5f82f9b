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

        tester.TapInTurn(flow.GreenCheckButton, right[0], right[1], flow.ObjectColliderOff[^1], flow.GreenCheckButton);
        tester.SitOutRound();

        Assert.Equal(("1:0", "1:Failed"), (tester.AnswersByRound, tester.StatusesByRound));
    }

    /// <param name="pause">Who takes her time takes one star off after the other.</param>
    [Theory]
    [InlineData(0.9, 3)]
    [InlineData(2, 0)]
    public void Who_counts_her_stars_with_a_finger_keeps_them(double pause, int left)
    {
        using var tester = new Playtester("EE_Game_1003");
        tester.PlayToTurn(1);
        var flow = World.Find<EE_Game_003_IntroFlowManager>()!;
        var right = flow.Options.Except(flow.ObjectColliderOff).ToArray();
        for (var time = 0; time < 2; time++)
            foreach (var item in right)
            {
                tester.Tap(item);
                tester.Host.Run(pause);
            }
        Assert.Equal(left, right.Count(item => item.Part(OptionPart.Mark).Active));
    }

    /// <summary>
    /// Three apples hang above three others. A ring may begin and end on a neighbour, and a line may graze one.
    /// </summary>
    [Theory]
    [InlineData("a wide ring", "....*.", 640, 315, 780, 438, 640, 580, 500, 438, 640, 315)]
    [InlineData("a line over all that are right", "*...**", 373, 226, 640, 438, 907, 438)]
    [InlineData("a line over two that are not", ".**...", 505, 226, 907, 226)]
    [InlineData("one that is pulled to the next", "......", 373, 226, 673, 226)]
    [InlineData("a line over a single one", ".*....", 640, 120, 640, 365)]
    [InlineData("a line below two", "....**", 560, 540, 990, 545)]
    [InlineData("a way to the basket", ".*....", 640, 226, 640, 670)]
    [InlineData("a row that is read", "......", 300, 226, 990, 226)]
    public void What_is_ringed_crossed_or_underlined_is_marked(string way, string marks, params int[] points)
    {
        using var tester = new Playtester("EE_Game_1003");
        tester.PlayToTurn(1);
        tester.Host.Stroke([.. points.Chunk(2).Select(point => new Vector2(point[0], point[1]))]);
        tester.Host.Run(0.5);
        var items = World.Find<EE_Game_003_IntroFlowManager>()!.Options;
        var stars = items.Select(item => item.Part(OptionPart.Mark).Active ? '*' : '.');
        Assert.Equal((way, marks), (way, string.Concat(stars)));
    }

    [Fact]
    public void Wrong_stars_may_be_taken_off_one_right_after_the_other()
    {
        using var tester = new Playtester("EE_Game_1003");
        tester.PlayToTurn(1);
        var flow = World.Find<EE_Game_003_IntroFlowManager>()!;
        var wrong = flow.ObjectColliderOff[..2];

        tester.TapInTurn([.. flow.Options.Except(flow.ObjectColliderOff), .. wrong]);
        tester.Host.Run(2);
        foreach (var item in wrong)
        {
            tester.Tap(item);
            tester.Host.Run(1);
        }
        tester.Tap(flow.GreenCheckButton);

        Assert.Equal("1:1", tester.AnswersByRound);
    }

    [Theory]
    [InlineData("1", "1", 0, 1, 2)]
    // Two too few, and one too many.
    [InlineData("0", "2", 0)]
    [InlineData("0", "2", 0, 1, 2, 3)]
    // She only points at some once more, or takes back one that was wrong.
    [InlineData("1", "1", 0, 1, 2, 1, 2)]
    [InlineData("1", "1", 0, 3, 1, 3, 2)]
    [InlineData("0", "2", 0, 1, 2, 2, 3)]
    public void Right_is_who_hands_in_a_star_on_each_one_and_on_nothing_else(
        string result,
        string answer,
        params int[] taps
    )
    {
        using var tester = new Playtester("EE_Game_003");
        tester.PlayToTurn(1);
        SceneObject[] items = [.. tester.Options(right: true), tester.Options(right: false)[^1]];

        // Who only tries the button has handed in nothing.
        tester.Tap(tester.Game.OptionObject(0));
        foreach (var tap in taps)
        {
            tester.Tap(items[tap]);
            tester.Host.Run(2);
        }
        tester.Tap(tester.Game.OptionObject(0));
        tester.SitOutRound();

        Assert.Equal([result, answer], tester.Game.gameProgressData.queAnsData.Single().Values);
    }

    [Fact]
    public void A_wrong_picture_spoils_a_selection_wherever_it_lies_and_empty_boards_cannot_be_handed_in()
    {
        using var tester = new Playtester("Game_028");
        tester.PlayToTurn(2);
        var game = World.Find<Game_028_OverrideScript>()!;
        var pictures = game.opp1_List;
        pictures.Sort((a, b) => b.is_Correct.CompareTo(a.is_Correct));
        pictures.Take(5).ToList().ForEach(picture => tester.Tap(picture.option_Sprite.Owner));

        tester.Tap(game.checkBoard);
        tester.AwaitTurn();
        tester.Tap(game.checkBoard);
        Assert.Equal("0:2 1:1", tester.Answers);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 30);
        tester.PlayToTurn(6);
        var before = tester.Answers;
        tester.Tap(game.checkBoard);
        Assert.Equal(before, tester.Answers);
    }

    /// <summary>Where one is wanted, and where there are two.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    public void What_is_alive_stays_marked_for_a_child_who_points_at_it_once_more(int round)
    {
        using var tester = new Playtester("Game_028");
        tester.PlayToTurn(round);
        var game = World.Find<Game_028_OverrideScript>()!;
        var living = game.Opportunities[round - 1].FindAll(picture => picture.is_Correct);

        foreach (var picture in living.Append(living[0]))
        {
            tester.Tap(picture.option_Sprite.Owner);
            tester.Host.Run(3);
        }
        Assert.All(living, picture => Assert.True(picture.is_Selected));
        tester.Tap(game.checkBoard);
        Assert.True(tester.Game.challengeCompleted);
    }

    [Fact]
    public void The_whiteboard_takes_only_a_selected_pot_and_a_hand_points_the_way_there()
    {
        using var tester = new Playtester("Game_423");
        tester.PlayToTurn(1);
        var game = (Game_423_ChallengeController)tester.Game;
        var wrong = tester.OptionsThatAre(right: false)[0];
        tester.Tap(game.whiteBoard);
        tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        tester.Tap(game.OptionObject(wrong));
        tester.Host.Run(3);
        Assert.Equal(("", 1), (tester.Answers, game.PinkHand.Picture().Alpha));
        Assert.Equal([game.OptionObject(wrong)], tester.Course.Answers.Where(pot => pot.Scale.X > 1));

        tester.Tap(game.whiteBoard);
        tester.AwaitTurn();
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
