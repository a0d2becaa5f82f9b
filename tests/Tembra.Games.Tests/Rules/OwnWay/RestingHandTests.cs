/*
 * Checks how a game takes touches when a finger rests, waits or slides, or when two hands are at
 * work at once. Each test opens a scene in its own Playtester, plays on to a given turn or round,
 * and sends pointer events in stage coordinates while the host runs the game for seconds or single
 * steps. Nearly everything is judged by the Results string, which grows by "1" for a right answer
 * and "0" for a wrong one. Playing to the turn comes first, since that itself adds results and
 * sets what the turn or the AnswerKey's rounds offer. Explicit finger numbers keep a resting hand
 * apart from the taps and drags made by the helpers.
 */
using Tembra.Games.Sets.Chicks;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>A finger may lie on something while she thinks, or while her other hand is busy.</summary>
public sealed class RestingHandTests
{
    /// <param name="isRight">In a check-up any answer counts, and elsewhere a wrong one may only be looked at.</param>
    [Theory]
    [InlineData("Game_566", true, "1")]
    [InlineData("GP_Game_385", true, "1")]
    [InlineData("GP_Game_484", true, "1")]
    [InlineData("Game_010", true, "1")]
    [InlineData("Game_960", true, "1")]
    [InlineData("Game_960", false, "")]
    [InlineData("Game_952", true, "1")]
    [InlineData("Game_962", true, "1")]
    [InlineData("Game_962", false, "")]
    [InlineData("Game_566", false, "")]
    [InlineData("EE_Game_024", true, "1")]
    [InlineData("EE_Game_024", false, "0")]
    public void Who_keeps_her_finger_on_the_answer_has_given_it(string scene, bool isRight, string results)
    {
        using var tester = new Playtester(scene);
        // A tuple is evaluated from left to right, so Results is read only after play has reached
        // the turn. Swapping the two would leave the answers of the earlier turns out of the
        // comparison.
        var (turn, before) = (tester.PlayToTurn(2), tester.Results);
        var place = Camera.WorldToStage((isRight ? turn.Right : turn.Wrong!).Thing.Position);
        tester.Host.Loop.Input.PointerDown(place);
        // The finger is never lifted, so whatever is recorded in these 20 seconds comes from
        // holding alone. An empty expected string means that the touch adds no answer, neither "1"
        // nor "0".
        tester.Host.Run(20);
        Assert.Equal(before + results, tester.Results);
    }

    /// <summary>
    /// Two pointers meet on one spot here: finger 5 stays down while a separate tap lands on the
    /// same place. The tap must count once on the right answer and leave no mark in the results on
    /// the wrong one.
    /// </summary>
    [Theory]
    [InlineData(true, "1")]
    [InlineData(false, "")]
    public void Who_taps_the_answer_on_which_her_other_hand_rests_has_given_it(bool isRight, string results)
    {
        using var tester = new Playtester("Game_666");
        var (turn, before) = (tester.PlayToTurn(2), tester.Results);
        var place = Camera.WorldToStage((isRight ? turn.Right : turn.Wrong!).Thing.Position);
        tester.Host.Loop.Input.PointerDown(place, finger: 5);
        tester.Host.Run(1);
        tester.Host.TapAt(place);
        tester.Host.Run(3);
        Assert.Equal(before + results, tester.Results);
    }

    /// <summary>
    /// Finger 5 comes down on the wrong answer before the tap and goes up after it, so the late
    /// lift is what could be mistaken for a second answer.
    /// </summary>
    [Theory, InlineData("EE_Game_021"), InlineData("EE_Game_026")]
    public void The_hand_that_lay_on_a_wrong_answer_while_the_other_tapped_the_right_one_gives_none(string scene)
    {
        using var tester = new Playtester(scene);
        var (turn, host) = (tester.PlayToTurn(1), tester.Host);
        var place = Camera.WorldToStage(turn.Wrong!.Grip);
        host.Loop.Input.PointerDown(place, finger: 5);
        host.Run(0.4);
        host.TapAt(Camera.WorldToStage(turn.Right.Grip));
        host.Run(0.6);
        host.Loop.Input.PointerUp(place, finger: 5);
        // The wait ends at the first result of any kind. If the resting hand gave a "0" first, the
        // wait would stop there and the comparison with "1" would fail.
        host.RunUntil(() => tester.Results != "", within: 10);
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void The_hand_that_has_lain_on_something_since_the_last_round_answers_nothing()
    {
        using var tester = new Playtester("GP_Game_508");
        var (turn, host) = (tester.PlayToTurn(4), tester.Host);
        var place = Camera.WorldToStage(turn.Wrong!.Grip);
        host.Loop.Input.PointerDown(place, finger: 5);
        host.TapAt(Camera.WorldToStage(turn.Right.Grip));
        // The lift has to fall into the new round while that is open for answers. Lifting sooner
        // would only test the end of round 4.
        host.RunUntil(() => tester.Course.ChallengeId == 5 && tester.Course.AwaitsAnswer);
        // Read after the change of round, so that the right answer tapped in round 4 is already
        // included and only the lift could alter the string.
        var before = tester.Results;
        host.Loop.Input.PointerUp(place, finger: 5);
        host.Run(4);
        Assert.Equal(before, tester.Results);
    }

    /// <summary>She pulls one fish near its partner, and touches that before it has been found by itself.</summary>
    [Fact]
    public void What_she_has_found_is_not_found_once_more_in_the_next_round()
    {
        using var tester = new Playtester("Game_184");
        tester.PlayToTurn(1);
        // The points are fixed stage coordinates for this scene, so they have to be changed along
        // with its layout. The drag ends at (500, 330), short of the partner that is tapped at
        // (637, 416).
        tester.Host.Drag(new Vector2(373, 224), new(500, 330));
        tester.Host.TapAt(new(637, 416));
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 2 && tester.Course.AwaitsAnswer);
        // One more second in the new round gives a repeated find time to show up. It would make
        // the string longer than the two expected answers.
        tester.Host.Run(1);
        Assert.Equal("11", tester.Results);
    }

    /// <param name="pause">In seconds, from one hand that is lifted to the other.</param>
    [Theory]
    [InlineData("GP_Game_075", 3, 0.6)]
    [InlineData("Game_559", 2, 0)]
    [InlineData("Game_559", 2, 0.03)]
    [InlineData("Game_391", 3, 0.3)]
    [InlineData("GP_Game_035", 2, 0.6)]
    // Both drum on the same thing.
    [InlineData("Game_400", 4, 0.3)]
    [InlineData("Game_430", 4, 0.3)]
    public void Two_answers_that_she_touches_with_both_hands_both_count(string scene, int round, double pause)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var (before, host) = (tester.Results, tester.Host);
        // Rounds are counted from 1 but the list from 0, so round 3 reads Rounds[2]. The places of
        // all its turns are worked out before either finger comes down, and the first two are
        // used.
        Vector2[] places =
        [
            .. World.Find<AnswerKey>()!.Rounds[round - 1].Select(turn => Camera.WorldToStage(turn.Right.Grip)),
        ];
        host.Loop.Input.PointerDown(places[0], finger: 5);
        host.Loop.Input.PointerDown(places[1], finger: 6);
        host.Run(0.1);
        // The hands are lifted in the reverse order of coming down, with the pause between. At 0
        // both lifts come with no game time between them, and at 0.6 the first hand stays down
        // well after the second has gone.
        host.Loop.Input.PointerUp(places[1], finger: 6);
        host.Run(pause);
        host.Loop.Input.PointerUp(places[0], finger: 5);
        // The whole string has to match, so a stray "0" between or before the two answers would
        // keep the condition from ever coming true.
        host.RunUntil(() => tester.Results == before + "11", within: 4);
    }

    /// <summary>
    /// The reverse of a resting hand on a wrong answer: the held answer counts, and the wrong one
    /// tapped meanwhile must add nothing, as the result has to grow by exactly one "1".
    /// </summary>
    [Fact]
    public void A_hand_that_lies_on_the_right_answer_while_the_other_touches_a_wrong_one_gives_it()
    {
        using var tester = new Playtester("Game_666");
        var (turn, before, host) = (tester.PlayToTurn(2), tester.Results, tester.Host);
        var place = Camera.WorldToStage(turn.Right.Grip);
        host.Loop.Input.PointerDown(place, finger: 5);
        host.Run(0.6);
        host.TapAt(Camera.WorldToStage(turn.Wrong!.Grip));
        host.Run(0.4);
        host.Loop.Input.PointerUp(place, finger: 5);
        host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>The second hand steadies the tablet, or sets out with another thing that the story shows.</summary>
    [Theory]
    [InlineData("Game_083", 2, 490, 320, 384, 624, 1000, 740, 1000, 740)]
    [InlineData("Game_456", 1, 512, 178, 880, 560, 576, 178, 940, 560)]
    public void What_one_hand_pulls_to_the_answer_counts_though_the_other_comes_down(
        string scene,
        int round,
        params int[] way
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var (before, input) = (tester.Results, tester.Host.Loop.Input);
        // The eight numbers become four points: start and end for finger 5, then start and end for
        // finger 6. In the Game_083 row the last two are both (1000, 740), so that hand stays
        // still. In the Game_456 row finger 6 travels from (576, 178) to (940, 560).
        Vector2[] places = [.. way.Chunk(2).Select(place => new Vector2(place[0], place[1]))];

        input.PointerDown(places[0], finger: 5);
        tester.Host.Step(2);
        // Finger 5 is halfway when the second hand comes down, so the new touch arrives in the
        // middle of a drag. For Game_083 that is at (437, 472).
        input.PointerMove(Vector2.Lerp(places[0], places[1], 0.5f), finger: 5);
        tester.Host.Step(2);
        input.PointerDown(places[2], finger: 6);
        tester.Host.Step(2);
        input.PointerMove(places[1], finger: 5);
        input.PointerMove(Vector2.Lerp(places[2], places[3], 0.5f), finger: 6);
        tester.Host.Step(2);
        // The carrying hand lets go first, while finger 6 is still down. The drop must therefore
        // count without waiting for all fingers to leave, and the later lift of finger 6 must not
        // add an answer.
        input.PointerUp(places[1], finger: 5);
        tester.Host.Step(2);
        input.PointerUp(places[3], finger: 6);
        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    [Theory, InlineData("Game_425", 1), InlineData("GP_Game_350", 2)]
    public void One_hand_may_stay_on_a_thing_in_its_place_while_the_other_brings_the_next(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var (before, host) = (tester.Results, tester.Host);
        Move[] moves = [.. World.Find<AnswerKey>()!.Rounds[round - 1].Select(turn => turn.Right)];
        // The last point of a move's Way is where the thing belongs. It is in world units like
        // Grip, so both are converted before they are used as touches.
        var place = Camera.WorldToStage(moves[0].Way!()[^1]);
        host.Loop.Input.PointerDown(Camera.WorldToStage(moves[0].Grip), finger: 5);
        host.Step(2);
        host.Loop.Input.PointerMove(place, finger: 5);
        host.Run(1);
        host.Drag(Camera.WorldToStage(moves[1].Grip), Camera.WorldToStage(moves[1].Way!()[^1]));
        // Finger 5 is never lifted. Only the first new result is compared, so the string may
        // already hold more by the time it is looked at.
        host.RunUntil(() => tester.Results.StartsWith(before + "1", StringComparison.Ordinal), within: 3);
    }

    /// <summary>Her finger stays on a switch or on a door that she has shut, or the door still slides.</summary>
    [Theory, InlineData(3, true), InlineData(5, true), InlineData(5, false)]
    public void One_hand_may_stay_on_what_it_has_moved_while_the_other_does_the_next_task(int round, bool stays)
    {
        using var tester = new Playtester("Game_111");
        tester.PlayToTurn(round);
        var host = tester.Host;
        Move[] moves = [.. World.Find<AnswerKey>()!.Rounds[round - 1].Select(turn => turn.Right)];
        // The first task of the round is done in the ordinary way and given 4 seconds. Its result
        // is part of before, which leaves "11" for the second and third tasks alone.
        tester.Perform(moves[0]);
        host.Run(4);
        var before = tester.Results;

        var grip = Camera.WorldToStage(moves[1].Grip);
        host.Loop.Input.PointerDown(grip, finger: 5);
        host.Step(2);
        // When the finger stays, it moves to the end of the Way and is left there, or rests on the
        // grip if the move has no Way. Otherwise it lifts where it came down, and the third task
        // is tapped 0.2 seconds later.
        if (stays)
            host.Loop.Input.PointerMove(Camera.WorldToStage(moves[1].Way?.Invoke()[^1] ?? moves[1].Grip), finger: 5);
        else
            host.Loop.Input.PointerUp(grip, finger: 5);
        host.Run(0.2);
        host.TapAt(Camera.WorldToStage(moves[2].Grip));
        host.RunUntil(() => tester.Results == before + "11", within: 3);
    }

    /// <summary>Unless that has only touched the first one's place.</summary>
    [Theory, InlineData(true, "11"), InlineData(false, "0")]
    public void What_one_hand_holds_ready_may_follow_what_the_other_has_brought(bool isBrought, string results)
    {
        using var tester = new Playtester("Game_111");
        tester.PlayToTurn(4);
        var (before, host) = (tester.Results, tester.Host);
        Move[] moves = [.. World.Find<AnswerKey>()!.Rounds[3].Select(turn => turn.Right)];
        // Only the second place is converted here. The first stays in world units, because it may
        // serve below as the start of the drag as well as its end.
        var (first, second) = (moves[0].Way!()[^1], Camera.WorldToStage(moves[1].Way!()[^1]));
        host.Loop.Input.PointerDown(Camera.WorldToStage(moves[1].Grip), finger: 5);
        host.Step(2);
        host.Loop.Input.PointerMove(second, finger: 5);
        host.Step(2);
        // If nothing is brought, the drag starts and ends at the first thing's place, so that
        // place is touched but stays without its thing. Letting go of the second thing then gives
        // "0" instead of "11".
        host.Drag(Camera.WorldToStage(isBrought ? moves[0].Grip : first), Camera.WorldToStage(first));
        host.Loop.Input.PointerUp(second, finger: 5);
        host.Run(2);
        Assert.Equal(before + results, tester.Results);
    }

    /// <summary>She touches a chick and then a nest. There is another chick of that kind for the next one.</summary>
    [Fact]
    public void What_there_are_many_of_goes_to_its_place_and_another_stays()
    {
        using var tester = new Playtester("Game_186");
        // The chick's grip is noted before anything is touched, as the value to compare with once
        // one chick has gone to the nest.
        var (chick, home) = (tester.PlayToTurn(1).Right, tester.OpenTurn!.Right.Grip);
        tester.Touch(chick.Thing);
        tester.Host.Run(1);
        tester.Host.TapAt(Camera.WorldToStage(chick.Way!()[^1]));
        tester.Host.Run(2);
        // An unchanged grip means that a chick can still be picked up where the first one was. The
        // check after it makes sure that the first place has really been filled, which the grip
        // alone would not tell.
        Assert.Equal(home, chick.Grip);
        Assert.True(((Game_186_ChallengeController)tester.Course).IsSettled(0));
    }

    /// <summary>It is on its way to the basket, but not there yet.</summary>
    [Fact]
    public void What_one_hand_carries_stays_in_it_while_the_other_takes_the_next()
    {
        using var tester = new Playtester("Game_498");
        tester.PlayToTurn(3);
        var (host, input) = (tester.Host, tester.Host.Loop.Input);
        Move[] moves = [.. World.Find<AnswerKey>()!.Rounds[2].Take(2).Select(turn => turn.Right)];
        // Both things go to the same target, so the end of the first Way also serves for the
        // second thing's drag.
        var (from, to) = (Camera.WorldToStage(moves[0].Grip), Camera.WorldToStage(moves[0].Way!()[^1]));
        input.PointerDown(from, finger: 5);
        host.Step(2);
        // Three tenths of the way leaves the first thing in the hand but short of the basket. The
        // second is brought past it, and only then does finger 5 let go at the target.
        input.PointerMove(Vector2.Lerp(from, to, 0.3f), finger: 5);
        host.Run(0.3);
        host.Drag(Camera.WorldToStage(moves[1].Grip), to);
        input.PointerUp(to, finger: 5);
        // What is in it is no longer a card.
        host.RunUntil(() => !Array.Exists(moves, move => move.Thing.IsActive), within: 3);
    }

    /// <summary>
    /// Finger 5 holds the word and never moves or lifts. The tap on the gap alone has to bring the
    /// word there and give the answer.
    /// </summary>
    [Fact]
    public void A_thing_on_which_one_finger_lies_goes_to_the_place_that_another_touches()
    {
        using var tester = new Playtester("Game_396");
        var (word, gap) = (tester.PlayToTurn(1).Right.Grip, tester.OpenTurn!.Right.Way!()[^1]);
        tester.Host.Loop.Input.PointerDown(Camera.WorldToStage(word), finger: 5);
        tester.Host.Run(0.5);
        tester.Host.TapAt(Camera.WorldToStage(gap));
        tester.Host.RunUntil(() => tester.Results == "1", within: 3);
    }

    /// <param name="from">
    /// In units, if she cannot carry what she brings, as a cookie from a graph or a hippo who wants a bath.
    /// </param>
    [Theory]
    [InlineData("Game_396", 1)]
    [InlineData("GP_Game_348", 3)]
    [InlineData("GP_Game_518", 2, -2.3f, 2.3f)]
    [InlineData("Game_571", 1, 4f, -2.8f)]
    public void Who_keeps_her_finger_on_a_thing_in_its_place_has_put_it_there(
        string scene,
        int round,
        params float[] from
    )
    {
        using var tester = new Playtester(scene);
        var (move, before, input) = (tester.PlayToTurn(round).Right, tester.Results, tester.Host.Loop.Input);
        // Rows without the extra numbers give an empty array, which does not match the pattern, so
        // the touch starts on the thing itself. With -2.3 and 2.3 it starts at that point in world
        // units instead.
        input.PointerDown(Camera.WorldToStage(from is [var x, var y] ? new(x, y) : move.Grip));
        tester.Host.Step(2);
        input.PointerMove(Camera.WorldToStage(move.Way?.Invoke()[^1] ?? move.Grip));
        // No lift follows the move, so arriving at the place and staying there must be enough to
        // count.
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 12);
    }

    [Fact]
    public void A_hand_that_lies_on_a_word_while_the_other_stars_one_stars_none()
    {
        using var tester = new Playtester("EE_Game_1003");
        var (turn, host) = (tester.PlayToTurn(1), tester.Host);
        var place = Camera.WorldToStage(turn.Wrong!.Grip);
        host.Loop.Input.PointerDown(place, finger: 5);
        host.Run(0.8);
        tester.Touch(turn.Right.Thing);
        host.Loop.Input.PointerUp(place, finger: 5);
        host.Run(0.1);
        // The marks are looked at rather than the results: the touched word must have its star,
        // and the one under the resting hand must still have none after the lift.
        Assert.True(turn.Right.Thing.Part(OptionPart.Mark).Active);
        Assert.False(turn.Wrong.Thing.Part(OptionPart.Mark).Active);
    }

    [Theory]
    [InlineData("Game_242")]
    [InlineData("Game_314")]
    public void A_finger_may_come_down_where_a_penguin_was_half_a_second_ago(string scene)
    {
        using var tester = new Playtester(scene);
        // The position is kept as it was when the turn began and is not read again, so the tap
        // 0.45 seconds later lands where the penguin was, not where it is.
        var aimedAt = tester.PlayToTurn(2).Right.Thing.Position;
        tester.Host.Run(0.45);
        tester.Host.TapAt(Camera.WorldToStage(aimedAt));
        tester.Host.Run(2);
        Assert.EndsWith("2:1", tester.AnswersByRound);
    }

    [Fact]
    public void One_hand_may_hold_the_stick_while_the_other_takes_the_photo()
    {
        using var tester = new Playtester("Game_221");
        // This turn takes two touches: the right thing is tapped first, and the photo is taken
        // once the game awaits a turn again. Both together must give a single "1".
        tester.Tap(tester.PlayToTurn(1).Right.Thing);
        tester.AwaitTurn();
        var input = tester.Host.Loop.Input;
        input.PointerDown(new Vector2(640, 640), finger: 5);
        tester.Host.Step(2);
        // Finger 5 pulls away from where it came down and is never lifted, so the stick is still
        // held when the option is tapped.
        input.PointerMove(new Vector2(416, 600), finger: 5);
        tester.Host.Step(2);
        tester.Tap(tester.Game.OptionObject(0));
        Assert.Equal("1", tester.Results);
    }

    /// <summary>By then the next one may be there.</summary>
    [Theory, InlineData("Game_242"), InlineData("Game_314"), InlineData("Game_315")]
    public void A_finger_may_come_down_where_the_answer_was_most_of_a_second_ago(string scene)
    {
        using var tester = new Playtester(scene);
        var place = Camera.WorldToStage(tester.PlayToTurn(4).Right.Thing.Position);
        var before = tester.Results;
        tester.Host.Run(0.75);
        tester.Host.TapAt(place);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 3);
    }

    /// <summary>
    /// The finger comes down on a fixed spot before the answer gets there and lifts after 2
    /// seconds. Only the state at the end is compared, so the answer may count during the wait or
    /// at the lift.
    /// </summary>
    [Fact]
    public void A_finger_may_wait_on_the_belt_until_the_answer_has_come()
    {
        using var tester = new Playtester("Game_340");
        tester.PlayToTurn(1);
        var place = new Vector2(431, 276);
        tester.Host.Loop.Input.PointerDown(place);
        tester.Host.Run(2);
        tester.Host.Loop.Input.PointerUp(place);
        tester.Host.Run(2);
        Assert.Equal("1", tester.Results);
    }

    [Theory, InlineData("Game_315"), InlineData("Game_961")]
    public void What_passes_by_waits_under_the_finger_that_rests_on_it(string scene)
    {
        using var tester = new Playtester(scene);
        var answer = tester.PlayToTurn(2).Right.Thing;
        var (place, input) = (answer.Position, tester.Host.Loop.Input);
        input.PointerDown(Camera.WorldToStage(place));
        tester.Host.Run(2.5);
        // The place was noted before the touch, while the position is read afresh. After 2.5
        // seconds under the finger the thing may have drifted by at most 0.2 units.
        Assert.InRange(Vector2.Distance(place, answer.Position), 0, 0.2f);

        input.PointerUp(Camera.WorldToStage(place));
        // The first "1" stems from round 1. The second has to come within a second of the lift.
        tester.Host.RunUntil(() => tester.Results == "11", within: 1);
    }

    /// <summary>It passes below the stop sign, which does not take the touch.</summary>
    [Fact]
    public void What_is_about_to_leave_the_stage_waits_under_the_finger()
    {
        using var tester = new Playtester("Game_316");
        var answer = tester.PlayToTurn(2).Right.Thing;
        tester.Host.RunUntil(() => answer.Position.X < -6.9f);
        // The bounds are read only after the thing has come near the edge, since earlier ones
        // would belong to another position. The touch is aimed 0.1 units inside the Max.Y side, in
        // the middle of the width.
        var area = answer.Require<HitArea>().Bounds;
        var (edge, input) = (Camera.WorldToStage(new(area.Center.X, area.Max.Y - 0.1f)), tester.Host.Loop.Input);
        input.PointerDown(edge, finger: 5);
        tester.Host.Run(6);
        input.PointerUp(edge, finger: 5);
        tester.Host.RunUntil(() => tester.Results == "11", within: 4);
    }

    /// <summary>The other hand has pointed at the light meanwhile.</summary>
    [Fact]
    public void A_hand_that_has_rested_beside_the_answers_may_slide_on_to_one()
    {
        using var tester = new Playtester("Game_307");
        tester.PlayToTurn(1);
        var (beside, answer, input) = (new Vector2(345, 690), new Vector2(448, 644), tester.Host.Loop.Input);
        input.PointerDown(beside, finger: 5);
        tester.Host.Run(1);
        tester.Host.TapAt(new(696, 160));
        tester.Host.Run(1);
        // The finger slides in tenths with a step after each, so the game sees it travel rather
        // than jump. The first move, for example, goes to about (355, 685).
        for (var part = 0.1f; part <= 1; part += 0.1f)
        {
            input.PointerMove(Vector2.Lerp(beside, answer, part), finger: 5);
            tester.Host.Step();
        }
        input.PointerUp(answer, finger: 5);
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
    }

    /// <summary>She has kept it on the button since the last light.</summary>
    [Fact]
    public void A_finger_that_has_stayed_down_since_the_last_round_may_slide_on_to_the_answer()
    {
        using var tester = new Playtester("Game_306");
        var (go, stop, input) = (new Vector2(448, 644), new Vector2(240, 644), tester.Host.Loop.Input);
        tester.PlayToTurn(1);
        tester.Host.TapAt(go);
        tester.Host.Run(1.5);
        input.PointerDown(go, finger: 5);
        tester.Host.Run(7);
        // Finger 5 came down again after the first answer and has been held for 7 seconds. This
        // makes sure that the hold has added nothing before the slide begins.
        Assert.Equal("1", tester.Results);

        input.PointerMove(stop, finger: 5);
        tester.Host.Run(1);
        input.PointerUp(stop, finger: 5);
        tester.Host.Run(1);
        Assert.Equal("11", tester.Results);
    }

    /// <summary>Nobody has answered until then, and the bees are about to be counted out.</summary>
    [Fact]
    public void A_round_does_not_end_under_a_finger_that_lies_on_the_answer()
    {
        using var tester = new Playtester("Game_960");
        var answer = TestHost.PlaceOf(tester.PlayToTurn(1).Right.Thing);
        // The long wait without a touch brings the round close to its own end. The finger then
        // stays down for 3 seconds, and the answer must still count although it is lifted only
        // after that.
        tester.Host.Run(25);
        tester.Host.Loop.Input.PointerDown(answer);
        tester.Host.Run(3);
        tester.Host.Loop.Input.PointerUp(answer);
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);
    }
}
