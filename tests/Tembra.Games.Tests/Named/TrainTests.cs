/*
 * Checks the train game "Game_950" for wrong taps, a late answer and a child who does nothing. The
 * tests share only the playtester field, which xUnit creates anew for each test, and each test
 * chooses for itself how far to play before it looks at wagons, camera and records.
 */
using Tembra.Games.Named.Train;
using Tembra.Playtesting.Players;

namespace Tembra.Games.Tests.Named;

public sealed class TrainTests : IDisposable
{
    private readonly Playtester tester = new("Game_950");

    private TrainGameManager Game => (TrainGameManager)tester.Course;

    public void Dispose() => tester.Dispose();

    [Fact]
    public void A_wagon_that_is_tapped_wrongly_again_and_again_gets_its_own_colours_back()
    {
        tester.PlayToTurn(1);
        var child = Game.inGameSequence.Single(wagon => wagon.avatarFront is not null);
        // Copied into an array at once; a lazy query would read the changed colours later and the
        // last comparison would prove nothing.
        Color[] colours = [.. child.colorSprites.Select(picture => picture.Color)];

        for (var taps = 0; taps < 2; taps++)
        {
            tester.Touch(child.Owner);
            tester.Host.Run(2);
            Assert.NotEqual(colours[0], child.colorSprites[0].Color);
            tester.AwaitTurn();
        }
        // The playtester gives the right answer here, yet the round's status stays "Failed"
        // because of the two wrong taps before it.
        tester.PlayToTurn(2);

        Assert.Equal(colours, child.colorSprites.Select(picture => picture.Color));
        Assert.Equal(["1:0:4", "1:0:4", "1:1:1"], tester.Records());
        Assert.Equal(["Failed"], tester.Statuses());
    }

    [Fact]
    public void An_answer_at_the_end_of_the_idle_prompt_is_taken_once()
    {
        var right = tester.PlayToTurn(1).Right.Thing;
        var voice = World.Find<TimeLineManager>()!;
        tester.AwaitPrompt();
        tester.Host.Run(0.5);
        // Waits for the moment the prompt's clip ends, so that the two taps, 0.6 seconds apart,
        // fall on the change from prompt to waiting.
        tester.LookOn(() => !voice.CheckIsDirectorOnAudioClip());

        tester.Touch(right);
        tester.Host.Run(0.6);
        tester.Touch(right);
        tester.LookOn(() => Game.ChallengeId == 2);

        Assert.Equal(["1:1:1"], tester.Records());
    }

    [Fact]
    public void All_four_trains_come_and_go_for_a_child_who_only_watches()
    {
        List<(int Round, float Facing, float View)> stops = [];
        for (var round = 1; round <= TrainGameManager.Opportunities; round++)
        {
            tester.LookOn(() => Game.ChallengeId == round && Game.AwaitsAnswer);
            Assert.All(Game.Answers, wagon => Assert.True(Camera.Main.View.Contains(wagon.Require<Collider>().Bounds)));
            // Facing is the sign of the wagon's scale, and View counts camera stops 22.5 units
            // apart: a centre near -22.5 gives -1, one near 0 gives 0.
            stops.Add((round, Game.Answers.First().WorldScale.X, MathF.Round(Camera.Main.View.Center.X / 22.5f)));
        }
        tester.LookOn(() => tester.IsOver);

        // Neighbouring rounds with the same facing and view share a train: rounds 1 and 2, 3 and
        // 4, then 5 and 6 alone, which makes four.
        Assert.Equal([(1, 1, 0), (2, 1, 0), (3, -1, -1), (4, -1, -1), (5, 1, 0), (6, -1, -1)], stops);
        Assert.Equal(Enumerable.Repeat("Skip", 6), tester.Statuses());
        Assert.Empty(tester.Records());
        Assert.False(ConveyorBeltGear.isConveyorBeltMoving);
    }
}
