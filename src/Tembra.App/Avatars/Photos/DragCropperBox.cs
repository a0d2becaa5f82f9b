namespace Tembra.App.Avatars.Photos;

/// <summary>
/// Drags the picture under the crop window with the mouse or a finger: the spot that was grabbed stays under it.
/// </summary>
internal sealed class DragCropperBox(CropImage croppingBox)
{
    /// <summary>From the pointer to the picture's middle, as the drag began.</summary>
    private Vector2 offset;

    public void OnBeginDrag(Vector2 pointer) => offset = croppingBox.croppingBound - pointer;

    public void OnDrag(Vector2 pointer) => croppingBox.PanTo(pointer + offset);
}
