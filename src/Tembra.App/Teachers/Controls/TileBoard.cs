using Tembra.App.Screens.Selection;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Teachers.Controls;

/// <summary>Tiles in a list that scrolls. It is one stop for Tab, and the arrows walk from tile to tile.</summary>
public sealed class TileBoard : Column
{
    private const float ScrollStep = 0.5f;

    public readonly Scroller scrollArea = new() { Grow = 1 };

    private readonly Grid grid;
    private readonly Button scrollUpBtn;
    private readonly Button scrollDownBtn;
    private readonly Label note = new("", TypeScale.Body.In(Shades.Muted).Centered())
    {
        Visible = false,
        Padding = Space.Wide,
    };

    public TileBoard(int columns)
    {
        grid = new Grid { Columns = columns, Gap = Space.Medium };
        scrollArea.Children = [new Column { Children = [grid, note] }];
        Children = [scrollArea];
        ScrollButtons.Children =
        [
            scrollUpBtn = new IconButton("Scroll up", Icons.ChevronUp) { Focusable = false, Clicked = ScrollUp },
            scrollDownBtn = new IconButton("Scroll down", Icons.ChevronDown)
            {
                Focusable = false,
                Clicked = ScrollDown,
            },
        ];
    }

    public bool WrapsUpAndDown { get; init; }

    public List<BoardTile> Tiles => [.. grid.Children.Cast<BoardTile>()];

    public BoardTile? First => Tiles.FirstOrDefault();

    /// <summary>Said under the tiles, as when there are none.</summary>
    public string Note
    {
        get => note.Text;
        set => (note.Text, note.Visible) = (value, value != "");
    }

    /// <summary>
    /// Scroll by half the list, for its owner to place. The keyboard has the arrows, and passes them by.
    /// </summary>
    public Row ScrollButtons { get; } = new() { AlignSelf = Align.End, Height = Space.ControlHeight };

    /// <param name="keepsPlace">
    /// Whether these are the same tiles afresh, so that scrolling and the keyboard stay where they are.
    /// </param>
    public void Fill(IEnumerable<BoardTile> tiles, bool keepsPlace = false)
    {
        var focused = Tiles.Find(tile => tile.IsFocused)?.Name;
        grid.Children = [.. tiles];
        foreach (var tile in Tiles)
            (tile.Focusable, tile.FocusChanged) = (tile == First, has => MoveTabStop(tile, has));
        if (!keepsPlace)
            scrollArea.Position = 1;
        else if (focused is not null)
            Focus.Select(Tiles.Find(tile => tile.Name == focused) ?? First, reveal: false);
    }

    internal void Walk(BoardTile from, Key arrow)
    {
        var tiles = Tiles;
        var indeex = tiles.IndexOf(from);
        var next = arrow is Key.Left or Key.Right
            ? HorizontalNavigator(indeex, arrow)
            : VerticalNavigator(indeex, arrow);
        Focus.RingShows = true;
        Focus.Select(tiles.ElementAtOrDefault(next) ?? from);
    }

    protected override void OnUpdate() => scrollUpBtn.Interactable = scrollDownBtn.Interactable = scrollArea.CanScroll;

    private static int HorizontalNavigator(int indeex, Key arrow) => indeex + (arrow == Key.Right ? 1 : -1);

    private int VerticalNavigator(int indeex, Key arrow) =>
        WrapsUpAndDown
            ? TileGrid.Neighbour(indeex, arrow, grid.Children.Count, grid.Columns)
            : indeex + (arrow == Key.Down ? grid.Columns : -grid.Columns);

    private void ScrollUp() => scrollArea.Position += ScrollStep;

    private void ScrollDown() => scrollArea.Position -= ScrollStep;

    private void MoveTabStop(BoardTile tile, bool hasFocus)
    {
        tile.Focusable = hasFocus;
        First?.Focusable = !hasFocus || tile == First;
    }
}
