/*
 * Hands every instance the same static rules, in which the demonstrated option is counted from
 * zero, so 1 is the second.
 */
using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game569;

/// <summary>The demonstration answers the second option.</summary>
public class Override_GP_Game_569_ChallangeController : DemoSignalController
{
    protected static readonly PlayRules GPGame569Rules = PlayRules.DemoBySignal with { DemoOption = 1 };

    public override PlayRules PlayRules => GPGame569Rules;
}
