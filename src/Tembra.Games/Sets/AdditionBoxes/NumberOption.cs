namespace Tembra.Games.Sets.AdditionBoxes;

/// <summary>
/// A number in the row under a sum. Its copy goes to the first box that it touches, the left one first.
/// </summary>
public sealed class NumberOption : CopyOption<AdditionBoxesController>
{
    protected override SceneObject? FindDropZone() =>
        Game.Boxes.Select(box => box.dashedBoxObj).FirstOrDefault(Touches);
}
