/*
 * Brings each scene to a round with PlayToTurn and then tries moves beside the straight path, such
 * as taking things out again, dropping on a taken socket or leafing through a book. Carry is the
 * common step for drags: it drops a thing and lets the scene run until the reaction is over. The
 * assertions then compare sprites, positions, buttons and the recorded answers. Because the moves
 * build on each other, their order within a test matters.
 */
using Tembra.Games.Guided.Game079;
using Tembra.Games.Guided.Game094;
using Tembra.Games.Guided.Game598;
using Tembra.Games.Guided.Game613;
using Tembra.Games.Guided.Game623;
using Tembra.Games.Guided.Game624;
using Tembra.Games.Guided.Game633;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>The side roads of the games with number tiles, sockets, baskets and books to look things up in.</summary>
public sealed class SumAndBookGameTests
{
    /// <summary>
    /// The seconds Carry waits unless told otherwise. Callers pass a shorter wait where the state
    /// is to be read sooner.
    /// </summary>
    private const double Settle = 6;

    [Fact]
    public void Each_basket_takes_its_own_number_only_which_can_be_taken_out_again()
    {
        using var tester = new Playtester("GP_Game_598");
        var game = (Override_GP_Game_598_ChallangeController)tester.Game;
        tester.PlayToTurn(round: 3);
        var slots = game.answerSpriteRenderers;
        void Place(int number, int slot) =>
            Carry(tester, game.gpGame598Digits[number].dragDigit.Owner, slots[slot].Owner.Position);

        // Slot 0 takes the 5 but not the 8. Moving the 5 on to slot 1 is wrong and leaves both
        // slots empty, so the three drops are recorded as "0", "1", "0".
        Place(8, slot: 0);
        Assert.Equal(0, game.correctAnsGivenForCurrentChallenge);
        Place(5, slot: 0);
        Carry(tester, slots[0].Owner, slots[1].Owner.Position);
        Assert.Equal((game.nullSprite, game.nullSprite), (slots[0].Sprite, slots[1].Sprite));
        Assert.Equal(["0", "1", "0"], tester.Record.queAnsData.TakeLast(3).Select(answer => answer.Values[0]));

        // Index pairs each number with its slot: 5 to slot 0, 8 to 1, 3 to 2 and 16 to 3. The
        // button lights once all four are in place.
        foreach (var (slot, number) in ((int[])[5, 8, 3, 16]).Index())
            Place(number, slot);
        Assert.True(game.gpGame598greenButton.IsLit);

        // Emptying one slot is enough to put the button out again.
        Carry(tester, slots[1].Owner, new Vector2(3, 3.5f));
        Assert.Equal((game.nullSprite, false), (slots[1].Sprite, game.gpGame598greenButton.IsLit));
    }

    [Fact]
    public void Three_wrong_tiles_fill_one_slot_and_the_next_starts_with_a_clean_count()
    {
        using var tester = new Playtester("GP_Game_613");
        var game = (Override_GP_Game_613_ChallenegeController)tester.Game;
        var wrong = tester.PlayToTurn(round: 3).Wrong!.Thing;

        // Three misses on slot 0 make the game fill it. Two on slot 1 must leave it empty, which
        // shows that the earlier misses are not carried over.
        foreach (var slot in (int[])[0, 0, 0, 1, 1])
            Carry(tester, wrong, game.SlotOf(slot).Owner.Position);

        Assert.Equal((game.answerSprite[0].Sprite, null), (game.SlotOf(0).Sprite, game.SlotOf(1).Sprite));
    }

    [Fact]
    public void A_skip_brings_the_missing_picture_to_the_socket_that_is_still_free()
    {
        using var tester = new Playtester("GP_Game_633");
        var game = (Override_GP_Game_633_ChallengeController)tester.Game;
        var turn = tester.PlayToTurn(round: 3);
        // Both positions are read before anything is moved and serve as drop points for the rest
        // of the test.
        var (free, taken) = (game.correctAnswerTransform[0].Position, game.correctAnswerTransform[1].Position);

        Carry(tester, game.OptionObject(0), taken);
        // The socket already holds option 0, so the wrong picture dropped there must not be
        // recorded as a mistake.
        Carry(tester, turn.Wrong!.Thing, taken);
        Assert.DoesNotContain(tester.Record.queAnsData, answer => answer.Values[0] == "0");
        for (var miss = 0; miss < 3; miss++)
            Carry(tester, turn.Wrong.Thing, free, wait: 1.5);

        // Option 1 is the picture still missing. It is moved there by the game, so a small
        // distance is allowed.
        Assert.True(Vector2.Distance(free, game.OptionObject(1).Position) < 0.1f);
        tester.Host.RunUntil(() => tester.IsOver, 120);
        Assert.Equal("100%", tester.Record.percentage);
    }

    [Fact]
    public void The_only_berry_taken_out_of_the_basket_goes_back_to_its_place_and_the_button_goes_dark()
    {
        using var tester = new Playtester("GP_Game_094");
        var game = (GP_Game_094_ChallengeController)tester.Game;
        var berry = tester.PlayToTurn(round: 4).Right.Thing;
        var (home, slot) = (berry.Position, game.basketObjetTargets[0]);

        Carry(tester, berry, slot.Position, wait: 1);
        Assert.True(game.greenButton.IsLit);
        // Drags the basket's slot and not the berry, as the slot stands for the berry once it is
        // in the basket.
        Carry(tester, slot, new Vector2(-3, 2), wait: 1);

        Assert.Equal((0, false), (game.currentlyDraggedObjCount, game.greenButton.IsLit));
        // The berry itself must be back at its old position with its picture switched on.
        Assert.Equal((home, true), (berry.Position, berry.Picture().Enabled));
    }

    [Fact]
    public void A_count_that_is_abandoned_leaves_nothing_open_and_the_question_follows()
    {
        using var tester = new Playtester("GP_Game_079");
        var game = (GPGame079_ChallengeController)tester.Game;
        // One tap begins the count and nothing follows, so the game has to go on to the question
        // by itself.
        tester.Tap(tester.PlayToTurn(round: 2).Right.Thing);

        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, 48);

        Assert.DoesNotContain(game.referenceObjects, rocket => rocket.Require<Collider>().Enabled);
    }

    [Fact]
    public void A_tap_on_the_book_reads_the_page_again_and_is_no_answer()
    {
        using var tester = new Playtester("GP_Game_623");
        var game = (Override_GP_Game_623_ChallengeController)tester.Game;
        tester.PlayToTurn(round: 2);

        tester.Tap(game.bookCollider.Owner);
        // The reading takes the turn away at once; when the book can be touched again, no answer
        // has been recorded.
        Assert.False(tester.Course.AwaitsAnswer);
        tester.Host.RunUntil(() => game.canTouchBook, 20);

        Assert.Empty(tester.Record.queAnsData);
    }

    [Theory, InlineData(1), InlineData(3)]
    public void Pages_turn_and_a_challenge_is_answered_or_given_up_with_the_book_open(int mistakes)
    {
        using var tester = new Playtester("GP_Game_624");
        var game = (Override_GP_Game_624_ChallengeController)tester.Game;
        var turn = tester.PlayToTurn(round: 2);
        var (back, on) = (
            game.leftRightPagesPRef.Children[0].Children[0],
            game.leftRightPagesPRef.Children[1].Children[0]
        );
        // Waits until clicks are accepted, taps, and returns the page that is open a second later.
        int PageAfter(SceneObject thing)
        {
            tester.Host.RunUntil(() => StaticGameValues.CanClickGameOptions, 20);
            tester.Tap(thing);
            tester.Host.Run(1);
            return game.activePageIndex;
        }

        SceneObject[] taps =
        [
            game.purpleBookSmall,
            game.closedBookRef,
            on,
            on,
            on,
            game.closedBookRef,
            back,
            game.closedBookRef,
            game.textGameobjects[0],
            on,
        ];
        // ToArray runs the taps in order, each starting from the page the last one left. Turning
        // on from page 3 closes the book at 0, the closed book opens at 1, turning back from 1
        // gives 0, and a tap on the text leaves page 1 open.
        Assert.Equal([0, 1, 2, 3, 0, 1, 0, 1, 1, 2], taps.Select(PageAfter).ToArray());

        // With one mistake this gives wrong, right. With three, Take(3) cuts off the right answer,
        // so the challenge is given up.
        foreach (var option in Enumerable.Repeat(turn.Wrong!.Thing, mistakes).Append(turn.Right.Thing).Take(3))
            PageAfter(option);
        var result = tester.PlayToEnd();

        Assert.Equal(("100%", 2), (result.Record.percentage, result.Record.oppProgress.Count));
    }

    private static void Carry(Playtester tester, SceneObject thing, Vector2 to, double wait = Settle)
    {
        tester.Drag(thing, to);
        tester.Host.Run(wait);
    }
}
