using Tembra.Art.Sound;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Selection;

/// <summary>
/// Pictures to choose from, as large as they can be together. A very large class is spread over pages. Tab leads to the
/// first; the arrows walk them from page to page, and wrap round at every edge.
/// </summary>
public sealed class TileGrid : Grid
{
    private readonly int tilesOnPage;

    public TileGrid(TileLayout layout, IEnumerable<Choice> choices)
    {
        (Columns, Gap, Justify, Anchor) = (layout.Columns, layout.Gap, Align.Center, Anchor.Center);
        (CellWidth, tilesOnPage) = (layout.TileWidth, layout.TilesOnPage);
        Children = [.. choices.Select(choice => new Tile(choice, layout))];
        ShowPage(0);
    }

    public int PageNumber { get; private set; }

    public int LastPage => Math.Max(0, Children.Count - 1) / tilesOnPage;

    public Action? PageTurned { get; set; }

    /// <summary>The place of the tile that has the keyboard, or -1.</summary>
    private int SelectedIndex => Children.ToList().IndexOf(Focus.Selected!);

    private Control FirstOnPage => (Control)Children[PageNumber * tilesOnPage];

    /// <summary>The tile that an arrow leads to. Up and down keep the column.</summary>
    public static int Neighbour(int index, Key arrow, int count, int columns) =>
        arrow switch
        {
            Key.Right => (index + 1) % count,
            Key.Left => (index + count - 1) % count,
            Key.Down => index + columns < count ? index + columns : index % columns,
            _ => index >= columns ? index - columns : index + (count - 1 - index) / columns * columns,
        };

    public void TurnPage(int step)
    {
        ShowPage(Math.Clamp(PageNumber + step, 0, LastPage));
        Focus.Select(FirstOnPage);
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < Keyboard.Strokes.Count; i++)
        {
            var key = Keyboard.Strokes[i].Key;
            if (Focus.Trap is not null || World.Find<GearController>() is { activeNumericPanel: true })
                return;
            if (key == Key.Tab)
                StartSelection();
            else if (IsArrow(key) && Children.Count > 0)
                NavigateIndex(key);
        }
    }

    private static bool IsArrow(Key key) => key is Key.Left or Key.Right or Key.Up or Key.Down;

    private void ShowPage(int page)
    {
        PageNumber = page;
        foreach (var (place, tile) in Children.Cast<Control>().Index())
            (tile.Visible, tile.Focusable) = (place / tilesOnPage == page, place == page * tilesOnPage);
        PageTurned?.Invoke();
    }

    /// <summary>From the first tile Tab goes on as usual, so that the footer stays within reach.</summary>
    private void StartSelection()
    {
        if (Children.Count > 0 && (Focus.Selected is null || SelectedIndex > PageNumber * tilesOnPage))
            Focus.StepTo(FirstOnPage);
    }

    /// <summary>An arrow goes on from where one sees the focus. Otherwise it first shows it.</summary>
    private void NavigateIndex(Key arrow)
    {
        var index = SelectedIndex < 0 ? PageNumber * tilesOnPage : SelectedIndex;
        if (Focus.RingShows && SelectedIndex >= 0)
            index = Neighbour(index, arrow, Children.Count, Columns);
        if (index / tilesOnPage != PageNumber)
            ShowPage(index / tilesOnPage);
        Focus.RingShows = true;
        Focus.Select((Control)Children[index]);
    }

    /// <summary>A school, a class or a child. Its tile's object is named by its id.</summary>
    public sealed record Choice(int Id, string Name, Sprite Picture, Action Choose);

    private sealed class Tile : PictureTile
    {
        public Tile(Choice choice, TileLayout layout)
            : base(choice.Name, choice.Picture, layout.PictureSize)
        {
            (Name, Width, Padding) = ($"{choice.Id}", layout.TileWidth, TileLayout.Frame);
            Picture.AlignSelf = Align.Center;
            (Caption.Style, Caption.MaxLines) = (layout.NameStyleOf(choice.Name), layout.NameLines);
            Clicked = () =>
            {
                uiController?.PlayOneShotAudio(Sounds.Tap, GameVolume.Level);
                choice.Choose();
            };
        }

        protected override bool OnKey(KeyStroke stroke) => IsArrow(stroke.Key);
    }
}
