using Tembra.App.Avatars;

namespace Tembra.Games.Drawing.Game488;

/// <summary>Has the avatar wear a diving helmet, whatever the child's own look is.</summary>
public sealed class DivingGear : Component
{
    private const int DivingHelmet = 26;

    protected override void OnStart()
    {
        var avatar = Owner.Require<AvatarCustomization>();
        avatar.SetShouldUpdateAvatarOnEnable(false);
        avatar.PreviewHat(DivingHelmet);
    }
}
