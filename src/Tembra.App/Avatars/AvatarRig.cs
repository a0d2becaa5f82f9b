using Tembra.Art.Children;

namespace Tembra.App.Avatars;

/// <summary>Makes the child's avatar for a game or a world.</summary>
public static class AvatarRig
{
    public const string FrontName = "AvatarFront";
    public const string SideName = "AvatarSide";

    /// <summary>
    /// The dressed, blinking avatar on a new object: three units tall, with its origin between its feet.
    /// </summary>
    /// <param name="look">Shown in place of the playing child's.</param>
    public static AvatarCustomization Create(
        ChildView view = ChildView.Front,
        SceneObject? parent = null,
        AvatarDataObject? look = null
    ) =>
        SceneObject.Build(() =>
        {
            var rig = ChildFigure.Create(
                view == ChildView.Side ? SideName : FrontName,
                view,
                LoadSpriteLibrary.LibraryOf(view),
                parent
            );
            rig.Owner.Add(new LoadSpriteLibrary());
            return rig.Owner.Add(
                new AvatarCustomization
                {
                    View = view,
                    custom_AvatarDataObj = look,
                    avatarDataObj = look ?? AvatarDataObject.AvatarData1,
                }
            );
        });
}
