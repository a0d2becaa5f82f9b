/*
 * Plays challenge scenes headlessly and checks how they treat work that is partly right: letters,
 * boxes and sums that are judged, a book that interrupts a search, and an ending with a time
 * limit. Tests begin with At, which plays to the wanted round and hands over the typed controller.
 * Drop places are read from that controller, and where a test needs the right things of other
 * rounds or of the ending, it takes them from the AnswerKey in the World. Drags and taps then go
 * through the tester, with AwaitTurn between a judged step and the next one.
 */
using Tembra.Games.Challenge.Game1622;
using Tembra.Games.Challenge.Game609;
using Tembra.Games.Challenge.Game613;
using Tembra.Games.Challenge.Game622;
using Tembra.Games.Challenge.Game626;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class BookAndOrderTests
{
    private static readonly Vector2 InTheAir = new(5, 4);

    [Fact]
    public void A_wrong_order_of_letters_sends_only_the_misplaced_ones_home()
    {
        using var tester = At("Game_622", round: 5, out Override_Game_622_New_ChallengeController game);
        var slots = game.Game622NewTargetManagers;

        // The first letter is pushed out of its slot by the second, and then takes the second's.
        foreach (var (letter, slot) in ((int, int)[])[(0, 0), (1, 0), (0, 1), (2, 2), (3, 3)])
            tester.Drag(slots[letter].CorrectObj, slots[slot].Owner.Position);
        tester.AwaitTurn();
        tester.Tap(game.greenButtonOpp5);
        tester.AwaitTurn();

        Assert.EndsWith("0:1", tester.Answers);
        // Letters 0 and 1 ended up in each other's slots and go home, while 2 and 3 were right and
        // stay. With two slots empty the button must be off.
        Assert.Equal([false, false, true, true], slots.Select(slot => slot.IsAlreadyOccupied));
        Assert.False(game.greenButtonOpp5.Require<Collider>().Enabled);
    }

    [Theory, InlineData("Game_622"), InlineData("Game_1622")]
    public void The_book_holds_the_game_still_and_gives_back_only_what_was_not_yet_found(string scene)
    {
        using var tester = At(scene, round: 2, out ChallengeController game);
        // The key for looking things up begins with the cover that opens the book, and its fifth
        // entry is the button that leads back to the game.
        var lookingItUp = World.Find<AnswerKey>()!.Rounds[3];
        var (cover, button) = (lookingItUp[0].Right.Thing, lookingItUp[4].Right.Thing);
        // One option is found before the book opens. It must stay untouchable when the others are
        // given back.
        tester.Tap(game.OptionObject(0));
        tester.AwaitTurn();

        tester.Tap(cover);
        // Twenty seconds of reading must neither restart the timeline nor free an option.
        tester.Host.Run(20);
        Assert.True(game.timeLineControllerInstance.isTimelinePaused);
        Assert.Equal([false, false, false, false], Touchable());

        tester.Tap(button);
        tester.Host.Run(1);
        Assert.Equal([false, true, true, true], Touchable());

        IEnumerable<bool> Touchable() =>
            game.Options.Select(option => option.interactionObject.Require<Collider>().Enabled);
    }

    [Theory, InlineData(true, "Failed"), InlineData(false, "Skip")]
    public void The_third_check_of_the_boxes_is_judged_like_the_others(bool isMended, string status)
    {
        using var tester = At("Game_1622", round: 5, out Game_622_ChallangeController game);
        for (var check = 1; check <= 3; check++)
        {
            // The first two boxes are swapped in checks 1 and 2. Only the mended case puts them
            // right at check 3.
            int[] boxes = isMended && check == 3 ? [0, 1, 2, 3] : [1, 0, 2, 3];
            foreach (var (option, box) in game.correctOption.Zip(boxes))
                tester.Drag(option, game.dashedBoxes[box].Position);
            tester.Tap(game.CheckButton);
            // No further turn opens after the third check, so waiting for one would be wrong; the
            // ending is awaited instead.
            if (check < 3)
                tester.AwaitTurn();
        }
        tester.Host.RunUntil(() => tester.IsEnding, within: 30);

        Assert.Equal(status, tester.Record.oppProgress[^1].ChallengeStatus);
        // A mended round counts as completed, 5 instead of 4, although its status remains "Failed"
        // because of the earlier mistakes.
        Assert.Equal(isMended ? 5 : 4, game.uniGameControllerInstance.successfullCompleteChallenges);
    }

    [Fact]
    public void A_picture_that_leaves_its_slot_leaves_it_empty()
    {
        using var tester = At("Game_626", round: 4, out Override_Game_626_ChallengeController game);
        var slots = Array.ConvertAll(game.Options[0].targetObjData, target => target.targetObject!);

        tester.Drag(0, slots[0].Position);
        tester.Drag(0, slots[1].Position);
        // The picture went straight from slot 0 to slot 1, so only slot 1 may still show its first
        // child.
        Assert.Equal([false, true, false], slots.Select(slot => slot.Children[0].Active));

        foreach (var elsewhere in (Vector2[])[Floor.Avatar + Vector2.UnitY, InTheAir])
        {
            // The picture is put back into slot 1 before each try, so both places, just above the
            // avatar's and in the air, are tested from a filled slot.
            tester.Drag(0, slots[1].Position);
            tester.Drag(0, elsewhere);
            Assert.All(game.Opp4Tracker, slot => Assert.Null(slot.CurrentObj));
        }
    }

    [Fact]
    public void The_parts_of_a_sum_go_in_either_order_and_each_counts_once()
    {
        using var tester = At("Game_613", round: 1, out Override_Game_613_ChallangeController game);

        // Two and three make five.
        foreach (var (number, box) in ((int, int)[])[(3, 0), (3, 0), (3, 1), (2, 0), (2, 1), (5, 2)])
        {
            tester.AwaitTurn();
            // Numbers start at one and options at zero, so the five is option 4.
            tester.Drag(number - 1, game.AnswerBoxSpriteRenderer[box].Owner.Position);
        }

        // Six drops leave five records, as one of the two repeats of the three adds none. The two
        // is wrong in box 0, which the three holds, but right in box 1.
        Assert.Equal("1:3 0:3 0:2 1:2 1:5", tester.Answers);
        Assert.True(game.challengeCompleted);
    }

    [Theory, InlineData(14, 20), InlineData(15, 0)]
    public void The_cookies_are_left_after_fifteen_bites_or_twenty_seconds(int bites, double seconds)
    {
        using var tester = At("Game_609", round: 5, out Game_609_Challenge_Controller game);
        tester.PlayUntil(() => tester.IsEnding && tester.OpenTurn is not null);
        foreach (var turn in World.Find<AnswerKey>()!.Ending.Take(bites))
            tester.Host.Tap(turn.Right.Thing);
        var (fed, timeline) = (Clock.Time, game.timeLineControllerInstance.playableDirector);

        // Waits for the timeline to come within a second of the part after the cookies.
        tester.Host.RunUntil(() => Math.Abs(timeline.Time - Game_609_Challenge_Controller.AfterCookiesTime) < 1, 30);

        // With 14 bites the wait must last 15 to 20.1 seconds. With 15 it may last at most 0.1, so
        // the game moves on at once.
        Assert.InRange(Clock.Time - fed, seconds - 5, seconds + 0.1);
    }

    /// <summary>
    /// The caller owns the returned tester and has to dispose of it. The cast throws if the scene's
    /// controller is not a T.
    /// </summary>
    private static Playtester At<T>(string scene, int round, out T game)
        where T : ChallengeController
    {
        var tester = new Playtester(scene);
        tester.PlayToTurn(round);
        game = (T)tester.Game;
        return tester;
    }
}
