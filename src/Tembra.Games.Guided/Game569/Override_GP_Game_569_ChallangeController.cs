using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game569;

/// <summary>The demonstration answers the second option.</summary>
public class Override_GP_Game_569_ChallangeController : DemoSignalController
{
    public override int? FixedDemoOption => 1;
}
