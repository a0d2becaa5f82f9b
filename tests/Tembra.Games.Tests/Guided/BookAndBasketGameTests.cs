/*
 * Checks rules particular to the book, number line, basket and graph games. The tests play to a
 * round, make a chosen series of drops or simply wait, and then compare positions, counters and
 * the timeline. The basket and graph tests depend on the order of their drops, since each drop
 * starts from the state the one before it left.
 */
using Tembra.Games.Guided.Game339;
using Tembra.Games.Guided.Game341;
using Tembra.Games.Guided.Reading;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Guided;

/// <summary>The rules of their own that the book, number line, basket and graph games have.</summary>
public sealed class BookAndBasketGameTests
{
    [Theory]
    [InlineData("GP_Game_322", 1)]
    [InlineData("GP_Game_325", 2)]
    public void A_book_left_alone_repeats_its_instruction_and_then_opens_by_itself(string scene, int repeats)
    {
        using var tester = new Playtester(scene, Style.Idle);
        var game = (BookIntroController)tester.Game;
        tester.PlayUntil(() => game.book.Enabled);
        // Starting with wasStill true makes a timeline that is already running at the first step
        // count as a repeat.
        var (since, heard, wasStill) = (Clock.Time, 0, true);

        // The limit of twice the timer ends the loop if the book never opens, so the test fails
        // instead of hanging.
        while (game.book.Enabled && Clock.Time - since < 2 * BookIntroController.timer)
        {
            // Only a change from paused to running counts as a repeat: paused, running, running,
            // paused, running gives 2.
            var isStill = game.timeLineControllerInstance.isTimelinePaused;
            (heard, wasStill) = (heard + (wasStill && !isStill ? 1 : 0), isStill);
            tester.Host.Step();
        }

        Assert.Equal(repeats, heard);
        Assert.Equal(BookIntroController.timer, Clock.Time - since, tolerance: 0.2);
    }

    [Fact]
    public void The_starting_number_loses_its_mark_with_its_round()
    {
        using var tester = new Playtester("GP_Game_339");
        tester.PlayToTurn(round: 2);
        var mark = tester.Game.OptionObject(GP_Game_339_ChallengeController.MarkedOption).Children[1];
        Assert.True(mark.Active);

        tester.PlayToTurn(round: 3);
        Assert.False(mark.Active);
    }

    [Fact]
    public void The_basket_counts_each_button_once_and_sends_one_too_many_back_as_a_mistake()
    {
        using var tester = new Playtester("GP_Game_341");
        var game = (GP_Game_341ChallengeController)tester.Game;
        tester.PlayToTurn(round: 3);
        var (amount, basket, outside) = (game.correctButtonAmount[2], game.Basket.Position, new Vector2(-5, 2));
        // Options 0 to amount - 1 fill the basket, so the option at index amount is the first one
        // too many.
        var (first, spare) = (game.OptionObject(0), game.OptionObject(amount));
        var home = spare.Position;

        // The elements are evaluated from left to right, so these are four drops in sequence: in,
        // in again, out, out again. Repeating a drop must not change the count, hence 1, 1, 0, 0.
        int[] counts = [Drop(first, basket), Drop(first, basket), Drop(first, outside), Drop(first, outside)];
        Assert.Equal([1, 1, 0, 0], counts);
        for (var button = 0; button < amount; button++)
            Drop(game.OptionObject(button), basket);

        // Drop comes first in the tuple, so the position and the mistake count are read after the
        // spare button has been refused.
        Assert.Equal((amount, home, 1), (Drop(spare, basket), spare.Position, game.wrongAnsGivenCount));

        int Drop(SceneObject button, Vector2 at)
        {
            tester.Drag(button, at);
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
        for (var button = 0; button < game.correctButtonAmount[1]; button++)
            tester.Drag(game.OptionObject(button), game.Basket.Position);

        // The timeline stands still while the child drags; its next start is the prompt, whose
        // place on the timeline is checked.
        tester.Host.RunUntil(() => !game.timeLineControllerInstance.isTimelinePaused);

        Assert.Equal(game.opp2PromptTime, game.timeLineControllerInstance.playableDirector.Time, tolerance: 0.5);
    }

    [Fact]
    public void The_graph_takes_two_faces_in_one_row_and_only_then_the_rest_in_the_other()
    {
        using var tester = new Playtester("GP_Game_348");
        var game = tester.Game;
        var turn = tester.PlayToTurn(round: 3);
        var (bottom, top) = (turn.Right.Way!()[0], turn.Wrong!.Way!()[0]);

        // Face 5 is wrong in the top row and right in the bottom one, face 0 joins it, and face 3
        // is refused there because the row already has two. It then fits on top, which makes 3
        // right and 2 wrong.
        foreach (var (face, row) in ((int, Vector2)[])[(5, top), (5, bottom), (0, bottom), (3, bottom), (3, top)])
        {
            tester.Drag(game.OptionObject(face), row);
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer);
        }

        Assert.Equal((3, 2), (game.correctAnsGivenForCurrentChallenge, game.wrongAnsGivenCount));
        var (first, second, third) = (
            game.OptionObject(5).Position,
            game.OptionObject(0).Position,
            game.OptionObject(3).Position
        );
        Assert.True(first.Y == bottom.Y && second.Y == bottom.Y && second.X > first.X);
        // The other row fills from the left as well, so face 3 stands directly above face 5.
        Assert.Equal(new Vector2(first.X, top.Y), third);
    }
}
