/*
 * Plays single challenge games through a Playtester and checks how moves by the child turn into
 * records, scores and places on the stage. The tests bring a game to a chosen turn or condition,
 * make a few moves by hand, then read the record, the answer string or an object's position.
 * Waiting for a turn between moves matters, since the games take input only while a turn is open.
 * Casting the tester's game to its own controller gives access to cards, buckets and drop zones
 * that the common interface does not offer.
 */
using Tembra.Games.Challenge.Game558;
using Tembra.Games.Challenge.Game596;
using Tembra.Games.Challenge.Lifts;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Challenge;

public sealed class CardsBucketsAndBoxesTests
{
    [Fact]
    public void Cards_picked_from_last_to_first_end_the_game_only_once_all_are_answered()
    {
        using var tester = new Playtester("Game_558");
        var game = (Game_558_ChallengeController)tester.Game;

        // Going backwards makes the order of picking visible in the record: the last card is
        // answered first, so the IDs must come out as 6 down to 1. The ending is checked before
        // each pick, so five answered cards must still leave the game open.
        foreach (var card in Enumerable.Reverse(game.opCards))
        {
            tester.AwaitTurn();
            Assert.False(tester.IsEnding);
            tester.Tap(card.Owner);
            tester.AwaitTurn();
            tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        }

        var record = tester.PlayToEnd().Record;
        Assert.Equal([6, 5, 4, 3, 2, 1], record.oppProgress.Select(challenge => challenge.ChallangeID));
        Assert.Equal("100%", record.percentage);
    }

    [Fact]
    public void A_mistake_stays_with_its_card()
    {
        using var tester = new Playtester("Game_558");
        var game = (Game_558_ChallengeController)tester.Game;
        Pick(0);
        tester.Tap(game.OptionObject(tester.OptionsThatAre(right: false)[0]));
        // Card 1 is answered between the mistake on card 0 and its correction. The records follow
        // the order of finishing, so "Passed" belongs to card 1 and "Failed" to card 0; a mistake
        // kept for the whole game would spoil card 1 instead.
        foreach (var card in (int[])[1, 0])
        {
            Pick(card);
            tester.Tap(game.OptionObject(tester.OptionsThatAre(right: true)[0]));
        }
        tester.AwaitTurn();

        Assert.Equal(["Passed", "Failed"], tester.Record.oppProgress.Select(challenge => challenge.ChallengeStatus));

        void Pick(int card)
        {
            tester.AwaitTurn();
            tester.Tap(game.opCards[card].Owner);
            tester.AwaitTurn();
        }
    }

    /// <summary>
    /// Both scores fit eight things with the fraction dropped: 7 of 8 is 87.5, shown as 87%, and 6
    /// of 8 is 75%. The limit for passing lies between the two.
    /// </summary>
    [Theory]
    [InlineData(7, "Passed", "87%")]
    [InlineData(6, "Failed", "75%")]
    public void What_is_tidied_when_time_runs_out_decides_the_result(int tidied, string status, string percentage)
    {
        using var tester = new Playtester("Game_583");
        tester.Game.Rules.maxDurationForChallenge = 40;
        tester.PlayUntil(() => tester.Game.correctAnsGivenForCurrentChallenge == tidied);

        tester.Host.RunUntil(() => tester.IsOver, within: 80);

        Assert.Equal(status, Assert.Single(tester.Record.oppProgress).ChallengeStatus);
        Assert.Equal(percentage, tester.Record.percentage);
    }

    [Fact]
    public void A_photo_dropped_on_a_full_bucket_sends_the_other_home()
    {
        using var tester = new Playtester("Game_596");
        var game = (Game596_ChallengeControllerOverride)tester.Game;
        tester.PlayToTurn(1);
        var bucket = game.Options[0].targetObjData[0].targetObject!;

        // The second drop must take the bucket over: the zone list holds one entry, for object 1,
        // and object 0 is back at its local origin.
        tester.Drag(0, bucket.Position);
        tester.Drag(1, bucket.Position);

        Assert.Equal([new(game.OptionObject(1), bucket)], game.DropZoneGame596s);
        Assert.Equal(Vector2.Zero, game.OptionObject(0).LocalPosition);
    }

    [Fact]
    public void A_tile_put_in_its_box_twice_counts_once()
    {
        using var tester = new Playtester("Game_598");
        var move = tester.PlayToTurn(1).Right;

        // The way is asked for anew before each drag. The repeat must add neither an answer nor a
        // point, and the round must stay open for the tiles still missing.
        tester.Drag(move.Thing, move.Way!()[0]);
        tester.Drag(move.Thing, move.Way!()[0]);

        Assert.Equal(("1:1", 1), (tester.Answers, tester.Game.correctAnsGivenForCurrentChallenge));
        Assert.True(tester.Course.AwaitsAnswer);
    }

    [Theory]
    [InlineData(new[] { -1, 1 }, "1")]
    [InlineData(new[] { -1, 1, -1 }, "0")]
    public void Treats_are_fairly_shared_when_both_friends_have_as_many(int[] sides, string result)
    {
        using var tester = new Playtester("Game_564");
        tester.PlayToTurn(1);

        // Index pairs each side with its treat number, and the sign picks the friend at x = -2.7
        // or 2.7. With { -1, 1 } both have one treat, which is right; with { -1, 1, -1 } it is two
        // against one, which is wrong.
        foreach (var (treat, side) in sides.Index())
            tester.Drag(treat, new Vector2(2.7f * side, -2));
        tester.Tap(tester.Game.Options[^1].interactionObject);

        Assert.Equal($"{result}:5", tester.Answers);
    }

    [Fact]
    public void A_child_who_lets_the_handle_slip_is_still_helped_on_to_the_question()
    {
        using var tester = new Playtester("Game_572");
        var handle = tester.PlayToTurn(1).Right.Thing;

        tester.Drag(handle, handle.Position + new Vector2(2, 0.5f));
        Assert.Equal((1, Vector2.Zero), (handle.Require<LiftHandle>().IntroOppNo, handle.LocalPosition));

        // Nobody touches the handle from here on, so reaching the first option and intro step 2
        // must come from the game's own help.
        tester.Host.RunUntil(() => tester.Game.OptionObject(0).IsActive, within: 40);
        Assert.Equal(2, handle.Require<LiftHandle>().IntroOppNo);
    }

    [Fact]
    public void The_first_of_two_right_answers_after_a_prompt_leaves_the_game_waiting()
    {
        using var tester = new Playtester("Game_559");
        var first = tester.PlayToTurn(2).Right.Thing;
        // The timeline has to run on and stop again, so that the tap comes after a prompt and not
        // in the turn as it was first opened.
        tester.Host.RunUntil(() => !tester.Game.timeLineControllerInstance.isTimelinePaused, within: 10);
        tester.AwaitTurn();

        tester.Tap(first);

        Assert.True(tester.Course.AwaitsAnswer);
    }
}
