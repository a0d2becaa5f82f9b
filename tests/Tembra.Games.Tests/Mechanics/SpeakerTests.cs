/*
 * Taps on things that speak or react without being answers, such as a fish, the host or a season
 * card, and checks that they neither count as answers nor upset the round. Most tests play to an
 * open turn, tap, let the host's clock run and then compare the recorded answers, the percentage
 * or the game's own flags. Extra finds such a thing by its tag, place and reachability for the
 * tests that work across several scenes. Other tests compare the spoken lines and clip lengths
 * with what the game allows for them.
 */
using Tembra.Games.Challenge.Game616;
using Tembra.Games.Challenge.Game630;
using Tembra.Games.Guided.Game031;
using Tembra.Games.Named.Bees;
using Tembra.Games.Named.CarRace;
using Tembra.Games.Sets.Underwater;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>Whoever speaks when tapped, and is no answer.</summary>
public sealed class SpeakerTests
{
    [Fact]
    public void The_puffer_fish_dashes_off_once_a_question_and_answers_nothing()
    {
        using var tester = new Playtester("EE_Game_026");
        var fish = World.Find<PufferFishInteractionManger>()!;
        // This tap comes before the first turn has been awaited, and must not set off the bubbles.
        tester.Host.Run(6);
        fish.Tap();
        Assert.False(fish.pufferFishBubbles.Active);

        tester.PlayToTurn(1);
        tester.Host.Tap(fish);
        tester.Host.Run(0.2);

        // The dash has begun, the fish takes no second tap, and no answer is noted. Only the next
        // turn, reached below, makes it ready again.
        Assert.Equal(("Run", false, ""), (fish.pufferFish.CurrentState, fish.canInteract, tester.AnswersByRound));
        tester.PlayToTurn(2);
        Assert.True(fish.canInteract);
    }

    [Fact]
    public void The_frog_game_asks_anew_for_two_taps_on_the_host_and_no_more()
    {
        using var tester = new Playtester("Game_528");
        tester.PlayToTurn(1);
        List<bool> replays = [];
        for (int tap = 0; tap < 3; tap++)
        {
            tester.Tap(World.Find<HostController>()!.Owner);
            // Read straight after the tap: options that cannot be clicked show that the prompt is
            // being given again. AwaitTurn then waits for an open turn, so the next tap starts
            // from the same state. The third tap leaves the options open, hence true, true, false.
            replays.Add(!StaticGameValues.CanClickGameOptions);
            tester.AwaitTurn();
        }
        Assert.Equal([true, true, false], replays);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Fact]
    public void A_tap_on_a_season_card_only_has_it_named()
    {
        using var tester = new Playtester("Game_576");

        // Even the right card is no answer here: the timeline goes on, and the record is still
        // empty at the next turn.
        tester.Tap(tester.PlayToTurn(1).Right.Thing);

        Assert.False(tester.Game.timeLineControllerInstance.isTimelinePaused);
        tester.AwaitTurn();
        Assert.Equal("", tester.Answers);
    }

    [Fact]
    public void The_hippos_hush_the_effects_within_the_chosen_volume()
    {
        using var tester = new Playtester("Game_205");
        // Set before the first turn is played to. The effects are at 0.2 while that turn is open
        // and reach the chosen 0.5 by the turn after the tap.
        Preferences.SetFloat(PlayerPrefsConstants.DeviceVolumeLevel, 0.5f);
        var stray = tester.PlayToTurn(1).Wrong!.Thing;
        var effects = tester.Game.audioManagerInstance.sfxAudioSource!;
        Assert.Equal(0.2f, effects.Volume);
        tester.Tap(stray);
        tester.AwaitTurn();
        Assert.Equal(0.5f, effects.Volume);
    }

    [Theory]
    [InlineData("Game_552")]
    [InlineData("Game_555")]
    [InlineData("Game_611")]
    [InlineData("Game_614")]
    [InlineData("Game_628")]
    [InlineData("Game_630")]
    [InlineData("Game_633")]
    [InlineData("Game_636")]
    public void A_tap_on_something_that_is_no_answer_costs_nothing(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(1);
        // The extra may come into view later than the answers, so up to ten seconds are allowed
        // for it.
        tester.Host.RunUntil(() => Extra() is not null, within: 10);

        tester.Tap(Extra()!);

        Assert.Equal("", tester.Answers);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Theory]
    [InlineData("Game_614", 1)]
    [InlineData("Game_616", 5)]
    [InlineData("Game_628", 1)]
    public void Asking_to_hear_something_again_does_not_cut_off_an_answers_feedback(string scene, int round)
    {
        using var tester = new Playtester(scene);
        // An open turn may have no wrong answer, so the wait goes on until the turn in the wanted
        // round offers one.
        tester.PlayUntil(() => tester.Game.ChallengeId == round && tester.OpenTurn?.Wrong is not null);
        tester.Host.Run(1);
        // Looked up before the answer, while the extra is still known to be within reach.
        var again = Extra()!;

        tester.Tap(tester.OpenTurn!.Right.Thing);
        tester.Tap(again);

        // The wait is itself the check: with the feedback cut off, the round would not be recorded
        // within 15 seconds.
        tester.Host.RunUntil(() => tester.Record.oppProgress.Count == round, within: 15);
    }

    [Fact]
    public void A_starred_line_that_cuts_a_prompt_short_opens_the_answers_once_it_is_read()
    {
        using var tester = new Playtester("Game_616");
        tester.PlayUntil(() => tester.Game.ChallengeId == 5 && tester.OpenTurn?.Wrong is not null);
        var answers = ((Game_616_ChallengeController)tester.Game).collider2DsForOp5;

        tester.Tap(World.Find<HostController>()!.Owner);
        // The host's prompt is still being spoken when this second tap cuts it short. The answers
        // must be closed at once and all open within four seconds.
        tester.Tap(Extra()!);
        Assert.DoesNotContain(answers, answer => answer.Enabled);

        tester.Host.RunUntil(() => answers.All(answer => answer.Enabled), within: 4);
    }

    [Fact]
    public void A_fish_that_is_cut_short_by_an_answer_does_not_start_the_idle_clock()
    {
        using var tester = new Playtester("Game_630");
        var wrong = tester.PlayToTurn(1).Wrong!.Thing;
        var fish = ((Override_Game_630ChallangeController)tester.Game).FishObjects[0];

        fish.FishObject.TapByKey();
        tester.Tap(wrong);
        // Runs for the full length of the fish's clip, so that the moment at which it would have
        // ended has passed before the flag is read.
        tester.Host.Run(fish.FishAudioClip.Length);

        Assert.False(tester.Game.canStartWaitForAnswer);
    }

    [Fact]
    public void The_host_says_what_is_wrong_with_an_elephant_before_she_gives_a_hint()
    {
        using var tester = new Playtester("GP_Game_129");
        var wrong = tester.PlayToTurn(round: 2).Wrong!;
        List<string> heard = [];
        // Attached only once the turn is open, so the lines spoken on the way there are not in the
        // list. The order of the two lines matters as well.
        _ = new Listener(tester.Host, (_, words) => heard.Add(words));

        tester.Answer(wrong);

        Assert.Equal(["That one is not the smallest.", "Look for a smaller one."], heard);
    }

    [Fact]
    public void Asking_for_the_prompt_while_a_shell_answers_does_not_stall_the_game()
    {
        using var tester = new Playtester("GP_Game_031");
        var game = (GP_Game_031_OverrideScript)tester.Game;
        tester.PlayToTurn(round: 1);
        var shells = game.oppWiseIntroTime[0].introObjects;

        foreach (var shell in shells)
        {
            tester.Touch(shell);
            // The host is touched right after the first and the last shell, while the middle one
            // of the three plays undisturbed. A stalled game would still have isIntroPlaying set
            // at the end.
            if (shell == shells[0] || shell == shells[^1])
                tester.Touch(game.Rules.avatarFront!);
            tester.Host.Run(5.5);
        }

        Assert.Equal((3, false), (shells.Count, game.isIntroPlaying));
    }

    [Theory]
    [InlineData("")]
    [InlineData("ESP_")]
    public void Lines_that_have_a_fixed_time_fit_into_it(string language)
    {
        // The braces end the first play before the second scene is opened.
        using (var tester = new Playtester(language + "Game_960"))
        {
            var game = (BeeGameController)tester.Course;
            Assert.InRange(game.incorrectClip.Length, 1, 2.75);
            // The upper limit is the game's own clipLength, while the lower one rejects a clip of
            // under a second.
            Assert.InRange(game.warningClip.Length, 1, game.clipLength);
        }
        using (new Playtester(language + "Game_962"))
            Assert.All(
                World.Find<CarChallengeController>()!.ChallangeData,
                question => Assert.InRange(question.praiseClip.Length, 1, 3.6)
            );
    }

    /// <summary>Something in view that can be tapped, and is no answer.</summary>
    private static SceneObject? Extra() =>
        World
            .FindAll<Collider>()
            .Select(area => area.Owner)
            .FirstOrDefault(thing =>
                thing.Tag is FocusTags.ExtraOptionsOS or FocusTags.ExtraOptionsDD
                && IterationScript.HasLiveCollider(thing)
                && Math.Abs(thing.Position.X) < 7
                && Pointer.ObjectAt(Camera.WorldToStage(Move.Tap(thing).Grip)) == thing
            );
}
