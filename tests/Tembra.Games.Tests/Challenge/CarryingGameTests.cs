/*
 * Exercises games in which an answer is put together from several pieces, with the stress on moves
 * out of the ordinary: pieces swapped, taken back, dropped too early or grabbed twice. The tests
 * play to a turn and then drag pieces by way of the game's own controller, because the slots,
 * trays and piles are known only there. The outcome is read from the answer string or from what is
 * still placed or visible. Some checks consist of a wait with a time limit, without an assertion
 * after it.
 */
using Tembra.Games.Challenge.Game370;
using Tembra.Games.Challenge.Game372;
using Tembra.Games.Challenge.Game377;
using Tembra.Games.Challenge.Game379;
using Tembra.Games.Challenge.Game384;
using Tembra.Games.Challenge.Game389;
using Tembra.Games.Challenge.Game391;
using Tembra.Games.Challenge.Game393;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

/// <summary>The games in which the child builds an answer piece by piece, and the ways in which that can go astray.</summary>
public sealed class CarryingGameTests
{
    /// <summary>
    /// A drop point away from the tray, used to take coconuts off it.
    /// </summary>
    private static readonly Vector2 Nowhere = new(3, 4.4f);

    /// <summary>
    /// The row 4, 3, 2, 1, 0 is the full order reversed, so it is right and all five stay. In 4, 3,
    /// 2, 0, 1 the first three fit the reversed order and stay, while the last two go. In round 3
    /// the 6 ends an otherwise rising row, so five of the six stay.
    /// </summary>
    [Theory]
    [InlineData(1, new[] { 4, 3, 2, 1, 0 }, "1:1", 5)]
    [InlineData(1, new[] { 4, 3, 2, 0, 1 }, "0:1", 3)]
    [InlineData(3, new[] { 0, 1, 2, 3, 4, 6 }, "0:1", 5)]
    public void A_row_is_right_in_either_direction_but_only_as_a_whole(int round, int[] row, string record, int staying)
    {
        using var tester = new Playtester("Game_370");
        tester.PlayToTurn(round);
        var game = (Game370_ChallengeController)tester.Game;

        // Zip puts the object named at place i of the row into slot i and stops at the shorter
        // list.
        foreach (var (index, slot) in row.Zip(game.Slots.tagetObj))
            tester.Drag(game.Objects[index].optionObj, slot.Position);
        tester.Tap(game.greenButton);

        // Answers of earlier rounds stand in front, so only the end of the string is compared.
        Assert.EndsWith(record, tester.Answers);
        Assert.Equal(staying, game.Objects.Count(item => item.isPlaced));
    }

    [Fact]
    public void An_object_dropped_on_a_taken_slot_sends_the_other_home()
    {
        using var tester = new Playtester("Game_370");
        tester.PlayToTurn(1);
        var game = (Game370_ChallengeController)tester.Game;
        var (first, second, slots) = (game.Objects[0], game.Objects[1], game.Slots.tagetObj);

        tester.Drag(first.optionObj, slots[0].Position);
        tester.Drag(second.optionObj, slots[1].Position);
        // Moving the second object from slot 1 to slot 0 has three effects: slot 0 now names
        // object 1, slot 1 falls back to -1 for empty, and the first object returns to its
        // starting position.
        tester.Drag(second.optionObj, slots[0].Position);

        Assert.Equal([1, -1, -1, -1, -1], game.Slots.occupiedByObjID);
        Assert.Equal(first.initialPosition, first.optionObj.Position);
    }

    [Fact]
    public void A_cube_taken_from_the_row_is_gone_wherever_it_is_let_go()
    {
        using var tester = new Playtester("Game_372");
        var game = (Game372_ChallengeOverride)tester.Game;
        tester.PlayUntil(() => game.ChallengeId == 2 && game.IsFirstPhaseOver);
        tester.AwaitTurn();

        // The cube is let go just one unit beside the target object. That must count as taking it
        // away all the same, so the number placed is one less than the first phase left behind.
        // Index 1 belongs to round 2.
        tester.Drag(game.TargetObjToDrag, game.TargetObj.Position + Vector2.UnitX);

        Assert.Equal(game.TargetList[1].FirstDragCount - 1, game.ObjPlacedCount);
    }

    [Fact]
    public void A_piece_left_from_the_demonstrations_is_not_in_the_first_basket()
    {
        using var tester = new Playtester("Game_377");
        var game = (Game377_ChallengeController)tester.Game;
        // Both demonstrations have to be carried out by hand, as each leaves a piece in the basket
        // that must be cleared before round 1 opens.
        for (var demonstration = 0; demonstration < 2; demonstration++)
        {
            tester.AwaitTurn();
            tester.Drag(game.TreePiece, game.TargetObject.Position);
        }

        tester.AwaitTurn();

        Assert.Equal(1, game.ChallengeId);
        Assert.DoesNotContain(game.TargetPos, piece => piece.Active);
    }

    [Fact]
    public void The_tray_takes_ten_coconuts_and_the_button_goes_with_the_last()
    {
        using var tester = new Playtester("Game_379");
        tester.PlayToTurn(2);
        var game = (Game379ChallengeController)tester.Game;

        // The eleventh drag finds ten on the tray and must not raise the count.
        for (var coconut = 0; coconut < 11; coconut++)
            tester.Drag(game.pile, game.leftAndRightCoconut.Position);
        Assert.Equal((10, true), (game.rightCount, game.button.IsActive));

        Array.ForEach(game.rightCoconut, coconut => tester.Drag(coconut, Nowhere));
        Assert.Equal((0, false), (game.rightCount, game.button.IsActive));
    }

    [Fact]
    public void An_order_that_is_given_up_ends_with_the_right_number_on_the_tray()
    {
        using var tester = new Playtester("Game_379");
        tester.PlayToTurn(1);
        var game = (Game379ChallengeController)tester.Game;
        tester.Drag(game.pile, game.leftAndRightCoconut.Position);

        // One coconut is handed in three times, which uses up the order. The game then sets the
        // tray itself, and the number shown must be the order less ten, whatever the child had put
        // there.
        for (var presses = 0; presses < 3; presses++)
        {
            tester.AwaitTurn();
            tester.Tap(game.button);
        }
        tester.Host.RunUntil(() => game.isChallengeTimeOut);
        tester.Host.Run(1);

        Assert.Equal(game.maxRockCount[0] - 10, game.rightCoconut.Count(coconut => coconut.Active));
    }

    [Fact]
    public void An_intro_asks_again_for_the_first_try_and_goes_on_from_it()
    {
        using var tester = new Playtester("Game_383", Style.Idle);
        var timeline = World.Find<TimeLineManager>()!;
        // The player is idle, so the open turn and the paused timeline mean that the intro waits
        // for a first try. A rise in the jump count then shows that it has gone back to ask again.
        tester.PlayUntil(() => tester.OpenTurn is not null && timeline.isTimelinePaused);
        var jumps = timeline.Jumps;
        tester.Host.RunUntil(() => timeline.Jumps > jumps, within: 12);

        var tryOut = World.Find<AnswerKey>()!.Intro[0].Right;
        tester.Drag(tryOut.Thing, tryOut.Way!()[0]);
        // This wait is the check itself: the try made after the repeated request must lead into
        // round 1.
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 1, within: 20);
    }

    [Fact]
    public void No_flower_can_be_put_into_a_vase_before_one_is_picked()
    {
        using var tester = new Playtester("Game_384");
        tester.PlayToTurn(1);
        var game = (Game_384_ChallengeController)tester.Game;

        // The flower is dragged to a vase without one having been picked, so the drop must not be
        // judged, neither right nor wrong.
        tester.Drag(game.dummmyFlower, game.Options[0].targetObjData[0].targetObject!.Position);

        Assert.Equal("", tester.Answers);
    }

    [Fact]
    public void The_right_half_of_a_wrong_face_stays_locked_in()
    {
        using var tester = new Playtester("Game_389");
        tester.PlayToTurn(1);
        var game = (Game389_ChallenegeController)tester.Game;
        var (cards, right, face) = (game.rightOptions[0], game.answerInfos[0], game.eyeLocation.Position);

        // Right eyes with a wrong mouth give the first entry, a 0. The wrong eyes dragged next
        // must have no effect, because the right ones are locked in; the right mouth then
        // completes the face and gives the 1. Had the eyes been replaced, the second entry would
        // be a 0 as well.
        tester.Drag(right.eyeAnswerObj[0], face);
        tester.Drag(cards.mouthObjects.Except(right.mouthAnswerObj).First(), face);
        tester.AwaitTurn();
        tester.Drag(cards.eyeObjects.Except(right.eyeAnswerObj).First(), face);
        tester.Drag(right.mouthAnswerObj[0], face);

        Assert.Matches(@"^0:\d 1:\d$", tester.Answers);
    }

    [Fact]
    public void A_topping_counts_once_even_if_it_is_grabbed_again_as_it_fades()
    {
        using var tester = new Playtester("Game_393");
        var topping = tester.PlayToTurn(1).Right.Thing;
        var pizza = ((Game_393_challengeController)tester.Game).topViewPizza;

        tester.Host.Drag(Camera.WorldToStage(topping.Position), Camera.WorldToStage(pizza.Position));
        // The tap follows at once where the topping was let go, with no turn awaited, so that it
        // meets the topping while it is fading. Exactly one topping may then show on the pizza.
        tester.Host.TapAt(Camera.WorldToStage(pizza.Position));
        tester.Host.Run(1);

        Assert.True(pizza.Active);
        Assert.Single(pizza.Children, shown => shown.Active);
    }

    [Fact]
    public void The_ending_goes_on_by_itself_when_only_the_host_is_tapped()
    {
        using var tester = new Playtester("Game_391");
        var game = (Game_391ChallengeController)tester.Game;
        tester.PlayUntil(() => game.waitfortouch);

        tester.Tap(game.host);

        // Tapping the host is not the touch the ending waits for, but it must not stop the wait
        // either. Three times the waiting time leaves room for the helper to appear unaided.
        tester.Host.RunUntil(() => game.hostHelper.Active, within: 3 * game.endGameWaitTime);
    }
}
