/*
 * Checks what the host says when the child pauses: it should ask for the first step still missing,
 * not for one that is done or can't be done yet. Each test brings a scene into a half-finished
 * state, and only then hangs a Listener on the host, so that words from the play before are not
 * collected. The prompt is called directly or left to come by itself, and the words heard are
 * compared.
 */
using Tembra.Games.Challenge.Game138;
using Tembra.Games.Challenge.Game263;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class ReminderTests
{
    /// <param name="made">The places in the answer key of the moves that the child has made.</param>
    [Theory]
    [InlineData("Game_484", new int[0], "First, how many there were. Next, how many we take away.")]
    [InlineData("Game_484", new[] { 0 }, "Next, how many we take away.")]
    [InlineData("Game_484", new[] { 2 }, "First, how many there were.")]
    [InlineData("Game_484", new[] { 2, 0 }, "Next, how many we take away.")]
    [InlineData("Game_484", new[] { 0, 1, 2 }, "Press the green button when you are done.")]
    [InlineData("Game_598", new[] { 3 }, "Drag a number under each group. Then show how many there are in all.")]
    [InlineData("Game_598", new[] { 0, 1, 2 }, "In the last box, show how many there are in all.")]
    [InlineData("Game_359", new[] { 1 }, "First, something that you can peel.")]
    [InlineData("Game_013", new[] { 1 }, "There is more to find. Keep looking!")]
    public void A_child_who_pauses_is_asked_for_the_first_thing_that_is_missing(string scene, int[] made, string asked)
    {
        using var tester = Playing.Patient(scene);
        tester.PlayToTurn(1);
        // The numbers in made are places in this list, so { 2, 0 } makes the third move before the
        // first. The reminder must go by what is missing and not by the order of the moves.
        var turns = World.Find<AnswerKey>()!.Rounds[0];
        foreach (var move in made)
            tester.Answer(turns[move].Right);

        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        tester.Game.PlayHostPrompt();
        tester.HearOut();

        // A reminder may be spoken in several clips, so they are joined. Only the start is
        // compared, and more may follow.
        Assert.StartsWith(asked, string.Join(' ', heard), StringComparison.Ordinal);
    }

    [Fact]
    public void Who_has_sorted_wrongly_is_not_sent_to_the_button_that_sleeps_until_she_moves_a_block()
    {
        using var tester = Playing.Patient("Game_263");
        tester.PlayToTurn(2);
        var game = (Game263_ChallengeConOverride)tester.Game;
        // The blocks go by turns to their first and second target, whatever their color, which
        // gives a full but wrong sorting.
        foreach (var (index, block) in game.Options.Index())
            tester.Drag(index, block.targetObjData[index % 2].targetObject!.Position);
        tester.Tap(game.greenButton);
        // The judgement has to be heard out before the listening starts, or its words would be
        // taken for the reminder.
        tester.HearOut();

        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        game.PlayHostPrompt();
        tester.HearOut();

        Assert.StartsWith("Sort the blocks by color.", string.Join(' ', heard), StringComparison.Ordinal);
    }

    [Fact]
    public void A_tray_that_is_no_longer_full_is_not_asked_for()
    {
        using var tester = Playing.Patient("Game_138");
        var game = (Game_138_OverrideController)tester.Game;
        tester.PlayUntil(() => game.draggingDone);
        tester.HearOut();
        // The last two fruits go back to where they came from, so the tray was full once but isn't
        // now. The loop runs over a copy, in case a drag changes the list.
        foreach (var fruit in game.opp_Data[0].objects.TakeLast(2).ToList())
            tester.Drag(fruit.Owner, fruit.originalPosition);

        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        // Nobody calls the prompt here. In 40 seconds of rest it must come by itself, and the
        // check that something was heard keeps a silent game from passing.
        tester.Host.Run(40);

        Assert.NotEmpty(heard);
        Assert.DoesNotContain("Press the green button when you are done.", heard);
    }
}
