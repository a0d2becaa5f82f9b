using Tembra.Art.Backdrops.Scenery;

namespace Tembra.Games.Sets.ShellSorting;

/// <summary>Where the shells are sorted.</summary>
public static class ShellBeach
{
    private const int ShellsInRow = 3;
    private const float Cell = 80;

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

    /// <summary>When the game ends, the shells of the earlier rounds lie in rows, each kind in one of its own.</summary>
    public static void LaysOutShells(this Stage stage, float level, float middle = 0) =>
        stage.Reunites(
            stage.Rounds.SkipLast(1).Select(round => InRows(round.Lesson.Shown)),
            level,
            step: 2.1f,
            size: 1.9f,
            isToScale: true,
            middle
        );

    private static Sprite InRows(IReadOnlyList<Sprite> kinds) =>
        Composed.Painted(
            $"rows of {string.Join(", ", kinds.Select(kind => kind.Name))}",
            ShellsInRow * Cell,
            kinds.Count * Cell,
            canvas =>
            {
                foreach (var (row, kind) in kinds.Index())
                    canvas.DrawFitted(
                        Groups.Rows(kind, ShellsInRow),
                        Composed.Around(0, (row - (kinds.Count - 1) / 2f) * Cell, ShellsInRow * Cell, Cell)
                    );
            }
        );
}
