/*
 * Lets time run out in many games and checks that the round closes, that it is recorded once, and
 * that the game can go on. Some testers play up to a point and then stop, others are idle from the
 * start, and the host is run until the challenge number moves on. An unanswered round shows as a
 * bare colon in Answers, a dash in Results and Skip or AutoComplete in the record. Other tests
 * check the opposite, that a child who is still working isn't cut off. Several switch off
 * shouldSkipAfter3WrongAns first, so that the time limit is what ends the round.
 */
using Tembra.Games.Challenge.Game167;
using Tembra.Games.Challenge.Game421;
using Tembra.Games.Challenge.Game515;
using Tembra.Games.Challenge.Game654;
using Tembra.Games.Guided.Game607;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class TimeOutTests
{
    /// <summary>
    /// The host is tapped whenever the wait for an answer begins again, at most 20 times. The story
    /// must close by itself before that, but only after more than three taps, and leave one empty
    /// answer for round 1.
    /// </summary>
    [Fact]
    public void Asking_the_host_again_and_again_cannot_keep_a_story_open_for_ever()
    {
        using var tester = new Playtester("EE_Game_038");
        var game = tester.Game;
        tester.PlayToTurn(1);
        tester.Host.RunUntil(() => game.promptOnce);

        for (var asked = 0; asked < 20 && !game.challengeCompleted; asked++)
        {
            // The second condition is needed because the challenge may close during the wait, and
            // then no new wait for an answer would ever begin.
            tester.Host.RunUntil(() => game.canStartWaitForAnswer || game.challengeCompleted);
            tester.Host.Run(0.5);
            tester.Host.Tap(World.Find<HostController>()!);
        }

        Assert.True(game.hostTouchCount > 3);
        Assert.Equal("1:", tester.AnswersByRound);
    }

    [Theory]
    [InlineData("GP_Game_247", 2)]
    [InlineData("Game_117", 2)]
    [InlineData("Game_212", 1)]
    [InlineData("Game_263", 2)]
    [InlineData("Game_341", 1)]
    [InlineData("Game_345", 3)]
    [InlineData("Game_350", 2)]
    [InlineData("Game_370", 1)]
    public void Work_that_lacks_only_its_press_stays_as_it_lies_and_the_button_presses_itself(string scene, int round)
    {
        using var tester = Playing.Patient(scene);
        tester.PlayToTurn(round);
        // The press is the last move of its round in the answer key. Playing stops as soon as it
        // is the open move, so all the work is done and only the button is left.
        var button = World.Find<AnswerKey>()!.Rounds[round - 1][^1].Right.Thing;
        tester.PlayUntil(() => tester.OpenTurn?.Right.Thing == button);
        tester.Host.RunUntil(() => tester.Game.IsLost, within: 60);
        // The work is noted once the round is lost but before the button has moved, and once more
        // after its look has changed.
        var (look, work) = (button.GetInChildren<SpriteRenderer>()!, Work());
        var ready = look.Sprite;

        tester.Host.RunUntil(() => look.Sprite != ready, within: 5);
        // What was to be seen before must still be there afterwards. New pictures may have come.
        Assert.Superset(work, Work());

        // A picture is known by its name and place, and only if it is shown at full strength. One
        // that has moved, faded or been hidden is therefore missing from the second set. The
        // button is left out, since it is meant to change.
        HashSet<string> Work() =>
            [
                .. World
                    .FindByName("Play")!
                    .GetAllInChildren<SpriteRenderer>()
                    .Where(one =>
                        one is { Enabled: true, Alpha: 1, Owner.IsActive: true } && !one.Owner.IsWithin(button)
                    )
                    .Select(one => $"{one.Sprite?.Name} {one.Owner.Position}"),
            ];
    }

    /// <summary>
    /// Tapping the first option goes on for twice the time that a challenge may last, and the
    /// puzzle must stay open. Only after the tapping stops may it time out, with one empty answer.
    /// </summary>
    [Fact]
    public void A_puzzle_times_out_only_once_the_child_has_stopped_working_at_it()
    {
        using var tester = Playing.Patient("Game_607");
        tester.PlayToTurn(1);
        var (game, start) = (tester.Game, Clock.Time);

        while (Clock.Time - start < 2 * game.Rules.maxDurationForChallenge)
            tester.Tap(game.OptionObject(0));
        Assert.False(game.challengeCompleted);
        tester.Host.RunUntil(() => game.challengeCompleted, within: 60);

        Assert.Equal((":", true), (tester.Answers, game.isChallengeTimeOut));
    }

    /// <summary>
    /// The idle tester gives no answers at all, so the game has to carry itself to the end. There
    /// must be one record for each round, all with the status that this game gives to a time out.
    /// </summary>
    [Theory]
    [InlineData("Game_157", "AutoComplete")]
    [InlineData("Game_162", "AutoComplete")]
    [InlineData("Game_169", "AutoComplete")]
    [InlineData("Game_179", "AutoComplete")]
    [InlineData("Game_161", "Skip")]
    [InlineData("Game_154", "Skip")]
    [InlineData("Game_158", "Skip")]
    [InlineData("Game_165", "Skip")]
    [InlineData("Game_1136", "Skip")]
    public void Time_outs_alone_lead_through_intro_and_every_round(string scene, string status)
    {
        using var tester = Playing.Patient(scene, Style.Idle);

        var result = tester.PlayToEnd();

        Assert.Equal("0%", result.Record.percentage);
        Assert.Equal(
            result.Game.Rounds.Select(_ => status),
            result.Record.oppProgress.Select(round => round.ChallengeStatus)
        );
    }

    /// <summary>
    /// The rock is pressed and set on the tower by hand, but not released until the time out has
    /// come. The late release must neither count as an answer nor hold up the third round.
    /// </summary>
    [Fact]
    public void A_rock_that_is_held_through_a_time_out_does_not_stop_the_skip()
    {
        using var tester = Playing.Patient("Game_167");
        var game = (Game167_ChallengeController)tester.Game;
        var rock = tester.PlayToTurn(2).Right.Thing.Require<InteractionManager>();

        rock.Press();
        rock.Owner.Position = game.rockTower.Position;
        tester.Host.RunUntil(() => game.challengeCompleted, within: 40);
        rock.Release();
        tester.Host.RunUntil(() => game.ChallengeId == 3, within: 20);

        Assert.Equal("Skip", Assert.Single(tester.Record.oppProgress).ChallengeStatus);
    }

    /// <summary>
    /// The finger goes down in the first round and comes up at the same place in the second, where
    /// another answer may lie. Only the dash of the missed round may be recorded.
    /// </summary>
    [Fact]
    public void A_finger_that_rests_on_an_answer_through_a_time_out_does_not_answer_the_next_question()
    {
        using var tester = Playing.Patient("Game_930");
        var place = TestHost.PlaceOf(tester.PlayToTurn(1).Right.Thing);

        tester.Host.Loop.Input.PointerDown(place);
        tester.SitOutRound();
        tester.AwaitTurn();
        tester.Host.Loop.Input.PointerUp(place);
        tester.Host.Run(1);

        Assert.Equal("-", tester.Results);
    }

    /// <summary>
    /// One of five rounds is left alone and the others are played rightly, which gives 80% and five
    /// records. A round recorded twice would show in the count.
    /// </summary>
    [Theory]
    [InlineData("Game_056")]
    [InlineData("Game_090")]
    [InlineData("Game_114")]
    [InlineData("Game_128")]
    public void A_round_left_alone_is_recorded_once_and_the_rest_can_be_played(string scene)
    {
        using var tester = new Playtester(scene);
        tester.Game.Rules.shouldSkipAfter3WrongAns = false;
        tester.PlayToTurn(1);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 58);
        var result = tester.PlayToEnd().Record;

        Assert.Equal(("80%", 5), (result.percentage, result.oppProgress.Count));
    }

    /// <summary>
    /// Nobody answers, yet the robot has to be given its parts. For each round the place of the
    /// first part that is active and fully visible is compared; -1 means that none is, as expected
    /// for the first one.
    /// </summary>
    [Fact]
    public void A_robot_whose_child_never_answers_starts_by_itself_and_still_gets_every_part()
    {
        using var tester = Playing.Patient("Game_515", Style.Idle);
        var game = (Game_515_ChallangeController)tester.Game;
        game.Rules.shouldSkipAfter3WrongAns = false;
        tester.AwaitTurn();
        tester.Tap(World.Find<HostController>()!.Owner);
        tester.PlayUntil(() => tester.IsEnding);

        // The lifting arm of the fourth round brings wheels of its own.
        Assert.Equal(
            [-1, 2, 1, 1, 2],
            game.objToSelect.Select(round =>
                Array.FindIndex(round.answerOptions, part => part.Active && part.Picture().Alpha == 1)
            )
        );
        Assert.Equal(5, tester.Record.oppProgress.Count);
    }

    /// <summary>
    /// The same 42 seconds of rest end differently: the first two games leave no answer at all, the
    /// third a single empty one.
    /// </summary>
    [Theory]
    [InlineData("Game_500", "")]
    [InlineData("Game_505", "")]
    [InlineData("Game_512", ":")]
    public void An_idle_child_is_only_prompted_or_times_out_with_one_record(string scene, string answers)
    {
        using var tester = new Playtester(scene);
        tester.Game.Rules.shouldSkipAfter3WrongAns = false;
        tester.PlayToTurn(1);

        tester.Host.Run(42);

        Assert.Equal(answers, tester.Answers);
    }

    /// <summary>
    /// A single tap begins the work and the child then does nothing. The second challenge must
    /// still come, without the game being over.
    /// </summary>
    [Theory]
    [InlineData("Game_654")]
    [InlineData("Game_655")]
    public void What_a_child_leaves_lying_goes_to_its_place_by_itself(string scene)
    {
        using var tester = new Playtester(scene);
        tester.Tap(tester.PlayToTurn(1).Right.Thing);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 100);

        Assert.False(tester.IsOver);
    }

    /// <summary>
    /// The first stamp is moved again and again to one unit below the middle, with four seconds
    /// between, which makes at least 48 seconds. As long as she plays, none of the stamps may be
    /// put away for her.
    /// </summary>
    [Fact]
    public void Whoever_plays_with_the_stamps_places_them_herself()
    {
        using var tester = new Playtester("Game_654");
        var game = (Game_654_Override_ChallenegeController)tester.Game;
        tester.Tap(tester.PlayToTurn(1).Right.Thing);
        tester.Host.RunUntil(
            () => game is { canTouchAOptions: true, timeLineControllerInstance.isTimelinePaused: true },
            within: 30
        );
        var stamps = game.game_654_ChallenegeObjects[0].game_654_ObjectDataContainers;

        for (var time = 0; time < 12; time++)
        {
            tester.Drag(stamps[0].CurrentObject, -Vector2.UnitY);
            tester.Host.Run(4);
        }

        Assert.All(stamps, stamp => Assert.True(stamp.CurrentObject.Active));
    }

    /// <summary>
    /// The idle tester sits through the first question, and one colon shows that it was recorded a
    /// single time.
    /// </summary>
    [Fact]
    public void A_question_that_times_out_on_the_train_is_recorded_as_unanswered_once()
    {
        using var tester = new Playtester("Game_666", Style.Idle);
        tester.Game.Rules.shouldSkipAfter3WrongAns = false;

        tester.PlayUntil(() => tester.Game.ChallengeId == 2);

        Assert.Equal(":", tester.Answers);
    }

    /// <summary>In these games a skip has work to do, without which a later challenge could not be played.</summary>
    [Theory]
    [InlineData("Game_263", "0%")]
    [InlineData("Game_264", "0%")]
    [InlineData("Game_267", "0%")]
    [InlineData("Game_270", "0%")]
    [InlineData("Game_271", "0%")]
    [InlineData("Game_286", "10%")]
    [InlineData("Game_292", "0%")]
    [InlineData("Game_305", "0%")]
    public void A_game_runs_to_its_end_by_skips_alone(string scene, string score)
    {
        // The scores don't follow from the statuses alone: Game_286 ends with 10% although all its
        // challenges are skipped, just like those of the others.
        using var tester = Playing.Patient(scene, Style.Idle);
        var record = tester.PlayToEnd().Record;

        Assert.Equal(score, record.percentage);
        Assert.Equal(
            tester.Game.challengeInfoHolder.Select(_ => "Skip"),
            record.oppProgress.Select(entry => entry.ChallengeStatus)
        );
    }

    /// <summary>
    /// Two plans are answered before the time runs out, so the answers end with two given ones and
    /// an empty one. The first two drawings must stay and the third must be gone.
    /// </summary>
    [Fact]
    public void A_time_out_among_the_plans_rubs_out_only_the_wrong_one()
    {
        using var tester = new Playtester("Game_421");
        tester.PlayToTurn(Game_421ChallengeController.Plans);
        var game = (Game_421ChallengeController)tester.Game;
        tester.Tap(game.OptionObject(1));
        tester.AwaitTurn();
        tester.Tap(game.OptionObject(1));
        tester.Host.RunUntil(() => game.ChallengeId == Game_421ChallengeController.Brushes, within: 55);

        Assert.EndsWith("1:3 1:2 :", tester.Answers);
        Assert.Equal([1, 1, 0], game.BurshDrawingRef.Select(drawing => drawing.Alpha));
    }

    /// <summary>
    /// The skip is called directly instead of waiting for three mistakes. Afterwards the second
    /// move of the first round, the hay, must be open to a tap, or the story would be stuck.
    /// </summary>
    [Fact]
    public void The_story_goes_on_after_a_first_challenge_that_was_skipped()
    {
        using var tester = new Playtester("Game_357");
        tester.PlayToTurn(1);

        tester.Game.SkipAfter3WrongAns();
        tester.AwaitTurn();

        var hay = World.Find<AnswerKey>()!.Rounds[0][1].Right.Thing;
        Assert.Equal((1, true), (tester.Game.ChallengeId, hay.Require<Tappable>().IsOpen));
    }

    /// <summary>
    /// Prompt and time limit are cut to a second each once the round is open, so the time out comes
    /// quickly. The only mark is then the dash.
    /// </summary>
    [Fact]
    public void A_time_out_in_a_rocking_game_records_one_empty_answer()
    {
        using var tester = new Playtester("GP_Game_514");
        tester.PlayToTurn(2);
        var rules = tester.Game.Rules;
        (rules.shouldSkipAfter3WrongAns, rules.firstPromptDuration, rules.maxDurationForChallenge) = (false, 1, 1);

        tester.Host.RunUntil(() => tester.Game.ChallengeId == 3, within: 20);

        Assert.Equal("-", tester.Results);
    }

    /// <summary>
    /// A wrong answer comes first in the timed outline, which is then either finished or left.
    /// Either way the game must stand at outline 4 after 80 seconds. If it was left there is one
    /// empty answer; if it was finished there is none, and the old minute must not skip the next
    /// outline.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_minute_of_the_third_outline_skips_that_one_only(bool finishes)
    {
        using var tester = new Playtester("GP_Game_607");
        tester.Answer(tester.PlayToTurn(Override_GP_Game_607_ChallengeController.TimedChallenge).Wrong!);
        if (finishes)
            tester.PlayToTurn(4);

        // A touch each second keeps the child from seeming idle, so that what is left to end the
        // outline is its own minute.
        for (var second = 0; second < 80; second++)
        {
            StaticGameValues.StampTouch();
            tester.Host.TapAt(Vector2.One);
            tester.Host.Run(1);
        }

        Assert.Equal((4, false), (tester.Game.ChallengeId, tester.Game.challengeCompleted));
        Assert.Equal(finishes ? 0 : 1, tester.Record.queAnsData.Count(answer => answer.Values[0] == ""));
    }

    /// <summary>
    /// Each tile comes 25 seconds after the one before. Six of them take 150 seconds, far beyond
    /// one minute, and still all six must count after the first mistake.
    /// </summary>
    [Fact]
    public void The_minute_begins_anew_with_each_tile()
    {
        using var tester = Playing.Patient("GP_Game_607");
        tester.Answer(tester.PlayToTurn(Override_GP_Game_607_ChallengeController.TimedChallenge).Wrong!);

        foreach (
            var turn in World.Find<AnswerKey>()!.Rounds[Override_GP_Game_607_ChallengeController.TimedChallenge - 1]
        )
        {
            tester.Host.Run(25);
            tester.AwaitTurn();
            tester.Make(turn.Right);
        }

        Assert.EndsWith("0111111", tester.Results);
    }

    /// <summary>
    /// The tile is dragged to and fro between its start and its place a hundred times without being
    /// let go. The path ends at the place, so the release there has to be judged as right, however
    /// long the carrying took.
    /// </summary>
    [Fact]
    public void The_minute_waits_for_the_tile_that_she_carries()
    {
        using var tester = new Playtester("GP_Game_607");
        tester.Answer(tester.PlayToTurn(Override_GP_Game_607_ChallengeController.TimedChallenge).Wrong!);
        var tile = tester.OpenTurn!.Right;
        var (grip, place) = (Camera.WorldToStage(tile.Grip), Camera.WorldToStage(tile.Way!()[^1]));

        tester.Host.Drag([.. Enumerable.Repeat<Vector2[]>([grip, place], 100).SelectMany(way => way)]);

        // The 0 is the wrong answer from above, and the 1 behind it is the tile.
        Assert.StartsWith("101", tester.Results);
    }

    /// <summary>
    /// A mistake before the time out changes the status only in Game_961, from Skip to Failed. The
    /// other two games record Skip either way.
    /// </summary>
    [Theory]
    [InlineData("Game_960", false, "1:Skip")]
    [InlineData("Game_960", true, "1:Skip")]
    [InlineData("Game_961", false, "1:Skip")]
    [InlineData("Game_961", true, "1:Failed")]
    [InlineData("Game_962", false, "1:Skip")]
    [InlineData("Game_962", true, "1:Skip")]
    public void A_question_that_is_never_solved_is_recorded_once(string scene, bool errsFirst, string expected)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(1);
        if (errsFirst)
            tester.Tap(turn.Wrong!.Thing);
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 2, within: 60);
        // Two more seconds are run after the round has changed, so that a second record that came
        // late would be seen.
        tester.Host.Run(2);

        Assert.Equal(expected, tester.StatusesByRound);
    }
}
