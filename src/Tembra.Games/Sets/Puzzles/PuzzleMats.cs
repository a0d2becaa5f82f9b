using Tembra.Art.Backdrops.Scenery;
using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;

namespace Tembra.Games.Sets.Puzzles;

/// <summary>A mat before the host and the child, on which the pieces of a puzzle lie side by side.</summary>
public static class PuzzleMats
{
    // The room for the pieces.
    public const float Width = 9.9f;
    public const float Height = 1.8f;

    public static readonly Vector2 Place = new(0, -2.8f);

    private static readonly Sprite Mat = Drawn.Sprite(
        "puzzle mat",
        s =>
        {
            s.Bold(Box(-414, -94, 828, 188, 24), Paints.Linen, 6);
            s.Edge(Box(-402, -82, 804, 164, 16), new Ink(Palette.Sky), 4);
        }
    );

    public static SceneObject PuzzleMat(this Stage stage) => stage.Prop(Mat, Place, order: -8);
}
