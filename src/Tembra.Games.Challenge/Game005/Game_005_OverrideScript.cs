using Tembra.Games.Challenge.Sets.CheeringHosts;

namespace Tembra.Games.Challenge.Game005;

/// <summary>The host cheers, and the avatar looks up at the kites.</summary>
public sealed class Game_005_OverrideScript : HostCheersController
{
    public override PlayRules PlayRules => PlayRules.ThreeTries;
}
