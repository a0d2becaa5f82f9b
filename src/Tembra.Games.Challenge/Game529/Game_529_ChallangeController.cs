using Tembra.Games.Challenge.Sets.WordBoxes;

namespace Tembra.Games.Challenge.Game529;

/// <summary>An idle child gets the challenge's special section, and one who taps the host the usual prompt.</summary>
public sealed class Game_529_ChallangeController : WordBoxController
{
    public override PlayRules PlayRules { get; } = WordBoxRules with { WrongSwings = true, ThirdWrongAnswer = null };

    public void PlayOpportunityPrompt() => JumpToSpecificTime(Times.challengeSpecialAnimTime);

    protected override void PlayIdlePrompt() => PlayOpportunityPrompt();
}
