/*
 * Plays check-up scenes headlessly and checks how taps and drags are recorded, when a round counts
 * as failed or skipped, and how the score ends up. A test opens its own Playtester, uses
 * PlayToTurn to reach an open question, and only then looks up options, because they belong to the
 * current round. It acts through tester.Host or TapInTurn, and SitOutRound then lets time pass
 * until the round number rises or the ending begins. Answers and Statuses turn the game's records
 * into short strings such as "1:0" and "1:Failed" for the asserts.
 */
using Tembra.Games.Assessment.Game1002;
using Tembra.Games.Assessment.Game1003;
using Tembra.Games.Underwater;
using Tembra.Headless;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Assessment;

public sealed class CheckUpRuleTests
{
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
        // Two separate playthroughs of one scene are compared sample by sample, so a difference in
        // fading, avatar or signal between a right and a wrong tap makes the lists unequal.
        Assert.Equal(Reaction(right: true), Reaction(right: false));

        List<string> Reaction(bool right)
        {
            using var tester = new Playtester(scene);
            tester.PlayToTurn(1);
            var (game, tapped) = (tester.Game, tester.Options(right)[0]);
            // The tapped object is taken out here and put first again when sampling, so tapped is
            // compared with tapped although the right and the wrong option have different places
            // in the list.
            var others = game.Options.Select(option => option.interactionObject).Except([tapped]).ToList();
            tester.Host.Tap(tapped);
            List<string> seen = [];
            // At most seven samples 0.3 seconds apart, about 2.1 seconds in all. Sampling stops
            // once the round changes, as the pictures would then belong to another question.
            for (var glance = 0; glance < 7 && game.ChallengeId == 1; glance++)
            {
                tester.Host.Run(0.3);
                var faded = string.Join(' ', others.Prepend(tapped).Select(option => $"{option.Picture().Alpha:0.0}"));
                var heard = game.timeLineControllerInstance.playableDirector.LastSignal?.Name;
                seen.Add($"{faded} {game.Rules.avatarFront!.Active} {heard}");
            }
            return seen;
        }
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

        // The second tap on the right option must leave no trace: three taps give two records, 1:1
        // and 1:0, and the one wrong pick is enough to fail the round.
        tester.TapInTurn(right, right, wrong);
        tester.SitOutRound();

        Assert.Equal(("1:1 1:0", "1:Failed"), (tester.Answers(), tester.Statuses()));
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
        // This tap must not pass for an answer: the expected record has an empty result, or is
        // missing altogether in Game_1003.
        tester.Host.TapAt(new Vector2(640, 20));

        tester.SitOutRound();

        Assert.Equal((answers, statuses), (tester.Answers(), tester.Statuses()));
        // The lost round costs marks, hence 80% and not 100%, but the game must still be playable
        // to its end.
        Assert.Equal("80%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void A_tap_just_before_a_prompt_ends_leaves_no_room_for_a_second_answer()
    {
        using var tester = new Playtester("EE_Game_1007");
        tester.PlayToTurn(1);
        var timeline = tester.Game.timeLineControllerInstance;
        // Two waits are needed. The first makes sure that a prompt is really sounding, the second
        // stops as soon as it is over; the second alone could already be met before the prompt
        // began.
        tester.Host.RunUntil(() => timeline.CheckIsDirectorOnAudioClip() && !timeline.isTimelinePaused);
        tester.Host.RunUntil(() => !timeline.CheckIsDirectorOnAudioClip());

        // Host.Tap is used directly because TapInTurn would first wait for CanClickGameOptions and
        // could miss the short gap this test is about.
        tester.Host.Tap(tester.Options(right: false)[0]);
        tester.Host.Run(0.3);
        tester.Host.Tap(tester.Options(right: true)[0]);
        tester.SitOutRound();

        Assert.Equal("1:0", tester.Answers());
    }

    [Fact]
    public void A_wrong_item_among_three_marks_fails_wherever_it_lies()
    {
        using var tester = new Playtester("EE_Game_1003");
        tester.PlayToTurn(1);
        var flow = World.Find<EE_Game_003_IntroFlowManager>()!;
        // Taking ObjectColliderOff away from the options leaves the right items, so its last
        // element serves below as the wrong one among three.
        var right = flow.Options.Except(flow.ObjectColliderOff).ToArray();

        // The first tap on the button comes before anything is marked and must add no record. The
        // second judges two right items and a wrong one together, as a single 1:0.
        tester.TapInTurn(flow.GreenCheckButton, right[0], right[1], flow.ObjectColliderOff[^1], flow.GreenCheckButton);
        tester.SitOutRound();

        Assert.Equal(("1:0", "1:Failed"), (tester.Answers(), tester.Statuses()));
    }

    [Fact]
    public void A_star_that_is_taken_off_again_does_not_count()
    {
        using var tester = new Playtester("EE_Game_003");
        tester.PlayToTurn(1);
        var right = tester.Options(right: true);

        // right[0] is tapped a second time, which takes its star off again, so the record must
        // show a wrong result, "0", with a count of "2".
        tester.TapInTurn([.. right, right[0], tester.Game.OptionObject(0)]);
        tester.SitOutRound();

        Assert.Equal(["0", "2"], tester.Game.gameProgressData.queAnsData.Single().Values);
    }

    [Fact]
    public void The_last_aliens_board_by_themselves_and_are_no_question()
    {
        using var tester = new Playtester("EE_Game_007");
        tester.PlayToTurn(6);
        var aliens = tester.Options(right: true);

        // Only one alien is tapped. The others must still shrink to zero scale while the round is
        // sat out, and no sixth record may follow 5:1.
        tester.TapInTurn(aliens[1]);
        tester.SitOutRound();

        Assert.All(aliens, alien => Assert.Equal(Vector2.Zero, alien.Scale));
        Assert.Equal("1:1 2:1 3:1 4:1 5:1", tester.Answers());
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData("EE_Game_002")]
    [InlineData("EE_Game_023")]
    [InlineData("EE_Game_1002")]
    public void What_is_let_go_over_nothing_goes_home_unrecorded(string scene)
    {
        using var tester = new Playtester(scene);
        var thing = tester.PlayToTurn(1).Right.Thing;
        var home = thing.LocalPosition;

        tester.Host.Drag(TestHost.PlaceOf(thing), new Vector2(1200, 700));
        // Leaves time for the way home before the position is compared, to within 0.01, with the
        // one noted before the drag.
        tester.Host.Run(1.5);

        Assert.Equal("", tester.Answers());
        Assert.True(Vector2.Distance(home, thing.LocalPosition) < 0.01f);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void The_ball_of_the_ending_sends_a_shape_into_the_air()
    {
        using var tester = new Playtester("EE_Game_1002");
        tester.PlayUntil(() => World.Find<EEGame002_BallEndGameBehaviour>() is not null);
        var shapes = World.FindAll<EEGame002_BallEndGameBehaviour>().Select(shape => shape.Owner).ToList();
        var floor = shapes[0].Position.Y;

        // The wait is itself the check: within 2.5 seconds some shape must rise more than 0.7
        // above the height at which the first one started.
        tester.Host.RunUntil(() => shapes.Exists(shape => shape.Position.Y > floor + 0.7f), within: 2.5);
    }

    [Fact]
    public void The_puffer_fish_dashes_off_once_a_question_and_answers_nothing()
    {
        using var tester = new Playtester("EE_Game_026");
        var fish = World.Find<PufferFishInteractionManger>()!;
        tester.Host.Run(6);
        // No question is open yet, so this tap must not set off the bubbles.
        fish.Tap();
        Assert.False(fish.pufferFishBubbles.Active);

        tester.PlayToTurn(1);
        tester.Host.Tap(fish);
        tester.Host.Run(0.2);

        // The tap in an open question starts the dash and uses up the fish's one turn without
        // recording an answer; reaching question 2 makes it tappable again.
        Assert.Equal(("Run", false, ""), (fish.pufferFish.CurrentState, fish.canInteract, tester.Answers()));
        tester.PlayToTurn(2);
        Assert.True(fish.canInteract);
    }
}
