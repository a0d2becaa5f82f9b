namespace Tembra.Games.Guided.Game544;

/// <summary>
/// In challenge 2 the first option rocks after a prompt, and any answer at all earns the game's three successes.
/// </summary>
public sealed class Override_GP_Game_544_ChallengeController : GuidedController
{
    public override PlayRules PlayRules { get; } =
        PlayRules.Framed with
        {
            Demonstration = Demonstration.None,
            Cheer = Cheer.Sound | Cheer.Reward,
            GrowTime = 0.2,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
            HintedOption = 0,
            HintMoments = HintMoments.AfterPrompt,
            SkipFadeTime = 0.75,
            FullMarks = FullMarks.ByAnyTap,
        };
}
