using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// A group of controls in rows that the arrow keys move through, and the groups that lie beyond its edges.
/// </summary>
public sealed class GridItem(IReadOnlyList<Control> items, int GridSize)
{
    public GridItem? Up;
    public GridItem? Down;
    public GridItem? Left;
    public GridItem? Right;

    public int currentItemIndex { get; private set; } = -1;

    /// <summary>Empty slots are passed over.</summary>
    private List<Control> Pressable => [.. items.Where(control => control.CanInteract)];

    private bool CheckIfCanGoUpInSameGrid => currentItemIndex - GridSize >= 0;

    private bool CheckIfCanGoDownInSameGrid => currentItemIndex + GridSize < Pressable.Count;

    private bool CheckIfCanGoLeft => currentItemIndex > 0;

    private bool CheckIfCanGoRight => currentItemIndex < Pressable.Count - 1;

    /// <summary>
    /// Takes note of a control that was reached by other means, and says whether it is one of this group.
    /// </summary>
    public bool Follow(Control control)
    {
        var index = Pressable.IndexOf(control);
        if (index >= 0)
            currentItemIndex = index;
        return index >= 0;
    }

    public void Unlink() => Up = Down = Left = Right = null;

    public void ResetIndex() => currentItemIndex = 0;

    public GridItem GoToFirstItem() => SelectCurrentItemIndex(0);

    public GridItem GoToLastItem() => SelectCurrentItemIndex(Pressable.Count - 1);

    public GridItem GoToLastSelectedItem() =>
        SelectCurrentItemIndex(currentItemIndex < Pressable.Count ? currentItemIndex : 0);

    /// <summary>
    /// Moves the focus one step, and gives the group that it lands in. Without a neighbour it wraps round.
    /// </summary>
    public GridItem Move(Key arrow) =>
        arrow switch
        {
            Key.Up when CheckIfCanGoUpInSameGrid => ArrowButtonNavigation(-GridSize),
            Key.Up => Usable(Up)?.GoToLastSelectedItem() ?? GoToLastItem(),
            Key.Down when CheckIfCanGoDownInSameGrid => ArrowButtonNavigation(GridSize),
            Key.Down => Usable(Down)?.GoToLastSelectedItem() ?? GoToFirstItem(),
            Key.Left when CheckIfCanGoLeft => ArrowButtonNavigation(-1),
            Key.Left => (Usable(Left) ?? this).GoToLastItem(),
            _ when CheckIfCanGoRight => ArrowButtonNavigation(1),
            _ => (Usable(Right) ?? this).GoToFirstItem(),
        };

    private static GridItem? Usable(GridItem? neighbour) => neighbour is { Pressable.Count: > 0 } ? neighbour : null;

    private GridItem ArrowButtonNavigation(int moveBy) => SelectCurrentItemIndex(currentItemIndex + moveBy);

    private GridItem SelectCurrentItemIndex(int index)
    {
        var pressable = Pressable;
        currentItemIndex = Math.Max(0, Math.Min(index, pressable.Count - 1));
        Focus.Select(pressable.ElementAtOrDefault(currentItemIndex));
        return this;
    }
}
