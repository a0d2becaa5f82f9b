/*
 * Makes the demonstration answer the second option, as DemoOption counts from zero.
 */
namespace Tembra.Games.Guided.Game571;

/// <inheritdoc/>
public sealed class Override_GP_Game_571_ChallangeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.DemoBySignal with { DemoOption = 1 };
}
