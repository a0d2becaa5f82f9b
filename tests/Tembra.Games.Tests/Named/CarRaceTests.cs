/*
 * Checks the car race in scene Game_962: a tap after the time-out must not be recorded, and a
 * wrong choice must leave the driver's helmet as it was.
 */
using Tembra.Games.Named.CarRace;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class CarRaceTests
{
    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void A_car_tapped_after_the_time_out_answers_nothing(int round)
    {
        using var tester = new Playtester("Game_962");
        var car = tester.PlayToTurn(round).Right.Thing;
        // The wait ends when the round has its own progress entry, which closes it to answers.
        tester.Host.RunUntil(() => tester.Record.oppProgress.Count == round, within: 30);
        tester.Tap(car);

        // For round 5 the four earlier rounds have left four answers; a fifth would mean that the
        // late tap counted.
        Assert.Equal(round - 1, tester.Record.queAnsData.Count);
    }

    [Fact]
    public void A_wrong_car_fades_and_its_driver_gets_the_same_helmet_back()
    {
        using var tester = new Playtester("Game_962");
        var turn = tester.PlayToTurn(4);
        var helmet = turn.Wrong!.Thing.GetInParent<CarController>()!.helmetObj;
        var color = helmet.Color;

        tester.Tap(turn.Wrong.Thing);
        tester.Tap(turn.Right.Thing);
        // The helmet is faded at first, so its colour is compared only after the game is open for
        // answers again.
        Assert.Equal(0.5f, helmet.Alpha);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 15);
        Assert.Equal((color, "1:2 1:3 1:3 0:1"), (helmet.Color, tester.Answers));
    }
}
