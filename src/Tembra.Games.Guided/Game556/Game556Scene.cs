/*
 * Puts a line of figures beside a house and asks about their places. The first round is a
 * demonstration: it allows more idle time from before its question and starts the hint after it.
 * The usual limit returns once the second round is answered correctly, so at least two rounds are
 * needed. Each round then earns a lit storey laid over the house.
 */
using Tembra.Games.Guided.Sets.Given;
using Tembra.Games.Sets.Storeys;

namespace Tembra.Games.Guided.Game556;

/// <summary>
/// In the city, the child tells who stands where in a line, and a tall house lights up floor by floor.
/// </summary>
public sealed class Game556Scene() : GuidedScene(556, Setting.City, new PlacesInLine(level: 2))
{
    private static readonly Vector2 Plot = new(4.1f, -1.1f);

    protected override Line Story => new("It is time to go home!", "¡Es hora de volver a casa!");

    protected override void Build(Stage stage)
    {
        // The area ends at x = 2.7 to leave the right side to the house at 4.1.
        stage.Subjects(new() { Area = new(new(-5, 0.6f), new(2.7f, 3.7f)) });
        var frames = stage.FramesDemonstrating(
            0,
            FrameProps.Billboard,
            new() { Size = new(2.4f), Layout = Layout.Ground(-3.8f) }
        );
        var game = stage.Controller(
            new Override_GP_Game_556_ChallengeController { greenFrame = frames.Green, frameSprites = frames.ByRound }
        );
        stage.Direct(game);
        var demonstration = stage.Rounds[0];
        // Raises the idle limit to 60; without the signal on the second round it would not go back
        // to 50.
        demonstration.Question.Before.Signal(game.IncreaseInactivityTimer);
        demonstration.Question.After.Signal(
            () => game.InfiniteWiggleObject(demonstration.Right.Object),
            "ready the hint"
        );
        stage.Rounds[1].Correct.Before.Signal(game.SetDefaultInactivityTimer);

        var house = stage.Prop(TowerArt.House, Plot, order: -12);
        stage.LookOut(house);
        // Storeys are chosen by Number, which starts at 1, not by Index. They share the house's
        // point and lie one layer above it, so the art itself must hold each storey's height.
        stage.Earns(
            round => stage.Prop(TowerArt.LitStorey(round.Number), Plot, parent: house, order: -11),
            Sounds.Ding
        );
    }
}
