using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.SpaceStations;

public static class Portholes
{
    /// <summary>The space station, with its right porthole left to the game.</summary>
    public static readonly Setting Station = Setting.SpaceStation.Without("planet");

    private static readonly Vector2 Place = new(6.5f, 2.4f);

    private static readonly Sprite Porthole = Drawn.Sprite(
        "porthole",
        s => s.Opening(Disc(0, 0, 72), Paints.Tangerine, view => view.Fade(Disc(0, 0, 72), 0x27356B, 0x4B3F9E))
    );

    /// <summary>Somebody or something that floats outside the right porthole.</summary>
    public static SceneObject FloatsOutside(this Stage stage, Sprite picture)
    {
        stage.Prop(Porthole, Place, parent: stage.Backdrop, order: 19);
        return stage.Prop(picture, Place, size: 1.2f, stage.Backdrop, order: 20).Animated(Motions.Bob, Motions.Pulse);
    }
}
