/*
 * Plays games up to their closing sequence and checks what happens there with taps, with late or
 * repeated taps, and with none. The usual path is PlayUntil with IsEnding, perhaps a few actions,
 * and then RunUntil with a limit in simulated seconds, which fails the test if the condition does
 * not come true. A percentage that is no longer empty serves as the sign that a game has finished
 * and written its result. Controllers and scene objects are looked up through World after the
 * Playtester has opened the scene.
 */
using Tembra.Games.Assessment.Game1002;
using Tembra.Games.Challenge.Game002;
using Tembra.Games.Challenge.Game019;
using Tembra.Games.Challenge.Game051;
using Tembra.Games.Challenge.Game053;
using Tembra.Games.Challenge.Game297;
using Tembra.Games.Challenge.Game391;
using Tembra.Games.Challenge.Game448;
using Tembra.Games.Challenge.Game607;
using Tembra.Games.Challenge.Game609;
using Tembra.Games.Challenge.Game629;
using Tembra.Games.Drawing.Painting.Studio;
using Tembra.Games.Guided.Game162;
using Tembra.Games.Sets.Treasure;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>What a game ends with goes on by taps, and at last by itself.</summary>
public sealed class FinaleTests
{
    [Fact]
    public void The_chest_opens_by_itself()
    {
        using var tester = new Playtester("EE_Game_039");
        var record = tester.Game.gameProgressData;
        tester.PlayUntil(() => tester.IsEnding);

        tester.Host.RunUntil(() => record.percentage != "", within: 20);

        Assert.Equal("100%", record.percentage);
    }

    [Theory]
    [InlineData("GP_Game_075", "rope", false)]
    [InlineData("GP_Game_418", "rope", false)]
    [InlineData("GP_Game_542", "rope", true)]
    [InlineData("GP_Game_395", "park table 820x120", false)]
    [InlineData("GP_Game_495", "kitchen table 820x120", true)]
    [InlineData("Game_538", "branch", true)]
    public void What_held_the_answers_stays_only_if_something_is_left_on_it(string scene, string support, bool stays)
    {
        using var tester = new Playtester(scene);
        var record = tester.Game.gameProgressData;
        tester.PlayUntil(() => tester.IsEnding);
        // The support must be visible when the ending begins, or the cases that expect it to go
        // would pass without anything having happened.
        Assert.True(IsSeen());

        tester.Host.RunUntil(() => record.percentage != "", within: 20);

        Assert.Equal(stays, IsSeen());

        // Both opacities are multiplied, so a picture counts as gone when either it or what it
        // hangs on has faded to zero.
        bool IsSeen() =>
            World
                .FindAll<SpriteRenderer>()
                .Exists(picture => picture.Sprite?.Name == support && picture.Owner.WorldOpacity * picture.Alpha > 0);
    }

    [Theory, InlineData("GP_Game_610", "Reunion", 3), InlineData("Game_382", "Exhibition", 5)]
    public void What_was_learned_is_there_before_all_cheer(string scene, string row, int count)
    {
        using var tester = new Playtester(scene);

        // The confetti marks the start of the cheering, so the row has to be complete by the time
        // it is first found.
        tester.PlayUntil(() => World.FindByName(Fx.ConfettiRain.Name) is not null);

        Assert.Equal(count, World.FindByName(row)!.GetAllInChildren<SpriteRenderer>().Count);
    }

    [Theory, InlineData("Game_378", 10), InlineData("Game_336", 15), InlineData("GP_Game_179", 4)]
    public void Numbers_come_back_one_by_one_in_their_order_once_the_visitor_has_landed(string scene, int count)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.IsEnding);
        var visitor = World.FindByName("Guest");
        List<SceneObject> seen = [];
        // Stepping frame by frame catches the moment each number appears; checking only at the end
        // would lose the order.
        while (seen.Count < count)
        {
            tester.Host.Step();
            var come = World
                .FindAll<SpriteRenderer>()
                .ConvertAll(picture => picture.Owner)
                .FindAll(thing => thing.Parent?.Name is "Reunion" or "Exhibition" && !seen.Contains(thing));
            // Two newcomers in one frame would have no order between them, so none or one is
            // allowed.
            Assert.InRange(come.Count, 0, 1);
            // An offset under 0.2 counts as landed. Scenes without a visitor skip this condition.
            Assert.True(come.Count == 0 || visitor is null || visitor.Pose.Offset.Length() < 0.2f);
            seen.AddRange(come);
        }

        // The order is that of reading: higher rows first, and from left to right within a row.
        // Things at (-1, 1), (1, 1) and (-1, 0) have to come in just that order.
        Assert.Equal(
            seen.OrderByDescending(thing => thing.LocalPosition.Y).ThenBy(thing => thing.LocalPosition.X),
            seen
        );
    }

    [Fact]
    public void Each_thing_comes_back_together_with_its_shape()
    {
        using var tester = new Playtester("GP_Game_499");
        tester.PlayUntil(() => tester.IsEnding);

        for (var count = 1; count <= 5; count++)
        {
            // The wait ends on the frame in which the first row reaches the count, and the second
            // row must have as many on that same frame.
            tester.Host.RunUntil(() => CountIn("Reunion") == count, within: 3);
            Assert.Equal(count, CountIn("Exhibition"));
        }

        static int CountIn(string row) => World.FindByName(row)!.GetAllInChildren<SpriteRenderer>().Count;
    }

    [Fact]
    public void The_host_looks_at_one_drawing_after_another_and_then_cheers()
    {
        using var tester = new Playtester("Game_637");
        tester.PlayUntil(() => tester.IsEnding);
        var host = World.Find<HostController>()!.Owner;
        // The parent of the mouth moves with the gaze, so its local height is read as the
        // direction the host looks in.
        var face = host.Require<Rig>().Mouth.Owner.Parent!;
        List<float> gaze = [];

        foreach (var drawing in World.Find<OpportunityDrawingManager>()!.oppWiseDrawingResult)
        {
            // Each drawing has 0.8 seconds to appear, and another 0.4 pass before the gaze is
            // read, so that the face has had time to turn.
            tester.Host.RunUntil(() => drawing.Owner.IsActive, within: 0.8);
            tester.Host.Run(0.4);
            gaze.Add(face.LocalPosition.Y);
        }

        // Each hangs lower than the last one, or farther away.
        Assert.Equal(gaze.Distinct().OrderDescending(), gaze);
        // Even the last and lowest look stays above zero, and the cheer must not have begun while
        // drawings are still being looked at.
        Assert.True(gaze[^1] > 0);
        Assert.NotEqual(Gestures.Cheer, host.Require<Animator>().CurrentState);
        tester.Host.RunUntil(() => host.Require<Animator>().CurrentState == Gestures.Cheer, within: 0.8);
    }

    [Fact]
    public void The_ball_of_the_ending_sends_the_bear_into_the_air()
    {
        using var tester = new Playtester("EE_Game_1002");
        var bear = World.Find<EEGame002_BallEndGameBehaviour>()!.Owner;
        var floor = bear.Position.Y;
        tester.PlayUntil(() => tester.IsEnding);
        // The bear must still stand on its floor here, so the rise below belongs to the ending and
        // not to the rounds before it.
        Assert.Equal(floor, bear.Position.Y);

        tester.Host.RunUntil(() => bear.Position.Y > floor + 0.7f, within: 4);
    }

    /// <summary>
    /// Fourteen bites leave one short, so the full twenty seconds have to pass; the fifteenth ends
    /// the feeding at once.
    /// </summary>
    [Theory, InlineData(14, 20), InlineData(15, 0)]
    public void The_cookies_are_left_after_fifteen_bites_or_twenty_seconds(int bites, double seconds)
    {
        using var tester = Playing.At("Game_609", round: 5, out Game_609_Challenge_Controller game);
        tester.PlayUntil(() => tester.IsEnding && tester.OpenTurn is not null);
        foreach (var turn in World.Find<AnswerKey>()!.Ending.Take(bites))
            tester.Host.Tap(turn.Right.Thing);
        // The clock is read right after the last bite, so only the waiting that follows is
        // measured.
        var (fed, timeline) = (Clock.Time, game.timeLineControllerInstance.playableDirector);

        // The timeline counts as arrived within one second of AfterCookiesTime, since a frame need
        // not hit that time exactly.
        tester.Host.RunUntil(() => Math.Abs(timeline.Time - Game_609_Challenge_Controller.AfterCookiesTime) < 1, 30);

        // For fourteen bites this allows 14.5 to 20.1 seconds. For fifteen only the upper bound of
        // 0.1 matters, as no time below zero can pass.
        Assert.InRange(Clock.Time - fed, seconds - 5.5, seconds + 0.1);
    }

    [Fact]
    public void A_stone_tapped_while_the_child_is_asked_again_counts_and_the_last_one_ends_the_game()
    {
        using var tester = new Playtester("Game_448");
        tester.PlayUntil(() => tester.IsEnding);
        var hunt = World.Find<G_44_EndGameFlowManager>()!;
        var timeline = tester.Game.timeLineControllerInstance;
        tester.Host.RunUntil(() => hunt.hasEndGameStarted, within: 20);
        // The hunt has started but its timeline is moving again, which is the phase of the
        // repeated request in which the taps below have to count.
        tester.Host.RunUntil(() => !timeline.isTimelinePaused, within: 12);

        foreach (var stone in hunt.endGameObjs)
            tester.Tap(stone);

        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 10);
        Assert.Equal("100%", tester.Record.percentage);
    }

    [Fact]
    public void Free_pieces_stay_where_they_are_put_with_the_latest_on_top_until_time_is_up()
    {
        using var tester = new Playtester("Game_607");
        var game = (Override_Game_607_ChallengeController)tester.Game;
        tester.PlayUntil(() => game.EndGameStarted);
        var pieces = World.FindAll<Game_607_EndOptionInteraction>().ConvertAll(piece => piece.Owner);

        // Both pieces are put on the same spot, so the sorting order alone decides which of them
        // is seen on top.
        tester.Drag(pieces[1], Vector2.UnitY);
        tester.Drag(pieces[0], Vector2.UnitY);

        // pieces[0] was dropped last and gets 32, one above the 31 of the piece dropped before it.
        Assert.Equal([32, 31], pieces[..2].Select(piece => piece.Require<SortingGroup>().Order));
        Assert.True(Vector2.Distance(pieces[0].Position, Vector2.UnitY) < 0.1f);
        tester.KeepOpen();
        tester.Host.RunUntil(() => tester.IsOver, 150);
        Assert.Equal("100%", tester.Record.percentage);
    }

    [Theory]
    [InlineData("Game_560")]
    [InlineData("Game_601")]
    [InlineData("Game_603")]
    [InlineData("Game_618")]
    [InlineData("Game_635")]
    public void An_ending_that_the_child_only_watches_finishes_by_itself(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.IsEnding);

        // Nothing is tapped from here on, so reaching the end within 90 seconds is the work of the
        // ending alone.
        tester.Host.RunUntil(() => tester.IsOver, 90);

        Assert.Equal("100%", tester.Record.percentage);
    }

    [Theory]
    [InlineData("Game_603")]
    [InlineData("Game_633")]
    public void A_child_who_takes_her_time_in_the_ending_does_all_of_it_herself(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.IsEnding && tester.OpenTurn is not null);

        foreach (var turn in World.Find<AnswerKey>()!.Ending)
        {
            // Seven idle seconds come before every step. The turn must still be open afterwards,
            // which shows that the ending has not done the step for her.
            tester.Host.Run(7);
            Assert.True(turn.When!());
            tester.Perform(turn.Right);
        }
    }

    [Fact]
    public void A_child_who_leaves_the_balls_lying_is_asked_once_more()
    {
        using var tester = new Playtester("Game_560");
        tester.PlayUntil(() => tester.IsEnding && tester.OpenTurn is not null);
        List<string> heard = [];
        // Only voice clips are noted by name; for other sounds an empty list is added. The handler
        // is attached once the first turn is open, so what was said before that is not counted.
        AudioMixer.Current.Started += (_, clip) => heard.AddRange(clip is VoiceClip ? [clip.Name] : []);

        tester.Host.RunUntil(() => tester.IsOver, 90);

        // The request must be heard exactly once in the whole wait: neither left out nor said
        // again and again.
        Assert.Single(heard, "Tap each ball to kick it into the goal!");
    }

    [Fact]
    public void The_ending_goes_on_by_itself_when_only_the_host_is_tapped()
    {
        using var tester = new Playtester("Game_391");
        var game = (Game_391ChallengeController)tester.Game;
        tester.PlayUntil(() => game.waitfortouch);

        tester.Tap(game.host);

        // The limit follows the game's own waiting time, so it stays valid when that value is
        // changed.
        tester.Host.RunUntil(() => game.hostHelper.Active, within: 3 * game.endGameWaitTime);
    }

    [Fact]
    public void A_stone_tapped_after_time_is_up_does_not_keep_the_game_from_ending()
    {
        using var tester = new Playtester("Game_448");
        tester.PlayUntil(() => tester.IsEnding);
        var hunt = World.Find<G_44_EndGameFlowManager>()!;
        // Without a tap the hunt runs out of time first, so the tap below reaches a game that has
        // already been decided.
        tester.Host.RunUntil(() => hunt.hasGameEnded, within: 40);

        tester.Tap(hunt.endGameObjs[0]);
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 15);

        Assert.Equal("100%", tester.Record.percentage);
    }

    [Theory]
    [InlineData("Game_051")]
    [InlineData("Game_053")]
    [InlineData("Game_086")]
    [InlineData("Game_118")]
    public void An_ending_that_waits_for_the_child_plays_itself_out_in_time(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.IsEnding);

        // The child does nothing here, and 60 seconds are enough for each of these endings to
        // reach its result.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 60);

        Assert.Equal("100%", tester.Record.percentage);
    }

    [Fact]
    public void A_bee_tapped_twice_takes_one_step_and_a_held_vehicle_holds_the_ending_up()
    {
        // The first game is disposed before the second one is opened, so the lookups below find
        // the objects of one scene at a time.
        using (var bees = new Playtester("Game_051"))
        {
            bees.PlayUntil(() => bees.IsEnding && bees.OpenTurn is not null);
            var finale = World.Find<Game_051_EndGameManager>()!;
            // The first bee is tapped as often as there are bees. If each tap counted as a step,
            // the ending would be through and no longer waiting.
            for (var tap = 0; tap < finale.endGameObj.Length; tap++)
                finale.endGameObj[0].Require<Tappable>().Tap();
            bees.Host.Run(4);
            Assert.True(finale.WaitsForChild && bees.Record.percentage == "");
        }

        using var town = new Playtester("Game_053");
        town.PlayUntil(() => town.IsEnding && town.OpenTurn is not null);
        var parking = World.Find<Game_053_EndGameManager>()!;
        // The pointer works in stage coordinates, while the vehicle's position is given in world
        // coordinates.
        var grip = Camera.WorldToStage(parking.endGameObjects[1].Position);
        town.Host.Loop.Input.PointerDown(grip);
        // The pointer moves but is not lifted, so the vehicle stays in the hand for the 45 seconds
        // below.
        town.Host.Loop.Input.PointerMove(grip - 100 * Vector2.UnitY);
        town.KeepOpen();
        town.Host.Run(45);
        Assert.DoesNotContain(true, parking.successfullyDraggedEndGameObjID);
        Assert.Equal("", town.Record.percentage);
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
        tester.Host.RunUntil(() => tester.IsOver, within: 90);

        Assert.Equal("100%", tester.Record.percentage);
    }

    [Fact]
    public void A_photo_that_is_opened_twice_counts_once_and_blocks_the_done_button_meanwhile()
    {
        using var tester = new Playtester("Game_002");
        var album = World.Find<Game02EndGameFlowManager>()!;
        tester.PlayUntil(() => album.endGameIntroCompleted);
        for (var looks = 0; looks < 2; looks++)
        {
            // The same photo is opened both times. The done button is tapped while the overlay is
            // up and must do nothing; the tap on the overlay then closes it.
            tester.Tap(album.interactableObject[0]);
            tester.Host.RunUntil(() => album.isOverlayActive, within: 15);
            tester.Tap(album.pulsatingButton.Owner);
            tester.Tap(album.overlayObj);
        }
        Assert.Equal((1, false), (album.totalTouchedObj, album.isGameEnd));

        // With the overlay closed, the same button that was blocked before now ends the game.
        tester.Tap(album.pulsatingButton.Owner);
        Assert.True(album.isGameEnd);
    }

    [Fact]
    public void Balls_that_were_earned_do_not_lie_beside_the_dots_of_the_next_question()
    {
        using var tester = new Playtester("Game_019");
        for (var round = 1; round <= tester.Game.challengeInfoHolder.Count; round++)
        {
            tester.PlayToTurn(round);
            // More than one ball at the start of a round would mean that earned ones had been left
            // lying from an earlier round.
            Assert.Single(World.FindAll<FreeFlowBalls_EndGame_019>());
        }
    }

    [Fact]
    public void A_pushed_ball_jumps_and_stays_in_the_room()
    {
        using var tester = new Playtester("Game_019");
        tester.PlayToTurn(3);
        // Four seconds let the ball come to rest; a height read while it still moved would make
        // the comparison after the tap meaningless.
        tester.Host.Run(4);
        var ball = World.Find<FreeFlowBalls_EndGame_019>()!.Owner;
        var resting = ball.Position.Y;

        tester.Tap(ball);
        Assert.True(ball.Position.Y > resting + 1);

        // A hard push to the left tests the walls: three seconds later the ball still has to lie
        // within the screen.
        ball.Require<RigidBody>().Velocity = new Vector2(-25, 0);
        tester.Host.Run(3);
        Assert.True(Screen.Bounds.Contains(ball.Position));
    }

    [Fact]
    public void The_chest_throws_thirty_coins_into_the_air_which_are_soon_gone()
    {
        using var tester = new Playtester("Game_183");
        var fountain = ((Game_183_ChallengeController)tester.Game).endGameCoinTarget;
        tester.PlayUntil(() => fountain.Children.Count > 0);
        tester.Host.Run(0.6);
        // Coins are children of the target, so counting the children that are more than two units
        // above it gives those in the air.
        Assert.Equal(30, fountain.Children.Count(coin => coin.Position.Y > fountain.Position.Y + 2));
        tester.Host.Run(2.8);
        // This is 3.4 seconds after the first coin was seen, and the coins must have been removed,
        // not merely hidden.
        Assert.Empty(fountain.Children);
    }

    [Fact]
    public void Books_that_the_child_leaves_go_to_the_shelf_by_themselves()
    {
        using var tester = new Playtester("Game_629");
        tester.PlayUntil(() => tester.IsEnding);
        tester.Host.Run(1);
        var books = World.FindAll<Game_629_EndSequencePlay>();

        tester.Drag(books[0].Owner, books[0].shellObjects.Position);
        tester.Drag(books[1].Owner, new Vector2(4, -2));
        // The first book was dropped on its place and the second one beside the shelf, so just the
        // first may show as put away.
        Assert.Equal([books[0]], books.Where(book => book.shellObjects.Active));

        tester.Host.RunUntil(() => books.TrueForAll(book => book.shellObjects.Active), within: 25);
    }

    [Fact]
    public void The_snowman_dresses_himself_for_a_child_who_only_watches()
    {
        using var tester = new Playtester("Game_297");
        tester.PlayUntil(() => tester.IsEnding);
        // The controller is found even while its object is still switched off.
        var finale = World.Find<Game_297_End_Game_Controller>(includeInactive: true)!;
        tester.Host.RunUntil(() => finale.TotalObjTOuchCount == 1, within: 10);
        // The pieces go on in the order of the array: when one has been counted, the first shows
        // and the other three do not.
        Assert.Equal([true, false, false, false], finale.endGameObj.Select(piece => piece.Active));

        tester.Host.RunUntil(() => tester.Record.percentage == "100%", within: 45);
    }

    [Fact]
    public void The_end_game_puts_the_toys_away_for_a_child_who_stops_and_then_finishes()
    {
        using var tester = new Playtester("GP_Game_162");
        var manager = World.Find<Game162_EndGameManager>()!;
        tester.PlayUntil(() => manager.IsWaiting);
        var first = manager.endData[0];

        // The second of the possible targets is used, and the toy must be accepted there as well.
        tester.Pull(first.endObject, first.targetObject[1].Position);
        Assert.True(first.targetObjectToReplace.Active);

        // After one toy the child stops; 22 seconds later the game has to have put the rest away.
        tester.Host.Run(22);
        Assert.All(manager.endData, entry => Assert.True(entry.targetObjectToReplace.Active));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }
}
