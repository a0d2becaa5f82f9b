using Tembra.Games.Guided.Sets.Given;

namespace Tembra.Games.Guided.Game513;

/// <summary>Each option has a picture for every challenge, and the mark of a right answer.</summary>
public sealed class Override_GP_Game_513_ChallengeController : GivenController
{
    public override PlayRules PlayRules { get; } = OneByOneRules with { Cheer = OneByOneRules.Cheer | Cheer.Mark };
}
