using Tembra.Games.Sets.SingleTries;

namespace Tembra.Games.Challenge.Game339;

/// <summary>Whatever is chosen gets a mark, and the host and the child watch sitting.</summary>
public sealed class Game_339_challengeControllerOverride : SingleTryController
{
    public required SceneObject hostObj;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { FeedbackDelay = 0.5 };

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var avatar in (SceneObject[])[Rules.avatarFront!, Rules.avatarSide!])
            avatar.Require<AvatarController>().PlayAnimation("Av_F_Sitting_Idle");
        hostObj.Require<HostController>().PlayAnimation("Borro_Sitting_Idle");
    }

    protected override void OnWrong(Answer answer) => ShowMark(answer.Option);
}
