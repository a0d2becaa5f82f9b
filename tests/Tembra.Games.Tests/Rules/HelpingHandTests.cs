/*
 * Makes the wrong gesture on purpose, tapping what must be carried or dragging what must be
 * tapped, and checks when the game explains and when it keeps quiet. A Listener on the host
 * collects the spoken words in a list, which the tests compare with the two sentences below. It is
 * attached or its list is cleared once the wanted turn is open, so earlier talk does not count.
 * Other tests watch the DemoHand, which shows the movement, by looking for it in the World.
 */
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class HelpingHandTests
{
    private const string HowToCarry = "Keep your finger on it, and carry it over.";
    private const string HowToTap = "Just touch it, and let go.";

    /// <param name="way">How far the hand pulls the thing up, in units. With 0 it only taps.</param>
    [Theory]
    [InlineData("GP_Game_016", 0, HowToCarry, "Find the star.")]
    [InlineData("Game_336", 1, HowToCarry, "What number goes in each empty place?")]
    [InlineData("GP_Game_393", 0, HowToCarry, "Drag that pizza into the oven.")]
    [InlineData("EE_Game_010", 2, HowToTap, "Find capital X and lowercase x.")]
    public void A_hand_that_does_the_wrong_thing_is_told_how_and_then_asked_again(
        string scene,
        float way,
        string how,
        string question
    )
    {
        using var tester = new Playtester(scene);
        var thing = tester.PlayToTurn(1).Right.Thing;
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        // How many wrong gestures it takes is left to the game. The loop ends once the advice is
        // heard, and at 20 tries at the latest, so that a silent game fails.
        for (var tries = 0; !heard.Contains(how) && tries < 20; tries++)
            tester.Drag(thing, thing.Position + way * Vector2.UnitY);
        tester.HearOut();

        // What was said before the advice is skipped. Right after it the question must come again,
        // with nothing between them.
        Assert.Equal([how, question], heard.SkipWhile(words => words != how).Take(2));
        // A clumsy gesture is not a wrong answer, so no entry may end in 0.
        Assert.DoesNotContain(":0", tester.Answers);
    }

    [Fact]
    public void The_hand_that_shows_how_to_carry_leaves_with_the_round()
    {
        using var tester = new Playtester("GP_Game_016");
        var thing = tester.PlayToTurn(1).Right.Thing;
        for (var tries = 0; World.Find<DemoHand>() is null && tries < 20; tries++)
            tester.Tap(thing);
        Assert.NotNull(World.Find<DemoHand>());

        // Ends the round while the hand is in view. One step later it must be gone.
        tester.Game.SkipAfter3WrongAns();
        tester.Host.Step();

        Assert.Null(World.Find<DemoHand>());
    }

    /// <param name="isAnswer">Or it is only brought to where the question is asked.</param>
    [Theory]
    [InlineData("GP_Game_212", true)]
    [InlineData("Game_096", false)]
    public void The_hand_that_shows_how_to_carry_brings_back_what_may_be_wrong(string scene, bool isAnswer)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        // The wrong option shows whether the hand takes back what it carried, and the right thing
        // shows whether it leaves it at the goal.
        var thing = isAnswer ? tester.Options(right: false)[0] : tester.OpenTurn!.Right.Thing;
        for (var tries = 0; World.Find<DemoHand>() is null && tries < 20; tries++)
            tester.Tap(thing);

        var last = Vector2.Zero;
        // Follows the hand until it disappears, so last holds the place where it was seen last.
        while (World.Find<DemoHand>() is { } hand)
        {
            last = hand.Owner.Position;
            tester.Host.Step();
        }
        // If the thing could be a wrong answer, the hand must end on the place it started from,
        // and otherwise away from it.
        Assert.Equal(isAnswer, thing.Require<HitArea>().Contains(last));
    }

    /// <summary>The eggs lie in their places and only the button is missing, though nobody has said a word.</summary>
    [Fact]
    public void A_child_who_has_carried_well_is_not_told_how()
    {
        using var tester = new Playtester("Game_336");
        tester.PlayToTurn(1);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        // Answers the first two turns of round 1 and leaves the third open, so the game has a
        // reason to speak up.
        foreach (var turn in World.Find<AnswerKey>()!.Rounds[0].Take(2))
            tester.Answer(turn.Right);
        // Something must be said first, or the check that follows would pass on silence.
        tester.Host.RunUntil(() => heard.Count > 0, within: 30);

        Assert.DoesNotContain(HowToCarry, heard);
    }

    /// <summary>She shows which basket it is, and that is right. A child who can carry only counts there.</summary>
    [Fact]
    public void A_child_who_taps_the_place_is_told_to_carry_until_she_has_done_so()
    {
        using var tester = new Playtester("GP_Game_121");
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        // Must be checked before the next call, because both calls return the same list and the
        // second one clears it.
        Assert.Contains(HowToCarry, HeardAfterTaps(round: 1));
        // To reach round 2 the tester has finished round 1, and so has carried something there.
        Assert.DoesNotContain(HowToCarry, HeardAfterTaps(round: 2));

        List<string> HeardAfterTaps(int round)
        {
            var basket = tester.PlayToTurn(round).Right.Onto!;
            // Cleared after the turn is reached, so that just the words that follow the taps are
            // judged.
            heard.Clear();
            for (var tap = 0; tap < 4; tap++)
            {
                tester.Touch(basket);
                tester.Host.Run(4);
            }
            return heard;
        }
    }

    [Fact]
    public void A_child_who_has_forgotten_how_to_carry_is_shown_again()
    {
        using var tester = new Playtester("Game_612");
        var lemon = tester.PlayToTurn(2).Right.Thing;
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        // Dragging the lemon to where it already lies picks it up and lets it go without carrying
        // it.
        for (var tries = 0; !heard.Contains(HowToCarry) && tries < 20; tries++)
            tester.Drag(lemon, lemon.Position);

        // The whole list is compared: the request comes once, then the advice, and nothing else.
        Assert.Equal(["Put one lemon in the basket.", HowToCarry], heard);
    }

    /// <param name="x">On a place that takes things, or on what is only looked at.</param>
    [Theory]
    [InlineData("Game_555", -3.4f, -1.85f)]
    [InlineData("GP_Game_594", 0, 2.5f)]
    public void Nobody_talks_into_the_counting_of_a_finger(string scene, float x, float y)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);
        List<string> heard = [];
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));
        // Fifteen taps at 1.2 seconds each make 18 seconds of counting, during which no word may
        // fall.
        for (var thing = 0; thing < 15; thing++)
        {
            tester.Host.TapAt(Camera.WorldToStage(new(x, y)));
            tester.Host.Run(1.2);
        }

        // The challenge must still be 2, so the taps were not taken as an answer that ended the
        // round.
        Assert.Equal((0, 2), (heard.Count, tester.Game.ChallengeId));
    }
}
