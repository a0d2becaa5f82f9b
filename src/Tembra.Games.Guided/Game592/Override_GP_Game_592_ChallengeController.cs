using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game592;

/// <summary>A signal demonstrates the second option.</summary>
public class Override_GP_Game_592_ChallengeController : DemoSignalController
{
    public override int? FixedDemoOption => 1;
}
