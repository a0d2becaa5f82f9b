using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>A group of controls in rows that the arrow keys move through, and the groups that lie beyond its edges.</summary>
public sealed class GridItem(IReadOnlyList<Control> controls, int GridSize)
{
    public GridItem? Up;
    public GridItem? Down;
    public GridItem? Left;
    public GridItem? Right;

    public int currentItemIndex { get; private set; } = -1;

    /// <summary>Empty slots are passed over.</summary>
    private List<Control> Items => [.. controls.Where(control => control.CanInteract)];

    /// <summary>Takes note of a control that was reached by other means, and says whether it is one of this group.</summary>
    public bool Follow(Control control)
    {
        var index = Items.IndexOf(control);
        if (index >= 0)
            currentItemIndex = index;
        return index >= 0;
    }

    public void Unlink() => Up = Down = Left = Right = null;

    public void ResetIndex() => currentItemIndex = 0;

    public GridItem GoToFirstItem() => GoTo(0);

    public GridItem GoToLastItem() => GoTo(Items.Count - 1);

    public GridItem GoToLastSelectedItem() => GoTo(currentItemIndex < Items.Count ? currentItemIndex : 0);

    /// <summary>Moves the focus one step, and gives the group that it lands in. Without a neighbour it wraps round.</summary>
    public GridItem Move(Key arrow) =>
        arrow switch
        {
            Key.Up when currentItemIndex - GridSize >= 0 => GoTo(currentItemIndex - GridSize),
            Key.Up => Usable(Up)?.GoToLastSelectedItem() ?? GoToLastItem(),
            Key.Down when currentItemIndex + GridSize < Items.Count => GoTo(currentItemIndex + GridSize),
            Key.Down => Usable(Down)?.GoToLastSelectedItem() ?? GoToFirstItem(),
            Key.Left when currentItemIndex > 0 => GoTo(currentItemIndex - 1),
            Key.Left => (Usable(Left) ?? this).GoToLastItem(),
            _ when currentItemIndex < Items.Count - 1 => GoTo(currentItemIndex + 1),
            _ => (Usable(Right) ?? this).GoToFirstItem(),
        };

    private static GridItem? Usable(GridItem? neighbour) => neighbour is { Items.Count: > 0 } ? neighbour : null;

    private GridItem GoTo(int index)
    {
        var items = Items;
        currentItemIndex = Math.Max(0, Math.Min(index, items.Count - 1));
        Focus.Select(items.ElementAtOrDefault(currentItemIndex));
        return this;
    }
}
