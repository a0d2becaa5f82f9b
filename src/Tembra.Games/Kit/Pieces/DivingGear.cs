using Tembra.App.Avatars;
using Tembra.Art.Children;

namespace Tembra.Games.Kit.Pieces;

/// <summary>Has the avatar wear a diving helmet, whatever the child's own look is.</summary>
public sealed class DivingGear : Component
{
    private const int Helmet = 26;

    /// <summary>A look with the helmet in place of hair, for a game that dresses the avatar itself.</summary>
    public static AvatarDataObject Look =>
        new()
        {
            AvatarHairstyle = Helmet,
            AvatarHairMainColor = Wardrobe.UnderHat.Main,
            AvatarHairSubColor = Wardrobe.UnderHat.Highlight,
        };

    protected override void OnStart()
    {
        var avatar = Owner.Require<AvatarCustomization>();
        avatar.SetShouldUpdateAvatarOnEnable(false);
        avatar.PreviewHat(Helmet);
    }
}
