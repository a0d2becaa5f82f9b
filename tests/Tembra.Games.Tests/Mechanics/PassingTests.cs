/*
 * Covers games whose answers move past the player: penguins, asteroids, foods on a belt, vehicles
 * and a ride. A test either lets them go by or answers at a chosen moment, then reads the record,
 * where an unanswered round shows as ":" with the status "Skip". Others measure the movement
 * itself through positions and the clock. Several let the round end first, because a doubled or
 * false entry shows only then.
 */
using Tembra.Games.Challenge.Game017;
using Tembra.Games.Challenge.Game467;
using Tembra.Games.Challenge.Game552;
using Tembra.Games.Challenge.Sets.Penguins;
using Tembra.Games.Guided.Game234;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>Answers that pass by.</summary>
public sealed class PassingTests
{
    [Fact]
    public void A_missed_race_is_skipped_and_a_caught_penguin_is_explained_and_dashes_off()
    {
        using var tester = new Playtester("Game_242");
        tester.PlayToTurn(1);
        var timeline = tester.Game.timeLineControllerInstance.playableDirector;
        tester.Host.RunUntil(() => tester.Game.isChallengeTimeOut, within: 40);
        Assert.Equal(":", tester.Answers);

        var penguin = tester.PlayToTurn(2).Right.Thing;
        tester.Tap(penguin);
        var asked = timeline.Time;
        tester.Host.Run(0.2);
        // The timeline must stand still after the tap, so the same time is read again 0.2 seconds
        // later.
        Assert.Equal(asked, timeline.Time);

        tester.Host.RunUntil(() => ((PenguinController)tester.Game).IsMoving, within: 12);
        var before = penguin.Position.X;
        tester.Host.Run(0.5);
        // Speed is distance over time, and the penguin dashes towards smaller x. At 22 units a
        // second it covers 11 in this half second; 10.25 to 11.75 is accepted.
        Assert.Equal(22, (before - penguin.Position.X) / 0.5, tolerance: 1.5);
    }

    [Theory]
    [InlineData("Game_242")]
    [InlineData("Game_314")]
    public void A_letter_is_asked_for_again_while_the_penguins_still_walk(string scene)
    {
        using var tester = Playing.Patient(scene);
        tester.PlayToTurn(2);
        var asked = 0;
        // Counting starts once the turn is open, so the voice clips that led up to it are left
        // out.
        AudioMixer.Current.Started += (_, clip) => asked += clip is VoiceClip ? 1 : 0;

        tester.Host.RunUntil(() => asked == 2, within: 20);

        Assert.Equal((2, false), (tester.Game.ChallengeId, tester.Game.challengeCompleted));
    }

    [Fact]
    public void An_asteroid_answered_at_the_last_moment_is_not_skipped_as_well()
    {
        using var tester = new Playtester("Game_467");
        var right = tester.PlayToTurn(1).Right.Thing;
        var asteroid = ((Game_467ChallengeController)tester.Game).opportunityAsteroid[0];
        // The tap waits until the asteroid is nearly past, where answering and skipping could both
        // be recorded.
        tester.Host.RunUntil(() => asteroid.Position.X < -4.2f, within: 30);

        tester.Tap(right);
        // The round has to be over before the record is read, or a late skip would go unnoticed.
        tester.Host.RunUntil(() => tester.Game.ChallengeId > 1, within: 20);

        Assert.Equal("Passed", Assert.Single(tester.Record.oppProgress).ChallengeStatus);
    }

    [Theory]
    [InlineData("Game_464")]
    [InlineData("Game_467")]
    public void What_passes_unanswered_is_recorded_as_skipped(string scene)
    {
        using var tester = new Playtester(scene, Style.Idle);

        tester.PlayUntil(() => tester.Game.ChallengeId == 2);

        Assert.Equal((":", "Skip"), (tester.Answers, tester.Record.oppProgress.Single().ChallengeStatus));
    }

    [Fact]
    public void Foods_keep_their_distance_however_often_the_belt_stops()
    {
        using var tester = new Playtester("Game_017");
        var belt = World.Find<Game_017_FoodController>()!;
        tester.Host.Run(1.9);
        // Seven short rides with stops between them give any error in the spacing time to add up.
        for (var stops = 0; stops < 7; stops++)
        {
            belt.StartConveyor();
            tester.Host.Run(0.8);
            belt.StopConveyor();
            tester.Host.Run(1.2);
        }

        float[] riding =
        [
            .. belt
                .foodItems.Where(food => food.Require<Game_017TranslateObject>().readyToMove)
                .Select(food => food.Position.X),
        ];
        Assert.True(riding.Length > 4);
        // Each food is compared with the next one in the list, which rides behind it at a smaller
        // x: 12, 6 and 0 would give 6 twice.
        Assert.All(riding.Zip(riding.Skip(1)), pair => Assert.Equal(6, pair.First - pair.Second, 0.2));
    }

    [Fact]
    public void Vehicles_pass_one_at_a_time_and_never_the_same_one_twice_running()
    {
        using var tester = new Playtester("Game_552");
        tester.PlayToTurn(1);
        tester.KeepOpen();
        var vehicles = ((Game_552_ChallangeController)tester.Game).vehicles;

        for (var passed = 0; passed < 8; passed++)
        {
            // Single throws unless exactly one vehicle is active, so this catches two at once as
            // well as a gap after the last one has gone.
            var (vehicle, start) = (vehicles.Single(vehicle => vehicle.Active), Clock.Time);
            tester.Host.RunUntil(() => !vehicle.Active, within: 12);
            // The first vehicle is exempt because it may be well on its way when the clock is
            // first read.
            Assert.True(passed == 0 || Clock.Time - start > 2, "It vanished instead of driving by.");
        }
    }

    [Theory]
    [InlineData("Game_314")]
    [InlineData("Game_315")]
    [InlineData("Game_316")]
    public void Answers_that_pass_by_untouched_are_recorded_once_as_missed(string scene)
    {
        using var tester = Playing.At(scene, round: 1, out ChallengeController game);
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 80);

        Assert.Equal(":", tester.Answers);
        Assert.Equal("Skip", Assert.Single(tester.Record.oppProgress).ChallengeStatus);
    }

    [Theory]
    [InlineData("Game_314")]
    [InlineData("Game_315")]
    public void A_child_who_lets_the_answers_go_by_once_gets_another_pass(string scene)
    {
        using var tester = Playing.At(scene, round: 2, out ChallengeController game);
        // Ten seconds without an answer use up a pass but not the round, and the full percentage
        // below shows that this costs nothing.
        tester.Host.Run(10);

        Assert.Equal(2, game.ChallengeId);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    /// <summary>
    /// A perfect game must leave 13 entries; if the last penguin went unrecorded there would be 12.
    /// </summary>
    [Fact]
    public void The_last_penguin_is_recorded_like_the_others() =>
        Assert.Equal(13, Playtester.Play("Game_314", Style.Perfect).Record.oppProgress.Count);

    [Fact]
    public void A_ride_that_ends_with_one_thing_missed_is_not_recorded_as_passed()
    {
        using var tester = new Playtester("GP_Game_234");
        var found = tester.PlayToTurn(round: 2).Right.Thing;
        var game = (Override_GP_Game_234_ChallengeController)tester.Game;
        tester.Touch(found);
        tester.Host.Run(6);

        // Moving the timeline to its last second ends the ride without sitting through it, with
        // one thing found and another still missed.
        game.OppTimeline.Time = game.OppTimeline.Duration - 1;
        tester.Host.RunUntil(() => game.ChallengeId == 3);

        Assert.Equal(
            ("Skip", 0),
            (
                tester.Record.oppProgress.Single().ChallengeStatus,
                game.uniGameControllerInstance.successfullCompleteChallenges
            )
        );
    }
}
