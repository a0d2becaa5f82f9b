namespace Tembra.Games.Guided.Game521;

/// <summary>The second option rocks whenever challenge 2 waits for the child, and every skip is passed.</summary>
public sealed class Override_GP_Game_521_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Framed with
        {
            Cheer = Cheer.Reward,
            Demonstration = Demonstration.Jumps,
            DemoOption = 0,
            ExtraCorrectDelay = 0.5,
            GrowTime = 0.2,
            SkipFadeTime = 0.75,
            HintedOption = 1,
            HintMoments = HintMoments.AfterQuestion | HintMoments.AfterWrongAnswer,
        };
}
