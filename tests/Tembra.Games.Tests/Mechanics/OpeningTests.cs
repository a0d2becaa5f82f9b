/*
 * Checks how tutorials, stories and intros move on when the player taps, pauses, slips or does
 * nothing. The tests bring a scene to its opening, then let the host's clock run up to a limit and
 * look at the challenge number, the timeline or the voice clips to see that the game went on.
 * Where no answer is due, the record must stay empty or the final percentage full.
 */
using Tembra.Games.Challenge.Game1180;
using Tembra.Games.Challenge.Game520;
using Tembra.Games.Challenge.Sets.Lifts;
using Tembra.Games.Guided.Sets.PageIntros;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Mechanics;

/// <summary>What a game begins with goes on by taps, and at last by itself.</summary>
public sealed class OpeningTests
{
    [Fact]
    public void The_tutorial_plays_itself_for_a_child_who_waits_and_costs_nothing()
    {
        using var tester = new Playtester("Game_252");
        tester.PlayToTurn(1);
        // The tester touches nothing here, so only the game itself can bring on challenge 2.
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 2, within: 25);
        Assert.Equal("", tester.Answers);
        Assert.Equal("100%", tester.PlayToEnd().Record.percentage);
    }

    [Theory, InlineData("Game_548"), InlineData("Game_557")]
    public void The_button_that_ends_a_story_comes_once_that_has_been_told(string scene)
    {
        using var tester = new Playtester(scene);
        var button = World.Find<AnswerKey>()!.Intro[0].Right.Thing;
        // The story must be speaking before the next wait begins; otherwise that wait would end at
        // once, for want of a voice clip.
        tester.Host.RunUntil(() => AudioMixer.Current.Latest(clip => clip is VoiceClip) is not null);

        // This ends at whichever comes first, the button or the end of the voice. If the button is
        // active afterwards, it came too early.
        tester.Host.RunUntil(() => button.IsActive || AudioMixer.Current.Latest(clip => clip is VoiceClip) is null);

        Assert.False(button.IsActive);
    }

    [Fact]
    public void A_child_who_lets_the_handle_slip_is_still_helped_on_to_the_question()
    {
        using var tester = new Playtester("Game_572");
        var handle = tester.PlayToTurn(1).Right.Thing;

        tester.Drag(handle, handle.Position + new Vector2(2, 0.5f));
        // The slipped handle is back at its own origin and the intro is still at step 1; the
        // waiting that follows has to bring it to step 2.
        Assert.Equal((1, Vector2.Zero), (handle.Require<LiftHandle>().IntroOppNo, handle.LocalPosition));

        tester.Host.RunUntil(() => tester.Game.OptionObject(0).IsActive, within: 40);
        Assert.Equal(2, handle.Require<LiftHandle>().IntroOppNo);
    }

    [Fact]
    public void An_intro_asks_again_for_the_first_try_and_goes_on_from_it()
    {
        using var tester = new Playtester("Game_383", Style.Idle);
        var timeline = World.Find<TimeLineManager>()!;
        tester.PlayUntil(() => tester.OpenTurn is not null && timeline.isTimelinePaused);
        // The count may already be above zero, so the repeat is recognised by its growing from
        // here.
        var jumps = timeline.Jumps;
        tester.Host.RunUntil(() => timeline.Jumps > jumps, within: 12);

        var tryOut = World.Find<AnswerKey>()!.Intro[0].Right;
        tester.Drag(tryOut.Thing, tryOut.Way!()[0]);
        tester.Host.RunUntil(() => tester.Game.ChallengeId == 1, within: 20);
    }

    [Theory]
    [InlineData(Game_520ChallengeController.IntroObjects, 15)]
    [InlineData(1, 90)]
    public void Furnishing_ends_with_the_last_thing_or_when_its_time_is_up(int placed, double within)
    {
        using var tester = new Playtester("Game_520");
        var game = (Game_520ChallengeController)tester.Game;
        tester.KeepOpen();
        tester.AwaitTurn();
        foreach (var info in game.introInfo.Take(placed))
            tester.Drag(info.interactingObjects, Vector2.Zero);
        tester.Host.RunUntil(() => game.ChallengeId == 1, within);

        // Running out of time must not furnish the rest: with one thing placed, one target is
        // active at the end.
        Assert.Equal(placed, game.introInfo.Count(info => info.targetObjects.Active));
    }

    [Fact]
    public void A_child_who_pauses_while_furnishing_hears_of_the_green_button_once_it_is_lit()
    {
        using var tester = new Playtester("Game_520");
        var game = (Game_520ChallengeController)tester.Game;
        tester.AwaitTurn();
        tester.Drag(game.introInfo[0].interactingObjects, Vector2.Zero);
        List<string> heard = [];
        // Only voice clips add a name, and only those that start after the first thing was placed.
        AudioMixer.Current.Started += (_, clip) => heard.AddRange(clip is VoiceClip ? [clip.Name] : []);

        tester.Host.RunUntil(() => game.isGreenButtonActive, within: 15);
        tester.Host.RunUntil(() => heard.Exists(Patter.NamesGreenButton), within: 15);
    }

    [Fact]
    public void A_story_goes_on_by_itself_after_a_replayed_page_and_after_ten_idle_seconds()
    {
        using var tester = new Playtester("Game_1180");
        tester.PlayToTurn(1);
        var game = (Game_180_ChallengeController)tester.Game;
        tester.Tap(game.storyButton.Owner);
        tester.Host.RunUntil(() => game.timeLineControllerInstance.isTimelinePaused, within: 30);
        // The two runs lie on either side of ten seconds: at 9.5 the page still stands, at 10.5
        // the next one has begun and its button is gone.
        tester.Host.Run(9.5);
        Assert.Equal(1, game.introSubOppId);
        tester.Host.Run(1);
        Assert.Equal((2, false), (game.introSubOppId, game.nextButton.Owner.Active));
    }

    [Theory, InlineData("GP_Game_295"), InlineData("GP_Game_300")]
    public void A_page_asks_again_at_a_tap_on_the_avatar_and_after_a_while(string scene)
    {
        using var tester = new Playtester(scene);
        tester.PlayToTurn(round: 0);
        var game = (PageIntroController)tester.Game;

        tester.Touch(game.Rules.avatarFront!);
        Assert.False(game.Arrow.Enabled);
        tester.Host.RunUntil(() => game.Arrow.Enabled);
        // Counted from the arrow's return, this stops one second short of the timer and the next
        // run ends half a second past it, when the page asks again and hides the arrow.
        tester.Host.Run(game.timer - 1);
        Assert.True(game.Arrow.Enabled);
        tester.Host.Run(1.5);
        Assert.False(game.Arrow.Enabled);

        Assert.Equal(0, game.count);
    }
}
