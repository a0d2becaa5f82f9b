namespace Tembra.Games.Guided.Game617;

/// <summary>In challenge 2 the answer rocks after the question, and again after every mistake.</summary>
public sealed class Override_GP_Game_617_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.FramedHint with
        {
            AvatarCheers = false,
            DemoOption = 1,
            PressesInDemonstration = true,
            HintMoments = HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer,
            PointingTime = Wiggler.ShakeTime,
            WiggleTime = Wiggler.ShakeTime,
        };
}
