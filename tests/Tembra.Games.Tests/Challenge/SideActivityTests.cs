/*
 * Checks that things beside the answers can be touched, heard or left alone without disturbing the
 * score, the records or the timeline. Tests reach a turn with Playtester, act on an extra object,
 * and then read the answer string, the progress record or the controller's fields. Extra finds
 * such an object by its tag, a live collider and a place within seven units of the middle, and it
 * accepts it only if the pointer would really hit it there. It returns null when nothing fits, so
 * callers wait for it or look it up while it is in view.
 */
using Tembra.Games.Challenge.BasketCounting;
using Tembra.Games.Challenge.Game552;
using Tembra.Games.Challenge.Game611;
using Tembra.Games.Challenge.Game616;
using Tembra.Games.Challenge.Game620;
using Tembra.Games.Challenge.Game629;
using Tembra.Games.Challenge.Game630;
using Tembra.Games.Challenge.Game633;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

/// <summary>Games with something to tap, hear or put away beside their answers.</summary>
public sealed class SideActivityTests
{
    [Theory]
    [InlineData("Game_552")]
    [InlineData("Game_555")]
    [InlineData("Game_611")]
    [InlineData("Game_614")]
    [InlineData("Game_628")]
    [InlineData("Game_630")]
    [InlineData("Game_633")]
    [InlineData("Game_636")]
    public void A_tap_on_something_that_is_no_answer_costs_nothing(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        // The extra may come into view only after the turn has opened.
        tester.Host.RunUntil(() => Extra() is not null, within: 10);

        tester.Tap(Extra()!);

        Assert.Equal("", tester.Answers);
        // Playing on without mistakes has to give the full score, which would fail if the tap had
        // counted as a wrong answer.
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Vehicles_pass_one_at_a_time_and_never_the_same_one_twice_running()
    {
        using var tester = new Playtester("Game_552");
        tester.PlayToTurn(1);
        // Eight passes of up to 12 seconds each would otherwise run into the idle limit.
        World.Find<GameInactivityController>()!.inactivityTimeLimit = int.MaxValue;
        var vehicles = ((Game_552_ChallangeController)tester.Game).vehicles;

        for (var passed = 0; passed < 8; passed++)
        {
            // Single throws unless exactly one vehicle is active, which is the check that they
            // pass one at a time.
            var (vehicle, start) = (vehicles.Single(vehicle => vehicle.Active), Clock.Time);
            tester.Host.RunUntil(() => !vehicle.Active, within: 12);
            // The first vehicle may already be halfway when the watch begins, so its time is not
            // judged. Later ones must stay active for more than two seconds.
            Assert.True(passed == 0 || Clock.Time - start > 2, "It vanished instead of driving by.");
        }
    }

    [Theory]
    [InlineData("Game_654")]
    [InlineData("Game_655")]
    public void What_a_child_leaves_lying_goes_to_its_place_by_itself(string scene)
    {
        using var tester = new Playtester(scene);
        // The thing is only tapped, never put away; after that the test makes no more moves and
        // the game must reach the second challenge by itself.
        tester.Tap(tester.PlayToTurn(1).Right.Thing);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 100);

        Assert.False(tester.IsOver);
    }

    [Fact]
    public void The_third_miss_puts_the_star_in_its_place_and_leaves_the_question_unanswered()
    {
        using var tester = new Playtester("Game_555");
        var miss = tester.PlayToTurn(1).Wrong!;

        for (var misses = 0; misses < 3; misses++)
        {
            // Follows the wrong move to the first point of its way, so the drop is a real miss and
            // not a drop on empty ground.
            tester.Drag(miss.Thing, miss.Way!()[0]);
            tester.AwaitTurn();
        }

        // Three misses give three 0:1 records. The closing colon is a record with an empty result
        // and an empty answer, and the game has moved on to challenge 2.
        Assert.Equal(("0:1 0:1 0:1 :", 2), (tester.Answers, tester.Game.ChallengeId));
        Assert.Equal("AutoComplete", tester.Record.oppProgress.Single().ChallengeStatus);
    }

    [Fact]
    public void A_shell_rocks_until_an_answer_stills_it()
    {
        using var tester = new Playtester("Game_611");
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        var shell = World.Find<Override_Game_611_wiggleShells>()!.Owner;

        tester.Tap(shell);
        // Makes sure that the shell is rocking before the answer comes; otherwise a shell that
        // never moved would pass.
        tester.Host.RunUntil(() => shell.Rotation != 0, within: 0.2);
        tester.Tap(wrong);

        // A rocking shell can be upright for a single frame, so ten frames in a row must show no
        // rotation.
        for (var frame = 0; frame < 10; frame++, tester.Host.Step())
            Assert.Equal(0, shell.Rotation);
    }

    [Theory]
    [InlineData("Game_614", 1)]
    [InlineData("Game_616", 5)]
    [InlineData("Game_628", 1)]
    public void Asking_to_hear_something_again_does_not_cut_off_an_answers_feedback(string scene, int round)
    {
        using var tester = new Playtester(scene);
        tester.PlayUntil(() => tester.Game.ChallengeId == round && tester.OpenTurn?.Wrong is not null);
        tester.Host.Run(1);
        // Looked up before the answer is tapped, because afterwards the object may no longer be in
        // view or tappable.
        var again = Extra()!;

        tester.Tap(tester.OpenTurn!.Right.Thing);
        tester.Tap(again);

        // The progress list reaches the round's number only when that round is recorded, so
        // feedback that was cut off and never finished would run into the time limit.
        tester.Host.RunUntil(() => tester.Record.oppProgress.Count == round, within: 15);
    }

    [Fact]
    public void A_starred_line_that_cuts_a_prompt_short_opens_the_answers_once_it_is_read()
    {
        using var tester = new Playtester("Game_616");
        tester.PlayUntil(() => tester.Game.ChallengeId == 5 && tester.OpenTurn?.Wrong is not null);
        var answers = ((Game_616_ChallengeController)tester.Game).collider2DsForOp5;

        // The first tap starts a prompt and the second cuts it short. The answers must be shut
        // while the line is read, and open within four seconds.
        tester.Tap(World.Find<HostController>()!.Owner);
        tester.Tap(Extra()!);
        Assert.DoesNotContain(answers, answer => answer.Enabled);

        tester.Host.RunUntil(() => answers.All(answer => answer.Enabled), within: 4);
    }

    [Theory]
    [InlineData("Blue alien", 3)]
    [InlineData("Green alien", 1)]
    [InlineData(null, 1)]
    public void The_first_saucer_flies_on_with_the_chosen_pilot(string? tapped, int pilot)
    {
        using var tester = new Playtester("Game_620", Style.Idle);
        tester.Host.Run(2);
        if (tapped is not null)
            tester.Tap(World.FindByName(tapped)!);

        tester.PlayUntil(() => tester.Game.ChallengeId == 1);

        var cabin = ((ChallengeController_Game620)tester.Game).alienList[0].Children[0];
        // Children 1 to 3 of the cabin are the possible pilots, and exactly one may be active.
        // Without a tap it is pilot 1, the same as for the green alien.
        Assert.Equal([pilot], Enumerable.Range(1, 3).Where(child => cabin.Children[child].Active));
    }

    [Fact]
    public void Books_that_the_child_leaves_go_to_the_shelf_by_themselves()
    {
        using var tester = new Playtester("Game_629");
        tester.PlayUntil(() => tester.IsEnding);
        tester.Host.Run(1);
        var books = World.FindAll<Game_629_EndSequencePlay>();

        // The first book is dropped on its own place and the second away from it. Only the first
        // may show on the shelf at once; the others follow without the child.
        tester.Drag(books[0].Owner, books[0].shellObjects.Position);
        tester.Drag(books[1].Owner, new Vector2(4, -2));
        Assert.Equal([books[0]], books.Where(book => book.shellObjects.Active));

        tester.Host.RunUntil(() => books.TrueForAll(book => book.shellObjects.Active), within: 25);
    }

    [Fact]
    public void A_fish_that_is_cut_short_by_an_answer_does_not_start_the_idle_clock()
    {
        using var tester = new Playtester("Game_630");
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        var fish = ((Override_Game_630ChallangeController)tester.Game).FishObjects[0];

        fish.FishObject.TapByKey();
        tester.Tap(wrong);
        // Runs for the whole length of the fish's clip, so that anything tied to its end would
        // have happened before the check.
        tester.Host.Run(fish.FishAudioClip.Length);

        Assert.False(tester.Game.canStartWaitForAnswer);
    }

    [Fact]
    public void Sorting_is_scored_by_the_things_placed_when_time_runs_out()
    {
        using var tester = new Playtester("Game_633");
        var game = (Game_633_ChallengeController)tester.Game;
        World.Find<GameInactivityController>()!.inactivityTimeLimit = int.MaxValue;
        // Sets the time limit to 120 seconds. Play stops at 16 things placed, and the clock has to
        // end the game within the 200 seconds waited.
        game.Rules.maxDurationForChallenge = 120;
        tester.PlayUntil(() => game.TotalObjInGrid == 16);

        tester.Host.RunUntil(() => tester.IsOver, within: 200);

        // Sixteen things placed give 80%, which passes the game although its only challenge is
        // recorded as a skip.
        Assert.Equal(
            ("80%", "Passed", "Skip"),
            (tester.Record.percentage, tester.Record.gameStatus, tester.Record.oppProgress.Single().ChallengeStatus)
        );
    }

    [Fact]
    public void A_question_that_times_out_on_the_train_is_recorded_as_unanswered_once()
    {
        using var tester = new Playtester("Game_666", Style.Idle);
        // With this rule off, the question can end only by another way, here by running out of
        // time. A second record would make the string longer than one colon.
        tester.Game.Rules.shouldSkipAfter3WrongAns = false;

        tester.PlayUntil(() => tester.Game.ChallengeId == 2);

        Assert.Equal(":", tester.Answers);
    }

    [Fact]
    public void A_basket_that_is_given_up_is_explained_with_the_right_number_in_it()
    {
        using var tester = new Playtester("Game_124");
        var basket = tester.PlayToTurn(1).Right.Way!()[0];
        var game = (Game_094_124_ChallengeController)tester.Game;

        // One fruit is already in the basket when the skip begins, so the count at the end must
        // include it and not exceed the number asked for.
        tester.Drag(0, basket);
        game.PlaySkipAnimation();
        tester.Host.Run(3);

        Assert.Equal(game.noOfObjectsToDrag[0], game.currentlyDraggedObjCount);
    }

    [Fact]
    public void One_fruit_too_many_can_be_taken_out_of_the_basket_again()
    {
        using var tester = new Playtester("Game_124");
        var basket = tester.PlayToTurn(1).Right.Way!()[0];
        var game = (Game_094_124_ChallengeController)tester.Game;
        var (button, first) = (game.Options[^1].interactionObject, game.OptionObject(0));
        // The loop runs one step past the number asked for: with 3 wanted, fruits 0 to 3 go in,
        // which makes four.
        for (var fruit = 0; fruit <= game.noOfObjectsToDrag[0]; fruit++)
            tester.Drag(fruit, basket);
        tester.Tap(button);
        // The timeline must have jumped to the feedback that begins at incorrectAns2Time, at most
        // one second ago.
        Assert.InRange(game.timeLineControllerInstance.playableDirector.Time - game.incorrectAns2Time[0], 0, 1);
        tester.AwaitTurn();

        // Takes one fruit from the basket back to where the first lay. The second hand-in is then
        // right, and the first fruit's picture shows again.
        tester.Drag(game.basketObjetTargets[0], first.Position);
        tester.Tap(button);

        Assert.Equal(("0:1 1:1", true), (tester.Answers, first.Picture().Enabled));
    }

    /// <summary>Something in view that can be tapped, and is no answer.</summary>
    private static SceneObject? Extra() =>
        World
            .FindAll<Collider>()
            .Select(area => area.Owner)
            .FirstOrDefault(thing =>
                thing.Tag is FocusTags.ExtraOptionsOS or FocusTags.ExtraOptionsDD
                && IterationScript.HasLiveCollider(thing)
                && Math.Abs(thing.Position.X) < 7
                && Pointer.ObjectAt(Camera.WorldToStage(Move.Tap(thing).Grip)) == thing
            );
}
