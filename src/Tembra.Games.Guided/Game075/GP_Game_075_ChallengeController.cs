namespace Tembra.Games.Guided.Game075;

/// <summary>
/// Each challenge has two right answers. Halfway through the first, its prompt speaks of the second.
/// </summary>
public sealed class GP_Game_075_ChallengeController : ChallengeController
{
    public required double specialPromptTime;

    public override PlayRules PlayRules => PlayRules.Forgiving;

    public bool IsHalfwayThroughFirst => ChallengeId == 1 && correctAnsGivenForCurrentChallenge == 1;

    protected override double PromptTime => IsHalfwayThroughFirst ? specialPromptTime : Times.challangePromptTime;
}
