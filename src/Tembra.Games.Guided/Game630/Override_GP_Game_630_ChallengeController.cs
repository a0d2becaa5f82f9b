using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game630;

/// <summary>The demonstration answers the second option, and every request for a hint is followed.</summary>
public sealed class Override_GP_Game_630_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } =
        QuietRules with
        {
            DemoOption = 1,
            Cheer = Cheer.Sound | Cheer.Reward,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
        };

    protected override bool PassesOverFirstHint => false;
}
