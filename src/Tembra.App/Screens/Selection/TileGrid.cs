using Tembra.App.Screens.Pages;
using Tembra.Art.Sound;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Selection;

/// <summary>Pictures to choose from. Tab leads to the first; the arrows walk them and wrap round at every edge.</summary>
public sealed class TileGrid : Grid
{
    public TileGrid(int columns, float pictureSize, IEnumerable<Choice> choices)
    {
        (Columns, Gap, Justify, Anchor) = (columns, Space.Large, Align.Center, Anchor.Center);
        Children = [.. choices.Select((choice, place) => new Tile(choice, pictureSize) { Focusable = place == 0 })];
        CellWidth = Children.FirstOrDefault()?.Width;
    }

    /// <summary>The place of the tile that has the keyboard, or -1.</summary>
    private int SelectedIndex => Children.ToList().IndexOf(Focus.Selected!);

    /// <summary>The tile that an arrow leads to. Up and down keep the column.</summary>
    public static int Neighbour(int index, Key arrow, int count, int columns) =>
        arrow switch
        {
            Key.Right => (index + 1) % count,
            Key.Left => (index + count - 1) % count,
            Key.Down => index + columns < count ? index + columns : index % columns,
            _ => index >= columns ? index - columns : index + (count - 1 - index) / columns * columns,
        };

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

    /// <summary>From the first tile Tab goes on as usual, so that the footer stays within reach.</summary>
    private void StartSelection()
    {
        if (Children.Count > 0 && (Focus.Selected is null || SelectedIndex > 0))
            Focus.StepTo((Control)Children[0]);
    }

    /// <summary>An arrow goes on from where one sees the focus. Otherwise it first shows it.</summary>
    private void NavigateIndex(Key arrow)
    {
        var index = Math.Max(0, SelectedIndex);
        var isSeen = Focus.RingShows && SelectedIndex >= 0;
        Focus.RingShows = true;
        Focus.Select((Control)Children[isSeen ? Neighbour(index, arrow, Children.Count, Columns) : index]);
    }

    /// <summary>A school, a class or a child. Its tile's object is named by its id.</summary>
    public sealed record Choice(int Id, string Name, Sprite Picture, Action Choose);

    private sealed class Tile : PictureTile
    {
        public Tile(Choice choice, float pictureSize)
            : base(choice.Name, choice.Picture, pictureSize)
        {
            Name = $"{choice.Id}";
            Clicked = () =>
            {
                uiController?.PlayOneShotAudio(Sounds.Tap, GameVolume.Level);
                choice.Choose();
            };
        }

        protected override bool OnKey(KeyStroke stroke) => IsArrow(stroke.Key);
    }
}
