namespace Tembra.Games.Challenge.Game339;

/// <summary>
/// The child has one try: after a wrong answer the skip section shows the right one, and the game goes on.
/// </summary>
public sealed class Game_339_challengeControllerOverride : ChallengeController
{
    public required SceneObject hostObj;

    public override PlayRules PlayRules { get; } = PlayRules.Marked with { FeedbackDelay = 0.5 };

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        Run(() => GiveUp(new()));
    }

    protected override void OnStart()
    {
        base.OnStart();
        foreach (var avatar in (SceneObject[])[Rules.avatarFront!, Rules.avatarSide!])
            avatar.Require<AvatarController>().PlayAnimation("Av_F_Sitting_Idle");
        hostObj.Require<HostController>().PlayAnimation("Borro_Sitting_Idle");
    }

    protected override void OnWrong(Answer answer) => ShowMark(answer.Option);

    protected override void BringOptionsBack()
    {
        HideMarks(_ => true);
        CallOptionVisibilityDelegate();
    }

    protected override void FadeCorrectOptions() => HideMarks(option => option.IsCorrect);
}
