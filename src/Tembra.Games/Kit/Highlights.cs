namespace Tembra.Games.Kit;

/// <summary>The part that lights a thing up, such as a drop zone under something that is held, or a right answer.</summary>
public static class Highlights
{
    public const string PartName = "Highlight";

    /// <summary>Makes a part its parent's highlight, which stays hidden until the game shows it.</summary>
    public static SceneObject AsHighlight(this SceneObject part) => part.Named(PartName).Hidden();

    public static SceneObject Highlight(this SceneObject thing) => thing.Child(PartName)!;
}
