/*
 * Checks that answers, moves and corrections made while the host is still speaking are kept, or at
 * least not held against the child. A typical test opens a scene in a Playtester, plays on to a
 * round, runs the clock or waits for a spoken line, acts, and then compares Results, a string that
 * gains a 1 for a right answer and a 0 for a wrong one. Moves mostly come from the scene's
 * AnswerKey, whose Rounds count from zero while ChallengeId counts from one. World,
 * StaticGameValues and AudioMixer.Current are reached statically, so they are asked after the
 * Playtester has been made.
 */
using Tembra.Games.Challenge.Game014;
using Tembra.Games.Challenge.Game120;
using Tembra.Games.Challenge.Game150;
using Tembra.Games.Challenge.Game393;
using Tembra.Games.Challenge.Game426;
using Tembra.Games.Challenge.Game427;
using Tembra.Games.Challenge.Game520;
using Tembra.Games.Challenge.Game558;
using Tembra.Games.Challenge.Game600;
using Tembra.Games.Challenge.Game633;
using Tembra.Games.Drawing.Painting.Studio;
using Tembra.Games.Guided.Game031;
using Tembra.Games.Guided.Game096;
using Tembra.Games.Guided.Game162;
using Tembra.Games.Guided.Game372;
using Tembra.Games.Named.Burgers;
using Tembra.Games.Sets.Bathing;
using Tembra.Games.Sets.Chicks;
using Tembra.Games.Sets.CubeBuilding;
using Tembra.Games.Sets.Holes;
using Tembra.Games.Sets.Meetings;
using Tembra.Games.Sets.Treasure;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules.OwnWay;

/// <summary>What she does while the host asks, praises or explains counts as well.</summary>
public sealed class WhileTheHostSpeaksTests
{
    /// <summary>
    /// The answer is held back, not judged on the spot: Results must be the same right after the
    /// move, and gain a single 1 within six seconds.
    /// </summary>
    [Theory]
    [InlineData("Game_593")]
    [InlineData("Game_602")]
    [InlineData("Game_962")]
    // The first of an order.
    [InlineData("GP_Game_035")]
    [InlineData("EE_Game_011")]
    [InlineData("EE_Game_033")]
    public void An_answer_given_while_the_host_still_asks_counts_as_soon_as_he_has_finished(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        // PlayToTurn stops at a turn of round 2, which has to be played out before the host can
        // begin to ask in round 3.
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        tester.Host.Run(1.3);
        // Read after round 2 is over, since the marks of that round are in Results as well. Read
        // any earlier, it would make the comparisons below fail.
        var before = tester.Results;

        // Index 2 is round 3. Its first turn is enough for the mark, also in the scenes where it
        // is the first of an order.
        tester.Perform(World.Find<AnswerKey>()!.Rounds[2][0].Right);
        Assert.Equal(before, tester.Results);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
    }

    /// <summary>
    /// In this scene the child answers by crossing out what is wrong, so two strokes that both hit
    /// wrong pictures make a right answer.
    /// </summary>
    [Fact]
    public void Both_wrong_answers_may_be_struck_out_while_the_host_still_asks()
    {
        using var tester = new Playtester("Game_010");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(0.5);
        var before = tester.Results;
        // These are the left ends of the strokes on the stage. Each stroke runs 136 to the right
        // at a height of 613, so the first goes from 300 to 436 and the second from 572 to 708.
        foreach (var x in (int[])[300, 572])
        {
            tester.Host.Drag(new Vector2(x, 613), new Vector2(x + 136, 613));
            tester.Host.Run(0.5);
        }
        // Both strokes together are one answer, so Results grows by one character and not by two.
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 8);
    }

    /// <summary>She may also touch it once more as soon as it opens.</summary>
    [Theory]
    [InlineData("Game_325", "Bear could not sleep.", 9.0)]
    [InlineData("Game_322", "Rabbit packed a pie and rode her bike.", 6.0, 7.9)]
    public void A_book_that_is_touched_while_the_host_asks_for_it_turns_one_page(
        string scene,
        string page,
        params double[] times
    )
    {
        using var tester = new Playtester(scene);
        List<string> heard = [];
        // The listener works through the callback it is given, so nothing needs to hold on to it
        // here. It is made before any time runs, so that the first lines are heard too.
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        // The times are points on the clock, not pauses. With 6.0 and 7.9 the second touch comes
        // 1.9 seconds after the first.
        foreach (var time in times)
        {
            tester.Host.RunUntil(() => Clock.Time >= time, within: 10);
            tester.Host.TapAt(new(640, 244));
        }
        // Time enough for the page to be read and for the host to prompt again. The prompt must be
        // the last line heard, which shows that the book is waiting for the next touch and has not
        // gone on by itself.
        tester.Host.Run(13);
        Assert.Contains(page, heard);
        Assert.Equal("Tap the book to turn the page.", heard[^1]);
    }

    /// <summary>Of two ducks, the bigger one counts.</summary>
    [Theory]
    [InlineData("Game_157", 2, 1.5, "1", 312, 584, 472, 397, 980, 589, 584, 397)]
    [InlineData("GP_Game_613", 3, 0.7, "11", 529, 552, 392, 334, 640, 448, 640, 334)]
    public void What_both_hands_bring_at_once_while_the_host_still_asks_is_not_lost(
        string scene,
        int round,
        double pause,
        string results,
        params int[] way
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == round);
        tester.Host.Run(pause);
        // What is expected is added to this. In Game_157 two ducks are brought but one mark is
        // due, while in GP_Game_613 both count and the ending is 11.
        var before = tester.Results;
        // Every four numbers are one drag: from x, from y, to x, to y. For Game_157 that makes
        // (312, 584) to (472, 397) and (980, 589) to (584, 397), one for each hand. A row of data
        // therefore needs a multiple of four numbers.
        tester.DragTogether(
            lag: 2,
            [.. way.Chunk(4).Select(ends => (new Vector2(ends[0], ends[1]), new Vector2(ends[2], ends[3])))]
        );
        tester.Host.RunUntil(() => tester.Results == before + results, within: 6);
    }

    /// <summary>
    /// The two plates are two turns in the key but one answer to the game, so touching both adds a
    /// single 1.
    /// </summary>
    [Fact]
    public void Both_plates_may_be_chosen_while_the_host_says_when_to_choose_them()
    {
        using var tester = new Playtester("GP_Game_152");
        tester.PlayToTurn(2);
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        tester.Host.Run(4);
        var before = tester.Results;
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[2])
            tester.Touch(turn.Right.Thing);
        // Asked after the touches, so it proves that both fell into the host's speech. Without
        // this, a shorter speech would let the test pass without trying what it is for.
        Assert.False(tester.Course.AwaitsAnswer);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 3);
    }

    /// <summary>She has seen how it is done, and he goes on to speak for more than eight seconds.</summary>
    [Theory, InlineData("GP_Game_230"), InlineData("GP_Game_191")]
    public void Who_answers_as_soon_as_the_host_tells_her_that_it_is_her_turn_need_not_do_so_again(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(1.5);
        // The first turn of round 2. The round before it leaves no mark, which is why Results can
        // be compared with an empty string on the next line and with a plain 1 at the end.
        tester.Perform(World.Find<AnswerKey>()!.Rounds[1][0].Right);
        Assert.Equal("", tester.Results);
        // The limit has to be longer than the eight seconds and more for which the host goes on
        // speaking, as the mark is due only after that.
        tester.Host.RunUntil(() => tester.Results == "1", within: 12);
    }

    /// <summary>All numbers under their groups, all frogs into the pond, and a cube for each cat and dog.</summary>
    [Theory]
    [InlineData("Game_598", 1, "1111")]
    [InlineData("Game_220", 1, "1")]
    [InlineData("GP_Game_371", 3, "1")]
    public void What_is_all_done_before_the_host_has_asked_for_it_need_not_be_done_again(
        string scene,
        int round,
        string results
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == round);
        tester.Host.Run(1);
        // The tuple is read before anything is moved. The moves are those of the whole round, in
        // the order of the key, so a closing answer, if there is one, stands last.
        var (before, moves) = (
            tester.Results,
            World.Find<AnswerKey>()!.Rounds[round - 1].ConvertAll(turn => turn.Right)
        );
        // A move with a Way is something carried, and one without is a mere touch. Only the
        // carrying is done early; a touch that closes the round has to wait for its question.
        foreach (var move in moves.Where(move => move.Way is not null))
        {
            // Way is a function that gives the points of the path, and its last point is the
            // destination. The thing is pulled straight there, without the points between.
            tester.Pull(move.Thing, move.Way!()[^1]);
            tester.Host.Run(0.3);
        }
        // Some rounds end with a touch on an answer, others with the last thing carried. In the
        // latter case the last move has a Way, and nothing is left to do but wait for the marks.
        if (moves[^1] is { Way: null, Thing: var answer })
        {
            // Both are needed: the answer may not be on the screen yet, and a touch before the
            // host awaits it would test something else than that the carrying need not be
            // repeated.
            tester.Host.RunUntil(() => answer.IsActive && tester.Course.AwaitsAnswer, within: 15);
            tester.Touch(answer);
        }
        tester.Host.RunUntil(() => tester.Results == before + results, within: 15);
    }

    [Fact]
    public void The_larger_group_may_be_shown_in_the_story_while_the_host_still_asks_for_it()
    {
        using var tester = new Playtester("GP_Game_415");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(5);
        // A fixed point in world units, turned into stage coordinates, because the group is
        // touched in the picture of the story and not on one of the options.
        tester.Host.TapAt(Camera.WorldToStage(new Vector2(2.5f, 2)));
        Assert.False(tester.Course.AwaitsAnswer);
        tester.Host.RunUntil(() => tester.Results == "1", within: 6);
    }

    /// <summary>The last one is a check-up, and in the one before it she has found the first of two.</summary>
    [Theory]
    [InlineData("Game_634", 0)]
    [InlineData("Game_307", 0)]
    [InlineData("Game_171", 1)]
    [InlineData("EE_Game_1019", 0)]
    public void Who_answers_while_the_host_says_that_they_go_on_is_not_too_late(string scene, int found)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        var moves = World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right);
        // Brings the round to the turn that is to be answered late. With found 1, as in Game_171,
        // the first move is made now and the second during the host's words; with 0 nothing is
        // done here.
        moves[..found].ForEach(tester.Perform);
        // Read after those first moves, so a mark that one of them has earned is already part of
        // it.
        var (before, last) = (tester.Results, "");
        _ = new Listener(tester.Host, (_, words) => last = words);
        // Nobody answers meanwhile, until the host gives up waiting and leads on. Which of the two
        // lines he says depends on the scene.
        tester.Host.RunUntil(() => last is "Let's do this one together." or "Let's go on.", within: 60);

        tester.Perform(moves[found]);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
        // The mark alone is not enough. The round must also end by itself, and the comparison
        // after it shows that no second mark has been added on the way to round 3.
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 3, within: 12);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Three were there before.</summary>
    [Fact]
    public void Zebras_that_are_led_into_the_pond_while_the_host_asks_for_them_are_all_there()
    {
        using var tester = new Playtester("GP_Game_096");
        tester.PlayUntil(() => tester.Course.ChallengeId == 4);
        var game = (Game_GP096_OverRideZebraManager)tester.Game;
        // The zebras can be dragged some time after the round has begun, and while the host still
        // asks. Drags made before that would be lost.
        tester.Host.RunUntil(() => game.canDragZebra);
        foreach (var zebra in new Vector2[] { new(448, 500), new(296, 500), new(448, 640) })
        {
            tester.Host.Drag(zebra, new Vector2(816, 600));
            tester.Host.Run(2);
        }
        // Three were in the water and three have been led there, which makes six. A zebra counts
        // if it is active and nearly opaque, so one that is hidden or still fading in is left out.
        Assert.Equal(6, game.zebraInWater.Count(zebra => zebra.IsActive && zebra.Figure().Picture().WorldAlpha > 0.9f));
    }

    [Fact]
    public void Who_touches_the_screen_since_she_was_called_has_not_answered()
    {
        using var tester = new Playtester("GP_Game_610");
        // A tuple is evaluated from left to right, so Results is read after PlayToTurn has played
        // the first round, and holds its marks.
        var (turn, before, isCalled) = (tester.PlayToTurn(2), tester.Results, false);
        // The operator keeps the flag set once the line has been heard. A plain assignment would
        // clear it again with the next line.
        _ = new Listener(tester.Host, (_, words) => isCalled |= words == "Are you still there?");
        tester.Host.RunUntil(() => isCalled, within: 120);
        // A wrong answer is touched on purpose. If this touch were judged, it would leave a 0; it
        // is taken as a sign that she is there, and Results stays as it was.
        tester.Touch(turn.Wrong!.Thing);
        tester.Host.Run(5);
        Assert.Equal(before, tester.Results);
    }

    [Fact]
    public void Who_touches_a_wrong_answer_while_the_host_says_that_they_go_on_has_another_turn()
    {
        using var tester = new Playtester("Game_634");
        var (turn, last) = (tester.PlayToTurn(2), "");
        var before = tester.Results;
        _ = new Listener(tester.Host, (_, words) => last = words);
        tester.Host.RunUntil(() => last == "Let's do this one together.", within: 60);

        // This touch must leave no 0. The right answer follows once it is her turn again, so the
        // ending has to be a single 1 and not 01.
        tester.Touch(turn.Wrong!.Thing);
        tester.AwaitTurn();
        tester.Tap(turn.Right.Thing);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void Who_draws_a_ring_as_the_host_says_that_they_go_on_is_not_too_late()
    {
        using var tester = new Playtester("Game_1106");
        tester.PlayToTurn(1);
        var isLast = false;
        _ = new Listener(tester.Host, (_, words) => isLast |= words == "Let's do this one together.");
        tester.Host.RunUntil(() => isLast, within: 60);
        // The last point lies ten units from the first, (430, 580) against (430, 590), so the ring
        // is all but closed. The points between go round the answer, and changing them could shut
        // another picture in or leave the right one out.
        tester.Host.Stroke([
            new(430, 590),
            new(470, 490),
            new(620, 490),
            new(640, 600),
            new(600, 690),
            new(460, 680),
            new(430, 580),
        ]);
        tester.Host.RunUntil(() => tester.Results == "1", within: 6);
    }

    [Fact]
    public void Who_touches_the_sand_before_the_shells_are_there_has_chosen_none()
    {
        using var tester = new Playtester("Game_623");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(1);
        // The right shell is touched at its place before it can be seen. Had this counted, the
        // result would be 11.
        tester.Touch(World.Find<AnswerKey>()!.Rounds[1][0].Right.Thing);
        tester.Host.Run(8);
        // The 1 is that of round 1. After the early touch eight seconds go by without a further
        // one, so a choice that was kept for later would show here as well.
        Assert.Equal("1", tester.Results);
    }

    /// <param name="x">On the whiteboard, on the drawing, on the vase for a flower, and on the sandcastle.</param>
    [Theory]
    [InlineData("Game_423", 0, 2.1f)]
    [InlineData("EE_Game_036", 0, 1.3f)]
    [InlineData("Game_384", 3.1f, -2.5f)]
    [InlineData("Game_574", 3.6f, -0.5f)]
    public void What_is_pulled_to_its_place_while_the_host_still_asks_is_handed_in(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(1.5);
        // Includes the mark of round 1, so the test looks at what the pull adds and not at how the
        // earlier round is marked.
        var before = tester.Results;

        // The destination comes from the data above and not from the key, in world units. It has
        // to lie on the picture named for each row, or the thing is not handed in.
        tester.Pull(World.Find<AnswerKey>()!.Rounds[1][0].Right.Thing, new Vector2(x, y));
        Assert.Equal(before, tester.Results);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
    }

    [Fact]
    public void The_taxi_may_be_driven_to_the_kerb_before_the_answer_while_the_host_still_asks()
    {
        using var tester = new Playtester("Game_053");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(5);
        var sign = World.Find<AnswerKey>()!.Rounds[1][0].Right.Thing;
        // The taxi takes the X of the right sign and a fixed height of its own, so it stops at the
        // kerb before the answer instead of on the sign itself.
        tester.Pull(World.Find<CarriedToAnswer>()!.Owner, sign.Position with { Y = -0.2f });
        // The one mark is from round 1. The taxi has arrived, but the answer waits until the host
        // has finished, and then makes it 11.
        Assert.Equal("1", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    /// <summary>Four dots are asked for, and the host would take three and one.</summary>
    [Fact]
    public void Bricks_may_be_laid_while_the_host_still_asks_and_balance_in_any_way()
    {
        using var tester = new Playtester("Game_427");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(3);
        var game = (Game_427ChallengeController)tester.Game;
        // Options 2 and 3 are laid where the host would use others, to show that the sum counts
        // and not the choice. Each is let go one unit above the middle of the platform.
        foreach (var brick in (int[])[2, 3])
            tester.Drag(brick, game.WeightPlatform.Position + Vector2.UnitY);
        // Still the mark of round 1: the bricks may be laid early, but the balance is judged after
        // the question.
        Assert.Equal("1", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    /// <param name="x">On the hand of the host, and on the child's nose.</param>
    [Theory]
    [InlineData("GP_Game_262", 3, -5.6f, -3)]
    [InlineData("GP_Game_583", 5, 6.6f, -1.9f)]
    public void Who_points_at_somebody_while_the_host_reminds_her_has_answered_when_he_has_finished(
        string scene,
        int round,
        float x,
        float y
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        var before = tester.Results;
        // She keeps still until the host takes the turn back to remind her. From here on he is
        // speaking again, and the tap a second later falls into that.
        tester.Host.RunUntil(() => !tester.Course.AwaitsAnswer, within: 12);
        tester.Host.Run(1);

        tester.Host.TapAt(Camera.WorldToStage(new Vector2(x, y)));
        Assert.Equal(before, tester.Results);
        // The tap is neither judged at once nor forgotten. The limit is long because the reminder
        // has to end first.
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 12);
    }

    /// <summary>On the friend in the book who is asked for, and beside the friends, to have the book read.</summary>
    [Theory]
    [InlineData(660, 270, "Yes!")]
    [InlineData(640, 120, "The duck has")]
    public void A_book_that_is_tapped_while_the_host_speaks_gives_the_answer_or_is_read(float x, float y, string words)
    {
        using var tester = new Playtester("Game_625");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(1);
        // The lines are joined into one string, so it is enough that the expected words occur
        // somewhere in a line. "The duck has" is just the beginning of one.
        var heard = "";
        _ = new Listener(tester.Host, (_, line) => heard += line);
        // One point lies on the friend who is asked for and gives praise, the other lies beside
        // the friends and has the book read. Both depend on where the picture stands on the stage.
        tester.Host.TapAt(new Vector2(x, y));
        Assert.False(tester.Course.AwaitsAnswer);
        tester.Host.RunUntil(() => heard.Contains(words), within: 9);
    }

    [Fact]
    public void Who_has_sheltered_the_visitor_may_find_what_else_it_needs_while_the_host_asks_for_that()
    {
        using var tester = new Playtester("Game_579");
        tester.Perform(tester.PlayToTurn(1).Right);
        tester.Host.Run(2.6);
        // The second turn of the same round. Sheltering the visitor has left no mark, and this
        // step, done while it is being asked for, leads to the one mark for both.
        tester.Perform(World.Find<AnswerKey>()!.Rounds[0][1].Right);
        Assert.Equal("", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "1", within: 6);
    }

    /// <summary>"Tap your answer", says the host, and has not asked yet.</summary>
    [Fact]
    public void Nobody_is_wrong_who_touches_an_answer_between_two_words_of_the_host()
    {
        using var tester = new Playtester("Game_588");
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        // Stops at the moment that line is heard, which is before the question. The touch that
        // follows would be judged if the game took it for an answer.
        tester.PlayUntil(() => heard.Contains(Patter.TapIt.English));
        tester.Touch(tester.Game.OptionObject(1));
        tester.AwaitTurn();
        // Nothing may have been noted by the time her turn comes, neither a 0 nor a 1.
        Assert.Equal("", tester.Results);
    }

    [Fact]
    public void Safe_cards_that_are_pulled_to_the_sign_one_after_the_other_stay_there_and_all_count()
    {
        using var tester = new Playtester("Game_558");
        tester.PlayToTurn(2);
        var (before, game) = (tester.Results, (Game_558_ChallengeController)tester.Game);
        foreach (var card in (int[])[1, 2, 5])
        {
            // The cards are pulled to a fixed place by the sign. Each gets 2.5 seconds before the
            // next, and its owner must be inactive by then, which is how a card that has been
            // taken shows.
            tester.Pull(game.opCards[card].Owner, new Vector2(2.5f, 2.6f));
            tester.Host.Run(2.5);
            Assert.False(game.opCards[card].Owner.Active);
        }
        // Three cards make three marks, though they came without waiting for the host in between.
        // The long limit leaves him time to deal with them in turn.
        tester.Host.RunUntil(() => tester.Results == before + "111", within: 20);
    }

    [Fact]
    public void What_she_says_of_the_next_card_while_the_host_explains_is_not_held_against_the_last_one()
    {
        using var tester = new Playtester("Game_558");
        tester.Tap(tester.PlayToTurn(1).Right.Thing);
        tester.AwaitTurn();
        var game = (Game_558_ChallengeController)tester.Game;
        // The same button is pressed twice in this test. For the first card it is wrong and gives
        // the 0; for the next card it is right and gives the 1.
        tester.Tap(game.buttons[0]);
        tester.Host.RunUntil(() => tester.Results == "0", within: 4);
        tester.Host.Run(1);
        // The next card is chosen and judged while the host still explains the first. If the press
        // were put down to the old card, the result would be 00.
        tester.Touch(game.opCards[1].Owner);
        tester.Touch(game.buttons[0]);
        tester.Host.RunUntil(() => tester.Results == "01", within: 10);
    }

    [Fact]
    public void Toys_may_be_put_onto_their_shadows_before_the_host_has_asked_for_that()
    {
        using var tester = new Playtester("GP_Game_162");
        var toys = World.Find<Game162_EndGameManager>()!;
        tester.PlayUntil(() => toys.isEndGameStarted);
        tester.Host.Run(1.5);
        // Each toy goes to the first of its targets, with a short pause between them. No question
        // has been asked by then, so the test looks at IsDone and not at Results.
        foreach (var toy in toys.endData)
        {
            tester.Drag(toy.endObject, toy.targetObject[0].Position);
            tester.Host.Run(0.3);
        }
        Assert.True(toys.IsDone);
    }

    [Fact]
    public void Who_goes_on_searching_while_a_find_flies_to_its_place_is_not_held_up()
    {
        using var tester = new Playtester("Game_048");
        tester.PlayToTurn(1);
        // A leaf and what lies under it, three times.
        var moves = World.Find<AnswerKey>()!.Rounds[0].Select(turn => turn.Right).ToArray();
        // The position is kept before the leaf is moved, since the leaf is the same object
        // afterwards and its Position will have changed.
        var (leaf, start) = (moves[2].Thing, moves[2].Thing.Position);
        tester.Perform(moves[0]);
        tester.Perform(moves[1]);
        tester.Perform(moves[2]);
        // The second leaf must have risen by more than one unit straight away, while the first
        // find is still on its way. If it had to wait for the find, it would be in its old place.
        Assert.True(leaf.Position.Y > start.Y + 1);

        // Leaves have even indices and what lies under them has the odd one after it. The third
        // leaf goes before the second find is taken, so the pairs need not be finished one by one.
        // Just the three finds are marked.
        foreach (var move in new[] { moves[4], moves[3], moves[5] })
            tester.Perform(move);
        tester.Host.RunUntil(() => tester.Results == "111", within: 9);
    }

    [Fact]
    public void Leaves_may_go_and_what_they_cover_be_found_while_the_host_still_asks()
    {
        using var tester = new Playtester("Game_048");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Game.ChallengeId == 2);
        tester.Host.Run(1);
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[1])
            tester.Perform(turn.Right);

        // These are the three finds of round 1. Those of round 2 have been made too, but they are
        // noted when the host has asked, and then the string doubles.
        Assert.Equal("111", tester.Results);
        tester.Host.RunUntil(() => tester.Results == "111111", within: 15);
    }

    [Fact]
    public void Who_taps_the_answer_and_the_bag_while_the_host_still_asks_sees_it_open()
    {
        using var tester = new Playtester("Game_460");
        tester.PlayToTurn(2);
        tester.PlayUntil(() => tester.Game.ChallengeId == 3);
        tester.Host.Run(1.5);
        var before = tester.Results;
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[2])
            tester.Perform(turn.Right);

        tester.Host.RunUntil(() => tester.Results == before + "1", within: 6);
        // Single throws unless the round has exactly one correct option. What that option targets
        // is the prize, and it becomes active when the bag opens.
        var prize = tester.Game.Options.Single(option => option.IsCorrect).targetObjData[0].targetObject!;
        tester.Host.RunUntil(() => prize.Active, within: 5);
    }

    [Fact]
    public void Zebras_may_be_led_into_the_barn_and_counted_while_the_host_asks_for_that()
    {
        using var tester = new Playtester("Game_150");
        tester.PlayToTurn(2);
        var barn = World.Find<BarnZebra_Controller>()!;
        tester.PlayUntil(() => tester.Game.ChallengeId == 3 && barn.IsAsking);
        // Index 2 holds the number for round 3. ToList fixes the zebras before the loop begins, so
        // whatever the game does with grassZebras while they move cannot disturb it.
        foreach (var place in barn.grassZebras.Take(barn.totalOppZebraCount[2]).ToList())
        {
            tester.Host.RunUntil(() => barn.isInteractable, within: 3);
            // Asked anew for every zebra, since the barn tells whether it now wants a touch or a
            // pull. A pull ends one unit above the middle of the barn.
            if (barn.IsTouchStep)
                tester.Touch(place.Figure());
            else
                tester.Pull(place.Figure(), barn.targetBarn.Position + new Vector2(0, 1));
            tester.Host.Run(0.5);
        }
        // The introduction has to end by itself once the zebras are in, without an answer from
        // anyone.
        tester.Host.RunUntil(() => !barn.opportunityIntro, within: 3);
    }

    /// <summary>"Which number is the biggest?", of four, three and two.</summary>
    /// <summary>He first tells how many are in the water already.</summary>
    [Fact]
    public void Zebras_may_be_led_into_the_pond_before_the_host_has_asked_for_that()
    {
        using var tester = new Playtester("EE_Game_025");
        tester.PlayToTurn(1);
        var game = (ZebraBathController)tester.Game;
        // CanClickGameOptions says that the game takes touches, and AwaitsAnswer that the host has
        // finished asking. The time in which the first is true and the second is not yet is what
        // this test is about.
        tester.PlayUntil(() => tester.Course.ChallengeId == 2 && StaticGameValues.CanClickGameOptions);
        foreach (var zebra in game.oppData[1].zebrasStanding)
        {
            Assert.False(tester.Course.AwaitsAnswer);
            tester.Pull(zebra, new Vector2(2.2f, -2));
            // A zebra that is being led must arrive before the next is pulled. The check at the
            // top of the loop then makes sure that the host is still speaking for that one too.
            tester.Host.RunUntil(() => !game.isLeading, within: 2);
        }
        Assert.True(game.dragFinished);
    }

    [Theory]
    [InlineData("GP_Game_493")]
    [InlineData("EE_Game_029")]
    public void Numbers_may_be_put_in_while_the_host_asks_for_them_and_none_is_wrong_by_then(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2 && StaticGameValues.CanClickGameOptions);
        var (before, turns) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1]);
        // A wrong number comes first. It must leave no mark in the second that follows, nor keep
        // the right ones from completing the round.
        tester.Perform(turns[0].Wrong!);
        tester.Host.Run(1);
        Assert.Equal(before, tester.Results);
        foreach (var turn in turns)
            tester.Perform(turn.Right);
        Assert.True(tester.Game.challengeCompleted);
    }

    [Theory]
    [InlineData("Game_316")]
    [InlineData("Game_464")]
    public void What_drifts_by_waits_while_a_mistake_is_explained(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(2);
        tester.Perform(turn.Wrong!);
        tester.Host.Run(1.5);
        // Read 1.5 seconds after the mistake, when the explanation is under way, and compared a
        // second later. The tolerance allows for rounding but for no drift.
        var place = turn.Right.Thing.Position.X;
        tester.Host.Run(1);
        Assert.Equal(place, turn.Right.Thing.Position.X, 0.001f);

        tester.Host.Run(6);
        // Things drift to the left, towards a smaller X. After the explanation the answer must
        // have gone on by more than 0.1, or waiting for her would have stopped it for good.
        Assert.True(turn.Right.Thing.Position.X < place - 0.1f);
    }

    /// <param name="speed">In units a second. Clouds are quick, and wait meanwhile.</param>
    [Theory]
    [InlineData("Game_464", 0)]
    [InlineData("Game_467", 0.35f)]
    public void What_drifts_by_may_be_caught_while_the_host_asks_again(string scene, float speed)
    {
        using var tester = new Playtester(scene);
        var answer = tester.PlayToTurn(2).Right.Thing;
        // Waits until a leading clip can be found, which means that the host is speaking. Nothing
        // is done before, so it is he who asks again.
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        var place = answer.Position;
        tester.Host.Run(1);
        // The old X less the new one is the way to the left in one second, and so the speed: 0.35
        // for Game_467, and 0 where the thing waits.
        Assert.Equal(speed, place.X - answer.Position.X, 0.02f);

        // Pulled 1.2 units straight down from where it was a second ago. The result then has one
        // mark for each of the two rounds.
        tester.Pull(answer, place - 1.2f * Vector2.UnitY);
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    [Theory]
    [InlineData("Game_622")]
    [InlineData("Game_1622")]
    [InlineData("Game_471")]
    public void No_letter_is_wrong_while_the_host_still_asks(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2 && StaticGameValues.CanClickGameOptions);
        Assert.False(tester.Course.AwaitsAnswer);
        var before = tester.Results;
        // A wrong letter, touched when the game takes touches but the host has not finished. Four
        // seconds later there must still be no 0 for it.
        tester.Touch(tester.Options(right: false)[0]);
        tester.Host.Run(4);
        Assert.Equal(before, tester.Results);
    }

    [Fact]
    public void A_letter_in_the_soup_may_be_read_in_passing_and_numbers_be_found_or_pulled_out_while_the_host_explains()
    {
        using var tester = new Playtester("Game_937");
        tester.PlayToTurn(2);
        var (before, turns) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1]);
        tester.Touch(turns[0].Wrong!.Thing);
        tester.Host.Run(0.5);
        tester.Perform(turns[0].Right);
        tester.Host.Run(2);
        // A wrong letter and the first number have been touched, and neither may be judged, for in
        // this round the marks come with the handing in.
        Assert.Equal(before, tester.Results);

        // The last turn of the round hands it in. One number has been found and the others are
        // missing, hence the 0.
        tester.Perform(turns[^1].Right);
        Assert.Equal(before + "0", tester.Results);
        // The second number is pulled out of the soup instead of being touched, to show that both
        // ways count. The loop then finds the rest and ends with the second handing in, which
        // brings the 1.
        tester.Pull(turns[1].Right.Thing, new Vector2(2.9f, -2));
        foreach (var turn in turns.Skip(2))
            tester.Perform(turn.Right);
        tester.Host.RunUntil(() => tester.Results == before + "01", within: 9);
    }

    [Fact]
    public void A_number_that_was_forgotten_in_the_soup_may_be_found_and_handed_in_at_once()
    {
        using var tester = new Playtester("Game_937");
        tester.PlayToTurn(2);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        // The first number is left out, so the handing in at the end of the others gives a 0. Then
        // the missing one is found and all is handed in again at once, which gives the 1. With
        // numbers a, b, c the order is b, c, hand in, a, hand in.
        foreach (var move in (Move[])[.. moves.Skip(1), moves[0], moves[^1]])
        {
            tester.Perform(move);
            tester.Host.Run(0.5);
        }
        Assert.Equal(before + "01", tester.Results);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_shows_how_many_frogs_there_are_while_the_host_tells_it_has_not_answered(bool knowsAnswer)
    {
        using var tester = new Playtester("Game_220");
        tester.PlayToTurn(1);
        var (game, turns) = (tester.Game, World.Find<AnswerKey>()!.Rounds[0]);
        // The last turn of the round is the number, and the others are the frogs. They are all
        // brought, so that the host begins to tell how many there are.
        foreach (var turn in turns.SkipLast(1))
            tester.Perform(turn.Right);
        var two = game.OptionObject(1);
        tester.Host.RunUntil(() => two.IsActive);
        tester.Host.Run(4);
        Assert.False(tester.Course.AwaitsAnswer);

        // One case touches the right number, the other a wrong one. The early touch may earn a 1
        // if it was right, but leaves nothing if it was not.
        tester.Touch(knowsAnswer ? turns[^1].Right.Thing : two);
        tester.AwaitTurn();
        tester.Host.Run(3);
        Assert.Equal(knowsAnswer ? "1" : "", tester.Results);
    }

    /// <param name="isAsking">Whether the host has yet to ask to the end.</param>
    /// <param name="slip">Whether her finger has come to a wrong one first.</param>
    [Theory]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Both_answers_of_a_check_up_may_be_picked_while_it_asks_or_after_a_slip(bool isAsking, bool slip)
    {
        using var tester = new Playtester("EE_Game_010");
        tester.PlayToTurn(isAsking ? 1 : 2);
        if (isAsking)
        {
            tester.PlayUntil(() => tester.Game.ChallengeId == 2);
            tester.Host.Run(3.5);
        }
        // The two cases must differ here: while the host is asking he awaits no answer, and in the
        // case with the slip he does. Should the timing shift, this fails before the answers are
        // tried.
        Assert.NotEqual(isAsking, tester.Course.AwaitsAnswer);
        // With a slip, one wrong option is touched before the two right ones; without it, Take(0)
        // adds nothing.
        foreach (var answer in tester.Options(right: false).Take(slip ? 1 : 0).Concat(tester.Options(right: true)))
        {
            tester.Touch(answer);
            tester.Host.Run(0.5);
        }
        // Two rounds with two answers each give four marks. The slip must not show as a 0 among
        // them.
        tester.Host.RunUntil(() => tester.Results == "1111", within: 6);
    }

    [Fact]
    public void A_chick_may_be_put_right_while_the_host_still_explains()
    {
        using var tester = new Playtester("Game_186");
        tester.PlayToTurn(1);
        var (game, turns) = ((Game_186_ChallengeController)tester.Game, World.Find<AnswerKey>()!.Rounds[0]);
        // Plays on until a turn comes up for which the key knows a wrong move, since not every
        // turn offers one.
        tester.PlayUntil(() => tester.OpenTurn is { Wrong: not null });
        tester.Make(tester.OpenTurn!.Wrong!);
        tester.Host.RunUntil(() => game.IsButtonIn);
        tester.Host.Run(2);
        // The button can be pressed once it is in, and handing in the wrong pattern gives the 0.
        // What follows takes place during the explanation of that.
        tester.Tap(game.HandleObj);
        tester.Host.RunUntil(() => tester.Results == "0");
        tester.Host.Run(2.5);

        // The last turn of the round hands the pattern in, so the one before it is the last chick,
        // and it belongs in the last hole.
        tester.Make(turns[^2].Right);
        Assert.True(game.IsSettled(game.holes.Length - 1));
    }

    [Fact]
    public void What_is_handed_in_may_be_begun_while_the_host_asks_and_put_right_while_he_explains()
    {
        using var tester = new Playtester("Game_609");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        WaitForHost();
        tester.Perform(moves[0]);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        // Handed in with just the first part in place, which is too little and gives the 0.
        tester.Perform(moves[^1]);
        Assert.Equal(before + "0", tester.Results);

        WaitForHost();
        // Another press on the same is none.
        for (var presses = 0; presses < 3; presses++)
            tester.Perform(moves[^1]);
        // The first part was laid while the host asked and is not laid again. If it had been lost,
        // this handing in would give another 0.
        foreach (var move in moves[1..])
            tester.Perform(move);
        Assert.Equal(before + "01", tester.Results);

        // Waits for a leading clip and then one second more, so that what comes next falls into
        // the middle of what he says. It is used for the question and for the explanation.
        void WaitForHost()
        {
            tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
            tester.Host.Run(1);
        }
    }

    [Theory]
    [InlineData("Game_094")]
    [InlineData("GP_Game_211")]
    [InlineData("GP_Game_212")]
    [InlineData("GP_Game_341")]
    public void Whatever_is_carried_as_soon_as_the_host_speaks_stays_and_may_be_handed_in(string scene)
    {
        using var tester = new Playtester(scene);
        var key = World.Find<AnswerKey>()!;
        // FirstTurn is the number of a round counted from one, hence the 1 taken off for the index
        // below. The clip must be there as well, as the round may have begun before the host
        // speaks.
        tester.PlayUntil(() =>
            tester.Course.ChallengeId == key.FirstTurn && AudioMixer.Current.Latest(clip => clip.Leads) is not null
        );
        tester.Host.Run(1.2);
        Assert.False(tester.Course.AwaitsAnswer);
        foreach (var turn in key.Rounds[key.FirstTurn - 1])
        {
            tester.Perform(turn.Right);
            tester.Host.Run(0.5);
        }
        // The carrying and the handing in have all been done early, and yield one mark for the
        // round.
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_bridge_that_is_led_elsewhere_while_the_host_explains_stays_there()
    {
        using var tester = new Playtester("Game_383");
        var turn = tester.PlayToTurn(1);
        tester.Perform(turn.Wrong!);
        tester.Host.Run(0.5);
        tester.Perform(turn.HandIn!);
        tester.Host.Run(2);
        // The bridge is led to the right place during the explanation. If it were put back when
        // the host has finished, the next handing in would be wrong again and the result 00.
        tester.Perform(turn.Right);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        tester.Host.Run(0.5);
        tester.Perform(turn.HandIn!);
        Assert.Equal("01", tester.Results);
    }

    [Theory]
    [InlineData("Game_138", 1)]
    [InlineData("Game_211", 2)]
    [InlineData("Game_345", 4)]
    [InlineData("Game_379", 3)]
    [InlineData("Game_498", 4)]
    [InlineData("Game_564", 2)]
    [InlineData("GP_Game_211", 2)]
    [InlineData("GP_Game_377", 3)]
    public void What_is_right_stays_after_a_mistake_and_may_be_finished_while_the_host_explains(string scene, int round)
    {
        using var tester = new Playtester(scene);
        // Stops before the last real turn of the round; the very last one hands in. Everything
        // earlier in the round has been done rightly by then, and must stay through the mistake.
        tester.PlayUntil(() => tester.OpenTurn is { } turn && turn == World.Find<AnswerKey>()!.Rounds[round - 1][^2]);
        var (before, last, handIn) = (tester.Results, tester.OpenTurn!, World.Find<AnswerKey>()!.Rounds[round - 1][^1]);
        // Where the last turn has a wrong move and a handing in of its own, the mistake is made
        // with it. Elsewhere the turn is just left undone, and handing in is wrong because
        // something is missing.
        if (last is { HandIn: not null, Wrong: { } wrong })
            tester.Perform(wrong);
        tester.Host.Run(0.5);
        tester.Perform(handIn.Right);
        Assert.Equal(before + "0", tester.Results);

        tester.Host.Run(1.5);
        Assert.False(tester.Course.AwaitsAnswer);
        tester.Perform(last.Right);
        tester.Host.Run(1);
        tester.Perform(handIn.Right);
        tester.Host.Run(1);
        // Only the last turn has been repeated, so the 1 shows that the earlier work was still in
        // place.
        Assert.Equal(before + "01", tester.Results);
    }

    [Theory]
    [InlineData("Game_346")]
    [InlineData("Game_379")]
    public void What_she_has_pulled_at_before_the_host_explains_can_be_added_and_handed_in(string scene)
    {
        using var tester = new Playtester(scene);
        // Index 1 is round 2, and the turn before its last is the final thing to be placed. The
        // button, option 0, is what hands in.
        tester.PlayUntil(() => tester.OpenTurn is { } turn && turn == World.Find<AnswerKey>()!.Rounds[1][^2]);
        var (before, last, button) = (tester.Results, tester.OpenTurn!.Right, tester.Game.OptionObject(0));
        var (from, to) = (Camera.WorldToStage(last.Thing.Position), Camera.WorldToStage(last.Way!()[^1]));
        // Pressed too early, with one thing missing. Touches on the options are shut off from then
        // on, as the next line checks.
        tester.Host.Tap(button);
        Assert.False(StaticGameValues.CanClickGameOptions);
        // The finger goes down while touches are shut off, and is still down when they are let in
        // again. The step lets the game see the press before the move, and the release comes a
        // second later, over the destination.
        tester.Host.Loop.Input.PointerDown(from);
        tester.Host.Step();
        tester.Host.Loop.Input.PointerMove(to);
        tester.Host.Run(1);
        tester.Host.Loop.Input.PointerUp(to);
        tester.Host.Run(0.5);

        tester.Tap(button);
        tester.Host.Run(0.5);
        Assert.Equal(before + "01", tester.Results);
    }

    [Fact]
    public void The_green_button_takes_a_press_while_the_host_names_it()
    {
        using var tester = new Playtester("Game_626");
        tester.PlayToTurn(4);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[3].ConvertAll(turn => turn.Right));
        // Three moves do the work of round 4, and the fourth is the green button. The press comes
        // while the host is naming it and must count at once.
        foreach (var move in moves[..3])
            tester.Perform(move);
        tester.Host.Run(1);
        Assert.False(tester.Course.AwaitsAnswer);

        tester.Perform(moves[3]);
        Assert.Equal(before + "1", tester.Results);
    }

    /// <summary>Her finger goes ahead of the bus, and lets go as it touches what waits at the end.</summary>
    [Theory]
    [InlineData("Game_931")]
    [InlineData("GP_Game_900")]
    public void A_bus_may_be_led_along_the_road_while_the_host_still_asks(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == 3);
        var before = tester.Results;
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        var way = World.Find<AnswerKey>()!.Rounds[2][0].Right.Way!();
        // The first point of the way and the last two are left out. The finger so starts ahead of
        // the bus and lets go short of the end, and the bus still has to arrive within a second.
        tester.Host.Drag([.. way.Skip(1).SkipLast(2).Select(point => Camera.WorldToStage(point))]);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 1);
    }

    /// <summary>Even rounds are made for taps on the word, and odd ones for the ball. The other way is early, too.</summary>
    [Theory]
    [InlineData(2)]
    [InlineData(3)]
    public void A_word_may_be_found_with_a_ball_or_a_tap_while_it_is_asked_for(int round)
    {
        using var tester = new Playtester("Game_635");
        tester.PlayToTurn(round - 1);
        tester.PlayUntil(() => tester.Game.ChallengeId == round);
        tester.Host.Run(1);
        var (ball, board) = (tester.Game.OptionObject(0), tester.Options(right: true)[^1]);
        var before = tester.Results;
        // Each case takes the way that the round is not made for: in round 2 the ball is dragged
        // to the board, and in round 3 the board is tapped.
        if (round % 2 == 0)
            tester.Host.Drag(Camera.WorldToStage(ball.Position), Camera.WorldToStage(board.Position));
        else
            tester.Host.TapAt(Camera.WorldToStage(board.Position));
        Assert.False(tester.Course.AwaitsAnswer);

        tester.Host.Run(3);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void Who_sees_the_light_at_the_bridge_may_stop_while_the_host_still_tells_about_that()
    {
        using var tester = new Playtester("Game_304");
        tester.PlayUntil(() => tester.Course.ChallengeId == 4);
        var before = tester.Results;
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        tester.Host.Run(1);
        // Option 0 is what stops the ride. It counts within a second, so the answer does not wait
        // for the host to finish.
        tester.Touch(tester.Game.OptionObject(0));
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 1);
    }

    /// <summary>She touches it on and on, also after the praise.</summary>
    [Fact]
    public void The_stop_sign_in_the_corner_is_an_answer_while_the_host_asks_at_a_red_light()
    {
        using var tester = new Playtester("Game_286");
        tester.PlayUntil(() => tester.Course is { ChallengeId: 2, IsChallengeOver: false });
        tester.Host.Run(0.5);
        var sign = StopButtonController.Instance!;
        // Goes on while round 2 lasts and, after it, until the host awaits the next answer. The
        // sign is so touched again through the praise and the next question.
        while (tester.Course is { ChallengeId: 2 } or { AwaitsAnswer: false })
        {
            tester.Host.Tap(sign.stopButton);
            tester.Host.Run(0.5);
        }
        // One mark for each of the two rounds, however often the sign was touched, and no way out
        // of the game has opened meanwhile.
        Assert.Equal(("11", false), (tester.Results, sign.stopButton_Outside.Active));
    }

    [Theory]
    [InlineData("Game_340")]
    [InlineData("GP_Game_609")]
    public void The_stop_sign_in_the_corner_is_an_octagon_while_the_host_asks_for_one(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course is { ChallengeId: 5, IsChallengeOver: false });
        tester.Host.Run(1);
        var before = tester.Results;
        tester.Host.Tap(StopButtonController.Instance!.stopButton);
        // Long enough for the question to end, and for a second mark to show if the touch were
        // counted twice.
        tester.Host.Run(12);
        Assert.Equal(before + "1", tester.Results);
    }

    [Fact]
    public void The_alien_that_she_touches_last_or_pulls_along_while_the_host_still_asks_flies_the_ship()
    {
        using var tester = new Playtester("Game_600", Style.Idle);
        var game = (Game_600_ChallengeController)tester.Game;
        tester.Host.Run(8.5);
        tester.Tap(game.ufoAnimations[(int)Aliens.PinkGurl].Owner);
        // Two aliens are chosen one after the other, the first by a tap and the second by pulling
        // it along. The later choice replaces the earlier one.
        tester.Pull(game.ufoAnimations[(int)Aliens.BlueBoii].Owner, new(-5, 3));
        Assert.False(game.AwaitsSaucer);
        tester.Host.RunUntil(() => game.ChallengeId == 1, within: 10);
        // The whole list is compared, so the test also fails if the first alien is still active
        // beside the second.
        Assert.Equal([game.aliens[(int)Aliens.BlueBoii]], game.aliens.Where(alien => alien.IsActive));
    }

    /// <summary>The iguana is picked, and the igloo starts like it.</summary>
    [Fact]
    public void She_who_mends_a_pair_while_the_host_explains_what_was_wrong_is_right()
    {
        using var tester = new Playtester("Game_432");
        tester.PlayToTurn(5);
        var before = tester.Results;
        tester.Tap(tester.Game.OptionObject(0));
        tester.Tap(tester.Game.OptionObject(3));
        // Option 0 is right and option 3 does not go with it, hence 10. The host now explains,
        // which the second half of the pair confirms.
        Assert.Equal((before + "10", false), (tester.Results, tester.Course.AwaitsAnswer));

        // Just the wrong half is replaced. The first pick still holds, so one touch completes the
        // pair and adds one 1.
        tester.Touch(tester.Game.OptionObject(1));
        tester.Host.RunUntil(() => tester.Results == before + "101", within: 6);
    }

    [Fact]
    public void What_the_host_asks_about_may_be_pulled_to_the_answer_while_he_explains()
    {
        using var tester = new Playtester("Game_930");
        var (turn, before) = (tester.PlayToTurn(3), tester.Results);
        tester.Tap(turn.Wrong!.Thing);
        tester.Host.RunUntil(() => tester.Results == before + "0", within: 3);
        tester.Host.Run(1);
        // Here the picture that is asked about is dragged from its place at (600, 180) to the
        // answer, where the turn before was a tap on an answer.
        tester.Host.Drag(new Vector2(600, 180), Camera.WorldToStage(turn.Right.Thing.Position));
        tester.Host.RunUntil(() => tester.Results == before + "01", within: 8);
    }

    [Fact]
    public void What_is_carried_to_its_place_while_the_host_asks_to_choose_it_is_there_when_he_has_finished()
    {
        using var tester = new Playtester("GP_Game_393");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip.Leads) is not null);
        tester.Host.Run(1);
        tester.Pull(tester.Game.OptionObject(0), tester.Game.Options[0].targetObjData[0].targetObject!.Position);
        Assert.Equal("", tester.Results);
        // Two marks for one pull: it stands for choosing the thing and for bringing it to its
        // place. Neither is noted while the host still speaks.
        tester.Host.RunUntil(() => tester.Results == "11", within: 6);
    }

    /// <param name="words">By which she knows what belongs where.</param>
    [Theory]
    [InlineData("Game_268", 5, "What makes this shadow?")]
    [InlineData("Game_210", 1, "The big monster eats capital letters.")]
    public void What_is_carried_while_the_host_still_asks_is_in_its_place_when_he_has_finished(
        string scene,
        int round,
        string words
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == round);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, line) => heard.Add(line));
        // Not a fixed time but the line that tells her enough. The move would be a guess before
        // it, and the host has more to say after it.
        tester.Host.RunUntil(() => heard.Contains(words), within: 15);
        var before = tester.Results;
        tester.Perform(World.Find<AnswerKey>()!.Rounds[round - 1][0].Right);
        Assert.Equal(before, tester.Results);
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 8);
    }

    /// <summary>"Tap both pictures, one after the other." Then he asks which comes first.</summary>
    [Fact]
    public void What_comes_later_is_no_wrong_answer_before_the_first_is_asked_for()
    {
        using var tester = new Playtester("GP_Game_035");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(4);
        // Called as a static method because Reverse on the list itself would turn the key round in
        // place and return nothing. The later picture is so touched first.
        foreach (var turn in Enumerable.Reverse(World.Find<AnswerKey>()!.Rounds[1]).ToList())
        {
            tester.Host.TapAt(Camera.WorldToStage(turn.Right.Grip));
            tester.Host.Run(1);
        }
        tester.Host.RunUntil(() => tester.Results != "", within: 10);
        // The early touch on the later picture leaves no 0, and the first picture gives the 1 as
        // soon as something is noted.
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void A_rock_that_is_refused_may_be_carried_on_while_the_host_explains()
    {
        using var tester = new Playtester("Game_210");
        var turn = tester.PlayToTurn(1);
        // The eater is the last point of the right way. The touch before the pull must neither
        // carry the rock there nor spoil the pull.
        var (rock, eater) = (turn.Right.Thing, turn.Right.Way!()[^1]);
        tester.Make(turn.Wrong!);
        tester.Host.Run(0.5);
        // Who only touches it has not carried it.
        tester.Touch(rock);
        tester.Pull(rock, eater);
        Assert.Equal("01", tester.Results);
    }

    [Theory]
    [InlineData("Game_081", "1")]
    [InlineData("Game_115", "11111")]
    // Treats on a tray, and numbers in a train.
    [InlineData("EE_Game_002", "11")]
    [InlineData("EE_Game_029", "11")]
    // Crystals in a door.
    [InlineData("Game_425", "1")]
    public void A_row_may_be_laid_while_the_host_asks_for_it(string scene, string results)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var before = tester.Results;
        // The row can be laid as soon as touches are taken, which here is before the host has
        // finished asking.
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        Assert.False(tester.Course.AwaitsAnswer);
        // TakeWhile asks before each turn, not once for all. It stops as soon as the round is
        // complete, so no move is made on a row that has already been accepted.
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[1].TakeWhile(_ => !tester.Game.challengeCompleted))
            tester.Perform(turn.Right);
        Assert.Equal(before + results, tester.Results);
    }

    /// <summary>She knows the question from the round before. While aliens still come, she has not seen them all.</summary>
    [Theory]
    [InlineData(0.3, "")]
    [InlineData(2.7, "1")]
    public void Who_knows_what_will_be_asked_may_answer_just_before(double time, string result)
    {
        using var tester = new Playtester("EE_Game_007");
        tester.PlayToTurn(1);
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var before = tester.Results;
        // After 0.3 seconds aliens are still coming and the touch is dropped; after 2.7 it counts.
        // The nine seconds below would also bring out a mark that came late.
        tester.Host.Run(time);
        tester.Touch(tester.Options(right: true)[0]);
        tester.Host.Run(9);
        Assert.Equal(before + result, tester.Results);
    }

    /// <summary>One for each butterfly that leaves, while the host still tells of that or as he helps with the first.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Cubes_may_be_taken_off_the_table_while_the_host_speaks(bool isHelped)
    {
        using var tester = new Playtester("GP_Game_372");
        var game = (GP_Game_372_ChallangeController)tester.Game;
        tester.PlayUntil(() => game.tableHandle.Active);
        // Both places are worked out before anything moves: the last cube of the row, and the pile
        // that takes the cubes. Both drags of the second case start from the same point.
        var (row, pile) = (
            Camera.WorldToStage(game.ansCube[^1].Position),
            Camera.WorldToStage(game.dummyCollider.Position)
        );
        if (isHelped)
        {
            tester.AwaitTurn();
            tester.Host.RunUntil(() => game.IsHelping, within: 20);
            tester.Host.Loop.Input.PointerDown(row);
            // Her finger is already on a cube when the host's own makes the counter 1. Hers is
            // then carried to the pile and makes it 2, so his help must not take it from her hand.
            tester.Host.RunUntil(() => game.counter == 1, within: 5);
            tester.Host.Loop.Input.PointerMove(pile);
            tester.Host.Run(0.2);
            tester.Host.Loop.Input.PointerUp(pile);
        }
        else
            foreach (var _ in (int[])[1, 2])
            {
                tester.Host.Drag(row, pile);
                tester.Host.Run(0.5);
            }
        // Both cases end with two cubes: one of his and one of hers, or two of hers.
        tester.Host.RunUntil(() => game.counter == 2, within: 1);
    }

    [Theory, InlineData("GP_Game_371"), InlineData("GP_Game_372")]
    public void A_cube_that_she_moves_just_as_the_host_offers_to_counts_and_he_leaves_his_out(string scene)
    {
        using var tester = new Playtester(scene);
        var move = tester.PlayToTurn(3).Right;
        var game = (CubeBuildingController)tester.Game;
        tester.Host.RunUntil(() => game.IsHelping, within: 20);
        tester.Host.Run(1);
        tester.Pull(move.Thing, move.Way!()[^1]);
        tester.Host.Run(4);
        // Her cube counts, and the host drops the one he was about to move. If both had gone, the
        // count would be 2.
        Assert.Equal(1, game.cubeCount);
    }

    [Fact]
    public void A_home_may_be_furnished_while_the_host_tells_how()
    {
        using var tester = new Playtester("Game_520");
        var game = (Game_520ChallengeController)tester.Game;
        tester.Host.Run(1);
        // Two things are enough to end the introduction. Each must appear at its place within a
        // second before the next is pulled.
        foreach (var thing in game.introInfo.Take(2))
        {
            tester.Pull(thing.interactingObjects, new Vector2(0, -0.6f));
            tester.Host.RunUntil(() => thing.targetObjects.Active, within: 1);
        }
        Assert.False(game.IntroSegmentPlaying);
    }

    [Fact]
    public void The_classroom_may_be_tidied_while_the_host_tells_how()
    {
        using var tester = new Playtester("Game_633");
        var game = (Game_633_ChallengeController)tester.Game;
        tester.Host.RunUntil(() => game.IsAsking);
        var move = World.Find<AnswerKey>()!.Rounds[0][0];
        // What is wrong by then is no mistake yet.
        tester.Perform(move.Wrong!);
        tester.Perform(move.Right);
        Assert.True(game.IsAsking);
        // The wrong move has left no 0, and the right one has counted although the host is still
        // asking.
        Assert.Equal("1", tester.Results);
    }

    [Fact]
    public void Pieces_that_are_brought_while_the_host_still_places_his_own_follow_it()
    {
        using var tester = new Playtester("GP_Game_350");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(2);
        // The first two pieces are left to the host, who is still placing them. The others are
        // brought at a time when touches on the options are shut off, and must be kept until his
        // are done.
        foreach (var piece in tester.Game.Options.Skip(2))
            tester.Pull(piece.interactionObject, piece.targetObjData[0].targetObject!.Position);
        Assert.False(StaticGameValues.CanClickGameOptions);
        tester.Host.RunUntil(() => tester.Course.IsChallengeOver, within: 6);
    }

    [Fact]
    public void Planets_that_are_tapped_while_the_host_speaks_tell_their_numbers()
    {
        using var tester = new Playtester("GP_Game_166");
        tester.Host.Run(3);
        var planets = World.FindAll<MeetingPicture>().ConvertAll(picture => picture.Owner);
        tester.Touch(planets[0]);
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions, within: 6);
        tester.Host.Run(1);
        tester.Touch(planets[1]);
        // The second planet is touched when touches are taken, and tells its number at once. The
        // first was touched earlier, and has to catch up within three seconds.
        Assert.True(HasTold(planets[1]));
        tester.Host.RunUntil(() => HasTold(planets[0]), within: 3);

        // Each does so once.
        static bool HasTold(SceneObject planet) => !planet.Require<Collider>().Enabled;
    }

    /// <summary>She also slides her finger over them once he has asked.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Shells_that_are_touched_while_the_host_speaks_tell_the_parts_of_a_word(bool slides)
    {
        using var tester = new Playtester("GP_Game_031");
        var game = (GP_Game_031_OverrideScript)tester.Game;
        tester.PlayUntil(() => game.ChallengeId == 2);
        // Index 1 belongs to challenge 2. The shells are taken from the introduction's own list,
        // so they are the ones it waits for.
        var shells = game.oppWiseIntroTime[1].introObjects;
        tester.Host.Run(slides ? 6 : 2);
        // Either one slide from the first shell to the second, or a touch on each while the host
        // is earlier in his speech. Both must end the introduction.
        if (slides)
            tester.Pull(shells[0], shells[1].Position);
        else
            foreach (var shell in shells)
                tester.Touch(shell);
        tester.Host.RunUntil(() => !game.isIntroPlaying, within: 7);
    }

    [Fact]
    public void Who_writes_the_next_number_while_it_is_asked_for_is_not_shown_how()
    {
        using var tester = new Playtester("Game_489");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        tester.Host.Run(2);
        var before = tester.Results;
        var moves = World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right);
        // All moves but the last, which hands in. They are made while the number is still being
        // asked for.
        moves[..^1].ForEach(tester.Perform);
        // A demonstration would take the turn from her, so it must become hers within five
        // seconds.
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 5);
        tester.Perform(moves[^1]);
        Assert.Equal(before + "1", tester.Results);
    }

    [Theory, InlineData("Game_606"), InlineData("Game_23921")]
    public void What_is_written_as_the_host_tells_of_the_green_button_can_be_handed_in_at_once(string scene)
    {
        using var tester = new Playtester(scene);
        var game = (DrawingChallengeController)tester.Game;
        tester.PlayUntil(() => game.greenbutton.Picture.Alpha > 0);
        tester.Host.Stroke(new Vector2(576, 304), new Vector2(647, 240), new Vector2(652, 564));
        Assert.False(tester.Course.AwaitsAnswer);
        // The move is made by hand because the stroke above was drawn freely, and not taken from
        // the key. The button counts although the host is still telling of it.
        tester.Perform(Move.Tap(game.greenbutton.Owner));
        Assert.Equal("1", tester.Results);
    }

    /// <summary>The button is pale until he has told of it, or has finished.</summary>
    [Theory, InlineData("Write the letter S."), InlineData("Write the letter C.")]
    public void A_letter_that_is_handed_in_while_the_host_still_asks_counts_as_soon_as_the_button_works(string asked)
    {
        using var tester = new Playtester("Game_637");
        // There may be no leading clip at all, and then the comparison is with null and simply
        // fails until one is heard.
        tester.PlayUntil(() => AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name == asked);
        var before = tester.Results;
        // The same stroke serves for both letters: from the upper right to the left and back to
        // the lower right. It is handed in before the button works, so nothing is noted yet.
        tester.Host.Stroke(new Vector2(704, 296), new Vector2(436, 416), new Vector2(704, 536));
        tester.Touch(((DrawingChallengeController)tester.Game).greenbutton.Owner);
        Assert.Equal((before, false), (tester.Results, tester.Course.AwaitsAnswer));
        tester.Host.RunUntil(() => tester.Results == before + "1", within: 8);
    }

    /// <summary>In one round while the host reads the recipe out, and in another while he explains a mistake.</summary>
    [Theory, InlineData(2, false), InlineData(4, true)]
    public void Toppings_may_be_put_on_while_the_host_speaks(int round, bool errs)
    {
        using var tester = new Playtester("Game_393");
        var game = (Game_393_challengeController)tester.Game;
        // Without a mistake the round is entered as soon as it begins, during the recipe. With
        // one, the turn must be hers first, or the wrong topping would be taken for an early one.
        tester.PlayUntil(() => game.ChallengeId == round && (tester.Course.AwaitsAnswer || !errs));
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);
        var turns = World.Find<AnswerKey>()!.Rounds[round - 1].SkipLast(1).ToList();
        var toppings = turns.ConvertAll(turn => turn.Right);
        // Put second, after one right topping, so that the others have to be laid while the
        // mistake is explained.
        if (errs)
            toppings.Insert(1, turns[0].Wrong!);
        foreach (var topping in toppings)
        {
            tester.Pull(topping.Thing, topping.Way!()[^1]);
            tester.Host.Run(0.2);
        }
        // The marks are not looked at. The pizza is complete when the finished one can be touched,
        // and the last turn of the round, left out above, is not needed for that.
        var finished = game.pizzaData[round - 1].correctPerspectivePizza;
        tester.Host.RunUntil(() => finished.Require<Collider>().Enabled, within: 1);
    }

    [Theory]
    [InlineData("GP_Game_111", 3, "01111")]
    [InlineData("Game_111", 4, "0111")]
    public void A_part_that_was_taken_too_early_may_be_followed_by_the_right_one_at_once(
        string scene,
        int round,
        string results
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Course.ChallengeId == round && tester.Course.AwaitsAnswer);
        var (before, turns) = (tester.Results, World.Find<AnswerKey>()!.Rounds[round - 1]);

        // The second part is taken before the first, which is the 0. The loop then starts from the
        // beginning and takes the second part again, so GP_Game_111 gives 0 and four 1s.
        tester.Perform(turns[1].Right);
        tester.Host.Run(1.5);
        Assert.False(tester.Course.AwaitsAnswer);
        foreach (var turn in turns)
            tester.Perform(turn.Right);

        Assert.Equal(before + results, tester.Results);
    }

    [Fact]
    public void A_pattern_may_be_mended_while_the_host_explains_but_not_handed_in_again_as_it_is()
    {
        using var tester = Playing.At("Game_183", round: 1, out Game_183_ChallengeController game);
        // Index pairs each kind with its hole. The kinds alternate but for the last, where hole 7
        // gets 0 instead of 1, and that makes the pattern wrong.
        foreach (var (hole, kind) in new[] { 0, 1, 0, 1, 0, 1, 0, 0 }.Index())
            tester.Drag(kind, game.holes[hole].Position);
        tester.Tap(game.goldCheck.Owner);
        tester.Host.Run(1);
        // Nothing has changed since the first press, so this one must not add another 0.
        tester.Touch(game.goldCheck.Owner);
        Assert.Equal("0", tester.Results);

        // Option 1 goes into the last hole, over what lies there. Now the pattern differs from the
        // one judged, so the next press counts.
        tester.Pull(game.OptionObject(1), game.holes[^1].Position);
        tester.Touch(game.goldCheck.Owner);
        Assert.Equal("01", tester.Results);
    }

    [Fact]
    public void A_shape_that_is_put_right_while_the_host_explains_takes_the_place_of_the_wrong_one()
    {
        using var tester = Playing.At("Game_120", round: 1, out Game120_ChallengeConOverrideScript game);
        var turns = World.Find<AnswerKey>()!.Rounds[0];
        // Fills the slots, with the wrong shape wherever the key has one for that turn and the
        // right one elsewhere.
        foreach (var turn in turns.Take(Game120_ChallengeConOverrideScript.Slots))
            tester.Perform(turn.Wrong ?? turn.Right);
        tester.Touch(game.CheckBtn);
        tester.Host.Run(1);
        // The last turn is the check, so this is the last shape. It lands on a filled slot and has
        // to replace what is there, or the second check would be another 0.
        tester.Perform(turns[^2].Right);
        tester.Host.Run(1);
        tester.Touch(game.CheckBtn);
        Assert.Equal("01", tester.Results);
    }

    [Fact]
    public void The_shell_and_the_number_that_the_host_asks_for_may_be_given_before_he_has_finished()
    {
        using var tester = new Playtester("GP_Game_484");
        tester.PlayUntil(() => tester.Course.ChallengeId == 2);
        var moves = World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right);
        WaitFor("How many crabs");
        tester.Touch(moves[0].Thing);
        // Counted at once, although the host has not finished his question. The number below is
        // likewise taken half a second into his next line.
        Assert.Equal("1", tester.Results);
        WaitFor("There were ten");
        tester.Pull(moves[1].Thing, moves[1].Way!()[^1]);
        Assert.Equal("11", tester.Results);

        void WaitFor(string words)
        {
            // Without a leading clip the expression is null, and comparing it with true makes that
            // a no instead of an error.
            tester.Host.RunUntil(
                () => AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name.StartsWith(words) == true,
                within: 20
            );
            tester.Host.Run(0.5);
        }
    }

    [Fact]
    public void An_animal_is_in_no_wrong_place_before_the_host_has_told_which_is_right()
    {
        using var tester = new Playtester("Game_069");
        tester.PlayToTurn(1);
        var wrong = tester.Game.Options[3].targetObjData[0].targetObject!.Position;
        // The same animal is brought to the same wrong place twice. Before the host has told which
        // place is right it leaves no mark, and five seconds later it is a 0.
        tester.Drag(2, wrong);
        Assert.Equal("", tester.Results);
        tester.Host.Run(5);
        tester.Drag(2, wrong);
        Assert.Equal("0", tester.Results);
    }

    [Fact]
    public void The_next_fish_may_be_brought_while_the_last_one_of_a_round_is_praised()
    {
        using var tester = new Playtester("Game_207");
        tester.Perform(tester.PlayToTurn(2).Right);
        // Results is read after the last fish has been brought, and the next one is the second
        // turn of round 2. The first change after that must be a single 1.
        var (earlier, next) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1][1].Right);
        tester.Host.Run(1.5);
        tester.Pull(next.Thing, next.Onto!.Position);
        tester.Host.RunUntil(() => tester.Results != earlier);
        Assert.Equal(earlier + "1", tester.Results);
    }

    [Fact]
    public void Burgers_that_are_brought_while_the_host_speaks_are_eaten_one_after_another()
    {
        using var tester = new Playtester("Game_953");
        var game = (BurgerGameChallengeController)tester.Game;
        tester.Perform(tester.PlayToTurn(2).Right);
        tester.Host.Run(3);
        // Kept in variables because the list shrinks as the animals are fed, so the indices would
        // later mean others.
        var (rabbit, cat, lion) = (game.Targetobjects[0], game.Targetobjects[1], game.Targetobjects[2]);

        tester.Pull(game.OptionObject(2), lion.Position);
        tester.Pull(game.OptionObject(3), rabbit.Position);
        // She thinks again.
        tester.Pull(game.OptionObject(3), cat.Position);
        // The third pull has replaced the second, so the lion and the cat are fed one after
        // another. That takes a while, hence the long limit.
        tester.Host.RunUntil(() => game.ChallengeId == 5 && tester.Course.AwaitsAnswer, within: 60);

        // The rabbit is the only one left: the burger that was first brought to it went to the cat
        // in the end.
        Assert.Equal([rabbit], game.Targetobjects);
    }

    [Theory]
    [InlineData("GP_Game_632", "1111")]
    [InlineData("Game_252", "11")]
    public void She_need_not_wait_until_the_host_has_said_that_there_are_more(string scene, string results)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        foreach (var star in tester.Options(right: true))
        {
            tester.Tap(star);
            tester.Host.Run(0.3);
        }
        // Results goes back to the start of the scene, so the marks of round 1 are among these.
        Assert.Equal(results, tester.Results);
    }

    /// <summary>She would land it where the stolen one is missing.</summary>
    [Fact]
    public void She_may_build_on_while_the_gull_is_told_of_and_fill_the_gap_in_the_end()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayToTurn(1);
        var game = (Game426_ChallengeController)tester.Game;
        var plate = game.Options[0].targetObjData[0].targetObject!.Position;
        var swiped = game.swipeItemNumber[0];
        // The upper limit is included, so with a swiped number of 2 the foods 0, 1 and 2 are laid.
        // After that the gull comes, and the host tells of it.
        for (var food = 0; food <= swiped; food++)
            tester.Drag(food, plate);
        tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions);

        // It is in no order, but nothing is held against her while the host speaks.
        tester.Drag(game.Options.Count - 1, plate);
        tester.Drag(game.bun, plate);
        tester.AwaitTurn();
        // The later layers lie on the plate and the gap is still known. The food that is dragged
        // next fills it, and no 0 has come from the wrong order.
        Assert.True(game.LacksStolenLayer);
        tester.Drag(swiped + 1, plate);
        Assert.Equal("1111", tester.Results);
    }

    [Fact]
    public void A_burger_may_be_begun_while_the_order_is_read_and_what_lies_on_it_taken_off()
    {
        using var tester = new Playtester("Game_426");
        tester.PlayUntil(() => tester.Course.ChallengeId == 1 && StaticGameValues.CanClickGameOptions);
        var game = (Game426_ChallengeController)tester.Game;
        // The tray's place is read while the first food still lies there, for it is needed again
        // when that food is taken back.
        var (tray, plate) = (game.OptionObject(0).Position, game.Options[0].targetObjData[0].targetObject!.Position);
        // The last food first, and it is neither marked nor left on the plate: once the first food
        // is taken off below, no layer remains.
        tester.Drag(game.Options.Count - 1, plate);
        tester.Host.Run(1);
        tester.Drag(0, plate);
        tester.Host.Run(1);
        Assert.Equal("1", tester.Results);

        tester.Host.Drag(Camera.WorldToStage(game.TopLayer!.Position), Camera.WorldToStage(tray));
        tester.Host.Run(1);
        Assert.Null(game.TopLayer);
        tester.Drag(0, plate);
        tester.Host.Run(1);
        // The same food is laid a second time and counts again. Taking it off has not removed the
        // first mark.
        Assert.Equal("11", tester.Results);
    }

    [Theory]
    [InlineData("GP_Game_157", 3, "One more duck goes home!")]
    [InlineData("GP_Game_186", 1, "Copy the pattern")]
    public void What_comes_first_in_a_round_may_be_carried_as_soon_as_the_host_leads_on_to_it(
        string scene,
        int round,
        string words
    )
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() =>
            AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name.StartsWith(words, StringComparison.Ordinal) == true
        );
        tester.Host.Run(0.3);
        // The timeline counts its jumps. If the number has changed a second after the move, the
        // game has answered by moving on instead of letting the speech run.
        var jumps = tester.Game.timeLineControllerInstance.Jumps;
        tester.Perform(World.Find<AnswerKey>()!.Rounds[round - 1][0].Right);
        tester.Host.Run(1);
        Assert.NotEqual(jumps, tester.Game.timeLineControllerInstance.Jumps);
    }

    [Fact]
    public void Chicks_may_be_seated_while_the_host_still_asks_for_their_first_pattern()
    {
        using var tester = new Playtester("Game_186");
        tester.PlayUntil(() =>
            AudioMixer.Current.Latest(clip => clip.Leads)?.Clip.Name.StartsWith("Copy", StringComparison.Ordinal)
            == true
        );
        tester.Host.Run(0.3);
        tester.Perform(World.Find<AnswerKey>()!.Rounds[0][0].Right);
        // Nests count from zero, so this is the first one.
        Assert.True(((Game_186_ChallengeController)tester.Game).IsSettled(0));
    }

    [Fact]
    public void A_pattern_that_the_host_offers_to_make_together_may_be_begun_by_the_child()
    {
        using var tester = new Playtester("GP_Game_186");
        var first = tester.PlayToTurn(3).Right;
        var game = (Game_186_ChallengeController)tester.Game;
        // Called directly, so that the host's offer comes without three mistakes having to be
        // played. It is then awaited until touches are taken.
        game.SkipAfter3WrongAns();
        tester.Host.RunUntil(() => game.IsLost && StaticGameValues.CanClickGameOptions);
        tester.Perform(first);
        Assert.True(game.IsSettled(0));
    }

    /// <summary>She has seen what comes next, and has not waited for "Which chick goes in the next nest?".</summary>
    [Theory, InlineData("GP_Game_186"), InlineData("GP_Game_183")]
    public void The_next_nest_or_hole_is_filled_while_the_host_still_asks(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        var game = (HoleRowController)tester.Game;
        // The first two turns of round 2, 0.7 seconds apart and without waiting for the question
        // between them.
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[1].Take(2))
        {
            tester.Make(turn.Right);
            tester.Host.Run(0.7);
        }
        // A 0 in the tracker is a place that is not filled, so neither of the first two may hold
        // one.
        Assert.DoesNotContain(0, game.patternTracker.Take(2));
    }

    [Fact]
    public void A_star_that_was_missing_may_be_added_while_the_host_explains()
    {
        using var tester = new Playtester("Game_212");
        tester.PlayToTurn(2);
        var (before, moves) = (tester.Results, World.Find<AnswerKey>()!.Rounds[1].ConvertAll(turn => turn.Right));
        // The third move hands in. The order is the first star, hand in, the second star, hand in,
        // so the first handing in lacks a star and gives the 0, and the next gives the 1.
        foreach (var move in (Move[])[moves[0], moves[2], moves[1], moves[2]])
        {
            tester.Perform(move);
            tester.Host.Run(1.2);
        }
        Assert.Equal(before + "01", tester.Results);
    }

    [Fact]
    public void The_rocket_may_be_tapped_while_the_host_still_tells_of_the_shadow()
    {
        using var tester = new Playtester("Game_014");
        tester.Tap(tester.PlayToTurn(2).Right.Thing);
        tester.Host.Run(2);
        var rocket = World.Find<Rocket>()!.Owner;
        tester.Touch(rocket);
        // The rocket has flown when it is no longer active. The round must still be the second
        // then, so the touch itself has sent it off and not the change to the next round.
        tester.Host.RunUntil(() => !rocket.IsActive, within: 8);
        Assert.Equal(2, tester.Course.ChallengeId);
    }
}
