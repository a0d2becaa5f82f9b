/*
 * Hangs framed seed packets on a line and gives each round a bed with a sprout. When a round is
 * solved, a seed drops from the right packet into that bed, and the round then earns the plant
 * listed for it in Harvest. Bed ties these steps together: sprout, seed and plant all get their
 * place from it. The right packets return on the line at the ending.
 */
namespace Tembra.Games.Guided.Game505;

/// <summary>
/// In the field, the child picks seed packets off a line, and each right one puts a flower into the soil.
/// </summary>
public sealed class Game505Scene() : GuidedScene(505, Setting.Field, new Plants(level: 1))
{
    /// <summary>By round. The packets with a plant bring that.</summary>
    private static readonly Thing[] Harvest =
    [
        Pictures.Sunflower,
        Pictures.Tulip,
        Pictures.Tree,
        Pictures.Rose,
        Pictures.Daisy,
    ];

    private const double FallTime = 0.6;

    protected override Line Story =>
        new("Let's fill this field with flowers!", "¡Hay que llenar este campo de flores!");

    protected override void Build(Stage stage)
    {
        var game = stage.Controller(new Override_GP_Game_505_ChallengeController());
        stage.FramedOptions(
            game,
            FrameProps.Packet,
            new()
            {
                Layout = Layout.WashingLine(3.1f),
                Size = new(3.4f),
                Motion = Motions.Sway,
            }
        );
        stage.RevealsAndHints(game);
        foreach (var round in stage.Rounds)
        {
            // Not in the round's group, unlike the seed, as the field shows the beds of all rounds
            // together.
            var sprout = stage.Standing(Pictures.Sprout, Bed(round), size: 0.8f);
            // The place given here is only provisional. The story moves the seed to the packet
            // before showing it, and reads the packet's position at that moment, since the packets
            // sway.
            var seed = stage.Prop(Pictures.Seed, Bed(round), size: 0.5f, round.Group, order: 30).Hidden();
            round
                .Solved.Story.Signal(
                    () => seed.Position = round.Right.Object.Position,
                    "a seed falls out of the packet"
                )
                .Show(seed)
                .Move(seed, Bed(round), FallTime, hop: 0.4f)
                .IsGlad(sprout);
        }
        foreach (var round in stage.Rounds)
        {
            var packet = FrameProps.Packet(Frames.HueOf(stage, round)).With(round.Right.Choice.Picture);
            // The pivot near the top edge lets the packet hang from the line, at the same 3.1 as
            // the options. It stays hidden until the ending brings it in.
            var hung = stage
                .Prop(packet.WithPivot(0.5f, 0.96f), new Vector2(stage.InRow(round, step: 2), 3.1f), size: 1.9f)
                .Hidden();
            stage.Ending.Before.Enters(hung);
        }
        // Harvest is read by round index, so it needs an entry for every round. Order 2 brings the
        // plant in front of the sprout in the same bed.
        stage.Earns(round => stage.Standing(Harvest[round.Index], Bed(round), size: 2, order: 2), Sounds.SlideUp);
    }

    /// <summary>
    /// Beds are 2 apart and every second one is 0.5 higher: index 0 is at (-4, -3.4), index 1 at
    /// (-2, -2.9) and index 4 at (4, -3.4).
    /// </summary>
    private static Vector2 Bed(StagedRound round) => new(2 * round.Index - 4, round.Index % 2 * 0.5f - 3.4f);
}
