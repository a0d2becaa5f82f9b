/*
 * Runs ConveyorController unchanged except for its rules, which copy ConveyorRules and make wrong
 * answers Forgiven.
 */
using Tembra.Games.Sets.Belts;

namespace Tembra.Games.Guided.Game234;

/// <summary>The conveyor game as practice.</summary>
public sealed class Override_GP_Game_234_ChallengeController : ConveyorController
{
    public override PlayRules PlayRules { get; } = ConveyorRules with { WrongAnswers = WrongAnswerRule.Forgiven };
}
