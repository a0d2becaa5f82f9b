using Tembra.Games.Sets.Ice;

namespace Tembra.Games.Challenge.Game1353;

/// <summary>The ice-block game whose avatar turns away from a mistake.</summary>
public sealed class Game_353_2A_ChallangeController : IceBlocksController
{
    protected override double BlastTime => 0.5;

    protected override void ReactToWrongAnswer() => ShowSideAvatar();
}
