using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game578;

/// <summary>Options without backgrounds, of which the timeline names the one that is to rock.</summary>
public sealed class Override_GP_Game_578_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } =
        OneByOneRules with
        {
            DemoOption = 2,
            PressesInDemonstration = true,
            Mouths = Mouths.BySignal,
            Cheer = Cheer.Sound | Cheer.Reward,
            ThirdWrongAnswer = GiveUpRule.PassedUnderChallenge,
        };

    protected override bool PassesOverFirstHint => false;
}
