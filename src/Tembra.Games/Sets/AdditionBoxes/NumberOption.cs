using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Sets.AdditionBoxes;

/// <summary>
/// A number in the row under a sum. Its copy goes to the box that it touches, or to that of the group on which it is
/// put.
/// </summary>
public sealed class NumberOption : CopyOption<AdditionBoxesController>
{
    protected override SceneObject? FindDropZone() =>
        Owner.SlotUnder(Game.Boxes.Select(box => box.dashedBoxObj), Game.IsFree) ?? base.FindDropZone()?.BoxOfGroup();
}
