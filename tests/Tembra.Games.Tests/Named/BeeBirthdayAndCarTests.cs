/*
 * Checks the bee, birthday and car games through one set of tests, because they share turns, a
 * host and a record of answers and results. A test plays to a turn, taps objects through the
 * private Tap helper and reads the record back as short strings. Some rules are checked in all
 * three scenes with theories, others belong to one game.
 */
using Tembra.Games.Named.Bees;
using Tembra.Games.Named.Birthday;
using Tembra.Games.Named.CarRace;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class BeeBirthdayAndCarTests
{
    private const string Bees = "Game_960";
    private const string Birthday = "Game_961";
    private const string Cars = "Game_962";

    /// <summary>
    /// The flag decides whether a wrong option is tapped before the child falls silent. Only in the
    /// birthday scene does that turn the result from Skip into Failed.
    /// </summary>
    [Theory]
    [InlineData(Bees, false, "1:Skip")]
    [InlineData(Bees, true, "1:Skip")]
    [InlineData(Birthday, false, "1:Skip")]
    [InlineData(Birthday, true, "1:Failed")]
    [InlineData(Cars, false, "1:Skip")]
    [InlineData(Cars, true, "1:Skip")]
    public void A_question_that_is_never_solved_is_recorded_once(string scene, bool errsFirst, string expected)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(1);
        if (errsFirst)
            Tap(tester, turn.Wrong!.Thing);
        tester.Host.RunUntil(() => tester.Course.ChallengeId == 2, within: 45);
        // The extra run leaves time for a second record, which would show as "1:Skip 1:Skip".
        tester.Host.Run(2);

        Assert.Equal(expected, Results(tester));
    }

    [Fact]
    public void A_bee_tapped_before_its_number_is_called_earns_a_warning_and_costs_nothing()
    {
        using var tester = new Playtester(Bees);
        tester.PlayToTurn(1);
        var bees = tester.Course.Answers.ToList();
        var second = bees[1].Require<BeeInteractionManager>().Picture;

        Tap(tester, bees[0]);
        // The second bee is tapped right after the first, before its number is called. It fades to
        // half alpha, and the record still holds only "1:1".
        Tap(tester, bees[1]);
        tester.Host.Run(1);
        Assert.Equal((0.5f, "1:1"), (second.Alpha, Answers(tester)));
        Assert.Equal(1, bees[0].Scale.X, precision: 3);

        // The remaining bees are tapped in order, each after the game is open again, so the bee
        // that was warned about is now accepted.
        foreach (var bee in bees[1..])
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 10);
            Tap(tester, bee);
        }
        // A bee that has already been counted adds no further answer.
        Tap(tester, bees[0]);
        tester.Host.Run(2);
        Assert.Equal((1, "1:1 1:2 1:3", "1:Passed"), (second.Alpha, Answers(tester), Results(tester)));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_prompt_cut_off_by_the_stop_sign_is_replayed_unless_it_was_answered(bool answers, bool isReplayed)
    {
        using var tester = new Playtester(Bees);
        var bee = tester.PlayToTurn(1).Right.Thing;
        var game = (BeeGameController)tester.Course;
        var prompt = game.Owner.Require<BeeChallengeManager>().ChallangeData[0].promptClip;
        // Tapping the host starts the prompt, so there is a clip for the stop sign to interrupt.
        Tap(tester, World.Find<HostController>()!.Owner);
        Assert.Same(prompt, game.characterAudioSource.Clip);

        var sign = StopButtonController.Instance!;
        // The sign is placed in screen space, so its grip needs a different conversion from the
        // one in Tap.
        tester.Host.TapAt(Camera.WorldToStage(Move.Tap(sign.Owner).Grip, screenSpace: true));
        // A clock scale of zero marks the pause. The optional answer is given during it, before
        // time resumes.
        tester.Host.RunUntil(() => Clock.Scale == 0);
        Assert.False(game.characterAudioSource.IsPlaying);
        if (answers)
            Tap(tester, bee);
        tester.Host.RunUntil(() => Clock.Scale > 0, within: 20);
        tester.Host.Run(0.2);

        Assert.Equal(isReplayed, game.characterAudioSource.IsPlaying);
    }

    [Fact]
    public void A_balloon_at_the_top_is_out_of_reach()
    {
        using var tester = new Playtester(Birthday);
        var balloon = tester.PlayToTurn(1).Right.Thing;
        // Above this height the balloon no longer counts as an answer: the tap leaves it at half
        // alpha and the record empty.
        tester.Host.RunUntil(() => balloon.Position.Y > 4.4f, within: 20);
        Tap(tester, balloon);

        Assert.Equal((0.5f, ""), (balloon.Picture().Alpha, Answers(tester)));
    }

    [Fact]
    public void At_the_party_the_host_has_no_question_and_the_clock_ends_the_game()
    {
        using var tester = new Playtester(Birthday);
        var game = (BirthdayGameManager)tester.Course;
        tester.PlayUntil(() => tester.IsEnding && game.AwaitsAnswer);

        // With no question to repeat, the tap must leave the game open for answers.
        Tap(tester, World.Find<HostController>()!.Owner);
        Assert.True(game.AwaitsAnswer);
        // The limit is the game's own longest duration. The percentage is blank until the game
        // ends.
        tester.Host.RunUntil(() => tester.Record.percentage != "", within: game.gameData.maxDurationForChallenge);
        Assert.Equal("100%", tester.Record.percentage);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void A_car_tapped_after_the_time_out_answers_nothing(int round)
    {
        using var tester = new Playtester(Cars);
        var car = tester.PlayToTurn(round).Right.Thing;
        // A progress entry for this round shows that it has closed, so the tap that follows comes
        // too late.
        tester.Host.RunUntil(() => tester.Record.oppProgress.Count == round, within: 30);
        Tap(tester, car);

        // PlayToTurn leaves one answer for each earlier round, so round 5 expects four and round 1
        // none.
        Assert.Equal(round - 1, tester.Record.queAnsData.Count);
    }

    [Fact]
    public void A_wrong_car_fades_and_its_driver_gets_the_same_helmet_back()
    {
        using var tester = new Playtester(Cars);
        var turn = tester.PlayToTurn(4);
        var helmet = turn.Wrong!.Thing.GetInParent<CarController>()!.helmetObj;
        // The colour is kept before the taps, to compare once the helmet has been restored.
        var color = helmet.Color;

        Tap(tester, turn.Wrong.Thing);
        // This tap follows the wrong one at once and is not recorded: the answers end with "0:1",
        // after the three from earlier rounds.
        Tap(tester, turn.Right.Thing);
        Assert.Equal(0.5f, helmet.Alpha);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 15);
        Assert.Equal((color, "1:2 1:3 1:3 0:1"), (helmet.Color, Answers(tester)));
    }

    /// <summary>
    /// The value is put before the scene name, so the empty one loads the plain scene and the other
    /// its ESP_ variant.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("ESP_")]
    public void Lines_that_have_a_fixed_time_fit_into_it(string language)
    {
        // The block disposes of the bee scene before the car scene is opened.
        using (var tester = new Playtester(language + Bees))
        {
            var game = (BeeGameController)tester.Course;
            Assert.InRange(game.incorrectClip.Length, 1, 2.75);
            Assert.InRange(game.warningClip.Length, 1, game.clipLength);
        }
        using (new Playtester(language + Cars))
            Assert.All(
                World.Find<CarChallengeController>()!.ChallangeData,
                question => Assert.InRange(question.praiseClip.Length, 1, 3.6)
            );
    }

    /// <summary>
    /// Taps at the grip point of the object, converted from world to stage, then runs the game
    /// briefly so that it can react before the caller looks.
    /// </summary>
    private static void Tap(Playtester tester, SceneObject thing)
    {
        tester.Host.TapAt(Camera.WorldToStage(Move.Tap(thing).Grip));
        tester.Host.Run(0.2);
    }

    /// <summary>
    /// Joins the values of an answer with colons and the answers with spaces, as in "1:1 1:2".
    /// </summary>
    private static string Answers(Playtester tester) =>
        string.Join(' ', tester.Record.queAnsData.Select(answer => string.Join(':', answer.Values)));

    /// <summary>
    /// Gives each result as round and status, as in "1:Passed", so a round recorded twice shows up
    /// twice.
    /// </summary>
    private static string Results(Playtester tester) =>
        string.Join(' ', tester.Record.oppProgress.Select(result => $"{result.ChallangeID}:{result.ChallengeStatus}"));
}
