using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using Tembra.Games.Kit.Pieces;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.StationDoors;

/// <summary>
/// The door of a space station, through whose window each round's visitor looks until the code is complete.
/// </summary>
public static class StationDoor
{
    private static readonly Vector2 Threshold = new(0, -1.25f);
    private static readonly Vector2 Window = Threshold + Vector2.UnitY * 0.57f;

    /// <summary>By round, where its visitor stands once it is in.</summary>
    private static readonly float[] Places = [-1.8f, 1.8f, -3.9f, 3.9f, -0.13f];

    private static readonly Sprite Door = Drawn.Sprite(
        "station door",
        s =>
        {
            using var _ = s.At(0, 0, 1.25f);
            s.Shadow(0, 2, 72);
            s.Bold(Arch(0, 0, 108, 104), Paints.Steel, 4);
            s.Bold(Arch(0, 0, 86, 93), Paints.Tangerine, 4);
            s.Bold(Arch(0, -33, 62, 52), Paints.Linen, 0);
            s.Flat(Arch(0, -37, 52, 43), 0x3A3580);
            s.Bold(Disc(30, -20, 5), Paints.Lemon, 1);
            s.Bold(Box(-64, -5, 128, 9, 4), Paints.Stone, 3);
        }
    );

    /// <summary>Each answer lets that round's visitor in.</summary>
    public static void LetsVisitorsIn(this Stage stage)
    {
        stage.Prop(Door, Threshold, order: -20);
        foreach (var round in stage.Rounds)
            round.Solved.After.Hide(stage.Prop(VisitorOf(round), Window, size: 0.65f, round.Group, order: -19));
        stage.Earns(
            round =>
                stage.Standing(VisitorOf(round), new Vector2(Places[round.Index], -1.25f), size: 1.05f, order: -15),
            Sounds.Beep
        );
    }

    private static Sprite VisitorOf(StagedRound round) => Monsters.Of(Hue.At(round.Index));
}
