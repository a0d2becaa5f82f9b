/*
 * Checks that a child can correct, exchange or take back what she has done, and that only what she
 * settles on is judged. A test plays a scene to a round, makes moves from the AnswerKey or on
 * things of the scene's controller, and lets the host run between them to set how quick she is. It
 * then compares Results with the marks saved beforehand, so that "01" after them means one mistake
 * and then a right answer. AnswerKey rounds count from zero while challenges count from one, and
 * in many of them the last turn hands the work in.
 */
using Tembra.Games.Challenge.Game090;
using Tembra.Games.Challenge.Game1150;
using Tembra.Games.Challenge.Game117;
using Tembra.Games.Challenge.Game1622;
using Tembra.Games.Challenge.Game393;
using Tembra.Games.Challenge.Game434;
using Tembra.Games.Drawing.Painting.Studio;
using Tembra.Games.Guided.Game211;
using Tembra.Games.Guided.Game341;
using Tembra.Games.Guided.Game603;
using Tembra.Games.Sets.Coconuts;
using Tembra.Games.Sets.Constellations;
using Tembra.Games.Sets.Ponds;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>What she has made stays until she changes it, and she may do so until she has answered.</summary>
public sealed class ChangeOfMindTests
{
    [Theory]
    [InlineData("Game_017", 1)]
    [InlineData("Game_961", 2)]
    [InlineData("Game_962", 2)]
    [InlineData("GP_Game_501", 2)]
    public void She_who_corrects_herself_at_once_need_not_say_it_again(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var (turn, before) = (tester.PlayToTurn(round), tester.Results);
        tester.Tap(turn.Wrong!.Thing);
        tester.Host.Run(0.8);
        tester.Tap(turn.Right.Thing);
        // The right answer has been touched but is not marked yet. It must be remembered and
        // counted later without a second touch.
        Assert.Equal(before + "0", tester.Results);

        tester.Host.RunUntil(() => tester.Results != before + "0", within: 10);
        Assert.Equal(before + "01", tester.Results);
    }

    [Theory, InlineData(1), InlineData(4)]
    public void Who_has_given_a_face_the_wrong_mouth_may_exchange_it_at_once(int round)
    {
        using var tester = new Playtester("Game_389");
        tester.PlayToTurn(round);
        var (before, turns) = (tester.Results, World.Find<AnswerKey>()!.Rounds[round - 1]);
        // The first part is right, then the wrong mouth is given and replaced a second later. The
        // expected mark is "1" and not "01", so the exchanged mouth is never judged.
        foreach (var move in (Move[])[turns[0].Right, turns[1].Wrong!, turns[1].Right])
        {
            tester.Perform(move);
            tester.Host.Run(1);
        }
        Assert.Equal(before + "1", tester.Results);
    }

    [Theory, InlineData("Game_228"), InlineData("Game_339"), InlineData("Game_373")]
    public void Who_has_one_try_may_still_correct_herself_while_the_host_explains(string scene)
    {
        using var tester = new Playtester(scene);
        var (turn, before) = (tester.PlayToTurn(3), tester.Results);
        tester.Tap(turn.Wrong!.Thing);
        // The correction follows the mistake without a pause, while the explanation is still to
        // come, and has to count within 5 seconds.
        tester.Touch(turn.Right.Thing);
        tester.Host.RunUntil(() => tester.Results == before + "01", within: 5);
    }

    [Fact]
    public void What_flies_to_its_place_by_itself_sets_out_again_after_she_has_carried_the_next_thing()
    {
        using var tester = new Playtester("Game_417");
        tester.PlayToTurn(3);
        // Stops when round 4 begins and lets 4 seconds pass, without waiting for the playtester to
        // be given a turn there.
        tester.PlayUntil(() => tester.Course.ChallengeId == 4);
        tester.Host.Run(4);
        var before = tester.Results;
        var turns = World.Find<AnswerKey>()!.Rounds[3];

        tester.Perform(turns[0].Right);
        // Waits until the first thing counts as taken again, although no finger moves it. The
        // second is carried at that moment, and both must still arrive.
        tester.Host.RunUntil(() => Pointer.TakenByKey == turns[0].Right.Thing, within: 4);
        tester.Perform(turns[1].Right);
        tester.Host.RunUntil(() => tester.Results == before + "11", within: 4);
    }

    [Fact]
    public void What_was_to_be_carried_first_keeps_nobody_from_a_quick_answer()
    {
        using var tester = new Playtester("Game_150");
        tester.PlayToTurn(5);
        var turns = World.Find<AnswerKey>()!.Rounds[4];
        tester.Perform(turns[0].Right);
        var answer = turns[1].Right.Thing;
        // The answer appears only after the first move, so it cannot be tapped before it is
        // active.
        tester.Host.RunUntil(() => answer.IsActive);
        tester.Host.Run(0.5);
        var before = tester.Results;

        tester.Tap(answer);
        // The tap is not marked at once. It must be kept and counted within 6 seconds, with no
        // second tap.
        Assert.Equal(before, tester.Results);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
    }

    /// <param name="readsFirst">Whether her finger has gone along all of them just before.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void She_who_picks_two_at_once_in_a_check_up_has_picked_both(bool readsFirst)
    {
        using var tester = new Playtester("EE_Game_1010");
        tester.PlayToTurn(1);
        // The filter lets through either all options or none, depending on readsFirst. With true,
        // the finger goes along the whole row before it touches the right ones.
        var read = tester.Game.Options.Select(option => option.interactionObject).Where(_ => readsFirst);
        foreach (var answer in read.Concat(tester.Options(right: true)).ToArray())
        {
            tester.Touch(answer);
            tester.Host.Run(0.5);
        }
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    [Fact]
    public void A_finger_may_read_on_to_the_first_answer_of_a_check_up_and_then_look_for_the_other()
    {
        using var tester = new Playtester("EE_Game_010");
        tester.PlayToTurn(3);
        var before = tester.Results;
        // Cards 0, 1 and 2 are touched 0.8 seconds apart, which counts as reading. Only the card
        // where the finger stops is marked, so one "1" is added and not two.
        foreach (var card in (int[])[0, 1, 2])
        {
            tester.Touch(tester.Game.OptionObject(card));
            tester.Host.Run(0.8);
        }
        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);

        // Card 0 was touched before, but merely in passing, so it is still open as the second
        // answer.
        tester.Touch(tester.Game.OptionObject(0));
        tester.Host.RunUntil(() => tester.Results == before + "11", within: 4);
    }

    /// <summary>The host asks for the lower row, and she begins with the upper one.</summary>
    [Fact]
    public void Faces_go_into_the_row_that_has_room_and_may_be_moved_while_the_host_explains()
    {
        using var tester = new Playtester("GP_Game_348");
        var (game, turn) = (tester.Game, tester.PlayToTurn(3));
        // The right move of this turn leads to the lower row and the wrong one to the upper row,
        // which gives both positions.
        var (lower, upper) = (turn.Right.Way!()[0], turn.Wrong!.Way!()[0]);
        tester.Perform(turn.Wrong);
        tester.Host.Run(1);
        // Faces 2 and 3 are pulled to the upper row and 0 and 1 to the lower one, directly after
        // each other and without waiting for the host.
        foreach (var (face, row) in ((int, Vector2)[])[(2, upper), (3, upper), (0, lower), (1, lower)])
            tester.Pull(game.OptionObject(face), row);
        tester.Host.RunUntil(() => game.correctAnsGivenForCurrentChallenge == 2);
        tester.AwaitTurn();

        // The face is let go at 0.3 of the way from the lower to the upper row, so it is nearer
        // the lower one. It counts as the third right face and adds no further mistake.
        tester.Drag(game.OptionObject(2), Vector2.Lerp(lower, upper, 0.3f));
        Assert.Equal((3, 1), (game.correctAnsGivenForCurrentChallenge, game.wrongAnsGivenCount));
    }

    [Fact]
    public void She_who_would_rather_have_another_fruit_may_exchange_it_or_carry_it_back()
    {
        using var tester = Playing.At("Game_434", round: 5, out Game_434_ChallengeController game);
        var (strawberry, banana, pepper) = (game.OptionObject(0), game.OptionObject(5), game.OptionObject(4));
        var (before, shelf) = (tester.Results, strawberry.Position);
        tester.Tap(strawberry);
        tester.Host.Run(1.5);
        // The plate's position is taken from the fruit once it has arrived there.
        var plate = strawberry.Position;

        tester.Pull(banana, plate);
        tester.Host.Run(1.5);
        // The strawberry must be back at exactly the point it came from, since the exchange sends
        // it home.
        Assert.Equal((before + "11", shelf), (tester.Results, strawberry.Position));

        // This drag starts at the plate and so takes whatever lies there, which is the banana by
        // now. Afterwards the plate is empty.
        tester.Host.Drag(Camera.WorldToStage(plate), Camera.WorldToStage(shelf));
        tester.Host.Run(1);
        Assert.False(game.HasFruit);

        tester.Tap(pepper);
        tester.Host.Run(1.5);
        // The pepper does not end the round, and it does not keep the strawberry from ending it
        // either.
        Assert.False(tester.Course.IsChallengeOver);
        tester.Tap(strawberry);
        tester.Host.RunUntil(() => tester.Course.IsChallengeOver);
    }

    /// <summary>She taps it to give it back.</summary>
    [Fact]
    public void Who_touches_the_fruit_on_her_plate_may_tap_another_in_its_place()
    {
        using var tester = Playing.At("Game_434", round: 5, out Game_434_ChallengeController game);
        var (strawberry, banana, before) = (game.OptionObject(0), game.OptionObject(5), tester.Results);
        var shelf = banana.Position;
        tester.Tap(banana);
        tester.Host.Run(1.5);

        // This tap hits the fruit on the plate. It must not send the banana back, so HasFruit is
        // still true.
        tester.Host.TapAt(Camera.WorldToStage(banana.Position));
        Assert.True(game.HasFruit);
        tester.Tap(strawberry);
        tester.Host.Run(1.5);
        // The strawberry has taken the place of the banana, which is again at its old position on
        // the shelf.
        Assert.Equal((before + "11", shelf), (tester.Results, banana.Position));
    }

    /// <summary>
    /// There is none yet, or it leads to a wrong island. From the right one, it is not called away by a carrot.
    /// </summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_bridge_goes_to_the_number_that_she_touches_and_may_be_handed_in_at_once(
        bool? isRight,
        bool touchesRight
    )
    {
        using var tester = new Playtester("Game_383");
        var turn = tester.PlayToTurn(1);
        // With null no bridge is built before the touch. Otherwise it first leads to the right or
        // to the wrong island.
        if (isRight is not null)
            tester.Perform(isRight.Value ? turn.Right : turn.Wrong!);
        tester.Host.Run(0.5);
        var island = (touchesRight ? turn.Right : turn.Wrong!).Way!()[^1];
        // The right island is touched 1 unit off its point in both directions, so she need not hit
        // it exactly. The wrong one is touched on the point itself, and the finished bridge must
        // stay nevertheless.
        tester.Host.TapAt(Camera.WorldToStage(island + (touchesRight ? new Vector2(1, 1) : Vector2.Zero)));
        tester.Host.Run(0.3);
        // The bridge is handed in 0.3 seconds after the touch, so the answer must already follow
        // the island she touched.
        tester.Perform(turn.HandIn!);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Who_hands_in_the_old_way_before_another_is_asked_for_is_only_told_of_that()
    {
        using var tester = new Playtester("Game_310");
        tester.PlayToTurn(4);
        var (game, split) = ((CoconutController)tester.Game, World.Find<AnswerKey>()!.Rounds[3]);
        // Stops in round 5 as soon as options can be touched, which is before the turn is open.
        // The difference decides whether a hand-in is judged.
        tester.PlayUntil(() => tester.Course.ChallengeId == 5 && StaticGameValues.CanClickGameOptions);
        var before = tester.Results;
        foreach (var turn in split)
        {
            tester.Perform(turn.Right);
            tester.Host.Run(0.5);
        }
        // The split of round 4 is made again and stands, as the two counts add up to 5, but
        // handing it in too early leaves no mark.
        Assert.Equal((before, 5), (tester.Results, game.leftCount + game.rightCount));

        tester.AwaitTurn();
        // The same hand-in after the turn has opened is an ordinary wrong answer.
        tester.Perform(split[^1].Right);
        Assert.Equal(before + "0", tester.Results);
    }

    [Fact]
    public void Who_touches_what_is_missing_before_she_hands_in_is_told_to_carry_it()
    {
        using var tester = new Playtester("Game_498");
        tester.PlayToTurn(2);
        List<string> heard = [];
        // The listener collects the spoken words from here on, and nothing else needs to hold on
        // to it in the test.
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        tester.Perform(moves[0]);
        tester.Host.Run(1);
        for (var tries = 0; tries < 3; tries++)
        {
            tester.Touch(moves[1].Thing);
            tester.Host.Run(0.5);
            // What the touch itself made the host say is thrown away, so the comparison below sees
            // only the words that follow the hand-in.
            heard.Clear();
            tester.Perform(moves[^1]);
            tester.Host.Run(3);
            // Exactly this one sentence is expected on each of the three tries. A second sentence
            // would fail the test as well.
            Assert.Equal(["Keep your finger on it, and carry it over."], heard);
        }
        Assert.Equal(before, tester.Results);

        // Now she knows how, and one more is missing.
        tester.Perform(moves[1]);
        tester.Host.Run(1);
        tester.Perform(moves[^1]);
        // After she has carried one thing the missing rest is her own mistake, and the hand-in is
        // judged with "0".
        Assert.Equal(before + "0", tester.Results);
    }

    [Fact]
    public void Two_answers_that_are_found_quickly_after_a_wrong_one_both_count()
    {
        using var tester = new Playtester("Game_171");
        tester.PlayToTurn(3);
        var (before, right) = (tester.Results, tester.Options(right: true));
        // The wrong option comes first and the right ones follow 0.6 seconds apart. The expected
        // marks are "11" without a "0", because she went on from the wrong one before it was
        // judged.
        foreach (var option in (SceneObject[])[tester.Options(right: false)[0], .. right])
        {
            tester.Touch(option);
            tester.Host.Run(0.6);
        }
        tester.Host.RunUntil(() => tester.Course.IsChallengeOver, within: 9);
        Assert.Equal(before + "11", tester.Results);
    }

    [Theory]
    [InlineData("Game_117")]
    [InlineData("Game_138")]
    [InlineData("Game_212")]
    [InlineData("Game_247")]
    [InlineData("Game_336")]
    [InlineData("Game_346")]
    [InlineData("Game_361")]
    [InlineData("Game_370")]
    [InlineData("Game_492")]
    [InlineData("Game_495")]
    [InlineData("GP_Game_186")]
    [InlineData("GP_Game_183", 4)]
    public void Who_has_done_it_all_and_forgets_the_button_is_right(string scene, int round = 1)
    {
        using var tester = new Playtester(scene);
        // The last turn of the round is the one with the button, so the playtester has done
        // everything else by then.
        tester.PlayUntil(() => tester.OpenTurn is { } turn && turn == World.Find<AnswerKey>()!.Rounds[round - 1][^1]);
        var before = tester.Results;
        // Nothing is touched any more. The game has up to 90 seconds to accept the finished work
        // by itself.
        tester.Host.RunUntil(() => tester.Results != before, 90);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>
    /// A tap on what is picked takes it back, and a first pick gives way to another rhyme by itself, as two do to two others.
    /// Whoever goes along the pictures has not chosen yet.
    /// </summary>
    [Theory]
    [InlineData(4, 5, 1, 2, 3)]
    [InlineData(4, 1, 5, 1, 2, 3)]
    [InlineData(4, 5, 6, 5, 6, 1, 2, 3)]
    [InlineData(4, 1, 2, 4, 5, 6)]
    // She says them once more, and only then finds the third.
    [InlineData(4, 4, 5, 4, 5, 6)]
    [InlineData(5, 0, 0, 2, 1, 4)]
    [InlineData(5, 0, 1, 2, 3, 4)]
    public void Who_thinks_again_has_picked_what_fits_in_the_end(int round, params int[] taps)
    {
        using var tester = new Playtester("Game_433");
        tester.PlayToTurn(round);
        // The first number of a row is the round and the others are options, touched a second
        // apart. In (4, 5, 1, 2, 3) option 5 is picked in round 4 and gives way to 1, 2 and 3. In
        // (4, 4, 5, 4, 5, 6) the first two are repeated before 6 completes them.
        foreach (var option in taps)
        {
            tester.Touch(tester.Game.OptionObject(option));
            tester.Host.Run(1);
        }
        Assert.True(tester.Course.IsChallengeOver);
        Assert.DoesNotContain('0', tester.Results);
    }

    [Fact]
    public void What_is_planted_once_more_where_the_same_grows_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_216");
        var move = tester.PlayToTurn(3).Right;
        var before = tester.Results;
        // The same move is made twice, and the wait for the next turn gives the game time to judge
        // each. Only the first adds a mark.
        foreach (var _ in (int[])[1, 2])
        {
            tester.Make(move);
            tester.AwaitTurn();
        }
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void A_topping_may_be_carried_back_from_her_own_pizza()
    {
        using var tester = new Playtester("Game_393");
        var game = (Game_393_challengeController)tester.Game;
        // The toppings can be moved only in the final part of the game, and only once it waits for
        // an answer.
        tester.PlayUntil(() => game is { isEndGame: true, canStartWaitForAnswer: true });
        var (topping, onPizza, pizza) = (game.toppings[0], game.endGameToppings[0], game.endGamePizzaCrust);
        tester.Pull(topping, pizza.Position);
        tester.Host.Run(1);
        Assert.True(onPizza.Active);

        // The pull begins on the crust and not on the topping. It ends at the topping's parent,
        // which marks its place on the tray.
        tester.Pull(pizza, topping.Parent!.Position);
        tester.Host.Run(1);
        // The topping has gone from the pizza and is shown on the tray again, and she can go on
        // dragging.
        Assert.Equal((false, true, true), (onPizza.Active, topping.Active, game.canDragToppings));
    }

    /// <summary>Where it would have been near enough to get onto it.</summary>
    [Theory]
    [InlineData("Game_495", -5.75f, -1.5f)]
    [InlineData("Game_609", 0, -0.5f)]
    public void A_cookie_that_is_pulled_off_the_tray_and_let_go_beside_it_goes_home(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        var stray = tester.PlayToTurn(1).Wrong!;
        // The position is saved before the move, as it is what the cookie must come back to.
        var home = stray.Thing.Position;
        tester.Perform(stray);
        tester.Host.Run(1);
        // Makes sure that the cookie really left its place. Otherwise the last comparison would
        // pass even if nothing had moved.
        Assert.NotEqual(home, stray.Thing.Position);

        tester.Drag(stray.Thing, new Vector2(x, y));
        tester.Host.Run(1);
        Assert.Equal(home, stray.Thing.Position);
    }

    /// <summary>The host takes out what does not belong, and she need not wait until he has said why.</summary>
    [Theory, InlineData("Game_495"), InlineData("Game_597"), InlineData("Game_609")]
    public void What_has_been_put_right_may_be_handed_in_at_once(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        var moves = World.Find<AnswerKey>()!.Rounds[0];
        // The wrong move is put before the whole right sequence, whose last move hands in. The
        // first hand-in therefore fails because of the one stray thing.
        foreach (var move in moves.Select(turn => turn.Right).Prepend(moves[0].Wrong!))
            tester.Perform(move);
        Assert.Equal("0", tester.Results);

        tester.Host.Run(1.5);
        // The course does not wait for an answer yet, so the next hand-in comes while the host is
        // still busy, and has to count all the same.
        Assert.False(tester.Course.AwaitsAnswer);
        tester.Perform(moves[^1].Right);
        Assert.Equal("01", tester.Results);
    }

    [Theory]
    [InlineData("Game_096")]
    [InlineData("Game_1150")]
    public void Who_has_counted_wrongly_need_not_lead_the_zebras_in_once_more(string scene)
    {
        using var tester = new Playtester(scene);
        // The pattern matches only if round 2 has an open turn with a wrong answer that has no way
        // to be carried along. That is the question after the zebras have been led in, and a
        // missing turn or answer simply does not match.
        tester.PlayUntil(() => tester is { Course.ChallengeId: 2, OpenTurn.Wrong.Way: null });
        var (before, led) = (tester.Results, Led());

        tester.Tap(tester.Options(right: false)[0]);
        tester.Host.RunUntil(() => tester.Results == before + "0", within: 4);
        tester.AwaitTurn();
        // The zebras must still be inside when the turn opens again, so that only the number has
        // to be chosen anew.
        Assert.Equal(led, Led());
        tester.Tap(tester.Options(right: true)[0]);
        tester.Host.RunUntil(() => tester.Results == before + "01", within: 4);

        // Counts the zebras that are shown inside. The two scenes have different controllers, so
        // the list is taken from whichever one is running.
        int Led() =>
            (
                tester.Game is PondQuestionManager pond
                    ? pond.zebraInWater
                    : ((STDGame_150_OverrideChallengeController)tester.Game).zebraInBarn
            ).Count(zebra => zebra.Active);
    }

    [Fact]
    public void Only_the_shells_that_are_mixed_up_go_back_to_the_sand()
    {
        // This playtester makes mistakes by itself, and the test only waits until one has been
        // made and shells can be dragged again.
        using var tester = new Playtester("Game_117", Style.Mistakes);
        var game = (Game_117_OverrideController)tester.Game;

        tester.PlayUntil(() => game is { wrongSelectedOnce: true, canDrag: true });

        Assert.Single(game.opp_Objects[0], shell => shell.Active);
    }

    [Fact]
    public void She_who_has_only_mixed_up_the_boxes_of_a_sum_is_not_told_to_count_again()
    {
        using var tester = new Playtester("Game_601");
        tester.PlayToTurn(1);
        var turtles = tester.Game.OptionObject(4);
        tester.Drag(turtles, tester.Game.Options[4].targetObjData[0].targetObject!.Position);
        tester.Host.Run(1);
        // If no leading clip has been played, the comparison is made with null and fails instead
        // of throwing.
        Assert.Equal("How many crabs are there?", AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name);
    }

    [Fact]
    public void A_written_digit_can_be_carried_to_another_box_or_taken_out()
    {
        using var tester = new Playtester("GP_Game_603");
        tester.PlayToTurn(3);
        var game = (Override_GP_Game_603_ChallengeController)tester.Game;
        var boxes = game.optionBoxes;
        var digits = game.correctAnswerSequences[2].answers;

        // The first digit goes to box 1 and from there to box 0, which must free box 1. A 7 goes
        // into box 2 and is taken out again 3 units below it. Only box 0 is left occupied.
        tester.Drag(digits[0], boxes[1].box.Position);
        tester.Drag(boxes[1].numberBox, boxes[0].box.Position);
        tester.Drag(7, boxes[2].box.Position);
        tester.Drag(boxes[2].numberBox, boxes[2].box.Position - 3 * Vector2.UnitY);
        Assert.Equal([true, false, false], boxes.Select(box => box.isOccupied));

        tester.Drag(digits[1], boxes[1].box.Position);
        tester.Drag(digits[2], boxes[2].box.Position);
        // The button must not be tapped before clicks are accepted.
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        tester.Tap(game.greenButton.Owner);
        Assert.EndsWith("1", tester.Results);
        // The detour over the wrong box and the 7 must not have been counted as mistakes.
        Assert.DoesNotContain('0', tester.Results);
    }

    [Fact]
    public void Letters_may_be_moved_and_looked_up_once_more_before_they_are_handed_in()
    {
        using var tester = new Playtester("Game_1622");
        tester.PlayToTurn(5);
        var (before, game) = (tester.Results, (Game_622_ChallangeController)tester.Game);
        // The first letter is put into the second box. The loop then begins with this letter, so
        // the second box is free again when its own letter comes.
        tester.Drag(game.correctOption[0], game.dashedBoxes[1].Position);
        foreach (var (letter, box) in game.correctOption.Zip(game.dashedBoxes))
            tester.Drag(letter, box.Position);
        // Looking into the book and closing it must neither hand in the letters nor disturb them.
        foreach (var thing in (SceneObject[])[game.Book.Cover, game.Book.GreenButton.Owner])
        {
            tester.Tap(thing);
            tester.Host.Run(4);
        }
        Assert.Equal(before, tester.Results);
        tester.Tap(game.CheckButton);
        // The marks come together with the check button, one "1" after the other, and not while
        // the letters are being placed.
        Assert.Equal(before + "1111", tester.Results);
    }

    [Fact]
    public void A_star_that_is_moved_to_another_place_in_the_sky_stays_there_and_counts()
    {
        using var tester = new Playtester("GP_Game_211");
        tester.PlayToTurn(2);
        var (moves, game) = (World.Find<AnswerKey>()!.Rounds[1], (GP_Game_211ChallengeController)tester.Game);
        // All moves but the last are made, as the last one hands in and the star has to be moved
        // before that.
        moves.SkipLast(1).ToList().ForEach(turn => tester.Answer(turn.Right));
        var row = game.dragDropDatas[1].objDatas;

        // The star goes from the first place of the row to the last. The first place must be empty
        // then and the last one filled.
        tester.Host.Drag(Camera.WorldToStage(row[0].initPos), Camera.WorldToStage(row[^1].initPos));
        tester.Host.Run(1);
        Assert.Equal((false, true), (row[0].obj.Active, row[^1].obj.Active));
        // Beside all places.
        tester.Pull(row[^1].obj, new Vector2(0, 2.5f));
        tester.Host.Run(1);
        tester.Tap(moves[^1].Right.Thing);
        // The star was let go beside all places and still counts, so the number of stars is what
        // matters here.
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Who_counts_the_socks_that_hang_already_is_left_to_hang_up_the_others()
    {
        using var tester = new Playtester("Game_090");
        tester.PlayToTurn(2);
        var game = (Game_090_ChallengeController)tester.Game;
        // Takes the first three socks that can be dragged. The range throws if the scene has
        // fewer.
        var socks = World.FindAll<Game_090_InteractionManager>().FindAll(sock => sock.CanBeDragged)[..3];
        socks.ForEach(sock => tester.Drag(sock.Owner, game.targetColliderObj.Position));
        // Each pass touches the three socks and then waits 4 seconds, as a child would who counts
        // them again and again.
        for (var count = 0; count < 5; count++)
        {
            socks.ForEach(sock => tester.Touch(sock.Owner));
            tester.Host.Run(4);
        }
        // One sock is still missing, and the counting must not have opened the choice of a number.
        Assert.Equal((-1, false), (game.Surplus, game.isOptionSelectionStarted));
    }

    [Fact]
    public void Socks_that_hang_as_they_should_stay_after_a_wrong_number_and_the_right_one_counts_at_once()
    {
        using var tester = new Playtester("Game_090");
        // A right answer without a way is chosen and not carried, so this waits for the question
        // about the number, after the socks have been hung up.
        tester.PlayUntil(() =>
            tester.Course.ChallengeId == 2 && tester.OpenTurn is { Right.Way: null, Wrong: not null }
        );
        var (before, turn, game) = (tester.Results, tester.OpenTurn!, (Game_090_ChallengeController)tester.Game);
        tester.Make(turn.Wrong!);
        tester.Host.RunUntil(() => tester.Results == before + "0", within: 5);
        tester.Host.Run(1);
        // No sock is missing or too many, so the wrong number has not taken any of them down.
        Assert.Equal(0, game.Surplus);
        tester.Touch(turn.Right.Thing);
        // The right number needs just a touch and counts within 2 seconds.
        tester.Host.RunUntil(() => tester.Results == before + "01", within: 2);
    }

    [Fact]
    public void Who_hands_in_the_basket_after_each_fish_may_go_on_to_the_last()
    {
        using var tester = new Playtester("GP_Game_341");
        tester.PlayToTurn(3);
        // The last turn is the hand-in itself and is left out, because the loop taps the button
        // after every fish.
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[2].SkipLast(1))
        {
            tester.AwaitTurn();
            tester.Make(turn.Right);
            tester.Host.Run(1);
            tester.Tap(((GP_Game_341ChallengeController)tester.Game).greenButton);
        }
        // Three hand-ins come too early and get a "0" each. The fish stay in the basket, so the
        // fourth is right.
        Assert.EndsWith("0001", tester.Results);
    }

    [Fact]
    public void The_star_that_she_takes_is_the_one_that_goes()
    {
        using var tester = new Playtester("Game_212");
        tester.PlayToTurn(1);
        var game = (ConstellationController)tester.Game;
        // The star with the greatest Y is chosen, and the comparison below asks for this very
        // object. One missing star would not be enough.
        var star = game.stars.Stars[0].MaxBy(star => star.Position.Y)!;

        tester.Host.Drag(Camera.WorldToStage(star.Position), Camera.WorldToStage(game.stars.pouchObj.Position));
        tester.Host.Run(0.7);
        Assert.Equal(star, Assert.Single(game.stars.Stars[0], star => !star.Active));
    }

    [Fact]
    public void Of_too_many_stars_only_those_that_she_puts_back_leave_the_pouch()
    {
        using var tester = new Playtester("Game_212");
        tester.PlayToTurn(2);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        // The first move is made three times, which is too many. The third entry is performed both
        // before and after the fourth, and the marks change from "0" to "1" between the two.
        foreach (var move in (Move[])[moves[0], moves[0], moves[0], moves[2], moves[3], moves[2]])
        {
            tester.Perform(move);
            tester.Host.Run(1.2);
        }
        Assert.Equal(before + "01", tester.Results);
    }

    [Fact]
    public void Who_has_hung_up_too_many_stars_is_told_to_put_some_back_until_she_has()
    {
        using var tester = new Playtester("Game_211");
        tester.PlayToTurn(2);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        // The first move is made once more before the full sequence, so the hand-in at its end
        // finds one star too many.
        foreach (var move in (Move[])[moves[0], .. moves])
        {
            tester.Perform(move);
            tester.Host.Run(1.2);
        }
        // The hint must come a second time while she does nothing, so one reminder is not enough.
        tester.Host.RunUntil(() => heard.Count(words => words == "Drag some back into the pouch.") == 2, within: 25);

        // Drags from the sky back to the thing that the first move began with, which undoes the
        // extra star. Handing in again is then right.
        tester.Perform(Move.Drag(((ConstellationController)tester.Game).stars.Sky, moves[0].Thing));
        tester.Host.Run(1.2);
        tester.Perform(moves[^1]);
        Assert.Equal(before + "01", tester.Results);
    }

    /// <summary>The outline of a colouring page is not hers.</summary>
    [Theory, InlineData("Game_940"), InlineData("Game_941"), InlineData("Game_299")]
    public void What_she_has_drawn_and_all_rubbed_out_cannot_be_handed_in(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        // The scenes keep their button in different places. If there is no PulsatingBtn, the one
        // of the drawing controller is used.
        var button = World.Find<PulsatingBtn>()?.button ?? ((DrawingChallengeController)tester.Game).greenbutton;
        Vector2[] line = [new(500, 220), new(600, 320)];
        tester.Host.Drag(line);
        // Shows that the line was really drawn and can be handed in. Without this, a button that
        // never works would pass the test.
        Assert.True(button.Interactable);

        tester.Host.Tap("tool eraser");
        // The eraser follows the same two points as the line, so nothing of it is left and the
        // button is off again, whatever the page itself shows.
        tester.Host.Drag(line);
        Assert.False(button.Interactable);
    }
}
