/*
 * Sets up a quiz about plants with seed packets as options, a bed of soil patches and a flower to
 * earn for a round. The frames are made before the controller, which takes their green sprite.
 * Soil and flowers get their x from the same InRow call with the same step, and that is what puts
 * a flower on its own patch.
 */
namespace Tembra.Games.Guided.Game541;

/// <summary>
/// On the farm, the child answers questions about plants on seed packets, and a row of flowers comes up.
/// </summary>
public sealed class Game541Scene() : GuidedScene(541, Setting.Farm, new Plants(level: 3))
{
    private const float BedLevel = -1;
    /// <summary>
    /// Indexed by round.Index, so there must be a flower for each round; RoundCount is
    /// GradedChallenges + 1, and these four allow for three graded challenges at most.
    /// </summary>
    private static readonly Thing[] Flowers = [Pictures.Tulip, Pictures.Sunflower, Pictures.Rose, Pictures.Tulip];

    protected override Line Story =>
        new("Let's plant a garden along the fence!", "¡Vamos a sembrar un jardín junto a la cerca!");

    protected override int RoundCount => GuidedController.GradedChallenges + 1;

    protected override void Build(Stage stage)
    {
        stage.Subjects(new() { On = Holders.Cloud, Area = FrameStaging.HighUp });
        var frames = new Frames(
            stage,
            FrameProps.LoosePacket,
            new() { Size = new(2.1f, 2.65f), Layout = Layout.Ground(-4) },
            OptionPart.Picture
        );
        var game = stage.Controller(new Override_GP_Game541_ChallengeController { greenFrame = frames.Green });
        // The option object is the picture on the packet, so its parent is shaken to move the
        // whole packet; the controller's WiggleTarget goes up to the parent in the same way.
        stage.PointOutOptions(option => game.WiggleGameObject(option.Parent!));
        foreach (var round in stage.Rounds)
            stage.TakesAnswers(
                stage.Prop(OutdoorArt.Soil, new Vector2(stage.InRow(round, step: 2), BedLevel), size: 1.7f, order: -14)
            );
        // Only once it has been told how a plant grows.
        var flowers = stage.Earns(
            round =>
                stage
                    .Standing(
                        Flowers[round.Index],
                        new Vector2(stage.InRow(round, step: 2), BedLevel),
                        size: 1.6f,
                        order: -15
                    )
                    .Animated(Motions.Sway),
            Sounds.Pop
        );
        stage.Reunites(
            round => FrameProps.LoosePacket(Hue.Green).With(round.Right.Choice.Picture),
            level: -3.8f,
            size: 1.9f,
            step: 2
        );
        // The flowers returned by Earns are enlarged together before the ending.
        foreach (var flower in flowers)
            stage.Ending.Before.Scale(flower, 1.5f, 0.8);
    }
}
