using Tembra.Games.Guided.Game029;

namespace Tembra.Games.Guided.Game395;

/// <summary>A card game with a demonstration of its own choosing, in which the first two wrong taps wiggle.</summary>
public sealed class GP_Game_395_ChallengeController : GP_Game_029ChallengeController
{
    public required int DemoAnswerId;

    public override PlayRules PlayRules => field ??= WigglingTwice with { DemoOption = DemoAnswerId };
}
