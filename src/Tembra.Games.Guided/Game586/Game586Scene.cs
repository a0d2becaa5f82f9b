/*
 * Stages a search for partner letters on fish. FramesDemonstrating supplies the green frame and
 * the frames by round, so it has to run before the controller is made from them. The bubble that
 * asks the question returns in the exhibit beside its answer, and each right answer gathers a
 * shell and makes the octopus hop.
 */
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.Partners;

namespace Tembra.Games.Guided.Game586;

/// <summary>Under the sea, the child finds the fish with the partner letter, and an octopus gathers shells.</summary>
public sealed class Game586Scene() : GuidedScene(586, Setting.UnderWater, new UpperAndLowerCase(level: 3))
{
    public override Sprite Icon => Pictures.Octopus;

    protected override Line Story =>
        new("The octopus is looking for letter partners!", "¡El pulpo busca parejas de letras!");

    protected override void Build(Stage stage)
    {
        // The index 2 is also the controller's DemoOption, so change both together.
        var frames = stage.FramesDemonstrating(
            2,
            Holders.Fish,
            new()
            {
                Size = new(3.1f),
                Layout = Layout.Arc(-0.7f, rise: 0.5f),
                Motion = Motions.Bob,
            }
        );
        var game = stage.Controller(
            new Override_GP_Game_586_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.Direct(game);
        // Only the first round gets this signal. The right option is looked up when the signal
        // fires, not while the scene is being built.
        stage
            .Rounds[0]
            .Question.After.Signal(() => game.InfiniteWiggleObject(stage.Rounds[0].Right.Object), "ready the hint");

        stage.Subjects(
            new()
            {
                On = Holders.Bubble,
                Area = FrameStaging.HighUp,
                Motion = Motions.Bob,
            }
        );
        stage.ExhibitsPartners(
            round => Groups.Line(Holders.Bubble.With(round.Lesson.Shown[0]), round.Answer),
            upper: 3,
            lower: 1.1f
        );
        var octopus = stage.Standing(Pictures.Octopus, new Vector2(-3.7f, -3.8f), size: 1.8f).Animated(Motions.Breathe);
        // The shells run to the right from the octopus: index 0 lies at x = -1.8, index 1 at -0.5,
        // index 2 at 0.8.
        stage.Gathers(
            round =>
                stage.Standing(Pictures.SpiralShell, new Vector2(1.3f * round.Index - 1.8f, -3.7f), size: 1, order: 5),
            Sounds.Bubbles
        );
        stage.Every(round => round.Correct.Before).Play(octopus, Motions.Hop);
    }
}
