using SkiaSharp;
using Tembra.App.Content.Uploads;
using Tembra.Art.Children;

namespace Tembra.App.Avatars;

/// <summary>
/// Takes and sends the playing child's picture when its object is shown: the first one, or any in the dressing room.
/// </summary>
public sealed class AvatarCapture : Component
{
    private const int Side = 320;

    private static readonly Color Ground = Color.Hex("#CDEBFA");

    public required AvatarCustomization avatar;

    /// <summary>A hidden object that takes the picture of that avatar each time it is shown.</summary>
    public static SceneObject Create(AvatarCustomization avatar, SceneObject? parent = null)
    {
        var capture = new SceneObject("Avatar Capture", parent) { Active = false };
        capture.Add(new AvatarCapture { avatar = avatar });
        return capture;
    }

    public void OnSaveAvatarimage()
    {
        var path = Path.Combine(
            Settings.LocalDataPath,
            dataController.play_child_id_login + TransactionAvatarImagesController.UnsentSuffix
        );
        try
        {
            using var picture = Portrait();
            AtomicFile.Write(path, ImageCodec.ToPng(picture));
        }
        catch (Exception error) when (AtomicFile.IsDiskFailure(error))
        {
            Settings.LogException("Caught: ", error, Settings.DEBUG_WARNING);
        }
        uiController?.SendAvatarPicture(path);
    }

    protected override void OnEnable()
    {
        if (dataController?.getLoginChild() is not { } child)
            return;

        var hasOwnPicture = child.avatar_icon.Length > 0 && !child.avatar_icon.Contains("default");
        if (!hasOwnPicture || SceneLoader.Active.Name == Constants.DRESSING_ROOM_SCENE)
            OnSaveAvatarimage();
    }

    /// <summary>Drawn from the look rather than from the rig, which might be caught blinking or in mid-word.</summary>
    private SKImage Portrait()
    {
        using var surface = SKSurface.Create(new SKImageInfo(Side, Side));
        surface.Canvas.Clear(Ground);
        ChildPortrait.Bust(avatar.avatarDataObj.ToOutfit()).Draw(surface.Canvas, SKRect.Create(Side, Side));
        return surface.Snapshot();
    }
}
