/*
 * Paints all the found crates into one picture on ropes during setup, and hands it to the
 * helicopter only once the last round is solved. The load gets its sprite and place before its
 * holder is shown, and then the helicopter flies to X 0 at its own height.
 */
using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;

namespace Tembra.Games.Guided.Sets.Airlifts;

/// <summary>For games in which a helicopter fetches crates one by one.</summary>
public static class Airlift
{
    private const float Side = 122;
    private const float Ropes = 96;
    private const double ArrivalTime = 0.8;

    /// <summary>In the end, all of them hang from its hook at once.</summary>
    public static void LiftsAllCrates(this Stage stage, Courier helicopter)
    {
        var (load, holder) = (OnRopes([.. stage.Found()]), helicopter.Load.Owner);
        var flier = holder.Parent!;
        // Slightly above the lowest painted point of the helicopter, so that the load, hung by its
        // top middle, overlaps the body.
        var hook = new Vector2(0, flier.Picture().Sprite!.PaintedBounds.Min.Y + 0.12f);
        stage.WillShow(load);
        // It comes back from its last flight with them.
        stage
            .Rounds[^1]
            .Solved.After.Signal(
                () => (helicopter.Load.Sprite, holder.LocalPosition) = (load.WithPivot(0.5f, 1), hook),
                "lift all crates"
            )
            .Show(holder)
            .Signal(() => flier.MoveTo(flier.Position with { X = 0 }, ArrivalTime), "come to the middle");
    }

    private static Sprite OnRopes(Sprite[] crates) =>
        Composed.Painted(
            $"{string.Join(", ", crates.Select(crate => crate.Name))} on ropes",
            Side * crates.Length,
            Ropes + Side,
            canvas =>
            {
                var (s, top) = (new Sketch(canvas), (Ropes + Side) / -2);
                foreach (var (place, crate) in crates.Index())
                {
                    // Centres the row on 0: three crates lie at -122, 0 and 122, two at -61 and
                    // 61.
                    var x = Side * (place - (crates.Length - 1) / 2f);
                    // Invariant formatting keeps a culture's own minus sign out of the path. The
                    // rope ends 4 units inside the crate's box, and the crate is painted over it.
                    s.Line(FormattableString.Invariant($"M0 {top + 3:0}L{x:0} {top + Ropes + 8:0}"), Paints.Bark, 4);
                    canvas.DrawFitted(crate, Composed.Around(x, top + Ropes + Side / 2, Side - 8, Side - 8));
                }
            },
            Posture.Floats
        );
}
