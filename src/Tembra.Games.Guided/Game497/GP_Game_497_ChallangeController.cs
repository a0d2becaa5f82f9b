/*
 * Supplies the Growing play rules with StopsWiggles set to All.
 */
namespace Tembra.Games.Guided.Game497;

public sealed class GP_Game_497_ChallangeController : GuidedController
{
    public override PlayRules PlayRules { get; } = PlayRules.Growing with { StopsWiggles = StopsWiggles.All };
}
