namespace Tembra.Engine.UI;

/// <summary>Which control comes next: in reading order, or in the direction of an arrow.</summary>
internal static class FocusOrder
{
    private const float SidewaysPenalty = 3;

    private const float SteepestSlope = 0.5f;

    public static Control? Next(List<Control> controls, Control? from, bool backwards)
    {
        if (controls.Count == 0)
            return null;

        var index = from is null ? -1 : controls.IndexOf(from);
        return index < 0
            ? controls[backwards ? ^1 : 0]
            : controls[(index + controls.Count + (backwards ? -1 : 1)) % controls.Count];
    }

    /// <summary>
    /// Left and Right prefer the same row, and pass over what lies rather above or below, such as the links under a
    /// page.
    /// </summary>
    public static Control? Towards(List<Control> controls, Control from, Key arrow)
    {
        var along = arrow is Key.Left or Key.Right ? 0 : 1;
        var sign = arrow is Key.Right or Key.Up ? 1 : -1;
        return controls
            .Select(control =>
                (Control: control, Way: (control.Owner.Position - from.Owner.Position) * Screen.PixelsPerUnit)
            )
            .Where(other => other.Way[along] * sign >= (from.Size[along] + other.Control.Size[along]) / 2 - 1)
            .Where(other =>
                along == 1 || Sideways(other.Control, other.Way) <= SteepestSlope * Math.Abs(other.Way[along])
            )
            .OrderBy(other => along == 0 && !IsBeside(other.Control, other.Way))
            .ThenBy(other => Math.Abs(other.Way[along]) + SidewaysPenalty * Sideways(other.Control, other.Way))
            .FirstOrDefault()
            .Control;

        bool IsBeside(Control other, Vector2 way) => Math.Abs(way.Y) < (from.Size.Y + other.Size.Y) / 2;

        float Sideways(Control other, Vector2 way) =>
            Math.Max(0, Math.Abs(way[1 - along]) - Math.Abs(from.Size[1 - along] - other.Size[1 - along]) / 2);
    }
}
