/*
 * Plays the scene EE_Game_035 with simulated taps and drags and checks what its record holds
 * afterwards. Each test lets the shared playtester reach a certain step, then makes its own
 * gestures through Host. AwaitTurn separates gestures that should wait for the game from those
 * meant to come too early. xUnit builds a new instance for every test, so each one starts with a
 * fresh tester, which Dispose ends.
 */
using Tembra.Games.Assessment.Game035;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class BookMakingTests : IDisposable
{
    private readonly Playtester tester = new("EE_Game_035");

    private TestHost Host => tester.Host;
    private EE_Game_035_ChallengeController Game => (EE_Game_035_ChallengeController)tester.Game;

    public void Dispose() => tester.Dispose();

    [Fact]
    public void Circles_tapped_in_a_hurry_are_all_punched_and_the_step_is_recorded_once()
    {
        tester.PlayToTurn(1);
        Host.Tap(Game.OptionObject(0));
        AwaitTurn();
        foreach (var circle in (int[])[2, 1, 3])
        {
            // No AwaitTurn stands between these taps, only a run of 0.25, which is what makes them
            // hurried.
            Host.Tap(Game.OptionObject(circle));
            Host.Run(0.25);
        }
        Host.RunUntil(() => Game.ChallengeId == 2);

        Assert.DoesNotContain(((HolePunching)Game.steps[0]).dotedCircles, circle => circle.Enabled);
        Assert.Equal(("1:1 1:1 1:1 1:1", "1:Passed"), (tester.AnswersByRound, tester.StatusesByRound));
    }

    [Fact]
    public void A_circle_that_the_prompt_has_opened_takes_the_punch_along()
    {
        tester.PlayToTurn(1);
        // The flag is awaited before any tap, so the prompt itself has to set it, and the loop
        // leaves out option 0.
        Host.RunUntil(() => ((HolePunching)Game.Step).firstCorrectAnswer);
        foreach (var option in (int[])[1, 2, 3])
        {
            AwaitTurn();
            Host.Tap(Game.OptionObject(option));
        }
        Host.RunUntil(() => Game.ChallengeId == 2);

        Assert.Equal("1:Passed", tester.StatusesByRound);
    }

    [Theory]
    [InlineData(1, "1:0 1:0 1:0")]
    [InlineData(3, "3:0 3:0 3:0")]
    [InlineData(4, "4:0 4:0 4:0")]
    public void The_third_miss_ends_a_step_and_the_book_can_still_be_finished(int step, string lastAnswers)
    {
        // The wrong move is kept in a variable because the same miss is made three times.
        tester.PlayUntil(() => Game.ChallengeId == step && tester.OpenTurn?.Wrong is not null);
        var miss = tester.OpenTurn!.Wrong!;
        for (var tries = 0; tries < 3; tries++)
        {
            AwaitTurn();
            // A move without a way is a tap; otherwise the drag ends at the first point of its
            // way.
            if (miss.Way is null)
                Host.Tap(miss.Thing);
            else
                Host.Drag(TestHost.PlaceOf(miss.Thing), Camera.WorldToStage(miss.Way()[0]));
        }
        Host.RunUntil(() => Game.ChallengeId > step);

        Assert.EndsWith(lastAnswers, tester.AnswersByRound);
        Assert.EndsWith($"{step}:Skip", tester.StatusesByRound);
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Letting_the_string_go_on_the_other_shape_fails_nothing()
    {
        tester.PlayToTurn(2);
        Host.Drag(Game.OptionObject(0), Game.Options[0].targetObjData[1].targetObject!);

        Assert.Equal(1, Game.wrongAnsGivenCount);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void A_star_goes_no_farther_than_its_string_whatever_carries_it()
    {
        tester.PlayToTurn(5);
        var (step, star) = ((StarSticking)Game.Step, Game.OptionObject(0));
        star.Require<InteractionManager>().Press();
        // Setting the position directly passes by the pointer, so the step that follows has to
        // bring the star back to its radius.
        star.Position = new Vector2(-8, -5);
        Host.Step();

        Assert.Equal(step.radius, Vector2.Distance(star.Position, step.centersOfRadei[0].Position), precision: 3);
        Assert.Equal(star.Position, step.strings[0].Points[^1]);
    }

    private void AwaitTurn()
    {
        // The short run lets the last gesture take effect first, or the condition below could
        // still hold from before it.
        Host.Run(0.3);
        Host.RunUntil(() => Game.canStartWaitForAnswer && Game.timeLineControllerInstance.isTimelinePaused);
    }
}
