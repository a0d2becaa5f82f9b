using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.WordShows;

public static class ShowStage
{
    /// <summary>The stage of a word show. Its pivot is in the middle of its boards.</summary>
    /// <param name="width">In pixels.</param>
    public static Sprite Of(int width) =>
        Drawn.Sprite(
            $"show stage {width}",
            s =>
            {
                s.Flat(Oval(0, 76, width / 2, 10), Ink.Dusk.Alpha(0.14f));
                s.Bold(Box(14 - width / 2, 10, width - 28, 66, 8), Paints.Cherry, 6);
                s.Bold(Box(-width / 2, -16, width, 36, 12), Paints.Timber, 5);
                var outermost = (width / 2 - 50) / 70 * 70;
                for (var x = -outermost; x <= outermost; x += 70)
                    s.Flat(Star(x, 48, 14), Paints.Lemon);
            }
        );
}
