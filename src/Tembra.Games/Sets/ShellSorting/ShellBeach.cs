using Tembra.Art.Backdrops.Scenery;

namespace Tembra.Games.Sets.ShellSorting;

/// <summary>Where the shells are sorted.</summary>
public static class ShellBeach
{
    /// <summary>Seen from higher up, so that there is room for shells behind the towels.</summary>
    private static readonly Sprite BroadBeach = Composed.Drawn(
        "broad beach",
        Screen.Width,
        Screen.Height,
        s =>
        {
            using var _ = s.At(-Screen.Width / 2, -Screen.Height / 2);
            s.Sea(98, 0x36B4EC, 0x86EBE4);
            s.Shore(Paints.Sand, 150);
        }
    );

    public static void SpreadsBroadBeach(this Stage stage) =>
        stage.Prop(BroadBeach, Vector2.Zero, parent: stage.Backdrop, order: -30);
}
