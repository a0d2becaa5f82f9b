using Tembra.Art.Sketching;
using static Tembra.Art.Sketching.Forms;
using static Tembra.Games.Sets.Sticks.StickType;

namespace Tembra.Games.Sets.Sticks;

/// <summary>
/// The board on which shapes are built from sticks, the tray under it, and the sticks that each shape takes.
/// </summary>
public static class CampBoard
{
    public const float TrayLevel = -2.74f;

    /// <summary>As large as a stick of each kind can be side by side.</summary>
    private const float TrayScale = 0.45f;

    public static readonly Bounds Mat = new(new(-4.6f, -1.2f), new(4.6f, 3.6f));

    /// <summary>Each shape's sticks in an order in which they join, with their places in the finished shape.</summary>
    private static readonly Dictionary<Shape, (int Type, float X, float Y)[]> Plans = new()
    {
        [Shapes.Square] = [(Lying, 0, 1.3f), (Upright, -1.3f, 0), (Lying, 0, -1.3f), (Upright, 1.3f, 0)],
        [Shapes.Rectangle] = [(Lying, 0, 0.7f), (Short, -1.3f, 0), (Lying, 0, -0.7f), (Short, 1.3f, 0)],
        [Shapes.Triangle] = [(Lying, 0, -1.126f), (Rising, -0.65f, 0), (Falling, 0.65f, 0)],
        [Shapes.Circle] = [(LeftArc, -0.65f, 0), (RightArc, 0.65f, 0)],
    };

    /// <summary>Where the board does not hide it.</summary>
    private static readonly Vector2 TentPlace = new(5.85f, -0.35f);

    private static readonly Sprite Board = Drawn.Sprite(
        "camp board",
        s =>
        {
            var wood = new Ink(Palette.Wood);
            s.Bold(Box(310, 0, 26, 250, 6).Paired, wood.Dark(0.25f), 3);
            s.Bold(Box(-384, -208, 768, 416, 26), wood, 6);
            s.Flat(Box(-368, -192, 736, 384, 14), 0xFFF8E7);
        }
    );

    public static (int Type, float X, float Y)[] PlanOf(StagedRound round) => Plans[(Shape)round.Lesson.Right[0].Value];

    /// <summary>How far a finished shape reaches below its middle.</summary>
    public static float DepthOf(StagedRound round) =>
        -PlanOf(round).Min(part => part.Y + All[part.Type].Picture.PaintedBounds.Min.Y);

    /// <summary>Puts up tent, board and tray, and has the host show each round's shape.</summary>
    public static void SetUpCampBoard(this Stage stage)
    {
        stage.Decoration(Pictures.Tent, TentPlace, size: 1.7f);
        stage.Prop(Board, Mat.Center, order: -9);
        stage.Prop(stage.Furniture.Tray(830, 192), new Vector2(0, TrayLevel), order: -8);
        stage.Subjects(new() { On = Holders.SpeechBubbleOf(0), Area = Bounds.Around(new(-6.4f, 1), new(2.6f, 2.1f)) });
    }

    /// <summary>A stick made small enough for the tray.</summary>
    public static SceneObject TrayStick(
        this Stage stage,
        StickType type,
        Vector2 at,
        SceneObject? parent = null,
        float scale = TrayScale
    )
    {
        var stick = stage.Prop(type.Picture, at, parent: parent);
        stick.Scale = new Vector2(scale);
        stick.Add(new BoxCollider { Size = new Vector2(Scenery.SmallestTarget / scale) });
        return stick;
    }
}
