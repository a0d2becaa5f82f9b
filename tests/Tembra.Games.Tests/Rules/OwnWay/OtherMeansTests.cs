/*
 * Plays whole game scenes without a screen and answers them by gestures other than the ones called
 * for: a pull instead of a tap, a tap instead of a pull, or another order. A test opens a scene
 * through a Playtester, plays on to the round it needs, makes its gesture, lets game time run and
 * then looks at the result string, at the scene or at what was last said. Results holds one digit
 * per counted answer, "1" for right and "0" for wrong, and what earlier rounds have left stays in
 * front. World, Camera and AudioMixer.Current are reached statically, so the tester must exist
 * before they are asked, and it is disposed when the test ends. Rounds count from 1 in PlayToTurn
 * but from 0 in AnswerKey.Rounds.
 */
using Tembra.Games.Assessment.Game033;
using Tembra.Games.Challenge.Game090;
using Tembra.Games.Challenge.Game118;
using Tembra.Games.Challenge.Game134;
using Tembra.Games.Challenge.Game384;
using Tembra.Games.Challenge.Game427;
using Tembra.Games.Challenge.Game428;
using Tembra.Games.Challenge.Game431;
using Tembra.Games.Challenge.Game612;
using Tembra.Games.Challenge.Game620;
using Tembra.Games.Guided.Game162;
using Tembra.Games.Guided.Game219;
using Tembra.Games.Sets.Chicks;
using Tembra.Games.Sets.Frogs;
using Tembra.Games.Sets.ShownAnswers;
using Tembra.Games.Sets.Solids;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>What is to be tapped may be carried, what is to be carried tapped, and in another order.</summary>
public sealed class OtherMeansTests
{
    [Fact]
    public void A_teddy_that_she_has_hidden_in_the_right_place_is_an_answer_once_she_points_at_him()
    {
        using var tester = new Playtester("Game_347");
        tester.PlayToTurn(1);
        var teddy = World.FindByName("teddy-bear")!;
        tester.Pull(teddy, new(-0.9f, -1.6f));
        tester.Host.Run(6);
        // Being in the right place counts for nothing yet, even after a wait. This makes sure that
        // the "1" below comes from the tap and not from the pull.
        Assert.Equal("", tester.Results);
        tester.Tap(teddy);
        tester.Host.Run(4);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void She_who_pulls_one_answer_after_another_is_not_told_to_tap()
    {
        using var tester = new Playtester("Game_399");
        tester.PlayToTurn(1);
        foreach (var answer in tester.Options(right: true))
        {
            // The next pull must wait until the game takes an answer again, or it could be lost
            // while the last one is still being dealt with.
            tester.AwaitTurn();
            tester.Pull(answer, new Vector2(-1.75f, 0.5f));
            tester.Host.Run(1);
            // Looked at after each pull, since a later clip would take the place of the reproach.
            // If nothing leads, the name is null, which differs from the text and passes as well.
            Assert.NotEqual(Patter.LetItGo.English, AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name);
        }
        Assert.Equal("111", tester.Results);
    }

    [Fact]
    public void Pictures_that_are_pulled_to_their_cards_one_right_after_the_other_are_all_matched()
    {
        using var tester = new Playtester("Game_576");
        tester.PlayToTurn(3);
        var before = tester.Results;
        // Index 2 is round 3, the one that PlayToTurn has just opened.
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[2])
        {
            // The stroke runs from Onto to Thing, which is the reverse of how a move is usually
            // made.
            tester.Host.Drag(
                Camera.WorldToStage(turn.Right.Onto!.Position),
                Camera.WorldToStage(turn.Right.Thing.Position)
            );
            // Far too short for the game to finish with one pair, and there is no AwaitTurn here
            // on purpose: the next pair has to be accepted while the last is still being handled.
            tester.Host.Run(0.3);
        }
        // All four matches may be counted late, so the digits are waited for. The first two rounds
        // may have left digits of their own, hence the prefix.
        tester.Host.RunUntil(() => tester.Results == before + "1111", within: 6);
    }

    /// <summary>The tree drops the acorn from which the next one sprouts. A grandpa never becomes a baby.</summary>
    [Theory]
    [InlineData(4, "1")]
    [InlineData(5, "0")]
    public void What_goes_round_may_be_put_in_order_from_anywhere(int round, string result)
    {
        using var tester = new Playtester("Game_180");
        tester.PlayToTurn(round);
        // The results are kept before anything is moved, so that just the digit of this round is
        // compared.
        var (before, moves) = (
            tester.Results,
            World.Find<AnswerKey>()!.Rounds[round - 1].ConvertAll(turn => turn.Right)
        );
        // Each piece goes one place further than the key says: piece 0 to the place of 1, piece 1
        // to that of 2, and piece 2, as (2 + 1) % 3 is 0, to that of 0. Their order round the ring
        // stays the same while the starting point shifts.
        for (var piece = 0; piece < 3; piece++)
            tester.Drag(moves[piece].Thing, moves[(piece + 1) % 3].Onto!.Position);
        // The fourth move is made just as the key has it, and the result is looked at after it.
        // The same shifted order is right in round 4 and wrong in round 5.
        tester.Perform(moves[3]);
        Assert.Equal(before + result, tester.Results);
    }

    [Theory]
    [InlineData(true, "1")]
    [InlineData(false, "")]
    public void Who_touches_all_plates_in_their_order_has_lined_them_up(bool isOrdered, string results)
    {
        using var tester = new Playtester("Game_254");
        tester.PlayToTurn(1);
        // Four plates and, as the fifth move, the thing that is touched after them.
        var moves = World.Find<AnswerKey>()!.Rounds[0].Take(5).Select(turn => turn.Right).ToArray();
        foreach (var plate in isOrdered ? moves[..4] : moves[..4].Reverse())
        {
            tester.Touch(plate.Thing);
            tester.Host.Run(0.5);
        }
        // The plates need time to line up before the fifth thing is touched, otherwise that touch
        // could come too early to count.
        tester.Host.Run(4);
        tester.Touch(moves[4].Thing);
        tester.Host.Run(1);
        // In the wrong order the plates give no digit at all, so the expected string is empty and
        // not "0".
        Assert.Equal(results, tester.Results);
    }

    /// <summary>She has done what was asked for, and need not know that somebody waits further on.</summary>
    [Fact]
    public void A_bus_that_has_passed_the_school_drives_on_to_its_stop()
    {
        using var tester = new Playtester("Game_931");
        // Way is a function that is called here for the points of the stroke, in world
        // coordinates.
        var way = tester.PlayToTurn(2).Right.Way!();
        // The stroke breaks off before the first point whose X is 1.2 or more, so the finger lets
        // go before the end of the way.
        tester.Host.Drag([.. way.TakeWhile(point => point.X < 1.2f).Select(point => Camera.WorldToStage(point))]);
        // Checked before any time runs: the first answer must count as soon as the stroke ends.
        Assert.Equal("1", tester.Results);
        // Nothing more is touched from here on, so the second digit can come only if the bus
        // drives the rest by itself.
        tester.Host.RunUntil(() => tester.Results == "11", within: 5);
    }

    [Fact]
    public void Who_has_found_one_of_two_stories_is_led_on_to_the_other()
    {
        using var tester = new Playtester("Game_624");
        tester.PlayToTurn(3);
        foreach (var story in (int[])[0, 1])
        {
            // Option 0 is tapped first and option 1 after a wait, which gives the host time to
            // lead on from the first story to the second.
            tester.Tap(tester.Game.OptionObject(story));
            tester.Host.Run(4);
        }
        Assert.Equal("111", tester.Results);
    }

    [Fact]
    public void A_thing_may_be_turned_by_taps_on_its_arrow()
    {
        using var tester = new Playtester("Game_431");
        var handle = tester.PlayToTurn(1).Right.Thing;
        // One more than it takes.
        for (var tap = 0; tap < 3; tap++)
        {
            // The position is read anew for each tap, since the arrow may have moved with the
            // thing that it turns.
            tester.Host.TapAt(Camera.WorldToStage(handle.Position));
            tester.Host.Run(1);
        }
        // The turning alone is not the answer. The drag has to count although one tap more than
        // needed came before it, so that tap must not have turned the thing too far.
        tester.Drag(0, tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
    }

    [Theory, InlineData("Game_174"), InlineData("Game_416")]
    public void A_wheel_that_is_to_be_tapped_may_be_swept_round_beyond_its_rim(string scene)
    {
        using var tester = new Playtester(scene);
        var wheel = tester.PlayToTurn(1).Right.Thing;
        // The stroke ends 4 to the right of the middle of the wheel and 1 above it, beyond the
        // rim.
        tester.Pull(wheel, wheel.Position + new Vector2(4, 1));
        // A collider that is switched off shows that the wheel has accepted the sweep. No time
        // runs in between, so this must happen during the stroke itself.
        Assert.False(wheel.Require<Collider>().Enabled);
    }

    [Theory, InlineData("Game_149"), InlineData("Game_174")]
    public void A_sweep_over_a_wheel_may_begin_beside_it(string scene)
    {
        using var tester = new Playtester(scene);
        var wheel = tester.PlayToTurn(2).Right.Thing;
        // Subtracting (2.2, -1.9) goes left and up: for a wheel at (0, 0) the stroke begins at
        // (-2.2, 1.9) and ends at (4, 1), so both ends lie beside the wheel and just the line
        // between them crosses it.
        var (from, to) = (wheel.Position - new Vector2(2.2f, -1.9f), wheel.Position + new Vector2(4, 1));
        tester.Host.Drag(Camera.WorldToStage(from), Camera.WorldToStage(to));
        Assert.False(wheel.Require<Collider>().Enabled);
    }

    /// <summary>She takes the page over to the left, or comes in over the lower edge.</summary>
    [Theory, InlineData(160, 0, -440, 0), InlineData(0, 206, 5, -4)]
    public void A_page_may_be_turned_by_a_stroke_that_begins_or_ends_beside_the_book(int x, int y, int toX, int toY)
    {
        using var tester = new Playtester("Game_356");
        var book = tester.PlayToTurn(2).Right.Thing;
        var middle = Camera.WorldToStage(book.Position);
        // The offsets are added after the conversion and so are in stage units, where Y grows
        // downwards. The first case goes from 160 right of the middle to 440 left of it, the
        // second from 206 below the middle to almost the middle itself.
        tester.Host.Drag(middle + new Vector2(x, y), middle + new Vector2(toX, toY));
        Assert.False(book.Require<Collider>().Enabled);
    }

    /// <summary>As the demonstration does once the answer has been given.</summary>
    [Fact]
    public void Who_brings_all_carrots_into_the_basket_is_asked_how_many_there_are()
    {
        using var tester = new Playtester("GP_Game_219");
        tester.PlayToTurn(2);
        var carrots = World.FindAll<LooseCarrot>();
        // The carrots are all let go at the very same point, the position of the basket.
        foreach (var carrot in carrots)
            tester.Pull(carrot.Owner, carrot.Basket.Position);
        // That no answer is awaited any more shows that the game has taken the carrots as brought
        // and goes on to its question.
        tester.Host.RunUntil(() => !tester.Course.AwaitsAnswer, within: 3);
        // Although they were dropped on one point, each carrot must have moved on to its own
        // place. Exact equality means that the movement has to be over by now.
        Assert.All(carrots, carrot => Assert.Equal(carrot.PlaceInBasket, carrot.Owner.Position));
    }

    [Theory, InlineData(0, ""), InlineData(4, "0"), InlineData(-1.5f, "1")]
    public void A_car_that_is_pushed_on_at_a_red_light_has_not_stopped(float way, string result)
    {
        using var tester = new Playtester("Game_305");
        tester.PlayToTurn(2);
        var (before, hood) = (tester.Results, new Vector2(-2.4f, -1));
        // Way is the distance along X. With 0 the car is pressed and not moved, which gives no
        // digit; 4 takes the finger from -2.4 to 1.6, which is wrong; -1.5 takes it back to -3.9,
        // which is right.
        tester.Host.Drag(Camera.WorldToStage(hood), Camera.WorldToStage(hood + way * Vector2.UnitX));
        // The wait comes before the check because the case without a digit proves something only
        // if the game had time to give one.
        tester.Host.Run(3);
        Assert.Equal(before + result, tester.Results);
    }

    [Fact]
    public void Bubbles_may_be_wiped_away_before_the_host_has_asked_for_it()
    {
        using var tester = new Playtester("Game_118");
        tester.PlayUntil(() => tester.IsEnding);
        var finale = World.Find<Game_118_EndGameBubbleManager>()!;
        // RunUntil lets time pass without playing, so the bubbles are still there when the stroke
        // comes. PlayUntil would go on answering by itself.
        tester.Host.RunUntil(() => finale.endGameStarted);
        // One single stroke leads through the places of all bubbles, in the order of the list.
        tester.Host.Drag([.. finale.bubbles.Select(bubble => Camera.WorldToStage(bubble.Position))]);
        Assert.DoesNotContain(finale.bubbles, bubble => bubble.Active);
        // A percentage in the record is the sign that the game has come to its end, which must
        // follow without any further touch.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 15);
    }

    [Fact]
    public void Balloons_may_be_wiped_away_while_the_host_still_asks_for_it_and_he_is_heard_out()
    {
        using var tester = new Playtester("Game_961");
        tester.PlayUntil(() => tester.IsEnding);
        var balloons = World.Find<AnswerKey>()!.Ending.ConvertAll(turn => turn.Right.Thing);
        // Waits until the first balloon has risen above the middle of the world, so that there is
        // something to wipe.
        tester.Host.RunUntil(() => balloons[0].Position.Y > 0, within: 15);
        tester.Host.Stroke([.. balloons.Select(balloon => Camera.WorldToStage(balloon.Position))]);
        // A balloon that is gone is known by its picture being switched off, and not, as with the
        // bubbles, by the object being inactive.
        Assert.DoesNotContain(balloons, balloon => balloon.Picture().Enabled);
        Assert.False(tester.Course.AwaitsAnswer);
        // The record must be written although the wiping came early. The wait leaves room for the
        // host to finish what he is saying.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: 10);
    }

    [Fact]
    public void The_crown_that_is_to_be_tapped_may_be_carried_to_the_frog()
    {
        using var tester = new Playtester("Game_479");
        tester.PlayUntil(() => tester.IsEnding);
        var crowning = World.Find<AnswerKey>()!.Ending[0];
        // When is the condition under which this last turn opens. Before it holds, the pull might
        // meet a crown that cannot be taken yet.
        tester.Host.RunUntil(() => crowning.When!());
        tester.Pull(crowning.Right.Thing, Vector2.Zero);
        tester.Host.Run(1);
        // The crown was let go at height 0, so it can be above 1 only if the game has taken it
        // further up by itself.
        Assert.True(crowning.Right.Thing.Position.Y > 1);
    }

    /// <summary>She opens the front cover to find where the story is, or strokes it the other way.</summary>
    [Theory, InlineData(-1.5f, "1"), InlineData(1, "")]
    public void A_book_may_be_opened_by_a_swipe_and_any_other_is_no_answer(float way, string results)
    {
        using var tester = new Playtester("GP_Game_165");
        tester.PlayToTurn(2);
        var cover = tester.Game.OptionObject(0);
        // A negative way pulls the cover to the left, which opens the book and counts as right. To
        // the right it gives no digit, so a wrong stroke is not held against her.
        tester.Pull(cover, cover.Position + way * Vector2.UnitX);
        tester.Host.Run(4);
        // The strings are compared without a prefix, which works because nothing has been counted
        // before round 2 of this scene.
        Assert.Equal(results, tester.Results);
    }

    [Fact]
    public void Who_gives_an_apple_away_as_the_host_tells_is_asked_how_many_are_left()
    {
        using var tester = new Playtester("Game_086");
        // The parts of a tuple are evaluated from left to right, so the results are read after the
        // game has been played to round 2. Swapping the two would keep the results from before it.
        var (turn, before) = (tester.PlayToTurn(2), tester.Results);
        tester.Pull(turn.Wrong!.Thing, new Vector2(4, -1));
        tester.Host.Run(3);
        // The pulled thing is the wrong answer of this turn, and still no digit is added. That no
        // answer is awaited shows that the game has taken the apple and goes on.
        Assert.Equal((before, false), (tester.Results, tester.Course.AwaitsAnswer));
    }

    [Fact]
    public void What_a_tap_puts_away_may_be_carried_there()
    {
        using var tester = new Playtester("Game_603");
        // Both conditions are needed: the ending may have begun before there is a turn to answer,
        // and the next line relies on OpenTurn not being null.
        tester.PlayUntil(() => tester is { IsEnding: true, OpenTurn: not null });
        var egg = tester.OpenTurn!.Right.Thing;
        // The place on the shelf is kept before the pull, as the egg's position changes
        // afterwards.
        var (shelf, basket) = (egg.Position, new Vector2(0, -2.4f));
        tester.Pull(egg, basket);
        tester.Host.Run(1);
        // Asks just that the egg has left its shelf, not where exactly it comes to lie, so the
        // game is free to move it on after the drop.
        Assert.NotEqual(shelf, egg.Position);
    }

    [Theory]
    [InlineData("GP_Game_393", false)]
    [InlineData("GP_Game_393", true)]
    [InlineData("GP_Game_064", false)]
    [InlineData("GP_Game_064", true)]
    public void What_was_only_to_be_chosen_may_be_carried_to_its_place_at_once(string scene, bool isFetched)
    {
        using var tester = new Playtester(scene);
        var chosen = tester.PlayToTurn(2).Right.Thing;
        var place = tester.Game.Options[0].targetObjData[0].targetObject!.Position;
        // Fetching turns the stroke round: it begins at the empty place and ends at the thing,
        // instead of carrying the thing there. Both must lead to the same results, and with no tap
        // beforehand.
        if (isFetched)
            tester.Host.Drag(Camera.WorldToStage(place), Camera.WorldToStage(chosen.Position));
        else
            tester.Pull(chosen, place);
        tester.Host.RunUntil(() => tester.Results == "11", within: 2);
    }

    [Theory]
    [InlineData("GP_Game_028", 3, false)]
    [InlineData("GP_Game_028", 3, true)]
    [InlineData("Game_389", 2, false)]
    public void Who_touches_just_those_that_are_to_be_carried_has_found_them(string scene, int round, bool takesOther)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var (before, moves) = (
            tester.Results,
            World.Find<AnswerKey>()!.Rounds[round - 1].ConvertAll(turn => turn.Right)
        );
        // Several moves of the key may carry the same thing, so Distinct sees to it that each is
        // touched just once.
        foreach (var thing in moves.Select(move => move.Thing).Distinct())
            tester.Touch(thing);
        if (takesOther)
            tester.Touch(tester.Options(right: false)[0]);
        // A long wait, for in the case with a wrong one among them the test must show that no
        // digit comes, and not merely that none has come yet.
        tester.Host.Run(9);
        // One comparison serves both cases: with a wrong thing touched the results must be
        // unchanged, without it they must have changed.
        Assert.Equal(takesOther, tester.Results == before);
    }

    [Fact]
    public void Who_pulls_a_ball_on_to_another_tube_is_not_told_to_tap_before_the_question()
    {
        using var tester = new Playtester("Game_176");
        tester.Perform(tester.PlayToTurn(1).Right);
        List<string> heard = [];
        // The listener is set up after the first move, so that the list holds just what is said
        // from then on.
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        var tubes = tester.Game.Options;
        // The pull starts at the tube in option 0 and ends at the tube in option 1.
        tester.Pull(tubes[0].interactionObject, tubes[1].interactionObject.Position);
        tester.Host.Run(4);
        tester.Touch(tubes[0].interactionObject);
        tester.Host.Run(16);
        // The whole list is compared. Any further sentence, such as one that tells her to tap,
        // would make it longer and fail the test.
        Assert.Equal(["Drag three balls into any tubes you like."], heard);
    }

    [Theory, InlineData("Game_607", 1)]
    public void Who_touches_all_that_is_to_be_carried_and_then_the_button_has_handed_it_in(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        // The key names the things to be carried and, as the last touch, the button. Touching them
        // in this order is all that is done.
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[round - 1])
            tester.Touch(turn.Right.Thing);
        // The round is over once the course has moved past it. What digits were given is not
        // looked at.
        tester.Host.RunUntil(() => tester.Course.ChallengeId > round, within: 20);
    }

    /// <summary>She has picked the lemons that are asked for, has found one of two boxes, looks long for the next, or has yet to
    /// find three.</summary>
    [Theory]
    [InlineData("Game_612", 1, 0, 0.1)]
    [InlineData("GP_Game_512", 2, 1, 0.5)]
    [InlineData("GP_Game_233", 5, 0, 5)]
    [InlineData("Game_270", 4, 0, 0.6, 3)]
    public void Who_scribbles_over_all_wrong_answers_has_chosen_what_is_left(
        string scene,
        int round,
        int found,
        double pause,
        int left = 1
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        // Plays on until as many digits as found have been added and the open turn is one without
        // a way. In the case with found 1, the first box is thus found in the usual manner before
        // the scribbling begins.
        tester.PlayUntil(() =>
            tester.Results.Length == before.Length + found && tester.OpenTurn is { Right.Way: null }
        );
        tester.Host.Run(1);
        foreach (var answer in tester.Options(right: false))
        {
            // A zigzag of five points round the middle of the answer, in stage units. Steps -2 to
            // 2 give (-40, -24), (40, -12), (-40, 0), (40, 12) and (-40, 24); an odd negative step
            // leaves a remainder of -1, which is not 0 and so goes to the right.
            tester.Host.Stroke([
                .. Enumerable
                    .Range(-2, 5)
                    .Select(step =>
                        Camera.WorldToStage(answer.Position) + new Vector2(step % 2 == 0 ? -40 : 40, 12 * step)
                    ),
            ]);
            tester.Host.Run(pause);
        }
        // Nothing right has been touched since the scribbling began. The digits still missing, 3
        // for Game_270 and 1 for the others, must come from the game choosing what is left.
        tester.Host.RunUntil(() => tester.Results == before + new string('1', found + left), within: 3);
    }

    [Fact]
    public void Both_flags_may_be_touched_before_their_places()
    {
        using var tester = new Playtester("GP_Game_081");
        tester.PlayToTurn(3);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[2].ConvertAll(turn => turn.Right));
        // Both flags come first and then both places. The second flag is thus touched while the
        // first still has no place, and the game has to keep both in mind.
        foreach (var thing in moves.Select(move => move.Thing).Concat(moves.Select(move => move.Onto!)))
        {
            tester.Host.TapAt(Camera.WorldToStage(thing.Position));
            tester.Host.Run(1);
        }
        Assert.Equal(before + "11", tester.Results);
    }

    [Fact]
    public void The_name_of_a_solid_may_be_carried_to_what_the_host_asks_about()
    {
        using var tester = new Playtester("GP_Game_503");
        var solid = tester.PlayToTurn(2).Right.Thing;
        // The tag is recognised by having exactly the same X as the solid, so name and solid must
        // stand in one column, with no rounding between them.
        var name = World.FindAll<NameTag>().Find(tag => tag.Owner.Position.X == solid.Position.X)!;
        tester.Pull(name.Owner, new Vector2(0, 2.3f));
        tester.Host.RunUntil(() => tester.Results == "1", within: 2);
    }

    [Fact]
    public void A_brick_that_is_held_beside_the_possum_is_no_mistake()
    {
        using var tester = Playing.At("Game_427", round: 2, out Game_427ChallengeController game);
        var before = tester.Results;
        // The brick is let go one unit above the possum's platform.
        tester.Pull(game.OptionObject(0), game.PossumPlatform.Position + Vector2.UnitY);
        tester.Host.Run(1);
        // The game is busy with the brick after this short while, which shows that it has noticed
        // it. Without this check a pull that did nothing would pass too.
        Assert.False(tester.Course.AwaitsAnswer);
        tester.AwaitTurn();
        // Read after the next turn has opened, when a "0" would have been given. Neither digit may
        // have been added.
        Assert.Equal(before, tester.Results);
    }

    /// <summary>She holds it by its floor, and the brick is not one of those that the host would take.</summary>
    [Fact]
    public void The_basket_of_the_balance_may_be_brought_to_any_brick()
    {
        using var tester = Playing.At("Game_427", round: 2, out Game_427ChallengeController game);
        // The finger takes hold 0.15 below the position of the platform, and option 2 is the brick
        // that the basket is brought to.
        var (floor, brick) = (game.WeightPlatform.Position - 0.15f * Vector2.UnitY, game.OptionObject(2));
        tester.Host.Drag(Camera.WorldToStage(floor), Camera.WorldToStage(brick.Position));
        tester.Host.Run(1.5);
        // The list must hold this brick and no other, so the basket must not have gathered any on
        // its way.
        Assert.Equal([brick], game.OptionObjList2);
    }

    /// <summary>Two and three dots are asked for, and she has six.</summary>
    [Fact]
    public void A_brick_too_many_may_be_made_up_for_on_the_other_side_of_the_balance()
    {
        using var tester = Playing.At("Game_427", round: 3, out Game_427ChallengeController game);
        var before = tester.Results;
        // Sorted from light to heavy, so that the heaviest can be taken from the end and the
        // lightest from the start, whatever order the options have.
        SceneObject[] bricks =
        [
            .. game
                .Options.Select(option => option.interactionObject)
                .OrderBy(brick => brick.Require<Game_427InteractionManager>().WeightValueOfObj),
        ];
        // The two heaviest bricks go on to the weight platform, which is more than is asked for.
        foreach (var brick in bricks[^2..])
        {
            tester.Pull(brick, game.WeightPlatform.Position + Vector2.UnitY);
            // Gives the balance time to settle, since the height of the platform is read anew for
            // the next brick.
            tester.Host.Run(1.5);
        }
        // The lightest brick goes to the other side, and with it the balance must come out even
        // instead of the first side having to be cleared.
        tester.Pull(bricks[0], game.PossumPlatform.Position + Vector2.UnitY);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 3);
        // Two platforms at the same height, within 0.01, show that the balance is really level and
        // not just that the answer was counted.
        Assert.Equal(game.WeightPlatform.Position.Y, game.PossumPlatform.Position.Y, 0.01f);
    }

    [Fact]
    public void She_who_takes_the_next_animal_at_once_hears_where_it_belongs()
    {
        using var tester = new Playtester("Game_069");
        tester.Perform(tester.PlayToTurn(1).Right);
        // Shorter than a wait for the next turn, so that the second animal is taken while the game
        // is still occupied with the first.
        tester.Host.Run(1.2);
        tester.Pull(tester.Game.OptionObject(1), new Vector2(-3, 1));
        // If nothing leads, the name is null and the check fails, so the hint must really be there
        // at this moment.
        Assert.StartsWith("Put the bird on top", AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name);
    }

    [Fact]
    public void A_flower_may_be_pulled_off_its_bush_without_a_tap()
    {
        using var tester = new Playtester("Game_384");
        var flower = tester.PlayToTurn(1).Right.Thing;
        var game = (Game_384_ChallengeController)tester.Game;
        // Single throws unless exactly one target of the option is the correct one.
        var vase = game.Options[0].targetObjData.Single(target => target.isCorrectTarget).targetObject!;

        tester.Pull(flower, new Vector2(0, -0.6f));
        // The flower can be moved on once options may be clicked again; a drag before that could
        // be ignored.
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        // Pulling the flower off is a step on the way and no answer: nothing is counted, but the
        // game knows that she holds it.
        Assert.Equal(("", true), (tester.Answers, game.HoldsFlower));

        // What she now carries is a different object from the flower on the bush, so the drag has
        // to take hold of dummmyFlower.
        tester.Drag(game.dummmyFlower, vase.Position);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_flower_may_be_cut_by_a_line_through_it_and_no_other()
    {
        using var tester = new Playtester("Game_384");
        // PlayToTurn stands on the left and runs first, and so OpenTurn on the right is already
        // set when it is read.
        var (flower, other) = (tester.PlayToTurn(1).Right.Thing.Position, tester.OpenTurn!.Wrong!.Thing.Position);
        var game = (Game_384_ChallengeController)tester.Game;
        // First a line through the wrong flower alone, then one through both. Neither may cut
        // anything, nor may it count as an answer.
        Cut(other, other);
        Cut(flower, other);
        Assert.Equal(("", Game_384_ChallengeController.Uncut), (tester.Answers, game.tapCount));
        // The same kind of line through the right flower alone does cut it. It is still no answer,
        // as the flower has yet to be brought to a vase.
        Cut(flower, flower);
        Assert.Equal(("", Game_384_ChallengeController.Cut), (tester.Answers, game.tapCount));

        void Cut(Vector2 first, Vector2 last)
        {
            // Puts the two points in order from left to right, so that the line can reach one unit
            // beyond on either side. For points at X 2 and -1 it runs from -2 to 3; for one point
            // given twice it is two units long.
            var (left, right) = first.X < last.X ? (first, last) : (last, first);
            tester.Host.Drag(Camera.WorldToStage(left - Vector2.UnitX), Camera.WorldToStage(right + Vector2.UnitX));
            tester.Host.Run(3);
        }
    }

    /// <param name="isCarried">The number, and not only its flower tapped and then the vase.</param>
    [Theory, InlineData(true), InlineData(false)]
    public void A_number_is_matched_with_its_vase_in_one_go(bool isCarried)
    {
        using var tester = new Playtester("Game_384");
        var flower = tester.PlayToTurn(1).Right.Thing;
        var vase = tester.Game.Options[0].targetObjData.Single(target => target.isCorrectTarget).targetObject!.Position;
        // The finger takes hold 2.3 below the flower, where its number is, and goes to the vase in
        // one stroke.
        if (isCarried)
            tester.Host.Drag(Camera.WorldToStage(flower.Position - 2.3f * Vector2.UnitY), Camera.WorldToStage(vase));
        else
        {
            tester.Tap(flower);
            // The vase is tapped straight after the flower, without any wait, so the game must
            // remember the second tap if it is not ready for it.
            tester.Host.TapAt(Camera.WorldToStage(vase));
        }
        tester.Host.RunUntil(() => tester.Results == "1", within: 3);
    }

    [Fact]
    public void A_door_may_be_opened_at_the_roof_and_a_vase_brought_to_its_flower()
    {
        using var tester = new Playtester("GP_Game_384");
        var door = tester.PlayToTurn(2).Right.Thing;
        // The third turn of round 2 is looked up in the key beforehand, as it will not be open
        // until the door and the flower have been dealt with.
        var planting = World.Find<AnswerKey>()!.Rounds[1][2].Right;
        var (flower, vase) = (planting.Thing, planting.Onto!);
        // The tap lands 2.2 above the position of the door and not on its middle.
        tester.Host.TapAt(Camera.WorldToStage(door.Position + 2.2f * Vector2.UnitY));
        tester.AwaitTurn();
        tester.Tap(flower);
        tester.AwaitTurn();
        Assert.Equal("11", tester.Results);

        // Goes from the vase to the flower, while the key has the flower carried to the vase. The
        // digit is waited for, as it need not come at once.
        tester.Host.Drag(Camera.WorldToStage(vase.Position), Camera.WorldToStage(flower.Position));
        tester.Host.RunUntil(() => tester.Results == "111", within: 4);
    }

    [Fact]
    public void Who_only_taps_the_toy_that_is_to_be_tidied_hears_that_she_has_found_it()
    {
        using var tester = new Playtester("GP_Game_162");
        tester.Tap(tester.PlayToTurn(2).Right.Thing);
        // With nothing leading the whole chain is null, and the comparison with true turns that
        // into a plain no, so the waiting goes on.
        tester.Host.RunUntil(
            () => AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name.StartsWith("That is a") == true,
            within: 12
        );
    }

    [Fact]
    public void A_sock_may_be_carried_by_its_peg_and_who_taps_the_next_is_told_to_carry_it()
    {
        using var tester = new Playtester("Game_169");
        tester.PlayToTurn(1);
        // These are fixed places on the stage, the first being that of the peg. They must be
        // changed if the scene is laid out differently.
        tester.Host.Drag(new Vector2(374, 125), new Vector2(400, 568));
        tester.AwaitTurn();
        Assert.Equal("1", tester.Results);

        // A tap on another right sock does not hang it up; what is waited for below is the
        // sentence that tells her how to carry it.
        tester.Tap(tester.Options(right: true).Last());
        tester.Host.RunUntil(
            () => AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name.StartsWith("Keep your finger") == true,
            within: 7
        );
    }

    [Fact]
    public void Who_taps_a_toy_and_then_its_shadow_has_put_it_there()
    {
        using var tester = new Playtester("GP_Game_162");
        var manager = World.Find<Game162_EndGameManager>()!;
        tester.PlayUntil(() => manager.IsWaiting);
        var (toy, other) = (manager.endData[0], manager.endData[1]);
        // The same toy is tapped both times. It is first sent to the shadow of the other toy,
        // which must fail, and then to its own, so a failed try must leave it free for the next.
        foreach (var (place, isRight) in new[] { (other, false), (toy, true) })
        {
            tester.Host.RunUntil(() => manager.IsWaiting);
            tester.Tap(toy.endObject);
            tester.Host.Run(0.5);
            tester.Host.TapAt(Camera.WorldToStage(place.targetObject[0].Position));
            tester.Host.Run(1);
            // Always asked of the toy that was tapped and not of the place, so the object that
            // replaces its shadow must appear after the second try and not before.
            Assert.Equal(isRight, toy.targetObjectToReplace.Active);
        }
    }

    [Theory]
    [InlineData("GP_Game_528", 2)]
    [InlineData("Game_528", 1)]
    [InlineData("GP_Game_527", 2)]
    public void The_frog_may_be_carried_to_its_letter_or_picture(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var answer = tester.PlayToTurn(round).Right.Thing;
        var frog = World.Find<CarriedFrog>()!.Owner;

        // A short lift that ends on no letter or picture. It must not count as an answer, not even
        // as a wrong one.
        tester.Pull(frog, frog.Position + Vector2.UnitY);
        Assert.Equal("", tester.Answers);
        tester.Host.Run(1);
        // The position of the answer is read now and the frog is taken from wherever the first
        // pull has left it.
        tester.Pull(frog, answer.Position);
        Assert.Equal("1", tester.Results);
    }

    [Theory, InlineData("GP_Game_134"), InlineData("GP_Game_339"), InlineData("Game_119")]
    public void What_comes_to_the_answer_by_itself_may_be_brought_above_it(string scene)
    {
        using var tester = new Playtester(scene);
        var (answer, before) = (tester.PlayToTurn(2).Right.Thing, tester.Results);
        // Measured once, before the loop, so both strokes begin at the same point. The second can
        // take hold only if the mover is there again after the first.
        var mover = World.Find<BroughtAbove>()!.Owner.Picture().Bounds.Center;
        // The first stroke ends 3 to the side of the answer, the second right above it. Missing
        // the answer gives no digit, not a "0".
        foreach (var (beside, result) in ((int, string)[])[(3, ""), (0, "1")])
        {
            var place = answer.Position + new Vector2(beside, 1.2f);
            tester.Host.Drag(Camera.WorldToStage(mover), Camera.WorldToStage(place));
            // No time runs after the stroke, so the answer has to be counted at the moment when
            // the finger lets go.
            Assert.Equal(before + result, tester.Results);
        }
    }

    /// <param name="rest">By the longer one, the host explains what was wrong.</param>
    [Theory, InlineData(0.5, "1"), InlineData(3, "01")]
    public void The_frog_may_hop_on_from_another_letter(double rest, string results)
    {
        using var tester = new Playtester("GP_Game_528");
        var (turn, before) = (tester.PlayToTurn(4), tester.Results);
        var frog = World.Find<CarriedFrog>()!.Owner;
        tester.Pull(frog, turn.Wrong!.Thing.Position);
        // After 0.5 the frog can still hop on and the wrong letter is forgotten, which gives "1".
        // After 3 it has been counted, so that the right one that follows makes "01".
        tester.Host.Run(rest);
        tester.Pull(frog, turn.Right.Thing.Position);
        tester.Host.RunUntil(() => tester.Results == before + results, within: 8);
    }

    [Fact]
    public void The_animal_in_the_photo_may_be_carried_to_a_plate_and_on_to_its_food()
    {
        using var tester = new Playtester("EE_Game_033");
        var (turn, animal) = (tester.PlayToTurn(1), World.Find<HungryAnimal>()!.Owner);
        // The wrong food comes first and the right one after a stay of 0.4. The expected "1"
        // without a "0" means that a short stop at a plate is not yet an answer.
        foreach (var food in (SceneObject[])[turn.Wrong!.Thing, turn.Right.Thing])
        {
            tester.Pull(animal, food.Position);
            tester.Host.Run(0.4);
        }
        tester.Host.RunUntil(() => tester.Results == "1", within: 3);
    }

    [Fact]
    public void A_saucer_may_be_pulled_to_choose_it_and_to_send_it_home()
    {
        using var tester = new Playtester("Game_620");
        var (game, pad) = ((ChallengeController_Game620)tester.Game, new Vector2(4, -3.7f));
        tester.Host.Run(2);
        tester.Pull(game.alienList[2], pad);
        // The flag is read straight after the pull, so the choice must be made during it.
        Assert.True(game.isAlienSelect);
        // Plays on until the flag is down, for only then does its rising again below prove that
        // the second pull was taken.
        tester.PlayUntil(() => !game.endGamePlayClick);
        tester.Pull(game.alienList[0], pad);
        Assert.True(game.endGamePlayClick);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_is_given_a_thing_in_a_check_up_takes_it_right_or_wrong(bool isRight)
    {
        using var tester = new Playtester("EE_Game_023");
        tester.PlayToTurn(1);
        // The same pull is made with a right or a wrong thing, to a point one unit above the host.
        tester.Pull(tester.Options(isRight)[0], World.Find<HostController>()!.Owner.Position + Vector2.UnitY);
        tester.Host.Run(0.7);
        // The wrong thing has to be accepted and counted as "0". No digit at all would mean that
        // it had been refused.
        Assert.Equal(isRight ? "1" : "0", tester.Results);
    }

    [Fact]
    public void A_row_that_is_led_nest_by_nest_may_be_copied_from_its_end()
    {
        using var tester = new Playtester("GP_Game_186");
        tester.PlayToTurn(2);
        var game = (Game_186_ChallengeController)tester.Game;
        var last = game.holes.Length - 1;
        // The last move is made first, with the holes before it still empty. This relies on the
        // key having one move for each hole, in the order of the holes.
        tester.Make(World.Find<AnswerKey>()!.Rounds[1][last].Right);
        tester.Host.Run(1);
        Assert.True(game.IsSettled(last));
    }

    [Theory]
    [InlineData("Game_184", 1)]
    [InlineData("Game_282", 1)]
    [InlineData("GP_Game_282", 2)]
    public void Who_pulls_one_right_answer_to_another_has_found_both(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        SceneObject[] pair = tester.Options(right: true);
        // Both ends of the stroke are right answers, and this one pull must count for both, as the
        // round is over without anything else being touched.
        tester.Pull(pair[0], pair[1].Position);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == round + 1);
        // Who has tapped one already needs only to bring the other.
        pair = tester.Options(right: true);
        // The game must be ready before the tap and again before the pull, since here two separate
        // gestures make up the answer.
        tester.AwaitTurn();
        tester.Tap(pair[0]);
        tester.AwaitTurn();
        tester.Pull(pair[1], pair[0].Position);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == round + 2);
        // The last sentence is heard out before the digits are compared, two for each of the two
        // rounds.
        tester.HearOut();

        Assert.Equal("1111", tester.Results);
    }

    /// <summary>A sponge, a packet of seeds, a magnet and a stamp.</summary>
    [Theory]
    [InlineData("Game_429", 3)]
    [InlineData("Game_267", 3)]
    [InlineData("Game_575", 1)]
    [InlineData("Game_654", 1)]
    public void A_tool_that_is_taken_along_again_from_its_place_has_done_its_work(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        // The tool may have its turn later in the round, so the game is played on until a turn
        // that needs a way is open.
        tester.PlayUntil(() => tester.OpenTurn?.Right.Way is not null);
        var (tool, way) = (tester.OpenTurn!.Right.Thing, tester.OpenTurn.Right.Way!());
        var (home, place) = (TestHost.PlaceOf(tool), Camera.WorldToStage(way[^1]));
        // One stroke goes from the tool's place to the last point of its way and back, without
        // letting go there. The work must be noticed at the turning point, as the finger ends
        // where it began.
        tester.Host.Drag(home, place, home);
        // A tool whose work is done is put away, so its being inactive is the sign that the visit
        // counted.
        tester.Host.RunUntil(() => !tool.IsActive, within: 5);
    }

    [Fact]
    public void A_tool_that_only_passes_its_place_is_still_to_be_used()
    {
        using var tester = new Playtester("Game_267");
        var (packet, pot) = (tester.PlayToTurn(3).Right.Thing, new Vector2(-1.9f, 0.35f));
        // The stroke goes straight through the pot and beyond it by 1.2 times the distance: a
        // packet 5 away from the pot ends up 6 behind it.
        tester.Pull(packet, pot + 1.2f * (pot - packet.Position));
        tester.Host.Run(3);
        // Still being active shows that merely passing over the pot has not used the packet up.
        Assert.True(packet.IsActive);
    }

    [Fact]
    public void What_hangs_at_the_magnet_goes_along_with_it_into_the_toolbox()
    {
        using var tester = new Playtester("Game_134");
        var lift = tester.PlayToTurn(1).Right;
        var toolbox = tester.Game.Options[0].targetObjData[0].targetObject!;
        tester.Make(lift);
        tester.Host.Run(1);

        // Just X is changed. The magnet moves level at its present height until it is over the
        // toolbox.
        tester.Pull(lift.Thing, lift.Thing.Position with { X = toolbox.Position.X });
        tester.Host.Run(0.7);
        Assert.Equal("1", tester.Results);
        // The digit is not enough: the magnet must also have let go of the thing, or it would
        // still hold it in the next round.
        Assert.False(((Game134_ChallengController)tester.Game).game134_MagnetManager.isObjectMagneted);

        // Also while the host still asks.
        tester.PlayUntil(() => tester.Game.ChallengeId == 2);
        tester.Host.Run(1);
        tester.Perform(World.Find<AnswerKey>()!.Rounds[1][0].Right);
        tester.Pull(lift.Thing, lift.Thing.Position with { X = toolbox.Position.X });
        // Read straight after the pull, while the new answer has not been counted yet. The second
        // digit has to follow later without another touch.
        Assert.Equal("1", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    [Fact]
    public void She_who_hangs_up_all_socks_is_asked_about_as_many_as_the_question_names()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayToTurn(2);
        var game = (Game_090_ChallengeController)tester.Game;
        // The socks are gathered before the first is moved, so that hanging one up cannot change
        // which are gone through. They are all dropped at the same target.
        foreach (var sock in World.FindAll<Game_090_InteractionManager>().FindAll(sock => sock.CanBeDragged))
            tester.Drag(sock.Owner, game.targetColliderObj.Position);
        Assert.Equal(3, game.Surplus);

        tester.Host.RunUntil(() => game.isOptionSelectionStarted, within: 20);
        // Of seven places four stay occupied, so the surplus of 3 has been taken away again, from
        // the end of the row.
        Assert.Equal([true, true, true, true, false, false, false], game.occupiedTargets);
    }

    [Theory]
    [InlineData("Game_622")]
    [InlineData("Game_1622")]
    public void A_picture_may_be_chosen_in_the_book_in_which_it_was_looked_up(string scene)
    {
        using var tester = new Playtester(scene);
        var cover = tester.PlayToTurn(4).Right.Thing;
        var results = tester.Results;
        // The arguments are found before the first tap, when the picture area may still be hidden;
        // that is why inactive objects are included. After two taps on the cover, touching the
        // picture changes no results.
        Touch(cover, cover, World.FindByName("Picture area", includeInactive: true)!);
        Assert.Equal(results, tester.Results);

        var arrow = World.FindByName("turn the page")!;
        // By now the picture area is found without asking for inactive objects. After three taps
        // on the arrow the same touch is an answer and adds a "1".
        Touch(arrow, arrow, arrow, World.FindByName("Picture area")!);
        Assert.Equal(results + "1", tester.Results);

        void Touch(params SceneObject[] things)
        {
            foreach (var thing in things)
            {
                tester.Tap(thing);
                tester.Host.Run(4);
            }
        }
    }

    [Fact]
    public void A_piece_of_path_goes_to_the_square_that_is_touched_next_and_help_goes_on_from_there()
    {
        using var tester = Playing.Patient("Game_428");
        tester.PlayToTurn(3);
        var game = (Game_428ChallengeController)tester.Game;
        // The constants are indexes into the options of this round.
        const int downAndLeft = 5;
        const int level = 0;
        // The first piece is laid on (5, 1) and the next on (4, 1), its neighbour, so that the two
        // join.
        foreach (var (piece, cell) in ((int, Cell)[])[(downAndLeft, new(5, 1)), (level, new(4, 1))])
        {
            tester.Touch(game.OptionObject(piece));
            tester.Host.Run(0.5);
            tester.Host.TapAt(Camera.WorldToStage(game.grid.GetWorldPos(cell)));
            tester.Host.Run(0.5);
        }

        // Nobody tells her that pieces must join, for they do.
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null, within: 20);
        Assert.EndsWith("to get there.", AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name);

        var way = World.FindByName("One way there")!;
        // The help comes after a long time without an answer, hence the generous limit. The way
        // counts as shown once it is more than half opaque.
        tester.Host.RunUntil(() => way.Opacity > 0.5f, within: 130);
        // Just the active pieces are compared, in their order. The way shown must take in both
        // squares she has laid and lead on from there to (1, 1), rather than begin some other way.
        Assert.Equal(
            [new(5, 1), new(4, 1), new(3, 1), new(2, 1), new(1, 1)],
            way.Children.Where(piece => piece.Active).Select(piece => game.grid.GetXY(piece.Position))
        );
    }

    [Fact]
    public void A_square_of_a_path_gets_the_piece_that_is_touched_next()
    {
        using var tester = Playing.Patient("Game_428");
        tester.PlayToTurn(1);
        var game = (Game_428ChallengeController)tester.Game;
        const int level = 0;
        // The square is touched first and the piece after it, which is the reverse of how a piece
        // is otherwise laid.
        foreach (var cell in (Cell[])[new(2, 2), new(3, 2)])
        {
            tester.Host.TapAt(Camera.WorldToStage(game.grid.GetWorldPos(cell)));
            tester.Host.Run(0.5);
            tester.Touch(game.OptionObject(level));
            tester.Host.Run(0.5);
        }
        tester.Host.Run(2);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_piece_of_path_that_is_touched_replaces_a_wrong_one_but_none_that_leads_on()
    {
        using var tester = Playing.Patient("Game_428");
        tester.PlayToTurn(3);
        var game = (Game_428ChallengeController)tester.Game;
        var (first, second) = (new Cell(5, 1), new Cell(4, 1));
        const int level = 0;
        const int upright = 1;
        const int downAndLeft = 5;
        // The two pieces laid first join each other, and both stand there before the attempts to
        // replace them begin.
        Lay(downAndLeft, first);
        Lay(level, second);

        // The piece on the first square leads on, so the upright one must be refused and both
        // squares keep what they have.
        Lay(upright, first);
        Assert.Equal((SidesOf(downAndLeft), SidesOf(level)), (SidesAt(first), SidesAt(second)));
        // On the second square the level piece is a wrong one, so the same upright piece takes its
        // place, and the first square is left alone.
        Lay(upright, second);
        Assert.Equal((SidesOf(downAndLeft), SidesOf(upright)), (SidesAt(first), SidesAt(second)));

        void Lay(int piece, Cell cell)
        {
            tester.Touch(game.OptionObject(piece));
            tester.Host.Run(0.5);
            tester.Host.TapAt(Camera.WorldToStage(game.grid.GetWorldPos(cell)));
            tester.Host.Run(0.5);
        }

        GridObjData SidesOf(int piece) => game.OptionObject(piece).Require<Game_428InteractionManager>().god;

        // Reads the sides from the piece that lies in the grid. With no piece on the square this
        // throws, so a piece that was never laid cannot pass unnoticed.
        GridObjData SidesAt(Cell cell) =>
            game.grid.GetValue(cell)!.puzzelPiece!.Require<Game_428InteractionManager>().god;
    }

    [Fact]
    public void A_lemon_goes_to_the_basket_if_both_are_touched_or_the_basket_is_brought_to_it()
    {
        using var tester = new Playtester("Game_612");
        tester.PlayToTurn(1);
        var game = (Game_612_ChallangeController)tester.Game;
        var lemons = game.fruits[0].FruitList;
        var basket = Camera.WorldToStage(game.Basket.Picture().Bounds.Center);
        // Counting them picks none.
        foreach (var lemon in lemons.Reverse())
            tester.Host.TapAt(Camera.WorldToStage(lemon.Position));
        Assert.All(lemons, lemon => Assert.True(lemon.Active));

        tester.Host.TapAt(basket);
        // Of the four lemons that were touched only the last, index 0, goes into the basket.
        Assert.Equal([false, true, true, true], lemons.Select(lemon => lemon.Active));
        // The basket itself is carried to the lemon with index 2, which goes too, although the
        // basket is not tapped again. The list keeps its picked lemons, so the indexes stay valid.
        tester.Host.Drag(basket, Camera.WorldToStage(lemons[2].Position));
        Assert.Equal([false, true, false, true], lemons.Select(lemon => lemon.Active));
    }

    [Fact]
    public void The_knob_of_a_slider_comes_to_the_size_that_is_touched()
    {
        using var tester = new Playtester("Game_431");
        tester.PlayToTurn(2);
        var slider = World.Find<StepSlider>()!;
        // The place for the value 2 is tapped and the knob is not dragged. The value is read
        // without any time running, so it must change with the tap itself.
        tester.Host.TapAt(Camera.WorldToStage(slider.PlaceOf(2)));
        Assert.Equal(2, slider.Value);
    }

    [Theory, InlineData("Game_548"), InlineData("Game_559")]
    public void A_glass_that_a_button_lifts_may_be_lifted_by_hand(string scene)
    {
        using var tester = new Playtester(scene);
        // Lets time run without playing, so that the first turn is open but nothing has been
        // answered when the glass is taken.
        tester.Host.RunUntil(() => tester.OpenTurn is not null, within: 20);
        // Fixed places on the stage, where Y grows downwards: from 360 to 150 the finger goes
        // straight up.
        tester.Host.Drag(new Vector2(560, 360), new Vector2(560, 150));
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 1, within: 6);
    }
}
