using Tembra.Games.Guided.Game557;

namespace Tembra.Games.Guided.Game617;

/// <summary>The demonstration answers the second option, and only the skip of challenge 3 has a section.</summary>
public sealed class Override_GP_Game_617_ChallengeController : Override_GP_Game_557_ChallengeController
{
    public const int ChallengeWithSkipSection = 3;

    protected override bool PlaysSkipSection => ChallengeId == ChallengeWithSkipSection;

    public override PlayRules PlayRules { get; } = GPGame557Rules with { DemoOption = 1 };
}
