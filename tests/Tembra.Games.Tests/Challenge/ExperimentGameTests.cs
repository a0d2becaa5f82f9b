/*
 * Checks scenes in which a choice, a timer or a help request changes the usual course of rounds.
 * The tests steer a Playtester to the moment in question, and some switch off the inactivity timer
 * or the three-mistakes skip so that only the rule under test can end a round. Where the timing of
 * taps matters, they go straight to Host.TapAt at stage coordinates. The outcome is read from the
 * answers, the progress record or the state of the scene's objects.
 */
using Tembra.Games.Challenge.Game515;
using Tembra.Games.Challenge.Game517;
using Tembra.Games.Challenge.Game519;
using Tembra.Games.Challenge.Game520;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class ExperimentGameTests
{
    [Fact]
    public void The_chosen_animals_are_fed_first_and_choosing_is_not_scored()
    {
        using var tester = new Playtester("Game_514");
        foreach (var (round, animal) in ((int, Thing)[])[(1, Pictures.Horse), (4, Pictures.Caterpillar)])
        {
            tester.PlayToTurn(round);
            tester.Tap(tester.Course.Answers.Single(option => option.Picture().Sprite!.Name == animal.Sprite.Name));
            // Waits for any other round, because the next one depends on the animal chosen and
            // need not be the following number.
            tester.Host.RunUntil(() => tester.Game.ChallengeId != round, within: 30);
        }
        var record = tester.PlayToEnd().Record;

        // Rounds 1 and 4 are the choices and leave no entry. The horse brings round 3 before 2,
        // and the caterpillar brings round 7 before 5 and 6.
        Assert.Equal([3, 2, 7, 5, 6], record.oppProgress.Select(challenge => challenge.ChallangeID));
        Assert.Equal(("100%", 5), (record.percentage, record.queAnsData.Count));
    }

    /// <summary>
    /// The robot's parts are read off the scene: for each round, the index of the first option that
    /// is active and fully opaque. FindIndex gives -1 where there is none, as in the first round.
    /// </summary>
    [Fact]
    public void A_robot_whose_child_never_answers_starts_by_itself_and_still_gets_every_part()
    {
        using var tester = new Playtester("Game_515", Style.Idle);
        var game = (Game_515_ChallangeController)tester.Game;
        game.Rules.shouldSkipAfter3WrongAns = false;
        World.Find<GameInactivityController>()!.ShouldTimerWork(false);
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

    [Theory]
    [InlineData("Game_517")]
    [InlineData("ESP_Game_517")]
    public void The_green_button_judges_the_last_choice_even_before_the_middle_shows_it(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(1);
        var button = ((Game_517_ChallengeCOntroller)tester.Game).Extra.greenButton;
        // Pressed before anything is chosen. Neither this nor the wrong choice after it may write
        // an answer.
        tester.Tap(button);
        tester.Tap(turn.Wrong!.Thing);
        Assert.Equal("", tester.Answers);

        // The right choice replaces the wrong one and the button follows with no wait between. The
        // pattern below accepts a single entry, so the wrong choice must not have been judged.
        tester.Host.TapAt(Camera.WorldToStage(turn.Right.Grip));
        tester.Tap(button);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 15);
        Assert.Matches("^1:.$", tester.Answers);
    }

    [Fact]
    public void Trees_are_cut_one_at_a_time_and_the_question_waits_for_the_last()
    {
        using var tester = new Playtester("Game_519");
        tester.PlayToTurn(Game_519_ChallengeController.CuttingChallenge);
        var before = tester.Answers;
        // ToList fixes the set of trees before the first tap, so the loop does not depend on
        // answers that change while it runs. The taps follow one another without waiting for a
        // tree to fall, and only one may count.
        foreach (var option in tester.Course.Answers.Reverse().ToList())
            tester.Host.TapAt(Camera.WorldToStage(Move.Tap(option).Grip));
        tester.AwaitTurn();

        Assert.Equal((1, before), (tester.Game.correctAnsGivenForCurrentChallenge, tester.Answers));
    }

    /// <summary>
    /// The first case places everything and must move on soon; the second places one thing and
    /// needs the longer limit for the time to run out.
    /// </summary>
    [Theory]
    [InlineData(Game_520ChallengeController.IntroObjects, 15)]
    [InlineData(1, 90)]
    public void Furnishing_ends_with_the_last_thing_or_when_its_time_is_up(int placed, double within)
    {
        using var tester = new Playtester("Game_520");
        var game = (Game_520ChallengeController)tester.Game;
        World.Find<GameInactivityController>()!.ShouldTimerWork(false);
        tester.AwaitTurn();
        foreach (var info in game.introInfo.Take(placed))
            tester.Drag(info.interactingObjects, Vector2.Zero);
        tester.Host.RunUntil(() => game.ChallengeId == 1, within);

        // Running out of time must not furnish the rest, so the count stays at what was dragged.
        Assert.Equal(placed, game.introInfo.Count(info => info.targetObjects.Active));
    }

    [Theory]
    [InlineData("Game_519")]
    [InlineData("Game_537")]
    [InlineData("Game_539")]
    public void Three_mistakes_leave_one_empty_record_and_a_next_round_that_can_be_seen(string scene)
    {
        using var tester = new Playtester(scene);
        // OpenTurn can be null, and the null-conditional access then keeps the wait going until a
        // turn offers a wrong option.
        tester.PlayUntil(() => tester.OpenTurn?.Wrong is not null);
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        for (int mistake = 0; mistake < 3; mistake++)
        {
            tester.AwaitTurn();
            tester.Tap(wrong);
        }
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 10);

        Assert.Equal(1, tester.PlayToTurn(2).Right.Thing.Picture().Alpha);
        // Matches, for example, "0:2 0:2 0:2 :", which is three mistakes and then the one empty
        // record of the round.
        Assert.Matches("^(0:. ){3}:$", tester.Answers);
    }

    [Fact]
    public void The_frog_game_asks_anew_for_two_taps_on_the_host_and_no_more()
    {
        using var tester = new Playtester("Game_528");
        tester.PlayToTurn(1);
        List<bool> replays = [];
        for (int tap = 0; tap < 3; tap++)
        {
            tester.Tap(World.Find<HostController>()!.Owner);
            // Options that cannot be clicked right after the tap show that the question is being
            // replayed. The third tap must leave them clickable.
            replays.Add(!StaticGameValues.CanClickGameOptions);
            tester.AwaitTurn();
        }
        Assert.Equal([true, true, false], replays);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }
}
