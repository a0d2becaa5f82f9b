namespace Tembra.Engine.UI;

/// <summary>Which control comes next: in reading order, or in the direction of an arrow.</summary>
internal static class FocusOrder
{
    private const float SidewaysPenalty = 3;

    public static Control? Next(List<Control> controls, Control? from, bool backwards)
    {
        if (controls.Count == 0)
            return null;

        var index = from is null ? -1 : controls.IndexOf(from);
        return index < 0
            ? controls[backwards ? ^1 : 0]
            : controls[(index + controls.Count + (backwards ? -1 : 1)) % controls.Count];
    }

    public static Control? Towards(List<Control> controls, Control from, Key arrow)
    {
        var along = arrow is Key.Left or Key.Right ? 0 : 1;
        var sign = arrow is Key.Right or Key.Up ? 1 : -1;
        return controls
            .Select(control =>
                (Control: control, Way: (control.Owner.Position - from.Owner.Position) * Screen.PixelsPerUnit)
            )
            .Where(other => other.Way[along] * sign >= (from.Size[along] + other.Control.Size[along]) / 2 - 1)
            .OrderBy(other => Math.Abs(other.Way[along]) + SidewaysPenalty * Sideways(other.Control, other.Way))
            .FirstOrDefault()
            .Control;

        float Sideways(Control other, Vector2 way) =>
            Math.Max(0, Math.Abs(way[1 - along]) - Math.Abs(from.Size[1 - along] - other.Size[1 - along]) / 2);
    }
}
