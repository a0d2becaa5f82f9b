using Tembra.Art.Backdrops.Scenery;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Pies;

public static class PieStand
{
    private static readonly Sprite Rest = Composed.Drawn(
        "plate stand",
        170,
        60,
        s =>
        {
            s.Solid(Box(-74, -20, 18, 44, 9) + Box(56, -20, 18, 44, 9), Paints.Bark, 4);
            s.Solid(Box(-82, 10, 164, 16, 8), Paints.Bark, 4);
        }
    );

    /// <summary>Holds a plate upright, so that its pie is seen from above.</summary>
    /// <param name="foot">In the middle of its lower edge.</param>
    public static SceneObject StandsPlate(this Stage stage, Vector2 foot) =>
        stage.Prop(Rest.WithPivot(0.5f, 0.06f), foot, order: 4);
}
