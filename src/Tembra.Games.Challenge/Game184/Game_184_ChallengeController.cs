namespace Tembra.Games.Challenge.Game184;

/// <summary>The framework's own rules, with a host who sits down and an avatar who rests on a tube.</summary>
public sealed class Game_184_ChallengeController : ChallengeController
{
    public required SceneObject hostCharacter;

    protected override void OnStart()
    {
        base.OnStart();
        hostCharacter.Require<HostController>().PlayAnimation("Sovi_Sitting_Idle");
        foreach (var view in (SceneObject?[])[Rules.avatarFront, Rules.avatarSide])
            view?.Require<AvatarController>().PlayAnimation("Av_F_Tube_Idle");
    }
}
