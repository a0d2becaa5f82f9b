using Tembra.Art.Children;

namespace Tembra.Games.Challenge.Sets.CheeringHosts;

/// <summary>The host cheers a right answer in the avatar's place, and the avatar looks up after every answer.</summary>
public abstract class HostCheersController : ChallengeController
{
    public required HostController hostcontrol;

    protected override void OnChallengeStarting(int challenge) => ShowFrontAvatar();

    public override void Celebrate()
    {
        ShowFrontAvatar();
        hostcontrol.PlayAnimation("CorrectAns");
    }

    protected override void PromptIdleChild()
    {
        SetVariablesForPromptTime();
        CallOptionVisibilityDelegate();
        PlayMessagePrompt();
    }

    /// <summary>The wrong answer that ends a challenge does not fade.</summary>
    protected override void FadeWrongAnswer(Answer answer) { }

    protected override Task FollowUp(Answer answer)
    {
        Rules.avatarSide!.Require<AvatarController>().PlayAnimation(ChildMoves.LookUp);
        if (GivesUp)
            return OnThirdMistake();
        if (!answer.IsCorrect)
            base.FadeWrongAnswer(answer);
        return base.FollowUp(answer);
    }
}
