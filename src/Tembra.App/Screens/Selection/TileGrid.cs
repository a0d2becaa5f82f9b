using Tembra.Art.Sound;
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Selection;

/// <summary>Pictures to choose from. The arrows walk them and wrap round at every edge.</summary>
public sealed class TileGrid : Grid
{
    public TileGrid(int columns, float pictureSize, IEnumerable<Choice> choices)
    {
        (Columns, Gap, Justify, Anchor) = (columns, Space.Large, Align.Center, Anchor.Center);
        Children = [.. choices.Select(choice => new Tile(choice, pictureSize))];
        CellWidth = Children.FirstOrDefault()?.Width;
    }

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
            if (IsArrow(Keyboard.Strokes[i].Key))
                Walk(Keyboard.Strokes[i].Key);
        }
    }

    private static bool IsArrow(Key key) => key is Key.Left or Key.Right or Key.Up or Key.Down;

    private void Walk(Key arrow)
    {
        if (
            Children.Count == 0
            || Focus.Trap is not null
            || World.Find<GearController>() is { activeNumericPanel: true }
        )
            return;

        var index = Children.ToList().IndexOf(Focus.Selected!);
        Focus.RingShows = true;
        Focus.Select((Control)Children[index < 0 ? 0 : Neighbour(index, arrow, Children.Count, Columns)]);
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
                UIController.uiController?.PlayOneShotAudio(Sounds.Tap, GameVolume.Level);
                choice.Choose();
            };
        }

        protected override bool OnKey(KeyStroke stroke) => IsArrow(stroke.Key);
    }
}
