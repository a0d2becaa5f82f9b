/*
 * Keeps the map that the arrow keys follow between groups of controls. PanelsClosed,
 * ItemsPanelActive and HairPanelActive relink the groups whenever the visible panels change, and
 * Move then steps from the current group along those links. The constructor starts with the panels
 * closed.
 */
using Tembra.Engine.UI;

namespace Tembra.App.Avatars.Dressing;

/// <summary>
/// Links the dressing room's six groups of controls as its panels open and close, and moves the focus.
/// </summary>
public sealed class DressingRoomGrid
{
    private readonly GridItem categoriesPanel;
    private readonly GridItem itemsPanel;
    private readonly GridItem colorPanel;
    private readonly GridItem hairPanel;
    private readonly GridItem arrowButton;
    private readonly GridItem podiumButtons;
    private GridItem currentGridItem;

    public DressingRoomGrid(DressingRoomUI ui)
    {
        currentGridItem = categoriesPanel = new(ui.CategoryButtons, ui.CategoryButtons.Count);
        itemsPanel = new(ui.ItemSlots, DressingRoomUI.Columns);
        colorPanel = new(ui.ColorSlots, ui.ColorSlots.Count);
        hairPanel = new(ui.HairSlots, DressingRoomUI.Columns);
        arrowButton = new([ui.leftArrow, ui.rightArrow], 2);
        podiumButtons = new([ui.rotateButton, ui.doneButton], 2);
        PanelsClosed();
    }

    private GridItem[] PanelGroups => [itemsPanel, colorPanel, hairPanel, arrowButton];

    /// <summary>The first key of a visit only shows where the focus is.</summary>
    public void Move(Key arrow)
    {
        // The focus may have moved without the keys, by a click for example, so the current group
        // is matched to it before stepping.
        if (Focus.Selected is { } control)
            SetCurrentGridItem(control);
        currentGridItem = Focus.Selected is null ? currentGridItem.GoToLastSelectedItem() : currentGridItem.Move(arrow);
    }

    /// <summary>The next key starts from that control.</summary>
    public void SetCurrentGridItem(Control control) =>
        currentGridItem =
            PanelGroups.Append(categoriesPanel).Append(podiumButtons).FirstOrDefault(group => group.Follow(control))
            ?? currentGridItem;

    public void PanelsClosed()
    {
        foreach (var group in PanelGroups)
        {
            group.Unlink();
            group.ResetIndex();
        }
        // Reset apart from the panel groups because it stays in use and keeps its index; only its
        // links to the closed tiles must go.
        podiumButtons.Unlink();
        Stack(categoriesPanel, podiumButtons);
    }

    public void ItemsPanelActive() => Link(itemsPanel, [categoriesPanel, itemsPanel, arrowButton]);

    public void HairPanelActive(bool hasColours) =>
        Link(
            hairPanel,
            hasColours
                ? [categoriesPanel, colorPanel, hairPanel, arrowButton]
                : [categoriesPanel, hairPanel, arrowButton]
        );

    public void StartOver()
    {
        PanelsClosed();
        currentGridItem = categoriesPanel.GoToFirstItem();
    }

    /// <summary>Up and down lead through the groups in that order, and round again.</summary>
    private static void Stack(params GridItem[] groups)
    {
        // Pairs each group with the next and the last with the first: for A, B, C that is A-B, B-C
        // and C-A, so Down from C reaches A and Up from A reaches C.
        foreach (var (upper, lower) in groups.Zip([.. groups[1..], groups[0]]))
            (upper.Down, lower.Up) = (lower, upper);
    }

    private void Link(GridItem tiles, GridItem[] column)
    {
        // The podium is not in the column. Its Up and Down still lead to the categories, as
        // PanelsClosed set them, and only sideways steps go between it and the tiles.
        Stack(column);
        tiles.Left = tiles.Right = podiumButtons;
        podiumButtons.Left = podiumButtons.Right = tiles;
        arrowButton.Left = arrowButton.Right = podiumButtons;
    }
}
