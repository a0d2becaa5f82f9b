/*
 * Plays single scenes through a Playtester and checks the rules that set each one apart, such as
 * rounds that end by themselves, taps that must not count twice and buttons that wait. A test
 * brings its own tester to a numbered turn or a condition, then acts through Tap and Drag or lets
 * time pass through Host. Results are read from Answers, where an entry starts with 1 for right
 * and 0 for wrong, from Record, or from the scene's objects. The tests share no state, and using
 * disposes the tester when a test ends.
 */
using Tembra.Games.Challenge.Game002;
using Tembra.Games.Challenge.Game011;
using Tembra.Games.Challenge.Game014;
using Tembra.Games.Challenge.Game017;
using Tembra.Games.Challenge.Game019;
using Tembra.Games.Challenge.Game028;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class EarlyGameTests
{
    [Theory]
    [InlineData("Game_004")]
    [InlineData("Game_035")]
    [InlineData("Game_048")]
    public void A_challenge_that_completes_itself_costs_only_that_challenge(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        // Calls the skip directly, so the round closes without three mistakes being made first.
        tester.Game.SkipAfter3WrongAns();
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 30);

        // PlayToEnd plays the remaining rounds, so the 20% missing from the score is what the
        // skipped round cost.
        var record = tester.PlayToEnd().Record;
        Assert.Equal(("80%", "AutoComplete"), (record.percentage, record.oppProgress[0].ChallengeStatus));
    }

    [Theory]
    [InlineData("Game_002")]
    [InlineData("Game_009")]
    [InlineData("Game_023")]
    [InlineData("Game_048")]
    public void An_encore_that_the_child_only_watches_ends_by_itself(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.IsEnding);
        // From here there is no input, only passing time, so the encore has to reach its end
        // unaided.
        tester.Host.RunUntil(() => tester.IsOver, within: 90);

        Assert.Equal("100%", tester.Record.percentage);
    }

    [Fact]
    public void Letting_go_over_nothing_three_times_ends_a_packing_challenge()
    {
        using var tester = new Playtester("Game_004");
        tester.PlayToTurn(1);
        // The drop point lies on no target. The expected ":" is one entry with both sides empty:
        // the misses write no answers, and only the end of the round leaves a record.
        for (var misses = 0; misses < 3; misses++)
            tester.Drag(0, new Vector2(-4, -1.2f));
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 5);

        Assert.Equal(":", tester.Answers);
    }

    [Fact]
    public void The_second_picture_is_wrong_on_its_own_target_until_the_first_is_down()
    {
        using var tester = new Playtester("Game_035");
        var first = tester.PlayToTurn(1).Right;
        var ownTarget = tester.Game.Options[1].targetObjData[0].targetObject!.Position;

        // The same drop is made twice. It gives 0:2 while the first picture is still missing, and
        // 1:2 once the first has been placed with 1:1.
        tester.Drag(1, ownTarget);
        tester.AwaitTurn();
        tester.Drag(first.Thing, first.Way!()[0]);
        tester.Drag(1, ownTarget);

        Assert.Equal("0:2 1:1 1:2", tester.Answers);
    }

    [Fact]
    public void The_done_button_comes_after_the_third_rhyme_and_passes_the_game()
    {
        using var tester = new Playtester("Game_011");
        tester.PlayToTurn(1);
        var game = (Game11_OverrideScript)tester.Game;
        // Rhyme 1 is tapped twice on purpose. At the start of the fourth pass three taps have been
        // made but only two different rhymes found, so the button must still be inactive.
        foreach (var rhyme in (int[])[0, 1, 1, 2])
        {
            Assert.False(game.pulsatingBtn.Active);
            tester.Tap(game.OptionObject(rhyme));
            tester.AwaitTurn();
        }
        tester.Tap(game.pulsatingBtn);

        Assert.Equal(("100%", "Passed"), (tester.Record.percentage, tester.Record.gameStatus));
    }

    [Fact]
    public void A_firework_that_was_passed_up_cannot_skip_the_next_question()
    {
        using var tester = new Playtester("Game_014");
        var game = (Game_014OverrideScript)tester.Game;
        tester.Tap(tester.PlayToTurn(1).Right.Thing);
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 30);

        // Round 2 is already open when this late call arrives. The time run afterwards lets a skip
        // show itself before the round number is read.
        game.SpecialAnsGiven();
        tester.Host.Run(5);

        Assert.Equal(2, game.ChallengeId);
    }

    [Fact]
    public void Foods_keep_their_distance_however_often_the_belt_stops()
    {
        using var tester = new Playtester("Game_017");
        var belt = World.Find<Game_017_FoodController>()!;
        tester.Host.Run(1.9);
        for (var stops = 0; stops < 7; stops++)
        {
            belt.StartConveyor();
            tester.Host.Run(0.8);
            belt.StopConveyor();
            tester.Host.Run(1.2);
        }

        // Keeps the foods that are on the move, in list order, since the distance is measured
        // between neighbours in that list.
        float[] riding =
        [
            .. belt
                .foodItems.Where(food => food.Require<Game_017TranslateObject>().readyToMove)
                .Select(food => food.Position.X),
        ];
        // Assert.All passes on an empty sequence, so without this check a belt with no foods or
        // one food would satisfy the distance rule.
        Assert.True(riding.Length > 4);
        // Positions such as 10, 4 and -2 give the pairs 6 and 6; a drift of up to 0.2 is accepted.
        Assert.All(riding.Zip(riding.Skip(1)), pair => Assert.Equal(6, pair.First - pair.Second, 0.2));
    }

    [Fact]
    public void A_wrong_picture_spoils_a_selection_wherever_it_lies_and_empty_boards_cannot_be_handed_in()
    {
        using var tester = new Playtester("Game_028");
        tester.PlayToTurn(2);
        var game = World.Find<Game_028_OverrideScript>()!;
        var pictures = game.opp1_List;
        // Comparing b with a puts the correct pictures first, so among the five tapped below a
        // wrong one comes last.
        pictures.Sort((a, b) => b.is_Correct.CompareTo(a.is_Correct));
        pictures.Take(5).ToList().ForEach(picture => tester.Tap(picture.option_Sprite.Owner));

        tester.Tap(game.checkBoard);
        tester.AwaitTurn();
        // Nothing is tapped between the two presses, yet the verdict turns from 0 to 1, so the
        // first press must have removed the wrong picture from the selection.
        tester.Tap(game.checkBoard);
        Assert.Equal("0:2 1:1", tester.Answers);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 30);
        tester.PlayToTurn(6);
        var before = tester.Answers;
        tester.Tap(game.checkBoard);
        Assert.Equal(before, tester.Answers);
    }

    [Fact]
    public void A_photo_that_is_opened_twice_counts_once_and_blocks_the_done_button_meanwhile()
    {
        using var tester = new Playtester("Game_002");
        var album = World.Find<Game02EndGameFlowManager>()!;
        tester.PlayUntil(() => album.endGameIntroCompleted);
        for (var looks = 0; looks < 2; looks++)
        {
            tester.Tap(album.interactableObject[0]);
            tester.Host.RunUntil(() => album.isOverlayActive, within: 15);
            // Pressed while the photo is open, where it must do nothing; the next tap closes the
            // photo.
            tester.Tap(album.pulsatingButton.Owner);
            tester.Tap(album.overlayObj);
        }
        Assert.Equal((1, false), (album.totalTouchedObj, album.isGameEnd));

        tester.Tap(album.pulsatingButton.Owner);
        Assert.True(album.isGameEnd);
    }

    [Fact]
    public void A_pushed_ball_jumps_and_stays_in_the_room()
    {
        using var tester = new Playtester("Game_019");
        tester.PlayToTurn(3);
        tester.Host.Run(4);
        var ball = World.Find<FreeFlowBalls_EndGame_019>()!.Owner;
        var resting = ball.Position.Y;

        tester.Tap(ball);
        Assert.True(ball.Position.Y > resting + 1);

        // Unhindered, this speed would carry the ball 75 units to the left in the time run below.
        ball.Require<RigidBody>().Velocity = new Vector2(-25, 0);
        tester.Host.Run(3);
        Assert.True(Screen.Bounds.Contains(ball.Position));
    }
}
