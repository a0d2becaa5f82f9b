using Tembra.Games.Challenge.Game343;
using Tembra.Games.Challenge.Game420;
using Tembra.Games.Guided.Game624;
using Tembra.Games.Sets.Meetings;
using Tembra.Games.Sets.Treasure;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>What is asked for may be shown elsewhere: in a story, on a map, or on who holds it.</summary>
public sealed class PointingTests
{
    /// <param name="x">
    /// On the pond, on the group with six stars, on the animal that is second in line, on what kept the eggs whole, on the
    /// boot in a book, on the rabbit with the cake in another, on the star on a map, on the fruit basket, on the spines in
    /// the classroom, on the number on a ruler, on the sphere in a frame, where the ball has been found before, on the house
    /// in which a bear has his bed, on the hour on a clock, on the face of the boy who is asked about, on the second o in
    /// "octopus", whose first is missing, and on the water, where a fish lives.
    /// </param>
    [Theory]
    [InlineData("Game_500", 2, 3, -1.3f)]
    [InlineData("Game_555", 2, -3.4f, -1.9f)]
    [InlineData("Game_556", 1, -1.8f, 2)]
    [InlineData("Game_518", 2, 3.1f, -2)]
    [InlineData("Game_616", 2, -1, 1.1f)]
    [InlineData("Game_625", 2, 0.1f, 1.5f)]
    [InlineData("Game_385", 1, -1.2f, 0.9f)]
    [InlineData("GP_Game_121", 2, -2.9f, -2.6f)]
    [InlineData("GP_Game_165", 4, 5.6f, 0.5f)]
    [InlineData("GP_Game_380", 3, 2.4f, 2.2f)]
    [InlineData("Game_499", 5, 0, 2)]
    [InlineData("Game_325", 5, -6.6f, 1)]
    [InlineData("GP_Game_325", 5, -6.6f, 1)]
    [InlineData("GP_Game_235", 2, 0.87f, 0.55f)]
    [InlineData("GP_Game_508", 5, -0.7f, -3.1f)]
    [InlineData("EE_Game_1012", 5, -2.2f, 2.9f)]
    [InlineData("Game_409", 5, 0.2f, 1)]
    [InlineData("GP_Game_093", 3, 2.75f, 1.45f)]
    public void Who_points_at_the_answer_where_it_is_shown_has_given_it(string scene, int round, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var results = tester.Results;
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, y)));
        tester.Host.Run(6);
        Assert.Equal(results + "1", tester.Results);
    }

    /// <summary>In a book, or on the dog's home. The host would soon tell how he is carried there.</summary>
    [Theory]
    [InlineData("GP_Game_625", 2, 653, 262)]
    [InlineData("Game_500", 1, 400, 466)]
    public void Who_keeps_pointing_at_the_answer_where_it_is_shown_has_given_it(string scene, int round, int x, int y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        tester.Host.Loop.Input.PointerDown(new Vector2(x, y));
        tester.Host.Run(4);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>Where she found it, a letter has faded that she could tap before the questions.</summary>
    [Fact]
    public void Who_taps_on_where_the_answer_was_has_not_answered_the_next_question()
    {
        using var tester = new Playtester("GP_Game_353");
        var place = Camera.WorldToStage(tester.PlayToTurn(2).Right.Grip);
        for (var touch = 0; touch < 3; touch++)
        {
            tester.Host.TapAt(place);
            tester.Host.Run(0.4);
        }
        tester.PlayToTurn(3);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>
    /// "Three", says the short hand of a clock, and "o'clock" the long one. Or she points at the same spot again and again, and
    /// waits for something to happen.
    /// </summary>
    [Theory]
    [InlineData("Game_569", 1, 730, 176, 640, 90)]
    [InlineData("GP_Game_121", 2, 408, 640, 408, 640, 408, 640)]
    public void Who_points_more_than_once_at_what_tells_the_answer_has_given_it(
        string scene,
        int round,
        params int[] points
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        foreach (var point in points.Chunk(2))
        {
            tester.Host.TapAt(new(point[0], point[1]));
            tester.Host.Run(0.8);
        }
        tester.Host.Run(1.5);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>At first she only hears it again.</summary>
    [Fact]
    public void Who_points_on_at_the_line_of_a_story_that_tells_the_answer_has_given_it()
    {
        using var tester = new Playtester("Game_616");
        tester.PlayToTurn(5);
        var lines = World.Find<AnswerKey>()!.Rounds[^1].SkipLast(1).Select(turn => turn.Right).ToList();
        var before = tester.Results;
        foreach (var line in (Move[])[.. lines, lines[2], lines[2], lines[1]])
        {
            tester.Perform(line);
            tester.Host.Run(4);
            Assert.Equal(before, tester.Results);
        }
        tester.Perform(lines[1]);
        Assert.Equal(before + "1", tester.Results);
    }

    [Theory]
    [InlineData(2, "Who did Bear meet?", 425, 210)]
    [InlineData(3, "What did Frog bring?", 480, 160)]
    public void Who_has_looked_an_answer_up_is_asked_again_and_may_point_at_it_in_the_book(
        int round,
        string question,
        float x,
        float y
    )
    {
        using var tester = Playing.At("GP_Game_624", round, out Override_GP_Game_624_ChallengeController game);
        var before = tester.Results;
        foreach (var part in (SceneObject[])[round == 2 ? game.purpleBookSmall : game.redBookSmall, game.closedBookRef])
        {
            tester.Tap(part);
            tester.Host.Run(7);
        }
        tester.Host.TapAt(new(890, 323));
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        tester.Host.RunUntil(() => heard.Contains(question), within: 35);

        tester.Host.TapAt(new(x, y));
        tester.Host.Run(1);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Faster than the friend can tell of them.</summary>
    [Fact]
    public void Each_part_that_she_shows_on_the_duck_is_found()
    {
        using var tester = new Playtester("Game_420");
        tester.PlayToTurn(Game_420_ChallengeController.Labels);
        var before = tester.Results;
        foreach (var part in new Vector2[] { new(603, 180), new(661, 280), new(735, 275) })
            tester.Host.TapAt(part);
        tester.Host.Run(10);
        Assert.Equal(before + "111", tester.Results);
    }

    [Fact]
    public void Who_shows_a_part_of_the_duck_that_has_no_card_is_led_to_the_cards()
    {
        using var tester = new Playtester("Game_420");
        tester.PlayToTurn(Game_420_ChallengeController.Labels);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        var beak = new Vector2(540, 185);
        tester.Host.TapAt(beak);
        tester.Host.RunUntil(() => heard.Contains("Tap your answer."), within: 7);
    }

    [Fact]
    public void A_finger_that_slides_over_the_clouds_hears_each_of_their_letters()
    {
        using var tester = new Playtester("GP_Game_128");
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions, within: 20);
        var clouds = World.FindAll<MeetingPicture>().ConvertAll(picture => picture.Owner.Require<Collider>());
        tester.Host.Run(1);
        tester.Host.Drag(new Vector2(250, 255), new(1030, 255));
        tester.Host.Run(3);
        Assert.All(clouds, cloud => Assert.False(cloud.Enabled));
    }

    [Fact]
    public void Lines_of_a_story_that_she_touches_while_another_is_read_are_read_after_it()
    {
        using var tester = new Playtester("Game_616");
        tester.PlayToTurn(5);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        tester.Host.TapAt(new(802, 151));
        tester.Host.Run(0.5);
        tester.Host.Drag(new Vector2(802, 252), new(802, 353));
        tester.Host.RunUntil(() => heard.Contains("What did Fox see right after the deer?"), within: 10);
    }

    /// <param name="below">In pixels, from an answer to its foot, who holds it, or the peg above it.</param>
    [Theory]
    [InlineData("Game_010", 101)]
    [InlineData("Game_023", 155)]
    [InlineData("Game_355", 143)]
    [InlineData("Game_269", 200)]
    [InlineData("Game_508", 264)]
    [InlineData("Game_666", 102)]
    [InlineData("GP_Game_086", 125)]
    [InlineData("GP_Game_339", -73)]
    public void A_finger_may_go_along_those_who_hold_the_answers(string scene, float below)
    {
        using var tester = new Playtester(scene);
        var (turn, before) = (tester.PlayToTurn(2), tester.Results);
        foreach (var answer in (SceneObject[])[turn.Wrong!.Thing, turn.Right.Thing])
        {
            tester.Host.TapAt(Camera.WorldToStage(answer.Position) + new Vector2(0, below));
            tester.Host.Run(0.5);
        }
        tester.Host.Run(2);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <param name="y">On the face of the child who stands on the stage.</param>
    [Theory]
    [InlineData(-1.8f, "")]
    [InlineData(-2, "1")]
    [InlineData(-2.2f, "")]
    public void Who_is_asked_for_the_nose_may_show_it_on_the_child_but_no_other_part(float y, string results)
    {
        using var tester = new Playtester("Game_543");
        tester.PlayToTurn(1);
        tester.Host.TapAt(Camera.WorldToStage(new(6.6f, y)));
        tester.Host.Run(0.5);
        Assert.Equal(results, tester.Results);
    }

    [Fact]
    public void Who_touches_the_friends_while_a_book_tells_of_them_has_not_answered()
    {
        using var tester = new Playtester("Game_625");
        var friend = tester.PlayToTurn(1).Wrong!.Thing;
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(0, 3.5f)));
        tester.Host.Run(0.5);
        tester.Tap(friend);
        Assert.Equal("", tester.Results);

        tester.AwaitTurn();
        tester.Tap(friend);
        Assert.Equal("0", tester.Results);
    }

    [Fact]
    public void Who_strokes_the_monster_in_the_end_has_not_answered_once_more()
    {
        using var tester = new Playtester("Game_610");
        tester.PlayUntil(() => tester.IsEnding && tester.OpenTurn is not null);
        var before = tester.Answers;
        tester.Host.Drag(new Vector2(600, 440), new Vector2(680, 450));
        tester.Host.Run(1);
        Assert.Equal(before, tester.Answers);
    }

    [Fact]
    public void The_ring_on_which_a_hoop_floats_may_be_taken_for_it()
    {
        using var tester = new Playtester("Game_635");
        var move = tester.PlayToTurn(1).Right;
        tester.Pull(move.Thing, move.Onto!.Position - new Vector2(0, 2.5f));
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void What_she_has_sorted_may_be_tapped_for_the_answer()
    {
        using var tester = Playing.At("Game_343", round: 3, out Game343_ChallengeOverride game);
        tester.PlayUntil(() => game.draggedComplete);
        tester.AwaitTurn();
        var before = tester.Results;
        tester.Tap(game.LeftTargetObj[0]);
        tester.Tap(game.RightTargetObj[0]);
        tester.Host.Run(1);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <param name="x">Of another group, which she may be counting. It is not judged.</param>
    /// <param name="rightX">In a graph, or at a stall.</param>
    [Theory]
    [InlineData("GP_Game_518", 0, 3.4f, 0, 2.25f)]
    [InlineData("GP_Game_415", -2.5f, 2, 2.5f, 2)]
    public void The_group_that_is_asked_for_may_be_shown_in_the_story(
        string scene,
        float x,
        float y,
        float rightX,
        float rightY
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, y)));
        tester.Host.Run(2);
        Assert.Equal("", tester.Answers);

        tester.Host.TapAt(Camera.WorldToStage(new Vector2(rightX, rightY)));
        tester.Host.RunUntil(() => tester.Answers != "", within: 2);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Who_is_told_to_tap_the_star_may_tap_the_starfish()
    {
        using var tester = Playing.At("Game_183", round: 1, out Game_183_ChallengeController game);
        foreach (var hole in game.holes)
            tester.Drag(1, hole.Position);
        tester.Answer(Move.Tap(game.goldCheck.Owner));
        tester.Touch(game.OptionObject(1));
        tester.Host.Run(0.2);
        Assert.False(tester.Course.AwaitsAnswer);
    }

    /// <summary>There are four fish, and one strawberry above them.</summary>
    [Fact]
    public void All_in_a_row_may_be_shown_with_one_ring()
    {
        using var tester = new Playtester("GP_Game_061");
        tester.PlayToTurn(1);
        tester.Host.Stroke([
            new(210, 495),
            new(250, 430),
            new(690, 430),
            new(730, 495),
            new(690, 560),
            new(250, 560),
            new(215, 500),
        ]);
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 2, within: 10);
    }

    /// <summary>It holds the apples, of which there are more. She touches its handle, or draws a ring around all of it.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_basket_may_be_shown_by_its_handle_or_with_a_ring(bool isRinged)
    {
        using var tester = new Playtester("Game_343");
        tester.PlayToTurn(1);
        foreach (
            var (x, basket) in (ReadOnlySpan<(int, int)>)[(424, 424), (640, 424), (856, 424), (532, 864), (748, 864)]
        )
        {
            tester.Host.Drag(new Vector2(x, 192), new(basket, 440));
            tester.Host.Run(0.7);
        }
        tester.Host.Run(6);
        if (isRinged)
            tester.Host.Stroke([
                .. Enumerable
                    .Range(0, 25)
                    .Select(part => part * MathF.Tau / 24)
                    .Select(turn => new Vector2(424 + 185 * MathF.Sin(turn), 450 - 95 * MathF.Cos(turn))),
            ]);
        else
            tester.Host.TapAt(new(424, 267));
        tester.Host.Run(4);
        Assert.Equal("1", tester.Results);
    }
}
