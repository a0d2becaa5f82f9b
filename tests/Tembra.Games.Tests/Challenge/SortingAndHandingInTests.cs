using Tembra.Games.Challenge.Game310;
using Tembra.Games.Challenge.Game336;
using Tembra.Games.Challenge.Game341;
using Tembra.Games.Challenge.Game343;
using Tembra.Testing.App.Playtesting;

namespace Tembra.Games.Tests.Challenge;

public sealed class SortingAndHandingInTests
{
    private static readonly Vector2 InTheAir = new(4, 4);

    [Fact]
    public void The_split_of_the_fourth_round_is_cleared_away_in_the_fifth_at_no_cost()
    {
        using var tester = At("Game_310", round: 5, out Game310_OverrideScript game);
        var table = game.table;
        foreach (var side in Enumerable.Repeat(table.left, 4).Concat([table.right, table.right]))
            tester.Drag(table.objectToDrag.Owner, side.Area.Position);
        tester.Tap(table.button);
        tester.AwaitTurn();

        Assert.Equal((0, 0, false), (table.left.Count, table.right.Count, game.isGreenButtonActive));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Coconuts_change_sides_go_back_to_the_pile_and_bounce_off_a_full_side()
    {
        using var tester = At("Game_310", round: 2, out Game310_OverrideScript game);
        var (left, right) = (game.table.left, game.table.right);
        for (var drop = 0; drop < 6; drop++)
            tester.Drag(game.table.objectToDrag.Owner, left.Area.Position);
        Assert.Equal((5, 0), (left.Count, right.Count));

        tester.Drag(left.Slots[0].Owner, right.Area.Position);
        tester.Drag(left.Slots[1].Owner, InTheAir);
        Assert.Equal((3, 1), (left.Count, right.Count));
        Assert.Equal([false, false, true, true, true], left.Slots.Select(slot => slot.Owner.Active));
    }

    [Fact]
    public void The_button_goes_dim_when_an_egg_pushes_another_off_and_leaves_a_gap()
    {
        using var tester = At("Game_336", round: 1, out Game_336_ChallengeManager game);
        var (eggs, gaps) = (game.OpportunityOptions[0], game.OppWiseTargetData[0]);
        tester.Drag(eggs[0].Owner, gaps[0].Position);
        tester.Drag(eggs[1].Owner, gaps[1].Position);
        Assert.True(game.isGreenButtonActive);

        tester.Drag(eggs[0].Owner, gaps[1].Position);
        tester.Tap(game.greenButton);
        Assert.Equal((1, ""), (game.totalObjectsPlaced, tester.Answers));
        Assert.Equal(eggs[1].initialPosition, eggs[1].Owner.Position);
    }

    [Fact]
    public void A_first_shell_after_a_missed_first_round_leaves_the_timeline_standing()
    {
        using var tester = At("Game_341", round: 1, out Game_341ChallengeControllerOverride game);
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 60);
        tester.AwaitTurn();
        tester.Drag(game.interactObject.Owner, game.targetHolder.Position);
        Assert.Equal((1, true), (game.targetObjCount, game.timeLineControllerInstance.isTimelinePaused));

        tester.Drag(game.OptionObject[0].Owner, InTheAir);
        tester.Tap(game.Options[0].interactionObject);
        Assert.Equal((0, ":"), (game.targetObjCount, tester.Answers));
    }

    [Fact]
    public void Fruit_joins_its_own_kind_whichever_basket_it_is_dropped_on()
    {
        using var tester = At("Game_343", round: 3, out Game343_ChallengeOverride game);
        foreach (var fruit in game.DraggedObj2.Take(2).Append(game.DraggedObj1[0]))
            tester.Drag(fruit.Owner, game.LeftTarget.Position);

        Assert.Equal((2, 1), (game.LCount, game.RCount));
        Assert.Same(game.TargetList[2].LSprite, game.RightTargetObj[0].Picture().Sprite);
    }

    [Theory]
    [InlineData("Game_314")]
    [InlineData("Game_315")]
    [InlineData("Game_316")]
    public void Answers_that_pass_by_untouched_are_recorded_once_as_missed(string scene)
    {
        using var tester = At(scene, round: 1, out ChallengeController game);
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 50);

        Assert.Equal(":", tester.Answers);
        Assert.Equal("Skip", Assert.Single(tester.Record.oppProgress).ChallengeStatus);
    }

    [Fact]
    public void The_last_penguin_is_recorded_like_the_others() =>
        Assert.Equal(13, Playtester.Play("Game_314", Style.Perfect).Record.oppProgress.Count);

    private static Playtester At<T>(string scene, int round, out T game)
        where T : ChallengeController
    {
        var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        game = (T)tester.Game;
        return tester;
    }
}
