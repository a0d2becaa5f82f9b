/*
 * Puts a TileGrid between two arrows and keeps their look in step with its page. A press goes
 * through Turn to the grid, which limits the page number itself. The grid then reports back
 * through PageTurned, also when the keyboard has turned the page, and ShowArrows tints both arrows
 * anew.
 */
using Tembra.App.Avatars;
using Tembra.Art.Sound;
using Tembra.Art.Things;
using Tembra.Engine.UI;

namespace Tembra.App.Screens.Selection;

/// <summary>A grid of tiles, between two large arrows if it has more than one page.</summary>
internal sealed class TilePages : Row
{
    private const float ArrowSide = 112;
    private const float ArrowGap = 12;
    private const float Dimmed = 0.35f;

    private readonly TileGrid tiles;
    private readonly PictureButton left = new("Previous page", Controls.Back, ArrowSide);
    private readonly PictureButton right = new("Next page", Controls.Next, ArrowSide);

    public TilePages(IReadOnlyList<TileGrid.Choice> choices, Vector2 room)
    {
        // The same limit by which TileLayout.For splits into pages. From 29 choices on, the arrows
        // and their gaps take 2 * (112 + 12) = 248 off the width before the tiles are sized.
        var hasPages = choices.Count > TileLayout.MostOnPage;
        if (hasPages)
            room.X -= 2 * (ArrowSide + ArrowGap);
        tiles = new(TileLayout.For(choices.Count, room), choices) { Grow = 1, PageTurned = ShowArrows };
        (left.Clicked, right.Clicked) = (() => Turn(-1), () => Turn(1));
        (left.Visible, right.Visible) = (hasPages, hasPages);
        Gap = ArrowGap;
        Children = [left, tiles, right];
        // The grid's constructor shows page 0 before the initializer has set PageTurned, so the
        // first tint has to be asked for here.
        ShowArrows();
    }

    private void Turn(int step)
    {
        uiController?.PlayOneShotAudio(Sounds.Tap, GameVolume.Level);
        tiles.TurnPage(step);
    }

    /// <summary>An arrow that leads nowhere is only dimmed.</summary>
    private void ShowArrows()
    {
        left.Picture.Tint = Color.White.WithAlpha(tiles.PageNumber == 0 ? Dimmed : 1);
        right.Picture.Tint = Color.White.WithAlpha(tiles.PageNumber == tiles.LastPage ? Dimmed : 1);
    }
}
