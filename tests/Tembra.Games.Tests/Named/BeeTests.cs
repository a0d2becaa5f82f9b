using Tembra.Games.Named.Bees;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class BeeTests
{
    [Fact]
    public void A_bee_tapped_before_its_turn_earns_a_warning_and_costs_nothing()
    {
        using var tester = new Playtester("Game_960");
        tester.PlayToTurn(1);
        var bees = tester.Course.Answers.ToList();
        var third = bees[2].Require<BeeInteractionManager>().Picture;

        tester.Tap(bees[0]);
        tester.Tap(bees[2]);
        tester.Host.Run(1);
        Assert.Equal((0.5f, "1:1"), (third.Alpha, tester.Answers));
        Assert.Equal(1, bees[0].Scale.X, precision: 3);

        foreach (var bee in bees[1..])
        {
            tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 10);
            tester.Tap(bee);
        }
        tester.Tap(bees[0]);
        tester.Host.Run(2);
        Assert.Equal((1, "1:1 1:2 1:3", "1:Passed"), (third.Alpha, tester.Answers, tester.StatusesByRound));
    }

    [Fact]
    public void A_child_may_count_from_the_first_bee_again_and_tap_while_the_number_is_called()
    {
        using var tester = new Playtester("Game_960");
        tester.PlayToTurn(1);
        var bees = tester.Course.Answers.ToList();
        var game = (BeeGameController)tester.Course;

        tester.Tap(bees[0]);
        tester.Host.RunUntil(() => tester.Course.AwaitsAnswer, within: 10);
        tester.Tap(bees[0]);
        tester.Tap(bees[1]);
        tester.Host.RunUntil(() => !game.readyForAnswer, within: 10);
        tester.Tap(bees[2]);
        tester.Host.Run(2);

        Assert.Equal("1:1 1:2 1:3", tester.Answers);
    }

    [Fact]
    public void She_may_count_all_bees_at_her_own_pace_and_their_dots_with_a_finger()
    {
        using var tester = new Playtester("Game_960");
        tester.PlayToTurn(3);
        var bees = tester.Course.Answers.ToList();
        var before = tester.Answers;
        foreach (var dot in (Vector2[])[new(-0.2f, 0.2f), new(0.2f, 0.2f), new(-0.2f, -0.2f), new(0.2f, -0.2f)])
        {
            tester.Host.TapAt(Camera.WorldToStage(bees[3].Position + dot));
            tester.Host.Run(0.7);
        }
        tester.Host.Run(3);
        Assert.Equal(before, tester.Answers);

        foreach (var bee in bees)
        {
            tester.Tap(bee);
            tester.Host.Run(1);
        }
        tester.Host.Run(8);
        Assert.Equal($"{before} 1:1 1:2 1:3 1:4", tester.Answers);
    }

    /// <param name="held">The bee on which one hand rests while the other taps another.</param>
    [Theory]
    [InlineData(0, 1, "1:1 1:2")]
    [InlineData(2, 0, "1:1")]
    public void A_hand_that_rests_on_a_bee_has_counted_it_only_in_its_turn(int held, int tapped, string answers)
    {
        using var tester = new Playtester("Game_960");
        tester.PlayToTurn(1);
        var (bees, host) = (tester.Course.Answers.ToList(), tester.Host);
        var place = Camera.WorldToStage(bees[held].Position);
        host.Loop.Input.PointerDown(place, finger: 5);
        host.Run(1);
        tester.Touch(bees[tapped]);
        host.Run(4);
        host.Loop.Input.PointerUp(place, finger: 5);
        host.Run(4);

        Assert.Equal(answers, tester.Answers);
    }

    [Fact]
    public void One_stroke_may_count_all_bees()
    {
        using var tester = new Playtester("Game_960");
        tester.PlayToTurn(1);
        tester.Host.Drag([.. tester.Course.Answers.Select(bee => Camera.WorldToStage(bee.Position))]);
        tester.Host.Run(8);

        Assert.Equal("1:1 1:2 1:3", tester.Answers);
    }

    [Fact]
    public void A_child_who_finds_no_bee_hears_all_of_them_counted()
    {
        using var tester = new Playtester("Game_960");
        tester.PlayToTurn(1);
        List<string> said = [];
        AudioMixer.Current.Started += (_, clip) => said.Add($"{clip}");

        tester.LookOn(() => said.Contains("Follow the queen!"));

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
        tester.Host.TapAt(Camera.WorldToStage(Move.Tap(sign.Owner).Grip, screenSpace: true));
        tester.Host.RunUntil(() => Clock.Scale == 0);
        Assert.False(game.characterAudioSource.IsPlaying);
        if (answers)
            tester.Tap(bee);
        tester.Host.RunUntil(() => Clock.Scale > 0, within: 20);
        tester.Host.Run(0.2);

        Assert.Equal(isReplayed, game.characterAudioSource.IsPlaying);
        Assert.True(game.beeAudioSource.IsPlaying, "The bees are mute.");
    }
}
