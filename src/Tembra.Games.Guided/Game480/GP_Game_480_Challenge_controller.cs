namespace Tembra.Games.Guided.Game480;

/// <summary>The child gives each animal its food. A skipped challenge counts as passed.</summary>
public sealed class GP_Game_480_Challenge_controller : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 0,
            Cheer = Cheer.Reward | Cheer.Grow,
            WrongWiggle = WiggleMoment.AfterJump,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = null,
        };
}
