/*
 * Checks the bee game in scene Game_960: the order in which bees may be tapped, the counting when
 * no bee is found, and how a prompt survives the stop sign. The tests tap through the Playtester
 * and read its answer strings, the alpha of the bees and the audio sources.
 */
using Tembra.Games.Named.Bees;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class BeeTests
{
    [Fact]
    public void A_bee_tapped_before_its_number_is_called_earns_a_warning_and_costs_nothing()
    {
        using var tester = new Playtester("Game_960");
        tester.PlayToTurn(1);
        var bees = tester.Course.Answers.ToList();
        var second = bees[1].Require<BeeInteractionManager>().Picture;

        tester.Tap(bees[0]);
        // This bee is tapped too early: it is dimmed to half alpha and adds nothing to the record.
        tester.Tap(bees[1]);
        tester.Host.Run(1);
        Assert.Equal((0.5f, "1:1"), (second.Alpha, tester.Answers));
        // The first bee must be back at its normal size, compared to three decimals because the
        // scale is a float.
        Assert.Equal(1, bees[0].Scale.X, precision: 3);

        foreach (var bee in bees[1..])
        {
            // Each further tap has to wait until the game accepts answers, or it would count as
            // early again.
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 10);
            tester.Tap(bee);
        }
        tester.Tap(bees[0]);
        tester.Host.Run(2);
        Assert.Equal((1, "1:1 1:2 1:3", "1:Passed"), (second.Alpha, tester.Answers, tester.StatusesByRound));
    }

    [Fact]
    public void A_child_who_finds_no_bee_hears_all_of_them_counted()
    {
        using var tester = new Playtester("Game_960");
        tester.PlayToTurn(1);
        List<string> said = [];
        // The handler is added after turn 1 is reached, so the list holds only what is said from
        // there on.
        AudioMixer.Current.Started += (_, clip) => said.Add($"{clip}");

        tester.LookOn(() => said.Contains("Follow the queen!"));

        // Only the last five clips are compared, so prompts and reminders before the counting do
        // not matter.
        Assert.Equal(["One.", "Two.", "Three.", "There are three bees.", "Follow the queen!"], said.TakeLast(5));
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void A_prompt_cut_off_by_the_stop_sign_is_replayed_unless_it_was_answered(bool answers, bool isReplayed)
    {
        using var tester = new Playtester("Game_960");
        var bee = tester.PlayToTurn(1).Right.Thing;
        var game = (BeeGameController)tester.Course;
        var prompt = game.Owner.Require<BeeChallengeManager>().ChallangeData[0].promptClip;
        tester.Tap(World.Find<HostController>()!.Owner);
        Assert.Same(prompt, game.characterAudioSource.Clip);

        var sign = StopButtonController.Instance!;
        // The sign lies in screen space, so the test converts its grip itself instead of using the
        // ordinary tap.
        tester.Host.TapAt(Camera.WorldToStage(Move.Tap(sign.Owner).Grip, screenSpace: true));
        tester.Host.RunUntil(() => Clock.Scale == 0);
        Assert.False(game.characterAudioSource.IsPlaying);
        // An answer given while the clock stands still makes the prompt needless, so it must stay
        // silent after the pause.
        if (answers)
            tester.Tap(bee);
        tester.Host.RunUntil(() => Clock.Scale > 0, within: 20);
        tester.Host.Run(0.2);

        Assert.Equal(isReplayed, game.characterAudioSource.IsPlaying);
        // The bees have their own audio source, which must be playing again whether or not the
        // prompt is.
        Assert.True(game.beeAudioSource.IsPlaying, "The bees are mute.");
    }
}
