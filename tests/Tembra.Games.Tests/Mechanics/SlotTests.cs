/*
 * Drops pieces on slots that are free, taken or missed, and checks who ends up where and what is
 * recorded. Tests look both at the scene, through positions and active objects, and at the game's
 * own trackers, since the two must agree after a piece is moved, replaced or taken out. Some tests
 * drag freely with Drag or Pull, others hand a Move to Answer; where a game must be ready first,
 * they wait for the next turn before going on. Helpers such as Put and Word turn a scene into a
 * short text or index, so that a longer sequence of moves can be followed.
 */
using Tembra.Games.Challenge.Game081;
using Tembra.Games.Challenge.Game370;
using Tembra.Games.Challenge.Game396;
using Tembra.Games.Challenge.Game578;
using Tembra.Games.Challenge.Game596;
using Tembra.Games.Challenge.Game626;
using Tembra.Games.Challenge.Game696;
using Tembra.Games.Guided.Game633;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

public sealed class SlotTests
{
    /// <summary>
    /// A drop here or at the point below is meant to miss the slots of the game that uses it, so
    /// the piece counts as taken out.
    /// </summary>
    private static readonly Vector2 InTheAir = new(5, 4);
    private static readonly Vector2 Nowhere = new(-6, 2);

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 1)]
    [InlineData(2, 2)]
    public void The_train_leaves_whole_whatever_is_dropped_on_its_first_car(int round, int first)
    {
        using var tester = new Playtester("EE_Game_029");
        var (game, host) = (tester.Game, tester.Host);
        tester.PlayToTurn(round);
        var cars = game.Options[0].targetObjData;

        host.Drag(game.OptionObject(first), cars[0].targetObject!);
        // The second card may be dropped only once the game is ready for another answer.
        host.RunUntil(() => game.canStartWaitForAnswer);
        // Of the two right cards the first is locked and the second is still free, whichever card
        // was dropped on the first car.
        Assert.Equal([false, true], tester.Options(right: true).Select(card => card.Require<Collider>().Enabled));
        host.Drag(game.OptionObject(3), cars[1].targetObject!);
        tester.SitOutRound();

        Assert.All(cars, car => Assert.True(car.spriteObject!.Active));
        // Both drops are recorded as wrong for this round, and yet the cars are filled when the
        // train leaves.
        Assert.EndsWith($"{round}:0 {round}:0", tester.AnswersByRound);
        // Two answers in a round still make a single progress entry for it.
        Assert.Equal(round, game.gameProgressData.oppProgress.Count);
    }

    [Fact]
    public void A_picture_that_leaves_its_slot_leaves_it_empty()
    {
        using var tester = Playing.At("Game_626", round: 4, out Override_Game_626_ChallengeController game);
        var slots = Array.ConvertAll(game.Options[0].targetObjData, target => target.targetObject!);

        tester.Drag(0, slots[0].Position);
        tester.Drag(0, slots[1].Position);
        // The highlight follows the picture from slot 0 to slot 1; were it still on slot 0, the
        // move would have left a trace.
        Assert.Equal([false, true, false], slots.Select(slot => slot.Highlight().Active));

        foreach (var elsewhere in (Vector2[])[Floor.Avatar + Vector2.UnitY, InTheAir])
        {
            // Put back first, so that the second way of dropping it also starts from a filled
            // slot.
            tester.Drag(0, slots[1].Position);
            tester.Drag(0, elsewhere);
            Assert.All(game.Opp4Tracker, slot => Assert.Null(slot.CurrentObj));
        }
    }

    [Fact]
    public void A_photo_dropped_on_a_full_bucket_sends_the_other_home()
    {
        using var tester = new Playtester("Game_596");
        var game = (Game596_ChallengeControllerOverride)tester.Game;
        tester.PlayToTurn(1);
        var bucket = game.Options[0].targetObjData[0].targetObject!;

        tester.Drag(0, bucket.Position);
        tester.Drag(1, bucket.Position);

        Assert.Equal([new(game.OptionObject(1), bucket)], game.DropZoneGame596s);
        // A local position of zero is the photo's own place under its parent, so it is home again.
        Assert.Equal(Vector2.Zero, game.OptionObject(0).LocalPosition);
    }

    [Fact]
    public void A_photo_that_is_laid_on_the_trouble_says_that_it_helps_even_if_it_does_not()
    {
        using var tester = Playing.At("Game_596", round: 1, out Game596_ChallengeControllerOverride game);

        foreach (var photo in (int[])[0, 1])
        {
            tester.Drag(photo, game.Trouble!.Position);
            // Either photo ends up in the green bucket, and the single entry shows that the second
            // one has replaced the first.
            Assert.Equal([new(game.OptionObject(photo), game.GreenBucket)], game.DropZoneGame596s);
        }
    }

    [Fact]
    public void A_tile_put_in_its_box_twice_counts_once()
    {
        using var tester = new Playtester("Game_598");
        var move = tester.PlayToTurn(1).Right;

        tester.Drag(move.Thing, move.Way!()[0]);
        tester.Drag(move.Thing, move.Way!()[0]);

        Assert.Equal(("1:1", 1), (tester.Answers, tester.Game.correctAnsGivenForCurrentChallenge));
        // The repeated drop must not finish the round either, so the game still waits for an
        // answer.
        Assert.True(tester.Course.AwaitsAnswer);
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
        tester.Drag(second.optionObj, slots[0].Position);

        // The second object left slot 1 behind when it took slot 0, so slot 1 reads -1; the first
        // goes home and is not moved across.
        Assert.Equal([1, -1, -1, -1, -1], game.Slots.occupiedByObjID);
        Assert.Equal(first.initialPosition, first.optionObj.Position);
    }

    [Fact]
    public void A_flag_takes_the_place_of_another_and_a_child_at_work_has_no_time_limit()
    {
        using var tester = new Playtester("Game_081");
        tester.PlayToTurn(1);
        var game = (Game081_ChallengeController)tester.Game;
        var (place, home) = (game.oppWiseTargetObj[0].targetObjectList[0].Position, game.OptionObject(0).Position);

        tester.Drag(0, place);
        tester.Drag(1, place);
        tester.Host.Run(1);
        Assert.Equal(home, game.OptionObject(0).Position);
        Assert.Equal(0, Vector2.Distance(place, game.OptionObject(1).Position), 0.01);

        // The drags themselves move the clock on, which ends the loop. By then half as much again
        // as the time limit has passed with the child still busy, and nothing may have been
        // recorded.
        for (var began = Clock.Time; Clock.Time - began < 1.5 * game.blueButtonMaxTime; )
            tester.Drag(Clock.Frame % 2 == 0 ? 0 : 1, place);
        Assert.Equal("", tester.Answers);
        // From here the child does nothing, so the time limit applies at last and leaves an entry
        // without a verdict.
        tester.Host.RunUntil(() => game.challengeCompleted, within: 60);
        Assert.Equal(":", tester.Answers);
    }

    [Fact]
    public void A_wrong_word_takes_the_place_of_the_gap_until_it_has_been_read_out()
    {
        using var tester = new Playtester("Game_396");
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        var (home, gap) = (wrong.Position, tester.Game.Options[0].targetObjData[0].targetObject!);

        tester.Drag(wrong, gap.Position);
        // The gap is hidden while the word lies in it, so that the two are not seen on top of each
        // other.
        Assert.Equal((gap.Position, false), (wrong.Position, gap.Active));

        tester.AwaitTurn();
        Assert.Equal((home, true), (wrong.Position, gap.Active));
        // The gap must come back with its own picture, not merely become visible.
        Assert.Same(((Game396_ChallengeController)tester.Game).TargetSprite, gap.Picture().Sprite);
    }

    [Fact]
    public void Seasons_can_be_moved_and_taken_out_and_the_third_wrong_check_ends_the_game()
    {
        using var tester = new Playtester("Game_578");
        tester.PlayToTurn(5);
        var game = (Override_Game_578_ChallengeController)tester.Game;
        var button = game.greenButton.greenButtonGameObject;
        void Put(int season, int asIf) => tester.Drag(season, game.answerData[asIf].name.Position);

        // Season 0 is moved from place 2 to place 1. Once all four are down, 0 and 1 are swapped
        // while 2 and 3 are right.
        Put(0, 2);
        Put(0, 1);
        Put(1, 0);
        Put(2, 2);
        Put(3, 3);
        Assert.True(button.Active);
        tester.Drag(3, Nowhere);
        Assert.Equal((3, false), (game.draggedObjectDataList.Count, button.Active));

        Put(3, 3);
        // Two wrong checks are made here and the third after the loop. Each time seasons 0 and 1
        // go home and must be put down the wrong way round again, because the button needs a full
        // row.
        for (var check = 1; check < 3; check++)
        {
            tester.Tap(button);
            tester.AwaitTurn();
            // A season that was sent home stays there when it is only tapped.
            tester.Tap(game.OptionObject(0));
            Assert.Equal([2, 3], game.draggedObjectDataList.Select(placement => placement.sequenceID));
            Put(0, 1);
            Put(1, 0);
        }
        tester.Tap(button);
        tester.Host.RunUntil(() => tester.IsOver, within: 60);

        // Four rounds right and the fifth skipped agree with 80%.
        Assert.Equal(("80%", "Skip"), (tester.Record.percentage, tester.Record.oppProgress[^1].ChallengeStatus));
    }

    [Fact]
    public void Endless_letters_push_each_other_out_and_the_button_outlasts_a_prompt_after_a_wrong_check()
    {
        using var tester = new Playtester("Game_696");
        tester.PlayToTurn(2);
        var game = (Override_Game_696_ChallengeController)tester.Game;
        var sockets = game.option2_TargetManagers;
        void Put(char letter, int socket) =>
            tester.Drag(
                game.Options.First(option => option.interactionObject.Name == $"Letter {letter}").interactionObject,
                sockets[socket].Owner.Position
            );
        // The letter is the last character of the object's name, and an empty socket reads as a
        // dash.
        string Word() => string.Concat(sockets.Select(socket => socket.CollidingObj?.Name[^1] ?? '-'));

        // The same d is used three times, as the letters do not run out. The b pushes out the d in
        // the middle, which leaves dbd; against bed only the last letter is right.
        Put('d', 0);
        Put('d', 1);
        Put('b', 1);
        Put('d', 2);
        tester.Tap(game.greenButton);
        tester.AwaitTurn();
        Assert.Equal("--d", Word());

        Put('b', 0);
        Put('e', 1);
        // Twice the delay of the first prompt, so that one has surely been due while the full word
        // stood there.
        tester.Host.Run(game.Rules.firstPromptDuration * 2);
        Assert.Equal(("bed", true), (Word(), game.greenButton.Active));

        tester.Drag(sockets[0].CollidingObj!, Nowhere);
        Assert.Equal(("-ed", false), (Word(), game.greenButton.Active));
        // The two on top match the e and the d still in their sockets, so letters pushed out or
        // dragged away must not be left lying in the scene.
        Assert.Equal(
            game.Options.Count - 1 + 2,
            game.opportunityObjects[1].Parent.GetAllInChildren<InteractionManager>().Count
        );
    }

    [Fact]
    public void Two_fish_dropped_on_one_bubble_fill_both()
    {
        using var tester = new Playtester("GP_Game_207");
        tester.PlayToTurn(round: 2);
        var slots = tester.Game.Options[0].targetObjData;

        foreach (var fish in tester.Game.Options.Where(option => option.IsCorrect))
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
            // Both fish go to the second bubble, so the first can only be filled if the game
            // passes one of them on.
            tester.Pull(fish.interactionObject, slots[1].targetObject!.Position);
            tester.Host.Run(1);
        }

        Assert.All(slots, slot => Assert.True(slot.spriteObject!.Active));
    }

    [Fact]
    public void Flags_may_be_hung_in_any_order_and_one_let_go_on_a_taken_place_hangs_in_the_free_one()
    {
        using var tester = new Playtester("GP_Game_081");
        tester.PlayToTurn(round: 2);
        var first = tester.Results;
        // Flag 1 is hung before flag 0, each on its own place, and both must count as right.
        foreach (var flag in (int[])[1, 0])
            tester.Answer(
                Move.Drag(tester.Game.OptionObject(flag), tester.Game.Options[flag].targetObjData[flag].targetObject!)
            );
        Assert.Equal(first + "11", tester.Results);

        tester.PlayToTurn(round: 3);
        // The results so far are noted, so that only the two flags hung below are compared.
        var (place, before) = (tester.Game.Options[0].targetObjData[0].targetObject!, tester.Results);
        tester.Answer(Move.Drag(tester.Game.OptionObject(0), place));
        tester.Answer(Move.Drag(tester.Game.OptionObject(1), place));

        Assert.Equal(before + "11", tester.Results);
    }

    [Fact]
    public void A_skip_brings_the_missing_picture_to_the_socket_that_is_still_free()
    {
        using var tester = new Playtester("GP_Game_633");
        var game = (Override_GP_Game_633_ChallengeController)tester.Game;
        var turn = tester.PlayToTurn(round: 3);
        var sockets = game.Options[0].targetObjData;
        var (free, taken) = (sockets[0].targetObject!.Position, sockets[1].targetObject!.Position);

        tester.Answer(Move.Drag(game.OptionObject(0), taken));
        tester.Answer(Move.Drag(turn.Wrong!.Thing, taken));
        // The wrong picture was dropped on a taken socket, and such a drop is not judged, so no
        // answer may start with 0.
        Assert.DoesNotContain(tester.Record.queAnsData, answer => answer.Values[0] == "0");
        // On the free socket the same picture does count, and the third miss brings the skip.
        for (var miss = 0; miss < 3; miss++)
            tester.Answer(Move.Drag(turn.Wrong.Thing, free));

        Assert.True(Vector2.Distance(free, game.OptionObject(1).Position) < 0.1f);
        tester.Host.RunUntil(() => tester.IsOver, 120);
        // Neither the misses nor the skip lower the score here.
        Assert.Equal("100%", tester.Record.percentage);
    }
}
