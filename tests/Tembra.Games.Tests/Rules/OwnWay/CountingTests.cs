/*
 * Plays whole scenes through a Playtester and checks where touches that only count, read or
 * measure end and where an answer begins. A test brings a scene to a chosen turn, touches things
 * with set pauses, and then looks at what was recorded, usually by comparing Results with the text
 * it held before. The pauses are part of each case, because the same touches can be expected to
 * answer or not depending on the time between and after them. Stage points go straight to the
 * Host, while positions of things are world points and pass through Camera.WorldToStage first.
 * World, Clock, Camera and AudioMixer are reached statically, so they are asked only after the
 * test has made its Playtester.
 */
using Tembra.Games.Assessment.Game018;
using Tembra.Games.Assessment.Game1003;
using Tembra.Games.Challenge.Game384;
using Tembra.Games.Guided.Game094;
using Tembra.Games.Sets.Fingers;
using Tembra.Games.Sets.Solids;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>A finger may count, read and measure before it answers.</summary>
public sealed class CountingTests
{
    [Fact]
    public void A_finger_may_go_along_the_numbers_to_the_answer()
    {
        using var tester = new Playtester("GP_Game_339");
        // The final check wants exactly "1", not something added to an earlier text, so reaching
        // this turn must not have left a mark in Results.
        var turn = tester.PlayToTurn(2);
        // The number that the question starts from.
        tester.Host.TapAt(Camera.WorldToStage(turn.Wrong!.Thing.Position));
        tester.Host.Run(1);
        tester.Host.TapAt(Camera.WorldToStage(turn.Right.Thing.Position));
        tester.Host.Run(2);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>"Four …", she says, as the host did, and thinks.</summary>
    [Theory]
    [InlineData("GP_Game_118", 2)]
    [InlineData("Game_118", 2)]
    [InlineData("GP_Game_339", 7)]
    public void Who_counts_on_from_the_number_that_she_was_told_has_time_to_think(string scene, int told)
    {
        using var tester = new Playtester(scene);
        // A tuple is evaluated from left to right, so Results is read only after PlayToTurn has
        // played the earlier turns. Swapped, before would lack their marks and the last check
        // would fail. The other tests that fill such a pair rely on the same order.
        var (turn, before) = (tester.PlayToTurn(4), tester.Results);
        tester.Touch(tester.Game.OptionObject(told));
        // Five seconds are her time to think. The touch before them must neither be taken as her
        // choice nor keep the next one from counting.
        tester.Host.Run(5);
        tester.Touch(turn.Right.Thing);
        tester.Host.Run(2);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void Who_says_the_numbers_of_a_row_and_the_next_one_has_not_chosen_that()
    {
        using var tester = new Playtester("GP_Game_336");
        tester.PlayToTurn(3);
        var before = tester.Results;
        // Three numbers stand in a row 192 apart at a height of 245, and the fourth point lies
        // apart from them at 556. Touching it straight after the row, at the same pace, must still
        // not count as choosing it.
        foreach (var egg in new Vector2[] { new(352, 245), new(544, 245), new(736, 245), new(528, 556) })
        {
            tester.Host.TapAt(egg);
            tester.Host.Run(1);
        }
        // With the second after the last tap this makes four seconds of quiet, so that an answer
        // given late would show as well.
        tester.Host.Run(3);
        Assert.Equal(before, tester.Results);
    }

    [Theory]
    [InlineData("GP_Game_502")]
    [InlineData("GP_Game_503")]
    public void A_finger_may_read_along_the_names_of_the_solids_to_the_answer(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(2);
        // The wrong solid comes first and the right one last, since the finger is expected to mean
        // the place where it stops.
        foreach (var solid in (SceneObject[])[turn.Wrong!.Thing, turn.Right.Thing])
        {
            // A name is matched to its solid by an exactly equal x, so both must stand in one
            // column. If none does, Find gives null and the next line throws.
            var name = World.FindAll<NameTag>().Find(tag => tag.Owner.Position.X == solid.Position.X)!;
            // The tap goes to the name and not to the solid, so the test also shows that a name
            // can stand for its solid.
            tester.Host.TapAt(Camera.WorldToStage(name.Owner.Position));
            tester.Host.Run(0.5);
        }
        tester.Host.Run(2);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>The rocket has two parts.</summary>
    /// <param name="pause">In seconds, after the second clap. Who wants to be sure claps it once more.</param>
    [Theory]
    [InlineData(2, false, 0.5, "1")]
    [InlineData(3, false, 0.5, "")]
    [InlineData(4, false, 0.5, "")]
    [InlineData(4, false, 1.3, "1")]
    [InlineData(1, true, 0.5, "")]
    [InlineData(2, true, 0.5, "1")]
    public void A_word_may_be_clapped_out_on_its_picture(int claps, bool withBothHands, double pause, string results)
    {
        using var tester = new Playtester("Game_031");
        tester.PlayToTurn(1);
        var (input, word) = (tester.Host.Loop.Input, Camera.WorldToStage(new Vector2(-1.2f, 1.9f)));
        // Only the second clap is followed by the given pause, the others by half a second. With
        // four claps and 0.5 all of them run together and are too many for two parts. With 1.3
        // they fall into two pairs, and the second pair says the same word again.
        for (var clap = 1; clap <= claps; clap++)
        {
            // The second hand lands 60 to the left of the middle and stays down while the other
            // taps 60 to the right. Both together have to be one clap: one such clap is too few
            // for the rocket, and two are right.
            if (withBothHands)
                input.PointerDown(word - 60 * Vector2.UnitX, finger: 5);
            tester.Host.Step();
            tester.Host.TapAt(word + 60 * Vector2.UnitX);
            // This also runs in the cases with one hand, where finger 5 has not been put down
            // before.
            input.PointerUp(word - 60 * Vector2.UnitX, finger: 5);
            tester.Host.Run(clap == 2 ? pause : 0.5);
        }
        tester.Host.Run(3);
        Assert.Equal(results, tester.Results);
    }

    /// <param name="isAsking">She reads along before she has heard the question to its end.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_reads_along_all_answers_of_a_check_up_has_yet_to_choose_one(bool isAsking)
    {
        using var tester = new Playtester("EE_Game_024");
        tester.PlayToTurn(1);
        var before = tester.Results;
        if (isAsking)
        {
            // The first round is answered rightly here, so before has to be read again. Then the
            // test waits for the second round and goes 1.5 seconds into it, to touch the answers
            // while the question is still being asked.
            tester.Make(tester.PlayToTurn(1).Right);
            before = tester.Results;
            tester.Host.RunUntil(() => tester.Course.ChallengeId == 2);
            tester.Host.Run(1.5);
        }
        foreach (var option in (int[])[0, 1, 2])
        {
            tester.Touch(tester.Game.OptionObject(option));
            tester.Host.Run(0.6);
        }
        tester.AwaitTurn();
        // The quiet is counted only from the moment when a turn is open, because the touches may
        // have come before it.
        tester.Host.Run(5);
        Assert.Equal(before, tester.Results);
        tester.AwaitTurn();
        tester.Make(tester.OpenTurn!.Right);
        // No assertion follows, so the wait itself is the check: the mark has to come within four
        // seconds. Having read all the answers must not keep the chosen one from counting.
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 4);
    }

    /// <summary>Fish has one part, and she has read three numbers.</summary>
    [Fact]
    public void Who_reads_the_numbers_before_she_claps_a_word_has_yet_to_choose_one()
    {
        using var tester = new Playtester("Game_589");
        var (turn, before) = (tester.PlayToTurn(4), tester.Results);
        foreach (var option in (int[])[0, 1, 2])
        {
            tester.Touch(tester.Game.OptionObject(option));
            tester.Host.Run(0.7);
        }
        // Three quiet seconds must pass without an answer. If one of the three touches were taken
        // for a choice, the touch on the right thing would come too late to add the expected "1".
        tester.Host.Run(3);
        tester.Touch(turn.Right.Thing);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 2);
    }

    /// <summary>Once may only be to find the number. The pencil is four cubes long, and there are ten.</summary>
    [Theory]
    [InlineData(4, "1")]
    [InlineData(5, "")]
    public void Who_measures_a_pencil_with_her_finger_once_more_has_answered(int cubes, string results)
    {
        using var tester = new Playtester("Game_594");
        tester.PlayToTurn(1);
        Count();
        // Even the right count of four has no result after the first time. Only the second pass
        // may answer.
        Assert.Equal("", tester.Results);
        // First wait until the turn closes, then for the next one to open. AwaitTurn alone could
        // be satisfied by the turn that is still open from the first count.
        tester.Host.RunUntil(() => !tester.Course.AwaitsAnswer);
        tester.AwaitTurn();
        Count();
        Assert.Equal(results, tester.Results);

        void Count()
        {
            for (var cube = 0; cube < cubes; cube++)
            {
                // The cubes are 62.5 apart, so four taps fall at 354, 416.5, 479 and 541.5. The
                // fifth, at 604, is past the tip of the pencil.
                tester.Host.TapAt(new(354 + 62.5f * cube, 245));
                tester.Host.Run(0.4);
            }
            tester.Host.Run(3);
        }
    }

    /// <summary>Once along the cubes under a pencil or past its tip, and along empty spaces or also over a full one.</summary>
    [Theory]
    [InlineData("GP_Game_594", 3, 393, 674, 235, "1")]
    [InlineData("GP_Game_594", 3, 393, 745, 235, "")]
    [InlineData("GP_Game_398", 2, 640, 777, 327, "1")]
    [InlineData("GP_Game_398", 2, 570, 777, 327, "")]
    public void Who_slides_along_just_what_is_to_be_counted_and_then_waits_has_answered(
        string scene,
        int round,
        float from,
        float to,
        float y,
        string result
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        tester.Host.Drag(new Vector2(from, y), new Vector2(to, y));
        // She may look for the number.
        tester.Host.Run(4);
        // Nothing may be decided after four seconds, and the result has to be there after 5.5. The
        // two checks thus hold the waiting time between these bounds, and a change to it outside
        // them breaks this test.
        Assert.Equal(before, tester.Results);

        tester.Host.Run(1.5);
        Assert.Equal(before + result, tester.Results);
    }

    /// <summary>Five, which is written on the smaller one.</summary>
    [Fact]
    public void Who_counts_a_number_out_where_it_is_written_has_yet_to_choose()
    {
        using var tester = new Playtester("GP_Game_566");
        var (turn, before) = (tester.PlayToTurn(3), tester.Results);
        // Five touches on the same answer, 0.7 seconds apart, say the number five. Taken as a
        // choice, the first of them would already be wrong.
        for (var count = 0; count < 5; count++)
        {
            tester.Touch(turn.Wrong!.Thing);
            tester.Host.Run(0.7);
        }
        tester.Host.Run(1.5);
        tester.Touch(turn.Right.Thing);
        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void A_finger_may_count_up_to_the_answer()
    {
        using var tester = new Playtester("GP_Game_435");
        tester.PlayToTurn(5);
        var before = tester.Results;
        // The options are touched from index 2 down to 0, so the count runs against their order in
        // the scene. No further touch follows, and the last one has to stand as the answer.
        foreach (var option in (int[])[2, 1, 0])
        {
            tester.Touch(tester.Game.OptionObject(option));
            tester.Host.Run(0.8);
        }
        tester.Host.Run(2);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>One is on a fish, two and three are on the ice, and four is on the next fish.</summary>
    [Fact]
    public void A_finger_may_count_slowly_over_answers_and_question()
    {
        using var tester = new Playtester("GP_Game_481");
        var four = tester.PlayToTurn(2).Right.Thing;
        // The first and last places are things that can answer, and the two between are plain
        // points in the world. At 1.8 seconds a step, the pause after the first fish must not yet
        // make it her choice.
        foreach (
            var number in (Vector2[])
                [tester.Game.OptionObject(0).Position, new(-1.5f, -0.4f), new(1.1f, -0.4f), four.Position]
        )
        {
            tester.Host.TapAt(Camera.WorldToStage(number));
            tester.Host.Run(1.8);
        }
        Assert.Equal("1", tester.Results);
    }

    /// <summary>The second car is asked for, and she begins at the engine.</summary>
    [Fact]
    public void Who_begins_to_count_beside_the_answers_may_go_on_as_slowly()
    {
        using var tester = new Playtester("Game_950");
        tester.PlayToTurn(5);
        var before = tester.Results;
        // The engine is at 960, the first car at 791 and the second at 623, so she counts from
        // right to left. She stays 2.8 seconds on each, and the first car must not be chosen
        // during that time.
        foreach (var x in (int[])[960, 791, 623])
        {
            tester.Host.TapAt(new(x, 600));
            tester.Host.Run(2.8);
        }
        tester.Host.Run(1);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void Who_is_told_to_say_each_word_slowly_has_time_to_do_so()
    {
        using var tester = new Playtester("Game_1353");
        var (turn, before) = (tester.PlayToTurn(2), tester.Results);
        // The turn is already open here, so the test lets it close and open again. Without the
        // first wait the second would be over at once, and the words would be touched before the
        // host has spoken.
        tester.Host.RunUntil(() => !tester.Course.AwaitsAnswer, within: 20);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 20);
        foreach (var option in (int[])[0, 1, 2])
        {
            tester.Touch(tester.Game.OptionObject(option));
            tester.Host.Run(2.5);
        }
        // The last word has then been left alone for 4.5 seconds, and reading it must still not
        // have chosen it.
        tester.Host.Run(2);
        Assert.Equal(before, tester.Results);

        tester.Touch(turn.Right.Thing);
        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Of see, is, we, go, see and see. After -1 she rests.</summary>
    [Theory]
    [InlineData(0, 1, 4, 5, -1, 1, 0, 4, 5)]
    [InlineData(0, 1, 4, 5, -1, 0, 1, 4, 5, 1)]
    [InlineData(0, 1, 2, 3, 4, 5, -1, 1, 2, 3, 0, 4, 5)]
    [InlineData(0, 2, 4, 5, -1, 2, 4, 5, 0)]
    public void A_star_that_she_takes_off_stays_off_whenever_she_counts_the_others(params int[] touches) =>
        StarsWords(tester => tester.PlayToTurn(1), touches);

    /// <summary>
    /// The flag has to be seen open, closed and open again, so the touches start in its second open
    /// phase, before the course awaits an answer. A single wait for true could already stop in the
    /// first phase.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 2, 3, 4, 5, -1, 0, 4, 5)]
    [InlineData(0, 4, 5, -1, 0, 1, 2, 3, 4, 5)]
    public void Words_that_are_read_with_a_finger_while_the_host_asks_get_no_stars(params int[] touches) =>
        StarsWords(
            tester =>
            {
                // The story is told among the apples.
                foreach (var isOpen in (bool[])[true, false, true])
                    tester.PlayUntil(() => StaticGameValues.CanClickGameOptions == isOpen);
            },
            touches
        );

    /// <summary>
    /// Plays one list of touches in the scene, from the moment that begin has reached, and checks
    /// the stars and then the answer. In the row 0, 1, 4, 5, -1, 1, 0, 4, 5 four words get a star.
    /// After the rest, the touch on 1 takes the star off "is", and 0, 4 and 5 are only counted, so
    /// the three that say "see" keep theirs.
    /// </summary>
    private static void StarsWords(Action<Playtester> begin, int[] touches)
    {
        using var tester = new Playtester("EE_Game_1003");
        begin(tester);
        var flow = World.Find<EE_Game_003_IntroFlowManager>()!;
        foreach (var touch in touches)
        {
            if (touch >= 0)
                tester.Touch(flow.Options[touch]);
            tester.Host.Run(touch >= 0 ? 0.6 : 2);
        }
        // Both sides keep the order of Options, so this compares just which words have a star. The
        // words in ObjectColliderOff are those that must have none.
        Assert.Equal(
            flow.Options.Except(flow.ObjectColliderOff),
            flow.Options.Where(word => word.Part(OptionPart.Mark).Active)
        );
        // The touches may have come while the host was still asking, so the button is pressed only
        // when an answer is awaited.
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Tap(flow.GreenCheckButton);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>
    /// The things are counted once their hit areas are no longer live, and that is what the test
    /// waits for. Results is not looked at.
    /// </summary>
    [Theory]
    [InlineData("GP_Game_061", 2, 2)]
    [InlineData("GP_Game_079", 2, 5)]
    [InlineData("GP_Game_100", 2, 6)]
    [InlineData("Game_164", 2, 3)]
    public void Who_slides_along_a_row_or_carries_each_thing_away_counts_it(string scene, int round, int count)
    {
        foreach (var slides in (bool[])[true, false])
        {
            // Each way of counting needs a scene of its own, because the first one uses up the
            // row.
            using var tester = new Playtester(scene);
            tester.PlayToTurn(round);
            // Rounds count from one in the data and from zero in the list. For round 2 and a count
            // of 5 this takes the first five turns of Rounds[1].
            var row = World.Find<AnswerKey>()!.Rounds[round - 1][..count].ConvertAll(turn => turn.Right);
            var places = row.ConvertAll(move => Camera.WorldToStage(move.Grip));
            // Sliding is one drag through all the places without lifting. Carrying is a drag for
            // each thing, 120 upwards, as y grows downwards on the stage.
            if (slides)
                tester.Host.Drag([.. places]);
            else
                places.ForEach(place => tester.Host.Drag(place, place - new Vector2(0, 120)));
            tester.Host.RunUntil(() => row.TrueForAll(move => !move.Thing.Get<HitArea>()!.IsLive), within: 4);
        }
    }

    /// <summary>Her line ends just beside the next thing, or her ring goes over it.</summary>
    [Theory]
    [InlineData(300, 390, 340, 310)]
    [InlineData(306, 210, 406, 308, 306, 406, 206, 308, 306, 210)]
    public void Who_strokes_or_rings_one_thing_of_a_row_counts_only_that(params int[] way)
    {
        using var tester = new Playtester("GP_Game_061");
        tester.PlayToTurn(2);
        var row = World.Find<AnswerKey>()!.Rounds[1][..2].ConvertAll(turn => turn.Right.Thing.Get<HitArea>()!);
        // Attributes can't hold vectors, so the way comes as plain numbers, two for each point.
        // The second row gives five points, which go around (306, 308) and end where they began.
        tester.Host.Stroke([.. way.Chunk(2).Select(point => new Vector2(point[0], point[1]))]);
        tester.Host.Run(2);
        // The first thing is counted and so no longer live, while its neighbour still has to be.
        Assert.Equal([false, true], row.ConvertAll(thing => thing.IsLive));
    }

    [Fact]
    public void A_count_that_begins_while_the_host_still_asks_is_no_answer()
    {
        using var tester = new Playtester("Game_548");
        tester.PlayToTurn(2);
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        var before = tester.Results;
        // The first wait finds the beginning of a leading clip and the second its end. With only
        // the second, the test would go on at once if nothing had sounded yet.
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is null);

        // The count starts before an answer is awaited and ends after it, so it lies across the
        // opening of the turn. The touch on option 2 belongs to that count and must not be taken
        // alone.
        tester.Touch(tester.Game.OptionObject(0));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Touch(tester.Game.OptionObject(2));
        tester.Host.Run(3);
        Assert.Equal(before, tester.Results);
    }

    [Fact]
    public void Balloons_wait_while_she_counts_the_candles_and_pulls_them_to_the_right_one()
    {
        using var tester = new Playtester("Game_961");
        var (balloon, before) = (tester.PlayToTurn(4).Right.Thing, tester.Results);
        var (height, candle) = (balloon.Position.Y, new Vector2(640, 370));
        // Fifteen taps take fifteen seconds, and all that time the balloon may not move more than
        // 0.2 up or down.
        for (var count = 0; count < 15; count++)
        {
            tester.Host.TapAt(candle);
            tester.Host.Run(1);
        }
        Assert.Equal(height, balloon.Position.Y, 0.2f);

        tester.Host.Drag(candle, Camera.WorldToStage(balloon.Position));
        tester.Host.Run(0.5);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void Who_has_counted_one_shelf_goes_straight_on_with_the_other()
    {
        using var tester = new Playtester("EE_Game_018");
        tester.PlayToTurn(1);
        var (left, right) = ((EEGame18_ChallengeController)tester.Game).referenceShapeData[0];
        // The bears of the left shelf come first and those of the right one follow without a
        // longer pause. The marks on the right show that the first count did not swallow the
        // second.
        foreach (var bear in left.Concat(right))
        {
            tester.Touch(bear);
            tester.Host.Run(0.4);
        }
        Assert.All(right, bear => Assert.True(bear.Part(OptionPart.Mark).Active));
    }

    [Fact]
    public void A_finger_may_slide_on_to_the_answer_and_touch_each_thing_as_it_is_named()
    {
        using var tester = new Playtester("Game_408");
        var turn = tester.PlayToTurn(1);
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        // The mouse is named first.
        tester.Host.Run(0.3);
        tester.Tap(tester.Game.OptionObject(0));
        // The touch falls 0.3 seconds into the naming, so it only goes along with the voice and
        // must leave no answer.
        Assert.Equal("", tester.Answers);

        tester.AwaitTurn();
        // The pull starts on the wrong thing and ends on the right one, and its end has to decide.
        tester.Pull(turn.Wrong!.Thing, turn.Right.Thing.Position);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>The truck is named last, and the van just before it.</summary>
    [Theory]
    [InlineData(false, "1")]
    [InlineData(true, "")]
    public void Who_touches_only_the_answer_as_it_is_named_has_chosen_it(bool readsAlong, string result)
    {
        using var tester = new Playtester("Game_575");
        tester.Make(tester.PlayToTurn(3).Right);
        // This round asks for more than one thing. Make has given the first, and the truck is the
        // right one of the second turn.
        var (before, truck) = (tester.Results, World.Find<AnswerKey>()!.Rounds[2][1].Right.Thing);
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        tester.Host.Run(2.2);
        // Both touches are timed from the start of the voice: the van at 2.2 seconds and the truck
        // about a second later. With the van touched first, the truck is just the next word that
        // she reads along.
        if (readsAlong)
            tester.Touch(tester.Game.OptionObject(2));
        tester.Host.Run(1);
        tester.Touch(truck);
        // Makes sure that the touch came while the host was speaking. If the clip got shorter, the
        // test would otherwise check an ordinary answer.
        Assert.False(tester.Course.AwaitsAnswer);

        tester.AwaitTurn();
        tester.Host.Run(1);
        Assert.Equal(before + result, tester.Results);
    }

    /// <summary>He calls all four by their names whenever he asks, as he does again in the first round.</summary>
    [Theory]
    [InlineData(1, 2, "11")]
    [InlineData(1, 3, "")]
    [InlineData(2, 2, "11")]
    [InlineData(2, 3, "")]
    public void Who_touches_two_rhymes_on_their_names_has_picked_them_and_three_are_only_read(
        int round,
        int touches,
        string results
    )
    {
        using var tester = new Playtester("EE_Game_004");
        if (round == 1)
            tester.PlayToTurn(1);
        else
            tester.PlayUntil(() => tester.Course.ChallengeId == round);
        // The right ones come first, so two touches take only the rhymes, and a third adds one
        // that does not rhyme.
        var touched = tester.Options(right: true).Concat(tester.Options(right: false)).Take(touches).ToList();
        tester.Host.RunUntil(() => !tester.Course.AwaitsAnswer, within: 12);
        var (start, before) = (Clock.Time, tester.Results);
        foreach (var (index, option) in tester.Game.Options.Index())
        {
            // The names are taken to be a second apart, so the options get their turns at 0.7,
            // 1.7, 2.7 and 3.7 seconds. Each wait is measured from start, so the time that a touch
            // takes does not add up. The touches follow the order of the names, not that of
            // touched.
            tester.Host.RunUntil(() => Clock.Time > start + 0.7 + index);
            if (touched.Contains(option.interactionObject))
                tester.Touch(option.interactionObject);
        }
        tester.Host.Run(7);
        Assert.Equal(before + results, tester.Results);
    }

    [Fact]
    public void Who_counts_the_candies_in_a_jar_has_yet_to_choose_one()
    {
        using var tester = new Playtester("EE_Game_1018");
        var turn = tester.PlayToTurn(2);
        var before = tester.Results;
        // Three are fewer.
        foreach (var x in (float[])[-3.5f, -2.4f, -1.4f])
        {
            tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, -0.1f)));
            tester.Host.Run(0.8);
        }
        tester.Host.Run(2);
        Assert.Equal(before, tester.Results);

        tester.Tap(turn.Right.Thing);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 3);
    }

    /// <summary>She begins with the thumb, as many do.</summary>
    [Fact]
    public void Fingers_may_be_raised_in_any_order_and_counted()
    {
        using var tester = Playing.At("Game_345", round: 3, out FingerController game);
        var (before, hand) = (tester.Results, game.hand);
        tester.Tap(hand.closeFingers[4]);
        // One may stay under her other hand, and one be pushed up.
        tester.Host.Loop.Input.PointerDown(Camera.WorldToStage(hand.closeFingers[0].Position), finger: 5);
        tester.Host.Step(2);
        tester.Pull(hand.closeFingers[1], hand.closeFingers[1].Position + Vector2.UnitY);
        tester.Host.Run(1);
        // The same three fingers are touched again where they now stand open, in the order 4, 0,
        // 1. This only counts them, and the answer after it must still be accepted.
        foreach (var finger in (int[])[4, 0, 1])
            tester.Tap(hand.openFingers[finger]);
        tester.Host.Run(3);

        tester.Tap(game.OptionObject(0));
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 2);
    }

    [Fact]
    public void Who_runs_a_finger_along_an_animal_measures_it_and_still_means_the_other()
    {
        using var tester = new Playtester("Game_221");
        // OpenTurn is read after PlayToTurn has opened the turn, which the order within the tuple
        // ensures.
        var (right, wrong) = (tester.PlayToTurn(1).Right.Thing, tester.OpenTurn!.Wrong!.Thing);
        tester.Tap(right);
        tester.AwaitTurn();
        var middle = wrong.Require<Collider>().Bounds.Center;
        // The finger goes through three points, from one unit left of the animal's middle to one
        // unit right of it. This is a measuring stroke on the wrong animal and must not choose it.
        tester.Host.Drag([.. new[] { -1, 0, 1 }.Select(x => Camera.WorldToStage(middle + Vector2.UnitX * x))]);
        tester.Tap(tester.Game.OptionObject(0));
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_finger_may_go_along_the_flowers_to_the_one_that_is_meant()
    {
        using var tester = new Playtester("Game_384");
        var turn = tester.PlayToTurn(1);
        tester.Host.TapAt(Camera.WorldToStage(turn.Wrong!.Thing.Position));
        tester.Host.Run(0.5);
        tester.Host.TapAt(Camera.WorldToStage(turn.Right.Thing.Position));
        tester.Host.Run(3);
        var game = (Game_384_ChallengeController)tester.Game;
        // The cut shows in tapCount while Answers is still empty, so both are compared at once:
        // the flower is taken, and the touch on the wrong one has left nothing behind.
        Assert.Equal(("", Game_384_ChallengeController.Cut), (tester.Answers, game.tapCount));
    }

    /// <summary>
    /// The finger rests only half a second on the wrong thing before it goes on. The three seconds
    /// after the right one leave time for the choice to be settled.
    /// </summary>
    [Theory]
    [InlineData("Game_017", 1)]
    [InlineData("Game_952", 2)]
    [InlineData("Game_961", 2)]
    [InlineData("Game_962", 2)]
    public void A_finger_may_go_along_foods_balloons_and_cars_to_the_one_that_is_meant(string scene, int round)
    {
        using var tester = new Playtester(scene);
        var (turn, before) = (tester.PlayToTurn(round), tester.Results);
        tester.Touch(turn.Wrong!.Thing);
        tester.Host.Run(0.5);
        tester.Touch(turn.Right.Thing);
        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>The gifts are on the table, where she has carried them before.</summary>
    [Fact]
    public void A_line_from_what_has_been_counted_to_its_number_is_an_answer()
    {
        using var tester = new Playtester("Game_102");
        tester.PlayToTurn(1);
        foreach (var x in (int[])[496, 640, 784])
        {
            tester.Host.Drag(new Vector2(x, 600), new(640, 280));
            tester.Host.Run(1);
        }
        tester.Host.Run(5);
        // The line starts at the counted gifts and ends at the number, so here the drag means
        // pointing and not carrying.
        tester.Host.Drag(new Vector2(440, 340), new(416, 630));
        tester.Host.Run(2);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>Five of eight strawberries are asked for, and she puts each into the basket by touching both.</summary>
    [Fact]
    public void What_she_has_counted_first_does_not_come_along()
    {
        using var tester = new Playtester("GP_Game_094");
        tester.PlayToTurn(4);
        // The places are kept before anything is touched, so the second pass goes to the same
        // points even if a berry has moved.
        Vector2[] berries =
        [
            .. tester.Options(right: true).Take(8).Select(berry => Camera.WorldToStage(berry.Position)),
        ];
        foreach (var berry in berries)
        {
            tester.Host.TapAt(berry);
            tester.Host.Run(0.5);
        }
        // Each berry is touched and then the basket at (832, 580). All eight were touched in the
        // count before, but only the five touched again may be in the basket, so the number must
        // be 5.
        foreach (var berry in berries.Take(5))
        {
            tester.Host.TapAt(berry);
            tester.Host.Run(0.5);
            tester.Host.TapAt(new(832, 580));
            tester.Host.Run(1.5);
        }
        Assert.Equal(5, ((GP_Game_094_ChallengeController)tester.Game).currentlyDraggedObjCount);
    }

    /// <summary>There are three in the pond, and a cloud with that number above them.</summary>
    [Fact]
    public void Who_goes_along_the_zebras_to_their_number_leads_none_out()
    {
        using var tester = new Playtester("Game_096");
        tester.PlayToTurn(1);
        tester.Host.Drag(new Vector2(448, 500), new(816, 552));
        tester.AwaitTurn();
        tester.Host.Run(5);
        // One stroke passes the three in the pond at a height of 520 and ends at the number above.
        // It crosses the edge of the pond on its way, and still has to be read as an answer and
        // not as leading a zebra away.
        tester.Host.Drag(new Vector2(670, 520), new(816, 520), new(960, 520), new(484, 170));
        tester.Host.RunUntil(() => tester.Results == "1", within: 6);
    }
}
