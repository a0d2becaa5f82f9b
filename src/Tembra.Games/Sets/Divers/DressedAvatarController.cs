using Tembra.App.Avatars;

namespace Tembra.Games.Sets.Divers;

/// <summary>A game in which the avatar wears a standard look with the scene's own hair, whoever is playing.</summary>
public abstract class DressedAvatarController : ChallengeController
{
    /// <summary>The look whose hair the avatar wears in this game.</summary>
    public required AvatarDataObject avatarDataObj;

    private readonly AvatarDataObject savingavatarDataObj = new();

    public void SetdefaultAvatar() =>
        savingavatarDataObj.CopyFrom(
            dataController is { explore_game_mode: false } ? AvatarDataObject.AvatarData2 : AvatarDataObject.AvatarData1
        );

    public void SwitchAvatarData(AvatarCustomization rig)
    {
        savingavatarDataObj.AvatarHairMainColor = avatarDataObj.AvatarHairMainColor;
        savingavatarDataObj.AvatarHairSubColor = avatarDataObj.AvatarHairSubColor;
        savingavatarDataObj.AvatarHairstyle = avatarDataObj.AvatarHairstyle;
        rig.avatarDataObj = rig.custom_AvatarDataObj = savingavatarDataObj;
        rig.UpdateAvatar();
    }

    public void AvatarSwitch() => activeAvatar = Owner;

    protected override void OnStart()
    {
        base.OnStart();
        SetdefaultAvatar();
        SwitchAvatarData(Rules.avatarSide!.Require<AvatarCustomization>());
        SwitchAvatarData(Rules.avatarFront!.Require<AvatarCustomization>());
        Rules.avatarFront.Active = false;
    }
}
