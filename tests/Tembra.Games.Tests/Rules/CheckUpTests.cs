/*
 * Plays check-up scenes to a chosen turn, taps, waits or lets the round run out, and then reads
 * what the tester has recorded. The expected strings put the round before the colon and the answer
 * or status after it, as in "1:0" or "1:Skip". SitOutRound comes after the taps, so that a late or
 * doubled answer would still show in the record. Some tests then play to the end, to show that one
 * lost round spoils nothing after it.
 */
using Tembra.Games.Assessment.Game002;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Rules;

public sealed class CheckUpTests
{
    [Theory]
    [InlineData("EE_Game_920")]
    [InlineData("EE_Game_921")]
    public void Options_that_rise_come_back_after_a_time_out(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(2);

        tester.SitOutRound();

        Assert.Equal("1:Skip", tester.StatusesByRound);
        // With the lost round behind it, the game must still reach 80%, which it could not do if
        // the options had stayed away.
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData("EE_Game_001")]
    [InlineData("EE_Game_005")]
    [InlineData("EE_Game_008")]
    [InlineData("EE_Game_010")]
    [InlineData("EE_Game_022")]
    [InlineData("EE_Game_1010")]
    [InlineData("EE_Game_1019")]
    public void A_wrong_tap_is_met_exactly_as_a_right_one(string scene)
    {
        Assert.Equal(Reaction(right: true), Reaction(right: false));

        // Opens a fresh scene for each call, so the right and the wrong run start alike and cannot
        // affect each other.
        List<string> Reaction(bool right)
        {
            using var tester = new Playtester(scene);
            tester.PlayToTurn(1);
            var (game, tapped) = (tester.Game, tester.Options(right)[0]);
            // The tapped option is taken out here and put first again below. The two runs are thus
            // compared by part played, not by the order of the options.
            var others = game.Options.Select(option => option.interactionObject).Except([tapped]).ToList();
            tester.Host.Tap(tapped);
            List<string> seen = [];
            // Looks up to seven times, 2.1 seconds in all, and stops if the round moves on. If one
            // run moved on sooner, its list would be shorter and the comparison would fail.
            for (var glance = 0; glance < 7 && game.ChallengeId == 1; glance++)
            {
                tester.Host.Run(0.3);
                // One decimal hides tiny differences in fading: 0.52 and 0.48 both read 0.5.
                var faded = string.Join(' ', others.Prepend(tapped).Select(option => $"{option.Picture().Alpha:0.0}"));
                var heard = game.timeLineControllerInstance.playableDirector.LastSignal?.Name;
                seen.Add($"{faded} {game.Rules.avatarFront!.Active} {heard}");
            }
            return seen;
        }
    }

    [Theory]
    [InlineData("EE_Game_007")]
    [InlineData("EE_Game_008")]
    public void Who_counts_the_things_of_both_groups_has_still_to_choose_one(string scene)
    {
        using var tester = new Playtester(scene);
        var turn = tester.PlayToTurn(1);
        // Four taps in all: the wrong group and then the right one, each on its grip and half a
        // unit beside it. None of them may count as a choice.
        foreach (var group in (Move[])[turn.Wrong!, turn.Right])
        foreach (var aside in (float[])[0, 0.5f])
        {
            tester.Host.TapAt(Camera.WorldToStage(group.Grip + new Vector2(aside, 0)));
            tester.Host.Run(0.6);
        }
        tester.Host.Run(2);
        Assert.Equal("", tester.Answers);

        tester.Touch(turn.Right.Thing);
        tester.Host.RunUntil(() => tester.Results == "1", within: 2);
    }

    [Theory]
    [InlineData("EE_Game_004")]
    [InlineData("EE_Game_010")]
    [InlineData("EE_Game_1010")]
    public void A_pick_cannot_be_made_twice_and_a_wrong_one_fails_the_question(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        var (right, wrong) = (tester.Options(right: true)[0], tester.Options(right: false)[0]);

        tester.TapInTurn(right, right, wrong);
        tester.SitOutRound();

        // Three taps leave two answers, because the second tap on the right option adds nothing.
        // The wrong one then settles the status as Failed, though a right one came before it.
        Assert.Equal(("1:1 1:0", "1:Failed"), (tester.AnswersByRound, tester.StatusesByRound));
    }

    [Theory]
    [InlineData("EE_Game_005", "1:", "1:Skip")]
    [InlineData("EE_Game_002", "1:", "1:Skip")]
    [InlineData("EE_Game_013", "1:", "1:Skip")]
    [InlineData("EE_Game_026", "1:", "1:Skip")]
    [InlineData("EE_Game_1003", "", "1:Skipped")]
    public void After_a_time_out_the_rest_of_the_game_can_be_played(string scene, string answers, string statuses)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        // This tap leaves no mark of its own: the answers expected below are an empty entry for
        // round 1, or nothing at all.
        tester.Host.TapAt(new Vector2(640, 20));

        tester.SitOutRound();

        Assert.Equal((answers, statuses), (tester.AnswersByRound, tester.StatusesByRound));
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void Treats_on_a_last_tray_that_was_not_finished_are_not_served_at_the_party()
    {
        using var tester = Playing.Patient("EE_Game_002");
        var game = (Refresh_EE_Game_002ChallengeController)tester.Game;
        tester.Make(tester.PlayToTurn(5).Right);
        // Makes sure that the unfinished tray did have treats. Without this, their absence at the
        // end would prove nothing.
        Assert.True(game.HasTreats);

        tester.SitOutRound();
        tester.Host.Run(1);

        Assert.Equal((true, false), (tester.IsEnding, game.HasTreats));
    }

    [Theory]
    [InlineData("EE_Game_003", 0)]
    [InlineData("EE_Game_1003", 0)]
    public void Nothing_can_be_handed_in_before_something_has_a_star(string scene, int button)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        tester.Tap(tester.Game.OptionObject(button));
        Assert.Equal("", tester.Answers);
    }

    [Fact]
    public void A_tap_just_before_a_prompt_ends_leaves_no_room_for_a_second_answer()
    {
        using var tester = new Playtester("EE_Game_1007");
        tester.PlayToTurn(1);
        var timeline = tester.Game.timeLineControllerInstance;
        // Waits for a clip to be playing before waiting for it to end. The second wait alone would
        // be over at once if no clip had started yet.
        tester.Host.RunUntil(() => timeline.CheckIsDirectorOnAudioClip() && !timeline.isTimelinePaused);
        tester.Host.RunUntil(() => !timeline.CheckIsDirectorOnAudioClip());

        tester.Host.Tap(tester.Options(right: false)[0]);
        tester.Host.Run(0.3);
        tester.Host.Tap(tester.Options(right: true)[0]);
        tester.SitOutRound();

        // The wrong tap came first, so it stands, and the right one 0.3 seconds later leaves no
        // entry.
        Assert.Equal("1:0", tester.AnswersByRound);
    }
}
