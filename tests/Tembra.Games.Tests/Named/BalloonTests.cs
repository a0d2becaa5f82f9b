/*
 * Plays the balloon ride in scene Game_952 and checks which touches the game accepts, how often
 * the host repeats a question, and what is recorded when nobody answers. The shared waits keep the
 * game stepping until a condition holds.
 */
using Tembra.Games.Named.Balloons;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class BalloonTests : IDisposable
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test, so each starts with a fresh game and
    /// disposes of it afterwards.
    /// </summary>
    private readonly Playtester tester = new("Game_952");

    private BalloonGameManager Game => (BalloonGameManager)tester.Course;

    public void Dispose() => tester.Dispose();

    /// <summary>Nor need she hear the remark out.</summary>
    [Fact]
    public void Of_three_right_balloons_only_the_first_is_remarked_on_and_none_pops_twice()
    {
        tester.PlayToTurn(4);
        var balloons = Game.Answers.ToList();

        tester.Touch(balloons[1]);
        tester.Host.Run(0.5);
        Assert.False(Game.AwaitsAnswer);
        // The same balloon is touched twice, yet it leaves one record, and the game stays open for
        // answers both times.
        for (var taps = 0; taps < 2; taps++)
        {
            tester.Touch(balloons[3]);
            tester.Host.Run(0.2);
            Assert.True(Game.AwaitsAnswer);
        }
        tester.Touch(balloons[5]);
        tester.LookOn(() => Game.ChallengeId == 5);

        // Answers count from one: balloons 1, 3 and 5 in the list are recorded as 2, 4 and 6.
        Assert.Equal(["4:1:2", "4:1:4", "4:1:6"], tester.Records()[^3..]);
        Assert.Equal(Enumerable.Repeat("Passed", 4), tester.Statuses());
    }

    [Fact]
    public void The_host_repeats_the_question_twice_at_each_stop()
    {
        foreach (var round in (int[])[1, 2])
        {
            tester.PlayToTurn(round);
            // Two touches start a repeat and close the game to answers; the third leaves it open.
            // Round 2 shows that the allowance starts afresh.
            foreach (var repeats in (bool[])[true, true, false])
            {
                tester.Touch(Game.hostChar);
                Assert.Equal(repeats, !Game.AwaitsAnswer);
                tester.AwaitTurn();
            }
        }
    }

    [Fact]
    public void A_child_who_only_watches_is_driven_past_every_stop_with_the_car_in_view()
    {
        tester.LookOn(() => Game.ChallengeId == 1);
        tester.LookOn(() =>
        {
            // The condition is evaluated before each step, so this assert watches the whole ride
            // until the ending.
            Assert.True(tester.IsEnding || Camera.Main.View.Contains(Game.hostChar.Position));
            return tester.IsOver;
        });

        Assert.Equal(Enumerable.Repeat("Skip", 5), tester.Statuses());
        Assert.Equal("0%", tester.Record.percentage);
    }
}
