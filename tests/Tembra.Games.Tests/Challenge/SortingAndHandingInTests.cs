/*
 * Tests games in which things are placed, counted and handed in, with care for what happens while
 * a piece is still flying. At plays a scene to a round and gives back both the player and the
 * typed controller; the caller disposes the player. LetGo returns at the moment of release, so
 * counts can be checked before and after FlightTime, while the shared Drag helper also waits for
 * the move to settle. Other tests measure when an answer is recorded, or let answers go by
 * untouched.
 */
using Tembra.Games.Challenge.Coconuts;
using Tembra.Games.Challenge.Game310;
using Tembra.Games.Challenge.Game336;
using Tembra.Games.Challenge.Game341;
using Tembra.Games.Challenge.Game343;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class SortingAndHandingInTests
{
    /// <summary>
    /// Long enough for a released thing to land or to return before the next check.
    /// </summary>
    private const double FlightTime = 0.6;

    /// <summary>
    /// A point away from the targets, so that what is released here goes back.
    /// </summary>
    private static readonly Vector2 InTheAir = new(4, 4);

    [Fact]
    public void The_split_of_the_fourth_round_is_cleared_away_in_the_fifth_at_no_cost()
    {
        using var tester = At("Game_310", round: 5, out Game310_OverrideScript game);
        var (table, areas) = (game.table, game.table.leftAndRightCoconut);
        // Builds a split of four and two, then hands it in during round five. It must be cleared
        // without lowering the score.
        foreach (var side in (int[])[0, 0, 0, 0, 1, 1])
            tester.Drag(table.pile, areas[side].Position);
        tester.Tap(table.button);
        tester.AwaitTurn();

        Assert.Equal((0, 0, false), (game.leftCount, game.rightCount, game.isGreenButtonActive));
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData("Game_310", 5)]
    [InlineData("Game_346", 9)]
    public void Coconuts_count_on_landing_change_sides_go_back_and_bounce_off_a_full_side(string scene, int perSide)
    {
        using var tester = At(scene, round: 2, out CoconutController game);
        var (pile, areas, slots) = (game.table.pile, game.table.leftAndRightCoconut, game.table.leftCoconut.Slots);
        // Dropped off the middle of the area, the coconut has to fly first: the count is still 0
        // at release and becomes 1 on landing.
        LetGo(tester, pile, areas[0].Position + new Vector2(-1.9f, 1.4f));
        Assert.Equal((0, false), (game.leftCount, game.isGreenButtonActive));
        tester.Host.Run(FlightTime);
        Assert.Equal((1, true), (game.leftCount, game.isGreenButtonActive));

        // One coconut already lies there, so the last drop finds the side full. With room for 5,
        // six tries still leave 5 on the left and none on the right.
        for (var drop = 0; drop < perSide; drop++)
            tester.Drag(pile, areas[0].Position);
        Assert.Equal((perSide, 0), (game.leftCount, game.rightCount));

        // The first coconut changes sides and the second is let go in the air. With 5 to a side
        // the left count is 4 until that one is back, then 3. The emptied slots are not closed up,
        // so the third keeps its place.
        tester.Drag(slots[0], areas[1].Position);
        LetGo(tester, slots[1], InTheAir);
        Assert.Equal((perSide - 1, 1), (game.leftCount, game.rightCount));
        tester.Host.Run(FlightTime);
        Assert.Equal([false, false, true], slots.Take(3).Select(slot => slot.Active));
        Assert.Equal(perSide - 2, game.leftCount);
    }

    [Fact]
    public void The_button_goes_dim_when_an_egg_pushes_another_off_and_leaves_a_gap()
    {
        using var tester = At("Game_336", round: 1, out Game_336_ChallengeManager game);
        var (eggs, gaps) = (game.OpportunityOptions[0].OppOptions, game.Slots.tagetObj);
        tester.Drag(eggs[0].optionObj, gaps[0].Position);
        tester.Drag(eggs[1].optionObj, gaps[1].Position);
        // A drop on the starting place of egg 2 does not take egg 1 out; it returns to its gap,
        // and both gaps stay filled.
        tester.Drag(eggs[1].optionObj, eggs[2].initialPosition);
        Assert.Equal((true, 1), (game.isGreenButtonActive, eggs[1].placedAtTargetID));
        Assert.InRange(Vector2.Distance(gaps[1].Position, eggs[1].optionObj.Position), 0, 0.01);

        // Egg 0 moves over and pushes egg 1 home, so gap 0 is empty. The tap on the dim button
        // records nothing.
        tester.Drag(eggs[0].optionObj, gaps[1].Position);
        tester.Tap(game.greenButton);
        Assert.Equal((1, ""), (game.totalObjectsPlaced, tester.Answers));
        Assert.Equal(eggs[1].initialPosition, eggs[1].optionObj.Position);

        tester.Drag(eggs[0].optionObj, new Vector2(4.3f, 2));
        Assert.Equal((0, Vector2.One), (game.totalObjectsPlaced, eggs[0].optionObj.Scale));
    }

    [Fact]
    public void A_first_shell_after_a_missed_first_round_leaves_the_timeline_standing()
    {
        using var tester = At("Game_341", round: 1, out Game_341ChallengeControllerOverride game);
        // Nothing is touched in the first round, so it passes as missed and leaves a single colon
        // in the answers.
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 60);
        tester.AwaitTurn();
        tester.Drag(game.shellBag, game.targetHolder.Position);
        // This shell already lies on the target, so dropping it there again must not raise the
        // count to 2.
        tester.Drag(game.OptionObject[0], game.targetHolder.Position);
        Assert.Equal((1, true), (game.targetObjCount, game.timeLineControllerInstance.isTimelinePaused));

        // The count falls only when the shell is back. The tap on option 0 with nothing on the
        // target then adds no answer.
        LetGo(tester, game.OptionObject[0], InTheAir);
        Assert.Equal(1, game.targetObjCount);
        tester.Host.Run(FlightTime);
        tester.Tap(game.Options[0].interactionObject);
        Assert.Equal((0, ":"), (game.targetObjCount, tester.Answers));
    }

    [Fact]
    public void Fruit_joins_its_own_kind_whichever_basket_it_is_dropped_on()
    {
        using var tester = At("Game_343", round: 3, out Game343_ChallengeOverride game);
        // Three fruits are dropped on the left basket, but the last is of the other kind and ends
        // up on the right, which gives 2 and 1.
        foreach (var fruit in game.DraggedObj2.Take(2).Append(game.DraggedObj1[0]))
            tester.Drag(fruit, game.LeftTarget.Position);

        Assert.Equal((2, 1), (game.LCount, game.RCount));
        Assert.Same(game.TargetList[2].LSprite, game.RightTargetObj[0].Picture().Sprite);
    }

    [Theory]
    [InlineData("Game_234", 1)]
    [InlineData("Game_316", 3.28)]
    public void A_right_answer_is_recorded_once_its_show_is_over(string scene, double seconds)
    {
        using var tester = new Playtester(scene);
        // Goes to the host directly, since the settling time of Tap would blur the timing. For
        // 3.28 seconds there is no record at 2.98 and one at 3.48.
        tester.Host.TapAt(Camera.WorldToStage(tester.PlayToTurn(round: 1).Right.Grip));
        tester.Host.Run(seconds - 0.3);
        Assert.Empty(tester.Answers);

        tester.Host.Run(0.5);
        Assert.StartsWith("1:", tester.Answers);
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
        // Single also fails when the missed round is recorded twice.
        Assert.Equal("Skip", Assert.Single(tester.Record.oppProgress).ChallengeStatus);
    }

    [Theory]
    [InlineData("Game_314")]
    [InlineData("Game_315")]
    public void A_child_who_lets_the_answers_go_by_once_gets_another_pass(string scene)
    {
        using var tester = At(scene, round: 2, out ChallengeController game);
        // Ten idle seconds let the answers go by, yet the round stays open and a full score is
        // still possible.
        tester.Host.Run(10);

        Assert.Equal(2, game.ChallengeId);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    /// <summary>
    /// Counts thirteen entries after a perfect play, so a last round that ended the game without
    /// being recorded would leave twelve.
    /// </summary>
    [Fact]
    public void The_last_penguin_is_recorded_like_the_others() =>
        Assert.Equal(13, Playtester.Play("Game_314", Style.Perfect).Record.oppProgress.Count);

    /// <summary>A drag that returns before anything has flown.</summary>
    private static void LetGo(Playtester tester, SceneObject thing, Vector2 to) =>
        tester.Host.Drag(Camera.WorldToStage(thing.Position), Camera.WorldToStage(to));

    private static Playtester At<T>(string scene, int round, out T game)
        where T : ChallengeController
    {
        var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        // The cast fails at once if the scene does not hold the controller that the caller's out
        // variable names.
        game = (T)tester.Game;
        return tester;
    }
}
