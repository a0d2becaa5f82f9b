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

    [Theory]
    [InlineData(1, false)]
    [InlineData(1, true)]
    [InlineData(3, false)]
    [InlineData(3, true)]
    public void A_tool_works_wherever_it_is_used_in_a_hurry_or_while_the_host_still_speaks(int step, bool isTold)
    {
        tester.PlayToTurn(step);
        Host.Tap(Game.OptionObject(0));
        if (isTold)
            AwaitTurn();
        foreach (var place in (int[])[2, 1, 3])
        {
            Host.Run(0.25);
            Host.Tap(Game.OptionObject(place));
        }
        Host.RunUntil(() => Game.ChallengeId > step);

        Assert.DoesNotContain(((HolePunching)Game.steps[0]).dotedCircles, circle => circle.Enabled);
        Assert.Equal(4, tester.AnswersByRound.Split(' ').Count(answer => answer == $"{step}:1"));
        Assert.EndsWith($"{step}:Passed", tester.StatusesByRound);
    }

    [Theory, InlineData(4), InlineData(5)]
    public void While_the_host_still_asks_a_thing_stays_in_its_place_and_is_in_no_wrong_one(int step)
    {
        tester.PlayUntil(() => Game.ChallengeId == step);
        Host.Run(1.5);
        var (thing, places) = (Game.OptionObject(0), Game.Options[0].targetObjData);
        Host.Drag(thing, places[1].targetObject!);
        Host.Run(0.5);
        Host.Drag(thing, places[0].targetObject!);

        Assert.EndsWith($"{step - 1}:1 {step}:1", tester.AnswersByRound);
    }

    [Fact]
    public void A_circle_that_the_prompt_has_opened_takes_the_punch_along()
    {
        tester.PlayToTurn(1);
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
        tester.PlayUntil(() => Game.ChallengeId == step && tester.OpenTurn?.Wrong is not null);
        var miss = tester.OpenTurn!.Wrong!;
        for (var tries = 0; tries < 3; tries++)
        {
            AwaitTurn();
            if (miss.Way is null)
                Host.Tap(miss.Thing);
            else
                Host.Drag(TestHost.PlaceOf(miss.Thing), Camera.WorldToStage(miss.Way()[0]));
            // Until then she may still go on to a right one.
            Host.Run(CountedAnswers.Pause);
        }
        Host.RunUntil(() => Game.ChallengeId > step);

        Assert.EndsWith(lastAnswers, tester.AnswersByRound);
        Assert.EndsWith($"{step}:Skip", tester.StatusesByRound);
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void The_string_may_be_pulled_in_stages_and_only_who_leaves_it_on_the_other_shape_has_tried()
    {
        var stringEnd = tester.PlayToTurn(2).Right.Thing;
        var circle = Game.Options[0].targetObjData[1].targetObject!;
        foreach (var halt in (float[])[1.5f, 0, 0.2f])
            tester.Drag(stringEnd, circle.Position - halt * Vector2.UnitX);
        Assert.Equal(0, Game.wrongAnsGivenCount);
        Assert.True(circle.Require<HitArea>().Contains(stringEnd.Position));

        Host.RunUntil(() => Game.wrongAnsGivenCount == 1, within: 15);
        Assert.True(circle.Require<HitArea>().Contains(stringEnd.Position));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void A_star_goes_no_farther_than_its_string_whatever_carries_it()
    {
        tester.PlayToTurn(5);
        var (step, star) = ((StarSticking)Game.Step, Game.OptionObject(0));
        star.Require<InteractionManager>().Press();
        star.Position = new Vector2(-8, -5);
        Host.Step();

        Assert.Equal(step.radius, Vector2.Distance(star.Position, step.centersOfRadei[0].Position), precision: 3);
        Assert.Equal(star.Position, step.strings[0].Points[^1]);
    }

    private void AwaitTurn()
    {
        Host.Run(0.3);
        Host.RunUntil(() => Game.canStartWaitForAnswer && Game.timeLineControllerInstance.isTimelinePaused);
    }
}
