/*
 * Checks games in which pieces are gathered and can be taken back: baskets, tubes, trays and
 * machines. A test plays to a turn, notes the positions it will need before anything moves, drags
 * or taps pieces, and compares the controller's own count with where the pieces ended up and what
 * was recorded. Arrays with one entry for a round count from zero, so round 3 reads index 2.
 * Pulled pieces may need time to fly, which is why the host often runs on before a position or
 * count is read.
 */
using Tembra.Games.Challenge.Game120;
using Tembra.Games.Challenge.Game176;
using Tembra.Games.Challenge.Game341;
using Tembra.Games.Challenge.Game377;
using Tembra.Games.Guided.Game094;
using Tembra.Games.Guided.Game124;
using Tembra.Games.Guided.Game211;
using Tembra.Games.Guided.Game341;
using Tembra.Games.Guided.Game377;
using Tembra.Games.Sets.Baskets;
using Tembra.Games.Sets.Picnic;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>What is gathered in a basket, on a tray or in a tube can be taken out again.</summary>
public sealed class BasketTests
{
    /// <summary>
    /// How long the host runs after a shell is let go, before the next tap.
    /// </summary>
    private const double FlightTime = 0.6;
    /// <summary>
    /// A point away from the target, for letting go of a shell in mid-air.
    /// </summary>
    private static readonly Vector2 InTheAir = new(4, 4);

    [Fact]
    public void An_emptied_basket_dims_the_button_and_one_pear_too_many_sends_them_all_back()
    {
        using var tester = new Playtester("Game_247");
        tester.PlayToTurn(1);
        var game = (Game_247_ChallengeController)tester.Game;
        // The rack position is read now, while the third pear still hangs in its place.
        var (slot, button, rack) = (
            game.basketObjetTargets[0].Owner,
            game.greenButtonCollider,
            game.OptionObject(2).Position
        );
        var basket = game.basketObjetTargets[7].Owner.Position;

        tester.Drag(0, basket);
        // The slot is dragged, not the pear, because the slot stands for the pear once it lies in
        // the basket.
        tester.Drag(slot, rack);
        Assert.Equal((0, false, 0.5f), (game.currentlyDraggedObjCount, button.Enabled, button.Owner.Picture().Alpha));

        // The bound is inclusive, which makes one pear too many: if 4 are asked for, pears 0 to 4
        // go in, five in all.
        for (var pear = 0; pear <= game.noOfObjectsToDrag[0]; pear++)
            tester.Drag(pear, basket);
        tester.Tap(button.Owner);
        // The timeline must have jumped to the explanation of this mistake, at most 1 past its
        // start.
        Assert.InRange(game.timeLineControllerInstance.playableDirector.Time - game.incorrectAns1Time[0], 0, 1);

        // Only when the next turn opens has the explanation ended; by then the basket is empty and
        // the pears are visible again.
        tester.AwaitTurn();
        Assert.Equal(("0:1", 0), (tester.Answers, game.currentlyDraggedObjCount));
        Assert.All(game.Options, pear => Assert.True(pear.interactionObject.Picture().Enabled));
    }

    [Fact]
    public void A_full_tube_sends_the_ball_back()
    {
        using var tester = new Playtester("Game_176");
        var pile = tester.PlayToTurn(2).Right.Thing;
        var game = (Game_176_ChallengeController)tester.Game;
        // The tube with the fewest children is the quickest to fill.
        var smallest = game.containerData[1].container.MinBy(tube => tube.Children.Count)!;

        // Eight balls are dragged to the same tube, but a single active one may be left in the
        // containers. The refused balls must not block the child either, so introCanInteract has
        // to be true.
        for (var ball = 0; ball < 8; ball++)
            tester.Drag(pile, smallest.Position);

        Assert.Equal(
            (1, true),
            (
                game.containerData[1].container.Sum(Game_176_ChallengeController.GetActiveChildCount),
                game.introCanInteract
            )
        );
    }

    [Fact]
    public void Only_a_piece_that_goes_back_ends_the_second_demonstration_and_the_first_basket_is_empty()
    {
        using var tester = new Playtester("Game_377");
        var game = (Game377_ChallengeController)tester.Game;
        // Three pieces dropped on the target keep the game in round 0, since a piece put in does
        // not complete the demonstration. PlayToTurn(1) then performs what does, and no piece may
        // be left in the target for the first question.
        for (var tries = 0; tries < 3; tries++)
        {
            tester.AwaitTurn();
            tester.Drag(game.TreePiece, game.TargetObject.Position);
        }
        tester.AwaitTurn();
        Assert.Equal(0, game.ChallengeId);

        tester.PlayToTurn(1);

        Assert.DoesNotContain(game.TargetPos, piece => piece.Active);
    }

    [Fact]
    public void A_full_machine_refuses_a_ninth_shape_until_one_is_carried_out()
    {
        using var tester = new Playtester("Game_120");
        var game = (Game120_ChallengeConOverrideScript)tester.Game;
        tester.PlayUntil(() => tester.OpenTurn?.Right.Thing == game.CheckBtn);
        var shapes = game.ChallengeData.optionData[0].DraggedObj;
        // The ninth shape's home, read before it is dragged; it serves both as proof of the
        // refusal and as a place to carry another shape to.
        var spare = shapes[8].Position;

        tester.Drag(shapes[8], game.TarObj.Position);
        // A tap alone does not take a shape out, so the button stays enabled; the drag that
        // follows does, and the button goes off.
        tester.Tap(shapes[2]);
        Assert.True(game.CheckBtn.Require<Collider>().Enabled);
        tester.Drag(shapes[2], spare);
        Assert.Equal((spare, false), (shapes[8].Position, game.CheckBtn.Require<Collider>().Enabled));

        // The place set free lets the ninth shape in, and the full machine is then accepted as
        // right.
        tester.Drag(shapes[8], game.TarObj.Position);
        tester.Tap(game.CheckBtn);
        Assert.Equal("1:1", tester.Answers);
    }

    [Fact]
    public void A_basket_that_is_given_up_is_explained_with_the_right_number_in_it()
    {
        using var tester = new Playtester("Game_124");
        // The first point on the way of the right move lies in the basket.
        var basket = tester.PlayToTurn(1).Right.Way!()[0];
        var game = (Game_094_124_ChallengeController)tester.Game;

        tester.Drag(0, basket);
        // Gives the round up directly, with one fruit inside. The explanation has to add the
        // missing ones, so the count must reach the number asked for.
        game.SkipAfter3WrongAns();
        tester.Host.Run(5);

        Assert.Equal(game.noOfObjectsToDrag[0], game.currentlyDraggedObjCount);
    }

    [Fact]
    public void One_fruit_too_many_can_be_taken_out_of_the_basket_again()
    {
        using var tester = new Playtester("Game_124");
        var basket = tester.PlayToTurn(1).Right.Way!()[0];
        var game = (Game_094_124_ChallengeController)tester.Game;
        var (button, first) = (game.Options[^1].interactionObject, game.OptionObject(0));
        // Inclusive again, for one fruit more than asked.
        for (var fruit = 0; fruit <= game.noOfObjectsToDrag[0]; fruit++)
            tester.Drag(fruit, basket);
        tester.Tap(button);
        Assert.InRange(game.timeLineControllerInstance.playableDirector.Time - game.incorrectAns2Time[0], 0, 1);
        tester.AwaitTurn();

        // Unlike the pears of Game_247, the fruits stay in the basket after the mistake, so taking
        // out a single one corrects it. The second press is then right, and the fruit is visible
        // on its old place.
        tester.Drag(game.basketObjetTargets[0], first.Position);
        tester.Tap(button);

        Assert.Equal(("0:1 1:1", true), (tester.Answers, first.Picture().Enabled));
    }

    [Fact]
    public void A_first_shell_after_a_missed_first_round_leaves_the_timeline_standing()
    {
        using var tester = Playing.At("Game_341", round: 1, out Game_341ChallengeControllerOverride game);
        // Nothing is done in round 1, so it is missed by waiting and round 2 begins.
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 60);
        tester.AwaitTurn();
        tester.Drag(game.shellBag, game.targetHolder.Position);
        tester.Drag(game.OptionObject[0], game.targetHolder.Position);
        // Counting the first shell must not set the paused timeline going.
        Assert.Equal((1, true), (game.targetObjCount, game.timeLineControllerInstance.isTimelinePaused));

        // A shell let go in mid-air still counts; only the tap after its flight brings the count
        // to 0, and no result is recorded for any of this.
        tester.Pull(game.OptionObject[0], InTheAir);
        Assert.Equal(1, game.targetObjCount);
        tester.Host.Run(FlightTime);
        tester.Tap(game.Options[0].interactionObject);
        Assert.Equal((0, ":"), (game.targetObjCount, tester.Answers));
    }

    [Fact]
    public void The_basket_counts_each_button_once_and_sends_one_too_many_back_as_a_mistake()
    {
        using var tester = new Playtester("GP_Game_341");
        var game = (GP_Game_341ChallengeController)tester.Game;
        tester.PlayToTurn(round: 3);
        var (amount, basket) = (game.correctButtonAmount[2], game.Basket.Position);
        // Buttons 0 to amount - 1 fill the basket exactly, so the button at index amount is the
        // one too many.
        var (first, spare) = (game.OptionObject(0), game.OptionObject(amount));
        var (row, home) = (first.Position, spare.Position);

        // Evaluated from left to right: the first drop counts 1, dropping the same button again
        // still 1, and pulling it out gives 0 and sends it back to its row.
        int[] counts = [Drop(first, basket), Drop(first, basket), Drop(first, row + new Vector2(1, 0.5f))];
        Assert.Equal([1, 1, 0], counts);
        Assert.Equal(row, first.Position);
        for (var button = 0; button < amount; button++)
            Drop(game.OptionObject(button), basket);

        // Drop has to stand first in the tuple, because the position and the number of mistakes
        // after it are read only once the drop has happened.
        Assert.Equal((amount, home, 1), (Drop(spare, basket), spare.Position, game.wrongAnsGivenCount));

        int Drop(SceneObject button, Vector2 at)
        {
            tester.Pull(button, at);
            tester.Host.Run(0.6);
            return game.CurrentButtonCount;
        }
    }

    [Fact]
    public void The_first_full_basket_is_followed_by_a_prompt_for_the_green_button()
    {
        using var tester = new Playtester("GP_Game_341");
        var game = (GP_Game_341ChallengeController)tester.Game;
        tester.PlayToTurn(round: 2);
        // Exactly the number asked for in round 2, so that the last drop completes the basket and
        // sets the paused timeline going.
        for (var button = 0; button < game.correctButtonAmount[1]; button++)
            tester.Pull(game.OptionObject(button), game.Basket.Position);

        tester.Host.RunUntil(() => !game.timeLineControllerInstance.isTimelinePaused);

        Assert.Equal(game.opp2PromptTime, game.timeLineControllerInstance.playableDirector.Time, tolerance: 0.5);
    }

    [Fact]
    public void A_star_that_is_carried_off_goes_and_one_let_go_over_the_pile_is_not_placed()
    {
        using var tester = new Playtester("GP_Game_211");
        var drag = tester.PlayToTurn(round: 2).Right;
        var game = (GP_Game_211ChallengeController)tester.Game;
        var row = game.dragDropDatas[1].objDatas;

        // Three stars fill slots 0 to 2. The fourth is let go only two units beside the pile, so
        // slot 3 stays empty.
        tester.Repeat(drag, times: 3);
        tester.Pull(drag.Thing, drag.Thing.Position + Vector2.UnitX * 2);
        tester.Host.Run(1);
        // A mere touch leaves the star in slot 1, while the one in slot 0 is carried off and goes.
        // Hence false, true, true, false.
        tester.Touch(row[1].obj);
        tester.Pull(row[0].obj, drag.Thing.Position);
        tester.Host.Run(1);

        Assert.Equal([false, true, true, false], row.Take(4).Select(slot => slot.obj.Active));
    }

    [Fact]
    public void A_shape_that_is_not_pink_goes_back_and_does_not_count_as_taken()
    {
        using var tester = new Playtester("GP_Game_212");
        var basket = tester.PlayToTurn(round: 3).Right.Way!()[0];
        var yellow = tester.Game.Options[^1].interactionObject;
        var home = yellow.Position;

        // The last option is put into the basket although it is not asked for. It must fly home,
        // leave the count at 0 and keep the question open.
        tester.Pull(yellow, basket);
        tester.Host.Run(1);

        Assert.Equal(
            (home, 0, true),
            (yellow.Position, tester.Game.correctAnsGivenForCurrentChallenge, tester.Course.AwaitsAnswer)
        );
    }

    [Fact]
    public void A_peach_that_is_taken_out_again_no_longer_counts()
    {
        using var tester = new Playtester("GP_Game_124");
        tester.PlayToTurn(round: 3);
        var game = (GP_Game_124ChallengeController)tester.Game;
        // Eight is one more than the seven that the next test expects in this round, so the first
        // press is a mistake.
        foreach (var peach in game.Options.Take(8))
            tester.Make(Move.Drag(peach.interactionObject, game.basket.Owner));
        tester.Make(Move.Tap(game.button));
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);

        tester.Make(Move.Drag(game.OptionObject(0), game.basket.Owner));
        // It touches the basket where it is put down.
        tester.Make(Move.Drag(game.OptionObject(1), new Vector2(-4.35f, -2)));
        // Right only if a peach has left the count since the first press; "01" is the mistake
        // followed by this answer.
        tester.Make(Move.Tap(game.button));

        Assert.EndsWith("01", tester.Results);
    }

    /// <summary>
    /// Five is too few and nine too many for a round of seven, so peaches have to be added in one
    /// case and removed in the other.
    /// </summary>
    [Theory]
    [InlineData(5)]
    [InlineData(9)]
    public void A_lost_round_shows_as_many_peaches_as_were_asked_for(int picked)
    {
        using var tester = new Playtester("GP_Game_124");
        tester.PlayToTurn(round: 3);
        var game = (GP_Game_124ChallengeController)tester.Game;
        var basket = game.basket.Owner.Require<Collider>().Bounds;
        foreach (var peach in game.Options.TakeLast(picked))
            tester.Make(Move.Drag(peach.interactionObject, game.basket.Owner));

        // The third wrong press loses the round.
        for (var press = 0; press < 3; press++)
            tester.Answer(Move.Tap(game.button));
        tester.Host.RunUntil(() => Shown() == 7);
        // Nine peaches could pass through seven on the way to a lower number, so the count is
        // checked again after a further run.
        tester.Host.Run(1);

        Assert.Equal((7, true), (Shown(), game.IsLost));

        int Shown() => game.Options.Count(peach => basket.Contains(peach.interactionObject.Position));
    }

    [Fact]
    public void A_peach_that_is_let_go_behind_the_host_goes_back_to_the_tree()
    {
        using var tester = new Playtester("GP_Game_124");
        var peach = tester.PlayToTurn(round: 2).Right.Thing;
        // Read before the drag, to be compared with where the peach ends up.
        var onTree = peach.Position;

        tester.Make(Move.Drag(peach, new Vector2(-6.5f, -2)));

        Assert.Equal(onTree, peach.Position);
    }

    [Fact]
    public void Drumming_on_a_loose_button_is_one_mistake_and_more_buttons_than_needed_are_right()
    {
        using var tester = new Playtester("GP_Game_377");
        var game = (GP_Game_377ChallengeController)tester.Game;
        var loose = tester.PlayToTurn(round: 2).Wrong!.Thing;

        // Four quick touches may leave only one 0 in the results.
        for (var taps = 0; taps < 4; taps++)
            tester.Touch(loose);
        // Plays round 2 to its right answer, the first 1.
        tester.PlayToTurn(round: 3);
        // Puts in all the marbles of round 3, more than needed; the pink button then gives the
        // last 1, and the count of 6 shows that none was turned away.
        foreach (var button in game.oppData[2].marbles)
            tester.Make(Move.Drag(button.Owner, game.Basket));
        tester.Touch(game.pinkButton);

        Assert.Equal(("011", 6), (tester.Results, game.CurrentButtonCount));
    }

    [Fact]
    public void The_only_berry_taken_out_of_the_basket_goes_back_to_its_place_and_the_button_goes_dark()
    {
        using var tester = new Playtester("GP_Game_094");
        var game = (GP_Game_094_ChallengeController)tester.Game;
        var berry = tester.PlayToTurn(round: 4).Right.Thing;
        var (home, slot) = (berry.Position, game.basketObjetTargets[0]);

        tester.Answer(Move.Drag(berry, slot.Position));
        Assert.True(game.greenButton.IsLit);
        // Takes the berry out by dragging its slot. With nothing left inside, the count is 0, the
        // button is dark, and the berry itself is visible again at home, not where the slot was
        // let go.
        tester.Answer(Move.Drag(slot, new Vector2(-3, 2)));

        Assert.Equal((0, false), (game.currentlyDraggedObjCount, game.greenButton.IsLit));
        Assert.Equal((home, true), (berry.Position, berry.Picture().Enabled));
    }
}
