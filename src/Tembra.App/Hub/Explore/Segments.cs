/*
 * Builds a single-choice row from toggles that share one group. A tap turns a tile on, and the
 * tile then reports its own index through the callback of Segments. Show goes the other way: it
 * marks a tile without calling back, so a caller may refresh the row from inside that same
 * callback.
 */
using Tembra.Art.Theme;
using Tembra.Engine.UI;

namespace Tembra.App.Hub.Explore;

/// <summary>A toggle drawn as a labelled tile, which fills with colour when it is the chosen one.</summary>
internal sealed class ChoiceTile : Toggle
{
    private readonly Label on = new("", TypeScale.Button.In(Shades.Surface)) { Anchor = Anchor.Center, MaxLines = 1 };
    private readonly Label off = new("", TypeScale.Button) { Anchor = Anchor.Center, MaxLines = 1 };

    public ChoiceTile(string text, ToggleGroup group, Action chosen)
    {
        (Look, OnLook, Height, OnMark, OffMark) = (Looks.Secondary, Looks.Primary, Space.ControlHeight, on, off);
        Children = [on, off];
        (Text, Group) = (text, group);
        Changed = isOn =>
        {
            // A tile that is switched off changes too, but only the one switched on reports a
            // choice.
            if (isOn)
                chosen();
        };
    }

    public string Text
    {
        get => on.Text;
        // Both labels carry the same text, as one is the mark for on and the other for off.
        set => Name = on.Text = off.Text = value;
    }
}

/// <summary>A row of tiles of which one is chosen.</summary>
internal sealed class Segments : Row
{
    private readonly ChoiceTile[] tiles;

    public Segments(Action<int> chosen, params string[] labels)
    {
        var group = new ToggleGroup();
        Gap = Space.Small;
        Children = tiles = [
            .. labels.Select((label, index) => new ChoiceTile(label, group, () => chosen(index)) { Grow = 1 }),
        ];
    }

    public void Show(int chosen, Func<int, bool> isAvailable)
    {
        // The index must lie within the labels given to the constructor. Quiet setting keeps a
        // refresh from counting as a new choice.
        tiles[chosen].SetWithoutNotify(true);
        foreach (var (index, tile) in tiles.Index())
            tile.Interactable = isAvailable(index);
    }
}
