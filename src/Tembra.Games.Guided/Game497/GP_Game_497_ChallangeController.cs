namespace Tembra.Games.Guided.Game497;

/// <summary>A right option grows amid a reward, a wrong one rocks, and a skipped challenge counts as passed.</summary>
public sealed class GP_Game_497_ChallangeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.Jumps,
            DemoOption = 0,
            Cheer = Cheer.Reward | Cheer.Grow,
            Reset = Reset.BlankFadingSprites,
            WrongWiggle = WiggleMoment.AfterScore,
            ThirdWrongAnswer = GiveUpRule.Skipped,
            RaisesMusicForDemonstration = false,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipIsSuccess = true,
            SkipFadeTime = 0.75,
            SkipDelay = 0.75,
        };

    protected override void OnAnswer(Answer answer) => Wiggles.StopAll();
}
