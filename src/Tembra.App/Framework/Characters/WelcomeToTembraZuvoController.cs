using Tembra.App.Avatars;
using Tembra.Art.Characters;

namespace Tembra.App.Framework.Characters;

/// <summary>In the welcome game Zuvo puts on the hat that the child's avatar wears, if it is one of his two.</summary>
public sealed class WelcomeToTembraZuvoController : Component
{
    private const int PirateHat = 17;
    private const int ExplorerHat = 8;
    private const int InFrontOfFace = 100;

    private static readonly int[] Hairdos = [PirateHat, ExplorerHat];

    /// <summary>The pirate hat and the explorer hat.</summary>
    public required SceneObject[] ZuvoHat;

    public required SpriteResolver avatarSideHair;

    private bool isAccessorySet;

    /// <summary>Gives the mascot both hats, hidden, and has him watch an avatar.</summary>
    public static WelcomeToTembraZuvoController AddTo(Rig zuvo, AvatarCustomization avatar)
    {
        SceneObject[] hats =
        [
            .. Hairdos.Select(hairdo => zuvo.Wear(Joint.Head, MascotHats.Of(hairdo), InFrontOfFace).Owner),
        ];
        Array.ForEach(hats, hat => hat.Active = false);
        return zuvo.Owner.Add(
            new WelcomeToTembraZuvoController { ZuvoHat = hats, avatarSideHair = avatar.avatarHairStyleMain }
        );
    }

    public void SetZuvoAccesory()
    {
        int hat = Array.FindIndex(Hairdos, hairdo => avatarSideHair.Label == $"{avatarSideHair.Category}_{hairdo:D2}");
        if (!isAccessorySet && hat >= 0)
            ZuvoHat[hat].Active = isAccessorySet = true;
    }

    protected override void OnEnable() => AvatarCustomization.AvatarUpdatedDelegate += SetZuvoAccesory;

    // The avatar may have dressed before this was enabled.
    protected override void OnStart() => SetZuvoAccesory();

    protected override void OnDisable() => AvatarCustomization.AvatarUpdatedDelegate -= SetZuvoAccesory;
}
