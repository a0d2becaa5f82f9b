/*
 * Covers games where the child gathers an answer piece by piece and a green button hands it in.
 * AtFirstTurn opens a scene at its first turn and returns the typed controller, the tests drag
 * options onto boxes or a tray, and Submit presses the button and waits for the next turn. What
 * counts is what lies in place at the press, so the tests move, repeat and remove pieces before
 * handing in.
 */
using Tembra.Games.Challenge.Shared;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class GreenButtonGameTests
{
    /// <summary>
    /// The two drop points: one on the tray, the other clear of the tray and boxes, used to take a
    /// piece out again.
    /// </summary>
    private static readonly Vector2 OnTray = new(0, -1.5f);
    private static readonly Vector2 InTheAir = new(3, 4.4f);

    [Fact]
    public void A_sum_is_judged_by_what_its_boxes_hold_now()
    {
        using var tester = AtFirstTurn("Game_493", out AdditionBoxesController game);
        var (right, wrong) = (tester.OptionsThatAre(right: true), tester.OptionsThatAre(right: false)[0]);
        var (left, other) = (game.Boxes[0].dashedBoxObj.Position, game.Boxes[1].dashedBoxObj.Position);

        // A right number twice: the one dropped last goes back.
        tester.Drag(right[0], other);
        // The same number now lies in both boxes. The hand-in empties the left one, which was
        // filled last, and keeps the other.
        tester.Drag(right[0], left);
        Submit(tester, game);
        Assert.Equal([false, true], game.Boxes.Select(box => box.IsFilled));

        // A right number that has been replaced counts no more.
        tester.Drag(right[1], left);
        // Box 1 still held right[0], which the wrong number now replaces, so only box 0 survives
        // the hand-in.
        tester.Drag(wrong, other);
        Submit(tester, game);
        Assert.Equal([true, false], game.Boxes.Select(box => box.IsFilled));

        tester.Drag(right[0], other);
        tester.Tap(game.greenButton.Owner);
        Assert.Equal("0:2 0:2 1:1", tester.Answers);
    }

    [Fact]
    public void A_full_sum_is_reminded_of_the_button_without_timing_out_until_a_number_is_taken_out()
    {
        using var tester = AtFirstTurn("Game_492", out AdditionBoxesController game);
        // Option 0 goes into both boxes, since the reminder depends on the boxes being full and
        // not on a right sum.
        foreach (var box in game.Boxes)
            tester.Drag(0, box.dashedBoxObj.Position);

        tester.Host.Run(35);
        Assert.Equal((1, ""), (game.ChallengeId, tester.Answers));
        Assert.Contains("button prompt", game.timeLineControllerInstance.playableDirector.LastSignal!.Name);

        // Drags the box itself, as the number is now held there. With a gap in the sum the round
        // can time out again, which leaves the one empty record.
        tester.Drag(game.Boxes[0].Owner, InTheAir);
        Assert.False(game.greenButton.IsLit);
        tester.Host.RunUntil(() => game.ChallengeId == 2, within: 40);
        Assert.Equal(":", tester.Answers);
    }

    [Fact]
    public void A_cookie_counts_once_and_only_while_it_lies_on_the_tray()
    {
        using var tester = AtFirstTurn("Game_495", out GreenButtonController game);
        var (right, wrong) = (tester.OptionsThatAre(right: true), tester.OptionsThatAre(right: false)[0]);
        var home = game.OptionObject(wrong).Position;

        // Five drops put only two different right cookies on the tray. If the repeat counted,
        // there would be three and the hand-in below would not be told "too few".
        foreach (int cookie in (int[])[right[0], right[0], right[1], wrong, wrong])
            tester.Drag(cookie, OnTray);
        tester.Drag(wrong, InTheAir);
        Assert.Equal((home, Vector2.One), (game.OptionObject(wrong).Position, game.OptionObject(wrong).Scale));
        Submit(tester, game);
        Assert.Contains("too few", game.timeLineControllerInstance.playableDirector.LastSignal!.Name);

        tester.Drag(right[2], OnTray);
        tester.Tap(game.greenButton.Owner);
        Assert.Equal("0:2 1:1", tester.Answers);
    }

    [Fact]
    public void A_basket_that_is_handed_in_too_early_can_be_filled_but_earns_no_success()
    {
        using var tester = AtFirstTurn("Game_498", out GreenButtonController game);
        // Handing in after every item gives two wrong verdicts and then a right one. The round
        // moves on, but the early presses have cost its success.
        foreach (int item in tester.OptionsThatAre(right: true))
        {
            tester.Drag(item, OnTray);
            tester.AwaitTurn();
            Submit(tester, game);
        }

        Assert.Equal(("0:6 0:6 1:6", 2), (tester.Answers, game.ChallengeId));
        Assert.Equal(0, game.uniGameControllerInstance.successfullCompleteChallenges);
    }

    /// <summary>
    /// The caller owns the returned tester and must dispose it. The cast throws if the scene's
    /// controller is not a T.
    /// </summary>
    private static Playtester AtFirstTurn<T>(string scene, out T game)
        where T : ChallengeController
    {
        var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        game = (T)tester.Game;
        return tester;
    }

    private static void Submit(Playtester tester, GreenButtonController game)
    {
        tester.Tap(game.greenButton.Owner);
        tester.AwaitTurn();
    }
}
