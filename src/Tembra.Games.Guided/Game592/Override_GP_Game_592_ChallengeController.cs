using Tembra.Games.Guided.Hinting;

namespace Tembra.Games.Guided.Game592;

/// <summary>A signal demonstrates the second option.</summary>
public class Override_GP_Game_592_ChallengeController : DemoSignalController
{
    protected static readonly PlayRules GPGame592Rules = PlayRules.DemoBySignal with { DemoOption = 1 };

    public override PlayRules PlayRules => GPGame592Rules;
}
